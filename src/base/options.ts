/** One row of a picker: a salutation, an occasion, a message template. */
export interface CommonObject {
  key?: string;
  value?: string;
  isSelected: boolean;
  logo: string;
}

/** A country in a list of countries or dialling codes. */
export interface Country {
  code?: string;
  countryName?: string;
  value?: string;
  isSelected?: boolean;
}

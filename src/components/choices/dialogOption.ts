/** One row of a list to choose from. */
export interface DialogOption {
  key?: string;
  value?: string;
  isSelected?: boolean;
  /** The dialling code, in lists of countries. */
  code?: string;
  /** Shown in capitalised form by lists that are not of message cards. */
  label?: string;
  /** Tells rows of the same value apart. */
  level?: string;
}

export type PeopleSheets = {
  cakeMessage: { cartIndex: number; text: string };
};

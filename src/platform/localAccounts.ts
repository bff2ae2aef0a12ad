/** Somebody whom the local forms of the sign-in providers know. */
export interface LocalAccount {
  id: string;
  email: string;
  givenName: string;
  familyName: string;
}

/** The first has bought in the local shop before, the second is new to it. */
export const localAccounts: LocalAccount[] = [
  { id: '108234', email: 'asha.rao@example.com', givenName: 'Asha', familyName: 'Rao' },
  { id: '108235', email: 'meera.iyer@example.com', givenName: 'Meera', familyName: 'Iyer' },
];

/** Asks for the sender's number and for the message on a cake. */
export const PeopleDialogs = () => null;

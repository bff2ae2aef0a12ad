/** The UPI apps on the phone, and a field for a UPI id. */
export const UPIOption = () => null;

/** How to find one's UPI id. */
export const UseUPIModal = () => null;

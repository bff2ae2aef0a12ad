/** A banner while the payment is being worked on: `appMaintenance` of the remote switches. */
export const DownTime = () => null;

/** The two ways of delivery of a gift that is sold by hand and by courier. */
export const SameSku = () => null;

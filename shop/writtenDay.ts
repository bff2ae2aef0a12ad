const MONTHS = ['Jan', 'Feb', 'Mar', 'Apr', 'May', 'Jun', 'Jul', 'Aug', 'Sep', 'Oct', 'Nov', 'Dec'];

const padded = (number: number): string => `${number}`.padStart(2, '0');

/** The day that a form has sent as "5", "Mar" and "2025", as "2025-03-05"; "" without a real one. */
export const writtenDay = ({
  day,
  month = '',
  year,
}: {
  day?: string;
  month?: string;
  year?: string;
}): string => {
  const date = new Date(Date.UTC(Number(year), MONTHS.indexOf(month), Number(day)));
  const isReal = date.getUTCDate() === Number(day) && MONTHS.includes(month);
  return isReal
    ? `${date.getUTCFullYear()}-${padded(date.getUTCMonth() + 1)}-${padded(date.getUTCDate())}`
    : '';
};

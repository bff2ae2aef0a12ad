export const DOTS = '...';

interface PagesInput {
  totalCount: number;
  pageSize: number;
  /** Pages shown on either side of the current one. */
  siblingCount?: number;
  currentPage: number;
}

const numbers = (first: number, last: number): number[] =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** The pages that a pager shows: all of a few, else the first, the last and those around the current one. */
export const usePagination = ({
  totalCount,
  pageSize,
  siblingCount = 1,
  currentPage,
}: PagesInput): (number | typeof DOTS)[] => {
  const last = Math.ceil(totalCount / pageSize);
  const left = Math.max(currentPage - siblingCount, 1);
  const right = Math.min(currentPage + siblingCount, last);
  const isCutLeft = left > 2;
  const isCutRight = right < last - 2;
  const atAnEnd = 3 + 2 * siblingCount;
  if (siblingCount + 5 >= last || !(isCutLeft || isCutRight)) return numbers(1, last);
  if (!isCutLeft) return [...numbers(1, atAnEnd), DOTS, last];
  if (!isCutRight) return [1, DOTS, ...numbers(last - atAnEnd + 1, last)];
  return [1, DOTS, ...numbers(left, right), DOTS, last];
};

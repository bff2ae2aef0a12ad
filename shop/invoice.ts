/*
 * Draws the invoice for one receiver's part of an order as a single PDF page, written by hand as
 * text. `drawInvoice` takes the sums from `costsOf` and turns names and amounts into drawing
 * commands through `write`, `writeLeftOf` and `rule`; `makePdf` then wraps those commands in the
 * objects and the table of offsets that a PDF needs. Coordinates count from the lower left corner,
 * so y falls as one reads down the page.
 */
import { addons, orderedName } from './catalogue';
import { costsOf } from './orderCosts';
import type { PlacedOrder, SubOrder } from './orderTypes';

const FONTS = { regular: 'F1', bold: 'F2' };
type Weight = keyof typeof FONTS;

/** Widths in thousandths of the size, as far as amounts need them. */
const WIDTHS: Record<string, number> = {
  ' ': 278,
  ',': 278,
  '.': 278,
  '-': 333,
  R: 722,
  A: 722,
  m: 889,
  t: 333,
};
/**
 * A letter without an entry counts as 556, the width of a digit in Helvetica. "Rs. 499.00" at size
 * 10 adds up to 4892 thousandths, or 48.92 points.
 */
const widthOf = (text: string, size: number): number =>
  ([...text].reduce((sum, letter) => sum + (WIDTHS[letter] ?? 556), 0) * size) / 1000;

/** The built-in fonts know Latin letters only. */
const escaped = (text: string): string =>
  text
    .replaceAll('’', "'")
    .replace(/[^\x20-\xff]/g, '?')
    .replace(/[\\()]/g, '\\$&');

const write = (x: number, y: number, text: string, size = 10, weight: Weight = 'regular'): string =>
  `BT /${FONTS[weight]} ${size} Tf ${x.toFixed(1)} ${y} Td (${escaped(text)}) Tj ET`;

/**
 * Here `x` is the right edge, so amounts of different lengths end in one column.
 */
const writeLeftOf = (x: number, y: number, text: string, size = 10, weight: Weight = 'regular'): string =>
  write(x - widthOf(text, size), y, text, size, weight);

const rule = (y: number): string => `0.8 G 50 ${y} m 545 ${y} l S`;

/** One A4 page with the given drawing on it. */
const makePdf = (drawing: string): Buffer => {
  const font = (name: string) =>
    `<< /Type /Font /Subtype /Type1 /BaseFont /${name} /Encoding /WinAnsiEncoding >>`;
  // An object's number is its place in this list plus one. References such as "6 0 R" rely on that
  // order.
  const objects = [
    '<< /Type /Catalog /Pages 2 0 R >>',
    '<< /Type /Pages /Kids [3 0 R] /Count 1 >>',
    '<< /Type /Page /Parent 2 0 R /MediaBox [0 0 595 842] /Contents 6 0 R ' +
      `/Resources << /Font << /${FONTS.regular} 4 0 R /${FONTS.bold} 5 0 R >> >> >>`,
    font('Helvetica'),
    font('Helvetica-Bold'),
    `<< /Length ${drawing.length} >>\nstream\n${drawing}\nendstream`,
  ];
  let file = '%PDF-1.4\n';
  const places = objects.map((object, index) => {
    // The table needs offsets in bytes. Counting characters gives the same, since latin1 writes
    // one byte for each and `escaped` lets nothing beyond it through.
    const place = file.length;
    file += `${index + 1} 0 obj\n${object}\nendobj\n`;
    // Each entry must be exactly 20 bytes long, including the space before the line break.
    return `${`${place}`.padStart(10, '0')} 00000 n \n`;
  });
  // The free entry for object 0 counts too, so six objects give a size of 7.
  const size = objects.length + 1;
  const end = `xref\n0 ${size}\n0000000000 65535 f \n${places.join('')}trailer\n<< /Size ${size} /Root 1 0 R >>\n`;
  return Buffer.from(`${file}${end}startxref\n${file.length}\n%%EOF\n`, 'latin1');
};

const amount = (paise: number): string =>
  `Rs. ${(paise / 100).toLocaleString('en-IN', { minimumFractionDigits: 2 })}`;

const dateText = (instant: number): string =>
  new Date(instant).toLocaleDateString('en-IN', { dateStyle: 'long', timeZone: 'Asia/Kolkata' });

/** The invoice of what one receiver got, as a PDF file. */
export const drawInvoice = (
  order: PlacedOrder,
  subOrder: SubOrder,
  { buyer, date }: { buyer: string; date: number },
): Buffer => {
  const { subOrderId, line, receiver } = subOrder;
  const costs = costsOf(order, subOrder);
  const goods = [line, ...line.addons].map(({ productId, quantity, price }) => ({
    name: addons.find(({ id }) => id === productId)?.name ?? orderedName(productId),
    quantity,
    price,
  }));
  const sums: [name: string, paise: number][] = [
    ['Subtotal', costs.goods],
    ['Discount', -costs.saving],
    ['Shipping', costs.shipping],
    ...costs.extras.map(({ name, price }): [string, number] => [name, price]),
  ];
  const tableEnd = 600 - 22 * goods.length;
  // A sum of zero gets no row, and the total moves up accordingly.
  const shown = sums.filter(([, paise]) => paise);
  // With two goods the table ends at 556; two sums then stand at 536 and 516, and the total at
  // 486.
  const totalAt = tableEnd - 30 - 20 * shown.length;
  return makePdf(
    [
      '0.3 0.3 0.15 rg',
      write(50, 780, 'Velora', 24, 'bold'),
      '0.1 g',
      write(50, 750, 'Tax Invoice', 14, 'bold'),
      write(50, 725, `Invoice for order ${order.orderId}, part ${subOrderId}`),
      write(50, 710, `Date: ${dateText(date)}`),
      write(50, 680, 'Billed to', 10, 'bold'),
      write(50, 665, buyer),
      write(300, 680, 'Delivered to', 10, 'bold'),
      write(300, 665, receiver.name),
      write(300, 651, `${receiver.city} ${receiver.pincode}`),
      write(50, 620, 'Gift', 10, 'bold'),
      write(370, 620, 'Quantity', 10, 'bold'),
      writeLeftOf(545, 620, 'Amount', 10, 'bold'),
      rule(612),
      ...goods.flatMap(({ name, quantity, price }, index) => [
        write(50, 594 - 22 * index, name.slice(0, 60)),
        write(370, 594 - 22 * index, `${quantity}`),
        writeLeftOf(545, 594 - 22 * index, amount(price * quantity)),
      ]),
      rule(tableEnd),
      ...shown.flatMap(([name, paise], index) => [
        write(370, tableEnd - 20 - 20 * index, name),
        writeLeftOf(545, tableEnd - 20 - 20 * index, amount(paise)),
      ]),
      write(370, totalAt, 'Total', 12, 'bold'),
      writeLeftOf(545, totalAt, amount(costs.total), 12, 'bold'),
      write(50, totalAt - 50, 'Prices include taxes. Thank you for sending joy with us.', 9),
    ].join('\n'),
  );
};

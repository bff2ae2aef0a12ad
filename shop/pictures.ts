/** The picture of a gift, banner or category by its name, as SVG text. */
export const drawPicture = (name: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 400"><title>${name.replace(/[<&]/g, '')}</title></svg>`;

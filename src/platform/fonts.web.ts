/** Names font files to the browser. It loads those that a text on the page needs, and shows the text meanwhile. */
export const loadFonts = async (files: Record<string, unknown>): Promise<void> => {
  for (const [name, address] of Object.entries(files))
    document.fonts.add(new FontFace(name, `url(${address})`, { display: 'swap' }));
};

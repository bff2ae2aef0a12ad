/**
 * Changes a place in a generated file. A project that was generated before has the text already; one that lacks the
 * place stops the build.
 */
module.exports = (contents, place, text) => {
  if (contents.includes(text)) return contents;
  if (!contents.includes(place)) throw new Error(`The generated project lacks "${place}"`);
  return contents.replace(place, () => text);
};

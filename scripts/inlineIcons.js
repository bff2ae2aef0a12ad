const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');

/** Letters: a larger picture is better off in a file. */
const LARGEST = 2000;

/** As an address in a style sheet or an attribute, which may stand in double quotes. */
const asAddress = (svg) =>
  `data:image/svg+xml,${svg
    .replace(/\s*\n\s*/g, ' ')
    .replaceAll('"', "'")
    .replace(/[%#<>{}]/g, encodeURIComponent)}`;

/**
 * Babel: puts the icons that a file imports into its code. A browser would ask for each, and on a slow line a page's first
 * pictures wait for a dozen of them.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path, { filename }) {
      const { source, specifiers } = path.node;
      if (!source.value.endsWith('.svg')) return;
      const svg = readFileSync(join(dirname(filename), source.value), 'utf8').trim();
      if (svg.length > LARGEST) return;
      const icon = types.valueToNode({ uri: asAddress(svg) });
      path.replaceWith(
        types.variableDeclaration('const', [types.variableDeclarator(specifiers[0].local, icon)]),
      );
    },
  },
});

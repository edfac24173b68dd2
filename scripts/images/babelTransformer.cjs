// Metro always includes whole modules, and the index of rxjs imports all of rxjs. This transformer replaces such
// imports, so that an image only has the parts that its plug-in needs.
const { readFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
// @ts-expect-error: it has no types.
const { getCacheKey, transform } = require('@react-native/metro-babel-transformer');

/** @import { PluginObj, types as Types } from '@babel/core' */

const index = readFileSync(join(dirname(require.resolve('rxjs/package.json')), 'dist/esm5/index.js'), 'utf8');
/** The module of rxjs that exports each name. */
const places = new Map(
  [...index.matchAll(/export \{ (.+) \} from '\.(.+)'/g)].flatMap(([, names = '', place]) =>
    names.split(', ').map(name => [name, `rxjs${place}`]),
  ),
);

/** @param {{ types: typeof Types }} babel @returns {PluginObj} */
const inParts = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source, importKind, specifiers } = path.node;
      if (source.value !== 'rxjs' || importKind === 'type') return;
      path.replaceWithMultiple(
        specifiers.flatMap(specifier => {
          if (!types.isImportSpecifier(specifier) || !types.isIdentifier(specifier.imported)) {
            throw path.buildCodeFrameError('Import from rxjs by name');
          }
          if (specifier.importKind === 'type') return [];
          const place = places.get(specifier.imported.name);
          if (!place) throw path.buildCodeFrameError('rxjs has no such thing');
          return types.importDeclaration([specifier], types.stringLiteral(place));
        }),
      );
    },
  },
});

module.exports = {
  getCacheKey,
  /** @param {{ plugins?: unknown[] }} given */
  transform: given => transform({ ...given, plugins: [...(given.plugins ?? []), inParts] }),
};

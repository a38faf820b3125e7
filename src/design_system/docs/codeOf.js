/**
 * Puts a text in the place of each `codeOf(Sample)`: the sample's own code with all that it uses. So what
 * the showcase offers to copy is what it runs, and what the compiler has checked.
 */
module.exports = ({ types: t }) => ({
  visitor: {
    // The whole job is done on entering the program, while file.code and the nodes' start and end
    // still describe the same source.
    Program(program, { file }) {
      const textOf = ({ start, end }) => file.code.slice(start, end);
      const namesIn = (declaration) =>
        declaration.id ? [declaration.id.name] : Object.keys(t.getBindingIdentifiers(declaration));

      // Exports are unwrapped, so `export const A = 1` is copied as `const A = 1`.
      const declarations = program.node.body.map((statement) => statement.declaration ?? statement);
      const byName = new Map(
        declarations.flatMap((one) => namesIn(one).map((name) => [name, one])),
      );

      // Collects names, not bindings. JSXIdentifier ends in "Identifier" too, so `<Frame>` counts.
      // A name is added before its declaration is walked, which ends the recursion when two
      // declarations use each other.
      const gather = (node, used) =>
        t.traverseFast(node, ({ type, name }) => {
          const declaration = type.endsWith('Identifier') && byName.get(name);
          if (!declaration || used.has(name)) return;
          used.add(name);
          if (!t.isImportDeclaration(declaration)) gather(declaration, used);
        });

      program.traverse({
        CallExpression(call) {
          if (call.node.callee.name !== 'codeOf') return;

          const used = new Set();
          call.node.arguments.forEach((node) => gather(node, used));
          // Keeps just the specifiers in use: of `{ useEffect, useState }` a sample with useState
          // gets `{ useState }`.
          const writeImport = ({ importKind, specifiers, source }) => {
            if (source.value.startsWith('.')) {
              throw call.buildCodeFrameError(
                "Copied samples find only modules that begin with '@/'.",
              );
            }
            const names = specifiers.filter(({ local }) => used.has(local.name)).map(textOf);
            const start = importKind === 'type' ? 'import type' : 'import';
            return `${start} { ${names.join(', ')} } from '${source.value}';`;
          };
          // Goes through the declarations in file order, not in the order they were found.
          const lines = declarations
            .filter((one) => namesIn(one).some((name) => used.has(name)))
            .map((one) => (t.isImportDeclaration(one) ? writeImport(one) : `\n${textOf(one)}`));
          call.replaceWith(t.stringLiteral(`\n${lines.join('\n')}\n`));
        },
      });
    },
  },
});

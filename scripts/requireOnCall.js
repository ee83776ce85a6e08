/** The homes, and the screens of `src/app`, come in one file. */
const AREA = /^\.\.\/screens\/(?!home\/)(\w+)\//;

/**
 * Turns `import(path)` into a require at the time of the call: no file of its own, but still run only when needed. Each
 * further area of screens has one in a browser, which its first screen in the table stands for (see lateFiles.js); the
 * table's `areas` bring them.
 */
module.exports = ({ template }, { filesByArea }) => {
  const here = template.expression('Promise.resolve().then(() => require(PATH))');
  const load = template.expression("() => import('./kits').then(() => import(FIRST))");
  const elsewhere = template.expression("import('./kits').then(() => import(FIRST)).then(() => require(PATH))");
  const firsts = new Map();
  return {
    visitor: {
      Program: {
        enter: () => firsts.clear(),
        exit(program) {
          const areas = program.scope.getBinding('areas').path.node.init;
          areas.elements = [...firsts.values()].map(FIRST => load({ FIRST }));
        },
      },
      Import({ parentPath: call }) {
        const [PATH] = call.node.arguments;
        const area = filesByArea && AREA.exec(PATH.value)?.[1];
        if (area && !firsts.has(area)) firsts.set(area, PATH);
        call.replaceWith(area ? elsewhere({ FIRST: firsts.get(area), PATH }) : here({ PATH }));
        call.skip();
      },
    },
  };
};

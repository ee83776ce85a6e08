/** The usual screens, and those of `src/app`, come in one file. */
const AREA = /^\.\.\/screens\/(?!account\/|home\/)(\w+)\//;

/**
 * Turns `import(path)` into a require at the time of the call: no file of its own, but still run only when needed. Each
 * further area of screens has one in a browser, which its first screen in the table stands for (see lateFiles.js).
 */
module.exports = ({ template }, { filesByArea }) => {
  const here = template.expression('Promise.resolve().then(() => require(PATH))');
  const elsewhere = template.expression('import(FIRST).then(() => require(PATH))');
  return {
    visitor: {
      Program() {
        this.first = {};
      },
      Import({ parentPath: call }) {
        const [PATH] = call.node.arguments;
        const area = filesByArea && AREA.exec(PATH.value)?.[1];
        if (area) this.first[area] ??= PATH;
        call.replaceWith(area ? elsewhere({ FIRST: this.first[area], PATH }) : here({ PATH }));
        call.skip();
      },
    },
  };
};

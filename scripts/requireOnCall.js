/** Turns `import(path)` into a require at the time of the call: no file of its own, but still run only when needed. */
module.exports = ({ template }) => {
  const build = template.expression('Promise.resolve().then(() => require(PATH))');
  return {
    visitor: {
      Import: ({ parentPath: call }) => {
        call.replaceWith(build({ PATH: call.node.arguments[0] }));
      },
    },
  };
};

const functions = require('core-js-compat/data');
const engine = require('hermes-compiler/package.json').version;

// A call is known by its name alone: functions that share theirs with many others aren't looked for. Nor are those of
// promises, as the table knows none of this engine's.
const LOOKED_FOR = /^es\.(array|map|object|set|string|weak-map)\.([\w-]+)/;
// The table leaves out whatever differs in a detail. Old functions are there all the same, and so are these two.
const THERE = ['toReversed', 'toSpliced'];

const release = version => Number.parseInt(version, 10);
const isMissing = ({ hermes, firefox }) =>
  hermes ? release(hermes) > release(engine) : !firefox || Number.parseInt(firefox, 10) > 110;

const missing = Object.entries(functions)
  .filter(([key, since]) => LOOKED_FOR.test(key) && isMissing(since))
  .map(([key]) => LOOKED_FOR.exec(key)[2].replace(/-(\w)/g, (_, letter) => letter.toUpperCase()))
  .filter(name => !THERE.includes(name));
const call = new RegExp(`\\.(${missing.join('|')})\\(`);

/**
 * Refuses to bundle for phones what calls a function of the language that their engine lacks. Browsers and Node have
 * it, so every test would pass, and only borrowers would meet the error.
 */
exports.withKnownFunctions = config => {
  const { customSerializer } = config.serializer;
  config.serializer.customSerializer = (entry, preModules, graph, options) => {
    for (const { path, output } of graph.transformOptions.platform === 'web' ? [] : graph.dependencies.values()) {
      const [, name] = call.exec(output.map(({ data }) => data.code).join('\n')) ?? [];
      if (name) throw new Error(`${path} calls ${name}, which the phones' engine doesn't have.`);
    }
    return customSerializer(entry, preModules, graph, options);
  };
  return config;
};

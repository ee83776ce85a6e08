const { dirname, sep } = require('node:path');

/**
 * A release for the browser has a file for the start, one for the usual screens (that of routeTable.ts), and one for
 * each further area of screens. Expo would put whatever two of them share into the start, which must stay small: here
 * it goes into the file of the usual screens, from which all others are opened.
 */
const TABLE = /src.app.routeTable\.ts$/;
/** Ends the path of a module that another file brings. */
const ELSEWHERE = '?elsewhere';

const leaveOut = (module, key, needed) =>
  module.dependencies.set(key, { ...needed, absolutePath: needed.absolutePath + ELSEWHERE });
const add = (module, path) => module.dependencies.set(path, { absolutePath: path, data: { name: path, data: {} } });

/** A module, all that it needs at once, and what these need. */
function together(graph, path, found = new Set()) {
  const module = graph.dependencies.get(path);
  if (!module || found.has(module)) return found;
  found.add(module);
  for (const { absolutePath, data } of module.dependencies.values()) {
    if (!data.data.asyncType) together(graph, absolutePath, found);
  }
  return found;
}

/** Hangs the screens of each area on its first one, which the table asks for; gives these first ones. */
function gatherAreas(graph, table) {
  const needed = [...table.dependencies];
  const firsts = needed.filter(([, { data }]) => data.data.asyncType).map(([, { absolutePath }]) => absolutePath);
  for (const [key, screen] of needed) {
    const first = firsts.find(path => screen.absolutePath.startsWith(dirname(path) + sep));
    if (!first || screen.data.data.asyncType) continue;
    if (screen.absolutePath !== first) add(graph.dependencies.get(first), screen.absolutePath);
    leaveOut(table, key, screen);
  }
  return firsts;
}

function splitLateScreens(entry, graph) {
  const table = [...graph.dependencies.values()].find(({ path }) => TABLE.test(path));
  if (!table) return;
  const firsts = gatherAreas(graph, table);
  const start = together(graph, entry);
  const usual = together(graph, table.path);
  const met = new Set();
  for (const module of firsts.flatMap(first => [...together(graph, first)])) {
    if (start.has(module) || usual.has(module)) continue;
    if (met.has(module)) {
      usual.add(module);
      add(table, module.path);
    }
    met.add(module);
  }
  for (const module of met) {
    if (usual.has(module)) continue;
    for (const [key, needed] of module.dependencies) {
      if (usual.has(graph.dependencies.get(needed.absolutePath))) leaveOut(module, key, needed);
    }
  }
}

exports.withLateFiles = config => {
  const { createModuleIdFactory, customSerializer } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const idOf = createModuleIdFactory();
    return (path, ...rest) => idOf(path.replace(ELSEWHERE, ''), ...rest);
  };
  config.serializer.customSerializer = (entry, preModules, graph, options) => {
    const { dev, platform } = graph.transformOptions;
    if (!dev && platform === 'web') splitLateScreens(entry, graph);
    return customSerializer(entry, preModules, graph, options);
  };
  return config;
};

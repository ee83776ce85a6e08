const { dirname, sep } = require('node:path');

/**
 * A release for the browser has a file for the start, one for the homes (that of routeTable.ts), one for each
 * further area of screens, and one for what several areas share (that of kits.ts). Expo would put whatever two files
 * share into the start, which must stay small. They come in this order, so each may use those before it.
 */
const TABLE = /src.app.routeTable\.ts$/;
const KITS = /src.app.kits\.ts$/;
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
  const firsts = needed
    .filter(([, { absolutePath, data }]) => data.data.asyncType && !KITS.test(absolutePath))
    .map(([, { absolutePath }]) => absolutePath);
  for (const [key, screen] of needed) {
    const first = firsts.find(path => screen.absolutePath.startsWith(dirname(path) + sep));
    if (!first || screen.data.data.asyncType) continue;
    if (screen.absolutePath !== first) add(graph.dependencies.get(first), screen.absolutePath);
    leaveOut(table, key, screen);
  }
  return firsts;
}

function splitLateScreens(entry, graph) {
  const modules = [...graph.dependencies.values()];
  const table = modules.find(({ path }) => TABLE.test(path));
  const kits = modules.find(({ path }) => KITS.test(path));
  if (!table || !kits) return;
  const firsts = gatherAreas(graph, table);
  const start = together(graph, entry);
  const homes = together(graph, table.path);
  const late = new Set();
  const shared = new Set();
  for (const module of firsts.flatMap(first => [...together(graph, first)])) {
    if (start.has(module) || homes.has(module)) continue;
    if (late.has(module)) shared.add(module);
    late.add(module);
  }
  for (const module of late) {
    for (const [key, needed] of module.dependencies) {
      const other = graph.dependencies.get(needed.absolutePath);
      if (homes.has(other) || (shared.has(other) && !shared.has(module))) leaveOut(module, key, needed);
    }
  }
  for (const { path } of shared) add(kits, path);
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

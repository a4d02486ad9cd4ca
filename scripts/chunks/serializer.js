// Splits the production web bundle. Expo's own splitting puts every module that two lazy chunks
// share into one file that index.html loads up front, so the first bundle would grow with each area.
// Here a shared module goes into a file that only the `import()` calls that need it load.
const { basename, dirname, join } = require('node:path');
const { Chunk } = require('@expo/metro-config/build/serializer/serializeChunks');

/**
 * Shared code below this many bytes is copied into each chunk that needs it, to save a request.
 * The copies are safe, because Metro ignores the second definition of a module.
 */
const MIN_SHARED_SIZE = 8000;

/** Keeps URLs out of the chunks; asyncRequire.js reads them from the manifest. */
class ManifestChunk extends Chunk {
  getComputedPathsForAsyncDependencies() {
    return null;
  }
}

/** Wraps Expo's serializer, which still produces the assets, the CSS and all other bundles. */
function withChunkSplitting(config) {
  const serializeWithExpo = config.serializer.customSerializer;

  // Expo recognises its own serializer by properties, and would otherwise call this one recursively.
  return Object.assign(async (entryPath, preModules, graph, options) => {
    const { platform, dev } = graph.transformOptions;
    if (platform !== 'web' || dev || !options.serializerOptions?.splitChunks) {
      return serializeWithExpo(entryPath, preModules, graph, options);
    }
    const serializerOptions = { ...options.serializerOptions, splitChunks: false };
    const unsplit = { ...options, serializerOptions };
    const output = await serializeWithExpo(entryPath, preModules, graph, unsplit);
    const artifacts = output.artifacts.filter(({ type }) => type !== 'js' && type !== 'map');

    async function emit(name, modules, prelude) {
      const chunk = new ManifestChunk(name, modules, graph, unsplit, name !== entryPath);
      chunk.preModules = new Set(prelude);
      const filename = chunk.getFilename(chunk.getStableChunkSource(config.serializer));
      const files = await chunk.serializeToAssetsAsync(
        config.serializer,
        new Map(),
        new Map([[chunk, filename]]),
        serializerOptions,
      );
      artifacts.push(...files);
      return `${graph.transformOptions.customTransformOptions?.baseUrl ?? ''}/${filename}`;
    }

    const { initial, chunks } = planChunks(graph.dependencies, entryPath);
    const manifest = { urls: [], imports: {} };
    for (const { name, modules, targets } of chunks) {
      const url = await emit(join(options.projectRoot, name), modules, getCompileHints(modules));
      const index = manifest.urls.push(url) - 1;
      for (const id of targets.map(path => options.createModuleId(path))) {
        manifest.imports[id] = [...(manifest.imports[id] ?? []), index];
      }
    }
    const script = createScript(`globalThis.__chunks=${JSON.stringify(manifest)};`);
    await emit(entryPath, initial, [...preModules, script]);
    return { ...output, artifacts };
  }, serializeWithExpo);
}

/** Groups the modules outside the first bundle by the `import()` targets that depend on them. */
function planChunks(modules, entryPath) {
  const initial = collectStaticImports(modules, entryPath, new Set());
  const targets = new Set([...modules.values()].flatMap(module => getImports(module, true)).sort());

  const targetsByModule = new Map();
  for (const target of targets) {
    for (const module of collectStaticImports(modules, target, initial)) {
      targetsByModule.set(module, [...(targetsByModule.get(module) ?? []), target]);
    }
  }
  const groups = new Map();
  for (const [module, users] of targetsByModule) addToChunk(groups, users, module);

  const chunks = new Map();
  for (const group of groups.values()) {
    const isWorthSharing = getSize(group.modules) >= MIN_SHARED_SIZE;
    for (const users of isWorthSharing ? [group.targets] : group.targets.map(path => [path])) {
      for (const module of group.modules) addToChunk(chunks, users, module);
    }
  }
  return { initial, chunks: [...chunks.values()] };
}

function addToChunk(chunks, targets, module) {
  const key = targets.join();
  if (!chunks.has(key)) chunks.set(key, { name: getName(targets), targets, modules: new Set() });
  chunks.get(key).modules.add(module);
}

function collectStaticImports(modules, path, excluded, collected = new Set()) {
  const module = modules.get(path);
  if (!module || excluded.has(module) || collected.has(module)) return collected;
  collected.add(module);
  for (const next of getImports(module, false)) {
    collectStaticImports(modules, next, excluded, collected);
  }
  return collected;
}

const getImports = (module, isDynamic) =>
  [...module.dependencies.values()]
    .filter(({ data }) => Boolean(data.data.asyncType) === isDynamic)
    .flatMap(({ absolutePath }) => absolutePath ?? []);

const getSize = modules =>
  [...modules].reduce((size, module) => size + module.output[0].data.code.length, 0);

/**
 * Lets the browser compile the app's own chunks in the background as they load, instead of function
 * by function during a render. Most of a vendor's chunk never runs, so it gets no hint.
 */
function getCompileHints(modules) {
  const hasScreenCode = [...modules].some(({ path }) =>
    /\/src\/(components|screens|store)\//.test(path),
  );
  return hasScreenCode ? [createScript('//# allFunctionsCalledOnLoad')] : [];
}

function getName([path, ...others]) {
  if (others.length > 0) return 'shared';
  const [name] = basename(path).split('.');
  return name === 'index' ? basename(dirname(path)) : name;
}

const createScript = code => ({
  path: '__chunks__',
  dependencies: new Map(),
  getSource: () => Buffer.from(code),
  output: [{ type: 'js/script/virtual', data: { code, lineCount: 1, map: [] } }],
});

module.exports = { withChunkSplitting };

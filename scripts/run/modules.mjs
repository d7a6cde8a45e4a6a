// Loads the project's modules in Node: all that one imports is read first, and then runs in order, each module once.
import path from 'node:path';
import { pathToFileURL } from 'node:url';
import vm from 'node:vm';
import { compiled } from './compile.mjs';
import { filesLike } from './glob.mjs';

/** Modules by their paths, from the moment on when somebody asks for them. */
const reading = new Map();
/** Those that can run: all that they import is there, too. */
const ready = new Map();
/** Installed packages and parts of Node, by name. */
const packages = new Map();

/** What a module exports. */
export async function load(file) {
  if (!ready.has(file)) await prepare(file);
  return run(file);
}

async function prepare(file) {
  const found = new Map();
  for (let next = [file]; next.length; ) {
    const modules = await Promise.all(next.map((name) => readFor(found, name)));
    for (const [i, name] of next.entries()) found.set(name, modules[i]);
    const imports = new Set(modules.flatMap((module) => module.imports));
    next = [...imports].filter((name) => !found.has(name) && !ready.has(name));
  }
  const names = new Set([...found.values()].flatMap((module) => module.packages));
  await Promise.all([...names].map(async (name) => packages.has(name) || packages.set(name, await import(name))));
  for (const [name, module] of found) ready.set(name, module);
}

/** Who asks for a file that does not exist is told by name. */
async function readFor(askers, file) {
  try {
    return await read(file);
  } catch (error) {
    const [asker] = [...askers].find(([, { imports }]) => imports.includes(file)) ?? [];
    if (error.code !== 'ENOENT' || !asker) throw error;
    throw new Error(`${asker} imports ${file}, which does not exist`, { cause: error });
  }
}

function read(file) {
  if (!reading.has(file)) reading.set(file, readAnew(file));
  return reading.get(file);
}

async function readAnew(file) {
  const { code, imports } = await compiled(file);
  return {
    code,
    imports: imports.filter(isOwn).map((name) => path.resolve(path.dirname(file), name)),
    packages: imports.filter((name) => !isOwn(name)),
  };
}

const isOwn = (name) => /^[./]/.test(name);

/** Of two modules that import each other, the first to run sees what the other one has by then. */
function run(file) {
  const module = ready.get(file);
  if (module.exports) return module.exports;
  if (module.error) throw module.error;
  const folder = path.dirname(file);
  const exports = { __proto__: null };
  const words = {
    __vite_ssr_exports__: exports,
    __vite_ssr_import__: (name) => packages.get(name) ?? run(path.resolve(folder, name)),
    __vite_ssr_dynamic_import__: (name) => (isOwn(name) ? load(path.resolve(folder, name)) : import(name)),
    __vite_ssr_exportAll__: (other) => exportAll(exports, other),
    __vite_ssr_import_meta__: {
      url: pathToFileURL(file).href,
      filename: file,
      dirname: folder,
      env: process.env,
      glob: (patterns) => {
        const names = filesLike(folder, patterns);
        return Object.fromEntries(names.map((name) => [name, () => load(path.resolve(folder, name))]));
      },
    },
  };
  module.exports = exports;
  try {
    // The first line is the compiler's note.
    const start = vm.compileFunction(module.code, Object.keys(words), { filename: file, lineOffset: -1 });
    start(...Object.values(words));
  } catch (error) {
    module.exports = undefined;
    module.error = error;
    throw error;
  }
  module.code = '';
  return exports;
}

function exportAll(exports, other) {
  for (const name of Object.keys(other)) {
    if (name === 'default' || name in exports) continue;
    Object.defineProperty(exports, name, { enumerable: true, get: () => other[name] });
  }
}

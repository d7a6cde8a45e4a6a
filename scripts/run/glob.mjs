// What `import.meta.glob` finds: names of files as seen from a folder.
import fs from 'node:fs';
import path from 'node:path';

const folders = new Map();

/** Patterns know '*', '{a,b}' and, after '!', for what is left out, '**' for any folders. */
export function filesLike(folder, patterns) {
  const all = [patterns].flat();
  const not = all.filter((pattern) => pattern.startsWith('!')).map((pattern) => testFor(pattern.slice(1)));
  const wanted = all.filter((pattern) => !pattern.startsWith('!'));
  const found = wanted.flatMap((pattern) => follow(folder, pattern.split('/')));
  return found.filter((name) => !not.some((test) => test.test(name))).sort();
}

function follow(folder, [part, ...rest]) {
  const test = testFor(part);
  const isUp = part === '.' || part === '..';
  const names = isUp
    ? [part]
    : entriesOf(folder).flatMap((entry) => {
        return entry.isDirectory() === rest.length > 0 && test.test(entry.name) ? [entry.name] : [];
      });
  if (!rest.length) return names;
  return names.flatMap((name) => follow(path.join(folder, name), rest).map((end) => `${name}/${end}`));
}

/** Several patterns go through the same folders. */
function entriesOf(folder) {
  if (!folders.has(folder)) folders.set(folder, fs.readdirSync(folder, { withFileTypes: true }));
  return folders.get(folder);
}

function testFor(pattern) {
  const source = pattern
    .replaceAll('.', '\\.')
    .replace(/\{([^}]*)\}/g, (_, list) => `(?:${list.replaceAll(',', '|')})`)
    .replace(/\*\*\/|\*/g, (stars) => (stars === '*' ? '[^/]*' : '(?:.*/)?'));
  return new RegExp(`^${source}$`);
}

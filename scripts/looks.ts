/** Tells which pictures a change has altered, in all levels: npm run looks [-- 21870 --since main]. */
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { stageOf } from '../src/common/contract.ts';
import type { Change } from './looks/beforeAfter.ts';
import { CACHE, ROOT } from './paths.ts';
import { runNode } from './runFile.ts';

const USAGE = `usage: npm run looks -- [stage…] [--since <commit>]
  names every picture that looks otherwise than in the last commit, and shows them before and after
  21870          only those of this stage
  --since main   compares with another commit`;

const STORE = path.join(CACHE, 'looks');
const ASKED = 'scripts/looks/recipes.ts';
/** All that recipes are drawn with. */
const SOURCES = ['kit', 'src', 'scripts', 'package.json', 'package-lock.json', 'tsconfig.json'];
/** The machine belongs to others, too. */
const CORES = Math.max(1, Math.floor(os.availableParallelism() / 2));
/** Fewer folders are not worth another process. */
const SHARE = 20;
const MOST_SHOWN = 30;
const WEEK = 7 * 24 * 3600 * 1000;

/** Names and hashes: of folders what they are made of, of pictures what they look like. */
type Hashes = Record<string, string>;

export async function main(args: string[]): Promise<number> {
  const said = args.indexOf('--since');
  const since = said < 0 ? 'HEAD' : (args[said + 1] ?? '');
  const stages = said < 0 ? args : args.toSpliced(said, 2);
  if (!since || stages.some((word) => !/^-?\d+$/.test(word))) {
    console.error(USAGE);
    return 2;
  }
  fs.mkdirSync(STORE, { recursive: true });
  forgetOld();
  const wanted = stages.map((word) => `f${word.replace('-', '')}`);
  const commit = git('rev-parse', '--short', since);
  const old = new Tree(git('rev-parse', `${since}^{tree}`));
  const now = new Tree();
  const [before, after] = [await old.stamps(), await now.stamps()];
  const folders = [...new Set([...Object.keys(before), ...Object.keys(after)])].filter(
    (folder) => before[folder] !== after[folder] && (!wanted.length || wanted.includes(folder)),
  );
  await old.hash(folders);
  await now.hash(folders);
  const changed = folders.flatMap((folder) => {
    const [was, is] = [hashesOf(before[folder]), hashesOf(after[folder])];
    const names = [...new Set([...Object.keys(was), ...Object.keys(is)])].filter((name) => was[name] !== is[name]);
    return names.map((name) => ({ folder, name, was: was[name], is: is[name] }));
  });
  if (!changed.length) {
    console.log(`all pictures look as they did in ${commit}`);
    return 0;
  }
  const touched = [...new Set(changed.map(({ folder }) => folder))];
  console.log(`${changed.length} pictures of ${touched.length} folders look otherwise than in ${commit}:`);
  for (const folder of touched) {
    const names = changed
      .filter((one) => one.folder === folder)
      .map(({ name, was, is }) => (!was ? `+${name}` : !is ? `-${name}` : name));
    console.log(`  ${folder.startsWith('f') ? stageOf(folder.slice(1)) : folder}  ${inShort(names)}`);
  }

  // One change is shown once, in whole pictures rather than in parts of people.
  const drawn = changed.filter(({ name }) => !name.endsWith('/moves'));
  const different = [...new Map(drawn.map((one) => [`${one.was} ${one.is}`, one])).values()];
  const shown = [
    ...different.filter(({ name }) => !name.includes('/')),
    ...different.filter(({ name }) => name.includes('/')),
  ]
    .slice(0, MOST_SHOWN)
    .map(({ folder, name }) => `${folder}/${name}`);
  if (!shown.length) return 0;
  const [was, is] = [await old.drawings(shown), await now.drawings(shown)];
  const { beforeAfter } = await import('./looks/beforeAfter.ts');
  const changes = shown.map((name): Change => ({ name, before: was[name], after: is[name] }));
  const file = path.join(CACHE, 'shots/looks.png');
  fs.mkdirSync(path.dirname(file), { recursive: true });
  fs.writeFileSync(file, await (await beforeAfter(changes)).png());
  console.log(`${file}${different.length > shown.length ? ` shows ${shown.length} of ${different.length}` : ''}`);
  return 0;
}

/** The sources as they are, or those of a commit, checked out beside them when something has to be drawn with them. */
class Tree {
  private known: Hashes | undefined;

  /** `tree`: git's name for its content; nothing for the sources as they are. */
  constructor(private readonly tree = '') {}

  async stamps(): Promise<Hashes> {
    if (this.known) return this.known;
    const note = path.join(STORE, this.tree ? `tree-${this.tree}.json` : 'now.json');
    if (!this.tree || !fs.existsSync(note)) await this.ask('stamps', note);
    this.known = read(note);
    return this.known;
  }

  /** Makes the hashes of these folders' pictures, as far as nobody has. */
  async hash(folders: readonly string[]): Promise<void> {
    const stamps = await this.stamps();
    const unknown = folders.filter((folder) => stamps[folder] && !fs.existsSync(fileOf(stamps[folder])));
    if (!unknown.length) return;
    const count = Math.min(CORES, Math.ceil(unknown.length / SHARE));
    const shares = Array.from({ length: count }, (_, core) => unknown.filter((_, i) => i % count === core));
    await Promise.all(shares.map((share) => this.ask('hashes', STORE, ...share)));
  }

  async drawings(names: readonly string[]): Promise<Hashes> {
    const target = path.join(STORE, `drawings-${process.pid}.json`);
    await this.ask('drawings', target, ...names);
    const drawings = read(target);
    fs.rmSync(target);
    return drawings;
  }

  private async ask(...words: string[]): Promise<void> {
    const root = this.tree ? checkout(this.tree) : '';
    const { code, text } = await runNode(path.join(root, 'scripts/run.mjs'), [path.join(root, ASKED), ...words]);
    if (code) throw new Error(text.trim());
  }
}

/** Lays the sources of a tree out below .cache, in place of the ones before; tells where, from the project's folder. */
function checkout(tree: string): string {
  const home = path.join(STORE, 'before');
  const root = path.join(home, tree);
  if (!fs.existsSync(root)) {
    fs.rmSync(home, { recursive: true, force: true });
    const draft = path.join(home, 'draft');
    fs.mkdirSync(path.join(draft, '.cache'), { recursive: true });
    const files = execFileSync('git', ['archive', tree, ...SOURCES], { cwd: ROOT, maxBuffer: 1 << 30 });
    execFileSync('tar', ['-x', '-C', draft], { input: files });
    // What has been compiled is the same for most files.
    fs.symlinkSync(path.join(CACHE, 'run'), path.join(draft, '.cache/run'));
    fs.cpSync(path.join(ROOT, path.dirname(ASKED)), path.join(draft, path.dirname(ASKED)), { recursive: true });
    fs.renameSync(draft, root);
  }
  return path.relative(ROOT, root);
}

const git = (...words: string[]): string => execFileSync('git', words, { cwd: ROOT, encoding: 'utf8' }).trim();
const read = (file: string): Hashes => JSON.parse(fs.readFileSync(file, 'utf8'));
const fileOf = (stamp: string): string => path.join(STORE, `${stamp}.json`);
const hashesOf = (stamp: string | undefined): Hashes => (stamp ? read(fileOf(stamp)) : {});

/** A person's parts are named by the person: 'yanLi (14 parts)'. */
function inShort(names: readonly string[]): string {
  const parts = new Map<string, number>();
  for (const name of names) {
    const [whole = ''] = name.split('/');
    parts.set(whole, (parts.get(whole) ?? 0) + (name.includes('/') ? 1 : 0));
  }
  return [...parts].map(([name, count]) => (count ? `${name} (${count} parts)` : name)).join(', ');
}

function forgetOld(): void {
  for (const entry of fs.readdirSync(STORE, { withFileTypes: true })) {
    const file = path.join(STORE, entry.name);
    if (entry.isFile() && Date.now() - fs.statSync(file).mtimeMs > WEEK) fs.rmSync(file);
  }
}

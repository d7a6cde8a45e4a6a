/** A host without screen and speakers, for playing the game in Node on a simulated clock. */
import { readFile } from 'node:fs/promises';
import path from 'node:path';
import type { PictureList, SoundList } from '../engine/art.ts';
import { seeded } from '../engine/core/random.ts';
import type { AssetSource, Host, Storage, SystemInfo, TextInput, TextInputOptions, View } from '../engine/host.ts';
import { DESIGN, type Stage } from '../engine/scene/Stage.ts';
import { SilentSound } from './SilentSound.ts';

/** Where baked lists lie: sizes, moves and seconds, without pixels or samples. */
const ASSETS = path.resolve(import.meta.dirname, '../../.cache/assets');

export interface HeadlessOptions {
  /** Visible size in design units. */
  width?: number;
  height?: number;
  language?: string;
  /** What is stored on the device at the start. */
  saved?: Record<string, string>;
  /** Answers of the network by the start of their address; everything else fails. */
  answers?: Record<string, string | (() => Promise<string>)>;
  /** Data files that take the place of baked ones. */
  json?: Record<string, unknown>;
  /** Brings a data file up to date before it is read: 'f21870/pictures.json'. */
  prepare?: (file: string) => Promise<unknown>;
  seed?: number;
  /** What a surrounding app hands over; the game's own names come to it. */
  globals?: Record<string, unknown>;
  launch?: Record<string, string>;
  /** Wall clock at the start, in milliseconds since the epoch. */
  now?: number;
}

/** A host for tests, with what it recorded. */
export interface HeadlessHost extends Host {
  sound: SilentSound;
  readonly logs: { level: string; text: string }[];
  readonly stored: Map<string, string>;
  /** The text field that is open, if any. */
  readonly typing: { field: TextInputOptions | undefined };
  /** Counts a load that the simulated clock waits for, so that loads take no game time. */
  load<T>(work: Promise<T>): Promise<T>;
  /** Resolves when no load is under way and everything that followed from the last ones has happened. */
  settled(): Promise<void>;
  /** Moves wall clock and sounds on; the driver calls it with every tick. */
  advance(dt: number): void;
}

export function headlessHost(options: HeadlessOptions = {}): HeadlessHost {
  const { width = DESIGN.width, height = DESIGN.height, language = 'zh-CN', answers = {}, json = {} } = options;
  const logs: HeadlessHost['logs'] = [];
  const stored = new Map(Object.entries(options.saved ?? {}));
  const typing: HeadlessHost['typing'] = { field: undefined };
  let now = options.now ?? Date.UTC(2026, 5, 1, 4);
  let loading = 0;
  const load = async <T>(work: Promise<T>): Promise<T> => {
    loading++;
    try {
      return await work;
    } finally {
      loading--;
    }
  };
  const readJson = async <T>(file: string): Promise<T> => {
    await options.prepare?.(file).catch((error: unknown) => {
      log('error', error instanceof Error ? error.message : String(error));
      throw error;
    });
    return JSON.parse(await readFile(path.join(ASSETS, file), 'utf8')) as T;
  };
  const log = (level: 'info' | 'warn' | 'error', text: string) => void logs.push({ level, text });
  const sound = new SilentSound({
    lists: (folder) => load(readJson<SoundList>(`audio/${folder}/sounds.json`)),
    log: (text) => log('warn', text),
  });

  const system: SystemInfo = {
    language,
    region: language.split('-')[1] ?? '',
    online: true,
    globals: options.globals ?? {},
    launch: options.launch ?? {},
    hidden: false,
    onVisibility: undefined,
    saveFile: () => {},
    renew: async () => {},
    openFile: async () => undefined,
    openUrl: () => {},
  };
  const dataOf = async <T>(file: string): Promise<T> =>
    file in json ? structuredClone(json[file] as T) : load(readJson<T>(file));
  const assets: AssetSource = {
    pictures: (folder) => dataOf<PictureList>(`${folder}/pictures.json`),
    pages: async () => {},
    release: () => {},
    json: dataOf,
  };
  const input: TextInput = {
    open(field) {
      typing.field = field;
    },
    close() {
      typing.field = undefined;
    },
  };

  return {
    view: nullView(width, height),
    sound,
    storage: mapStorage(stored),
    http: {
      async get(url) {
        const key = Object.keys(answers).find((start) => url.startsWith(start) || url.includes(start));
        const answer = key === undefined ? undefined : answers[key];
        if (answer === undefined) throw new Error(`no answer for ${url}`);
        return typeof answer === 'string' ? answer : answer();
      },
    },
    assets,
    system,
    input,
    now: () => now,
    random: seeded(options.seed ?? 1),
    log,
    logs,
    stored,
    typing,
    load,
    async settled() {
      await null;
      while (loading > 0) await new Promise((resolve) => setImmediate(resolve));
    },
    advance(dt) {
      now += dt * 1000;
      sound.advance(dt);
    },
  };
}

/** Takes changes over as a real view does, and draws nothing. */
function nullView(width: number, height: number): View {
  return {
    width,
    height,
    safe: { top: 0, bottom: 0 },
    onResize: undefined,
    prepare: () => {},
    expect: () => {},
    sync(stage: Stage) {
      for (const node of stage.dirty) node.changes = 0;
      stage.dirty.length = 0;
      stage.gone.length = 0;
    },
    snapshot: () => undefined,
  };
}

function mapStorage(stored: Map<string, string>): Storage {
  return {
    get: (key) => stored.get(key) ?? null,
    set: (key, value) => void stored.set(key, value),
    remove: (key) => void stored.delete(key),
    keys: () => [...stored.keys()],
  };
}

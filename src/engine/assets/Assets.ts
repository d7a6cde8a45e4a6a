/** Pictures by folder and name, and data files: loaded once, handed out in the order asked for, freed when nobody holds them. */
import type { FigureData, PictureEntry, PictureList } from '../art.ts';
import { type AssetSource, Lost } from '../host.ts';
import type { Stage } from '../scene/Stage.ts';

/** A picture that is ready to be drawn. */
export interface Picture {
  readonly folder: string;
  readonly name: string;
  readonly entry: PictureEntry;
  readonly list: PictureList;
}

interface Folder {
  list: Promise<PictureList | undefined>;
  loaded: PictureList | undefined;
  /** Its list did not arrive. */
  isLost: boolean;
  holders: number;
  /** Requests for its pictures that are still on their way. */
  awaited: number;
  /** Game time at which the last holder let go. */
  idleSince: number;
}

interface Brought {
  list: PictureList | undefined;
  isLost: boolean;
  /** The asker has had time to hold the folder. */
  done: () => void;
}

/** Asked each time that something was lost on the way: whether it is still wanted, and is to be asked for again. */
export type StillWanted = () => boolean;
const once: StillWanted = () => false;

/** Seconds until what was lost is asked for again. */
const PAUSE = 2;
/** Seconds that a folder outlives its last holder: screens share pictures, and levels are often started again. */
const REST = 2;

export class Assets {
  private readonly folders = new Map<string, Folder>();
  private readonly noted = new Set<string>();
  private asked = 0;
  /** Words in pictures are in traditional characters, as far as pages are still to be loaded. */
  isTraditional = false;

  constructor(
    private readonly source: AssetSource,
    private readonly stage: Stage,
    private readonly warn: (text: string) => void,
  ) {}

  /** The list of a folder; nothing, with one log line, when there is none: the next one to ask tries again. Never rejects. */
  folder(name: string): Promise<PictureList | undefined> {
    const known = this.folders.get(name);
    if (known) return known.list;
    this.freeIdle();
    const made: Folder = {
      list: Promise.resolve(undefined),
      loaded: undefined,
      isLost: false,
      holders: 0,
      awaited: 0,
      idleSince: Infinity,
    };
    made.list = this.source.pictures(name).then(
      (list) => {
        made.loaded = list;
        return list;
      },
      (reason) => {
        this.folders.delete(name);
        made.isLost = reason instanceof Lost;
        this.missing(made.isLost ? `the list of '${name}' did not load` : `no picture folder '${name}'`);
        return undefined;
      },
    );
    this.folders.set(name, made);
    return made.list;
  }

  /** A picture whose folder is loaded already. Its page may still be on the way. */
  peek(folder: string, name: string): Picture | undefined {
    const list = this.folders.get(folder)?.loaded;
    const entry = list?.pictures[name];
    return list && entry ? { folder, name, entry, list } : undefined;
  }

  /** A picture ready for drawing; nothing, with one log line naming who asked, when it does not exist. Never rejects. */
  async picture(folder: string, name: string, asker: string, isWanted = once): Promise<Picture | undefined> {
    const turn = ++this.asked;
    const { isLost, done } = await this.bring(folder, [name], isWanted);
    const picture = this.peek(folder, name);
    if (!picture && !isLost) this.missing(`no picture '${folder}/${name}', asked for by ${asker}`);
    return this.delivered(turn, picture, done);
  }

  /** A figure with its pictures ready for drawing; nothing, with one log line, when it does not exist. Never rejects. */
  async figure(folder: string, name: string, asker: string, isWanted = once): Promise<FigureData | undefined> {
    const turn = ++this.asked;
    const { list, isLost, done } = await this.bring(folder, [name], isWanted);
    const figure = list?.figures[name];
    if (!figure && !isLost) this.missing(`no figure '${folder}/${name}', asked for by ${asker}`);
    return this.delivered(turn, figure, done);
  }

  /** Makes pictures and figures of a folder ready before they are shown; all of them without names. */
  async preload(folder: string, names?: readonly string[], isWanted = once): Promise<void> {
    const turn = ++this.asked;
    const { done } = await this.bring(folder, names, isWanted);
    return this.delivered(turn, undefined, done);
  }

  /** A parsed data file; rejects when there is none. */
  async json(path: string): Promise<unknown> {
    const turn = ++this.asked;
    const data = await this.source.json(path);
    return this.delivered(turn, data);
  }

  /** Notes that somebody shows this folder. */
  hold(folder: string): void {
    const known = this.folders.get(folder);
    if (!known) return;
    known.holders++;
    known.idleSince = Infinity;
  }

  /** A folder that nobody holds is freed when others are loaded later. */
  letGo(folder: string): void {
    const known = this.folders.get(folder);
    if (!known) return;
    known.holders = Math.max(known.holders - 1, 0);
    if (known.holders > 0) return;
    known.idleSince = this.stage.time;
    this.freeIdle();
  }

  /** Notes once that something was asked for which does not exist. */
  missing(text: string): void {
    if (this.noted.has(text)) return;
    this.noted.add(text);
    this.warn(text);
  }

  /** Folders in memory, for finding what a level left behind. */
  get held(): string[] {
    return [...this.folders.keys()];
  }

  /** Pages with these pictures and figures, as often as they have to be asked for. The folder is not freed before `done` is called. */
  private async bring(folder: string, names: readonly string[] | undefined, isWanted: StillWanted): Promise<Brought> {
    for (;;) {
      const { list, isLost, done } = await this.open(folder);
      const isThere = list ? await this.arePagesThere(list, names) : !isLost;
      if (isThere || !isWanted()) return { list, isLost, done };
      await new Promise<void>((resolve) => void this.stage.root.after(PAUSE, resolve));
      done();
    }
  }

  private arePagesThere(list: PictureList, names: readonly string[] | undefined): Promise<boolean> {
    const pictures = names?.flatMap((name) => {
      const figure = list.figures[name];
      return [name, ...(figure ? picturesOf(figure) : [])].filter((key) => list.pictures[key]);
    });
    if (this.isTraditional) Object.assign(list.pages, list.traditional);
    return this.source.pages(list, pictures).then(
      () => true,
      () => {
        this.missing(`pages of '${list.folder}' did not load`);
        return false;
      },
    );
  }

  private async open(name: string): Promise<Brought> {
    const list = this.folder(name);
    const known = this.folders.get(name);
    if (known) known.awaited++;
    const done = () => {
      if (!known) return;
      known.awaited--;
      if (known.idleSince !== Infinity) known.idleSince = this.stage.time;
    };
    return { list: await list, isLost: known?.isLost ?? false, done };
  }

  /** Results arrive at the start of a frame, never in its middle. */
  private delivered<T>(turn: number, result: T, done = () => {}): Promise<T> {
    const arrive = (resolve: (value: T) => void) => {
      done();
      resolve(result);
    };
    return new Promise((resolve) => this.stage.deliver(() => arrive(resolve), turn));
  }

  private freeIdle(): void {
    for (const [name, folder] of this.folders) {
      if (folder.awaited > 0 || this.stage.time - folder.idleSince < REST) continue;
      this.folders.delete(name);
      if (folder.loaded) this.source.release(folder.loaded);
    }
  }
}

/** Every picture that a figure can show. */
function picturesOf(figure: FigureData): string[] {
  const names = new Set<string>();
  for (const slot of figure.slots) if (slot.picture) names.add(slot.picture);
  for (const move of Object.values(figure.moves))
    for (const keys of Object.values(move.slots ?? {})) for (const key of keys) if (key.picture) names.add(key.picture);
  return [...names];
}

/** What one part holds: the folder of the picture it shows at the moment. */
export class Hold {
  private assets: Assets | undefined;
  private folder = '';

  /** Lets go of the folder held before. */
  take(assets: Assets | undefined, folder: string): void {
    if (assets === this.assets && folder === this.folder) return;
    const { assets: before, folder: last } = this;
    this.assets = assets;
    this.folder = folder;
    if (folder) assets?.hold(folder);
    if (last) before?.letGo(last);
  }
}

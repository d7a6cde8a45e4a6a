/** Pictures by folder and name, and data files: loaded once, handed out in the order asked for, freed when nobody holds them. */
import type { PictureEntry, PictureList } from '../art.ts';
import type { AssetSource } from '../host.ts';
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
  holders: number;
}

export class Assets {
  private readonly folders = new Map<string, Folder>();
  private readonly missing = new Set<string>();

  constructor(
    private readonly source: AssetSource,
    private readonly stage: Stage,
    private readonly warn: (text: string) => void,
  ) {}

  /** The list of a folder; nothing, with one log line, when there is none. Never rejects. */
  folder(name: string): Promise<PictureList | undefined> {
    let folder = this.folders.get(name);
    if (!folder) {
      const made: Folder = { list: Promise.resolve(undefined), loaded: undefined, holders: 0 };
      made.list = this.source.pictures(name).then(
        (list) => {
          made.loaded = list;
          return list;
        },
        () => {
          this.complain(`no picture folder '${name}'`);
          return undefined;
        },
      );
      folder = made;
      this.folders.set(name, folder);
    }
    return folder.list;
  }

  /** A picture whose folder is loaded already. Its page may still be on the way. */
  peek(folder: string, name: string): Picture | undefined {
    const list = this.folders.get(folder)?.loaded;
    const entry = list?.pictures[name];
    return list && entry ? { folder, name, entry, list } : undefined;
  }

  /** A picture ready for drawing; nothing, with one log line naming who asked, when it does not exist. Never rejects. */
  async picture(folder: string, name: string, asker: string): Promise<Picture | undefined> {
    const list = await this.folder(folder);
    const picture = this.peek(folder, name);
    if (!list || !picture) {
      this.complain(`no picture '${folder}/${name}', asked for by ${asker}`);
      return this.delivered(undefined);
    }
    try {
      await this.source.pages(list, [name]);
    } catch {
      this.complain(`picture '${folder}/${name}' did not load, asked for by ${asker}`);
    }
    return this.delivered(picture);
  }

  /** Makes pictures of a folder ready before they are shown; all of them without names. */
  async preload(folder: string, names?: readonly string[]): Promise<void> {
    const list = await this.folder(folder);
    if (list) await this.source.pages(list, names).catch(() => this.complain(`pages of '${folder}' did not load`));
    return this.delivered(undefined);
  }

  /** A parsed data file; rejects when there is none. */
  async json(path: string): Promise<unknown> {
    const data = await this.source.json(path);
    return this.delivered(data);
  }

  /** Notes that somebody shows this folder. */
  hold(folder: string): void {
    const known = this.folders.get(folder);
    if (known) known.holders++;
  }

  /** Frees the folder when its last holder lets go. */
  letGo(folder: string): void {
    const known = this.folders.get(folder);
    if (!known || --known.holders > 0) return;
    this.folders.delete(folder);
    if (known.loaded) this.source.release(known.loaded);
  }

  /** Folders in memory, for finding what a level left behind. */
  get held(): string[] {
    return [...this.folders.keys()];
  }

  /** Results arrive at the start of a frame, never in its middle. */
  private delivered<T>(result: T): Promise<T> {
    return new Promise((resolve) => this.stage.deliver(() => resolve(result)));
  }

  private complain(text: string): void {
    if (this.missing.has(text)) return;
    this.missing.add(text);
    this.warn(text);
  }
}

/** Pictures and data files from the server that the page came from. */
import type { PictureList } from '../engine/art.ts';
import type { AssetSource } from '../engine/host.ts';
import { askJson } from './ask.ts';
import type { Pages } from './Pages.ts';

export class WebAssets implements AssetSource {
  /** `root` is the address of the baked assets, with a slash at its end. */
  constructor(
    private readonly root: string,
    private readonly store: Pages,
  ) {}

  pictures(folder: string): Promise<PictureList> {
    // whoever shows its pictures asks again
    return askJson(`${this.root}${folder}/pictures.json`, { tries: 2 });
  }

  async pages(list: PictureList, names?: readonly string[]): Promise<void> {
    const wanted = names ? names.flatMap((name) => list.pictures[name]?.page ?? []) : list.pages.keys();
    await Promise.all([...new Set(wanted)].map((index) => this.store.load(list, index, this.addressOf(list, index))));
  }

  release(list: PictureList): void {
    this.store.release(list);
  }

  json(path: string): Promise<unknown> {
    return askJson(this.root + path);
  }

  private addressOf({ folder, pages }: PictureList, index: number): string {
    const file = pages[index] ?? '';
    // a page may also come with its list, as a data address
    return file.startsWith('data:') ? file : `${this.root}${folder}/${file}`;
  }
}

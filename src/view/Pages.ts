/** The pages of pictures in memory: each one loaded once, on the graphics card while its folder is in use. */
import { ImageSource, Rectangle, Texture } from 'pixi.js';
import type { PictureEntry, PictureList } from '../engine/art.ts';
import type { Picture } from '../engine/assets/Assets.ts';
import { ask } from './ask.ts';
import type { Bin } from './Bin.ts';

interface Page {
  /** The file as it came, a tenth of the size of its pixels: what a lost graphics context is filled from again. */
  readonly file: Blob;
  readonly source: ImageSource;
  readonly textures: Map<PictureEntry, Texture>;
}

export class Pages {
  private readonly loading = new Map<PictureList, Map<number, Promise<void>>>();
  private readonly ready = new Map<PictureList, Map<number, Page>>();

  /** `upload` brings a picture to the graphics card; without it the pixels stay in the computer's memory. */
  constructor(
    private readonly bin: Bin,
    private readonly upload: ((source: ImageSource) => void) | undefined,
  ) {}

  /** Makes one page ready; a failed one is tried again when it is asked for again. */
  load(list: PictureList, index: number, address: string): Promise<void> {
    const pages = this.loading.get(list) ?? new Map<number, Promise<void>>();
    this.loading.set(list, pages);
    let loading = pages.get(index);
    if (!loading) {
      loading = this.bring(list, index, address).catch((reason) => {
        pages.delete(index);
        throw reason;
      });
      pages.set(index, loading);
    }
    return loading;
  }

  /** The picture's place on its page; nothing while that is on the way. */
  textureOf({ list, entry }: Picture): Texture | undefined {
    const page = this.ready.get(list)?.get(entry.page);
    if (!page) return undefined;
    let texture = page.textures.get(entry);
    if (!texture) {
      texture = new Texture({ source: page.source, frame: new Rectangle(entry.x, entry.y, entry.w, entry.h) });
      page.textures.set(entry, texture);
    }
    return texture;
  }

  release(list: PictureList): void {
    this.loading.delete(list);
    for (const { source, textures } of this.ready.get(list)?.values() ?? [])
      this.bin.throwAway(...textures.values(), source);
    this.ready.delete(list);
  }

  /** Fills a new graphics context with everything that the lost one held. */
  async restore(): Promise<void> {
    const pages = [...this.ready.values()].flatMap((folder) => [...folder.values()]);
    await Promise.all(
      pages.map(async ({ source, file }) => {
        const pixels = await decode(file);
        if (!source.destroyed) this.fill(source, pixels);
      }),
    );
  }

  /** Pages in memory, for finding what was left behind. */
  get size(): number {
    return [...this.ready.values()].reduce((sum, folder) => sum + folder.size, 0);
  }

  private async bring(list: PictureList, index: number, address: string): Promise<void> {
    const { bytes, type } = await ask(address, { tries: 2 });
    const file = new Blob([bytes], { type });
    const pixels = await decode(file);
    // released while it was on the way
    if (!this.loading.has(list)) return pixels.close();
    const source = new ImageSource({
      resource: pixels,
      alphaMode: this.upload ? 'premultiplied-alpha' : 'premultiply-alpha-on-upload',
    });
    // The renderer would clear away what has not been seen for a minute, and find no pixels to bring it back from.
    source.autoGarbageCollect = false;
    this.fill(source, pixels);
    const folder = this.ready.get(list) ?? new Map<number, Page>();
    this.ready.set(list, folder.set(index, { file, source, textures: new Map() }));
  }

  private fill(source: ImageSource, pixels: ImageBitmap): void {
    source.resource = pixels;
    if (!this.upload) return;
    this.upload(source);
    pixels.close();
  }
}

/** Ready for the graphics card, so that handing it over does not hold up a frame. */
const decode = (file: Blob): Promise<ImageBitmap> => createImageBitmap(file, { premultiplyAlpha: 'premultiply' });

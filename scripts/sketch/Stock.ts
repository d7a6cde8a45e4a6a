/** The pixels of everything that is drawn: cut from baked pages where there are some, else drawn from the recipe once and kept. */
import fs from 'node:fs/promises';
import path from 'node:path';
import sharp from 'sharp';
import { plan } from '../../kit/bake/bake.ts';
import { writeWhole } from '../../kit/bake/render.ts';
import { hashOf } from '../../kit/bake/stamp.ts';
import { toSvg } from '../../kit/draw/compose.ts';
import type { Picture } from '../../src/engine/assets/Assets.ts';
import { ASSETS, CACHE } from '../paths.ts';
import type { Look } from './layers.ts';
import { Raster } from './Raster.ts';

const FOLDER = path.join(CACHE, 'sketch');
/** Pixels for one design unit in what is drawn here. */
const FINE = 1;
/** Texts are small and have to be read. */
const FINE_TEXT = 1.5;
/** Folders whose pictures every level shows. */
const SHARED = ['shell', 'common'];

export class Stock {
  /** Pictures drawn because nobody had drawn them before. */
  drawn = 0;
  /**
   * Promises are kept, not finished pixels, so that callers who ask while a picture is still being
   * made share one job.
   */
  private readonly rasters = new Map<string, Promise<Raster>>();
  private readonly pages = new Map<string, Promise<Raster | undefined>>();
  private readonly hashes = new Map<string, Promise<Record<string, string>>>();

  /** Keeps only what every level shows. */
  forget(): void {
    // The slash keeps a folder such as `shell2` from passing as `shell`. Stretched pictures have
    // keys that begin with the same folder, so they follow the same rule; texts are known by their
    // SVG and go too.
    for (const key of this.rasters.keys())
      if (!SHARED.some((name) => key.startsWith(`${name}/`))) this.rasters.delete(key);
    this.pages.clear();
  }

  /**
   * Drawings are known by their SVG and plain pictures by folder and name, so the size asked for
   * does not change their pixels. Only a picture with borders is made anew for each size.
   */
  take(look: Look, width: number, height: number): Promise<Raster> {
    if ('drawing' in look)
      return this.once(look.drawing.svg, () => Raster.read(Buffer.from(toSvg(look.drawing, FINE_TEXT))));
    const { picture, borders } = look;
    const name = `${picture.folder}/${picture.name}`;
    const plain = this.once(name, () => this.picture(picture));
    if (!borders) return plain;
    return this.once([name, width, height, ...Object.values(borders)].join(), async () => {
      const raster = await plain;
      // Borders are counted in design units, rims in the picture's own pixels. A picture 100 units
      // wide with 200 pixels has density 2, so a border of 12 becomes a rim of 24.
      const density = raster.width / picture.entry.width;
      const { left, top, right, bottom } = borders;
      const rims = { left: left * density, top: top * density, right: right * density, bottom: bottom * density };
      return raster.stretched(rims, width * density, height * density);
    });
  }

  /**
   * Nothing is awaited between the look into the map and the entry, so two calls with one key
   * cannot both start the work.
   */
  private once(key: string, make: () => Promise<Raster>): Promise<Raster> {
    const known = this.rasters.get(key);
    if (known) return known;
    const made = make();
    this.rasters.set(key, made);
    return made;
  }

  /**
   * Tries the cheapest source first: a cut kept for a shared folder, then the baked page, then a
   * picture drawn earlier, and last the recipe.
   */
  private async picture({ folder, name, entry, list }: Picture): Promise<Raster> {
    const file = path.join(ASSETS, folder, list.pages[entry.page] ?? '');
    // The same text is a key in the list of hashes, so it has to be put together exactly as
    // `readHashes` does it: page file, x, y.
    const place = `${list.pages[entry.page]} ${entry.x} ${entry.y}`;
    const cut = path.join(FOLDER, `${place}.raster`);
    if (SHARED.includes(folder) && (await exists(cut))) return Raster.take(cut);
    const page = await this.page(file);
    if (page) {
      const part = page.cut(entry.x, entry.y, entry.w, entry.h);
      if (SHARED.includes(folder)) await part.keep(cut);
      return part;
    }
    const hashes = await this.hashesOf(folder, place);
    // The name comes from the recipe's hash, so a changed recipe leads to another file and the old
    // drawing is not taken for it.
    const kept = path.join(FOLDER, `${hashes[place]}.webp`);
    if (await exists(kept)) return Raster.read(kept);
    const job = (await plan(folder)).pages[entry.page]?.places.find(({ x, y }) => x === entry.x && y === entry.y)?.item;
    if (!job) throw new Error(`no recipe for the picture ${folder}/${name}`);
    const [w, h] = [Math.max(1, Math.round(entry.width * FINE)), Math.max(1, Math.round(entry.height * FINE))];
    // Rounding can change the proportions a little, as when 10.4 by 20.6 becomes 10 by 21. Without
    // `preserveAspectRatio="none"` the drawing would keep its own and leave a strip empty.
    const sized = job.svg.replace(
      / width="\d+" height="\d+"/,
      ` width="${w}" height="${h}" preserveAspectRatio="none"`,
    );
    const image = sharp(Buffer.from(sized), { unlimited: true });
    await writeWhole(kept, await image.webp({ quality: 92, effort: 0 }).toBuffer());
    this.drawn++;
    // Read back from the file, because WebP at this quality loses a little: the first run gets the
    // same pixels as later ones.
    return Raster.read(kept);
  }

  /**
   * A missing page is remembered as well: the promise is there even when it yields undefined, so
   * the disk is asked once for each file until `forget`.
   */
  private page(file: string): Promise<Raster | undefined> {
    const known = this.pages.get(file);
    if (known) return known;
    const read = exists(file).then((there) => (there ? Raster.read(file) : undefined));
    this.pages.set(file, read);
    return read;
  }

  /** What was drawn at each place of a folder's pages. The recipes are read only when the list is a new one. */
  private async hashesOf(folder: string, place: string): Promise<Record<string, string>> {
    const file = path.join(FOLDER, `${folder}.json`);
    const known =
      this.hashes.get(folder) ??
      fs.readFile(file, 'utf8').then(
        (text) => JSON.parse(text) as Record<string, string>,
        (): Record<string, string> => ({}),
      );
    this.hashes.set(folder, known);
    const before = await known;
    if (before[place]) return before;
    // Pages that were listed before may stand beside new ones.
    if (this.hashes.get(folder) === known) this.hashes.set(folder, this.readHashes(folder, file));
    // The first caller to miss its place has put a new promise into the map; others who waited for
    // the same old list find that one and do not read the recipes again.
    return this.hashes.get(folder) ?? before;
  }

  /**
   * Lists the whole folder, not one place, and writes over the old list, so places that are no
   * longer in the plan drop out of the file.
   */
  private async readHashes(folder: string, file: string): Promise<Record<string, string>> {
    const { pages } = await plan(folder);
    const all = pages.flatMap((page) =>
      page.places.map(({ item, x, y }) => [`${page.file} ${x} ${y}`, hashOf(String(FINE), item.svg)] as const),
    );
    const fresh = Object.fromEntries(all);
    await writeWhole(file, JSON.stringify(fresh));
    return fresh;
  }
}

const exists = (file: string): Promise<boolean> =>
  fs.access(file).then(
    () => true,
    () => false,
  );

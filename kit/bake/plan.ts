/** Lays a folder's recipes out on pages: sizes, places and file names are known before a single pixel is drawn. */
import type { Borders, FigureData, PictureEntry, PictureList, SlotKey } from '../../src/engine/art.ts';
import type { Top, Tops } from '../../src/engine/tops.ts';
import { toSvg } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { inTraditional } from '../draw/lettering.ts';
import type { PictureRecipe, Rig } from '../recipes.ts';
import { pack, type Size } from './pack.ts';
import { hashOf } from './stamp.ts';

/** Pixels of a page for one design unit: sharp on phones that are 1,100 pixels wide. */
export const PIXELS = 1.5;
/** Pictures up to this size share a page; a larger one is a file of its own. */
const SHARED = 256;
/** So may parts of people who change their looks: they are many, and as tall as people are. */
const SHARED_LOOKS = 340;
const LARGEST_PAGE = 2048;
/** Around each picture on a shared page: its own edge drawn on by one pixel, then one empty one. */
export const MARGIN = 2;
/** Raised when pages are drawn or written in another way, so that none is taken from before. */
const VERSION = 3;

/** 1 to 100; or 'flat' for plain surfaces: hardly any loss, which is sharper and, for these, not larger. */
export type Quality = number | 'flat';
const USUAL: Quality = 76;

/** Pictures that are shown together and therefore loaded together. */
export interface PictureGroup {
  pictures: readonly string[];
  /** Pictures up to this size share the group's page, in design units; 256 when left out. */
  upTo?: number;
  quality?: Quality;
  /** Those among them that are so faint or smooth that half the pixels do. */
  soft?: readonly string[];
}

/** A picture to be drawn, in pixels. */
export interface Job extends Size {
  key: string;
  svg: string;
}

export interface PagePlan extends Size {
  file: string;
  quality: Quality;
  places: { item: Job; x: number; y: number }[];
}

export interface FolderPlan {
  list: PictureList;
  pages: PagePlan[];
  /** Pages with words on them once more, in traditional characters. */
  others: PagePlan[];
}

interface Ready {
  job: Job;
  entry: PictureEntry;
}

const isRig = (recipe: PictureRecipe): recipe is Rig => 'parts' in recipe;

function share(value: number): number {
  return Math.round(value * 10000) / 10000 || 0;
}

/** Draws no pixels yet: only the SVG text and what follows from it. */
function prepare(key: string, drawing: Drawing, pixels: number, borders?: Borders): Ready {
  const svg = toSvg(drawing, pixels);
  const [, w = 0, h = 0] = (svg.match(/ width="(\d+)" height="(\d+)"/) ?? []).map(Number);
  if (!drawing.svg || !w || !h) throw new Error('paints nothing');
  const [width, height] = [w / pixels, h / pixels];
  if (borders && (borders.left + borders.right >= width || borders.top + borders.bottom >= height)) {
    throw new Error(`its borders leave no middle in ${width} × ${height}`);
  }
  const entry: PictureEntry = { page: 0, x: 0, y: 0, w, h, width: share(width), height: share(height) };
  const origin = { x: share(-drawing.x / width), y: share((drawing.y + height) / height) };
  if (Math.abs(origin.x - 0.5) > 0.001 || Math.abs(origin.y - 0.5) > 0.001) entry.origin = origin;
  if (borders) entry.borders = borders;
  if (drawing.tops) entry.tops = fromCorner(drawing, drawing.tops);
  return { job: { key, svg, width: w, height: h }, entry };
}

/** Edges as the game counts them. */
function fromCorner({ x, y }: Drawing, tops: Tops): Tops {
  const round = Math.round;
  const moved = ([left, top, width, depth]: Top): Top => {
    const edge = [round(left - x), round(top - y), round(width)] as const;
    return depth ? [...edge, round(depth)] : edge;
  };
  return Object.fromEntries(Object.entries(tops).map(([name, all]) => [name, all.map(moved)]));
}

/** The figure with its parts' full names; fails when it shows a part that has no drawing. */
function named(key: string, { parts, figure }: Rig): FigureData {
  const full = (part: string) => {
    if (!parts[part])
      throw new Error(`shows "${part}", which is not among its parts: ${Object.keys(parts).join(', ')}`);
    return `${key}/${part}`;
  };
  const withPicture = <T extends { picture?: string }>(thing: T): T =>
    thing.picture ? { ...thing, picture: full(thing.picture) } : thing;
  const moves = Object.entries(figure.moves).map(([name, move]) => {
    const slots = Object.entries(move.slots ?? {}).map(([slot, keys]) => [slot, keys.map<SlotKey>(withPicture)]);
    return [name, move.slots ? { ...move, slots: Object.fromEntries(slots) } : move];
  });
  return { ...figure, slots: figure.slots.map(withPicture), moves: Object.fromEntries(moves) };
}

function readyAll(
  recipes: Record<string, PictureRecipe>,
  soft: ReadonlySet<string>,
  figures: PictureList['figures'],
): Map<string, Ready> {
  const ready = new Map<string, Ready>();
  for (const [key, recipe] of Object.entries(recipes)) {
    const pixels = soft.has(key) ? PIXELS / 2 : PIXELS;
    try {
      if (isRig(recipe)) {
        figures[key] = named(key, recipe);
        for (const [part, drawing] of Object.entries(recipe.parts)) {
          const name = `${key}/${part}`;
          ready.set(name, prepare(name, drawing, pixels));
        }
      } else if ('borders' in recipe) ready.set(key, prepare(key, recipe.drawing, pixels, recipe.borders));
      else ready.set(key, prepare(key, recipe, pixels));
    } catch (error) {
      throw new Error(`picture "${key}": ${error instanceof Error ? error.message : error}`);
    }
  }
  return ready;
}

/** The name tells the content, so that browsers may keep the file for good. */
function fileName(label: string, quality: Quality, jobs: readonly Job[]): string {
  const plain = label.replace(/[^\w-]+/g, '');
  return `${plain && `${plain}-`}${hashOf(`${VERSION} ${quality}`, ...jobs.map((job) => job.svg))}.webp`;
}

/** The page with its words in traditional characters; nothing where it has none that differ. */
function otherwise(page: PagePlan): PagePlan | undefined {
  const places = page.places.map(({ item, ...at }) => ({ ...at, item: { ...item, svg: inTraditional(item.svg) } }));
  if (places.every(({ item }, i) => item.svg === page.places[i]?.item.svg)) return undefined;
  const label = page.file.slice(0, Math.max(page.file.lastIndexOf('-'), 0));
  const jobs = places.map(({ item }) => item);
  return { ...page, places, file: fileName(label, page.quality, jobs) };
}

/** Groups with the names of their pictures, a figure's parts included. Pictures in no group form one of their own. */
function grouped(ready: Map<string, Ready>, groups: Record<string, PictureGroup>): [string, PictureGroup][] {
  const names = [...ready.keys()];
  const full = Object.entries(groups).map(([name, group]): [string, PictureGroup] => {
    const pictures = group.pictures.flatMap((key) => {
      const found = ready.has(key) ? [key] : names.filter((other) => other.startsWith(`${key}/`));
      if (!found.length) throw new Error(`group "${name}" names "${key}", which has no recipe`);
      return found;
    });
    return [name, { ...group, pictures }];
  });
  const taken = new Set(full.flatMap(([, { pictures }]) => pictures));
  const rest = names.filter((name) => !taken.has(name));
  return rest.length ? [...full, ['all', { pictures: rest }]] : full;
}

/** The pages of pictures that are loaded together: one or more shared ones, then the large pictures. */
function pagesOf(
  name: string,
  jobs: readonly Job[],
  { upTo = SHARED, quality = USUAL }: PictureGroup,
  figures: PictureList['figures'],
): PagePlan[] {
  const most = (key: string) => (figures[key.split('/')[0] ?? '']?.looks ? Math.max(upTo, SHARED_LOOKS) : upTo);
  const isSmall = ({ key, width, height }: Job) => Math.max(width, height) <= most(key) * PIXELS;
  const spaced = jobs
    .filter(isSmall)
    .map((job) => ({ job, width: job.width + 2 * MARGIN, height: job.height + 2 * MARGIN }));
  const shared = pack(spaced, LARGEST_PAGE).map(({ width, height, places }) => {
    const inner = places.map(({ item, x, y }) => ({ item: item.job, x: x + MARGIN, y: y + MARGIN }));
    const drawn = inner.map(({ item }) => item);
    return { file: fileName(name, quality, drawn), quality, width, height, places: inner };
  });
  const alone = jobs
    .filter((job) => !isSmall(job))
    .map((job) => {
      const { key, width, height } = job;
      return { file: fileName(key, quality, [job]), quality, width, height, places: [{ item: job, x: 0, y: 0 }] };
    });
  return [...shared, ...alone];
}

/** The pages and the list of a folder. */
export function planFolder(
  folder: string,
  recipes: Record<string, PictureRecipe>,
  groups: Record<string, PictureGroup> = {},
): FolderPlan {
  const list: PictureList = { folder, pages: [], pictures: {}, figures: {} };
  const soft = new Set(Object.values(groups).flatMap((group) => group.soft ?? []));
  const ready = readyAll(recipes, soft, list.figures);
  // The same drawing under several names is drawn once.
  const places = new Map<string, { page: number; x: number; y: number }>();
  const pages: PagePlan[] = [];
  for (const [name, group] of grouped(ready, groups)) {
    const fresh = new Map<string, Job>();
    for (const key of group.pictures) {
      const job = ready.get(key)?.job;
      if (job && !places.has(job.svg) && !fresh.has(job.svg)) fresh.set(job.svg, job);
    }
    for (const page of pagesOf(name, [...fresh.values()], group, list.figures)) {
      for (const { item, x, y } of page.places) places.set(item.svg, { page: pages.length, x, y });
      pages.push(page);
    }
  }
  list.pages = pages.map(({ file }) => file);
  for (const [key, { job, entry }] of ready) list.pictures[key] = { ...entry, ...places.get(job.svg) };
  const others: PagePlan[] = [];
  for (const [index, page] of pages.entries()) {
    const other = otherwise(page);
    if (!other) continue;
    others.push(other);
    list.traditional = { ...list.traditional, [index]: other.file };
  }
  return { list, pages, others };
}

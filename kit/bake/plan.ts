/** Lays a folder's recipes out on pages: sizes, places and file names are known before a single pixel is drawn. */
import type { Borders, FigureData, PictureEntry, PictureList, SlotKey } from '../../src/engine/art.ts';
import { toSvg } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import type { PictureRecipe, Rig } from '../recipes.ts';
import { pack, type Size } from './pack.ts';
import { hashOf } from './stamp.ts';

/** Pixels of a page for one design unit: sharp on phones that are 1,100 pixels wide. */
export const PIXELS = 1.5;
/** Pictures up to this size share a page; a larger one is a file of its own. */
const SHARED = 256;
const LARGEST_PAGE = 2048;
/** Around each picture on a shared page: its own edge drawn on by one pixel, then one empty one. */
export const MARGIN = 2;
/** Raised when pages are drawn or written in another way, so that none is taken from before. */
const VERSION = 1;

/** Pictures that are shown together and therefore loaded together. */
export interface PictureGroup {
  pictures: readonly string[];
  /** Pictures up to this size share the group's page, in design units; 256 when left out. */
  upTo?: number;
}

/** A picture to be drawn, in pixels. */
export interface Job extends Size {
  key: string;
  svg: string;
}

export interface PagePlan extends Size {
  file: string;
  places: { item: Job; x: number; y: number }[];
}

export interface FolderPlan {
  list: PictureList;
  pages: PagePlan[];
}

interface Ready {
  job: Job;
  entry: PictureEntry;
}

const isRig = (recipe: PictureRecipe): recipe is Rig => 'parts' in recipe;

function share(value: number): number {
  return Math.round(value * 10000) / 10000;
}

/** Draws no pixels yet: only the SVG text and what follows from it. */
function prepare(key: string, drawing: Drawing, borders?: Borders): Ready {
  const svg = toSvg(drawing, PIXELS);
  const [, w = 0, h = 0] = (svg.match(/ width="(\d+)" height="(\d+)"/) ?? []).map(Number);
  if (!drawing.svg || !w || !h) throw new Error('paints nothing');
  const [width, height] = [w / PIXELS, h / PIXELS];
  if (borders && (borders.left + borders.right >= width || borders.top + borders.bottom >= height)) {
    throw new Error(`its borders leave no middle in ${width} × ${height}`);
  }
  const entry: PictureEntry = { page: 0, x: 0, y: 0, w, h, width: share(width), height: share(height) };
  const origin = { x: share(-drawing.x / width), y: share((drawing.y + height) / height) };
  if (Math.abs(origin.x - 0.5) > 0.001 || Math.abs(origin.y - 0.5) > 0.001) entry.origin = origin;
  if (borders) entry.borders = borders;
  return { job: { key, svg, width: w, height: h }, entry };
}

/** The figure with its parts' full names; fails when it shows a part that has no drawing. */
function named(key: string, { parts, figure }: Rig): FigureData {
  const full = (part: string) => {
    if (!parts[part]) throw new Error(`shows "${part}", which is not among its parts: ${Object.keys(parts).join(', ')}`);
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

function readyAll(recipes: Record<string, PictureRecipe>, figures: PictureList['figures']): Map<string, Ready> {
  const ready = new Map<string, Ready>();
  for (const [key, recipe] of Object.entries(recipes)) {
    try {
      if (isRig(recipe)) {
        figures[key] = named(key, recipe);
        for (const [part, drawing] of Object.entries(recipe.parts)) {
          const name = `${key}/${part}`;
          ready.set(name, prepare(name, drawing));
        }
      } else if ('borders' in recipe) ready.set(key, prepare(key, recipe.drawing, recipe.borders));
      else ready.set(key, prepare(key, recipe));
    } catch (error) {
      throw new Error(`picture "${key}": ${error instanceof Error ? error.message : error}`);
    }
  }
  return ready;
}

function fileName(label: string, jobs: readonly Job[]): string {
  const plain = label.replace(/[^\w-]+/g, '');
  return `${plain && `${plain}-`}${hashOf(String(VERSION), ...jobs.map((job) => job.svg))}.webp`;
}

/** Pictures in no group form one of their own. */
function grouped(ready: Map<string, Ready>, groups: Record<string, PictureGroup>): [string, PictureGroup][] {
  const taken = new Set<string>();
  for (const [name, { pictures }] of Object.entries(groups)) {
    for (const key of pictures) {
      if (!ready.has(key)) throw new Error(`group "${name}" names "${key}", which has no recipe`);
      taken.add(key);
    }
  }
  const rest = [...ready.keys()].filter((key) => !taken.has(key));
  return [...Object.entries(groups), ...(rest.length ? [['all', { pictures: rest }] as [string, PictureGroup]] : [])];
}

/** The pages and the list of a folder. */
export function planFolder(
  folder: string,
  recipes: Record<string, PictureRecipe>,
  groups: Record<string, PictureGroup> = {},
): FolderPlan {
  const list: PictureList = { folder, pages: [], pictures: {}, figures: {} };
  const ready = readyAll(recipes, list.figures);
  const pages: PagePlan[] = [];
  const add = (page: PagePlan) => {
    for (const { item, x, y } of page.places) {
      const entry = ready.get(item.key)?.entry;
      if (entry) list.pictures[item.key] = { ...entry, page: pages.length, x, y };
    }
    pages.push(page);
    list.pages.push(page.file);
  };

  for (const [name, { pictures, upTo = SHARED }] of grouped(ready, groups)) {
    const jobs = pictures.flatMap((key) => ready.get(key)?.job ?? []);
    const small = jobs.filter((job) => Math.max(job.width, job.height) <= upTo * PIXELS);
    const spaced = small.map((job) => ({ job, width: job.width + 2 * MARGIN, height: job.height + 2 * MARGIN }));
    for (const { width, height, places } of pack(spaced, LARGEST_PAGE)) {
      const file = fileName(name, places.map(({ item }) => item.job));
      add({ file, width, height, places: places.map(({ item, x, y }) => ({ item: item.job, x: x + MARGIN, y: y + MARGIN })) });
    }
    for (const job of jobs) {
      if (small.includes(job)) continue;
      add({ file: fileName(job.key, [job]), width: job.width, height: job.height, places: [{ item: job, x: 0, y: 0 }] });
    }
  }
  return { list, pages };
}

/** Writes boards for looking at: props and what can happen to them, furniture, every place; `docs` renews those that the project keeps. */
import fs from 'node:fs/promises';
import { fileURLToPath } from 'node:url';
import sharp from 'sharp';
import {
  at,
  C,
  type Drawing,
  dyed,
  fill,
  framed,
  INK,
  path,
  prop,
  rimmed,
  row,
  silhouette,
  stack,
  toSvg,
  words,
} from '../draw/index.ts';
import * as P from '../props/index.ts';
import * as F from './furniture/index.ts';
import { type PlaceOptions, place } from './place.ts';
import { PLANS, type PlaceName } from './plans/index.ts';
import { scene } from './scene.ts';

/**
 * Found from this module and not from the working folder, so the boards land in the same place
 * wherever the command is started. The slash at the end is needed, because `write` joins folder
 * and name without one.
 */
const FOLDER = fileURLToPath(new URL('../../.cache/shots/', import.meta.url));
const DOCS = fileURLToPath(new URL('../../docs/kit/', import.meta.url));
const GROUND = '#DDEBE6';

async function write(name: string, board: Drawing, scale: number, folder = FOLDER): Promise<void> {
  // Makes missing parents as well and does not mind a folder that is already there.
  await fs.mkdir(folder, { recursive: true });
  const file = `${folder}${name}.png`;
  // `unlimited` lifts the size limits that sharp sets for its input, which big boards with much
  // SVG can pass. Only the docs folder gets PNGs with a palette, which are smaller but hold fewer
  // colours; the test compares strings, so a caller has to pass `DOCS` itself.
  await sharp(Buffer.from(toSvg(board, scale)), { unlimited: true })
    .png({ palette: folder === DOCS })
    .toFile(file);
  console.log(file);
}

/** Drawings in a grid of equal cells, each in the middle of its cell. */
function grid(drawings: Drawing[], columns: number, cell: [width: number, height: number], ground = GROUND): Drawing {
  const [w, h] = cell;
  // A last row that is not full still counts: 17 drawings in 4 columns make 5 rows.
  const [width, height] = [w * columns, h * Math.ceil(drawings.length / columns)];
  const cells = drawings.map((drawing, i) => {
    // The middle of the cell: with 4 columns of 100 by 100, number 5 is the second in the second
    // row and gets (150,150).
    const [x, y] = [(i % columns) * w + w / 2, Math.floor(i / columns) * h + h / 2];
    // A drawing's box need not start at its origin, so its own middle is taken off: a box from x
    // -30 with width 100 has its middle at 20 and moves 20 less. Nothing is scaled, and what is
    // larger than its cell runs into the neighbours.
    return at(drawing, x - drawing.x - drawing.width / 2, y - drawing.y - drawing.height / 2);
  });
  return framed(stack(fill(path`M0,0h${width}v${height}h${-width}z`, ground), cells), 0, 0, width, height);
}

function props(): Drawing {
  const things = ['teddy-bear', 'red-apple', 'love-letter', 'ph:vault'];
  // One column per change. Functions that need more than the thing are wrapped, since only the
  // thing is passed to them below.
  const changes: [string, (thing: Drawing) => Drawing][] = [
    ['cracked', P.cracked],
    ['shattered', P.shattered],
    ['torn', P.torn],
    ['cutOpen', (thing) => P.cutOpen(thing, { holding: prop('gem-stone', 44) })],
    ['dirty', P.dirty],
    ['bandaged', P.bandaged],
    ['crossedOut', P.crossedOut],
    ['wet', P.wet],
    ['burning', P.burning],
    ['frozen', P.frozen],
    ['glowing', P.glowing],
    ['silhouette', silhouette],
    ['dyed', (thing) => dyed(thing, C.blue)],
    ['rimmed', rimmed],
    ['behind', (thing) => P.behind(prop('cat', 90), thing)],
  ];
  // Goes thing by thing, so that each row shows one thing in every state, under the captions in
  // the same order. A new prop is made for each cell.
  const changed = things.flatMap((name) => changes.map(([, change]) => change(prop(name, 110))));
  const own = [
    P.washboard(),
    P.durian(),
    P.rollingPin(),
    P.featherDuster(),
    P.slipper(),
    P.handcuffs(),
    P.wig(),
    P.cage(130, prop('bird', 60)),
    P.note(['欠条', '500元']),
    P.priceTag('9.9元'),
    P.certificate('结婚证'),
    P.bottle('醋', { colour: '#7A4632' }),
    P.photo(prop('cat-face', 70)),
    P.puddle(120),
    P.drop(40),
  ];
  // The number of changes sets the columns: 15 now, which gives a row of names, four rows of
  // things and one row of 15 own props. Another change widens the board and leaves a free cell in
  // the last row.
  return grid([...changes.map(([name]) => words(name, 24)), ...changed, ...own], changes.length, [190, 190]);
}

function furniture(): Drawing {
  const rows = [
    [
      F.sofa({ cushions: [C.yellow, C.pink] }),
      F.armchair(),
      F.chair(),
      F.stool(),
      F.officeChair(),
      F.bench(),
      F.coffeeTable(),
      F.schoolDesk(),
    ],
    [F.bed(), F.hospitalBed(), F.dripStand(), F.heartMonitor(), F.table({ cloth: C.pink }), F.desk(), F.carton()],
    [
      F.cabinet(),
      F.wardrobe(),
      F.wardrobe({ open: true, holding: prop('cat', 90, { y: -50 }) }),
      F.fridge(),
      F.fridge({ open: true }),
      F.bookshelf(),
      F.lockers(),
    ],
    [
      F.worktop({ width: 360 }),
      F.stove({ on: true }),
      F.hood(),
      F.bathtub(),
      F.toilet(),
      F.washbasin(),
      F.washingMachine(),
      F.shower(),
    ],
    [
      F.counter(),
      F.stall(),
      F.pendant(),
      F.floorLamp(),
      F.tableLamp(),
      F.chandelier(),
      F.television({ showing: 'soccer-ball' }),
      F.oldTelevision(),
    ],
    [
      F.window({ curtain: '#FF8B6B' }),
      F.window({ time: 'night', curtain: '#8B5FBF' }),
      F.picture('sunflower'),
      F.mirror(),
      F.clock(),
      F.blackboard(['好好学习'], { width: 300 }),
      F.whiteboard('业绩'),
      F.airConditioner(),
    ],
    [
      F.door(),
      F.door({ open: true, colour: C.teal }),
      F.door({ glass: true, label: '301' }),
      F.vendingMachine(),
      F.waterCooler(),
      F.rug({ width: 400 }),
      F.mat('欢迎'),
    ],
  ].map((pieces) => row(pieces, 46));
  // The widest row decides, with 80 to spare for both margins together.
  const width = Math.max(...rows.map((line) => line.width)) + 80;
  let y = 30;
  // The map also moves `y` down, so the rows have to be handled from top to bottom: a first row
  // 200 high starts at 30 and the next at 270. Taking off `line.y` puts the top of a row, and not
  // its origin, at that height.
  const lines = rows.map((line) => {
    const placed = at(line, width / 2, y - line.y);
    y += line.height + 40;
    return placed;
  });
  // Only now is `y` the height of the whole board, including 40 below the last row, so background
  // and frame cannot be made earlier.
  return framed(stack(fill(path`M0,0h${width}v${y}h${-width}z`, GROUND), lines), 0, 0, width, y);
}

function places(names: PlaceName[], options: PlaceOptions, columns: number): Drawing {
  const scenes = names.map((name) => scene(place(name, options)));
  // The first scene gives the cell size for the rest, which fits because they share the same
  // options. The extra 24 lets the dark ground show as a gap; an empty list falls back to 0 and
  // does not fail.
  const [first] = scenes;
  return grid(scenes, columns, [(first?.width ?? 0) + 24, (first?.height ?? 0) + 24], INK);
}

/** A place as writers look it up: its name, and what opens in it. */
function entry(name: PlaceName): Drawing {
  const where = place(name);
  // An empty text is falsy, so a place where nothing opens gets no second caption.
  const opens = where.opens.length ? `opens: ${where.opens.join(', ')}` : '';
  const drawn = stack(
    scene(where),
    at(words(name, 62, { colour: '#FFE08A', width: 960 }), 0, 446),
    opens && at(words(opens, 40, { colour: '#FFFFFF', width: 960 }), 0, 510),
  );
  // The frame runs from y -390 to 550, which leaves room for the captions at 446 and 510.
  // `documents` counts on 1000 by 940: its cells of 1024 by 960 leave narrow gaps.
  return framed(drawn, -500, -390, 1000, 940);
}

/** All places by their names, sixteen to a page. */
async function documents(): Promise<void> {
  // `Object.keys` gives a new array, so sorting it leaves `PLANS` in its own order.
  const names = (Object.keys(PLANS) as PlaceName[]).sort((a, b) => a.localeCompare(b));
  // Sixteen fill 4 columns by 4 rows; i 16 gives `places-2`, and the last page may be shorter. The
  // pages are written one after another.
  for (let i = 0; i < names.length; i += 16)
    await write(`places-${i / 16 + 1}`, grid(names.slice(i, i + 16).map(entry), 4, [1024, 960], INK), 0.34, DOCS);
}

/** Without names it writes all boards; with names only these places, large. */
export async function main(names: string[]): Promise<void> {
  // Counts only as the first name, and whatever follows it is ignored.
  if (names[0] === 'docs') return documents();
  const all = Object.keys(PLANS) as PlaceName[];
  // Filtering the known places and not the given names keeps the order of `PLANS`, and a name
  // given twice still gets one cell.
  const wanted = all.filter((name) => names.includes(name));
  if (wanted.length) {
    // A single place gets one column, so that no empty cell stands beside it.
    await write('places-chosen', places(wanted, { things: 'all' }, Math.min(2, wanted.length)), 0.9);
    return;
  }
  await write('props', props(), 0.6);
  await write('furniture', furniture(), 0.7);
  // Six to a board, in two columns. The files are named like the pages of `documents`, and only
  // the different folder keeps them apart.
  for (let i = 0; i < all.length; i += 6)
    await write(`places-${i / 6 + 1}`, places(all.slice(i, i + 6), { things: 'all' }, 2), 0.9);
  await write('places-bare', places(all, { things: 'none' }, 5), 0.4);
  await write('places-night', places(all, { things: 'all', time: 'night' }, 4), 0.5);
  await write('places-full', places(all, { things: 'furniture', size: 'full' }, 5), 0.4);
}

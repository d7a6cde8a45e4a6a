/** Boards of the shell's parts in use, put together from the baked pictures: node scripts/run.mjs kit/bake/board.ts. */
import path from 'node:path';
import sharp, { type OverlayOptions, type Sharp } from 'sharp';
import { ASSETS, CACHE } from '../../scripts/paths.ts';
import type { PictureEntry, PictureList } from '../../src/engine/art.ts';
import { C, INK } from '../draw/colour.ts';
import { at, framed, stack, toSvg } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { words } from '../draw/lettering.ts';
import { BLEED, letterInk } from '../ui/frame.ts';
import { lettered } from '../ui/sign.ts';
import { bakeFolder } from './bake.ts';
import { PIXELS } from './plan.ts';
import { writeWhole } from './render.ts';

/** A picture by name, its middle and, where it stretches, its size; `face` adds the room around a painted face. */
interface Piece {
  /**
   * Key in the shell's list; a name that is missing there stops the whole board.
   */
  picture: string;
  x: number;
  y: number;
  /**
   * The whole picture in design units; without it and `face`, the picture keeps its own size.
   */
  size?: readonly [width: number, height: number];
  /**
   * Wins over `size`; the picture becomes larger than this by BLEED on each side.
   */
  face?: readonly [width: number, height: number];
}

/**
 * From design units to whole pixels: 240 become 360. A length never falls below 1, so a border of
 * 0 still cuts a strip of one pixel.
 */
const px = (units: number) => Math.max(1, Math.round(units * PIXELS));

/** Stretches a picture in nine parts, as the game does. */
async function stretched(source: () => Sharp, entry: PictureEntry, width: number, height: number): Promise<Buffer> {
  const { left = 0, right = 0, top = 0, bottom = 0 } = entry.borders ?? {};
  // Where the borders need more room than there is, all shrink by the same factor: 20 and 20 in a
  // width of 30 give 0.75. Borders that are 0 divide to infinity, which leaves the factor at 1.
  const shrink = entry.borders ? Math.min(1, width / (left + right), height / (top + bottom)) : 1;
  // Cuts one axis in three. `whole` is in pixels of the page, the other lengths are in design
  // units. With 120, 10, 10 and 200 the source is cut at 0, 15, 105, 120 and the target at 0, 15,
  // 285, 300: the ends keep their 15 pixels and the middle grows from 90 to 270.
  const cuts = (whole: number, near: number, far: number, target: number) => {
    const from = [0, px(near), whole - px(far), whole];
    const to = [0, px(near * shrink), px(target) - px(far * shrink), px(target)];
    // Each part ends where the next begins, in the source as in the target.
    return [0, 1, 2].map((i) => ({
      from: from[i] ?? 0,
      size: (from[i + 1] ?? 0) - (from[i] ?? 0),
      to: to[i] ?? 0,
      target: (to[i + 1] ?? 0) - (to[i] ?? 0),
    }));
  };
  const parts: OverlayOptions[] = [];
  for (const row of cuts(entry.h, top, bottom, height)) {
    for (const column of cuts(entry.w, left, right, width)) {
      // Shrunken borders can leave no middle: in the case of 30 units above, the cuts fall at 23
      // and 22, a middle of -1, which sharp could not resize to.
      if (Math.min(row.size, column.size, row.target, column.target) < 1) continue;
      // A fresh sharp object for each part, since `extract` and `resize` change the object they
      // are called on. The entry's own place is added because the picture may share its page with
      // others.
      const cut = source().extract({
        left: entry.x + column.from,
        top: entry.y + row.from,
        width: column.size,
        height: row.size,
      });
      // 'fill' lets width and height change by different factors, where the default would crop;
      // 'nearest' takes pixels as they are, without mixing neighbours.
      const input = await cut
        .resize({ width: column.target, height: row.target, fit: 'fill', kernel: 'nearest' })
        .png()
        .toBuffer();
      parts.push({ input, left: column.to, top: row.to });
    }
  }
  // Transparent, so that pieces below show through wherever the picture has no paint.
  const canvas = { width: px(width), height: px(height), channels: 4 as const, background: '#00000000' };
  return sharp({ create: canvas }).composite(parts).png().toBuffer();
}

/**
 * Turns a piece into something sharp can lay on the board. The page file must have been baked
 * already.
 */
async function overlay(list: PictureList, { picture, x, y, size, face }: Piece): Promise<OverlayOptions> {
  const entry = list.pictures[picture];
  if (!entry) throw new Error(`no picture "${picture}" in ${list.folder}`);
  const file = path.join(ASSETS, list.folder, list.pages[entry.page] ?? '');
  const [width, height] = face ? [face[0] + 2 * BLEED, face[1] + 2 * BLEED] : (size ?? [entry.width, entry.height]);
  const input = await stretched(() => sharp(file), entry, width, height);
  // Pieces are placed by their middle, sharp places by the upper left corner. BLEED spreads
  // evenly, so it does not move the face: a button of 184 at 122 has its face's left edge at 30.
  return { input, left: px(x - width / 2), top: px(y - height / 2) };
}

const label = (text: string, size: number, x: number, y: number, colour: string): Drawing =>
  at(lettered(text, size, letterInk(colour), size * 0.1), x, y);
const plain = (text: string, size: number, x: number, y: number, colour = INK): Drawing =>
  at(words(text, size, { colour }), x, y);

/**
 * Two layers of equal size and place; the face has to come second to lie on top. A colour works
 * only if the shell has both pictures for it.
 */
function button(x: number, y: number, width: number, height: number, colour: string): Piece[] {
  const face = [width, height] as const;
  return [
    { picture: `button-${colour}`, x, y, face },
    { picture: `button-${colour}-face`, x, y, face },
  ];
}

/**
 * Matched by index with CAPTIONS, and each name is also a key of `C`; a new colour needs a caption
 * at the same position.
 */
const COLOURS = ['green', 'yellow', 'orange', 'blue', 'purple', 'grey', 'red'] as const;
const CAPTIONS = ['下一关', '获取', '解锁', '上一页', '跳过', '放弃', '确认'];
/**
 * The button's colour, then the picture on it, which sits 4 units above the button's middle.
 */
const SIGNS = [
  ['blue', 'sign-home'],
  ['orange', 'sign-settings'],
  ['purple', 'tool-key'],
  ['green', 'tool-tip'],
  ['blue', 'tool-answer'],
  ['pink', 'tool-skip'],
  ['orange', 'tool-time'],
] as const;

/**
 * Painted in this order, later ones over earlier ones, so the sky stays first and a panel comes
 * before what lies on it. Places are design units on a board of 1500 × 1180, counted from its
 * upper left corner.
 */
const PIECES: Piece[] = [
  { picture: 'sky', x: 750, y: 590, size: [1500, 1180] },
  ...[240, 720, 1200].flatMap((x) => [256, 768].map((y): Piece => ({ picture: 'sky-signs', x, y }))),
  ...COLOURS.flatMap((colour, i) => button(122 + i * 208, 72, 184, 84, colour)),
  ...SIGNS.flatMap(([colour, sign], i) => [
    ...button(74 + i * 116, 190, 96, 92, colour),
    { picture: sign, x: 74 + i * 116, y: 186 },
  ]),
  { picture: 'counter', x: 1070, y: 190, face: [126, 58] },
  { picture: 'lightning', x: 1014, y: 190 },
  { picture: 'counter-plus', x: 1128, y: 191 },
  { picture: 'counter', x: 1250, y: 190, face: [126, 58] },
  { picture: 'key', x: 1194, y: 190 },
  { picture: 'counter-plus', x: 1308, y: 191 },
  { picture: 'film', x: 1420, y: 190 },
  { picture: 'panel-orange', x: 250, y: 490, face: [420, 400] },
  { picture: 'ribbon-red', x: 250, y: 306, face: [400, 100] },
  ...button(250, 674, 220, 96, 'green'),
  { picture: 'panel-terror', x: 650, y: 490, face: [320, 400] },
  { picture: 'ghost', x: 650, y: 430 },
  ...button(574, 660, 130, 80, 'grey'),
  ...button(726, 660, 130, 80, 'red'),
  { picture: 'task-strip', x: 1150, y: 330, face: [640, 84] },
  { picture: 'field', x: 1010, y: 450, face: [340, 74] },
  ...button(1280, 450, 130, 80, 'teal'),
  { picture: 'star', x: 910, y: 600 },
  { picture: 'star-large', x: 1060, y: 580 },
  { picture: 'star-grey', x: 1200, y: 600 },
  { picture: 'badge-new', x: 1300, y: 570 },
  { picture: 'badge-hot', x: 1400, y: 570 },
  { picture: 'switch-on', x: 1310, y: 660 },
  { picture: 'switch-handle', x: 1344, y: 660 },
  { picture: 'bar-loading', x: 320, y: 800, face: [520, 44] },
  { picture: 'bar-loading-fill', x: 230, y: 800, size: [340, 44] },
  ...['orange', 'pink', 'blue'].map(
    (colour, i): Piece => ({ picture: `card-${colour}`, x: 200 + i * 350, y: 990, face: [322, 250] }),
  ),
  { picture: 'lock', x: 550, y: 965 },
  { picture: 'done', x: 1015, y: 1005 },
  { picture: 'photo-text', x: 1270, y: 930, face: [300, 270] },
  { picture: 'toast', x: 1000, y: 770, face: [560, 76] },
];

/**
 * Places are repeated here by hand, so a piece that moves in PIECES needs its text moved, too.
 * Captions of buttons sit 4 units above the button's middle: 68 for the row at 72. Being a
 * function, it makes the drawings only when `main` asks for them.
 */
const TEXTS = (): Drawing[] => [
  ...COLOURS.map((colour, i) => label(CAPTIONS[i] ?? '', 38, 122 + i * 208, 68, C[colour])),
  plain('25', 28, 1074, 191),
  plain('6', 28, 1254, 191),
  label('提示', 52, 250, 300, C.red),
  plain('点一下窗户，', 34, 250, 450),
  plain('看看外面的树上有什么？', 34, 250, 500),
  label('知道了', 44, 250, 670, C.green),
  plain('此关卡有恐怖内容', 29, 650, 580),
  label('跳过', 34, 574, 656, C.grey),
  label('确认', 34, 726, 656, C.red),
  label('第12关', 30, 893, 329, C.orange),
  plain('找出女友藏起来的鞋子', 34, 1210, 330),
  plain('搜索关卡名称', 30, 950, 451, '#A795A8'),
  label('64%', 28, 320, 800, C.purple),
  at(words('24小时内全部解锁', 34, { colour: '#FFFFFF' }), 1000, 770),
  ...['找出女友的鞋子', '婚礼上的意外', '老板的秘密'].map((text, i) => label(text, 30, 200 + i * 350, 1081, '#E07F2C')),
  plain('全部找到啦！', 30, 1270, 1030),
];

/** Writes .cache/shots/board-ui.png. */
export async function main(): Promise<void> {
  // Has to be finished first: the pieces are cut from the page files that this writes.
  const list = await bakeFolder('shell');
  // Pieces may be ready in any order, but `Promise.all` returns them in the order of PIECES, which
  // keeps the layers right.
  const pieces = await Promise.all(PIECES.map((piece) => overlay(list, piece)));
  // All texts are one drawing framed to the whole board, so it covers the canvas exactly and needs
  // no place of its own.
  const texts = Buffer.from(toSvg(framed(stack(TEXTS()), 0, 0, 1500, 1180), PIXELS));
  // 2250 × 1770 pixels.
  const canvas = { width: px(1500), height: px(1180), channels: 4 as const, background: INK };
  // The texts go in last, above every piece.
  const board = await sharp({ create: canvas })
    .composite([...pieces, { input: texts }])
    .png()
    .toBuffer();
  await writeWhole(path.join(CACHE, 'shots/board-ui.png'), board);
}

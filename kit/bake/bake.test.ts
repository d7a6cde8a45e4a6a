/*
 * Checks the baking steps from the inside out: first the packing of bare rectangles, then the
 * planning of a folder, at the end the files themselves. The tests in the middle hand `planFolder`
 * small recipes built here from `square` and `figure`, and look at the list and the pages it
 * returns. One of them also draws a page and reads its pixels back, to compare them with the
 * places in the list. The last test asks for files of the real folder 'common', so it reads that
 * folder's recipes and writes into the asset cache.
 */
import sharp from 'sharp';
import { expect, test } from 'vitest';
import type { FigureData } from '../../src/engine/art.ts';
import { framed, stack } from '../draw/compose.ts';
import { words } from '../draw/lettering.ts';
import { fill } from '../draw/shape.ts';
import { bakeFile } from './bake.ts';
import { pack } from './pack.ts';
import { planFolder } from './plan.ts';
import { drawPage } from './render.ts';

const square = (size: number, colour: string) => fill(`M0,0h${size}v${size}h${-size}z`, colour);

/**
 * The slot rests on 'calm' and only the move shows `picture`, so another name there tests the
 * move's keys alone.
 */
const figure = (picture: string): FigureData => ({
  width: 10,
  height: 10,
  bones: [{ name: 'root', x: 0, y: 0 }],
  slots: [{ name: 'head', bone: 'root', picture: 'calm' }],
  moves: { idle: { seconds: 1, slots: { head: [{ t: 0, picture }] } } },
  first: 'idle',
});

test('packed rectangles stay inside their page and never touch', () => {
  // Mixed sizes that are the same in each run: 20 to 199 wide, 20 to 159 high; the second is 57 ×
  // 73.
  const items = Array.from({ length: 90 }, (_, i) => ({ width: 20 + ((i * 37) % 180), height: 20 + ((i * 53) % 140) }));
  const pages = pack(items, 512);
  expect(pages.flatMap((page) => page.places)).toHaveLength(items.length);
  for (const { width, height, places } of pages) {
    expect(Math.max(width, height)).toBeLessThanOrEqual(512);
    // One counter for each pixel of the page; a 2 means that two rectangles claim it.
    const free = new Uint8Array(width * height);
    for (const { item, x, y } of places) {
      for (let row = y; row < y + item.height; row++) {
        for (let column = x; column < x + item.width; column++) {
          const at = row * width + column;
          free[at] = (free[at] ?? 0) + 1;
        }
      }
    }
    expect(free.some((times) => times > 1)).toBe(false);
  }
});

test('pictures lie where the list says, in their own colours; equal ones are drawn once', async () => {
  const recipes = {
    red: square(40, '#ff0000'),
    blue: square(30, '#0000ff'),
    again: square(40, '#ff0000'),
    large: square(300, '#00ff00'),
  };
  const { list, pages } = planFolder('f1', recipes);
  const { red, blue, again, large } = list.pictures;
  expect(again).toEqual(red);
  // 300 units are 450 pixels, more than the 384 that may share, so it gets the page after the
  // shared one and no margin. Its width is still told in units, and an origin at the top is 1,
  // since the list counts upwards.
  expect(large).toMatchObject({ page: 1, x: 0, y: 0, width: 300, origin: { x: 0, y: 1 } });
  const [shared] = pages;
  if (!shared || !red || !blue) throw new Error('not planned');
  const drawn = await sharp(await drawPage(shared))
    .ensureAlpha()
    .raw()
    .toBuffer({ resolveWithObject: true });
  const pixel = (x: number, y: number) => [...drawn.data.subarray((y * drawn.info.width + x) * 4).subarray(0, 4)];
  // Each channel may be off by less than 12: 250, 4, 3 still passes for pure red.
  const isNear = (found: number[], wanted: number[]) =>
    found.every((value, i) => Math.abs(value - (wanted[i] ?? 0)) < 12);
  for (const [{ x, y, w, h }, colour] of [
    [red, [255, 0, 0, 255]],
    [blue, [0, 0, 255, 255]],
  ] as const) {
    for (const corner of [pixel(x, y), pixel(x + w - 1, y + h - 1)]) expect(isNear(corner, [...colour])).toBe(true);
    // Red is 60 pixels wide and starts at 2: its last pixel is 61, its edge is repeated at 62, and
    // 63 must be empty.
    expect(pixel(x + w + 1, y)[3]).toBe(0);
  }
});

test('a page with words on it is there in traditional characters, too, its pictures in the same places', () => {
  const { list, pages, others } = planFolder('f1', {
    sign: stack(square(300, '#ff0000'), words('卖车', 60)),
    same: stack(square(300, '#00ff00'), words('大山', 60)),
    plain: square(300, '#0000ff'),
  });
  const [other] = others;
  // All three are too large to share, so each has its own page. Only the first gets a second
  // version: 大山 is written the same in both scripts, and the last has no words.
  expect([list.traditional, others.length]).toEqual([{ 0: other?.file }, 1]);
  expect(other?.file).not.toBe(list.pages[0]);
  const [before, after] = [pages[0]?.places[0], other?.places[0]];
  // The drawing is blanked on both sides because it alone may differ; key, size and place must
  // not.
  expect({ ...after, item: { ...after?.item, svg: '' } }).toEqual({ ...before, item: { ...before?.item, svg: '' } });
  // Letters are outlines in the SVG, so the test looks for the first outline of the traditional
  // words.
  expect(after?.item.svg).toContain(words('賣車', 60).svg.match(/ d="[^"]+"/)?.[0]);
});

test('a figure finds its parts under its own name', () => {
  const { list } = planFolder('f1', { nan: { parts: { calm: square(9, '#ffffff') }, figure: figure('calm') } });
  expect(Object.keys(list.pictures)).toEqual(['nan/calm']);
  expect(list.figures.nan?.slots[0]?.picture).toBe('nan/calm');
  expect(list.figures.nan?.moves.idle?.slots?.head?.[0]?.picture).toBe('nan/calm');
});

// Each row breaks one rule: a move shows a part that does not exist, borders of 10 and 10 use up a
// width of 20, and a drawing has no content.
test.each([
  [
    'a part that is not drawn',
    { nan: { parts: { calm: square(9, '#ffffff') }, figure: figure('angry') } },
    /"nan".*"angry"/,
  ],
  [
    'borders without a middle',
    { box: { drawing: square(20, '#ffffff'), borders: { left: 10, top: 2, right: 10, bottom: 2 } } },
    /"box".*middle/,
  ],
  ['an empty drawing', { none: framed({ svg: '', x: 0, y: 0, width: 0, height: 0 }, 0, 0, 9, 9) }, /"none".*nothing/],
])('%s is told with the name of the picture', (_, recipes, message) => {
  expect(() => planFolder('f1', recipes)).toThrow(message);
});

test('files are made on demand, safely by several askers; unknown ones are not', async () => {
  const [one, two] = await Promise.all([bakeFile('common/pictures.json'), bakeFile('common/pictures.json')]);
  expect(one).toBe(two);
  expect(one).toMatch(/common.pictures\.json$/);
  // Refused for different reasons: a name that is not in the list, a path with more than two
  // parts, and a folder that does not exist.
  for (const file of ['common/nothing.webp', 'common/../shell/pictures.json', 'f0/pictures.json']) {
    expect(await bakeFile(file)).toBeUndefined();
  }
});

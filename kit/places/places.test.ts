/** Every place can be drawn in both sizes and at all times, is full when asked, and its pieces can be moved, hidden behind, replaced. */
import { describe, expect, it } from 'vitest';
import { at, prop } from '../draw/index.ts';
import { place } from './place.ts';
import { PLANS, type PlaceName } from './plans/index.ts';
import { put, scene, spots } from './scene.ts';

const NAMES = Object.keys(PLANS) as PlaceName[];

describe.each(NAMES)('%s', (name) => {
  it('is drawn in both sizes, around the middle of the screen', () => {
    const picture = scene(place(name, { things: 'all' }));
    expect(picture).toMatchObject({ x: -500, y: -390, width: 1000, height: 780 });
    const full = scene(place(name, { things: 'all', size: 'full', time: 'night' }));
    expect(full).toMatchObject({ x: -500, y: -875, width: 1000, height: 1750 });
    expect(picture.svg + full.svg).not.toMatch(/NaN|undefined|Infinity/);
  });

  it('holds at least 25 things when full, each large enough to tap and inside the frame', () => {
    const there = Object.entries(spots(place(name, { things: 'all' })));
    expect(there.length).toBeGreaterThanOrEqual(25);
    for (const [piece, { x, y, width, height }] of there) {
      expect(Math.max(width, height), `${piece} is too small`).toBeGreaterThanOrEqual(36);
      expect(Math.abs(x) - width / 2, `${piece} lies outside`).toBeLessThan(470);
      expect(Math.abs(y) - height / 2, `${piece} lies outside`).toBeLessThan(360);
    }
  });
});

describe('a scene', () => {
  const apple = prop('red-apple', 60);

  it('puts things from the upper left corner, before the place or behind a piece of it', () => {
    const room = place('livingRoom');
    const order = (svg: string) => [
      svg.indexOf(apple.svg),
      svg.indexOf(room.pieces.find(({ name }) => name === 'sofa')?.drawing.svg ?? '?'),
    ];
    const [before = 0, sofa = 0] = order(scene(room, put(apple, 370, 500)).svg);
    expect(before).toBeGreaterThan(sofa);
    const [hidden = 0, cover = 0] = order(scene(room, put(apple, 370, 500, { behind: 'sofa' })).svg);
    expect(hidden).toBeGreaterThan(-1);
    expect(hidden).toBeLessThan(cover);
  });

  it('tells where its pieces lie as nodes are placed: from the middle, y up', () => {
    const { television } = spots(place('livingRoom'));
    expect(television).toMatchObject({ x: 246 });
    expect(television?.y).toBeGreaterThan(0);
  });

  it('leaves pieces out, or stands others in their place', () => {
    const room = place('livingRoom', { without: ['rug'], instead: { television: at(prop('octopus', 120), 900, 900) } });
    const here = spots(room);
    expect(here.rug).toBeUndefined();
    expect(here.television?.x).toBe(246);
  });

  it('names what there is when a piece is unknown', () => {
    expect(() => place('livingRoom', { without: ['piano'] })).toThrow(
      /no "piano" in the livingRoom; there are: .*sofa/,
    );
    expect(() => scene(place('livingRoom', { things: 'none' }), put(apple, 0, 0, { behind: 'sofa' }))).toThrow(
      /nothing can hide behind "sofa"/,
    );
  });
});

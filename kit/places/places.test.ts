/** Every place can be drawn at all hours, in all weathers and sizes, is full when asked, and its pieces can be moved, opened, hidden behind, replaced. */
import { describe, expect, it } from 'vitest';
import { at, prop } from '../draw/index.ts';
import { FRAMES, type PlaceOptions, place } from './place.ts';
import { PLANS, type PlaceName } from './plans/index.ts';
import { put, scene, sideBySide, spots } from './scene.ts';
import type { Weather } from './setting.ts';
import { wall } from './surfaces.ts';
import type { DayTime } from './time.ts';
import { underWay } from './underWay.ts';

/**
 * The names come from the plans themselves, so a new plan is tested as soon as it is in PLANS.
 */
const NAMES = Object.keys(PLANS) as PlaceName[];

/**
 * The index also picks the size in settingsOf: dawn and night are drawn as 'picture', day and dark
 * as 'full', evening as 'half'. A new order changes these pairs.
 */
const HOURS: DayTime[] = ['dawn', 'day', 'evening', 'night', 'dark'];
/**
 * Six weathers against five hours, so each place skips one: the place at index 0 gets 'clear' to
 * 'fog' and no 'sea', the next starts at 'rain' and skips 'clear'.
 */
const WEATHERS: Weather[] = ['clear', 'rain', 'snow', 'snowed', 'fog', 'sea'];

/** Another five of the many settings for each place; all places together have seen all of them. */
const settingsOf = (place: number): PlaceOptions[] =>
  HOURS.map((time, i) => ({
    time,
    weather: WEATHERS[(i + place) % WEATHERS.length],
    festive: (i + place) % 3 === 0,
    state: (['plain', 'poor', 'rich'] as const)[(i + place) % 3],
    age: (['used', 'old', 'new'] as const)[(i * 2 + place) % 3],
    size: (['picture', 'full', 'half'] as const)[i % 3],
  }));

describe.each(NAMES.map((name, i) => ({ name, i })))('$name', ({ name, i }) => {
  it('is drawn at every hour, in any weather and size, and fast', () => {
    // Drawn once unmeasured, so that work done only on first use does not count against the first
    // timed setting.
    scene(place(name, { things: 'all' }));
    for (const options of settingsOf(i)) {
      // cpuUsage counts in microseconds and, given this start, returns the difference; divided by
      // 1000 it is milliseconds of user time, for place and scene together.
      const start = process.cpuUsage();
      const drawn = scene(place(name, { ...options, things: 'all' }));
      // time of the processor, not of the clock: a busy machine is not a slow picture
      expect(process.cpuUsage(start).user / 1000, JSON.stringify(options)).toBeLessThan(800);
      // Wrong arithmetic throws nothing by itself; it would show up as one of these words in the
      // markup.
      expect(drawn.svg).not.toMatch(/NaN|undefined|Infinity/);
      const { width, height } = FRAMES[options.size ?? 'picture'];
      // A scene has its origin in its middle: 'full' must start at -500, -875 and 'half' at -250,
      // -390.
      expect(drawn).toMatchObject({ x: -width / 2, y: -height / 2, width, height });
    }
  });

  it('holds at least 25 things when full, each with a name of its own, large enough to tap and inside the frame', () => {
    const full = place(name, { things: 'all' });
    // Pieces are built from one object and the front from another, so a name can stand twice only
    // across the two lists.
    const names = [...full.pieces, ...full.front].map((piece) => piece.name);
    expect(new Set(names).size, 'a name stands twice').toBe(names.length);
    const there = Object.entries(spots(full));
    expect(there.length).toBeGreaterThanOrEqual(25);
    for (const [piece, { x, y, width, height }] of there) {
      expect(Math.max(width, height), `${piece} is too small`).toBeGreaterThanOrEqual(36);
      // The edge nearer the middle must lie at least 30 inside the frame's half width of 500. At x
      // 480 a thing 60 wide passes with 450, though it reaches out to 510.
      expect(Math.abs(x) - width / 2, `${piece} lies outside`).toBeLessThan(470);
      expect(Math.abs(y) - height / 2, `${piece} lies outside`).toBeLessThan(360);
    }
  });
});

describe('a scene', () => {
  const apple = prop('red-apple', 60);

  it('puts things from the upper left corner, before the place or behind a piece of it', () => {
    const room = place('livingRoom');
    // SVG paints in the order of its markup, so the larger index is the one in front.
    const order = (svg: string) => [
      svg.indexOf(apple.svg),
      svg.indexOf(room.pieces.find(({ name }) => name === 'sofa')?.drawing.svg ?? '?'),
    ];
    const [before = 0, sofa = 0] = order(scene(room, put(apple, 370, 500)).svg);
    expect(before).toBeGreaterThan(sofa);
    const [hidden = 0, cover = 0] = order(scene(room, put(apple, 370, 500, { behind: 'sofa' })).svg);
    // indexOf gives -1 for an apple that was not drawn, and that would pass the next check too.
    expect(hidden).toBeGreaterThan(-1);
    expect(hidden).toBeLessThan(cover);
  });

  it('tells where its pieces lie as nodes are placed: from the middle, y up', () => {
    const { television } = spots(place('livingRoom'));
    expect(television).toMatchObject({ x: 246 });
    // The middle of the picture is 110 above the floor line (390 against 500 from the top), so a
    // positive y means higher than that.
    expect(television?.y).toBeGreaterThan(0);
  });

  it('leaves pieces out, or stands others in their place', () => {
    // The octopus brings an offset of 900, which must cancel out: it takes over the middle of the
    // television's lower edge.
    const room = place('livingRoom', { without: ['rug'], instead: { television: at(prop('octopus', 120), 900, 900) } });
    const here = spots(room);
    expect(here.rug).toBeUndefined();
    expect(here.television?.x).toBe(246);
  });

  it('names what there is when a piece is unknown', () => {
    expect(() => place('livingRoom', { without: ['piano'] })).toThrow(
      /no "piano" in the livingRoom; there are: .*sofa/,
    );
    // The sofa belongs to the plan, but 'none' leaves it undrawn, so the scene has to refuse it.
    expect(() => scene(place('livingRoom', { things: 'none' }), put(apple, 0, 0, { behind: 'sofa' }))).toThrow(
      /nothing can hide behind "sofa"/,
    );
  });

  it('opens what opens, and says what does', () => {
    const shut = scene(place('stairs.landing'));
    expect(scene(place('stairs.landing', { ajar: ['door2'] })).svg).not.toBe(shut.svg);
    // The message lists the names in the order in which the plan's drawing asked for them.
    expect(() => place('stairs.landing', { open: ['roof'] })).toThrow(/"roof" does not open .* door1, door2, door3/);
  });

  it('draws a plan of the level itself, and two places side by side', () => {
    const moon = place({
      wall: '#2B2357',
      floor: '#D9D3E2',
      accent: '#FFCB3D',
      // Only the back and the furniture are given; the other groups of a layout count as empty.
      draw: ({ frame, wall: colour }) => ({ back: [wall(frame, colour)], furniture: { apple: at(apple, 500, 40) } }),
    });
    expect(spots(moon).apple).toMatchObject({ x: 0 });
    const both = sideBySide(scene(place('kitchen', { size: 'half' })), scene(place('bathroom', { size: 'half' })));
    expect(both).toMatchObject({ x: -500, width: 1000, height: 780 });
  });
});

describe('a place under way', () => {
  it('has clear windows, and land behind them that is longer than the picture and fits its own end', () => {
    for (const name of ['bus', 'trainCar.train', 'trainCar.underground'] as const) {
      const { bg, bgSky, bgLand } = underWay('bg', name, { size: 'full', time: 'night', weather: 'rain' });
      expect(bg?.svg).toContain('evenodd');
      expect(bgSky).toMatchObject({ x: -500, width: 1000 });
      // The land starts with the sky at -500 but is 50 wider, so it ends at 550.
      expect(bgLand).toMatchObject({ x: -500, width: 1050, y: bgSky?.y, height: bgSky?.height });
    }
    expect(() => underWay('bg', 'kitchen')).toThrow('kitchen');
  });
});

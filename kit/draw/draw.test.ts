/** The promises that everything else in the kit builds on: honest boxes, the same text for the same recipe, clear errors. */
import { describe, expect, it } from 'vitest';
import {
  at,
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  line,
  onFeet,
  path,
  prop,
  rimmed,
  roundRect,
  row,
  sign,
  stack,
  standing,
  toSvg,
  words,
} from './index.ts';
import { painted } from './painted.ts';

/**
 * Tests the kit through its public index. This table supplies sample recipes, and two tests run
 * all of it: one holds the stated box against the painted one, the other draws the table twice and
 * compares the text. The remaining tests cover tints, standing on the ground and the messages of
 * wrong recipes. The entries are functions, so each call draws afresh.
 */
const MADE: Record<string, () => Drawing> = {
  'a plain thing': () => prop('teddy-bear', 96),
  'a thing with steam': () => prop('pot-of-food', 96),
  'a turned and mirrored thing': () => prop('kitchen-knife', 96, { turn: 40, flip: true, rim: true }),
  'a thing whose drawing has leftovers outside its frame': () => prop('closed-umbrella', 96),
  'a thing of our own': () => prop('zongzi', 96),
  'a tinted thing': () => prop('ph:vault', 90, { tint: C.green }),
  'a thing of the third source': () => prop('fluent:teapot', 80),
  'a sign': () => sign('house-fill', 70),
  'words with digits and Latin letters': () => words('第12关 Go', 40, { line: 5 }),
  'a curved shape': () => cel('M0,0C80,-90 160,90 200,0Q100,140 0,0z', C.teal),
  'a cut drawing': () => clipTo(cel(roundRect(0, 0, 120, 90, 20), C.red), ellipse(60, 45, 40)),
  'placed and scaled drawings': () =>
    stack(at(prop('red-apple', 60), 30, 20, { scale: 1.2 }), line(path`M${0},${90}h${80}`, C.red, 10)),
  'a rim around anything': () => rimmed(stack(prop('cat', 70), at(prop('duck', 50), 50, 20))),
};

describe('a drawing', () => {
  it.each(Object.entries(MADE))('fills its box and nothing more: %s', async (_name, make) => {
    const { left, top, right, bottom } = await painted(make());
    // The absolute value makes the check two-sided: a box that is too large fails just like one
    // that is too small, beyond 3 units.
    for (const edge of [left, top]) expect(Math.abs(edge)).toBeLessThanOrEqual(3);
    for (const edge of [right, bottom]) expect(Math.abs(edge)).toBeLessThanOrEqual(3);
  });

  it('is the same text each time, whatever was drawn before', () => {
    const make = () => Object.values(MADE).map((draw) => toSvg(draw()));
    const first = make();
    // Drawn between the two rounds, so that a counter or other state shared between drawings would
    // change the second text.
    prop('ghost', 50);
    expect(make()).toEqual(first);
  });

  it('takes a tint as an icon, and keeps its ink', () => {
    const shirt = (tint?: string) => toSvg(prop('t-shirt', 90, { tint }));
    // The tint goes in with capitals and is expected in small letters, while the ink keeps its
    // capitals.
    expect(shirt('#FF86AE')).toContain('#ff86ae');
    expect(shirt('#FF86AE')).toContain('#3D2436');
    expect(shirt()).not.toContain('#ff86ae');
  });

  it('stands on its foot, alone and in a row', () => {
    const duck = onFeet(prop('duck', 60));
    // A single thing on its feet ends at 4.5, a row at 0.
    expect(duck.y + duck.height).toBeCloseTo(4.5);
    expect(duck.x + duck.width / 2).toBeCloseTo(0);
    const line = row([prop('duck', 60), prop('cat', 90)], 20);
    expect(line.y + line.height).toBeCloseTo(0);
    expect(line.x + line.width / 2).toBeCloseTo(0);
    // `standing` lays the ground shadow itself, although it passes `shadow: false` to `prop`.
    expect(standing('cat', 90).svg).toContain('opacity="0.22"');
  });
});

describe('a wrong recipe', () => {
  // Recipes are wrapped in functions so that they throw inside `expect`, not while the table is
  // built.
  it.each([
    [() => prop('kitchn-knife', 10), /no icon "kitchn-knife" in noto; close: kitchen-knife/],
    [() => prop('emoji:cat', 10), /unknown icon source in "emoji:cat"/],
    [() => sign('hous-fill', 10), /no icon "hous-fill" in ph; close: .*house-fill/],
    [() => words('\u{1F600}', 10), /no letter/],
    [() => cel('M0,0Xz', C.red), /not a path/],
    [() => cel(roundRect(0, 0, 9, 9), 'red'), /not a colour: "red"/],
  ])('fails with what is wrong (%#)', (draw, message) => {
    expect(draw).toThrow(message);
  });
});

/** Nine in the evening on the square: one hears nothing but steps. */

import {
  at,
  bulbs,
  bush,
  card,
  cel,
  type Drawing,
  ellipse,
  erhu,
  fill,
  groundShadow,
  head,
  line,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  pillow,
  prop,
  rigOf,
  roundRect,
  row,
  stack,
  streetLamp,
  suona,
  tofu,
  words,
} from '../../../../kit/index.ts';
import { STAGE } from './staging.ts';

const S = 0.43;
const one = (look: PersonOptions, x = 0, y = 0) =>
  at(person({ shadow: false, ...look, wears: [...(look.wears ?? []), 'headphones'] }), x, y, { scale: S });
const thing_ = (drawing: Drawing, x: number, y: number, turn = 0) => at(drawing, x, y, { turn });
const notes = at(
  stack(line('M-8,8V-18L14,-22V4', '#FFE07A', 5), fill(ellipse(-13, 9, 8, 6) + ellipse(9, 5, 8, 6), '#FFE07A')),
  54,
  -158,
);
const sparks = stack([-18, 18].map((x) => prop('sparkles', 26, { x, y: -4 })));

/** Who dances how: the look, a pose before and one with the right tune, and what gives the tune away. */
const DANCERS: Readonly<
  Record<number, readonly [look: PersonOptions, before: PersonOptions, after: PersonOptions, clue?: Drawing]>
> = {
  2: [{ outfit: 'apron', hair: 'crew' }, { pose: 'hug' }, { pose: 'hug' }, thing_(tofu(34), 46, -14)],
  4: [{ as: 'guard' }, { legsDo: [undefined, 'trip'] }, { legsDo: ['trip', undefined] }, sparks],
  6: [
    { age: 'old', hair: 'bald', outfit: 'tang', wears: ['longBeard'] },
    { tilt: 18, pose: 'hips' },
    { tilt: -14, pose: 'up' },
    thing_(prop('chess-pawn', 34), 46, -18),
  ],
  8: [
    { sex: 'f', hair: 'twin', outfit: 'flowered', wears: ['redFlower'] },
    { pose: 'cheer' },
    { pose: 'wave' },
    thing_(prop('bouquet', 40), 48, -20),
  ],
  10: [
    { sex: 'f', hair: 'bun', outfit: 'sport', colour: '#8E6BD6' },
    { pose: 'floor' },
    { pose: 'floor', armsDo: ['up', 'up'] },
  ],
  12: [
    { as: 'postman' },
    { mood: 'cry', pose: 'hold' },
    { mood: 'cry', pose: 'hips' },
    thing_(prop('package', 40), 0, -78),
  ],
  14: [{ sex: 'f', age: 'child', hair: 'bob', outfit: 'dress' }, { pose: 'cheer' }, { pose: 'up' }],
  16: [{ as: 'policeman' }, { armsDo: ['bar', 'up'] }, { armsDo: ['up', 'bar'] }, thing_(prop('robot', 32), 48, -20)],
  18: [
    { strong: true, outfit: 'chef', hair: 'short', wears: ['moustache'] },
    { pose: 'shrug' },
    { pose: 'run' },
    thing_(prop('steaming-bowl', 36), 48, -16),
  ],
  20: [
    { sex: 'f', as: 'nurse', hair: 'tail' },
    { mood: 'sleep', pose: 'hold' },
    { mood: 'sleep', pose: 'hug' },
    thing_(pillow(56), 0, -82),
  ],
  22: [
    { strong: true, hair: 'crew', outfit: 'vest', skin: 'tan' },
    { pose: 'up' },
    { pose: 'play' },
    thing_(prop('flexed-biceps', 32), 48, -20),
  ],
  23: [
    { hair: 'short', outfit: 'checked', wears: ['strawHat'] },
    { pose: 'hips' },
    { pose: 'ride' },
    thing_(prop('dog', 46), 52, -20),
  ],
};
const twins = (id: number, look: PersonOptions) => (id === 14 ? stack(one(look, -26), one(look, 26)) : one(look));
const disc = (inside: Drawing, colour: string) =>
  stack(
    cel(ellipse(0, 0, 50), '#43365C'),
    line(ellipse(0, 0, 40), '#6E6A8C', 3),
    cel(ellipse(0, 0, 30), colour, { line: 3 }),
    inside,
  );
const CLIPS: Readonly<Record<number, readonly [Drawing, string]>> = {
  2: [at(words('123', 24), 0, 1), '#F7B8CE'],
  4: [prop('tooth', 4), '#F2C14E'],
  6: [prop('guitar', 44), '#E8605A'],
  8: [at(suona(52), 0, 0), '#FFE07A'],
  10: [
    row(
      [
        cel(roundRect(-7, -18, 14, 36, 4), '#D9974A', { line: 3 }),
        cel(roundRect(-7, -18, 14, 36, 4), '#D9974A', { line: 3 }),
      ],
      3,
    ),
    '#CDEBB5',
  ],
  12: [at(erhu(56), 0, 0), '#BFD8FA'],
  14: [prop('ballet-dancer', 40), '#F7D9F0'],
  16: [prop('robot', 38), '#C9D3E8'],
  18: [prop('maracas', 42), '#FFB07A'],
  20: [prop('crescent-moon', 38), '#8FA0E0'],
  22: [prop('harp', 42), '#E8D9A8'],
  23: [prop('cactus', 40), '#F2D27A'],
};
const lit = (i: number) =>
  stack(
    cel(roundRect(-44, -40, 88, 74, 6), '#FFE9A8'),
    at(
      head({
        age: i % 2 ? 'adult' : 'old',
        sex: i % 3 ? 'f' : 'm',
        hair: (['bob', 'crew', 'bun', 'curly', 'spiky'] as const)[i % 5],
        mood: 'laugh',
        wears: ['headphones'],
      }),
      0,
      6,
      { scale: 0.36 },
    ),
  );

export default pictures('f24336', {
  bg: ownScene(
    // The house whose people must not wake: its windows light up at the end.
    fill('M0,0H1000V250H0z', '#4B4A8E'),
    line('M0,58H1000M0,160H1000', '#3A3A78', 8),
    [-504, -392, -280, -168, -56, 56, 168, 280, 392, 504].map((x, i) =>
      at(
        cel(roundRect(-44, -40, 88, 74, 6), i % 4 ? '#2B2C62' : '#34366F', { inside: line('M0,-40V34', '#4B4A8E', 6) }),
        500 + x,
        112,
      ),
    ),
    [0, 1, 2, 3, 4, 5, 6, 7, 8].map((i) =>
      at(bush({ width: 150, colour: i % 2 ? '#3E6E7C' : '#356273' }), 100 + i * 104, 236),
    ),
    // The square, with a round pattern that everybody steps on.
    fill('M0,222H1000V780H0z', '#8C86C4'),
    line('M0,224H1000', '#3D2436', 6),
    line(
      'M330,224L60,780M415,224L290,780M585,224L710,780M670,224L940,780M0,330H1000M0,510H1000M0,716H1000',
      '#7B75B6',
      5,
    ),
    fill(ellipse(500, 506, 390, 214), '#A49DDA'),
    fill(ellipse(500, 506, 350, 190), '#8C86C4'),
    fill(ellipse(500, 506, 200, 106), '#B9B1E8'),
    fill(ellipse(500, 506, 168, 88), '#8C86C4'),
    [170, 830].map((x) => at(streetLamp({ on: true }), x, 330, { scale: 0.62 })),
    at(bulbs(720, 34), 500, 158),
    Object.values(STAGE).map(([x, y, scale]) => at(groundShadow(104, 20), x, y, { scale })),
  ),
  ...Object.fromEntries(
    Object.entries(DANCERS).flatMap(([id, [look, before, after, clue]], i) => {
      const [, , scale = 1] = STAGE[id] ?? [];
      const dancer = (does: PersonOptions, ...more: Drawing[]) =>
        at(stack(twins(Number(id), { ...look, ...does }), clue, more), 0, 0, { scale });
      return [
        [`old${id}`, dancer({ mood: 'doubt', ...before })],
        [
          `new${id}`,
          rigOf(dancer({ mood: 'laugh', ...after }, notes), {
            idle: i % 3 === 1 ? 'shake' : i % 2 ? 'sway' : 'bounce',
          }),
        ],
      ];
    }),
  ),
  ...Object.fromEntries(
    Object.entries(CLIPS).map(([id, [inside, colour]]) => [id, disc(id === '4' ? prop('drum', 40) : inside, colour)]),
  ),
  lights: stack([-280, -168, -56, 56, 168, 280].map((x, i) => at(lit(i), x, 0))),
  banner: card.whole(
    '#3F4A8A',
    head({ age: 'old', hair: 'bald', wears: ['longBeard', 'headphones'], mood: 'laugh' }),
    { scale: 1.1, y: 104, turn: -10 },
    [prop('musical-notes', 60), 46, 60],
    [prop('speaker-low-volume', 54), 256, 120],
  ),
});

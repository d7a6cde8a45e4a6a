/** The last sun lies on two long walls: the people before them are still busy, their shadows do what they would like to do. */
import {
  at,
  cast,
  cel,
  type Drawing,
  dyed,
  ellipse,
  fill,
  line,
  live,
  ownScene,
  type PersonOptions,
  person,
  pictures,
  poster,
  prop,
  roundRect,
  silhouette,
  stack,
} from '../../../../kit/index.ts';

const DUSK = '#7A3F6E';
/** Neighbours' shadows are of two tones, so that each can be read. */
const ROSE = '#C0566E';
/** Somebody at work, and on the wall behind them their shadow, which isn't. Origin at the feet. */
const off = (who: Drawing, shadow: Drawing, x = 26, y = -176, tone = DUSK): Drawing =>
  stack(
    fill(roundRect(-70, -316, 140, 324, 0), '#FFFFFF', { opacity: 0 }),
    at(silhouette(shadow, tone), x, y, { opacity: 0.66 }),
    at(who, -26, 0),
  );
const small = (look: PersonOptions, scale = 0.46): Drawing => at(person({ shadow: false, ...look }), 0, 0, { scale });
/** What the shadow of somebody does: their own outline, larger. Origin in its middle. */
const own = (look: PersonOptions, scale = 0.54): Drawing => at(small(look, scale), 0, 100);

const bricks = (top: number, foot: number, seed: number): Drawing =>
  stack(
    Array.from({ length: 16 }, (_, i) => {
      const [x, y] = [((i * 271 + seed * 97) % 940) + 10, top + 24 + ((i * 67 + seed * 31) % (foot - top - 60))];
      return fill(roundRect(x, y, 46, 18, 5), '#E89A74', { opacity: 0.55 });
    }),
  );
const walls = stack(
  fill(roundRect(0, 0, 1000, 780, 0), '#FFA868'),
  fill(ellipse(300, 62, 96), '#FFC985'),
  fill(ellipse(300, 62, 58), '#FFEDB0'),
  [0, 130, 400, 560, 700, 880].map((x, i) =>
    fill(roundRect(x, 6 + (i % 3) * 16, 108, 90, 4), ['#C9788A', '#D98A80'][i % 2] ?? ''),
  ),
  cel(roundRect(-20, 60, 1040, 300, 0), '#FFC08E'),
  bricks(60, 350, 1),
  cel(roundRect(-20, 46, 1040, 22, 4), '#D98A6A'),
  cel(roundRect(-20, 350, 1040, 46, 0), '#B98AA0', {
    inside: line('M120,350V400M330,350V400M540,350V400M750,350V400', '#A27590', 5),
  }),
  cel(roundRect(-20, 404, 1040, 276, 0), '#FFB486'),
  bricks(410, 676, 4),
  cel(roundRect(-20, 390, 1040, 22, 4), '#D98A6A'),
  cel(roundRect(-20, 676, 1040, 130, 0), '#A87C98', {
    inside: line('M-20,730H1020M140,676L90,790M380,676L360,790M620,676L640,790M860,676L910,790', '#94698A', 5),
  }),
);

export default pictures('f21088', {
  bg: ownScene(walls),
  xuKe: live('xuKe', { mood: 'shock', pose: 'point', look: 1, shadow: false }),
  late: live('boss', { mood: 'shock', pose: 'run', look: 1, shadow: false }),
  banner: poster(
    '#FFB27A',
    'floor',
    [
      at(
        silhouette(
          stack(
            at(person({ pose: 'cheer', shadow: false }), 0, 0, { scale: 0.4 }),
            line('M40,-130Q66,-120 74,-136', DUSK, 4),
            prop('kite', 64, { x: 84, y: -146 }),
          ),
          DUSK,
        ),
        0,
        0,
        { opacity: 0.65, turn: 4 },
      ),
      192,
      190,
    ],
    [person({ hair: 'short', outfit: 'suit', mood: 'sick', pose: 'phone', shadow: false }), 90, 196, { scale: 0.48 }],
  ),
  1: off(
    small({ hair: 'receding', outfit: 'suit', pose: 'phone', mood: 'angry' }),
    stack(own({ pose: 'cheer' }, 0.46), line('M46,-30Q70,-60 56,-96', DUSK, 5), prop('kite', 84, { x: 66, y: -128 })),
    12,
    -140,
  ),
  2: off(
    stack(
      small({ sex: 'f', hair: 'bun', outfit: 'worker', pose: 'hold', mood: 'calm' }),
      prop('broom', 96, { x: 22, y: -50 }),
    ),
    prop('ballet-dancer', 190),
    26,
    -176,
    ROSE,
  ),
  3: off(
    stack(
      prop('backpack', 66, { x: -22, y: -62 }),
      small({ age: 'child', hair: 'crew', outfit: 'school', mood: 'sad', pose: 'hold' }, 0.54),
    ),
    stack(own({ age: 'child', pose: 'sit' }, 0.6), prop('fishing-pole', 96, { x: 34, y: -74 })),
    -8,
    -190,
  ),
  4: off(
    stack(small({ hair: 'short', outfit: 'tee', pose: 'hold' }), prop('dog', 56, { x: 50, y: -28 })),
    stack(prop('dog', 128, { x: 44 }), line('M-10,6L-50,-6', DUSK, 7), at(small({ pose: 'cheer' }, 0.27), -62, 52)),
    12,
    -244,
    ROSE,
  ),
  5: off(small({ outfit: 'police', wears: ['police'], mood: 'calm' }), prop('person-cartwheeling', 170), 20, -200),
  6: off(
    stack(
      small({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', mood: 'doubt' }),
      prop('handbag', 46, { x: 34, y: -44 }),
    ),
    prop('person-surfing', 170),
    14,
    -216,
    ROSE,
  ),
  7: off(
    stack(
      small({ outfit: 'delivery', mood: 'scared', pose: 'hold', wears: ['helmet'] }),
      prop('package', 54, { y: -66 }),
    ),
    prop('horse-racing', 160),
    8,
    -214,
    ROSE,
  ),
  8: off(
    stack(
      at(small({ hair: 'short', outfit: 'shirt', look: -1 }), -20, 0),
      at(small({ sex: 'f', hair: 'bob', outfit: 'skirt', look: 1 }), 68, 0),
    ),
    prop('woman-and-man-holding-hands', 170),
    0,
    -226,
    ROSE,
  ),
  9: off(prop('cat', 84, { x: 10, y: -42 }), prop('tiger', 160), 8, -186),
  10: off(prop('potted-plant', 84, { x: 20, y: -42 }), prop('deciduous-tree', 196), -4, -206),
  11: off(
    stack(
      dyed(at(small({ hair: 'curly', outfit: 'robe', pose: 'crossed', mood: 'calm' }, 0.42), 0, -26), '#D9D3EC'),
      cel(roundRect(-46, -30, 92, 34, 5), '#A8A2B8'),
    ),
    own({ pose: 'cheer' }, 0.6),
    28,
    -180,
  ),
  12: off(
    at(cast('boss', { mood: 'angry', pose: 'hips', shadow: false }), 0, 0, { scale: 0.46 }),
    stack(
      at(cast('boss', { pose: 'run', shadow: false }), 0, 100, { scale: 0.54 }),
      prop('briefcase', 54, { x: 50, y: 10 }),
    ),
    34,
    -176,
    ROSE,
  ),
});

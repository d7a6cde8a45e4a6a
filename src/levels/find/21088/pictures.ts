/** The square from an office window at six: people are still busy, and their shadows do what they would like to do. */
import {
  at,
  C,
  cel,
  clock,
  creature,
  type Drawing,
  dyed,
  ellipse,
  fill,
  LOOKS,
  line,
  live,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  silhouette,
  stack,
  streetLamp,
  words,
} from '../../../../kit/index.ts';

const DUSK = '#83436F';
const shade = (shadow: Drawing, opacity = 0.74) => at(silhouette(shadow, DUSK), 0, 0, { opacity });
/** Somebody on the square in the low sun; their shadow lies on the ground from their feet on, and has plans of its own. */
const lies = (who: Drawing, shadow: Drawing, scale = 0.86): Drawing =>
  at(stack(at(shade(shadow, 0.66), 6, 2, { turn: 48, scale: 0.84 }), at(who, 0, 0, { scale: 1.2 })), 0, 0, { scale });
const small = (look: PersonOptions, scale = 0.4): Drawing => at(person(look), 0, 0, { scale });
/** How large somebody is at the back of the square, and at the front. */
const BACK = 0.66;
const FRONT = 1;
/** A shadow that stands at its owner's feet. */
const own = (look: PersonOptions, scale = 0.46): Drawing => at(person({ shadow: false, ...look }), 0, 0, { scale });
const thing = (name: Parameters<typeof prop>[0], size: number, x = 0): Drawing => prop(name, size, { x, y: -size / 2 });

const cart = stack(
  cel(roundRect(-40, 22, 80, 48, 8), '#5B5A78', { line: 4 }),
  [
    [-22, 36],
    [0, 34],
    [22, 38],
    [-12, 54],
    [12, 55],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 11, 8), '#C9603F', { line: 3 })),
);
const seller: PersonOptions = { hair: 'crew', outfit: 'apron' };
const kite = stack(
  own({ pose: 'cheer' }, 0.4),
  line('M42,-146Q60,-150 66,-172M66,-120q14,16 0,30t0,30t0,30', DUSK, 5),
  cel('M66,-226L96,-180L66,-120L36,-180z', DUSK),
  [-90, -60].map((y) => cel(path`M66,${y}l-13,-8v16zM66,${y}l13,-8v16z`, DUSK, { line: 2 })),
);

/** It is six by the tower, and the sun is low behind us. */
const square = stack(
  fill('M0,0H1000V240H0z', '#8E6BB8'),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
    stack(
      fill(path`M${i * 134 - 20},${(i * 47) % 90}h124V240h-124z`, ['#F29A6B', '#E07F6B', '#F7B27A'][i % 3] ?? ''),
      [0, 1, 2].map((k) => fill(roundRect(i * 134 + k * 36, 130, 18, 26, 3), '#FFE7A8')),
    ),
  ),
  cel('M404,-20H536V230H404z', '#D9694F'),
  at(clock({ size: 108, hour: 6 }), 470, 128),
  fill('M0,216H1000V780H0z', '#FFD3A0'),
  line('M0,216H1000', '#C9805A', 7),
  line(
    [-900, -500, -200, 60, 280, 500, 720, 940, 1200, 1500, 1900]
      .map((x) => path`M${500 + (x - 500) * 0.3},216L${x},780`)
      .concat('M0,262H1000M0,330H1000M0,424H1000M0,560H1000M0,740H1000')
      .join(''),
    '#F2B57E',
    5,
  ),
);
/** Where the boss's shadow is going. */
const metro = stack(
  cel(roundRect(-62, -60, 124, 120, 10), '#5E6A9C', {
    inside: stack(
      [0, 1, 2, 3, 4].map((i) =>
        fill(path`M-70,${-44 + i * 22}h140v10h-140z`, ['#8F9ACB', '#7C88BC', '#6974A8', '#565F92', '#454D7C'][i] ?? ''),
      ),
    ),
  }),
  cel(roundRect(-46, 42, 92, 38, 8), C.blue),
  at(words('地铁', 26, { colour: '#FFFFFF' }), 0, 61),
);

// --- everybody goes after them ------------------------------------------------------------------
/** Knot at his collar, its wide end in the fist of his own shadow. */
const tie = at(
  stack(
    cel('M10,-9L150,-30L184,0L150,30L10,9z', C.red, {
      inside: line('M50,-40L30,40M92,-40L72,40M134,-40L114,40M176,-40L156,40', '#FFB3B3', 9),
    }),
    cel('M-16,-17L14,-12V12L-16,17z', C.red),
    cel('M-22,-4L-2,-34L-34,-26zM-22,4L-2,34L-34,26z', '#FFFFFF', { line: 4 }),
    line('M176,2Q214,30 262,14', '#8C4870', 27),
    fill(ellipse(174, 2, 23, 22), '#8C4870'),
  ),
  0,
  0,
  { turn: -9 },
);
/** So does everybody else, further off. */
const chases = (look: PersonOptions): Drawing => {
  const runs: PersonOptions = { mood: 'shock', ...look, side: 'right', pose: 'run', shadow: false };
  return at(stack(at(shade(person(runs), 0.8), 150, 0), person({ ...runs, armsDo: ['give', 'give'] })), 0, 0, {
    scale: 0.5,
  });
};
const evening = stack(
  fill('M0,0H1000V1750H0z', '#FF9E6B'),
  fill('M0,0H1000V640H0z', '#FF8A72'),
  fill(ellipse(500, 900, 420), '#FFB472'),
  fill(ellipse(500, 900, 310), '#FFD98A'),
  [0, 1, 2, 3, 4, 5, 6, 7].map((i) =>
    fill(path`M${i * 136 - 20},${640 + ((i * 83) % 150)}h112V1000h-112z`, ['#C9607A', '#B8557A'][i % 2] ?? ''),
  ),
  cel('M420,560H580V1000H420zM404,560L500,470L596,560z', '#C9607A'),
  at(clock({ size: 120, hour: 6 }), 500, 640),
  fill('M0,950H1000V1750H0z', '#F2A877'),
  line('M0,1040H1000M0,1170H1000M300,950L-60,1750M700,950L1060,1750M500,950V1750', '#E3935F', 6),
);

export default pictures('f21088', {
  bg: ownScene(square, at(metro, 934, 560)),
  xuKe: small({ ...LOOKS.xuKe, pose: 'hug', hugs: prop('laptop', 120), mood: 'calm', shadow: false }, 0.46),
  seller: lies(stack(small(seller), at(cart, 0, -56)), stack(own(seller), at(cart, 0, -100, { scale: 0.9 })), 0.7),
  lamp: lies(at(streetLamp(), 0, 0, { scale: 0.5 }), at(streetLamp(), 0, 0, { scale: 0.62 })),
  banner: poster(
    '#FFB27A',
    'floor',
    [at(shade(thing('person-cartwheeling', 176)), 0, 0, { turn: 3 }), 204, 184],
    [person({ hair: 'short', outfit: 'suit', mood: 'doubt', pose: 'phone', shadow: false }), 78, 200, { scale: 0.46 }],
  ),
  1: lies(small({ hair: 'short', outfit: 'suit', pose: 'phone', mood: 'calm' }), kite, BACK),
  2: lies(
    small({ sex: 'f', hair: 'bun', outfit: 'worker', pose: 'hold', holds: [undefined, prop('broom', 200)] }),
    thing('ballet-dancer', 178),
    BACK,
  ),
  3: lies(
    small({ age: 'child', hair: 'crew', outfit: 'school', wears: ['backpack'] }, 0.48),
    stack(own({ age: 'child', pose: 'sit' }, 0.56), prop('fishing-pole', 96, { x: 44, y: -110 })),
  ),
  4: lies(
    stack(
      line('M16,-44L48,-24', '#3D2436', 5),
      small({ hair: 'short', outfit: 'tee' }),
      prop('dog', 50, { x: 52, y: -14 }),
    ),
    stack(thing('dog', 130, 26), line('M-18,-50L-58,-60', DUSK, 7), at(own({ pose: 'cheer' }, 0.22), -66, -4)),
  ),
  5: lies(small({ as: 'policeman', pose: 'salute' }), thing('person-cartwheeling', 166), BACK),
  6: lies(
    small({ ...LOOKS.grandma, holds: [undefined, prop('handbag', 80, { y: 34 })] }),
    stack(
      at(own({ ...LOOKS.grandma, side: 'right', pose: 'ride' }, 0.46), 0, -14),
      cel('M-96,-18Q0,14 110,-34Q60,24 -40,10Q-80,4 -96,-18z', DUSK),
    ),
    BACK,
  ),
  7: lies(
    small({ outfit: 'delivery', wears: ['helmet'], pose: 'hug', hugs: prop('package', 120) }),
    thing('horse-racing', 160),
    FRONT,
  ),
  8: at(
    stack(
      at(small({ hair: 'short', outfit: 'shirt', mood: 'shy' }), -34, 0),
      at(small({ sex: 'f', hair: 'bob', outfit: 'skirt', mood: 'shy' }), 34, 0),
    ),
    0,
    0,
    { scale: 0.86 },
  ),
  hands: at(shade(thing('woman-and-man-holding-hands', 200)), 0, 0, { turn: 16 }),
  parasol: stack(
    rod('M0,0V70', '#B9784A', 8),
    cel(ellipse(0, 0, 84, 54), '#FFFFFF', {
      inside: stack([0, 60, 120, 180, 240, 300].map((turn) => at(fill('M0,0L-24,-90H24z', '#E8455E'), 0, 0, { turn }))),
    }),
    cel(ellipse(0, 0, 8), C.yellow, { line: 4 }),
  ),
  9: lies(
    prop('cat', 62, { y: -30 }),
    stack(thing('tiger', 160), cel('M-76,-140L-86,-190L-58,-166L-40,-200L-22,-166L6,-190L-4,-140z', DUSK)),
  ),
  10: lies(prop('seedling', 66, { y: -30 }), thing('deciduous-tree', 190), FRONT),
  11: lies(
    stack(
      at(dyed(small({ hair: 'curly', outfit: 'robe', shadow: false }), '#D9D3EC'), 0, -34),
      cel(roundRect(-38, -36, 76, 40, 6), '#B9B4C8', { line: 4 }),
    ),
    own({ pose: 'cheer' }, 0.5),
  ),
  12: lies(
    small({ ...LOOKS.boss, mood: 'smug', holds: [prop('briefcase', 90, { y: 34 })] }, 0.44),
    stack(own({ ...LOOKS.boss, side: 'right', pose: 'run' }, 0.5), prop('briefcase', 50, { x: 66, y: -80 })),
    1.3,
  ),

  evening: ownScreen(evening),
  others: creature(
    '路人',
    stack(
      at(chases({ ...LOOKS.grandma, holds: [undefined, prop('handbag', 80, { y: 34 })] }), 0, 0),
      at(chases({ as: 'policeman' }), 222, -8),
      at(chases({ sex: 'f', hair: 'bob', outfit: 'skirt' }), 470, 4),
    ),
  ),
  late: live('boss', { outfit: 'shirt', colour: '#FFFFFF', side: 'right', pose: 'run', mood: 'shock' }),
  tie,
  ahead: creature(
    '影子',
    shade(
      stack(
        person({ ...LOOKS.boss, side: 'right', pose: 'run', shadow: false, armsDo: [{ to: [-124, 206] }, undefined] }),
        prop('briefcase', 120, { x: 130, y: -170 }),
      ),
      0.92,
    ),
  ),
});

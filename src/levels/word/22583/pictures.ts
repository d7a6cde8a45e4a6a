/** A wedding dinner in autumn; the host is neutral, as far as milk tea allows. */
import {
  at,
  type BodyLook,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  glowing,
  grip,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rival,
  rod,
  roundRect,
  scene,
  stack,
  type Worn,
  words,
} from '../../../../kit/index.ts';

const HE: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763' };
const SHE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'brown',
  outfit: 'gown',
  colour: '#FFFFFF',
  wears: ['veil'],
};

const cream = (size: number) =>
  stack(
    cel(ellipse(0, 0, size, size * 0.72) + ellipse(size * 0.8, size * 0.5, size * 0.42), '#FFFFFF', { line: 4 }),
    fill(ellipse(-size * 0.2, -size * 0.15, size * 0.3, size * 0.2), '#FFD9E6'),
  );

/** What flies from the table, and sticks. */
const MESS = {
  candy: prop('candy', 58, { turn: 24 }),
  cream: cream(20),
  sauce: cream(26),
  cake: prop('shortcake', 92),
  candle: prop('candle', 54),
  peanut: prop('peanuts', 50),
};
/** What flies over to whoever is right. */
const PRIZES = {
  sparks: prop('sparkles', 60),
  medal: prop('sports-medal', 62),
  stars: prop('sparkles', 52),
  crown: prop('crown', 92),
};
/** Upside down, as each of them has pinned it on for the other. */
const corsage = stack(
  cel('M-8,0L-20,-46L-8,-40L0,-50L8,-40L20,-46L8,0z', '#FFD43B', { line: 4 }),
  prop('cherry-blossom', 50, { y: 8 }),
);

const worn: Record<string, Worn> = {
  corsage: ['chest', at(corsage, -26, -30)],
  candy: ['hair', false, at(MESS.candy, -48, 22)],
  cream: ['face', false, at(MESS.cream, 38, 22)],
  sauce: ['chest', false, at(MESS.sauce, -22, 16)],
  cake: ['hair', false, at(MESS.cake, 10, -16)],
  candle: ['hair', false, at(MESS.candle, 12, -72)],
  peanut: ['face', false, at(MESS.peanut, -50, 30)],
  sparks: ['hair', false, at(PRIZES.sparks, -62, 0)],
  medal: ['chest', false, at(PRIZES.medal, -18, 4)],
  stars: ['hair', false, at(PRIZES.stars, 78, 20)],
  crown: ['hair', false, at(PRIZES.crown, 0, -18)],
};

/** Where the same things stick to the host, under her bowl. */
const hit: Record<string, Worn> = {
  candy: ['hair', false, at(MESS.candy, -62, 34)],
  cream: ['face', false, at(MESS.cream, 34, 16)],
  sauce: ['face', false, at(MESS.sauce, -40, 30)],
  cake: ['hair', false, at(MESS.cake, 66, 34)],
  candle: ['hair', false, at(MESS.candle, -84, 10)],
  peanut: ['face', false, at(MESS.peanut, 0, 44)],
};

/** As it comes, then better and better, then worse and worse. */
const FACES: readonly BodyLook[] = [
  'hold calm',
  'wave happy',
  'hips smug',
  'up laugh',
  'shrug doubt',
  'cover scared',
  'cheeks cry',
];

const drops = fill('M-40,-6q12,22 0,26q-12,-4 0,-26zM38,4q12,22 0,26q-12,-4 0,-26z', '#D9A679');
/** What the host has to hold level, on her head: milk tea for two, as wide as a bath. */
const bowl = (width: number) => {
  const w = width / 2;
  return stack(
    cel(path`M${-w},${-w * 0.6}Q${-w * 0.9},0 ${-w * 0.3},0H${w * 0.3}Q${w * 0.9},0 ${w},${-w * 0.6}z`, '#FFF6E3', {
      inside: line(path`M${-w},${-w * 0.48}H${w}`, '#E8455E', w * 0.05),
    }),
    cel(ellipse(0, -w * 0.6, w, w * 0.17), '#FFFFFF'),
    cel(ellipse(0, -w * 0.58, w * 0.9, w * 0.12), '#D9A679', { line: 4 }),
    at(words('一碗水端平', w * 0.2, { colour: '#E8455E' }), 0, -w * 0.2),
  );
};
const pearls = fill([-44, -26, -8, 12, 30, 46].map((x, i) => ellipse(x, (i % 2) * 9 - 4, 10)).join(''), '#4A2F38');
/** Hands on the rim, forehead to forehead. */
const sips = (side: 1 | -1): PersonOptions => {
  const rim = { to: [side * 112, 222] } as const;
  return {
    face: { eyes: 'arc', mouth: 'small' },
    armsDo: side < 0 ? [rim, undefined] : [undefined, rim],
    tilt: side * -9,
    shadow: false,
  };
};
/** At last both drink from it at once, and it is level. */
const shared = scene(
  place('wedding', { size: 'full' }),
  put(at(person({ ...HE, ...sips(-1) }), 0, 0, { scale: 1.55 }), 372, 1280),
  put(at(person({ ...SHE, ...sips(1) }), 0, 0, { scale: 1.55 }), 628, 1280),
  put(bowl(600), 500, 1110),
  put(at(pearls, 0, 0, { scale: 1.5 }), 500, 936),
  ...[212, 788].map((x) => put(grip({}, 1.3), x, 936)),
  put(
    at(
      bust(
        {
          ...LOOKS.zhongLi,
          mood: 'wink',
          armsDo: ['up', 'up'],
          bears: { face: drops },
          holds: [undefined, rod('M-4,14L10,-84', C.pink, 11)],
        },
        150,
      ),
      0,
      0,
      { scale: 1.2 },
    ),
    500,
    1440,
  ),
);

export default pictures('f22583', {
  // It hangs from the ceiling like one half of a pair of scales.
  bowl: stack(
    [-204, 204].map((x) =>
      stack(
        rod(path`M${x},-130L${x * 0.93},-560`, '#FFD43B', 9, { line: 4 }),
        cel(ellipse(x, -130, 13), '#FFD43B', { line: 4 }),
      ),
    ),
    bowl(430),
  ),
  pearls,
  shared,
  bg: scene(place('wedding', {})),
  man: rival('新郎', { ...HE, look: 1 }, { whole: FACES }, worn),
  girl: rival('新娘', { ...SHE, look: -1 }, { whole: FACES }, worn),
  zhongLi: rival(
    'zhongLi',
    {
      armsDo: ['shrug', 'phone'],
      mood: 'calm',
      holds: [prop('microphone', 64), at(prop('bubble-tea', 88), -6, 10, { turn: -14 })],
    },
    {},
    hit,
  ),
  ...MESS,
  ...PRIZES,
  glow: glowing(fill(ellipse(0, 0, 120), '#FFF3B0')),
  arrow: cel('M-16,-30h32v28h22L0,34L-38,-2h22z', '#FFD43B'),
  desk: stack(
    cel('M-124,0H124V150H-124z', '#D9404E', { inside: line('M-124,22H124', '#FFD43B', 7) }),
    cel(roundRect(-58, 32, 116, 66, 16), '#FFF6E3'),
  ),
  table: stack(
    cel('M-136,0H136V150H-136z', '#B8323F', { inside: line('M-136,22H136', '#FFD43B', 7) }),
    cel(roundRect(-128, 30, 256, 46, 10), '#FFF6E3', { line: 4 }),
    cel(ellipse(0, -4, 112, 26), '#FFFFFF'),
    prop('fish', 120, { y: -28, turn: -8 }),
    line('M-30,-40l26,12M-6,-46l20,16M14,-44l22,10', '#5CC94C', 6),
  ),
  banner: card.plain(
    card.ground('rays', C.pink),
    [head({ ...HE, mood: 'smug', wears: ['crown'], look: 1 }), 62, 96, { scale: 0.72 }],
    [head({ ...SHE, mood: 'scared', wears: ['veil', 'cream'], look: -1 }), 244, 120, { scale: 0.72 }],
    [at(bowl(250), 0, 0, { turn: -13 }), 150, 84],
    [head(LOOKS.zhongLi), 151, 146, { scale: 0.74 }],
  ),
});

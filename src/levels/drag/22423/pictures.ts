/** The ballroom after three seconds of darkness: twenty-four dancers, each with one half of something. */
import {
  arm,
  at,
  C,
  card,
  cel,
  centred,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  fit,
  framed,
  INK,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  small,
  stack,
  words,
} from '../../../../kit/index.ts';

const half = (thing: Drawing, side: 1 | -1) =>
  centred(clipTo(thing, side < 0 ? 'M-300,-300H0V300H-300z' : 'M0,-300H300V300H0z'));
const hatBox = stack(
  cel(roundRect(-46, -22, 92, 60, 8), C.pink, { inside: line('M-20,-30V50M20,-30V50', '#FFFFFF', 9) }),
  cel(roundRect(-52, -38, 104, 24, 8), C.red),
);
const cloth = cel('M-40,-34Q0,-46 40,-34Q34,0 42,34Q0,24 -42,34Q-34,0 -40,-34z', '#9CD8F5', {
  inside: line('M-44,-14H44M-44,10H44', '#FFFFFF', 6),
});
const bow = stack(
  line('M-46,-46L46,46', INK, 12),
  line('M-46,-46L46,46', '#C98A4E', 6),
  line('M-40,-54L54,40', '#FFFFFF', 4),
);
const lid = stack(
  cel('M-44,20Q-40,-24 0,-24Q40,-24 44,20z', '#BFE3FF'),
  cel(ellipse(0, -28, 11), '#FFFFFF', { line: 4 }),
);
const horn = cel('M-16,-52Q0,-62 16,-52Q24,10 10,52Q0,60 -10,52Q-24,10 -16,-52z', C.yellow, {
  inside: fill(ellipse(0, -40, 6), '#8A6A2E'),
});
const ink = stack(
  cel(roundRect(-32, -14, 64, 54, 12), '#3F4A9E', { inside: fill(roundRect(-20, 2, 40, 22, 3), '#FFFFFF') }),
  cel(roundRect(-16, -34, 32, 24, 5), '#3D3550'),
);
const SCARF = cel('M-60,-20H60V18H-60z', C.red, {
  inside: line('M-40,-24V22M-16,-24V22M8,-24V22M32,-24V22', '#FFFFFF', 8),
});
const PAIRS: [left: Drawing, right: Drawing][] = [
  [prop('umbrella', 92), prop('closed-umbrella', 92)],
  [half(prop('gloves', 110), -1), half(prop('gloves', 110), 1)],
  [prop('top-hat', 88), centred(hatBox)],
  [prop('glasses', 96), centred(cloth)],
  [prop('violin', 92), centred(bow)],
  [prop('teacup-without-handle', 80), centred(lid)],
  [prop('key', 84), prop('locked', 84)],
  [half(SCARF, -1), half(SCARF, 1)],
  [prop('mans-shoe', 92), centred(horn)],
  [prop('fountain-pen', 90), centred(ink)],
  [prop('sewing-needle', 88), prop('thread', 84)],
  [half(prop('moon-cake', 96), -1), half(prop('moon-cake', 96), 1)],
];
const men = crowd(24, 17).map(
  (look, i): PersonOptions => ({
    ...look,
    sex: i % 2 ? 'f' : 'm',
    age: i % 5 === 4 ? 'old' : 'adult',
    hair:
      i % 2
        ? (['long', 'bun', 'wavy', 'bob'] as const)[(i >> 1) % 4]
        : (['short', 'fringe', 'crew', 'spiky'] as const)[(i >> 1) % 4],
    outfit:
      i % 2 ? (['dress', 'gown', 'qipao'] as const)[(i >> 1) % 3] : (['suit', 'tang', 'shirt'] as const)[(i >> 1) % 3],
    wears: [],
    ...(i === 10 && { ...LOOKS.grandpa, outfit: 'suit' }),
    ...(i === 11 && { ...LOOKS.grandma, outfit: 'dress', colour: '#C94F7A' }),
  }),
);
const dancer = (i: number, more: PersonOptions) => centred(small(person({ ...men[i], shadow: false, ...more }), 0.36));

/** A band on its stage at the far end, above a carpet with a rose. */
const band = stack(
  cel(roundRect(-226, -366, 452, 24, 6), '#A8673A', { inside: line('M-230,-354H230', '#E8B04A', 5) }),
  (['violin', 'saxophone', 'guitar', 'trumpet'] as const).map((name, i) =>
    at(
      small(
        person({
          ...crowd(4, 5)[i],
          age: 'adult',
          outfit: 'suit',
          colour: '#3A2F78',
          wears: ['bowTie'],
          mood: 'happy',
          pose: 'hug',
          hugs: prop(name, 170),
          shadow: false,
        }),
        0.3,
      ),
      [-170, -92, 92, 170][i] ?? 0,
      -364,
    ),
  ),
  prop('musical-keyboard', 96, { y: -392 }),
);
const carpet = stack(
  fill(ellipse(0, -64, 392, 330), '#B8476F'),
  line(ellipse(0, -64, 376, 314), '#FFD98A', 7),
  fill(ellipse(0, -64, 352, 290), '#D9668C'),
  line(ellipse(0, -64, 330, 268), '#F3A9BE', 5, { dash: '26 18' }),
  fill(
    Array.from({ length: 12 }, (_, i) => {
      const turn = (i * Math.PI) / 6;
      return ellipse(Math.cos(turn) * 196, -64 + Math.sin(turn) * 156, 46, 36);
    }).join(''),
    '#E58AA8',
  ),
  fill(ellipse(0, -64, 170, 134), '#E58AA8'),
  line(ellipse(0, -64, 120, 92), '#FFD98A', 6),
);

const lightSwitch = stack(
  cel(roundRect(-58, -66, 116, 132, 16), '#FFF8E8'),
  cel(roundRect(-24, -36, 48, 72, 8), '#D9D3E6', { inside: fill('M-30,0H30V40H-30z', '#FFFFFF') }),
  at(words('开灯', 22, { colour: INK }), 0, 52),
);

export default pictures('f22423', {
  // From the gallery: the floor fills nearly all of it.
  bg: framed(
    stack(
      at(scene(place('wedding.ballroom', { size: 'full', time: 'evening', things: 'none' })), 0, -515, { scale: 1.6 }),
      carpet,
      band,
      [-322, 322].map((x) =>
        [C.red, C.yellow, C.teal].map((colour, i) =>
          stack(
            line(path`M${x},-350Q${x + 8},-390 ${x + (i - 1) * 26},${-424 - (i % 2) * 22}`, INK, 3),
            cel(ellipse(x + (i - 1) * 26, -440 - (i % 2) * 22, 19, 23), colour, { line: 4 }),
          ),
        ),
      ),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  ...Object.fromEntries(
    PAIRS.flatMap(([left, right], i) =>
      [left, right].flatMap((thing, side): [string, Drawing][] => {
        const key = `${24 + i}${side ? 'r' : 'l'}`;
        const held = fit(thing, 150, 150);
        return [
          [key, dancer(i * 2 + side, { pose: 'hug', hugs: held, mood: 'doubt', look: side ? 1 : -1 })],
          [
            `${key}new`,
            dancer(i * 2 + side, {
              mood: 'love',
              look: side ? -1 : 1,
              armsDo: side ? ['give', 'hips'] : ['hips', 'give'],
            }),
          ],
          [`${key}place`, stack(cel(ellipse(0, 0, 37), '#FFF6E3', { line: 4 }), fit(thing, 50, 50))],
        ];
      }),
    ),
  ),
  dark: fill('M-500,-875H500V875H-500z', '#1A1440', { opacity: 0.93 }),
  zhongLi: live('zhongLi', {
    mood: 'smug',
    armsDo: ['up', 'hips'],
    holds: [at(lightSwitch, 0, 0, { scale: 0.8 }), undefined],
  }),
  pile: lightSwitch,
  pileOpen: stack(cel(roundRect(-58, -66, 116, 132, 16), '#FFE27A'), cel(roundRect(-24, -36, 48, 72, 8), '#FFFFFF')),
  banner: card.plain(
    card.ground('plain', '#3A2F78'),
    [fill('M120,0H182L270,180H32z', '#FFE9A8', { opacity: 0.3 }), 0, 0],
    [prop('mirror-ball', 76), 151, 22],
    [
      stack(
        line('M30,0H190', INK, 66),
        line('M30,0H190', '#F2A03F', 54),
        line('M84,-24V-4M112,-24V-4M140,-24V-4', '#C9752A', 9),
        cel(ellipse(16, 0, 38, 35), '#F9B45A'),
        fill(
          ellipse(20, 6, 15, 12) + ellipse(-6, -10, 7, 8) + ellipse(10, -19, 7, 8) + ellipse(28, -17, 7, 8),
          '#F08A9B',
        ),
      ),
      166,
      118,
    ],
    [arm('open', { sleeve: C.red, size: 0.86 }), 168, 122],
  ),
});

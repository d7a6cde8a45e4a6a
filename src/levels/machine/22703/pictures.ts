import {
  at,
  type CatOptions,
  cat,
  cel,
  centred,
  clipTo,
  type Drawing,
  dustBunny,
  effect,
  ellipse,
  fill,
  framed,
  groundShadow,
  line,
  live,
  path,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { SPELLING } from '../../../../src/levels/machine/22703/texts.ts';

/** What is left of a character of which only one half is meant. */
const HALVES: Readonly<Record<string, string>> = {
  '|': 'M-40,-40h42v80h-42z',
  '>': 'M-4,-40h44v80h-44z',
  '^': 'M-40,-40h80v40h-80z',
  _: 'M-40,0h80v40h-80z',
};

/** All parts stand in boxes of one size, where the character itself has them; halves bear the sign of their side. */
const part = (name: string) => {
  const [text = '', half = ''] = name;
  const whole = centred(words(text, 58, { colour: '#3D2436', line: 0 }));
  const side = HALVES[half];
  return framed(side ? centred(clipTo(whole, side)) : whole, -32, -32, 64, 64);
};

/** The pictures of a passage's parts, by their numbers. */
export const partsOf = (radicals: readonly string[]) =>
  Object.fromEntries(radicals.map((text, i) => [`c${i + 1}`, part(text)]));

/** Where the cat has been, hardly darker than the paper. */
const paw = fill(
  [
    ellipse(0, 8, 17, 14),
    ellipse(-19, -8, 7, 9),
    ellipse(-7, -18, 7, 9),
    ellipse(8, -18, 7, 9),
    ellipse(20, -8, 7, 9),
  ].join(''),
  '#F6E2C0',
);
/** Bowls on each other, as they come from the table or from the sink. */
const bowls = (isClean: boolean): Drawing =>
  stack(
    at(groundShadow(110), 0, 0),
    [0, 1, 2, 3, 4].map((i) => {
      const [x, y] = [isClean ? 0 : ([0, 8, -6, 10, -2][i] ?? 0), -i * 25];
      return at(
        cel('M-50,-34H50Q44,0 20,0H-20Q-44,0 -50,-34z', isClean ? '#FFFFFF' : '#E9E2EE', {
          inside: isClean
            ? line('M-46,-24H46', '#7CB7E8', 6)
            : stack(
                fill('M-50,-36H50V-26Q30,-10 16,-24T-14,-20T-50,-26z', '#B9814A'),
                fill(ellipse(20, -10, 5), '#8FBF5A'),
              ),
        }),
        x,
        y,
        { turn: isClean ? 0 : ([0, 5, -6, 4, -8][i] ?? 0) },
      );
    }),
    isClean && prop('sparkles', 46, { x: 44, y: -150 }),
    !isClean && prop('fish-cake-with-swirl', 34, { x: -8, y: -142 }),
  );
const bubble = (text: string, colour: string) =>
  stack(
    cel('M-62,-32Q-62,-46 -46,-46H46Q62,-46 62,-32V14Q62,28 46,28H8L-10,48L-14,28H-46Q-62,28 -62,14z', '#FFFFFF'),
    at(words(text, 34, { colour }), 0, -9),
  );
/** The bristles, the stick, and a bow for whoever gets it. */
const broom = (isPresent: boolean) =>
  stack(prop('broom', 230, { turn: -44 }), isPresent && prop('ribbon', 64, { x: 0, y: -64 }));
/** The same, as one sees it who is to take it: near and wide at the bristles, far and thin at the other end. */
const outstretched = stack(
  cel('M-15,4L-8,-196Q0,-206 8,-196L15,4z', '#8A4A3A'),
  cel('M-26,-6H26Q34,46 78,116Q0,156 -78,116Q-34,46 -26,-6z', '#FFD76A', {
    inside: stack(
      line('M-8,30L-34,130M8,30L34,130M0,40V140', '#E0A93A', 6),
      line('M-34,16Q0,28 34,16M-38,34Q0,48 38,34', '#E8503A', 8),
    ),
  }),
);
/** Its body is a hill: four times as wide as a cat, and soft enough for everything that lies on it. */
const throned = (look: CatOptions) => {
  const { parts, figure } = cat('sit', look);
  const body = stack(
    cel('M120,70Q176,20 158,-26Q150,-44 138,-36Q146,0 110,30z', '#F5A04A', {
      inside: line('M130,-14L168,-20M130,14L168,20', '#C77C30', 8),
    }),
    cel(
      'M-36,-96C-96,-84 -166,-30 -168,54C-168,100 -156,140 -140,170H140C156,140 168,100 168,54C166,-30 96,-84 36,-96z',
      '#F5A04A',
      {
        inside: stack(
          line('M-176,10l36,8M-180,46l42,4M-176,84l42,-2M176,10l-36,8M180,46l-42,4M176,84l-42,-2', '#C77C30', 9),
          fill('M0,-66C-74,-62 -132,-10 -132,60Q-130,120 -112,180H112Q130,120 132,60C132,-10 74,-62 0,-66z', '#FFF0D6'),
        ),
      },
    ),
    // Arms have stayed as small as a cat's.
    [-1, 1].map((side) =>
      stack(
        rod(path`M${side * 62},-66Q${side * 66},-44 ${side * 48},-32`, '#F5A04A', 17, { line: 4 }),
        cel(ellipse(side * 44, -28, 14, 11), '#FFF0D6', { line: 4 }),
        cel(ellipse(side * 112, 116, 34, 30), '#F5A04A'),
        fill(
          ellipse(side * 112, 122, 15, 12) +
            [-17, 0, 17].map((x) => ellipse(side * 112 + x, 102 - (x ? 0 : 5), 6, 6)).join(''),
          '#F7A8A0',
        ),
      ),
    ),
  );
  return { figure, parts: { ...parts, body } };
};
const plate = cel(ellipse(0, 0, 30), '#FFFFFF', { inside: line(ellipse(0, 0, 19), '#7CB7E8', 4) });

export default pictures('f22703', {
  bg: scene(place('kitchen', { size: 'full', things: 'furniture', accent: '#8FD0C0' })),
  rules: framed(
    stack(
      cel(roundRect(-344, -88, 688, 176, 8), '#FFF9E8'),
      at(paw, -246, 56, { turn: 60 }),
      at(paw, -120, 2, { turn: 84 }),
      at(paw, 12, 58, { turn: 66 }),
      at(paw, 150, 0, { turn: 88 }),
      at(paw, 286, 54, { turn: 62 }),
      [-1, 1].map((side) =>
        at(fill(roundRect(-34, -11, 68, 22, 2), '#FF9DB5', { opacity: 0.85 }), side * 322, -76, { turn: side * 36 }),
      ),
    ),
    -348,
    -92,
    696,
    184,
  ),
  nuo: repaired(
    'chengNuo',
    {},
    {
      whole: [
        { mood: 'sad', pose: 'cheeks', look: -1 },
        { mood: 'smug', armsDo: [{ to: [-70, 232] }, { to: [-30, 214] }], holds: [plate, undefined], look: -1 },
      ],
    },
  ),
  mum: repaired(
    'yanLi',
    {},
    {
      whole: [
        { mood: 'angry', pose: 'hips', look: 1 },
        { mood: 'happy', pose: 'cheeks', wears: ['cucumbers', ['headband', '#FF86AE']] },
      ],
    },
  ),
  guo: repaired(
    'chengGuo',
    {},
    {
      whole: [
        {
          mood: 'smug',
          armsDo: [undefined, { to: [52, 176] }],
          holds: [undefined, prop('soft-ice-cream', 76)],
          look: -1,
        },
        { mood: 'happy', armsDo: [undefined, { to: [30, 176] }], holds: [undefined, prop('chopsticks', 60)], look: 0 },
        { mood: 'laugh', look: -1, armsDo: [{ to: [10, 96] }, { to: [52, 138] }] },
      ],
    },
  ),
  cat: throned({ mood: 'smug' }),
  asleep: throned({ mood: 'sleep', tilt: 14 }),
  table: stack(
    cel('M-520,0H520V760H-520z', '#E9AE6E', {
      inside: stack(
        [-420, -250, -84, 84, 250, 420].map((x) => line(path`M${x * 0.8},0L${x * 1.25},440`, '#C98A4E', 6)),
        line('M-250,70q-10,50 -22,90M30,120q4,60 0,110M200,60q14,60 30,100M-60,300q-6,50 -4,90', '#D89B5A', 6),
      ),
    }),
    fill('M-520,4H520V16H-520z', '#FFD9A0'),
    cel('M-520,424H520V760H-520z', '#B97A48', { inside: fill('M-520,424H520V440H-520z', '#FFD9A0') }),
  ),
  dirty: bowls(false),
  clean: bowls(true),
  sweets: stack(at(prop('candy', 50), -54, -16), prop('doughnut', 58, { x: 62, y: -18 })),
  greens: prop('green-salad', 92, { y: -34 }),
  /** What happens where a rule says something else for a moment. */
  nose: cel('M0,-11H-96Q-112,0 -96,11H0z', '#FFD9BE'),
  sigh: stack(at(prop('dashing-away', 120), 0, 0), at(words('唉', 46, { colour: '#3F63B8' }), 16, 0)),
  candies: stack(
    [
      [-74, -22, 'candy'],
      [0, -24, 'doughnut'],
      [76, -22, 'candy'],
      [-40, -70, 'lollipop'],
      [38, -72, 'cupcake'],
      [0, -122, 'shaved-ice'],
    ].map(([x, y, name]) => prop(name as 'candy', 84, { x: x as number, y: y as number })),
  ),
  bath: stack(
    cel('M-62,34Q-86,14 -64,-8Q-66,-40 -32,-38Q-8,-62 18,-40Q54,-46 58,-14Q84,8 62,32Q40,10 0,14T-62,34z', '#FFFFFF'),
    prop('duck', 50, { x: 6, y: -44 }),
    [
      [-84, 50, 9],
      [86, 40, 12],
      [74, 76, 7],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#D6F1FF', { line: 4 })),
  ),
  drum: stack(prop('drum', 150, { y: -58 }), at(words('咚咚', 40, { colour: '#FFFFFF' }), 0, -30)),
  fish: prop('fish', 130),
  quarrel: bubble('哼！', '#D8402F'),
  thanks: bubble('辛苦啦', '#E85C8A'),
  broom: broom(false),
  present: broom(true),
  /** What the cat, the doughnut and breakfast have left on the table. */
  mess: stack(
    at(paw, -250, 40, { turn: 60, scale: 1.5 }),
    at(paw, 236, 150, { turn: 20, scale: 1.5 }),
    at(dustBunny(64), 502, 24),
    at(dustBunny(112), 420, 6),
    [
      [-30, 4],
      [-6, -14],
      [330, -4],
      [346, -26],
      [18, 10],
    ].map(([x = 0, y = 0], i) => cel(ellipse(x, y, 9 + (i % 3) * 2, 8), i % 2 ? '#C98A4E' : '#8FBF5A', { line: 4 })),
  ),
  /** He kneels on the table and holds it out, over the edge, to whoever has not done anything yet. */
  giver: live('chengGuo', {
    mood: 'laugh',
    pose: 'kneel',
    armsDo: [{ to: [-48, 78] }, { to: [78, 140] }],
    holds: [at(outstretched, -22, 14, { turn: 62 }), undefined],
  }),
  label: stack(
    prop('ribbon', 130),
    rod('M6,14Q20,40 26,60', '#E85C8A', 5, { line: 4 }),
    at(
      stack(cel('M-74,-44H64L92,0L64,44H-74z', '#FFCB3D'), at(words('给你', 50, { colour: '#D8402F' }), 2, 4)),
      30,
      96,
      { turn: 8 },
    ),
  ),
  ...partsOf(SPELLING.radicals),
  effect: effect('sparks'),
  banner: poster(
    '#F58B6C',
    'rays',
    [prop('broom', 190, { turn: 10 }), 150, 92],
    [prop('ribbon', 66), 166, 80],
    [prop('cat-face', 92), 54, 58],
    [words('给你', 44, { colour: '#FFF6E3', ink: '#3D2436', line: 6 }), 244, 138, { turn: -8 }],
  ),
});

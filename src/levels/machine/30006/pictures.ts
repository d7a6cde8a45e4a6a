/** The floating market straight from above; half of it floats more than it should. */
import {
  at,
  cel,
  clipTo,
  creature,
  type Drawing,
  durian,
  ellipse,
  fill,
  gradient,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  rod,
  roundRect,
  rubberDuck,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

/** A ring on the water, as one sees it from a bridge. */
const ripple = (r: number) => line(ellipse(0, 0, r), '#FFFFFF', 5, { opacity: 0.5 });
const afloat = (thing: Drawing, r = 40) =>
  stack(fill(ellipse(4, 8, r), '#2F7F95', { opacity: 0.3 }), ripple(r + 4), thing);

const SUDS = [
  [-50, 62, 24],
  [-18, 52, 26],
  [20, 54, 27],
  [52, 64, 23],
  [-44, 94, 27],
  [0, 92, 38],
  [44, 94, 27],
] as const;
/** One cloud of foam. */
const foam = stack(
  SUDS.map(([x, y, r]) => cel(ellipse(x, y, r), '#FFFFFF', { line: 4 })),
  SUDS.map(([x, y, r]) => fill(ellipse(x, y, r - 1), '#FFFFFF')),
  line('M-56,70q8,-14 22,-8M6,66q12,-12 24,0M-26,104q12,10 26,0', '#BFDCEF', 5),
);
/** A foot that looks out of the bath, big toe on the right. */
const sole = stack(
  [-19, -9, 1].map((x, i) => cel(ellipse(x, -18 - i * 4, 7), '#FFCFAE', { line: 4 })),
  cel(ellipse(14, -26, 10), '#FFCFAE', { line: 4 }),
  cel(ellipse(0, 6, 21, 27), '#FFCFAE', { line: 4 }),
);
/** The rent, cut up, where she has it at hand. */
const CUT = [
  ['red-apple', -46, 50],
  ['mango', -4, 44],
  ['peach', 42, 50],
  ['kiwi-fruit', -24, 78],
  ['tangerine', 22, 80],
  ['banana', -54, 90],
  ['watermelon', 56, 90],
] as const;

/** A bathtub from above with somebody in it up to the foam; 190 × 320. */
const tub = (look: PersonOptions, bath = false): Drawing =>
  stack(
    fill(roundRect(-82, -142, 190, 320, 92), '#2F7F95', { opacity: 0.3 }),
    cel(roundRect(-95, -160, 190, 320, 92), '#FFFFFF', { shade: '#D5DCEC' }),
    line(roundRect(-86, -151, 172, 302, 84), '#F4C95D', 8),
    cel(roundRect(-74, -138, 148, 276, 72), '#9BDCEB', { line: 4, shift: [8, 8] }),
    clipTo(at(person({ shadow: false, ...look }), 0, 154, { scale: 0.78 }), roundRect(-200, -300, 400, 360, 60)),
    foam,
    bath && [
      CUT.map(([name, x, y]) => prop(name, 50, { x, y, line: 4 })),
      at(sole, -32, 132, { turn: -10 }),
      at(sole, 32, 132, { turn: 10, flip: true }),
    ],
  );
const landlady = (mood: PersonOptions['mood'], more: PersonOptions = {}): PersonOptions => ({
  ...LOOKS.landlady,
  mood,
  wears: ['towel'],
  ...more,
});

const HULL = 'M0,-196Q34,-140 64,-50Q96,80 42,160Q0,180 -42,160Q-96,80 -64,-50Q-34,-140 0,-196z';
/** A boat from above, the bow up; who lies in it looks at the sky. */
const boat = (colour: string, ...load: Drawing[]): Drawing =>
  stack(
    at(fill(HULL, '#2F7F95', { opacity: 0.3 }), 10, 14),
    cel(HULL, colour),
    at(cel(HULL, shade(colour, 0.28), { line: 4 }), 0, 4, { scale: 0.8 }),
    [-70, 90].map((y) => cel(roundRect(-64, y, 128, 20, 5), colour, { line: 4 })),
    load,
  );
/** The same boat upside down: red paint up to the waterline, keel, rudder and screw in the air. */
const keelUp = (...on: Drawing[]): Drawing =>
  stack(
    at(fill(HULL, '#2F7F95', { opacity: 0.3 }), 10, 14),
    cel(roundRect(-9, 150, 18, 52, 5), '#8A5A4A'),
    [-1, 1].map((side) => at(cel(ellipse(0, 0, 22, 9), '#F4C95D', { line: 4 }), side * 22, 188, { turn: side * 24 })),
    cel(HULL, '#FFF6E3'),
    at(
      cel(HULL, '#E0584F', {
        line: 4,
        inside: line('M0,-190Q-66,-60 -40,170M0,-190Q66,-60 40,170', '#B93F42', 5),
      }),
      0,
      0,
      { scale: 0.94 },
    ),
    rod('M0,-172V158', '#8A5A4A', 13),
    on,
  );
const boatman: PersonOptions = { as: 'farmer', wears: [], hair: 'crew', shadow: false };

/** As one lies in a boat: one knee up, the other leg over it. */
const lazy: PersonOptions = { legsDo: [{ to: [26, 30] }, { to: [-44, 74] }] };
/** Who has paid gets a bath, too: head on a towel, foam up to the belly. */
const rests = (look: PersonOptions, towel: string) =>
  stack(
    cel(roundRect(-62, -118, 124, 84, 26), towel, { inside: line('M-44,-124V-20M44,-124V-20', '#FFFFFF', 6) }),
    at(person({ shadow: false, ...lazy, ...look }), 0, 150, { scale: 0.7 }),
    at(foam, 0, 44, { scale: 0.74 }),
    at(foam, 0, -2, { scale: 0.86 }),
  );
const slice = stack(cel(ellipse(0, 0, 17), '#8ED070', { line: 4 }), fill(ellipse(0, 0, 10), '#D9F2B4'));
/** The landing stage, where a crate waits for the rent. */
const jetty = stack(
  fill('M0,1262H1000V1276H0z', '#2F7F95', { opacity: 0.35 }),
  cel('M-20,1270H1020V1800H-20z', '#C98F5A', {
    inside: stack(Array.from({ length: 17 }, (_, i) => line(path`M${20 + i * 62},1270V1800`, '#A8703F', 5))),
  }),
  at(
    stack(
      cel(roundRect(-66, -34, 132, 76, 8), '#E9B879', { inside: fill(roundRect(-54, -22, 108, 52, 5), '#8A5A3A') }),
      line('M-50,-4H50M-50,14H50', '#6E4530', 4),
    ),
    216,
    1304,
  ),
  at(plaque('交水果租 送泡澡', 38, { colour: '#E8455E' }), 520, 1312),
);
const river = (...more: Parameters<typeof stack>) =>
  ownScreen(
    gradient(['#8FDAD8', '#6CC6D4', '#4FA9C4']),
    Array.from({ length: 70 }, (_, i) =>
      line(
        path`M${(i * i * 31 + i * 271) % 980},${380 + ((i * i * 17 + i * 97) % 1040)}q18,-12 36,0t36,0`,
        '#FFFFFF',
        5,
        { opacity: 0.3 },
      ),
    ),
    more,
  );
/** A pad from above, with a slit. */
const pad = (size: number) =>
  stack(
    cel(path`M0,0L${size * 0.3},${-size}A${size},${size} 0 1 1 ${-size * 0.16},${-size}z`, '#5DBB63'),
    [30, 80, 130, 180, 230, 290].map((a) =>
      line(
        path`M0,0L${Math.sin((a * Math.PI) / 180) * size * 0.8},${-Math.cos((a * Math.PI) / 180) * size * 0.8}`,
        '#8ED88A',
        4,
      ),
    ),
  );

export default pictures('f30006', {
  bg: river(at(pad(52), 172, 1168), jetty),
  /** In the water up to his chest, both hands on the bow. */
  seller: creature(
    '船老板',
    stack(
      fill(ellipse(0, 4, 120, 34), '#2F7F95', { opacity: 0.35 }),
      clipTo(
        at(person({ ...boatman, mood: 'cry', look: -1, armsDo: [{ to: [-104, 236] }, { to: [-78, 262] }] }), 0, 170),
        roundRect(-170, -340, 340, 342, 0),
      ),
      line(ellipse(0, 4, 92, 20), '#FFFFFF', 7, { opacity: 0.85 }),
      line('M-130,16q16,-12 32,0M98,16q16,-12 32,0', '#FFFFFF', 7, { opacity: 0.7 }),
    ),
  ),
  wreck: keelUp(),
  stall: boat(
    '#D99A57',
    ...[-34, 6, 36].map((x, i) =>
      prop(['tomato', 'leafy-green', 'carrot'][i] ?? 'carrot', 54, { x: x * 0.8, y: -108 + (i % 2) * 40 }),
    ),
    at(person({ ...boatman, sex: 'f', hair: 'bun', mood: 'laugh', ...lazy }), 0, 136, { scale: 0.56 }),
  ),
  fang: creature(
    '方冬梅',
    at(tub(landlady('smug', { armsDo: [{ to: [-104, 180] }, { to: [104, 180] }] })), 0, 0, { scale: 0.7 }),
  ),
  apple: afloat(prop('red-apple', 72)),
  mango: afloat(prop('mango', 74)),
  peach: afloat(prop('peach', 72)),
  orange: afloat(prop('tangerine', 72)),
  banana: afloat(prop('banana', 76)),
  durian: afloat(durian(88), 46),
  turtle: creature('老乌龟', afloat(prop('turtle', 104), 54)),
  ring: afloat(
    stack(rod(ellipse(0, 0, 40), '#FFFFFF', 24), line(ellipse(0, 0, 40), '#E8455E', 24, { dash: '31 32' })),
    58,
  ),
  duck: stack(prop('egg', 50, { x: -78, y: 26 }), rubberDuck()),
  bill: cel(roundRect(-100, -33, 200, 66, 12), '#FFF6E3'),
  /** The market has become a bath for everybody, with fruit on all eyes. */
  feast: river(
    at(
      boat(
        '#E0584F',
        rests(
          {
            ...boatman,
            mood: 'laugh',
            wears: ['cucumbers'],
            armsDo: [{ to: [-70, 320] }, { to: [70, 320] }],
          },
          '#4FA9C4',
        ),
      ),
      306,
      540,
      { turn: 100, scale: 0.86 },
    ),
    at(
      boat(
        '#D99A57',
        rests(
          {
            ...boatman,
            sex: 'f',
            hair: 'bun',
            mood: 'wink',
            armsDo: [{ to: [-74, 310] }, { to: [96, 236] }],
            holds: [undefined, at(slice, 0, -16, { scale: 1.6 })],
          },
          '#E8705A',
        ),
      ),
      784,
      650,
      { turn: 8, flip: true, scale: 0.94 },
    ),
    at(
      boat(
        '#7FA35C',
        rests({ ...LOOKS.grandma, mood: 'sleep', armsDo: [{ to: [-44, 180] }, { to: [44, 180] }] }, '#B48AD0'),
        at(rubberDuck(), 4, 34, { scale: 0.62 }),
      ),
      222,
      1060,
      { turn: 5, scale: 0.94 },
    ),
    at(
      boat(
        '#C9785A',
        rests({ ...LOOKS.grandpa, mood: 'love', armsDo: [{ to: [-30, 200] }, { to: [80, 310] }] }, '#5CB88A'),
      ),
      800,
      1120,
      { turn: 4, scale: 0.94 },
    ),
  ),
  bather: creature(
    '方冬梅',
    at(
      tub(
        landlady('happy', { wears: ['towel', 'cucumbers'], armsDo: [{ to: [-120, 200] }, { to: [120, 200] }] }),
        true,
      ),
      0,
      0,
      { scale: 1.5 },
    ),
  ),
  /** Grandpa drinks with her. */
  straw: stack(
    rod('M0,0L-50,-6L-192,-92', '#FFFFFF', 10, { line: 3.5 }),
    line('M0,0L-50,-6L-192,-92', '#E8455E', 10, { dash: '9 13' }),
  ),
  paid: at(
    stack(cel(roundRect(-64, -38, 128, 76, 8), '#FFF6E3'), at(words('已付', 44, { colour: '#3F9A48' }), 0, 0)),
    0,
    0,
    { turn: -8 },
  ),
  /** All arrows point to it. */
  goal: stack(
    fill(ellipse(0, 0, 66), '#FFFFFF', { opacity: 0.35 }),
    line(ellipse(0, 0, 66), '#FFFFFF', 6, { dash: '14 12' }),
    [45, 135, 225, 315].map((turn) =>
      at(cel('M-9,-74h18v22h12L0,-30L-21,-52h12z', '#FFE08A', { line: 4 }), 0, 0, { turn }),
    ),
    at(words('收', 46, { colour: '#FFFFFF', line: 8 }), 0, 0),
  ),
  pen: prop('knot', 54),
  banner: poster(
    '#6FC4D2',
    'plain',
    [rod(ellipse(0, 0, 126, 66), '#F0BE58', 9), 150, 100],
    [at(tub(landlady('smug', { armsDo: [{ to: [-104, 180] }, { to: [104, 180] }] })), 0, 0, { scale: 0.72 }), 150, 122],
    [prop('red-apple', 56), 50, 96],
    [prop('banana', 58), 250, 100],
    [prop('peach', 50), 76, 152],
    [prop('tangerine', 50), 226, 152],
  ),
});

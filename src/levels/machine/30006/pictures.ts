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
  guest,
  LOOKS,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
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

/** A bathtub from above with somebody in it up to the foam; 190 × 320. */
const tub = (look: PersonOptions, feet = false): Drawing =>
  stack(
    fill(roundRect(-82, -142, 190, 320, 92), '#2F7F95', { opacity: 0.3 }),
    cel(roundRect(-95, -160, 190, 320, 92), '#FFFFFF', { shade: '#D5DCEC' }),
    line(roundRect(-86, -151, 172, 302, 84), '#F4C95D', 8),
    cel(roundRect(-74, -138, 148, 276, 72), '#9BDCEB', { line: 4, shift: [8, 8] }),
    clipTo(at(person({ shadow: false, ...look }), 0, 154, { scale: 0.78 }), roundRect(-200, -300, 400, 360, 60)),
    [-44, -4, 38, -24, 20].map((x, i) =>
      cel(ellipse(x, 66 + (i > 2 ? 30 : 0), 28, 23), '#FFFFFF', { line: 4, shade: '#CFE3F2' }),
    ),
    feet && [-30, 30].map((x) => cel(ellipse(x, 142, 19, 27), '#FFCFAE')),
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
/** The same boat upside down. */
const keelUp = (colour: string): Drawing =>
  stack(
    at(fill(HULL, '#2F7F95', { opacity: 0.3 }), 10, 14),
    cel(HULL, colour, {
      inside: stack(
        line('M0,-170V170', shade(colour, 0.35), 11),
        line('M-38,-120Q-52,20 -24,160M38,-120Q52,20 24,160', shade(colour, 0.2), 5),
      ),
    }),
  );
const boatman: PersonOptions = { as: 'farmer', wears: [], hair: 'crew', shadow: false };

/** What was owed, cut up. */
const salad = stack(
  cel(ellipse(0, 0, 58), '#FFFFFF', { shade: '#D5DCEC' }),
  cel(ellipse(0, 0, 46), '#7CCBEA', { line: 4 }),
  (
    [
      ['red-apple', -20, -18],
      ['mango', 16, -22],
      ['peach', 24, 10],
      ['tangerine', -4, 22],
      ['kiwi-fruit', -26, 10],
    ] as const
  ).map(([name, x, y]) => prop(name, 40, { x, y, line: 4 })),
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
  bg: river(at(pad(58), 212, 1230), at(pad(36), 292, 1284, { turn: 120 })),
  seller: guest('船老板', {
    ...boatman,
    mood: 'cry',
    armsDo: [{ to: [-110, 200] }, { to: [110, 200] }],
    legsDo: [{ to: [-50, 16] }, { to: [50, 16] }],
  }),
  wreck: keelUp('#B5633F'),
  stall: boat(
    '#D99A57',
    ...[-34, 6, 36].map((x, i) =>
      prop(['tomato', 'leafy-green', 'carrot'][i] ?? 'carrot', 54, { x: x * 0.8, y: -108 + (i % 2) * 40 }),
    ),
    at(person({ ...boatman, sex: 'f', hair: 'bun', mood: 'laugh' }), 0, 142, { scale: 0.5 }),
  ),
  fang: creature(
    '方冬梅',
    at(tub(landlady('smug', { armsDo: [{ to: [-104, 180] }, { to: [104, 180] }] })), 0, 0, { scale: 0.62 }),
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
  duck: afloat(rubberDuck(), 56),
  bill: cel(roundRect(-100, -33, 200, 66, 12), '#FFF6E3'),
  /** The market has become a bath for everybody, with fruit on all eyes. */
  feast: river(
    [
      [262, 630, 137, '#B5633F', { ...boatman, mood: 'happy' }],
      [738, 630, -137, '#D99A57', { ...boatman, sex: 'f', hair: 'bun', mood: 'laugh' }],
      [262, 1134, 43, '#7FA35C', { ...LOOKS.grandma, mood: 'happy' }],
      [738, 1134, -43, '#C9785A', { ...LOOKS.grandpa, mood: 'laugh' }],
    ].map(([x, y, turn, colour, look]) =>
      at(
        boat(
          String(colour),
          at(
            person({
              ...(look as PersonOptions),
              wears: ['cucumbers'],
              armsDo: [{ to: [-46, 116] }, { to: [46, 116] }],
              shadow: false,
            }),
            0,
            150,
            { scale: 0.7 },
          ),
          at(salad, 0, 56),
        ),
        Number(x),
        Number(y),
        { turn: Number(turn) },
      ),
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
      { scale: 1.12 },
    ),
  ),
  paid: at(
    stack(cel(roundRect(-64, -38, 128, 76, 8), '#FFF6E3'), at(words('已付', 44, { colour: '#3F9A48' }), 0, 0)),
    0,
    0,
    { turn: -8 },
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

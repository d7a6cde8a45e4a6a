/** The old town from the roof at six on a Saturday evening: roofs, lanes, and five people with something behind their backs. */
import {
  at,
  C,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  framed,
  headOf,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  ownScreen,
  type PersonOptions,
  type PoseName,
  path,
  person,
  pictures,
  pivot,
  poster,
  prop,
  roundRect,
  shade,
  small,
  sofa,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * The keys are the names by which the level's ways, its excuses and the scene call these five. A
 * name that is missing here is painted in C.red instead of failing.
 */
const COLOURS: Record<string, string> = {
  red: '#FF5C6A',
  yellow: '#FFCB3D',
  blue: '#4D6BFF',
  green: '#4CCB54',
  purple: '#B45CF0',
};
/**
 * The pictures start-, door- and walk- are made from these keys, so a new person brings three
 * pictures. The order counts too: it decides who stands at which door on Sunday and whose vase is
 * on whose mat.
 */
const WHO: Record<string, PersonOptions> = {
  red: LOOKS.xuKe,
  yellow: LOOKS.chengNuo,
  blue: LOOKS.rider,
  green: LOOKS.jiaHao,
  purple: LOOKS.boss,
};
/** Five ways of having nothing behind one's back. */
const SECRET: Record<string, readonly [Mood, PoseName]> = {
  red: ['doubt', 'hips'],
  yellow: ['scared', 'shrug'],
  blue: ['wink', 'point'],
  green: ['smug', 'hold'],
  purple: ['shy', 'stand'],
};
/**
 * Two open curves in one path, drawn twice before the body, which then covers their ends. With
 * edge 6 the ink is 8 + 9 = 17 wide under 8 of green, so 4.5 shows on either side. Lines grow with
 * the size, which is why the vase of size 3.9 takes an edge of 1.7: 3.9 × 1.7 is about 6.6, close
 * to the usual 6.
 */
const HANDLES = 'M16,-48C56,-58 62,-16 30,-16M32,-4C66,-10 66,32 28,26';
/** It has two handles, both on one side, and is proud of it. */
const uglyVase = (size = 1, edge = 6) =>
  at(
    stack(
      line(HANDLES, INK, 8 + edge * 1.5),
      line(HANDLES, '#B5D33D', 8),
      cel('M-16,-62h40l-6,26q34,30 10,76h-60q-26,-50 10,-74z', '#B5D33D', {
        line: edge,
        inside: stack(
          fill([ellipse(-10, 0, 9), ellipse(16, 14, 11), ellipse(-4, 26, 6)].join(''), '#E0508C'),
          line('M-30,-20q20,12 50,-4', '#7A4AC0', 6),
        ),
      }),
    ),
    0,
    0,
    { scale: size },
  );

/** Houses stand close: what is left between them are lanes. */
const WIDE = 1.3;
/** A house seen from the roof opposite: tiles above, lit windows below. */
const roof = (x: number, y: number, colour: string, ...on: Drawing[]) =>
  at(
    stack(
      fill(roundRect(-44, -30, 98, 88, 8), INK, { opacity: 0.22 }),
      cel(roundRect(-43, -10, 86, 55, 4), '#FFE9CC', {
        inside: stack(
          [-27, 27].map((dx) => fill(roundRect(dx - 10, 19, 20, 18, 3), '#FFC94A')),
          fill(roundRect(-8, 18, 16, 30, 4), shade(colour)),
        ),
      }),
      cel('M-36,-45H36L51,12H-51z', colour, {
        inside: stack(
          [-26, -8, 10].map((dy) => line(path`M-56,${dy}H56`, shade(colour), 4)),
          [-24, -8, 8, 24].map((dx) => line(path`M${dx},-45L${dx * 1.4},14`, shade(colour), 3)),
          line('M-38,-42H38', '#FFFFFF', 6, { opacity: 0.5 }),
        ),
      }),
      on,
    ),
    x,
    y,
    { scale: WIDE },
  );
/**
 * A green plot with the same WIDE as the houses. It is 94 × 1.3, about 122 wide, and the next plot
 * is 190 away, so some 68 are left for a lane whose ink is 62. A larger WIDE would push the plots
 * under the streets.
 */
const garden = (x: number, y: number, ...on: Drawing[]) =>
  at(stack(cel(roundRect(-47, -45, 94, 90, 12), '#9ACB6E'), on), x, y, { scale: WIDE });
/** A flat roof to sit on, and a shop under stripes. */
const terrace = (x: number, y: number, ...on: Drawing[]) =>
  at(
    stack(
      fill(roundRect(-40, -36, 98, 96, 8), INK, { opacity: 0.22 }),
      cel(roundRect(-49, -46, 98, 94, 6), '#B9A9D6'),
      cel(roundRect(-38, -35, 76, 70, 3), '#EFE6F6', { line: 3 }),
      on,
    ),
    x,
    y,
    { scale: WIDE },
  );
/**
 * The order of the layers makes the shop: shadow, front, fruit at -28, 0 and 28, and the striped
 * cloth last. The outer stripes follow the slanting sides of the cloth: the left one runs from -44
 * at the top to -54 at the bottom, just as the cloth does.
 */
const awning = (x: number, y: number, colour: string) =>
  at(
    stack(
      fill(roundRect(-42, -30, 98, 88, 8), INK, { opacity: 0.22 }),
      cel(roundRect(-46, 0, 92, 46, 4), '#C98F5A'),
      ['tangerine', 'red-apple', 'watermelon'].map((one, i) => prop(one, 27, { x: (i - 1) * 28, y: 30, line: 4 })),
      cel('M-44,-45H44L54,12H-54z', '#FFF6E3', {
        inside: fill('M-44,-45h18l-6,57h-22zM-9,-45h18l2,57h-22zM26,-45h18l10,57h-22z', colour),
      }),
    ),
    x,
    y,
    { scale: WIDE },
  );
/**
 * A treetop seen from above. The light patch has half the radius, 11 for the usual 22, but its
 * shift of 6 and 7 stays the same for any size.
 */
const crown = (x: number, y: number, r = 22) =>
  cel(ellipse(x, y, r), '#5BAF55', { inside: fill(ellipse(x - 6, y - 7, r * 0.5), '#86D078') });
/**
 * Drawn around its own middle, so that each roof can put it where it likes with at().
 */
const chimney = cel(roundRect(-9, -9, 18, 18, 3), '#8A5A4A', { line: 3 });
/**
 * Middles of the blocks, halfway between the streets in DOWN: -190 lies between -285 and -95.
 */
const X = [-190, 0, 190];
/**
 * Halfway between the streets in ACROSS, rounded: -360 and -175 give -267.5, written as -267. In
 * pictures y grows downwards, so these signs are the opposite of those in the level's ROWS.
 */
const Y = [-267, -82, 103, 288];
/**
 * Twelve blocks, row by row from the top, three in a row: number i stands in column i % 3 and row
 * floor(i / 3). DUSK finds its houses by these numbers, so a block that changes places must be
 * changed there as well.
 */
const blocks = [
  roof(X[0] ?? 0, Y[0] ?? 0, '#D9745A', at(chimney, 22, -24)),
  garden(X[1] ?? 0, Y[0] ?? 0, crown(-20, -12), crown(18, 14, 26)),
  roof(X[2] ?? 0, Y[0] ?? 0, '#7A8FC0', at(prop('satellite-antenna', 40), 18, -14)),
  roof(X[0] ?? 0, Y[1] ?? 0, '#8E6FB0', prop('cat', 44, { x: -12, y: -14 })),
  roof(X[1] ?? 0, Y[1] ?? 0, '#E0985A', at(chimney, 20, -22)),
  garden(X[2] ?? 0, Y[1] ?? 0, cel(ellipse(0, 2, 36, 28), '#7CCBEA'), prop('duck', 32, { x: 6, y: -4 })),
  garden(
    X[0] ?? 0,
    Y[2] ?? 0,
    line('M-38,-18H38M-38,16H38', '#FFFFFF', 3),
    prop('t-shirt', 34, { x: -16, y: -6 }),
    prop('jeans', 34, { x: 18, y: 28 }),
  ),
  roof(X[1] ?? 0, Y[2] ?? 0, '#5FA598', at(chimney, -22, 22)),
  awning(X[2] ?? 0, Y[2] ?? 0, '#E8667A'),
  terrace(
    X[0] ?? 0,
    Y[3] ?? 0,
    prop('potted-plant', 40, { x: -20, y: -12 }),
    at(sofa({ width: 170 }), 8, 28, { scale: 0.38 }),
  ),
  roof(X[1] ?? 0, Y[3] ?? 0, '#D9745A', at(chimney, -20, -20)),
  roof(X[2] ?? 0, Y[3] ?? 0, '#8A6A9A'),
];
/** At dusk the houses step back, and lamps are lit. */
const lit = (x: number, y: number) =>
  [-35, 35].map((dx) => cel(roundRect(x + dx - 13, y + 25, 26, 24, 3), '#FFE27A', { line: 3 }));
/**
 * A half transparent night over all the blocks, and over it the windows once more, or they would
 * be dimmed too. The numbers point to roofs in blocks, for gardens, shop and terrace have no such
 * windows. Number 7 is column 1, row 2, thus x 0 and y 103. The windows in lit repeat those of
 * roof by hand: 27 × 1.3 is about 35 and 20 × 1.3 is 26, so a new WIDE needs new numbers there.
 */
const DUSK = stack(
  fill('M-500,-875h1000v1750h-1000z', '#2F2A6E', { opacity: 0.5 }),
  [0, 2, 3, 4, 7, 10].map((i) => lit(X[i % 3] ?? 0, Y[Math.floor(i / 3)] ?? 0)),
);
/** The potter has put her bed beside the next one. */
const potterWith = (...more: Drawing[]) => stack(at(uglyVase(1.1), 36, -8), more);
/** Kerbs and a dashed line: one sees where there is a way. */
const ACROSS = [-360, -175, 10, 195, 380];
/**
 * The same as COLUMNS in the level, while ACROSS is ROWS with the sign turned. If a street moves
 * in one place only, the drawn lanes no longer lie under the ways that are played.
 */
const DOWN = [-285, -95, 95, 285];
/**
 * All nine streets are a single path, so that each stroke covers the whole net at once. The ends
 * run on past the outermost crossings: 336 against 285 sideways.
 */
const STREETS = [...ACROSS.map((y) => path`M-336,${y}H336`), ...DOWN.map((x) => path`M${x},-440V460`)].join('');
/**
 * First all the ink, then all the light paving: where streets cross, the paving covers the ink and
 * the crossing stays open. Street by street, kerbs would cut across it. 62 against 50 leaves a
 * kerb of 6 on each side. A dashed piece is three strokes of 22 with gaps of 18, 102 in all.
 * Around x 0 it goes from -40 to 62 and stops before the next street, whose ink begins at 95 - 31
 * = 64.
 */
const lanes = stack(
  line(STREETS, INK, 62),
  line(STREETS, '#F6E6CF', 50),
  line(
    [
      ...ACROSS.flatMap((y) => [-190, 0, 190].map((x) => path`M${x - 40},${y}h22m18,0h22m18,0h22`)),
      ...DOWN.flatMap((x) => [-267, -82, 103, 288].map((y) => path`M${x},${y - 40}v22m0,18v22m0,18v22`)),
    ].join(''),
    '#DCC3A6',
    5,
  ),
);
/**
 * A green strip on either side, starting at 345, just beyond the street ends at 336, and running
 * out past the picture's border at 500. The sixteen trees go down in steps of 110 from -840 to
 * 810, and i % 3 sets them at 372, 410 or 448, so they do not stand in one line.
 */
const edge = [-1, 1].map((side) =>
  stack(
    fill(path`M${side * 345},-875h${side * 200}v1750h${-side * 200}z`, '#9ACB6E'),
    Array.from({ length: 16 }, (_, i) => crown(side * (372 + (i % 3) * 38), -840 + i * 110, 26)),
  ),
);

/**
 * Taken by the number of the door, not by the name: if the order in WHO changes, the faces stay
 * where they are and other people wear them.
 */
const FACES = ['scared', 'shy', 'shock', 'smug', 'doubt'] as const;
/**
 * In the order of WHO, which is also the order of the doors; doorOf counts on that when it looks
 * for the giver.
 */
const names = Object.keys(WHO);
/** On Sunday: whoever lives here looks out, and on the mat stands a vase with the best wishes of somebody else. */
const doorOf = (name: string, i: number): Drawing => {
  // For the open door and for the mat before it.
  const colour = COLOURS[name] ?? C.red;
  // Two further on, and round again at the end: red (0) has a vase from blue (2), green (3) from
  // red, since 5 % 5 is 0. With five people everybody gives once, and nobody to himself.
  const giver = names[(i + 2) % names.length] ?? 'red';
  // From back to front: the dark doorway, the head cut off at its edges, the open door over the
  // head, then mat, vase and the giver's face on a round badge. The doors stand 142 apart, from
  // 212 to 780. A sixth would come to 922, and its mat to 1006, past the screen's width of 1000.
  return at(
    stack(
      cel(roundRect(-66, -330, 132, 334, 8), '#FFF6E3'),
      cel(roundRect(-52, -316, 104, 320, 4), '#4A3A5E'),
      clipTo(
        at(centred(headOf({ ...WHO[name], mood: FACES[i] ?? 'scared', look: i < 2 ? 1 : -1 })), 16, -218, {
          scale: 0.86,
        }),
        'M-52,-316h104v320h-104z',
      ),
      cel('M-52,-316L-24,-298V14L-52,4z', colour, { inside: fill(ellipse(-32, -130, 5), '#FFF0A8') }),
      cel('M-70,8H70L84,40H-84z', colour),
      at(uglyVase(1.42), 0, -62),
      cel(ellipse(0, -44, 36), COLOURS[giver] ?? C.red, { line: 5 }),
      at(centred(headOf({ ...WHO[giver], mood: 'happy' })), 0, -44, { scale: 0.38 }),
    ),
    212 + i * 142,
    856,
  );
};

/**
 * The keys are the picture names the scene asks for. In bg the origin is the middle of the 1000 by
 * 1750 frame, and the order of layers matters: dusk lies over the blocks but under the lanes,
 * which therefore stay bright. The tiles behind are 50 rows, 35 apart, with arcs every 54; each
 * second row is shifted by 27, half a step, so that the arcs alternate.
 */
export default pictures('f30011', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', '#D8CBDD'),
      Array.from({ length: 50 }, (_, r) =>
        line(
          Array.from({ length: 13 }, (_, k) => path`M${-336 + k * 54 + (r % 2) * 27},${-860 + r * 35}q13,-9 26,0`).join(
            '',
          ),
          '#C4B4CC',
          4,
        ),
      ),
      edge,
      [-1, 1].map((side) =>
        stack(
          [-190, 0, 190].map((x, i) =>
            roof(x, side * (side < 0 ? 452 : 474), ['#8E6FB0', '#D9745A', '#5FA598'][i] ?? C.red),
          ),
        ),
      ),
      blocks,
      DUSK,
      lanes,
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  /** She looks out for somebody who loves her work; the street before her is lit. */
  awake: potterWith(at(centred(headOf({ ...LOOKS.zhongLi, mood: 'love', look: -1 })), -34, 10, { scale: 0.72 })),
  asleep: potterWith(
    at(centred(headOf({ ...LOOKS.zhongLi, mood: 'sleep' })), -22, 12, { scale: 0.72, turn: 24 }),
    at(words('Z z', 34, { colour: '#FFFFFF', ink: INK, line: 5 }), -42, -56),
  ),
  /** Supper is late. */
  hungry: potterWith(
    at(centred(headOf({ ...LOOKS.zhongLi, mood: 'sad', look: -1 })), -34, 10, { scale: 0.72 }),
    at(
      stack(
        cel(ellipse(0, 0, 60, 46), '#FFFFFF', { line: 5 }),
        cel(ellipse(-40, 50, 10), '#FFFFFF', { line: 4 }),
        prop('steaming-bowl', 76),
      ),
      4,
      -96,
    ),
  ),
  fed: potterWith(
    at(centred(headOf({ ...LOOKS.zhongLi, mood: 'laugh', look: 1 })), -34, 6, { scale: 0.72 }),
    prop('steaming-bowl', 78, { x: -6, y: 42 }),
  ),
  behind: stack(fill('M-84,-46H84L62,34H-62z', '#FFE14D', { opacity: 0.85 })),
  gaze: stack(fill('M-62,-46H62L84,30H-84z', '#FFE14D', { opacity: 0.85 }), at(prop('eyes', 50), 0, 0)),
  /** Somebody has tried. */
  letterBox: stack(
    at(uglyVase(0.6), 4, -48, { turn: 18 }),
    prop('green-letter-box', 92, { y: 4 }),
    // Nobody gets past.
    prop('construction', 108, { y: 44 }),
  ),
  fountain: stack(
    cel(ellipse(0, 0, 56, 52), '#C9C2DC'),
    cel(ellipse(0, -2, 43, 39), '#7CCBEA', { line: 3 }),
    cel(ellipse(0, -8, 15, 13), '#C9C2DC', { line: 3 }),
    [-1, 1].map((side) => line(path`M0,-14q${side * 16},-34 ${side * 28},6`, '#FFFFFF', 5)),
  ),
  ...Object.fromEntries(
    Object.entries(WHO).flatMap(([name, look]) => {
      // The mood is for both the small figure and the large head drawn over it. The pose moves one
      // arm only; the other goes to a fixed spot, towards the vase. Those who walk do not use
      // this: they are all scared and running.
      const [mood, does] = SECRET[name] ?? ['smug', 'hips'];
      // Three pairs of name and drawing for each person. flatMap takes away just the outer list,
      // so the pairs stay whole for Object.fromEntries, fifteen in all. The frames of start- and
      // door- begin at minus half their size, -90 for a width of 180, which puts the origin in the
      // middle and so on the crossing.
      return [
        [
          `start-${name}`,
          framed(
            at(
              stack(
                fill(ellipse(0, 74, 52, 18), COLOURS[name] ?? C.red),
                line(ellipse(0, 74, 52, 18), '#FFFFFF', 5),
                at(uglyVase(1.3), 24, 0, { turn: 8 }),
                // His one passes for soup.
                name === 'blue' ? at(vapour(64, 3), 34, -58) : undefined,
                at(person({ ...look, mood, look: -1, armsDo: [does, { to: [62, 158] }], shadow: false }), -10, 82, {
                  scale: 0.4,
                }),
                // Seen from so high, a face has to be larger than life.
                at(centred(headOf({ ...look, mood, look: -1 })), -12, -40, { scale: 0.68 }),
              ),
              0,
              12,
              { scale: 0.84 },
            ),
            -90,
            -95,
            180,
            190,
          ),
        ],
        [
          `door-${name}`,
          framed(
            at(
              stack(
                fill(roundRect(-36, -58, 92, 120, 6), INK, { opacity: 0.2 }),
                cel(roundRect(-46, -68, 92, 120, 8), '#FFF6E3'),
                cel(roundRect(-34, -56, 68, 108, 4), COLOURS[name] ?? C.red, {
                  line: 4,
                  inside: stack(
                    fill(roundRect(-23, -46, 46, 36, 4), '#FFFFFF', { opacity: 0.45 }),
                    fill(roundRect(-23, 4, 46, 36, 4), '#FFFFFF', { opacity: 0.3 }),
                    fill(ellipse(23, 0, 5), '#FFF0A8'),
                  ),
                }),
                cel('M-44,48H44L56,68H-56z', shade(COLOURS[name] ?? C.red), { line: 4 }),
              ),
              0,
              0,
              { scale: 0.8 },
            ),
            -65,
            -75,
            130,
            150,
          ),
        ],
        [
          `walk-${name}`,
          pivot(
            small(person({ ...look, mood: 'scared', pose: 'run', holds: [uglyVase(1.1)], shadow: false }), 0.34),
            0,
            -54,
          ),
        ],
      ];
    }),
  ),
  sunday: ownScreen(
    fill('M0,0h1000v1750h-1000z', '#FFE2C4'),
    Array.from({ length: 18 }, (_, i) => line(path`M0,${410 + i * 36}H1000`, '#F5CDA4', 4)),
    cel('M-20,330H1020V440H-20z', '#7A6FA8', {
      inside: stack(Array.from({ length: 26 }, (_, i) => line(path`M${i * 40},330V440`, '#5F5590', 6))),
    }),
    fill('M0,866h1000v900h-1000z', '#CDBFE0'),
    line('M0,866H1000', INK, 6),
    Object.keys(WHO).map((name, i) => doorOf(name, i)),
  ),
  /** Moved to tears, and the next one is ready. */
  potter: live('zhongLi', {
    mood: 'happy',
    face: { signs: ['tears', 'blush'] },
    look: 1,
    armsDo: [{ to: [96, 170] }, { to: [132, 236] }],
  }),
  sixth: stack(
    cel(roundRect(-190, -40, 380, 26, 8), '#C98A4B'),
    [-130, 130].map((x) => stack(cel(ellipse(x, -8, 26), '#4A4763'), cel(ellipse(x, -8, 9), '#FFCB3D', { line: 4 }))),
    at(uglyVase(3.9, 1.7), -10, -194),
    prop('ribbon', 190, { x: 4, y: -338 }),
  ),
  stars: prop('dizzy', 40),
  bomb: prop('collision', 110),
  banner: poster(
    '#D8CBDD',
    'rays',
    [uglyVase(1.25), 151, 96],
    [centred(headOf({ ...LOOKS.chengNuo, mood: 'scared', look: 1 })), 44, 116, { scale: 0.8 }],
    [centred(headOf({ ...LOOKS.jiaHao, mood: 'shock', look: -1 })), 262, 116, { scale: 0.8 }],
  ),
});

/** A windy hill in March: on every cloud somebody waits for one of the kites. Highest of all flies what hung on the line. */
import {
  at,
  bust,
  C,
  card,
  cel,
  centred,
  certificate,
  clothesLine,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  priceTag,
  prop,
  rod,
  roundRect,
  SKINS,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

/** Long, knitted, ribbed at the ankles, and two pegs at the waist: the wind stands in both legs. */
const WOOL = '#C9485E';
/**
 * Shared by the waistband and both ankle cuffs, so that they look knitted from one yarn.
 */
const RIBS = '#FFE3DC';
/**
 * Layers go from back to front: legs, waistband, cuffs, patch, pegs. The pegs reach from y -80 to
 * -56 and the band starts at -64, so they overlap by 8 and seem to grip it. The same drawing
 * serves as kite 24, in grandpa's hand, on the closing picture and on the banner, each with its
 * own scale; a change of outline here shows in all of them.
 */
const johns = stack(
  cel('M-32,-62H32Q36,-20 54,8T84,46L66,62Q22,26 2,-18Q-16,24 -50,66L-68,50Q-42,14 -40,-16T-32,-62z', WOOL, {
    inside: line('M-18,-44Q-24,0 -50,44M20,-44Q24,-6 60,42', '#E88A98', 5),
  }),
  cel('M-36,-64H36V-46H-36z', RIBS, {
    line: 4,
    inside: line('M-24,-66V-44M-12,-66V-44M0,-66V-44M12,-66V-44M24,-66V-44', '#E0AFA8', 3),
  }),
  cel('M-68,50L-50,66L-66,86L-86,70z', RIBS, { line: 4, inside: line('M-58,54L-80,80M-52,62L-72,86', '#E0AFA8', 3) }),
  cel('M84,46L66,62L80,84L100,66z', RIBS, { line: 4, inside: line('M76,50L94,76M70,58L86,82', '#E0AFA8', 3) }),
  cel(roundRect(26, 8, 20, 18, 3), C.yellow, { line: 3 }),
  [-22, 22].map((x) => cel(roundRect(x - 5, -80, 10, 24, 3), C.blue, { line: 3.5 })),
);
/**
 * The eagle is only rented, and its label says to bring it back by six. The same words hang on
 * jiaHao's tag and on the wrecked eagle, so change them together.
 */
const tagged = stack(prop('eagle', 104), at(priceTag('六点还'), 40, 34, { scale: 0.5 }));
/** The kites, and who or what waits for each of them up there. */
const KITES: Readonly<Record<number, readonly [kite: Drawing, waiting: Drawing]>> = {
  1: [prop('dragon', 100), prop('fire-extinguisher', 80)],
  3: [tagged, prop('baby-chick', 80)],
  4: [prop('tropical-fish', 100), prop('cat', 80)],
  7: [prop('mantelpiece-clock', 100), prop('rooster', 80)],
  9: [prop('umbrella', 100), prop('cloud-with-rain', 80)],
  18: [prop('red-paper-lantern', 100), prop('candle', 80)],
  19: [prop('turtle', 100), prop('rabbit', 80)],
  21: [
    certificate('好'),
    at(
      bust({ sex: 'f', hair: 'bun', outfit: 'apron', colour: C.pink, mood: 'doubt', pose: 'hips', shadow: false }, 60),
      0,
      44,
      { scale: 0.42 },
    ),
  ],
  22: [prop('snowflake', 100), prop('snowman', 80)],
  23: [dyed(prop('fish', 96), '#C9B27A'), prop('salt', 80)],
  24: [
    johns,
    stack(
      at(
        bust({ hair: 'short', skin: '#A9DCF5', outfit: 'vest', mood: 'scared', pose: 'crossed', shadow: false }, 60),
        0,
        44,
        { scale: 0.46 },
      ),
    ),
  ],
};
/** Paper on two sticks; what was pegged to a line or baked flies without. */
const PAPERS = ['#FFE07A', '#FFC1D0', '#C9B8FF', '#FFD0A0', '#BFF0D8'];
/**
 * These are ids, not positions: 9 is the umbrella and 24 the long johns. For them kite() leaves
 * out the paper sail and flying() the tail.
 */
const BARE = [9, 24];
/**
 * The colour follows from the id modulo five, so 7 and 22 both get the third paper. For whole ids
 * from 0 up the remainder is always a valid index; the yellow only satisfies the type.
 */
const sail = (i: number) =>
  cel('M0,-78L66,-6L0,74L-66,-6z', PAPERS[i % PAPERS.length] ?? C.yellow, {
    line: 5,
    inside: line('M0,-78V74M-66,-6H66', '#B98A5A', 4),
  });
/**
 * The thing shrinks to 0.86 so that paper shows around it: a size of 100 becomes 86 on a sail that
 * is 132 wide and 152 high. Bare things keep their full size.
 */
const kite = (thing: Drawing, i: number) =>
  BARE.includes(i) ? thing : stack(sail(i), at(thing, 0, 0, { scale: 0.86 }));
/** Somebody sits on every cloud. */
const cloud = (waiting: Drawing, i: number): Drawing =>
  framed(
    stack(
      fill(
        [
          [-46, 30, 40, 22],
          [4, 20, 46, 30],
          [46, 32, 38, 20],
          [0, 42, 64, 18],
        ]
          .map(([x = 0, y = 0, rx = 0, ry = 0]) => ellipse(i % 2 ? x : -x, y, rx, ry))
          .join(''),
        '#FFFFFF',
      ),
      at(waiting, 0, -8),
      fill(ellipse(-22, 42, 34, 12) + ellipse(24, 44, 34, 11), '#FFFFFF'),
    ),
    -100,
    -100,
    200,
    200,
  );
/** Up there it has its line again, and company. */
const flying = (thing: Drawing, waiting: Drawing, i: number): Drawing => {
  // Odd ids swing their tail to the right and even ones to the left. With 26 the tail ends near x
  // 9, and the bow sits at x 10, right on it.
  const way = i % 2 ? 26 : -26;
  // The tail comes first, so the sail, which reaches down to y 74, covers its start at y 60. A
  // bare thing puts `false` in the stack instead of a tail. Whoever waited comes last, small and
  // in front at the lower right. The frame runs from -90 to 90 and from -310 to 310, which keeps
  // the origin in its exact middle, and it is the same for every id.
  return framed(
    stack(
      // A short tail with a bow, so that it hangs in nobody's face.
      !BARE.includes(i) && [
        line(path`M0,60Q${way / 2},84 ${way / 3},116`, INK, 5),
        cel(path`M${way / 2.6},98l-16,-9v18zM${way / 2.6},98l16,-9v18z`, '#E8455E', { line: 3.5 }),
      ],
      kite(thing, i),
      at(waiting, 44, 44, { scale: 0.58 }),
    ),
    -90,
    -310,
    180,
    620,
  );
};
/** Come down: a corner is gone, a stick is broken, and the line hangs to the ground. */
const wreck = (thing: Drawing, colour: string) =>
  stack(
    line('M0,60C40,120 -50,150 10,210S70,240 40,262', '#D8453E', 6),
    rod('M-64,-70L-4,0L58,-92', '#C99A62', 8),
    cel('M-96,-8L-30,-66L-14,-40L6,-62L22,-34L96,-8L40,50L22,38L0,92L-26,60L-40,66z', colour, { line: 6 }),
    thing,
  );

/** Twice as wide as the screen; the two halves of the picture are cut from it. */
const HILL = 'M-40,1010C160,1000 330,930 560,940S900,1040 1080,1010S1480,900 1680,930S1960,1000 2060,1000';
/**
 * Drawn from far to near: sky, clouds, distant hills, the near hill, then trees and washing. The
 * near hill runs from -40 to 2060, so the outline at its ends stays outside the picture. Since the
 * halves are cut at x 1000, nothing with a clear shape should stand there; the trees at 330 and
 * 1660 fall one into each half. The two loose pegs at 746 and 792 mark the empty place between the
 * striped cloth, which ends at 728, and the socks around 838.
 */
const land = stack(
  fill('M0,0H2000V1750H0z', '#9ADCF9'),
  [240, 760, 1190, 1720].map((x, i) =>
    fill([ellipse(x, 520 + (i % 2) * 250, 76, 20), ellipse(x + 30, 504 + (i % 2) * 250, 40, 22)].join(''), '#FFFFFF', {
      opacity: 0.5,
    }),
  ),
  fill('M0,990C300,930 500,960 760,930S1300,960 1500,930S1900,960 2000,940V1400H0z', '#A9DD9C'),
  cel(`${HILL}V1800H-40z`, '#7CCB6A', { line: 6 }),
  at(tree({ size: 0.9, colour: '#5DB65A' }), 1660, 1000),
  at(tree({ size: 0.7, colour: '#6CC95A' }), 330, 1010),
  // Three pegs, and nothing on the middle one.
  at(clothesLine(250, 170), 770, 1070),
  at(cel('M-26,0H26V72H-26z', '#FFFFFF', { inside: line('M-30,20H30M-30,44H30', C.blue, 5) }), 702, 906),
  prop('socks', 58, { x: 838, y: 934 }),
  [746, 792].map((x) => cel(roundRect(x - 4, 902, 8, 22, 3), C.yellow, { line: 3 })),
);
/**
 * Positions are in the coordinates of `land`, so they can be read straight off the hill. The
 * export subtracts 1000 and 875, which turns the first one, 180 and 1060, into -820 and 185. No
 * one stands between 560 and 1290, because grandpa, jiaHao and the pile take the middle.
 */
const FLIERS: readonly (readonly [x: number, y: number, scale: number, look: PersonOptions])[] = [
  [180, 1060, 0.42, { sex: 'f', hair: 'twin', age: 'child', outfit: 'kid', back: true, pose: 'up' }],
  [300, 1090, 0.44, { age: 'old', hair: 'bald', outfit: 'coat', back: true, armsDo: ['hips', 'up'] }],
  [460, 1030, 0.4, { sex: 'f', hair: 'bun', outfit: 'winter', colour: C.pink, back: true, pose: 'up' }],
  [560, 1096, 0.42, { hair: 'curly', outfit: 'hoodie', colour: C.teal, back: true, armsDo: ['up', 'hips'] }],
  [1290, 1080, 0.42, { age: 'child', hair: 'spiky', outfit: 'kid', back: true, pose: 'up' }],
  [1400, 1050, 0.42, { sex: 'f', hair: 'bob', outfit: 'coat', colour: C.yellow, back: true, armsDo: ['up', 'hips'] }],
  [1530, 1090, 0.44, { hair: 'crew', outfit: 'winter', colour: C.purple, back: true, pose: 'up' }],
  [1790, 1060, 0.42, { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', back: true, armsDo: ['up', 'hips'] }],
];

/** What keeps his legs warm is up there. */
const KNEES = SKINS.light;
/**
 * The base for the man with the tangle, the live actor and the winner. The coat, its colour and
 * the bare legs come after the spread because they must override what LOOKS.grandpa brings.
 */
const grandpa: PersonOptions = { ...LOOKS.grandpa, outfit: 'coat', colour: '#5C7A5A', legs: KNEES };
/** All lines in one knot, and in it what he had on this morning. */
const TANGLE = [C.red, C.yellow, '#FFFFFF', C.purple, C.green];
/**
 * Five loops lie on top of each other in the order of TANGLE, so the green one ends up uppermost.
 */
const tangle = stack(
  TANGLE.flatMap((colour, i) => {
    // One curve, shifted a little further for each colour. It starts at -70,-40 for i = 0 and at
    // -14,-4 for i = 4, while its end moves from 66,-30 to 18,-2. The loops thus draw closer
    // together without ever coinciding, and the knot looks the same every time because nothing is
    // random.
    const way = path`M${-70 + i * 14},${-40 + i * 9}C${60 - i * 30},${-130 + i * 16} ${90 - i * 9},${40 - i * 20} ${-20 + i * 16},${30 - i * 6}S${-90 + i * 20},${-60 - i * 8} ${66 - i * 12},${-30 + i * 7}`;
    return [rod(way, colour, 7, { line: 3 })];
  }),
);
/** From the knot up to the clouds; one goes highest. */
const LINES = [
  'M-150,-236C-290,-300 -300,-480 -262,-662',
  'M-150,-236C-200,-290 -206,-380 -194,-482',
  'M-150,-236C-60,-330 50,-400 58,-488',
  'M-150,-236C150,-330 250,-480 252,-658',
];
/**
 * The four lines take their colours from TANGLE by index, so green, the fifth, stays in the knot
 * and the red fallback is not reached. They are drawn before the man, whose hand and knot then
 * cover the point -150,-236 where they all start. That point is fixed: move him, his scale or the
 * pose of his arm, and the lines have to follow. The frame begins at -820 to leave room above
 * their upper ends near -662.
 */
const knotted = framed(
  stack(
    LINES.map((way, i) => line(way, TANGLE[i] ?? C.red, 5)),
    at(
      person({
        ...grandpa,
        mood: 'laugh',
        look: 1,
        armsDo: ['give', 'up'],
        holds: [at(tangle, -6, 0, { scale: 1.1 }), at(johns, 4, 60, { scale: 1.25 })],
      }),
      0,
      -14,
      { scale: 1.06 },
    ),
  ),
  -400,
  -820,
  800,
  1440,
);

/**
 * The label is stacked after the wreck so that it lies on the torn paper and can still be read.
 * The loser hugs this drawing.
 */
const eagle = stack(wreck(prop('eagle', 130), '#FFE07A'), at(priceTag('六点还'), 74, 44, { scale: 0.7 }));
/** They have only paper to put round themselves. */
const FALLEN: readonly (readonly [x: number, y: number, look: PersonOptions, kite: Drawing])[] = [
  [
    190,
    1084,
    { sex: 'f', hair: 'bob', outfit: 'dress', colour: C.yellow, mood: 'scared', look: 1, tilt: 8 },
    wreck(prop('red-paper-lantern', 110), '#C9B8FF'),
  ],
  [
    404,
    1104,
    { hair: 'crew', outfit: 'vest', colour: C.purple, mood: 'cry', look: 1, tilt: -7 },
    wreck(prop('tropical-fish', 110), '#FFC1D0'),
  ],
];
/**
 * Two arcs on each side, mirrored about x 0 and all centred at y -190. The outer ones are taller,
 * 76 against 52, so the trembling seems to spread outwards.
 */
const shivers = line(
  'M-84,-216q-16,26 0,52M-106,-228q-24,38 0,76M84,-216q16,26 0,52M106,-228q24,38 0,76',
  '#FFFFFF',
  8,
);

/**
 * The closing picture holds only what stands still; scene.ts puts the loser and the winner on top.
 * The shivers at 292,1320 with scale 0.86 repeat the loser's spot and scale there, so move both
 * together. The white line ties both ankles at 470,900 and drops from there towards the winner. It
 * comes before the johns, which therefore cover its upper ends.
 */
const champion = ownScreen(
  '#8FD6F7',
  fill([ellipse(250, 640, 90, 24), ellipse(290, 622, 46, 26), ellipse(800, 560, 80, 20)].join(''), '#FFFFFF', {
    opacity: 0.7,
  }),
  cel('M-40,1040C200,980 420,960 640,990S900,1050 1080,1020V1800H-40z', '#7CCB6A', { line: 6 }),
  FALLEN.map(([x, y, look, kite]) =>
    at(stack(person({ ...look, pose: 'hug', hugs: framed(kite, -140, -300, 280, 560) }), shivers), x, y + 60, {
      scale: 0.72,
    }),
  ),
  at(shivers, 292, 1320, { scale: 0.86 }),
  // One line goes all the way up.
  line('M340,790Q420,850 470,900Q620,830 676,732M470,900Q500,950 506,1016', '#FFFFFF', 6),
  at(johns, 470, 610, { scale: 2.3, turn: -8 }),
);

/**
 * Each entry of KITES gives three pictures: for 24 they are `24`, `24place` and `24new`.
 * Object.entries hands out the ids as strings, and Number(id) is needed because BARE.includes
 * compares strictly: with '24' the johns would get a sail and a tail. `bg2` is the same land moved
 * 1000 to the left, so the halves join without a seam. `pile` and `pileOpen` share one drawing, so
 * the pile looks the same in both states.
 */
export default pictures('f22957', {
  bg: ownScreen(land),
  bg2: ownScreen(at(land, -1000, 0)),
  fliers: stack(FLIERS.map(([x, y, scale, look]) => at(person(look), x - 1000, y - 875, { scale }))),
  ...Object.fromEntries(
    Object.entries(KITES).flatMap(([id, [thing, waiting]]) => [
      [id, centred(thing)],
      [`${id}place`, cloud(waiting, Number(id))],
      [`${id}new`, flying(centred(thing), waiting, Number(id))],
    ]),
  ),
  grandpa: live('grandpa', { ...grandpa, pose: 'up', mood: 'laugh' }),
  jiaHao: live('jiaHao', {
    pose: 'hips',
    mood: 'smug',
    armsDo: ['hips', 'give'],
    holds: [undefined, at(priceTag('六点还'), 0, 20, { scale: 0.8 })],
  }),
  champion,
  winner: guest('程爷爷二', {
    ...grandpa,
    mood: 'laugh',
    armsDo: ['up', 'give'],
    holds: [
      undefined,
      stack(
        prop('trophy', 190, { y: -40 }),
        at(words('最佳', 30, { colour: '#7A4632' }), 0, -78),
        at(words('保暖', 30, { colour: '#7A4632' }), 0, -48),
      ),
    ],
  }),
  loser: guest('贾豪二', {
    ...LOOKS.jiaHao,
    mood: 'scared',
    pose: 'hug',
    hugs: framed(eagle, -140, -300, 280, 560),
    look: 1,
  }),
  hawk: stack(prop('eagle', 84)),
  pile: knotted,
  pileOpen: knotted,
  banner: card.plain(
    card.ground('plain', '#7FD3FF'),
    [line('M112,132Q150,160 168,200Q200,150 224,118', '#FFFFFF', 5), 0, 0],
    [johns, 160, 82, { scale: 0.92, turn: -8 }],
    [prop('dragon', 82), 46, 132, { turn: 150 }],
    [prop('eagle', 74), 262, 140, { turn: 130 }],
  ),
});

/** A lion in thirteen pieces over two men who were not asked. */
import {
  at,
  box,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  feet,
  fill,
  halfHidden,
  INK,
  lantern,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  plaque,
  prop,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

const GOLD = '#FFC53D';
/** The head is drawn small. */
const BIG = 1.4;
/**
 * Sets circles of radius 21 at equal angles round an ellipse. With fluff(98, 92, 20) the first
 * lies at (98, 0) and the sixth, a quarter turn on, at (0, 92), since y runs down here.
 */
const fluff = (rx: number, ry: number, count: number) =>
  Array.from({ length: count }, (_, i) => {
    const a = (i / count) * 2 * Math.PI;
    return cel(ellipse(Math.cos(a) * rx, Math.sin(a) * ry, 21), '#FFF8EC', { line: 4 });
  });
/**
 * The fluff comes first, so that the red face covers its inner side. The dark rounds at x -48 and
 * 48, y -32, have radius 29 and vanish under eyes of radius 32; if they move, the eyes in the
 * banner and in scene.ts must move too.
 */
const head_ = stack(
  fluff(98, 92, 20),
  cel('M-104,-30C-110,-92 -52,-106 0,-106C52,-106 110,-92 104,-30C112,40 70,92 0,92C-70,92 -112,40 -104,-30z', C.red, {
    inside: stack(
      line('M-100,20q24,-20 20,10q-12,16 -22,2M100,20q-24,-20 -20,10q12,16 22,2', GOLD, 7),
      line('M-92,-62Q-50,-92 -14,-62M92,-62Q50,-92 14,-62', '#FFF8EC', 15),
    ),
  }),
  cel('M-62,34Q0,12 62,34Q56,80 0,84Q-56,80 -62,34z', '#5A1F3A', { line: 4 }),
  fill('M-40,32l10,18l10,-20zM40,32l-10,18l-10,-20z', '#FFFFFF'),
  cel(ellipse(0, 14, 26, 17), GOLD),
  cel(ellipse(0, -82, 15), '#BFEBFF'),
  fill(ellipse(-48, -32, 29) + ellipse(48, -32, 29), '#7A1F38'),
);
/**
 * The pupil shifts by 12 towards the side given, and its glint keeps 5 to the left of it: eye(-1)
 * has them at x -12 and -17.
 */
const eye = (look: number) =>
  stack(
    cel(ellipse(0, 0, 32), '#FFFFFF'),
    fill(ellipse(look * 12, 3, 16), INK),
    fill(ellipse(look * 12 - 5, -3, 5), '#FFFFFF'),
    line('M-34,-10Q0,-46 34,-10', GOLD, 10),
    line('M-30,-26l-8,-10M0,-38v-12M30,-26l8,-10', INK, 5),
  );
const ear = cel('M18,42C-22,40 -62,4 -56,-46C-14,-44 30,-20 34,20z', C.red, {
  inside: fill('M8,30C-18,24 -40,0 -40,-28C-14,-24 10,-6 18,18z', GOLD),
});
const mop = stack(
  line('M0,-250L0,-40', INK, 15),
  line('M0,-250L0,-40', '#C98A54', 7),
  cel('M-16,-52H16L44,-6Q30,6 22,-6Q12,10 0,-4Q-12,10 -22,-6Q-30,6 -44,-6z', '#FFF8EC'),
);
/** The boss has worn it since the company was founded. */
const tongue = stack(
  cel('M-11,-26L-25,30L0,52L25,30L11,-26z', '#FF6F9C', {
    inside: line('M-30,2L30,-22M-34,26L34,-4M-30,50L34,16', '#FFD3E1', 6),
  }),
  cel('M-15,-46H15L10,-24H-10z', '#FF6F9C'),
);
/**
 * The upper edge sags from -22 at the corners to -7 in the middle. Hung 104 below the middle of
 * the head, it therefore follows the chin, which ends at 92.
 */
const beard = cel(
  'M-78,-22Q0,8 78,-22Q76,24 54,30Q42,12 30,36Q12,18 0,42Q-12,18 -30,36Q-42,12 -54,30Q-76,24 -78,-22z',
  '#FFF8EC',
);
/**
 * Ten arcs to a row, joined into one path. Odd rows are shifted by 23, half of the step of 46, so
 * that the arcs interlock: arc 0 is at (-200, -74), arc 10 at (-177, -38).
 */
const scales = (rows: number) =>
  Array.from({ length: rows * 10 }, (_, i) => {
    const [x, y] = [-200 + (i % 10) * 46 + (Math.floor(i / 10) % 2) * 23, -74 + Math.floor(i / 10) * 36];
    return path`M${x - 20},${y}q20,32 40,0`;
  }).join('');
/**
 * The first six tufts stand level at -98; the last three sink to -95, -86 and -71, because the
 * back slopes down at that end.
 */
const back = stack(
  Array.from({ length: 9 }, (_, i) =>
    cel(ellipse(-150 + i * 36, -98 + Math.max(0, i - 5) ** 2 * 3, 24), '#FFF8EC', { line: 4 }),
  ),
  cel('M-212,-70Q-120,-104 10,-100C130,-98 206,-50 208,84H-212z', C.orange, {
    inside: line(scales(5), GOLD, 7),
  }),
);
/**
 * Teeth are 26 wide and counted by rounding: a width of 130 takes exactly 5, while 350 takes 13
 * and leaves 12 bare at the right. They start 4 above the lower edge and are drawn first, so the
 * cloth hides the join.
 */
const fringe = (width: number, height: number, colour: string) =>
  stack(
    Array.from({ length: Math.round(width / 26) }, (_, i) =>
      cel(path`M${-width / 2 + i * 26},${height - 4}h26l-13,30z`, GOLD, { line: 4 }),
    ),
    cel(path`M${-width / 2},0h${width}v${height}h${-width}z`, colour, {
      inside: line(path`M${-width / 2},${height - 14}h${width}`, GOLD, 7),
    }),
  );
const bow = stack(
  cel('M-8,0C-50,-38 -62,6 -8,0zM8,0C50,-38 62,6 8,0z', GOLD, { line: 4 }),
  cel(ellipse(0, -2, 10), GOLD, { line: 4 }),
);
const lamp = lantern({ size: 92, label: '福' });
/**
 * scene.ts multiplies its head offsets by the same 1.4; if only one of the two changes, the eyes
 * and the beard no longer meet the face.
 */
const big = (drawing: Drawing, flip = false) => at(drawing, 0, 0, { scale: BIG, flip });
/**
 * The fringe is as high as the skin, 130, and lies behind it, so only its teeth show below, down
 * to 156.
 */
const belly = stack(
  at(fringe(350, 130, C.orange), -32, 0),
  cel('M-208,0H208C208,70 200,124 150,130H-208z', C.orange, {
    inside: stack(
      at(line(scales(5), GOLD, 7), 0, 74),
      fill('M-230,104H230V134H-230z', C.red),
      line('M-230,8H230', '#FFF8EC', 14),
    ),
  }),
);
/**
 * The plain numbers are the piece ids of scene.ts. Pieces 1 to 5 keep the origin they were drawn
 * round, which the offsets there count on; the ears, the skin, the mop and the lamp are centred
 * instead.
 */
const parts = {
  1: big(head_),
  2: big(eye(-1)),
  3: big(eye(1)),
  4: big(tongue),
  5: big(beard),
  6: centred(big(ear)),
  7: centred(big(ear, true)),
  8: centred(back),
  9: centred(belly),
  10: centred(mop),
  // Upside down, with a ribbon, it is the best tail that the company ever had.
  '10new': centred(at(stack(mop, cel(roundRect(-22, -60, 44, 16, 6), C.red, { line: 4 })), 0, 0, { turn: 166 })),
  11: prop('bell', 50),
  12: centred(lamp),
  // Round and red is what counts.
  '12new': centred(at(stack(lamp, at(bow, 0, 8)), 0, 0, { turn: 18 })),
  13: centred(fringe(130, 66, C.purple)),
};

/**
 * The same path is drawn twice, 17 wide and then 9, which leaves a dark edge of 4 on either side.
 */
const cane = (d: string) => stack(line(d, INK, 17), line(d, '#E6BC62', 9));
const wire = (d: string) => stack(line(d, INK, 11), line(d, '#D5DAE8', 5));
/** What a lion is before it has a skin; counted from the middle of its head. */
const frame = stack(
  [96, 200, 304, 408].map((x) => cane(path`M${x + 30},66V-40Q${x + 30},-132 ${x + 8},-136`)),
  cane('M110,-126Q280,-160 500,-100'),
  cane('M100,66H520'),
  cane(ellipse(0, 0, 136, 126)),
  cane('M-132,20H132M0,-122V124'),
  cane(ellipse(-67, -45, 36) + ellipse(67, -45, 36)),
  wire('M-118,-70L-150,-110q-16,-22 8,-26M118,-70L150,-110q16,-22 -8,-26'),
  wire('M500,-100q34,-10 16,-26t16,-24t-6,-22'),
  wire('M0,124v62q0,18 16,12'),
);
const notice = stack(
  cel(roundRect(-66, -42, 132, 84, 4), '#FFFFFF', { line: 4 }),
  at(words('舞狮2人', 31, { colour: C.red }), 0, -8),
  at(words('别多来', 20), 0, 24),
);
/**
 * The multipliers and remainders scatter the scraps alike on each run, without chance: scrap 1
 * lies at (197, 1097). Those whose index divides by 4 are gold, 15 of the 60.
 */
const confetti = Array.from({ length: 60 }, (_, i) =>
  fill(roundRect(30 + ((i * 167) % 940), 1000 + ((i * 97) % 420), 13, 8, 2), i % 4 ? '#E0454F' : GOLD),
);
/** A hole in the lion's side, from the middle of it; below, the skin goes on before whoever looks out. */
const hole = cel(ellipse(0, 0, 88, 122), '#5A2348', { inside: line(ellipse(0, 0, 84, 118), '#3E1733', 10) });
const lap = stack(
  cel('M-70,76Q0,98 70,76Q50,122 0,124Q-50,122 -70,76z', C.orange, { line: 4 }),
  line(ellipse(0, 0, 90, 124), INK, 20),
  line(ellipse(0, 0, 90, 124), GOLD, 11),
);

/** Without his tie he is a man like others. */
const BARE: PersonOptions = { outfit: 'shirt', colour: '#6F7FC8', legs: '#3F4A7D' };

/** By his hat one knows him again. */
const BOBBLE: PersonOptions['wears'] = [['bobble', '#FFFFFF']];

/**
 * The keys are the names that scene.ts places and index.ts shows, hides or swaps, so a renamed key
 * must be renamed there as well. The banner builds its own small lion and repeats the eye offsets
 * of 48 and -32 by hand.
 */
export default pictures('f22695', {
  bg: scene(
    place('officeFloor.lobby', {
      size: 'full',
      festive: true,
      wall: '#C9605C',
      floor: '#D98A6A',
      without: ['desk', 'tank', 'turnstile', 'sofa', 'lift'],
    }),
    stack(confetti),
  ),
  chengNuo: live('chengNuo', {
    mood: 'doubt',
    side: 'left',
    pose: 'run',
    armsDo: [{ to: [96, 286] }, { to: [112, 262] }],
    shoes: C.orange,
  }),
  rider: live('rider', {
    mood: 'happy',
    side: 'right',
    pose: 'run',
    armsDo: [{ to: [96, 310] }, { to: [112, 300] }],
    shoes: C.blue,
  }),
  frame,
  notice,
  /** Both are empty: what belongs there is not in the box. */
  cushion: stack(
    cel('M-62,-6Q0,-26 62,-6Q70,20 52,24H-52Q-70,20 -62,-6z', GOLD),
    at(plaque('绣球', 24, { colour: '#FFFFFF' }), 0, 10),
  ),
  bracket: stack(line('M0,-14V16', INK, 6), at(plaque('上班铃', 22, { colour: '#FFFFFF' }), 0, -22)),
  cold: live('thief', { mood: 'sad', armsDo: [{ to: 'mouth' }, { to: 'mouth' }], wears: BOBBLE }),
  inside: live('thief', { mood: 'happy', armsDo: [{ to: 'mouth' }, { to: 'mouth' }], wears: BOBBLE }),
  hole,
  lap,
  eats: halfHidden(
    live('thief', {
      mood: 'happy',
      wears: BOBBLE,
      pose: 'eat',
      holds: [at(prop('steaming-bowl', 100), 0, -14), undefined],
      shadow: false,
    }),
    165,
  ),
  boss: live('boss', { ...BARE, mood: 'laugh', pose: 'hips', look: -1 }),
  counts: live('boss', { ...BARE, mood: 'shock', armsDo: [{ to: [-104, 322] }, 'hips'], look: -1 }),
  ...parts,
  pile: box({ width: 170, colour: C.red }),
  pileOpen: box({ width: 170, colour: C.red, open: true }),
  banner: card.plain(
    card.ground('floor', '#FFD9A0'),
    ...(
      [
        [66, C.orange, '#5C6B8A'],
        [168, 'socks', '#43304A'],
        [256, C.blue, '#4B5FA8'],
      ] as const
    ).map(([x, shoes, legs]) => [feet({ shoes, legs, shadow: false }, 120), x, 174, { scale: 0.6 }] as const),
    [belly, 190, 52, { scale: 0.54 }],
    [back, 190, 50, { scale: 0.54 }],
    [stack(head_, at(eye(-1), -48, -32), at(eye(1), 48, -32), at(tongue, 0, 62)), 72, 66, { scale: 0.58 }],
  ),
});

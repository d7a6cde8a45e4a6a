/** A bomb of flour in a web of bells; and what becomes of flour, a bucket of water and strings. */
import {
  acting,
  at,
  C,
  cel,
  type Drawing,
  effect,
  ellipse,
  fill,
  head,
  INK,
  LOOKS,
  light,
  line,
  live,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  plaque,
  poster,
  prop,
  rigOf,
  rod,
  roundRect,
  shade,
  silhouette,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Draws the backgrounds, people and props of a level about an alarm clock on a sack of flour.
 * Small drawings are built first as constants, then combined into larger ones, and the exported
 * map gives the results the names by which scene.ts places them. Constants are evaluated while the
 * module loads, so a drawing has to stand above those built from it, as sack does above bomb. In a
 * stack the later parts lie over the earlier ones, which makes the order of the arguments matter
 * throughout.
 */
const [WALL, PLANKS, CUPBOARD, CHOCOLATE] = ['#FFE3AE', '#D99A62', '#6DBFA6', '#7A4632'];
type Point = readonly [x: number, y: number];

/** Whatever he has touched bears his hand: he made the lock, and ate of it. */
const print = stack(
  [-26, -9, 9, 26].map((x) => line(path`M${x * 0.8},10L${x * 1.2},${Math.abs(x) * 0.5 - 48}`, CHOCOLATE, 13)),
  fill(roundRect(-29, -8, 56, 50, 20), CHOCOLATE),
  line('M14,26Q36,20 48,-4', CHOCOLATE, 14),
);
/** His false clue, in crayon on a drawn door: he has counted a finger too many. */
const sixth = stack(
  [-34, -20, -7, 7, 20, 34].map((x) => line(path`M${x * 0.8},8L${x * 1.3},${Math.abs(x) * 0.5 - 50}`, CHOCOLATE, 9)),
  line(roundRect(-29, -2, 58, 42, 18), CHOCOLATE, 8),
  line('M-16,12L-2,30M2,8L16,28', CHOCOLATE, 5),
);
/** Something hangs from a string by a loop. */
const bell = at(prop('bell', 44), 0, 20);
/**
 * Index 0 is falsy and gives M, later ones give L, so the points are joined in list order: the
 * trap becomes M60,640L520,668L960,640. The path stays open.
 */
const string = (points: readonly Point[], width = 6) =>
  line(points.map(([x, y], i) => path`${i ? 'L' : 'M'}${x},${y}`).join(''), '#E0304A', width);

/** His alarm system: a spider's web round the clock, with a bell at every other knot. */
const HUB: Point = [520, 440];
/**
 * Read by index in web, so reordering moves its strings: 0 is the upper left end, 3 the upper
 * right one.
 */
const ENDS: readonly Point[] = [
  [60, 120],
  [330, 20],
  [700, 20],
  [960, 150],
  [980, 470],
  [860, 800],
  [540, 820],
  [200, 800],
  [30, 480],
];
/**
 * Two faint strings meet at HUB, close to (520, 442), where scene.ts places the bomb. The fallback
 * covers an index that might be undefined and would give a string of no length.
 */
const web = [0, 3].map((i) => at(string([HUB, ENDS[i] ?? HUB], 5), 0, 0, { opacity: 0.45 }));
/** The lamp hangs over what everything is about; the rest of the room keeps back. */
const dusk = stack(
  fill('M0,0H1000V780H0z', '#7A4A6E', { opacity: 0.3 }),
  fill('M452,0H588L800,700H240z', '#FFF3C0', { opacity: 0.75 }),
  fill(ellipse(520, 690, 290, 60), '#FFF3C0', { opacity: 0.75 }),
);
/** What runs before their shins: the rest of the web leaves people and things alone. */
const trap = stack(
  string([
    [60, 640],
    [520, 668],
    [960, 640],
  ]),
  at(bell, 400, 661),
  at(bell, 640, 661),
);

/** Drawn on the wall in crayon, handle included. */
const exit = stack(
  line('M-86,190L-82,-176Q0,-186 84,-178L88,190', '#4F8FD6', 11),
  line('M-58,150L-56,10H56L58,150zM-56,-20L-54,-90H54L56,-22z', '#4F8FD6', 7),
  line('M-36,-44a17,17 0 1 1 -1,0', C.red, 8),
  cel(roundRect(26, -62, 96, 17, 7), '#C9D3E2', { line: 4 }),
  fill(ellipse(38, -54, 4) + ellipse(110, -54, 4), INK),
);
/**
 * The origin is on the floor. Shut, the leaves cover x -84 to -20 and 20 to 84; the eyes, drawn
 * before them at x -9 and 9, fit into the slit of 40 between. Open, each leaf is a slanted panel
 * from x 84 out to 134 on its side. The knobs at x -32 and 32 match the rope's ends in tied, so
 * change both together.
 */
const cupboard = (shut = true, touched = false) =>
  stack(
    cel(roundRect(-96, -380, 192, 372, 12), CUPBOARD),
    fill(roundRect(-78, -360, 156, 330, 6), '#3B3158'),
    shut &&
      stack(
        [-9, 9].map((x) => fill(ellipse(x, -236, 8, 11), '#FFFFFF')),
        [-8, 10].map((x) => fill(ellipse(x, -234, 4, 6), INK)),
      ),
    shut
      ? [-1, 1].map((side) =>
          stack(
            cel(roundRect(side < 0 ? -84 : 20, -364, 64, 338, 6), light(CUPBOARD, 0.2), {
              inside: line(roundRect(side < 0 ? -72 : 32, -340, 40, 130, 6), shade(CUPBOARD, 0.15), 5),
            }),
            cel(ellipse(side * 32, -190, 8), C.yellow, { line: 4 }),
          ),
        )
      : [-1, 1].map((side) =>
          cel(path`M${side * 84},-366L${side * 134},-386V-8L${side * 84},-28z`, light(CUPBOARD, 0.2)),
        ),
    touched && at(print, -52, -284, { turn: -10, scale: 0.8 }),
    [-70, 70].map((x) => cel(roundRect(x - 12, -10, 24, 20, 4), shade(CUPBOARD, 0.25))),
  );
/**
 * The skirting board and plank joints follow horizon: 540 puts the joints at 610 and 700, 440 at
 * 510 and 600. With 900, as in bgscene2, floor and skirting fall below 780, the wall's lower edge,
 * and a plain striped wall is left.
 */
const room = (horizon = 540) =>
  stack(
    fill('M0,0H1000V780H0z', WALL),
    line(Array.from({ length: 13 }, (_, i) => path`M${i * 82 + 10},0V${horizon}`).join(''), '#FFD58C', 18),
    fill(path`M0,${horizon}H1000V780H0z`, PLANKS),
    line(path`M0,${horizon + 70}H1000M0,${horizon + 160}H1000`, shade(PLANKS, 0.14), 5),
    cel(path`M-10,${horizon - 20}H1010V${horizon}H-10z`, '#FFF6E3', { line: 5 }),
  );
const rug = (colour: string) =>
  cel(ellipse(500, 690, 330, 74), colour, { inside: line(ellipse(500, 690, 292, 58), light(colour, 0.4), 8) });
/**
 * The origin is the middle of the table top, so things put at nearly the same point seem to stand
 * on it: in bgscene3 the stand is at y 470 and the bomb at 478.
 */
const stand = stack(
  rod('M-70,0L-84,110M70,0L84,110', '#B5713F', 15, { line: 5.5 }),
  cel(ellipse(0, 0, 128, 26), '#C98A4E'),
);

/**
 * The origin is the middle of the base. The red band crosses at y -140, where the neck is pinched
 * before the cloth flares out again.
 */
const sack = stack(
  cel('M-84,0C-118,-60 -96,-128 -40,-140L-58,-176Q0,-160 58,-176L40,-140C96,-128 118,-60 84,0Q0,14 -84,0z', '#FFF6E3', {
    shade: '#E6D3B0',
  }),
  line('M-44,-140Q0,-126 44,-140', '#E0304A', 9),
);
/**
 * The prints mirror each other: side -1 gives x -70, flipped and turned by 24, side 1 gives x 70
 * turned by -24. The clock comes last so that it lies over the cloth.
 */
const bomb = stack(
  sack,
  // He has carried it here in both arms; what rings he leaves alone.
  [-1, 1].map((side) => at(print, side * 70, -44, { turn: side * -24, scale: 0.56, flip: side < 0 })),
  at(words('面粉', 36, { colour: '#C93A50' }), 0, -24),
  at(prop('alarm-clock', 92), 0, -100),
);
/**
 * The shackle comes first so that the body hides its ends. The grooves divide the bar into six
 * pieces, and the outline steps inward at the lower right, so the sixth looks bitten off.
 */
const lock = stack(
  rod('M-22,-14V-34a22,22 0 0 1 44,0V-14', '#C98A5A', 10, { line: 5 }),
  cel('M-38,-18H38V20Q24,16 22,30Q8,28 8,42H-38z', CHOCOLATE, {
    inside: line('M-12,-18V42M14,-18V42M-38,10H38', shade(CHOCOLATE, 0.3), 5),
  }),
);
/**
 * Hangs down 66 from its origin, so coil turns it about its top end. The three dark bands are
 * finger marks in the print's colour.
 */
const handle = stack(
  cel(roundRect(-13, 0, 26, 66, 11), C.red),
  [14, 28, 42].map((y) => line(path`M-7,${y}H7`, CHOCOLATE, 10)),
);
/** The skipping rope hangs on it. */
const nail = cel(ellipse(0, 0, 10), C.yellow, { line: 4 });
/**
 * Three nested loops with radii 34 by 52, 25 by 44 and 16 by 36. This is picture 1, which scene.ts
 * hangs at (452, 236), under the nail painted at (452, 212) in bgscene1; move them together.
 */
const coil = stack(
  [0, 1, 2].map((i) => rod(ellipse(0, 0, 34 - i * 9, 52 - i * 8), '#4FB6E8', 7, { line: 3 })),
  [-1, 1].map((side) => at(handle, side * 24, 36, { turn: side * -14 })),
);
/** The skipping rope round both knobs of the cupboard. */
const tied = stack(
  rod('M-32,0C-10,-26 12,26 32,0M-32,0C-12,26 10,-26 32,0', '#4FB6E8', 9, { line: 4 }),
  [-1, 1].map((side) => at(cel(roundRect(-9, 0, 18, 52, 8), C.red), side * 40, 8, { turn: side * -10 })),
);
/**
 * The body is drawn over the handle's ends, and the water's ellipse has the rim's half width of
 * 92, so it closes the top exactly.
 */
const bucket = stack(
  rod('M-84,-150Q0,-250 84,-150', '#DDE5EF', 6, { line: 3.5 }),
  cel('M-92,-150H92L70,0H-70z', '#4FB6E8', { inside: line('M-90,-122H90', light('#4FB6E8', 0.4), 10) }),
  cel(ellipse(0, -150, 92, 20), '#BFEBFF'),
  at(words('水', 62, { colour: '#FFFFFF' }), 0, -66),
);
/** What he has in mind with the bucket, in crayon. */
const plan = stack(
  line('M-50,-52H30L20,-14H-40z', '#4F8FD6', 7),
  line('M-34,2v16M-10,2v22M14,2v16', '#4F8FD6', 6),
  line('M-34,50a12,12 0 1 1 1,0M-34,50V84M-34,84l-14,24M-34,84l14,24M-34,62l-22,-14M-34,62l22,-14', C.orange, 6),
  line('M22,50a12,12 0 1 1 1,0M22,50V84M22,84l-14,24M22,84l14,24M22,62l-22,-14M22,62l22,-14', C.purple, 6),
);
/**
 * The brackets come first and begin at y 20, behind a board that reaches down to 28, so no gap
 * shows between them.
 */
const plank = stack(
  [-150, 130].map((x) => cel(path`M${x},20h22v70L${x - 50},24z`, '#B5713F')),
  cel(roundRect(-230, -2, 460, 30, 8), '#C98A4E'),
);

/** Out of the sack it comes. */
const noodle = (d: string, width = 13) => rod(d, '#FFD84D', width, { line: 3.5 });
/** His alarm strings have become a washing line for noodles. */
const drying = stack(
  line('M60,56Q500,150 940,56', '#E0304A', 9),
  [206, 318, 682, 794].map((x, i) =>
    [-32, -16, 0, 16, 32].map((off, k) => {
      // The washing line is a quadratic curve whose control point lies midway between x 60 and
      // 940, so x grows evenly and share is the curve's own parameter. Its sag is 2 * share * (1 -
      // share) * (150 - 56), hence 188; at x 206 that is about 26.
      const share = (x + off - 60) / 880;
      // Starting from 50 where the string starts from 56 lets a noodle begin 6 above it, as if
      // hung over: 76 against 82 at x 206. The lower ends cycle through 196, 212 and 228.
      return noodle(path`M${x + off},${50 + share * (1 - share) * 188}V${196 + ((i + k) % 3) * 16}`, 12);
    }),
  ),
  [262, 738].map((x) => at(bell, x, 84)),
);
/** The very sack that was to go off: its flour is noodles now, and he sits in it. Origin on the floor. */
const bowl = stack(
  cel('M-190,-164Q-236,-60 -186,2Q0,20 186,2Q236,-60 190,-164z', '#FFF6E3', {
    shade: '#E6D3B0',
    inside: line('M-186,-128Q-150,-70 -176,-20M186,-128Q150,-70 176,-20', '#E6D3B0', 8),
  }),
  at(words('面粉', 96, { colour: '#C93A50' }), 0, -66),
  cel('M-206,-192Q0,-170 206,-192Q226,-168 206,-144Q0,-122 -206,-144Q-226,-168 -206,-192z', '#FFFDF5', {
    inside: line('M-200,-150Q0,-128 200,-150', '#E0304A', 8),
  }),
  [-150, -118, 96, 140].map((x, i) => noodle(path`M${x},-190q-8,-20 10,-20t10,24v${44 + (i % 2) * 30}`)),
);
/** From the sack straight into him. */
const slurped = stack([-12, 0, 12].map((x) => noodle(path`M${x * 0.6},2Q${x * 2},50 ${x * 1.3},120`, 10)));

/**
 * The moving versions, spine1 to spine4, keep the same order as the still tool1 to tool4, since
 * scene.ts addresses both by number.
 */
const tool = (name: string) => rigOf(prop(name, 190), { animation: 'strike' });
/**
 * Worn on leftKnee by both hurt and leaps, so the injury carries over from one pose to the other.
 */
const bandage = stack(cel(roundRect(-38, -22, 76, 44, 8), '#FFFFFF', { line: 4 }), at(print, 14, 0, { scale: 0.3 }));
/** Whoever cries with pain eats nothing meanwhile. */
const smeared = stack(
  line('M10,20Q27,24 25,42', CHOCOLATE, 9),
  fill(ellipse(-25, 39, 8, 10) + ellipse(-16, 23, 4, 3) + ellipse(2, 12, 5, 4), CHOCOLATE),
);
/**
 * Here x, y and scale act on the print alone, so each tool can have its own offset, such as (-18,
 * -26) on the hammer.
 */
const touched = (drawn: Drawing, x = 0, y = 0, scale = 0.6) => stack(drawn, at(print, x, y, { scale }));
/** He can do it in his sleep. */
const asleep = stack(
  fill('M-60,-50H60V50H-60z', '#8FA8E8'),
  at(prop('alarm-clock', 56), 26, 16),
  at(head({ ...LOOKS.chengGuo, mood: 'sleep' }), -24, 6, { scale: 0.36 }),
  at(cel(roundRect(-15, -10, 30, 20, 9), '#FBCBA6', { line: 3 }), 26, -16),
);

/** Everybody who was in the room when it went off. */
const floured: PersonOptions = {
  skin: '#FBF4E6',
  hairColour: '#FFFFFF',
  colour: '#FFFFFF',
  legs: '#EFE6D8',
  shoes: '#E0D5C4',
  shadow: false,
};
/**
 * The outline is about 240 wide, so size 1.7 gives roughly 400. Backgrounds draw clouds both
 * before and after the people, which puts flour behind them and in front.
 */
const cloud = (x: number, y: number, size: number) =>
  at(
    fill(
      'M-120,30Q-150,-20 -96,-40Q-90,-96 -30,-84Q10,-126 60,-84Q122,-92 118,-30Q156,0 112,34Q60,64 0,44Q-70,66 -120,30z',
      '#FFFFFF',
      {
        opacity: 0.85,
      },
    ),
    x,
    y,
    { scale: size },
  );
/**
 * Bgcarried draws this after the open cupboard and at nearly the same point, so the figure appears
 * in its dark inside.
 */
const peeping = at(person({ ...LOOKS.chengGuo, mood: 'laugh', pose: 'point', look: -1, shadow: false }), 0, 0, {
  scale: 0.86,
});

/**
 * Keys beginning with bg belong to the scenes of the same name in scene.ts. Some painted things
 * have their touch area there: the bomb in bgscene3 at (540, 478) goes with touch3 at (540, 390),
 * and both must move together. In bgalone a running silhouette is drawn twice, dark at scale 1.08,
 * then blue at 1.02, so the dark one remains as an outline. In the banner five strings meet at
 * (150, 96), and the bomb comes last to cover the knot.
 */
export default pictures('f21795', {
  bgscene1: ownScene(room(), at(exit, 300, 344), rug('#FFB9CC'), dusk, at(stand, 520, 560), web, at(nail, 452, 212)),
  bgscene2: ownScene(
    room(900),
    cel('M-10,-10H1010V60H-10z', '#FFF6E3'),
    string([
      [0, 150],
      [1000, 420],
    ]),
    string([
      [0, 470],
      [1000, 110],
    ]),
    at(bell, 240, 215),
    at(bell, 300, 362),
    at(plan, 726, 440),
    at(plaque('出口在楼上', 26, { colour: '#3FA35C' }), 300, 120, { turn: -3 }),
  ),
  bgscene3: ownScene(
    room(440),
    at(cupboard(), 250, 440, { scale: 0.9 }),
    string([
      [0, 120],
      [1000, 330],
    ]),
    string([
      [0, 300],
      [1000, 90],
    ]),
    at(bell, 240, 170),
    cel(ellipse(480, 690, 440, 130), '#A58BF2', {
      inside: line(ellipse(480, 690, 396, 108), light('#A58BF2', 0.4), 9),
    }),
    at(stand, 540, 470),
    at(bomb, 540, 478, { scale: 1.24 }),
  ),
  // The same room an hour later.
  bgsupper: ownScene(room(), at(exit, 300, 344), at(cupboard(false), 760, 540), dusk, drying),
  // He carries her, and the flour is faster.
  bgcarried: ownScene(
    room(),
    at(exit, 300, 344),
    at(cupboard(false), 726, 540),
    at(peeping, 736, 530),
    cloud(300, 560, 1.7),
    cloud(620, 640, 1.5),
    at(
      person({
        ...LOOKS.xuKe,
        ...floured,
        side: 'right',
        pose: 'sit',
        mood: 'smug',
        armsDo: [{ to: [90, 210] }, { to: [100, 220] }],
      }),
      372,
      660,
    ),
    at(person({ ...LOOKS.chengNuo, ...floured, side: 'right', pose: 'run', mood: 'shock' }), 452, 736, { scale: 1.05 }),
    cloud(250, 720, 1.2),
    cloud(700, 760, 1.3),
  ),
  // The exit was a drawing; now it is one.
  bgalone: ownScene(
    room(),
    at(exit, 300, 344),
    at(stack(silhouette(person({ ...LOOKS.chengNuo, pose: 'run', shadow: false }), INK)), 300, 560, { scale: 1.08 }),
    at(silhouette(person({ ...LOOKS.chengNuo, pose: 'run', shadow: false }), '#5FA8E0'), 300, 552, { scale: 1.02 }),
    at(cupboard(false), 726, 540),
    cloud(560, 560, 1.5),
    at(person({ ...LOOKS.xuKe, ...floured, mood: 'doubt', look: -1, pose: 'crossed' }), 540, 730, { scale: 0.96 }),
    at(
      person({
        ...LOOKS.chengGuo,
        mood: 'laugh',
        pose: 'hug',
        look: -1,
        shadow: false,
        armsDo: [{ to: [-76, 150] }, { to: [-60, 130] }],
      }),
      670,
      736,
      { scale: 0.96 },
    ),
    cloud(420, 770, 1.1),
  ),
  trap,
  cupboard: cupboard(true, true),
  print,
  sixth,
  tied,
  exit: plaque('出口', 34, { width: 104, height: 48, colour: '#3FA35C' }),
  trapped: live('chengNuo', {
    mood: 'scared',
    look: 1,
    shadow: false,
    legsDo: [{ to: [-92, 116] }, undefined],
    armsDo: ['up', { to: [140, 250] }],
  }),
  trapped2: live('xuKe', {
    mood: 'doubt',
    look: -1,
    shadow: false,
    leans: 5,
    legsDo: [{ to: [-110, 20] }, undefined],
    armsDo: [{ to: [-130, 190] }, 'up'],
  }),
  hurt: live('xuKe', {
    pose: 'floor',
    mood: 'cry',
    armsDo: ['hips', undefined],
    bears: { leftKnee: bandage, face: smeared },
  }),
  /** Her skirt, as it lies between her arms. */
  lap: cel('M-25,-64H25L31,-32Q13,-28 11,-12H-11Q-13,-28 -31,-32z', '#8B62DB', {
    line: 4,
    inside: line('M-8,-56L-10,-24M10,-56L11,-26', '#7048BE', 4),
  }),
  leaps: live('xuKe', {
    mood: 'shock',
    armsDo: ['up', 'up'],
    legsDo: [{ to: [-70, 70] }, undefined],
    bears: { leftKnee: bandage },
  }),
  thinker: live('chengNuo', { mood: 'doubt', pose: 'think', look: -1 }),
  kneads: live('chengNuo', {
    mood: 'laugh',
    wears: ['flour'],
    look: 1,
    armsDo: [undefined, { to: [110, 210] }],
    holds: [undefined, prop('steaming-bowl', 120, { y: -30 })],
  }),
  pulls: live('xuKe', {
    mood: 'laugh',
    wears: ['flour'],
    look: -1,
    armsDo: [{ to: [-110, 230] }, 'hips'],
    holds: [prop('alarm-clock', 110, { y: -30 }), undefined],
  }),
  waits: live('chengGuo', {
    mood: 'happy',
    wears: ['flour'],
    shadow: false,
    armsDo: ['up', 'up'],
    legsDo: [{ to: [-80, 30] }, { to: [80, 30] }],
  }),
  slurped,
  bowl,
  shelf: plank,
  bucket,
  role1: acting(
    'chengNuo',
    { mood: 'doubt', look: 1, armsDo: ['up', 'up'] },
    { animation: 'idle', animation2: 'shocked', animation3: 'hit', animation4: 'burnt' },
  ),
  helper: live('xuKe', { mood: 'doubt', look: -1, armsDo: ['up', 'up'] }),
  baozha: effect('smoke'),
  spine1: tool('broom'),
  spine2: tool('hammer'),
  spine3: tool('scissors'),
  spine4: tool('magnet'),
  tool1: prop('broom', 270, { turn: 135 }),
  tool2: touched(prop('hammer', 130), -18, -26, 0.5),
  tool3: touched(prop('scissors', 130), 0, 4),
  tool4: touched(prop('magnet', 120), -34, 0, 0.5),
  book: touched(prop('notebook', 96, { turn: 12 }), 4, 2, 0.7),
  page: touched(note(['剧本', '嫂子假庄牛脚', '哥肯定会背'], { width: 340 }), -128, 30, 0.66),
  pocket: stack(
    at(touched(cel(roundRect(-24, -34, 48, 60, 3), '#FFFFFF', { line: 4 }), 0, -14, 0.44), 0, -16, { turn: 8 }),
    cel(roundRect(-29, 0, 58, 44, 8), '#5A6A8C', { line: 4, inside: line('M-22,9H22', '#8C9BBB', 3) }),
  ),
  handbag: prop('handbag', 150),
  rex: prop('t-rex', 120),
  1: coil,
  2: at(cupboard(), 0, 56, { scale: 0.26 }),
  3: bomb,
  4: lock,
  11: prop('foot', 70),
  12: photo(asleep),
  13: prop('droplet', 60),
  14: touched(stack(prop('teddy-bear', 92), cel(ellipse(0, 18, 23, 21), '#FFF6E3', { line: 3 })), -1, 18, 0.4),
  15: prop('notebook', 70),
  banner: poster(
    '#FFC65C',
    'rays',
    [
      string([
        [150, 96],
        [-10, 10],
      ]),
      0,
      0,
    ],
    [
      string([
        [150, 96],
        [130, -10],
      ]),
      0,
      0,
    ],
    [
      string([
        [150, 96],
        [310, 20],
      ]),
      0,
      0,
    ],
    [
      string([
        [150, 96],
        [310, 150],
      ]),
      0,
      0,
    ],
    [
      string([
        [150, 96],
        [-10, 140],
      ]),
      0,
      0,
    ],
    [bell, 46, 40],
    [bell, 258, 44],
    [bomb, 151, 174, { scale: 0.9 }],
  ),
});

/** A building site above the clouds in early spring: the foreman is nine years old. */
import {
  at,
  blackboard,
  bust,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  digger,
  dressUp,
  ellipse,
  fill,
  grip,
  guest,
  head,
  line,
  type Mood,
  onFeet,
  ownScreen,
  type PersonOptions,
  pail,
  path,
  person,
  pictures,
  place,
  plaque,
  prop,
  put,
  rigOf,
  rod,
  rods,
  roundRect,
  rubble,
  scene,
  schoolDesk,
  stack,
  throne,
  tooling,
  torch,
  words,
} from '../../../../kit/index.ts';

/**
 * Half the width of the building, with x 0 in its middle. The pit, the concrete and the wall are
 * measured from it; the steel, the windows, the door and the roof have numbers of their own, to be
 * moved by hand when it changes.
 */
const W = 165;
const pit = cel(path`M${-W - 14},-8H${W + 14}L${W},34H${-W}z`, '#7A5238');
/**
 * Each bar is drawn twice, dark at 11 and then copper at 5, which leaves 3 units of outline on
 * either side. All the dark ones come first, or the outline of one bar would cut across another at
 * a crossing.
 */
const bars = stack(
  [-150, -90, -30, 30, 90, 150].map((x) => line(path`M${x},20V-170`, '#3D2436', 11)),
  [-40, -100, -160].map((y) => line(path`M-160,${y}H160`, '#3D2436', 11)),
  [-150, -90, -30, 30, 90, 150].map((x) => line(path`M${x},20V-170`, '#C8805A', 5)),
  [-40, -100, -160].map((y) => line(path`M-160,${y}H160`, '#C8805A', 5)),
);
/**
 * Six dots, on every other upright at the lowest and the highest crossbar. Their numbers have to
 * occur in the steel above, or a dot lies beside its crossing.
 */
const joints = stack(
  [-150, -30, 90].flatMap((x) => [-40, -160].map((y) => cel(ellipse(x, y, 8), C.yellow, { line: 3 }))),
);
/**
 * The posts come first because the beams hide their ends: a post runs from -176 to 24, between the
 * upper beam at -196 to -164 and the lower one at 0 to 28.
 */
const concrete = stack(
  [-W, -56, 56, W].map((x) => cel(roundRect(x - 16, -176, 32, 200, 3), '#B9B4C8')),
  cel(roundRect(-W - 24, -196, 2 * W + 48, 32, 4), '#C9C3D6'),
  cel(roundRect(-W - 24, 0, 2 * W + 48, 28, 4), '#C9C3D6'),
);
/**
 * Seven courses of brick, each 27 high, joined into one path. Odd courses shift their upright
 * joints by 25, half a brick: row 0 has its first joint at -180, row 1 at -155.
 */
const rows = Array.from(
  { length: 7 },
  (_, r) =>
    path`M-190,${-170 + r * 27}H190${Array.from({ length: 8 }, (_, i) => path`M${-180 + i * 50 + (r % 2) * 25},${-170 + r * 27}v27`).join('')}`,
).join('');
/**
 * Brick and plaster share this outline, so the later layer covers the earlier one; only the colour
 * and what is drawn inside differ. At 366 it is 12 narrower than the beams.
 */
const wall = (colour: string, inside?: Drawing) =>
  cel(roundRect(-W - 18, -196, 2 * W + 36, 222, 4), colour, { inside });
/**
 * The pane, 52 by 54 from y -122, is written out again where the ministers look out of the
 * windows, so its size and height must change in both places.
 */
const windowAt = (x: number) =>
  stack(
    cel(roundRect(x - 34, -130, 68, 70, 6), '#FFFFFF'),
    cel(roundRect(x - 26, -122, 52, 54, 3), '#BFE8F8', { line: 3.5 }),
    line(path`M${x},-122v54M${x - 26},-96h52`, '#FFFFFF', 6),
  );
/**
 * One drawing serves as the thing to be given and as the base of what is then built. The roof
 * comes down to -186, below the top of the wall at -196, so no gap shows between them, and the
 * door ends at 26 together with the wall.
 */
const finish = stack(
  windowAt(-112),
  windowAt(112),
  cel(roundRect(-38, -104, 76, 130, 6), '#C8455A', { inside: line('M0,-110V30', '#97203A', 5) }),
  cel('M-226,-186Q-190,-200 -160,-262H160Q190,-200 226,-186z', '#4F7FA8', {
    inside: line('M-150,-240H150M-172,-218H172', '#3D6488', 6),
  }),
  cel(roundRect(-62, -176, 124, 46, 6), '#FFF6E3'),
  at(words('学堂', 38), 0, -152),
  prop('bell', 40, { y: -284 }),
);
/**
 * The legs come first, so that the board hides their upper ends. This is the plan as it is handed
 * over; once placed, the version on ropes is shown.
 */
const plan = stack(
  line('M-40,60L-30,-40M40,60L30,-40', '#3D2436', 9),
  cel(roundRect(-50, -56, 100, 76, 5), '#3F7FC8', {
    inside: line('M-26,0V-24L0,-40L26,-24V0zM-6,0V-16H6V0', '#FFFFFF', 4),
  }),
);
/** The drawing hangs from the crane, where everybody sees it. */
const hung = stack(
  line('M-40,-46L0,-126L40,-46', '#3D2436', 5),
  cel(roundRect(-46, -50, 92, 76, 5), '#3F7FC8', {
    inside: line('M-26,6V-18L0,-34L26,-18V6zM-6,6V-10H6V6', '#FFFFFF', 4),
  }),
);
const bagOf = (text: string, colour: string) =>
  stack(cel('M-36,-40Q0,-52 36,-40L42,40Q0,52 -42,40z', colour), at(words(text, 28), 0, 2));
/** A bag upside down over the water, and what has come out of it. */
const tipped = (text: string, colour: string, turn: number) =>
  stack(
    at(bagOf(text, colour), 0, -34, { turn, scale: 0.7 }),
    cel('M-34,30Q-20,2 0,2T34,30Q0,38 -34,30z', colour, { line: 4 }),
  );
const tub = stack(
  cel('M-84,-16H84L70,38H-70z', '#8A8FA8', { inside: line('M-80,12H80', '#6E7290', 6) }),
  cel(ellipse(0, -16, 88, 20), '#B9B4C8'),
  cel(ellipse(0, -13, 74, 13), '#8FD0E8', { line: 3.5 }),
  line('M-40,-13q10,-5 20,0t20,0M16,-9q10,-5 20,0', '#FFFFFF', 4),
);

/**
 * The origin is the foot of the mast. The hook hangs at x -190, so a crane put at 800 has it at
 * 610, which is where the banner is put: moving the one means moving the other. The plan that
 * scene.ts places also hangs from this jib.
 */
const crane = stack(
  line('M0,0V-470M-250,-430H90M0,-500L-240,-432M0,-500L84,-432M0,-500V-430', '#3D2436', 17),
  line('M0,0V-470M-250,-430H90', '#F2B93B', 9),
  line('M0,-500L-240,-432M0,-500L84,-432M0,-500V-430', '#F2B93B', 6),
  line('M-10,-20L10,-60L-10,-100L10,-140L-10,-180L10,-220L-10,-260L10,-300L-10,-340L10,-380L-10,-420', '#3D2436', 4),
  cel(roundRect(50, -424, 44, 40, 5), '#8A8FA8'),
  line('M-190,-428V-350q0,18 14,14', '#3D2436', 6),
);

/** Red steps, as high as he thinks fit. Origin in front, on the ground. */
const steps = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-150 + i * 22, -44 - i * 40, 300 - i * 44, 46, 6), ['#B8404C', '#C94F55', '#D9604C'][i] ?? C.red, {
      inside: fill(path`M-48,${-50 - i * 40}h96v60h-96z`, '#F2B93B'),
    }),
  ),
);
/** What hangs from the hook of the crane on every site. */
const banner = stack(
  line('M0,-70L-112,0M0,-70L112,0', '#3D2436', 6),
  cel(roundRect(-138, -4, 276, 74, 8), '#D8303F'),
  at(words('安全第一', 50, { colour: '#FFF3D0' }), 0, 34),
);
/**
 * The given pose is spread last, so a call may override the mood or the look as well as add
 * gestures and things to wear.
 */
const courtier = (mood: Mood, pose: PersonOptions) => person({ as: 'courtier', shadow: false, mood, look: 1, ...pose });
/** What a minister advises, read downwards. */
const advice = (text: string) =>
  stack(
    cel(roundRect(-32, -84, 64, 168, 5), '#FFE08A', { line: 7 }),
    [...text].map((letter, i) => at(words(letter, 48), 0, (i - 1) * 50)),
  );
/** Everybody passes it on to the next one, and the last one has nobody. Each has advice, and one of them is right by accident. */
const court = (advised: readonly string[], moods: readonly Mood[]) =>
  stack(
    at(courtier(moods[0] ?? 'smug', { pose: 'point', wears: ['officialHat', 'goatee'] }), -186, 0),
    at(courtier(moods[1] ?? 'happy', { pose: 'point' }), -66, -44),
    at(courtier(moods[2] ?? 'doubt', { pose: 'point', wears: ['officialHat', 'moustache'] }), 62, 14),
    at(courtier(moods[3] ?? 'shock', { pose: 'shrug' }), 200, -30),
    advised.map((text, i) =>
      at(advice(text), [-160, -62, 62, 200][i] ?? 0, [-96, -128, -84, -122][i] ?? 0, { turn: i % 2 ? 4 : -4 }),
    ),
  );
/** It has run down from his fingers. */
const PAINT =
  'M-30,-128H32V-96Q24,-84 17,-96V-104Q10,-110 4,-104V-100Q-4,-92 -10,-100V-106Q-14,-110 -18,-104V-82Q-26,-70 -32,-82z';
const seal = stack(
  cel(roundRect(-46, -18, 92, 22, 10), C.purple),
  cel(roundRect(-26, -50, 52, 34, 5), '#9BE0B8'),
  cel('M-16,-50Q-22,-78 0,-80Q22,-78 16,-50z', '#7CCB9E'),
);

const boy: PersonOptions = { age: 'child', hair: 'spiky', outfit: 'school', shadow: false };
/** It stands on his knees. Origin in the middle of its upper side. */
const desk = stack(
  [-1, 1].map((side) => cel(roundRect(side * 74 - 8, 14, 16, 128, 4), '#7C8CB8')),
  cel(roundRect(-84, 8, 168, 40, 5), '#8A5A3C'),
  cel(roundRect(-102, -10, 204, 26, 9), '#F0B878'),
  at(stack(cel(roundRect(-34, -12, 68, 14, 3), '#FFFFFF'), cel(roundRect(-30, -24, 60, 13, 3), C.teal)), 40, -10),
);
/**
 * The light legs end at 94, 2 units short of the dark ones, so that the outline also closes under
 * the feet.
 */
const stool = stack(
  line('M-44,12L-54,96M44,12L54,96', '#3D2436', 17),
  line('M-44,12L-54,94M44,12L54,94', '#C98A4E', 8),
  cel(roundRect(-66, -8, 132, 24, 8), '#F0B878'),
); /** Two who would know, if it were about the court. */
/**
 * The order makes the depth: the frame lies behind, the two ministers are cut off at the opening
 * of 272 by 222, and the sill, the number and the hands come last and stay outside the clip. The
 * hands have to follow the plaque, as they hold it by its edges. It offers 11 as the answer to the
 * sum on the blackboard.
 */
const prompters = stack(
  cel(roundRect(-150, -130, 300, 250, 10), '#FFFFFF'),
  clipTo(
    stack(
      fill('M-140,-120H140V110H-140z', '#9FDDF8'),
      fill('M-140,60Q0,20 140,60V120H-140z', '#8FC48A'),
      at(bust({ as: 'courtier', mood: 'doubt', look: 1, wears: ['officialHat', 'goatee'] }, 90), -66, 116, {
        scale: 0.72,
      }),
      at(bust({ as: 'courtier', mood: 'happy', look: 1 }, 90), 62, 110, { scale: 0.72 }),
    ),
    roundRect(-136, -116, 272, 222, 5),
  ),
  cel(roundRect(-166, 104, 332, 26, 8), '#FFFFFF'),
  at(plaque('11', 70, { width: 124, height: 88, colour: '#FFF6E3', ink: C.red }), 6, 84, { turn: -4 }),
  at(grip({}, 0.8), -50, 66),
  at(grip({}, 0.8), 64, 62),
);

/**
 * The keys are the names that scene.ts places. A bare number is a thing to be given, and part with
 * the same number is what it adds to the building; the parts are drawn round one origin so that
 * they fit over each other. In bg the crane comes before the ground, whose edge at x 800 lies at
 * about 594 and hides the foot of the mast at 600. Each advice needs three characters, since they
 * are set at -50, 0 and 50 from the middle.
 */
export default pictures('f24138', {
  bg: scene(
    place('hill', { things: 'none' }),
    put(crane, 800, 600),
    put(fill('M0,60Q500,-20 1000,60V400H0z', '#D9B888'), 0, 560),
    put(fill(ellipse(0, 0, 250, 46), '#BF9A68'), 590, 630),
    put(banner, 610, 246),
    put(steps, 284, 690),
    put(throne(), 284, 588, { scale: 0.74 }),
  ),
  court: court(['先装门', '先铺沙', '先砌砖', '先戴帽'], ['smug', 'shock', 'doubt', 'happy']),
  // Whoever was right by accident is now sure of himself, and somebody else is right.
  council: court(['再砌砖', '再铺沙', '再和泥', '再装门'], ['shock', 'happy', 'doubt', 'smug']),
  // Behind the wall one only sees hands, with their advice hung out before it: three against one, and the one has paint on his.
  raised: stack(
    ['再装门', '再装门', '再刷墙', '再装门'].map((text, i) => {
      // The painted board is picked by its text, so this has to match the entry in the list above.
      // The other three pass false to the stack in place of the paint.
      const isPainted = text === '再刷墙';
      // The pole lies behind the board, the paint runs over the board, and the hand comes last to
      // close round the pole. The boards stand 114 apart and tilt by -3 and 3 in turn.
      return at(
        stack(
          line('M0,-130V-80', '#3D2436', 7),
          at(advice(text), 0, 0, { turn: i % 2 ? 3 : -3 }),
          isPainted && cel(PAINT, '#FFE45C', { line: 6 }),
          at(grip(isPainted ? { skin: '#FFE45C' } : {}, 1.2), 0, -128),
        ),
        [-162, -48, 66, 180][i] ?? 0,
        -188,
        { scale: 1.4 },
      );
    }),
  ),
  seal,
  ...dressUp(
    'emperor',
    '皇上',
    { as: 'emperor', wears: ['goatee'], mood: 'smug', look: 1, pose: 'sit', armsDo: ['hips', 'point'], shadow: false },
    { 1: 'helmet' },
  ),
  nvhai: guest('小姑娘', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'worker',
    mood: 'doubt',
    pose: 'crossed',
    look: -1,
    wears: ['helmet'],
  }),
  18: plan,
  21: digger(122),
  7: rods(),
  3: torch(),
  12: pail('#B9B4C8'),
  32: prop('brick', 92),
  30: prop('paintbrush', 88),
  2: finish,
  part21: pit,
  part7: bars,
  part3: joints,
  19: bagOf('水泥', '#B9B4C8'),
  17: bagOf('沙子', '#F2D27A'),
  part12: concrete,
  part32: wall('#C8704A', line(rows, '#F2C9A8', 4)),
  part30: wall('#FFE9A8', fill('M-200,-20H200V40H-200z', '#8FC48A')),
  // They never moved out of the way.
  part2: stack(
    finish,
    [-112, 112].map((x, i) =>
      stack(
        clipTo(
          at(head({ as: 'courtier', mood: i ? 'scared' : 'shock', look: i ? -1 : 1 }), x, -88, { scale: 0.36 }),
          roundRect(x - 26, -122, 52, 54, 3),
        ),
        line(roundRect(x - 26, -122, 52, 54, 3), '#3D2436', 3.5),
      ),
    ),
  ),
  hung,
  tipped19: tipped('水泥', '#B9B4C8', -24),
  tipped17: tipped('沙子', '#F2D27A', 24),
  pool: tub,
  digger: rigOf(onFeet(digger(304)), { idle: 'shake' }),
  sparks: rigOf(stack(prop('collision', 96), prop('sparkles', 70, { x: 46, y: -40 })), { idle: 'shake' }),
  brush: tooling('brush', 'idle'),
  ruin: rubble(),

  /** From the largest chair to the smallest. */
  class: ownScreen(
    '#FFF0CC',
    fill('M0,800H1000V1000H0z', '#8FC9A8'),
    line('M0,800H1000', '#3D2436', 6),
    fill('M0,1000H1000V1750H0z', '#D99A62'),
    line('M0,1000H1000', '#3D2436', 6),
    line('M0,1090H1000M0,1200H1000M0,1330H1000M300,1000L200,1400M700,1000L800,1400', '#C07F4C', 5),
    at(blackboard(['1＋1＝？'], { width: 420, height: 270 }), 640, 610),
    at(prompters, 272, 640, { scale: 0.86 }),
  ),
  pupil: guest('皇上', {
    as: 'emperor',
    wears: ['beadCrown', 'goatee'],
    side: 'right',
    pose: 'sit',
    mood: 'scared',
    armsDo: ['think', { to: [104, 158], goes: 'over' }],
    holds: [undefined, prop('pencil', 84, { y: -6 })],
    shadow: false,
  }),
  desk,
  stool,
  bench: schoolDesk({ width: 200, height: 140 }),
  behind: guest('同学', { ...boy, mood: 'laugh', look: 1, armsDo: ['hips', 'up'] }),
  teacher: guest('小姑娘', {
    sex: 'f',
    age: 'child',
    hair: 'twin',
    outfit: 'worker',
    mood: 'smug',
    look: -1,
    wears: ['helmet'],
    armsDo: ['up', 'hips'],
    holds: [at(rod('M0,20V-150', '#C98A4E', 6, { line: 4 }), 0, 0, { turn: -20 }), undefined],
  }),
  banner: card.plain(
    card.ground('rays', '#7FC4E8'),
    [head({ as: 'emperor', wears: ['beadCrown', 'goatee'], mood: 'scared', look: 1 }), 110, 138, { scale: 0.74 }],
    [
      stack(
        cel('M-50,0C-50,-62 50,-62 50,0z', C.yellow, { inside: fill('M-12,-60h24v70h-24z', '#FFE48A') }),
        cel(roundRect(-60, -8, 120, 16, 8), C.yellow),
      ),
      110,
      66,
      { turn: -7 },
    ],
    [stack([0, 1, 2].map((i) => cel(roundRect(-52 + (i % 2) * 10, 30 - i * 34, 104, 34, 5), '#D9604C'))), 232, 124],
  ),
});

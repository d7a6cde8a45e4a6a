/** The lost property office keeps its finds in little drawers, and takes people at their word. */
import {
  at,
  bust,
  C,
  card,
  carton,
  cel,
  clipTo,
  ellipse,
  fill,
  framed,
  guest,
  INK,
  LOOKS,
  ladder,
  line,
  live,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  tower,
  words,
} from '../../../../kit/index.ts';

/**
 * Shut drawers and the banner's ground share this colour; open ones are lighter.
 */
const WOODEN = '#B5723F';
/**
 * Middles of the six columns, 170 apart. A front is 124 × 1.26, about 156 wide, so 14 remain
 * between neighbours, and the outermost run slightly past the edges of the 1000. There must be as
 * many as there are signs in a row.
 */
const COLUMNS = [75, 245, 415, 585, 755, 925];
/**
 * Middles of the three rows, 138 apart. A shut front is 126 high at full size, which leaves 12
 * between rows. The office at the end uses the same step.
 */
const ROWS = [146, 284, 422];
/** Between them is one drawer as large as four: `''` lies behind it. */
const SIGNS = [
  ['方向感', '面子', '', '', '失重', '失声'],
  ['茶杯', '失恋', '', '', '失眠', '三和四'],
  ['失忆', '饭碗', '失约', '雨伞', '失控', '手套'],
];
/** Only what is shut has a sign: whose the rest is shows on whoever lacks it. */
const SIGNED = ['失眠', '失忆'];
/**
 * Fronts and the compartments behind them are both enlarged by this, so they go on fitting each
 * other. The steps in `COLUMNS` and `ROWS` are plain numbers and do not follow it.
 */
const SIZE = 1.26;
/**
 * Shut, it is a whole panel of 124 by 100. Open, only a lower strip of 46 remains, a little wider
 * at 132, so that it seems to come forward and leaves the contents in view. A sign listed in
 * `SIGNED` gets a plaque, with the knob below it while shut; anything else gets a knob alone.
 * Conditions that fail hand `false` to `stack`, which draws nothing for it. The outer `at` only
 * enlarges, so callers place the result in room units.
 */
const front = (sign: string, open: boolean) =>
  at(
    stack(
      cel(open ? roundRect(-66, 8, 132, 46, 6) : roundRect(-62, -50, 124, 100, 6), open ? '#D08A4E' : WOODEN, {
        line: 4,
      }),
      !open && line(roundRect(-52, -40, 104, 80, 4), '#96592E', 4),
      SIGNED.includes(sign)
        ? at(plaque(sign, 25, { colour: '#FFF3D6', line: 3 }), 0, open ? 31 : -12)
        : cel(ellipse(0, open ? 31 : 0, 12, 10), '#E8B860', { line: 3 }),
      SIGNED.includes(sign) && !open && cel(ellipse(0, 22, 9, 7), '#E8B860', { line: 3 }),
    ),
    0,
    0,
    { scale: SIZE },
  );
/**
 * Joins each sign to its column and row and drops the four blanks, so 14 of 18 places remain. 三和四,
 * for instance, is the sixth in the second row and lands at (925, 284). `wall` and `fronts` both
 * draw from this list, which keeps every compartment behind its own front.
 */
const cells = SIGNS.flatMap((row, r) =>
  row.flatMap((sign, c) => (sign ? [{ x: COLUMNS[c] ?? 0, y: ROWS[r] ?? 0, sign }] : [])),
);
/**
 * Holds what is behind the things: compartments without their fronts. The row of shut drawers at y
 * 8 is cut by the upper edge, so the cabinet seems to go on above. The dark hole, 338 to 662
 * across and 80 to 356 down, takes the place of the four blanks; the neighbouring compartments end
 * near 323 and begin again near 677, so it must not grow much wider.
 */
const wall = ownScene(
  fill('M0,0H1000V780H0z', '#8A5230'),
  COLUMNS.map((x) => at(front('', false), x, 8)),
  cells.map(({ x, y }) =>
    at(
      stack(cel(roundRect(-62, -52, 124, 102, 6), '#E3B477', { line: 4 }), fill('M-59,-49h118v14h-118z', '#B98248')),
      x,
      y,
      { scale: SIZE },
    ),
  ),
  // Somebody sits in the dark.
  cel(roundRect(338, 80, 324, 276, 8), '#3B2530'),
  cel('M-20,502H1020V528H-20z', '#6E3F28'),
  fill('M0,530H1000V780H0z', '#C9BBAF'),
  line(
    'M0,590H1000M0,680H1000M160,530L60,780M360,530L310,780M560,530V780M760,530L810,780M940,530L1040,780',
    '#B3A396',
    5,
  ),
);
/**
 * A layer of its own, so that what lies in a drawer can be placed between `wall` and this and be
 * partly covered. Everything is moved by -500 and -390 to put the middle of the room at the
 * origin: the first drawer goes from (75, 146) to (-425, -244). The frame has the same corner and
 * the room's full size, so the layer fits exactly when set in the middle of the room. The large
 * front covers y 262 to 358, the bottom of the dark hole.
 */
const fronts = framed(
  at(
    stack(
      cells.map(({ x, y, sign }) => at(front(sign, true), x, y)),
      cel(roundRect(326, 262, 348, 96, 8), '#D08A4E', { inside: line(roundRect(338, 274, 324, 72, 6), '#A8693A', 5) }),
      at(plaque('失手', 38, { colour: '#FFF3D6' }), 400, 312),
    ),
    -500,
    -390,
  ),
  -500,
  -390,
  1000,
  780,
);
/**
 * Pupils and glints are shifted alike in both eyes, so they look the same way, down to the right.
 * They are white on the dark hole, with no face around them; the rules swap them for `peek` when
 * 12 is found.
 */
const eyes = stack(
  [-26, 26].map((x) =>
    stack(
      fill(ellipse(x, 0, 20, 23), '#FFFFFF'),
      fill(ellipse(x + 5, 6, 9, 11), INK),
      fill(ellipse(x + 8, 2, 3), '#FFFFFF'),
    ),
  ),
);

/**
 * `x` is the middle of the leg, so a pair comes from two calls. With `laced` a lace hangs from the
 * shoe: it starts at y 52 and, after 100 and 146 more, ends at 298, far below the sole at 74. In
 * `shoes` only the right one has it, and on the banner neither.
 */
const leg = (x: number, laced: boolean) =>
  stack(
    cel(path`M${x - 17},-50h34v92h-34z`, '#5B4A72', { line: 5 }),
    cel(path`M${x - 24},38h48q10,32 -10,36h-30q-18,-4 -8,-36z`, '#3B3450', { line: 5 }),
    laced && rod(path`M${x},52c34,18 2,60 14,100s10,96 8,146`, '#FFFFFF', 5, { line: 2.5 }),
  );
/**
 * Clipping cuts the picture along a zigzag but leaves that edge without an outline. The ink line
 * follows the same corners, (-8, -20), (12, 0) and (-8, 20), nearly enough to supply it. Change
 * one and the other must change too.
 */
const heart = stack(
  clipTo(prop('red-heart', 88), 'M-60,-60H8L-8,-20L12,0L-8,20L6,60H-60z'),
  line('M4,-24L-8,-18L12,0L-8,20L2,36', INK, 6),
);
/** The one that she has kept. */
const otherHalf = clipTo(prop('red-heart', 110), 'M60,-60H10L-10,-24L14,0L-10,24L8,60H60z');
/**
 * Brim and bobble come after the cloth to cover its lower edge and its tip. It is drawn once for
 * two uses: at 0.8 as find 9, and at 1.3 on the head of `awake` once he has it back.
 */
const nightcap = stack(
  cel('M-46,20C-46,-20 -20,-40 10,-38C40,-36 66,-20 70,10C56,0 46,0 44,4V20z', '#9ED8C6'),
  cel(roundRect(-50, 14, 98, 18, 9), '#FFFFFF'),
  cel(ellipse(70, 14, 11), '#FFFFFF'),
);
/** For those who cannot be seen any more. */
const bag = stack(
  cel('M-84,-52L-68,-66L-50,-54L-30,-68L-10,-54L12,-68L32,-54L52,-66L70,-54L84,-62L88,144H-88z', '#D9A566', {
    inside: line('M-62,-40V128M66,-44V128', '#B98248', 5),
  }),
  [-30, 30].map((x) => stack(fill(ellipse(x, 34, 19, 21), '#3B2530'), fill(ellipse(x, 38, 9, 11), '#FFFFFF'))),
  line('M-22,84Q0,68 22,84', '#3B2530', 7),
);
/** Under eyes that have not been shut for days. */
const rings = line('M-44,22q14,14 30,2M14,24q16,12 30,-2M-40,30q12,10 24,2M18,32q12,8 22,-2', '#8A5FBF', 5);
/**
 * The bridge runs to 18 on each side and the lenses begin at 14, so its ends are hidden under
 * them. `forgets` wears these on his head from the start.
 */
const spectacles = stack(
  line('M-18,0H18', INK, 6),
  [-34, 34].map((x) => cel(ellipse(x, 0, 20, 17), '#DDF3FB', { line: 6 })),
);
/**
 * 北 is turned by 180 degrees, so the map is seen to be upside down. The creases are drawn beyond
 * the paper's edge so that they reach it everywhere. `turned` holds it with the hand at -96 and
 * moves it by 96, which brings it to the middle between both hands.
 */
const map = stack(
  cel('M-90,-60L-30,-46L30,-60L90,-46V60L30,46L-30,60L-90,46z', '#FFF6E3', {
    inside: line('M-30,-60V70M30,-70V60M-80,20Q-20,-30 20,10T90,-10', '#7FB069', 7),
  }),
  at(words('北', 34, { colour: C.red }), 0, 30, { turn: 180 }),
);
/**
 * Two rings of one radius, 22 thick in ink and 13 in colour, leave an outline of 4.5 inside and
 * out. The spokes come last and run into the ring so that no gap shows. `racer` holds it at -52
 * and shifts it by 52, back to his middle.
 */
const wheel = stack(
  line(ellipse(0, 0, 50), INK, 22),
  line(ellipse(0, 0, 50), '#5A4A6E', 13),
  line('M-46,0H46M0,0V46', INK, 10),
);
/** Somebody who comes without something, and goes with it. */
const lacks = (
  who: string,
  look: PersonOptions,
  whole: [PersonOptions, PersonOptions],
  more: Parameters<typeof repaired>[3] = {},
) => repaired(who, look, { whole }, more);
/** Feathers on a stick. */
const duster = stack(
  rod('M0,30V-50', '#C98A54', 10),
  [
    [34, 96, '#F08A3C'],
    [24, 104, '#FFC766'],
  ].map(([spread, length, colour], row) =>
    [-1.5, 1.5, -1, 1, -0.5, 0.5, 0].map((side) =>
      at(
        cel(ellipse(0, -Number(length) / 2, 15, Number(length) / 2 + 6), String(colour), { line: 3.5 }),
        0,
        -44 - row * 4,
        {
          turn: side * Number(spread),
        },
      ),
    ),
  ),
  cel(ellipse(0, -44, 13, 10), '#C98A54', { line: 4 }),
);
/**
 * Spread into both `keeper` and `duster`, which are the same person in two poses, so clothes are
 * changed here and only here. `as const` keeps values such as 'old' as literals, which the
 * options' types can then accept.
 */
const KEEPER = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'police',
  colour: '#5B8DE0',
  wears: ['glasses', ['cap', '#27356E']],
} as const;
/**
 * Spreading the text gives its four characters, set one below the other at 26, 68, 110 and 152, so
 * they end before the cloth narrows at 168. A longer text would run into the point. The two hands
 * are drawn last, since they have to close over the rod; who holds it stands behind.
 */
const pennant = stack(
  cel(roundRect(-92, -12, 184, 16, 8), '#F2C14E'),
  cel('M-80,0H80V168L0,204L-80,168z', '#D8303F', { inside: line('M-70,0V162L0,192L70,162V0', '#FFD56B', 6) }),
  [...'拾人不昧'].map((letter, i) => at(words(letter, 42, { colour: '#FFE9A0' }), 0, 26 + i * 42)),
  [-62, 62].map((x) =>
    cel(roundRect(x - 16, -20, 32, 30, 12), '#FFD2A8', { inside: line(path`M${x - 5},-8v12M${x + 5},-8v12`, INK, 3) }),
  ),
);

/** To stand on: two feet, and what they weigh. */
const scales = stack(
  cel(roundRect(-42, -34, 84, 72, 16), '#8FC7F2'),
  cel('M-24,-8Q-22,-28 0,-28Q22,-28 24,-8z', '#FFFFFF', { line: 3.5, inside: line('M0,-8L9,-22', C.red, 4) }),
  fill(ellipse(-16, 14, 9, 14) + ellipse(16, 14, 9, 14), '#FFFFFF', { opacity: 0.8 }),
);

/**
 * In everybody made by `lacks`, state 0 shows the loss and state 1 the thing returned, and the
 * rules call `wear(owner, 'whole', 1)`, so the two must not change places. Extra layers count in
 * the same way: for `bag` state 0 is the bag and 1 is nothing, for `cap` 0 is nothing and 1 the
 * nightcap. `floats` has a shadow only in state 1, when her weight is back. `peek` and 12 share
 * one look, so that both are seen to be the same man. `closed1` and `closed2` are shut fronts for
 * the two signs in `SIGNED`.
 */
export default pictures('f20874', {
  bg: wall,
  fronts,
  // He stands on a rung, and it goes on behind his legs.
  tall: ladder({ height: 300, lean: -22 }),
  keeper: guest('管理员', {
    ...KEEPER,
    mood: 'calm',
    look: -1,
    armsDo: ['hips', { to: [76, 176] }],
    holds: [undefined, at(duster, 0, 0, { turn: 10 })],
  }),
  // She has found a shoelace, and whoever is on it.
  finder: guest('小朋友', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'kid',
    colour: C.yellow,
    mood: 'happy',
    armsDo: ['hips', { to: [72, 122] }],
  }),
  // Each of them shows what is missing, and then has it.
  faceless: lacks(
    '没脸的',
    { hair: 'short', outfit: 'suit' },
    [
      { mood: 'sad', armsDo: ['shrug', 'shrug'] },
      { bears: { face: prop('performing-arts', 120) }, armsDo: ['hips', 'wave'] },
    ],
    { bag: ['hair', at(bag, 0, 4, { scale: 0.9 }), false] },
  ),
  jobless: lacks('抱箱子的', { hair: 'receding', outfit: 'suit', colour: '#7A6A8C' }, [
    { mood: 'sad', pose: 'hug', hugs: tower([carton(), prop('potted-plant', 76)]) },
    { mood: 'happy', armsDo: [undefined, 'eat'], holds: [prop('cooked-rice', 96, { y: -20 }), undefined] },
  ]),
  awake: lacks(
    '抱枕头的',
    { hair: 'spiky', outfit: 'pyjamas', colour: '#9ADBE8' },
    [
      { mood: 'shock', bears: { face: rings }, pose: 'hug', hugs: cel(roundRect(-64, -44, 128, 88, 24), '#FFFFFF') },
      { mood: 'sleep', armsDo: ['hips', 'stand'] },
    ],
    { cap: ['hair', false, at(nightcap, 0, 14, { scale: 1.3 })] },
  ),
  forgets: lacks(
    '老爷爷',
    { age: 'old', hair: 'bald', outfit: 'vest' },
    [
      { mood: 'doubt', look: 1, armsDo: [undefined, { to: 'mouth' }] },
      { mood: 'laugh', shows: prop('notebook', 120) },
    ],
    { glasses: ['hair', at(spectacles, 0, 30)] },
  ),
  mute: lacks('没声的', { sex: 'f', hair: 'bob', outfit: 'dress' }, [
    { mood: 'angry', face: { mouth: 'laugh' }, armsDo: [{ to: 'neck' }, { to: 'neck' }] },
    { mood: 'laugh', armsDo: [undefined, { to: [60, 220] }], holds: [undefined, prop('loudspeaker', 110)] },
  ]),
  counts: lacks('数数的', { age: 'child', hair: 'crew', outfit: 'school' }, [
    { mood: 'doubt', look: 1, shows: note(['1 2', '5 6'], { width: 130, height: 116, size: 46 }) },
    { mood: 'happy', shows: note(['123', '456'], { width: 140, height: 116, size: 46 }) },
  ]),
  halved: lacks('哭的姑娘', { sex: 'f', hair: 'long', outfit: 'skirt', colour: C.pink }, [
    { mood: 'cry', armsDo: [undefined, { to: [70, 200] }], holds: [undefined, at(otherHalf, 10, -30)] },
    { mood: 'love', shows: stack(prop('red-heart', 120), line('M6,-34L-10,-22L14,0L-10,24L2,50', '#FFFFFF', 6)) },
  ]),
  turned: lacks('看地图的', { hair: 'short', outfit: 'tee', colour: C.orange, wears: ['backpack'] }, [
    { back: true, armsDo: [{ to: [-96, 250] }, { to: [96, 250] }], holds: [at(map, 96, -20), undefined] },
    { mood: 'happy', shows: prop('compass', 120) },
  ]),
  floats: lacks('飘着的', { sex: 'f', hair: 'bun', outfit: 'tee', colour: C.teal, shadow: false }, [
    { mood: 'scared', armsDo: ['shrug', 'shrug'], legsDo: [{ to: [-46, 26] }, { to: [30, 14] }] },
    { mood: 'happy', armsDo: ['hips', 'hips'], shadow: true },
  ]),
  racer: lacks('赛车手', { outfit: 'worker', colour: C.red, wears: ['helmet'] }, [
    { mood: 'scared', armsDo: [{ to: [-52, 206] }, { to: [52, 206] }], holds: [at(wheel, 52, 0), undefined] },
    { mood: 'happy', shows: prop('racing-car', 150) },
  ]),
  waits: lacks('看表的', { hair: 'curly', outfit: 'suit', colour: '#4F7FB0', wears: ['moustache'] }, [
    { mood: 'sad', look: -1, armsDo: [{ to: [-40, 226] }, 'hips'], holds: [prop('watch', 84), undefined] },
    { mood: 'cry', armsDo: [undefined, { to: [60, 200] }], holds: [undefined, prop('wilted-flower', 120, { y: -30 })] },
  ]),
  shoes: stack(leg(-34, false), leg(36, true)),
  eyes,
  peek: bust({ ...LOOKS.thief, mood: 'scared' }, 40),
  // The same office, later.
  office: ownScreen(
    fill('M0,0H1000V1750H0z', '#8A5230'),
    [0, 1, 2, 3, 4, 5, 6, 7].flatMap((row) =>
      [80, 248, 416, 584, 752, 920].map((x) => at(front('', false), x, 240 + row * 138)),
    ),
    fill('M0,1290H1000V1750H0z', '#C9BBAF'),
    line('M0,1290H1000', '#6E3F28', 20),
    [90, 60].map((more) =>
      fill(roundRect(262 - more, 560 - more, 416 + more * 2, 440 + more * 2, 80), '#FFE3A6', { opacity: 0.16 }),
    ),
  ),
  drawer: stack(
    cel(roundRect(-158, -306, 316, 332, 10), '#FFE3A6', { shift: [0, 12] }),
    cel('M-150,-16L-176,16V116H176V16L150,-16z', '#D08A4E'),
    cel(roundRect(-176, 10, 352, 112, 8), '#D08A4E', { inside: line(roundRect(-164, 22, 328, 88, 6), '#A8693A', 5) }),
    at(plaque('失手', 38, { colour: '#FFF3D6' }), 112, 66),
  ),
  found: live('thief', {
    mood: 'doubt',
    look: 1,
    pose: 'sit',
    shadow: false,
  }),
  number: stack(
    line('M-34,-66Q-16,-30 0,-24Q16,-30 34,-66', INK, 5),
    at(plaque('12号', 34, { colour: '#FFE27A' }), 0, 0, { turn: -4 }),
  ),
  duster: guest('管理员', {
    ...KEEPER,
    mood: 'happy',
    look: -1,
    armsDo: [{ to: [-76, 262] }, 'hips'],
    holds: [at(duster, 0, 0, { turn: -80 }), undefined],
  }),
  honest: guest('小朋友', {
    age: 'child',
    sex: 'f',
    hair: 'twin',
    outfit: 'kid',
    colour: C.yellow,
    mood: 'laugh',
    look: 1,
  }),
  pennant,
  banner: card.plain(
    card.ground('boards', WOODEN),
    [cel(roundRect(-124, -90, 248, 190, 8), '#3B2530'), 160, 60],
    [eyes, 160, 48],
    [cel(roundRect(-138, 0, 276, 56, 8), '#D08A4E'), 160, 86],
    [stack(leg(-34, false), leg(36, false)), 160, 118, { scale: 0.74 }],
  ),
  closed1: front('失眠', false),
  closed2: front('失忆', false),
  umbrella: prop('umbrella', 90),
  cup: prop('hot-beverage', 84),
  glove: prop('gloves', 94),
  1: prop('cooked-rice', 84),
  2: prop('performing-arts', 86),
  3: stack(
    at(words('3', 66, { colour: '#FF5C6A', line: 6 }), -22, 0),
    at(words('4', 66, { colour: '#3DB4F2', line: 6 }), 24, 6),
  ),
  4: prop('compass', 82),
  5: prop('notebook', 82),
  6: at(heart, 0, 0, { scale: 1.0 }),
  7: stack(prop('loudspeaker', 84), prop('adhesive-bandage', 52, { x: 28, y: -8, turn: 90, line: 3 })),
  8: prop('racing-car', 112),
  9: at(nightcap, 0, 0, { scale: 0.8 }),
  10: stack(line('M-50,54Q-40,20 -34,10M50,54Q40,20 34,10', INK, 4, { dash: '6 8' }), at(scales, 0, 6)),
  11: prop('wilted-flower', 88),
  12: bust({ ...LOOKS.thief, mood: 'shy' }, 60),
});

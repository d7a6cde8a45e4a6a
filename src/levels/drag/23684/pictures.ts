/** The classroom of the university for the old, seen as worried relatives do: through the little window in its door. */
import {
  arm,
  at,
  banknote,
  buns,
  C,
  card,
  cel,
  changing,
  clothBanner,
  cutOut,
  type Drawing,
  dyed,
  ellipse,
  fill,
  grip,
  head,
  INK,
  LOOKS,
  line,
  live,
  note,
  onFeet,
  ownHands,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  put,
  repaired,
  rod,
  roundRect,
  scene,
  schoolDesk,
  shelf,
  springOnion,
  stack,
  steaming,
  thermos,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * One shrimp prop does for all the strokes: it is dyed a near-white, then set at x, y with its own
 * turn. The finished sheet of pair 1 uses it three times, at sizes 92, 84 and 92.
 */
const ink = (size: number, x: number, y: number, turn: number) =>
  at(dyed(prop('shrimp', size), '#F4F6FF'), x, y, { turn });
/**
 * The marks come last in the stack, so they lie on top of the sheet and its two rods. The rods are
 * 284 wide against 260, which leaves 12 sticking out on either side, and they overlap the sheet by
 * 4 at top and bottom so that no gap shows. Called without marks it gives the blank sheet that
 * pair 1 starts from.
 */
const paper = (...marks: Drawing[]) =>
  stack(
    cel(roundRect(-130, -84, 260, 168, 4), '#FFFDF4'),
    cel(roundRect(-142, -96, 284, 16, 7), '#A8673A'),
    cel(roundRect(-142, 80, 284, 16, 7), '#A8673A'),
    marks,
  );
/**
 * Three tiers come from one formula: widths 124, 92 and 60, with tops at -30, -64 and -98. The
 * step of 34 is 2 less than the height of 36, so the tiers touch. The fallback to pink is for the
 * type checker, as the three indices 0 to 2 all find a colour.
 */
const cake = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-62 + i * 16, -30 - i * 34, 124 - i * 32, 36, 8), ['#FFC3D6', '#FFFFFF', '#FFE08A'][i] ?? C.pink),
  ),
  at(buns(1, 44), 0, -122),
  [-40, 0, 40].map((x) => at(buns(1, 24), x, -34)),
);
/**
 * The two surface marks are measured from the edges, not from the middle, so they stay inside at
 * both widths in use. At 116 they start at -48 and 32, at 56 they start at -18 and 2.
 */
const half = (width: number) =>
  cel(roundRect(-width / 2, -22, width, 44, 4), '#8496B4', {
    inside: line(path`M${-width / 2 + 10},-6h14M${width / 2 - 26},8h14`, '#6A7C9C', 4),
  });
/**
 * Both states stand around the same origin, so the change in pair 9 does not jump. The halves are
 * 56 wide, together 4 less than the whole of 116, and they are pushed apart, lowered by 8 and
 * tilted in opposite directions.
 */
const brick = (split: boolean) =>
  split ? stack(at(half(56), -42, 8, { turn: -26 }), at(half(56), 44, 8, { turn: 28 })) : half(116);
/**
 * The hanger is drawn first, so the cloth covers its lower part and the hook stays free. Both
 * garments begin with the same neckline at -34 and 34, which keeps them on the hanger when pair 10
 * changes. The creases are a picture of their own laid over this one, so that the thermos rule can
 * hide them without touching the vest.
 */
const shirt = (royal: boolean) =>
  stack(
    line('M0,-14q-12,-16 4,-20M-46,12L0,-14L46,12', INK, 6),
    royal
      ? stack(
          cel('M-34,4Q0,22 34,4L96,40L82,84L48,66V150H-48V66L-82,84L-96,40z', '#E0453A', {
            inside: line('M-50,140h100', '#FFD95E', 14),
          }),
          prop('dragon', 84, { y: 76, line: 3 }),
        )
      : cel('M-34,4Q-30,34 0,36Q30,34 34,4L46,12L44,110H-44L-46,12z', '#FFFFFF', {
          inside: line('M-30,70h10M14,84h12', '#E3D6E2', 5),
        }),
  );
/**
 * The big drum has radius 52 around y -40 and therefore ends at 12, about level with the stands,
 * which end at 10. The cymbals sit exactly on the upper ends of the stands at -104 and 104, so a
 * stand and its cymbal have to move together.
 */
const drums = stack(
  cel(ellipse(0, -40, 52), '#E8455E', { inside: fill(ellipse(0, -40, 36), '#FFF6E3') }),
  at(
    stack(cel(roundRect(-28, -24, 56, 36, 5), '#FFCB3D'), cel(ellipse(0, -24, 28, 9), '#FFF6E3', { line: 3 })),
    -62,
    -84,
  ),
  at(
    stack(cel(roundRect(-28, -24, 56, 36, 5), '#4FB3F0'), cel(ellipse(0, -24, 28, 9), '#FFF6E3', { line: 3 })),
    62,
    -84,
  ),
  line('M-104,10V-124M104,10V-124', INK, 5),
  at(cel(ellipse(0, 0, 36, 7), '#FFCB3D'), -104, -124, { turn: -10 }),
  at(cel(ellipse(0, 0, 36, 7), '#FFCB3D'), 104, -124, { turn: 10 }),
);
/**
 * Unlike the pictures centred on their origin, the tin stands on y 0. The lid runs from -88 to -70
 * and laps over the body, which starts at -76, with 4 to spare on either side.
 */
const tin = stack(
  cel(roundRect(-42, -76, 84, 76, 8), '#3F6FC8', { inside: line('M-44,-20h88', '#FFE08A', 8) }),
  cel(roundRect(-46, -88, 92, 18, 6), '#2F57A6'),
  prop('cookie', 44, { y: -44, line: 3 }),
);
/**
 * The origin lies in the body of the bubble, not at the tip of the tail, so x and y say where the
 * word goes. The body is 76 wide whatever the text, enough for the single characters used here; a
 * longer word would need a wider path.
 */
const bubble = (text: string, x: number, y: number, colour: string) =>
  at(
    stack(
      cel('M-30,-24H30Q38,-24 38,-14V10Q38,20 30,20H0L-14,34L-12,20H-30Q-38,20 -38,10V-14Q-38,-24 -30,-24z', colour),
      words(text, 28, {}),
    ),
    x,
    y,
  );

/**
 * One path serves the hole in the door and both lines around it, so they cannot drift apart. The
 * dark line of 22 lies under the light one of 12, which leaves a dark edge of 5 on both sides of
 * the light one.
 */
const WINDOW = roundRect(-344, -440, 688, 792, 26);

/** What he does once he has learnt it; behind the desk one sees the upper half. */
const LESSONS: PersonOptions[] = [
  { mood: 'shy', pose: 'wave' },
  { mood: 'smug', armsDo: ['hips', 'wave'], holds: [undefined, prop('paintbrush', 110)] },
  { mood: 'happy', pose: 'cheer', wears: ['moustache', 'chef'] },
  { mood: 'wink', armsDo: ['hips', 'wave'], holds: [undefined, prop('magic-wand', 110)] },
  { mood: 'calm', armsDo: ['hips', 'wave'], holds: [undefined, prop('hammer', 110)] },
  { mood: 'love', armsDo: ['up', 'bar'], holds: [undefined, prop('rose', 90)] },
  { mood: 'talk', pose: 'shrug' },
  { mood: 'doubt', pose: 'think' },
  { mood: 'smug', armsDo: ['hips', 'wave'], holds: [undefined, prop('scissors', 100)] },
  { mood: 'angry', armsDo: ['hips', 'up'] },
  { mood: 'smug', pose: 'bar', wears: ['moustache', 'opera'] },
  { mood: 'laugh', pose: 'cheer', holds: [prop('chopsticks', 80), prop('chopsticks', 80)] },
];

/** On her glasses. */
const fog = fill(ellipse(-24, 9, 17, 16) + ellipse(24, 9, 17, 16), '#F4FBFF', { opacity: 0.94 });
/**
 * The order makes the depth: rim, dark opening, contents, and the front of the purse last.
 * Contents drawn after the front would float before the purse, and contents drawn before the
 * opening would vanish behind it.
 */
const purseOf = (inside: Drawing[]) =>
  stack(
    cel(ellipse(0, -44, 116, 44), C.pink),
    cel(ellipse(0, -42, 94, 29), '#5A3A5A', { line: 4 }),
    inside,
    cel('M-112,-36Q-128,70 -60,88Q0,100 60,88Q128,70 112,-36Q60,0 0,0T-112,-36z', '#FFB3CC'),
  );
/** Wide open, and nobody in but a spider. */
const purse = stack(
  cel('M-104,-40Q-120,70 -60,84Q0,96 60,84Q120,70 104,-40z', '#F7DCE6', {
    inside: line('M-70,30q20,14 40,0M10,50q24,14 46,-4', '#D9A8BC', 6),
  }),
  cel(ellipse(0, -44, 116, 44), C.pink),
  cel(ellipse(0, -42, 94, 29), '#5A3A5A', { line: 4 }),
  at(line('M-60,-10L0,20L60,-10M0,-24V20M-36,0Q0,-16 36,0M-18,10Q0,0 18,10', '#E9DFF2', 3), 0, -44),
  cel(ellipse(-12, -94, 13) + ellipse(14, -92, 13), C.yellow),
);

/**
 * The keys become picture names and have to match those in the wants of the level and in the token
 * list of the scene; their order here does not matter. They are spread into the picture set ahead
 * of most other entries, so a key that equals a later name, such as desk, would lose its bill.
 */
const COURSES = {
  hua: '国画',
  diao: '雕刻',
  yu: '外语',
  qi: '下棋',
  quan: '功夫',
  dan: '蛋糕',
  mo: '魔术',
  wu: '跳舞',
  jing: '盆景',
  gu: '打鼓',
  xiu: '刺绣',
};
/**
 * The red band takes the top 9 units, from -26 to -17. What stays white has its middle at 4.5,
 * which is why the text sits 4 below the centre.
 */
const bill = (course: string) =>
  stack(
    cel(roundRect(-47, -26, 94, 52, 5), '#FFFFFF', { line: 4, inside: fill('M-47,-26H47V-17H-47z', '#E8455E') }),
    at(words(course, 36), 0, 4),
  );

/**
 * The names given here are what the scene and the runs ask for. LESSONS is picked by number: entry
 * 0 is how he starts, and learning course 4 wears entry 4, the one with the hammer, so the list
 * must keep the order of the courses. Grandmother works the same way, with entry 1 bringing the
 * tea and the fog on her glasses. In the changing pairs the first picture is the thing to practise
 * on and the second what comes of it.
 */
export default pictures('f23684', {
  bg: scene(
    place('classroom.kindergarten', {
      size: 'full',
      time: 'day',
      things: 'none',
      wall: '#E9E4F5',
      floor: '#D9A574',
      without: ['window'],
    }),
    put(window({ width: 190, height: 180 }), 500, 690),
    put(clothBanner('老年大学', { width: 400 }), 500, 560),
    put(shelf([], { width: 216 }), 276, 856),
    put(rod('M0,0H120', '#A8673A', 9), 680, 574),
  ),
  ...Object.fromEntries(Object.entries(COURSES).map(([name, course]) => [name, bill(course)])),
  banner: card.plain(
    '#5C8FD8',
    [head({ ...LOOKS.grandpa, mood: 'wink', wears: ['moustache', 'mortarboard'] }), 192, 122, { scale: 1.3, turn: 6 }],
    [note(['学费'], { width: 96, height: 66, size: 42 }), 62, 44, { turn: -12 }],
    [head({ ...LOOKS.chengNuo, mood: 'cry', look: 1 }), 56, 134, { scale: 0.72 }],
  ),
  ye: repaired('grandpa', { outfit: 'school', wears: ['moustache', 'backpack'] }, { whole: LESSONS }),
  desk: schoolDesk({ width: 400, height: 184 }),
  grandma: repaired(
    'grandma',
    { look: -1 },
    {
      whole: [
        { mood: 'smug', pose: 'crossed' },
        {
          mood: 'happy',
          pose: 'hold',
          holds: [undefined, steaming(prop('teacup-without-handle', 70))],
          bears: { face: fog },
        },
      ],
    },
  ),
  thermos: onFeet(steaming(thermos(104))),
  /** On a vest that has not seen an iron. */
  creases: line('M-34,-20l14,12l-10,12l18,14M30,-26l-16,14l12,12l-20,16l8,14M-8,-8l10,10l-12,10', '#8F86A8', 5),
  /** It is still round. */
  full: stack(
    at(arm('fist', { sleeve: C.orange }), -90, 40, { turn: -10 }),
    purseOf(
      [-60, -20, 24, 62].map((x, i) =>
        at(banknote('100', { width: 92 }), x, -66 - (i % 2) * 16, { turn: -70 + i * 12 }),
      ),
    ),
    at(grip({}, 1.2), -104, 20, { turn: -90 }),
  ),
  /** Of the door, on our side. */
  frame: stack(
    cutOut(fill(roundRect(-500, -880, 1000, 1760, 0), '#5C9A88'), WINDOW),
    line(WINDOW, '#3D2436', 22),
    line(WINDOW, '#F0DCC0', 12),
  ),
  pane: scene(place('classroom.kindergarten', { size: 'full', time: 'day', things: 'none', wall: '#E9E4F5' })),
  grad: live('grandpa', {
    as: 'graduate',
    wears: ['moustache', 'mortarboard'],
    armsDo: ['wave', { to: [112, 254] }],
    mood: 'laugh',
  }),
  /** It comes out of the window, over the frame, down to the purse. */
  bill: stack(
    cel('M-132,-400H132V300Q150,420 118,560Q60,590 0,572T-128,560Q-104,420 -132,300z', '#FFFDF4', {
      line: 7,
      inside: stack(
        fill('M-140,-400H140V-300H-140z', '#E8455E'),
        line('M-140,-110H140M-140,60H140M-140,230H140M-140,400H140', '#E3D6C8', 7),
      ),
    }),
    at(words('学费', 82, { colour: '#FFFFFF' }), 0, -350),
    at(words('研究生', 66), 0, -206),
    at(words('三年', 76), 0, -26),
    at(words('先交', 92, { colour: '#E0303F' }), 0, 146),
    at(grip({}, 1.6), -128, -56, { turn: -90 }),
  ),
  /** Turned inside out: a button, and somebody who lived there. */
  purse: stack(
    ownHands({ colour: C.orange, apart: 250 }),
    at(purse, 0, -176),
    fill([0, 1, 2, 3].map((i) => ellipse(-8 - i * 14 + i * i * 5, -246 - i * 22, 5)).join(''), '#FFF6E3'),
    at(dyed(prop('butterfly', 96), '#E9D3A8'), -14, -366, { turn: -14 }),
    cel(ellipse(-46, -56, 15), C.yellow, { inside: fill(ellipse(-50, -56, 3) + ellipse(-42, -56, 3), INK) }),
  ),
  ...changing({
    1: [
      paper(),
      paper(
        ink(92, -74, -22, 10),
        ink(84, 14, 26, -30),
        ink(92, 78, -24, 50),
        prop('red-square', 20, { x: 108, y: 58, line: 2 }),
      ),
    ],
    2: [buns(1, 66), cake],
    3: [
      prop('womans-hat', 92),
      stack(prop('rabbit-face', 84, { y: -54 }), at(prop('womans-hat', 92), 0, 0, { turn: 180 })),
    ],
    4: [prop('wood', 76), dyed(prop('duck', 92), '#E0A060')],
    5: [
      prop('broom', 160, { turn: -20 }),
      stack(
        prop('broom', 190, { turn: -45 }),
        cel('M-16,2H16L52,62Q26,72 0,64Q-26,72 -52,62z', '#FF86AE', {
          inside: line('M-8,6L-22,60M8,6L22,60', '#D95C86', 5),
        }),
        prop('ribbon', 50, { y: -4, line: 3 }),
        prop('rose', 50, { x: 6, y: -92, turn: 20, line: 3 }),
        prop('musical-notes', 50, { x: -56, y: -56 }),
      ),
    ],
    6: [
      prop('black-bird', 92),
      stack(
        prop('black-bird', 92),
        bubble('早', -70, -60, '#FFE08A'),
        bubble('喵', 4, -100, '#BFE8B0'),
        bubble('汪', 46, -46, '#A8D8F5'),
      ),
    ],
    7: [prop('abacus', 100), stack(prop('laptop', 130), prop('chess-pawn', 54, { y: -22, line: 3 }))],
    8: [
      springOnion(120),
      stack(
        at(springOnion(100), -14, -64, { turn: -34 }),
        at(springOnion(80), 26, -54, { turn: 26 }),
        cel('M-60,-20H60L46,24H-46z', '#5C7FA8'),
        prop('rock', 34, { x: 30, y: -26, line: 3 }),
      ),
    ],
    9: [brick(false), brick(true)],
    10: [shirt(false), shirt(true)],
    11: [tin, drums],
  }),
});

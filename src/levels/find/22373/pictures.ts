/** Room 303 from beside the bed: its guest is a mountain under the hotel's largest quilt, and sleeps until spring. */
import {
  at,
  C,
  cage,
  calendar,
  cel,
  centred,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  INK,
  line,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  picture,
  pictures,
  plaque,
  poster,
  prop,
  put,
  rod,
  roundRect,
  slipper,
  stack,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the night stand, the bedposts and the post on the closing screen, so the bed keeps its
 * colour there.
 */
const WOOD = '#A8643F';
const leafOn = (x: number, y: number, turn: number, name = 'fallen-leaf') => prop(name, 62, { x, y, turn, line: 3.5 });
/** A young tree, with a point at one end. */
const toothpick = cel('M-60,-9H40L70,1L40,10H-60Q-66,0 -60,-9z', '#9A6A42', {
  inside: stack(line('M-50,-2h30M0,3h30', '#6E4526', 3), fill('M40,-12H80V14H40z', '#F0D0A0')),
});
/**
 * Drawn around its own middle, 148 by 392, for the swipe area of 150 by 380 that lies over it. The
 * cord starts at y 14, the lower edge of a knob with its centre at 4 and a radius of 10, so the
 * tag seems to hang from it. Move knob, cord and tag together.
 */
const wardrobeDoor = stack(
  cel(roundRect(-74, -196, 148, 392, 6), '#8A5A3C', {
    inside: line('M-50,-166h100v150h-100zM-50,20h100v146h-100z', '#6E4229', 7),
  }),
  cel(ellipse(-50, 4, 10), C.yellow),
  at(plaque('303', 30), 0, -136),
  rod('M-50,14V40', C.red, 4),
  at(plaque('别敲', 30, { colour: C.red }), -22, 62, { turn: -5 }),
);
/**
 * The dark inside has exactly the outline of the closed door, so hiding one and showing the other
 * leaves the frame still. The door itself becomes a narrow strip from x 74 to 104, which keeps the
 * opening clear for find 8.
 */
const openDoor = stack(
  cel(roundRect(-74, -196, 148, 392, 6), '#4A3555'),
  cel('M74,-196L104,-180V212L74,196z', '#8A5A3C'),
);
/**
 * Both states share the same 132 by 60 body, so they can change places at one spot. Closed, it
 * gets a handle; open, it gets a dark slot and a front pulled down to y 66, which is 36 below the
 * body. The front is a little wider, 144, and so looks nearer.
 */
const drawer = (open: boolean) =>
  stack(
    cel(roundRect(-66, -30, 132, 60, 5), '#C98A4E'),
    open
      ? [fill(roundRect(-58, -24, 116, 32, 3), '#5A3550'), cel(roundRect(-72, 22, 144, 44, 5), '#DDA066')]
      : cel(roundRect(-18, -7, 36, 11, 4), C.yellow, { line: 3 }),
  );
/**
 * Painted from back to front. Twelve stripes, 90 apart, are joined into one path; the last starts
 * at x 990, so only 10 of its 42 show. The skirting from y 546 to 564 is laid after the floor to
 * cover the joint at 560. The mattress ends at 584 and the bed frame starts at 578, so no wall
 * shows between them.
 */
const room = ownScene(
  '#7D87C9',
  fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 90, 0, 42, 560, 0)).join(''), '#8993D2'),
  fill('M0,560H1000V780H0z', '#8A4F6E'),
  line('M0,620H1000M0,700H1000', '#7C4462', 6),
  fill('M0,546H1000V564H0z', '#FFF6E6'),
  put(window({ width: 210, height: 190, weather: 'snow' }), 300, 190),
  put(cel(roundRect(-122, -12, 244, 24, 8), '#FFF6E6'), 300, 300),
  // The night stand, and the bed from its side.
  put(stack(cel(roundRect(-82, 0, 164, 22, 6), '#DDA066'), cel(roundRect(-74, 22, 148, 180, 5), WOOD)), 216, 498),
  put(cel('M-30,0V-290Q-30,-330 10,-330T50,-290V0z', WOOD), 330, 690),
  put(cel('M-24,0V-150Q-20,-180 10,-180T40,-150V0z', WOOD), 880, 690),
  put(cel(roundRect(0, 0, 540, 64, 14), '#FFF6E6'), 350, 520),
  put(cel(roundRect(0, 0, 560, 74, 6), '#C98A4E'), 340, 578),
);
/**
 * The outline runs from x -240 to 282 with its crest near y -262. The snow reaches past it, to y
 * -280 and x 300, so no blue is left along the top, and the pale hem starts 12 above the lower
 * corners. Reshape the hill and both have to follow.
 */
const HILL = 'M-240,96C-210,-40 -150,-250 10,-262C90,-266 130,-180 190,-150C260,-120 280,0 282,96Q20,130 -240,96z';
/** The quilt is a winter of its own. */
const quilted = cel(HILL, '#4F7FD0', {
  inside: stack(
    fill('M-240,-280H300V-120Q250,-90 214,-130T130,-96T60,-130T-20,-90T-90,-126T-150,-70L-260,-60z', '#F4F8FF'),
    [
      [-120, 26, 66],
      [-30, -20, 58],
      [60, 40, 72],
      [150, 0, 60],
      [222, 52, 54],
    ].map(([x = 0, y = 0, size = 60]) => prop('evergreen-tree', size, { x, y, line: 3 })),
    line('M-240,84Q20,116 282,84', '#9CC8F0', 12),
  ),
});
/**
 * `look` is spread last, so a caller can add to the sleeping bear or override it: the banner
 * passes only a nightcap and keeps animal and mood. With no argument it is the plain sleeper of
 * the bed and the dream.
 */
const sleeper = (look: PersonOptions = {}) => centred(head({ animal: 'bear', mood: 'sleep', ...look }));
/**
 * Two arcs at y -4 are closed eyes and the one at 8 is a mouth. The bolt is drawn after the cloud
 * because it starts on the cloud's flat base at y 20. It reaches down to 62, so at the cage's
 * scale of 1.25 the whole is about 130 high.
 */
const thunder = stack(
  cel('M-46,20C-66,20 -66,-10 -44,-14C-42,-42 -6,-48 6,-28C24,-44 50,-28 44,-8C66,-4 62,20 44,20z', '#7A86B8'),
  line('M-20,-4q7,7 14,0M10,-4q7,7 14,0M-2,8q5,5 10,0', INK, 4),
  cel('M4,20L-10,42H2L-6,62L20,34H8L16,20z', C.yellow, { line: 4 }),
);

/**
 * Keys are picture names for the scene, and bare numbers are finds. 4 and 10 serve twice, since
 * the honey and the log that are dragged use them too. Covers match what they bare: `leaf` has a
 * blank sheet of 92 just where 14 lies, and `straight` has the size of 15, which is turned by 24
 * because the rules tilt `straight` by that much before hiding it. Rows come from the index: the
 * slippers stand at x -108, -36, 36 and 108, every second one 12 lower.
 */
export default pictures('f22373', {
  bg: room,
  bear: stack(at(sleeper(), -232, -74, { turn: -10, scale: 1.2 }), at(quilted, 20, 6, { scale: 0.92 })),
  /** The quilt turned up, and who wears the slippers. */
  paws: stack(
    [-96, -34, 30, 94].map((x, i) =>
      at(
        stack(
          cel(ellipse(0, 0, 27, 25), '#A8673A'),
          fill(ellipse(0, 6, 13, 10), '#F2C79A'),
          fill([-13, 0, 13].map((toe) => ellipse(toe, -10 + Math.abs(toe) / 4, 5)).join(''), '#F2C79A'),
        ),
        x,
        12 + (i % 2) * 5,
      ),
    ),
    cel('M-140,-30Q0,-50 140,-32L134,4Q0,-16 -132,6z', '#DCE8FF', {
      inside: line('M-120,-12Q0,-32 120,-14', '#FFFFFF', 5),
    }),
  ),
  maid: halfHidden(
    guest('保洁阿姨', {
      sex: 'f',
      hair: 'bun',
      outfit: 'apron',
      colour: '#F2A15C',
      pose: 'cheeks',
      mood: 'shock',
      look: -1,
    }),
    140,
  ),
  // Night, a mountain that snores, and the alarm clock he has ordered.
  spring: ownScreen(
    fill('M0,0H1000V1750H0z', '#343A78'),
    fill(Array.from({ length: 12 }, (_, i) => roundRect(i * 90, 0, 42, 1180, 0)).join(''), '#3B4284'),
    at(window({ width: 250, height: 240, weather: 'snow' }), 300, 590),
    fill(roundRect(166, 462, 268, 256, 8), '#242A66', { opacity: 0.6 }),
    fill('M0,1170H1000V1750H0z', '#4A2F58'),
    cel('M96,1290V760Q100,700 150,700T204,760V1290z', WOOD),
    cel(roundRect(150, 1010, 900, 90, 20), '#FFF6E6'),
    cel(roundRect(140, 1084, 900, 110, 8), '#C98A4E'),
  ),
  mountain: at(quilted, 0, 0, { scale: 1.36 }),
  dreams: stack(
    cel(ellipse(0, 76, 190, 70), '#FFFFFF', { shade: '#D3D6EA' }),
    at(sleeper(), 0, 0, { turn: -8, scale: 1.9 }),
  ),
  clerk: guest('前台', {
    as: 'doorman',
    mood: 'wink',
    look: -1,
    armsDo: [{ to: [-104, 210] }, { to: 'mouth' }],
    holds: [
      at(stack(cage(250, at(thunder, 0, 0, { scale: 1.25 })), at(plaque('三月', 30), 0, 116)), 0, 118),
      undefined,
    ],
  }),
  snowman: prop('snowman', 84),
  /** In his sleep, and with manners. */
  picks: at(toothpick, 0, 0, { turn: 200, scale: 0.9 }),
  toy: prop('teddy-bear', 66),
  /** First aid for a bed. */
  plasters: stack(
    [-50, 0, 50].map((x, i) => prop('adhesive-bandage', 58, { x, y: (i % 2) * 4, turn: i * 8 - 24, line: 3.5 })),
  ),
  leaf: stack(calendar('', '', 92), at(calendar('十二月', '睡到', 92), -3, 0, { turn: -7 })),
  straight: picture('mountain', { width: 96, height: 78 }),
  plugs: stack(
    cel(roundRect(-34, -10, 68, 30, 6), '#FFFFFF'),
    [-15, 15].map((x) => cel(roundRect(x - 9, -30, 18, 28, 8), '#FF9B4A', { line: 4 })),
  ),
  banner: poster(
    '#3F5FA8',
    'night',
    [sleeper({ wears: ['nightcap'] }), 164, 112, { scale: 1.06, turn: -6 }],
    [plaque('别敲', 40, { colour: C.red }), 62, 46, { turn: -10 }],
  ),
  men: wardrobeDoor,
  door: openDoor,
  chouti1: drawer(false),
  chouti2: drawer(true),
  4: stack(cel(ellipse(0, 34, 60, 12), '#D9D3EC'), prop('honey-pot', 78)),
  5: fill(
    [-64, -32, 0, 32, 64]
      .map(
        (x, i) =>
          path`M${x + 10},${-28 + (i % 2) * 6}Q${x + 4},4 ${x - 14},${30 - (i % 2) * 5}Q${x - 10},-6 ${x + 10},${-28 + (i % 2) * 6}z`,
      )
      .join(''),
    '#5A2F1E',
  ),
  6: stack(
    cel('M-70,-18Q-64,40 -44,44H44Q64,40 70,-18z', '#FFFFFF', { shade: '#D9D3EC' }),
    cel(ellipse(0, -18, 70, 16), '#8FD6F2'),
    prop('fish', 76, { y: -42, turn: -20 }),
  ),
  7: stack(
    cel(ellipse(0, 0, 40, 28), '#F2B23A', {
      inside: fill(
        [ellipse(-20, -4, 7), ellipse(0, -10, 7), ellipse(20, -4, 7), ellipse(-10, 10, 7), ellipse(10, 10, 7)].join(''),
        '#B8701E',
      ),
    }),
    prop('honeybee', 34, { x: 34, y: -30, line: 3 }),
  ),
  8: stack(
    line('M-30,-74q30,-30 60,0', '#3D2436', 7),
    cel('M-44,-70C-60,-20 -66,60 -60,96H60C66,60 60,-20 44,-70Q0,-50 -44,-70z', '#7A4A2E', {
      inside: line('M0,-50V96M-30,-20l6,12M26,0l6,12M-36,40l6,12M20,56l6,12', '#5A3420', 6),
    }),
  ),
  10: stack(at(toothpick, 0, 0, { turn: -12 }), prop('leaf-fluttering-in-wind', 30, { x: 34, y: -22, line: 3 })),
  11: stack([0, 1, 2, 3].map((i) => at(slipper(92, ['#9B78F0', '#35BDB2'][i % 2]), i * 72 - 108, (i % 2) * 12))),
  12: stack(
    [0, 1, 2, 3, 4].map((i) =>
      at(
        cel(roundRect(-30, -10, 60, 20, 3), i % 2 ? '#FFE9BC' : '#FFFFFF', { line: 3.5 }),
        (i % 3) * 4 - 4,
        -i * 12 + 16,
      ),
    ),
    at(words('早餐', 17, { colour: '#E0453A' }), 0, -26),
  ),
  13: cel('M0,-34C30,-30 36,6 0,34C-36,6 -30,-30 0,-34z', '#9A6A42', {
    inside: line(
      'M-26,-14q13,14 26,0q13,14 26,0M-28,2q14,14 28,0q14,14 28,0M-20,18q10,10 20,0q10,10 20,0',
      '#6E4526',
      5,
    ),
  }),
  14: calendar('三月', '睡到', 92),
  15: at(picture('mountain', { width: 96, height: 78 }), 0, 0, { turn: 24 }),
  16: stack(
    leafOn(-44, 12, 20),
    leafOn(30, 14, 100),
    leafOn(0, -12, 200, 'maple-leaf'),
    leafOn(66, -8, 40, 'maple-leaf'),
    leafOn(-74, -10, 300),
  ),
});

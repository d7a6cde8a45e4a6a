/** A death in the office, seen past the ivy on the window sill: it was there all the time, and it grows. */
import {
  at,
  bottle,
  C,
  card,
  cast,
  cel,
  centred,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  INK,
  light,
  line,
  live,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  pothosLeaf,
  prop,
  put,
  rigOf,
  roundRect,
  row,
  scene,
  slipper,
  stack,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#55B95A';
const LEATHER = '#A8483C';

/**
 * One leaf as a plain tuple, so that a plant is a table and its growth is a longer slice of that
 * table.
 */
type Leaf = readonly [x: number, y: number, turn: number, size: number];
/**
 * The place in the list picks the colour: entries 0, 3, 6 and so on get the darker green, the
 * others GREEN. Inserting a leaf in the middle therefore recolours those after it.
 */
const leaves = (all: readonly Leaf[]) =>
  all.map(([x, y, turn, size], i) => at(pothosLeaf(size, i % 3 ? GREEN : '#3FA050'), x, y, { turn }));
/**
 * Draws the same path twice, a wider ink stroke below and the green on top. With the default width
 * of 9 the ink is 17 wide, which leaves an edge of 4 on either side.
 */
const tendril = (way: string, width = 9) => stack(line(way, INK, width + 8), line(way, '#3F8F45', width));

/** The tree of fortune: a plaited trunk, five fans of leaves, and what it was expected to bring. */
const fan = stack(
  [-76, 76, -40, 40, 0].map((turn) =>
    at(
      cel('M0,0C-24,-30 -22,-76 0,-104C22,-76 24,-30 0,0z', turn ? '#3E9E58' : '#52B56A', {
        inside: line('M0,-8V-84', '#2F7F45', 4),
      }),
      0,
      0,
      { turn },
    ),
  ),
);
/**
 * The ink for both strands is laid down first in a single stroke 27 wide, then each strand 17 wide
 * over it, leaving an edge of 5. The second strand covers the first wherever they cross. Both run
 * from -84, behind the rim of the pot, up to -206, where the side fans begin.
 */
const plait = stack(
  line('M-16,-84C30,-120 -30,-160 16,-206M16,-84C-30,-120 30,-160 -16,-206', INK, 27),
  line('M-16,-84C30,-120 -30,-160 16,-206', '#A8703F', 17),
  line('M16,-84C-30,-120 30,-160 -16,-206', '#C98A4F', 17),
);
/**
 * The leaves of a fan meet at its origin, so turning it by 52 either way swings it about the top
 * of the trunk. The middle fan comes last of the three and is larger: its tip is at -220 - 104 *
 * 1.08, about -332. The ribbon then covers the place where they join.
 */
const crown = stack(
  at(fan, -50, -206, { turn: -52 }),
  at(fan, 50, -206, { turn: 52 }),
  at(fan, 0, -220, { scale: 1.08 }),
  prop('ribbon', 56, { y: -190, line: 4 }),
);
/**
 * `wide` stretches the pot sideways only; the height and the lettering stay as they are. At 1.5
 * the rim runs from -108 to 108 and is still 98 above the base. The base lies on y 0, so a pot is
 * placed by the point it stands on.
 */
const pot = (wide = 1, colour = '#E8703F') =>
  stack(
    cel(polygon([-62 * wide, -84], [62 * wide, -84], [46 * wide, 0], [-46 * wide, 0]), colour),
    cel(roundRect(-72 * wide, -98, 144 * wide, 28, 7), light(colour, 0.18)),
    at(words('财', 38, { colour: '#FFE9BC' }), 0, -36),
  );
/**
 * The pot has to come last: its rim, from -98 to -70, hides the lower end of the trunk at -84.
 */
const tree = stack(plait, crown, pot());
/**
 * Turned about the foot of the pot, not about the middle of the tree, so the placing point stays
 * at the pot while the crown swings far out to the side.
 */
const fallen = at(tree, 0, 0, { turn: -82 });
/**
 * Follows the outline of `fallen`: the box from x -90 to 20 is the pot, the narrow neck the trunk,
 * the wide loop the crown. The backgrounds set it at x 630, where bg1 has the tree itself, so the
 * two agree from scene to scene. Move one and the other must follow.
 */
const chalk = line(
  'M-390,-20C-420,-140 -270,-190 -220,-110L-90,-66V-96H20V76H-90V36L-220,60C-280,150 -410,100 -390,-20z',
  '#FFFFFF',
  8,
  { dash: '20 12' },
);

/**
 * Stands on y 0. The armrests are centred at 106 on either side and 38 wide, so they reach from 87
 * to 125 and overlap the back, which ends at 96; without that overlap a gap would show.
 */
const throne = stack(
  cel('M-96,0V-196C-96,-262 -50,-276 0,-276C50,-276 96,-262 96,-196V0z', LEATHER, {
    inside: stack([-34, 34].map((x) => [-204, -144].map((y) => fill(ellipse(x, y, 6), '#FFD468')))),
  }),
  [-1, 1].map((side) => cel(roundRect(side * 106 - 19, -88, 38, 96, 16), light(LEATHER, 0.15))),
);
/**
 * The origin is at the height of the table top, not on the floor: the body hangs down to 132. In
 * bg3 it is placed at y 640 and enlarged 1.4 times, so it ends near 825, below the picture's edge
 * at 780, and only its upper part is seen.
 */
const bigDesk = stack(
  cel(roundRect(-190, 0, 380, 132, 6), '#B5713F', { inside: line('M-150,40H150M-150,92H150', '#8F5530', 6) }),
  cel(roundRect(-206, -16, 412, 26, 6), '#D9965A'),
);
/**
 * Centred on its origin, so `officeUnder` takes the height of its middle. At 108 the lower edge is
 * 144, just clear of the chair back, whose top is 424 - 276 = 148. At 56 it hangs 52 higher and
 * leaves more wall free above the chair.
 */
const plaque = stack(
  cel(roundRect(-118, -36, 236, 72, 8), C.red),
  at(words('财源广进', 46, { colour: '#FFE9BC' }), 0, 0),
);
/**
 * At 1120 it is longer than the picture is wide. Placed at x 500 it runs from about -60 to 1060,
 * so its slanted ends stay out of sight.
 */
const tape = stack(
  cel('M-560,-17H560V17H-560z', '#FFD23F', { line: 4 }),
  centred(
    row(
      Array.from({ length: 6 }, () => words('案发现场 别踩', 22, { colour: INK })),
      34,
    ),
  ),
);
/** His office from the window: the desk, the chair, and everybody who wants to sit there. */
const officeUnder = (sign: number, ...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V440H0z`, '#E3D3F2'),
    [60, 220, 380, 540, 700, 860].map((x) => fill(path`M${x},0h60V440h-60z`, '#D8C5EC')),
    fill(path`M0,424H1000V446H0z`, '#FFF9EE'),
    fill(path`M0,446H1000V780H0z`, '#8F9BD0'),
    fill(polygon([120, 780], [560, 780], [470, 470], [250, 470]), '#FFF3B8', { opacity: 0.3 }),
    cel(roundRect(196, 150, 150, 290, 6), '#B5885F', { inside: line(roundRect(214, 170, 114, 250, 4), '#96683F', 5) }),
    fill(ellipse(326, 300, 9), '#FFD468'),
    at(throne, 650, 424),
    at(plaque, 650, sign),
    at(bigDesk, 650, 372),
    more,
  );
/**
 * The office with the plaque at its usual height; only bg6 asks for another. Whatever is passed in
 * is painted after the furniture and so covers it.
 */
const office = (...more: Drawing[]) => officeUnder(108, ...more);
/**
 * A half transparent sheet that darkens what was painted before it. It therefore goes first among
 * the extras: the figures that follow keep their full colours. In `snore` the desk is then drawn a
 * second time, over the sitting clerk, so that he is behind it.
 */
const night = fill(path`M0,0H1000V780H0z`, '#1F2560', { opacity: 0.55 });
/**
 * Goes on top of `night`, which would dim it otherwise, and under the tree and the figure it
 * lights.
 */
const lamplight = fill(ellipse(460, 560, 300, 230), '#FFE9A8', { opacity: 0.4 });

/** The sill itself: one of them grows an inch a day, the other steps back an inch a day. */
const CREEPER: readonly Leaf[] = [
  [250, 380, 150, 1],
  [300, 330, 190, 1.1],
  [210, 330, 130, 0.9],
  [270, 290, 170, 1],
  [340, 390, 250, 0.9],
  [370, 340, 210, 1],
  [390, 400, 260, 0.9],
  [330, 270, 200, 1],
  [420, 360, 230, 1],
  [450, 410, 270, 0.9],
  [470, 350, 220, 1],
  [400, 290, 190, 1],
  [500, 400, 260, 1],
  [530, 360, 230, 1],
  [460, 280, 200, 1],
  [560, 410, 270, 0.9],
  [540, 310, 210, 1],
  [590, 370, 240, 1],
  [200, 400, 80, 0.9],
  [240, 430, 20, 1],
];
/**
 * `grown` counts leaves and also lengthens the shoot: at 8 its end is at 300 + 8 * 14 = 412, at 18
 * it is at 552. The truth starts from 8 leaves, and `more1` and `more2` hold entries 8 to 12 and
 * 13 to 17 of the same table, so together they bring it to the 18 of bg4. The table has 20
 * entries; beyond that only the shoot would go on growing.
 */
const sill = (grown: number, ...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, '#E3D3F2'),
    cel(roundRect(150, 60, 700, 380, 10), '#FFF9EE'),
    fill(roundRect(172, 82, 656, 340, 4), '#AEE3F7'),
    fill(ellipse(720, 150, 44), '#FFF3B8'),
    [200, 300, 420, 560, 690].map((x, i) => fill(path`M${x},${300 - (i % 3) * 40}h90V422h-90z`, '#8FCBE6')),
    line('M500,82V422', '#FFF9EE', 15),
    cel(roundRect(110, 430, 780, 44, 8), '#FFF9EE', { shade: '#D9D3EC' }),
    fill(path`M0,600H1000V780H0z`, '#8F9BD0'),
    fill(path`M0,584H1000V604H0z`, '#FFF9EE'),
    more,
    at(pot(0.9, '#7FA8D9'), 260, 436),
    tendril(path`M260,340Q300,300 340,350T${300 + grown * 14},390`),
    leaves(CREEPER.slice(0, grown)),
  );
/** Leaves before the player's nose; each question brings some more. */
const FRAME: readonly Leaf[] = [
  [196, 66, -24, 1.5],
  [278, 60, 12, 1.2],
  [344, 52, -50, 1.2],
  [172, 690, 160, 1.4],
  [248, 712, 200, 1.2],
  [166, 200, -40, 1.4],
  [410, 50, -20, 1],
  [320, 716, 190, 1.1],
  [164, 330, -60, 1.3],
  [826, 60, 30, 1.4],
  [170, 590, 120, 1.3],
  [478, 46, -10, 1.1],
  [836, 180, 60, 1.2],
  [400, 722, 180, 1.2],
];
/**
 * Takes leaves from the front of FRAME, so the order of that table is the order of growth: 4, 7, 9
 * and in the end all 14. Both shoots are there from the start.
 */
const frame = (count: number) =>
  stack(tendril('M120,40Q300,20 470,44'), tendril('M140,20Q110,300 150,760'), leaves(FRAME.slice(0, count)));

/**
 * Shared by the clerk who gives his alibi and the one asleep in `snore`, so both are seen to be
 * the same man. Each spreads this first and sets its own mood after it.
 */
const CLERK: PersonOptions = { outfit: 'suit', wears: ['nightcap', 'lanyard'] };
/**
 * Drawn once and handed to `rigOf`, which names its two states; the story plays `animation1` when
 * the bag is opened, so that key can't be renamed here alone.
 */
const bag = prop('handbag', 250);
/**
 * Small desk stamp for `chief`; the handle reaches 2 into the red foot, so the two parts join.
 */
const stamp = stack(cel(roundRect(-20, -14, 40, 18, 4), C.red), cel(roundRect(-9, -50, 18, 38, 8), '#B5713F'));

/**
 * The keys are what scene.ts and index.ts ask for by name. Backgrounds and frames carry the number
 * of their scene; scenes 4 and 6 use no frame. Plain numbers are clue ids, so 10 is the ivy and 13
 * the trail, and they must stay in step with the clues in index.ts. `night`, `doctor` and `truth`
 * are shown for the right answers, while `snore` serves all three wrong ones. `tree` is drawn at
 * 0.86 and stands in for the upright tree both in scene 4 and in the truth.
 */
export default pictures('f21476', {
  bg1: office(at(fallen, 630, 604)),
  bg2: office(at(chalk, 630, 590)),
  bg3: office(at(bigDesk, 500, 640, { scale: 1.4 })),
  bg4: sill(18),
  bg5: office(at(chalk, 630, 590)),
  bg6: officeUnder(56),
  frame1: frame(4),
  frame2: frame(7),
  frame3: frame(9),
  frame5: frame(14),
  tape: at(tape, 0, 0, { turn: -2 }),
  night: office(
    night,
    lamplight,
    at(tree, 560, 690),
    prop('kiss-mark', 54, { x: 600, y: 450 }),
    at(
      cast('zhongLi', {
        mood: 'love',
        look: 1,
        armsDo: [undefined, { to: [104, 250] }],
        holds: [undefined, prop('lipstick', 60)],
      }),
      400,
      700,
      { scale: 0.9 },
    ),
  ),
  snore: office(
    night,
    at(person({ ...CLERK, mood: 'sleep', pose: 'sit' }), 650, 452, { scale: 0.82 }),
    at(bigDesk, 650, 412),
  ),
  doctor: scene(place('hospital', { things: 'furniture' }), put(tree, 640, 680)),
  truth: sill(8),
  more1: stack(leaves(CREEPER.slice(8, 13))),
  more2: stack(leaves(CREEPER.slice(13, 18))),
  tree: at(tree, 0, 0, { scale: 0.86 }),
  fallen,
  man: live('duanAn', {
    mood: 'doubt',
    look: 1,
    armsDo: ['think', { to: [110, 190] }],
    holds: [undefined, prop('magnifying-glass-tilted-left', 96, { flip: true, x: 12, y: -20 })],
  }),
  /** Early to bed, she says; up all night, says he. */
  she: live('zhongLi', {
    mood: 'calm',
    pose: 'hold',
    bears: {
      face: stack(
        [-1, 1].map((side) => fill(ellipse(side * 28, 15, 17, 9), '#5A3F80', { opacity: 0.8 })),
        at(prop('kiss-mark', 20), 0, 27, { turn: 24 }),
      ),
      chest: prop('ribbon', 46),
    },
  }),
  he: guest('男员工', {
    ...CLERK,
    mood: 'happy',
    armsDo: [undefined, { to: [104, 220] }],
    holds: [undefined, prop('teapot', 84)],
  }),
  weeping: live('boss', { mood: 'cry', pose: 'kneel', look: -1 }),
  /** No money, says he, and fans himself with it. */
  raging: live('boss', {
    mood: 'angry',
    look: -1,
    armsDo: [{ to: [-96, 250] }, 'hips'],
    holds: [stack([-40, -14, 12].map((turn) => prop('yen-banknote', 84, { y: -30, turn })))],
  }),
  mei: live('doctor', { mood: 'calm', pose: 'point' }),
  bao: rigOf(bag, { daiji: 'still', animation1: 'shake' }),
  plaque,
  computer: prop('desktop-computer', 110),
  /** Who has the chair has the telephone, and the stamp. */
  chief: creature(
    '绿萝',
    stack(
      tendril('M-40,-70C-120,-70 -150,-50 -150,-24M40,-70C120,-80 150,-60 148,-46'),
      leaves([
        [0, -150, 180, 1.1],
        [-50, -130, 150, 1],
        [50, -130, 210, 1],
        [-74, -84, 110, 1],
        [74, -84, 250, 1],
        [-30, -90, 60, 0.9],
        [34, -90, -60, 0.9],
        [0, -100, 4, 1],
        [-120, -70, 150, 0.5],
        [116, -76, 210, 0.5],
      ]),
      prop('telephone-receiver', 66, { x: -150, y: -30 }),
      at(stamp, 148, -4),
      prop('glasses', 100, { y: -150 }),
      cel('M-12,-108H12L8,-92L20,-34L0,-14L-20,-34L-8,-92z', C.red, { line: 4 }),
      at(slipper(84, C.blue), 74, -12),
    ),
  ),
  desk: bigDesk,
  healed: stack(
    plait,
    at(cel(roundRect(-30, -11, 60, 22, 9), '#FFD9B0', { line: 4 }), 0, -140, { turn: -24 }),
    crown,
    pot(1.5, '#5B8FD9'),
  ),
  tenant: live('boss', { mood: 'sad', look: 1, pose: 'up', shadow: false }),
  oldPot: stack(at(slipper(84, C.blue), 78, -6), pot(1.25), at(pothosLeaf(0.6), -30, -110, { turn: 30 })),
  notes: live('duanAn', {
    mood: 'happy',
    look: -1,
    shows: stack(
      cel(roundRect(-50, -36, 100, 72, 6), '#FFF9EE'),
      line('M0,-36V36', INK, 5),
      line('M-38,-14h26M-38,4h26M12,-14h26', '#B9A08A', 5),
    ),
  }),
  1: stack(fill(ellipse(0, 8, 66, 22), '#7A4632'), fill(ellipse(-10, 0, 42, 15), '#9A5A3C')),
  2: stack(at(pothosLeaf(0.9, '#52B56A'), 0, -40), at(prop('kiss-mark', 38), 2, -4, { turn: -24, opacity: 0.9 })),
  3: prop('watering-can', 92),
  4: stack(
    cel(path`M-34,-20H34V42H-34z`, '#FFFFFF', { shade: '#D9D3EC' }),
    line('M-5,-18C-46,-66 46,-66 5,-18', C.blue, 7),
    at(words('工牌', 27), 0, 25),
    prop('ribbon', 38, { y: -14 }),
  ),
  10: stack(
    leaves([
      [-40, -10, 150, 0.9],
      [0, -20, 180, 1],
      [40, -10, 210, 0.9],
      [-20, -10, 40, 0.8],
      [24, -10, -40, 0.8],
    ]),
  ),
  11: prop('money-pouch', 100),
  // Soil on its neck: who takes it has roots.
  12: stack(
    bottle('药', { height: 120 }),
    cel(
      path`M-24,-52Q-14,-66 0,-60Q16,-68 25,-50Q20,-36 12,-42Q8,-26 0,-40Q-10,-30 -14,-42Q-22,-38 -24,-52z`,
      '#7A4632',
      { line: 4 },
    ),
  ),
  13: line('M-110,4Q-40,-8 0,4T110,2', '#9A5A3C', 13, { dash: '26 16' }),
  banner: card.through(
    '#4A8A5C',
    ellipse(132, 84, 74),
    ['#CFEFC8', [pothosLeaf(1.6, '#52B56A'), 124, 16], [prop('kiss-mark', 70), 132, 84]],
    '#C9D3E2',
    [line('M0,0L70,62', INK, 34), 198, 142],
    [line('M0,0L70,62', '#8A5236', 24), 198, 142],
  ),
});

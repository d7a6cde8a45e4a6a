/** Twenty years of stages: the light falls on the lead; she stands an arm's length beside it. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  frontHead,
  guest,
  head,
  insideThing,
  LOOKS,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  prop,
  rod,
  roundRect,
  row,
  shade,
  specks,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the first four ages, the daughter and the small head in the mountain, and spread first
 * so that later fields win. The pictures built on xuKe don't read it, so a new hair colour here
 * leaves the office, the audience and the mother as they are.
 */
const KE = { sex: 'f', hairColour: 'brown' } as const;
/**
 * Ten round petals on a ring of 78 by 74. Neighbouring centres lie about 48 apart and a petal is
 * 50 across, so the ring closes without gaps; a larger ring needs larger petals or more of them.
 */
const petals = stack(
  Array.from({ length: 10 }, (_, i) => {
    // Steps of 36 degrees, so ten petals go round exactly once and index 5 lies opposite index 0.
    const a = (i * Math.PI) / 5;
    // The two pinks alternate, and as ten is even the last petal also differs from the first,
    // which it touches.
    return cel(ellipse(Math.cos(a) * 78, Math.sin(a) * 74, 25), i % 2 ? '#FF9CBC' : '#FF7DA8');
  }),
);
/**
 * The ring of petals with a hole for the face. The ellipse runs against the direction of the
 * square, so the nonzero rule cuts it out of the clip. The petals reach 78 + 25 = 103 from the
 * middle and the square 140, so nothing is lost at the outside.
 */
const ringed = clipTo(petals, 'M-140,-140H140V140H-140zM-62,0A62,58 0 1 0 62,0A62,58 0 1 0 -62,0z');
/**
 * A rock around its own middle: w is half the width and h half the height, so the foot lies h
 * below the origin. rock(150, 220) placed at y 480 has its peak at 260 and its foot at 700, well
 * onto boards that begin at 590. The snow is a jagged field drawn far above the peak to -2h, which
 * relies on inside being kept within the outline; without snow the stack gets false in its place.
 */
const rock = (w: number, h: number, snow = false) =>
  cel(
    path`M${-w},${h}L${-w * 0.8},${-h * 0.3}L${-w * 0.3},${-h}L${w * 0.2},${-h * 0.8}L${w * 0.8},${-h * 0.4}L${w},${h}z`,
    '#8F8BA3',
    {
      inside: stack(
        line(
          path`M${-w * 0.4},${-h * 0.4}L${-w * 0.1},${h * 0.3}M${w * 0.3},${-h * 0.5}L${w * 0.5},${h * 0.4}`,
          '#6E6A85',
          6,
        ),
        snow &&
          fill(
            path`M${-w},${-h * 0.1}L${-w * 0.2},${-h * 0.5}L0,${-h * 0.2}L${w * 0.4},${-h * 0.5}L${w},${-h * 0.1}V${-h * 2}H${-w}z`,
            '#FFFFFF',
          ),
      ),
    },
  );
/**
 * Two heads, the second mirrored so that the pair looks even. As 68 it is worn on the feet and
 * raised by 50, while the tray shows a single, larger head under the same number.
 */
const moss = row([prop('broccoli', 46), prop('broccoli', 46, { flip: true })], 6);
/** What the mountain is still missing. */
const stoneTrousers = cel('M-62,-14H62L74,170H14L0,60L-14,170H-74z', '#8F8BA3', {
  inside: stack(line('M-70,10H70', '#6E6A85', 9), line('M-44,50l14,40l-10,30M40,40l-10,34l16,40', '#6E6A85', 6)),
});
/**
 * The full moon, worn on the belly as 72. The three spots are one fill, because ellipse gives path
 * data that can be joined with a plus. They don't overlap, so the joined path has no doubled areas
 * to care about.
 */
const disc = stack(
  cel(ellipse(0, 0, 104), '#FFF0A8', {
    inside: fill(ellipse(-30, -20, 16) + ellipse(30, 24, 20) + ellipse(26, -40, 10), '#F2D97A'),
  }),
);
/**
 * Her announcement card, held in the left hand as 74. The word sits 14 above the middle to leave
 * room for the two grey lines at 8 and 18, inside a card that ends at 34.
 */
const cue = stack(
  cel(roundRect(-26, -34, 52, 68, 4), '#FFFFFF'),
  at(words('报幕', 22), 0, -14),
  line('M-14,8h28M-14,18h28', '#B9AFC6', 4),
);
/**
 * One drawing with two uses: at full size it is the curtain that is pulled down on the second
 * page, and at 0.26 it lies in the tray as 77, about 37 wide and 104 high. A change to its shape
 * or colour shows in both places. The hem waves between 180 and 200, so the folds inside stop near
 * it at 196 to 200.
 */
const cloth = cel('M-72,-200H72V190Q48,210 24,190T-24,190T-72,190z', '#C8364A', {
  inside: line('M-40,-200V196M-8,-200V200M26,-200V196', '#97203A', 7),
});

/** He has played the tree as often as she has stood beside it. */
const treeMan = (look: PersonOptions) => at(insideThing(prop('deciduous-tree', 290), look, 0.3), 634, 664);
// What there is at home, as it lies in the tray.
const foilShoe = cel('M-24,10C-26,-18 4,-20 12,-6C32,-5 34,10 28,10z', '#C9D6EA', {
  line: 5,
  inside: line('M-10,-12l8,10M4,-8l6,10M-18,2l10,-4', '#FFFFFF', 4),
});
/**
 * A folded cloth with checks, for the tray forms of 60 and 62. The colour passed in repeats the
 * one dressUp puts on her, #8FD06A for the dress and #8FB8E8 for the towel, so the two have to be
 * changed together.
 */
const folded = (colour: string, checks: string) =>
  cel('M-40,-26H40V30H-40z', colour, {
    line: 5,
    inside: line('M-40,-8H40M-40,12H40M-20,-26V30M2,-26V30M24,-26V30', checks, 4),
  });
/**
 * The tray form of 65, which on her turns into the ring of petals. Nine blobs in steps of 0.7
 * radians make 6.3, just over a full turn, so the ring closes. Nine is odd, so the first and the
 * last blob share a pink where they meet. The middle is drawn last and covers the inner edges.
 */
const puff = stack(
  line('M0,-30Q-20,-54 0,-56T0,-30', '#FFFFFF', 5),
  Array.from({ length: 9 }, (_, i) =>
    cel(ellipse(Math.cos(i * 0.7) * 22, Math.sin(i * 0.7) * 20, 17), i % 2 ? '#FF9CBC' : '#FF7DA8', { line: 4 }),
  ),
  cel(ellipse(0, 0, 18), '#FF9CBC', { line: 4 }),
);
/**
 * Half of the pair that lies in the tray as 66 and is worn as straw sandals. Two sets of slanting
 * lines cross to make the mesh; the second set starts and ends beyond the rounded ends and is held
 * in by the outline.
 */
const loofah = cel(roundRect(-15, -34, 30, 68, 14), '#E8C67A', {
  line: 5,
  inside: line('M-15,-20L15,-4M-15,0L15,16M-15,20L15,30M15,-24L-15,-6M15,-4L-15,14M15,14L-15,32', '#B98F45', 3),
});
/**
 * The tray form of 70, which she wears on her hair as the snow drawn further down. The sides curve
 * inwards between the corners, and the creases point at two opposite ones.
 */
const pillow = cel('M-46,-30Q0,-20 46,-30Q36,0 46,30Q0,20 -46,30Q-36,0 -46,-30z', '#FFFFFF', {
  line: 5,
  inside: line('M-30,-14q10,6 8,14M30,14q-10,-6 -8,-14', '#C9D3E6', 4),
});
/**
 * The tray form of 69, worn as a rock on the belly. Body and flaps share the edge at -12, with the
 * flaps drawn second so that their outline lies on top; move that edge in both shapes or the box
 * comes apart.
 */
const carton = stack(
  cel('M-42,-12H42V38H-42z', '#A8A4B8', { line: 5, inside: fill('M-9,-12H9V16H-9z', '#D8D4E2') }),
  cel('M-42,-12L-54,-34H-8L0,-12zM42,-12L54,-34H8L0,-12z', '#BCB8CA', { line: 5 }),
);
/** The same on a mountain top. */
const snow = cel('M-80,44L-64,-6L-24,-52L14,-40L62,-12L80,44Q56,26 34,40T-10,40T-48,38z', '#FFFFFF', {
  inside: line('M-30,-14l10,22M20,-12l-6,20', '#C9D3E6', 5),
});
/**
 * The tray form of 71, which becomes a pair of foil shoes. The order matters: the sheet starts at
 * -12, behind a roll that reaches from -26 to 0, so it seems to come out from under it. The brown
 * core goes on last, over the left end of the roll.
 */
const foil = stack(
  cel('M-6,-12H50V30Q40,22 30,30T10,30T-6,30z', '#DCE6F4', {
    line: 5,
    inside: line('M8,0l10,12M28,-4l8,16', '#FFFFFF', 4),
  }),
  cel(roundRect(-44, -26, 94, 26, 13), '#B4C3DA', { line: 5 }),
  cel(ellipse(-34, -13, 8, 12), '#D9A066', { line: 4 }),
);

/** A glass under each heel. */
const heel = stack(
  line('M14,2V30M4,32H24', '#3D2436', 8),
  line('M14,2V30M5,32H23', '#D5EEF8', 4),
  cel('M-26,16Q-24,2 -8,4Q6,-2 24,-10L26,4Q4,10 -4,20H-24z', C.red, { line: 4 }),
);

/**
 * What differs from one stage to the next. The first five backgrounds are built from it; the
 * sixth, seen from the audience, is drawn on its own.
 */
interface Hall {
  /**
   * Background colour of the whole scene; the boards cover it from 590 down.
   */
  wall: string;
  /**
   * Used for the drape at the left and for the valance along the top; the folds are the same
   * colour shaded by 0.2.
   */
  curtain: string;
  /**
   * Left out, it is #C98A5A. The grain is derived from it with shade, so one value recolours the
   * floor.
   */
  boards?: string;
  /**
   * Pose, mood and look are set by hall after this is spread, so giving them here has no effect.
   */
  lead: PersonOptions;
  /**
   * Passed on to treeMan untouched, so mood and glasses given here do show, unlike those moods of
   * the lead that hall replaces.
   */
  tree: PersonOptions;
}
/** A stage with its scenery, the gap in it, and the lead in all of the light. */
const hall = ({ wall, curtain, boards = '#C98A5A', lead, tree }: Hall, ...scenery: Parameters<typeof stack>) =>
  ownScene(
    wall,
    cel('M-20,590H1020V800H-20z', boards, {
      inside: line(
        'M0,622H1000M0,668H1000M0,724H1000M180,592L90,780M420,592L380,780M640,592L690,780',
        shade(boards, 0.16),
        5,
      ),
    }),
    scenery,
    treeMan(tree),
    fill('M716,0H826L890,760H640z', '#FFF3B0', { opacity: 0.42 }),
    fill(ellipse(764, 692, 112, 26), '#FFF6C8', { opacity: 0.8 }),
    at(person({ ...lead, pose: 'hips', mood: 'smug', look: -1 }), 764, 694, { scale: 0.8 }),
    cel('M-20,-20H150V560Q130,600 96,586Q60,604 20,588L-20,596z', curtain, {
      inside: line('M30,0V590M78,0V590M122,0V580', shade(curtain, 0.2), 8),
    }),
    cel(
      'M-20,-20H1020V56Q930,104 830,58Q740,104 640,58Q560,104 460,58Q370,104 270,58Q180,104 90,58Q40,84 -20,60z',
      curtain,
    ),
  );
/**
 * The origin is the middle of the blossom, not the foot of the stem. The stem runs 150 down from
 * there, so at size 1.25 and y 470 it ends at about 657, below the edge of the boards at 590. The
 * eight petals stand 45 degrees apart, about 38 from centre to centre with a radius of 26, and
 * therefore overlap. Stem and leaf come first, so the blossom covers where they join.
 */
const paperFlower = (colour: string, x: number, y: number, size: number) =>
  at(
    stack(
      rod('M0,0V150', '#5CAE5A', 13),
      cel('M0,90Q50,40 70,84Q40,120 0,110z', '#7CC95A'),
      Array.from({ length: 8 }, (_, i) =>
        cel(ellipse(Math.cos((i * Math.PI) / 4) * 50, Math.sin((i * Math.PI) / 4) * 50, 26), colour),
      ),
      cel(ellipse(0, 0, 36), C.yellow),
      line('M-12,-4v1M12,-4v1M-10,10q10,9 20,0', '#3D2436', 7),
    ),
    x,
    y,
    { scale: size },
  );
/**
 * The string is drawn in the coordinates of the scene and runs from the top edge to 20 above y;
 * the thing is drawn after it and hides the end. For a star at 300 it stops at 280, so y has to
 * stay above 20.
 */
const hung = (thing: Drawing, x: number, y: number) =>
  stack(line(path`M${x},0V${y - 20}`, '#FFFFFF', 4), at(thing, x, y));
/**
 * Backs of seats: an x is the middle of a seat and y its upper edge. A seat is 132 wide, so steps
 * of 152 leave gaps of 20 and steps of 132 make them touch. Draw a row after whoever sits behind
 * it, as the sixth background does with the man in the tree. Its front row has seats at 428 and
 * 622, the same x at which scene.ts puts the daughter and the mother, so these move together.
 */
const seatRow = (y: number, xs: readonly number[]) =>
  xs.map((x) =>
    cel(roundRect(x - 66, y, 132, 190, 26), '#C8364A', {
      inside: fill(roundRect(x - 48, y + 18, 96, 120, 18), '#E05A68'),
    }),
  );

/**
 * The keys are the names scene.ts and index.ts rely on: one background and one dressUp figure for
 * each of the six pages, numbers for things to wear, words for the rest. A number inside dressUp
 * is how the thing looks on her; the same number at the top level is how it lies in the tray, and
 * the joke is in the difference. 77 is a piece of curtain below and a red gown on her, 79 stone
 * trousers below and grey legs on her. With only set, 79 recolours the legs and 81 the top without
 * undoing each other.
 */
export default pictures('f22077', {
  bg0: hall(
    {
      wall: '#BDE5F2',
      curtain: '#F2709C',
      lead: { age: 'toddler', as: 'king' },
      tree: { age: 'child', mood: 'happy' },
    },
    paperFlower('#FF9CBC', 226, 470, 1.25),
    // The bee believes her, and not the cardboard.
    line('M232,236Q300,170 350,232T420,262', '#FFFFFF', 6, { dash: '4 16' }),
    prop('honeybee', 84, { x: 470, y: 262, turn: -14, flip: true }),
  ),
  bg1: hall(
    { wall: '#F2C58A', curtain: '#B5443C', lead: { as: 'swordsman' }, tree: { mood: 'calm' } },
    [300, 610].map((x) => at(prop('fallen-leaf', 70, { turn: x / 5 }), x, 650)),
    [
      [236, 300],
      [350, 220],
      [600, 260],
      [420, 400],
      [610, 440],
    ].map(([x = 0, y = 0], i) => at(prop('maple-leaf', 56, { turn: i * 50 }), x, y)),
    at(
      cel('M-90,0Q-60,-70 0,-76Q70,-70 96,0z', '#E08A3A', {
        inside: line('M-50,-20l20,-14M0,-40l24,8M40,-16l16,-14', '#B8602A', 6),
      }),
      330,
      680,
    ),
  ),
  bg2: hall(
    { wall: '#9CC9E8', curtain: '#3F7A9C', lead: { as: 'immortal' }, tree: { mood: 'doubt' } },
    at(rock(150, 220, true), 250, 480),
    at(rock(90, 130, true), 376, 560),
    at(rock(100, 150, true), 632, 540),
  ),
  bg3: hall(
    { wall: '#2F3A86', curtain: '#5A4AA8', boards: '#7F6AA8', lead: { as: 'fairy' }, tree: { mood: 'sleep' } },
    specks(50, 1000, 580, { colour: '#FFF6D0' }),
    hung(prop('star', 110), 226, 300),
    hung(prop('star', 74), 342, 214),
    hung(prop('star', 80), 640, 250),
    hung(prop('star', 60), 350, 440),
  ),
  bg4: hall(
    { wall: '#F7D9E4', curtain: '#C8364A', lead: { ...LOOKS.boss }, tree: { mood: 'smug', wears: ['glasses'] } },
    at(plaque('公司年会', 38, { colour: C.red, ink: '#FFE9A0' }), 262, 250),
    [
      [200, 380, '#5FB4F0'],
      [250, 330, '#FFC93B'],
      [300, 390, '#F2709C'],
      [610, 350, '#7CC95A'],
    ].map(([x, y, colour]) =>
      stack(
        line(path`M${Number(x)},${Number(y)}Q${Number(x) + 20},${Number(y) + 130} 270,600`, '#8A6A7E', 4),
        cel(ellipse(Number(x), Number(y), 38, 46), String(colour)),
      ),
    ),
    at(onFeet(prop('bouquet', 130)), 270, 680),
  ),
  bg5: ownScene(
    '#5A3F6E',
    fill('M-20,560H1020V800H-20z', '#7A4A5A'),
    seatRow(360, [220, 372, 524, 676, 828]),
    // He is in the audience now, and cannot help it.
    at(insideThing(prop('deciduous-tree', 250), { age: 'old', mood: 'happy', wears: ['glasses'] }, 0.3), 226, 600),
    seatRow(500, [160, 292, 428, 622, 840]),
  ),
  ...dressUp(
    'p0',
    '许可',
    // A flower needs no petals, if it believes in itself.
    {
      ...KE,
      age: 'toddler',
      hair: 'twin',
      outfit: 'vest',
      mood: 'happy',
      beams: 'laugh',
      armsDo: ['up', 'up'],
    },
    { 60: { outfit: 'dress', colour: '#8FD06A' }, 63: ['leftHand', prop('lollipop', 58)], 65: ['face', ringed] },
  ),
  ...dressUp(
    'p1',
    '许可',
    // In each act she stands as what she plays: she sweeps, towers, shines, announces, and sits.
    {
      ...KE,
      age: 'teen',
      hair: 'tail',
      outfit: 'school',
      mood: 'calm',
      beams: 'smug',
      look: -1,
      leans: -16,
      armsDo: [{ to: [-128, 190] }, { to: [-84, 150] }],
    },
    {
      61: { outfit: 'tang', colour: '#8A9A6A', legs: '#6A7A50' },
      62: ['towel', '#8FB8E8'],
      64: ['leftHand', prop('broom', 190, { turn: -20, x: -6, y: 52 })],
      66: ['feet', prop('straw-sandals', 66)],
    },
  ),
  ...dressUp(
    'p2',
    '许可',
    {
      ...KE,
      hair: 'long',
      outfit: 'tee',
      mood: 'doubt',
      beams: 'smug',
      armsDo: ['bar', 'hips'],
    },
    {
      67: { outfit: 'tee', legs: '#8F8BA3', only: 'legs' },
      68: ['feet', at(moss, 0, -50)],
      69: ['belly', rock(104, 84)],
      70: ['hair', snow],
    },
  ),
  ...dressUp(
    'p3',
    '许可',
    {
      ...KE,
      hair: 'long',
      outfit: 'tee',
      colour: '#3F4A7D',
      mood: 'calm',
      beams: 'sleep',
      armsDo: ['up', 'up'],
    },
    {
      71: ['feet', row([foilShoe, foilShoe], 4)],
      72: ['belly', disc],
      73: ['hair', prop('banana', 74, { y: -28 })],
    },
  ),
  ...dressUp(
    'p4',
    'xuKe',
    { outfit: 'tee', mood: 'talk', beams: 'laugh', armsDo: [{ to: [-124, 236] }, { to: [56, 262] }] },
    {
      74: ['leftHand', cue],
      75: ['rightHand', prop('soft-ice-cream', 62, { y: -20 })],
      76: ['feet', at(row([heel, heel], 12), 0, 46)],
      77: { outfit: 'gown', colour: '#E8455E' },
      78: ['hair', prop('doughnut', 72, { y: -24 })],
    },
  ),
  ...dressUp(
    'p5',
    'xuKe',
    { outfit: 'tee', hair: 'bun', mood: 'happy', beams: 'love', look: -1, pose: 'sit' },
    {
      // The mountain's, twenty years on.
      79: { outfit: 'tee', legs: '#8F8BA3', only: 'legs' },
      // She dressed in the dark.
      80: ['feet', row([prop('running-shoe', 60), prop('womans-flat-shoe', 60, { tint: C.pink })], 0)],
      81: { outfit: 'hoodie', colour: '#5CB8A8', only: 'top' },
      82: ['hair', prop('crayon', 96, { y: -18, turn: 66 })],
    },
  ),
  60: folded('#8FD06A', '#6CB048'),
  62: folded('#8FB8E8', '#FFFFFF'),
  65: puff,
  66: stack(at(loofah, -20, 0, { turn: -10 }), at(loofah, 20, 0, { turn: 8 })),
  68: prop('broccoli', 66),
  69: carton,
  70: pillow,
  71: foil,
  77: at(cloth, 0, 0, { scale: 0.26 }),
  76: row([prop('wine-glass', 62), prop('wine-glass', 62)], 0),
  79: at(stoneTrousers, 0, -38, { scale: 0.5 }),
  82: prop('crayon', 66),
  nver: guest('女儿', { ...KE, age: 'child', hair: 'twin', outfit: 'school', mood: 'shy', look: 1, pose: 'sit' }),
  /** All the light is on a mountain without its trousers; her mother has kept them for twenty years. */
  lead: ownScreen(
    fill('M0,0H1000V1750H0z', '#9CC9E8'),
    fill('M0,1100H1000V1750H0z', '#7A4A5A'),
    at(rock(130, 170, true), 150, 800),
    at(rock(110, 150, true), 866, 820),
    cel('M-20,940H1020V1130H-20z', '#C98A5A', { inside: line('M0,980H1000M0,1030H1000M0,1080H1000', '#A8703F', 6) }),
    fill('M420,380H600L800,1110H220z', '#FFF3B0', { opacity: 0.5 }),
    cel(
      'M-20,380H1020V470Q930,530 830,476Q740,530 640,476Q560,530 460,476Q370,530 270,476Q180,530 90,476Q40,500 -20,480z',
      '#3F7A9C',
    ),
  ),
  mountain: stack(
    [-1, 1].map((side) =>
      stack(
        rod(path`M${side * 40},-150V-14`, '#FFC9A6', 40),
        cel(path`M${side * 40 - 28},-170h56v70h-56z`, '#FFFFFF', {
          inside: fill(ellipse(side * 40, -126, 9), C.red),
        }),
        cel(ellipse(side * 46, -10, 38, 19), C.red),
      ),
    ),
    at(rock(200, 210, true), 0, -350),
    fill(ellipse(0, -300, 100), '#57537A'),
    clipTo(
      stack(
        cel('M-90,-190Q-60,-236 0,-236T90,-190z', '#FFFFFF'),
        at(head({ ...KE, age: 'child', hair: 'twin', mood: 'laugh' }), 0, -306, { scale: 1.2 }),
      ),
      ellipse(0, -300, 100),
    ),
    line(ellipse(0, -300, 100), '#3D2436', 9),
  ),
  king: person({ age: 'toddler', as: 'king', pose: 'crossed', mood: 'angry', look: -1 }),
  mother: guest('许可', {
    ...LOOKS.xuKe,
    outfit: 'hoodie',
    colour: '#5CB8A8',
    hair: 'bun',
    back: true,
    turns: 'right',
    mood: 'laugh',
    armsDo: [undefined, { to: [118, 290] }],
    holds: [undefined, at(stoneTrousers, 56, 6)],
  }),
  rows: stack(
    [130, 730, 890].map((x, i) =>
      at(frontHead({ hair: (['bun', 'curly', 'bob'] as const)[i], turns: 'away' }), x, 1270),
    ),
    seatRow(1290, [130, 730, 890]),
  ),
  broom: prop('broom', 150, { turn: 140 }),
  cloth,
  banner: card.whole(
    '#7A3B8E',
    stack(at(rock(120, 96), 0, 64), head({ ...LOOKS.xuKe, mood: 'smug' }), at(rock(74, 46, true), 0, -70)),
    { y: 96, scale: 0.92 },
  ),
});

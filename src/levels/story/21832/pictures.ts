/** The smallest room of the train: a partition, and below it whoever sits next door. */
import {
  arm,
  at,
  bust,
  C,
  card,
  carriageWindow,
  cast,
  cel,
  centred,
  clipTo,
  crowd,
  type Drawing,
  ellipse,
  fill,
  headwear,
  LOOKS,
  lantern,
  line,
  live,
  NOTHING,
  type PersonOptions,
  type Plan,
  path,
  pictures,
  place,
  plaque,
  prop,
  put,
  rod,
  roundRect,
  scene,
  slipper,
  stack,
  table,
  throng,
  thud,
  toilet,
  underWay,
  words,
} from '../../../../kit/index.ts';

/**
 * The slanting lines start at 490, the upper edge of the floor, and lean away from x = 520 by 40
 * more per line: 680 runs to 720, 840 to 920, and the left side mirrors it. Both rooms use them,
 * so each has to paint its floor from 490 down first.
 */
const tiles = (colour: string) =>
  line(
    'M0,560H1000M0,640H1000M0,720H1000M200,490L120,780M360,490L320,780M520,490V780M680,490L720,780M840,490L920,780',
    colour,
    4,
  );
/** The menu of New Year's Eve, each dish as a boy of eight paints it. */
const DISHES = ['fish', 'cut-of-meat', 'dumpling', 'shrimp', 'steaming-bowl'];
/**
 * x, y and turn for each dish, matched to DISHES by position. The places follow the sag of the
 * sheet: the middle one is lowest, at (504, 704), and lies straight, while the turns go from 60 at
 * the left to -60 at the right.
 */
const WAY = [
  [402, 626, 60],
  [438, 678, 30],
  [504, 704, 0],
  [570, 680, -30],
  [606, 626, -60],
];
/** A roll as fat as a drum: nothing was left out. */
const roll = stack(
  cel('M-46,10H46V150L30,142L14,152L-2,142L-18,152L-34,142L-46,150z', '#FFFDF8', { shade: '#D9D3EC' }),
  cel(roundRect(-62, -54, 124, 100, 14), '#FFFFFF', { shade: '#D9D3EC' }),
  prop('fish', 62, { y: -14, line: 3 }),
  prop('cut-of-meat', 50, { y: 66, line: 3 }),
  prop('dumpling', 46, { y: 112, line: 3 }),
);
/** Whoever holds a sheet from behind: four fingers lie over it. */
const fist = stack([-21, -7, 7, 21].map((y) => cel(roundRect(-16, y - 8, 34, 16, 8), '#FBCBA6', { line: 4 })));
/**
 * The band is one ellipse stroked twice, 14 dark and then 7 yellow, which leaves 3.5 of outline on
 * either side. Clue 15 carries a W, and index.ts turns touch_2_3 by 180 degrees, so the letter has
 * to be one that can be read as an M upside down.
 */
const ring = (letter: string) =>
  stack(
    line(ellipse(0, 12, 22, 16), '#3D2436', 14),
    line(ellipse(0, 12, 22, 16), C.yellow, 7),
    cel(roundRect(-24, -32, 48, 40, 8), C.yellow, { line: 4 }),
    at(words(letter, 32, { colour: '#B5413A' }), 0, -12),
  );
/** All of it, on its way under the wall. */
const menu = stack(
  cel(
    'M360,592Q384,744 505,748Q626,744 654,588L636,580L620,590L602,578L584,590L572,584Q560,664 505,666Q450,664 440,594z',
    '#FFFFFF',
    {
      shade: '#D9D3EC',
    },
  ),
  // A sheet for each dish, and the roll that they come from.
  line('M388,690L440,640M466,742L478,668M552,742L540,668M626,690L580,640', '#B9B1D0', 5, { dash: '7 9' }),
  cel(ellipse(384, 586, 50, 48), '#FFFFFF', {
    shade: '#D9D3EC',
    inside: line(`${ellipse(384, 586, 38, 36)}${ellipse(384, 586, 27, 25)}`, '#D9D3EC', 4),
  }),
  cel(ellipse(384, 586, 16, 15), '#B98A58', { line: 4 }),
  DISHES.map((dish, i) => {
    // The defaults are there for the index type. A dish added without a place in WAY would be
    // drawn at (0, 0), far outside the sheet.
    const [x = 0, y = 0, turn = 0] = WAY[i] ?? [];
    return prop(dish, 58, { x, y, line: 3, turn });
  }),
  at(fist, 372, 616, { turn: 74 }),
  at(fist, 612, 594, { turn: 106 }),
  at(ring('M'), 622, 576, { scale: 0.8 }),
);
/**
 * Drawn from its upper left corner, so it covers x from 396 to 1086 and y from 236 to 476. The
 * right end, with its rounded corners, lies outside the 1000 wide picture. The sign asks to save
 * paper.
 */
const panel = at(
  stack(
    cel(roundRect(0, 0, 690, 240, 10), '#F0A45C', { inside: line(roundRect(24, 20, 750, 200, 12), '#D07F38', 6) }),
    at(words('节约用纸', 46, { colour: '#FFF1D6', ink: '#B5602A', line: 5 }), 200, 62),
  ),
  396,
  236,
);
/** Cardboard, and the last shred. */
const emptyHolder = stack(
  cel('M-26,4H24V52L14,44L2,56L-10,46L-26,58z', '#FFFFFF', { line: 5 }),
  cel(roundRect(-46, -22, 92, 44, 8), '#D0A070', {
    inside: line('M-30,-30L-12,30M-4,-30L14,30M22,-30L40,30', '#A8744A', 4),
  }),
  rod('M-62,-40V0H-46M62,-40V0H46M-72,-42H72', '#B9C9D6', 8, { line: 4 }),
);
/**
 * The picture is drawn with y = 0 at the top and then moved up by 500, so the plan's own zero lies
 * near the edge of the floor. The pane is given in the plan's numbers and has to match the window
 * by hand: centre (262, 164), 190 by 150, gives a left side of 262 - 95 = 167 and a top of 164 -
 * 75 - 500 = -411.
 */
const stall: Plan = {
  view: 'fields',
  wall: '#7FB3C9',
  floor: '#C9C3D6',
  accent: '#F0A45C',
  // Later layers hide earlier ones. The post comes last because, from 382 to 414, it covers the
  // left edge of the panel at 396.
  draw: () => ({
    back: [
      at(
        stack(
          fill('M0,0H1000V500H0z', '#7FB3C9'),
          fill('M396,0H1000V250H396z', '#5F8FA8'),
          line('M396,60H1000', '#3D2436', 17),
          line('M396,60H1000', '#B9C9D6', 9),
          at(lantern({ size: 66, label: '福' }), 930, 58),
          fill('M0,490H1000V780H0z', '#C9C3D6'),
          tiles('#AFA8C2'),
          at(carriageWindow({ width: 190, height: 150 }), 262, 164),
          fill('M0,484H1000V512H0z', '#3D2436', { opacity: 0.18 }),
          at(plaque('3号车厢 厕所', 30, { colour: '#3F7FB8' }), 268, 284),
          at(toilet(), 272, 654, { scale: 1.4 }),
          panel,
          at(cel(roundRect(-14, 0, 32, 760, 8), '#D07F38'), 396, 0),
        ),
        0,
        -500,
      ),
    ],
    furniture: {},
    panes: [[167, -411, 190, 150, 34]],
  }),
};
/** The same wall seen from its narrow side: he here, she there. */
const both: Plan = {
  ...stall,
  // It replaces the stall's draw as a whole, so the pane has to be given again: 316 - 95 = 221 and
  // 150 - 75 - 500 = -425. The partition is painted last, from 474 to 526, over the seam at 500
  // where the blue wall meets the pink one.
  draw: () => ({
    back: [
      at(
        stack(
          fill('M0,0H500V500H0z', '#7FB3C9'),
          fill('M500,0H1000V500H500z', '#E7A9B8'),
          fill('M0,490H1000V780H0z', '#C9C3D6'),
          tiles('#AFA8C2'),
          at(carriageWindow({ width: 190, height: 150 }), 316, 150),
          at(plaque('节约用纸', 40, { colour: C.red }), 684, 150),
          fill('M0,484H1000V512H0z', '#3D2436', { opacity: 0.18 }),
          [298, 706].map((x) => at(toilet(), x, 662, { scale: 1.45 })),
          at(emptyHolder, 600, 330),
          cel(roundRect(474, -20, 52, 756, 8), '#F0A45C', { inside: line('M512,0V740', '#D07F38', 8) }),
        ),
        0,
        -500,
      ),
    ],
    furniture: {},
    panes: [[221, -425, 190, 150, 34]],
  }),
};
/** Of whoever is next door, the feet are seen below the wall, and the hat above it. */
const legs = (colour: string, shoes: Drawing, hat: Drawing, more: Drawing = NOTHING) =>
  stack(
    clipTo(at(centred(hat), 0, -456), 'M-160,-640H160V-417H-160z'),
    [-52, 52].map((x) => cel(roundRect(x - 30, -160, 60, 154, 14), colour)),
    more,
    shoes,
  );
/** A cook's checked trousers, too short, and what stands in the borrowed pumps. */
const hairy = stack(
  [-52, 52].map((x) =>
    stack(
      cel(roundRect(x - 22, -74, 44, 70, 10), '#FBCBA6'),
      line(
        path`M${x - 12},-52l-5,9M${x + 2},-50l-4,9M${x + 13},-46l-3,9M${x - 8},-32l-4,9M${x + 8},-30l-3,9`,
        '#5A3A2A',
        4,
      ),
      cel(roundRect(x - 34, -160, 68, 96, 8), '#FFFFFF', {
        inside: line(
          path`M${x - 34},-134h68M${x - 34},-106h68M${x - 34},-78h68M${x - 12},-160v100M${x + 12},-160v100`,
          '#6E7A9C',
          7,
        ),
      }),
    ),
  ),
  cel('M-104,-166H104L96,-112Q0,-96 -96,-112z', '#FFFFFF', { shade: '#D9D3EC' }),
);
/** Borrowed, and a size too small: the foot stands in it, toes to the left. */
const pump = stack(
  cel('M-16,-70H18V-34L-44,-2Q-66,-2 -60,-16L-16,-42z', '#FBCBA6', { line: 4 }),
  cel(
    'M24,-46Q28,-30 21,-24L22,8H10L5,-18Q-10,0 -34,8H-76Q-92,2 -80,-14Q-66,-28 -48,-22Q-24,-14 -6,-30Q8,-44 24,-46z',
    '#E0303F',
  ),
);
/**
 * The offsets of 52 are those of the trouser legs in legs and hairy, and of slippers. Change them
 * together, or the feet part from the legs.
 */
const pairOfShoes = (name: string, size: number) => stack([-52, 52].map((x) => prop(name, size, { x, y: -6 })));
/**
 * The arm is turned by 180 degrees together with what lies on it, so more is placed as if the arm
 * were unturned: a herb at (-92, 10) ends up at (92, -10). The elbow is outside that turn and
 * painted over the arm. Its clip, x from 114 and y from -106 to 80, cuts off both ends of the rod,
 * so no round tip shows.
 */
const palm = (sleeve: string, more: Drawing, thumb = 1) =>
  stack(
    at(stack(arm('open', { length: 190, sleeve, size: 1.5, skin: '#FBCBA6', thumb }), more), 0, 0, { turn: 180 }),
    // The elbow: up behind the partition, where the rest of the body crouches.
    clipTo(rod('M100,0H156Q194,0 194,-38V-160', sleeve, 76, { line: 5 }), 'M114,-106H300V80H114z'),
  );
/**
 * The three red nails are laid over slipper and bare foot alike. The picture worn has the same 112
 * and the same pink; a size changed here has to be changed there, or they are no longer a pair.
 */
const slippers = stack(
  // Of the second one only the foot: its slipper comes off.
  [-52, 52].map((x) =>
    stack(
      x < 0 ? at(slipper(112, C.pink), x, -6) : cel(ellipse(x - 12, 2, 46, 16), '#FBCBA6'),
      [-38, -26, -14].map((d) => cel(ellipse(x + d - 10, 8, 6), '#E0303F', { line: 2.5 })),
    ),
  ),
);
/** Somebody looks through what was the wall. */
const broken = (who: PersonOptions) => {
  // One path serves as backing, clip and outline, so the face ends exactly where the hole does.
  const edge =
    'M-140,-40L-96,-120L-30,-104L20,-142L90,-110L140,-50L116,10L146,70L84,120L10,104L-50,140L-110,100L-126,40z';
  // The dark comes first, for whatever the bust leaves free, and the outline last, over the cut
  // edge. Swapped, the bust would cover the inner half of the line.
  return stack(
    cel(edge, '#43365C'),
    clipTo(at(bust(who, 30), 0, 110, { scale: 0.92 }), edge),
    line(edge, '#3D2436', 8),
  );
};
/**
 * The medallion sits on the middle of the bent band, whose curve passes x = -23 there. This is the
 * first visitor's M, clue 9, on a bracelet and not on a ring.
 */
const bracelet = stack(
  line('M-14,-38Q-32,0 -14,38', '#3D2436', 14),
  line('M-14,-38Q-32,0 -14,38', C.yellow, 7),
  cel(ellipse(-24, 0, 22), C.yellow, { line: 4 }),
  at(words('M', 26, { colour: '#B5413A' }), -24, 0),
);
/** A bump with the print of a ring. */
const seal = (letter: string, size: number) =>
  at(
    stack(
      cel('M-34,22Q-40,2 -24,-20Q-8,-40 10,-34Q36,-24 34,22Q0,32 -34,22z', '#F58F86', {
        line: 4,
        inside: fill(ellipse(-14, -18, 9, 6), '#FFD3CB'),
      }),
      at(words(letter, 44, { colour: '#A82A2A' }), 0, 2),
    ),
    0,
    0,
    { scale: size },
  );

/**
 * The numbers after seal, face, legs and hand are those of the visitors. There are faces for the
 * first two only, since index.ts runs breaks for them and not for the third. Plain numbers are
 * clue ids. underWay gives back an object of pictures, so it is spread and not put under a key.
 * guo and robbed are the same boy with his roll and without it.
 */
export default pictures('f21832', {
  ...underWay('bgvisitor1', stall),
  ...underWay('bgserved', both),
  ...underWay(
    'bgleak',
    'trainCar.train',
    { time: 'evening', festive: true },
    put(throng(crowd(7, 4), { width: 720, rows: 1, scale: 0.6 }), 500, 640),
    put(
      cast('boss', { as: 'cook', pose: 'hold', mood: 'laugh', holds: [at(roll, 0, 10, { scale: 0.7 }), undefined] }),
      500,
      730,
      {
        scale: 0.92,
      },
    ),
  ),
  bgnoodles: scene(
    place('livingRoom', { time: 'night', festive: true }),
    put(table({ width: 420, height: 96 }), 500, 700),
    ...[390, 500, 610].map((x) => put(prop('steaming-bowl', 84), x, 574)),
    put(cast('chengNuo', { mood: 'sad', pose: 'slump' }), 300, 690, { scale: 0.76 }),
    put(cast('chengGuo', { mood: 'cry', pose: 'eat' }), 700, 700, { scale: 0.8 }),
  ),
  guo: live('chengGuo', {
    pose: 'sit',
    mood: 'doubt',
    look: 1,
    armsDo: [{ to: [-52, 100] }, { to: [52, 100] }],
    holds: [at(roll, 52, 6, { scale: 0.8 }), undefined],
  }),
  robbed: live('chengGuo', {
    pose: 'sit',
    mood: 'shock',
    look: 1,
    armsDo: [{ to: [54, 96] }, { to: [84, 118] }],
  }),
  takes: live('yanLi', {
    pose: 'sit',
    mood: 'smug',
    look: -1,
    wears: [['towel', '#FF86AE']],
    armsDo: [{ to: [-72, 146] }, { to: [68, 240] }],
    // What is left of her own roll.
    holds: [
      undefined,
      cel(roundRect(-17, -46, 34, 92, 9), '#D0A070', { inside: line('M-17,-20L17,4M-17,14L17,38', '#A8744A', 5) }),
    ],
  }),
  menu,
  strip: stack(
    cel('M-130,-26Q-60,-44 0,-24Q70,-4 150,-26L150,26Q70,48 0,28Q-60,8 -130,26z', '#FFFFFF', { shade: '#D9D3EC' }),
    at(words('红烧肉　饺子　年糕', 22, { colour: '#E0453A' }), 6, 2),
  ),
  /** Somebody has flicked him there before. */
  worn: slipper(112, C.pink),
  /** The sole of a slipper, at full speed. */
  print: at(
    stack(
      fill('M-44,0Q-44,-24 -14,-20Q8,-16 26,-22Q50,-24 50,0Q50,24 26,22Q8,16 -14,20Q-44,24 -44,0z', '#A85A26', {
        opacity: 0.75,
      }),
    ),
    0,
    0,
    { turn: -18, scale: 1.35 },
  ),
  lump: stack(
    cel('M-26,16Q-26,-24 0,-24Q26,-24 26,16Q0,24 -26,16z', '#F2827A', { line: 4 }),
    line('M-9,-8l14,14M5,-8l-14,14', '#FFF1D6', 7),
  ),
  // What a hand leaves on it is printed there for all to read.
  seal1: stack(
    prop('herb', 44, { x: -10, y: -4, turn: -20, line: 3 }),
    prop('herb', 36, { x: 14, y: 8, turn: 30, line: 3 }),
  ),
  seal2: seal('W', 1),
  seal3: seal('M', 1.2),
  stars: stack([-56, 0, 56].map((x) => prop('star', 44, { x, y: x ? 0 : -18, line: 3 }))),
  crack: line(
    'M-10,0L-70,-60L-60,-104M-10,0L-96,24L-130,10M-10,0L-30,84M-10,0L74,50L120,96M-10,0L60,-70L52,-110M-10,0L110,-16',
    '#3D2436',
    9,
  ),
  face1: broken({ ...LOOKS.boss, as: 'cook', wears: [], mood: 'laugh' }),
  face2: broken({ ...LOOKS.heManyi, mood: 'happy' }),
  knock: thud(),
  legs1: legs('#F7F5FF', stack([-52, 52].map((x) => at(pump, x, 0, { scale: 1.2 }))), headwear('chef'), hairy),
  legs2: legs('#E8455E', pairOfShoes('running-shoe', 114), headwear(['sunhat', '#E8455E'])),
  legs3: legs('#4A4763', slippers, headwear(['towel', '#FF86AE'])),
  hand1: palm(
    '#F7F5FF',
    stack(prop('herb', 34, { x: -92, y: 10, line: 2.5 }), prop('herb', 28, { x: -70, y: -16, line: 2.5 })),
  ),
  hand2: palm('#E8455E', NOTHING, 2.1),
  hand3: palm('#35BDB2', NOTHING, 1.3),
  9: bracelet,
  8: prop('high-heeled-shoe', 90),
  7: prop('raised-hand', 80),
  14: prop('running-shoe', 90),
  15: ring('W'),
  13: prop('thumbs-up', 80),
  // Dumplings were made today: one cannot read what she wears.
  21: stack(
    ring('M'),
    cel(
      'M-30,-26Q-32,-38 -16,-38Q0,-44 15,-38Q32,-36 28,-20Q36,-6 22,4Q10,14 -4,8Q-24,12 -27,-2Q-36,-14 -30,-26z',
      '#FFF4DF',
      {
        shade: '#E3D2B4',
        line: 4,
      },
    ),
    line('M-14,-24q8,-8 16,-2M4,-8q8,2 12,-6', '#D9C39E', 4),
  ),
  20: slipper(90, C.pink),
  19: prop('thumbs-up', 80),
  banner: card.below(
    '#F0A45C',
    84,
    '#C9C3D6',
    [at(arm('open', { length: 170, sleeve: '#35BDB2', size: 1.15 }), 0, 0, { turn: -84 }), 150, 118, { turn: 180 }],
    [prop('roll-of-paper', 76), 62, 138],
    [slipper(80, C.pink), 250, 116],
  ),
});

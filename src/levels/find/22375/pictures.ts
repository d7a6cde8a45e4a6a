/** A yard in the mountains after the harvest: whatever can be sold goes for tickets to the sea. */
import {
  at,
  banknote,
  bench,
  bust,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  halfHidden,
  head,
  INK,
  LOOKS,
  line,
  live,
  named,
  note,
  ownScreen,
  type PersonOptions,
  paperBoat,
  path,
  person,
  pictures,
  place,
  prop,
  put,
  rod,
  roundRect,
  scene,
  springOnion,
  stack,
  swimRing,
  words,
} from '../../../../kit/index.ts';

/**
 * Both pictures of the girl spread these options and then add their own, and the later key wins:
 * in the yard her mood stays 'happy', by the sea it becomes 'laugh'. A change of hair or colour
 * here reaches both, so she remains the same child.
 */
const GIRL: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  outfit: 'dress',
  colour: '#FF8FB0',
  mood: 'happy',
};
/**
 * Mood and pose are left to each use: 'happy' with 'wave' for the large and the tiny figure,
 * 'shock' with 'up' for the bather. The shared looks are what lets a player see one man in all
 * three.
 */
const FATHER: PersonOptions = { hair: 'crew', skin: 'tan', outfit: 'vest' };
/**
 * A sheet of 34 by 40 centred on x and y, its coloured field set in by 6 on each side. The centre
 * must keep the sheet within the dark field of the pane, which ends at 50 to the right and 46
 * below: with 24 and 24 it reaches 41 and 44, so it just fits.
 */
const paper = (x: number, y: number, colour: string) =>
  stack(
    cel(roundRect(x - 17, y - 20, 34, 40, 2), '#FFFFFF', { line: 3.5 }),
    fill(roundRect(x - 11, y - 14, 22, 28, 1), colour),
  );
/**
 * Lies under both the papered window and find 11. The scene puts these two at the same spot, so
 * the frame, 12 wide all round, does not jump when one takes the place of the other.
 */
const pane = stack(cel(roundRect(-62, -58, 124, 116, 6), '#B9784A'), fill(roundRect(-50, -46, 100, 92, 3), '#7A5A6E'));
/**
 * Drawn about its own origin and moved as a whole, so the path needs no x or y in it. It is 84
 * wide at the foot: with centres at -34 and 38 the two sacks of find 7 overlap by 12, and the
 * second, set 8 lower, lies in front.
 */
const sack = (x: number, y: number) =>
  at(
    stack(
      cel('M-32,-34Q0,-24 32,-34L42,40Q0,52 -42,40z', '#FFF6E3'),
      line('M-30,-26Q0,-16 30,-26', '#C98A4E', 7),
      at(words('米', 32, { colour: '#C9654A' }), 0, 12),
    ),
    x,
    y,
  );

/** A hen from the side, some 100 high, its foot at the origin. */
const hen = (...wears: Drawing[]) =>
  stack(
    line('M-6,-4v-16M12,-4v-16M-14,-2h14M4,-2h14', INK, 6),
    cel(
      'M-60,-62Q-82,-98 -52,-96Q-36,-72 -8,-70Q14,-76 18,-104Q44,-116 52,-88Q58,-22 8,-16Q-46,-14 -60,-62z',
      '#D98A4A',
    ),
    cel('M-34,-58Q-6,-66 14,-48Q2,-24 -20,-30z', '#B8683A', { line: 4 }),
    cel('M18,-104q4,-16 12,-8q8,-12 14,2q10,-4 6,10z', '#E8455E', { line: 4 }),
    cel('M54,-90l20,8l-20,6z', C.yellow, { line: 4 }),
    fill(ellipse(38, -88, 4.5), INK),
    wears,
  );
/**
 * Drawn in the hen's own coordinates, so it fits only when handed to hen(), which paints what is
 * worn last. The lens runs from 30 to 52 and from -94 to -81 and so covers the eye at 38, -88. The
 * hen in the yard goes without.
 */
const shades = stack(line('M20,-92L56,-92', INK, 5), fill(roundRect(30, -94, 22, 13, 5), INK));
/**
 * Must come after the hen in the stack: its rim dips to about -5 in the middle, just enough to
 * hide the toes drawn at -2, so that she sits in the straw and does not stand before it.
 */
const nest = cel('M-62,-14Q0,4 62,-14L50,10Q0,22 -50,10z', '#E9C46A', {
  inside: line('M-50,-4l22,10M-20,0l24,8M14,0l26,-4', '#B98A3A', 4),
});
/** All the water that she knows. */
const vat = stack(
  cel('M-142,0Q-176,96 -112,156H112Q176,96 142,0z', '#8A5A44', {
    inside: line('M-150,56Q0,96 150,56', '#6E4434', 9),
  }),
  cel(ellipse(0, 0, 148, 46), '#A56C50'),
  cel(ellipse(0, 4, 126, 34), '#4FA3E0', { inside: fill(ellipse(-30, 24, 90, 20), '#7CC7F0') }),
  line('M-92,4q12,-7 24,0t24,0M40,16q12,-7 24,0t24,0', '#FFFFFF', 4),
  // What it is to be like.
  at(
    stack(
      cel(roundRect(-62, -44, 124, 88, 4), '#FFFFFF'),
      fill('M-54,-36H54V36H-54z', '#BDE8FA'),
      fill('M-54,-4H54V22H-54z', '#2E8FD6'),
      fill('M-54,18Q0,8 54,20V36H-54z', '#F6DDA0'),
      prop('sailboat', 34, { x: 22, y: -12 }),
      at(words('海', 34, { colour: C.red }), -28, -16),
    ),
    44,
    92,
    { turn: 5 },
  ),
);
/**
 * The foot of the handle is the origin, which lets the hoe stand on the ground in the yard. For
 * the grandmother by the sea it is shifted down by 150, so the origin falls on the handle 150
 * above its foot. The collar is painted last to cover the joint of blade and handle.
 */
const hoe = stack(
  rod('M0,0V-262', '#C98A4E', 9, { line: 4 }),
  // The blade hangs from its neck, broad at the edge, and points to the ground.
  cel('M4,-258H36Q54,-256 58,-238L70,-182L12,-176L18,-228Q16,-236 4,-236z', '#C9D0E2', {
    inside: line('M10,-182L72,-188', '#FFFFFF', 14),
  }),
  cel(roundRect(-11, -264, 22, 32, 5), '#8F9BB8'),
);
/** The same grandmother at the same spot, before a little more of it. */
/** Its roots are under the soil. */
const planted = stack(springOnion(), cel('M-27,76Q-20,44 0,44Q20,44 27,76z', '#A8673A', { line: 4 }));
/**
 * Painted from back to front, so the order of the entries matters: sky, sun, water, surf, sand,
 * soil, channels, plants, bathers. Sky and water overlap from 650 to 700 and leave no gap. Waves
 * grow thicker as they come nearer: for i = 2 they start at 200 and 640 with a width of 7. The
 * plants grow from 0.9 to 1.35 in the same way, and each row leaves room around x = 386, where the
 * scene stands the grandmother. A bather goes between the back and the front of the ring, and the
 * ripples follow to cover the lower edge.
 */
const sea = stack(
  fill('M0,0H1000V700H0z', gradient(['#6FC3F5', '#D6F1FF'])),
  prop('sun', 130, { x: 770, y: 566 }),
  fill('M0,650H1000V1010H0z', gradient(['#2E8FD6', '#5CC3E8'])),
  [690, 740, 800, 870].map((y, i) =>
    line(path`M${60 + i * 70},${y}q18,-10 36,0t36,0M${520 + i * 60},${y + 16}q18,-10 36,0t36,0`, '#FFFFFF', 5 + i),
  ),
  at(paperBoat(70), 330, 716),
  fill('M0,940Q250,900 500,950T1000,930V1750H0z', '#FFFFFF'),
  fill('M0,962Q250,922 500,972T1000,952V1750H0z', '#F6DDA0'),
  // From the surf a channel, as broad as a road, to where it is needed.
  cel('M-20,1130Q500,1090 1020,1130V1760H-20z', '#A5713F', { line: 5 }),
  fill(
    'M586,900H846Q792,1010 834,1120Q850,1180 1020,1176V1214H-20V1176Q540,1190 574,1120Q616,1010 586,900z',
    '#52B8E4',
  ),
  fill('M-20,1258H1020V1290H-20z', '#52B8E4'),
  fill('M640,1200H780V1270H640z', '#52B8E4'),
  line(
    'M620,960q30,40 22,90M800,960q-20,40 -14,80M180,1196q18,-8 36,0M480,1192q18,-8 36,0M860,1196q18,-8 36,0M300,1274q18,-8 36,0M820,1274q18,-8 36,0',
    '#C4EEFF',
    6,
  ),
  [160, 214, 268, 540, 592, 840].map((x) => at(planted, x, 1176, { scale: 0.9 })),
  [150, 214, 278, 560, 624, 796, 860].map((x) => at(planted, x, 1262, { scale: 1.15 })),
  [170, 244, 530, 606, 682, 758, 834].map((x) => at(planted, x, 1352, { scale: 1.35 })),
  at(
    stack(swimRing('back'), at(bust({ ...GIRL, mood: 'laugh', pose: 'cheer' }, 50), 0, 4), swimRing('front')),
    560,
    770,
    {
      scale: 0.5,
    },
  ),
  line('M506,790q14,-8 28,0t28,0t28,0t28,0', '#FFFFFF', 5),
  at(hen(shades), 212, 1080, { scale: 1.1 }),
  // The current has brought him along.
  at(
    stack(swimRing('back'), at(bust({ ...FATHER, mood: 'shock', pose: 'up' }, 50), 0, 4), swimRing('front')),
    728,
    1092,
    {
      scale: 0.96,
    },
  ),
  line('M596,1130q18,-10 36,0t36,0t36,0t36,0t36,0', '#FFFFFF', 6),
);

/**
 * The keys are the names by which the scene asks for pictures, and the numbers belong to the
 * finds, so renaming one means changing both files. Pictures that replace each other share
 * measures: the closed and the open box have the same body of 140 by 80. In the banner the face is
 * clipped to an ellipse 3 smaller each way than the water, which leaves a blue rim, and its
 * opacity of 0.66 makes it a reflection; the ripples must follow it to lie on top. The nuts of
 * find 4 take their grain from their own centre: at -34, 10 it runs from -34, -10 to -34, 30.
 */
export default pictures('f22375', {
  bg: scene(
    place('village', { time: 'day', without: ['well', 'tree'] }),
    put(named('bench', bench({ width: 200 })), 800, 590),
  ),
  /** Where the tickets lead. */
  sea: ownScreen(sea),
  beholds: guest('奶奶', {
    ...LOOKS.grandma,
    back: true,
    turns: 'right',
    mood: 'smug',
    armsDo: ['hips', 'give'],
    holds: [undefined, at(hoe, 0, 150)],
  }),
  grandma: live('grandma', { back: true, turns: 'right', mood: 'doubt', armsDo: ['hips', 'hips'] }),
  girl: halfHidden(guest('小孙女', { ...GIRL, pose: 'cheer' }), 60),
  vat,
  hoe,
  athome: person({ ...FATHER, mood: 'happy', pose: 'wave' }),
  baba: at(person({ ...FATHER, mood: 'happy', pose: 'wave' }), 0, 40, { scale: 0.27 }),
  men: stack(
    cel(roundRect(-52, -86, 104, 172, 4), '#A9603A', { inside: line('M0,-86V86', '#7A4028', 6) }),
    cel(ellipse(-14, 6, 7), C.yellow, { line: 3.5 }),
    cel(ellipse(14, 6, 7), C.yellow, { line: 3.5 }),
  ),
  muji: stack(hen(), nest),
  yumi: prop('ear-of-corn', 74),
  boxTouchNode: stack(
    cel(roundRect(-70, -30, 140, 80, 8), '#B9784A', { inside: line('M-70,10H70', '#8A5230', 6) }),
    cel(roundRect(-76, -52, 152, 34, 10), '#C98A4E'),
    cel(roundRect(-12, -30, 24, 26, 4), C.yellow, { line: 4 }),
  ),
  box: stack(cel('M-74,-30L-64,-92H64L74,-30z', '#8A5230'), cel(roundRect(-70, -30, 140, 80, 8), '#B9784A')),
  daiziNode1: stack(cel('M-50,-20Q0,-44 50,-20V24H-50z', '#E0C9A0'), line('M-34,-20Q0,-4 34,-20', '#A98A5C', 5)),
  chuangPoTouchNode: stack(
    pane,
    cel('M-50,-46H50V46L20,30L6,46H-50z', '#FFF1DA', { line: 4 }),
    line('M10,-46V20M-20,-46V46M-50,0H50', '#B9784A', 6),
  ),
  boat: paperBoat(72),
  diqiTouchNode: paperBoat(84),
  knoll: fill(ellipse(0, 2, 36, 8), '#7DB3A4'),
  left: stack([-12, 14].map((x) => cel(ellipse(x, 0, 15, 14), '#C98A4E', { line: 4 }))),
  banner: card.plain(
    card.ground('plain', '#E3B98A'),
    [cel(ellipse(151, 96, 142, 100), '#8A6A5A'), 0, 0],
    [cel(ellipse(151, 96, 122, 82), '#4FA3E0'), 0, 0],
    [
      clipTo(
        at(head({ ...LOOKS.grandma, mood: 'doubt' }), 140, 112, { scale: 1.04, opacity: 0.66 }),
        ellipse(151, 96, 119, 79),
      ),
      0,
      0,
    ],
    [line('M52,76q14,-10 28,0t28,0M186,140q14,-10 28,0t28,0M196,56q12,-9 24,0t24,0', '#FFFFFF', 5), 0, 0],
    [prop('sailboat', 84), 204, 88],
  ),
  1: prop('basket', 92),
  bee: prop('honeybee', 46),
  2: prop('honey-pot', 84),
  3: stack(cel(ellipse(0, 6, 38, 30), '#FFFFFF'), fill(ellipse(-13, 4, 12) + ellipse(14, 6, 12), '#FFB52E')),
  4: stack(
    [
      [-34, 10],
      [0, -16],
      [34, 10],
      [0, 16],
    ].map(([x = 0, y = 0]) =>
      cel(ellipse(x, y, 22, 20), '#C98A4E', {
        inside: line(`M${x},${y - 20}Q${x + 7},${y} ${x},${y + 20}M${x - 14},${y - 8}q8,6 0,16`, '#8A5A3C', 4),
      }),
    ),
  ),
  5: stack(
    cel(ellipse(0, 18, 74, 24), '#E0AA6C', { inside: line('M-70,18H70M-40,0V40M0,-6V42M40,0V40', '#B9784A', 4) }),
    prop('brown-mushroom', 44, { x: -32, y: 0 }),
    prop('brown-mushroom', 50, { x: 8, y: -6 }),
    prop('brown-mushroom', 40, { x: 42, y: 4 }),
  ),
  6: prop('flat-shoe', 84),
  7: stack(sack(-34, 0), sack(38, 8)),
  8: stack(
    rod('M0,-10L36,-66', '#C98A4E', 9, { line: 4 }),
    cel(ellipse(-14, 14, 40, 34), '#D99A5C'),
    prop('fish', 40, { x: -16, y: 10, line: 3 }),
    line('M-22,28v12M-8,28v12', '#3D2436', 4),
  ),
  9: stack(
    cel(ellipse(0, 0, 52), '#C98A4E'),
    fill(ellipse(0, 0, 38), '#FFE9C8'),
    line('M-38,0H38M0,-38V38M-27,-27L27,27M27,-27L-27,27', '#8A5A3C', 6),
    rod('M-76,60H84M0,0L-40,60M0,0L40,60M66,20V60', '#C98A4E', 7, { line: 4 }),
    line('M0,-50L66,14', '#FFFFFF', 4),
  ),
  10: note(['地契', '海边', '三分'], { width: 92, height: 104, turn: -5 }),
  11: stack(
    pane,
    paper(-28, -20, C.red),
    paper(10, -18, '#4FA3E0'),
    paper(-20, 24, C.yellow),
    paper(24, 24, '#6DB35A'),
  ),
  12: stack(prop('mans-shoe', 84), at(banknote('100', { width: 56 }), 4, -32, { turn: -10 })),
});

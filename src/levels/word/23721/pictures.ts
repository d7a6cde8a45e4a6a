/** A country kitchen on the last day of the year, seen through the gap of a bedroom door; the seaside is on our side of it. */

import {
  at,
  C,
  card,
  cat,
  cel,
  ellipse,
  fill,
  framed,
  head,
  line,
  onFeet,
  ownFeet,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  place,
  prop,
  rival,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by nv, nv2 and head2, so a change of hair or colour shows in the duel, in the last scene
 * and in the small head alike. The chef's hat is added where the two figures are drawn, which
 * leaves head2 without it.
 */
const SISTER: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'hoodie', colour: '#E8605A' };
/**
 * Shared by nan, nan2 and head1. Look, mood and pose are put in after the spread, so a value of
 * the same name added here would lose to them.
 */
const BROTHER: PersonOptions = { hair: 'spiky', outfit: 'hoodie', colour: '#5FA8D3' };
/**
 * Drawn once for two uses: the sister holds it in the last of her whole poses, and it is exported
 * under its own name for the strike that follows a wrong reply.
 */
const pan = prop('cooking', 120);

/** One after each round that the two cook together. */
const DISHES = [
  'steaming-bowl',
  'leafy-green',
  'pot-of-food',
  'poultry-leg',
  'dumpling',
  'cooked-rice',
  'shallow-pan-of-food',
  'cut-of-meat',
  'shrimp',
];

/**
 * The spread is shallow: where ma and the banner set wears, their list replaces this one instead
 * of adding to it. That is why both name the sunglasses again beside the sunhat; without that she
 * would lose them.
 */
const MUM: PersonOptions = {
  sex: 'f',
  hair: 'curly',
  hairColour: 'brown',
  outfit: 'dress',
  colour: '#FFB54A',
  wears: ['sunglasses'],
};
/**
 * Neither ba nor the banner sets wears for him, so the sunglasses given here reach both pictures.
 */
const DAD: PersonOptions = { hair: 'receding', outfit: 'tee', colour: '#6FC9B0', wears: ['sunglasses'] };
/**
 * Held on the inner side by both parents, as the second of her two things and the first of his,
 * and set between their heads on the banner. A new size here changes three places at once.
 */
const BOWL = prop('bowl-with-spoon', 84);

/** What is where, and where that is. */
const LISTS = [
  ['盐在茶叶罐', '茶叶在糖罐'],
  ['针线在曲奇盒', '盒在工具箱'],
  ['胡椒不在瓶里', '也不在药箱'],
  ['蒜在花的家', '花在鱼的家'],
  ['', '衣服只好手洗'],
  ['画蜜蜂的是胶', '写胶水的是油'],
  ['蜡烛筷子换了家', '筷子又跟伞换'],
  ['红包在棉鞋', '棉鞋在冰箱'],
  ['爸妈在海边', '海边在卧室'],
];
/**
 * Turns one entry of LISTS into a note of two lines, the first at y -22 and the second at y 24.
 * Any line after the first gets 24, so a third would be printed over the second. An empty string
 * keeps its place in the count, which is how the fifth note leaves its upper line free for the
 * pieces drawn by hand.
 */
const list = (lines: readonly string[]) => {
  // The longest line sets the size for both, so that a note stays in one hand. With more than six
  // characters it drops from 33 to 30, which happens for the seventh note alone: its first line
  // has seven characters, and no other line here has more than six.
  const size = lines.some(({ length }) => length > 6) ? 30 : 33;
  return stack(lines.map((text, i) => at(words(text, size, { colour: '#3D2436' }), 0, i ? 24 : -22)));
};

/**
 * Drawn around its own middle, with a loose drop to the right at x 31. In list5 it is put at x 34,
 * between the words at -40 and the single character at 74, and it comes last in the stack so that
 * it lies over the writing.
 */
const sauce = stack(
  cel('M-21,-4Q-22,-22 -4,-21Q18,-25 21,-6Q27,14 9,19Q6,33 0,20Q-22,22 -21,-4z', '#8A4A2A', { line: 3.5 }),
  fill(ellipse(-7, -9, 6, 4), '#C98A5A'),
  cel(ellipse(31, 14, 4.5), '#8A4A2A', { line: 2.5 }),
);

/** The edge of a quilt that is a sea. */
const WAVE = (y: number, up = 0) =>
  path`M-60,${y}Q10,${y - 62 + up} 80,${y - 8}T220,${y - 8}T360,${y - 8}T500,${y - 8}T640,${y - 8}T780,${y - 8}T920,${y - 8}T1060,${y}`;
/** What they sent pictures of: a sheet of beach, taped over the bed. */
const beach = stack(
  cel(roundRect(-190, -120, 380, 240, 6), '#8FDCF5', {
    inside: stack(
      fill(ellipse(96, -56, 34), '#FFE04D'),
      fill('M-200,10H200V130H-200z', '#3FA0DC'),
      line('M-200,26q25,-12 50,0t50,0t50,0t50,0t50,0t50,0t50,0t50,0', '#FFFFFF', 6),
      fill('M-200,70Q-40,40 200,84V130H-200z', '#FFE0A0'),
    ),
  }),
  prop('palm-tree', 150, { x: -110, y: -6 }),
  at(words('海边 第三天', 34, { colour: '#8A5A36' }), 30, 96),
  [-1, 1].map((x) => at(cel('M-34,-11H34V11H-34z', '#FFF3B0', { line: 4 }), x * 184, -114, { turn: x * 40 })),
);
/** A bed by a wall, and in the open door whoever has cooked. */
const bedroom = ownScreen(
  fill('M0,0h1000v1750h-1000z', '#FFE3B8'),
  fill(Array.from({ length: 14 }, (_, i) => path`M${i * 76},0h26v1160h-26z`).join(''), '#FBD7A2'),
  fill('M0,1150H1000V1750H0z', '#C98F62'),
  line('M0,1150H1000', '#8A5A36', 10),
  cel(roundRect(90, 560, 310, 600, 6), '#8A5A36'),
  fill('M106,576H384V1160H106z', '#F4E9DC'),
  fill('M106,950H384V1160H106z', '#B8765A'),
  cel('M140,590H350V652H140z', '#D9453A', { inside: at(words('年年有余', 38, { colour: '#FFE38A' }), 245, 622) }),
  at(beach, 640, 620),
  cel('M420,900Q650,790 900,900V1300H420z', '#A8663A', {
    inside: line('M452,920Q650,824 868,920V1290', '#87502C', 8),
  }),
  prop('bowl-with-spoon', 54, { x: 190, y: 1318 }),
  [548, 762].map((x) => at(cel(roundRect(-100, -64, 200, 150, 44), '#FFFFFF', { shade: '#DDE3F2' }), x, 990)),
);
/** Sewn onto the sea. */
const patch = (colour: string) =>
  stack(
    cel(roundRect(-34, -30, 68, 60, 6), colour, { line: 4 }),
    line(roundRect(-25, -21, 50, 42, 4), '#FFFFFF', 4, { dash: '9 8' }),
  );
/** The quilt that hangs over the edge, its patches and the feet of the bed. */
const bedding = stack(
  cel('M424,1280H888V1352H424z', '#87502C'),
  cel(
    'M400,1150Q440,1088 520,1106T700,1100T880,1104Q910,1110 912,1150V1306Q880,1330 848,1306T784,1306T720,1306T656,1306T592,1306T528,1306T464,1306T400,1306z',
    '#5FA8E0',
    {
      inside: stack(
        line(
          [1160, 1210, 1260].map((y) => path`M380,${y}q30,-22 60,0t60,0t60,0t60,0t60,0t60,0t60,0t60,0t60,0`).join(''),
          '#FFFFFF',
          8,
        ),
      ),
    },
  ),
  [
    [470, 1236, '#FF9AB5'],
    [676, 1190, '#FFD75E'],
    [842, 1250, '#9AD08A'],
  ].map(([x, y, colour]) => at(patch(`${colour}`), Number(x), Number(y))),
);
/**
 * Two wisps side by side, rising from y -56 to y -110. The t command mirrors the bend before it,
 * so each wisp swings left and then right. Both cooks have it stacked beneath the food, which
 * therefore covers its lower ends.
 */
const smoke = line('M-20,-56q-12,-14 0,-28t0,-26M18,-56q-12,-14 0,-28t0,-26', '#6E6478', 10);
/** Ours is the dark side of the door, and not a bad one. */
const side = (way: string, edge: string) =>
  framed(at(stack(fill(way, '#2B1B3A'), line(edge, '#8A5A36', 16)), -500, -390), -500, -390, 1000, 780);

/**
 * Names here are what the scene and the steps ask for, and numbered ones are made from a list
 * index plus 1: DISHES[0] becomes dish1, LISTS[8] becomes list9. The order of keys matters for
 * list5, because it has to come after the spread of LISTS to replace the plain note made there.
 * The door leaves end at x 212 and x 792, a gap of 580, and reach far past the picture on the
 * outside. A right reply moves each by 7, so nine of them add 126 to the gap without baring an
 * outer edge.
 */
export default pictures('f23721', {
  bg: scene(place('countryHall.warm', { festive: true, weather: 'snow', without: ['window'] })),
  nan: rival(
    '二宝',
    { ...BROTHER, look: 1 },
    {
      whole: [
        { mood: 'doubt', pose: 'hold', holds: [undefined, prop('kitchen-knife', 70)] },
        'think doubt',
        'salute happy',
        'ears shock',
      ],
    },
  ),
  nv: rival(
    '大宝',
    { ...SISTER, look: -1, wears: ['chef'] },
    {
      whole: [
        { pose: 'give', mood: 'angry', holds: [undefined, prop('fish', 84)] },
        'hips doubt',
        { pose: 'give', mood: 'doubt', holds: [undefined, prop('spoon', 76)] },
        'shrug sad',
        { pose: 'hold', mood: 'shock', holds: [undefined, pan] },
      ],
    },
  ),
  // Mum's note hangs where one looks for everything.
  wall: stack(
    cel(roundRect(-136, -84, 272, 318, 18), '#E4ECF6', { inside: line('M-140,84H140', '#9FB0CC', 7) }),
    cel(roundRect(-128, -26, 12, 70, 5), '#9FB0CC', { line: 3.5 }),
    cel(roundRect(-108, -62, 224, 124, 4), '#FFF6C8'),
    cel(ellipse(4, -62, 12), C.red, { line: 3.5 }),
  ),
  ...Object.fromEntries(LISTS.map((lines, i) => [`list${i + 1}`, list(lines)])),
  // Soy sauce on the word that matters: the line below tells which machine it is.
  list5: stack(
    list(LISTS[4] ?? []),
    at(words('锅在洗', 33, { colour: '#3D2436' }), -40, -22),
    at(words('机', 33, { colour: '#3D2436' }), 74, -22),
    at(sauce, 34, -22),
  ),
  /** Seen a little from above, so that there is room for all that they cook. */
  table: stack(
    cel('M-190,-44H190V44H-190z', '#C9473F'),
    cel('M-160,-106H160L190,-40H-190z', '#E8605A', { inside: line('M-146,-94H146L168,-52H-168z', '#FFB9A6', 5) }),
  ),
  doorLeft: side('M-300,-10H212V790H-300z', 'M212,-10V790'),
  doorRight: side('M792,-10H1300V790H792z', 'M792,-10V790'),
  /** Two are lying here, and have their holiday. */
  toes: stack(
    at(ownFeet({ apart: 150 }), -222, -8, { scale: 0.52 }),
    at(ownFeet({ apart: 130 }), 232, 12, { scale: 0.58 }),
    prop('womans-hat', 104, { x: -264, y: -128, turn: -14 }),
  ),
  quilt: framed(
    at(
      stack(
        cel(`${WAVE(60)}V260H-60z`, '#5FA8E0'),
        line(WAVE(84, 10), '#FFFFFF', 9),
        at(patch('#FFD75E'), 392, 112, { turn: -6 }),
        at(patch('#FF9AB5'), 640, 116, { turn: 8 }),
      ),
      -500,
      -130,
    ),
    -500,
    -130,
    1000,
    260,
  ),
  sea: bedroom,
  waves: bedding,
  nan2: rival('二宝', {
    ...BROTHER,
    mood: 'shock',
    pose: 'hold',
    holds: [undefined, stack(smoke, prop('pot-of-food', 104))],
  }),
  nv2: rival('大宝', {
    ...SISTER,
    mood: 'shock',
    wears: ['chef'],
    armsDo: ['hold', 'up'],
    holds: [undefined, stack(at(smoke, 0, 6), prop('poultry-leg', 90))],
  }),
  waits: cat('sit', { mood: 'happy', look: -1 }),
  ma: rival('妈', {
    ...MUM,
    wears: ['sunglasses', ['sunhat', '#FFD75E']],
    mood: 'happy',
    armsDo: ['hips', { to: [78, 262] }],
    holds: [undefined, BOWL],
  }),
  ba: rival('爸', {
    ...DAD,
    mood: 'laugh',
    armsDo: [{ to: [-108, 270] }, 'hips'],
    holds: [BOWL, undefined],
  }),
  burnt: onFeet(
    stack(
      cel(ellipse(0, 10, 32, 13), '#FFFFFF'),
      cel('M-24,8Q-26,-20 0,-20Q26,-20 24,8z', '#4A3A4A'),
      line('M-10,-30q-8,-12 0,-24M10,-30q8,-12 0,-24', '#8A7F92', 6),
    ),
  ),
  ...Object.fromEntries(DISHES.map((dish, i) => [`dish${i + 1}`, onFeet(prop(dish, 62))])),
  pan,
  head1: head(BROTHER),
  head2: head(SISTER),
  banner: card.plain(
    card.ground('plain', '#FFE3B8'),
    [head({ ...DAD, mood: 'laugh' }), 84, 92, { scale: 0.84 }],
    [head({ ...MUM, wears: ['sunglasses', ['sunhat', '#FFD75E']], mood: 'happy' }), 226, 100, { scale: 0.8 }],
    [stack(cel(`${WAVE(0)}V260H-60z`, '#5FA8E0'), line(WAVE(30, 10), '#FFFFFF', 10)), 0, 156],
    [BOWL, 154, 140],
  ),
});

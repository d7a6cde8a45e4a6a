/** Before a delivery van in the afternoon: seven neighbours in a line, and nobody answers. */
import {
  at,
  bust,
  card,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  pierced,
  place,
  prop,
  repaired,
  rod,
  roundRect,
  scene,
  stack,
  toilet,
  toiletCubicle,
  words,
} from '../../../../kit/index.ts';

/**
 * One cardboard colour for the carton, the small parcel fu, the one on the banner and the table of
 * the last scene, which has to be recognised as the seventh parcel.
 */
const CARD = '#D9A066';
/** As large as a door: its label hangs over all of its front. */
const carton = stack(
  cel(roundRect(-154, -222, 308, 444, 8), CARD, { inside: fill('M-24,-230H24V230H-24z', '#F0C896') }),
  cel(roundRect(-126, -204, 252, 408, 12), '#FFFDF4'),
  cel(roundRect(-96, -194, 192, 18, 4), '#3D2436', { line: 2 }),
  line(Array.from({ length: 18 }, (_, i) => path`M${-86 + i * 10},180v18`).join(''), '#3D2436', 5),
);
/**
 * Drawn upward from its foot, 228 high. The scene stands it at y -424, so its top is at -424 + 228
 * = -196, just where the rider ma is placed; another height here means another y for him there.
 */
const crate = stack(
  cel(roundRect(-118, -228, 236, 228, 6), '#C98F58', { inside: fill('M-20,-230H20V0H-20z', '#E8BC86') }),
);
/**
 * A loose piece is drawn at the one size of 100. The scene then stretches it to the share that the
 * piece has in its character, so one drawing of a letter can serve pieces of different heights.
 */
const glyph = (text: string) => words(text, 100);
/**
 * Sets a name from top to bottom, centred on the origin, so that it can take the place of the
 * loose pieces on the same label.
 */
const whole = (text: string) => {
  // The more letters, the smaller they are: one gets 190, two 128, three or four 100, and five or
  // more 45. The seven of a7 have to end above the bars of the label, which start at y 180.
  const size = text.length > 4 ? 45 : text.length > 2 ? 100 : text.length > 1 ? 128 : 190;
  // Offsets run evenly about the middle, 1.08 of a letter apart. Three letters at 100 stand at
  // -108, 0 and 108; seven at 45 reach from about -146 to 146.
  return stack([...text].map((letter, i) => at(words(letter, size), 0, (i - (text.length - 1) / 2) * size * 1.08)));
};
/** Out of the back of the van: its walls, its roof, and its floor for a counter. */
const van = ownScreen(
  pierced('M150,1216V524Q150,500 174,500H826Q850,500 850,524V1216z', '#5A5078', '#B9B3D0'),
  cel('M-20,1206H1020V1760H-20z', '#8E86A8', {
    inside: stack(
      fill('M-20,1206H1020V1228H-20z', '#C9C4DE'),
      line('M330,1228L250,1400M500,1228V1400M670,1228L750,1400', '#6E6486', 6),
    ),
  }),
);

/**
 * The order is that of the line: entry i becomes picture n(i + 1), takes NAMES[i] and stands in
 * the scene as ren(i + 1), who is served with the label of the same number. The banner also picks
 * entries 0, 1 and 2 by index, so a new order changes who is on it.
 */
const neighbours: readonly PersonOptions[] = [
  {
    hair: 'short',
    outfit: 'checked',
    colour: '#5CB86A',
    mood: 'doubt',
    look: -1,
    armsDo: [{ to: [-128, 214] }, { to: [-84, 176] }],
  },
  { sex: 'f', hair: 'twin', outfit: 'skirt', colour: '#FF9AB8', mood: 'shy', look: -1, armsDo: ['cheeks', undefined] },
  {
    hair: 'crew',
    outfit: 'vest',
    strong: true,
    mood: 'calm',
    turns: 'left',
    wears: [['neckTowel', '#FFFFFF']],
    pose: 'hips',
  },
  { sex: 'f', hair: 'bun', outfit: 'dress', colour: '#8E6BD6', mood: 'doubt', look: -1, pose: 'hips' },
  { hair: 'spiky', outfit: 'tee', colour: '#FFCB3D', mood: 'scared', pose: 'hold' },
  { age: 'child', hair: 'crew', outfit: 'kid', mood: 'smug', look: 1, holds: [undefined, prop('ox', 90)] },
];
/**
 * Runs parallel to the neighbours above, one name for each. The same names head the speech bubbles
 * in the scene, so a change here has to be made there too. The seventh in line is drawn apart, as
 * n7.
 */
const NAMES = ['章安', '吴小美', '山岩', '何星', '着急的', '犇'];
/**
 * Shared by n7 in the line and by him in the last scene, so that the player knows him again at the
 * table. What differs there, such as the arms, is laid over this.
 */
const HIM: PersonOptions = { age: 'old', hair: 'receding', outfit: 'tang', colour: '#7A6A5A', mood: 'scared' };
/**
 * Shared by the wife who turns up at the van and by her in the last scene. There the later keys
 * win over the spread, so the flowered outfit gives way to the opera one while age and hair stay.
 */
const HER: PersonOptions = { sex: 'f', age: 'old', hair: 'curly', outfit: 'flowered', mood: 'doubt' };

/**
 * Goes on the closed cubicle and is left off the open one, which gets the roof alone.
 */
const sign = at(words('厕', 44, { colour: '#FFFFFF', line: 4 }), 0, -140);
/**
 * Reaches 88 to each side, against half of the cubicle's width of 140, so it juts out by 18. Both
 * the closed and the open cubicle use it, which keeps the swap between them from changing the
 * outline on top.
 */
const roof = cel('M-88,-196L0,-236L88,-196z', '#E8505A');
/**
 * Drawn 128 wide and then scaled as a whole, so that title and pawn keep their share of the cover.
 * A width of 150 gives a scale of about 1.17 and a height of about 197.
 */
const book = (width: number) =>
  at(
    stack(
      cel(roundRect(-64, -84, 128, 168, 8), '#E8505A'),
      at(words('怎样输棋', 27, { colour: '#FFFFFF' }), 0, -30),
      at(words('不被发现', 27, { colour: '#FFFFFF' }), 0, 8),
      prop('chess-pawn', 44, { y: 54, line: 3 }),
    ),
    0,
    0,
    { scale: width / 128 },
  );
/**
 * The darker ellipse lies 10 lower and shows as the thickness of the piece. Both are flatter than
 * a circle, to suit a board that is seen at a slant.
 */
const chessman = (letter: string, colour: string) =>
  stack(
    cel(ellipse(0, 10, 40, 28), '#C98F58'),
    cel(ellipse(0, 0, 40, 28), '#FBE3B4', { inside: line(ellipse(0, 0, 31, 21), colour, 3) }),
    at(words(letter, 36, { colour }), 0, 0),
  );
/**
 * Her side: the chariot on the board and the general that she holds up are both in this colour.
 */
const RED = '#D0333F';
/**
 * His side: his general stands at u 0.9, at the right end of the board, where he sits. The red
 * chariot is in the same row, v 0.5, with no other piece drawn between the two.
 */
const BLACK = '#3D2436';
/** From one player (-1) to the other (1), and from the far edge (0) to the near one (1). */
const onBoard = (u: number, v: number) => [u * (204 + 58 * v), -392 + 126 * v] as const;
/**
 * Joins two points given in board terms, so that the lines follow the slant of the board. With u
 * 0.9, a line from v 0.1 to v 0.9 runs from about x 189, y -379 to x 231, y -279: it spreads
 * towards the near edge as the sides do.
 */
const across = (u: number, v: number, u2: number, v2: number) => {
  const [x, y] = onBoard(u, v);
  const [x2, y2] = onBoard(u2, v2);
  return path`M${x},${y}L${x2},${y2}`;
};
/** Two halves, the river between them, and a palace at each end. */
const BOARD = [-1, 1]
  .flatMap((side) => [
    ...[0.1, 0.3, 0.5, 0.7, 0.9].map((v) => across(side * 0.14, v, side * 0.9, v)),
    ...[0.14, 0.33, 0.52, 0.71, 0.9].map((u) => across(side * u, 0.1, side * u, 0.9)),
    across(side * 0.9, 0.3, side * 0.52, 0.7),
    across(side * 0.9, 0.7, side * 0.52, 0.3),
  ])
  .join('');
/** The parcel itself, its label still on, is what they play on. Origin at its foot. */
const table = stack(
  cel(roundRect(-250, -270, 500, 270, 8), CARD),
  cel(roundRect(-206, -232, 412, 204, 12), '#FFFDF4'),
  at(words('别让我', 84), 0, -178),
  at(words('媳妇看见', 84), 0, -82),
  cel('M-204,-392H204L262,-266H-262z', '#F2D08A', { inside: line(BOARD, '#9A6A3A', 4) }),
  (
    [
      ['车', 0.3, RED],
      ['将', 0.9, BLACK],
    ] as const
  ).map(([letter, u, colour]) => at(chessman(letter, colour), ...onBoard(u, 0.5))),
);
/** She comes to it as a general comes to war: a flag on her back for every time that she was allowed to win. */
const flags = stack(
  [-58, -22, 22, 58].map((turn, i) => {
    // A flag that leans left gets -1 and one that leans right 1, and the cloth then flies outward
    // on either side. A turn of 0 would give 0 and press the cloth flat into a line, so the list
    // has none.
    const side = Math.sign(turn);
    // The foot of the pole is 20 off the middle, behind the back, and the whole flag turns about
    // that foot. At a turn of -58 it stands at x -20, with its cloth drawn from x -4 to -122
    // before the turn.
    return at(
      stack(
        rod('M0,0V-250', '#FFCB3D', 8, { line: 4 }),
        cel(path`M${side * 4},-250L${side * 122},-206L${side * 4},-134z`, i % 2 ? '#3D7FE0' : '#E8304A'),
        at(words('胜', 48, { colour: '#FFFFFF' }), side * 38, -196),
      ),
      side * 20,
      -210,
      { turn },
    );
  }),
);
/** The way into the park, between two posts. */
const parkGate = stack(
  line(Array.from({ length: 13 }, (_, i) => path`M${i * 29 - 174},-62V106`).join(''), '#6F8F86', 6),
  line('M-190,-44H190M-190,86H190', '#6F8F86', 8),
  [-200, 200].map((x) =>
    stack(cel(roundRect(x - 19, -104, 38, 216, 4), '#D9A583'), cel(roundRect(x - 27, -118, 54, 20, 5), '#A8594A')),
  ),
);
/**
 * The square and its gate take the same shift, so the gate stays in its place in the view. The
 * play scene uses 0; the last scene uses -60 and lays a pale veil over it, which sets the players
 * off from the ground.
 */
const ground = (x = 0) =>
  stack(at(scene(place('gate', { size: 'full', things: 'none' })), 500 + x, 725), at(parkGate, 500 + x, 725));

/**
 * The keys are what the scene asks for before the equals sign. g0 to g12 are numbered by the place
 * of the letter in the string below, and the scene looks its pieces up in a string of its own:
 * both must hold the same letters in the same order, or a piece shows the wrong one. a1 to a4
 * replace the mended pieces, while a5 to a7 are labels that come whole.
 */
export default pictures('f23698', {
  bg: ownScreen(ground()),
  van,
  nobody: stack(
    [[200, 66, 96]].map(([x = 0, y = 0, size = 0], i) =>
      at(words('？', size, { colour: '#FFFFFF', line: 7 }), x, y, { turn: i % 2 ? 10 : -10 }),
    ),
  ),
  ma: live('rider', { mood: 'laugh', pose: 'scold' }),
  ...Object.fromEntries(neighbours.map((look, i) => [`n${i + 1}`, creature(NAMES[i] ?? '', person(look))])),
  n7: repaired('下棋的', HIM, {}, { phone: ['belly', phone([], { height: 66 }), false] }),
  wife: guest('妻子', { ...HER, pose: 'crossed' }),
  retired: guest('退休的', { age: 'old', hair: 'bald', outfit: 'vest', mood: 'laugh', armsDo: [undefined, 'wave'] }),
  carton,
  crate,
  ...Object.fromEntries([...'立早安口天小羊大山石何日生'].map((letter, i) => [`g${i}`, glyph(letter)])),
  a1: whole('章安'),
  a2: whole('吴小美'),
  a3: whole('山岩'),
  a4: whole('何星'),
  a5: whole('急件'),
  a6: whole('犇'),
  a7: whole('别让我媳妇看见'),
  cubicle: stack(toiletCubicle({ width: 140, height: 200, colour: '#4FA8C9' }), roof, sign),
  open: stack(toiletCubicle({ width: 140, height: 200, colour: '#4FA8C9', leaf: 'open' }), roof),
  toilet: toilet({ width: 74 }),
  throne: toilet({ width: 230 }),
  fu: stack(
    cel(roundRect(-58, -50, 116, 100, 6), CARD),
    at(cel('M0,-42L42,0L0,42L-42,0z', '#E8404F', { line: 4 }), 0, 0),
    at(words('福', 40, { colour: '#FFE08A' }), 0, 0, { turn: 180 }),
  ),
  dictionary: stack(
    cel(roundRect(-74, -23, 148, 46, 6), '#3F6FC8', { inside: fill('M-80,10H80V16H-80z', '#FFFDF4') }),
    at(words('字典', 28, { colour: '#FFE08A' }), 0, -5),
  ),
  book: book(150),
  square: ownScreen(ground(-60), fill('M-20,-20H1020V1770H-20z', '#FFF3D6', { opacity: 0.45 })),
  flags,
  her: guest('妻子', {
    ...HER,
    outfit: 'opera',
    colour: '#E8304A',
    wears: ['opera'],
    mood: 'smug',
    look: 1,
    armsDo: ['hips', { to: [142, 268] }],
    holds: [undefined, at(chessman('帅', RED), 22, -44, { scale: 1.5 })],
  }),
  him: guest('下棋的', {
    ...HIM,
    mood: 'scared',
    look: -1,
    shadow: false,
    armsDo: [{ to: [-60, 200] }, { to: [60, 200] }],
  }),
  table,
  banner: card.plain(
    card.ground('floor', '#9ED8F5'),
    [bust({ ...LOOKS.rider, mood: 'laugh' }, 60), 92, 112, { scale: 0.5 }],
    [bust({ ...(neighbours[2] ?? {}), turns: 'right' }, 60), 196, 124, { scale: 0.42 }],
    [bust({ ...(neighbours[0] ?? {}), turns: 'left' }, 60), 264, 136, { scale: 0.46 }],
    [bust({ ...(neighbours[1] ?? {}), mood: 'doubt' }, 60), 232, 190, { scale: 0.5 }],
    [cel(roundRect(-82, -46, 164, 92, 7), CARD), 92, 140],
    [stack(cel(roundRect(-70, -33, 140, 66, 7), '#FFFDF4'), words('小羊 大？', 34)), 92, 138],
  ),
});

/** A bed as high as a tower, a contract over a hundred years of sleep, and a prince with a train at six. */
import {
  arm,
  at,
  cel,
  clipTo,
  ellipse,
  fill,
  gong,
  guest,
  halfHidden,
  hand,
  INK,
  line,
  note,
  oldTelevision,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  shade,
  stack,
  steaming,
  stillCat,
  words,
} from '../../../../kit/index.ts';

/**
 * Base of the quilt and also its first patch colour. The ?? ROSE in the patch loop never takes
 * effect, since % 5 stays within the five COLOURS.
 */
const ROSE = '#E56FA0';
const BEAUTY: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'blonde',
  outfit: 'gown',
  colour: '#FF8FB0',
  wears: ['crown'],
  mood: 'sleep',
  shadow: false,
};
/** One eye is up already. */
const PEEPS: PersonOptions = { mood: 'doubt', face: { eyes: 'wink', mouth: 'small' } };
/**
 * The sleeping copies spread this and then give a new wears, which replaces the whole array: the
 * hat goes and the mask comes, and nothing is merged.
 */
const WITCH: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'long',
  hairColour: 'grey',
  outfit: 'robe',
  colour: '#6A4A9C',
  wears: ['witchHat'],
  look: -1,
};
const PRINCE: PersonOptions = {
  hair: 'short',
  hairColour: 'brown',
  outfit: 'suit',
  colour: '#4FA3E0',
  wears: ['crown'],
};

/** Fifteen patches and a white hem. */
const HEM = 'M268,400Q500,366 732,400';
/**
 * HEM stays an open curve from 268,400 to 732,400, and this path runs on from its end and closes,
 * so the top edge is written once. The curve crosses its middle at y 383, halfway to its control
 * point at 366.
 */
const QUILT = `${HEM}L752,614Q500,640 248,614z`;
const COLOURS = [ROSE, '#F7B44E', '#7CB8EE', '#F59AC0', '#8FCB7E'];
/**
 * Patches are 104 by 90 and start at 240,370, so the grid reaches 760,640 and covers the outline
 * on all sides. The row * 2 shift starts row 1 at colour 2 and row 2 at colour 4, which keeps
 * equal colours from touching along a side. The hem is painted last, over patches and stitches.
 */
const quilt = cel(QUILT, ROSE, {
  inside: stack(
    [0, 1, 2].map((row) =>
      [0, 1, 2, 3, 4].map((column) =>
        fill(path`M${240 + column * 104},${370 + row * 90}h104v90h-104z`, COLOURS[(column + row * 2) % 5] ?? ROSE),
      ),
    ),
    line('M344,360V640M448,360V640M552,360V640M656,360V640M240,460H760M240,550H760', '#FFFFFF', 4, {
      dash: '10 9',
      opacity: 0.8,
    }),
    fill('M240,380Q500,346 760,380V432Q500,398 240,432z', '#FFFFFF'),
    line('M240,432Q500,398 760,432', '#F3C3D8', 5),
  ),
});
/** She sleeps on all that the castle has. */
const mattresses = ['#9FD8E8', '#FFF1D0', '#F5A9B8', '#B9A3E0'].map((colour, i) =>
  cel(roundRect(250 - i * 3, 612 + i * 34, 500 + i * 6, 38, 16), colour, {
    inside: line(path`M${262 - i * 3},${631 + i * 34}h${476 + i * 6}`, shade(colour, 0.14), 5, { dash: '3 22' }),
  }),
);
/**
 * One flat list of thirty, with odd rows pushed 110 to the right. Because the index runs on
 * through the rows, the chamber's i % 3 !== 1 test leaves out ten stones and draws twenty.
 */
const stones = [0, 1, 2, 3, 4, 5].flatMap((row) =>
  [0, 1, 2, 3, 4].map((i) => ({ x: i * 232 + (row % 2) * 110 - 60, y: 26 + row * 92 })),
);
/**
 * Painted from back to front, so the order of the entries matters. Two coordinates are tied to the
 * scene: the window is centred on x 120, where lianzi hangs, and the rod from 676 to 800 has its
 * middle at 738, where the towel hangs. Move one and the other has to follow.
 */
const chamber = ownScene(
  '#C9B8E6',
  stones.map(({ x, y }, i) => i % 3 !== 1 && fill(roundRect(x, y, 104, 40, 12), '#BDAADF')),
  fill('M0,560H1000V780H0z', '#B5786E'),
  line('M0,560H1000', INK, 5),
  line('M0,640H1000M0,724H1000M130,560L60,780M870,560L940,780', '#9C6259', 5),
  // The window that the curtain keeps to itself.
  cel('M30,400V210Q30,110 120,110Q210,110 210,210V400z', '#FFF6E3'),
  cel('M46,384V212Q46,128 120,128Q194,128 194,212V384z', '#9ADBFF', { line: 4 }),
  cel('M268,420V214Q500,150 732,214V420z', '#C98A4E', {
    inside: stack(line('M300,420V238Q500,184 700,238V420', '#A86C38', 8)),
  }),
  [262, 738].map((x) =>
    stack(cel(roundRect(x - 17, 176, 34, 444, 10), '#B9784A'), cel(ellipse(x, 172, 24), '#FFD468')),
  ),
  cel(roundRect(282, 296, 436, 150, 20), '#FFFFFF', { shade: '#DDD7EC' }),
  [362, 500, 638].map((x) => at(pillow(146, '#FFF6FB'), x, 330)),
  mattresses,
  rod('M676,204H800', '#FFD468', 8),
);

/**
 * Four of these stand at x -172, -108, 108 and 172, leaning -12, -4, 4 and 12, with the outer pair
 * lower: 172 * 0.13 is about 22 against 14. The gap in the middle leaves room for the portrait,
 * 128 wide.
 */
const clock = (turn: number) => prop('alarm-clock', 62, { turn });
const clocks = stack([-172, -108, 108, 172].map((x, i) => at(clock((i - 1.5) * 8), x, Math.abs(x) * 0.13)));
const sound = (d: string, colour = '#FFFFFF') => line(d, colour, 6);
type Mood = 'angry' | 'happy' | 'sleep';
const queen = (mood: Mood) =>
  at(
    clipTo(
      person({
        sex: 'f',
        age: 'old',
        hair: 'bun',
        hairColour: 'grey',
        outfit: 'gown',
        colour: '#8E5BC0',
        wears: ['crown'],
        mood,
        face: mood === 'angry' ? { mouth: 'wail' } : {},
        shadow: false,
      }),
      'M-100,-440h200v214h-200z',
    ),
    0,
    190,
    { scale: 0.58 },
  );
/**
 * The last clip cuts the queen at y 47 but starts at -100, above the frame's top edge of -62, so
 * her crown may rise over it. Her own clip ends at -226, which after the 0.58 scale and the 190
 * shift lands near 59, below that cut.
 */
const portrait = (mood: Mood) =>
  stack(
    cel(roundRect(-64, -62, 128, 124, 16), '#FFD468', { shade: '#D99A2E' }),
    cel(roundRect(-51, -49, 102, 98, 6), '#7FC6B4', { line: 4 }),
    clipTo(queen(mood), 'M-49,-100H49V47H-49z'),
  );
const finale = stack(at(words('大结局', 34, { colour: '#FFFFFF' }), 0, -22), prop('couple-with-heart', 56, { y: 16 }));
const snores = (x: number, y: number) =>
  stack(
    at(words('Z', 30, { colour: '#5A78D8', ink: '#FFFFFF', line: 4 }), x, y),
    at(words('z', 24, { colour: '#5A78D8', ink: '#FFFFFF', line: 4 }), x + 22, y - 24),
  );
const contract = note(['合同', '百年'], { width: 92, height: 104 });
/**
 * The banner uses this one, arm included; fingers is the bare hand that her raised arm holds in
 * bed.
 */
const five = at(arm('open', { sleeve: '#FF8FB0', size: 0.9, length: 230 }), 0, 0, { turn: -77 });
/** Five more years. */
const fingers = at(hand('open', { size: 0.8 }), 0, 8, { turn: -84 });
/**
 * mood and shadow come after the spread, so they win over whatever look brings: PRINCE, passed in
 * as it is, lies asleep and without a shadow.
 */
const lying = (who: string, look: PersonOptions) =>
  halfHidden(guest(who, { ...look, mood: 'sleep', shadow: false }), 150);

/**
 * Keys are the names the scene asks for, and the numbers double as find ids; egg, pea and towel
 * borrow 3, 5 and 6. The order of beauty's heads matters, since the level picks them by position:
 * 1 for finds 2 and 12, 2 for 3, 3 for 7 and 4 at the closing, so a new face goes at the end. The
 * quilt is drawn in scene coordinates and shifted by -500,-500, which the scene undoes by placing
 * it at 500,500.
 */
export default pictures('f20410', {
  bg: chamber,
  beauty: halfHidden(
    repaired('睡美人', BEAUTY, {
      head: [
        'sleep',
        { mood: 'doubt', face: { eyes: 'shut' } },
        { mood: 'smug', face: { eyes: 'down' } },
        { mood: 'doubt' },
        PEEPS,
      ],
      rightArm: ['stand', { pose: 'up', holds: fingers }],
    }),
    150,
  ),
  quilt: at(quilt, -500, -500),
  witch: repaired(
    '女巫',
    { ...WITCH, shows: contract },
    { whole: [{ mood: 'smug' }, { mood: 'shock' }, { mood: 'laugh' }] },
  ),
  prince: guest('王子', { ...PRINCE, mood: 'scared', armsDo: ['hold', 'give'], look: 1 }),
  princeAsleep: lying('王子躺', PRINCE),
  witchAsleep: lying('女巫躺', { ...WITCH, wears: [['sleepMask', '#6A4A9C']], look: 0 }),
  lianzi: stack(
    rod('M-112,-142H112', '#FFD468', 9),
    cel('M-100,-136H100V150Q66,162 33,150Q0,162 -33,150Q-66,162 -100,150z', '#E0A04A', {
      inside: line('M-60,-136V154M-20,-136V154M20,-136V154M60,-136V154', '#B97F32', 6),
    }),
  ),
  tvoff: oldTelevision({ width: 128 }),
  tvon: oldTelevision({ width: 128, colour: '#FF8FB0', showing: prop('couple-with-heart', 60) }),
  tvBig: at(oldTelevision({ width: 168, colour: '#FF8FB0', showing: finale }), 0, 230, { scale: 3.4 }),
  mother: portrait('happy'),
  motherAsleep: stack(portrait('sleep'), snores(40, -60)),
  roosterAsleep: stack(at(prop('rooster', 84), 0, 0, { flip: true, turn: 24 }), snores(56, -8)),
  milk: steaming(prop('glass-of-milk', 62)),
  musicOff: stack(
    cel(roundRect(-38, -20, 76, 44, 8), '#8E5BC0', { inside: line('M-38,0H38', '#FFD468', 5) }),
    cel(roundRect(-42, -32, 84, 16, 6), '#A878D8'),
  ),
  musicBox: stack(
    cel(roundRect(-38, -6, 76, 44, 8), '#8E5BC0', { inside: line('M-38,14H38', '#FFD468', 5) }),
    at(person({ sex: 'f', hair: 'bun', outfit: 'gown', mood: 'happy', pose: 'up', shadow: false }), 0, -4, {
      scale: 0.2,
    }),
    prop('musical-notes', 34, { x: 40, y: -40 }),
  ),
  tray: stack(
    // Its feet sink into the quilt.
    line('M-98,20V46M98,20V46', INK, 15),
    line('M-98,22V43M98,22V43', '#C98A4E', 7),
    line('M-134,50Q-98,38 -62,50M62,50Q98,38 134,50', '#7A3F5A', 6, { opacity: 0.5 }),
    cel('M-92,-30H92L116,14H-116z', '#F0C48A'),
    cel(roundRect(-118, 10, 236, 17, 7), '#D9965A'),
  ),
  banner: poster(
    '#D9B8F0',
    'rays',
    [person({ ...PRINCE, mood: 'sleep', shadow: false }), 62, 300, { scale: 0.56 }],
    [person({ ...WITCH, wears: [['sleepMask', '#6A4A9C']], look: 0, shadow: false }), 246, 300, { scale: 0.56 }],
    [person({ ...BEAUTY, ...PEEPS }), 144, 312, { scale: 0.66 }],
    [five, 204, 52, { scale: 0.8 }],
    [quilt, -158, -84, { scale: 0.62 }],
  ),
  1: at(prop('rooster', 84), 0, 0, { flip: true }),
  // Gong and mallet hang from his fist by their cords.
  2: stack(
    line('M0,-4L44,56', '#E0453A', 5),
    at(gong(100), 0, 58),
    cel(ellipse(0, -6, 17, 15), '#FBCBA6', { inside: line('M-6,-4V6M4,-4V6', INK, 3) }),
  ),
  3: steaming(prop('cooking', 92, { turn: -48 })),
  4: prop('sun-with-face', 130),
  5: prop('pea-pod', 96, { turn: 30 }),
  6: stack(
    cel('M-44,-34H44V36H-44z', '#7CC7E8', { inside: line('M-46,-14H46M-46,8H46', '#FFFFFF', 7) }),
    cel('M-40,36l9,34l9,-34zM-12,36l10,44l10,-44zM18,36l9,30l9,-30z', '#D6F3FF', { line: 3.5 }),
  ),
  7: at(finale, 0, 0, { scale: 0.72 }),
  13: prop('rose', 84, { turn: 20 }),
  8: stack(
    fill(ellipse(0, 42, 48, 9), '#7A3F5A', { opacity: 0.25 }),
    at(stillCat('pat', { mood: 'smug' }), 0, 42, { scale: 0.62 }),
  ),
  catAsleep: stack(
    fill(ellipse(0, 4, 80, 12), '#7A3F5A', { opacity: 0.25 }),
    at(stillCat('lie', { mood: 'sleep' }), 0, 0, { scale: 0.8 }),
  ),
  9: stack(
    ['blue-book', 'green-book', 'orange-book', 'closed-book', 'blue-book', 'green-book', 'orange-book'].map((book, i) =>
      prop(book, 84, { x: (i % 2) * 12 - 6 + (i > 4 ? 6 : 0), y: 84 - i * 27 }),
    ),
  ),
  10: stack(prop('package', 104), at(note(['签收'], { width: 60, height: 44, turn: -8 }), 0, 12)),
  11: clocks,
  12: stack(portrait('angry'), sound('M-76,-40l-20,-10M76,-40l20,-10M-78,-16h-22M78,-16h22', '#E0453A')),
});

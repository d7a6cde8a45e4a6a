/** The first day of a small bookshop: it is full to the last corner, and nobody there is a stranger. */
import {
  at,
  buns,
  C,
  card,
  cel,
  centred,
  clipTo,
  cloud,
  type Drawing,
  ellipse,
  fill,
  framed,
  grip,
  guest,
  head,
  ladle,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  pillow,
  plaque,
  portrait,
  prop,
  rollingPin,
  roundRect,
  stack,
  tree,
  words,
} from '../../../../kit/index.ts';

/**
 * The order is the key: index i becomes picture clue(i + 1), and the same number picks the
 * portrait and the hidden figure of that person. Index 6, '大学生', is clue7 and belongs to portrait
 * 7 with the backpack. A name put in anywhere but at the end shifts the later ones onto the wrong
 * people.
 */
const ROLES = [
  '教授',
  '外国游客',
  '路过的',
  '陌生人甲',
  '陌生人乙',
  '检查员',
  '大学生',
  '抢书的',
  '也抢书的',
  '睡着的',
  '打电话的',
  '看书的',
];
/**
 * The plate is centred on its origin, 108 wide and 28 high. The words get a width of 98, which
 * leaves 5 on either side, so a long role such as '也抢书的' is held to the same plate as a short one.
 */
const role = (text: string) =>
  stack(cel(roundRect(-54, -14, 108, 28, 7), '#FFF6E3', { line: 3.5 }), words(text, 21, { width: 98 }));
/**
 * The shelf picks from these with (i * 5) % 6, which runs 0, 5, 4, 3, 2, 1 and so uses all six
 * before repeating. The 6 is written out there: a seventh colour would not be picked until it is
 * raised, and with fewer than six the gaps fall back to C.red.
 */
const BOOKS = ['#E0654A', '#3F86D0', '#F2B33D', '#4E9A6A', '#9B78F0', '#E36AA0'];
/**
 * Here y is the top of the board, and the books rise from it. Their heights come from the index,
 * not from chance, so every shelf looks the same at each drawing: book 0 is 92 high, book 3 is 92
 * + 21 = 113, book 4 is 92 + 28 % 26 = 94, and none passes 117. Thirty books at a step of 34 run
 * from -506 to 508, just inside the board's -510 to 510. Rows need at least 117 + 24 = 141 between
 * them to stay clear of each other.
 */
const shelf = (y: number) =>
  stack(
    Array.from({ length: 30 }, (_, i) =>
      cel(roundRect(i * 34 - 506, y - 92 - ((i * 7) % 26), 28, 92 + ((i * 7) % 26), 3), BOOKS[(i * 5) % 6] ?? C.red, {
        line: 3.5,
      }),
    ),
    cel(roundRect(-510, y, 1020, 24, 3), '#9A6540', { line: 4.5 }),
  );
/**
 * Puts sunglasses in front of whatever else is worn; called with nothing, it gives the sunglasses
 * alone. All twelve portraits go through it, while the heads in HIDING do not, so the disguise
 * belongs to the portraits. NonNullable is needed because the option may be undefined, which a
 * rest parameter cannot be.
 */
const wears = (...more: NonNullable<PersonOptions['wears']>): PersonOptions['wears'] => ['sunglasses', ...more];
/**
 * As const keeps this a pair of kind and colour, so that it counts as one entry in a wears list
 * instead of widening to an array of strings. Portraits 4 and 5 share it, and so does the man at x
 * 340 in the closing picture, who repeats the look of portrait 5.
 */
const sameHat = ['cap', '#3F86D0'] as const;

/**
 * The upper edge lies close to y 0 and the spine at x 0, 46 from either side. A head set at -18 by
 * hides therefore looks out over the top, and tugged can put a hand exactly on the edge by passing
 * 46 or -46.
 */
const openBook = (colour: string) =>
  cel('M-46,0Q-22,-12 0,0Q22,-12 46,0V54Q22,42 0,54Q-22,42 -46,54z', colour, { inside: line('M0,0V54', '#7A4A2A', 5) });
/**
 * One drawing serves both newspaper readers, 4 and 5, whose heads are given the same look too, so
 * the two cannot be told apart by their pictures. The eyes are part of the sheet and not of the
 * head behind it: each is a dark hole, with the white moved 2 and the pupil 4 to the right, so
 * both glance the same way. The printed lines start at y 30, below the holes, which end at 17.
 */
const paper = stack(
  cel(roundRect(-50, -14, 100, 70, 3), '#F4EFE2', {
    inside: line('M-40,30H-6M-40,42H-6M8,30H40M8,42H40', '#B0A8B8', 4),
  }),
  [-16, 16].map((x) =>
    stack(
      cel(ellipse(x, 8, 11, 9), '#3D2A36', { line: 3 }),
      fill(ellipse(x + 2, 8, 6), '#FFFFFF'),
      fill(ellipse(x + 4, 8, 3), '#3D2436'),
    ),
  ),
);
/** A head that somebody may know, and what it is hidden behind. */
const hides = (look: PersonOptions, cover: Drawing, ...more: Drawing[]) =>
  stack(more, at(centred(head({ hairColour: 'black', ...look })), 0, -18, { scale: 0.48 }), cover);
/**
 * The sign of x decides both the edge that is gripped and the turn of the hand: 46 gives the right
 * edge and 90 degrees, -46 the left edge and -90. In HIDING the sign agrees with the look of the
 * head, 1 with 46 and -1 with -46, so each of the two faces the side where the hand pulls.
 */
const tugged = (colour: string, x: number) =>
  stack(openBook(colour), at(grip({}, 0.7), x, 26, { turn: x < 0 ? -90 : 90 }));
/** Each has another way of not being there. */
const HIDING = [
  hides(
    { hair: 'receding', mood: 'doubt', look: -1 },
    stack(
      cel(roundRect(-40, 0, 80, 56, 4), '#B8404F', { inside: line('M-30,-2V58', '#8A2A3A', 6) }),
      at(words('文学', 26, { colour: '#FFE08A' }), 6, 28),
    ),
  ),
  hides({ hair: 'wavy', wears: ['hat'], mood: 'scared' }, prop('world-map', 88, { y: 32 })),
  hides(
    { hair: 'bun', sex: 'f', age: 'old', mood: 'calm', look: 1 },
    openBook('#8FB85A'),
    prop('umbrella', 70, { x: 38, y: -22 }),
  ),
  hides({ wears: [['cap', '#8A7F96']] }, paper),
  hides({ wears: [['cap', '#8A7F96']] }, paper),
  hides({ hair: 'bald', mood: 'angry' }, prop('clipboard', 74, { y: 26 })),
  hides({ sex: 'f', hair: 'curly', mood: 'shock' }, prop('books', 80, { y: 30 })),
  hides({ sex: 'f', hair: 'long', mood: 'angry', look: 1 }, tugged('#9B78F0', 46)),
  hides({ sex: 'f', hair: 'twin', mood: 'angry', look: -1 }, tugged('#35BDB2', -46)),
  hides(
    { hair: 'curly', mood: 'sleep' },
    stack(
      cel('M-46,-8Q-22,-22 0,-8Q22,-22 46,-8V44Q22,32 0,44Q-22,32 -46,44z', '#4E9A6A', {
        inside: line('M0,-10V46', '#2F6A46', 5),
      }),
      prop('zzz', 36, { x: 46, y: -38, line: 3 }),
    ),
  ),
  hides(
    { sex: 'f', hair: 'bob', mood: 'smug', look: 1 },
    stack(openBook('#E36AA0'), prop('telephone-receiver', 52, { x: -36, y: -6 })),
  ),
  hides(
    { sex: 'f', hair: 'tail', mood: 'smug' },
    stack(openBook('#3F86D0'), at(words('养鸭', 24, { colour: '#FFFFFF' }), 0, 28, { turn: 180 })),
  ),
];

/**
 * Used for the large reader in the closing picture, where armsDo is added to a copy, and for the
 * head on the banner. Portrait 12 writes the same look out again instead of taking it from here,
 * so a change of hair, scarf or outfit has to be made in both places for her to remain one person.
 */
const MOTHER: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  hairColour: 'chestnut',
  outfit: 'flowered',
  wears: wears(['scarf', '#E8455E']),
  mood: 'smug',
  shadow: false,
};
/**
 * Both arms get the same target, so the hands meet at one point. The result is spread after the
 * figure's own look, and so its mood, arms and shadow win over whatever that look sets. The man at
 * x 340 reaches to +120 and the old woman at 676 to -120, towards the visitor who stands between
 * them at 508.
 */
const haul = (to: readonly [number, number]): PersonOptions => ({
  armsDo: [{ to }, { to }],
  mood: 'laugh',
  shadow: false,
});
/** What mother reads, and how. */
const upsideDown = stack(
  cel(roundRect(-150, -104, 300, 208, 8), '#3F86D0', { inside: line('M0,-104V104', '#2F6FA8', 8) }),
  prop('duck', 116, { x: 74, turn: 180 }),
  at(words('养鸭', 44, { colour: '#FFFFFF' }), -76, 0, { turn: 180 }),
  [-150, 150].map((x) => at(grip({}, 1.1), x, 20, { turn: x < 0 ? -90 : 90 })),
);
/** The one real customer is not asked whether there is room; in front mother reads, and the duck stands on its head. */
const openForAll = ownScreen(
  '#F3D9B0',
  at(
    stack(
      [-106, 66, 238, 400, 572].map((y) => stack(fill(path`M-510,${y - 148}H510V${y}H-510z`, '#6E4636'), shelf(y))),
    ),
    500,
    560,
  ),
  // Both leaves stand open to the street.
  cel(roundRect(350, 500, 320, 490, 6), '#8A5A3C'),
  clipTo(
    stack(
      fill('M370,520H650V990H370z', '#BFE8FA'),
      at(cloud(), 430, 620, { scale: 0.7 }),
      cel('M360,700H450V900H360z', '#F0A88A', { inside: fill('M384,730h36v40h-36zM384,800h36v40h-36z', '#FFE9A8') }),
      cel('M570,660H660V900H570z', '#A8C8E8', { inside: fill('M596,690h36v40h-36zM596,760h36v40h-36z', '#FFE9A8') }),
      at(tree({ size: 0.8 }), 600, 900),
      fill('M360,890H660V1000H360z', '#B9B4C4'),
      line('M370,940H650', '#FFFFFF', 7, { dash: '26 18' }),
    ),
    'M370,520H650V990H370z',
  ),
  [-1, 1].map((side) =>
    cel(path`M${510 + side * 140},520L${510 + side * 226},500V1020L${510 + side * 140},990z`, '#C98A4E', {
      inside: line(path`M${510 + side * 160},560L${510 + side * 208},550V780L${510 + side * 160},770z`, '#9A6540', 6),
    }),
  ),
  cel('M-20,985H1020V1760H-20z', '#D9A06A', { inside: line('M0,1010H1000', '#E9BE8E', 8) }),
  at(plaque('欢迎光临', 34, { colour: C.red, ink: '#FFFFFF' }), 510, 480),
  at(
    person({
      hair: 'short',
      outfit: 'raincoat',
      colour: C.yellow,
      mood: 'shock',
      armsDo: ['up', 'up'],
      holds: [undefined, prop('umbrella', 110)],
      shadow: false,
    }),
    508,
    1000,
    { scale: 0.82 },
  ),
  [
    [340, { hair: 'short', skin: 'tan', outfit: 'coat', colour: '#C98A54', wears: wears(sameHat) }, [120, 240]],
    [676, { sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: wears() }, [-120, 210]],
  ].map(([x, look, to]) =>
    at(person({ ...(look as PersonOptions), ...haul(to as [number, number]) }), Number(x), 1030, { scale: 0.78 }),
  ),
  at(person({ ...MOTHER, armsDo: [{ to: [-74, 168] }, { to: [74, 168] }] }), 388, 1660, { scale: 1.94 }),
  at(upsideDown, 388, 1230, { scale: 1.3 }),
  at(
    person({
      hair: 'fringe',
      outfit: 'apron',
      colour: C.green,
      mood: 'shy',
      look: -1,
      armsDo: [{ to: [-92, 222] }, 'hips'],
      shadow: false,
    }),
    744,
    1590,
    { scale: 1.42 },
  ),
);

/**
 * The number ties the pictures together: nobody7, clue7 and 7 are one person, because HIDING and
 * ROLES are both counted from i + 1. The closed and openForAll pictures are called by name from
 * the level's losing and closing steps, so renaming them here means renaming them there. In the
 * wall the order matters: the dark layer at 0.56 goes over the finished shelves, then three boards
 * are painted again on top, so they stay bright while the books sink back behind the hiding
 * figures.
 */
export default pictures('f24009', {
  wall: framed(
    stack(
      fill('M-510,-400H510V400H-510z', '#6E4636'),
      [-106, 66, 238, 400].map((y) => shelf(y)),
      // Who hides in front of the books is to be seen before them.
      fill('M-510,-400H510V400H-510z', '#4A2A2A', { opacity: 0.56 }),
      [66, 238, 400].map((y) => fill(path`M-510,${y}H510v24H-510z`, '#9A6540')),
    ),
    -500,
    -400,
    1000,
    800,
  ),
  ...Object.fromEntries(HIDING.map((who, i) => [`nobody${i + 1}`, at(who, 0, 2, { scale: 1.17 })])),
  openForAll,
  /** Nobody has bought anything yet. */
  owner: guest('书店老板', {
    hair: 'fringe',
    outfit: 'apron',
    colour: C.green,
    mood: 'happy',
    look: -1,
    shows: at(plaque('开张', 40, { colour: C.red, ink: '#FFFFFF' }), 0, 0),
  }),
  1: portrait({ hair: 'receding', outfit: 'suit', wears: wears('flour', 'moustache') }, rollingPin(80)),
  2: portrait({ hair: 'wavy', hairColour: 'blonde', outfit: 'flowered', wears: wears('hat') }, buns(1, 60)),
  3: portrait({ sex: 'f', age: 'old', hair: 'bun', outfit: 'granny', wears: wears() }, prop('nest-with-eggs', 66)),
  4: portrait({ hair: 'crew', outfit: 'coat', colour: '#7A8FB5', wears: wears(sameHat, 'beard') }),
  5: portrait({ hair: 'short', skin: 'tan', outfit: 'coat', colour: '#C98A54', wears: wears(sameHat) }),
  6: portrait({ hair: 'bald', outfit: 'apron', colour: '#E0654A', weight: 0.8, wears: wears('goatee') }, ladle(80)),
  7: portrait({ sex: 'f', hair: 'curly', outfit: 'school', wears: wears('backpack') }, prop('backpack', 62)),
  8: portrait({ sex: 'f', hair: 'long', outfit: 'dress', colour: '#9B78F0', wears: wears('flower') }),
  9: portrait({ sex: 'f', hair: 'twin', outfit: 'dress', colour: '#35BDB2', wears: wears('flower') }),
  10: portrait(
    { age: 'old', hair: 'curly', hairColour: 'white', outfit: 'vest', wears: wears('moustache'), mood: 'sleep' },
    pillow(90),
  ),
  11: portrait(
    { sex: 'f', hair: 'bob', hairColour: 'red', outfit: 'shirt', wears: wears(), mood: 'talk' },
    prop('banana', 64),
  ),
  12: portrait(
    {
      sex: 'f',
      hair: 'tail',
      hairColour: 'chestnut',
      outfit: 'flowered',
      wears: wears(['scarf', '#E8455E']),
      mood: 'smug',
    },
    prop('open-book', 66, { turn: 180 }),
  ),
  ...Object.fromEntries(ROLES.map((text, i) => [`clue${i + 1}`, role(text)])),
  closed: stack(
    line('M-70,-60L0,-130L70,-60', '#3D2436', 7),
    cel(roundRect(-140, -60, 280, 130, 14), '#E8B070', { line: 6 }),
    at(words('打烊了', 64), 0, 4),
  ),
  banner: card.plain(
    card.ground('rays', '#C98A4E'),
    [head(MOTHER), 151, 50, { scale: 0.8 }],
    [upsideDown, 151, 136, { scale: 0.62 }],
  ),
});

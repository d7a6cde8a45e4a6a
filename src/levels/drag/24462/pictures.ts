/** A belt with food that nobody has taken, and a table with a mat for each of them. */
import {
  at,
  bin,
  C,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  ellipse,
  fill,
  framed,
  guest,
  halfHidden,
  INK,
  line,
  live,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  place,
  plaque,
  prop,
  rod,
  roundRect,
  scene,
  shoppingBag,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

/**
 * A finished drawing, not a name, so the `typeof dish === 'string'` tests pass it on as it is: it
 * keeps its 62 where the named dishes are drawn at 70.
 */
const tofuSmall = centred(tofu(62));
/**
 * The order is a contract: entry i becomes picture i + 1, and the level's `needs` speak of these
 * numbers. Tomato (14) waits for egg (4), potato (7) for meat (2), dumpling (21) for leafy green
 * (6), carrot (16) for corn (8), and melon (24) for all the rest. Inserting or moving a dish
 * changes who waits for whom, and also who lies in which bunk of the last picture.
 */
const DISHES: (string | Drawing)[] = [
  ...['shrimp', 'cut-of-meat', tofuSmall, 'egg', 'brown-mushroom', 'leafy-green', 'potato', 'ear-of-corn'],
  ...['roasted-sweet-potato', 'cucumber', 'eggplant', 'broccoli', 'bell-pepper', 'tomato', 'onion', 'carrot'],
  ...['pea-pod', 'crab', 'squid', 'oyster', 'dumpling', 'rice-ball', 'fish-cake-with-swirl', 'melon'],
];
/**
 * The slats are 70 apart, from -560 to 560, and must stay equal to `SLAT` in the level. It shifts
 * the strip by the distance run modulo 70, so the jump back lands slat on slat and is not seen.
 * The strip also has to be longer than its window: the longest segment is 609, or 304.5 to either
 * side, and with a shift of nearly 70 that still ends well before 560.
 */
const belt = framed(
  stack(
    cel('M-560,-38H560V38H-560z', '#5A5F7E'),
    Array.from({ length: 17 }, (_, i) => line(path`M${-560 + i * 70},-34V34`, '#7A80A3', 7)),
    line('M-560,-31H560M-560,31H560', '#C9D0E6', 6),
  ),
  -560,
  -44,
  1120,
  88,
);
/** Wrapped into a napkin, as a hospital hands them out. */
const newborn = (dish: Drawing, colour = '#FFFFFF') =>
  stack(
    cel('M0,-76C44,-76 50,-30 46,6C42,52 24,78 0,78C-24,78 -42,52 -46,6C-50,-30 -44,-76 0,-76z', colour),
    at(dish, 0, -28),
    line('M-15,-22q6,6 12,0M5,-22q6,6 12,0M-4,-10q5,4 10,0', INK, 4),
    fill(ellipse(-19, -12, 6, 4) + ellipse(21, -12, 6, 4), '#FF9CA8'),
    cel('M-47,-8Q-8,14 30,62Q18,78 0,78C-24,78 -44,52 -47,-8z', colour),
    cel('M47,-8Q26,2 -12,70Q-4,80 6,78C30,72 46,44 47,-8z', colour, { inside: line('M40,14L6,70', '#C6CBE6', 5) }),
  );
/**
 * Keeps the white napkin of the default and is seen on the banner only.
 */
const baby = newborn(prop('dumpling', 74));
/**
 * Carried in the colour it slept under: the tomato is dish 14, so i = 13, and the scene gives it
 * quilt (13 + 2) % 4 + 1 = 4, which is this green.
 */
const tomato = newborn(prop('tomato', 74), '#C9EBBE');
/**
 * The same for the corn, dish 8: i = 7 gives quilt (7 + 1) % 4 + 1 = 1, the pink one.
 */
const corn = newborn(prop('ear-of-corn', 78), '#FFC2CF');
/**
 * Become `quilt1` to `quilt4`. The scene counts with a fixed 4 when it picks a cover, and so do
 * the bunks below, so a fifth colour needs both places changed.
 */
const QUILTS = ['#FFC2CF', '#BFE3FF', '#FFE29A', '#C9EBBE'];
/** Who is neither carried nor on the belt in the last picture. */
const ASLEEP = DISHES.filter(
  (dish) => !['tomato', 'ear-of-corn', 'egg', 'shrimp', 'dumpling'].includes(String(dish)),
).map((dish) => (typeof dish === 'string' ? prop(dish, 70) : dish));
/** With a bundle in its hand, out into the world. */
const walker = stack(
  [
    [-22, -18, 'M-66,0h40q0,-20 -18,-20h-10z'],
    [24, 30, 'M22,0h42q0,-22 -20,-22h-14z'],
  ].map(([from, to, shoe]) => [
    rod(path`M${Number(from)},-60L${Number(to) + (Number(to) < 0 ? -24 : 12)},-14`, '#F2C98A', 8),
    cel(String(shoe), C.red, { line: 4 }),
  ]),
  prop('dumpling', 144, { y: -104 }),
  line('M-24,-106q9,-11 18,0M16,-106q9,-11 18,0', INK, 6),
  cel('M-10,-90H22Q18,-68 6,-68T-10,-90z', '#8A2F45', { line: 4 }),
  fill(ellipse(-32, -90, 9, 6) + ellipse(44, -90, 9, 6), '#FF9CA8'),
  rod('M58,-96Q96,-100 112,-128', '#F2C98A', 8),
  cel('M114,-130q-32,2 -32,34t32,26t32,-26t-32,-34z', C.red, {
    inside: fill(ellipse(100, -96, 6) + ellipse(122, -84, 6) + ellipse(128, -106, 6), '#FFFFFF'),
  }),
  cel('M114,-130l-20,-16l2,18zM114,-130l20,-16l-2,18z', C.red, { line: 3.5 }),
  cel(ellipse(114, -132, 12), '#F2C98A', { line: 4 }),
  rod('M-40,-84Q-74,-96 -64,-138', '#F2C98A', 8),
  cel(ellipse(-63, -143, 12), '#F2C98A', { line: 4 }),
);
/**
 * Drawn upwards from 0,0, where its gathered end is, so that the cloth spreads above the hand that
 * holds it.
 */
const handkerchief = cel('M-6,0C-26,-20 -20,-44 -36,-62C-8,-56 6,-70 32,-62C22,-40 28,-22 8,0z', C.pink, {
  inside: line('M-40,-40Q0,-30 40,-44M-34,-18Q0,-10 34,-20M-14,-70L-8,0M12,-70L8,0', '#FFFFFF', 5),
});
/**
 * Shared by `left` and `leftMoved`, so that the swap changes only his mood and pose and he stays
 * the same man.
 */
const GUEST: PersonOptions = { hair: 'spiky', outfit: 'checked' };
/**
 * Shared by `right`, `rightMoved` and the `mother` of the last picture; whoever changes her hair
 * or clothes changes all three.
 */
const GIRL: PersonOptions = { sex: 'f', hair: 'tail', hairColour: 'red', outfit: 'tee' };

/** The telephone beside the face. */
const reads = (side: 1 | -1): PersonOptions => {
  // The sign of `side` settles everything at once: 1 looks to the right, raises the second arm to
  // x = 92 and tilts the screen by -10 degrees; -1 mirrors all of it, with the first arm. Arm and
  // screen have to sit in the same slot of their lists, or the telephone is in the wrong hand.
  const screen = at(phone([], { height: 84 }), 0, -24, { turn: side * -10 });
  return side > 0
    ? { look: 1, armsDo: [undefined, { to: [92, 274] }], holds: [undefined, screen] }
    : { look: -1, armsDo: [{ to: [-92, 274] }, undefined], holds: [screen, undefined] };
};

/**
 * The keys are what the scene places and the level swaps by name, so renaming one means changing
 * those too. Pictures that replace each other are built alike: the guests are all cut at 200,
 * grandma at 190, and bin and cradle share their width and the place of their plaque, so nothing
 * jumps in a swap. During play the strip is `slats`; `belt` is the counter of the last picture
 * with the same strip laid on it, enlarged by 1.3.
 */
export default pictures('f24462', {
  bg: scene(place('restaurant.tables', { size: 'full', things: 'none' })),
  slats: belt,
  // The counter that the belt runs on, and the floor in its middle.
  island: stack(
    cel(roundRect(-390, -340, 780, 790, 20), '#A6ABCB'),
    cel(roundRect(-290, -246, 580, 598, 12), '#F3C68F', {
      inside: line('M-290,-190H290M-290,-120H290M-180,-246V40M-60,-246V40M60,-246V40M180,-246V40', '#E3AF74', 5),
    }),
  ),
  table: stack(cel(roundRect(-288, -44, 576, 394, 10), '#6FAFA6'), cel(roundRect(-294, -48, 588, 22, 8), '#E0A673')),
  // Head and foot of wood, with knobs, or nobody takes it for a bed.
  bed: stack(
    cel(roundRect(-37, -30, 74, 66, 8), '#FFF9EC', { shade: '#E6DCCB' }),
    cel('M-37,-20V-36Q-22,-50 0,-50T37,-36V-20z', '#D9803F', {
      line: 4,
      inside: line('M-28,-32Q0,-46 28,-32', '#F2A868', 5),
    }),
    cel(roundRect(-28, -30, 56, 24, 11), '#FFFFFF', { line: 3.5, shade: '#D9DCF2' }),
    [-39, 39].map((x) =>
      stack(
        cel(roundRect(x - 5, -38, 10, 82, 4), '#D9803F', { line: 3.5 }),
        cel(ellipse(x, -40, 7), '#F2A868', { line: 3.5 }),
      ),
    ),
  ),
  ...Object.fromEntries(
    QUILTS.map((colour, i) => [
      `quilt${i + 1}`,
      cel('M-44,-16Q0,-24 44,-16V8Q44,18 34,18H-34Q-44,18 -44,8z', colour, { line: 4 }),
    ]),
  ),
  soy: stack(
    cel('M-12,-58H12V-34Q30,-24 30,0V44Q30,52 20,52H-20Q-30,52 -30,44V0Q-30,-24 -12,-34z', '#5A3550'),
    cel(roundRect(-16, -70, 32, 18, 5), C.red),
    cel(roundRect(-30, 0, 60, 36, 3), '#FFE9B8', { line: 3.5 }),
    at(words('酱油', 24), 0, 18),
  ),
  phone: prop('mobile-phone', 78, { turn: 70 }),
  grandma: halfHidden(live('grandma', { mood: 'cry', armsDo: [{ to: [-128, 268] }, { to: [128, 268] }] }), 190),
  glad: halfHidden(
    live('grandma', {
      mood: 'happy',
      armsDo: [{ to: [-96, 262] }, { to: [132, 300] }],
      holds: [shoppingBag(C.green), prop('dumpling', 74, { y: -20 })],
    }),
    190,
  ),
  // They look at their telephones until something is given away.
  left: halfHidden(guest('客人', { ...GUEST, ...reads(1) }), 200),
  right: halfHidden(guest('姑娘', { ...GIRL, ...reads(-1) }), 200),
  // He has closed and is about to throw everything away.
  manager: halfHidden(
    guest('店长', { outfit: 'waiter', mood: 'doubt', look: 1, armsDo: [undefined, { to: [104, 268] }] }),
    200,
  ),
  leftMoved: halfHidden(guest('客人', { ...GUEST, mood: 'cry', look: 1, pose: 'cheeks' }), 200),
  rightMoved: halfHidden(guest('姑娘', { ...GIRL, mood: 'love', look: -1, pose: 'cheeks' }), 200),
  managerMoved: halfHidden(
    guest('店长', { outfit: 'waiter', mood: 'cry', look: 1, armsDo: ['cheeks', { to: [104, 268] }] }),
    200,
  ),
  cradle: stack(
    bin({
      width: 104,
      colour: '#FF9CB5',
      open: true,
      holding: at(newborn(prop('leafy-green', 70)), 0, 0, { scale: 0.8 }),
    }),
    at(plaque('新家', 26, { colour: C.green }), 0, -12),
  ),
  bin: stack(
    bin({ width: 104, colour: '#5F9A6E', open: true, holding: prop('leafy-green', 70) }),
    at(plaque('倒掉', 26, { colour: C.red }), 0, -12),
  ),
  dumplings: stack([-250, -150, -50, 50, 150, 250].map((x) => prop('dumpling', 78, { x }))),
  nursery: scene(place('restaurant.tables', { size: 'full', things: 'none' })),
  // Everybody else sleeps already, in bunks all over the wall.
  bunks: stack(
    [
      [0, 8],
      [1, 8],
      [2, 3],
    ].flatMap(([row = 0, count = 0]) => {
      // Rows are 146 apart, which is also the height of a panel, so the bunks join without a gap:
      // y is 586, 732 and 878. The last row is short and begins further right, at 268.
      const [left, y] = [row < 2 ? 102 : 268, 586 + row * 146];
      // Panel first, then the sleepers, then the board across their feet. The counts 8, 8 and 3
      // use up the 19 of `ASLEEP`, the 24 dishes less five; the last row takes entries 16 to 18.
      // Adding `row` to the colour index keeps the first two rows from showing the same colour
      // above each other.
      return [
        cel(roundRect(left, y - 134, count * 98 + 14, 146, 8), '#FFE9C9', { line: 5 }),
        ASLEEP.slice(row * 8, row * 8 + count).map((dish, i) =>
          at(newborn(dish, QUILTS[(i + row) % 4]), left + 56 + i * 98, y - 56, { scale: 0.76 }),
        ),
        cel(roundRect(left - 8, y - 4, count * 98 + 30, 20, 6), '#D9803F', { line: 5 }),
      ];
    }),
  ),
  belt: stack(cel('M-560,-44H560V560H-560z', '#A6ABCB'), at(belt, 0, 10, { scale: 1.3 })),
  nurse: guest('店长2', { outfit: 'waiter', mood: 'happy', pose: 'hug', hugs: at(tomato, 0, 0, { turn: -18 }) }),
  mother: guest('姑娘2', { ...GIRL, mood: 'love', pose: 'hug', hugs: corn, look: -1 }),
  waves: live('grandma', {
    mood: 'happy',
    look: 1,
    armsDo: [undefined, 'wave'],
    holds: [undefined, handkerchief],
  }),
  leaves: creature('饺子', walker),
  // Who has not been fetched yet.
  next: stack(
    at(newborn(prop('egg', 52), '#FFE29A'), 0, 0, { turn: -74 }),
    at(newborn(prop('shrimp', 62), '#BFE3FF'), 150, 0, { turn: -74 }),
  ),
  ...Object.fromEntries(DISHES.map((dish, i) => [i + 1, typeof dish === 'string' ? prop(dish, 70) : dish])),
  banner: card.plain(
    '#F2B98A',
    [belt, 150, 170],
    [
      person({ outfit: 'waiter', mood: 'cry', pose: 'hug', hugs: at(baby, 0, 0, { scale: 1.1 }), shadow: false }),
      150,
      296,
      { scale: 0.76 },
    ],
  ),
});

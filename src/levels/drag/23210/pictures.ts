/** Grandfather keeps all that is worn out; each new thing's price ends up as one more leaf of the fan in his hand. */
import {
  airConditioner,
  armchair,
  at,
  bandaged,
  C,
  cabinet,
  card,
  cast,
  cel,
  chandelier,
  type Drawing,
  electricFan,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  live,
  oldTelevision,
  onFeet,
  ownScreen,
  path,
  photo,
  pictures,
  place,
  potted,
  prop,
  put,
  rigOf,
  rod,
  roundRect,
  rug,
  scene,
  shelf,
  stack,
  stool,
  table,
  television,
  washboard,
  washingMachine,
  words,
} from '../../../../kit/index.ts';

/** The middle of its lower edge becomes a thing's origin. */
const standing = (thing: Drawing): Drawing => at(thing, -thing.x - thing.width / 2, -thing.y - thing.height);
/**
 * With the origin at the lower edge, an old thing and its larger successor stand on the same line,
 * as with the seedling of 66 and the pot that follows it.
 */
const icon = (name: string, size: number) => standing(prop(name, size));
/**
 * Only the partner changes: he is the same in both. A cast figure is placed by its feet, hence
 * 150, while a prop is placed by its middle, hence 10.
 */
const couple = (happy: boolean) =>
  stack(
    at(cast('grandpa', { mood: 'shy', outfit: 'suit', shadow: false }), -34, 150, { scale: 0.62 }),
    happy
      ? at(cast('grandma', { mood: 'happy', outfit: 'gown', shadow: false }), 34, 150, { scale: 0.62 })
      : at(prop('robot', 120), 40, 10),
  );
/**
 * Centred on the origin, 42 to either side and 24 up and down.
 */
const money = stack(
  cel(roundRect(-42, -24, 84, 48, 7), '#FF8FA3', { line: 4, shade: '#E0647E' }),
  line('M-30,-12h14M16,12h14', '#FFFFFF', 4),
  cel(roundRect(-13, -13, 26, 26, 13), C.yellow, { line: 3 }),
);

/**
 * In the order of the things: entry 0 belongs to thing 1, so thing 9 costs 328. The position also
 * fixes the rib and the name of the leaf picture. Thing 11 has none, being the one not for sale.
 * An eleventh price would need a longer loop in index.ts as well.
 */
const PRICES = ['2999', '4680', '899', '1799', '2380', '168', '6800', '5999', '328', '1288'];
/**
 * Leaves are 16 degrees apart: the first stands at -38, the third at -6, the fourth at 10 and the
 * last at 106. leafOf turns the figures the other way once this is above 0, so from the fourth
 * leaf on they read from the opposite side.
 */
const turnOf = (leaf: number) => leaf * 16 - 38;
/**
 * Ribs and leaves share this length, so a leaf stays on the end of its rib when it changes; with
 * 150, a leaf reaches from -198 to -110.
 */
const RIB = 150;
/**
 * The ribs all turn about the origin, and the pin is drawn last to cover where they meet. The
 * leaves are not part of this, as they appear one by one while he holds the bare ribs.
 */
const ribs = stack(
  PRICES.map((_, leaf) => at(rod(path`M0,0V${-RIB}`, '#D9A066', 5, { line: 3 }), 0, 0, { turn: turnOf(leaf) })),
  cel(ellipse(0, 0, 9), '#8A5A34', { line: 3 }),
);
/** A price on the end of a rib. */
const leafOf = (leaf: number) =>
  at(
    stack(
      at(cel('M-22,-36L-12,-48H12L22,-36V40H-22z', leaf % 2 ? '#FFFDF4' : '#FFE08A', { line: 3.5 }), 0, -RIB),
      at(cel(ellipse(0, 0, 4), '#8A5A34', { line: 2 }), 0, -RIB - 36),
      at(words(PRICES[leaf] ?? '', 20, { colour: C.red }), 0, -RIB + 2, { turn: turnOf(leaf) > 0 ? -90 : 90 }),
    ),
    0,
    0,
    { turn: turnOf(leaf) },
  );
/**
 * Used twice: singly as leaf1 to leaf10, and all together over the ribs where the fan is complete.
 * Both share the pin as origin, so they fit without any shift.
 */
const leaves = PRICES.map((_, leaf) => leafOf(leaf));

/** The room's middle is 967 below the upper edge; nodes count from the middle of the screen, 875 below it. */
const wall = (thing: Drawing, x: number, y: number) => put(standing(thing), 500 + x, 875 - y);
/**
 * The handle goes first so that the body hides its ends, and the drink goes after the rim so that
 * it lies within it.
 */
const mug = stack(
  rod('M26,-48Q58,-50 54,-28Q50,-10 24,-16', '#FFFDFF', 8, { line: 4 }),
  cel('M-32,-60L-28,-8Q-26,0 -16,0H16Q26,0 28,-8L32,-60z', '#FFFDFF', {
    inside: fill('M-32,-6l10,-8l8,8l6,10h-24z', '#3D2436'),
  }),
  cel(ellipse(0, -60, 33, 10), '#3F86D0', { line: 4 }),
  fill(ellipse(0, -60, 23, 5), '#8A5A34'),
  at(words('奖', 28, { colour: C.red }), 0, -30),
);

/** Not for sale, as everybody can read. */
const wedding = (happy: boolean) =>
  stack(
    photo(couple(happy), { width: 150, height: 160, colour: happy ? '#FFD9E2' : '#CFE6FF' }),
    happy && at(words('非卖品', 20, { colour: C.red }), 0, 64),
    happy && prop('red-heart', 44, { x: 66, y: -72, turn: 12 }),
  );

/** Upside down, and only a moth comes out. */
const emptyPurse = stack(
  cel('M-34,-8Q-46,44 0,46Q46,44 34,-8z', '#E0707C'),
  cel(roundRect(-36, -18, 72, 14, 6), C.yellow, { line: 3.5 }),
  prop('butterfly', 44, { x: 20, y: -58, turn: 20 }),
);

/** His eyes follow the cat. */
const watching = (look: number) =>
  live('grandpa', {
    mood: 'calm',
    pose: 'sit',
    look,
    armsDo: [undefined, { to: [120, 190] }],
    holds: [undefined, ribs],
  });

/**
 * A number is the worn thing, and the number with new is what replaces it. They stand on their
 * lower edge, except 3 and 3new, which hang. The names grandpa and glances are one man in one
 * pose, looking right and left; index.ts keeps just one of them active, depending on the cat's
 * side, so any change of pose has to reach both, which watching sees to. The closing room still
 * has the happy wedding photo, because that one is never sold.
 */
export default pictures('f23210', {
  bg: scene(
    place('classroom', { size: 'full', things: 'none', wall: '#D9DDB4', pattern: 'stripe', floor: '#C79A6B' }),
    wall(rug({ width: 620, height: 150, colour: '#D98C6A' }), 0, -400),
    wall(shelf([], { width: 190 }), -262, 150),
    wall(shelf([], { width: 170 }), 268, 170),
    wall(cabinet({ width: 230, height: 96, colour: '#B5713C' }), 252, -150),
    wall(table({ width: 240, height: 110 }), -262, -156),
  ),
  grandpa: watching(1),
  glances: watching(-1),
  ...Object.fromEntries(leaves.map((leaf, i) => [`leaf${i + 1}`, leaf])),
  cat: rigOf(onFeet(prop('cat', 100)), { animation: 'breathe' }),
  mug,
  money,
  1: standing(bandaged(electricFan(110))),
  '1new': standing(airConditioner()),
  2: standing(bandaged(oldTelevision({ width: 150 }))),
  '2new': standing(television({ width: 210, showing: prop('sunflower', 66) })),
  3: stack(line('M0,-120V70', '#3D2436', 4), cel('M-26,70H26L20,128H-20z', '#CFE6FA'), prop('candle', 70, { y: 78 })),
  '3new': chandelier(),
  4: standing(bandaged(stool({ width: 262 }))),
  '4new': standing(armchair({ width: 260 })),
  5: standing(washboard(130)),
  '5new': standing(washingMachine({ width: 150 })),
  6: icon('seedling', 66),
  '6new': standing(potted(onFeet(prop('hibiscus', 76)), { width: 60 })),
  7: standing(rod('M0,90V-66Q0,-92 20,-92Q38,-92 38,-72', '#B5713C', 10)),
  '7new': icon('motorized-wheelchair', 170),
  8: icon('telephone', 84),
  '8new': icon('mobile-phone', 90),
  9: icon('cooked-rice', 66),
  '9new': icon('pot-of-food', 104),
  10: icon('radio', 80),
  '10new': icon('studio-microphone', 92),
  11: standing(wedding(true)),
  '11new': standing(wedding(false)),
  newRoom: ownScreen(
    fill('M0,0H1000V1200H0z', '#DDE2BA'),
    fill(Array.from({ length: 12 }, (_, i) => `M${i * 92},0h44V1110h-44z`).join(''), '#CFD4A4'),
    fill('M0,1110H1000V1750H0z', '#C79A6B'),
    line('M0,1110H1000', '#FFFDF4', 18),
    put(at(standing(wedding(true)), 0, 0, { scale: 1.14 }), 330, 690),
    put(standing(airConditioner()), 600, 560),
    put(rug({ width: 900, height: 190, colour: '#D98C6A' }), 480, 1290),
  ),
  seat: standing(armchair({ width: 420 })),
  winks: live('grandpa', {
    mood: 'wink',
    pose: 'sit',
    armsDo: [undefined, { to: [120, 190] }],
    holds: [undefined, stack(ribs, leaves)],
  }),
  broke: live('chengNuo', {
    mood: 'shock',
    armsDo: ['up', { to: 'mouth' }],
    holds: [at(emptyPurse, 14, -58, { scale: 0.9 }), undefined],
  }),
  banner: card.plain(
    '#A9CF8E',
    [head({ ...LOOKS.grandpa, mood: 'wink' }), 150, 96, { scale: 0.95 }],
    [stack(ribs, leaves), 150, 318, { turn: -34 }],
  ),
});

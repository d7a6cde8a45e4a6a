/*
 * Draws the pictures for a room crammed with hidden shoes and exports them in one table, under the
 * names that scene.ts uses. Small builders for a shoe, a heap and a note of denial feed the larger
 * drawings. A shape that appears in several stages of the search is kept in one constant, so that
 * its stages match when one replaces another. The scatter of the heaps is worked out from each
 * shoe's index, so they look the same every time.
 */
import {
  acting,
  arm,
  at,
  C,
  cast,
  cel,
  type Drawing,
  ellipse,
  fill,
  line,
  live,
  onFeet,
  ownScene,
  path,
  pile,
  plaque,
  prop,
  rigOf,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';
import {
  bed,
  mirror,
  place,
  potted,
  put,
  rug,
  scene,
  shelf,
  stool,
  wardrobe,
  window,
} from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/**
 * The order matters, because drawings pick a shoe by its index from 0. feet1 and find 42 share 1,
 * feet2 and find 43 share 5, feet3 and find 23 share 6, so each pair flies off as the shoe it was.
 * Even an entry added at the end changes the mix in the heaps, since the index wraps at the
 * length.
 */
const SHOES = [
  'high-heeled-shoe',
  'running-shoe',
  'womans-sandal',
  'ballet-shoes',
  'womans-boot',
  'hiking-boot',
  'flat-shoe',
];
/**
 * The index wraps round: 9 % 7 = 2 gives the sandal. The fallback covers an index that hits
 * nothing, such as a negative one, whose remainder stays negative.
 */
const shoe = (i: number, size: number, x = 0, y = 0, turn = 0) =>
  prop(SHOES[i % SHOES.length] ?? 'flat-shoe', size, { x, y, turn });
/** A heap of so many shoes, wider than high. */
const heap = (count: number, width: number, height: number, size = 54): Drawing =>
  stack(
    Array.from({ length: count }, (_, i) => {
      // Six shoes to a row, counted from the bottom: shoe 7 lies in row 1.
      const row = Math.floor(i / 6);
      // Multiplying by 37 and keeping the last two digits scatters the shoes without chance. Shoe
      // 7 in a heap 240 wide gives 59, so (0.59 - 0.5) * 240 * 0.84 = 18.1. Each row is 16 % of
      // the width narrower than the one below; from row 7 on the factor would be negative, but the
      // largest heap here, of 30, ends at row 4.
      const x = (((i * 37) % 100) / 100 - 0.5) * width * (1 - row * 0.16);
      // Drawings count y downwards, so higher rows subtract. With 24 shoes and a height of 170 the
      // rows are 42.5 apart, at 75, 32.5, -10 and -52.5. The turn runs from -35 to 34.
      return shoe(i, size, x, height / 2 - row * (height / Math.ceil(count / 6)) - 10, ((i * 53) % 70) - 35);
    }),
  );

/**
 * Moves the middle of the drawing's bounding box to the origin. A box from x = -10 with width 100
 * has its middle at 40 and is shifted by -40.
 */
const centred = (thing: Drawing): Drawing => at(thing, -thing.x - thing.width / 2, -thing.y - thing.height / 2);
/**
 * Used whole, under the tear and as the picture of find 24, so a change of its outline reaches all
 * of them.
 */
const cushion = cel(path`M-66,-30Q0,-52 66,-30Q82,10 62,40Q0,54 -62,40Q-82,10 -66,-30z`, '#FF8FB0', {
  inside: line('M-40,-20Q0,-32 40,-20', '#D95F86', 4),
});
/** A calm bay; its origin is the middle of the sill. */
const sea = stack(
  fill('M-120,-60h240v70h-240z', '#5FB6E8'),
  line('M-80,-40h50M-50,-12h40', '#BFE8FF', 5),
  fill(ellipse(62, -2, 62, 24), '#8FCB5E'),
);
/**
 * Drawn about its own middle and nearly as wide as the window of 220 behind it. It has to cover
 * the view, because the ship and the tree can be found only once it is gone. The entry of the same
 * name below adds the note to it.
 */
const curtain = cel(
  path`M-104,-92H104Q96,-10 106,88Q70,98 52,86Q26,98 0,86Q-26,98 -52,86Q-70,98 -106,88Q-96,-10 -104,-92z`,
  '#A58BF2',
  {
    inside: line(
      'M-70,-92Q-62,0 -72,86M-34,-92Q-28,0 -36,86M2,-92Q8,0 0,86M38,-92Q44,0 36,86M72,-92Q80,0 70,86',
      '#7E63CC',
      4,
    ),
  },
);
/** Wherever there are some, a note says that there are none. */
const denial = (text: string, x = 0, y = 0, turn = -4) =>
  at(plaque(text, 27, { colour: '#FFFFFF', ink: C.red }), x, y, { turn });
/**
 * Shared by the closed and the opened picture, so that the wardrobe keeps its shape when the door
 * gives way. Its measures agree with the size that scene.ts gives the node.
 */
const closet = wardrobe({ width: 160, height: 330, colour: '#6CBFA8' });
/**
 * The cut cushion without its shoe. pillow2 lays the shoe on top, and pillow3 shows this alone
 * after the find.
 */
const torn = stack(cushion, fill(path`M-36,-12L36,-18L26,16L-30,20z`, '#3D2436'));
/**
 * Painted from back to front: the cracks first, so that the broken rim covers their inner ends,
 * and the dark opening last. The shoes are added only in the first of its two pictures.
 */
const hole = stack(
  line('M-54,-30L-70,-44M50,-34L66,-40M56,22L70,36M-50,30L-60,46', '#B58E6A', 4),
  cel(path`M-58,-8L-36,-40L6,-34L34,-46L58,-10L46,30L8,44L-34,38z`, '#C9714E', { line: 4 }),
  fill(path`M-46,-6L-28,-30L8,-24L30,-34L47,-8L36,22L6,34L-28,28z`, '#4A2B3B'),
);
/**
 * The cord ends above and the glass surrounds the origin. Lamp and lamp2 both use it unmoved, so
 * the bulb stays put when the shoes are taken.
 */
const bulb = stack(line('M0,-56V-4', '#3D2436', 5), cel(ellipse(0, 10, 20, 18), C.yellow));
/** It hangs out under the lid. */
const lace = stack(
  line('M-30,-14Q-52,4 -40,26T-50,52', '#3D2436', 10),
  line('M-30,-14Q-52,4 -40,26T-50,52', '#FFF1D6', 5),
);
/**
 * Sits at the same 8 below the origin in all three stages. In pot2 the boot is drawn before it, so
 * the pot hides the boot's lower end.
 */
const pot = prop('pot-of-food', 96);
/**
 * Kept apart from the pot because only the first stage wears it; the next one is open.
 */
const lid = stack(cel('M-44,12Q-40,-24 0,-26Q40,-24 44,12z', '#C9D3E2'), cel(ellipse(0, -30, 9), '#3D2436'));
/**
 * Two shoes of one kind, 58 apart, both facing the same way. The index is the one used for the
 * find's own picture.
 */
const feet = (i: number) => stack(shoe(i, 54, -28, 0), shoe(i, 54, 30, 0));

/** The one pair that she admits to. */
const box = (letters: number, more = 0) =>
  stack(
    cel(roundRect(-68, -44 - more, 136, 94 + more, 5), '#FF8FB0', {
      inside: at(words('一双', 38, { colour: '#FFFFFF' }), 0, letters),
    }),
    cel(roundRect(-76, -58 - more, 152, 26, 6), '#FFB3C9'),
  );
/**
 * The origin lies on the stick, 20 above its lower end, so that it can be put into a hand as it
 * is. The sock hangs from the upper end.
 */
const whiteSock = stack(
  rod('M0,20V-120', '#D9A066', 6, { line: 3 }),
  cel('M2,-124H44V-84Q44,-74 54,-70L70,-62Q78,-46 62,-42H30Q2,-42 2,-70z', '#FFFFFF', { line: 4 }),
);
/**
 * The post reaches 4 into the board, which leaves no gap between them. The 3000 on it is the sum
 * of all counts in index.ts and has to change with them.
 */
const summit = stack(
  cel(roundRect(-7, -110, 14, 120, 4), '#B9803F', { line: 4 }),
  cel('M-70,-178H56L82,-142L56,-106H-70z', '#FFE08A', { line: 5 }),
  at(words('海拔', 26), -4, -158),
  at(words('3000双', 30, { colour: '#E0453A' }), -2, -126),
);
/** All of them reach above the clouds, and he has given up further down. */
const mountain = stack(
  pile((i) => shoe(i * 3 + 1, 96, 0, 0, ((i * 53) % 50) - 25), [13, 12, 10, 8, 6, 4], 76, 50),
  at(
    cast('chengNuo', { mood: 'dizzy', pose: 'up', holds: [at(whiteSock, 0, 0, { flip: true }), undefined] }),
    -170,
    250,
    { scale: 0.84 },
  ),
  at(
    pile((i) => shoe(i * 2, 100, 0, 0, ((i * 37) % 50) - 25), [12, 11], 84, 46),
    0,
    130,
  ),
  at(
    pile((i) => shoe(i * 2 + 1, 104, 0, 0, ((i * 31) % 50) - 25), [12, 12], 84, 46),
    0,
    220,
  ),
);

/**
 * Names ending in 2 or 3 are mostly later stages, which scene.ts lists in order and index.ts
 * selects by position from 0: becomes with 1 on the pot shows pot2. The man's four animations
 * follow his shoes, from idle to sad as the pairs go. In the ending the last cloud comes after the
 * mountain, so it drifts in front of it. The three panels of the phone are 154 apart, as are the
 * rows of cart and the labels in scene.ts.
 */
export default pictures('f21768', {
  end: ownScene(
    stack(
      fill('M0,0H1000V780H0z', '#8FD3F5'),
      prop('cloud', 230, { x: 262, y: 330 }),
      prop('cloud', 170, { x: 760, y: 220 }),
    ),
    put(mountain, 500, 560),
    put(summit, 640, 470),
    put(prop('cloud', 260), 800, 600),
  ),
  owner: live('xuKe', {
    mood: 'smug',
    armsDo: [{ to: [-80, 200] }, { to: [80, 200] }],
    holds: [at(box(-30, 44), 80, 26), undefined],
  }),
  bg: scene(
    place('classroom', { things: 'none', wall: '#DCE9F7', pattern: 'dots' }),
    put(window({ width: 220, height: 190, outside: sea }), 340, 190),
    put(shelf([], { width: 130 }), 566, 300),
    put(mirror({ width: 84, height: 120 }), 860, 190),
    put(rug({ width: 560, height: 104, colour: '#8FA6F0' }), 520, 650),
    put(bed({ width: 330, colour: '#FFC98A' }), 250, 590),
    put(stool({ width: 110, colour: '#E08E4A' }), 752, 668),
  ),
  cat: onFeet(prop('cat', 84)),
  podium: stool({ width: 150, colour: '#F2A65E' }),
  closetBoots: stack(shoe(5, 76, -50, 0), shoe(5, 76, 52, 0)),
  girl: live('xuKe', {
    mood: 'smug',
    armsDo: [{ to: [-34, 168] }, { to: [78, 250] }],
    holds: [at(box(-6), 34, -22), prop('mobile-phone', 52)],
  }),
  man: acting(
    'chengNuo',
    { mood: 'shy', look: -1 },
    { animation: 'idle', animation2: 'shocked', animation3: 'scared', animation4: 'sad' },
  ),
  buried: at(cast('chengNuo', { mood: 'dizzy', pose: 'up' }), 0, 60, { scale: 0.8 }),
  heap: centred(heap(24, 240, 170, 62)),
  tree: prop('deciduous-tree', 110),
  treeShoes: stack(shoe(0, 30, -22, -18), shoe(1, 30, 20, -26), shoe(2, 30, 2, 4)),
  boat: centred(stack(prop('ship', 104), heap(8, 66, 30, 26))),
  curtain: stack(curtain, denial('窗外没鞋', 0, 10)),
  brick: stack(
    cel(roundRect(-48, -28, 96, 56, 6), '#F0D9C0', { inside: line('M-30,-20l14,16l-8,14', '#B58E6A', 4) }),
    denial('没鞋'),
  ),
  plain: cel(roundRect(-48, -28, 96, 56, 6), '#F0D9C0', { inside: line('M-30,-10l14,16l-8,14', '#B58E6A', 4) }),
  crate: stack(
    cel(roundRect(-50, -68, 100, 68, 5), '#E8B36C'),
    cel(roundRect(-56, -80, 112, 20, 5), '#F2CB94'),
    at(words('鞋', 44, { colour: '#7A3F2C' }), 0, -34),
  ),
  hole: stack(hole, heap(8, 84, 56, 40)),
  hole2: hole,
  // It has taken root with its shaft, and blossoms with heel and toe.
  plant: potted(prop('womans-boot', 100, { turn: 180, y: -32 }), { width: 66, colour: '#6FB4E8' }),
  lamp: stack(bulb, shoe(0, 62, -30, 6, 160), shoe(0, 62, 30, 6, 200)),
  lamp2: bulb,
  flat: centred(stack(shoe(1, 56, -70, 0), shoe(3, 56, -10, 4), shoe(5, 56, 48, 0))),
  flat2: stack([-70, -10, 48].map((x) => fill(ellipse(x, 14, 28, 9), '#3D2436', { opacity: 0.16 }))),
  mattress: centred(
    cel(roundRect(-138, -28, 276, 56, 18), '#FFF6E3', {
      inside: stack(line('M-110,0H110M-60,-26V26M0,-26V26M60,-26V26', '#E3CFA8', 4), denial('没鞋', 40, 0, 3)),
    }),
  ),
  closed: centred(stack(centred(closet), at(denial('不是鞋柜', 0, 0), -33, -70, { scale: 0.8 }))),
  opened: centred(stack(centred(closet), fill(roundRect(-66, -148, 132, 280, 8), '#3D2436'))),
  feet1: feet(1),
  feet2: feet(5),
  feet3: feet(6),
  /** Honest for once. */
  fishbowl: stack(
    cel('M-30,-66H30Q48,-36 36,-8Q30,0 0,0Q-30,0 -36,-8Q-48,-36 -30,-66z', '#CDEBFA', {
      inside: fill('M-50,-48H50V10H-50z', '#7FC8EE'),
    }),
    prop('tropical-fish', 36, { y: -32, line: 3 }),
    at(denial('没鞋'), 0, 2, { scale: 0.72 }),
  ),
  pot: stack(at(pot, 0, 8), at(lid, 0, -26), lace),
  pot2: stack(shoe(5, 62, 6, -30, -14), at(pot, 0, 8)),
  pot3: at(pot, 0, 8),
  boot: shoe(5, 62),
  pillow: cushion,
  pillow2: stack(torn, shoe(0, 50, -4, -4)),
  pillow3: torn,
  heel: shoe(0, 60),
  patch: stack(
    cel(roundRect(-44, -30, 88, 60, 8), '#FFE08A', {
      line: 4,
      inside: line('M-36,-22h72M-36,22h72', '#D9A441', 4, { dash: '6 6' }),
    }),
    denial('没鞋'),
  ),
  scissors: prop('scissors', 74),
  scissorsWorks: rigOf(prop('scissors', 74), { animation: 'saw' }),
  hammer: prop('hammer', 88),
  hammerWorks: rigOf(prop('hammer', 88), { animation: 'strike' }),
  phone: stack(
    cel(roundRect(-190, -350, 380, 700, 44), '#4A3A5C', { line: 7 }),
    fill(roundRect(-168, -318, 336, 636, 26), '#FFE3EC'),
    fill(path`M-168,-292Q-168,-318 -142,-318H142Q168,-318 168,-292V-232H-168z`, '#FF8FB0'),
    [-216, -62, 92].map((y) => cel(roundRect(-152, y, 304, 142, 18), '#FFFFFF', { line: 4 })),
    cel(roundRect(-100, 248, 200, 56, 28), C.yellow, { line: 4 }),
  ),
  cart: stack([0, 1, 2].flatMap((row) => [0, 1, 2].map((i) => shoe(row * 3 + i, 64, -112 + i * 34, -145 + row * 154)))),
  69: centred(stack(prop('ship', 80), shoe(0, 30, 0, -10))),
  25: prop('deciduous-tree', 80),
  22: shoe(3, 70),
  31: prop('mobile-phone', 76),
  24: cushion,
  30: prop('brick', 78),
  26: centred(potted(prop('womans-boot', 66, { turn: 180, y: -21 }), { width: 46, colour: '#6FB4E8' })),
  29: shoe(0, 74, 0, 0, 180),
  27: prop('pot-of-food', 76),
  28: centred(heap(8, 90, 60, 40)),
  42: shoe(1, 74),
  43: shoe(5, 74),
  23: shoe(6, 74),
  banner: card.plain(
    C.teal,
    [heap(30, 420, 150, 76), 151, 116],
    [arm('open', { size: 0.9, length: 120 }), 158, 22, { turn: -84 }],
    [heap(8, 300, 50, 70), 151, 158],
  ),
});

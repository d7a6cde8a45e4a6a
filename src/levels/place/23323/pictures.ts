/** The end of the belt on a sunny Sunday: what was wanted, and what came home, as like as twins. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  guest,
  line,
  live,
  ownScene,
  ownScreen,
  path,
  pictures,
  pillow,
  plaque,
  polygon,
  prop,
  rod,
  rollingPin,
  roundRect,
  stack,
  tofu,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the wool, both bags, the mop and the dog, so that the lookalikes stay the same shade.
 */
const CREAM = '#FFF3D6';
/**
 * For cola and soy sauce alike; the pair only works while both bottles are equally dark.
 */
const BROWN = '#5F3524';
/** Noodles and wool are tied alike; the wool has an end. */
const skein = (colour: string, shade: string) =>
  stack(
    cel('M-16,-40H16Q10,0 18,40H-18Q-10,0 -16,-40z', colour, {
      inside: line('M-8,-42Q-4,0 -9,42M0,-42V42M8,-42Q4,0 9,42', shade, 3),
    }),
    cel(roundRect(-17, -9, 34, 19, 3), C.red, { line: 3.5 }),
  );
const noodles = skein('#FFF0C4', '#E3C784');
/**
 * The loose end starts inside the skein at 8, 38 and is stacked first, so only the part that curls
 * out to the right can be seen.
 */
const wool = stack(rod('M8,38Q30,44 28,24T44,14', CREAM, 4, { line: 2 }), skein(CREAM, '#D9C4A0'));
/**
 * Same height and colour as the soy sauce. Only the bubbles and the empty label tell them apart.
 */
const cola = stack(
  bottle('', { height: 78, colour: BROWN }),
  [
    [-6, -34],
    [6, -24],
    [-4, -14],
    [7, -42],
  ].map(([x = 0, y = 0]) => fill(ellipse(x, y, 3.4), '#FFFFFF')),
);
/**
 * One bag for two items, 14 with paw prints and 2 with the character for salt. The mark comes
 * last, or the bag would cover it.
 */
const bag = (mark: ReturnType<typeof words>) =>
  stack(cel('M-26,-38H26L33,38H-33z', CREAM, { inside: line('M-40,-24H40', '#E0C79C', 4) }), mark);
/** White strands under a handle; the other one has a tail there, and a tongue. */
const strands = cel(
  'M-8,-10Q14,-16 26,-4Q42,16 40,40L29,34L20,42L10,34L0,42L-10,34L-20,42L-30,34L-41,40Q-40,8 -8,-10z',
  CREAM,
  {
    inside: line('M-24,14L-30,34M-10,4L-12,34M6,2V34M20,6L26,34', '#D9C4A0', 4),
  },
);
/**
 * The handle goes under the strands, which hide its lower end at y -6.
 */
const mop = stack(rod('M4,-6L20,-58', '#D9974A', 7, { line: 3.5 }), strands);
/**
 * Drawn in the coordinates of strands, so it fits both the dog on the belt and the big one in the
 * last scene without being moved. The nose follows the tongue because it overlaps the tongue's
 * upper edge.
 */
const mopFace = stack(
  cel('M-22,26Q-22,44 -15,44Q-8,44 -9,26z', '#FF7D8E', { line: 3 }),
  cel(ellipse(-16, 22, 8, 6), '#3D2436', { line: 2 }),
  [-28, -5].map((x) => fill(ellipse(x, 10, 4.4), '#3D2436')),
);
/**
 * The tail ends at 16, -54, close to the tip of the mop's handle at 20, -58, so the two outlines
 * nearly match.
 */
const mopDog = stack(rod('M14,-4Q30,-30 16,-54', CREAM, 12, { line: 4 }), strands, mopFace);
/**
 * Eggs and balls share these centres, so moving one moves the other. The third is drawn last and
 * lies on top. With as const each entry is a fixed pair, and x and y need no defaults.
 */
const bulbs = [
  [-16, 8],
  [14, 14],
  [2, -12],
] as const;
/**
 * Taller than wide, 15 by 19, where the balls are round at 17; that and the missing seam are the
 * whole difference.
 */
const eggs = bulbs.map(([x, y]) => cel(ellipse(x, y, 15, 19), '#FFF6E8', { line: 4 }));
/**
 * The seam is worked out from the ball's own centre: at -16, 8 it runs from x -34 to 2, which is 1
 * past the edge on either side.
 */
const balls = bulbs.map(([x, y]) =>
  stack(
    cel(ellipse(x, y, 17), '#FFF6E8', {
      line: 4,
      inside: line(path`M${x - 18},${y - 4}Q${x},${y + 8} ${x + 18},${y - 6}`, '#D9C4A0', 3),
    }),
  ),
);
const garlic = prop('garlic', 60);
/**
 * The very garlic of item 12 with shoots added. The bulb is stacked last, over the roots of the
 * shoots.
 */
const narcissus = stack(rod('M0,-20Q-8,-40 -14,-54M2,-20Q4,-40 14,-50', '#6FBF5A', 7, { line: 2.5 }), garlic);
/**
 * Drawn lying flat along the x axis and only then turned, so its outline can be edited without
 * working out slanted points.
 */
const bat = at(
  cel('M-42,-6Q-48,0 -42,6L6,10Q40,20 46,0Q40,-20 6,-10z', '#D9A066', {
    inside: line('M-24,-14V14M-16,-14V14', '#8A5A3C', 4),
  }),
  0,
  0,
  { turn: -30 },
);
/**
 * Only the colours differ between the two uses: grey for item 15, brown for item 9.
 */
const potatoes = (colour: string, spots: string) =>
  stack(
    cel(ellipse(-12, 6, 27, 20), colour, { inside: line('M-24,2h5M-8,12h5M-14,-4h4', spots, 4) }),
    cel(ellipse(17, -6, 20, 16), colour, { inside: line('M14,-10h5M22,-2h4', spots, 4) }),
  );
/**
 * Turned upside down, here and so also in his list, which reuses this drawing.
 */
const bulb = prop('light-bulb', 66, { turn: 180 });
/**
 * The tint is written out again for the pear that hangs in the last scene; change both together.
 */
const pear = prop('pear', 62, { tint: '#FFE27A' });

const dinner = stack(
  cel(ellipse(0, 34, 84, 18), '#FFFFFF', { inside: line('M-60,36Q0,52 60,36', '#8CC8F2', 5) }),
  pillow(112, '#FFFBEF'),
  line('M-26,-10l16,7M2,4l18,-6M14,-16l14,6M-30,10l14,-5', '#5CB85C', 7),
);

/**
 * Height and scale of each row on the belt, farthest first. Gaps between rows grow from 50 to 88
 * as the scale grows from 0.8 to 1.15, which makes the belt seem to come nearer.
 */
const BELT = [
  [402, 0.8],
  [452, 0.88],
  [508, 0.96],
  [576, 1.05],
  [664, 1.15],
] as const;
/** She has not written what it is called, she has drawn what it is for. */
const braised = stack(
  cel('M-32,-6H32Q30,24 0,24Q-30,24 -32,-6z', '#5FA8C8', { line: 4 }),
  [-17, 3, 20].map((x, i) => cel(roundRect(x - 11, -24 + (i % 2) * -4, 22, 21, 5), '#B5522F', { line: 3.5 })),
);
/**
 * Not to be confused with bat, which is one of the things he bought; this one stands in her list.
 */
const bat_ = stack(rod('M8,12L22,30', '#D9974A', 10, { line: 3.5 }), cel(ellipse(-6, -6, 23, 22), C.red, { line: 4 }));
/**
 * The needles come second so that they cross in front of the knitting.
 */
const knitted = stack(
  cel('M-22,0H22V30H-22z', C.purple, { line: 4, inside: line('M-22,10H22M-22,20H22', '#FFFFFF', 3) }),
  rod('M-30,-26L16,6M30,-26L-16,6', '#D9974A', 5, { line: 3 }),
);
const board = stack(
  cel(roundRect(-32, 4, 64, 20, 5), '#E8C08A', { line: 4 }),
  prop('kitchen-knife', 50, { y: -12, turn: 20 }),
);
/**
 * Stays an array here and is stacked only in USES. Unlike bulbs it has no as const, hence the
 * defaults for x and y.
 */
const wrappers = [
  [-14, 8],
  [14, 8],
  [0, -10],
].map(([x = 0, y = 0]) => cel(ellipse(x, y, 19, 15), '#FFF9EC', { line: 3.5 }));
/** Her cabbage comes up again. */
const vat = stack(
  cel('M-16,-8Q-34,-34 -10,-30Q-2,-44 8,-30Q32,-34 16,-8z', '#8CCB5E', { line: 3.5 }),
  cel('M-26,-10H26Q36,12 22,32H-22Q-36,12 -26,-10z', '#9A5A3C', { line: 4 }),
);
/** The kitchen's lamp, without what shines. */
const socket_ = at(
  stack(
    cel(roundRect(-32, -36, 64, 9, 3), '#D9974A', { line: 3 }),
    rod('M0,-27V-16', '#5F5372', 5, { line: 3 }),
    cel('M-12,-18H12L16,0H-16z', '#5F5372', { line: 4 }),
    line(ellipse(0, 18, 14), '#E0A020', 4.5, { dash: '7 6' }),
    line('M-24,10L-34,6M24,10L34,6M-22,26L-31,31M22,26L31,31', '#E0A020', 4.5),
  ),
  0,
  0,
  { scale: 0.86 },
);
const waits = stack(prop('cat', 52, { x: -8, y: -6 }), cel('M6,12H38L34,28H10z', '#8CC8F2', { line: 3.5 }));
/**
 * Order is position: entries 0 and 1 share the farthest row, 8 and 9 the nearest. BELT and FIELDS
 * have five rows, so an eleventh use would have neither a height nor a field.
 */
const USES: readonly Drawing[] = [
  braised,
  prop('dumpling', 54),
  bat_,
  knitted,
  board,
  stack(wrappers),
  vat,
  waits,
  socket_,
  prop('footprints', 52, { turn: 20, tint: '#B07A4E' }),
];
/** Heights of the fields of her list. */
const FIELDS = [44, 48, 54, 70, 80];
/**
 * His side is ruled at the heights where her fields leave off. The field around 402 ends at 424
 * and the next begins at 428, so the second line lies at 427. Moving a row in BELT calls for new
 * numbers here and in FIELDS.
 */
const ROWS = [376, 427, 479, 541, 616];
/**
 * The x kept here is the distance to the left of the middle at 500, so the first of each pair ends
 * up on the right. Entry 5 is in row 2 with scale 0.96: 146 * 0.96 is about 140, and it is drawn
 * at x 360, y 508.
 */
const WANTED = USES.map((use, i) => {
  // Two entries to a row: i >> 1 halves and rounds down, so 4 and 5 both give row 2. Ten uses stay
  // within five rows, and the fallback is never taken.
  const [y, scale] = BELT[i >> 1] ?? [0, 1];
  // The as const keeps this a tuple; otherwise the drawing and the numbers would blur into one
  // union when taken apart below.
  return [use, (i % 2 ? 146 : 54) * scale, y, scale] as const;
});
/** His view of it: a lamp is a pear, and a mop is whoever follows him home. */
const LIKENESS = [
  [bulb, 544, 436, 0.9],
  [pear, 638, 436, 0.9],
  [mop, 554, 662, 0.86],
  [mopDog, 670, 662, 0.86],
] as const;
/** The belt runs towards the player. */
const belt = stack(
  cel(polygon([322, 348], [678, 348], [764, 790], [236, 790]), '#8B93B5'),
  cel(polygon([338, 354], [662, 354], [744, 790], [256, 790]), '#474E73', {
    inside: stack([376, 402, 434, 472, 518, 572, 634, 704].map((y) => line(path`M240,${y}H760`, '#565E88', 4))),
  }),
  // Two lists to check, each on its side of the bar.
  cel(polygon([348, 356], [490, 356], [482, 790], [276, 790]), '#FBD9DF', {
    inside: stack(
      // Each in a field of its own.
      WANTED.map(([, x, y, scale], i) => {
        // Has to pick its row by the same i >> 1 as WANTED, or a field would get another row's
        // height.
        const height = FIELDS[i >> 1] ?? 0;
        // Centred on its drawing. Entry 0 has x 43.2 and scale 0.8, so the field runs from 423.2
        // to 490.4, and from y 380 to 424. Neighbours are 92 * scale apart and 84 * scale wide,
        // which leaves a narrow gap.
        return fill(roundRect(500 - x - 42 * scale, y - height / 2, 84 * scale, height, 9), '#FFFBF2');
      }),
    ),
  }),
  cel(polygon([652, 356], [510, 356], [518, 790], [724, 790]), '#CDE7F4', {
    inside: stack(ROWS.map((y) => line(path`M510,${y}H760`, '#9CC9E0', 4, { dash: '9 9' }))),
  }),
  // Her list, and what he thinks of it.
  WANTED.map(([use, x, y, scale]) => at(use, 500 - x, y, { scale })),
  ['差', '不', '多'].map((text, i) => at(words(text, 52, { colour: '#4E97C2' }), 540 + i * 52, 528)),
  LIKENESS.map(([thing, x, y, scale]) => at(thing, x, y, { scale })),
  line('M576,430q8,-10 16,0t16,0M576,446q8,-10 16,0t16,0', '#4E97C2', 6),
  line('M596,654q8,-10 16,0t16,0M596,670q8,-10 16,0t16,0', '#4E97C2', 6),
  fill(polygon([652, 356], [510, 356], [518, 790], [724, 790]), '#CDE7F4', { opacity: 0.3 }),
  // "Next customer, please."
  cel(polygon([495, 352], [505, 352], [512, 790], [488, 790]), C.red),
);
/**
 * Sums instead of random numbers make the shelves come out the same each time. Colours advance by
 * 3 in a list of 5, so neighbours in a row differ; heights vary by 0, 9 or 18. The planks are
 * painted after the packets and cover their lower parts, and the floor in bg later covers whatever
 * hangs below y 330.
 */
const shelves = stack(
  fill('M0,0H1000V350H0z', '#FFE6C2'),
  [20, 116, 212, 308].map((y, row) =>
    stack(
      Array.from({ length: 17 }, (_, i) =>
        fill(
          roundRect(i * 60 + (row % 2) * 16, y + 12 + ((i * 7 + row * 5) % 3) * 9, 44, 90, 6),
          ['#F7C6B0', '#CFE3C0', '#F7DC9E', '#C7DDEA', '#E3CFE6'][(i * 3 + row * 2) % 5] ?? C.red,
        ),
      ),
      fill(path`M0,${y + 80}H1000v14H0z`, '#D9A97A'),
    ),
  ),
);
/**
 * The left label says what grandma wanted and the right one what grandpa bought, in the same pink
 * and blue, and on the same sides, as the two lists on the belt.
 */
const till = stack(
  cel(roundRect(-178, -76, 356, 82, 8), '#4FB5A8', { inside: fill('M-190,-14h380v24h-380z', '#3D9A8E') }),
  cel(roundRect(-190, -88, 380, 18, 7), CREAM),
  at(plaque('奶奶要的', 33, { colour: '#FBC3CF' }), -86, -34),
  at(plaque('爷爷买的', 33, { colour: '#A9D9F0' }), 86, -34),
);
/**
 * Five sweets take three colours in turn, so red and yellow come twice. The lid reaches down to
 * -45, 1 past the top of the jar, and is stacked last to close the seam.
 */
const sweets = stack(
  cel(roundRect(-24, -46, 48, 46, 10), '#D5F0FA', {
    inside: stack(
      [
        [-12, -10],
        [2, -8],
        [14, -12],
        [-6, -22],
        [9, -24],
      ].map(([x = 0, y = 0], i) => fill(ellipse(x, y, 7), [C.red, C.yellow, C.green][i % 3] ?? C.red)),
    ),
  }),
  cel(roundRect(-20, -58, 40, 13, 5), C.red),
);
const soy = bottle('酱', { height: 78, colour: BROWN });
/**
 * The numbers are the level's item ids, and mops is the name its closing step cuts to, so none of
 * these keys can be renamed alone. In bg the belt comes last, over the floor tiles. The dog in the
 * last scene is put together anew from strands and mopFace, since it needs legs beneath the
 * strands and a collar above them.
 */
export default pictures('f23323', {
  bg: ownScene(
    shelves,
    fill('M0,330H1000V780H0z', '#E8D3C0'),
    line(
      'M0,420H1000M0,540H1000M0,690H1000M380,330L120,780M620,330L880,780M200,330L-200,780M800,330L1200,780',
      '#D9BFA8',
      5,
    ),
    belt,
  ),
  till,
  sweets,
  sack: prop('shopping-bags', 56),
  cashier: guest('收银员', { sex: 'f', hair: 'tail', outfit: 'apron', mood: 'doubt', look: 1 }),
  grandma: live('grandma', { armsDo: ['hips', { to: 'eyes' }], mood: 'doubt', look: 1 }),
  grandpa: live('grandpa', { armsDo: ['give', 'hips'], mood: 'smug', look: -1 }),
  17: soy,
  12: garlic,
  11: stack(balls),
  // Four times it is the wrong one that she needs: to knit, to weigh down her pickles, for her grandson and the cat.
  16: wool,
  18: tofu(58),
  13: rollingPin(80),
  15: potatoes('#B9AFA8', '#E3DCD6'),
  14: bag(prop('paw-prints', 32, { y: 6 })),
  20: mop,
  19: bulb,
  8: cola,
  6: narcissus,
  5: stack(eggs),
  10: noodles,
  7: pillow(78),
  4: bat,
  9: potatoes('#D9A066', '#8A5A3C'),
  2: bag(at(words('盐', 30), 0, 6)),
  1: mopDog,
  3: pear,
  dog: creature('长毛狗', mopDog),

  /** The mop wags its tail, and in the lamp there is a pear. */
  mops: ownScreen(
    '#FFE6C2',
    line(Array.from({ length: 10 }, (_, i) => path`M${i * 110},0V1090`).join(''), '#FFDCAA', 34),
    fill('M0,1090H1000V1750H0z', '#E0A878'),
    line('M0,1090H1000', '#3D2436', 7),
    line(
      'M0,1180H1000M0,1290H1000M240,1090L170,1180M520,1090V1180M800,1090L860,1180M360,1180L310,1290M700,1180L730,1290',
      '#C98A5A',
      6,
    ),
    // So far it is clean.
    cel('M300,1190H1020V1300H300q-40,-50 0,-110z', '#CFEFFA', {
      line: 5,
      inside: line('M420,1220H560M640,1272H800M840,1222H900', '#FFFFFF', 9),
    }),
    prop('sparkles', 80, { x: 800, y: 1216, line: 3 }),
    at(stack(fill(ellipse(0, 20, 150), '#FFF6B0', { opacity: 0.8 }), fill(ellipse(0, 20, 96), '#FFFAD6')), 400, 640),
    rod('M400,380V590', '#5F5372', 9),
    cel(roundRect(374, 570, 52, 40, 8), '#5F5372'),
    at(prop('pear', 120, { tint: '#FFE27A', turn: 180 }), 400, 664),
  ),
  stick: rod('M310,1134L536,916', '#D9974A', 17),
  sweeps: live('grandma', {
    mood: 'laugh',
    look: -1,
    armsDo: [{ to: [-52, 196] }, { to: [-22, 236] }],
    shadow: false,
  }),
  /** Dinner is served: a pillow, cut like bean curd, with a leek on it. */
  proud: live('grandpa', { mood: 'wink', look: -1, shows: at(dinner, 0, 0, { scale: 0.8 }) }),
  wags: creature(
    '长毛狗',
    at(
      stack(
        rod('M34,16Q54,8 52,-12', CREAM, 9, { line: 3 }),
        [-26, -8, 12, 28].map((x) => cel(roundRect(x - 7, 30, 14, 26, 7), CREAM, { line: 3 })),
        strands,
        mopFace,
        rod('M-8,-9Q12,-14 25,-3', C.red, 6, { line: 2.4 }),
      ),
      0,
      0,
      { scale: 2.7 },
    ),
  ),
  banner: card.plain(
    card.ground('rays', '#F2A33A'),
    [mopDog, 222, 118, { scale: 1.5 }],
    [mop, 84, 118, { scale: 1.5 }],
  ),
});

/** A hot day before the old house: one pullover for three, a tub of ice, and an awning that isn't finished yet. */
import {
  at,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  halfHidden,
  hand,
  headOf,
  LOOKS,
  line,
  live,
  ownScreen,
  path,
  pictures,
  prop,
  repaired,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * The one pullover is drawn in several pieces, so the body, sleeves, creeping arms and cuffs must
 * all share this colour to read as a single garment.
 */
const WOOL = '#E8555F';
const WOOL_DARK = '#B93A48';
/**
 * Shared by the awning and the trousers, which have to look like the same piece of knitting.
 */
const BLUE = '#4F86CF';
const BLUE_DARK = '#35609E';
/**
 * One tone per person from left to right. `skinOf` picks from it for the legs, and `love` takes
 * the first two for its two hands.
 */
const SKIN = ['#E8AC7E', '#FBCBA6', '#FBCBA6'];

/** Their collars, 170 apart, are where its wool begins. */
const knit = (hem: number) =>
  stack(
    cel(
      path`M-240,-4Q-272,20 -266,${hem}Q0,${hem + 16} ${hem > 130 ? 266 : 96},${hem}L${hem > 130 ? 266 : 262},${hem > 130 ? hem : 70}Q272,20 240,-4z`,
      WOOL,
      {
        inside: stack(
          fill('M-300,66H300v14H-300zM-300,90H300v8H-300z', '#FFE3B8'),
          [-176, -60, 60, 176].map((x) =>
            at(fill('M0,10C-22,-8 -10,-24 0,-10C10,-24 22,-8 0,10z', '#FFE3B8'), x, 48, { scale: 1.1 }),
          ),
          line(Array.from({ length: 27 }, (_, i) => path`M${-260 + i * 20},${hem - 18}v30`).join(''), WOOL_DARK, 4),
        ),
      },
    ),
    [-170, 0, 170].map((x) =>
      cel(ellipse(x, 2, 54, 17), '#C8404E', { inside: line(path`M${x - 40},2Q${x},16 ${x + 40},2`, '#9E2F3E', 4) }),
    ),
  );
/**
 * Drawn beneath `knit(124)`, whose hem stops at x 96 and climbs to (262, 70), so this patch from y
 * 60 to 150 shows under the raised edge. `knit2` uses `knit(160)`, whose hem runs on to x 266, and
 * leaves the belly out.
 */
const belly = stack(
  cel('M78,60H250Q268,110 250,150H92Q70,110 78,60z', '#FBCBA6'),
  line('M164,112q8,10 16,0', '#B97A5A', 6),
);
/** Its sleeves hang over the rim of the tub, once nobody does mischief with them. */
const sleeve = stack(
  at(hand('fist', { size: 0.8 }), -296, 176, { turn: 90 }),
  cel('M-238,-2Q-292,6 -308,60L-326,164L-264,174L-244,74z', WOOL, {
    inside: fill('M-340,66H-200v14H-340zM-340,90H-200v8H-340z', '#FFE3B8'),
  }),
  line('M-324,150L-266,160', WOOL_DARK, 6),
);
/** It has gone round to a belly that isn't its owner's. */
const creeping = stack(
  at(hand('open', { size: 0.86, skin: 'tan' }), -96, 82, { turn: -6 }),
  cel('M-238,-2Q-300,10 -312,60Q-312,116 -240,114L-92,106L-96,56L-222,56Q-240,52 -230,30z', WOOL, {
    inside: fill('M-190,40h14v80h-14zM-166,40h8v80h-8z', '#FFE3B8'),
  }),
  line('M-112,58l2,46', WOOL_DARK, 6),
);
/**
 * The hand comes first so that the wool laid over it hides the wrist. Like `sleeve` and
 * `creeping`, it is drawn from the collar line's origin, with the shoulder near x 238, so it fits
 * the pullover when both stand at the same point.
 */
const tickling = stack(
  at(hand('paw', { size: 0.9 }), 214, 26, { turn: 196 }),
  cel('M238,-2Q300,14 336,78Q344,112 306,112Q272,108 222,62L254,18Q276,42 286,50Q266,30 232,30z', WOOL),
  line('M228,66L258,22', WOOL_DARK, 6),
);
/** One hand is his, one is hers: their colours tell. */
const half = (side: number, skin = '#FBCBA6') =>
  stack(
    rod(path`M${side * 34},12Q${side * 52},-28 ${side * 34},-52Q${side * 14},-66 0,-40`, skin, 22),
    rod(path`M${side * 36},-6Q${side * 22},4 0,14`, skin, 19),
    fill(ellipse(side * 37, -2, 9, 14), skin),
  );
/**
 * `half` multiplies its x values by `side`, so -1 and 1 give mirrored hands that meet at x 0 and
 * close into a heart. The cuffs go on last to cover the wrists.
 */
const love = stack(
  half(-1, SKIN[0]),
  half(1, SKIN[1]),
  cel('M-56,40L-50,6H-16L-12,40zM56,40L50,6H16L12,40z', WOOL, { line: 5 }),
);

/**
 * These are x positions, not the names that the level exports under the same word. They serve only
 * the cubes drawn into `leaping` and the banner; in play, the scene places six separate `cube`
 * pieces that can be dragged.
 */
const ICE = [-226, -150, -64, 24, 96, 196];
const cube = cel(roundRect(-22, -20, 44, 38, 8), '#E4F7FF', { shade: '#A8DDF2', line: 5 });
/**
 * Tilts climb by 23 from -40 to 75, and the odd cubes sit 8 lower so the row looks loose. The
 * scene gives its own cubes the negated angle, `40 - i * 23`.
 */
const ice = ICE.map((x, i) => at(cube, x, i % 2 ? 6 : -2, { turn: i * 23 - 40 }));
/**
 * Lies behind the legs and the tub in each stack, so it has to come first there.
 */
const water = cel(ellipse(0, 0, 290, 32), '#8FD8F2');
/**
 * Only the front wall is drawn. Its upper edge dips from y 2 at the sides to y 28 in the middle,
 * so whatever is stacked before the tub stays visible above the rim and is covered below it.
 */
const tub = stack(
  cel('M-300,2Q0,54 300,2L262,124Q0,146 -262,124z', '#3FA7B5', {
    inside: line('M-290,40Q0,86 290,40', '#2B7F8C', 7),
  }),
  line('M-300,2Q0,54 300,2', '#BDEBEF', 9),
);
/**
 * Reaches from the knee at y -110 down to y 18, which is still inside the water's ellipse, so no
 * leg ends in mid-air.
 */
const shin = (x: number, skin: string) =>
  cel(path`M${x - 30},-76Q${x - 30},-110 ${x},-110Q${x + 30},-110 ${x + 30},-76L${x + 22},18H${x - 22}z`, skin, {
    inside: line(path`M${x - 10},-80q10,8 20,0`, '#B97A5A', 4),
  });
/**
 * The toes are drawn before the sole so that it overlaps their lower edges. They shrink from left
 * to right, from radius 12 to 8, and `flip` mirrors the feet right of the middle.
 */
const sole = (x: number, skin: string, turn: number) =>
  at(
    stack(
      [-25, -9, 6, 19, 30].map((toe, i) => cel(ellipse(toe, -52 + i * 5, 12 - i, 13 - i), skin, { line: 5 })),
      cel('M-36,-34Q-4,-58 36,-22Q38,6 24,26Q26,62 0,62Q-28,62 -26,26Q-42,-4 -36,-34z', skin, {
        inside: stack(
          fill(ellipse(-4, -18, 24, 13), '#F08A7A', { opacity: 0.5 }),
          fill(ellipse(-2, 42, 15, 12), '#F08A7A', { opacity: 0.5 }),
        ),
      }),
    ),
    x,
    -76,
    { turn, flip: x > 0 },
  );
/**
 * Neighbours form pairs centred on -170, 0 and 170, the same spacing as the collars, so each pair
 * belongs under one head. Moving a collar means moving its pair too.
 */
const LEGS = [-206, -134, -36, 36, 134, 206];
/**
 * Two legs share an index: 0 and 1 give 0, 2 and 3 give 1, 4 and 5 give 2. The fallback colour is
 * not reached with the six entries of `LEGS`.
 */
const skinOf = (i: number) => SKIN[Math.floor(i / 2)] ?? '#FBCBA6';

/**
 * The order is water, legs, tub, from back to front. The cubes are left out because the scene lays
 * them on top as pieces of their own. `leaping` is drawn around the same origin, so swapping the
 * two keeps the tub in place.
 */
const soaking = stack(
  water,
  LEGS.map((x, i) => shin(x, skinOf(i))),
  tub,
);

/** Knitted stitches. */
const stitches = (to: number) =>
  line(Array.from({ length: 16 }, (_, i) => path`M${-300 + i * 40},44V${to}`).join(''), BLUE_DARK, 4);
/**
 * Both `awning` and `trousers` end with this band, so only the part below it changes when one is
 * swapped for the other. It ends at y 34, and the stitches begin beneath it at y 44.
 */
const waist = stack(
  cel(roundRect(-300, -8, 600, 42, 14), '#79A9E6', {
    inside: line(Array.from({ length: 30 }, (_, i) => path`M${-290 + i * 20},-4v34`).join(''), BLUE_DARK, 4),
  }),
  [-196, 0, 196].map((x) =>
    line(path`M${x},16q-34,-14 -30,8q14,12 30,-8q34,-14 30,8q-14,12 -30,-8l-12,34M${x},16l14,32`, '#FFFFFF', 6),
  ),
);
/** The legs are still rolled up: an awning as good as any. */
const awning = stack(
  cel('M-296,14H296L304,84H-304z', BLUE, { inside: stitches(90) }),
  [-228, -76, 76, 228].map((x) =>
    cel(roundRect(x - 72, 66, 144, 44, 22), '#79A9E6', { inside: line(path`M${x - 50},88H${x + 50}`, BLUE_DARK, 5) }),
  ),
  waist,
);
/**
 * Four legs reach down to y 170, close to where the awning's four rolls sat: cuffs at 72 and 245
 * on either side against rolls at 76 and 228. That makes the swap look like an unrolling.
 */
const trousers = stack(
  cel('M-296,14H296L300,170H190L170,76H134L124,170H20L14,76H-14L-20,170H-124L-134,76H-170L-190,170H-300z', BLUE, {
    inside: stitches(180),
  }),
  [-245, -72, 72, 245].map((x) => cel(roundRect(x - 62, 158, 124, 30, 14), '#79A9E6')),
  waist,
);

/**
 * The brick marks shift by 97 per row and wrap at 1000, so that the rows don't line up: in row 1
 * the fifth mark falls at 920 + 97 = 1017, which becomes 17 and then -3 after the offset. The last
 * row is at y 1120, above the ground at 1190. Ground and rail are drawn after the door and cover
 * its foot.
 */
const wall = ownScreen(
  '#F3CDA0',
  line(
    Array.from({ length: 13 }, (_, row) =>
      Array.from({ length: 5 }, (_, i) => path`M${((i * 230 + row * 97) % 1000) - 20},${row * 90 + 40}h70`).join(''),
    ).join(''),
    '#DFAE80',
    7,
  ),
  // The door behind them.
  cel('M270,1210V790H730V1210z', '#A85A45'),
  cel('M296,1210V816H496V1210zM504,1210V816H704V1210z', '#2F8F7F', {
    inside: line('M326,850H466V1180H326zM534,850H674V1180H534z', '#23705F', 6),
  }),
  // The window above, and the rail below it.
  cel(roundRect(330, 400, 340, 236, 14), '#FFFDF4'),
  fill(roundRect(350, 420, 300, 216, 6), '#5B4A72'),
  cel('M350,420H408Q404,550 372,636H350zM650,420H592Q596,550 628,636H650z', '#FF9AC0', { line: 5 }),
  fill('M0,1190H1000V1750H0z', '#C9B7DA'),
  line('M0,1270H1000M0,1380H1000M210,1190L150,1380M790,1190L850,1380M500,1270V1380', '#A893C2', 6),
  cel(roundRect(176, 1160, 648, 66, 10), '#B3AFC6'),
);
/**
 * The rail lies 30 below the sill's origin. With the sill at 240 in the scene that is height 210,
 * just where the awning's waistband hangs, and at 330 to either side it sticks out past the cloth.
 */
const sill = stack(cel(roundRect(-190, -6, 380, 24, 8), '#FFFDF4'), rod('M-330,30H330', '#D9A066', 8));
/**
 * The bulb is drawn over the lower end of the red column, so the two join without a seam.
 */
const thermometer = stack(
  cel(roundRect(-38, -110, 76, 220, 18), '#FFFDF4'),
  rod('M0,-84V50', '#FFFFFF', 14, { line: 5 }),
  line('M0,-78V60', C.red, 10),
  cel(ellipse(0, 58, 20), C.red, { line: 5 }),
  at(words('38度', 24), 0, 92),
);
/**
 * A single needle leaning right. `granny` holds it once as it is and once flipped, so the pair
 * leans opposite ways.
 */
const needle = rod('M-40,40L40,-60', '#E8B87A', 6, { line: 3.5 });
/**
 * The flushed face used as the first head of `ma` and `zhong` and for all three heads on the
 * banner. `as const` keeps 'half' and 'wavy' as literal types instead of widening them to string.
 */
const hot = { skin: '#FF9077', face: { eyes: 'half', mouth: 'wavy', signs: ['sweat'] } } as const;
/**
 * One cut height for all three bodies, so that they end alike behind the shared pullover. `granny`
 * has her own value because she appears elsewhere.
 */
const HEM = 238;

/**
 * The keys are the picture names the scene refers to, so renaming one means changing the scene as
 * well. A `head` list is indexed from 0: the closing calls `wear` with 2, which is the 'shock'
 * entry. In `yarn` the same lines are drawn twice, dark at width 17 and then wool at width 8,
 * which leaves a dark border. The banner adds `ice` to `soaking` because no separate cubes lie
 * there.
 */
export default pictures('f24297', {
  bg: wall,
  sill,
  awning,
  trousers,
  thermometer,
  needles: stack(rod('M-46,20L30,-70M46,20L-30,-70', '#E8B87A', 6, { line: 3.5 }), prop('yarn', 70)),
  cat: prop('cat', 120),
  ma: halfHidden(repaired('rider', { mood: 'happy' }, { head: [hot, {}, 'shock'] }), HEM),
  zhong: halfHidden(
    repaired(
      'zhongLi',
      { mood: 'smug' },
      { head: [hot, {}, 'shock'] },
      { sweat: ['hair', prop('sweat-droplets', 60, { y: 26 }), false] },
    ),
    HEM,
  ),
  shi: halfHidden(
    repaired(
      'thief',
      { mood: 'smug' },
      { head: ['sad', {}, 'shock'] },
      {
        mess: [
          'hair',
          cel(
            'M-52,30L-70,-4L-44,2L-48,-34L-22,-14L-10,-48L8,-16L32,-44L36,-10L66,-24L52,6L74,22L50,32Q0,8 -52,30z',
            '#43304A',
          ),
          false,
        ],
      },
    ),
    HEM,
  ),
  knit: stack(belly, knit(124)),
  knit2: knit(160),
  sleeve,
  creeping,
  tickling,
  love,
  ketchup: stack(
    cel('M-24,-8Q-16,-22 0,-14Q18,-24 26,-6Q32,8 16,12Q14,34 6,14Q-10,22 -14,10Q-32,10 -24,-8z', '#FF7A1F', {
      line: 4,
    }),
    // A chip still sticks in it.
    rod('M-12,10L16,-30', '#FFD95E', 9, { line: 3.5 }),
  ),
  scarf: stack(
    cel('M14,0L64,6L74,118L30,122z', C.green, { inside: line('M10,40H90M10,70H90M10,100H90', '#FFFFFF', 8) }),
    cel('M-62,-16Q0,18 62,-16Q78,8 58,22Q0,46 -58,22Q-78,8 -62,-16z', C.green, {
      inside: line('M-36,-20L-44,40M0,-10V50M36,-20L44,40', '#FFFFFF', 8),
    }),
  ),
  yarn: stack(
    ['#3D2436', WOOL].map((colour, i) =>
      line(
        'M-240,-8C-180,-24 -120,12 -50,-6S60,-20 120,-2S200,10 240,-8M-240,12C-150,26 -60,-8 20,12S180,-6 240,8L290,-6',
        colour,
        i ? 8 : 17,
      ),
    ),
    prop('yarn', 84, { x: 296, y: 0 }),
  ),
  cube,
  soaking,
  leaping: stack(
    water,
    ice,
    tub,
    line('M-250,-10l-30,-34M250,-10l30,-34M-84,-4l-8,-30M84,-4l8,-30', '#8FD8F2', 12),
    LEGS.map((x, i) => sole(x * 1.08, skinOf(i), (i % 2 ? 1 : -1) * 10)),
  ),
  granny: halfHidden(
    live('grandma', { mood: 'laugh', pose: 'cheer', holds: [at(needle, 0, 0, { flip: true }), needle] }),
    180,
  ),
  banner: card.plain(card.ground('dots', '#FFCB3D'), [
    stack(
      [LOOKS.rider, LOOKS.zhongLi, LOOKS.thief].map((who, i) =>
        at(centred(headOf({ ...who, ...hot })), i * 170 - 170, -80, { scale: 1.1 }),
      ),
      knit(160),
      sleeve,
      at(sleeve, 0, 0, { flip: true }),
      at(stack(soaking, ice), 0, 230),
    ),
    151,
    78,
    { scale: 0.37 },
  ]),
});

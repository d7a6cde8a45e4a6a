/** A seesaw behind the weather station at midnight: snow on his side, rain on hers. */

import {
  at,
  bust,
  C,
  card,
  cel,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  pictures,
  prop,
  rival,
  rod,
  roundRect,
  stack,
} from '../../../../kit/index.ts';

/**
 * Base look of the old man, shared by the duel, the closing scene, his head and the banner. Each
 * use spreads it first and adds mood and pose after it, so those win. An entry in `wears` is
 * either a name or a pair of name and colour.
 */
const WINTER: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  outfit: 'winter',
  colour: '#7FA8D9',
  wears: ['beard', ['beanie', '#E8F2FF']],
};
/**
 * Base look of the girl, spread in the same way for the duel and the closing scene and used as it
 * stands for her head. A change here keeps all three alike.
 */
const SPRING: PersonOptions = {
  sex: 'f',
  age: 'child',
  hair: 'twin',
  hairColour: 'chestnut',
  outfit: 'dress',
  colour: '#FF9AB0',
  wears: ['flower'],
};
/**
 * One look for the judge, who doubts with a level in his hand, and for the same man in the closing
 * scene, happy with his note.
 */
const KEEPER: PersonOptions = { hair: 'fringe', outfit: 'police', wears: ['glasses'] };
/** All of it belongs to the winter; spring comes over it from the right. */
const winter = ownScene(
  gradient(['#2B3566', '#8FA3CF']),
  fill(Array.from({ length: 90 }, (_, i) => ellipse((i * 71) % 990, (i * 113) % 600, 5 + (i % 4))).join(''), '#FFFFFF'),
  cel('M-20,560Q200,520 420,560T1020,560V800H-20z', '#F4F8FF', { shade: '#CBD8EE' }),
);
/**
 * Its ground starts at x 0 and not at -20 as in `winter`, for the left edge is seen moving over
 * the winter picture. Both horizons pass through the same height of 560. The drops are computed,
 * not random, so each drawing is the same: `(i * 97) % 970` yields only ten columns, x 20 to 893,
 * with four drops in each. The first column has them at y 0, 90, 180 and 270.
 */
const spring = ownScene(
  gradient(['#5FB4D9', '#D6F2C9']),
  line(
    Array.from({ length: 40 }, (_, i) => `M${20 + ((i * 97) % 970)},${(i * 61) % 520}l-10,30`).join(''),
    '#FFFFFF',
    5,
  ),
  cel('M0,560Q200,530 420,560T1020,560V800H0z', '#9FCB7A', {
    inside: fill(ellipse(180, 650, 70, 14) + ellipse(700, 660, 70, 14), '#BFE0EE'),
  }),
);
/** As wide as the picture, with handles for two; origin where it turns. */
const plank = (half: number, grip = half - 190) =>
  stack(
    [-grip, grip].map((x) => rod(`M${x},0V-56M${x - 24},-58H${x + 24}`, '#E8455E', 11, { line: 4 })),
    cel(roundRect(-half, -13, half * 2, 26, 8), '#E2A055', {
      inside: line(`M${-half + 20},-2H${-half * 0.2}M${half * 0.1},5H${half - 24}`, '#B87A38', 4),
    }),
  );
/**
 * Two legs, a crossbar and a hub at (0, 10), just below the origin. The scene puts plank and ridge
 * on the same spot, so the plank seems to turn on the hub; moving the hub here would part them.
 */
const ridge = stack(
  rod('M-62,120L-8,12M62,120L8,12M-38,74H38', '#E8455E', 17),
  cel(ellipse(0, 10, 20), C.yellow),
  fill(ellipse(0, 10, 6), '#3D2436'),
);
/** Winter sits on it with all its weight, and spring grows on the other end. */
const divided = stack(
  cel('M-332,-10Q-336,-74 -280,-66Q-262,-92 -236,-62Q-206,-60 -204,-10z', '#FFFFFF', { shade: '#CBD8EE' }),
  plank(330),
  [-300, -262, -226, -184, -150].map((x, i) =>
    cel(`M${x - 10},12h20L${x},${46 + (i % 2) * 18}z`, '#CFE8FF', { line: 4 }),
  ),
);
/**
 * The band goes over the foot of the seedling, so it has to be drawn after it. With y at -14, as
 * each caller has it, the band lies from -24 to -12 and its loose end hangs to 4, where the pot,
 * drawn later, hides the tip behind its rim.
 */
const scarfed = (x: number, y: number, colour: string) =>
  stack(
    prop('seedling', 56, { x, y: y - 22 }),
    cel(roundRect(x - 14, y - 10, 28, 12, 6), colour, { line: 3.5 }),
    cel(roundRect(x + 4, y - 2, 10, 20, 4), colour, { line: 3.5 }),
  );
/**
 * Origin in the middle of the upper edge, so that a plant can be set at y 0 and the pot drawn over
 * its foot. It is 48 high, a number that `seesaw` relies on to stand it on the plank.
 */
const pot = cel('M-34,0H34L26,48H-26z', '#C9683E', { inside: line('M-36,9H36', '#8F4326', 6) });
/** What was under his coat: kept warm all winter. */
const nursling = stack(scarfed(0, -14, C.red), pot);
/**
 * The window reaches from -26 to 26, and the bubble sits at 12 instead of 0: what he measures is
 * not even. The judge holds it in the second of his two `holds`, shifted 30 to the left.
 */
const level = cel(roundRect(-84, -13, 168, 26, 5), C.yellow, {
  inside: stack(fill(roundRect(-26, -8, 52, 16, 8), '#A8F0B4'), fill(ellipse(12, -1, 6), '#FFFFFF')),
});
/**
 * Plank and pots share one turned group, so the pots lean with the plank while the ridge stays
 * upright outside it. At y -60 a pot ends at -12, one unit inside the plank's upper edge of -13,
 * and no gap shows. The grip is given as 180 because the default would be 430 - 190 = 240; the
 * pots fill x 10 to 78 and 82 to 150, clear of the handle that begins at 156.
 */
const seesaw = stack(
  at(ridge, 0, 0, { scale: 1.8 }),
  at(
    stack(
      plank(430, 180),
      at(stack(scarfed(0, -14, C.blue), pot), 44, -60),
      at(stack(scarfed(0, -14, C.yellow), pot), 116, -60),
    ),
    0,
    6,
    {
      turn: 27,
    },
  ),
);
/**
 * Backdrop of the closing scene, which index.ts cuts to when the duel is won. The string comes
 * after kite and snowman, so it lies over both, and the dark mitten comes after the string to
 * cover its end at (612, 762). If the kite or the snowman moves, the path of the string must
 * follow by hand.
 */
const tipped = ownScreen(
  gradient(['#4FB0E0', '#E4F8D8']),
  prop('sun', 120, { x: 800, y: 500 }),
  fill('M-20,1040Q240,960 520,1040T1020,1020V1800H-20z', '#B4DB92'),
  cel('M-20,1130Q240,1080 520,1130T1020,1120V1800H-20z', '#8FC56C'),
  // The snowman leaves by kite.
  prop('kite', 160, { x: 520, y: 520 }),
  prop('snowman-without-snow', 230, { x: 690, y: 770 }),
  rod('M540,560Q580,680 612,762', '#FFFFFF', 5, { line: 3 }),
  cel(ellipse(613, 764, 13), '#3D3550', { line: 4 }),
  prop('luggage', 92, { x: 778, y: 832, turn: -22 }),
);

/**
 * Scene and script find these by key, and index.ts builds `sign1` to `sign9` from the number of
 * the question. `heap` and `sprout` stand in for signs 5 and 9 until those are uncovered, so each
 * pair shares a visible part: the toothbrush, the seedling. Snow is drawn last in `sign5` and
 * after the brush in `heap`, or the things would lie on it instead of in it. Both riders go
 * without a shadow, as they sit on the plank and not on the ground. In `meadow` three plants take
 * turns, each second one 20 lower.
 */
export default pictures('f23686', {
  bg: winter,
  spring,
  plank: divided,
  ridge,
  panguan: rival('值班员', { ...KEEPER, mood: 'doubt', pose: 'hold', holds: [undefined, at(level, -30, 0)] }),
  laotou: rival(
    '冬大爷',
    { ...WINTER, side: 'right', pose: 'sit', armsDo: ['ride', 'ride'], look: 1, shadow: false },
    { head: ['doubt', 'calm', 'shy', 'sad'] },
  ),
  nv: rival('小春', {
    ...SPRING,
    mood: 'happy',
    side: 'left',
    pose: 'ride',
    armsDo: [undefined, 'give'],
    look: 1,
    shadow: false,
    holds: [undefined, prop('cherry-blossom', 46)],
  }),
  tipped,
  seesaw,
  /** It has got into his beard, and his feet like it. */
  dong: guest('冬大爷', {
    ...WINTER,
    mood: 'shy',
    side: 'right',
    pose: 'sit',
    armsDo: ['hug', 'hug'],
    hugs: nursling,
    look: 1,
    shadow: false,
  }),
  blooms: stack(prop('empty-nest', 128, { x: 6, y: -110 }), prop('hatching-chick', 74, { x: 6, y: -150 })),
  chun: guest('小春', {
    ...SPRING,
    mood: 'laugh',
    side: 'left',
    pose: 'ride',
    armsDo: [undefined, 'give'],
    look: 1,
    shadow: false,
    holds: [undefined, prop('key', 80)],
  }),
  keeper: guest('值班员', { ...KEEPER, mood: 'happy', shows: note(['交班'], { width: 130, height: 84 }) }),
  meadow: stack(
    [-330, -250, -170, -80, 20, 110, 210, 300, 370].map((x, i) =>
      prop(['tulip', 'blossom', 'herb'][i % 3] ?? 'herb', 84, { x, y: (i % 2) * 20 }),
    ),
  ),
  sign1: prop('lady-beetle', 52, { x: 34, y: -72, turn: -30 }),
  sign2: stack(cel(ellipse(0, 22, 70, 22), '#8FD0F2', { line: 5 }), prop('duck', 76, { y: -10 })),
  sign3: stack(prop('snowman', 120), prop('luggage', 60, { x: 2, y: -82, turn: 62 })),
  sign4: prop('bird', 60, { x: -52, y: 78 }),
  sign5: stack(
    prop('bear', 84),
    prop('toothbrush', 62, { x: 14, y: -2, turn: 40 }),
    cel('M-66,62Q-60,18 0,24Q60,18 66,62z', '#F4F8FF', { shade: '#CBD8EE' }),
  ),
  /** He says that it sleeps; it foams at the top, and a handle looks out. */
  heap: stack(
    prop('toothbrush', 64, { x: 40, y: -34, turn: 30 }),
    cel('M-74,52Q-78,-8 -36,-18Q-14,-52 18,-26Q70,-22 74,52z', '#F4F8FF', { shade: '#CBD8EE' }),
    cel(ellipse(-20, -52, 13), '#E4FAFF', { line: 4 }),
    cel(ellipse(4, -76, 9), '#E4FAFF', { line: 4 }),
    cel(ellipse(-34, -84, 7), '#E4FAFF', { line: 3.5 }),
  ),
  sprout: prop('seedling', 66, { y: -26 }),
  sign6: prop('kite', 92),
  sign7: prop('tulip', 64),
  sign8: stack(
    cel('M-40,-6V34H40V-6z', '#A9744A', { line: 5 }),
    cel(ellipse(0, -8, 40, 14), '#E3B988', { line: 5, inside: line(ellipse(0, -8, 20, 7), '#B8865A', 4) }),
    prop('seedling', 54, { y: -40 }),
  ),
  sign9: stack(prop('key', 64), prop('seedling', 46, { x: 14, y: -34 })),
  stamp: stack(cel(roundRect(-12, -60, 24, 50, 8), '#B8763A'), cel(roundRect(-40, -14, 80, 30, 6), '#E0342A')),
  head1: head(WINTER),
  head2: head(SPRING),
  banner: card.plain(
    card.ground('night', '#7FA8D9'),
    [
      bust({ ...WINTER, pose: 'hug', hugs: prop('snowman', 130), mood: 'doubt', look: 1 }, 170),
      150,
      210,
      { scale: 0.64 },
    ],
    [prop('seedling', 56), 196, 110, { turn: 14 }],
    [prop('lady-beetle', 40), 124, 36, { turn: -30 }],
  ),
});

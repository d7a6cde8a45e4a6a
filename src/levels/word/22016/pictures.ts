/** The grocery in the lane after closing: fifteen couples, one registrar with whiskers. */
import {
  at,
  cat,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  glow,
  hand,
  INK,
  line,
  living,
  ownScene,
  ownScreen,
  pictures,
  place,
  plaque,
  poster,
  prop,
  rays,
  rod,
  roundRect,
  scene,
  stack,
  stillCat,
  words,
} from '../../../../kit/index.ts';
import { bride, COUPLES, groom, seated } from './couplesPictures.ts';

/**
 * WALL is the ground of both the gallery and the closing vows, so a change here keeps the two
 * rooms alike.
 */
const [WALL, BOARD, COUNTER, RED] = ['#8A4A5E', '#D98A3A', '#B8623A', '#E0342A'];
const RED_GLOVE = '#E0342A';
const BLUE_GLOVE = '#3F7FD0';

/**
 * The origin is the middle of the board's top edge, so whatever stands on it takes the same y. The
 * gallery's boards are at 196 and 352, and seat() in scene.ts repeats those two heights: move them
 * together. The brackets hang 20 in from either end, at -130 and 130 for a width of 300.
 */
const shelf = (width: number) =>
  stack(
    cel(roundRect(-width / 2, 0, width, 20, 5), BOARD),
    line(`M${20 - width / 2},20v18M${width / 2 - 20},20v18`, INK, 10),
  );
/**
 * The plaque is drawn 120 square and scaled to the wanted size, so luck(190) comes out at about
 * 1.58. The turn stays 0 here; a caller that wants it askew wraps it in its own `at`.
 */
const luck = (size: number) =>
  at(plaque('囍', 92, { width: 120, height: 120, colour: RED, ink: '#FFD43B' }), 0, 0, { scale: size / 120, turn: 0 });
/** Tonight nothing here is for sale. */
const sign = stack(
  line('M-40,-44L0,-84L40,-44', INK, 5),
  plaque('只嫁不卖', 38, { width: 172, height: 92, colour: '#FFE0A8', ink: RED }),
);
/** Half of it counts, the other half feels. */
const abacus = (mood: 'smug' | 'cry') =>
  stack(
    cel(roundRect(-58, -128, 116, 128, 14), '#D98A3A'),
    cel(roundRect(-46, -117, 92, 44, 5), '#FFE9C4', { line: 4 }),
    line('M-46,-104H46M-46,-86H46', INK, 3),
    fill(
      [-34, -20, 8, 22, 36].map((x) => ellipse(x, -104, 6, 8)).join('') +
        [-36, -22, -8, 20, 34].map((x) => ellipse(x, -86, 6, 8)).join(''),
      RED,
    ),
    living(fill(ellipse(0, -36, 46, 30), '#E8A05A'), { mood, limbs: false, size: 0.86, at: 0.5 }),
  );
/** Hangs in bows from nail to nail. */
const ribbon = (x: number, y: number, bows: number, width: number) =>
  stack(
    rod(`M${x},${y}${`q${width / 2},46 ${width},0`.repeat(bows)}`, '#FF5A4A', 9, { line: 4 }),
    Array.from({ length: bows + 1 }, (_, i) => cel(ellipse(x + i * width, y, 13), '#FFD43B')),
  );
/**
 * The sheet runs from -150 to 200, so its middle is at 25, not at the origin. That is why the vows
 * place it at 470: with scale 0.9 the middle lands at 492.5, close to the middle of the screen.
 * The seal, 124 wide at 0.86, still ends before the right edge.
 */
const certificate = stack(
  cel(roundRect(-150, -46, 350, 92, 8), '#FFF6E3'),
  at(words('结婚证', 42, { colour: RED }), -76, 2),
  at(stack(line(roundRect(-62, -22, 124, 46, 8), RED, 5), at(words('喵 准', 34, { colour: RED }), 0, 1)), 134, 2, {
    turn: -7,
    scale: 0.86,
  }),
);
/** A wooden stamp, its red face down. Origin under it. */
const stamp = stack(
  cel(roundRect(-30, -12, 60, 12, 3), RED, { line: 4 }),
  cel(roundRect(-32, -32, 64, 22, 6), '#D98A3A', { line: 4 }),
  cel('M-9,-30L-7,-54H7L9,-30z', '#B8763A', { line: 4 }),
  cel(ellipse(0, -64, 17, 15), '#D98A3A', { line: 4 }),
);

/** A woollen glove on its cuff, as tall as the registrar; the thumb is for the other one. */
const spouse = (colour: string, mood: 'love' | 'shy', behind?: Drawing, ...more: Drawing[]) =>
  stack(
    behind,
    at(hand('open', { size: 4.2, skin: colour, thumb: 1.25 }), 0, -200, { turn: 90, flip: true }),
    cel(roundRect(-116, -104, 232, 108, 30), '#FFF6E3', {
      line: 7,
      inside: line('M-80,-124V10M-40,-124V10M0,-124V10M40,-124V10M80,-124V10', '#D9CDB8', 8),
    }),
    at(living(fill(ellipse(0, 0, 72), '#FFFFFF', { opacity: 0 }), { mood, limbs: false, size: 1.36 }), 0, -256),
    more,
  );
/**
 * Handed to spouse() as `behind`, which is stacked first, so the glove covers its middle. It is
 * symmetrical about x 0, and the flip of the blue glove does not show on it.
 */
const veil = cel('M-120,-416Q-250,-230 -196,-20H196Q250,-230 120,-416z', '#FFFFFF', {
  line: 7,
  shade: '#E6E3F5',
});
/**
 * The flowers bend into an arch: the middle one sits at -400, its neighbours at -391.2 and the
 * outer two at -382.4. It is a list of drawings, spread into spouse() as `more` and so laid over
 * the hand.
 */
const wreath = [-88, -44, 0, 44, 88].map((x, i) =>
  cel(ellipse(x, Math.abs(x) * 0.2 - 400, 25), i % 2 ? '#FFFFFF' : '#FF9AB0', { line: 5 }),
);
/**
 * Tied at -96, just below the cuff's upper edge at -104. It goes in as `more`, after the cuff, or
 * the cuff would hide it; the `undefined` before it in the vows holds the place of the veil.
 */
const bowTie = stack(
  cel('M0,-96L-52,-126V-66zM0,-96L52,-126V-66z', '#3D2F66', { line: 6 }),
  cel(ellipse(0, -96, 14), '#FFD43B', { line: 5 }),
);

/**
 * A couple yields four pictures: its halves `l1` and `r1`, the pair with a heart under the bare
 * number, and `guest1` seated. The numbers follow the order of COUPLES, and scene.ts asks for
 * guests from 2 on, for its 14 seats, so reordering the list changes who sits where. In both rooms
 * later drawings lie over earlier ones: in the vows the counter comes before the gloves, then
 * certificate, stamp and cat.
 */
export default pictures('f22016', {
  bg: scene(place('smallShop.shelves', { size: 'full', time: 'night' })),
  ...Object.fromEntries(
    COUPLES.flatMap(([left, right], i) => [
      [`l${i + 1}`, left],
      [`r${i + 1}`, right],
      [i + 1, stack(at(left, -44, 0), at(right, 46, 0), prop('red-heart', 30, { y: -26, line: 3 }))],
      [`guest${i + 1}`, seated([left, right])],
    ]),
  ),
  gallery: ownScene(
    WALL,
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h40v780h-40z`).join(''), '#95536A'),
    at(glow(330), 500, 430, { opacity: 0.5 }),
    at(shelf(1040), 500, 196),
    at(shelf(300), 152, 352),
    at(shelf(300), 848, 352),
    ribbon(0, 218, 5, 200),
    at(luck(128), 94, 480, { turn: -5 }),
    at(sign, 902, 486, { turn: 3, scale: 0.94 }),
    cel('M-20,604H1020V800H-20z', COUNTER, { inside: line('M-20,618H1020', '#E89A5A', 12) }),
    // The registrar's seat.
    cel(roundRect(376, 572, 248, 62, 28), RED, { inside: line('M402,606H598', '#FFD43B', 7) }),
  ),
  cat: cat('sit', { mood: 'doubt', holds: at(stamp, 0, 34, { scale: 0.8 }) }),
  groom: creature('锁', groom('love')),
  bride: creature('钥匙', bride('shy')),
  abacus: creature('算盘', abacus('smug')),
  vows: ownScreen(
    WALL,
    fill(Array.from({ length: 13 }, (_, i) => `M${i * 80},0h40v1750h-40z`).join(''), '#95536A'),
    at(rays(620), 500, 860),
    at(luck(190), 500, 560),
    cel('M-20,1210H1020V1800H-20z', COUNTER, { inside: line('M-20,1226H1020', '#E89A5A', 12) }),
    at(spouse(RED_GLOVE, 'love', undefined, bowTie), 306, 1236),
    at(spouse(BLUE_GLOVE, 'shy', veil, ...wreath), 694, 1236, { flip: true }),
    at(certificate, 470, 1300, { scale: 0.9 }),
    at(stamp, 530, 1320, { scale: 1.15 }),
    // A paw is on it.
    at(stillCat('sit', { mood: 'smug' }), 500, 1262, { scale: 1.3 }),
  ),
  banner: poster(
    '#D9453A',
    'rays',
    [groom('shy'), 96, 168, { scale: 0.94, turn: -4 }],
    [bride('love'), 212, 172, { scale: 0.8, turn: 4 }],
  ),
});

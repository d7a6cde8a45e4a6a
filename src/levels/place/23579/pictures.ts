/** Two eaves in spring: one landlady waives the deposit, the other has knitted. */
import {
  airConditioner,
  at,
  C,
  card,
  cel,
  creature,
  type Drawing,
  ellipse,
  fill,
  halfHidden,
  INK,
  line,
  live,
  note,
  onFeet,
  ownScene,
  ownScreen,
  path,
  pictures,
  prop,
  rigOf,
  rod,
  roundRect,
  sparrow,
  stack,
  steaming,
  tree,
  words,
} from '../../../../kit/index.ts';
import { WISHES } from './bids.ts';

/** A question in a cloud over the swallows. */
const wish = (text: string) =>
  stack(
    cel(ellipse(0, 42, 7, 6), '#FFFFFF', { line: 4 }),
    cel(
      'M-74,-26Q-84,-36 -66,-40H66Q86,-36 76,-22Q92,0 74,16Q66,32 40,26H-44Q-70,32 -76,14Q-92,-6 -74,-26z',
      '#FFFFFF',
      {
        line: 5,
      },
    ),
    at(words(text, 38, { colour: '#D9353F' }), 0, -6),
  );
/**
 * One outline, two linings: a rough nest gets straws inside its shape, the other one five tufts
 * along the rim. The tufts are 40 wide and at most 30 apart, so they overlap into one soft edge.
 * They are stacked after the bowl because they stick out above it.
 */
const nest = (colour: string, rough: boolean) =>
  stack(
    cel('M-76,-20Q0,6 76,-20Q72,40 0,44Q-72,40 -76,-20z', colour, {
      inside: rough ? line('M-60,4l26,8M-20,14l30,4M24,8l30,-6M-40,24l30,6M10,30l26,-6', '#7A5230', 5) : undefined,
    }),
    !rough && stack([-58, -30, 0, 30, 58].map((x) => cel(ellipse(x, -14, 20, 15), '#FFFFFF', { line: 3 }))),
  );
/**
 * Two of them, the first teal, the second pink and 5 lower. Each is 48 wide and their middles are
 * 44 apart, so the pink one laps over the teal one by 4.
 */
const coat = stack(
  [-22, 22].map((x, i) =>
    at(
      stack(
        cel('M-12,-20H12L24,2L14,8V22H-14V8L-24,2z', i ? C.pink : C.teal),
        cel(ellipse(0, -4, 2.5), '#FFFFFF', { line: 1 }),
      ),
      x,
      i * 5,
    ),
  ),
);
/**
 * The seams at -14 and 14 cut the height of 84 into three planks of 28. They run 6 past either
 * edge, so the outline trims them and no end shows.
 */
const board = cel(roundRect(-24, -42, 48, 84, 5), '#C98A4E', { inside: line('M-30,-14h60M-30,14h60', '#8A5A3C', 4) });
/**
 * Goes out as picture 33; the key rope further down is another drawing. One height serves for the
 * three pieces, as the line passes at about -3 in the middle and -7 at the sides. Only the middle
 * one has x 0, which counts as false and makes it pink.
 */
const rope_ = stack(
  line('M-52,-14Q0,8 52,-14', '#3D2436', 5),
  [-30, 0, 30].map((x) => at(cel('M-9,0H9V22Q0,28 -9,22z', x ? '#BFE8F8' : '#FFD9E6', { line: 3 }), x, -6)),
);
/**
 * The two panels have their middles at -14 and 14, and the worm and the bug use the same x. Move a
 * panel and its animal has to move along.
 */
const worms = stack(
  cel(roundRect(-32, -20, 64, 40, 6), '#E8605A'),
  cel(roundRect(-26, -14, 24, 28, 3), '#FFF6E3', { line: 2 }),
  cel(roundRect(2, -14, 24, 28, 3), '#CDEBB5', { line: 2 }),
  prop('worm', 24, { x: -14 }),
  prop('bug', 20, { x: 14 }),
);
/**
 * Grows with its text: a character takes one size in width, plus 10 at either end, and the height
 * is 1.8 sizes. 免押金 at 34 makes a plate of 122 by about 61. The sum suits full-width characters;
 * Latin letters would leave spare room. The plate is centred on its origin, so callers place it by
 * its middle.
 */
const plate = (text: string, colour: string, size = 22) =>
  stack(
    cel(roundRect((-text.length * size) / 2 - 10, -size * 0.9, text.length * size + 20, size * 1.8, 6), colour),
    at(words(text, size, { colour: '#FFFFFF' }), 0, 1),
  );
/** By its crook on a nail, and what she would say with it. */
const hung = stack(
  at(plate('别淋雨', C.blue, 17), 20, -6),
  cel('M-40,-22H-32L-21,26L-36,54L-51,26z', C.purple, { line: 4, inside: line('M-36,-20V52', '#6E3FB0', 4) }),
  line('M-46,4H-26', '#FFE46B', 5),
  rod('M-36,-22V-44Q-36,-56 -26,-56T-16,-44', '#C98A4E', 5, { line: 3 }),
  cel(ellipse(-26, -50, 6), '#AEB6CC', { line: 3.5 }),
);
/**
 * The pane is 50 in a frame of 68, which leaves a border of 9 all round. The clouds are the inside
 * of the pane, so they cannot spill onto the frame.
 */
const view = stack(
  cel(roundRect(-34, -34, 68, 68, 7), '#FFFFFF'),
  cel(roundRect(-25, -25, 50, 50, 4), '#8FD8F5', {
    line: 3,
    inside: fill(ellipse(-4, 8, 16, 8) + ellipse(8, 4, 10, 9), '#FFFFFF'),
  }),
);
/**
 * The far edge is 72 wide and the near one 88, which makes it lie flat on the floor instead of
 * hanging on the wall.
 */
const carpet = stack(
  cel('M-36,-8H36L44,12H-44z', '#C8455A', { inside: line('M-30,2h60', C.yellow, 4, { dash: '6 6' }) }),
);
/**
 * The stand ends at y -26 and the shade reaches down to -19, so drawing the shade second hides the
 * tip.
 */
const lamp = stack(rod('M0,44V-26', '#6E6A8C', 5, { line: 2.5 }), cel(ellipse(0, -32, 15, 13), '#FFE46B'));
const letterbox = stack(cel('M-24,24V-8Q-24,-30 0,-30T24,-8V24z', C.green), line('M-12,-6h24', '#3D2436', 6));
/** Drawn in a window, it hides whoever listens behind it. */
const curtain = (colour: string, pattern: Drawing) =>
  stack(
    cel('M-106,-88H106V82Q80,92 54,82Q27,92 0,82Q-27,92 -54,82Q-80,92 -106,82z', colour, { inside: pattern }),
    rod('M-118,-90H118', '#C98A4E', 9, { line: 4 }),
  );
/**
 * Four columns of three blossoms, loosened by plain arithmetic so that the pattern comes out the
 * same every time. The remainder keeps the sign of y in JavaScript: the rows at -56, 4 and 62 give
 * -2, 1 and 2, hence shifts of -12, 6 and 12. Every second column hangs 24 lower, which brings its
 * last blossom to 86, at the hem, where the curtain trims it.
 */
const flowered = stack(
  [-80, -30, 20, 70].flatMap((x, i) =>
    [-56, 4, 62].map((y) => at(prop('cherry-blossom', 30, { line: 0 }), x + (y % 3) * 6, y + (i % 2) * 24)),
  ),
);
/** On a wire or a rim, looking to the right; she has lashes. */
const swallow = (lady = false, travels = false) =>
  stack(
    travels && at(prop('luggage', 46), -58, 34),
    cel('M-26,-18L-84,22L-58,-6L-92,-4L-34,-38z', '#2C3970'),
    cel('M-42,-22C-34,-66 -4,-92 26,-92C54,-92 62,-64 50,-42C38,-8 -12,2 -42,-22z', '#3F529A', {
      inside: fill('M-34,-18C0,-18 26,-34 34,-60L70,-60L60,10L-40,10z', '#FFFFFF'),
    }),
    cel('M6,-56C-20,-56 -50,-32 -70,-8C-34,-2 4,-18 6,-56z', '#2C3970', { line: 5 }),
    fill(ellipse(42, -56, 12, 8), C.red),
    cel('M52,-76L74,-68L53,-61z', C.yellow, { line: 4 }),
    fill(ellipse(32, -74, 9, 10), '#FFFFFF'),
    fill(ellipse(35, -73, 5, 6), INK),
    lady && line('M26,-84l-8,-6M32,-86l-4,-9', INK, 4),
  );
/**
 * A swallow looks to the right, so the second one is flipped to face the first, and any luggage
 * ends up on the outer sides. The picture alone keeps the rod and the x of -68, so the one who
 * remains holds her place within the drawing when it replaces birds.
 */
const swallows = (travel: boolean) =>
  stack(at(swallow(true, travel), -68, 0), at(swallow(false, travel), 68, 0, { flip: true }));
/** A helmet upside down: whoever looks for a nest sees a bowl with a strap. */
const helmet = (lived: boolean) =>
  stack(
    lived && line('M-86,-66Q-60,-92 -20,-78T40,-82T92,-66', '#8A5A30', 15),
    !lived && rod('M-60,10Q-70,70 -20,76', '#6E6A8C', 4, { line: 2.5 }),
    cel('M-94,-66H94C96,8 52,46 0,46C-52,46 -96,8 -94,-66z', '#9C6BE0', {
      inside: stack(fill('M-30,-70H30V50H-30z', '#FFFFFF'), fill('M-100,-70H100V-50H-100z', '#7A4FC0')),
    }),
    lived && line('M-88,-64l34,10l-6,-16M-40,-62l40,8l8,-14M20,-60l36,4l10,-12', '#B5855A', 8),
  );
/**
 * Straws are drawn in the helmet's own measure, with the rim at y -66, and then get the scale of
 * 0.42 and the turn of 12 that the helmet picture has. Change these numbers in one place only and
 * the straws slip out of the helmet.
 */
const inHelmet = (...straws: readonly Drawing[]) => at(stack(...straws), 0, 0, { scale: 0.42, turn: 12 });
/**
 * The lower ends lie at -58 to -62, just under the rim at -66, so the straws seem to stick out of
 * the bowl. The second stage contains them again between its dark arc and its light zigzag, so it
 * looks complete with or without the first stage beneath it.
 */
const firstStraws = line('M-64,-58L-10,-96M-30,-62L34,-90M10,-60L70,-84', '#8A5A30', 11);
/** One of two houses from across the road: eaves, a ledge for a nest, a window, a shop sign. */
const front = (x: number, wall: string, dark: string) =>
  at(
    stack(
      fill('M-176,0H176V780H-176z', wall),
      line(
        [150, 206, 262, 390, 446, 502, 558]
          .map((y, i) => path`M${-176 + (i % 2) * 90},${y}h70M${30 - (i % 2) * 60},${y}h80`)
          .join(''),
        dark,
        5,
        { opacity: 0.4 },
      ),
      cel(roundRect(-112, 388, 224, 186, 10), '#4F5488', { inside: fill('M-112,388H112V410H-112z', '#3A3F70') }),
      cel('M-176,612H176V790H-176z', dark, {
        inside: line('M-100,640V790M0,640V790M100,640V790', INK, 4, { opacity: 0.25 }),
      }),
    ),
    x,
    0,
  );
/**
 * The window in front is 224 wide, so this sticks out by 16 on either side. Its top edge is y 0.
 */
const sill = cel(roundRect(-128, 0, 256, 22, 6), '#FFF6E3');
/** The ledge is the sign as well: what each of them offers. */
const ledge = (sign: string, colour: string) =>
  stack(
    cel('M-130,40H-104V74zM130,40H104V74z', '#8A5A3C'),
    cel(roundRect(-160, 0, 320, 54, 7), colour),
    at(words(sign, 32, { colour: '#FFFFFF' }), 0, 33),
  );
/**
 * Takes the height of the kerb and fills everything below, far enough down for the tall last
 * screen too. It has to be drawn after the houses: their walls run on below the kerb, to 790 in
 * the scene and to 1120 in the last picture, and the street covers the rest.
 */
const street = (y: number) =>
  stack(
    fill(path`M0,${y}H1000V1760H0z`, '#C9BFD8'),
    line(path`M0,${y}H1000`, INK, 6),
    line(path`M0,${y + 22}H1000`, '#FFFFFF', 8),
  );

/**
 * Number keys are the ids from the rounds, and wish0 to wish9 follow the order of WISHES, one for
 * a round, so a new bid needs two pictures and a question. The houses stand at 325 and 677, each
 * 352 wide, so they meet at 501 under the drainpipe, and 352 is also the way the two ledges travel
 * when they change sides. In chosen the order carries the depth: the sparrow comes before the
 * nests and sits behind them, and the ledges come last and hide the undersides of the nests.
 */
export default pictures('f23579', {
  bg: ownScene(
    front(325, '#F7BCC6', '#D98A9C'),
    front(677, '#A9DCCF', '#6FB0A4'),
    fill('M0,0H149V780H0z', '#F7BCC6'),
    fill('M853,0H1000V780H853z', '#A9DCCF'),
    cel('M486,60H516V700H486z', '#9AA3C0'),
    cel('M-10,-10H1010V66H-10z', '#5F74B0', {
      inside: line(Array.from({ length: 26 }, (_, i) => path`M${i * 42 - 20},-10V70`).join(''), '#4A5C94', 6),
    }),
    Array.from({ length: 26 }, (_, i) => cel(ellipse(i * 42, 66, 19, 15), '#7F92C8', { line: 5 })),
    street(700),
  ),
  ...Object.fromEntries(WISHES.map((text, i) => [`wish${i}`, wish(text)])),
  sill,
  ledgeYan: ledge('管饱管暖', C.red),
  ledgeFang: ledge('拎包入住', '#2F9F94'),
  yan: halfHidden(live('yanLi', { pose: 'wave', mood: 'happy', look: 1 }), 158),
  fang: halfHidden(live('landlady', { armsDo: ['wave', 'hips'], mood: 'smug', look: -1 }), 204),
  ma: live('rider', {
    mood: 'doubt',
    look: 1,
    wears: [],
    armsDo: [undefined, 'hips'],
    holds: [prop('takeout-box', 84, { y: 34 }), undefined],
  }),
  bike: prop('motor-scooter', 190),
  helmet: at(helmet(false), 0, 0, { scale: 0.42, turn: 12 }),
  birds: stack(rod('M-150,4H150', '#C98A4E', 12), swallows(true)),
  alone: stack(rod('M-150,4H150', '#C98A4E', 12), at(swallow(true, true), -68, 0)),
  straw1: inHelmet(firstStraws),
  straw2: inHelmet(
    line('M-86,-66Q-60,-92 -20,-78T40,-82T92,-66', '#8A5A30', 17),
    firstStraws,
    line('M-88,-64l34,10l-6,-16M-40,-62l40,8l8,-14M20,-60l36,4l10,-12', '#B5855A', 9),
  ),
  settler: creature('燕子', at(swallow(), 0, 0, { scale: 0.62, flip: true })),
  /** One cooks, the other reckons. */
  pot: onFeet(prop('pot-of-food', 62)),
  abacus: onFeet(prop('abacus', 62)),
  sparrow: onFeet(sparrow()),
  unit: airConditioner(),
  34: nest('#FFF6E3', false),
  35: nest('#B5855A', true),
  27: coat,
  31: steaming(prop('bowl-with-spoon', 56)),
  36: board,
  33: rope_,
  30: prop('scarf', 54),
  25: worms,
  41: prop('thermometer', 64),
  28: hung,
  21: curtain('#F9C6D2', flowered),
  26: view,
  23: plate('九号半', C.red),
  22: stack(note(['免押', '金'], { width: 60, height: 62 }), cel(ellipse(18, 18, 9), C.red, { line: 2 })),
  24: carpet,
  37: lamp,
  42: letterbox,
  38: plate('欢迎续租', C.orange, 20),
  29: prop('mirror', 64),
  32: curtain(
    '#E3CF8A',
    line(`${[-64, -40, -16, 8, 32, 56].map((y) => path`M-110,${y}H110`).join('')}M-60,-90V90M60,-90V90`, '#B8A058', 5),
  ),
  banner: card.plain(
    card.ground('rays', '#8FD0C0'),
    [swallows(false), 151, 110, { scale: 0.96 }],
    [plate('免押金', C.red, 34), 74, 156, { turn: -5 }],
    [plate('送棉袄', C.blue, 34), 230, 156, { turn: 5 }],
  ),

  /** They have chosen. */
  chosen: ownScreen(
    fill('M0,0H1000V1000H0z', '#BFE8F5'),
    at(front(224, '#F7BCC6', '#D98A9C'), 0, 330),
    at(front(776, '#A9DCCF', '#6FB0A4'), 0, 330),
    fill('M376,300H624V1000H376z', '#BFE8F5'),
    at(tree({ size: 1.1 }), 500, 960),
    street(952),
    // The one whom nobody invited.
    [
      at(onFeet(sparrow()), 254, 652, { scale: 1.1 }),
      at(nest('#FFF6E3', false), 250, 646),
      at(nest('#B5855A', true), 766, 646),
      at(ledge('管饱管暖', C.red), 234, 672),
      at(ledge('拎包入住', '#2F9F94'), 766, 672),
    ],
  ),
  scooter: prop('motor-scooter', 520),
  home: rigOf(stack(at(swallows(false), 0, -56, { scale: 0.9 }), helmet(true), prop('red-heart', 44, { y: -170 })), {
    idle: 'breathe',
  }),
  rope: stack(
    [-330, 330].map((x) =>
      stack(cel(roundRect(x - 11, -150, 22, 150, 6), C.yellow), cel(ellipse(x, -156, 17), C.yellow)),
    ),
    rod('M-330,-130Q0,-30 330,-130', C.red, 10, { line: 4 }),
    cel(roundRect(-124, -112, 248, 104, 10), '#FFFFFF'),
    at(words('燕子在住', 42), 0, -84),
    at(words('八月还车', 42, { colour: C.red }), 0, -36),
  ),
  yanLoves: live('yanLi', {
    pose: 'kneel',
    side: 'right',
    mood: 'love',
    armsDo: [undefined, 'give'],
    holds: [undefined, steaming(prop('bowl-with-spoon', 90, { y: -30 }))],
  }),
  fangLoves: live('landlady', {
    pose: 'kneel',
    side: 'left',
    mood: 'love',
    armsDo: [undefined, 'give'],
    holds: [undefined, prop('key', 80, { y: -20 })],
  }),
  maRuns: live('rider', {
    pose: 'run',
    side: 'left',
    mood: 'shock',
    wears: [],
    holds: [undefined, prop('takeout-box', 90)],
  }),
});

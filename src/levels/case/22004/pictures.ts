/** The lane through a wall of parcels, on the Wednesday after the sales; every parcel says what is in it. */
import {
  at,
  C,
  cakeTier,
  cel,
  coin,
  type Drawing,
  ellipse,
  fill,
  guest,
  LOOKS,
  line,
  live,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  priceTag,
  prop,
  put,
  roundRect,
  scene,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the wrapped boxes and the fan. The desk and the party counter repeat the same value as
 * literals, so a change here does not reach them.
 */
const KRAFT = '#D9A066';

/**
 * Centred on the origin, with a strip of tape down the middle: a box of 122 by 66 runs from -61 to
 * 61 across and from -33 to 33 down. Whatever is stacked on it can therefore be placed from the
 * centre.
 */
const wrapped = (width: number, height: number) =>
  cel(roundRect(-width / 2, -height / 2, width, height, 8), KRAFT, {
    inside: line(path`M0,${-height / 2}V${height / 2}`, '#EBD0A2', 15),
  });
/**
 * A red ring around 退, the mark for returned goods. It is drawn around the origin first and then
 * moved and tilted, so `x` and `y` are the middle of the stamp.
 */
const stamp = (x: number, y: number) =>
  at(stack(line(ellipse(0, 0, 15), '#E0304A', 4), words('退', 17, { colour: '#E0304A' })), x, y, { turn: -14 });
/**
 * The torn waybill comes last in the stack and so lies over the blades and the foot. This drawing
 * is used again on its bill and on the banner, and `bill` falls back to it for a key it does not
 * know.
 */
const fan = stack(
  cel(ellipse(0, -14, 50), KRAFT, { inside: line('M0,-14L30,-44M0,-14L-36,-34M0,-14L4,30M-50,-14H50', '#B5814A', 5) }),
  cel(roundRect(-24, 34, 48, 16, 6), KRAFT),
  cel(ellipse(0, -14, 10), C.teal, { line: 3 }),
  // Half of its waybill is gone.
  at(
    stack(
      cel('M-30,-22H14L6,-12L18,-4L4,6L16,14L8,24H-30z', '#FFFFFF', { line: 4 }),
      line('M-20,-10H-2M-20,2H-6M-20,13H-2', '#C23A3A', 4),
    ),
    22,
    20,
    { turn: -10 },
  ),
);
/**
 * The hook is drawn first, then the bag, then the tag. The tag reads 租, for rent, which agrees
 * with the clothes rental shop named as receiver on `bill2`; the two should be changed together.
 */
const suit = stack(
  line('M0,-58q14,-2 10,-14t-18,-2', '#3D2436', 6),
  cel('M-12,-58H12L52,-36L44,56H-44L-52,-36z', '#8FA6D6', {
    // A window shows what hangs in it.
    inside: stack(
      line('M0,-56V56', '#5F78B0', 6),
      cel(roundRect(-30, -38, 60, 62, 8), '#2F5FB8', {
        line: 4,
        inside: stack(fill('M-16,-40H16L0,6z', '#FFFFFF'), fill('M-5,-40H5L7,-8L0,2L-7,-8z', '#E0304A')),
      }),
    ),
  }),
  at(priceTag('租', { width: 68 }), 26, 24),
);
/**
 * The pens end at y -20 and the box, moved down by 14, begins at 14 - 33 = -19. They therefore
 * seem to stick out of the top of the wrapping without a visible gap worth noticing; a lower box
 * would leave them floating.
 */
const pens = stack(
  [-34, -12, 12, 34].map((x) => cel(path`M${x - 7},-20V-52L${x},-66L${x + 7},-52V-20z`, '#E0304A', { line: 3 })),
  at(wrapped(122, 66), 0, 14),
);
const cash = stack(wrapped(110, 86), coin('元', 50));
/**
 * Besides being parcel 6, this drawing stands on the counter in the party scene and in the middle
 * of the banner, so a change shows in all of these.
 */
const musicBox = stack(
  wrapped(112, 92),
  prop('musical-notes', 50, { x: 46, y: -30 }),
  words('六', 44, { colour: '#C23A3A' }),
);
/**
 * Three return stamps at different heights are what mark this box; without them it would be plain
 * wrapping.
 */
const cupBox = stack(wrapped(104, 92), stamp(-28, -20), stamp(26, -6), stamp(-10, 22));
/** Two boards for four parcels. */
const rack = stack(
  cel(roundRect(-146, 424, 292, 290, 10), '#8A5A3C', {
    inside: fill('M-130,440H130V552H-130zM-130,568H130V680H-130z', '#5F3D2E'),
  }),
);
/**
 * Two separate shapes, the ball of the foot above and the heel below. It reaches about 12 to
 * either side, which is what the spacing on the shoe boxes relies on.
 */
const sole = stack(
  cel('M-11,-8Q-12,-26 0,-26T11,-8Q10,2 8,6H-8Q-10,2 -11,-8z', '#FFFFFF', { line: 4 }),
  cel('M-8,12H8Q9,24 0,24T-8,12z', '#FFFFFF', { line: 4 }),
);
/** Two boxes from one shop; what is printed on them is all that tells them apart. */
const shoes = (...marks: Drawing[]) =>
  stack(
    at(cel(roundRect(-58, -30, 116, 68, 6), '#FF86AE'), 0, 14),
    cel(roundRect(-62, -36, 124, 24, 6), '#FFB9CC'),
    ...marks,
  );
/**
 * A single sole in the middle; `shoeBox` has two and a word, and the box beneath is the same.
 */
const slipperBox = shoes(at(sole, 0, 21));
/**
 * The word 旧, old, sits left of the middle and the soles at 14 and 40. They are 26 apart and each
 * about 24 wide, so they do not touch, and the right one ends near 52, inside the box edge at 58.
 */
const shoeBox = shoes(at(words('旧', 40, { colour: '#FFFFFF' }), -28, 20), at(sole, 14, 21), at(sole, 40, 21));
/**
 * Keyed by parcel number. The export spreads these in as pictures `1` to `8`, the names the scene
 * uses both for the parcels in the pile and for the ones handed over, and `bill` draws from the
 * same record.
 */
const parcels: Record<string, Drawing> = {
  1: fan,
  2: suit,
  3: pens,
  4: slipperBox,
  5: cash,
  6: musicBox,
  7: cupBox,
  8: shoeBox,
};
/**
 * Shows the receiver, the last digits of the number and a smaller copy of the parcel. `tail` is a
 * string so that leading zeros survive: `0417` as a number would print as 417. On `bill6` it is
 * 1225, the digits that the solution types into the phone.
 */
const bill = (receiver: string, tail: string, parcel: string) =>
  stack(
    cel(roundRect(-280, -250, 560, 500, 12), '#FFF6E3', {
      inside: line('M-230,-130H230', '#C23A3A', 5, { dash: '16 12' }),
    }),
    at(words('快递单', 56, { colour: '#C23A3A' }), 0, -180),
    at(words(`收件：${receiver}`, 50), 0, -70),
    at(words(`尾号：${tail}`, 58), 0, 20),
    at(parcels[parcel] ?? fan, 0, 150, { scale: 0.9 }),
  );
/** Of its candles nobody had thought; of a hundred red pens somebody had. */
const candle = stack(
  cel('M-9,0V-60H9V0z', '#E0304A', { line: 4, inside: line('M-4,-52V0', '#FF8FA0', 4) }),
  cel('M-9,-60L0,-76L9,-60z', '#FFE2B8', { line: 4 }),
);
/** The whole cake, candles and all. */
const flying = stack(
  [-84, -28, 28, 84].map((x) => at(candle, x, -96, { scale: 1.2 })),
  at(cakeTier(250, 104, '#FFF6E3', '#FF9CBC'), 0, 0),
);
/** On its back, with what is left of the cake on its cage. */
const lying = stack(
  cel(ellipse(500, 1196, 112, 40), '#D5DCEE', { line: 7 }),
  cel(ellipse(500, 1178, 112, 40), '#F4F8FF', { line: 7 }),
  [
    [444, 1176, -10],
    [556, 1176, 10],
    [500, 1196, 0],
  ].map(([x = 0, y = 0, turn = 0]) => at(cel(ellipse(0, 0, 42, 13), C.teal, { line: 4 }), x, y, { turn })),
  line(`${ellipse(500, 1178, 70, 24)}M388,1178H612M500,1138V1218`, '#8A94AE', 4),
  cel(ellipse(500, 1178, 18, 9), C.yellow, { line: 4 }),
);
/**
 * Shared by `qq` at the counter and `girl` at the party, so that she is dressed alike in both;
 * each use adds its own mood and pose.
 */
const QIU: PersonOptions = { age: 'child', sex: 'f', hair: 'twin', outfit: 'dungarees', wears: ['partyHat'] };
/** Better dressed than any honest customer. */
const FAKE: PersonOptions = { ...LOOKS.thief, outfit: 'suit', colour: '#4E6E7E', wears: ['glasses', 'moustache'] };

/**
 * The keys are the picture names that the scene refers to, so renaming one means changing the
 * scene too. Several people are drawn twice, once for the counter and once for the party:
 * `grandpa` and `blows` are the same person. Pictures count y downwards while the scene counts
 * upwards, which matters for `bigPhone`: its display runs from -276 to -184, with its middle at
 * -230, and the scene puts the typed number at 232.
 */
export default pictures('f22004', {
  bg: scene(
    place('lane.between', { time: 'day', without: ['line1', 'line2', 'line3'] }),
    // The lane lies in the sun, the parcels on their boards.
    put(fill('M0,0H1000V780H0z', '#FFF8E6', { opacity: 0.5 }), 0, 0),
    put(rack, 288, 0),
    put(rack, 712, 0),
  ),
  desk: stack(
    cel('M-520,-30H520V80H-520z', '#D9A066'),
    cel('M-520,-44H520V-18H-520z', '#E8B87A'),
    at(words('先说清你是谁', 34, { colour: '#7A4632' }), 0, 20),
  ),
  tape: stack(
    cel(ellipse(0, 0, 40), '#F0C060'),
    cel(ellipse(0, 0, 20), '#8A5A3C'),
    cel('M30,-26L66,-30L60,-6L38,-8z', '#F0C060'),
  ),

  /** The mended fan lies on its back below the cake, and all who have fetched a parcel look up. */
  party: scene(place('lane.between', { size: 'full', time: 'day', without: ['line1', 'line2', 'line3'] })),
  blows: live('grandpa', { mood: 'laugh', look: 1, armsDo: ['up', 'up'] }),
  hired: live('jiaHao', {
    outfit: 'suit',
    colour: '#2F5FB8',
    legs: '#2F5FB8',
    mood: 'shock',
    look: -1,
    armsDo: ['up', 'up'],
  }),
  marks: live('teacher', { mood: 'shock', look: 1 }),
  seeks: live('duanAn', { mood: 'shock', look: -1 }),
  returns: live('heManyi', { mood: 'laugh', look: -1 }),
  hides: live('xuKe', { mood: 'laugh', look: 1 }),
  /** Who keeps the parcels has her plate ready, a large one. */
  keeps: live('landlady', {
    mood: 'laugh',
    armsDo: [{ to: [-50, 176] }, { to: [50, 176] }],
    holds: [
      at(cel(ellipse(0, 0, 74, 20), '#FFFFFF', { line: 5, inside: line(ellipse(0, 0, 50, 11), '#B9C6E0', 4) }), 50, -8),
      undefined,
    ],
  }),
  girl: guest('球球', { ...QIU, mood: 'laugh', pose: 'cheer' }),
  counter: stack(
    // Out of the fan, up, and under the cake.
    fill('M446,1190L410,730H590L554,1190z', '#FFFFFF', { opacity: 0.1 }),
    line('M450,1150Q432,960 418,770M550,1150Q568,960 582,770', '#FFFFFF', 13),
    at(flying, 500, 700, { turn: 14, scale: 1.1 }),
    [
      [330, 650, 16],
      [704, 610, 13],
    ].map(([x = 0, y = 0, r = 0]) => cel(ellipse(x, y, r), '#FF9CBC', { line: 4 })),
    cel('M-20,1210H1020V1760H-20z', '#D9A066', { inside: fill('M-20,1210H1020V1238H-20z', '#E8B87A') }),
    lying,
    at(musicBox, 296, 1246, { scale: 0.96, turn: -6 }),
    at(priceTag('六点还', { width: 140 }), 742, 1150, { turn: 12 }),
  ),
  grandpa: live('grandpa', { mood: 'happy', pose: 'shrug' }),
  jiaHao: live('jiaHao', { mood: 'smug', pose: 'hips' }),
  teacher: live('teacher', { mood: 'calm', pose: 'hold' }),
  duanAn: live('duanAn', { mood: 'doubt', pose: 'think' }),
  aqiang: guest('阿强', { ...FAKE, mood: 'smug', armsDo: ['point', 'hips'], look: -1 }),
  heManyi: live('heManyi', { mood: 'doubt', pose: 'crossed' }),
  xuKe: live('xuKe', { mood: 'shy', pose: 'cheeks' }),
  qq: guest('球球', { ...QIU, mood: 'happy', pose: 'cheer' }),
  bigPhone: stack(
    // The one from the desk, from near: its receiver lies across.
    cel(
      'M-196,-380H196Q236,-380 240,-330L262,350Q264,396 216,396H-216Q-264,396 -262,350L-240,-330Q-236,-380 -196,-380z',
      '#E0353F',
    ),
    cel(roundRect(-204, -300, 408, 660, 20), '#FFF6E3', { line: 3 }),
    cel(
      'M-290,-330Q-300,-430 -210,-440H210Q300,-430 290,-330Q288,-312 262,-312H176Q156,-312 154,-336Q152,-364 120,-364H-120Q-152,-364 -154,-336Q-156,-312 -176,-312H-262Q-288,-312 -290,-330z',
      '#E0353F',
      {
        inside: line('M-200,-414H200', '#FF8A8A', 12),
      },
    ),
    cel(roundRect(-180, -276, 360, 92, 16), '#FFFFFF', { line: 3.5 }),
  ),
  deskPhone: prop('telephone', 130),
  ...parcels,
  bill1: bill('程有用', '0417', '1'),
  bill2: bill('租衣行', '0606', '2'),
  bill3: bill('宋芬', '0100', '3'),
  bill4: bill('段安', '0001', '4'),
  bill5: bill('本店老板', '8888', '5'),
  bill6: bill('球球', '1225', '6'),
  bill7: bill('何曼仪', '0303', '7'),
  bill8: bill('许可', '0912', '8'),
  banner: poster(
    '#B5713F',
    'boards',
    [cel(roundRect(-170, 0, 340, 26, 0), '#8A5A3C'), 151, 146],
    [musicBox, 151, 92, { scale: 1.3, turn: -10 }],
    [fan, 40, 100, { scale: 0.8 }],
    [shoeBox, 262, 114, { scale: 0.8 }],
  ),
});

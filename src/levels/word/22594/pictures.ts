/** A lamp on thirteen boards in a night market: each good word breaks one of them. */
import {
  at,
  banknote,
  cel,
  crowd,
  ellipse,
  fill,
  guest,
  head,
  INK,
  LOOKS,
  line,
  live,
  type Mood,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  priceTag,
  prop,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the seller at the stall, his portrait and the pupil of the last scene, which add just
 * pose, mood and what is held. A change here keeps the three alike.
 */
const SELLER: PersonOptions = {
  hair: 'receding',
  outfit: 'vest',
  colour: '#C98A4E',
  weight: 0.5,
  wears: ['moustache'],
};
/** What he has sold today, down to the ground. */
const receipts = cel('M-18,-6H18L22,34L14,74L22,116L16,160L-20,160L-14,116L-22,74L-14,34z', '#FFFDF5', {
  inside: line('M-10,14H10M-8,30H12M-12,52H6M-12,70H8M-10,94H12M-8,112H10M-12,134H8', '#B7A9BE', 4),
});
/**
 * The face sits in the lower right corner: at 40 with a size of 26 it ends at 53, inside the
 * note's half width of 56.
 */
const ledger = stack(
  note(['进价', '两块'], { width: 112, height: 108 }),
  prop('slightly-smiling-face', 26, { x: 40, y: 24, line: 2 }),
);
/** Between shade and post, for years. */
const web = line(
  'M0,-66L52,-66M0,-66L44,-40M0,-66L26,-18M0,-66L0,-6M18,-66Q20,-58 15,-57Q14,-50 9,-50Q6,-44 0,-46M36,-66Q38,-50 30,-48Q28,-36 17,-34Q12,-26 0,-28',
  '#FFFFFF',
  4,
);
/** The cents are gone, and so is the point. */
const rubbed = stack(
  note([''], { width: 132, height: 84 }),
  at(words('3', 44), -36, 0),
  fill(ellipse(-8, 14, 15, 11), '#C9BFD0'),
  at(words('00', 44), 28, 0),
);
/**
 * Unlit, the glow and the bright lower part of the shade fall away and the rest stays the same.
 * The shade is drawn last to cover the upper end of the post, which runs up to 0.
 */
const lamp = (colour: string, lit = true) =>
  stack(
    lit && fill(ellipse(0, 0, 96, 80), '#FFE9A0', { opacity: 0.4 }),
    cel(ellipse(0, 74, 38, 12), '#8A5A36'),
    rod('M0,70V0', '#D9A55A', 7, { line: 3.5 }),
    cel('M-34,-50H34L54,8H-54z', colour, { inside: lit ? fill('M-46,-8H46L54,8H-54z', '#FFF2B0') : undefined }),
  );
/**
 * Fourteen prices for thirteen boards: the first is the asking price, and each round won moves one
 * further. The third win hides price 2, 220, and shows price 3, 180. A board more or less needs a
 * price more or less.
 */
const PRICES = ['300', '260', '220', '180', '140', '110', '90', '70', '50', '30', '18', '9', '5', '3.3'];
/**
 * All shades here take this colour, so the lamp for sale differs from those on the shelf by being
 * unlit, not by its make.
 */
const OLD = '#C9B27A';
/** One slice of the trunk that she has come to fell. */
const plank = (i: number, width = 190, high = 20) => {
  // Groove places are fractions of the width, and the filter drops some by slice number, so
  // neighbours differ: slice 1 keeps -0.3, -0.14, 0.02 and 0.43. The root follows the rounded
  // lower edge: at 0.02 a groove reaches nearly the full 21, at 0.43 about 10.7. Places have to
  // stay within half the width, or the root is of a negative number. Slice 12, the lowest, gets
  // shorter grooves because nothing lies below it to be covered.
  const half = width / 2;
  // Bark: cracks that end and begin anew.
  const grooves = [-0.42, -0.3, -0.14, 0.02, 0.18, 0.31, 0.43]
    .filter((_, n) => (n * 2 + Math.floor((i + n) / 3)) % 3)
    .map((k) => path`M${k * width},${-high}V${(i === 12 ? 14 : 21) * Math.sqrt(1 - 4 * k * k)}`);
  // The pale cut face comes last so that it lies on the bark. The bark sags 21 below the slice's
  // own foot, and therefore a pile has to be drawn from the bottom up, as the banner does; the
  // other way round the faces below would show. Just the lowest slice gets an inked foot: its
  // curve has the control point at 32 and so dips to 16, right at the edge of the bark, which ends
  // at 17.
  return stack(
    // Down over the slice below, whose rings are not seen before she has come that far.
    fill(path`M${-half - 3},${-high}V0H${half + 3}V${-high}z` + ellipse(0, 0, half + 3, i === 12 ? 17 : 21), '#9A6438'),
    line(grooves.join(''), '#7A4B28', 6),
    line(path`M${-half},${-high}V7M${half},${-high}V7`, INK, 5),
    i === 12 && line(path`M${-half},0Q0,32 ${half},0`, INK, 5),
    cel(ellipse(0, -high, half, 13), '#F0CB94', {
      line: 4,
      inside: line(ellipse(0, -high, half * 0.66, 8) + ellipse(0, -high, half * 0.3, 3.5), '#C98A4E', 3.5),
    }),
  );
};
/**
 * The shift is part of the drawing, so the girl, the banner and the boss get the axe at the same
 * point of the hand; the boss has it flipped.
 */
const axe = prop('axe', 150, { x: -6, y: -40 });
/** Whoever comes to pay in full. */
const buyer = (i: number, mood: Mood, x: number, y: number, scale: number) =>
  at(
    person({
      ...crowd(8)[i],
      side: 'left',
      mood,
      armsDo: ['hold', 'give'],
      holds: [undefined, at(banknote('100'), 0, 0, { flip: true })],
    }),
    x,
    y,
    { scale },
  );
/** Awnings, strings of bulbs and a sky that is up late. */
const market = (width: number, top: number, foot: number) =>
  stack(
    fill(path`M0,0H${width}V${foot}H0z`, '#2D2B66'),
    [
      [40, '#7A3F6E'],
      [380, '#3F5F8E'],
      [720, '#7A3F6E'],
    ].map(([x = 0, colour = '']) =>
      stack(
        fill(path`M${x},${top + 150}h260v${foot - top - 150}h-260z`, '#3B387C'),
        cel(
          path`M${Number(x) - 16},${top + 150}L${Number(x) + 24},${top + 70}H${Number(x) + 236}L${Number(x) + 276},${top + 150}z`,
          String(colour),
          {
            ink: '#231F4E',
          },
        ),
      ),
    ),
    line(path`M0,${top + 10}Q${width / 4},${top + 100} ${width / 2},${top + 20}T${width},${top + 10}`, '#171436', 5),
    [0.06, 0.16, 0.27, 0.38, 0.62, 0.73, 0.84, 0.94].map((k, i) =>
      stack(
        fill(ellipse(width * k, top + 50 + (i % 2) * 14, 30), '#FFE08A', { opacity: 0.25 }),
        cel(ellipse(width * k, top + 50 + (i % 2) * 14, 11), '#FFE9A0', { line: 3.5 }),
      ),
    ),
  );

/**
 * The planks count from 1 but are cut from 0, so `plank13` is slice 12, the one with the inked
 * foot; the price tags count from 0. Both players have thirteen looks. The girl's first twelve
 * come from a list of moods, with arms by index: look 3 holds with both, look 4 waves with a hand
 * on the hip. The thirteenth trades the axe for a bowl. In both scenes the ground starts 10 above
 * the lower end of the market, 590 against 600 and 1120 against 1130, so no gap can open between
 * them.
 */
export default pictures('f22594', {
  bg: ownScene(
    market(1000, 110, 600),
    fill('M0,590H1000V780H0z', '#54508F'),
    line('M0,590H1000M0,660H1000', '#433F7A', 6),
    // All of one family.
    [110, 250, 390, 610, 750, 890].map((x) => at(lamp(OLD), x, 478, { scale: 0.74 })),
    cel(roundRect(-20, 534, 1040, 22, 4), '#8A5A36'),
    [90, 500, 910].map((x) => fill(path`M${x - 10},556h20v60h-20z`, '#6E4528')),
    // What has come off already.
    [
      [420, 752, 12],
      [448, 744, -24],
      [566, 750, 30],
      [340, 738, -8],
    ].map(([x = 0, y = 0, turn = 0]) => at(cel('M-16,-5L12,-9L18,3L-10,8z', '#F0CB94', { line: 4 }), x, y, { turn })),
  ),
  boy: rival(
    '摊主',
    { ...SELLER, look: 1 },
    {
      whole: [
        'shrug smug',
        { pose: 'give', mood: 'calm', holds: [undefined, prop('light-bulb', 60)] },
        'wave smug',
        'point happy',
        'crossed doubt',
        { pose: 'give', mood: 'sad', holds: [undefined, at(ledger, 0, 62)] },
        'give happy',
        { pose: 'give', mood: 'shy', holds: [undefined, at(receipts, 0, 10)] },
        'crossed angry',
        { pose: 'up', mood: 'shock', holds: [undefined, prop('thong-sandal', 76)] },
        { pose: 'give', mood: 'calm', holds: [undefined, prop('shopping-bags', 70)] },
        { pose: 'give', mood: 'smug', holds: [undefined, at(rubbed, 0, 50)] },
        'cheeks love',
      ],
    },
  ),
  girl: rival(
    'landlady',
    { look: -1 },
    {
      // 砍价: with her it is the boards that are cut.
      whole: [
        ...(
          ['smug', 'doubt', 'doubt', 'smug', 'calm', 'wink', 'happy', 'doubt', 'calm', 'smug', 'wink', 'doubt'] as const
        ).map((mood, i) => ({
          mood,
          armsDo: [i % 2 ? 'hold' : 'wave', i % 3 ? 'hips' : 'hold'] as const,
          holds: [axe, undefined],
        })),
        { pose: 'give', mood: 'happy', holds: [prop('steaming-bowl', 84), undefined] },
      ] as never,
    },
    {
      keys: ['chest', at(stack(prop('key', 46, { turn: 30 }), prop('old-key', 46, { x: 14, y: 6 })), -50, 92)],
      bag: ['rightHand', prop('handbag', 84, { y: 34 })],
    },
  ),
  stall: cel('M-140,0H140L150,84H-150z', '#7A5AA8', {
    inside: stack(line('M-150,12H150', '#A88AD0', 6), at(words('朋友半价', 38, { colour: '#FFE9A0' }), 0, 54)),
  }),
  ...Object.fromEntries(Array.from({ length: 13 }, (_, i) => [`plank${i + 1}`, plank(i, 190, 15)])),
  lamp: at(stack(lamp(OLD, false), at(web, 0, 74, { flip: true })), 0, -72, { scale: 0.86 }),
  magnet: prop('magnet', 60),
  abacus: prop('abacus', 110),
  head1: head(SELLER),
  head2: head(LOOKS.landlady),
  ...Object.fromEntries(PRICES.map((price, i) => [`p${i}`, priceTag(price, { width: 128, turn: -6 + (i % 3) * 5 })])),
  banner: poster(
    '#3A3566',
    'night',
    [stack([0, 1, 2, 3, 4].map((i) => at(plank(i, 150), 0, -i * 20))), 104, 216],
    [lamp(OLD, false), 104, 66, { scale: 0.66 }],
    [priceTag('300', { width: 96 }), 104, 126],
    [
      person({
        ...LOOKS.landlady,
        mood: 'smug',
        look: -1,
        shadow: false,
        armsDo: ['wave', 'hips'],
        holds: [axe, undefined],
      }),
      236,
      300,
      { scale: 0.64 },
    ],
  ),

  /** The stall has changed hands. */
  taken: ownScreen(
    market(1000, 430, 1130),
    fill('M0,1120H1000V1750H0z', '#54508F'),
    line('M0,1120H1000M0,1210H1000M0,1310H1000', '#433F7A', 6),
    [760, 1010].map((y) =>
      stack(
        [170, 300, 430, 560, 690, 820].map((x) => at(lamp(OLD), x, y - 78, { scale: 0.86 })),
        cel(roundRect(-20, y - 8, 1040, 22, 4), '#8A5A36'),
      ),
    ),
    buyer(1, 'happy', 806, 1300, 1.16),
  ),
  pupil: guest('摊主', {
    ...SELLER,
    side: 'right',
    mood: 'happy',
    armsDo: ['hold', 'give'],
    holds: [undefined, prop('steaming-bowl', 84)],
  }),
  boss: live('landlady', { mood: 'smug', armsDo: ['hips', 'wave'], holds: [undefined, at(axe, 0, 0, { flip: true })] }),
  /** It said that friends pay half. */
  desk: stack(
    cel('M-210,0H210L222,214H-222z', '#7A5AA8', {
      inside: stack(line('M-230,22H230', '#A88AD0', 9), at(words('概不还价', 84, { colour: '#FFE9A0' }), 0, 112)),
    }),
    at(lamp(OLD, false), 118, -82),
    at(priceTag('300', { width: 136, turn: -4 }), 124, 4),
    [0, 1, 2, 3, 4].map((i) =>
      at(banknote('100', { width: 110 }), -40 + (i % 2) * 10, -14 - i * 9, { turn: (i % 3) * 5 - 5 }),
    ),
  ),
});

/** Fifteen couples of a grocery, each half with the one feature that tells it from all others. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  living,
  type Mood,
  polygon,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One size for all the ready-made halves, so that they match the hand-drawn ones, which span
 * roughly 60 to 80.
 */
const P = (name: string) => prop(name, 66);

/**
 * Both gloves of the last couple come from this one shape, so colour is all that tells them apart,
 * just as their riddle says.
 */
export const glove = (colour: string) =>
  stack(
    cel(
      'M-22,20L-26,-8Q-40,-14 -32,-26Q-24,-32 -16,-20L-15,-36Q-10,-44 -5,-36L-4,-40Q2,-48 7,-40L8,-36Q15,-42 18,-34L22,20z',
      colour,
      {
        inside: line('M-4,-36V-16M8,-34V-16', INK, 3),
      },
    ),
    cel(roundRect(-26, 16, 52, 20, 8), '#FFF6E3'),
  );

/** A pot and the lid that keeps it calm. */
const pot = stack(
  line('M-30,2H-40V12M30,2H40V12', INK, 8),
  cel('M-31,-10H31V18Q28,32 14,32H-14Q-28,32 -31,18z', '#E8605A', { inside: line('M-31,0H31', '#FFFFFF', 4) }),
  cel(ellipse(0, -10, 32, 9), '#FFE0A8'),
  line('M-12,-24q-6,-6 0,-12t0,-12M10,-24q-6,-6 0,-12t0,-12', '#B9AFC6', 4),
);
/**
 * It repeats the red of the pot and its white shine, which is how the two are seen to belong
 * together.
 */
const lid = stack(
  cel(ellipse(0, -22, 9, 8), INK),
  cel('M-36,14Q-34,-16 0,-16Q34,-16 36,14z', '#E8605A', { inside: line('M-20,4Q-16,-6 -4,-8', '#FFFFFF', 5) }),
  cel(roundRect(-40, 12, 80, 11, 5), '#FFF6E3'),
);
/**
 * The cap lies beside the tube and a blob of paste comes out of the neck, so it does not pass for
 * some other tube.
 */
const toothpaste = stack(
  cel('M-34,-18L14,-13V15L-34,20z', '#5FC8D8', { inside: fill('M-34,-4L14,-3V7L-34,10z', '#FFFFFF') }),
  cel(roundRect(-40, -22, 9, 46, 3), '#3F8FB0'),
  cel('M14,-8h10v18H14z', '#FFFFFF'),
  cel('M24,-4Q34,-16 40,-4Q48,6 36,8Q30,10 24,6z', '#9FF0D8', { line: 3 }),
  cel(roundRect(20, 20, 18, 14, 4), '#E8605A', { line: 3 }),
);
/**
 * The dark middle with its two arcs of thread makes the hexagon a nut and not a plain tile.
 */
const nut = cel(polygon([-30, 0], [-15, -27], [15, -27], [30, 0], [15, 27], [-15, 27]), '#B9AFC6', {
  inside: stack(fill(ellipse(0, 0, 14), INK), line('M-9,-5q9,-8 18,0M-9,3q9,-8 18,0', '#8F86A8', 3)),
});
/**
 * Slanting lines across the shaft are the thread; the slotted head is drawn last and covers the
 * top of the shaft.
 */
const screw = stack(
  cel('M-9,-18H9V26L0,38L-9,26z', '#B9AFC6', {
    inside: line('M-10,-6L10,-12M-10,4L10,-2M-10,14L10,8M-10,24L10,18', INK, 3),
  }),
  cel('M-26,-18Q-24,-38 0,-38Q24,-38 26,-18z', '#D5CEE2', { inside: line('M-8,-36V-24M-14,-30H14', INK, 4) }),
);
/**
 * The string ends at -12,-36 and -12,36, the same points as the wood; move both or they come
 * apart.
 */
const bow = stack(rod('M-12,-36Q44,0 -12,36', '#D98A3A', 7, { line: 3.5 }), line('M-12,-36V36', INK, 3));
/**
 * Drawn upright and turned as a whole, which keeps the numbers of shaft, tip and feathers
 * symmetrical.
 */
const arrow = at(
  stack(
    rod('M0,32V-24', '#D98A3A', 4, { line: 3 }),
    cel('M0,-44L15,-18H-15z', '#D5CEE2'),
    cel('M0,14L14,24V42L0,32L-14,42V24z', '#E8605A'),
  ),
  0,
  0,
  { turn: 34 },
);
/**
 * The sign is in white, like the chalk that is its other half.
 */
const board = stack(
  cel(roundRect(-40, -30, 80, 56, 6), '#D98A3A'),
  cel(roundRect(-33, -23, 66, 42, 3), '#3F8A6A', { line: 3 }),
  at(words('喜', 34, { colour: '#FFFFFF' }), 0, -2),
  cel(roundRect(-24, 24, 48, 8, 3), '#FFE0A8', { line: 3 }),
);
/**
 * The dust and the scribble come first, so the stick lies on top of them; only the stick is
 * turned.
 */
const chalk = stack(
  fill(ellipse(-14, 27, 26, 6) + ellipse(20, 28, 12, 4), '#D5CEE2'),
  line('M-34,24q10,-8 18,0t18,0', '#FFFFFF', 5),
  at(cel(roundRect(-9, -46, 18, 58, 5), '#FFFFFF', { inside: fill('M-9,-46h18v26h-18z', '#FF9AB0') }), 4, 12, {
    turn: 32,
  }),
);
/**
 * The handle is drawn before the head, which hides its upper end. The red grip starts at 22, so a
 * dark neck stays visible between it and the head.
 */
const racket = at(
  stack(
    line('M0,10V38', INK, 15),
    line('M0,22V38', '#E8605A', 7),
    cel(ellipse(0, -16, 24, 28), '#FFF6E3', {
      inside: line('M-12,-44V12M0,-44V12M12,-44V12M-26,-28H26M-26,-16H26M-26,-4H26', '#B9AFC6', 3),
    }),
    line(ellipse(0, -16, 21, 25), '#5B9BD0', 4),
  ),
  0,
  2,
  { turn: 24 },
);
/**
 * Turned by the same 24 degrees as the racket, so the two look like one set.
 */
const shuttle = at(
  stack(
    cel('M-26,-32L-10,-26L0,-34L10,-26L26,-32L12,14H-12z', '#FFFFFF', {
      inside: line('M-10,-26L-5,12M10,-26L5,12M-20,-10H20', '#B9AFC6', 4),
    }),
    cel('M-14,12H14Q14,34 0,34Q-14,34 -14,12z', '#E8605A'),
  ),
  0,
  0,
  { turn: 24 },
);
/**
 * The edge is made of small bites towards the inside: six of 9 make the width of 54, seven of 9.7
 * the height of about 68. Opposite sides need the same count and step, or the outline does not
 * come back to its start.
 */
const stamp = stack(
  cel(
    `M-27,-34${'q4.5,7 9,0'.repeat(6)}${'q-7,4.9 0,9.7'.repeat(7)}${'q-4.5,-7 -9,0'.repeat(6)}${'q7,-4.9 0,-9.7'.repeat(7)}z`,
    '#FFFFFF',
  ),
  fill(roundRect(-18, -25, 36, 50, 3), '#FF9AB0'),
  prop('red-heart', 28, { line: 3 }),
);
/** The barb and the eye make it a hook. */
const hook = stack(
  line('M8,-30V12Q8,30 -8,30Q-24,30 -24,10', INK, 13),
  cel('M-24,-8L-10,14L-34,16z', '#D5CEE2'),
  line('M8,-30V12Q8,30 -8,30Q-24,30 -24,12', '#D5CEE2', 6),
  line(ellipse(8, -36, 7), INK, 5),
  line('M8,-44q10,-6 24,-2', '#5B9BD0', 4),
);
/**
 * The pan covers the lower end of the handle. The 9 wide yellow over 17 of ink leaves a rim of 4
 * on either side.
 */
const dustpan = stack(
  line('M0,-16V-40', INK, 17),
  line('M0,-18V-40', '#FFCB3D', 9),
  cel('M-24,-18H24L36,28H-36z', '#5FB86A', { inside: fill('M-18,-6H18L25,28H-25z', '#3F8A4A') }),
  fill(ellipse(-8, 20, 8, 5) + ellipse(8, 22, 6, 4), '#D5CEE2'),
);
/**
 * The flame comes last and hides the burning end of the stick, where the ink reaches a little
 * higher than the wood.
 */
const match = stack(
  line('M0,36V-14', INK, 13),
  line('M0,36V-10', '#FFD9A0', 7),
  cel('M0,-46Q20,-24 12,-10Q0,2 -12,-10Q-20,-24 0,-46z', '#FF9B2E', { inside: fill(ellipse(0, -12, 6, 9), '#FFE36A') }),
);
/**
 * It needs exactly four holes, because its riddle speaks of four eyes. They are joined into one
 * path and filled in one go.
 */
const button = cel(ellipse(0, 0, 30), '#E8605A', {
  inside: stack(
    line(ellipse(0, 0, 21), '#B93A3A', 4),
    fill(ellipse(-7, -7, 4.5) + ellipse(7, -7, 4.5) + ellipse(-7, 7, 4.5) + ellipse(7, 7, 4.5), INK),
  ),
});
/** A slit with its stitches, in a strip of shirt. */
const hole = stack(
  cel('M-34,-34H34V28L23,36L11,28L0,36L-11,28L-23,36L-34,28z', '#8FC0F0', {
    inside: line('M-26,-34V34M26,-34V34', '#FFFFFF', 3, { dash: '6 6' }),
  }),
  line('M-14,-2H14', '#FFFFFF', 20),
  line('M-18,-12v20M-9,-12v20M0,-12v20M9,-12v20M18,-12v20', '#E8605A', 3),
  line('M-13,-2H13', INK, 7),
);

/** Who belongs together, in the order of the names. */
export const COUPLES: readonly (readonly [Drawing, Drawing])[] = [
  [P('locked'), P('old-key')],
  [P('sewing-needle'), P('thread')],
  [pot, lid],
  [P('toothbrush'), toothpaste],
  [screw, nut],
  [bow, arrow],
  [board, chalk],
  [racket, shuttle],
  [P('envelope'), stamp],
  [P('teapot'), P('teacup-without-handle')],
  [P('fishing-pole'), hook],
  [P('broom'), dustpan],
  [P('candle'), match],
  [button, hole],
  [glove('#E0342A'), glove('#3F7FD0')],
];

/** On a shelf, close to each other; the origin is at their feet. */
export const seated = ([left, right]: readonly [Drawing, Drawing]) =>
  stack(
    at(left, -22, -(left.y + left.height), { turn: 0 }),
    at(right, 24, -(right.y + right.height)),
    prop('red-heart', 26, { y: -84, line: 3 }),
  );

/**
 * The ribbon tails come first, so the petals cover where they begin, and the light centre covers
 * where the petals meet. The groom wears it at nine tenths of this size, low on his right-hand
 * side of the picture.
 */
const redFlower = stack(
  cel('M-8,8L-18,50L-4,42L6,50L4,8z', '#E0342A', { line: 3 }),
  cel(ellipse(-12, 0, 13) + ellipse(12, 0, 13) + ellipse(0, -12, 13) + ellipse(0, 12, 13), '#E0342A', { line: 3 }),
  fill(ellipse(0, 0, 9), '#FF7A6A'),
);

/** The groom: a lock with a red flower; moved enough, it springs open. Origin at its foot. */
export const groom = (mood: Mood, open = false) =>
  stack(
    at(
      rod('M-30,0V-36Q-30,-66 0,-66Q30,-66 30,-36V0', '#B9C4D6', 13, { line: 5 }),
      open ? -14 : 0,
      open ? -132 : -104,
      { turn: open ? -24 : 0 },
    ),
    living(cel(roundRect(-62, -118, 124, 118, 24), '#F7B928'), { mood, limbs: false, size: 0.74, at: 0.42 }),
    at(redFlower, 44, -26, { scale: 0.9 }),
  );

/** The bride: a key under a veil. Origin at her foot. */
export const bride = (mood: Mood) =>
  stack(
    cel('M-46,-176Q0,-226 46,-176Q76,-110 70,-26Q0,-6 -70,-26Q-76,-110 -46,-176z', '#FFFFFF', { shade: '#E6E3F5' }),
    cel('M-11,-100H11V-30H38V-12H26V0H11V-8H-11z', '#BAC6DC'),
    living(cel(ellipse(0, -134, 50), '#D3DCEE'), { mood, limbs: false, size: 0.84, at: 0.5 }),
    at(
      stack(
        [-34, -17, 0, 17, 34].map((x, i) =>
          cel(ellipse(x, Math.abs(x) * 0.35, 11), i % 2 ? '#FFFFFF' : '#FF9AB0', { line: 3 }),
        ),
      ),
      0,
      -186,
    ),
  );

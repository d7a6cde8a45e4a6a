/** Four turning storeys at the top of the television tower, in the evening sun. */
import {
  at,
  bottle,
  C,
  card,
  cel,
  centred,
  drop,
  dyed,
  effect,
  electricFan,
  ellipse,
  fill,
  framed,
  groundShadow,
  head,
  INK,
  line,
  live,
  path,
  pictures,
  pillow,
  place,
  prop,
  puddle,
  put,
  rod,
  roundRect,
  scene,
  shine,
  stack,
  suona,
} from '../../../../kit/index.ts';

/** It steps back behind whoever sits on it. */
const seat = stack(
  fill(roundRect(-44, -54, 88, 96, 26), '#8F86CC'),
  fill(roundRect(-34, -44, 68, 76, 18), '#A79FDC'),
  cel(roundRect(-50, 32, 100, 20, 10), '#6F66AE', { line: 4 }),
);
/** A restaurant like a cake: on each tier a ring of chairs, and round its side a lamp for every couple. */
const TIERS = [
  [555, 354, '#FF9DB4', 6],
  [717, 360, '#FFD98A', 5],
  [879, 366, '#9BDCC0', 6],
  [1041, 372, '#C3A8F0', 5],
] as const;
/**
 * Draws a tier centred on x 500, r wide to either side. The top is painted last and covers the
 * straight upper edge of the icing. bulbAt and halls count from the same y and r, so a shift in
 * here would part the tier from its bulbs.
 */
const tier = (y: number, r: number, colour: string) => {
  // Twelve drips cover half the width, and the icing repeats them for the other half: with r 360
  // each is 30 wide, and 24 make 720. Indices 0, 3, 6 and 9 hang deeper; as 12 is a multiple of 3,
  // the pattern runs on unbroken into the second half.
  const drips = Array.from({ length: 12 }, (_, i) => path`q${r / 24},${i % 3 ? 34 : 58} ${r / 12},0`).join('');
  return stack(
    cel(path`M${500 - r},${y + 52}V${y + 112}A${r},34 0 0 0 ${500 + r},${y + 112}V${y + 52}z`, colour),
    cel(path`M${500 - r},${y + 50}v20${drips}${drips}v-20z`, '#FFF6E3'),
    cel(ellipse(500, y + 52, r, 32), '#FFF6E3', { inside: line(ellipse(500, y + 50, r - 46, 22), '#F0D9B8', 5) }),
  );
};
/**
 * Bulbs in canvas coordinates, 6 + 5 + 6 + 5 = 22, one for each couple among the 44 THINGS. The
 * scene repeats this sum for its lamps, so both have to change together.
 */
const bulbAt = TIERS.flatMap(([y, r, , count]) =>
  Array.from({ length: count }, (_, i) => {
    // Share of the radius, taken from the middle of equal slots: six bulbs run from -0.75 to 0.75,
    // five from -0.72 to 0.72. The factor 1.8 keeps it under 0.9 either way, so the root below
    // stays real.
    const x = ((i + 0.5) / count - 0.5) * 1.8;
    // The row sags like the front of a round tier: by 12 in the middle, by about 7.9 where x is
    // 0.75.
    return [500 + x * r, y + 76 + Math.sqrt(1 - x * x) * 12] as const;
  }),
);
/** Between the tiers it is dim, and there the others go round. */
const halls = stack(
  TIERS.map(([y, r]) => cel(path`M${500 - r + 26},${y - 120}H${500 + r - 26}V${y + 60}H${500 - r + 26}z`, '#6A4A78')),
);
/**
 * The hem runs in waves of 62 from 872 back to 128, so it juts out by 22 on both sides. Each t
 * mirrors the curve before it, and the waves bow down and up in turn. The stripes go on to 500,
 * below the deepest wave.
 */
const canopy = cel(
  'M150,300H850L872,452q-31,28 -62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0t-62,0z',
  '#F0605F',
  { inside: line([212, 336, 460, 584, 708, 832].map((x) => path`M${x + 14},300V500`).join(''), '#FFF6E3', 40) },
);
/**
 * The bulbs come last, on the sides of the tiers, and are unlit. The scene lays a lamp on each,
 * and once that is inactive the dark bulb is what remains.
 */
const cake = stack(
  canopy,
  TIERS.map(([y, r, colour]) => tier(y, r, colour)),
  bulbAt.map(([x, y]) => cel(ellipse(x, y, 13), '#8A7A94', { line: 4 })),
);
/**
 * The core has the bulb's radius of 13 and covers it; the halo of 30 spills onto the tier.
 */
const lamp = stack(
  fill(ellipse(0, 0, 30), '#FFF3A8', { opacity: 0.6 }),
  cel(ellipse(0, 0, 13), '#FFE46B', { line: 4 }),
);
const truce = stack(
  rod('M0,30V-86', '#C98A4E', 6, { line: 3.5 }),
  cel('M-2,-86q-26,-14 -50,2t-44,-2v50q22,14 46,0t48,4z', '#FFFFFF'),
);
/**
 * The head is painted after the shank and overlaps its top by 4, so that no gap shows.
 */
const nail = stack(cel('M-9,-34h18v62l-9,16l-9,-16z', '#B9C3D6'), cel(roundRect(-24, -46, 48, 16, 7), '#D5DCEA'));
const rubber = cel(roundRect(-38, -22, 76, 44, 10), C.pink, { inside: fill('M6,-30h50v60h-50z', '#5FA8E0') });
const swatter = stack(
  rod('M0,10V50', '#5CC94C', 8, { line: 3.5 }),
  cel(roundRect(-28, -48, 56, 60, 16), '#9BE08A', {
    inside: line('M-14,-48v60M0,-48v60M14,-48v60M-30,-32h60M-30,-16h60M-30,0h60', '#3F9A48', 3),
  }),
);
/**
 * The three bars are folded into one drawing, because inside is given a single one.
 */
const heater = stack(
  cel(roundRect(-36, -44, 72, 84, 16), '#7A5A8C', {
    inside: [-22, -4, 14].map((y) => line(path`M-24,${y}h48`, '#FF9B2E', 8)).reduce((a, b) => stack(a, b)),
  }),
  line('M-24,46v6M24,46v6', INK, 9),
);
const hankie = cel('M-40,-30Q0,-42 40,-30L34,34Q0,24 -34,34z', '#FFFFFF', {
  inside: stack(line('M-30,-20H30', C.blue, 5), at(drop(34), 12, 8)),
});
const plugs = stack(
  at(cel('M-12,-20q12,-14 24,0l-4,36h-16z', '#FFB347'), -18, 0),
  at(cel('M-12,-20q12,-14 24,0l-4,36h-16z', '#FFB347'), 20, 8),
);
/**
 * The order matters: index i becomes picture i + 2, and each two from an even index on are
 * enemies. Hammer and nail are 2 and 3, couple 1; cat and dog are 42 and 43, couple 21.
 * FriendsLevel halves these numbers to find the couple, and FACED holds indices, so an insertion
 * would shift whatever follows it.
 */
const THINGS = [
  ...[prop('hammer', 84), nail, prop('alarm-clock', 80), pillow(88), prop('umbrella', 84), prop('cloud-with-rain', 84)],
  ...[prop('toothbrush', 84), prop('candy', 80), rubber, prop('pencil', 80), prop('mosquito', 78), swatter],
  ...[
    prop('scissors', 80),
    prop('yarn', 78),
    prop('balloon', 84),
    prop('cactus', 82),
    prop('soft-ice-cream', 84),
    heater,
  ],
  ...[prop('soccer-ball', 76), prop('window', 78), prop('carrot', 84), prop('rabbit-face', 82)],
  ...[
    prop('broom', 86),
    prop('fallen-leaf', 80),
    prop('onion', 78),
    hankie,
    prop('garlic', 76),
    prop('lotion-bottle', 82),
  ],
  ...[prop('notebook-with-decorative-cover', 78), prop('video-game', 84), prop('candle', 82), electricFan(86)],
  ...[dyed(prop('running-shoe', 84), '#FFFFFF'), puddle(86), prop('balance-scale', 80), prop('shortcake', 78)],
  ...[prop('t-shirt', 80), bottle('酱油', { height: 86, colour: '#5A3A2E' }), suona(86), plugs],
  ...[prop('cat', 86), prop('dog', 86), prop('ice', 76), prop('teacup-without-handle', 78)],
];

/** Enemies glare at each other; who has a face of its own needs no second one. */
const glare = stack(
  [-1, 1].map((side) =>
    stack(
      cel(ellipse(side * 13, 8, 11, 12), '#FFFFFF', { line: 3.5 }),
      fill(ellipse(side * 11, 10, 5), INK),
      line(path`M${side * 3},0L${side * 27},-11`, INK, 7),
    ),
  ),
);
/** Rabbit, cat and dog. */
const FACED = new Set([21, 40, 41]);

/** A head asleep, seen from the front; ears stand up or hang. */
const asleep = (colour: string, hangs: boolean) =>
  stack(
    [-1, 1].map((side) =>
      hangs
        ? cel(path`M${side * 30},-38Q${side * 74},-44 ${side * 70},12Q${side * 56},26 ${side * 44},-4z`, '#8A5A3C')
        : cel(path`M${side * 14},-40L${side * 50},-76L${side * 56},-22z`, colour),
    ),
    cel(ellipse(0, 0, 58, 46), colour, { inside: fill(ellipse(0, 22, 30, 20), '#FFF6E3') }),
    line('M-34,-4q10,10 20,0M14,-4q10,10 20,0', INK, 6),
    fill(ellipse(0, 12, 8, 5), INK),
    line('M0,16q-8,10 -16,4M0,16q8,10 16,4', INK, 4),
    // Stripes and whiskers: else it is a fox.
    hangs
      ? []
      : [
          line('M-14,-38l3,18M0,-42v22M14,-38l-3,18M-54,-6l16,2M54,-6l-16,2', '#C46A1E', 6),
          line('M-34,14l-34,-6M-34,22l-34,6M34,14l34,-6M34,22l34,6', INK, 3),
        ],
  );
/** Half of a bill, torn down its middle, and half of the coin on it. */
const half = at(
  cel('M0,-54L-56,-54V54H0L-8,32L4,10L-8,-12L4,-34z', '#FFFFFF', {
    inside: stack(line('M-46,-38H-14M-46,38H-14', '#B9AFC6', 6), cel(ellipse(0, 0, 28), '#FFC93C', { line: 5 })),
  }),
  36,
  -48,
  { scale: 1.2 },
);
/** Cat and dog, who needed no word: on the lowest tier one chair, one blanket, one knot in two tails. */
const oneChair = stack(
  at(groundShadow(780), 0, 40),
  at(tier(0, 390, '#9BDCC0'), -500, -130),
  at(
    stack(
      line('M-150,-110V-66M150,-110V-66', INK, 24),
      cel(roundRect(-176, -440, 352, 340, 96), '#8F86CC', {
        inside: fill(roundRect(-144, -404, 288, 300, 70), '#C9C4EE'),
      }),
      cel(roundRect(-192, -164, 384, 74, 34), '#5F569C'),
      at(asleep('#FFB04A', false), -72, -290, { scale: 1.6, turn: 14 }),
      at(asleep('#E8C39A', true), 78, -280, { scale: 1.6, turn: -12 }),
      rod('M-70,-150Q-80,-60 0,-50T50,-4', '#FFB04A', 18),
      rod('M70,-150Q80,-60 0,-50T-50,-4', '#E8C39A', 18),
      cel(
        'M-170,-226Q-80,-252 0,-226T170,-228Q186,-170 174,-116Q80,-94 0,-116T-174,-112Q-186,-170 -170,-226z',
        '#FF86AE',
        {
          inside: line('M-176,-174Q-80,-200 0,-174T176,-176', '#FFFFFF', 10, { opacity: 0.7 }),
        },
      ),
    ),
    0,
    -14,
    { scale: 0.9 },
  ),
);

/**
 * Both times of day have the shaft and the halls at the same spots, so only the light changes
 * while FriendsLevel raises the opacity of night. The cake is not in it, because it is tinted on
 * its own.
 */
const tower = (time: 'evening' | 'night') =>
  scene(
    place('clouds', { size: 'full', time, things: 'none' }),
    put(
      cel('M400,1110h200l60,700h-320z', '#E9C9A8', {
        inside: line('M380,1300l240,200M620,1300l-240,200', '#D9A98C', 12),
      }),
      0,
      0,
    ),
    put(halls, 0, 0),
  );

/**
 * The scene asks for the pictures by these keys. The cake is shifted so that the canvas point 500,
 * 875 becomes its origin: the first tier at 555 lies 320 above it, the number from which the scene
 * starts its lamps. The things get the keys 2 to 45, with the glare on top unless FACED has their
 * index; the rabbit, index 21, is picture 23 and goes without.
 */
export default pictures('f22758', {
  bg: tower('evening'),
  /** It comes with the lamps that go out. */
  night: tower('night'),
  cake: at(cake, -500, -875),
  chair: seat,
  lamp,
  landlady: live('landlady', { mood: 'smug', look: 1, pose: 'hold', holds: [undefined, prop('receipt', 66)] }),
  zhongLi: live('zhongLi', {
    mood: 'shock',
    look: -1,
    armsDo: [{ to: [-92, 236] }, 'hips'],
    holds: [truce, undefined],
  }),
  sk: effect('hearts'),
  peace: scene(
    place('clouds', { size: 'full', time: 'night', things: 'none' }),
    put(
      cel('M-560,0H560V600H-560z', '#B98A9A', { inside: line('M-500,60H500M-500,150H500M-500,260H500', '#A5768A', 6) }),
      500,
      1180,
    ),
  ),
  sleepers: stack(at(shine(520, '#FFE9A8'), 0, -330), at(oneChair, 0, 20, { scale: 1.16 })),
  payer: live('landlady', {
    mood: 'happy',
    side: 'right',
    armsDo: [undefined, { to: [100, 190] }],
    holds: [undefined, half],
  }),
  host: live('zhongLi', {
    mood: 'happy',
    side: 'left',
    armsDo: [undefined, { to: [-100, 190] }],
    holds: [undefined, half],
  }),
  banner: card.plain(
    card.ground('rays', '#FFB27A'),
    [head({ animal: 'cat', mood: 'angry', look: 1 }), 82, 106, { scale: 0.82 }],
    [head({ animal: 'dog', mood: 'angry', look: -1 }), 222, 106, { scale: 0.82 }],
    [cel(roundRect(-170, 0, 340, 60, 8), '#FFF6E3'), 151, 168],
    [prop('shortcake', 74), 151, 140],
  ),
  ...Object.fromEntries(
    THINGS.map((thing, i) => [
      i + 2,
      framed(FACED.has(i) ? centred(thing) : stack(centred(thing), at(glare, 0, 2, { scale: 0.76 })), -48, -48, 96, 96),
    ]),
  ),
});

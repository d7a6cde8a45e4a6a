/** A scarecrow on whose arms the sparrows hold their meetings, and what makes a head of department of it. */
import {
  at,
  C,
  card,
  cel,
  centred,
  type Drawing,
  ellipse,
  fence,
  fill,
  INK,
  line,
  live,
  NOTHING,
  nest,
  path,
  pictures,
  place,
  prop,
  puddle,
  put,
  rigOf,
  rod,
  roundRect,
  scarecrowBody,
  scarecrowHead,
  scarecrowJacket,
  scene,
  shade,
  sparrow,
  stack,
  WOOD,
  whistle,
  words,
} from '../../../../kit/index.ts';
import { WORN } from './worn.ts';

/**
 * Whatever is listed in `without` is left out of the stock field; the scarecrow is drawn here
 * instead. The ground and the closing picture both start from this one field, so the background
 * stays the same when the last scene appears.
 */
const field = place('field.rice', {
  size: 'full',
  time: 'evening',
  without: ['scarecrow', 'cart', 'crop1', 'crop2', 'crop3', 'crop4', 'crop5', 'crop6', 'boots'],
});
/** Its foot stands in the middle of the picture, 215 below it. */
const FOOT = [500, 1090] as const;
/**
 * The puddle lies 62 to the left of the foot and 4 below it, at (438, 1094). The closing picture
 * repeats these numbers and has to be changed along with them.
 */
const ground = scene(field, put(puddle(170), FOOT[0] - 62, FOOT[1] + 4));
/**
 * The posts come first, so the board covers their upper ends. The origin is the middle of the
 * board's upper edge, and the posts reach down to 390.
 */
const sign = (text: string, colour: string): Drawing =>
  stack(
    [-46, 46].map((x) => cel(roundRect(x - 9, -10, 18, 400, 4), WOOD.rail, { line: 4 })),
    cel(roundRect(-94, 0, 188, 104, 10), '#FFFFFF', { line: 5 }),
    at(words(text, 39, { colour }), 0, 52),
  );
/**
 * Open and closed share the same body and differ only in what rises behind it, lid or handle. The
 * handle is one path drawn twice, 15 wide in ink and 6 wide in gold, which leaves an outline of
 * 4.5 on either side.
 */
const chest = (open: boolean): Drawing =>
  centred(
    stack(
      fill(ellipse(0, 66, 112, 14), INK, { opacity: 0.3 }),
      open
        ? cel('M-84,-30L-70,-96H70L84,-30z', '#7A2F3C')
        : stack(line('M-26,-40V-62H26V-40', INK, 15), line('M-26,-40V-62H26V-40', '#F2C14E', 6)),
      cel(roundRect(-88, -40, 176, 104, 12), C.red, {
        inside: line('M-56,-50V70M56,-50V70', '#F2C14E', 12),
      }),
      cel(roundRect(-20, -46, 40, 26, 5), '#F2C14E', { line: 4 }),
    ),
  );
const queuing = at(sparrow({ from: 'behind' }), 0, 0, { scale: 1.12 });
/** Each has made an effort of its own. */
const applicants: readonly Drawing[] = [
  stack(sparrow({ wing: true }), cel('M14,-40L24,-38L20,-12L12,-8L8,-16z', C.red, { line: 3 })),
  stack(sparrow({ straw: true }), cel('M-14,-70H42L36,-76H30V-92H-2V-76H-8z', '#4A3F5C', { line: 3.5 })),
  stack(
    sparrow(),
    at(stack(cel('M-25,-28H25V28H-25z', '#FFFFFF', { line: 4 }), words('简历', 21, { colour: C.red })), 38, -24, {
      turn: -6,
    }),
  ),
  stack(sparrow(), at(prop('briefcase', 36, { line: 3 }), 34, -14)),
];
/**
 * The one sitting bird behind `left`, `right` and the brood in the nest; a change here shows in
 * all of them.
 */
const sitting = at(sparrow(), 0, 0, { scale: 0.95 });

/**
 * The band is drawn from -80 to 80, wider than the crown, which ends at 66: it counts on `inside`
 * being cut off at the outline. The stripes of the tie do the same.
 */
const strawHat = stack(
  cel('M-128,16Q0,-22 128,16Q70,44 0,44T-128,16z', '#FFD76A'),
  cel('M-66,14Q-66,-66 0,-68Q66,-66 66,14Q0,30 -66,14z', '#FFD76A', {
    inside: fill('M-80,-14Q0,8 80,-14V30H-80z', C.red),
  }),
);
/**
 * Each lens reaches 29 to either side of its x, so the two cover -63 to -5 and 5 to 63. The bar
 * behind them closes the gap of 10 and sticks out to 74 at both ends.
 */
const glasses = stack(
  line('M-74,-8L74,-8', INK, 9),
  [-34, 34].map((x) =>
    cel(path`M${x - 29},-14h58Q${x + 27},20 ${x},22Q${x - 27},20 ${x - 29},-14z`, '#3D3A5C', {
      inside: line(path`M${x - 16},-10l16,22`, '#8C8AC0', 7),
    }),
  ),
);
const tie = cel('M-12,-62H12L14,-42L21,36L0,60L-21,36L-14,-42z', C.red, {
  inside: line('M-26,-20L26,-38M-26,10L26,-8M-26,40L26,22', C.yellow, 8),
});
const boot = cel('M-24,-62H24V6Q60,12 62,50H-24z', C.yellow, {
  inside: stack(fill('M-40,36H80V60H-40z', shade(C.yellow, 0.3)), line('M-30,-48H30', shade(C.yellow, 0.3), 7)),
});
/** High enough for a leg to go into it. */
const shoe = cel('M-32,-36H20Q24,-12 50,-8Q74,-2 72,32H-34z', '#9A5A3C', {
  inside: stack(
    fill('M-50,20H90V40H-50z', '#5A3550'),
    fill('M-50,-40H40V-26H-50z', '#C98A54'),
    line('M14,-14L32,-22M24,-2L42,-12', '#FFE3A0', 5),
  ),
});
/**
 * Drawn with the fingers up; both uses turn it by 90 or more to lie along an arm.
 */
const glove = cel(
  'M-22,40V4Q-34,-4 -30,-14T-14,-8V-30Q-12,-42 -4,-32V-40Q4,-50 10,-38V-34Q20,-42 22,-28V6Q22,22 18,40z',
  '#FFFFFF',
  { inside: line('M-24,28H22M-3,-32V-12M11,-36V-12', '#C9C3D6', 4) },
);
const badge = stack(cel(roundRect(-40, -25, 80, 50, 6), '#FFFFFF', { line: 4 }), words('主任', 30, { colour: C.red }));
const abacus = stack(
  line('M-44,-30L0,-74L44,-30', INK, 8),
  line('M-44,-30L0,-74L44,-30', '#D9794A', 3.5),
  prop('abacus', 104),
  cel(ellipse(0, -74, 8), C.yellow, { line: 3.5 }),
);

/**
 * The keys are the piece ids: the same numbers look up a place in WORN, name the pieces in the
 * scene and, spread into the export, become picture names.
 */
const WARDROBE: Readonly<Record<string, Drawing>> = {
  1: centred(scarecrowJacket()),
  2: tie,
  3: centred(strawHat),
  4: whistle(74),
  5: centred(
    stack(
      line('M-30,-36V-84Q0,-118 30,-84V-36', INK, 15),
      line('M-30,-36V-84Q0,-118 30,-84V-36', '#9A5A3C', 6),
      prop('briefcase', 116),
    ),
  ),
  6: badge,
  7: shoe,
  8: centred(at(boot, 0, 0, { flip: true })),
  9: at(glove, 0, 0, { turn: 90, scale: 1.25 }),
  10: prop('teacup-without-handle', 78),
  11: glasses,
  12: centred(
    stack(prop('fountain-pen', 70, { y: -24, turn: 135 }), cel('M-25,-8H25V26Q0,38 -25,26z', '#7C8AC0', { line: 4 })),
  ),
  13: abacus,
};

/** All of it at once, and a hand held out for whoever stands up there. */
const HELD_OUT = 14;
/**
 * Dresses the figure by id, with the same offsets from the foot that the scene uses for its
 * pieces. An id without a drawing shows nothing, and one without an offset lands on the foot;
 * neither raises an error.
 */
const worn = (...ids: readonly number[]) => ids.map((id) => at(WARDROBE[id] ?? NOTHING, ...(WORN[id] ?? [0, 0])));
/**
 * The list runs from back to front, with the hat last. 1 and 9 are missing from it on purpose:
 * with the arm turned by HELD_OUT their usual places no longer fit, so the jacket gets the same
 * angle as the body and the glove is set by hand at 90 + 14 = 104 degrees.
 */
const boss = stack(
  scarecrowBody(HELD_OUT),
  scarecrowJacket(HELD_OUT),
  scarecrowHead,
  rod('M-26,-350L-44,-200M26,-350L44,-200', '#D9794A', 4),
  worn(2, 13, 6, 12, 8, 7, 5, 10, 11, 4, 3),
  // Straw round the cup.
  rod('M-196,-352Q-214,-366 -236,-376M-196,-346Q-216,-354 -240,-360M-198,-340Q-216,-342 -236,-344', '#FFD76A', 6),
  at(glove, 233, -285, { turn: 90 + HELD_OUT, scale: 1.25 }),
);

/**
 * The figure in `hired` is put on FOOT, the same point where the scene stands the scarecrow, so it
 * does not jump when the last picture takes over.
 */
export default pictures('f22276', {
  bg: ground,
  scarecrow: stack(scarecrowBody(), scarecrowHead),
  grandpa: live('grandpa', {
    armsDo: ['hips', { to: [112, 304], points: true }],
    mood: 'doubt',
    look: 1,
    wears: ['moustache', 'bambooHat'],
  }),
  proud: live('grandpa', { pose: 'hips', mood: 'shock', look: 1, wears: ['moustache', 'bambooHat'] }),
  right: rigOf(sitting, { animation: 'bounce' }),
  left: rigOf(at(sitting, 0, 0, { flip: true }), { animation: 'breathe' }),
  brood: nest(sitting),
  queuing: rigOf(queuing, { animation: 'breathe' }),
  ...Object.fromEntries(
    applicants.map((one, i) => [`applicant${i}`, rigOf(at(one, 0, 0, { scale: 1.3 }), { animation: 'breathe' })]),
  ),
  first: rigOf(at(sparrow({ wing: true }), 0, 0, { flip: true, scale: 1.2 }), { animation: 'bounce' }),
  fence: at(fence({ width: 1000 }), 0, 0, { scale: 1.5 }),
  sock: stack(line('M0,0V14', INK, 4), at(prop('socks', 58), 0, 42)),
  agenda: stack(
    line('M-44,6L0,-30L44,6', INK, 4),
    cel(roundRect(-66, 0, 132, 80, 6), '#FFFFFF', { line: 4 }),
    at(words('例会', 34, { colour: C.red }), 0, 26),
    at(words('先吃哪块', 24), 0, 58),
  ),
  keepOut: sign('麻雀免进', C.red),
  hired: scene(field, put(puddle(170), FOOT[0] - 62, FOOT[1] + 4), put(boss, ...FOOT, { lit: true })),
  hiring: sign('招聘处', C.green),
  ...WARDROBE,
  pile: chest(false),
  pileOpen: chest(true),
  banner: card.plain(
    card.ground('dots', '#FFB36B'),
    [boss, 118, 338, { scale: 0.5 }],
    [nest(sitting), 118, 52, { scale: 0.56 }],
    [at(sparrow({ wing: true }), 0, 0, { flip: true }), 246, 178, { scale: 1.25 }],
  ),
});

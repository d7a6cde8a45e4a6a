/** The office at noon as a hillside: beds in steps up to the ceiling, and before them one carton. */
import {
  airConditioner,
  at,
  bin,
  bookshelf,
  C,
  cabinet,
  cel,
  copier,
  type Drawing,
  ellipse,
  fill,
  fishTank,
  INK,
  line,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  stool,
  whiteboard,
  words,
} from '../../../../kit/index.ts';

/**
 * Takes y as a height above the middle, while the drawings count y downwards, hence the minus.
 * `put(cabinet(…), -268, -96)` lands at y 96, exactly on the floor line; paths written straight
 * into `room` skip this turn and carry their own signs.
 */
const put = (thing: Drawing, x: number, y: number, scale = 1) => at(thing, x, -y, { scale });

/**
 * The origin lies at the sill, so `put` sets the height of the lower edge. The skyline runs from
 * -120 to 138 and down to 10, past the pane of -112 to 112, so that no gap shows at the edges. A
 * plain `window` would hide the browser's global in this module.
 */
const window_ = stack(
  cel(roundRect(-126, -176, 252, 176, 8), '#FFFFFF'),
  cel(roundRect(-112, -162, 224, 150, 4), '#9FDCF5', {
    line: 4,
    inside: stack(
      fill('M-120,-70h52v-34h40v60h36v-76h46v50h44v-30h40V10H-120z', '#7FB9DD'),
      line('M0,-170V0', '#FFFFFF', 12),
    ),
  }),
  cel(roundRect(-150, -6, 300, 20, 5), '#FFFFFF'),
);
/** Nobody has watered it since spring. */
export const wilted = stack(
  rod('M0,-40Q-4,-92 -34,-70M0,-40Q8,-100 34,-66M0,-40Q0,-80 16,-54', '#B59A4A', 6, { line: 3 }),
  cel('M-22,-40H22L16,0H-16z', '#D9794A'),
);
/**
 * Has the same pot and the same origin as `wilted`, so swapping the two on one spot changes only
 * the plant. The pot comes last in both and covers the foot of the stem.
 */
export const watered = stack(
  line('M0,-40V-84', '#3F8F4F', 7),
  cel('M0,-60Q-46,-64 -44,-100Q-8,-100 0,-60Q8,-104 46,-100Q44,-62 0,-60z', '#5CC94C'),
  prop('blossom', 48, { y: -104 }),
  cel('M-22,-40H22L16,0H-16z', '#D9794A'),
);
/**
 * The brackets span -126 to -96 and are painted after the ropes, whose upper ends at -106 they
 * cover. The upper edge of the cloth sags from -24 at the sides to 1 in the middle.
 */
const hammock = stack(
  rod('M-112,-106L-96,-16M112,-106L96,-16', '#E0A765', 5, { line: 3 }),
  [-112, 112].map((x) => cel(roundRect(x - 13, -126, 26, 30, 7), '#8FA3C9', { line: 4 })),
  cel('M-104,-24Q0,26 104,-24Q70,52 0,52Q-70,52 -104,-24z', '#F7C948', {
    inside: line('M-60,-20L-44,60M0,0V60M60,-20L44,60', '#E8555F', 13),
  }),
);
/** A round window, through which it shines into one's eyes. */
const sun = stack(
  cel(ellipse(0, 0, 62), '#FFFFFF'),
  cel(ellipse(0, 0, 49), '#9FDCF5', {
    line: 4,
    inside: stack(
      line(
        'M0,-32V-50M0,32V50M-32,0H-50M32,0H50M-23,-23L-36,-36M23,-23L36,-36M-23,23L-36,36M23,23L36,36',
        '#F7B32B',
        7,
      ),
      cel(ellipse(0, 0, 23), '#FFD95E', { line: 4 }),
    ),
  }),
);
/** It has a hole, and runs out. */
const beanbag = stack(
  cel('M-88,44Q-112,-2 -54,-10Q0,-26 54,-10Q112,-2 88,44Q0,60 -88,44z', C.purple),
  cel('M52,18l12,-9l4,12l13,2l-11,9l3,12l-12,-6l-11,7l1,-13l-10,-8z', '#3D2F63', { line: 3.5 }),
  [
    [70, 46],
    [84, 56],
    [66, 60],
    [98, 62],
    [80, 70],
  ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 6), '#FFFFFF', { line: 3 })),
);
/**
 * `x` and `y` are the middle of the bottom edge, and the box grows upwards: 88 by 66 at (-46, 58)
 * covers -90 to -2 across and -8 to 58 down. The tape stays 20 wide whatever the width.
 */
const parcel = (width: number, height: number, x: number, y: number) =>
  at(
    stack(
      cel(roundRect(-width / 2, -height, width, height, 5), '#D9A066'),
      fill(roundRect(-10, -height + 3, 20, height - 6, 1), '#F2D7A6'),
    ),
    x,
    y,
  );
/**
 * The lower two have their tops at -8 and 2, where the upper two stand at -6 and 2. The heights
 * are chosen together: 50 and 58 bring both upper tops to -56, which makes one level bed.
 */
const parcels = stack(parcel(88, 66, -46, 58), parcel(92, 56, 46, 58), parcel(96, 50, -40, -6), parcel(86, 58, 50, 2));
/**
 * Two strands, both rising 48; `t` mirrors the bend before it, so a curve to the left goes on as
 * one to the right.
 */
export const stench = line('M-16,0q-10,-12 0,-24t0,-24M14,-4q-10,-12 0,-24t0,-24', '#7FB24A', 6);
/**
 * Two characters of one clang: the second is smaller, 14 higher and tilted the other way.
 */
export const noise = stack(
  at(words('哐', 30, { colour: C.red, line: 6, ink: '#FFFFFF' }), -32, 0, { turn: -14 }),
  at(words('当', 26, { colour: C.red, line: 6, ink: '#FFFFFF' }), 4, -14, { turn: 10 }),
);

/** All but the carton; the people lie upon it. */
export const room = stack(
  fill('M-500,-875H500V96H-500z', '#DCD3F2'),
  fill('M-500,-875H500V-700H-500z', '#CFC4EA'),
  fill('M-500,96H500V875H-500z', '#8FA5CF'),
  line('M-500,96H500', INK, 6),
  fill('M-500,100H500V114H-500z', '#FFFFFF', { opacity: 0.55 }),
  put(whiteboard('', { width: 190, height: 112 }), -268, 186, 0.9),
  put(cabinet({ width: 72, height: 150, colour: '#8FA3C9' }), -268, -96),
  put(fishTank(), -68, -100, 0.72),
  put(bookshelf(), 296, -100),
  // Nobody lies there: they step back into the shade, and the sun falls on the way to the carton.
  fill('M-500,-875H500V875H-500z', '#8E84CF', { opacity: 0.5 }),
  fill('M-150,-340H90L250,460H-170z', '#FFF1B8', { opacity: 0.4 }),
  put(window_, -30, 176),
  put(sun, -258, 396, 0.86),
  put(hammock, -258, 318),
  put(airConditioner(), 250, 360, 0.88),
  line('M214,-312q8,12 0,24M250,-312q8,12 0,24M286,-312q8,12 0,24', '#7CC8EA', 6),
  put(copier(), 104, -100, 0.86),
  put(stack(fill(roundRect(-76, -76, 152, 80, 3), '#7A4A3C')), 296, 10),
  put(prop('mouse', 46), 344, 30),
  put(bin({ width: 66 }), 198, -116),
  put(stack([-58, 0, 58].map((x) => at(stool({ width: 56 }), x, 0))), -292, -236, 0.76),
  put(beanbag, -136, -186, 0.84),
  put(parcels, 292, -176, 0.84),
);

/** The largest bed of the house; `back` is what is seen above whoever lies in it. */
export const box = {
  back: stack(
    cel('M-118,-84L-150,-126H-30L-22,-84z', '#E8B57A'),
    cel('M118,-84L150,-126H30L22,-84z', '#E8B57A'),
    cel('M-118,-88H118V-20H-118z', shade('#D9A066', 0.4)),
  ),
  front: stack(
    cel('M-124,-62H124L116,46H-116z', '#D9A066'),
    cel('M-124,-62L-164,-34L-150,-2L-121,-30z', '#E8B57A'),
    cel('M124,-62L164,-34L150,-2L121,-30z', '#E8B57A'),
    at(words('易碎', 40, { colour: C.red }), -42, -8, { turn: -6 }),
    at(words('郝总收', 22, { colour: INK }), 54, -4),
  ),
};

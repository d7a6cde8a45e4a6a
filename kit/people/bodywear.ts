/** What people wear on the body besides their clothes: scarves, bags, medals, blankets, wings. */
import {
  C,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  INK,
  light,
  line,
  path,
  rod,
  roundRect,
  shade,
  stack,
} from '../draw/index.ts';
import type { Body } from './measures.ts';
import { DEPTH } from './pieces.ts';

/**
 * A drawer gets a settled colour and the measures of one body, and returns a picture in that
 * body's own coordinates: x 0 is the middle and y grows downwards, so `shoulderY` plus something
 * lies below the shoulders. It knows nothing of depth, which stands beside it in the table and is
 * handed on by `bodyWear`.
 */
type Draw = (colour: string, body: Body) => Drawing;

const GOLD = '#FFD25A';
/**
 * Above the hands, so a hand before the chest passes under a medal or a bow tie. `bodyWear` also
 * uses this place for the pack, cape and wings of somebody seen from behind, where they have to
 * cover the arms as well.
 */
const OVER = DEPTH.hand + 2;
/** Round the neck; hands lie over it. */
const CHEST = DEPTH.patch + 1;
/** Over the shoulders, and down under the arms. */
const UNDER_ARMS = DEPTH.skirt + 1;

/** Over chin and neck, so that it sits tight. */
const NECK = DEPTH.head + 2;

/**
 * Shared by both scarves. It hangs at a fixed x from 8 to 36, so only its height follows the body.
 * It has to come before the loop in the stack, because the loop then covers its cut upper edge
 * near `shoulderY` + 8.
 */
const scarfEnd = ({ shoulderY: sy }: Body, colour: string): Drawing =>
  stack(
    cel(path`M8,${sy + 10}L32,${sy + 8}L36,${sy + 74}L12,${sy + 76}z`, shade(colour, 0.1), {
      inside: line(path`M0,${sy + 54}h44M0,${sy + 64}h44`, '#FFFFFF', 4.5, { opacity: 0.85 }),
    }),
    line(path`M16,${sy + 78}v7M24,${sy + 78}v7M32,${sy + 77}v7`, INK, 4),
  );

/** Each with its place from back to front, and its usual colour. */
export const ON_BODY = {
  scarf: [
    NECK,
    C.red,
    (colour, body) => {
      const { shoulderY: sy } = body;
      // Half the width of the loop. It follows narrow shoulders but stops growing at 44: a
      // shoulder of 30 gives 34, one of 60 still gives 44.
      const w = Math.min(44, body.shoulder + 4);
      return stack(
        scarfEnd(body, colour),
        cel(
          path`M${-w},${sy - 16}Q0,${sy + 12} ${w},${sy - 16}C${w + 9},${sy - 6} ${w + 6},${sy + 10} ${w - 6},${sy + 14}Q0,${sy + 30} ${-w + 6},${sy + 14}C${-w - 6},${sy + 10} ${-w - 9},${sy - 6} ${-w},${sy - 16}z`,
          colour,
          {
            inside: line(path`M${-w * 0.6},${sy - 8}l-6,22M${w * 0.2},${sy - 4}l3,26`, '#FFFFFF', 5, { opacity: 0.8 }),
          },
        ),
      );
    },
  ],
  /** Up to the nose. */
  highScarf: [
    NECK,
    C.red,
    (colour, body) => {
      const { shoulderY: sy, headY, head } = body;
      // The upper edge hangs on the head, not on the shoulders, so it covers the same part of the
      // face when the head moves or is scaled. The lower edge stays with `shoulderY`, and the
      // cloth stretches between them. With `headY` -200 and `head` 1.5 the edge lies at -164.
      const top = headY + 24 * head;
      // Half the width comes from the scale of the head alone, 60 at 1 and 72 at 1.2, since this
      // scarf has to reach across the cheeks, whatever the shoulders are.
      const w = 60 * head;
      return stack(
        scarfEnd(body, colour),
        cel(
          path`M${-w},${top - 6}Q0,${top + 16} ${w},${top - 6}C${w + 6},${top + 12} ${w - 2},${sy + 4} ${w - 14},${sy + 10}Q0,${sy + 30} ${-w + 14},${sy + 10}C${-w + 2},${sy + 4} ${-w - 6},${top + 12} ${-w},${top - 6}z`,
          colour,
          {
            inside: line(
              path`M${-w},${top + 14}Q0,${top + 36} ${w},${top + 14}M${-w * 0.5},${top + 2}l-4,60M${w * 0.3},${top + 4}l5,60`,
              '#FFFFFF',
              5,
              { opacity: 0.75 },
            ),
          },
        ),
      );
    },
  ],
  /** Round the shoulders, down to the knees. */
  blanket: [
    NECK - 3,
    '#F2A15C',
    (colour, { shoulderY: sy, hipY: hy, shoulder: S }) => {
      // The hem hangs 44 below the hips but stays at least 16 above y 0, which matters for small
      // or low bodies: hips at -90 give -46, while hips at -40 would give 4 and are held at -16.
      const hem = Math.min(hy + 44, -16);
      // Half the width at the hem. The two stripes inside run 10 further on both sides, so that
      // they reach the slanting edges of the cloth.
      const w = S + 30;
      return cel(
        path`M-24,${sy - 10}Q${-S - 26},${sy - 4} ${-w},${hem}Q${-w * 0.5},${hem + 14} -6,${hem + 4}L0,${sy + 26}L6,${hem + 4}Q${w * 0.5},${hem + 14} ${w},${hem}Q${S + 26},${sy - 4} 24,${sy - 10}Q0,${sy + 8} -24,${sy - 10}z`,
        colour,
        {
          inside: stack(
            line(path`M${-w - 10},${hem - 14}H${w + 10}M${-w - 10},${hem - 28}H${w + 10}`, light(colour, 0.6), 6),
            line(
              path`M-40,${sy + 20}Q${-S - 6},${sy + 70} ${-S - 8},${hem}M40,${sy + 20}Q${S + 6},${sy + 70} ${S + 8},${hem}`,
              shade(colour, 0.3),
              4,
            ),
          ),
        },
      );
    },
  ],
  shawl: [
    NECK - 3,
    '#B79AE8',
    (colour, { shoulderY: sy, shoulder: S }) =>
      cel(
        path`M-26,${sy - 10}Q${-S - 20},${sy - 4} ${-S - 18},${sy + 44}Q${-S * 0.4},${sy + 60} 0,${sy + 66}Q${S * 0.4},${sy + 60} ${S + 18},${sy + 44}Q${S + 20},${sy - 4} 26,${sy - 10}Q0,${sy + 20} -26,${sy - 10}z`,
        colour,
        {
          inside: line(path`M${-S - 20},${sy + 34}Q0,${sy + 62} ${S + 20},${sy + 34}`, light(colour, 0.6), 6, {
            dash: '4 12',
          }),
        },
      ),
  ],
  /** A hand towel of somebody who works hard. */
  neckTowel: [
    NECK - 3,
    '#FFFFFF',
    (colour, { shoulderY: sy }) =>
      cel(
        path`M-30,${sy - 10}Q0,${sy + 16} 30,${sy - 10}L42,${sy + 54}H22L12,${sy + 14}Q0,${sy + 22} -12,${sy + 14}L-22,${sy + 54}H-42z`,
        colour,
        { inside: line(path`M-50,${sy + 42}h100`, C.blue, 5) },
      ),
  ],
  medal: [
    OVER,
    GOLD,
    (colour, { shoulderY: sy }) =>
      stack(
        rod(path`M-22,${sy - 4}L0,${sy + 52}L22,${sy - 4}`, C.blue, 6, { line: 3.5 }),
        cel(ellipse(0, sy + 62, 17), colour),
        fill(path`M0,${sy + 52}l3,6 7,1 -5,5 1,7 -6,-3 -6,3 1,-7 -5,-5 7,-1z`, '#FFFFFF'),
      ),
  ],
  /** Names of the best run across it. */
  sash: [
    UNDER_ARMS,
    C.red,
    (colour, { shoulderY: sy, torso, waist, shoulder }) =>
      cel(
        path`M${-shoulder * 0.72},${sy - 2}L${-shoulder * 0.2},${sy - 4}L${waist + 1},${sy + torso * 0.72}L${waist},${sy + torso * 0.94}z`,
        colour,
        { line: 3.5, inside: line(path`M${-shoulder * 0.5},${sy + 2}L${waist},${sy + torso * 0.86}`, GOLD, 4) },
      ),
  ],
  redFlower: [
    OVER,
    '#E8303F',
    (colour, { shoulderY: sy }) =>
      stack(
        cel(
          path`M-6,${sy + 44}L-18,${sy + 92}L-4,${sy + 84}z M6,${sy + 44}L18,${sy + 92}L4,${sy + 84}z`,
          shade(colour, 0.15),
          { line: 4 },
        ),
        cel(
          [0, 1, 2, 3, 4, 5, 6]
            .map((i) => ellipse(Math.cos(i * 0.898) * 17, sy + 42 + Math.sin(i * 0.898) * 17, 11))
            .join(''),
          colour,
          {
            line: 4,
          },
        ),
        fill(ellipse(0, sy + 42, 18), colour),
        fill(ellipse(0, sy + 42, 7), GOLD),
      ),
  ],
  necklace: [
    CHEST,
    GOLD,
    (colour, { shoulderY: sy }) => {
      const beads = Array.from({ length: 9 }, (_, i) => {
        // Half a circle in eight steps for nine beads, so both ends get one: bead 0 sits at x -25
        // on the shoulder line, bead 4 at x 0 and 27 below it, bead 8 at x 25. Changing the number
        // of beads means changing the divisor to one less than it.
        const t = (i / 8) * Math.PI;
        return ellipse(-Math.cos(t) * 25, sy + Math.sin(t) * 27, 5);
      });
      // All outlines go down first, as one path, and all fills over them. Bead by bead, the
      // outline of one would cut into its neighbour. The fill hides the inner half of the stroke,
      // so 2.5 of the 5 remain visible around a bead.
      return stack(line(beads.join(''), INK, 5), fill(beads.join(''), colour));
    },
  ],
  /** Large, of wood. */
  beads: [
    CHEST,
    '#8A5A3C',
    (colour, { shoulderY: sy }) => {
      const beads = Array.from({ length: 11 }, (_, i) => {
        // Ten steps for eleven beads, on a longer arc than that of the necklace: bead 5 hangs 56
        // below the shoulder line, while the ends stay 27 from the middle.
        const t = (i / 10) * Math.PI;
        return ellipse(-Math.cos(t) * 27, sy + Math.sin(t) * 56, 7);
      });
      // Outlines under fills, as with the necklace; here 3 of the stroke's 6 show around the wood.
      return stack(line(beads.join(''), INK, 6), fill(beads.join(''), colour));
    },
  ],
  lanyard: [
    CHEST,
    C.blue,
    (colour, { shoulderY: sy }) =>
      stack(
        line(path`M-18,${sy - 4}L0,${sy + 54}L18,${sy - 4}`, colour, 5),
        cel(roundRect(-15, sy + 52, 30, 38, 5), '#FFFFFF', { line: 3.5 }),
        fill(ellipse(0, sy + 66, 6), '#FBCBA6'),
        line(path`M-7,${sy + 80}h14`, '#B9AFC6', 4),
      ),
  ],
  stethoscope: [
    CHEST,
    '#5A6A8C',
    (colour, { shoulderY: sy }) =>
      stack(
        rod(path`M-20,${sy - 4}Q-22,${sy + 40} 0,${sy + 42}Q22,${sy + 40} 20,${sy - 4}M0,${sy + 42}v22`, colour, 4.5, {
          line: 3.25,
        }),
        cel(ellipse(0, sy + 70, 9), '#D5DCEE', { line: 3.5 }),
      ),
  ],
  backpack: [
    UNDER_ARMS,
    C.blue,
    (colour, { shoulderY: sy, shoulder: S, torso }) => {
      // One strap; `d` is -1 for the left and 1 for the right, and mirrors every x. With a
      // shoulder of 50 and a torso of 100 the right one starts at x 25 just above the shoulder
      // line, bends inwards, and ends at x 40, 74 below that line, where the arm hides its end.
      const strap = (d: number) =>
        path`M${d * S * 0.5},${sy - 3}C${d * S * 0.34},${sy + torso * 0.3} ${d * S * 0.36},${sy + torso * 0.5} ${d * S * 0.8},${sy + torso * 0.74}`;
      // Paths are strings, so adding them gives one path with two separate parts, and both straps
      // can be stroked in one go.
      const straps = strap(-1) + strap(1);
      return stack(rod(straps, colour, 10, { line: 4 }), line(straps, light(colour, 0.4), 3));
    },
  ],
  lifeJacket: [
    UNDER_ARMS,
    C.orange,
    (colour, { shoulderY: sy, shoulder: S, torso: T }) =>
      cel(
        path`M${-S * 0.8},${sy - 4}H-14L0,${sy + 30}L14,${sy - 4}H${S * 0.8}L${S + 4},${sy + T * 0.8}Q0,${sy + T * 0.92} ${-S - 4},${sy + T * 0.8}z`,
        colour,
        {
          inside: stack(
            line(path`M0,${sy + 20}v${T}`, shade(colour, 0.4), 4),
            fill(path`M${-S - 10},${sy + T * 0.5}h${2 * S + 20}v9h${-2 * S - 20}z`, '#FFF27A'),
          ),
        },
      ),
  ],
  /** A baby's, or of somebody who eats lobster. */
  bib: [
    NECK - 3,
    '#BFE8F5',
    (colour, { shoulderY: sy }) =>
      cel(
        path`M-22,${sy - 8}Q0,${sy + 12} 22,${sy - 8}C40,${sy + 6} 36,${sy + 50} 0,${sy + 50}C-36,${sy + 50} -40,${sy + 6} -22,${sy - 8}z`,
        colour,
        {
          inside: fill(ellipse(0, sy + 32, 8), '#FF86AE'),
        },
      ),
  ],
  bowTie: [
    OVER,
    C.red,
    (colour, { shoulderY: sy }) =>
      stack(
        cel(path`M0,${sy + 8}l-22,-12v26zM0,${sy + 8}l22,-12v26z`, colour, { line: 4 }),
        cel(ellipse(0, sy + 8, 6), colour, { line: 3.5 }),
      ),
  ],
  swimRing: [
    OVER,
    C.yellow,
    (colour, { hipY: hy, hip: H }) => {
      // The same curve serves for the ring, its white bands and its gleam, so the three stay in
      // line when the hips change. Only the front half of the ring is drawn.
      const way = path`M${-H - 12},${hy - 20}Q0,${hy + 16} ${H + 12},${hy - 20}`;
      // The order matters: the bands are as wide as the ring and would hide the gleam if they came
      // later. They repeat every 56 along the curve, 16 of white and then 40 through which the
      // ring's own colour shows.
      return stack(
        rod(way, colour, 32),
        line(way, '#FFFFFF', 32, { dash: '16 40' }),
        line(way, light(colour, 0.5), 6, { opacity: 0.8 }),
      );
    },
  ],
  cape: [
    DEPTH.hair + 4,
    C.red,
    (colour, { shoulderY: sy, shoulder: S }) =>
      cel(
        path`M${-S * 0.7},${sy - 2}C${-S - 40},${sy + 90} ${-S - 44},-60 ${-S - 36},-26Q0,0 ${S + 36},-26C${S + 44},-60 ${S + 40},${sy + 90} ${S * 0.7},${sy - 2}z`,
        colour,
        {
          inside: line(path`M-30,${sy + 20}L-46,-10M30,${sy + 20}L46,-10`, shade(colour, 0.3), 4),
        },
      ),
  ],
  wings: [
    DEPTH.hair + 4,
    '#FFFFFF',
    (colour, { shoulderY: sy }) =>
      cel(
        [-1, 1]
          .map(
            (d) =>
              path`M${d * 18},${sy + 30}C${d * 60},${sy - 50} ${d * 130},${sy - 50} ${d * 128},${sy}C${d * 128},${sy + 22} ${d * 112},${sy + 34} ${d * 104},${sy + 34}C${d * 104},${sy + 54} ${d * 84},${sy + 62} ${d * 76},${sy + 58}C${d * 70},${sy + 76} ${d * 40},${sy + 76} ${d * 18},${sy + 56}z`,
          )
          .join(''),
        colour,
      ),
  ],
  /** Ribbons that float around fairies. */
  ribbons: [
    NECK - 3,
    '#F7A8C8',
    (colour, { shoulderY: sy, shoulder: S }) => {
      // One line from the lower left, up behind the neck and down to the lower right, mirrored
      // about x 0. The control points at -70 pull the middle arc up to about 48 above the
      // shoulders, since a quarter of 16 less three quarters of 70 is -48.5. Its depth works out
      // at one less than that of the head, so the head covers this arc.
      const way = path`M${-S - 52},${sy + 110}C${-S - 80},${sy + 40} ${-S - 10},${sy + 60} ${-S - 14},${sy + 16}C${-S},${sy - 70} ${S},${sy - 70} ${S + 14},${sy + 16}C${S + 10},${sy + 60} ${S + 80},${sy + 40} ${S + 52},${sy + 110}`;
      return stack(rod(way, colour, 13), line(way, light(colour, 0.5), 4));
    },
  ],
} satisfies Record<string, readonly [depth: number, colour: string, draw: Draw]>;

/**
 * The exact names survive because the table is checked with `satisfies`; annotated as a Record of
 * strings, its keys would widen to any string, and a misspelt piece would no longer be caught.
 */
export type BodyWearName = keyof typeof ON_BODY;
/** A piece by name, alone or with its colour: ['scarf', '#5CC94C']. */
export type BodyWear = BodyWearName | readonly [BodyWearName, string];

/**
 * `Object.keys` is typed as plain strings, hence the cast. The costumes build their list of kept
 * pieces from this one, so a piece added to the table also stays on a person who puts on a
 * costume.
 */
export const BODYWEAR = Object.keys(ON_BODY) as BodyWearName[];
/**
 * These two lie behind the hair from the front and have to come before everything from the back.
 * The backpack is left out because it gets a drawing of its own there. Typed as strings, so that
 * an unchecked name can be looked up.
 */
const BEHIND = new Set<string>(['cape', 'wings']);

/** What goes over the shoulders lies on them, and below them the arms hang before it. */
export function overShoulders(
  drawing: Drawing,
  { shoulder: S, shoulderY: sy, armWidth: a }: Body,
  hem = false,
): Drawing {
  // Lower end of the part that is laid over the shoulders. With shoulders at -150 and an arm width
  // of 30 it comes to -129; below that the arms stay in front.
  const low = sy + a * 0.7;
  // Two short strokes just above the cut, from the outside inwards. With a shoulder of 50 and an
  // arm width of 30 they run from x -40 to -23 and from 40 to 23.
  const hems = path`M${-S * 0.8},${low - 2}H${a - S - 3}M${S * 0.8},${low - 2}H${S - a + 3}`;
  // Cutting leaves an edge without ink, so a garment that ends at the arm needs the strokes on
  // top. They lie outside the clip, which would otherwise cut into them. Without `hem` the stack
  // receives false in their place.
  return stack(clipTo(drawing, path`M${-S - 4},${sy - 20}H${S + 4}V${low}H${-S - 4}z`), hem && line(hems, INK, 4.5));
}

/** The pack itself, beside the body of whoever carries it. */
const packBehind: Draw = (colour, { shoulderY: sy, shoulder: S, torso: T }) =>
  cel(roundRect(-S - 19, sy + T * 0.1, 2 * S + 38, T * 0.98, 26), shade(colour, 0.12));

/** On the back of somebody who looks to the right: the pack, and the strap of the near shoulder. */
function packAside(colour: string, { shoulderY: sy, shoulder: S, torso: T }: Body): Worn[] {
  // The strap leaves the shoulder, bows out in front of the chest and returns to the back. Both
  // control points share one x, which makes the bow round: with a shoulder of 20 it runs from x
  // -10 out to about 16 and back to -16.
  const strap = path`M${-S * 0.5},${sy}C${S * 1.3},${sy - 2} ${S * 1.3},${sy + T * 0.56} ${-S * 0.8},${sy + T * 0.7}`;
  // The pocket sits on the rear edge of the pack: it sticks out 14 behind it and overlaps it by
  // 16, whatever the shoulder is. It is therefore stacked after the pack.
  const pocket = cel(roundRect(-S - 54, sy + T * 0.5, 30, T * 0.36, 10), light(colour, 0.2), { line: 3.5 });
  // Two places are needed because the body lies between them. The front edge of the pack works out
  // at x 4 for any shoulder, so it reaches just past the middle, and the torso hides the join.
  return [
    { depth: DEPTH.hair + 4, drawing: stack(cel(roundRect(-S - 40, sy + 4, S + 44, T * 0.94, 22), colour), pocket) },
    { depth: UNDER_ARMS, drawing: rod(strap, colour, 10, { line: 4 }) },
  ];
}

/**
 * One layer ready to be sorted among the other parts of the person. A single piece of wear can
 * give several of them.
 */
interface Worn {
  depth: number;
  drawing: Drawing;
}

/** Drawings with their places, for all of a list that is worn on the body. From behind, only what hangs there shows. */
export function bodyWear(wears: readonly unknown[], body: Body, back: boolean | 'side' = false): Worn[] {
  // `flatMap` because a piece may give no layer, one, two or three: a hat gives none, a scarf one,
  // a sash from the front two, a backpack from the front three.
  return wears.flatMap((piece) => {
    // 'scarf' leaves `own` undefined, so the usual colour of the table applies; ['scarf',
    // '#5CC94C'] brings its own.
    const [name, own] = Array.isArray(piece) ? piece : [piece];
    // The list also holds hats, glasses and the like, which are passed over here without
    // complaint. `hasOwn` looks at the table's own keys alone, so an inherited name such as
    // 'toString' does not count as a piece.
    if (typeof name !== 'string' || !Object.hasOwn(ON_BODY, name)) return [];
    const [depth, colour, draw] = ON_BODY[name as BodyWearName] as readonly [number, string, Draw];
    // Has to be asked before the plain tests of `back`, since 'side' is a non-empty string and
    // would count as true there.
    if (back === 'side') {
      return name === 'backpack' ? packAside(own ?? colour, body) : [{ depth, drawing: draw(own ?? colour, body) }];
    }
    // `satchel` is a constant further down in the module, so `bodyWear` can be called only once
    // the module has finished loading.
    if (back && name === 'backpack') return [{ depth: OVER, drawing: satchel(own ?? colour, body) }];
    if (back && BEHIND.has(name)) return [{ depth: OVER, drawing: draw(own ?? colour, body) }];
    const drawing = draw(own ?? colour, body);
    // What goes under the arms needs more than one layer from here on; the rest is done with a
    // single one.
    if (depth !== UNDER_ARMS) return [{ depth, drawing }];
    // The whole drawing lies under the arms, and a copy cut off at the shoulders lies over them,
    // so a strap crosses the shoulder and then vanishes behind the arm. The life jacket alone asks
    // for hems, as its cloth ends there; straps and sash run on.
    return [
      ...(name === 'backpack' ? [{ depth: DEPTH.hair + 4, drawing: packBehind(own ?? colour, body) }] : []),
      { depth, drawing },
      { depth: CHEST, drawing: overShoulders(drawing, body, name === 'lifeJacket') },
    ];
  });
}

/** A backpack as those behind see it. */
const satchel: Draw = (colour, { shoulderY: sy, shoulder: S, torso: T }) =>
  stack(
    cel(roundRect(-S * 0.8, sy + 4, S * 1.6, T * 0.94, 18), colour),
    cel(roundRect(-S * 0.56, sy + T * 0.46, S * 1.12, T * 0.4, 10), light(colour, 0.2), { line: 3.5 }),
    line(path`M${-S * 0.5},${sy + T * 0.3}h${S}`, shade(colour, 0.4), 5),
  );

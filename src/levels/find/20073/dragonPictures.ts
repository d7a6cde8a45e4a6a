/** An old lady who fills her cave from wall to wall. */
import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  polygon,
  prop,
  rod,
  roundRect,
  shade,
  stack,
  words,
} from '../../../../kit/index.ts';

const GREEN = '#45B58A';
const HORN = '#FFE3A8';
const SPINE = '#FF9F4A';

/**
 * A centre and a radius: a station of the body for `coil`, a single ball for `puffs`.
 */
type Knot = readonly [x: number, y: number, radius: number];

/** Points close together on a smooth way through the knots. */
function along(knots: readonly Knot[], steps = 24): Knot[] {
  // Beyond either end the end knot is repeated, so the first and last spans also have the four
  // knots that `mix` reads.
  const knot = (i: number): Knot => knots[Math.max(0, Math.min(knots.length - 1, i))] as Knot;
  // One span for each neighbouring pair, `i` being its first knot: 12 knots give 11 * 24 = 264
  // points. Fewer than two knots give none.
  return knots.slice(1).flatMap((_, i) =>
    Array.from({ length: steps }, (__, k): Knot => {
      // Stops short of 1, as the next span begins with that knot. The very last knot is therefore
      // approached but not reached.
      const t = k / steps;
      const mix = (axis: 0 | 1 | 2) => {
        const [a, b, c, d] = [knot(i - 1)[axis], knot(i)[axis], knot(i + 1)[axis], knot(i + 2)[axis]];
        // A Catmull-Rom curve: it gives `b` at t = 0 and `c` at t = 1, with `a` and `d` shaping
        // the bend. For 0, 10, 20, 30 the middle is 15. With uneven knots it can overshoot, in the
        // radius too.
        return (2 * b + (c - a) * t + (2 * a - 5 * b + 4 * c - d) * t * t + (3 * b - a - 3 * c + d) * t ** 3) / 2;
      };
      return [mix(0), mix(1), mix(2)];
    }),
  );
}

/** A thick body that bends: one outline, its back lighter than its belly, spines along the left of its way. */
export function coil(knots: readonly Knot[], spines = 9): Drawing {
  const way = along(knots);
  // All discs go into one path and melt into one silhouette. The floor of 2 keeps a radius valid
  // where the curve dips too low.
  const discs = (more: number, dx = 0, dy = 0) =>
    way.map(([x, y, r]) => ellipse(x + dx * r, y + dy * r, Math.max(2, r + more))).join('');
  const thorns = way.flatMap(([x, y, r], i) => {
    const next = way[i + 1];
    // The last point has no next one to take a direction from, and a thin tail gets no spines.
    // Index 0 passes for any spacing, so even 999 leaves one spine at the start.
    if (i % spines || !next || r < 16) return [];
    // Two points on the same place would give 0; the 1 avoids dividing by it.
    const length = Math.hypot(next[0] - x, next[1] - y) || 1;
    const [ux, uy] = [(next[0] - x) / length, (next[1] - y) / length];
    // Turns steps along and out from the body, measured in radii, into coordinates. With y
    // pointing down, a body heading right has `out` pointing up.
    const point = (forth: number, out: number): [number, number] => [
      x + ux * forth * r + uy * out * r,
      y + uy * forth * r - ux * out * r,
    ];
    // The base lies at 0.8 of the radius, under the body painted later, and the tip at 1.42. At
    // radius 100 about 42 units stand out.
    return [cel(polygon(point(-0.34, 0.8), point(-0.12, 1.42), point(0.34, 0.8)), SPINE)];
  });
  // Remainder 4 puts the scales between the spines at their usual spacing of 9.
  const scales = way.flatMap(([x, y, r], i) =>
    i % 9 === 4 && r > 30 ? [path`M${x - r * 0.34},${y - r * 0.3}q${r * 0.16},${r * 0.2} ${r * 0.32},0`] : [],
  );
  // The order makes the shading: ink 6 units wider as outline, then the dark green, then a smaller
  // light disc moved up. At radius 100 that one reaches from -99 to 73, leaving a dark band mostly
  // below.
  return stack(
    thorns,
    fill(discs(6), INK),
    fill(discs(0), shade(GREEN, 0.2)),
    fill(way.map(([x, y, r]) => ellipse(x - r * 0.05, y - r * 0.13, Math.max(2, r * 0.86))).join(''), GREEN),
    line(scales.join(''), shade(GREEN, 0.22), 6),
  );
}

interface Face {
  /** How the brows stand: angry, easy, or up. */
  brows: 'down' | 'easy' | 'up';
  mouth: 'teeth' | 'smile' | 'flat' | 'open';
  eyes: 'wide' | 'shut';
  /**
   * Drawn last, over the face, in the head's own coordinates.
   */
  breath?: Drawing;
  /** Redder the hotter she is. */
  heat?: number;
}

/**
 * Keyed by the values of `Face.mouth`, so a new value there needs an entry here. The shapes are
 * already in place on the head and are not moved.
 */
const MOUTHS = {
  teeth: stack(
    cel('M70,-44Q150,-66 222,-50L214,-14Q140,-18 84,-8z', '#FFFFFF', { line: 5 }),
    line('M74,-26Q150,-42 218,-32M104,-52V-10M136,-56V-14M168,-57V-16M197,-54V-15', INK, 4),
  ),
  smile: line('M64,-40Q130,6 216,-44', INK, 7),
  flat: line('M76,-26Q150,-36 218,-30', INK, 7),
  open: cel('M70,-44Q150,-52 218,-44Q200,18 130,10Q84,2 70,-44z', '#8E2F4A', {
    line: 5,
    inside: fill(ellipse(140, 12, 44, 20), '#FF8FA3'),
  }),
} as const;
const BROWS = {
  down: 'M-62,-214L16,-178M60,-180L134,-210',
  easy: 'M-56,-206Q-20,-220 12,-204M66,-206Q96,-220 126,-202',
  up: 'M-56,-210Q-20,-236 12,-218M66,-220Q96,-236 126,-208',
} as const;

/** Her head looks to the right; the origin is where the neck begins. */
export const dragonHead = ({ brows, mouth, eyes, breath, heat = 0 }: Face): Drawing => {
  // Any heat above 0 changes the skin at once, while the cheeks grow with it: opacity 0.35 at 0
  // and 0.85 at 1.
  const skin = heat ? '#5DB07C' : GREEN;
  return stack(
    // Horns, and the hair that she curls herself.
    cel('M-56,-220C-104,-254 -120,-312 -88,-350C-84,-306 -50,-288 -12,-262z', HORN),
    cel('M52,-236C40,-286 62,-330 104,-344C92,-306 104,-276 112,-232z', HORN),
    cel('M-108,-130L-186,-176L-152,-112L-190,-74L-104,-70z', SPINE),
    cel(
      'M-122,-110C-126,-196 -66,-236 8,-236C78,-236 122,-206 138,-150C196,-152 244,-118 244,-66C244,-6 186,20 106,18C10,20 -118,0 -122,-110z',
      skin,
    ),
    fill(ellipse(-62, -70, 36, 24), '#FF8F8F', { opacity: 0.35 + heat / 2 }),
    fill(ellipse(200, -116, 10, 8), INK),
    MOUTHS[mouth],
    cel(
      [
        [-104, -206, 34],
        [-62, -242, 38],
        [-4, -258, 40],
        [52, -246, 34],
      ]
        .map(([x = 0, y = 0, r = 0]) => ellipse(x, y, r))
        .join(''),
      '#FFFFFF',
      { shade: '#D9D3EC' },
    ),
    [
      [-82, -226, -34],
      [-30, -256, -10],
      [28, -256, 12],
    ].map(([x = 0, y = 0, turn = 0]) =>
      at(
        cel(roundRect(-24, -15, 48, 30, 12), '#FF86AE', {
          line: 4,
          inside: line('M-10,-15V15M10,-15V15', '#D9608A', 5),
        }),
        x,
        y,
        { turn },
      ),
    ),
    [-22, 94].map((x) =>
      stack(
        fill(ellipse(x, -142, 46), '#FFFFFF', { opacity: eyes === 'wide' ? 1 : 0.25 }),
        eyes === 'wide'
          ? stack(fill(ellipse(x + 15, -132, 17, 20), INK), fill(ellipse(x + 21, -140, 6), '#FFFFFF'))
          : line(path`M${x - 24},-138Q${x},-162 ${x + 24},-138`, INK, 8),
        rod(ellipse(x, -142, 48), '#FFD15C', 7, { line: 3.5 }),
      ),
    ),
    rod('M27,-146Q36,-156 46,-146', '#FFD15C', 6, { line: 3.5 }),
    line(BROWS[brows], INK, 15),
    breath,
  );
};

const puffs = (colour: string, ...balls: readonly Knot[]) =>
  cel(balls.map(([x, y, r]) => ellipse(x, y, r)).join(''), colour, { line: 5 });
export const fumes = puffs('#5B5470', [226, -160, 18], [214, -200, 26], [246, -226, 30], [206, -256, 34]);
export const flame = at(prop('fire', 84), 262, -176, { turn: 30 });
/** What she breathes when somebody has believed in her all his life. */
export const heart = stack(
  puffs('#FFFFFF', [222, -160, 12], [236, -190, 17]),
  at(
    cel('M0,50C-70,4 -74,-52 -34,-58C-14,-60 -2,-46 0,-34C2,-46 14,-60 34,-58C74,-52 70,4 0,50z', '#FFB3C8'),
    262,
    -270,
    {
      scale: 1.3,
    },
  ),
);

/** A bent arm with three claws. The shoulder is the origin. */
export const dragonArm = (way: readonly Knot[], holds?: Drawing): Drawing => {
  // The last knot is the hand. The cast hides an empty list from the compiler, and destructuring
  // would then throw, so at least one knot is required.
  const [x, y] = way[way.length - 1] as Knot;
  // The claws come after the held thing, so they close over it.
  return stack(
    coil(way, 999),
    holds && at(holds, x, y),
    [-20, 0, 20].map((dy) => cel(ellipse(x + 16, y + dy, 19, 12), GREEN, { line: 5 })),
  );
};

/** As long as he is. */
export const lance = (length = 300): Drawing =>
  stack(
    cel(polygon([-13, 0], [13, 0], [11, -length], [-11, -length]), '#3F6FC8'),
    cel(polygon([-13, 0], [13, 0], [0, 46]), '#FFD15C', { inside: line('M0,10V40', INK, 3) }),
    cel(roundRect(-17, -20, 34, 22, 6), '#FFD15C'),
    cel(roundRect(-14, -length - 16, 28, 22, 8), '#FFD15C'),
  );

export const caption = stack(
  cel(polygon([-150, -26], [150, -26], [138, 0], [150, 26], [-150, 26]), '#FFFFFF'),
  at(words('专家：世上没有龙', 32, { colour: C.red }), -8, 0),
);

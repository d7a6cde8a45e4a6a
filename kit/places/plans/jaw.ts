/** Into an open jaw: whoever stands there stands on the tongue. */
import { at, cel, ellipse, fill, INK, light, line, path, shade, stack } from '../../draw/index.ts';
import { hung, type Plan } from './plan.ts';

/** Where the jaw's edges run: a share of the way gives a point and the direction there. */
function along(points: readonly [number, number][], t: number): [x: number, y: number, angle: number] {
  // The three points are start, pull and end of a quadratic Bézier curve; further points are
  // ignored. Missing ones fall back to the origin, so an empty list yields [0, 0, 0] and not NaN.
  const [a = [0, 0], b = [0, 0], c = [0, 0]] = points;
  const s = 1 - t;
  // At t 0 this is the first point, at t 1 the last; the middle one bends the curve without lying
  // on it. For UPPER at t 0.1, x is 0.81 · −40 + 0.18 · 560 + 0.01 · 880 = 77.2, and y comes to
  // −343.5.
  const x = s * s * a[0] + 2 * s * t * b[0] + t * t * c[0];
  const y = s * s * a[1] + 2 * s * t * b[1] + t * t * c[1];
  // The derivative of the same curve, so it points along the edge at t. For UPPER at 0.1 it is
  // (1144, 90), which atan2 turns into about 4.5 degrees.
  const [dx, dy] = [2 * s * (b[0] - a[0]) + 2 * t * (c[0] - b[0]), 2 * s * (b[1] - a[1]) + 2 * t * (c[1] - b[1])];
  // The angle leaves in degrees because `tooth` adds it to 180 for its turn. As y grows downwards,
  // a positive angle means the edge sinks towards the right.
  return [x, y, (Math.atan2(dy, dx) * 180) / Math.PI];
}

/**
 * Start, pull and end of the upper gum, the same numbers as in the first half of `inside` in
 * `draw`. Change both together, or the teeth leave the edge they grow from.
 */
const UPPER: [number, number][] = [
  [-40, -350],
  [560, -330],
  [880, -60],
];
/**
 * The lower gum, also from left to right, ending in the same corner as UPPER. `inside` runs
 * through these points backwards to close its outline, which gives the same curve.
 */
const LOWER: [number, number][] = [
  [-40, 210],
  [620, 260],
  [880, -60],
];

/** An open jaw larger than the picture: 'tooth1' to 'tooth6' above, 'tooth7' to 'tooth12' below; who stands on the tongue has feet at y 620. */
export const jaw: Plan = {
  wall: '#7CBF5A',
  floor: '#E85A78',
  accent: '#FFF9E6',
  // The plan's wall and floor colours serve here as skin and the inside of the mouth, and its
  // accent as the colour of the teeth, so recolouring the place recolours the animal.
  draw: ({ frame, wall: skin, floor: mouth, accent }) => {
    // Sets one tooth on the edge at share t; `down` tells the upper row from the lower.
    const tooth = (points: [number, number][], t: number, down: boolean) => {
      const [x, y, angle] = along(points, t);
      // Teeth shrink towards the corner of the mouth: about 1.08 at t 0.1 and 0.74 at t 0.84.
      const size = 1.12 - t * 0.45;
      // The outline has its root near y 0 and its tip at y 92, so the origin sits on the gum and
      // the lower row needs half a turn to point up. Just 0.6 of the edge's angle is used, so
      // teeth lean less than the gum slopes: for the upper one at 0.84, about 19 degrees instead
      // of 32.
      return at(cel('M-32,-12Q-26,74 0,92Q26,74 32,-12Q0,-24 -32,-12z', accent, { shift: [-6, -4] }), x, y, {
        scale: size,
        turn: down ? angle * 0.6 : 180 + angle * 0.6,
      });
    };
    // Shared by both rows. The lower names start at i + 7, which fits exactly six entries: with a
    // seventh, the upper row's last tooth would take the name 'tooth7' and be replaced by the
    // lower row's first.
    const places = [0.1, 0.25, 0.4, 0.55, 0.7, 0.84];
    // Upper edge out to the corner at 880,-60, then the lower edge back. It starts at x −40, left
    // of the picture, so the outline's closing side stays out of sight.
    const inside = 'M-40,-350Q560,-330 880,-60Q620,260 -40,210z';
    // All these points lie on the skin, clear of the mouth. Their ellipses are joined into one
    // path string, so a single fill paints them.
    const spots = [
      [180, -430],
      [330, -410],
      [520, -380],
      [640, -440],
      [760, -330],
      [900, -200],
      [940, 60],
      [800, 160],
      [620, 230],
    ];
    // Skin, spots and pale belly come before the mouth, which covers what it overlaps. The tongue
    // stands ahead of the teeth in `furniture`, so keep it first when adding entries. Among the
    // things, the name 'light-bulb' is swapped for 'ph:lightbulb' before it reaches `hung`; the
    // other names go through as they are.
    return {
      back: [
        fill(path`M0,${-frame.up}h1000v${frame.up + frame.down}H0z`, skin),
        fill(spots.map(([x = 0, y = 0]) => ellipse(x, y, 17, 12)).join(''), shade(skin, 0.2)),
        fill(path`M0,246Q640,300 1000,120V${frame.down}H0z`, light(skin, 0.55)),
        cel(inside, mouth, {
          line: 7,
          shift: [0, 0],
          inside: stack(
            fill(ellipse(760, -60, 170, 150), shade(mouth, 0.4)),
            fill(ellipse(806, -60, 96, 86), shade(mouth, 0.65)),
          ),
        }),
      ],
      furniture: {
        tongue: cel('M-40,212Q80,90 330,96Q620,100 700,40Q740,100 620,170Q400,236 -40,212z', '#FF9BB0', {
          inside: line('M40,170Q300,130 600,110', '#E0708E', 6),
        }),
        ...Object.fromEntries(places.map((t, i) => [`tooth${i + 1}`, tooth(UPPER, t, true)])),
        ...Object.fromEntries(places.map((t, i) => [`tooth${i + 7}`, tooth(LOWER, t, false)])),
        eye: stack(
          cel(ellipse(850, -390, 84, 78), light(skin, 0.1)),
          cel(ellipse(854, -380, 56, 52), '#FFFFFF', { shift: [0, 0] }),
          fill(ellipse(838, -372, 21, 30), INK),
          fill(ellipse(830, -384, 7, 9), '#FFFFFF'),
          line('M780,-430Q850,-480 924,-420', INK, 9),
        ),
        tear: cel('M868,-318q22,34 0,48q-22,-14 0,-48z', '#8EDCFF', { line: 4 }),
        nostril: cel(ellipse(80, -444, 44, 24), shade(skin, 0.5), { line: 5 }),
      },
      things: Object.fromEntries(
        (
          [
            ['hat', 'top-hat', 84, 330, -180],
            ['racket', 'tennis', 80, 520, -170],
            ['bulb', 'light-bulb', 64, 690, 30],
            ['box', 'package', 70, 600, 70],
            ['key', 'old-key', 70, 470, 130],
            ['horn', 'postal-horn', 70, 260, 150],
            ['brush', 'toothbrush', 100, 120, 80],
            ['bird', 'bird', 54, 220, -440],
            ['fish', 'fish', 56, 380, 60],
            ['clock', 'alarm-clock', 60, 180, -160],
            ['shoe', 'running-shoe', 56, 60, 160],
          ] as const
        ).map(([name, icon, size, x, y]) => [name, hung(icon === 'light-bulb' ? 'ph:lightbulb' : icon, size, x, y)]),
      ),
    };
  },
};

/** Details on the front of a top, drawn in the body's own measures; whoever draws the torso cuts them there. */
import { C, cel, type Drawing, ellipse, fill, INK, light, line, path, roundRect, shade, stack } from '../draw/index.ts';
import type { Body } from './measures.ts';
import type { Outfit } from './outfits.ts';

/**
 * What every mark receives. marksOf builds it once per torso, so all marks of a top share the same
 * colours and heights.
 */
interface Cloth {
  outfit: Outfit;
  body: Body;
  /** A dark tone of the top. */
  dark: string;
  /** Second colour. */
  trim: string;
  /**
   * The body's shoulderY. Marks add to it to go down the chest, so they move along when the
   * shoulders do.
   */
  sy: number;
  /**
   * The body's hipY, for marks that must keep their distance from the hips however long the trunk
   * is.
   */
  hy: number;
}

const GOLD = '#FFD25A';
const SAFETY = '#FFF27A';

/** Points of a pattern over the whole trunk. */
function scattered({ sy }: Cloth, step: number, rows: number): [number, number][] {
  // Seven columns per row, with every second row moved by half a step and rows 0.83 steps apart.
  // For dots (step 24, 6 rows) that makes 42 points: even rows run from x = -72 to 72, odd ones
  // from -60 to 84. Wide steps go past the trunk, so the result needs the cut at the torso.
  return Array.from({ length: rows }, (_, y) =>
    [-3, -2, -1, 0, 1, 2, 3].map((x): [number, number] => [x * step + ((y % 2) * step) / 2, sy + 12 + y * step * 0.83]),
  ).flat();
}

/**
 * Five petals around a centre: 1.257 radians is a fifth of a turn, and the first petal points
 * straight up. At r = 5.5 each petal has a radius of 3.96, which leaves a small hole in the
 * middle.
 */
const flower = (x: number, y: number, r: number) =>
  [0, 1, 2, 3, 4].map((i) => ellipse(x + Math.sin(i * 1.257) * r, y - Math.cos(i * 1.257) * r, r * 0.72)).join('');

/** In the order in which they lie on each other. */
const MARKS = {
  dots: (cloth: Cloth) =>
    fill(
      scattered(cloth, 24, 6)
        .map(([x, y]) => ellipse(x, y, 4))
        .join(''),
      '#FFFFFF',
      { opacity: 0.55 },
    ),
  flowers: (cloth: Cloth) => {
    // Worked out once so that petals and centres share their places; the centres of radius 3 come
    // second and close the hole between the petals.
    const places = scattered(cloth, 34, 5);
    return stack(
      fill(places.map(([x, y]) => flower(x, y, 5.5)).join(''), cloth.trim),
      fill(places.map(([x, y]) => ellipse(x, y, 3)).join(''), '#FFF3C4'),
    );
  },
  check: ({ sy, dark }: Cloth) => {
    // Each step adds one upright and one level line, 24 apart. All are joined into one path, so
    // the crossings do not turn darker than the rest at this opacity.
    const ways = [0, 1, 2, 3, 4, 5, 6].map((i) => path`M${-72 + i * 24},${sy - 10}v160M-90,${sy + 4 + i * 24}h180`);
    return line(ways.join(''), dark, 6, { opacity: 0.35 });
  },
  stripes: ({ sy }: Cloth) =>
    fill(path`M-90,${sy + 30}h180v12h-180zM-90,${sy + 54}h180v12h-180z`, '#FFFFFF', { opacity: 0.8 }),
  prisoner: ({ sy, trim }: Cloth) =>
    fill([0, 1, 2, 3, 4, 5].map((i) => path`M-90,${sy + 6 + i * 24}h180v11h-180z`).join(''), trim),
  // In each quilting line `t` mirrors the first curve, so the line sinks on one half and rises on
  // the other. The collar is drawn last, over the top of the seam.
  padded: ({ sy, dark, trim }: Cloth) =>
    stack(
      line([0, 1, 2, 3].map((i) => path`M-80,${sy + 32 + i * 28}q40,9 80,0t80,0`).join(''), dark, 3.5, {
        opacity: 0.6,
      }),
      line(path`M0,${sy + 4}v150`, dark, 4),
      fill(path`M-34,${sy - 14}Q0,${sy + 26} 34,${sy - 14}L40,${sy + 4}Q0,${sy + 38} -40,${sy + 4}z`, trim),
    ),
  armour: ({ sy, dark, trim }: Cloth) => {
    // Plates of 16 by 18 sit on a grid of 19 by 21, which leaves gaps of 3 where the dark panel
    // beneath shows as seams. They reach from x = -36 to 37, inside the panel's -44 to 44.
    const plates = [0, 1, 2, 3].flatMap((y) =>
      [-2, -1, 0, 1].map((x) => roundRect(x * 19 + 2, sy + 22 + y * 21, 16, 18, 3)),
    );
    return stack(fill(path`M-44,${sy + 18}h88v92h-88z`, dark), fill(plates.join(''), trim));
  },
  lapels: ({ sy, dark }: Cloth) =>
    stack(
      fill(path`M-17,${sy - 10}L17,${sy - 10}L0,${sy + 56}z`, '#FFFFFF'),
      line(path`M-19,${sy - 4}L0,${sy + 58}L19,${sy - 4}M0,${sy + 58}v60`, dark, 4),
      fill(ellipse(-7, sy + 74, 3), dark),
    ),
  // The two sides leave a V open down to sy + 46, where the top itself shows. The bow has its own
  // fixed red and does not follow `outfit.tie`.
  waistcoat: ({ sy, trim }: Cloth) =>
    stack(
      fill(path`M-60,${sy - 10}H-15L0,${sy + 46}L15,${sy - 10}H60V${sy + 150}H-60z`, trim),
      fill(ellipse(0, sy + 60, 3) + ellipse(0, sy + 76, 3), '#FFFFFF', { opacity: 0.7 }),
      fill(path`M0,${sy + 6}l-13,-8v16zM0,${sy + 6}l13,-8v16z`, '#C8364A'),
    ),
  // This name also matters in marksOf, which leaves out the trousers' waist when a coat is worn.
  coat: ({ sy }: Cloth) =>
    stack(
      fill(path`M-13,${sy - 10}L13,${sy - 10}L0,${sy + 42}z`, '#6CC3D9'),
      line(path`M-16,${sy - 4}L0,${sy + 46}L16,${sy - 4}M0,${sy + 46}v90M18,${sy + 64}h18`, '#A79FC4', 4),
    ),
  bib: ({ sy, hy, trim }: Cloth) =>
    stack(
      fill(path`M-24,${sy + 34}h48v${hy - sy}h-48zM-80,${sy + 72}h160v100h-160z`, trim),
      line(path`M-22,${sy + 38}L-28,${sy - 8}M22,${sy + 38}L28,${sy - 8}`, trim, 10),
      line(path`M-12,${sy + 52}h24v18h-24z`, shade(trim, 0.4), 3),
      fill(ellipse(-20, sy + 38, 4) + ellipse(20, sy + 38, 4), GOLD),
    ),
  // The lower part takes its width from the hips, 4 short of them on each side, so it fits broad
  // and narrow bodies.
  apron: ({ sy, hy, body }: Cloth) =>
    stack(
      cel(
        path`M-22,${sy + 22}H22L28,${sy + 60}H${body.hip - 4}V${hy + 40}H${-body.hip + 4}V${sy + 60}H-28z`,
        '#FFF6E3',
        { line: 2 },
      ),
      line(path`M-20,${sy + 22}L-14,${sy - 4}M20,${sy + 22}L14,${sy - 4}`, '#FFF6E3', 5),
    ),
  // Red serves outfits that list this mark without naming a colour in `tie`.
  tie: ({ sy, outfit }: Cloth) => fill(path`M-7,${sy + 1}h14l-3,9 6,32 -10,12 -10,-12 6,-32z`, outfit.tie ?? C.red),
  // Standing after `tie` in the table, the collar's points lie over the knot. The line down the
  // front is drawn only without a tie.
  collar: ({ sy, dark, outfit }: Cloth) =>
    stack(
      line(path`M-16,${sy}L-4,${sy + 15}L0,${sy + 4}L4,${sy + 15}L16,${sy}`, dark, 3.5),
      !outfit.tie && line(path`M0,${sy + 10}v100`, shade(outfit.top, 0.35), 3),
    ),
  sailor: ({ sy, trim }: Cloth) =>
    stack(
      fill(path`M-46,${sy - 12}L0,${sy + 44}L46,${sy - 12}L26,${sy - 12}L0,${sy + 20}L-26,${sy - 12}z`, trim),
      fill(path`M0,${sy + 36}l-13,20 13,-6 13,6z`, C.red),
    ),
  hood: ({ sy, hy, dark }: Cloth) =>
    stack(
      line(path`M-8,${sy + 10}v22M8,${sy + 10}v22`, '#FFFFFF', 4),
      line(path`M-24,${hy - 22}q24,-14 48,0`, dark, 4),
    ),
  zip: ({ sy, hy, dark }: Cloth) => line(path`M0,${sy}V${hy}M-20,${sy}Q0,${sy + 12} 20,${sy}`, dark, 4),
  badge: ({ sy, body }: Cloth) => cel(ellipse(body.shoulder * 0.45, sy + 40, 7), '#FFE38A', { line: 2 }),
  /** Robe collars cross in the second colour. */
  crossed: ({ sy, trim, dark }: Cloth) =>
    stack(
      line(path`M25,${sy - 8}L0,${sy + 36}`, trim, 13),
      line(path`M-25,${sy - 8}L16,${sy + 68}`, dark, 18),
      line(path`M-25,${sy - 8}L16,${sy + 68}`, trim, 12),
    ),
  sash: ({ sy, dark, body }: Cloth) =>
    stack(
      line(path`M-22,${sy - 4}L6,${sy + 50}M22,${sy - 4}L-6,${sy + 50}`, dark, 5),
      fill(path`M-90,${sy + body.torso * 0.6}h180v13h-180z`, dark),
    ),
  // The height is a share of the trunk, so the belt stays in proportion. With a torso of 100 the
  // strap runs from sy + 64 to sy + 80, and the buckle stands out by 2 above and below.
  belt: ({ sy, body, trim }: Cloth) =>
    stack(
      fill(path`M-90,${sy + body.torso * 0.64}h180v16h-180z`, shade(trim, 0.5)),
      fill(roundRect(-11, sy + body.torso * 0.64 - 2, 22, 20, 4), GOLD),
    ),
  /** The square on an official's breast. */
  rank: ({ sy, trim }: Cloth) =>
    stack(
      cel(roundRect(-21, sy + 26, 42, 40, 3), trim, { line: 2.5 }),
      fill(path`M-13,${sy + 54}q6,-22 13,-8q7,-14 13,8z`, '#FFFFFF', { opacity: 0.9 }),
      fill(ellipse(0, sy + 37, 4), C.red),
    ),
  dragon: ({ sy, trim }: Cloth) =>
    stack(
      fill(ellipse(0, sy + 48, 24), trim),
      line(path`M-12,${sy + 58}c-8,-16 10,-24 12,-10c2,12 18,4 10,-10`, C.red, 6),
    ),
  /** Knotted buttons down the front. */
  frogs: ({ sy, trim }: Cloth) =>
    stack(
      line(path`M0,${sy}v140M-16,${sy - 2}Q0,${sy + 12} 16,${sy - 2}`, trim, 4),
      line([24, 50, 76].map((y) => path`M-14,${sy + y}h28`).join(''), trim, 6),
    ),
  safety: ({ sy }: Cloth) =>
    fill(path`M-60,${sy + 46}h120v11h-120zM-24,${sy - 10}h11v150h-11zM13,${sy - 10}h11v150h-11z`, SAFETY),
  bands: ({ sy }: Cloth) => fill(path`M-80,${sy + 40}h160v9h-160zM-80,${sy + 70}h160v9h-160z`, SAFETY),
  buttons: ({ sy }: Cloth) =>
    fill([26, 48, 70].map((y) => ellipse(-9, sy + y, 3.5) + ellipse(9, sy + y, 3.5)).join(''), '#7D769A'),
  /** Two rows of gold buttons and a gold collar. */
  gold: ({ sy, dark }: Cloth) =>
    stack(
      line(path`M0,${sy + 4}v140`, dark, 3.5),
      line(path`M-20,${sy - 2}Q0,${sy + 12} 20,${sy - 2}`, GOLD, 6),
      fill([28, 52, 76].map((y) => ellipse(-13, sy + y, 4.4) + ellipse(13, sy + y, 4.4)).join(''), GOLD),
    ),
  space: ({ sy }: Cloth) =>
    stack(
      line(path`M-24,${sy - 2}Q0,${sy + 14} 24,${sy - 2}`, C.blue, 9),
      cel(roundRect(-22, sy + 34, 44, 30, 6), '#D8DCEC', { line: 3 }),
      fill(ellipse(-11, sy + 45, 4.5), C.red),
      fill(ellipse(1, sy + 45, 4.5), C.green),
      line(path`M-14,${sy + 56}h28`, '#6C7BD9', 4),
    ),
  /** The side buttons of people who work with their hands. */
  sideButtons: ({ sy, dark }: Cloth) =>
    stack(
      line(path`M-14,${sy - 2}Q16,${sy + 14} 18,${sy + 40}v100`, dark, 4),
      fill([52, 74, 96].map((y) => ellipse(11, sy + y, 3)).join(''), dark),
    ),
  // Balls nearer the middle hang lower, which bends the row around the neck: at x = 30 the centre
  // is at sy + 4, at x = 6 it is at sy + 13.6. They are 12 apart with a radius of 10, so they
  // overlap into one collar.
  fur: ({ sy, trim }: Cloth) =>
    fill([-30, -18, -6, 6, 18, 30].map((x) => ellipse(x, sy + 4 + (30 - Math.abs(x)) * 0.4, 10)).join(''), trim),
  navel: ({ hy, dark }: Cloth) => line(path`M0,${hy - 26}v5`, dark, 4),
  tag: ({ sy, body }: Cloth) => cel(path`M${body.shoulder - 14},${sy + 40}l16,6 -6,18 -16,-6z`, '#FFF6E3', { line: 2 }),
} satisfies Record<string, (cloth: Cloth) => Drawing>;

/**
 * Taken from the table's keys, so a new entry there is at once a valid name.
 */
export type Mark = keyof typeof MARKS;

/** The marks of a top, and the waist of the trousers below it. */
export function marksOf(outfit: Outfit, body: Body): Drawing {
  const { top, marks = [], tie, legs, skirt, trim } = outfit;
  const { shoulderY: sy, hipY: hy } = body;
  // A set, so a mark listed twice, or a listed 'tie' together with a tie colour, is drawn once.
  const wanted = new Set<Mark>(marks);
  if (tie) wanted.add('tie');
  const cloth: Cloth = { outfit, body, dark: shade(top, 0.5), trim: trim ?? light(top, 0.5), sy, hy };
  // The table's key order decides what lies on top, not the order in the outfit: ['belt', 'apron']
  // still puts the belt over the apron. Moving an entry in MARKS therefore changes how outfits
  // look. The waist follows all marks and covers them from hy - 9 down; it is left out without
  // trousers, under a coat or with a skirt. Trousers in the top's own colour are shaded a little
  // there, so that the two stay distinct.
  return stack(
    (Object.keys(MARKS) as Mark[]).filter((name) => wanted.has(name)).map((name) => MARKS[name](cloth)),
    legs &&
      !wanted.has('coat') &&
      !skirt &&
      stack(
        fill(path`M-90,${hy - 9}h180v40h-180z`, legs === top ? shade(legs, 0.12) : legs),
        line(path`M-90,${hy - 9}h180`, INK, 3.5),
      ),
  );
}

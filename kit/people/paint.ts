/** What is on a face: paint below its eyes and mouth, spots and plasters above them. Cut at the skull. */
import { C, cel, type Drawing, ellipse, fill, INK, line, mix, path, roundRect, stack } from '../draw/index.ts';

/**
 * A splash with two drips below and a pale gleam at the upper left, all in shares of r so that it
 * keeps its shape at any size. With r = 10 at 0,0 the drips lie at 9,5 and −7,7 and the gleam at
 * −3,−2.5. It reaches 1.35 r to the right but only 1.05 r to the left.
 */
const blot = (x: number, y: number, r: number, colour: string) =>
  stack(
    fill(
      ellipse(x, y, r, r * 0.8) +
        ellipse(x + r * 0.9, y + r * 0.5, r * 0.45) +
        ellipse(x - r * 0.7, y + r * 0.7, r * 0.35),
      colour,
    ),
    fill(ellipse(x - r * 0.3, y - r * 0.25, r * 0.3, r * 0.2), '#FFFFFF', { opacity: 0.5 }),
  );

/** Below eyes, brows and mouth. */
export const FACE_PAINT = {
  /** Opera: red, loyal. */
  operaRed: () =>
    stack(
      fill('M-70,-70h140v140h-140z', '#E2503F'),
      fill('M-44,-12q20,-26 40,4q-16,18 -40,-4zM44,-12q-20,-26 -40,4q16,18 40,-4z', '#FFFFFF'),
      fill('M-6,-62h12l4,44h-20zM-18,50q18,-12 36,0v20h-36z', '#3D2436'),
    ),
  /** Opera: white, sly. */
  operaWhite: () =>
    stack(
      fill('M-70,-70h140v140h-140z', '#FBF8FF'),
      line('M-50,-22Q-26,-40 -6,-14M50,-22Q26,-40 6,-14M-34,28q10,14 4,24M34,28q-10,14 -4,24', INK, 6),
      fill(ellipse(0, -44, 7, 12), C.red),
    ),
  /** Opera: a lady, pink around the eyes. */
  operaLady: () =>
    stack(
      fill('M-70,-70h140v140h-140z', '#FFF3EE'),
      fill(ellipse(-27, 8, 32, 27) + ellipse(27, 8, 32, 27), '#FF6F92', { opacity: 0.62 }),
      fill(ellipse(0, -34, 5, 8), C.red),
    ),
  clown: () =>
    stack(fill(ellipse(-24, 4, 21, 30) + ellipse(24, 4, 21, 30), '#FFFFFF'), fill(ellipse(0, 40, 34, 18), '#FFFFFF')),
  /** White powder, laid on thick. */
  powder: () => fill(ellipse(0, 10, 58, 50), '#FFFFFF', { opacity: 0.8 }),
  /** Burnt by the sun. */
  sunburnt: () => fill('M-70,-70h140v140h-140z', '#FF6F5A', { opacity: 0.45 }),
  // The three patches are one path in one fill, so the opacity applies to them together.
  soot: () =>
    fill(ellipse(-30, 24, 22, 14) + ellipse(28, -20, 20, 13) + ellipse(20, 38, 14, 9), '#4A4058', { opacity: 0.6 }),
  /** A beauty mask with holes for eyes and mouth. */
  facePack: () =>
    stack(
      cel(ellipse(0, 6, 56, 48), '#E9FBF4', { line: 2.5, shade: '#BFE3D6' }),
      fill(ellipse(-24, 8, 18, 18) + ellipse(24, 8, 18, 18) + ellipse(0, 40, 20, 9), '#FBCBA6'),
    ),
} satisfies Record<string, () => Drawing>;

/** Above them. */
export const FACE_SPOTS = {
  scar: () => line('M34,-30L46,26M32,-14l14,-3M35,2l14,-3M39,16l12,-3', '#C4574E', 4),
  plaster: () =>
    stack(
      cel('M-52,16l26,-10 5,13 -26,10z', '#F3B98C', { line: 3, shift: [-1, -2] }),
      fill(ellipse(-36, 18, 2) + ellipse(-40, 22, 2) + ellipse(-34, 24, 2), mix('#F3B98C', INK, 0.5)),
    ),
  /** Tomato sauce beside the mouth. */
  stain: () => blot(28, 40, 8, '#E2453F'),
  cream: () => blot(-4, 18, 11, '#FFFFFF'),
  mud: () => stack(blot(-38, 20, 11, '#8A5A3A'), blot(30, -18, 9, '#8A5A3A'), blot(24, 42, 7, '#8A5A3A')),
  ink: () => stack(blot(-34, 26, 9, '#4A3F78'), blot(36, 18, 7, '#4A3F78')),
  flour: () =>
    fill(ellipse(-34, 28, 18, 12) + ellipse(20, -32, 16, 10) + ellipse(2, 22, 9, 7), '#FFFFFF', { opacity: 0.85 }),
  /** Somebody's kiss on the cheek. */
  lipstick: () =>
    stack(
      fill('M28,20q6,-8 11,-2q6,-6 11,3q-11,-2 -22,-1z', '#E8305A'),
      fill('M28,24q11,-1 22,1q-8,10 -22,-1z', '#E8305A'),
    ),
  /** Red lips. */
  lips: () =>
    stack(
      fill('M-14,35Q-6,28 0,32Q6,28 14,35Q0,47 -14,35z', '#E8305A'),
      line('M-11,35.5Q0,38 11,35.5', '#9E1E44', 2.6),
    ),
  redNose: () => fill(ellipse(0, 22, 9, 8), '#FF5C5C', { opacity: 0.8 }),
  clownNose: () => cel(ellipse(0, 21, 12), C.red, { line: 3.5 }),
  // Spots lie above the eyes, so this one must be half transparent or it would hide the eye.
  blackEye: () => fill(ellipse(26, 14, 19, 20), '#7B5FB0', { opacity: 0.5 }),
  // The index alternates the height between 22 and 28, so the dots on each cheek zigzag: 22, 28,
  // 22 on the left and 28, 22, 28 on the right.
  freckles: () =>
    fill([-46, -38, -30, 30, 38, 46].map((x, i) => ellipse(x, 22 + (i % 2) * 6, 2.4)).join(''), '#C77B4E'),
  mole: () => fill(ellipse(20, 33, 3.6), INK),
  /** Painted by a sleeping friend's pen. */
  whiskers: () => line('M-22,26h-34M-22,33l-32,8M22,26h34M22,33l32,8', INK, 3.5),
  // Opaque slices that cover the eyes. The five seeds stand 1.257 radians apart, a fifth of a full
  // turn, on a ring of radius 8; with their own 2.2 they stay well inside the slice of 17.
  cucumbers: () =>
    stack(
      [-24, 24].map((x) =>
        stack(
          cel(ellipse(x, 8, 17), '#DDF2A8', { line: 4, ink: '#4E9A45', shade: '#C4E08A' }),
          fill(
            [0, 1, 2, 3, 4].map((i) => ellipse(x + Math.cos(i * 1.257) * 8, 8 + Math.sin(i * 1.257) * 8, 2.2)).join(''),
            '#8DBB55',
          ),
        ),
      ),
    ),
  tape: () => cel(roundRect(-24, 30, 48, 17, 3), '#E3D6B0', { line: 3 }),
  third: () => line(path`M-3,-38q3,-6 6,0v8q-3,5 -6,0z`, C.red, 4),
} satisfies Record<string, () => Drawing>;

export type FaceMark = keyof typeof FACE_PAINT | keyof typeof FACE_SPOTS;

/**
 * Walks through the table and not through the names, so the table's order decides what lies on
 * top: ['redNose', 'scar'] paints the scar first. A name given twice is drawn once, and names of
 * hats or bags match nothing here. Only plain strings match, not pairs of name and colour.
 */
const drawn = <T extends Record<string, () => Drawing>>(table: T, names: readonly unknown[]): Drawing =>
  stack(Object.entries(table).map(([name, draw]) => names.includes(name) && draw()));

/**
 * Kept apart from spotsOn so that eyes, brows and mouth can be drawn between the two. Each takes
 * the whole `wears` list and picks out its own names.
 */
export const paintOn = (wears: readonly unknown[] = []): Drawing => drawn(FACE_PAINT, wears);
export const spotsOn = (wears: readonly unknown[] = []): Drawing => drawn(FACE_SPOTS, wears);

/**
 * Paint first, then spots, in table order. The cast is needed because Object.keys gives plain
 * strings.
 */
export const FACE_MARKS = Object.keys({ ...FACE_PAINT, ...FACE_SPOTS }) as FaceMark[];

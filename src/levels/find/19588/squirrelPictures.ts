/** The squirrel with the bad memory: tufted ears, full cheeks, two teeth and a tail larger than itself. */
import { cel, type Drawing, ellipse, fill, INK, line, path, rod, stack } from '../../../../kit/index.ts';

/**
 * One coat for tail, body, ears, head and arms, so the overlapping parts read as one animal.
 */
const COAT = '#C9733C';
/**
 * For the belly and the muzzle.
 */
const PALE = '#FFEBD0';
/**
 * Draws a part for the left, then for the right. Whatever is multiplied by side is mirrored: the
 * cheeks at d * 58 land at -58 and 58.
 */
const both = (make: (side: number) => Drawing): Drawing => stack(make(-1), make(1));

/** Nowhere, or high above. */
const LOOKS = {
  lost: {
    eyes: [0, 2],
    arms: 'M-46,-112Q-98,-128 -62,-186M46,-112Q98,-128 62,-186',
    mouth: 'M-14,-144Q0,-156 14,-144',
  },
  joy: {
    eyes: [-4, -9],
    arms: 'M-46,-112Q-84,-96 -108,-118M44,-116Q96,-140 100,-206',
    mouth: 'M-18,-152Q0,-132 18,-152',
  },
} as const;

/** Its origin is between the feet; 270 high. */
export function squirrel(look: keyof typeof LOOKS): Drawing {
  // A look changes only eyes, arms and mouth. The eye offset is added after mirroring, so both
  // pupils shift the same way: for joy they sit at x -31 and 23, y -197, up and to one side.
  const { eyes, arms, mouth } = LOOKS[look];
  // Stacked from back to front: the tail is behind everything, the head covers the lower ends of
  // the ears, and the arms come last because they pass in front of body and head.
  return stack(
    cel(
      'M16,-14C110,14 176,-60 158,-150C150,-240 74,-284 48,-236C34,-204 74,-196 84,-166C96,-120 70,-70 16,-60z',
      COAT,
      { inside: line('M40,-28C110,-30 136,-90 122,-156C114,-206 84,-236 68,-224', '#EFA56A', 20) },
    ),
    both((d) => cel(ellipse(d * 32, -8, 32, 13), '#A85A2C')),
    cel('M0,-140C48,-140 70,-70 60,-28C50,0 -50,0 -60,-28C-70,-70 -48,-140 0,-140z', COAT, {
      inside: fill(ellipse(0, -50, 38, 54), PALE),
    }),
    both((d) =>
      stack(
        line(
          path`M${d * 46},-250l${d * 4},-32M${d * 52},-250l${d * 14},-26M${d * 40},-250l${d * -6},-24`,
          '#7A4027',
          6,
        ),
        cel(
          path`M${d * 24},-214C${d * 20},-244 ${d * 34},-262 ${d * 48},-262C${d * 64},-256 ${d * 68},-228 ${d * 58},-200z`,
          COAT,
          {
            inside: fill(ellipse(d * 46, -228, 9, 18), '#F7B79A'),
          },
        ),
      ),
    ),
    cel(
      'M0,-232C42,-232 62,-208 64,-184C88,-176 88,-132 54,-126C30,-118 -30,-118 -54,-126C-88,-132 -88,-176 -64,-184C-62,-208 -42,-232 0,-232z',
      COAT,
      { inside: fill(ellipse(-46, -146, 38, 26) + ellipse(46, -146, 38, 26) + ellipse(0, -144, 30, 24), PALE) },
    ),
    both((d) =>
      stack(
        cel(ellipse(d * 27, -188, 20, 23), '#FFFFFF', { line: 4 }),
        fill(ellipse(d * 27 + eyes[0], -188 + eyes[1], 10, 12), INK),
        fill(ellipse(d * 27 + eyes[0] - 3, -192 + eyes[1], 4), '#FFFFFF'),
        fill(ellipse(d * 58, -150, 12, 8), '#FF9A8A'),
      ),
    ),
    cel('M-10,-146H10V-128Q0,-122 -10,-128z', '#FFFFFF', { line: 3.5, inside: line('M0,-148V-120', INK, 2.5) }),
    line(mouth, INK, 5),
    fill(ellipse(0, -162, 9, 7), INK),
    rod(arms, COAT, 20),
  );
}

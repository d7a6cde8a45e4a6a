/** What is left of dinner, and what goes against it: suds and a rubber glove. */
import { cel, type Drawing, ellipse, fill, INK, light, line, path, shade, stack } from '../draw/index.ts';

/** Suds, foam in one heap, so far to both sides, and a few bubbles that get away: `suds(90)`. Origin in the middle. */
export function suds(reach = 90): Drawing {
  const heap = Array.from({ length: 9 }, (_, i) => {
    const x = ((i - 4) / 4) * reach;
    return ellipse(x, -Math.cos((i - 4) / 3) * 14 - (i % 2) * 9, reach / 4.4, 22 + (i % 3) * 5);
  }).join('');
  const glints = Array.from({ length: 6 }, (_, i) => path`M${((i - 2.5) / 3) * reach},${i % 2 ? -8 : -22}q9,-10 18,0`);
  return stack(
    line(heap, INK, 11),
    fill(heap, '#FFFFFF'),
    line(glints.join(''), '#B9DDF2', 5),
    [
      [-reach * 0.8, -62, 11],
      [reach * 0.7, -78, 15],
      [reach * 0.94, -50, 8],
    ].map(([x = 0, y = 0, r = 0]) =>
      stack(cel(ellipse(x, y, r), '#DDF3FF', { line: 3.5 }), fill(ellipse(x - r / 3, y - r / 3, r / 4), '#FFFFFF')),
    ),
  );
}

/** A rubber glove for the washing-up, its fingers spread upwards, 180 high; on a head it is a crown. Origin at its cuff. */
export const rubberGlove = (colour = '#FF7FA8'): Drawing =>
  cel(
    'M-58,0L-50,-46Q-88,-76 -96,-104Q-88,-124 -68,-108L-44,-84L-46,-146Q-34,-166 -20,-148L-12,-96L-6,-166Q8,-184 20,-166L20,-96L34,-150Q50,-164 60,-144L48,-84L70,-112Q90,-118 92,-98L58,-42L62,0z',
    colour,
    { inside: stack(fill('M-80,-22H80V10H-80z', light(colour, 0.5)), line('M-30,-70Q4,-56 36,-72', shade(colour), 6)) },
  );

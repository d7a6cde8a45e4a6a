/** Things folded from paper. */
import { at, cel, type Drawing, light, line, polygon, shade, stack, words } from '../draw/index.ts';

/** A folded paper boat, standing on its keel: `paperBoat(120)`; of money with `{ colour: '#F0808E', print: '100' }`. */
export const paperBoat = (size = 100, { colour = '#FFFFFF', print = '' } = {}): Drawing =>
  at(
    stack(
      cel(polygon([-36, -30], [0, -92], [36, -30]), light(colour, 0.35), {
        inside: line('M0,-92V-30', shade(colour, 0.18), 4),
      }),
      cel(polygon([-80, -58], [-34, -34], [0, -52], [34, -34], [80, -58], [48, 0], [-48, 0]), colour, {
        inside: line('M0,-52L-48,0M0,-52L48,0', shade(colour, 0.18), 4),
      }),
      print && at(words(print, 28, { colour: shade(colour, 0.6) }), 0, -15),
    ),
    0,
    0,
    { scale: size / 160 },
  );

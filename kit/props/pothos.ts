/** Pothos, the plant of every office: it hangs, climbs, and is promoted. */
import { at, cel, type Drawing, fill, light, line, shade, stack } from '../draw/index.ts';

/** A leaf of it, shaped like a heart and 92 long; the origin is the stalk, from which it hangs: `pothosLeaf(1.2)`. */
export const pothosLeaf = (size = 1, colour = '#55B95A'): Drawing =>
  at(
    cel('M0,0C-16,-18 -50,-10 -46,24C-42,58 -12,70 2,92C14,70 44,56 46,24C48,-10 16,-18 0,0z', colour, {
      line: 4.5 / size,
      inside: stack(
        fill('M-30,14C-34,30 -20,44 -10,50C-18,36 -20,24 -16,10z', light(colour, 0.45)),
        line('M0,2Q-4,40 1,76', shade(colour, 0.25), 4),
      ),
    }),
    0,
    0,
    { scale: size },
  );

/** People from above. */
import { at, cel, type Drawing, ellipse, groundShadow, light, line, path, stack } from '../draw/index.ts';
import { tube } from './limbs.ts';
import { hairOf, type PersonOptions, skinOf, styleOf } from './options.ts';
import { outfitOf } from './outfit.ts';

/** Somebody from above, looking down the picture: head, shoulders, hands before the body. Origin in the middle of the head; turn it as you like. */
export function fromAbove(options: PersonOptions = {}): Drawing {
  const { top } = outfitOf(options);
  const skin = skinOf(options);
  const hair = hairOf(options);
  const style = styleOf(options);
  // Both styles leave the head in skin colour and without strands.
  const bald = style === 'bald' || style === 'none';
  // The side `d` is -1 or 1 and multiplies x alone, which mirrors the arm: the sleeve runs from
  // (46, 4) to (24, 58), and the hand at (18, 62) covers its end.
  const arm = (d: number) =>
    stack(
      tube(path`M${d * 46},4Q${d * 58},44 ${d * 24},58`, 24, top),
      cel(ellipse(d * 18, 62, 14, 13), skin, { shift: [-2, -2] }),
    );
  // Painted from the ground up, so held things cover the hands and the head covers the shoulders.
  // Forward is down: things are held at y 74, while a tail of hair reaches back to -84.
  return stack(
    at(groundShadow(150, 108), 10, 16),
    cel(ellipse(0, 6, 66, 38), top),
    arm(-1),
    arm(1),
    options.holds?.map((held) => held && at(held, 0, 74)),
    cel(ellipse(0, 34, 9, 8), skin, { shift: [0, 0] }),
    cel(ellipse(0, 0, 44, 42), bald ? skin : hair, {
      inside: bald
        ? undefined
        : line(
            'M0,-6C-18,-4 -28,8 -30,24M0,-6C18,-4 28,8 30,24M0,-6C-6,-20 -20,-26 -30,-22M0,-6C8,-22 22,-26 30,-20',
            light(hair, 0.25),
            4,
          ),
    }),
    !bald && line('M-22,-24Q-8,-34 8,-32', light(hair), 7, { opacity: 0.75 }),
    style === 'bun' && cel(ellipse(0, -14, 18), hair),
    style === 'tail' && cel('M-8,-36C-16,-64 -8,-80 4,-84C14,-70 14,-52 8,-36z', hair),
  );
}

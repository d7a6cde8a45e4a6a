/** Magpies from the side: bridge, audience, photographer. */
import { cel, type Drawing, ellipse, fill, INK, line, stack } from '../draw/index.ts';

/**
 * Draws a bird from fixed paths, with two independent choices: `wings` swaps the wing and decides
 * whether legs are drawn, and `mood` sets the eye and adds a drop of sweat when strained. There is
 * no size, so scaling is left to the caller.
 */
export interface MagpieOptions {
  /** Beating, under somebody's weight; or folded. */
  wings?: 'out' | 'in';
  mood?: 'proud' | 'strained' | 'calm';
}

const NIGHT = '#454468';
const BLUE = '#4F7FD0';

/**
 * Calm has no entry because its eye is a filled pupil, not a line; the lookup is reached only once
 * calm is ruled out.
 */
const EYES = { proud: 'M-46,-92Q-36,-106 -26,-92', strained: 'M-44,-104L-28,-96L-44,-88' } as const;

/** `magpie({ wings: 'out', mood: 'strained' })`: 120 high, looks to the left, its tail as long as itself. Origin between its feet. */
export function magpie({ wings = 'in', mood = 'calm' }: MagpieOptions = {}): Drawing {
  // From back to front: tail, legs and beak come before the body, which covers their inner ends,
  // and the wing lies over the body.
  return stack(
    cel('M14,-58L124,-30Q142,-20 126,-8L100,-10Q48,-16 10,-28z', BLUE, { inside: line('M20,-42L122,-18', NIGHT, 6) }),
    wings === 'in' && line('M-12,-18V0M-24,0h18M10,-18V0M-2,0h18', '#B9BFD8', 6),
    cel('M-56,-104L-92,-88L-56,-82z', '#F2B84B', { line: 4 }),
    cel(
      'M-64,-92C-64,-128 -8,-132 -6,-94C18,-84 46,-64 42,-44C36,-20 8,-14 -10,-14C-42,-14 -58,-40 -50,-66C-60,-72 -64,-80 -64,-92z',
      NIGHT,
      { inside: fill('M-66,-54C-40,-66 -16,-50 40,-26V0H-66z', '#FFFFFF') },
    ),
    wings === 'in'
      ? cel('M-18,-66Q16,-80 66,-34Q34,-22 4,-32Q-16,-42 -18,-66z', NIGHT, {
          inside: stack(line('M4,-36Q34,-30 62,-34', BLUE, 12), fill(ellipse(-2, -62, 17, 11), '#FFFFFF')),
        })
      : cel('M-16,-60Q22,-70 40,-46Q40,-6 8,24Q-4,10 -8,-6Q-20,-30 -16,-60z', NIGHT, {
          inside: stack(line('M2,20Q34,-10 36,-44', BLUE, 14), fill(ellipse(0, -54, 19, 11), '#FFFFFF')),
        }),
    mood === 'calm'
      ? stack(fill(ellipse(-37, -97, 10), '#FFFFFF'), fill(ellipse(-40, -97, 6), INK))
      : line(EYES[mood], '#FFFFFF', 6),
    mood === 'strained' && cel('M4,-134Q-6,-116 4,-114Q14,-116 4,-134z', '#8FD8FF', { line: 3 }),
  );
}

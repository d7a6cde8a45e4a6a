/** What eleven thoughts look like when a finger draws them on a fogged pane. */
import { at, type Drawing, ellipse, line, path, roundRect, stack, words } from '../../../../kit/index.ts';

/**
 * Shared by strokes and writing, so both look like the same finger on the same glass.
 */
const FINGER = '#2F4A94';
/**
 * The main outline takes the default width; details pass 5 or 4.5 to stay finer than it.
 */
const drawn = (d: string, width = 6) => line(d, FINGER, width);
/**
 * Writes in the finger's colour; without x and y the words stay at the origin of the drawing.
 */
const said = (text: string, size: number, x = 0, y = 0) => at(words(text, size, { colour: FINGER }), x, y);
/**
 * Returns path text and not a drawing, so several drops can be joined into one `drawn` call, as
 * thought 8 does with four. The given point is the tip, and the drop hangs 17 below it.
 */
const drop = (x: number, y: number) => path`M${x},${y}q-10,15 0,17q10,-2 0,-17z`;

/** A penguin on long legs, and what one wonders about them. */
export const kneeling: Drawing = stack(
  drawn('M-20,-46C4,-46 8,-22 8,4Q8,18 -20,18Q-48,18 -48,4C-48,-22 -44,-46 -20,-46zM-30,18v26h-14M-10,18v26h14'),
  drawn('M-30,-26v2M-12,-26v2M-28,-14l8,7l8,-7M-46,-10l-14,14M6,-10l14,14', 5),
  said('？', 44, 40, -4),
);
/** A large bowl of noodles with an egg, 130 wide. */
export const noodles: Drawing = stack(
  drawn('M-58,-4H58Q52,42 20,42H-20Q-52,42 -58,-4z'),
  drawn('M-46,-6q10,-18 20,0q10,-18 20,0M-36,14q10,10 20,0t20,0t20,0t20,0', 5),
  drawn('M10,-6Q12,-27 28,-27Q44,-27 46,-6M19,-6Q21,-16 28,-16Q35,-16 37,-6M-30,-26q-8,-9 0,-18M-6,-26q-8,-9 0,-18', 5),
);
/**
 * Keyed by piece number. The keys 2 to 12 are the same numbers that index.ts deals out to its two
 * places, and pictures.ts turns each key into a picture name, so a new thought needs its number in
 * both. The written order has no effect, since integer keys are enumerated in ascending order.
 * `satisfies` checks the values while keeping the exact keys.
 */
export const thoughts = {
  7: kneeling,
  11: stack(
    drawn('M-40,8C-32,32 34,32 44,0C24,8 8,2 2,-6C14,-18 8,-42 -12,-42C-28,-42 -32,-24 -24,-12C-36,-8 -44,0 -40,8z'),
    drawn('M-30,-30l-20,8l20,6M-12,-30v2M-60,36q15,-10 30,0t30,0t30,0t30,0', 5),
  ),
  6: stack(
    drawn(`${roundRect(-50, -46, 56, 92, 8)}M-50,-18H6M-40,-36v8M-40,-8v14`),
    drawn(`${ellipse(-14, 12, 10)}M-19,26h10M-14,-6v-5M4,12`, 5),
    said('？', 44, 38, 0),
  ),
  9: stack(
    drawn('M-48,-42H48Q58,-42 58,-32V14Q58,24 48,24H-8L-28,44V24H-48Q-58,24 -58,14V-32Q-58,-42 -48,-42z'),
    said('对', 46, 0, -9),
  ),
  2: stack(
    drawn(`${ellipse(-20, -8, 25)}M-44,-14Q-56,24 -46,40M4,-14Q16,24 6,40M-44,-14Q-20,-34 4,-14`),
    drawn('M-28,-8v2M-12,-8v2M-32,6l6,-5l6,5l6,-5l6,5M40,-34v40M23,-24l34,20M57,-24l-34,20', 5),
  ),
  3: stack(
    drawn(`${ellipse(-20, 4, 30)}M-50,4Q-56,-34 -20,-34Q16,-34 10,4Q6,-12 -12,-12Q-30,-8 -50,4`),
    drawn('M-31,6v2M-9,6v2M-28,22h16', 5),
    said('？', 44, 42, -4),
  ),
  4: stack(drawn('M-34,-14H34L50,44H-50z'), drawn(ellipse(0, -28, 15)), said('随便你', 25, 0, 17)),
  5: at(
    stack(
      drawn('M-52,0Q-46,-44 0,-44Q46,-44 52,0Q34,-14 17,0Q0,-14 -17,0Q-34,-14 -52,0z'),
      drawn('M0,-4V34q0,12 12,10q8,-2 7,-10M0,-44v-6'),
    ),
    0,
    2,
    { turn: 32 },
  ),
  8: stack(
    drawn('M-18,-34Q0,-20 18,-34L50,-16L38,8L26,2V44H-26V2L-38,8L-50,-16z'),
    drawn(`${drop(36, -46)}${drop(56, -32)}${drop(12, -6)}${drop(14, 18)}`, 4.5),
  ),
  10: stack(
    drawn('M-54,0Q-26,-34 0,-20Q26,-34 54,0Q26,34 0,34Q-26,34 -54,0z'),
    drawn('M-54,0H54M-34,-8v16M-18,-8v16M-2,-8v16M14,-8v16M30,-8v16', 5),
  ),
  12: noodles,
} satisfies Record<number, Drawing>;

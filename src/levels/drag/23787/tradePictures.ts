/** Thirteen trades: what shows them on a person, and what stands on the family's terrace. */
import {
  at,
  bed,
  blackboard,
  cel,
  type Drawing,
  ellipse,
  fence,
  fill,
  gong,
  INK,
  line,
  type PersonOptions,
  path,
  prop,
  rod,
  rods,
  roundRect,
  rowingBoat,
  sewingMachine,
  small,
  stack,
  tofu,
} from '../../../../kit/index.ts';

/**
 * x is the middle and 0 the ground. The lid is 92 wide, so hives at -42 and 48 just touch: one lid
 * ends at 4, the next begins at 2. It also starts 2 below the top of the box, which hides the
 * joint.
 */
const hive = (x: number) =>
  stack(
    cel(path`M${x - 38},0v-64h76v64z`, '#F2C14E', { inside: line(path`M${x - 50},-32h100`, '#D99A2E', 5) }),
    cel(path`M${x - 46},-62h92v-14h-92z`, '#FFFFFF'),
    fill(ellipse(x, -12, 15, 6), INK),
  );
/**
 * The fire comes first, so that the anvil stands in front of it.
 */
const anvil = stack(
  prop('fire', 90, { x: 46, y: -46 }),
  cel('M-76,-74H30V-56Q6,-50 4,-34L20,0H-50L-34,-34Q-40,-50 -76,-62z', '#7D86A5'),
);
/**
 * Nine drawers, 48 apart across and 42 down. Each is 44 by 36, and its knob is offset by half of
 * that, 22 and 18, to sit in the middle; a new drawer size needs new knob offsets.
 */
const drawers = stack(
  cel(roundRect(-76, -136, 152, 136, 8), '#B5653F'),
  [0, 1, 2].flatMap((row) =>
    [0, 1, 2].map((i) =>
      stack(
        cel(roundRect(i * 48 - 70, row * 42 - 128, 44, 36, 4), '#E0A070', { line: 4 }),
        fill(ellipse(i * 48 - 48, row * 42 - 110, 5), INK),
      ),
    ),
  ),
);
/** Two stones on each other, a handle, and the milk that runs into the trough. */
const mill = stack(
  cel('M-84,-34H84L68,0H-68z', '#9AA5BC'),
  cel(roundRect(-60, -74, 120, 40, 6), '#B9C2D4', {
    inside: line('M-36,-74V-34M-12,-74V-34M12,-74V-34M36,-74V-34', '#8F9AB2', 5),
  }),
  rod('M48,-92H100V-130', '#C98A4E', 9),
  cel(roundRect(-56, -112, 112, 40, 8), '#D5DBE8', {
    inside: line('M-44,-72l16,-40M-16,-72l16,-40M12,-72l16,-40', '#A9B4C8', 5),
  }),
  cel(ellipse(0, -112, 56, 14), '#E8ECF4', { inside: fill(ellipse(-14, -112, 12, 5), INK) }),
  cel('M-44,-60q10,-8 20,0V-30q24,0 24,10H-64q0,-10 20,-10z', '#FFFFFF', { line: 3 }),
);

/** Over the head, 0 between the eyes: what a trade leaves on people, and what no neighbour can lend. */
const tuft = (x: number, y: number, size: number) =>
  cel(ellipse(x - size, y, size) + ellipse(x + size, y, size) + ellipse(x, y - size * 0.5, size * 1.1), '#FFFFFF', {
    line: 4,
  });
/**
 * The foot of the leaf is at 0,0 and its tip 46 above, so it turns about the foot. Family 10 wears
 * three, turned -34, 6 and 42, which spread like a fan.
 */
const leaf = (x: number, y: number, turn: number) =>
  at(cel('M0,0Q-18,-22 0,-46Q18,-22 0,0z', '#4FAE4A', { line: 4, inside: line('M0,-6V-34', '#2F7D3A', 4) }), x, y, {
    turn,
  });
/**
 * x and y are the upper tip, not the middle: the drop at 10,-70 hangs down to -44.
 */
const drop = (x: number, y: number) => cel(path`M${x},${y}q-13,22 0,26q13,-4 0,-26z`, '#8FD4FF', { line: 3.5 });

/**
 * Lies from about 20 to 50 below the eyes, round the mouth. villager draws it at 0.6, so its width
 * of 68 becomes about 41.
 */
const milk = cel(
  'M-34,30Q-18,16 0,24Q18,16 34,30Q38,46 22,44Q14,60 8,46Q0,50 -8,46Q-22,50 -24,44Q-40,44 -34,30z',
  '#FFFFFF',
  {
    line: 4,
  },
);
/**
 * Three strands in one path hang over the crown and down both sides; the fish is drawn last and
 * lies on top of them.
 */
const weed = stack(
  rod('M-62,-38Q-30,-70 0,-62T66,-46M-58,-38Q-74,-10 -60,12T-66,48M62,-46Q76,-20 64,4', '#3E9C6B', 11),
  prop('fish', 54, { x: 16, y: -72 }),
);
/**
 * Both colours are partly transparent, so the face underneath still shows its expression.
 */
const greasepaint = stack(
  fill(ellipse(-34, 4, 27, 30) + ellipse(34, 4, 27, 30), '#F0435C', { opacity: 0.62 }),
  fill('M-9,-52H9L5,-2H-5z', '#FFFFFF', { opacity: 0.9 }),
);
/**
 * The thread is one path drawn twice, ink at 10 and red at 5, which leaves an edge of 2.5 on
 * either side. Both copies must change together.
 */
const pinned = stack(
  line('M46,-70Q86,-40 66,-6T78,46', INK, 10),
  line('M46,-70Q86,-40 66,-6T78,46', '#F0435C', 5),
  rod('M-66,-34L52,-76', '#D5DBE8', 7),
);
/**
 * The three smudges are one fill, so they share one opacity. The stick is drawn around its own
 * middle and can be turned without wandering off.
 */
const chalk = stack(
  fill(ellipse(-36, 22, 22, 15) + ellipse(38, 26, 20, 13) + ellipse(0, 12, 15, 12), '#FFFFFF', { opacity: 0.95 }),
  at(cel(roundRect(-26, -7, 52, 14, 4), '#FFFFFF', { line: 4 }), 66, -8, { turn: -66 }),
);
/**
 * Drawn twice like the thread, with an edge of 3.5. All the ink lies under all the yellow, so
 * strands that cross run together without a dark line between them.
 */
const noodles = stack(
  line('M-64,-46Q-46,-82 -8,-70T58,-58M-60,-44Q-82,-6 -64,14T-70,52M-50,-50Q-66,-10 -52,20', INK, 15),
  line('M-64,-46Q-46,-82 -8,-70T58,-58M-60,-44Q-82,-6 -64,14T-70,52M-50,-50Q-66,-10 -52,20', '#FFD766', 8),
);
/**
 * Families 1 and 2 share this very drawing, so their faces don't tell them apart. What they hold
 * does, and it is their own: pencil and bee.
 */
const washed = stack(drop(-52, 4), drop(44, 16), drop(10, -70), prop('sparkles', 40, { x: -50, y: -54 }));

/** From the top: what somebody of the family holds, what shows on them, and what stands on their terrace. */
export const TRADES: readonly (readonly [mark: Drawing, look: PersonOptions, stands: Drawing])[] = [
  // These two have come straight from washing, and had no time to borrow anything.
  [prop('pencil', 70), { bears: { face: washed } }, at(rods(), 0, -50, { scale: 1.1 })],
  [prop('honeybee', 70), { bears: { face: washed } }, stack(hive(-42), hive(48))],
  [prop('anchor', 70), { bears: { face: milk } }, mill],
  [prop('rose', 60), { bears: { face: weed } }, at(rowingBoat({ width: 170 }), 0, -14)],
  [tofu(70), { bears: { face: greasepaint } }, stack(prop('drum', 100, { x: -36, y: -50 }), at(gong(), 46, -64))],
  [prop('green-book', 70), { bears: { face: pinned } }, at(sewingMachine(), 0, 0)],
  [prop('hammer', 70), { bears: { face: chalk } }, at(blackboard(['1+1=2'], { width: 160, height: 100 }), 0, -66)],
  [prop('thread', 70), { wears: ['soot'] }, anvil],
  [
    prop('teacup-without-handle', 70),
    { bears: { face: stack(tuft(-44, -58, 17), tuft(36, -64, 20), tuft(62, -12, 13)) } },
    stack(prop('ewe', 96, { x: -10, y: -60 }), at(fence(), 0, 0)),
  ],
  [
    prop('herb', 70),
    { bears: { face: stack(leaf(-30, -56, -34), leaf(4, -62, 6), leaf(38, -52, 42)) } },
    prop('teapot', 130, { y: -56 }),
  ],
  [prop('yarn', 70), { mood: 'sick' }, drawers],
  [prop('teddy-bear', 70), { bears: { face: noodles } }, prop('pot-of-food', 140, { y: -62 })],
  [prop('steaming-bowl', 70), { mood: 'sleep' }, small(bed(), 0.42)],
];

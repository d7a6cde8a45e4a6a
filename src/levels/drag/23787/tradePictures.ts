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

const hive = (x: number) =>
  stack(
    cel(path`M${x - 38},0v-64h76v64z`, '#F2C14E', { inside: line(path`M${x - 50},-32h100`, '#D99A2E', 5) }),
    cel(path`M${x - 46},-62h92v-14h-92z`, '#FFFFFF'),
    fill(ellipse(x, -12, 15, 6), INK),
  );
const anvil = stack(
  prop('fire', 90, { x: 46, y: -46 }),
  cel('M-76,-74H30V-56Q6,-50 4,-34L20,0H-50L-34,-34Q-40,-50 -76,-62z', '#7D86A5'),
);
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

/** From the top: what somebody of the family has on, how they look, and what stands on their terrace. */
export const TRADES: readonly (readonly [mark: Drawing, look: PersonOptions, stands: Drawing])[] = [
  [prop('pencil', 70), { outfit: 'dungarees' }, at(rods(), 0, -50, { scale: 1.1 })],
  [prop('honeybee', 70), { wears: ['strawHat'] }, stack(hive(-42), hive(48))],
  [tofu(70), { outfit: 'apron' }, mill],
  [prop('anchor', 70), { outfit: 'sailor' }, at(rowingBoat({ width: 170 }), 0, -14)],
  [prop('rose', 60), { wears: ['operaLady'] }, stack(prop('drum', 100, { x: -36, y: -50 }), at(gong(), 46, -64))],
  [prop('thread', 70), { outfit: 'shirt' }, at(sewingMachine(), 0, 0)],
  [prop('green-book', 70), { outfit: 'school' }, at(blackboard(['1+1=2'], { width: 160, height: 100 }), 0, -66)],
  [prop('hammer', 70), { wears: ['soot'] }, anvil],
  [prop('yarn', 70), { outfit: 'winter' }, stack(prop('ewe', 96, { x: -10, y: -60 }), at(fence(), 0, 0))],
  [prop('teacup-without-handle', 70), { wears: ['bambooHat'] }, prop('teapot', 130, { y: -56 })],
  [prop('herb', 70), { outfit: 'doctor' }, drawers],
  [prop('steaming-bowl', 70), { wears: ['chef'] }, prop('pot-of-food', 140, { y: -62 })],
  [prop('zzz', 70), { mood: 'sleep', outfit: 'pyjamas' }, small(bed(), 0.42)],
];

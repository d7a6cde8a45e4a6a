import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { RotateRopeSaveGear } from '../../../common/machine/RotateRopeSaveGear.ts';

const place = depends((level) => {
  const { phase, nextGear } = level.components[0] as RotateRopeSaveGear;
  const [gear, peg] = nextGear ?? [];
  return phase.isOpen && gear && peg ? [drag(`gearRoot/${gear.key}`, `containerRoot/${peg.key}`)] : [];
});

/** Too large, too small, and merry without use. */
const ideas = [
  drag('gearRoot/loose2', 'containerRoot/peg0'),
  wait(2),
  drag('gearRoot/loose0', 'containerRoot/peg0'),
  wait(2),
  drag('gearRoot/loose0', 'containerRoot/peg1'),
  wait(2),
];

/** The first time it is only thrown back. */
const twice = (gear: string) => [1, 2].flatMap(() => [drag(gear, 'containerRoot/peg2'), wait(3)]);

export default {
  win: [
    ...ideas,
    place,
    wait(4.5),
    place,
    wait(0.6),
    place,
    wait(4.5),
    place,
    wait(0.6),
    place,
    untilOver([wait(1), place], 20),
  ],
  lose: [
    // In the second one it is driven by the first cactus.
    [place, wait(4.5), place, wait(0.6), ...twice('gearRoot/loose2')],
    // In the last corridor the large gear comes first.
    [place, wait(4.5), place, wait(0.6), place, wait(4.5), ...twice('gearRoot/loose0')],
  ],
} satisfies Solution;

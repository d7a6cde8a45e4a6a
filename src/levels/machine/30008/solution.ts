import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { RotateRopeSaveGear } from '../../../common/machine/RotateRopeSaveGear.ts';

const place = depends((level) => {
  const { phase, nextGear } = level.components[0] as RotateRopeSaveGear;
  const [gear, peg] = nextGear ?? [];
  return phase.isOpen && gear && peg ? [drag(`gearRoot/${gear.key}`, `containerRoot/${peg.key}`)] : [];
});

export default {
  win: [place, wait(4.5), place, wait(0.6), place, wait(4.5), place, wait(0.6), place, untilOver([wait(1), place], 20)],
  // In the last corridor the large gear is put straight between the two.
  lose: [
    [place, wait(4.5), place, wait(0.6), place, wait(4.5), drag('gearRoot/loose0', 'containerRoot/peg2'), wait(3)],
  ],
} satisfies Solution;

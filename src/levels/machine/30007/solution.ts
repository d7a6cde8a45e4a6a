import { depends, drag, type Solution, wait } from '../../../common/contract.ts';
import { untilOver } from '../../../common/level/moves.ts';
import type { RotateRopeSave } from '../../../common/machine/physics/RotateRopeSave.ts';

const pull = depends((level) => {
  const { phase, nextHandle } = level.components[0] as RotateRopeSave;
  const [handle, wheel] = nextHandle ?? [];
  return phase.isOpen && handle && wheel ? [drag(`touchRoot/${handle.key}`, `wheelRoot/${wheel.key}`)] : [];
});
const first = [pull, wait(7)];

export default {
  win: [
    ...first,
    pull,
    wait(2.4),
    pull,
    wait(7),
    pull,
    wait(2.4),
    pull,
    wait(2.4),
    pull,
    untilOver([wait(1), pull], 30),
  ],
  lose: [
    // The upper one falls on the lower one.
    [...first, drag('touchRoot/handle1', 'wheelRoot/right'), wait(6)],
    [...first, pull, wait(2.4), pull, wait(7), drag('touchRoot/handle0', 'wheelRoot/left'), wait(4)],
  ],
} satisfies Solution;

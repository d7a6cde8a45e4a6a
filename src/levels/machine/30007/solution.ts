import { depends, drag, type Solution, tap, wait } from '../../../common/contract.ts';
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
    drag('touchRoot/handle0', 'wheelRoot/empty'),
    wait(2),
    tap('dog'),
    wait(1),
    pull,
    wait(2.4),
    pull,
    wait(7),
    // Where the wheel was, where it is now, and how one gets there.
    drag('touchRoot/handle0', 'wheelRoot/hook'),
    wait(2),
    drag('touchRoot/handle0', 'wheelRoot/left'),
    wait(2),
    // Its rope serves somebody as a pillow.
    tap('held2'),
    wait(2),
    tap('him'),
    wait(1),
    pull,
    wait(2.4),
    pull,
    wait(2.4),
    pull,
    untilOver([wait(1), pull], 30),
  ],
  lose: [
    // The upper one falls on the lower one.
    [...first, tap('dog'), wait(1), drag('touchRoot/handle1', 'wheelRoot/right'), wait(6)],
  ],
} satisfies Solution;

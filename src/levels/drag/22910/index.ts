import {
  cutTo,
  effect,
  hide,
  moveTo,
  pause,
  type StripOptions,
  shake,
  show,
  together,
} from '../../../common/drag/index.ts';
import { CALLS, seatOf } from './calls.ts';

/** Nobody is saved under a name, and the next one rings as soon as this one is known. */
export default {
  needs: Object.fromEntries(CALLS.map((id, i) => [id, CALLS.slice(0, i)])),
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  opening: [effect('phone'), shake('phone', 9)],
  runs: Object.fromEntries(
    CALLS.slice(0, -1).map((id, i) => {
      const [x, y] = seatOf(i);
      const next = `call${CALLS[i + 1]}`;
      return [
        id,
        [
          pause(1.3),
          together(moveTo(`bg/${id}`, { x, y, scale: 0.5 }, 0.35), hide(`call${id}`), show(next)),
          effect('phone'),
          shake('phone', 9),
          shake(next, 9),
        ],
      ];
    }),
  ),
  closing: [cutTo('lap')],
} satisfies StripOptions;

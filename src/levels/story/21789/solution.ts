import { type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => inTurn(...names.map((name) => seek(name)));

export default {
  win: [
    ...clues('touch_face', 'touch_knee', 'touch_stick', 'touch_smallPaper'),
    wait(0.3),
    tap('touch_bigPaper'),
    wait(2.3),
    ...clues('touch_hold1'),
    wait(14),
    ...clues('touch_camera'),
    wait(3),
    ...clues('touch_hold2', 'touch_broken', 'touch_phone', 'touch_redLight', 'touch_wheel'),
    wait(9),
    ...clues('touch_accept'),
    wait(7),
  ],
} satisfies Solution;

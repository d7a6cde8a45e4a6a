import { type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => inTurn(...names.map((name) => seek(name)));
const toRun = [
  wait(5),
  ...clues('touch_window'),
  wait(6),
  ...inTurn(seek('smoveNode', [swipe('smoveNode', 0, 50)])),
  ...clues('touch_belt', 'touch_bloodstain', 'touch_shoe', 'touch_watch', 'touch_mask', 'touch_knife', 'touch_hair'),
  wait(6),
];
const toDoor = [...toRun, ...clues('touch_runaway'), wait(11)];

export default {
  win: [
    ...toDoor,
    ...clues('touch_coordinate'),
    wait(2),
    ...clues('touch_styptic', 'touch_hairline', 'touch_necklace', 'touch_bloodstain2', 'touch_hammer'),
    wait(8),
    ...clues('touch_notremember'),
    wait(10),
    ...clues('touch_coordinate2'),
    wait(2),
    ...clues('touch_birthmark', 'touch_ear', 'touch_watch2', 'touch_belt2', 'touch_footprint'),
    wait(8),
    ...clues('touch_remember2'),
    wait(9),
    tap('touch_closedoor'),
    wait(3),
  ],
  lose: [
    [...toRun, ...clues('touch_save'), wait(2)],
    [...toDoor, ...clues('touch_close'), wait(2)],
  ],
} satisfies Solution;

import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek, seekInTurn } from '../../../common/level/moves.ts';

/**
 * The sleeve must be pushed by 50 before touch_watch is sought, because both lie on the same spot.
 * The fan comes last, after the six clues.
 */
const toRun = [
  wait(5),
  ...seekInTurn('touch_window'),
  wait(6),
  ...inTurn(seek('smoveNode', [swipe('smoveNode', 0, 50)])),
  ...seekInTurn('touch_belt', 'touch_bloodstain', 'touch_shoe', 'touch_watch', 'touch_mask', 'touch_knife'),
  wait(2),
  drag('fan', 'killer1'),
  wait(6),
];
/**
 * The long wait leads over to door1, where the next button is.
 */
const toDoor = [...toRun, ...seekInTurn('touch_runaway'), wait(11)];

/**
 * Seek gives a single move and stands alone, seekInTurn gives a list and has to be spread. Bitten
 * is dropped on the footprint before touch_ear is dragged onto it.
 */
export default {
  win: [
    ...toDoor,
    ...seekInTurn('touch_coordinate'),
    wait(2),
    drag('nose', 'touch_styptic'),
    wait(3),
    drag('snap', 'touch_hairline'),
    wait(2),
    ...seekInTurn('touch_necklace'),
    seek('touch_bloodstain2', [swipe('touch_bloodstain2', 40, 0)]),
    wait(2),
    drag('touch_hammer', 'police'),
    wait(8),
    ...seekInTurn('touch_remember'),
    wait(10),
    ...seekInTurn('touch_coordinate2'),
    wait(2),
    seek('touch_birthmark', [swipe('touch_birthmark', 50, 0)]),
    wait(2),
    ...seekInTurn('touch_belt2'),
    wait(2),
    drag('snap2', 'touch_watch2'),
    wait(3),
    drag('bitten', 'touch_footprint'),
    wait(3),
    drag('touch_ear', 'bitten'),
    wait(8),
    ...seekInTurn('touch_remember2'),
    wait(9),
    tap('touch_closedoor'),
    wait(3),
  ],
  lose: [
    [...toRun, ...seekInTurn('touch_save'), wait(2)],
    [...toDoor, ...seekInTurn('touch_close'), wait(2)],
  ],
} satisfies Solution;

/*
 * Plays to the choice once for every ending: by way of the door for the win, by each button for a
 * loss. The shared part finds the clues of all three robots first.
 */
import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

/**
 * Each swipe exceeds the way its rule asks for: 120 against 100, and 80 against 50.
 */
const toChoice = [
  ...inTurn('touch_tattoo', 'touch_box', drag('magnet', 'touch_box'), 'touch_face1'),
  swipe('phoneNode', 0, 120),
  wait(0.4),
  ...inTurn('touch_phone'),
  wait(5),
  ...inTurn('touch_hand', drag('magnet', 'touch_hand'), 'touch_sign', 'touch_dirty'),
  wait(5),
  ...inTurn(drag('magnet', 'touch_clothes'), 'touch_face2', 'touch_finger'),
  swipe('recordingPenNode', -80, 0),
  wait(2),
  drag('bun', 'touch_face2'),
  wait(2),
  swipe('recordingPenNode', -80, 0),
  wait(0.4),
  ...inTurn('touch_recordingPen'),
  wait(6),
];
const choose = (name: string) => [...toChoice, ...inTurn(tap(name)), wait(2)];

/**
 * The magnet must meet the door before the door is touched.
 */
export default {
  win: [
    ...toChoice,
    ...inTurn(drag('magnet', 'b')),
    wait(3),
    drag('magnet', 'touch_door'),
    wait(3),
    ...inTurn('touch_door'),
    wait(2),
  ],
  lose: [choose('touch_button1'), choose('touch_button2'), choose('touch_button3')],
} satisfies Solution;

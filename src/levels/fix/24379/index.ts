import {
  bump,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  resemble,
  show,
  together,
} from '../../../common/fix/index.ts';

/** What is put right behind is right in front. */
const better = (part: string, who: string) => [mend(part), resemble(`c${who}`, `p${who}`)];

/** The boy looks at us first, and then one sees that he yawns. */
export default {
  total: 120,
  photo: 80,
  fixes: [
    {
      on: 'p1_right_hand_box',
      do: 'right',
      id: '1',
      runs: [together(moveTo('p1', { angle: 0 }, 0.3), moveTo('c1', { angle: 0 }, 0.3))],
    },
    { on: 'p2_shoulder', do: 'up', id: '2', runs: better('p2_shoulder', '2') },
    { on: 'p3_hand_box', do: 'up', id: '3', runs: better('p3_hand_box', '1') },
    { on: 'pen_move', do: 'drop', onto: 'pen_stay', id: '4', runs: [hide('pen_move'), bump('pen_stay')] },
    { on: 'p2_pregnant', id: '5', runs: better('p2_pregnant', '2') },
    { on: 'p2_face', id: '6', runs: better('p2_face', '2') },
    { on: 'p3_look_girl', do: 'right', uses: false, id: '7', runs: better('p3_look_girl', '3') },
    { on: 'p3_hand', id: '8', runs: better('p3_hand', '3') },
    { on: 'p2_hair', do: 'up', id: '9', runs: better('p2_hair', '2') },
    { on: 'p3_look_girl', needs: ['7'], id: '10', runs: better('p3_look_girl', '3') },
    { on: 'p1_face_look', do: 'right', id: '11', runs: better('p1_face_look', '1') },
    { on: 'p1_hand', do: 'right', id: '12', runs: better('p1_hand', '1') },
  ],
  closing: [effect('magic'), show('museum', 0.3)],
} satisfies FixSceneOptions;

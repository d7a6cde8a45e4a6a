import {
  bump,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  pause,
  remark,
  resemble,
  show,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** What is put right behind is right in front. */
const better = (part: string, who: string) => [mend(part), resemble(`c${who}`, `p${who}`)];

/** Nobody stands by himself: he leans over because he reaches for the bread, and that because she hides her lunch. */
export default {
  riddle: true,
  total: 120,
  photo: 80,
  fixes: [
    {
      on: 'p1_right_hand_box',
      do: 'right',
      needs: ['3'],
      id: '1',
      runs: [together(moveTo('p1', { angle: 0 }, 0.3), moveTo('c1', { angle: 0 }, 0.3))],
    },
    { on: 'p2_shoulder', do: 'up', id: '2', runs: better('p2_shoulder', '2') },
    { on: 'p2_shoulder', unless: ['2'], again: true, runs: [remark('hides')] },
    { on: 'p3_hand_box', do: 'up', needs: ['12'], id: '3', runs: better('p3_hand_box', '1') },
    { on: 'pen_move', do: 'drop', onto: 'pen_stay', id: '4', runs: [hide('pen_move'), bump('pen_stay')] },
    { on: 'p2_pregnant', id: '5', runs: better('p2_pregnant', '2') },
    { on: 'p2_face', id: '6', runs: better('p2_face', '2') },
    { on: 'p3_look_girl', do: 'right', uses: false, needs: ['6'], id: '7', runs: better('p3_look_girl', '3') },
    { on: 'p3_hand', id: '8', runs: better('p3_hand', '3') },
    { on: 'p2_hair', do: 'up', id: '9', runs: better('p2_hair', '2') },
    { on: 'p3_look_girl', needs: ['7'], id: '10', runs: better('p3_look_girl', '3') },
    { on: 'p1_face_look', do: 'right', needs: ['5'], id: '11', runs: better('p1_face_look', '1') },
    { on: 'p1_hand', do: 'right', needs: ['11'], id: '12', runs: better('p1_hand', '1') },
  ],
  // Just as the clay dries, he yawns again.
  closing: [wear('p3', 'head', 1), wear('c3', 'head', 1), effect('yawn'), pause(0.2), show('museum', 0.15)],
} satisfies FixSceneOptions;

import { bump, effect, type FixSceneOptions, hide, moveTo, show } from '../../../common/fix/index.ts';

/** The boy looks at us first, and then one sees that he yawns. */
export default {
  total: 120,
  photo: 80,
  fixes: [
    { on: 'p1_right_hand_box', do: 'right', way: 20, id: '1', runs: [moveTo('p1', { angle: 0 }, 0.3)] },
    { on: 'p2_shoulder', do: 'up', way: 20, id: '2' },
    { on: 'p3_hand_box', do: 'up', way: 20, id: '3' },
    { on: 'pen_move', do: 'drop', onto: 'pen_stay', id: '4', runs: [hide('pen_move'), bump('pen_stay')] },
    { on: 'p2_pregnant', id: '5' },
    { on: 'p2_face', id: '6' },
    { on: 'p3_look_girl', do: 'right', way: 20, uses: false, id: '7' },
    { on: 'p3_hand', id: '8' },
    { on: 'p2_hair', do: 'up', way: 20, id: '9' },
    { on: 'p3_look_girl', needs: ['7'], id: '10' },
    { on: 'p1_face_look', do: 'right', way: 20, id: '11' },
    { on: 'p1_hand', do: 'right', way: 20, id: '12' },
  ],
  closing: [effect('magic'), show('museum', 0.3)],
} satisfies FixSceneOptions;

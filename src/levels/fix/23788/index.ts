import {
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  hit,
  mend,
  moveBy,
  moveTo,
  say,
  sound,
  swap,
} from '../../../common/fix/index.ts';

/** Mud is not wiped off but hidden, and tells which of two balls went in. The razor pleases twice; its line comes with the second side. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    { on: 'lg_hand_right_box', do: 'up', needs: ['3'], id: '1' },
    { on: 'lg_hand_left_box', do: 'down', needs: ['1'], id: '2' },
    { on: 'harelip', id: '3', runs: [sound('whistle'), mend('harelip')] },
    { on: 'm2_head_box', do: 'right', id: '4', runs: [moveBy('m2', { x: 92 }, 0.3), hide('dirty')] },
    { on: 'basketball', do: 'drop', onto: 'basketball_big', id: '5' },
    { on: 'dirty', again: true, runs: [say('mud')] },
    { on: 'basketball', again: true, runs: [say('muddied')] },
    // The other ball is only a ball.
    { on: 'clean', again: true, runs: [say('clean')] },
    { on: 'clean', do: 'drop', onto: 'basketball_big', hit: () => false, again: true },
    { on: 'm1_hair_box', do: 'right', id: '6' },
    ...['hircus1', 'hircus2'].map(
      (side): Fix => ({
        on: 'razor_move',
        do: 'drop',
        onto: side,
        hit: hit.within(80),
        needs: ['6'],
        partOf: '7',
        points: 10,
        runs: [effect('sweep'), hide(side, 0.3)],
      }),
    ),
    { on: 'rg1_face', needs: ['3'], id: '8' },
    // She collects a fee for each goal, and nobody leaves before.
    { on: 'rg2_face_box', do: 'right', needs: ['5'], id: '9' },
    { on: 'rg1_foot_box', do: 'left', needs: ['8'], id: '10' },
    { on: 'rg2_foot_box', do: 'left', needs: ['9'], id: '11' },
  ],
  closing: [moveTo('cloth', { y: -600 }, 0.4), swap('score', 'score2'), cutTo('thanks')],
} satisfies FixSceneOptions;

import { cutTo, effect, type Fix, type FixSceneOptions, hide, mend, moveTo } from '../../../common/fix/index.ts';

/** They have passed; only their hands, feet and necks do not know it yet, and let go in the order in which one parks: the brake of a hand is somebody's hand. */
export default {
  total: 120,
  riddle: true,
  photo: -30,
  fixes: [
    { on: 'rubbish', id: '1' },
    { on: 'take_eyeglasses', do: 'drop', onto: 'red_g_box', id: '2' },
    { on: 'red_g_body', do: 'right', needs: ['2'], id: '3' },
    { on: 'razor', do: 'drop', onto: 'razor_box', id: '4' },
    { on: 'brown_g_face_box', do: 'right', id: '5', runs: [hide('brown_cap'), mend('brown_g_face_box')] },
    { on: 'blue_b_body', needs: ['10'], id: '6' },
    { on: 'black_g_face_box', needs: ['6'], id: '7' },
    ...(['up', 'down'] as const).map(
      (way): Fix => ({
        on: 'brown_blue_hand_g',
        do: way,
        unless: ['8'],
        id: '8',
        runs: [effect('creak'), mend('brown_blue_hand_g'), mend('blue_hand')],
      }),
    ),
    { on: 'blue_b_love', needs: ['4'], id: '9' },
    { on: 'black_b_foot', do: 'left', needs: ['8'], id: '10' },
    { on: 'black_b_body_box', do: 'up', needs: ['10'], id: '11' },
    {
      on: 'black_b_cap',
      do: 'turn',
      way: 0,
      id: '12',
      uses: true,
      runs: [moveTo('black_b_cap', { y: 10, angle: 0 }, 0.2)],
    },
  ],
  closing: [effect('engine'), cutTo('ride')],
} satisfies FixSceneOptions;

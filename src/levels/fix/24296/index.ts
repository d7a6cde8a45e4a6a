import { bump, effect, type FixSceneOptions, mend, show, swap } from '../../../common/fix/index.ts';

/** Until the shutter clicks nobody says the word; then everybody does. */
export default {
  total: 120,
  photo: 10,
  fixes: [
    { on: 'p2_cover_hand', id: '1' },
    { on: 'loveHand', id: '2' },
    { on: 'lo', do: 'down', id: '3' },
    { on: 'p1_glasses_box', do: 'up', needs: ['1'], id: '4' },
    { on: 'p2_hair', do: 'down', id: '5' },
    { on: 'p2_face_box', id: '6' },
    { on: 'p3_hair', do: 'down', id: '7' },
    { on: 'p3_red_face', do: 'right', id: '8' },
    { on: 'scarf', do: 'drop', onto: 'p1_leg', id: '9' },
    { on: 'handbag', do: 'drop', onto: 'p3_right_hand_box', id: '10' },
    { on: 'skin', do: 'up', id: '11' },
    {
      on: 'cosmetics_box',
      do: 'up',
      uses: true,
      runs: [mend('cosmetics_box'), show('cosmetics'), bump('cosmetics')],
    },
    { on: 'cosmetics', do: 'drop', onto: 'acne', id: '12' },
  ],
  closing: [effect('kidsYay'), swap(['riddle', 'hush', 'grocer'], ['answer', 'shout', 'grocer2']), bump('answer')],
} satisfies FixSceneOptions;

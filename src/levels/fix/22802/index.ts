import { bump, cutTo, effect, type FixSceneOptions, hide, mend, show, swap, wear } from '../../../common/fix/index.ts';

/**
 * Nothing that tells how it is done can be touched while the whole audience looks on, and that is one child. Whoever
 * looks away looks at something, and turns round when it is gone.
 */
export default {
  total: 120,
  riddle: true,
  fixes: [
    { on: 'backdrop', do: 'slide', along: 'left', way: 300, id: '1', runs: [effect('cloth')] },
    { on: 'three_face_box', do: 'right', needs: ['1'], id: '3' },
    { on: 'five_wawa_box', do: 'up', uses: true, done: 'open', runs: [show('wawa'), bump('wawa')] },
    {
      on: 'wawa',
      do: 'drop',
      onto: 'girl_box',
      id: '4',
      runs: [hide('wawa'), mend('girl_box'), wear('one', 'head', 1)],
    },
    { on: 'three_yd_box', do: 'up', needs: ['4'], id: '5' },
    { on: 'three_leg_box', do: 'up', needs: ['4', '5'], id: '6' },
    { on: 'four_face_box', do: 'left', needs: ['10'], id: '7' },
    { on: 'five_face_box', do: 'right', needs: ['9'], id: '8' },
    { on: 'five_hand_box', needs: ['4'], id: '9' },
    {
      on: 'gift',
      do: 'drop',
      onto: 'five_wawa_box',
      needs: ['open'],
      id: '10',
      runs: [hide('gift'), bump('five_wawa_box')],
    },
    { on: 'five_necklace', do: 'drop', onto: 'three_necklace', needs: ['4'], id: '11' },
    { on: 'four_leg', do: 'down', needs: ['4'], id: '12', runs: [swap('four_leg', 'four_leg2')] },
    { on: 'three_good_hair_box', id: '13' },
  ],
  closing: [effect('kidsYay'), cutTo('show')],
} satisfies FixSceneOptions;

import { bump, cutTo, effect, type FixSceneOptions, hide, show, swap } from '../../../common/fix/index.ts';

/** The backdrop is pushed along its rail; everything else is about four people and one trunk. */
export default {
  total: 120,
  fixes: [
    { on: 'backdrop', do: 'slide', along: 'left', way: 300, id: '1', runs: [effect('cloth')] },
    { on: 'three_face_box', do: 'right', id: '3' },
    { on: 'five_wawa_box', do: 'up', uses: true, done: 'open', runs: [show('wawa'), bump('wawa')] },
    { on: 'wawa', do: 'drop', onto: 'girl_box', id: '4' },
    { on: 'three_yd_box', do: 'up', id: '5' },
    { on: 'three_leg_box', do: 'up', id: '6' },
    { on: 'four_face_box', do: 'left', id: '7' },
    { on: 'five_face_box', do: 'right', id: '8' },
    { on: 'five_hand_box', id: '9' },
    {
      on: 'gift',
      do: 'drop',
      onto: 'five_wawa_box',
      needs: ['open'],
      id: '10',
      runs: [hide('gift'), bump('five_wawa_box')],
    },
    { on: 'five_necklace', do: 'drop', onto: 'three_necklace', id: '11' },
    { on: 'four_leg', do: 'down', id: '12', runs: [swap('four_leg', 'four_leg2')] },
    { on: 'three_good_hair_box', id: '13' },
  ],
  closing: [effect('kidsYay'), cutTo('show')],
} satisfies FixSceneOptions;

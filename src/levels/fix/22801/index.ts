import { bump, cutTo, effect, type FixSceneOptions, hide, show, swap } from '../../../common/fix/index.ts';

/** Twelve things from four other films; the table stands before all of them. */
export default {
  total: 120,
  fixes: [
    { on: 'man_head', do: 'left', id: '1' },
    { on: 'desk', do: 'drop', onto: 'man_winGlass', id: '2' },
    { on: 'bag', do: 'up', uses: true, runs: [show('lifter'), bump('lifter')] },
    { on: 'lifter', do: 'drop', onto: 'woman_nose_box', id: '3' },
    {
      on: 'trashcan_cover',
      do: 'drop',
      onto: 'trashcanPos',
      id: '4',
      runs: [hide('trashcan_cover'), bump('trashcanPos')],
    },
    { on: 'woman_leg', do: 'down', id: '5' },
    { on: 'bowl', do: 'drop', onto: 'buddha', id: '6', runs: [hide('bowl'), swap('buddha', 'feast')] },
    { on: 'girl_hand_lock', id: '7' },
    { on: 'girl_dress', do: 'down', id: '8' },
    { on: 'girl_mouth', id: '9' },
    { on: 'tissue', do: 'drop', onto: 'boy_tears', id: '10' },
    { on: 'boy_cloth', do: 'down', id: '11' },
    { on: 'boy_hand_love', id: '12' },
  ],
  closing: [effect('tab'), cutTo('dinner')],
} satisfies FixSceneOptions;

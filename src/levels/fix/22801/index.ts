import { bump, cutTo, effect, type FixSceneOptions, hide, mend, say, show, swap } from '../../../common/fix/index.ts';

/** Twelve things from four other films, and what troubles one of them belongs to another one. */
export default {
  total: 120,
  fixes: [
    // He looks where the real food is, until it stands before the camera.
    { on: 'man_head', do: 'left', needs: ['6'], id: '1' },
    { on: 'desk', do: 'drop', onto: 'man_winGlass', needs: ['4'], id: '2' },
    { on: 'desk', do: 'drop', onto: 'man_winGlass', again: true, runs: [say('sip')] },
    { on: 'bag', do: 'up', uses: true, runs: [show('lifter'), bump('lifter')] },
    { on: 'lifter', do: 'drop', onto: 'woman_nose_box', id: '3' },
    {
      on: 'trashcan_cover',
      do: 'drop',
      onto: 'trashcanPos',
      id: '4',
      runs: [effect('sweep'), hide('trashcan_cover'), swap('trashcanPos', 'clean'), bump('clean')],
    },
    { on: 'woman_leg', do: 'down', id: '5' },
    {
      on: 'bowl',
      do: 'drop',
      onto: 'buddha',
      needs: ['5'],
      id: '6',
      runs: [hide('bowl'), swap('buddha', 'feast')],
    },
    { on: 'bowl', do: 'drop', onto: 'buddha', again: true, runs: [bump('woman_leg'), say('hers')] },
    // She fears the witch's nose at the table.
    { on: 'girl_hand_lock', needs: ['3'], id: '7' },
    { on: 'girl_dress', do: 'down', needs: ['7'], id: '8' },
    { on: 'girl_dress', do: 'down', again: true, runs: [say('tied')] },
    { on: 'girl_mouth', needs: ['7'], id: '9' },
    // It wipes off as well as it is tapped away.
    { on: 'tissue', do: 'drop', onto: 'girl_mouth', id: '9', runs: [mend('girl_mouth')] },
    { on: 'tissue', do: 'drop', onto: 'boy_tears', needs: ['6'], id: '10' },
    { on: 'tissue', do: 'drop', onto: 'boy_tears', again: true, runs: [bump('buddha'), say('again')] },
    { on: 'boy_cloth', do: 'down', needs: ['12'], id: '11' },
    { on: 'boy_cloth', do: 'down', again: true, runs: [say('single')] },
    { on: 'boy_hand_love', needs: ['6'], id: '12' },
  ],
  closing: [effect('tab'), cutTo('dinner')],
} satisfies FixSceneOptions;

import {
  bump,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  say,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/**
 * Until the shutter clicks nobody says the word; then everybody does. What wears purple or points at it has to go first,
 * and no hand is free before the other one behaves.
 */
export default {
  total: 120,
  photo: 10,
  riddle: true,
  fixes: [
    {
      on: 'p2_cover_hand',
      needs: ['2', '6'],
      id: '1',
      runs: [mend('p2_cover_hand'), wear('p1', 'head', 1)],
    },
    // The prize is hush money, too.
    {
      on: 'money',
      do: 'drop',
      onto: 'p1_all',
      needs: ['1'],
      done: 'hush',
      runs: [hide('money'), effect('coin'), mend('p1_hush'), wear('p1', 'head', 2), say('counts')],
    },
    { on: 'loveHand', id: '2' },
    { on: 'lo', do: 'down', id: '3' },
    { on: 'p1_glasses_box', do: 'up', needs: ['hush'], id: '4' },
    { on: 'p2_hair', do: 'down', id: '5' },
    { on: 'p2_face_box', id: '6' },
    { on: 'p3_hair', do: 'down', id: '7' },
    { on: 'p3_red_face', do: 'right', id: '8' },
    { on: 'scarf', do: 'drop', onto: 'p1_leg', id: '9' },
    // One leaf is hidden in a wood.
    {
      on: 'aubergine',
      do: 'drop',
      onto: 'grocer',
      done: 'stash',
      runs: [hide('aubergine'), bump('grocer'), say('stash')],
    },
    { on: 'handbag', do: 'drop', onto: 'p3_right_hand_box', unless: ['stash'], again: true, runs: [say('peeps')] },
    { on: 'handbag', do: 'drop', onto: 'p3_right_hand_box', needs: ['8'], id: '10' },
    { on: 'skin', do: 'up', needs: ['9'], id: '11' },
    {
      on: 'cosmetics_box',
      do: 'up',
      uses: true,
      runs: [mend('cosmetics_box'), show('cosmetics'), bump('cosmetics')],
    },
    { on: 'cosmetics', do: 'drop', onto: 'acne', needs: ['1'], id: '12' },
  ],
  // He may say it at last.
  closing: [
    effect('kidsYay'),
    swap(['riddle', 'hush', 'grocer', 'p1', 'balloon'], ['answer', 'shout', 'grocer2', 'shouter']),
    wear('p2', 'whole', 1),
    wear('p3', 'whole', 1),
    moveTo('p2', { x: -236, y: -430 }, 0),
    moveTo('p3', { x: 236, y: -430 }, 0),
    bump('shouter'),
  ],
} satisfies FixSceneOptions;

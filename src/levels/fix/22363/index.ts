import {
  bump,
  cutTo,
  effect,
  type FixSceneOptions,
  hide,
  moveBy,
  play,
  say,
  show,
  swap,
} from '../../../common/fix/index.ts';

/** Nobody has come who has not signed: so long he shows his back. The ox pretends as long as the sign keeps oxen out, and only what drew the Milky Way can write on it. */
export default {
  total: 120,
  fixes: [
    { on: 'c_eye_box', needs: ['13'], id: '1' },
    { on: 'c_eye_box', again: true, runs: [say('kept')] },
    {
      on: 'mirrorBox',
      do: 'drop',
      onto: 'cowgirl',
      needs: ['1', '13'],
      id: '2',
      runs: [
        hide('mirrorBox'),
        show('jingzi'),
        effect('magic'),
        play('jingzi', 'animation'),
        hide('jingzi'),
        swap('cowgirl', ['cowcow', 'cc_cloth']),
      ],
    },
    {
      on: 'mirrorBox',
      do: 'drop',
      onto: 'cowgirl',
      unless: ['13'],
      again: true,
      runs: [bump('cowgirl'), say('3')],
    },
    { on: 'mirrorBox', do: 'drop', onto: 'cowgirl', again: true, runs: [bump('cowgirl'), say('half')] },
    { on: 'cc_cloth', do: 'drop', onto: 'girl_body', id: '4' },
    { on: 'penBox', do: 'up', uses: true, runs: [show('pen'), bump('pen')] },
    { on: 'pen', do: 'drop', onto: 'bird1Box', id: '5', runs: [effect('write'), hide('pen'), bump('bird1Box')] },
    // Who bends down for his trousers afterwards is as tousled as before.
    { on: 'm_noHair', do: 'down', needs: ['7', '8'], id: '6' },
    { on: 'manBox', do: 'right', needs: ['5'], id: '7', runs: [hide('manBox'), swap('manBack', 'man')] },
    { on: 'left_w', do: 'up', needs: ['7'], partOf: '8' },
    { on: 'right_w', do: 'up', needs: ['7'], partOf: '8' },
    // He keeps something warm for her, until she has eaten.
    { on: 'm_cloth_cover', do: 'up', needs: ['7', '10'], id: '9' },
    {
      on: 'bird3Box',
      do: 'left',
      uses: true,
      runs: [moveBy('bird3Box', { x: -80, y: 30 }, 0.3), show('egg')],
    },
    { on: 'egg', do: 'drop', onto: 'g_hungry', id: '10' },
    // He knows his ox, and his father, but not this aunt.
    { on: 'babyBox', needs: ['2', '7'], id: '11' },
    { on: 'babyBox', unless: ['7'], again: true, runs: [say('back')] },
    { on: 'babyBox', again: true, runs: [say('stranger')] },
    { on: 'g_cover1', needs: ['11'], id: '12' },
    {
      on: 'moveHairpin',
      do: 'drop',
      onto: 'g_word_box',
      id: '13',
      runs: [effect('write'), hide('moveHairpin'), swap('g_word_box', 'g_word_box2')],
    },
  ],
  closing: [effect('bird'), cutTo('wade'), effect('cow')],
} satisfies FixSceneOptions;

import {
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  show,
  swap,
  together,
  wear,
} from '../../../common/fix/index.ts';

/** One hive is not shut: as long as bees may come out, veil, song, smoke and a bent back all have their reason. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    { on: 'veil', do: 'drop', onto: 'wift_veil', needs: ['7'], id: '1', runs: [hide('veil'), mend('wife_smile_box')] },
    { on: 'gma_hand_box', id: '2' },
    {
      on: 'gma_box',
      do: 'left',
      needs: ['2'],
      id: '3',
      runs: [together(moveTo('gma', { x: -186 }, 0.5), moveTo('husband', { x: -34 }, 0.5))],
    },
    { on: 'shoes', do: 'drop', onto: 'husband_bad_shoe', id: '4' },
    { on: 'husband_stockings', do: 'up', needs: ['4'], id: '5' },
    { on: 'husband_body_box', do: 'up', needs: ['7'], id: '6', runs: [moveTo('husband', { angle: 0 }, 0.25)] },
    {
      on: 'stone_move',
      do: 'drop',
      onto: 'stone',
      id: '7',
      runs: [
        hide('peeks'),
        moveTo('lid', { angle: 0, x: 302, y: -334 }, 0.2),
        moveTo('stone_move', { x: 302, y: -296, scale: 0.8 }, 0.1),
      ],
      uses: true,
    },
    { on: 'redRose_move', do: 'drop', onto: 'red_take', id: '8' },
    { on: 'wife_smile_box', needs: ['1'], id: '9' },
    { on: 'wife_cloth_box', do: 'left', id: '10', runs: [swap('wife_cloth_box', 'spread')] },
    { on: 'mic_box', needs: ['7'], id: '11' },
    { on: 'red_let', needs: ['7'], partOf: '12' },
    { on: 'green_let', needs: ['7'], partOf: '12' },
  ],
  closing: [
    effect('bee'),
    hide(['honey', 'near']),
    wear('gmaBody', 'whole', 1),
    wear('gpa', 'whole', 1),
    wear('groomBody', 'head', 1),
    wear('wife', 'leftArm', 1),
    wear('wife', 'rightArm', 1),
    together(moveTo('gma', { x: -290, y: -446, scale: 1.04 }, 0.6), show(['bees', 'late'], 0.5)),
  ],
} satisfies FixSceneOptions;

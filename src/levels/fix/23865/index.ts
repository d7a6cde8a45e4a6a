import {
  cutTo,
  effect,
  type FixSceneOptions,
  hide,
  mend,
  moveTo,
  say,
  swap,
  together,
} from '../../../common/fix/index.ts';

/** One hive is not shut: as long as bees may come out, veil, song, smoke and a bent back all have their reason. */
export default {
  total: 120,
  riddle: true,
  fixes: [
    { on: 'veil', do: 'drop', onto: 'wift_veil', needs: ['7'], id: '1', runs: [hide('veil'), mend('wife_smile_box')] },
    // In boots like these he would run.
    { on: 'gma_hand_box', needs: ['4'], id: '2' },
    {
      on: 'gma_box',
      do: 'left',
      needs: ['2'],
      id: '3',
      runs: [together(moveTo('gma', { x: -186 }, 0.5), moveTo('husband', { x: -34 }, 0.5))],
    },
    { on: 'shoes', do: 'drop', onto: 'husband_bad_shoe', needs: ['7'], id: '4' },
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
        moveTo('stone_move', { x: 338, y: -296, scale: 0.7 }, 0.1),
      ],
      uses: true,
    },
    { on: 'redRose_move', do: 'drop', onto: 'red_take', id: '8' },
    // She laughs with her whole dress, and bees are asleep on its hem.
    { on: 'wife_smile_box', needs: ['1', '10'], id: '9' },
    { on: 'wife_smile_box', needs: ['10'], unless: ['1'], again: true, runs: [say('hat')] },
    // What they hold they only leave for something sweeter, and that is a vase so far.
    {
      on: 'honey',
      do: 'drop',
      onto: 'wife_cloth_box',
      needs: ['8'],
      done: 'honey',
      uses: true,
      runs: [
        effect('bee'),
        moveTo('honey', { x: 268, y: -284, scale: 0.84 }, 0.2),
        moveTo('tugs', { x: 216, y: -270, scale: 0.5 }, 0.5),
      ],
    },
    { on: 'honey', again: true, runs: [say('honey')] },
    { on: 'wife_cloth_box', do: 'left', needs: ['honey'], id: '10', runs: [swap('wife_cloth_box', 'spread')] },
    // Song and smoke are for whoever is still awake, those at the hem, too.
    { on: 'mic_box', needs: ['7', '10'], id: '11' },
    { on: 'red_let', needs: ['7', '10'], partOf: '12' },
    { on: 'green_let', needs: ['7', '10'], partOf: '12' },
  ],
  closing: [effect('bee'), cutTo('inlaws')],
} satisfies FixSceneOptions;

import { bump, effect, type FixSceneOptions, hide, mend, moveTo, show, swap, wear } from '../../../common/fix/index.ts';

/** The old man sleeps by the noise of the machine, and wakes when it stops; the thief shows no face before he wears the firm's clothes. */
export default {
  total: 130,
  riddle: true,
  fixes: [
    { on: 'face1Box', needs: ['10'], id: '1' },
    { on: 'hand1Box', needs: ['1'], id: '2' },
    { on: 'iron', do: 'drop', onto: 'ironBox', needs: ['2'], id: '3' },
    { on: 'clothSmall', do: 'drop', onto: 'cloth1Box', id: '4' },
    { on: 'face2Box', do: 'up', way: 30, uses: false, needs: ['8'], id: '5' },
    { on: 'face2Box', do: 'right', way: 30, uses: false, needs: ['5'], id: '6' },
    { on: 'circle', do: 'drop', onto: 'cakeBox', id: '7', runs: [hide('circle'), mend('cakeBox', 'face3Box')] },
    {
      on: 'clothBig',
      do: 'drop',
      onto: 'cloth2Box',
      id: '8',
      runs: [hide('clothBig'), mend('cloth2Box', 'cloth3Box')],
    },
    { on: 'barBox', id: '9' },
    { on: 'switchBox', id: '10', runs: [effect('brake'), hide('spill', 0.2), swap('switchBox', 'switchBox2')] },
    { on: 'glove', do: 'drop', onto: 'hand2Box', id: '11' },
    { on: 'hand3Box', needs: ['7'], id: '12' },
    { on: 'cloth3Box', do: 'up', way: 30, needs: ['8'], id: '13', runs: [wear('p2', 'lapel', 0)] },
  ],
  closing: [
    effect('boom'),
    swap('lid', 'printed'),
    bump('printed'),
    hide(['switchBox2', 'claim']),
    show(['ribbon', 'slip']),
    wear('p1', 'head', 2),
    wear('p2', 'head', 3),
    show('customer', 0),
    moveTo('customer', { x: 232 }, 0.6),
  ],
} satisfies FixSceneOptions;

import {
  bump,
  cutTo,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  pause,
  remark,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/** What somebody holds is tapped, or pulled out of the hand whichever way. */
const takenFrom = (on: string, fix: Omit<Fix, 'on' | 'do'>): Fix[] =>
  (['tap', 'pull', 'up', 'down'] as const).map((how) => ({ on, do: how, ...fix }) as Fix);

/** The old man sleeps by the noise of the machine, and wakes when it stops; the thief shows no face before he wears the firm's clothes. */
export default {
  total: 130,
  riddle: true,
  fixes: [
    { on: 'face1Box', needs: ['10'], id: '1' },
    ...takenFrom('hand1Box', { needs: ['1'], id: '2' }),
    { on: 'iron', do: 'drop', onto: 'ironBox', needs: ['2'], id: '3' },
    { on: 'clothSmall', do: 'drop', onto: 'cloth1Box', id: '4' },
    // The arrows tell the way; a finger that turns him another way has still turned him.
    {
      on: 'face2Box',
      do: 'pull',
      way: 30,
      uses: false,
      needs: ['8'],
      id: '5',
      runs: [mend('face2Box'), wear('p2', 'up', 1), wear('p2', 'ahead', 1), show('noseBox')],
    },
    // He looks up already: the same way once more turns nothing.
    ...['face2Box', 'noseBox'].flatMap((on) => [
      ...(['right', 'left', 'down'] as const).map(
        (way): Fix => ({
          on,
          do: way,
          way: 30,
          uses: false,
          needs: ['5'],
          unless: ['6'],
          id: '6',
          runs: [mend('face2Box'), wear('p2', 'ahead', 0), hide('noseBox')],
        }),
      ),
      { on, do: 'up', way: 30, needs: ['5'], unless: ['6'], again: true, runs: [remark('door')] } satisfies Fix,
    ]),
    { on: 'noseBox', again: true, runs: [remark('door')] },
    // A finger that only taps is told which way it goes.
    { on: 'face2Box', again: true, unless: ['8'], runs: [remark('5?')] },
    { on: 'face2Box', again: true, unless: ['5'], runs: [remark('bow')] },
    { on: 'face2Box', again: true, unless: ['6'], runs: [remark('door')] },
    { on: 'circle', do: 'drop', onto: 'cakeBox', id: '7', runs: [hide('circle'), mend('cakeBox', 'face3Box')] },
    {
      on: 'clothBig',
      do: 'drop',
      onto: 'cloth2Box',
      id: '8',
      runs: [hide('clothBig'), mend('cloth2Box', 'cloth3Box')],
    },
    ...takenFrom('barBox', { id: '9' }),
    { on: 'switchBox', id: '10', runs: [effect('brake'), hide('spill', 0.2), swap('switchBox', 'switchBox2')] },
    ...['hand2Box', 'hand4Box', 'barBox'].map(
      (onto): Fix => ({
        on: 'glove',
        do: 'drop',
        onto,
        id: '11',
        runs: [hide('glove'), mend('hand2Box', 'hand4Box')],
      }),
    ),
    ...takenFrom('hand3Box', { needs: ['7'], id: '12', runs: [mend('hand3Box'), show('emptyHand')] }),
    ...(['tap', 'pull'] as const).flatMap((how): Fix[] => [
      { on: 'emptyHand', do: how, again: true, points: 0, runs: [remark('empty')] },
      { on: 'face3Box', do: how, again: true, points: 0, runs: [remark('bun')] },
    ]),
    ...(['tap', 'pull'] as const).map((how): Fix => ({ on: 'spill', do: how, again: true, runs: [remark('spill')] })),
    // No arrow on this one: the lid shows how it is worn, and it is buttoned with whatever a finger does.
    ...(['tap', 'pull'] as const).map(
      (how): Fix => ({
        on: 'cloth3Box',
        do: how,
        needs: ['8'],
        unless: ['13'],
        id: '13',
        runs: [wear('p2', 'lapel', 0)],
      }),
    ),
  ],
  closing: [
    effect('boom'),
    swap('lid', 'printed'),
    bump('printed'),
    // Nobody's head before the promise.
    moveBy('p2', { y: -76 }, 0.2),
    hide(['switchBox2', 'claim']),
    show(['ribbon', 'slip']),
    wear('p1', 'head', 2),
    wear('p2', 'head', 3),
    show('customer', 0),
    moveTo('customer', { x: 232 }, 0.35),
    pause(0.3),
    cutTo('street'),
  ],
} satisfies FixSceneOptions;

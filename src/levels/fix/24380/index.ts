import {
  aside,
  bump,
  effect,
  type Fix,
  type FixSceneOptions,
  hide,
  mend,
  moveBy,
  moveTo,
  show,
  swap,
  wear,
} from '../../../common/fix/index.ts';

/**
 * Ghosts have no reflection: each has to be told by a neighbour who looks at them and can speak, and so it goes round. What the
 * camera sees of all this is another matter.
 */
export default {
  riddle: true,
  total: 120,
  photo: 0,
  fixes: [
    {
      on: 'mosquito',
      do: 'drop',
      onto: 'p2_cheeks',
      id: '1',
      runs: [mend('p2_cheeks'), effect('drink'), swap('mosquito', 'full'), bump('full')],
    },
    ...(['left', 'right'] as const).map(
      (way): Fix => ({
        on: 'p1_face_turn',
        do: way,
        unless: ['2'],
        id: '2',
        runs: [mend('p1_face_turn', 'p1_mouth')],
      }),
    ),
    { on: 'p1_mouth', needs: ['2', '11'], id: '3', runs: [wear('p1', 'fangs', 0)] },
    { on: 'p1_silk', do: 'up', id: '4' },
    { on: 'p1_cloth', needs: ['4', '3'], id: '5' },
    { on: 'p1_hand', do: 'down', needs: ['11'], id: '6' },
    { on: 'p2_suit', do: 'turn', way: 0, needs: ['2'], id: '7', runs: [moveTo('p2_suit', { angle: 0 }, 0.1)] },
    {
      on: 'p2_jaw',
      do: 'up',
      needs: ['2'],
      id: '8',
      runs: [moveBy('p2_jaw', { y: 60 }, 0.15), hide('p2_jaw'), mend('p2_face')],
    },
    { on: 'p2_left_hand', do: 'down', needs: ['2'], id: '9' },
    { on: 'p3_pregnancy', needs: ['8'], id: '10' },
    { on: 'p3_old_face', do: 'down', needs: ['8'], id: '11' },
    { on: 'puff', do: 'drop', onto: 'p3_white', needs: ['8'], id: '12' },
  ],
  closing: [
    hide(['p1', 'p2', 'p3', 'p2_suit', 'full', 'hand']),
    show(['fangClaps', 'oldClaps', 'baiClaps', 'star']),
    swap('blank', 'print'),
    effect('applause'),
    aside(bump('print'), bump('star')),
  ],
} satisfies FixSceneOptions;

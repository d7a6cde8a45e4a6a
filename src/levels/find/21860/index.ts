import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  moveBy,
  type Step,
  show,
} from '../../../common/find/index.ts';

/** A press of any length uncovers what the pothos keeps for itself. */
const pressed = (cover: string, id: number, runs: readonly Step[]): FindRule => ({
  on: cover,
  uses: true,
  bares: id,
  runs: [...runs],
});

export default {
  rules: [
    // A report is accepted when it is wet.
    {
      on: 'can',
      do: 'drop',
      onto: 'chief',
      uses: true,
      find: '7',
      runs: [effect('splash'), hide('can'), bump('chief')],
    },
    pressed('13_touchShowNodelong', 9, [moveBy('13_touchShowNodelong', { x: -190 }, 0.3)]),
    pressed('14_touchShowNodelong', 1, [moveBy('14_touchShowNodelong', { angle: 110 }, 0.3)]),
    pressed('15_touchShowNodelong', 10, [effect('cloth'), hide('15_touchShowNodelong'), show('beam')]),
    pressed('eyeNode', 5, [moveBy('eyeNode', { y: 74 }, 0.2)]),
  ],
  // The end of the quarter: the board is turned round.
  closing: [
    effect('tada'),
    hide([
      'eyeNode',
      '13_touchShowNodelong',
      '14_touchShowNodelong',
      'thing9',
      'thing10',
      'beam',
      'boss',
      'thing2',
      'thing6',
    ]),
    show(['quarter', 'growth']),
  ],
} satisfies FindOptions;

import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  pause,
  remark,
  show,
} from '../../../common/find/index.ts';

/**
 * A dummy that moves is told on: whoever watches by the door has to be found before she can come near the two.
 * Four covers: a box and the fridge are tapped, the pocket slides up, the door to the left. What is in the pocket has been cut out of what is in the box.
 */
export default {
  rules: [
    ...[5, 7, 9, 10].map(
      (id): FindRule => ({
        on: `${id}_touchShowNode`,
        again: true,
        unless: ['8'],
        runs: [
          remark(`${id}?`),
          bump('peek'),
          show(['shout', 'sack']),
          effect('boing'),
          bump('sack'),
          pause(1.8),
          hide(['shout', 'sack'], 0.2),
        ],
      }),
    ),
    { on: '102_touchShowNode', uses: true, bares: 2, runs: [hide('102_touchShowNode')] },
    { on: '103_touchShowNode', uses: true, bares: 3, runs: [effect('creak'), hide('103_touchShowNode')] },
    { on: '104_touchShowNode', do: 'up', way: 30, uses: true, bares: 4, runs: [hide('104_touchShowNode', 0.2)] },
    {
      on: '108_touchShowNode',
      do: 'left',
      way: 24,
      uses: true,
      bares: 8,
      runs: [effect('creak'), hide(['108_touchShowNode', 'peek'], 0.2)],
    },
    // The head goes back to the photo it was cut from.
    {
      on: '4_touchShowNode',
      do: 'drop',
      onto: '2_touchShowNode',
      needs: ['2'],
      find: '4',
      uses: true,
      runs: [show('whole'), effect('twinkle')],
    },
    { on: '4_touchShowNode', again: true, unless: ['4'], runs: [remark('4?')] },
    // Soup does not dye.
    {
      on: 'cloth',
      do: 'drop',
      onto: '6_touchShowNode',
      find: '6',
      uses: true,
      runs: [hide('cloth'), effect('bubbles'), show('greened')],
    },
    { on: '6_touchShowNode', again: true, unless: ['6'], runs: [remark('6?')] },
  ],
  needs: { 5: ['8'], 7: ['8'], 9: ['8'], 10: ['8'] },
  takes: [4],
  // Each find is a seam of her dress.
  does: { '9+10': [show('half', 0.3)], '1+5+6': [show('dress', 0.3)] },
  closing: [cutTo('fit')],
} satisfies FindOptions;

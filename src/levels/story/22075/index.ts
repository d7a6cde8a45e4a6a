import { cutTo, effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Four covers: a box and the fridge are tapped, the pocket slides up, the door to the left. */
export default {
  rules: [
    { on: '102_touchShowNode', uses: true, bares: 2, runs: [hide('102_touchShowNode')] },
    { on: '103_touchShowNode', uses: true, bares: 3, runs: [effect('creak'), hide('103_touchShowNode')] },
    { on: '104_touchShowNode', do: 'up', way: 30, uses: true, bares: 4, runs: [hide('104_touchShowNode', 0.2)] },
    {
      on: '108_touchShowNode',
      do: 'left',
      way: 100,
      uses: true,
      bares: 8,
      runs: [effect('creak'), hide('108_touchShowNode', 0.2)],
    },
  ],
  // Each find is a seam of her dress.
  does: { '9+10': [show('half', 0.3)], '1+5+6': [show('dress', 0.3)] },
  closing: [cutTo('fit')],
} satisfies FindOptions;

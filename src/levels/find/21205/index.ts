import { effect, type FindOptions, hide, look, moveBy, show, wear } from '../../../common/find/index.ts';

/** In the grass behind the bush stands what weighed them all. What is found goes, so that the shop is seen. */
export default {
  takes: [1, 2, 7, 11, 12],
  rules: [
    {
      on: 'caocong',
      do: 'right',
      way: 60,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), moveBy('caocong', { x: 120 }, 0.4)],
    },
  ],
  closing: [
    show('monger'),
    hide(['dark', 'wild', 'thing4', 'thing10'], 0.3),
    effect('splash'),
    wear('grandpa', 'whole', 1),
    look('shop'),
    look('grandpa'),
  ],
} satisfies FindOptions;

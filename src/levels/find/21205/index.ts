import { effect, type FindOptions, moveBy, show } from '../../../common/find/index.ts';

/** In the grass behind the bush stands what weighed them all. */
export default {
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
  closing: [effect('splash'), show('monger', 0.3)],
} satisfies FindOptions;

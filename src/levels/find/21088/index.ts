import { cutTo, effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** It is six: the people are still busy, their shadows have left. Of two under a parasol only the shadows tell. */
export default {
  rules: [
    { on: 'parasol', do: 'slide', along: 'right', way: 80, bares: 8, runs: [effect('cloth'), hide('parasol', 0.2)] },
  ],
  closing: [cutTo('evening')],
} satisfies FindOptions;

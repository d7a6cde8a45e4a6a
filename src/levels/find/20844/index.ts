import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** Two are seen through only when the curtain and the quilt have been lifted. */
export default {
  rules: [
    { on: 'lianzi', uses: true, bares: 11, runs: [effect('cloth'), hide('lianzi')] },
    { on: 'beizi', uses: true, bares: 8, runs: [effect('cloth'), hide('beizi')] },
  ],
} satisfies FindOptions;

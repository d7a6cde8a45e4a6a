import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Two are seen through only when the curtain and the quilt have been lifted. */
export default {
  rules: [
    { on: 'lianzi', uses: true, done: 'curtain', runs: [effect('cloth'), hide('lianzi'), show('thing11')] },
    { on: 'beizi', uses: true, done: 'quilt', runs: [effect('cloth'), hide('beizi'), show('thing8')] },
  ],
  needs: { 8: ['quilt'], 11: ['curtain'] },
} satisfies FindOptions;

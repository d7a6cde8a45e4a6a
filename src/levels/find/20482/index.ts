import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Somebody small is spitting from the litter bin. */
export default {
  rules: [
    { on: 'tong', uses: true, done: 'bin', runs: [effect('creak'), hide('tong'), show('tongkai'), show('thing9')] },
  ],
  needs: { 9: ['bin'] },
} satisfies FindOptions;

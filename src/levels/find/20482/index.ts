import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Somebody small is spitting from the litter bin. */
export default {
  rules: [{ on: 'tong', uses: true, bares: 9, runs: [effect('creak'), hide('tong'), show('tongkai')] }],
} satisfies FindOptions;

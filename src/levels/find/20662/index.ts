import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The briefcase in the last row has to be opened before one believes it. */
export default {
  rules: [{ on: 'baobao', uses: true, done: 'bag', runs: [effect('click'), hide('baobao'), show('thing2')] }],
  needs: { 2: ['bag'] },
} satisfies FindOptions;

import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Behind the double door waits his mother. */
export default {
  rules: [{ on: 'men1', uses: true, bares: 12, runs: [effect('door'), hide('men1'), show('men2')] }],
} satisfies FindOptions;

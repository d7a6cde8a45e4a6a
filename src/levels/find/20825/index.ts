import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Behind the double door waits his mother. */
export default {
  rules: [{ on: 'men1', uses: true, done: 'door', runs: [effect('door'), hide('men1'), show(['men2', 'thing12'])] }],
  needs: { 12: ['door'] },
} satisfies FindOptions;

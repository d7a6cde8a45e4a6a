import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** Behind the double door waits his mother, and he bends down to her. */
export default {
  rules: [
    { on: 'towel', do: 'slide', along: 'right', way: 80, bares: 2, runs: [effect('cloth'), hide('towel')] },
    { on: 'men1', uses: true, bares: 12, runs: [effect('door'), hide('men1'), show('men2')] },
  ],
  closing: [hide(['here', 'teacher', 'kid1', 'thing12', 'thing6', 'thing3', 'bench', 'thing10', 'thing2'])],
} satisfies FindOptions;

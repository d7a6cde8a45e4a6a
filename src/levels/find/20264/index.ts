import { effect, type FindOptions, hide, show } from '../../../common/find/index.ts';

/** The octopus has put on all eight boots inside the shell. */
export default {
  rules: [{ on: 'beike', uses: true, done: 'shell', runs: [effect('bubbles'), hide('beike'), show('thing5')] }],
  needs: { 5: ['shell'] },
} satisfies FindOptions;

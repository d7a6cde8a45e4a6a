import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** The octopus has put on all eight boots inside the shell. */
export default {
  rules: [{ on: 'beike', uses: true, bares: 5, runs: [effect('bubbles'), hide('beike')] }],
} satisfies FindOptions;

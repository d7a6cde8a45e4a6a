import { effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** The briefcase in the last row has to be opened before one believes it. */
export default {
  rules: [{ on: 'baobao', uses: true, bares: 2, runs: [effect('click'), hide('baobao')] }],
} satisfies FindOptions;

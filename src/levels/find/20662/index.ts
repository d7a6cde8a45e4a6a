import { cutTo, effect, type FindOptions, hide } from '../../../common/find/index.ts';

/** A briefcase that has to be opened before one believes it, and a badge with a back. */
export default {
  rules: [
    { on: 'baobao', uses: true, bares: 2, runs: [effect('click'), hide('baobao')] },
    { on: 'badge', do: 'left', way: 40, uses: true, bares: 13, runs: [effect('page'), hide('badge')] },
  ],
  closing: [cutTo('seaside')],
} satisfies FindOptions;

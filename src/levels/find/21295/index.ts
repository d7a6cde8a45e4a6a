import { bump, type FindOptions, hide, show, swap } from '../../../common/find/index.ts';

/** The cupboard opens with a tap; who lives in it is found with the next. */
export default {
  rules: [{ on: 'guizi1', uses: true, done: 'open', runs: [swap('guizi1', 'guizi2'), show('thing7'), bump('thing7')] }],
  needs: { 7: ['open'] },
  closing: [hide('guizi2')],
} satisfies FindOptions;

import { bump, cutTo, effect, type FindOptions, show, swap } from '../../../common/find/index.ts';

/** The cupboard's door slides open either way; who lives in it is found with a tap. By Sunday all is sold, and nothing has left. */
export default {
  rules: (['left', 'right'] as const).map((way) => ({
    on: 'guizi1',
    do: way,
    way: 60,
    uses: true,
    done: 'open',
    runs: [effect('creak'), swap('guizi1', 'guizi2'), show('thing7'), bump('thing7')],
  })),
  needs: { 7: ['open'] },
  closing: [effect('doorbell'), cutTo('visits')],
} satisfies FindOptions;

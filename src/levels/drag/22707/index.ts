import { cutTo, effect, type TokenOptions } from '../../../common/drag/index.ts';

/** One of them is real; when he sits down, the others have nothing left to act. */
export default {
  closing: [cutTo('still')],
  runs: {
    2: [effect('horse')],
    3: [effect('dog')],
    5: [effect('sneeze')],
    14: [effect('laugh')],
    18: [effect('yawn')],
  },
} satisfies TokenOptions;

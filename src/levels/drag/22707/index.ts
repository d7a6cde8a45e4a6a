import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: {
    2: [effect('horse')],
    3: [effect('dog')],
    5: [effect('sneeze')],
    14: [effect('laugh')],
    18: [effect('yawn')],
  },
} satisfies TokenOptions;

import type { FindOptions } from '../../../common/find/index.ts';
import street from '../21883/index.ts';

/** The street's window and bin again, and an umbrella: behind each of them stands a cactus that isn't hers. */
export default {
  takes: true,
  rules: [...street.rules, { on: '103_touchShowNode', do: 'slide', along: 'up', way: 50, bares: 11 }],
} satisfies FindOptions;

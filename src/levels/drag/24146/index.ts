import { effect, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  runs: { 4: [effect('engine')], 8: [effect('camera')], 10: [effect('clock')], 12: [effect('jasmine')] },
} satisfies TokenOptions;

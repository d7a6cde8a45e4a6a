import { effect, pause, show, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  closing: [show('wife', 0.4), pause(0.4)],
  runs: { 4: [effect('engine')], 8: [effect('camera')], 10: [effect('clock')], 12: [effect('jasmine')] },
} satisfies TokenOptions;

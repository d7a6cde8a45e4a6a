import { effect, moveBy, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(1), say('hello')],
  closing: [effect('doorbell'), moveBy('teacher', { x: 620 }, 0.9, 'quadIn')],
  runs: { 1: [effect('write')], 3: [effect('pour')], 8: [effect('chicken')], 11: [effect('swoosh')] },
} satisfies TokenOptions;

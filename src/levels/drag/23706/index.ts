import { effect, moveBy, pause, say, type TokenOptions } from '../../../common/drag/index.ts';

export default {
  opening: [pause(1), say('hello')],
  closing: [effect('doorbell'), moveBy('teacher', { x: 620 }, 0.9, 'quadIn')],
} satisfies TokenOptions;

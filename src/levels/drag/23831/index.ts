import { effect, moveBy, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  closing: [
    effect('horn'),
    together(
      moveBy('house', { x: -1000, angle: 2 }, 2.6, 'quadIn'),
      moveBy('body', { x: -1000 }, 2.6, 'quadIn'),
      moveBy('sailor', { x: -1000 }, 2.6, 'quadIn'),
    ),
  ],
  runs: { 1: [effect('wind')], 3: [effect('horn')] },
} satisfies TokenOptions;

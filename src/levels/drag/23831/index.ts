import { effect, moveTo, type TokenOptions, together } from '../../../common/drag/index.ts';

export default {
  closing: [
    effect('horn'),
    together(
      moveTo('house', { x: -16, y: -84, scale: 0.62 }, 2),
      moveTo('body', { x: -16, y: 31, scale: 0.62 }, 2),
      moveTo('sailor', { x: -16, y: -88, scale: 0.25 }, 2),
    ),
  ],
  runs: { 1: [effect('wind')], 3: [effect('horn')] },
} satisfies TokenOptions;

import { moveTo, type StripOptions } from '../../../common/drag/index.ts';

/** The news climbs: everybody makes it larger, and so does the bun. */
export default {
  touchMoveOffset: 525,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(
    Array.from({ length: 14 }, (_, i) => [i + 1, [moveTo('bun', { scale: 0.17 + i * 0.025 }, 0.25, 'backOut')]]),
  ),
  closing: [moveTo('bun', { scale: 1.6 }, 0.9, 'backOut')],
} satisfies StripOptions;

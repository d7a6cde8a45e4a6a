import { effect, moveBy, type PileOptions, show, swap } from '../../../common/drag/index.ts';

const SLEEPERS = Array.from({ length: 15 }, (_, i) => i + 1);

/**
 * Nobody dares to lie down before the boss does, and he walks among them without his suit.
 * Put down, everybody turns over once and talks in his sleep. One word wakes those who want it on paper, but not him who said it.
 */
export default {
  deals: 'open',
  heap: 0.96,
  needs: Object.fromEntries(SLEEPERS.filter((id) => id !== 7).map((id) => [id, [7]])),
  runs: Object.fromEntries(
    SLEEPERS.map((id) => {
      const turnsOver = moveBy(`root0/${id}`, { angle: 30 }, 0.2);
      // Who brings the watering can sleeps beside the flower.
      return [id, id === 10 ? [turnsOver, swap('wilted', 'watered')] : [turnsOver]];
    }),
  ),
  closing: [effect('shock'), show('awake', 0.1)],
} satisfies PileOptions;

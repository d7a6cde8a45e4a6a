import { change, effect, moveTo, type RankOptions, type Step, shake } from '../../../common/drag/index.ts';

const shrink = change('dog', (dog) => void dog.tween().by(0.3, { scale: -0.03 }).start());

/** Sixteen heroes are gone in a second. */
const flee: Step = change(['bg/2', 'bg/3', 'bg/4', 'bg/5', 'bg/6', 'bg/7', 'bg/8'], ({ children }) => {
  for (const [i, seat] of children.entries())
    seat
      .tween()
      .delay(i * 0.06)
      .by(0.5, { x: i % 2 ? 520 : -520, y: 130, angle: i % 2 ? -50 : 50 }, { ease: 'quadIn' })
      .start();
});

/** Who has beaten more sits higher, and the dog makes himself small. */
export default {
  places: { 1: [5], 2: [17, 1], 3: [9, 16], 4: [3, 13], 5: [12, 14], 6: [6, 11], 7: [2, 7, 15], 8: [4, 10, 8] },
  touchMoveOffset: 190,
  AllTime: 900,
  deductTime: 10,
  runs: Object.fromEntries(Array.from({ length: 17 }, (_, i) => [i + 1, [shrink, shake('dog', 5)]])),
  // Then the dog comes for his bed.
  closing: [
    moveTo('board', { y: -190 }, 0.4),
    effect('dog'),
    flee,
    moveTo('dog', { x: 176, y: 376, scale: 1.25 }, 0.7, 'quadOut'),
  ],
} satisfies RankOptions;

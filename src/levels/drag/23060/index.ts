import { change, hide, moveTo, type StripOptions } from '../../../common/drag/index.ts';

const OWNERS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 30].map((id) => `bg/${id}`);

/** After it, all of them. */
const chase = change(OWNERS, (one) => {
  const hop = one.tween().by(0.1, { y: 18 }).by(0.1, { y: -18 });
  one
    .tween()
    .delay(Math.max(0, (600 - one.x) / 2400))
    .parallel(one.tween().by(1.3, { x: 1400 }, { ease: 'quadIn' }), one.tween().repeat(hop, 6))
    .start();
});

/** The curly ones have found each other. When the squirrel runs, the dogs stay. */
export default {
  initShowNodeList: ['30', '16'],
  grows: true,
  deductTime: 0,
  isRandomList: true,
  closing: [moveTo('squirrel', { x: 760 }, 0.9, 'quadIn'), hide('line', 0.1), chase],
} satisfies StripOptions;

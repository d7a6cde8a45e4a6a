import { actor, spot, sprite, swapScene } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where they wait, from the near end of the bridge to its back. */
const QUEUE = [
  [690, 372],
  [642, 350],
  [592, 334],
  [540, 324],
  [488, 324],
  [436, 332],
  [384, 348],
] as const;

export default swapScene({
  id: -23439,
  level,
  texts,
  gallery: [
    ...QUEUE.map(([x, y], i) => actor(`soul${i + 1}`, spot(x, y), { scale: 0.28 })).reverse(),
    actor('meng', spot(160, 606), { scale: 0.92 }),
    actor('regular', spot(850, 606), { scale: 0.92 }),
    sprite('counter=counter', { at: spot(500, 500) }),
    ...level.names.map((_, i) =>
      sprite(`cup=cup${i + 1}`, { at: spot(292 + i * 30, 470 + (i % 2) * 14), z: i % 2, active: false }),
    ),
  ],
});

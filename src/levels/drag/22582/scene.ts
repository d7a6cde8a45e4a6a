import { rankScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Those with three sentences are so many that they stand in two rows. */
const MORE = 98;
const queue = (i: number) => {
  const row = Math.floor(i / 2);
  const more = row === 1 ? MORE : 0;
  const x = i % 2 ? 186 : -186;
  const y = 396 - row * 206 - (row > 1 ? MORE : 0) - more / 2;
  return { at: [x, y] as const, size: [364, 202 + more] as const, seats: [x, y - 18] as const, rows: more ? 2 : 1 };
};

export default rankScene({
  front: [
    sprite('cook=cook', { at: [-70, 566] }),
    sprite('boxes=lastBox', { at: [56, 548] }),
    sprite('shade=shade', { at: [236, 572], scale: 0.86 }),
    sprite('fed=fed', { at: [236, 572], scale: 0.86, active: false }),
    sprite('emperor=emperor', { at: [-250, 560], active: false }),
  ],
  waves: [
    [1, 2, 3, 4],
    [5, 6, 7, 8],
    [9, 10],
  ],
  vacant: 'nobody',
  placed: 'done',
  id: -22582,
  level,
  texts,
  size: [116, 130],
  pitch: [86, 118],
  places: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, queue(i)])),
  start: -290,
});

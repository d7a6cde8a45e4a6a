import { rankScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const queue = (i: number) => {
  const [x, y] = [i % 2 ? 186 : -186, 396 - Math.floor(i / 2) * 206];
  return {
    at: [x, y] as const,
    size: [364, 202] as const,
    seats: [x, y - 18] as const,
    rows: i % 2 ? 1 : i === 2 ? 2 : 1,
  };
};

export default rankScene({
  front: [sprite('cook=cook', { at: [-60, 566] }), sprite('boxes=boxes', { at: [70, 548] })],
  vacant: 'nobody',
  placed: 'done',
  id: -22582,
  level,
  texts,
  size: [82, 92],
  pitch: [86, 80],
  places: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, queue(i)])),
  start: -290,
});

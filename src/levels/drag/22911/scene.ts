import { rankScene, sprite } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Eight floors with two offices each. */
const office = (i: number) => {
  const [x, y] = [i % 2 ? 185 : -185, 546 - Math.floor(i / 2) * 156];
  return { at: [x, y] as const, size: [362, 150] as const, seats: [x + 44, y] as const };
};

export default rankScene({
  front: [
    sprite('reception=reception', { at: [0, 684], scale: 0.86 }),
    sprite('seekers=seekers', { at: [0, 680], active: false }),
    sprite('keeper=keeper', { at: [0, 684], active: false }),
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`mist=mist${i}`, { at: [i % 2 ? 12 : -14, 490 - i * 156], ownOrigin: true }),
    ),
  ],
  vacant: 'nobody',
  placed: 'done',
  id: -22911,
  level,
  texts,
  size: [128, 144],
  pitch: [83, 97],
  places: Object.fromEntries(Array.from({ length: 16 }, (_, i) => [i + 1, office(i)])),
  start: -390,
  waves: [
    [1, 2, 3, 4, 5, 6],
    [7, 8, 9, 10, 11, 12],
    [13, 14, 15, 16],
  ],
});

import { missing, rankScene, sprite } from '../../../common/drag/index.ts';
import level, { WAVES } from './index.ts';
import texts from './texts.ts';

/** Terraces from the top; the seventh is kept for great-grandmother. */
const terrace = (i: number) => {
  const y = 1000 - (i < 6 ? i : i + 1) * 154;
  return { at: [0, y] as const, size: [750, 150] as const, seats: [0, y + 14] as const };
};

export default rankScene({
  vacant: 'nobody',
  id: -23787,
  level,
  texts,
  size: [78, 88],
  pitch: [80, 88],
  places: Object.fromEntries(Array.from({ length: 13 }, (_, i) => [i + 1, terrace(i)])),
  board: [
    sprite('slopes=slopes', { size: [3600, 2200] }),
    sprite('wall=wall'),
    sprite('west=west', { at: [-830, 0], scale: 2.4 }),
    sprite('east=east', { at: [830, 0], scale: 2.4 }),
    ...Array.from({ length: 13 }, (_, i) =>
      sprite(`bloom${i % 4}=ripe${i + 1}`, {
        at: [(i % 2) * 30, terrace(i).at[1] + 46],
        ownOrigin: true,
        active: false,
      }),
    ),
  ],
  waves: WAVES,
  chart: [1000, 2200],
  zoom: [1, 0.76],
  front: [
    sprite('eldest=258', { at: [-64, 84] }),
    sprite('photographer=photographer', { at: [66, 84], active: false }),
  ],
  over: [missing()],
});

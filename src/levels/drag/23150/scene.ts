import { rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  board: [
    sprite('wall=wall'),
    ...Array.from({ length: 10 }, (_, i) => sprite(`ledge=ledge${i}`, { at: [0, 545 - i * 136] })),
  ],
  front: [
    sprite('clerk=clerk', { at: [306, 612] }),
    sprite('helper=helper', { at: [-184, -612], scale: 1.1, active: false }),
    sprite('sign=sign', { at: [-300, -636], active: false }),
  ],
  vacant: 'nobody',
  placed: 'done',
  id: -23150,
  level,
  texts,
  size: [116, 131],
  pitch: [140, 131],
  places: tiers(10, 136, 66),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9, 10],
  ],
  start: -330,
});

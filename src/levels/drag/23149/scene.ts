import { rankScene, sprite, tiers } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  vacant: 'nobody',
  placed: 'done',
  front: [
    ...Array.from({ length: 10 }, (_, i) =>
      sprite(`board${i + 1}=board${i + 1}`, { at: [65, 558 - i * 140], ownOrigin: true }),
    ),
    sprite('guest=guest', { at: [-470, -604], scale: 1.2, active: false }),
  ],
  id: -23149,
  level,
  texts,
  size: [118, 133],
  pitch: [138, 133],
  places: tiers(10, 140, 66),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9, 10],
  ],
  ticks: true,
  start: -350,
});

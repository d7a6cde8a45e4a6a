import {
  actor,
  CompanyLevel,
  lastScene,
  rankScene,
  screenSpot,
  standing,
  thing,
  tiers,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default rankScene({
  kind: CompanyLevel,
  id: -22952,
  level,
  texts,
  innocent: [actor('judge', [250, 412], { scale: 0.5 }), thing('ant', [300, -656])],
  above: [
    lastScene(
      'summit',
      actor('lady', screenSpot(500, 1130), { scale: 1.1 }),
      standing('gods', screenSpot(0, 0)),
      actor('umpire', screenSpot(640, 1350), { scale: 0.8 }),
    ),
  ],
  vacant: 'waiting',
  size: [116, 131],
  pitch: [140, 131],
  places: tiers(10, 136, 56),
  waves: [
    [1, 2, 3, 4, 5],
    [6, 7, 8, 9, 10],
  ],
  start: -330,
});

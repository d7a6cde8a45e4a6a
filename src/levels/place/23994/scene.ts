import { actor, lastScene, pagedScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const STOPS = 7;

export default pagedScene({
  id: -23994,
  level,
  texts,
  pages: Array.from({ length: STOPS }, (_, i) => ({
    wears: [39, 40, 41].map((id) => id + i * 3),
    at: [678, 684] as const,
    front: [
      thing(`nudge${i}`, spot(678, 470), [190, 330]),
      ...(i === 0 ? [standing('leftShoe', spot(650, 676), { z: 3 })] : []),
    ],
    innocent: i === 0 ? [thing('glove', spot(250, 590))] : i === 3 ? [thing('umbrella', spot(404, 588))] : [],
  })),
  above: [
    lastScene('ending', actor('driver', screenSpot(500, 1310), { scale: 1.46 }), standing('dash', screenSpot(0, 0))),
  ],
});

import {
  actor,
  breathing,
  duelScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24514,
  level,
  texts,
  people: {
    ma: { at: spot(506, 740), scale: 1.12 },
    boy: { at: spot(300, 780), scale: 1.3, tall: 330 },
    girl: { at: spot(716, 850), scale: 1.3 },
  },
  front: [
    // The gap through which they look in.
    standing('flap=upper', spot(500, 286)),
    standing('flap=lower', spot(500, 560), { scale: [1, -1] }),
    standing('lining', spot(500, 286)),
    standing('badge', spot(280, 640)),
    sprite('sleepers=sleepers', { at: spot(560, 716), ownOrigin: true }, breathing(3)),
    sprite('chalk=chalk', { active: false }),
    sprite('excuse=excuse', { active: false }),
  ],
  innocent: [thing('pencil', spot(822, 660))],
  above: [
    lastScene(
      'marks',
      actor('son', screenSpot(352, 904), { scale: 1.4 }),
      actor('mum', screenSpot(352, 1280), { scale: 1.4 }),
      thing('astride', screenSpot(352, 1010)),
      actor('judge', screenSpot(740, 1290), { scale: 1.45 }),
      standing('desk', screenSpot(500, 1060)),
    ),
  ],
});

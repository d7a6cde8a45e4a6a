import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23857,
  level,
  texts,
  things: [standing('chair=chair1', spot(346, 760)), standing('chair=chair2', spot(654, 760))],
  people: {
    left: { at: spot(258, 570), scale: 0.84, tall: 370 },
    right: { at: spot(742, 570), scale: 0.84, tall: 370 },
    nan: { at: spot(346, 824), scale: 1.14 },
    nv: { at: spot(654, 824), scale: 1.14 },
  },
  front: [
    sprite('table=table', { at: spot(500, 712), ownOrigin: true, scale: 1.1 }),
    ...Array.from({ length: 9 }, (_, i) =>
      sprite(`sugar=cube${i + 1}`, {
        at: spot(500 + ((i * 5) % 3) * 3 - 3, 700 - i * 20),
        scale: 0.42,
        angle: ((i * 7) % 5) - 2,
        active: false,
      }),
    ),
    standing('wire', spot(717, 510), { active: false }),
    sprite('leaf=leaf', { active: false }),
  ],
  above: [
    lastScene(
      'cinema',
      actor('goes1', screenSpot(400, 1080), { scale: 1 }),
      actor('goes2', screenSpot(600, 1080), { scale: 1 }),
      sprite('ticket=ticket1', { at: screenSpot(420, 640) }),
      sprite('ticket=ticket2', { at: screenSpot(620, 640) }),
      actor('he', screenSpot(260, 1440), { scale: 1.2 }),
      actor('she', screenSpot(740, 1440), { scale: 1.2 }),
      sprite('laid=table2', { at: screenSpot(500, 1250), ownOrigin: true, scale: 1.7 }),
    ),
  ],
});

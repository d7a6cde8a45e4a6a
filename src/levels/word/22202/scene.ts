/*
 * Lays out the sofa duel: three people, the things around them and the closing screen. What lies
 * on the table is placed by its share of the table's width, so it follows when the table moves.
 */
import {
  actor,
  duelScene,
  lastScene,
  on,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * The glass waits inactive on the window's own spot, ready to take its place. The photo is painted
 * into the room, hence a bare size around 660,136, where the room hangs it.
 */
export default duelScene({
  id: -22202,
  level,
  texts,
  replies: 2,
  things: [standing('glass', spot(336, 296), { active: false }), standing('window', spot(336, 296))],
  people: {
    girl: { at: spot(500, 650), scale: 1, tall: 184 },
    doctor: { at: spot(286, 650), scale: 1, tall: 350 },
    boy: { at: spot(716, 704), scale: 1, tall: 430 },
  },
  front: [
    standing('table', spot(366, 636)),
    standing('metroCard', spot(620, 688)),
    standing('sweeper', spot(366, 690)),
    thing('notebook', on('table', 0.19)),
    thing('phone', on('table', 0.48)),
    thing('redBook', on('table', 0.86)),
    sprite('rose=rose', { active: false }),
  ],
  innocent: [thing('tea', on('table', 0.66)), thing('photo', spot(660, 136), [190, 130])],
  above: [
    lastScene(
      'home',
      standing('tree', screenSpot(530, 1290)),
      thing('plate', screenSpot(610, 872)),
      actor('owner', screenSpot(570, 824), { scale: 2 }),
      actor('she', screenSpot(272, 1310), { scale: 1.12 }),
      sprite('paw=paw', { at: screenSpot(0, 0), ownOrigin: true }),
    ),
  ],
});

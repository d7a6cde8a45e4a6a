/*
 * Builds a duel scene from this level's rules and texts, with its furniture and two people set out
 * by spot, and closes on the picture 'house', whose parts are placed by screenSpot instead. Eleven
 * rounds put a numbered crib and a numbered ware into the front layer, inactive until they are
 * wanted.
 */
import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Counted from 1 because the number ends up in the names crib1 to crib11 and ware1 to ware11. The
 * cribs share a single spot, while the wares fill rows of three: ware 5 lands at x 290, y 644.
 */
const rounds = Array.from({ length: 11 }, (_, i) => i + 1);

export default duelScene({
  id: -23720,
  level,
  texts,
  things: [standing('armchair', spot(664, 884), { scale: 1.26 })],
  people: { boy: { at: spot(622, 576), scale: 0.84, tall: 398 }, girl: { at: spot(664, 896), scale: 1, tall: 350 } },
  front: [
    standing('desk', spot(0, 0)),
    ...rounds.map((n) => thing(`crib${n}`, spot(370, 368), { active: false, scale: 1.24 })),
    standing('broom', spot(510, 838), { scale: 0.84 }),
    standing('sideboard', spot(330, 738)),
    thing('shouji', spot(430, 700)),
    standing('band', spot(0, 0)),
    standing('lamp', spot(414, 524)),
    standing('crack', spot(560, 522), { active: false }),
    thing('basket', spot(290, 694)),
    ...rounds.map((n) =>
      standing(`ware${n}`, spot(260 + ((n - 1) % 3) * 30, 670 - Math.floor((n - 1) / 3) * 26), { active: false }),
    ),
  ],
  innocent: [standing('kettle', spot(756, 444), { scale: 0.95 }), standing('steam', spot(800, 392), { active: false })],
  above: [
    lastScene(
      'house',
      standing('boards', screenSpot(0, 0)),
      standing('served', screenSpot(500, 1066)),
      standing('armchair=seat', screenSpot(740, 1310)),
      thing('shouji=apparatus', screenSpot(740, 1196)),
      standing('floor', screenSpot(0, 0)),
      standing('hob', screenSpot(250, 852)),
      actor('up', screenSpot(656, 868), { scale: 0.95 }),
      standing('cord', screenSpot(0, 0)),
      actor('down', screenSpot(430, 1318), { scale: 0.9 }),
    ),
  ],
});

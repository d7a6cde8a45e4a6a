/*
 * Sets the classroom's pictures on the 1000 by 780 background and sorts them into scenery,
 * harmless things, finds and things that can be handled. The names are keys from the pictures,
 * while the rules and texts come from the two neighbours it imports. What is inactive or hidden
 * here waits for a move in play.
 */
import { actor, findScene, painted, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Covers and what they cover share a spot: the towel and 2, the wall and 6, the drumstick and 10.
 * Move both or the find will show or be missed. The same holds for the two doors at (820, 390).
 */
export default findScene({
  id: -20825,
  level,
  texts,
  scenery: [
    thing('men2', spot(820, 390), { active: false }),
    thing('men1', spot(820, 390)),
    actor('dino', spot(418, 690), { scale: 0.82 }),
    thing('here', spot(534, 168)),
  ],
  innocent: [
    actor('dinoMum', spot(778, 566), { scale: 0.62, active: false }),
    actor('crocMum', spot(872, 566), { scale: 0.56, active: false }),
    thing('bench', spot(352, 660)),
    thing('wall', spot(610, 640)),
    thing('hand', spot(448, 462), { angle: -12 }),
    actor('kid1', spot(226, 668), { scale: 0.8 }),
  ],
  finds: {
    1: spot(820, 226),
    2: { at: spot(474, 660), hidden: true },
    3: spot(700, 136),
    4: spot(80, 590),
    5: painted(spot(706, 560), [80, 100]),
    6: { at: spot(610, 640), hidden: true },
    7: spot(958, 520),
    8: spot(400, 270),
    9: spot(400, 372),
    10: { at: spot(352, 634), size: [120, 90], hidden: true, painted: true },
    11: spot(660, 300),
    12: { at: spot(826, 504), hidden: true },
  },
  things: {
    towel: { picture: 'towel', at: spot(474, 656) },
    chart: { picture: 'chart', at: spot(120, 280) },
    // His own: they lie over the figure.
    tail: { at: spot(628, 520), size: [80, 120] },
    foot: { at: spot(292, 682), size: [90, 60] },
    neck: { at: spot(400, 134), size: [130, 124] },
    drumstick: { picture: '10', at: spot(352, 634) },
  },
  front: [actor('teacher', spot(700, 724), { scale: 0.8 })],
  last: [
    standing('bent', spot(322, 700), { scale: 0.72 }),
    actor('face', spot(612, 598), { scale: 0.92 }),
    standing('seat', spot(470, 730)),
    actor('mother', spot(470, 670), { scale: 0.52 }),
  ],
});

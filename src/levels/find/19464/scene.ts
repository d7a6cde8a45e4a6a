import { findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const [TOP, MIDDLE, LOW] = [200, 372, 556];
const inIce = (x: number, y: number) => ({ at: spot(x, y), hidden: true });

export default findScene({
  id: -19464,
  level,
  texts,
  scenery: [
    sprite('doorOpen=doorOpen', { at: spot(180, 390), active: false }),
    ...[1, 2, 10].map((id) =>
      sprite(`ice${id}=ice${id}`, {
        at: { 1: spot(330, TOP), 2: spot(470, MIDDLE), 10: spot(640, LOW) }[id] ?? spot(0, 0),
      }),
    ),
  ],
  finds: {
    1: inIce(330, TOP),
    2: inIce(470, MIDDLE),
    3: inIce(790, LOW - 6),
    4: spot(480, TOP + 6),
    5: spot(630, TOP),
    6: spot(780, TOP - 8),
    7: spot(640, MIDDLE + 6),
    8: spot(790, MIDDLE - 10),
    9: inIce(330, MIDDLE + 4),
    10: inIce(640, LOW),
    11: spot(222, 300),
    12: spot(480, LOW),
  },
  things: {
    cabbage: { picture: 'cabbage', at: spot(330, MIDDLE) },
    melon: { picture: 'melon', at: spot(790, LOW - 6) },
    hammer: { picture: 'hammer', at: spot(330, LOW + 6) },
    door: { picture: 'door', at: spot(500, 390) },
  },
  front: [sprite('home=homeView', { size: [1000, 780], active: false, z: 30 })],
});

import { actor, findScene, spot, sprite, type XY } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const holes: Record<string, XY> = {
  1: spot(260, 640),
  2: spot(400, 690),
  4: spot(640, 690),
  6: spot(760, 640),
  7: spot(110, 690),
  12: spot(890, 690),
};

export default findScene({
  id: -19588,
  level,
  texts,
  scenery: [
    ...Object.entries(holes).map(([id, at]) => sprite(`mound=di${id}`, { at })),
    actor('squirrel', spot(520, 640)),
    actor('ranger', spot(330, 600), { scale: 0.74 }),
  ],
  finds: {
    ...Object.fromEntries(
      Object.entries(holes).map(([id, at]) => [id, { at: [at[0], at[1] + 10] as const, hidden: true }]),
    ),
    3: spot(476, 450),
    5: spot(190, 470),
    8: spot(620, 220),
    9: spot(760, 500),
    10: spot(860, 520),
    11: spot(476, 310),
  },
  things: { shovel: { picture: 'shovel', at: spot(570, 590) } },
  last: [sprite('cones=cones', { at: spot(480, 140) })],
});

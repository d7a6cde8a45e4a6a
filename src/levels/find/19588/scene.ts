import { actor, findScene, spot, sprite } from '../../../common/find/index.ts';
import { HOLES, SHOVEL } from './holes.ts';
import level from './index.ts';
import texts from './texts.ts';

export default findScene({
  id: -19588,
  level,
  texts,
  scenery: [
    ...Object.entries(HOLES).map(([id, at]) => sprite(`mound=di${id}`, { at })),
    actor('squirrel', spot(520, 640)),
    actor('ranger', spot(330, 600), { scale: 0.74 }),
  ],
  finds: {
    ...Object.fromEntries(
      Object.entries(HOLES).map(([id, at]) => [id, { at: [at[0], at[1] + 10] as const, hidden: true }]),
    ),
    3: spot(476, 450),
    5: spot(190, 470),
    8: spot(620, 220),
    9: spot(760, 500),
    10: spot(860, 520),
    11: spot(476, 310),
  },
  things: { shovel: { picture: 'shovel', at: SHOVEL } },
  last: [sprite('cones=cones', { at: spot(480, 140) })],
});

import { actor, bubbleOf, findScene, spot, sprite } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const SHELF = [212, 327, 442, 558, 673, 788];
const FLOOR = [788, 212, 558, 327, 673, 442];
const x = (id: number, row: readonly number[]) => row[(id - 1) % 6] as number;
const ids = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12] as const;

export default findScene({
  id: -22393,
  level,
  texts,
  scenery: [
    actor('zhenXing', spot(360, 556), { scale: 0.6 }),
    actor('landlady', spot(520, 556), { scale: 0.6 }),
    ...ids.map((id) => sprite(`base${id}=base${id}`, { at: spot(x(id, SHELF), id < 7 ? 150 : 268) })),
  ],
  finds: Object.fromEntries(ids.map((id) => [id, { at: spot(x(id, SHELF), id < 7 ? 150 : 268), hidden: true }])),
  things: Object.fromEntries(
    ids.map((id) => [`part${id}`, { picture: `part${id}`, at: spot(x(id, FLOOR), id < 7 ? 618 : 532) }]),
  ),
  front: [
    bubbleOf('甄行:man', spot(210, 392), { tail: 70, size: [230, 130] }),
    bubbleOf('方冬梅', spot(700, 392), { name: 'nodeTalk', tail: -80, size: [260, 130] }),
  ],
});

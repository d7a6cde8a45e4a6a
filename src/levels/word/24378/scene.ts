import { actor, duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -24378,
  level,
  texts,
  people: {
    guan: { at: spot(500, 644), scale: 0.86 },
    nan: { at: spot(264, 712) },
    nv: { at: spot(738, 712), tall: 380 },
  },
  front: [
    sprite('desk=desk', { at: spot(500, 590) }),
    actor('egg', spot(590, 548), { scale: 0.86 }),
    actor('egg2', spot(590, 548), { scale: 0.86, active: false }),
    actor('egg3', spot(590, 548), { scale: 0.86, active: false }),
    actor('egg4', spot(590, 556), { scale: 0.86, active: false }),
    sprite('chick=chick', { at: spot(590, 492), active: false }),
    sprite('geese=geese', { at: spot(500, 690) }),
    ...[366, 634, 408, 592, 330, 670, 470, 540].map((x, i) =>
      sprite(`goose=goose${i + 1}`, {
        at: spot(x, 716 + (i % 3) * 5),
        ownOrigin: true,
        scale: [i % 2 ? -1 : 1, 1],
        active: false,
      }),
    ),
    // Each of them was the last one.
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`block=block${i + 1}`, {
        at: spot(i % 2 ? 612 : 388, 540 - Math.floor(i / 2) * 34),
        angle: (i % 3) * 5 - 5,
        scale: 0.8,
        active: false,
      }),
    ),
    sprite('block=block', { active: false }),
  ],
});

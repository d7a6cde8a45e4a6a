import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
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
        at: spot(i % 2 ? 408 : 346, 532 - Math.floor(i / 2) * 34),
        angle: (i % 3) * 5 - 5,
        scale: 0.8,
        active: false,
      }),
    ),
    sprite('block=block', { active: false }),
  ],
  innocent: [
    sprite('geese=geese', { at: spot(500, 690), ownOrigin: true }),
    sprite('feather=feather', { at: spot(462, 552), ownOrigin: true }),
  ],
  above: [
    lastScene(
      'court',
      sprite('bench=bench', { at: screenSpot(500, 1170), ownOrigin: true }),
      actor('broody', screenSpot(500, 985), { by: 'lap', scale: 1.3 }),
      sprite('nest=nest', { at: screenSpot(500, 1122), ownOrigin: true }),
      sprite('heir=heir', { at: screenSpot(500, 976), ownOrigin: true }),
      sprite('bows=bows', { at: screenSpot(500, 1330), ownOrigin: true }),
      sprite('leaves1=leaves1', { at: screenSpot(252, 1332), ownOrigin: true, scale: 0.9 }),
      sprite('leaves2=leaves2', { at: screenSpot(748, 1332), ownOrigin: true, scale: 0.9 }),
    ),
  ],
});

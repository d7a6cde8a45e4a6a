import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The street is full of fog like a bowl: only what matters sticks out of it. */
export default duelScene({
  id: -23687,
  level,
  texts,
  things: [
    ...Array.from({ length: 8 }, (_, i) =>
      sprite(`comes${i + 1}=comes${i + 1}`, { at: spot(500, 420), ownOrigin: true, active: false }),
    ),
    sprite('fogFar=fogFar', { at: spot(500, 584), ownOrigin: true }),
  ],
  people: {
    laotou: { at: spot(278, 750), tall: 500 },
    nv: { at: spot(722, 750), tall: 500 },
    panguan: { at: spot(500, 836), scale: 0.74 },
  },
  front: [
    standing('bench', spot(500, 690)),
    ...Array.from({ length: 18 }, (_, i) =>
      sprite(`${i % 2 ? 'sweetBowl' : 'saltyBowl'}=bowl${i + 1}`, {
        at: spot(i % 2 ? 598 : 402, 676 - Math.floor(i / 2) * 17),
        active: false,
      }),
    ),
    sprite('comes9=comes9', { at: spot(278, 628), ownOrigin: true, active: false }),
    sprite('fog=fog', { at: spot(500, 762), ownOrigin: true }),
    sprite('ladle=ladle', { active: false }),
  ],
  above: [
    lastScene(
      'stalls',
      actor('sips1', screenSpot(266, 1150), { scale: 1.05 }),
      actor('sips2', screenSpot(734, 1150), { scale: 1.05 }),
      standing('stall2', screenSpot(240, 1130), { scale: 1.1 }),
      standing('stall1', screenSpot(760, 1130), { scale: 1.1 }),
      standing('full', screenSpot(500, 1320)),
    ),
  ],
});

import { actor, duelScene, lastScene, screenSpot, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const rounds = Array.from({ length: 9 }, (_, i) => i + 1);

export default duelScene({
  id: -23721,
  level,
  texts,
  things: [
    sprite('wall=wall', { at: spot(322, 258) }),
    ...rounds.map((n) => sprite(`list${n}=list${n}`, { at: spot(322, 262), active: false })),
  ],
  people: { nan: { at: spot(300, 716) }, nv: { at: spot(712, 716) } },
  front: [
    sprite('table=table', { at: spot(506, 700), ownOrigin: true }),
    ...['dish', 'burnt'].flatMap((kind) =>
      rounds.map((n) =>
        sprite(`${kind === 'dish' ? `dish${n}` : 'burnt'}=${kind}${n}`, {
          at: spot(446 + ((n - 1) % 3) * 60, 640 - Math.floor((n - 1) / 3) * 42),
          ownOrigin: true,
          active: false,
        }),
      ),
    ),
    // We look out of the dark bedroom, and are not alone there.
    sprite('door=door', { size: [1000, 780] }),
    sprite('pan=pan', { active: false }),
  ],
  above: [
    lastScene(
      'sea',
      actor('nan2', screenSpot(250, 1030), { scale: 0.62 }),
      actor('nv2', screenSpot(380, 1030), { scale: 0.62 }),
      actor('ba', screenSpot(510, 1300), { scale: 0.92 }),
      actor('ma', screenSpot(716, 1300), { scale: 0.92 }),
      sprite('waves=waves', { at: screenSpot(500, 1290), ownOrigin: true }),
    ),
  ],
});

import { actor, duelScene, lastScene, screenSpot, spot, sprite, standing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where they sit round him. */
const ROUND = [
  [420, 420, 0.5],
  [770, 440, 0.5],
  [466, 330, 0.42],
  [620, 250, 0.5],
  [740, 300, 0.4],
] as const;

export default duelScene({
  id: -23250,
  level,
  texts,
  things: ROUND.map(([x, y, scale], i) => standing(`fan${i + 1}`, spot(x, y), { scale, active: false })),
  people: {
    spectators: { at: spot(690, 400), scale: 0.5 },
    boy: { at: spot(610, 640), scale: 0.84, tall: 480 },
    girl: { at: spot(270, 860), scale: 1.3 },
  },
  front: [sprite('sill=sill', { at: spot(500, 652), ownOrigin: true }), sprite('slipper=slipper', { active: false })],
  innocent: [actor('cat', spot(760, 672), { scale: 0.8 }), standing('soup', spot(480, 680))],
  above: [
    lastScene(
      'court',
      ...ROUND.map((_, i) =>
        standing(
          `fan${i + 1}=round${i + 1}`,
          screenSpot([206, 330, 700, 800, 520][i] ?? 0, [940, 790, 790, 940, 730][i] ?? 0),
          {
            scale: 0.66,
          },
        ),
      ),
      actor('sits', screenSpot(620, 1240), { scale: 1.3 }),
      actor('kneels', screenSpot(330, 1250), { scale: 1.25 }),
    ),
  ],
});

import { actor, duelScene, lastScene, screenSpot, spot, standing, thing, type XY } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** How his parcels pile up before him. */
const PILE: readonly XY[] = [
  [470, 614],
  [566, 614],
  [644, 614],
  [518, 552],
  [610, 552],
  [440, 552],
  [560, 490],
  [480, 490],
].map(([x = 0, y = 0]) => spot(x, y));

export default duelScene({
  id: -24515,
  level,
  texts,
  people: {
    ma: { at: spot(312, 690), scale: 0.94 },
    nv: { at: spot(736, 724), scale: 0.94 },
    nan: { at: spot(574, 826) },
  },
  front: [
    standing('table', spot(0, 0)),
    ...PILE.map((at, i) => standing(`parcel${i + 1}`, at, { active: false })),
    ...PILE.map((_, i) => standing(`plain${i + 1}`, spot(462, 478), { active: false })),
    thing('apricot', spot(500, 400), { active: false }),
  ],
  innocent: [standing('hen', spot(392, 616), { scale: 0.66 })],
  above: [
    lastScene(
      'shared',
      standing('bun', screenSpot(500, 984), { scale: 0.94 }),
      actor('mother', screenSpot(276, 1284), { scale: 1.32 }),
      actor('wife', screenSpot(724, 1284), { scale: 1.32 }),
      actor('son', screenSpot(500, 1478), { scale: 1.1 }),
      standing('desk', screenSpot(0, 0)),
    ),
  ],
});

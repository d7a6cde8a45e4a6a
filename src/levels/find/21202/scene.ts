import { actor, findScene, painted, spot, sprite, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where those who were found lie down: eleven in two rows, and their places at the bed's head are hers. */
const BEDS = Array.from({ length: 11 }, (_, i) => spot(452 + (i % 6) * 48 + (i > 5 ? 24 : 0), i > 5 ? 432 : 394));

export default findScene({
  id: -21202,
  level,
  texts,
  scenery: [
    ...BEDS.map((at, i) => sprite(`tucked=tucked${i + 1}`, { at, active: false })),
    actor('songFen', spot(352, 604), { scale: 0.74 }),
    thing('deputy', spot(374, 430), { active: false }),
    sprite('12=thing12', { at: spot(470, 446), active: false }),
    thing('beizi', spot(538, 530)),
  ],
  innocent: [thing('moon', spot(560, 210)), thing('jumper', spot(880, 640), { scale: 0.9 })],
  finds: {
    1: spot(80, 600),
    2: spot(186, 262),
    3: spot(570, 622),
    4: spot(420, 690),
    5: spot(890, 500),
    6: spot(196, 520),
    7: spot(236, 660),
    8: spot(880, 330),
    9: spot(764, 420),
    10: spot(206, 404),
    11: spot(690, 336),
    12: painted(spot(470, 446), [110, 100]),
  },
  last: [thing('hooves', spot(754, 506)), actor('flying', spot(560, 300))],
});

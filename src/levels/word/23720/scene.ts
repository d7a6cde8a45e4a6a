import { actor, duelScene, lastScene, screenSpot, spot, standing, thing } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const rounds = Array.from({ length: 11 }, (_, i) => i + 1);

export default duelScene({
  id: -23720,
  level,
  texts,
  things: [thing('sales', spot(722, 214)), standing('armchair', spot(716, 716))],
  people: { boy: { at: spot(296, 578), scale: 0.68 }, girl: { at: spot(716, 722), scale: 0.8, tall: 350 } },
  front: [
    standing('desk', spot(0, 0)),
    ...rounds.map((n) => thing(`crib${n}`, spot(492, 378), { active: false, scale: 0.86 })),
    standing('sideTable', spot(560, 716)),
    thing('shouji', spot(560, 600)),
    standing('band', spot(0, 0)),
    thing('basket', spot(440, 700)),
    ...rounds.map((n) =>
      standing(`ware${n}`, spot(410 + ((n - 1) % 3) * 30, 676 - Math.floor((n - 1) / 3) * 26), { active: false }),
    ),
  ],
  innocent: [standing('kettle', spot(214, 434), { scale: 0.95 })],
  above: [
    lastScene(
      'house',
      standing('boards', screenSpot(0, 0)),
      standing('served', screenSpot(500, 1050)),
      standing('armchair=seat', screenSpot(740, 1310)),
      thing('shouji=apparatus', screenSpot(740, 1196)),
      standing('floor', screenSpot(0, 0)),
      standing('hob', screenSpot(250, 852)),
      actor('up', screenSpot(656, 868), { scale: 0.95 }),
      standing('cord', screenSpot(0, 0)),
      actor('down', screenSpot(430, 1318), { scale: 0.9 }),
    ),
  ],
});

import { actor, lastScene, pagedScene, screenSpot, spot, standing, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -23061,
  level,
  texts,
  pages: [
    { wears: [35, 36, 37], at: [640, 648], scale: 1.06, innocent: [thing('water', spot(512, 598))] },
    { wears: [38, 39, 40], at: [350, 716], scale: 1.12 },
    { wears: [42, 43], places: { 41: [508, 606, 2] }, at: [650, 716], scale: 1.12 },
    { wears: [44, 45, 46], at: [350, 648], scale: 1.12 },
    { wears: [47, 48, 49], at: [650, 648], scale: 1.06, innocent: [thing('bank', spot(512, 616))] },
    { wears: [50, 51, 52], at: [350, 648] },
    { wears: [53, 54, 55], at: [650, 716], scale: 1.12 },
    { wears: [56, 57, 58], places: { 59: [220, 570, 2] }, at: [390, 648], scale: 1.04 },
  ],
  above: [
    lastScene(
      'sea',
      actor('over', screenSpot(500, 930), { scale: 0.92 }),
      thing('cabin', screenSpot(500, 875)),
      ...[270, 690].map((x, i) => standing(`seat=seat${i}`, screenSpot(x, 1220))),
      actor('awake', screenSpot(270, 1216), { by: 'lap' }),
      actor('asleep', screenSpot(690, 1216), { by: 'lap' }),
      ...[270, 690].map((x, i) => standing(`belt=belt${i}`, screenSpot(x, 1220))),
      standing('tray', screenSpot(468, 1130)),
    ),
  ],
});

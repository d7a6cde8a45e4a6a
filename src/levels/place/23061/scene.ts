import { actor, lastScene, pagedScene, screenSpot, spot, thing } from '../../../common/place/index.ts';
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
      // One behind the other, and the first is past the cockpit.
      actor('onFlute', screenSpot(206, 960), { scale: 0.44 }),
      actor('onGourd', screenSpot(716, 850), { scale: 0.74 }),
      actor('onLotus', screenSpot(196, 1120), { scale: 0.52 }),
      actor('onCase', screenSpot(756, 1096), { scale: 0.62 }),
      actor('onSword', screenSpot(290, 1246), { scale: 0.56 }),
      actor('onDonkey', screenSpot(706, 1270), { scale: 0.62 }),
      actor('inBasket', screenSpot(424, 1300), { scale: 0.62 }),
      actor('onFan', screenSpot(566, 1312), { scale: 0.64 }),
    ),
  ],
});

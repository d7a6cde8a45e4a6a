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
      // Five come along behind; three are past the cockpit, and close to us.
      actor('onFlute', screenSpot(196, 1000), { scale: 0.34 }),
      actor('onCase', screenSpot(330, 1060), { scale: 0.34 }),
      actor('onSword', screenSpot(196, 1170), { scale: 0.38 }),
      actor('onFan', screenSpot(228, 1316), { scale: 0.46 }),
      actor('inBasket', screenSpot(352, 1210), { scale: 0.4 }),
      actor('onGourd', screenSpot(736, 810), { scale: 0.7 }),
      actor('onLotus', screenSpot(452, 1010), { scale: 0.56 }),
      actor('onDonkey', screenSpot(602, 1306), { scale: 1.12 }),
    ),
  ],
});

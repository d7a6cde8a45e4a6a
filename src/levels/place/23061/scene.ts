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
      actor('onFlute', screenSpot(196, 1010), { scale: 0.4 }),
      actor('onCase', screenSpot(322, 1100), { scale: 0.4 }),
      actor('onSword', screenSpot(188, 1196), { scale: 0.46 }),
      actor('onFan', screenSpot(236, 1322), { scale: 0.56 }),
      actor('inBasket', screenSpot(408, 1270), { scale: 0.5 }),
      actor('onGourd', screenSpot(706, 880), { scale: 0.84 }),
      actor('onLotus', screenSpot(492, 1092), { scale: 0.8 }),
      actor('onDonkey', screenSpot(676, 1292), { scale: 1 }),
    ),
  ],
});

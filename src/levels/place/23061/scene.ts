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
      // The slower ones are further away.
      actor('onFlute', screenSpot(206, 880), { scale: 0.38 }),
      actor('onLotus', screenSpot(340, 920), { scale: 0.42 }),
      actor('onSword', screenSpot(716, 900), { scale: 0.42 }),
      actor('inBasket', screenSpot(200, 1090), { scale: 0.54 }),
      actor('onCase', screenSpot(790, 1100), { scale: 0.52 }),
      actor('onGourd', screenSpot(500, 1130), { scale: 0.86 }),
      actor('onDonkey', screenSpot(270, 1316), { scale: 0.66 }),
      actor('onFan', screenSpot(726, 1316), { scale: 0.68 }),
    ),
  ],
});

import { actor, type Owner, placeScene, spot, sprite } from '../../../common/place/index.ts';
import { GUESTS, REASONS } from './guests.ts';
import level from './index.ts';
import texts from './texts.ts';

const SEATS = [388, 566, 742];

export default placeScene({
  id: -21998,
  level,
  texts,
  owners: Object.fromEntries(
    GUESTS.map((who, i): [string, Owner] => {
      const x = SEATS[i % 3] ?? 0;
      return [
        who,
        {
          figure: `g${i + 1}`,
          at: [x, 676, 1],
          scale: 0.78,
          wears: REASONS[who] ?? [],
          side: [x - 88, x + 88],
          hidden: i > 2,
        },
      ];
    }),
  ),
  scenery: [actor('bao', spot(226, 684), { scale: 0.78 })],
  front: [
    sprite('table=table', { at: spot(566, 640), z: 3 }),
    sprite('bowl=move', { at: spot(566, 586), z: 4 }),
    sprite('cab=taxi', { at: [860, -250], z: 6, active: false }),
    sprite('limousine=luxuryCar', { at: [860, -250], z: 6, active: false }),
  ],
});

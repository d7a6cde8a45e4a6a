import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const prices = Array.from({ length: 14 }, (_, i) => sprite(`p${i}=price${i}`, { at: spot(576, 480), active: i === 0 }));

export default duelScene({
  id: -22594,
  level,
  texts,
  people: { boy: { at: spot(250, 700) }, girl: { at: spot(750, 706) } },
  front: [
    sprite('stall=stall', { at: spot(500, 640), ownOrigin: true }),
    sprite('magnet=magnet', { at: spot(474, 626), active: false }),
    ...prices,
    sprite('abacus=abacus', { active: false }),
  ],
});

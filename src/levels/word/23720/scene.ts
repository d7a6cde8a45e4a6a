import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -23720,
  level,
  texts,
  people: { boy: { at: spot(290, 706) }, girl: { at: spot(716, 706) } },
  front: [
    sprite('shouji=shouji', { at: spot(500, 640) }),
    sprite('seeds=seeds', { at: spot(850, 676) }),
    sprite('kettle=kettle', { at: spot(170, 560), active: false }),
  ],
});

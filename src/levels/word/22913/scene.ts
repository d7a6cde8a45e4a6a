import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default duelScene({
  id: -22913,
  level,
  texts,
  people: {
    boy: { at: spot(500, 640), tall: 300 },
    oldMan: { at: spot(270, 690), tall: 380 },
    girl: { at: spot(740, 700), tall: 300 },
  },
  front: [
    sprite('desk1=desk1', { at: spot(270, 670) }),
    sprite('desk2=desk2', { at: spot(740, 670) }),
    sprite('ruler=ruler', { active: false }),
  ],
});

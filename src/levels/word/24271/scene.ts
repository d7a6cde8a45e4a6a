import { actor, guessScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24271,
  level,
  texts,
  things: [
    actor('fangJie', spot(762, 640), { scale: 0.74 }),
    actor('guoGuo', spot(236, 640), { scale: 0.8 }),
    actor('shiShou', spot(420, 660), { scale: 0.9 }),
    sprite('rings=rings', { at: spot(570, 400) }),
    sprite('bell=bell', { at: spot(570, 400) }),
  ],
});

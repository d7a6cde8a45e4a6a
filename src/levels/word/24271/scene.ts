/*
 * Builds the scene of a guessing level by handing the rules from index.ts, the lines from texts.ts
 * and the placed things to guessScene. asleep, leaves and pays begin inactive, so something must
 * show them.
 */
import { actor, guessScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default guessScene({
  id: -24271,
  level,
  texts,
  things: [
    sprite('asleep=asleep', { size: [1000, 780], active: false }),
    actor('fangJie', spot(256, 736), { scale: 0.84 }),
    actor('shiShou', spot(590, 772), { scale: 1.14 }),
    sprite('rings=rings', { at: spot(768, 366), scale: 1.25 }),
    sprite('bell=bell', { at: spot(768, 376), scale: 1.25 }),
    actor('leaves', spot(580, 740), { scale: 0.98, active: false }),
    actor('pays', spot(390, 744), { scale: 0.9, active: false }),
  ],
});

/** A gift of the host counts as a video towards all levels; when there are enough, it lengthens their day. */
import { EventConst } from '../framework/constant/EventConst.ts';
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { UserData } from '../framework/constant/UserConst.ts';
import { Event, game, Popup, TipManager, User } from '../framework/services.ts';
import { AllUnlock } from './AllUnlock.ts';

/** Whatever the operator asks for. */
const ENOUGH = 3;

/** True when the gift opened the popup that lengthens the day. */
export function rewardProgress(): boolean {
  const { videos } = AllUnlock;
  if (videos < ENOUGH) {
    User.set(UserData.allUnlockVideoTimes, videos + 1);
    TipManager.show('全关卡解锁进度+1');
    game.channel.emit('updateAllUnlockBtn');
    return false;
  }
  if (!AllUnlock.isStarted) {
    AllUnlock.begin();
    Event.emit(EventConst.updateAllUnlock, true);
  }
  Popup.show(PopupConst.ExtendTime);
  return true;
}

/** Puts the game on the phone's desktop, where the host can do that; it is thanked for each time. */
import { Component } from '../../../engine/scene/Component.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { game, TipManager, User } from '../../../framework/services.ts';
import { douyin } from '../../douyin.ts';
import { rewardProgress } from '../../rewardProgress.ts';

/**
 * Offers a shortcut on the desktop and hides the button unless the host reports that one is
 * missing or out of date. A press asks the host to add it; on success the button goes, the reward
 * is given and the fact is saved, which hides the reward signs at the next start.
 */
const log = (error: unknown): void => game.host.log('info', `[desktop] ${JSON.stringify(error)}`);

export class AddHomeBtn extends Component {
  override start(): void {
    const { node } = this;
    node.active = false;
    const host = douyin();
    if (!host) return;
    if (!host.checkShortcut) {
      game.host.log('warn', '[desktop] this version of the host is too old');
      return;
    }
    const success = ({ status }: { status?: { exist?: boolean; needUpdate?: boolean } }) => {
      // An answer without a status leaves the button hidden, since only an explicit false or true
      // counts.
      if (this.isValid) node.active = status?.exist === false || status?.needUpdate === true;
    };
    host.checkShortcut({ success, fail: log });
    for (const name of ['reward', 'rewardText']) {
      const part = node.find(name);
      if (part) part.active = !User.get(UserData.HasAddDesktop);
    }
  }

  btnClick_addHome(): void {
    game.channel.emit('gamelog_Thinking', 'Click_Btn', { btn: 'desktop' });
    const success = () => {
      // The answer may come after the button is gone; the reward and the saved mark do not depend
      // on it.
      if (this.isValid) this.node.active = false;
      TipManager.show('添加桌面成功');
      rewardProgress();
      User.set(UserData.HasAddDesktop, true);
    };
    douyin()?.addShortcut?.({ success, fail: log });
  }
}

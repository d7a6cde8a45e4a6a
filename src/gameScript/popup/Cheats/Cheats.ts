/** Aids for those who make and test the game. Opening it switches developer mode on for this run. */
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { ConfigUtils, Event, game, Platform, TipManager, User } from '../../../framework/services.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** Beyond every level there will ever be. */
const ALL_LEVELS = 100_000_000_000;

/**
 * Of the four aids only gmBtn also closes the popup; the others show a tip and leave it open, so
 * that several can be used in turn.
 */
export class Cheats extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    User.setTempData('cheats', true);
    game.channel.emit('cheats');
    this.bind('close', this.close);
    this.bind('noAdBtn', () => {
      Platform.setNoAd(true);
      TipManager.show('成功去广告！');
    });
    this.bind('unlockBtn', () => {
      // Nothing waits for unlockAll here, so a failed read of the configuration has to be caught
      // on the spot; it ends in the log and no tip of success appears.
      this.unlockAll().catch((error) => game.host.log('error', `[cheats] not unlocked: ${error}`));
    });
    this.bind('gmBtn', () => {
      TipManager.show('打开debug');
      Platform.showAdDebugger();
      this.close();
    });
    this.bind('clearBtn', () => {
      User.clear();
      TipManager.show('清除数据成功');
    });
  }

  /**
   * Reads all it needs from the configuration before the first write, so a read that fails leaves
   * the saved data as it was.
   */
  private async unlockAll(): Promise<void> {
    const themes = (await ConfigUtils.themes()).map(({ theme }) => Number(theme));
    const unlocked: Record<string, number[]> = {};
    for (const theme of themes) unlocked[theme] = (await ConfigUtils.levelsOf(theme)).map(({ id }) => Number(id));
    // The levels of theme 0 are listed here by stageID, while the lists above hold the id of each
    // level; the two must not be mixed up.
    const stages = (await ConfigUtils.levelsOf(0)).map(({ stageID }) => Number(stageID));
    User.set(UserData.LEVEL_LIST, Object.fromEntries(themes.map((theme) => [theme, ALL_LEVELS])));
    User.set(UserData.ALREADY_UNLOCK, unlocked);
    User.set(UserData.alreadyUnlockDevelopIDList, { 0: stages });
    // The cards take their new locks.
    Event.emit(EventConst.updateAllUnlock, AllUnlock.isRunning);
    TipManager.show('成功解锁所有关卡！');
  }
}

/** All levels of one theme, one below the other. */
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { RecycleScroll } from '../../../framework/component/RecycleScroll.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { Audio, BMS, ConfigUtils, Event, game, Popup, Scene } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { accessTo } from '../../enterStage.ts';
import { Progress } from '../../Progress.ts';
import { reportCode } from '../../report.ts';
import { themePlayed } from '../../stages.ts';
import { Themes } from '../../Themes.ts';
import { LevelSelectItem, type RowState } from './LevelSelectItem.ts';

/**
 * The list is built once, after the theme's rows and names have loaded. fill() then works out the
 * state of all rows together, because which one is next to unlock and which is newest depends on
 * the whole list, and the recycled row nodes ask for their data by index.
 */
export class LevelSelect extends BaseUI {
  /**
   * Read once when the screen is made; title, progress and rows all go by this value, even if
   * another theme is chosen later.
   */
  private readonly theme = themePlayed();
  private rows: readonly ThemeRow[] = [];

  override onLoad(): void {
    super.onLoad();
    this.addBtnOn('moreModeBtn', () => this.clickMoreMode());
    this.initView().catch((error) => game.host.log('error', `[levels] the list did not come up: ${error}`));
  }

  override onEnable(): void {
    Event.on(EventConst.CLICK_BACK, this.clickBack, this);
  }

  override onDisable(): void {
    super.onDisable();
    Audio.stopMusic();
  }

  async initView(): Promise<void> {
    const { theme } = this;
    Audio.playMusic(AudioConst.BGM_MAIN);
    const banner = this.dict.icon?.get(Sprite);
    if (banner) banner.source = `theme-${theme}-wide`;
    const hasMore = BMS.checkKey('ReturnTheme');
    this.show('moreModeBtn', hasMore);
    // With the switch on, the popup opens by itself, before the rows have loaded.
    if (hasMore) this.clickMoreMode();
    const load = async () => ({ rows: await ConfigUtils.levelsOf(theme), themes: await ConfigUtils.themes() });
    const found = await persist(load, () => this.isValid);
    // The screen may have been left during the wait, and its nodes must not be touched then.
    if (!found || !this.isValid) return;
    this.rows = found.rows;
    this.write('name', found.themes.find((one) => Number(one.theme) === theme)?.themeName ?? '');
    // Capped by the number of rows: having reached 31 in a theme of 30 shows 30/30.
    this.write('level', `${Math.min(Themes.reached(theme), found.rows.length)}/${found.rows.length}`);
    this.fill();
  }

  clickBack(): void {
    if (Scene.isBusy) return;
    reportCode('btn008');
    Scene.loadScene(SceneConst.MAIN);
  }

  clickMoreMode(): void {
    Popup.show(PopupConst.MoreMode, undefined, false);
  }

  private fill(): void {
    const { rows, theme } = this;
    const list = this.dict.scroll?.get(RecycleScroll);
    if (!list) return;
    const isOpen = rows.map((row) => accessTo(theme, row) === 'open');
    const isPlayed = rows.map((row) => Progress.isPlayed(theme, row));
    // The first locked row is the one offered for a video. When all are open this is -1, which no
    // index equals, so none is offered.
    const nextLocked = isOpen.indexOf(false);
    const newest = isOpen.findLastIndex((open, i) => open && !isPlayed[i]);
    // With five rows, three open and the first two played, the states are win, win, pass,
    // videoIcon, lock, and `newest` is 2.
    const stateOf = (i: number): RowState => {
      if (isOpen[i]) return isPlayed[i] ? 'win' : 'pass';
      return i === nextLocked ? 'videoIcon' : 'lock';
    };
    // Set before the count, so that rows drawn as soon as the count is known already find their
    // renderer.
    list.onItemRender = (index, node) => {
      const row = rows[index];
      const item = node.get(LevelSelectItem);
      if (row) item?.setData({ theme, row, index, state: stateOf(index), isNew: index === newest });
    };
    list.numItems = rows.length;
    // Leaves two rows above the newest one. Index 10 of 30 gives 8/24, a third of the way down;
    // index 2 or less, or no new level at all (-1), stays at the top. The 6 is about what the
    // window holds, and the lower bound of 1 prevents a division by zero in short themes.
    this.dict.scroll?.get(ScrollView)?.scrollTo(newest > 2 ? (newest - 2) / Math.max(rows.length - 6, 1) : 0);
  }
}

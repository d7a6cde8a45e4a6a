/** Further themes on a panel that comes up from the bottom: closed ones first. */
import { RecycleScroll } from '../../../framework/component/RecycleScroll.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { BMS, ConfigUtils, Event, game, Platform } from '../../../framework/services.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { MoreModeItem, type ThemeCard } from '../../item/MoreModeItem/MoreModeItem.ts';
import { Themes } from '../../Themes.ts';
import { ShellPopup } from '../ShellPopup.ts';

/**
 * Slides its panel in while the list of themes loads on its own, so neither waits for the other.
 * The list joins the configured ids with the loaded themes and the player's unlocks, then goes to
 * RecycleScroll, which asks for each card by index.
 */
export class MoreMode extends ShellPopup {
  override onLoad(): void {
    super.onLoad();
    this.bind('close', this.clickClose);
    const { root } = this.dict;
    if (root) {
      // Starts the panel's upper edge at the bottom of the stage. On a stage 1334 high that is y
      // -667, and the later move by the panel's height of 1000 ends at 333.
      root.y = -game.stage.height / 2;
      // the ribbon on its edge does not look over the screen's before it comes
      root.opacity = 0;
      root
        .tween()
        .delay(0.2)
        .call(() => {
          root.opacity = 255;
        })
        .by(0.15, { y: root.height }, { ease: 'quadOut' })
        .start();
    }
    this.initView().catch((error) => game.host.log('error', `[themes] the list did not come up: ${error}`));
  }

  override onEnable(): void {
    Event.on(EventConst.CLICK_BACK, this.clickClose, this);
  }

  override onDisable(): void {
    // Drops every listener registered with this popup as target, so CLICK_BACK no longer reaches
    // it once it is disabled.
    Event.offTarget(this);
    Platform.hideBanner();
  }

  clickClose(): void {
    this.close(false);
  }

  async initView(): Promise<void> {
    const themes = await persist(
      () => ConfigUtils.themes(),
      () => this.isValid,
    );
    const list = this.dict.scroll?.get(RecycleScroll);
    if (!themes || !list || !this.isValid) return;
    // The configured list sets the order, and an id without a loaded theme is left out. The index
    // of -1 is only a placeholder until the card is rendered.
    const cards = BMS.getKey('ReturnThemeList').flatMap((modeID): ThemeCard[] => {
      const info = themes.find(({ theme }) => Number(theme) === modeID);
      return info ? [{ index: -1, modeID, isUnlock: Themes.isUnlocked(modeID), themeName: info.themeName }] : [];
    });
    // Closed themes come first, and each group keeps its order: A open, B closed, C open, D closed
    // becomes B, D, A, C.
    const inOrder = [...cards.filter(({ isUnlock }) => !isUnlock), ...cards.filter(({ isUnlock }) => isUnlock)];
    this.show('empty', !inOrder.length);
    // Set before numItems, so the list can already fill its cards when it learns their number.
    list.onItemRender = (index, node) => {
      const card = inOrder[index];
      if (card) node.get(MoreModeItem)?.setData({ ...card, index });
    };
    list.numItems = inOrder.length;
  }
}

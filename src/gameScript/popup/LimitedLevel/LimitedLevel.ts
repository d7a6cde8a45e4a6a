/** All limited levels, four cards to a page, with the coins that open them. */
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Paging } from '../../../framework/component/Paging.ts';
import { EPlatform } from '../../../framework/constant/editionOptions.ts';
import { BMS, ConfigUtils, game, LanguageManager, Platform } from '../../../framework/services.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { LimitedCoins } from '../../item/limitedCoins.ts';
import { themePlayed } from '../../stages.ts';
import { ShellPopup } from '../ShellPopup.ts';

/** Shortest way of a swipe that turns the page. */
const minLength = 50;
/** What testers have on the web. */
const PLENTY = 999;

/**
 * Fills the pages with the limited levels of the theme being played and turns them by button or by
 * swipe. Buttons call Paging directly, while a swipe sends previousPage or nextPage over the game
 * channel. The list loads after the popup is up, so a failure is logged and leaves the popup open.
 */
export class LimitedLevel extends ShellPopup {
  protected override readonly hasAd = true;

  override onLoad(): void {
    super.onLoad();
    this.bind('backBtn', this.close);
    // A touch that is cancelled is judged like one that ends, so its swipe can still turn the
    // page.
    this.node.on('end', this.touchEnd, { capture: true });
    this.node.on('cancel', this.touchEnd, { capture: true });
    const paging = () => this.dict.level?.get(Paging);
    // The prefab holds a plain and a _tw pair of buttons. Both are bound here, and the language
    // decides below which pair is seen.
    for (const end of ['', '_tw']) {
      this.addBtnOn(`previousPageBtn${end}`, () => paging()?.previousPage());
      this.addBtnOn(`nextPageBtn${end}`, () => paging()?.nextPage());
    }
    const isTraditional = LanguageManager.instance.lan === 'tc';
    this.show('pageGroup_tw', isTraditional);
    this.show('previousPageBtn', !isTraditional);
    this.show('nextPageBtn', !isTraditional);
    // Set before the count is written, so the label shows the new number.
    if (Platform.is(EPlatform.WEB)) LimitedCoins.count = PLENTY;
    this.write('coinsHeld', String(LimitedCoins.count));
    this.initView().catch((error) => game.host.log('error', `[limited] the list did not come up: ${error}`));
  }

  /**
   * The popup may be closed while the rows load, hence the second look at isValid before any node
   * is touched.
   */
  async initView(): Promise<void> {
    const theme = themePlayed();
    const rows = await persist(
      () => ConfigUtils.levelsOf(theme),
      () => this.isValid,
    );
    const { level } = this.dict;
    if (!rows || !level || !this.isValid) return;
    level.data.isMain = false;
    level.data.theme = theme;
    // The order comes from the configured ids, not from the rows, and an id without a row drops
    // out. Ids 7, 3, 9 with rows for 3 and 7 give 7, then 3.
    const limited = BMS.getKey('LimitedLevel').flatMap(
      (id) => rows.find(({ stageID }) => Number(stageID) === id) ?? [],
    );
    level.get(Paging)?.initView(limited);
  }

  private readonly touchEnd = (event: TouchEvent): void => {
    const [x, y] = [event.x - event.startX, event.y - event.startY];
    // Short and mostly vertical moves are ignored. A move of 60 across and 20 down is about 63
    // long and counts; 60 across and 70 down does not.
    if (Math.hypot(x, y) <= minLength || Math.abs(x) <= Math.abs(y)) return;
    // A swipe to the right goes back a page, one to the left goes on.
    game.channel.emit(x > 0 ? 'previousPage' : 'nextPage');
  };
}

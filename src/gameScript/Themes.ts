/** The themes beside the main one: which are open, how far the player has come, and the way in. */
import { PopupConst } from '../framework/constant/PopupConst.ts';
import { SceneConst } from '../framework/constant/SceneConst.ts';
import { TempData, UserData } from '../framework/constant/UserConst.ts';
import { BMS, ConfigUtils, game, Popup, Scene, User } from '../framework/services.ts';
import { selectStage } from './stages.ts';

export const Themes = {
  isUnlocked: (theme: number): boolean => (User.get(UserData.UNLOCK_MODE_LIST) ?? []).includes(theme),

  /** Closed are only themes that the operator sells. */
  isOpen(theme: number): boolean {
    const sold = [...BMS.getKey('ReturnThemeList'), ...BMS.getKey('UnlockThemeList')];
    return !sold.includes(theme) || Themes.isUnlocked(theme);
  },

  unlock(theme: number): void {
    if (!Themes.isUnlocked(theme))
      User.set(UserData.UNLOCK_MODE_LIST, [...(User.get(UserData.UNLOCK_MODE_LIST) ?? []), theme]);
  },

  /** Number of the highest level that is open. */
  reached: (theme: number): number => User.get(UserData.LEVEL_LIST)?.[theme] ?? 1,

  /** Plays on where the player has come to; after the last level, or when asked to, from the first one. */
  async play(theme: number, fromStart = false): Promise<void> {
    const rows = await ConfigUtils.levelsOf(theme);
    const reached = fromStart ? 1 : Themes.reached(theme);
    const position = reached > rows.length ? 1 : reached;
    const row = rows[position - 1];
    if (!row) return;
    User.setTempData('currentChoosePage', 0);
    selectStage(theme, row, position);
    Scene.loadScene(SceneConst.GAME);
  },

  /** Shows the levels of a theme. */
  open(theme: number): void {
    ConfigUtils.levelsOf(theme).then(
      ([first]) => {
        if (!first) return;
        User.setTempData('currentChoosePage', 0);
        selectStage(theme, first, 1);
        Scene.loadScene(SceneConst.LEVEL_SELECT);
      },
      (error) => game.host.log('warn', `[theme] ${theme} did not open: ${error}`),
    );
  },

  /** Shows a theme's levels; one that is sold is offered first. */
  enter(theme: number): void {
    if (Scene.isBusy) return;
    if (Themes.isOpen(theme)) {
      Themes.open(theme);
      return;
    }
    Themes.offered = theme;
    Popup.show(PopupConst.MODE_UNLOCK);
  },

  /** The theme that is on offer. */
  get offered(): number {
    return User.getTempData(TempData.CURRENT_MODE_UNLOCK_ID) ?? 0;
  },
  set offered(theme: number) {
    User.setTempData(TempData.CURRENT_MODE_UNLOCK_ID, theme);
  },
};

/** All themes as cards, with how far the player has come in each. */
import { Button } from '../../../engine/parts/Button.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { BaseUI } from '../../../framework/base/BaseUI.ts';
import { AudioConst } from '../../../framework/constant/AudioConst.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import type { ThemeInfo } from '../../../framework/constant/UserConst.ts';
import { Audio, ConfigUtils, Event, game, Scene } from '../../../framework/services.ts';
import { persist } from '../../../framework/utils/persist.ts';
import { Themes } from '../../Themes.ts';

/**
 * Fills the prefab's ready-made cards with the themes and the player's progress in them. On
 * loading, initView fetches the themes and their numbers of levels, hands one to each card and
 * hides the cards left over. It then sets the height of the scrolled content. The method fill
 * finds a card's parts by the card's own name, so the names in the prefab must keep that pattern.
 */
const PITCH = 272;
const MARGIN = 20;

export class ModeSelect extends BaseUI {
  override onLoad(): void {
    super.onLoad();
    Audio.playMusic(AudioConst.BGM_MAIN);
    this.initView().catch((error) => game.host.log('error', `[themes] the cards did not come up: ${error}`));
  }

  override onEnable(): void {
    Event.on(EventConst.CLICK_BACK, this.clickBack, this);
    Event.on(EventConst.ENTER_ID, Themes.open, this);
  }

  override onDisable(): void {
    super.onDisable();
    Audio.stopMusic();
  }

  clickBack(): void {
    // Going back is ignored while a scene change is under way, so a second press starts no second
    // one.
    if (!Scene.isBusy) Scene.loadScene(SceneConst.MAIN);
  }

  async initView(): Promise<void> {
    const load = async () => {
      const themes = (await ConfigUtils.themes()).filter(({ theme }) => Number(theme) !== 0);
      // Promise.all keeps the order of the themes, so amounts[i] belongs to themes[i].
      const amounts = await Promise.all(themes.map(async ({ theme }) => (await ConfigUtils.levelsOf(theme)).length));
      return themes.map((info, i) => ({ ...info, amount: amounts[i] ?? 0 }));
    };
    const themes = await persist(load, () => this.isValid);
    const { content } = this.dict;
    // The screen may have been left during the wait, so its validity is checked again before any
    // node is touched.
    if (!themes || !content || !this.isValid) return;
    content.children.forEach((card, i) => {
      const info = themes[i];
      card.active = info !== undefined;
      if (info) this.fill(card, info);
    });
    // Five themes take three rows: 272 * 3 + 20 = 836. PITCH has to match the row step in the
    // prefab.
    content.height = PITCH * Math.ceil(themes.length / 2) + MARGIN;
  }

  private fill(card: Node, { theme, themeName, amount = 0 }: ThemeInfo): void {
    const number = Number(theme);
    const reached = Themes.reached(number);
    const isOpen = Themes.isOpen(number);
    // Being at the last level is not yet done: with 20 levels, 20 still shows the count 20/20, and
    // only 21 counts as done. The count itself is capped at the amount.
    const isDone = reached > amount;
    this.write(`name-${card.name}`, themeName);
    this.write(`count-${card.name}`, `${Math.min(reached, amount)}/${amount}`);
    // Exactly one of the three is true for any card, so the padlock, the done sign and the count
    // never overlap.
    const states = { lock: !isOpen, done: isOpen && isDone, count: isOpen && !isDone };
    for (const [name, isShown] of Object.entries(states)) this.show(`${name}-${card.name}`, isShown);
    const picture = this.dict[`img-${card.name}`]?.get(Sprite);
    if (picture) picture.source = `theme-${number}`;
    const made = card.get(Button);
    if (!made) return;
    made.onClick = () => {
      Audio.playEffect('click');
      Themes.enter(number);
    };
  }
}

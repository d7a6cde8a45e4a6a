/** The card of a theme: plays it when it is open, else sells it for a video and begins it. */
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { Audio, game, Scene } from '../../../framework/services.ts';
import { LimitRepeat, Utils } from '../../../framework/utils/Utils.ts';
import { reportCode } from '../../report.ts';
import { Themes } from '../../Themes.ts';
import { VideoDesk } from '../../VideoDesk.ts';

/**
 * Paints one theme's card and answers its tap. The data comes in through setData, which must run
 * before a tap has any effect. An unlocked theme goes on where the player has come to; a locked
 * one asks for a video, is then unlocked through Themes and begins at its first level.
 */
export interface ThemeCard {
  /** Place in the list, from 0. */
  index: number;
  modeID: number;
  isUnlock: boolean;
  themeName: string;
}

const FRAMES = ['orange', 'pink', 'purple', 'blue', 'green'] as const;

export class MoreModeItem extends Component {
  private param: ThemeCard | undefined;
  /**
   * Set once the video has paid, since param still says locked; it stops further taps from asking
   * for another.
   */
  private isSold = false;
  /**
   * Each card has its own desk, so isBusy tells only of a video that this card asked for.
   */
  private readonly videos = new VideoDesk();

  override onLoad(): void {
    const made = this.node.get(Button);
    const tap = LimitRepeat(0.5, () => this.clickEnter());
    if (made) made.onClick = () => tap();
  }

  setData(card: ThemeCard): void {
    this.param = card;
    this.refresh();
  }

  refresh(): void {
    const { param, node } = this;
    if (!param) return;
    const { index, modeID, isUnlock, themeName } = param;
    // The colours repeat after five cards: index 7 gives 7 % 5 = 2, purple.
    paint(node.child('frame'), `wide-card-${FRAMES[index % FRAMES.length]}`);
    paint(node.child('icon'), `theme-${modeID}`);
    write(node.child('modeName'), themeName);
    // Drawn anew on each refresh, so the number can change while the theme stays the same.
    write(node.child('rateLabel'), `超过${Utils.randomNum(80, 92)}%的玩家解锁该主题`);
    for (const [name, isShown] of [
      ['lock', !isUnlock],
      ['closed', !isUnlock],
      ['opened', isUnlock],
    ] as const) {
      const part = node.child(name);
      if (part) part.active = isShown;
    }
  }

  clickEnter(): void {
    const { param } = this;
    if (!param || this.isSold || this.videos.isBusy || Scene.isBusy) return;
    Audio.playEffect('click');
    if (param.isUnlock) {
      this.play(param.modeID, false);
      return;
    }
    const watched = () => {
      // Unlocking comes before the check, so a reward that arrives after the card is gone still
      // counts. A second late reward does not start the theme twice.
      Themes.unlock(param.modeID);
      if (this.isSold || !this.enabled) return;
      this.isSold = true;
      reportCode('rewarde_btn014');
      this.play(param.modeID, true);
    };
    // With always set, the reward survives a change of screen or level. No scene is given, so the
    // desk reports nothing and reportCode does it above.
    this.videos.ask({ watched, always: true });
  }

  private play(theme: number, fromStart: boolean): void {
    Themes.play(theme, fromStart).catch((error) => game.host.log('warn', `[theme] it did not open: ${error}`));
  }
}

function paint(node: Node | undefined, source: string): void {
  const sprite = node?.get(Sprite);
  if (sprite) sprite.source = source;
}

function write(node: Node | undefined, text: string): void {
  const label = node?.get(Label);
  if (label) label.text = text;
}

/** The card of one stage: its picture and name, what is special about it, and the way in. */
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { PagedItem } from '../../../framework/component/Paging.ts';
import { EventConst } from '../../../framework/constant/EventConst.ts';
import { PopupConst } from '../../../framework/constant/PopupConst.ts';
import { SceneConst } from '../../../framework/constant/SceneConst.ts';
import { Audio, BMS, Event, Popup, Scene, User } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { AllUnlock } from '../../AllUnlock.ts';
import { Progress } from '../../Progress.ts';
import { banner, hasLimited, isLimited, isOpenEdition, selectStage, themePlayed } from '../../stages.ts';

/** Way of the finger from which on a touch is a swipe. */
const SWIPE = 30;
const BADGES = { '1': 'new', '2': 'hot', '3': 'terror' } as const;

export class StageItem extends Component implements PagedItem<ThemeRow> {
  title: Node | undefined;
  img: Node | undefined;
  lock: Node | undefined;
  alreadyPlay: Node | undefined;
  new: Node | undefined;
  hot: Node | undefined;
  terror: Node | undefined;
  /** Price of a limited stage that is still closed. */
  limitedCoin: Node | undefined;
  /** From 0, in the list shown. */
  itemIndex = 0;
  itemData: ThemeRow | undefined;
  /** Sold for coins of its own while it is closed. */
  isLimitedLevel = false;

  private readonly enter = LimitRepeat(0.5, () => this.clickEnter());

  override onLoad(): void {
    const { node } = this;
    const press = (scale: number) => node.tween().to(0.08, { scale }).start();
    node.on('start', () => press(0.96));
    node.on('cancel', () => press(1));
    node.on('end', (event) => {
      press(1);
      if (!isSwipe(event)) this.enter();
    });
  }

  initView(index: number, row: ThemeRow): void {
    this.itemIndex = index;
    this.itemData = row;
    const title = this.title?.get(Label);
    if (title) title.text = String(row.title);
    for (const [tag, badge] of Object.entries(BADGES)) show(this[badge], String(row.tag) === tag);
    const picture = this.img?.get(Sprite);
    if (picture) picture.source = banner(Number(row.stageID));
    const theme = themePlayed();
    const isClosed = !Progress.isUnlocked(theme, row);
    this.isLimitedLevel = hasLimited() && isLimited(row);
    const isSold = isClosed && this.isLimitedLevel;
    show(this.limitedCoin, isSold);
    show(this.lock, isSold || (isClosed && !AllUnlock.isRunning && !isOpenEdition()));
    show(this.alreadyPlay, isOpenEdition() && Progress.isPlayed(theme, row));
  }

  clickEnter(): void {
    const { itemData: row } = this;
    if (!row) return;
    selectStage(themePlayed(), row, this.isLimitedLevel ? Number(row.id) : this.itemIndex + 1);
    const warns = Boolean(this.terror?.active);
    if (this.lock?.active) {
      Audio.playEffect('locked');
      User.setTempData('isTerror', warns);
      if (this.limitedCoin?.active) Popup.show(PopupConst.LimitedLevelUnlock, { isMain: true });
      else Popup.show(PopupConst.VideoUnlock);
      return;
    }
    Audio.playEffect('click');
    if (warns && BMS.checkKey('isTerror')) {
      Popup.show(PopupConst.TerrorTip);
      return;
    }
    if (isOpenEdition()) Event.emit(EventConst.checkFullAd);
    Scene.loadScene(SceneConst.GAME);
  }
}

const isSwipe = ({ x, y, startX, startY }: TouchEvent): boolean => Math.hypot(x - startX, y - startY) > SWIPE;

function show(node: Node | undefined, isShown: boolean): void {
  if (node) node.active = isShown;
}

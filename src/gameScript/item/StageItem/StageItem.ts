/** The card of one stage: its picture and name, what is special about it, and the way in. */
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { PagedItem } from '../../../framework/component/Paging.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { accessTo, enterStage } from '../../enterStage.ts';
import { Progress } from '../../Progress.ts';
import { banner, hasLimited, isLimited, isOpenEdition, themePlayed } from '../../stages.ts';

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
    const { theme } = this;
    const access = accessTo(theme, row);
    this.isLimitedLevel = hasLimited() && isLimited(row);
    show(this.limitedCoin, access === 'sold');
    show(this.lock, access !== 'open');
    show(this.alreadyPlay, isOpenEdition() && Progress.isPlayed(theme, row));
  }

  /** The list knows its theme. */
  private get theme(): number {
    return Number(this.node.parent?.data.theme ?? themePlayed());
  }

  clickEnter(): void {
    const { itemData: row } = this;
    if (!row) return;
    const position = this.isLimitedLevel ? Number(row.id) : this.itemIndex + 1;
    enterStage(this.theme, row, position, this.node.parent?.data.isMain !== false);
  }
}

const isSwipe = ({ x, y, startX, startY }: TouchEvent): boolean => Math.hypot(x - startX, y - startY) > SWIPE;

function show(node: Node | undefined, isShown: boolean): void {
  if (node) node.active = isShown;
}

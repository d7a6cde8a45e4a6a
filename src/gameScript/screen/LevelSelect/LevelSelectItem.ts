/** One level in the list of its theme: its picture and name, and at the end what a tap does. */
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { Audio, TipManager } from '../../../framework/services.ts';
import type { ThemeRow } from '../../../framework/utils/ConfigUtils.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { enterStage } from '../../enterStage.ts';
import { banner } from '../../stages.ts';

/** Played, open, for sale as the next one, or later than that. */
export type RowState = 'win' | 'pass' | 'videoIcon' | 'lock';
/**
 * These are also the names of the row's child nodes: setData() shows the child named like the
 * state and hides the other three. A new state needs a child of that name in the prefab.
 */
const STATES: readonly RowState[] = ['win', 'pass', 'videoIcon', 'lock'];

const PALE = [0xffe3b8, 0xffdde6, 0xe6ddff, 0xd8ecfc, 0xd5f2dc];
/**
 * Taken instead of a pale colour while the row is locked, `videoIcon` included.
 */
const LOCKED = 0xe6dceb;

export interface RowData {
  theme: number;
  row: ThemeRow;
  /** From 0. */
  index: number;
  /**
   * Decides both the sign at the row's end and what a tap does.
   */
  state: RowState;
  /** The highest open level that was not played yet. */
  isNew: boolean;
}

/**
 * A row node is reused for different levels while the list scrolls. So setData() has to set every
 * part that varies, hiding as well as showing, or traces of the previous level would remain.
 */
export class LevelSelectItem extends Component {
  private shown: RowData | undefined;

  override onLoad(): void {
    const made = this.node.get(Button);
    // Made once per node and not per level; the tap reads `shown` when it happens, so it acts on
    // the level now displayed.
    const tap = LimitRepeat(0.5, () => this.clickEnter());
    if (made) made.onClick = () => tap();
  }

  setData(data: RowData): void {
    this.shown = data;
    const { node } = this;
    const { row, index, state, isNew } = data;
    const isLocked = state === 'lock' || state === 'videoIcon';
    for (const one of STATES) show(node.child(one), one === state);
    show(node.child('new'), isNew);
    show(node.child('shade'), isLocked);
    const plate = node.child('plate');
    // The five colours repeat: index 7 takes the third one, since 7 % 5 is 2.
    if (plate) plate.tint = isLocked ? LOCKED : (PALE[index % PALE.length] ?? LOCKED);
    write(node.child('level'), `第${index + 1}关`);
    write(node.child('title'), String(row.title));
    const picture = node.child('icon')?.get(Sprite);
    if (picture) picture.source = banner(Number(row.stageID));
  }

  clickEnter(): void {
    const { shown } = this;
    if (!shown) return;
    const { theme, row, index, state } = shown;
    // A `videoIcon` row goes on to enterStage() as well, like an open one. The index counts from 0
    // and the level's position from 1, hence the added 1.
    if (state !== 'lock') {
      enterStage(theme, row, index + 1);
      return;
    }
    Audio.playEffect('locked');
    TipManager.show('前一关打开了，才轮到这一关');
  }
}

function show(node: Node | undefined, isShown: boolean): void {
  if (node) node.active = isShown;
}

function write(node: Node | undefined, text: string): void {
  const label = node?.get(Label);
  if (label) label.text = text;
}

/** Shows a long list a page at a time, in the slots that are the children of its node. */
import { Label } from '../../engine/parts/Label.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../services.ts';

/** The component of a slot: shows one item, with its place in the whole list. */
export interface PagedItem<Item> extends Component {
  initView(index: number, item: Item): void;
}

const shows = (component: Component): component is PagedItem<unknown> => 'initView' in component;

export class Paging extends Component {
  /** Shows the page and the number of pages: "2/68". */
  pageLabel: Node | undefined;
  /** Called after every change of page. */
  onPage: ((page: number, pages: number) => void) | undefined;
  /** Slots of a page. */
  maxDisplayNumber = 2;
  private _list: readonly unknown[] = [];
  private _page = 0;
  /** The last page as a fraction: 7 items in 6 slots end on page 1/6. */
  private _pageMax = 0;

  /** The page shown, from 1. */
  get page(): number {
    return this._page + 1;
  }
  /** Whether it has anything to show. */
  get isFilled(): boolean {
    return this._list.length > 0;
  }
  get pages(): number {
    return Math.max(Math.ceil(this._list.length / this.maxDisplayNumber), 1);
  }

  /** Every list that is on the screen turns its page. */
  override onLoad(): void {
    game.channel.on('previousPage', this.previousPage, this);
    game.channel.on('nextPage', this.nextPage, this);
    // until a list is there, nobody sees or taps its empty slots
    if (!this._list.length) for (const slot of this.node.children) slot.active = false;
  }

  override onDestroy(): void {
    game.channel.offTarget(this);
  }

  /** Shows the first page of a list. */
  initView(list: readonly unknown[]): void {
    this.maxDisplayNumber = Math.max(this.node.children.length, 1);
    this._list = list;
    this._page = 0;
    this._pageMax = list.length / this.maxDisplayNumber - 1;
    this.updateView();
  }

  /** Shows a page, from 1, without a look whether it exists. */
  jump(page: number): void {
    this._page = page - 1;
    this.updateView();
  }

  /** Shows a page, from 1; the first or last one for a number beyond them. */
  jumpPage(page: number): void {
    const last = Math.max(Math.ceil(this._pageMax), 0);
    this.jump(Math.min(Math.max(Math.trunc(page) || 1, 1), last + 1));
  }

  previousPage(): void {
    if (this._page > 0) this.jump(this.page - 1);
  }

  nextPage(): void {
    if (this._page < this._pageMax) this.jump(this.page + 1);
  }

  /** Draws the page again, with what has changed in its items. */
  updateView(): void {
    const label = this.pageLabel?.get(Label);
    if (label) label.text = `${this.page}/${this.pages}`;
    this.node.children.forEach((slot, i) => {
      const index = this._page * this.maxDisplayNumber + i;
      const item = this._list[index];
      slot.active = item !== undefined;
      if (item !== undefined) slot.components.find(shows)?.initView(index, item);
    });
    this.onPage?.(this.page, this.pages);
  }
}

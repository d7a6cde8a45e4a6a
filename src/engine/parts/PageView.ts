/** Shows one page of several beside each other. A swipe turns one page; game code turns them too, also while locked. */
import { clamp } from '../core/geometry.ts';
import { Pull, type Pulled } from '../input/Pull.ts';
import { Component } from '../scene/Component.ts';
import type { Arranger, Node } from '../scene/Node.ts';
import { Travel } from './Travel.ts';

const TURN_SECONDS = 0.3;
/** Share of the window that a slow drag has to cover to turn the page. */
const FAR = 0.2;
/** Speed from which a short flick turns it. */
const FLICK = 400;

export class PageView extends Component implements Arranger, Pulled {
  readonly axis = 'x';
  readonly shared = false;
  /** Holds the pages in their order; the first child when left out. */
  content: Node | undefined;
  /** Called when another page has arrived. */
  onTurn: ((page: number) => void) | undefined;
  stale = true;

  #page = 0;
  #told: number | undefined = 0;
  #offset = 0;
  #locked = false;
  #travel: Travel | undefined;
  #pull: Pull | undefined;

  /** Index of the page that shows, or is being turned to. */
  get page(): number {
    return this.#page;
  }

  get pages(): readonly Node[] {
    return this.content?.children ?? [];
  }

  /** Turns to a page; an index outside the pages changes nothing. */
  setCurrentPageIndex(index: number, seconds = TURN_SECONDS): void {
    if (!this.pages[index]) return;
    // A finger may turn it back on the way: whoever asked has to hear of that, too.
    if (index !== this.#page) this.#told = undefined;
    this.#page = index;
    this.go(seconds);
  }

  get locked(): boolean {
    return this.#locked;
  }

  /** Deaf to swipes at once, also to the finger that is swiping. The pages keep their touches. */
  lock(): void {
    if (this.#locked) return;
    this.#locked = true;
    this.#pull?.ignore();
  }

  /** Follows the next swipe again. */
  unlock(): void {
    if (!this.#locked) return;
    this.#locked = false;
    if (this.life.enabled) this.#pull?.listen();
  }

  override onLoad(): void {
    this.content ??= this.node.children[0];
    const { content } = this;
    if (!content) return;
    content.arranger = this;
    content.stage?.watchLayout(content);
    this.arrange();
  }

  override onEnable(): void {
    this.#pull ??= new Pull(this.node, this);
    if (!this.#locked) this.#pull.listen();
    this.go(0);
  }

  override onDisable(): void {
    this.#pull?.ignore();
    this.node.stage?.animated.delete(this);
  }

  /** Pages stand side by side, each in the middle of its place. */
  arrange(): void {
    this.pages.forEach((page, i) => {
      page.x = i * this.pitch + (page.anchorX - 0.5) * page.width;
    });
    if (this.#page >= this.pages.length) this.#page = Math.max(this.pages.length - 1, 0);
    if (!this.#travel && !this.#pull?.isPulling) this.place(this.#page * this.pitch);
  }

  /** Called by the stage while a page turns. */
  step(dt: number): void {
    const travel = this.#travel;
    if (travel) this.place(travel.step(dt));
    if (travel && !travel.done) return;
    this.#travel = undefined;
    this.node.stage?.animated.delete(this);
    if (travel) this.tell();
  }

  caught(): boolean {
    return false;
  }

  pulled(way: number): void {
    this.#travel = undefined;
    const last = Math.max(this.pages.length - 1, 0) * this.pitch;
    const stretched = this.#offset < 0 || this.#offset > last;
    this.place(this.#offset - way * (stretched ? 0.4 : 1));
  }

  letGo(speed: number): void {
    const way = this.#offset - this.#page * this.pitch;
    const far = Math.abs(way) > this.node.width * FAR;
    const flicked = Math.abs(speed) > FLICK && speed * way < 0;
    const turns = !this.#locked && this.life.enabled && (far || flicked);
    if (turns) this.#page = clamp(this.#page + Math.sign(way), 0, Math.max(this.pages.length - 1, 0));
    this.go(TURN_SECONDS);
  }

  private get pitch(): number {
    return Math.max(this.node.width, ...this.pages.map((page) => page.width));
  }

  private go(seconds: number): void {
    const to = this.#page * this.pitch;
    if (seconds > 0 && this.life.enabled && to !== this.#offset) {
      this.#travel = new Travel(this.#offset, to, seconds);
      this.node.stage?.animated.add(this);
    } else {
      this.#travel = undefined;
      this.place(to);
      this.tell();
    }
  }

  private place(offset: number): void {
    this.#offset = offset;
    if (this.content) this.content.x = -offset;
  }

  private tell(): void {
    if (this.#page === this.#told) return;
    this.#told = this.#page;
    this.onTurn?.(this.#page);
  }
}

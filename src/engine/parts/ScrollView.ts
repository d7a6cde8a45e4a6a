/** Lets a finger or the mouse wheel scroll a long content under a window, one way. */
import { boxThrough, clamp, invert, multiply } from '../core/geometry.ts';
import { Pull, type Pulled } from '../input/Pull.ts';
import type { TouchEvent } from '../input/touch.ts';
import { Component } from '../scene/Component.ts';
import type { Arranger, Node } from '../scene/Node.ts';
import { Travel } from './Travel.ts';

/** Units that one notch of a mouse wheel (1,000 steps) scrolls. */
const NOTCH = 100;
/** Share of its speed that a glide loses in a second, as an exponent. */
const DRAG = 3;
/** How hard an overstretched content is pulled back. */
const SPRING = 14;
/** Below this speed a glide has ended, and a touch on it is a tap. */
const SLOW = 30;

export class ScrollView extends Component implements Arranger, Pulled {
  way: 'vertical' | 'horizontal' = 'vertical';
  /** The cells keep their touches while the content scrolls, so that they can be dragged out. */
  strip = false;
  /** What scrolls; the node named 'content' below this one when left out. Its parent's box is the window. */
  content: Node | undefined;
  /** Called whenever the content has moved. */
  onScroll: (() => void) | undefined;
  stale = true;

  #offset = 0;
  #speed = 0;
  #travel: Travel | undefined;
  #pull: Pull | undefined;

  /** Units scrolled away from the start. */
  get offset(): number {
    return this.#offset;
  }

  /** Largest offset: what of the content does not fit into the window. */
  get limit(): number {
    return Math.max(this.contentLength - this.frameLength, 0);
  }

  /** Share scrolled: 0 at the start (top or left), 1 at the end. */
  get share(): number {
    return this.limit && clamp(this.#offset / this.limit, 0, 1);
  }

  /** Goes to a share of the way from 0 (top or left) to 1, at once or within so many seconds. */
  scrollTo(share: number, seconds = 0): void {
    this.layOut();
    this.go(clamp(share, 0, 1) * this.limit, seconds);
  }

  /** Scrolls as little as it takes to bring a node of the content into the window. */
  reveal(node: Node, seconds = 0): void {
    this.layOut();
    const { content } = this;
    if (!content) return;
    const seen = boxThrough(multiply(invert(content.worldMatrix()), node.worldMatrix()), node.box);
    const { box } = content;
    const scale = Math.abs(this.axis === 'x' ? content.scaleX : content.scaleY);
    const near = (this.axis === 'x' ? seen.x - box.x : box.y + box.height - seen.y - seen.height) * scale;
    const far = near + (this.axis === 'x' ? seen.width : seen.height) * scale;
    this.go(clamp(clamp(this.#offset, far - this.frameLength, near), 0, this.limit), seconds);
  }

  /** Ends gliding and scrolling where the content is. */
  stop(): void {
    this.#travel = undefined;
    this.#speed = 0;
  }

  override onLoad(): void {
    this.content ??= this.node.find('content');
    const frame = this.content?.parent;
    if (!frame || frame.arranger) return;
    frame.arranger = this;
    frame.stage?.watchLayout(frame);
  }

  override onEnable(): void {
    this.#pull ??= new Pull(this.node, this);
    this.#pull.listen();
    this.node.on('wheel', this.wheeled);
    this.move();
  }

  override onDisable(): void {
    this.stop();
    this.#pull?.ignore();
    this.node.off('wheel', this.wheeled);
    this.node.stage?.animated.delete(this);
  }

  /** The content or the window has another size: what was at the window's edge stays there. */
  arrange(): void {
    this.place(this.#offset);
    this.move();
  }

  /** Called by the stage while something moves. */
  step(dt: number): void {
    if (this.#pull?.isPulling) return;
    if (this.#travel) {
      this.place(this.#travel.step(dt));
      if (this.#travel.done) this.#travel = undefined;
      return;
    }
    const edge = clamp(this.#offset, 0, this.limit);
    const over = this.#offset - edge;
    this.#speed *= Math.exp(-dt * (over ? SPRING * 2 : DRAG));
    const next = edge + over * Math.exp(-dt * SPRING) + this.#speed * dt;
    const rests = Math.abs(this.#speed) < SLOW && Math.abs(over) < 0.5;
    this.place(rests ? edge : next);
    if (!rests) return;
    this.#speed = 0;
    this.node.stage?.animated.delete(this);
  }

  // --- the finger -----------------------------------------------------------------------------

  get axis(): 'x' | 'y' {
    return this.way === 'horizontal' ? 'x' : 'y';
  }
  get shared(): boolean {
    return this.strip;
  }

  caught(): boolean {
    const moved = Math.abs(this.#speed) > SLOW;
    this.stop();
    return moved;
  }

  pulled(way: number): void {
    const stretched = this.#offset < 0 || this.#offset > this.limit;
    this.place(this.#offset - this.forward * way * (stretched ? 0.4 : 1));
  }

  letGo(speed: number): void {
    this.#speed = -this.forward * speed;
    this.move();
  }

  private readonly wheeled = (event: TouchEvent): void => {
    if (!this.limit) return;
    event.stop();
    const from = this.#travel?.to ?? this.#offset;
    this.go(clamp(from - (event.scroll / 1000) * NOTCH, 0, this.limit), 0.12);
  };

  // --- places ---------------------------------------------------------------------------------

  /** The start is left, where x is small, or at the top, where y is large. */
  private get forward(): 1 | -1 {
    return this.axis === 'x' ? 1 : -1;
  }

  private get frame(): Node {
    const frame = this.content?.parent;
    return frame && (frame.width || frame.height) ? frame : this.node;
  }

  private get frameLength(): number {
    return this.axis === 'x' ? this.frame.width : this.frame.height;
  }

  private get contentLength(): number {
    const { content } = this;
    if (!content) return 0;
    return this.axis === 'x' ? content.width * Math.abs(content.scaleX) : content.height * Math.abs(content.scaleY);
  }

  private go(offset: number, seconds: number): void {
    this.stop();
    if (seconds > 0) {
      this.#travel = new Travel(this.#offset, offset, seconds);
      this.move();
    } else this.place(offset);
  }

  private move(): void {
    const rests = !this.#travel && !this.#speed && this.#offset === clamp(this.#offset, 0, this.limit);
    if (!rests && this.life.enabled) this.node.stage?.animated.add(this);
  }

  private place(offset: number): void {
    const { content } = this;
    if (!content) return;
    const { box } = this.frame;
    const moved = offset !== this.#offset;
    this.#offset = offset;
    if (this.axis === 'x') content.x = box.x - offset + content.anchorX * this.contentLength;
    else content.y = box.y + box.height + offset - (1 - content.anchorY) * this.contentLength;
    if (moved) this.onScroll?.();
  }

  /** Cells added a moment ago count already. */
  private layOut(): void {
    const layout = this.content?.arranger;
    if (!layout?.stale) return;
    layout.stale = false;
    layout.arrange();
  }
}

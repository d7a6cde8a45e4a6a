/** Answers a tap: a press and a release on its node. The press shows at once, the click never waits for it. */
import type { TouchEvent } from '../input/touch.ts';
import { Component } from '../scene/Component.ts';
import type { Node } from '../scene/Node.ts';

/** 'grow': the node swells above its neighbours; 'sink': the face gives way onto its lip. */
export type Press = 'grow' | 'sink' | 'none';

const GROWN = 1.2;
const GROW_SECONDS = 0.1;
const SINK = 5;

export class Button extends Component {
  press: Press = 'grow';
  /** What sinks; a child named 'face', else the whole node. */
  face: Node | undefined;
  /** Takes touches but does not answer them. */
  disabled = false;
  /** Smallest width and height that takes touches, whatever the picture's size. */
  leastTouch = 88;
  onClick: ((event: TouchEvent) => void) | undefined;

  #finger: number | undefined;
  #down = false;
  #grown = 0;
  #scale = { x: 1, y: 1 };
  #written = { x: 1, y: 1 };
  #lifted: { from: number; to: number } | undefined;
  #sunk: { face: Node; from: number; to: number } | undefined;

  override onLoad(): void {
    this.node.leastTouch = Math.max(this.node.leastTouch, this.leastTouch);
  }

  override onEnable(): void {
    this.node.on('start', this.touched);
    this.node.on('move', this.touched);
    this.node.on('end', this.touched);
    this.node.on('cancel', this.touched);
  }

  override onDisable(): void {
    for (const kind of ['start', 'move', 'end', 'cancel'] as const) this.node.off(kind, this.touched);
    this.#finger = undefined;
    this.show(false);
    if (this.node.activeInTree) return;
    this.step(GROW_SECONDS);
    this.node.stage?.animated.delete(this);
  }

  /** Called by the stage while the press is coming or going. */
  step(dt: number): void {
    const { node } = this;
    const before = this.#grown;
    const way = dt / GROW_SECONDS;
    this.#grown = this.#down ? Math.min(before + way, 1) : Math.max(before - way, 0);
    // Whoever else has set the scale meanwhile keeps it.
    const mine = node.scaleX === this.#written.x && node.scaleY === this.#written.y;
    if (mine && this.#grown !== before) {
      const factor = 1 + (GROWN - 1) * this.#grown;
      this.#written = { x: this.#scale.x * factor, y: this.#scale.y * factor };
      node.scaleX = this.#written.x;
      node.scaleY = this.#written.y;
    }
    if (!mine || this.#grown === (this.#down ? 1 : 0)) node.stage?.animated.delete(this);
    if (mine && this.#grown > 0) return;
    this.#grown = 0;
    if (this.#lifted?.to === node.zIndex) node.zIndex = this.#lifted.from;
    this.#lifted = undefined;
  }

  private readonly touched = (event: TouchEvent): void => {
    event.stop();
    if (event.kind === 'start') {
      if (this.disabled || this.#finger !== undefined) return;
      this.#finger = event.id;
      this.show(true);
    } else if (event.id === this.#finger) {
      this.show(event.kind === 'move' && event.inside);
      if (event.kind === 'move') return;
      this.#finger = undefined;
      if (event.kind === 'end' && !this.disabled) this.onClick?.(event);
    }
  };

  private show(down: boolean): void {
    if (down === this.#down) return;
    this.#down = down;
    if (this.press === 'sink') this.sink(down);
    if (this.press === 'grow') this.grow(down);
  }

  private sink(down: boolean): void {
    if (down) {
      const face = this.face ?? this.node.child('face') ?? this.node;
      this.#sunk = { face, from: face.y, to: face.y - SINK };
      face.y = this.#sunk.to;
    } else if (this.#sunk) {
      const { face, from, to } = this.#sunk;
      if (face.y === to) face.y = from;
      this.#sunk = undefined;
    }
  }

  private grow(down: boolean): void {
    const { node } = this;
    if (down && this.#grown === 0) {
      this.#scale = { x: node.scaleX, y: node.scaleY };
      this.#written = { ...this.#scale };
      // In a layout the drawing order is the order of the places.
      if (!node.parent?.arranger) {
        const top = Math.max(...(node.parent?.children.map((one) => one.zIndex) ?? [0]));
        this.#lifted = { from: node.zIndex, to: top + 1 };
        node.zIndex = top + 1;
      }
    }
    node.stage?.animated.add(this);
  }
}

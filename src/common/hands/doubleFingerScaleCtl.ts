/** Zoom and pan of a level's big picture: pinch, mouse wheel, one finger; a touch that did not move is a tap. */
import { boxAround, clamp, cornersOf, type Point } from '../../engine/core/geometry.ts';
import type { Touch, TouchEvent } from '../../engine/input/touch.ts';
import { Component } from '../../engine/scene/Component.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { Tween } from '../../engine/scene/Tween.ts';
import { isTug } from './tug.ts';

/** Distance from the window's edge at which a held thing makes the picture follow. */
const EDGE = 80;
/** Units a second at which it follows. */
const FOLLOW = 240;
const WHEEL_REST = 0.2;
/** Room that a revealed thing has on all sides. */
const REVEALED = 60;
/** Way to each side when the picture shows that it can be moved. */
const GLANCE = 110;

export class doubleFingerScaleCtl extends Component {
  /** The picture that is scaled and moved. */
  map: Node | undefined;
  defaultScaling = 1.1;
  minScale = 1;
  maxScale = 3;
  /** Way in design units after which one finger pans instead of tapping. */
  moveOffset = 2;
  /** Wheel units for a change of scale by 1. */
  increaseRate = 10000;
  fingerIncreaseRate = 1;
  startResetMapBool = true;
  /** As long as it is not magnified, the picture only moves to its sides: a finger that slips off a thing leaves its height alone. */
  sideways = false;
  /** Only fingers that began inside the window count. */
  isStrict = false;

  /** The level drags something of its own: nothing here reacts. */
  locked = false;
  singleTouchCb: ((world: Point, inPicture: Point) => void) | undefined;
  /** One finger has gone a way; told where on the screen that is now which it has touched, and whether the picture stayed. */
  dragCb: ((at: Point, isTug: boolean) => void) | undefined;
  imgScaleCb: (() => void) | undefined;
  touchMoveCb: (() => void) | undefined;
  touchEndCb: (() => void) | undefined;
  imgScaleStopByWheelCb: (() => void) | undefined;
  doubleFingerScaleFlag = true;
  isMoving = false;

  private cancelWheelRest: (() => void) | undefined;
  /** What moves the picture by itself, until a finger does. */
  private gliding: Tween<Node> | undefined;
  /** Where the picture still glides to, to show that it can be moved. */
  private sides: number[] = [];
  private followX = 0;
  private followY = 0;
  /** Least scale while something else has given the picture its place. */
  private cover = 0;
  private held: { node: Node; from: Node; index: number } | undefined;
  /** What of the picture a single finger has touched. */
  private touched: Point | undefined;
  /** Width of the window when the picture was last held in it. */
  private shownWidth = 0;

  override start(): void {
    const { map } = this;
    if (map && this.startResetMapBool) {
      map.scale = this.defaultScaling;
      map.setPosition(0, 0);
      this.holdInBounds();
    }
    // what a finger comes down on stays under it
    this.node.on('start', (event) => {
      this.gliding?.stop();
      this.touched = this.counted(event).length === 1 ? this.map?.toLocal(event.location) : undefined;
    });
    this.node.on('move', this.onMove);
    this.node.on('end', this.onEnd);
    this.node.on('cancel', this.onCancel);
    this.node.on('wheel', this.onWheel);
    for (const kind of ['end', 'cancel'] as const) this.node.on(kind, () => this.showSides());
  }

  override update(dt: number): void {
    // The window grows with the screen: the picture has to cover it again.
    if (this.shownWidth && this.shownWidth !== this.node.width) this.holdInBounds();
    if (!this.followX && !this.followY) return;
    const before = this.map?.position;
    this.pan(-this.followX * FOLLOW * dt, -this.followY * FOLLOW * dt);
    const { map, held } = this;
    if (!map || !before || !held?.node.isValid) return;
    const { parent } = held.node;
    if (!parent || !this.isInMap(parent)) return;
    held.node.x -= (map.x - before.x) / (map.scaleX || 1);
    held.node.y -= (map.y - before.y) / (map.scaleY || 1);
  }

  setStrictPattern(strict: boolean): void {
    this.isStrict = strict;
  }
  getStrictPattern(): boolean {
    return this.isStrict;
  }

  dealSelect(world: Point, inPicture: Point): void {
    this.stopFollow();
    this.singleTouchCb?.(world, inPicture);
  }

  /** Moves the picture until nodes of it, or all that a group holds, are well inside the window. */
  reveal(things: Node | readonly Node[], room = REVEALED): void {
    const { map } = this;
    const nodes = [things].flat().filter((node) => this.isInMap(node));
    if (!map || !nodes.length) return;
    const boxes = nodes.map((node) => (node.width ? node.worldBox() : node.worldBoxWithChildren()));
    const { x, y, width, height } = boxAround(boxes.flatMap(cornersOf));
    const window = this.node.worldBox();
    const want = (at: number, size: number, from: number, length: number) => {
      const margin = Math.min(room, Math.max((length - size) / 2, 0));
      return Math.max(from + margin - at, 0) + Math.min(from + length - margin - (at + size), 0);
    };
    const before = map.position;
    this.pan(want(x, width, window.x, window.width), want(y, height, window.y, window.height));
    const after = map.position;
    map.setPosition(before.x, before.y);
    if (after.x === before.x && after.y === before.y) return;
    this.rest();
    // Its window may grow meanwhile.
    this.gliding = map
      .tween()
      .to(0.4, after, { ease: 'quadInOut', onStep: () => this.holdInBounds() })
      .start();
  }

  /**
   * The picture glides to both sides and back: there is more of it than the window shows. It waits for a finger that
   * taps, and goes on; one that moves the picture has understood.
   */
  glance(): void {
    if (!this.map || this.map.x) return;
    this.sides = [-GLANCE, GLANCE, 0];
    this.showSides();
  }

  private showSides(): void {
    const { map, sides } = this;
    if (!map || !sides.length) return;
    this.gliding?.stop();
    this.gliding = map.tween();
    for (const x of sides)
      this.gliding.to(x > 0 ? 0.8 : 0.5, { x }, { ease: 'sineInOut' }).call(() => void sides.shift());
    this.gliding.start();
  }

  /** The picture stays where it is. */
  private rest(): void {
    this.gliding?.stop();
    this.sides = [];
  }

  /** Somebody else moves the picture from now on; it never becomes smaller than this. */
  hold(scale: number): void {
    this.stopFollow();
    this.rest();
    this.cover = scale;
  }

  /** Another scene begins: its middle is seen, and nothing is magnified. */
  recentre(seconds = 0): void {
    const { map } = this;
    if (!map) return;
    this.stopFollow();
    this.rest();
    map.stopTweens();
    if (seconds) map.tween().to(seconds, { x: 0, y: 0, scaleX: 1, scaleY: 1 }, { ease: 'quadInOut' }).start();
    else {
      map.setPosition(0, 0);
      map.scale = 1;
      this.holdInBounds();
    }
  }

  /** While a thing of the level is held near the window's edge, the picture comes along. */
  mapFollowMove(_delta: Point, dragged: Node, options: { mMoveParentNode?: Node } = {}): void {
    const { mMoveParentNode } = options;
    if (!this.held || this.held.node !== dragged) {
      this.held = { node: dragged, from: dragged.parent ?? this.node, index: dragged.siblingIndex };
      if (mMoveParentNode && mMoveParentNode !== dragged.parent)
        dragged.setParent(mMoveParentNode, { keepPlace: true });
    }
    const at = this.node.toLocal(dragged.toWorld());
    const { box } = this.node;
    this.followX = at.x < box.x + EDGE ? -1 : at.x > box.x + box.width - EDGE ? 1 : 0;
    this.followY = at.y < box.y + EDGE ? -1 : at.y > box.y + box.height - EDGE ? 1 : 0;
  }

  /** Ends the following and puts the thing back under its old parent, at its place on the screen. */
  stopMapFollowMove(dragged: Node): void {
    this.stopFollow();
    const { held } = this;
    this.held = undefined;
    if (!held || held.node !== dragged || !dragged.isValid || dragged.parent === held.from) return;
    dragged.setParent(held.from, { keepPlace: true, index: held.index });
  }

  private readonly onMove = (event: TouchEvent): void => {
    if (this.locked) return;
    const touches = this.counted(event);
    if (touches.length >= 2) {
      if (this.doubleFingerScaleFlag) this.pinch(touches[0] as Touch, touches[1] as Touch, event.touch);
      return;
    }
    const touch = touches[0];
    if (!touch) return;
    const way = Math.hypot(touch.x - touch.startX, touch.y - touch.startY);
    if (!this.isMoving && way <= this.moveOffset) return;
    this.isMoving = true;
    this.pan(event.dx, event.dy);
    this.touchMoveCb?.();
  };

  private readonly onEnd = (event: TouchEvent): void => {
    if (this.locked) return;
    const touches = this.counted(event);
    if (touches.length === 1 && touches[0] === event.touch) {
      if (!this.isMoving && this.map) this.dealSelect(event.location, this.map.toLocal(event.location));
      else if (this.map && this.touched) {
        const at = this.map.toWorld(this.touched.x, this.touched.y);
        this.dragCb?.(at, isTug({ x: at.x - event.startX, y: at.y - event.startY }, event));
      }
      this.isMoving = false;
    }
    this.touchEndCb?.();
  };

  private readonly onCancel = (event: TouchEvent): void => {
    if (this.locked) return;
    if (this.counted(event).every((touch) => touch === event.touch)) this.isMoving = false;
    this.stopFollow();
    this.touchEndCb?.();
  };

  private readonly onWheel = (event: TouchEvent): void => {
    const { map } = this;
    if (this.locked || !this.doubleFingerScaleFlag || !map) return;
    this.cancelWheelRest?.();
    this.stopFollow();
    this.imgScaleCb?.();
    this.cancelWheelRest = this.node.after(WHEEL_REST, () => this.imgScaleStopByWheelCb?.());
    this.zoom(map.scaleX + event.scroll / this.increaseRate, map.toLocal(event.location));
  };

  /** Only the finger of this event has moved; the other one's last step was counted before. */
  private pinch(one: Touch, two: Touch, moved: Touch): void {
    const { map } = this;
    if (!map) return;
    this.isMoving = true;
    const p1 = map.toLocal(one);
    const p2 = map.toLocal(two);
    const h = { x: p1.x - p2.x, y: p1.y - p2.y };
    const rate = moved === one ? this.fingerIncreaseRate : moved === two ? -this.fingerIncreaseRate : 0;
    const q = { x: (moved.x - moved.previousX) * rate, y: (moved.y - moved.previousY) * rate };
    const along = Math.abs(h.x) > Math.abs(h.y) ? { way: h.x, more: q.x } : { way: h.y, more: q.y };
    if (along.way === 0) return;
    this.imgScaleCb?.();
    this.cancelWheelRest?.();
    this.stopFollow();
    this.zoom(((along.way + along.more) / along.way) * map.scaleX, { x: p2.x + h.x / 2, y: p2.y + h.y / 2 });
  }

  /** Scales the picture; the pivot (in its own space) stays where it is on the screen. */
  private zoom(scale: number, pivot: Point): void {
    const { map } = this;
    if (!map) return;
    const next = clamp(scale, Math.max(this.minScale, this.cover), this.maxScale);
    this.rest();
    map.x += pivot.x * (map.scaleX - next);
    map.y += pivot.y * (map.scaleY - next);
    map.scale = next;
    this.holdInBounds();
  }

  private pan(dx: number, dy: number): void {
    const { map } = this;
    if (!map) return;
    this.rest();
    map.x += dx;
    map.y += dy;
    this.holdInBounds();
  }

  /** The picture always covers its window; one that is smaller stays centred. */
  private holdInBounds(): void {
    const { map } = this;
    if (!map) return;
    this.shownWidth = this.node.width;
    const roomX = Math.max((map.width * map.scaleX - this.node.width) / 2, 0);
    const isLevel = this.sideways && map.scaleY <= this.defaultScaling;
    const roomY = isLevel ? 0 : Math.max((map.height * map.scaleY - this.node.height) / 2, 0);
    map.x = clamp(map.x, -roomX, roomX);
    map.y = clamp(map.y, -roomY, roomY);
  }

  /** The fingers that are on the picture: one that holds a thing which blocks touches is not. */
  private counted(event: TouchEvent): Touch[] {
    const touches = event.touches.filter((touch) => touch.owners.some((owner) => this.reaches(owner)));
    if (!this.isStrict) return touches;
    const box = this.node.worldBox();
    return touches.filter(
      (t) => t.startX > box.x && t.startX < box.x + box.width && t.startY > box.y && t.startY < box.y + box.height,
    );
  }

  private stopFollow(): void {
    this.followX = 0;
    this.followY = 0;
  }

  private reaches(owner: Node): boolean {
    for (let at: Node | undefined = owner; at; at = at.parent) {
      if (at === this.node) return true;
      if (at.blocksTouch) return false;
    }
    return false;
  }

  private isInMap(node: Node): boolean {
    for (let at: Node | undefined = node; at; at = at.parent) if (at === this.map) return true;
    return false;
  }
}

import { FruitTag, ShrinkRopeFruitsCustomer } from '../../../common/machine/line/index.ts';
import { type Point, pointInPolygon } from '../../../engine/core/geometry.ts';
import type { Body } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** How much larger she is until there is work for her. */
const ARRIVES = 1.4;
/** From the water up to the middle of the boatman, who is no fruit but floats among it. */
const CHEST = 70;
/** Ends nearer than this make a loop. */
const SHUT = 150;
const JUICELESS = 0x8a7a5a;

/** Where the line begins, there everything will run: a sign says so as long as it is drawn. */
export class FruitRun extends ShrinkRopeFruitsCustomer {
  /** Said when the rope was laid badly. */
  readonly refusals = ['spoilt', 'tomato'];

  private home: Point | undefined;
  private seat: { x: number; y: number; scale: number } | undefined;
  private isFull = false;
  private paid = 0;
  /** Rounds in which the turtle was asked to bathe, or fruit pricked: once, that costs no more than the rope. */
  private readonly warned = new Set<number>();
  private isPricked = false;

  /** She comes back to her corner, and covers neither fruit nor bill. */
  protected override deal(): void {
    super.deal();
    const { role } = this.dict;
    this.home ??= role?.position;
    // In the last round there is fruit where she waits: she lies lower.
    const aside = this.round === 2 ? 1 : 0;
    if (role && this.home) role.setPosition(this.home.x + aside * 56, this.home.y - aside * 112);
    for (const fruit of this.afloat) fruit.data.home = fruit.position;
  }
  /** All that she has not got yet. */
  private get afloat(): readonly Node[] {
    return this.scene?.child('enemyRoot')?.children.filter(({ data }) => !data.isKept) ?? [];
  }
  private isFirstSlip(): boolean {
    if (this.warned.has(this.round)) return false;
    this.warned.add(this.round);
    return true;
  }

  /** What the durian has pricked does not count, and floats back when the rope is in. */
  override onBeginContact_danger(other: Body): void {
    if (other.tag !== FruitTag.Enemy) return;
    if (!this.isPricked && !this.isFirstSlip()) {
      super.onBeginContact_danger(other);
      return;
    }
    other.node.tint = JUICELESS;
    if (this.isPricked) return;
    this.isPricked = true;
    for (const { data } of this.afloat) data.isTouch = false;
    this.playSound('bad');
    this.say('spoilt');
  }
  override onBeginContact_role(own: Body, other: Body): void {
    if (!this.isPricked) super.onBeginContact_role(own, other);
  }
  override onBeginContact_enemy(own: Body, other: Body): void {
    if (!this.isPricked) super.onBeginContact_enemy(own, other);
  }
  private floatBack(): void {
    this.isPricked = false;
    for (const fruit of this.afloat) {
      const { x, y } = fruit.data.home as Point;
      fruit.setPosition(x, y);
      fruit.tint = 0xffffff;
      fruit.opacity = 0;
      fruit.tween().to(0.3, { opacity: 255 }).start();
    }
  }

  /** A loop around the debtor brings the debtor; she sends him back. */
  protected override onFirstDrawEndCallBack(): void {
    const { seller } = this.dict;
    const way = this.line.drawPoints;
    const [start, end] = [way[0], way.at(-1)];
    const isShut = start && end && Math.hypot(start.x - end.x, start.y - end.y) < SHUT;
    const turtle = this.scene?.child('turtle');
    if (isShut && turtle && pointInPolygon(turtle.toWorld(), way) && this.isFirstSlip()) {
      this.line.wipe();
      this.playSound('bad');
      this.say('shy');
      return;
    }
    if (!seller || !isShut || !pointInPolygon(seller.toWorld(0, CHEST), way)) {
      super.onFirstDrawEndCallBack();
      return;
    }
    this.line.wipe();
    this.playSound('rope');
    this.say('debtor');
    this.fetch(seller);
  }
  private fetch(seller: Node): void {
    const { role } = this.dict;
    if (!role) return;
    this.seat ??= { x: seller.x, y: seller.y, scale: seller.scale };
    const { seat } = this;
    this.isFull = true;
    seller.stopTweens();
    seller.zIndex = 50;
    seller
      .tween()
      .to(0.5, { x: role.x, y: role.y - 70, scale: seat.scale * 0.9 }, { ease: 'backIn' })
      .delay(1.6)
      .call(() => {
        this.isFull = false;
      })
      .to(0.4, seat, { ease: 'backOut' })
      .call((node) => {
        node.zIndex = 0;
      })
      .start();
  }

  /** What was drawn in may be nothing but bath water. */
  override say(...[line, ...rest]: Parameters<ShrinkRopeFruitsCustomer['say']>): number {
    if (line === 'more' && this.isPricked) {
      this.floatBack();
      return 0;
    }
    const paid = this.scene?.child('enemyRoot')?.children.filter(({ data }) => data.isKept).length ?? 0;
    const isEmpty = line === 'more' && paid === this.paid;
    this.paid = paid;
    // What looked like an apple protests, once.
    const greens = this.scene?.child('enemyRoot')?.child('tomato');
    const isMistaken = line === 'more' && greens?.data.isKept && !greens.data.told;
    if (greens && isMistaken) greens.data.told = true;
    return super.say(isMistaken ? 'tomato' : isEmpty ? 'empty' : line, ...rest);
  }

  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    const { goal, hand, role } = this.dict;
    const boat = role?.child('boat');
    // Before the first line she is what one sees, and with a guest in the tub.
    if (boat) boat.scale += ((hand?.active || this.isFull ? ARRIVES : 1) - boat.scale) * Math.min(dt * 6, 1);
    const [start] = this.line.drawPoints;
    if (!goal) return;
    goal.active = this.line.isDrawing && start !== undefined;
    const place = start && goal.parent?.toLocal(start);
    if (place) goal.setPosition(place.x, place.y);
  }
}

/** Fruit floats on the water: a line around it becomes a rope that draws it to the customer, who has a list. */
import { distance, type Point, pointInPolygon } from '../../../engine/core/geometry.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Body, Contact } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { XY } from '../../../engine/scene/prefab.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { LineLevel } from './LineLevel.ts';
import { ShrinkRope } from './ShrinkRope.ts';
import { joinAll, Solid } from './Solid.ts';

/**
 * has() compares these numbers with a fruit's data.kind, or with its node key where kind is
 * missing.
 */
export const Fruit = { Apple: 0, Mango: 1, Peach: 2, Orange: 3, Banana: 4 } as const;
export const FruitTag = { Rope: 1, Enemy: 2, Barrier: 3, Role: 4, Danger: 5 } as const;

export interface FruitOptions {
  rounds: readonly {
    /** What is wanted, as a text: {"type":[0,4],"amount":[2,1]}. */
    fruitTypeAndAmount: string;
    /** Ink in pixels. */
    ink: number;
    way: readonly XY[];
    /** The second loop, where one rope is too short for all. */
    rest?: readonly XY[];
  }[];
  /** Seconds for each round. */
  seconds: number;
}

/**
 * Two lists read side by side: type [0,4] with amount [2,1] asks for two of type 0 and one of type
 * 4. A missing amount counts as 0.
 */
interface Wanted {
  type: number[];
  amount: number[];
}

/** Seconds after which a rope has drawn together all it can. */
const DRAWN = 3.2;
/** A line whose ends are further apart holds nothing. */
const OPEN = 150;
const ROPE = { rope: '#F0BE58', ink: '#3D2436' };

/**
 * A round goes through deal, one or more ropes, then suc or fail. Each rope runs from buildRope to
 * takeIn, and onLevelUpdate moves it on in between. What is held is kept as data.isTouch on the
 * nodes, which the contact handlers set and checkWin counts, so a second rope adds to what the
 * first one brought.
 */
export class ShrinkRopeFruitsCustomer extends LineLevel {
  options: FruitOptions = { rounds: [], seconds: 60 };
  protected override gravity = 0;
  ropeHeight = 35;
  lineWidth = 15;

  private wanted: Wanted = { type: [], amount: [] };
  /**
   * Set only while a rope is drawing together; without it onLevelUpdate does nothing and no
   * contact can take fruit.
   */
  private rope: ShrinkRope | undefined;
  private ropeTime = 0;
  private isOver = false;
  private isFail = false;

  get rounds(): number {
    return this.options.rounds.length;
  }
  get way(): readonly XY[] {
    const { way = [], rest = way } = this.options.rounds[this.round] ?? {};
    // Once some fruit has been kept, the way is the second loop; a round without rest falls back
    // to the first.
    return this.enemyArr.some(({ data }) => data.isKept) ? rest : way;
  }
  private get enemyArr(): readonly Node[] {
    return this.scene?.child('enemyRoot')?.children ?? [];
  }

  override onLevelReady(): void {
    Object.assign(this.line, { spacing: 28, stops: false, kind: 'static' });
    super.onLevelReady();
  }

  protected deal(): void {
    const { role, hand } = this.dict;
    const round = this.options.rounds[this.round];
    for (let i = 1; i <= this.rounds; i++) {
      const scene = this.dict[`round${i}`];
      if (!scene) continue;
      scene.active = i === this.round + 1;
      // Solids of the other rounds have to leave the world, or hidden things could still be bumped
      // into.
      if (!scene.active) scene.walk((one) => one.get(Solid)?.leave());
    }
    if (this.dict.field) joinAll(this.dict.field, this.world);
    // A missing round gives empty lists, but a text that is not JSON throws here.
    this.wanted = JSON.parse(round?.fruitTypeAndAmount ?? '{"type":[],"amount":[]}') as Wanted;
    this.isOver = false;
    if (role) role.data.isTouch = false;
    this.hear(role, (_, own, other) => this.onBeginContact_role(own, other));
    for (const fruit of this.enemyArr) this.hear(fruit, (_, own, other) => this.onBeginContact_enemy(own, other));
    for (const danger of this.scene?.child('dangerRoot')?.children ?? [])
      this.hear(danger, (_, __, other) => this.onBeginContact_danger(other));
    if (hand) hand.active = this.round === 0;
    // An ink of 900 gives a maxLength of 300.
    this.line.maxLength = (round?.ink ?? 900) / 3;
    this.showBill();
    this.open();
    this.lineGame.count(this, this.options.seconds);
  }
  /**
   * The handler is replaced, not added, so dealing again leaves one on each thing. Things without
   * a relay stay silent.
   */
  private hear(thing: Node | undefined, run: (contact: Contact, own: Body, other: Body) => void): void {
    const relay = thing?.get(DrawPhysicsLineContact);
    if (relay) relay.onBeginContact = run;
  }
  private open(): void {
    this.line.cleanAllLine();
    this.line.isOpen = true;
  }

  protected override onDrawStartCallBack2(): void {
    if (this.dict.hand) this.dict.hand.active = false;
  }

  /** One frame later the line is whole, and becomes the rope. */
  protected override onFirstDrawEndCallBack(): void {
    const { drawPoints } = this.line;
    const [start, end] = [drawPoints[0], drawPoints.at(-1)];
    // Ends 160 apart are refused, exactly 150 still passes. A refused line is wiped while drawing
    // stays open, so the player can try again at once.
    if (start && end && distance(start, end) > OPEN) {
      this.playEffect('goback');
      this.say('open');
      this.line.wipe();
      return;
    }
    this.line.isOpen = false;
    this.scheduleOnce(() => this.buildRope());
  }

  private buildRope(): void {
    const { role, ropeRoot } = this.dict;
    const { lineBody, lineLocalPoints, drawPoints } = this.line;
    const first = lineLocalPoints[0]?.[0];
    // The frame in between may have ended the level, so this is asked again here.
    if (!role?.parent || !ropeRoot || !lineBody || !first || this.ending.isOver) return;
    const start = role.parent.toLocal(lineBody.node.toWorld(first.x, first.y));
    this.paddle(role, start);
    // The points are read before cleanAllLine wipes the line. start is measured in the role's
    // parent but given to the rope as a point of ropeRoot, so both nodes must share one space.
    const path = drawPoints.map((p) => ropeRoot.toLocal(p));
    this.line.cleanAllLine();
    this.playSound('rope');
    this.ropeTime = 0;
    const look = { ropeHeight: this.ropeHeight, lineWidth: this.lineWidth, tag: FruitTag.Rope };
    this.rope = new ShrinkRope(this.world, ropeRoot, start, path, look, (_, own, other) =>
      this.onBeginContact_rope(own, other),
    );
  }
  /** She is there at once; one sees her hurry. */
  private paddle(role: Node, to: Point): void {
    const figure = role.child('boat');
    const [dx, dy] = [role.x - to.x, role.y - to.y];
    role.setPosition(to.x, to.y);
    figure?.stopTweens();
    figure?.setPosition(dx, dy);
    figure?.tween().to(0.45, { x: 0, y: 0 }, { ease: 'sineOut' }).start();
  }

  override onLevelUpdate(dt: number): void {
    const { rope } = this;
    const pen = this.dict.ctx?.get(Graphics);
    if (!rope || !pen) return;
    rope.draw(pen, ROPE.rope, ROPE.ink);
    this.checkWin();
    rope.shrink(dt);
    this.ropeTime += dt;
    if (this.ropeTime > DRAWN && !this.isFail) this.takeIn();
  }

  /** The rope has done what it could: what she has she keeps, and another line may be drawn. */
  private takeIn(): void {
    // Dropping the rope first ends the updates and the taking of fruit. A second call, as can
    // follow a win, finds no rope and skips fruit that is already kept.
    this.rope?.remove();
    this.rope = undefined;
    this.dict.ctx?.get(Graphics)?.clear();
    const { role } = this.dict;
    for (const fruit of this.enemyArr) {
      if (!fruit.data.isTouch || fruit.data.isKept || !role) continue;
      fruit.data.isKept = true;
      fruit.get(Solid)?.leave();
      const tub = fruit.parent?.toLocal(role.toWorld()) ?? role.position;
      fruit
        .tween()
        .to(0.35, { x: tub.x, y: tub.y, scale: 0.3 }, { ease: 'backIn' })
        .call((node) => {
          // Made invisible and not destroyed, because taken still has to find it among the
          // children of enemyRoot.
          node.opacity = 0;
        })
        .start();
    }
    if (role) role.data.isTouch = false;
    if (this.isOver || this.ending.isOver) return;
    this.say('more');
    this.open();
  }

  // --- what she has ---------------------------------------------------------------------------

  private get taken(): readonly Node[] {
    // Nothing here clears isTouch on fruit, so kept fruit goes on counting for later ropes.
    return this.enemyArr.filter(({ data }) => data.isTouch);
  }
  private has(type: number): number {
    return this.taken.filter(({ data, key }) => Number(data.kind ?? key) === type).length;
  }

  private showBill(): void {
    this.wanted.type.forEach((type, i) => {
      const label = this.dict[`bill${this.round + 1}-${type}`]?.getBelow(Label);
      if (label) label.text = `${Math.min(this.has(type), 99)}/${this.wanted.amount[i] ?? 0}`;
    });
  }

  private checkWin(): void {
    if (this.isOver || this.isFail) return;
    this.showBill();
    const { type, amount } = this.wanted;
    const wants = (i: number) => amount[i] ?? 0;
    // Every type has to reach its amount; too many also wins. An empty list is fulfilled at the
    // first check.
    if (!type.every((kind, i) => this.has(kind) >= wants(i))) return;
    const sum = amount.reduce((a, b) => a + b, 0);
    // With a list of 2 and 1 the sum is 3, so a fourth fruit of any type, even one not asked for,
    // gets the warmer thanks.
    const isGenerous = this.taken.length > sum || type.some((kind, i) => this.has(kind) > wants(i));
    // Set before suc, so the win happens once and a later fail returns without effect.
    this.isOver = true;
    this.speak(isGenerous ? '你真大方,真的太感谢' : '谢谢');
    this.suc();
  }

  private speak(text: string): void {
    const { speech } = this.dict;
    const label = speech?.getBelow(Label);
    if (!speech || !label) return;
    label.text = text;
    speech.active = true;
    this.node.after(2.2, () => {
      speech.active = false;
    });
  }

  suc(): void {
    if (this.isFail) return;
    // The clock stops first, or it could run out during the 0.7 seconds before the round is won.
    this.lineGame.stopTime();
    this.hideTips();
    this.node.after(0.7, () => {
      this.takeIn();
      this.roundWon();
    });
  }

  fail(delay = 1, words?: string): void {
    if (this.isOver) return;
    this.lineGame.stopTime();
    this.line.isOpen = false;
    this.gameBase.showWrong(undefined, delay, true, words);
  }
  protected override onTimeEndCallBack(): void {
    this.fail();
  }

  // --- contacts -------------------------------------------------------------------------------

  private take(fruit: Node): void {
    if (fruit.data.isTouch) return;
    fruit.data.isTouch = true;
    this.playSound('taken');
    fruit.tween().to(0.1, { scale: 1.25 }).to(0.15, { scale: 1 }).start();
  }

  /**
   * Her first fruit marks her as touched; from then on, fruit that meets her is taken through
   * onBeginContact_enemy.
   */
  onBeginContact_role(own: Body, other: Body): void {
    if (this.isOver || other.tag !== FruitTag.Enemy || own.node.data.isTouch || !this.rope) return;
    own.node.data.isTouch = true;
    this.take(other.node);
  }
  /**
   * Touch spreads along contacts. Held fruit marks the rope link it meets, and the next fruit to
   * meet that link is taken too, without reaching her.
   */
  onBeginContact_enemy(own: Body, other: Body): void {
    if (this.isOver || !this.rope) return;
    if (other.node.data.isTouch) this.take(own.node);
    if (own.node.data.isTouch && other.tag === FruitTag.Rope) other.node.data.isTouch = true;
  }
  onBeginContact_danger(other: Body): void {
    if (this.isFail || this.isOver || other.tag !== FruitTag.Enemy || other.node.data.die) return;
    other.node.data.die = true;
    other.node.tint = 0x8a7a5a;
    this.spoil('水果坏掉了；真的是谢谢你了。', 'spoilt');
  }
  onBeginContact_rope(_own: Body, other: Body): void {
    if (this.isFail || this.isOver || other.tag !== FruitTag.Barrier) return;
    // A rope may brush a barrier from outside; it fails only if the barrier's middle lies within
    // the ring of links. Positions are compared as they are, so barriers need the same space as
    // ropeRoot.
    if (!pointInPolygon(other.node.position, this.rope?.nodes.map(({ position }) => position) ?? [])) return;
    other.node.tint = 0xff8080;
    this.spoil('', 'shy');
  }
  private spoil(speech: string, words: string): void {
    // Set at once, so that no win and no takeIn from onLevelUpdate can come in the second before
    // fail.
    this.isFail = true;
    this.playSound('bad');
    if (speech) this.speak(speech);
    this.node.after(1, () => this.fail(1, words));
  }
}

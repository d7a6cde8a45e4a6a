/** Somebody sits there, a swarm wants to get at him, and one line has to keep it off until the time is over. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body, Contact } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../../engine/scene/prefab.ts';
import { BeeItem } from './BeeItem.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { LineLevel } from './LineLevel.ts';
import { Prop } from './props.ts';
import { joinAll, Solid } from './Solid.ts';

/** So many of the kind `item`, out of a hive, one every so many seconds. */
export interface Swarm {
  item: string;
  from: string;
  count: number;
  every?: number;
  after?: number;
}

export interface BeeRound {
  seconds: number;
  /** Units of ink; 240 when left out. */
  ink?: number;
  /** A line that holds. */
  way: readonly XY[];
  swarm: readonly Swarm[];
}

export interface BeeOptions {
  rounds: readonly BeeRound[];
  /** Further lines of things that happen, by what happens. */
  says?: Readonly<Record<string, string>>;
}

export const BeeThornDogTag = { none: 0, role: 1, role2: 2, bee: 3, line: 4, balloon: 5, stone: 6 } as const;

const INK = 240;
/** What somebody bears. */
const MOST = 3;

export abstract class BeeGame extends LineLevel {
  options: BeeOptions = { rounds: [] };
  /** How often each of the figures was reached. */
  thornAmount: number[] = [];
  /** Bees in each swarm; 0 leaves the round's own number. */
  beeAmount = 0;
  readonly bees = new Set<Node>();

  get rounds(): number {
    return this.options.rounds.length;
  }
  get now(): BeeRound | undefined {
    return this.options.rounds[this.round];
  }
  get way(): readonly XY[] {
    return this.now?.way ?? [];
  }
  get roles(): readonly Node[] {
    return this.scene?.child('roleRoot')?.children ?? [];
  }
  /** The line's ends, where the bees fly. */
  get lineEnds(): Point[] {
    const { linePoints: points } = this;
    return [points[0], points.at(-1)].filter((p) => p !== undefined);
  }
  /** The line where it is now. */
  private get linePoints(): Point[] {
    const { lineBody, lineLocalPoints } = this.line;
    return lineBody ? (lineLocalPoints[0] ?? []).map((p) => this.here(lineBody.node.toWorld(p.x, p.y))) : [];
  }
  /** Whether a thing on the screen holds the line. */
  protected isNearLine(place: Point): boolean {
    const here = this.here(place);
    return this.linePoints.some((p) => distance(p, here) < 62);
  }
  /** The highest point of the line. */
  get lineTop(): Point | undefined {
    return this.linePoints.reduce((top: Point | undefined, p) => (top && top.y >= p.y ? top : p), undefined);
  }
  /** Whether the line is less than so far below a place. */
  isLineBelow({ x, y }: Point, reach: number): boolean {
    return this.world.meets({ x, y }, { x, y: y - reach }, ({ tag }) => tag === BeeThornDogTag.line);
  }
  /** A place of the screen in the space of the bees. */
  here(place: Point): Point {
    return this.dict.field?.toLocal(place) ?? place;
  }

  override onLevelReady(): void {
    this.line.tag = BeeThornDogTag.line;
    super.onLevelReady();
  }

  protected deal(): void {
    for (let i = 1; i <= this.rounds; i++) {
      const scene = this.dict[`round${i}`];
      if (!scene) continue;
      scene.active = i === this.round + 1;
      if (!scene.active) scene.walk((one) => one.get(Solid)?.leave());
    }
    if (this.dict.field) joinAll(this.dict.field, this.world);
    this.scene?.walk((one) => {
      for (const part of one.components) if (part instanceof Prop) part.init(this);
    });
    this.thornAmount = this.roles.map(() => 0);
    for (const role of this.roles)
      this.hear(role, (contact, own, other) => this.onBeginContact_role(contact, own, other));
    this.line.maxLength = this.now?.ink ?? INK;
    this.line.cleanAllLine();
    this.line.isOpen = true;
    const { lblTime } = this.lineGame;
    if (lblTime) lblTime.text = String(this.now?.seconds ?? 0);
  }

  protected hear(thing: Node, run: (contact: Contact, own: Body, other: Body) => void): void {
    const relay = thing.get(DrawPhysicsLineContact);
    if (relay) relay.onBeginContact = run;
  }

  // --- the swarm ------------------------------------------------------------------------------

  protected override onFirstDrawEndCallBack(): void {
    const { now, scene } = this;
    if (!now || !scene) return;
    this.line.isOpen = false;
    this.lineGame.count(this, now.seconds);
    this.playSound('swarm');
    for (const { item, from, count, every = 0.2, after = 0 } of now.swarm)
      for (let i = 0; i < (this.beeAmount || count); i++)
        scene.after(after + i * every, () => this.release(item, from, i));
  }

  /** One more comes out of a hive. */
  release(item: string, from: string, i = 0): Node | undefined {
    const template = this.dict[item];
    const hive = this.dict[from];
    const { field } = this.dict;
    if (!template || !hive || !field || !this.lineGame.isCounting || this.ending.isOver) return undefined;
    const bee = field.addChild(cloneNode(template));
    const { x, y } = this.here(hive.toWorld());
    bee.setPosition(x + ((i * 37) % 50) - 25, y + ((i * 23) % 40) - 20);
    bee.active = true;
    this.send(bee);
    return bee;
  }

  /** Nobody can join while bodies meet. */
  afterStep(run: () => void): void {
    this.world.later(run);
  }

  /** Somebody joins the attack. */
  send(bee: Node): void {
    const [first] = this.roles;
    const item = bee.get(BeeItem);
    bee.get(Solid)?.join(this.world);
    if (item) {
      item.mgr = this;
      item.target = this.roles[this.bees.size % Math.max(this.roles.length, 1)] ?? first;
    }
    this.bees.add(bee);
  }

  /** A bee is used up. */
  drop(bee: Node): void {
    if (!this.bees.delete(bee)) return;
    this.world.later(() => bee.destroy());
  }

  onBeginContact_role(_contact: Contact, own: Body, other: Body): void {
    const item = other.node.get(BeeItem);
    if (!item || !this.bees.has(other.node) || !this.lineGame.isCounting) return;
    this.hurt(own.node, item.worth);
    this.drop(other.node);
  }

  /** Somebody was reached; everything that shows it is a child 'hurt1', 'hurt2' … of his. */
  protected hurt(role: Node, worth: number): void {
    const i = this.roles.indexOf(role);
    const was = this.thornAmount[i] ?? 0;
    const now = Math.min(was + worth, MOST);
    this.thornAmount[i] = now;
    for (let n = was + 1; n <= now; n++) {
      const mark = role.child(`hurt${n}`);
      if (mark) mark.active = true;
    }
    this.playSound('reached');
    if (now >= MOST) this.fail(role);
  }

  // --- the end --------------------------------------------------------------------------------

  protected override onTimeEndCallBack(): void {
    this.suc();
  }

  suc(): void {
    this.disperse();
    this.hideTips();
    this.roundWon();
  }

  fail(place: Node | undefined, words?: string): void {
    if (this.ending.isOver) return;
    this.lineGame.stopTime();
    this.playSound('gone');
    this.gameBase.showWrong(place, 1, true, words);
  }

  /** They all fly home. */
  private disperse(): void {
    for (const bee of this.bees) {
      const item = bee.get(BeeItem);
      if (item) item.enabled = false;
      bee.get(Solid)?.leave();
      bee
        .tween()
        .to(0.7, { x: bee.x * 1.6, y: 640 }, { ease: 'sineIn' })
        .call((node) => node.destroy())
        .start();
    }
    this.bees.clear();
  }
}

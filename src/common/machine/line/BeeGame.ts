/** Somebody sits there, a swarm wants to get at him, and one line has to keep it off until the time is over: as a roof, a light, a house or a corridor. */
import { distance, type Point } from '../../../engine/core/geometry.ts';
import type { Body, Contact } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../../engine/scene/prefab.ts';
import { BeeItem } from './BeeItem.ts';
import { DrawPhysicsLineContact } from './DrawPhysicsLineContact.ts';
import { LineLevel } from './LineLevel.ts';
import { Prop } from './props.ts';
import { remember } from './remember.ts';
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

export interface BeeOptions<Round extends BeeRound = BeeRound> {
  rounds: readonly Round[];
  /** Further lines of things that happen, by what happens. */
  says?: Readonly<Record<string, string>>;
}

export const BeeThornDogTag = { none: 0, role: 1, role2: 2, bee: 3, line: 4, balloon: 5, stone: 6 } as const;

const INK = 240;
/** What somebody bears. */
const MOST = 3;
/** Rounds that may be lost; the last of them ends the level. */
const SLIPS = 3;
/** Seconds until a lost round is laid out again. */
const AGAIN = 1.8;

export abstract class BeeGame extends LineLevel {
  options: BeeOptions = { rounds: [] };
  /** How often each of the figures was reached. */
  thornAmount: number[] = [];
  /** Bees in each swarm; 0 leaves the round's own number. */
  beeAmount = 0;
  readonly bees = new Set<Node>();
  private slips = 0;
  /** Counts how often a round was laid out: whoever was on the way belongs to an earlier one. */
  private layout = 0;
  private readonly restore = new Map<Node, () => void>();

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
  /** The line where it is now, and its ends, where the bees fly. */
  get linePoints(): Point[] {
    const { lineBody, lineLocalPoints } = this.line;
    return lineBody ? (lineLocalPoints[0] ?? []).map((p) => this.here(lineBody.node.toWorld(p.x, p.y))) : [];
  }
  get lineEnds(): Point[] {
    const { linePoints: points } = this;
    return [points[0], points.at(-1)].filter((p) => p !== undefined);
  }
  /** Whether a thing on the screen holds the line. */
  protected isNearLine(place: Point): boolean {
    const here = this.here(place);
    return this.linePoints.some((p) => distance(p, here) < 62);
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
      const front = this.dict[`front${i}`];
      if (front) front.active = i === this.round + 1;
      if (!scene) continue;
      scene.active = i === this.round + 1;
      if (!scene.active) scene.walk((one) => one.get(Solid)?.leave());
    }
    const { scene } = this;
    this.layout++;
    this.restore.get(scene as Node)?.();
    if (scene && !this.restore.has(scene)) this.restore.set(scene, remember(scene));
    if (this.dict.field) joinAll(this.dict.field, this.world);
    scene?.walk((one) => {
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

  /** The name of the line that says why this drawing is no answer; nothing when it is worth a try. */
  protected doubt(_line: readonly Point[]): string | undefined {
    return undefined;
  }

  protected override onFirstDrawEndCallBack(): void {
    const { now, scene, layout } = this;
    if (!now || !scene) return;
    const doubt = this.doubt(this.linePoints);
    if (doubt) {
      this.playEffect('goback');
      this.say(doubt);
      this.line.wipe();
      return;
    }
    this.line.isOpen = false;
    // Whoever stood in line until now joins the swarm.
    const queue = scene.child('queue');
    if (queue) queue.active = false;
    this.lineGame.count(this, now.seconds);
    this.playSound('swarm');
    for (const { item, from, count, every = 0.2, after = 0 } of now.swarm)
      for (let i = 0; i < (this.beeAmount || count); i++)
        scene.after(after + i * every, () => {
          if (layout === this.layout) this.release(item, from, i);
        });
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

  /** Where somebody wants to go. */
  goalOf(item: BeeItem): Point | undefined {
    const place = item.target?.toWorld();
    return place && this.here(place);
  }

  /** Where the first figure will be in so many seconds. */
  aim(_seconds: number): Point | undefined {
    const [role] = this.roles;
    return role && this.here(role.toWorld());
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
    if (now >= MOST) this.fail();
  }

  // --- the end --------------------------------------------------------------------------------

  protected override onTimeEndCallBack(): void {
    this.suc();
  }

  suc(): void {
    this.disperse(this.round === this.rounds - 1);
    this.hideTips();
    this.roundWon();
  }

  /** The round is lost, and laid out again; after the third one the level is. */
  fail(words?: string): void {
    if (this.ending.isOver || this.isBetween) return;
    this.lineGame.stopTime();
    this.playSound('gone');
    this.slips++;
    this.carryOff();
    // The mark never lies on whom it is about.
    if (this.slips >= SLIPS) {
      this.gameBase.showWrong(undefined, 1, true, words);
      return;
    }
    this.gameBase.showWrong();
    this.say(words ?? 'slip');
    this.isBetween = true;
    const release = this.phase.hold();
    this.node.after(AGAIN, () => {
      this.disperse();
      this.isBetween = false;
      release();
      if (!this.ending.isOver) this.deal();
    });
  }
  /** What becomes of those who were reached. */
  protected carryOff(): void {}

  /** They all fly home; at the very end whoever has settled stays. */
  protected disperse(isLast = false): void {
    for (const bee of this.bees) {
      const item = bee.get(BeeItem);
      if (isLast && item?.enabled === false) continue;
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

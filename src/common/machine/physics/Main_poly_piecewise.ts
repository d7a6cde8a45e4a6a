/** A finger digs tunnels through a mountain, and what lies on top rolls down through them into the bowls below. */
import { boxContains, distance, type Point, pointInPolygon } from '../../../engine/core/geometry.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { type Body, World } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../../engine/scene/prefab.ts';
import { LevelUtil } from '../../level/LevelUtil.ts';
import { dotWay } from '../hints.ts';
import { RoundsLevel } from '../RoundsLevel.ts';
import { PhysicsPolygonColliderEx_piecewise } from './PhysicsPolygonColliderEx_piecewise.ts';

export interface DigRound {
  /** Where the balls lie, where the bowls stand, and what cannot be dug. */
  balls: readonly XY[];
  bowls: readonly XY[];
  stones?: readonly string[];
  /** Who eats one of the stones, once he is asked. */
  eats?: readonly [who: string, stone: string];
  /** Tunnels that work. */
  way: readonly XY[];
}

export interface DigOptions {
  rounds: readonly DigRound[];
  /** The mountain's outline. */
  ground: readonly XY[];
}

interface Ball {
  node: Node;
  body: Body;
  home: XY;
  /** Seconds for which it has not moved. */
  still: number;
  isDone: boolean;
}

/** Width of a tunnel. */
const HOLE = 50;
const BALL = 19;
const GRAVITY = -900;
/** Seconds after which a ball that lies somewhere in vain is brought back. */
const PATIENCE = 3;
/** Seconds until balls over a tunnel become impatient. */
const JOSTLE = 0.5;
/** Seconds of a jump from a full bowl to the next. */
const JUMP = 0.7;
const FALLEN = -470;
/** Single grains that can be made out, spread evenly and never in rows. */
const GRAINS = Array.from({ length: 150 }, (_, i) => ({
  x: ((i * 0.618) % 1) * 640 - 320,
  y: ((i * i * 0.377 + i * 0.13) % 1) * 490 - 172,
}));

export class Main_poly_piecewise extends RoundsLevel {
  options: DigOptions = { rounds: [], ground: [] };
  private world!: World;
  private polyEx: PhysicsPolygonColliderEx_piecewise | undefined;
  private balls: Ball[] = [];
  private readonly stones = new Map<string, Body>();
  private bowls: { node: Node; isFull: boolean }[] = [];
  private last: Point | undefined;
  private hasDug = false;
  private finger: number | undefined;
  /** People beside the mountain, who answer. */
  guests: readonly string[] = [];

  get rounds(): number {
    return this.options.rounds.length;
  }
  get now(): DigRound | undefined {
    return this.options.rounds[this.round];
  }

  override onLevelReady(): void {
    const { game, table, node_dirty: dirt, ground, spoon } = this.dict;
    if (!game) return;
    this.world = new World(game, { gravity: GRAVITY });
    if (table) this.world.add(table, { kind: 'static' });
    this.polyEx = ground?.get(PhysicsPolygonColliderEx_piecewise);
    LevelUtil.touchEvent(dirt, {
      sFunc: (event) => {
        if (this.ask(event.location)) return;
        this.finger ??= event.id;
        this.touchMove(event);
      },
      mFunc: (event) => this.touchMove(event),
      eFunc: (event) => this.touchEnd(event),
    });
    spoon?.on('end', () => this.refill());
    super.onLevelReady();
  }

  protected deal(): void {
    const { now } = this;
    const { ballRoot, bowlRoot, ball: template, bowl, stoneRoot } = this.dict;
    if (!now || !ballRoot || !bowlRoot || !template || !bowl) return;
    for (const root of [ballRoot, bowlRoot]) root.destroyChildren();
    for (const stone of stoneRoot?.children ?? []) {
      const isThere = now.stones?.includes(stone.key) ?? false;
      if (isThere && !stone.active)
        this.stones.set(
          stone.key,
          this.world.add(stone, { kind: 'static', friction: 0.05, shapes: [{ box: [stone.width, stone.height] }] }),
        );
      // What is no longer seen holds nothing up.
      if (!isThere) this.take(stone.key);
      stone.active = isThere;
    }
    this.bowls = now.bowls.map(([x, y]) => {
      const node = bowlRoot.addChild(cloneNode(bowl));
      node.setPosition(x, y);
      node.active = true;
      return { node, isFull: false };
    });
    this.balls = now.balls.map((home) => {
      const node = ballRoot.addChild(cloneNode(template));
      node.setPosition(...home);
      node.active = true;
      const body = this.world.add(node, { shapes: [{ circle: BALL }], friction: 0.2, bounce: 0.15, bullet: true });
      return { node, body, home, still: 0, isDone: false };
    });
    this.refill();
  }

  /** The spoon fills all tunnels, and the balls lie on top again. */
  private refill(): void {
    if (this.isBetween || this.ending.isOver) return;
    this.polyEx?.fill(
      this.world,
      this.options.ground.map(([x, y]) => ({ x, y })),
    );
    this.last = undefined;
    this.hasDug = false;
    for (const ball of this.balls) if (!ball.isDone) this.bringBack(ball);
    this.drawGround();
  }

  private bringBack(ball: Ball): void {
    ball.node.setPosition(...ball.home);
    ball.body.velocity = { x: 0, y: 0 };
    ball.still = 0;
  }

  // --- digging --------------------------------------------------------------------------------

  /** Points for clipping are whole. */
  _optimizePoint([x, y]: XY): Point {
    return { x: Math.floor(x), y: Math.floor(y) };
  }

  private touchMove(event: TouchEvent): void {
    const ground = this.dict.ground;
    if (event.id !== this.finger || !this.phase.isOpen || !ground) return;
    this.refuse(event.location);
    const at = ground.toLocal(event.location);
    const from = this.last ?? at;
    if (this.last && distance(from, at) < 4) return;
    this.last = at;
    this.hasDug = true;
    this.polyEx?.cut(this.tunnel(from, at));
    this.drawGround();
    this.playEffect('tick');
  }
  /** Somebody beside the mountain is meant, who says the line of his name or has a meal. */
  private ask(finger: Point): boolean {
    const who = this.guests.find((name) => {
      const { x, y, width, height } = this.dict[name]?.worldBox() ?? { x: 0, y: 0, width: -1, height: 0 };
      return boxContains({ x: x - 10, y, width: width + 20, height }, finger);
    });
    if (!who || !this.phase.isOpen) return false;
    const [eater, stone = ''] = this.now?.eats ?? [];
    if (eater === who && this.stones.has(stone)) this.eat(stone);
    else this.say(who);
    return true;
  }

  private take(stone: string): void {
    this.stones.get(stone)?.remove();
    this.stones.delete(stone);
  }

  /** It gets shorter from the far end. */
  private eat(name: string): void {
    const stone = this.dict[name];
    this.take(name);
    this.playSound('eaten');
    this.say('ate');
    if (!stone) return;
    const turn = (stone.angle * Math.PI) / 180;
    const half = stone.width / 2;
    stone
      .tween()
      .to(0.8, { x: stone.x - Math.cos(turn) * half, y: stone.y - Math.sin(turn) * half, scaleX: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  /** A stone answers with the line of its name, once. */
  private refuse(finger: Point): void {
    const stone = this.dict.stoneRoot?.children.find((one) => one.active && boxContains(one.worldBox(), finger));
    if (stone) this.sayOnce(stone.key);
  }
  private touchEnd(event: TouchEvent): void {
    if (event.id !== this.finger) return;
    this.finger = undefined;
    this.last = undefined;
  }

  /** A stretch of tunnel with round ends. */
  private tunnel(from: Point, to: Point): Point[] {
    const angle = Math.atan2(to.y - from.y, to.x - from.x);
    const end = ({ x, y }: Point, turn: number) =>
      Array.from({ length: 9 }, (_, i) => {
        const a = angle + turn + (i / 8) * Math.PI;
        return this._optimizePoint([x + (Math.cos(a) * HOLE) / 2, y + (Math.sin(a) * HOLE) / 2]);
      });
    return [...end(to, -Math.PI / 2), ...end(from, Math.PI / 2)];
  }

  /** Rice, with the dark of the tunnels in it. */
  private drawGround(): void {
    const pen = this.dict.ground?.get(Graphics);
    if (!pen) return;
    pen.clear();
    const outlines = this.polyEx?.outlines ?? [];
    for (const { points, isHollow } of outlines) {
      pen.polygon(points).fill(isHollow ? '#D9C9AE' : '#FFFDF4');
      pen.polygon(points).stroke('#3D2436', 5);
    }
    const isRice = (grain: Point) =>
      outlines.filter(({ points }) => pointInPolygon(grain, points)).length === 1 && !this.isOnEdge(grain, outlines);
    for (const grain of GRAINS) if (isRice(grain)) pen.ellipse(grain.x, grain.y, 8, 4.5);
    pen.fill('#EAE1CF');
  }
  private isOnEdge(grain: Point, outlines: readonly { points: readonly Point[] }[]): boolean {
    return outlines.some(({ points }) => points.some((corner) => distance(corner, grain) < 12));
  }

  // --- balls and bowls ------------------------------------------------------------------------

  override onLevelUpdate(dt: number): void {
    for (const ball of this.balls) {
      if (ball.isDone) continue;
      const { x, y } = ball.body.velocity;
      const hasLeft = distance(ball.node.position, { x: ball.home[0], y: ball.home[1] }) > 70;
      ball.still = Math.hypot(x, y) < 12 ? ball.still + dt : 0;
      if (ball.node.y < FALLEN || (hasLeft && ball.still > PATIENCE)) this.bringBack(ball);
      else if (!hasLeft && this.hasDug && ball.still > JOSTLE) this.jostle(ball);
      const bowl = this.bowls.find(({ node }) => boxContains(node.worldBox(), ball.node.toWorld()));
      if (bowl) this.fall(ball, bowl);
    }
  }

  /** Balls that block each other's way over a tunnel push and shove. */
  private jostle(ball: Ball): void {
    const side = this.balls.indexOf(ball) % 2 ? 1 : -1;
    ball.body.velocity = { x: side * 40, y: 150 };
    for (const other of this.balls) other.still = 0;
  }

  /** Into an empty bowl it goes for good; from a full one it jumps on. */
  private fall(ball: Ball, bowl: { node: Node; isFull: boolean }): void {
    if (bowl.isFull) {
      const next = this.bowls.find(({ isFull }) => !isFull);
      if (!next || ball.body.velocity.y > 0) return;
      const way = next.node.x - ball.node.x;
      ball.body.velocity = { x: way / JUMP, y: (-GRAVITY * JUMP) / 2 };
      this.playEffect('boing');
      return;
    }
    bowl.isFull = true;
    ball.isDone = true;
    ball.body.remove();
    ball.node
      .tween()
      .to(0.15, { x: bowl.node.x, y: bowl.node.y + 8 })
      .start();
    this.playSound('bowl');
    if (this.balls.every(({ isDone }) => isDone)) this.roundWon();
  }

  // --- hints ----------------------------------------------------------------------------------

  override func_getTips(): string | undefined {
    dotWay(this.dict.tipNode, this.now?.way, '#FF5C6A');
    return super.func_getTips();
  }
}

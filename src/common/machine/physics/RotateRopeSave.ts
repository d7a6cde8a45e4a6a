/** Sleepers hang in nets; a handle brought to a turning wheel winds up its rope, the net opens, and whoever was in it rolls down and out. */
import { distance } from '../../../engine/core/geometry.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { type Body, type Contact, World } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../../engine/scene/prefab.ts';
import { LevelUtil } from '../../level/LevelUtil.ts';
import { beat } from '../hints.ts';
import { LevelBase } from '../LevelBase.ts';
import { RoundsLevel } from '../RoundsLevel.ts';

export interface RopeRound {
  /** Where each sleeper hangs, and where its handle does. They have to be freed in this order. */
  thorns: readonly { at: XY; handle: XY }[];
  /** Names of the wheels that turn. One with a line of its own says it, and takes no rope. */
  wheels: readonly string[];
  /** A wheel behind the figure: free as soon as somebody has touched him, and he ducks. */
  behind?: string;
}

export interface RotateRopeOptions {
  rounds: readonly RopeRound[];
  /** The gutter, from end to end. */
  gutter: readonly XY[];
  /** Colours of ropes, nets and handles, in the order of the sleepers. */
  colours: readonly string[];
  /** The height of the beam over which the ropes run, and the way of the figure. */
  beam: number;
  walk: readonly [from: XY, to: XY];
}

export const RopeTag = { Role: 1, Wheel: 2, Thorn: 3, Touch: 4, Fit: 5, Walk: 6, Gutter: 7 } as const;
const State = { Init: 0, Fail: 1, Win: 2 } as const;

interface Thorn {
  node: Node;
  body: Body;
  handle: Node;
  home: XY;
  colour: string;
  /** Its net has been opened, or somebody has fallen on it. */
  isFree: boolean;
  isCaught: boolean;
  walking: boolean;
}

const GRAVITY = -1500;
const RADIUS = 42;
/** How near to a wheel a handle is caught. */
const FIT = 74;
const WIND = 0.7;
/** How much lower the balloons are when he ducks. */
const DUCK = 130;
/** What a sleeper does when somebody falls on it: it rolls off, and not where it should. */
const STARTLED = { x: -330, y: 120 };

export class RotateRopeSave extends RoundsLevel {
  options: RotateRopeOptions = {
    rounds: [],
    gutter: [],
    colours: [],
    beam: 0,
    walk: [
      [0, 0],
      [0, 0],
    ],
  };
  speed = 250;
  /** Seconds for which somebody startled is out of the net. */
  thornCDTime = 1;
  private levelBase!: LevelBase;
  private world!: World;
  private thorns: Thorn[] = [];
  private currentState: number = State.Init;
  private held: Thorn | undefined;
  private finger: number | undefined;
  private isDucked = false;
  /** Somebody was woken by whoever fell on him. */
  private isStartled = false;

  get rounds(): number {
    return this.options.rounds.length;
  }
  private get now(): RopeRound | undefined {
    return this.options.rounds[this.round];
  }

  override onLevelLoad(): void {
    this.levelBase = this.node.add(LevelBase);
    super.onLevelLoad();
  }

  override onLevelReady(): void {
    const { game, role, walk, gutter } = this.dict;
    if (game) this.world = new World(game, { gravity: GRAVITY });
    if (gutter)
      this.world.add(gutter, {
        kind: 'static',
        tag: RopeTag.Gutter,
        friction: 0.3,
        shapes: [{ chain: this.options.gutter.map(([x, y]) => ({ x, y })) }],
      });
    this.dict.him?.on('end', () => this.askHim());
    if (role)
      this.world.add(role, {
        kind: 'static',
        tag: RopeTag.Role,
        sensor: true,
        shapes: [{ box: [110, 300], at: { x: 0, y: 150 } }],
      });
    if (walk)
      this.world.add(walk, { kind: 'static', tag: RopeTag.Walk, sensor: true }).onBeginContact = (c) =>
        this.onBeginContact_walk(c);
    super.onLevelReady();
  }

  protected deal(): void {
    const { now } = this;
    const { thornRoot, touchRoot, wheelRoot, thorn: template, touch, role } = this.dict;
    if (!now || !template || !touch || !thornRoot || !touchRoot) return;
    for (const root of [thornRoot, touchRoot]) root.destroyChildren();
    for (const wheel of wheelRoot?.children ?? []) wheel.active = now.wheels.includes(wheel.key);
    this.currentState = State.Init;
    this.held = undefined;
    this.duck(false);
    role?.stopTweens();
    role?.setPosition(...this.options.walk[0]);
    this.thorns = now.thorns.map(({ at, handle: home }, i) => {
      const node = thornRoot.addChild(cloneNode(template));
      const handle = touchRoot.addChild(cloneNode(touch));
      const colour = this.options.colours[i] ?? '#FFFFFF';
      node.name = `thorn${i}`;
      handle.name = `handle${i}`;
      node.setPosition(...at);
      handle.setPosition(...home);
      for (const one of [node.child('net'), handle.child('grip')])
        if (one) one.tint = Number.parseInt(colour.slice(1), 16);
      node.active = true;
      handle.active = true;
      const body = this.world.add(node, {
        kind: 'static',
        tag: RopeTag.Thorn,
        shapes: [{ circle: RADIUS }],
        friction: 0.4,
        density: 2,
      });
      const thorn: Thorn = { node, body, handle, home, colour, isFree: false, isCaught: false, walking: false };
      body.onBeginContact = (contact) => this.onBeginContact_thorn(thorn, contact);
      LevelUtil.touchEvent(handle, {
        sFunc: (event) => this.take(thorn, event),
        mFunc: (event) => this.carry(event),
        eFunc: (event) => this.letGo(event),
      });
      return thorn;
    });
  }

  private askHim(): void {
    if (this.phase.isOpen && !this.now?.behind) this.say('role');
    else this.duck(true);
  }
  /** He makes himself small, with all he holds, where there is something behind him. */
  private duck(isDown: boolean): void {
    const { man, ducked, balloons } = this.dict;
    if (isDown === this.isDucked || (isDown && !(this.now?.behind && this.phase.isOpen))) return;
    this.isDucked = isDown;
    if (man) man.active = !isDown;
    if (ducked) ducked.active = isDown;
    balloons
      ?.tween()
      .by(0.25, { y: isDown ? -DUCK : DUCK }, { ease: 'quadOut' })
      .start();
    if (!isDown) return;
    this.playSound('duck');
    this.say('ducks');
  }
  /** Whether a wheel only has something to say. */
  private refuses(wheel: string): boolean {
    return this.texts?.lines?.[wheel] !== undefined && !(wheel === this.now?.behind && this.isDucked);
  }

  // --- handles and wheels ---------------------------------------------------------------------

  private take(thorn: Thorn, event: TouchEvent): void {
    if (!this.phase.isOpen || this.held || thorn.isCaught) return;
    this.levelBase.playClickAudio();
    thorn.handle.stopTweens();
    this.held = thorn;
    this.finger = event.id;
  }

  private carry(event: TouchEvent): void {
    const thorn = this.held;
    if (event.id !== this.finger || !thorn) return;
    const { handle } = thorn;
    handle.setPosition(handle.x + event.dx, handle.y + event.dy);
    const wheel = this.dict.wheelRoot?.children.find(
      (one) => one.active && distance(one.position, handle.position) < FIT,
    );
    if (!wheel || !this.phase.isOpen) return;
    if (!this.refuses(wheel.key)) {
      this.wind(thorn, wheel);
      return;
    }
    this.levelBase.playXiuAudio();
    this.say(wheel.key);
    this.letGo(event);
  }

  /** A handle that no wheel has caught swings back. */
  private letGo(event: TouchEvent): void {
    const thorn = this.held;
    if (event.id !== this.finger || !thorn) return;
    this.held = undefined;
    const [x, y] = thorn.home;
    thorn.handle.tween().to(0.4, { x, y }, { ease: 'backOut' }).start();
  }

  private wind(thorn: Thorn, wheel: Node): void {
    this.held = undefined;
    thorn.isCaught = true;
    this.levelBase.playXiuAudio();
    thorn.handle.tween().to(0.1, { x: wheel.x, y: wheel.y }).to(WIND, { scale: 0.3 }).start();
    wheel
      .tween()
      .by(WIND + 0.3, { angle: -720 }, { ease: 'quadOut' })
      .start();
    this.node.after(WIND, () => {
      thorn.handle.active = false;
      this.free(thorn);
    });
  }

  /** The net opens. */
  private free(thorn: Thorn): void {
    if (thorn.isFree) return;
    const net = thorn.node.child('net');
    thorn.isFree = true;
    if (net) net.active = false;
    thorn.body.kind = 'dynamic';
    this.playSound('net');
  }

  // --- who meets whom -------------------------------------------------------------------------

  private onBeginContact_thorn(thorn: Thorn, { other }: Contact): void {
    if (other.tag === RopeTag.Role && thorn.isFree && this.currentState === State.Init) this.burst();
    if (other.tag !== RopeTag.Thorn || !thorn.isFree) return;
    const sleeper = this.thorns.find(({ body }) => body === other);
    if (!sleeper || sleeper.isFree) return;
    this.free(sleeper);
    this.isStartled = true;
    this.world.later(() => {
      sleeper.body.velocity = STARTLED;
    });
    sleeper.node.after(this.thornCDTime, () => this.catchAgain(sleeper));
  }

  /** The net of somebody who was only startled holds again, wherever that is. */
  private catchAgain(thorn: Thorn): void {
    const { node, body } = thorn;
    if (thorn.isCaught || thorn.walking || this.currentState !== State.Init) return;
    thorn.isFree = false;
    body.kind = 'static';
    const net = node.child('net');
    if (net) net.active = true;
    this.playSound('net');
  }

  private onBeginContact_walk({ other }: Contact): void {
    const thorn = this.thorns.find(({ body }) => body === other);
    if (!thorn || thorn.walking || this.currentState !== State.Init) return;
    thorn.walking = true;
    const { node, body } = thorn;
    body.remove();
    LevelUtil.setChildrenActive(node, 1);
    node.angle = 0;
    const hop = node.tween().by(0.1, { y: 14 }).by(0.1, { y: -14 });
    node.tween().repeat(hop, 5).start();
    node
      .tween()
      .to(1, { x: node.x + 190 })
      .to(0.2, { opacity: 0 })
      .start();
    this.playSound('trot');
    if (this.thorns.every(({ walking }) => walking)) this.leave();
  }

  /** All are out: the door opens. */
  private leave(): void {
    this.currentState = State.Win;
    this.duck(false);
    const { role, door0, door1 } = this.dict;
    const release = this.phase.hold();
    const [from, [x, y]] = this.options.walk;
    role
      ?.tween()
      .delay(0.4)
      .to(Math.abs(x - from[0]) / (this.speed * 2.2), { x, y })
      .call(() => {
        for (const [door, isOpen] of [[door0, false] as const, [door1, true] as const]) if (door) door.active = isOpen;
      })
      .delay(0.2)
      .call(() => {
        for (const [door, isOpen] of [[door0, true] as const, [door1, false] as const])
          if (door && this.round < this.rounds - 1) door.active = isOpen;
        release();
        this.roundWon();
      })
      .start();
  }

  /** Spikes and balloons. */
  private burst(): void {
    if (this.currentState !== State.Init) return;
    this.currentState = State.Fail;
    this.phase.hold();
    const { balloons, hit, man, role } = this.dict;
    this.duck(false);
    const words = this.isStartled ? 'startled' : undefined;
    if (balloons) balloons.active = false;
    if (hit) hit.active = true;
    this.playSound('burst');
    const victim = man ?? role;
    if (victim) this.levelBase.die(victim, () => this.levelBase.fail(undefined, 1, true, words));
  }

  // --- ropes ----------------------------------------------------------------------------------

  override onLevelUpdate(): void {
    const pen = this.dict.graphicsRoot?.get(Graphics);
    pen?.clear();
    for (const [i, { node, handle, home, colour, isFree }] of this.thorns.entries()) {
      if (!pen || isFree || !handle.isValid) continue;
      const beam = this.options.beam - i * 11;
      for (const [ink, width] of [['#3D2436', 11] as const, [colour, 5] as const])
        pen
          .moveTo(node.x, node.y + RADIUS)
          .lineTo(node.x, beam)
          .lineTo(home[0], beam)
          .lineTo(handle.x, handle.y + 20)
          .stroke(ink, width);
    }
  }

  // --- hints ----------------------------------------------------------------------------------

  /** The handle that comes next, and its wheel. */
  get nextHandle(): readonly [handle: Node, wheel: Node] | undefined {
    const thorn = this.thorns.find(({ isCaught }) => !isCaught);
    const wheel = this.dict.wheelRoot?.children.find(({ active, key }) => active && !this.refuses(key));
    return thorn && wheel ? [thorn.handle, wheel] : undefined;
  }

  override func_getTips(): string | undefined {
    const { balloons } = this.dict;
    beat(this.nextHandle ?? (balloons && [balloons]));
    return super.func_getTips();
  }
}

/** Loose gears go on pegs until the turning reaches every rope; each rope lifts something spiky out of somebody's way, or lets it down. */
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Graphics } from '../../engine/parts/Graphics.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../engine/scene/prefab.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { beat } from './hints.ts';
import { LevelBase } from './LevelBase.ts';
import { RoundsLevel } from './RoundsLevel.ts';

/**
 * No is 0 on purpose: a bare test such as `if (dir)` or `!other.dir` asks whether a gear turns at
 * all.
 */
export const GearDirection = { No: 0, Clockwise: 1, Anticlockwise: 2 } as const;
type Direction = (typeof GearDirection)[keyof typeof GearDirection];

/** Gears are called by their radius: 44, 60, 78. */
export type GearSize = 44 | 60 | 78;

export interface GearRound {
  driving: { at: XY; size: GearSize; dir: Direction };
  /** Each winds up its rope when it turns this way. */
  driven: readonly { at: XY; size: GearSize; up: Direction; thorn: string }[];
  /** Bare pegs, and which of the loose gears belongs on each; -1 for a peg that is a trap. */
  pegs: readonly { at: XY; gear: number }[];
  /**
   * The order counts: a peg's `gear` is an index into this list, and loose gear i starts at
   * `floor[i]`.
   */
  loose: readonly GearSize[];
}

export interface GearOptions {
  rounds: readonly GearRound[];
  /** Where loose gears lie, thorns hang, and the figure walks. */
  floor: readonly XY[];
  /**
   * Height at which a thorn starts; a wound rope brings it to `hang + lift`.
   */
  hang: number;
  lift: number;
  walk: readonly [from: XY, to: XY];
}

interface Gear {
  node: Node;
  radius: number;
  /**
   * Set by whirlGear and not put back to No before the next deal, so a gear that has begun to turn
   * keeps turning and can't be picked up again.
   */
  dir: Direction;
  /** The peg it sits on. */
  pos?: Node | undefined;
  home: XY;
  isLoose: boolean;
  /**
   * Taken away when the rope lets go, which also ends its drawing.
   */
  rope?: { thorn: Node; up: Direction; x: number } | undefined;
}

/** Pixels that the rim of every gear moves in a second. */
const RIM = 90;
const SNAP = 0.2;

/**
 * Turning spreads from the driving gear by touch. A dropped loose gear snaps to a peg, judgeDrive
 * looks for a turning neighbour, and whirlGear passes the motion on to whatever stands still
 * beside it. A driven gear reached this way winds its rope: the right way counts towards `lifted`,
 * and the last one sends the figure walking; the wrong way drops the thorn and loses.
 */
export class RotateRopeSaveGear extends RoundsLevel {
  options: GearOptions = {
    rounds: [],
    floor: [],
    hang: 0,
    lift: 0,
    walk: [
      [0, 0],
      [0, 0],
    ],
  };
  /**
   * How far two gears may overlap and still count as meshing. For radii 44 and 60, centres from 92
   * to 104 apart are fine: below 92 is too near, above 104 they don't touch.
   */
  errorRange = 12;
  private levelBase!: LevelBase;
  private gears: Gear[] = [];
  private pegs: Node[] = [];
  private held: Gear | undefined;
  private finger: number | undefined;
  private lifted = 0;

  get rounds(): number {
    return this.options.rounds.length;
  }
  private get now(): GearRound | undefined {
    return this.options.rounds[this.round];
  }

  override onLevelLoad(): void {
    this.levelBase = this.node.add(LevelBase);
    super.onLevelLoad();
  }

  protected deal(): void {
    const { now } = this;
    const { gearRoot, containerRoot, thornRoot, peg, role } = this.dict;
    if (!now || !gearRoot || !containerRoot) return;
    // Pegs and arrows share containerRoot, so both go with it; the lists below are then filled
    // anew and hold no node of the last round.
    for (const root of [gearRoot, containerRoot, thornRoot]) root?.destroyChildren();
    this.lifted = 0;
    this.held = undefined;
    this.finger = undefined;
    role?.stopTweens();
    role?.setPosition(...this.options.walk[0]);
    this.pegs = now.pegs.flatMap(({ at }, i) => {
      if (!peg) return [];
      const node = containerRoot.addChild(cloneNode(peg));
      node.name = `peg${i}`;
      node.setPosition(...at);
      node.active = true;
      return [node];
    });
    const { driving, driven, loose } = now;
    // Driving gear first, because the start below takes the head of the list; loose gears keep the
    // order of the round, which nextGear relies on.
    this.gears = [
      ...this.gear('driving', driving.size, driving.at, false),
      ...driven.flatMap(({ at, size, up, thorn }, i) => {
        const [gear] = this.gear(`driven${i}`, size, at, false);
        if (gear) gear.rope = this.hang(gear, thorn, up);
        return gear ? [gear] : [];
      }),
      ...loose.flatMap((size, i) => this.gear(`loose${i}`, size, this.options.floor[i] ?? [0, 0], true)),
    ];
    const [first] = this.gears;
    // Driven gears that already touch the driving one start here too, and wind their ropes at
    // once.
    if (first) this.whirlGear(first, driving.dir);
  }

  /**
   * Gives a list of one, or an empty one when the template or the root is missing, so callers can
   * spread it without a check.
   */
  private gear(name: string, size: GearSize, at: XY, isLoose: boolean): Gear[] {
    const template = this.dict[`gear${size}`];
    const node = template && this.dict.gearRoot?.addChild(cloneNode(template));
    if (!node) return [];
    node.name = name;
    node.setPosition(...at);
    node.active = true;
    const gear: Gear = { node, radius: size, dir: GearDirection.No, home: at, isLoose };
    if (isLoose)
      LevelUtil.touchEvent(node, {
        sFunc: (event) => this.touchStart(gear, event),
        mFunc: (event) => this.touchMove(event),
        eFunc: (event) => this.touchEnd(event),
      });
    return [gear];
  }

  /** A rope hangs from the side of the gear that goes up. */
  private hang(gear: Gear, name: string, up: Direction): Gear['rope'] {
    const template = this.dict[name];
    const thorn = template && this.dict.thornRoot?.addChild(cloneNode(template));
    if (!thorn) return undefined;
    // Turning clockwise, the left side of a gear rises. With the gear at x 100 and radius 60, the
    // rope hangs at 40 for clockwise and at 160 otherwise.
    const x = gear.node.x + (up === GearDirection.Clockwise ? -gear.radius : gear.radius);
    thorn.setPosition(x, this.options.hang);
    thorn.active = true;
    // An arrow beside the rope: this side has to go up.
    const { arrow, containerRoot } = this.dict;
    const sign = arrow && containerRoot?.addChild(cloneNode(arrow));
    sign?.setPosition(x + 24, gear.node.y - gear.radius - 26);
    if (sign) sign.active = true;
    return { thorn, up, x };
  }

  override onLevelUpdate(dt: number): void {
    for (const { node, dir, radius } of this.gears) {
      // Degrees for this frame. A smaller gear spins faster so that the rims keep pace: radius 44
      // makes about 117 degrees a second, radius 78 about 66.
      const speed = ((RIM * 180) / (Math.PI * radius)) * dt;
      if (dir) node.angle += dir === GearDirection.Clockwise ? -speed : speed;
    }
    const pen = this.dict.graphicsRoot?.get(Graphics);
    // Thorns move, so the ropes are drawn afresh each frame: a wide dark stroke, then a narrow
    // light one over it, which leaves a dark edge.
    pen?.clear();
    for (const { rope, node } of this.gears) {
      if (!rope || !pen) continue;
      const top = rope.thorn.y + rope.thorn.height / 2;
      for (const [colour, width] of [['#3D2436', 12] as const, ['#E8C08A', 5] as const])
        pen.moveTo(rope.x, node.y).lineTo(rope.x, top).stroke(colour, width);
    }
  }

  // --- loose gears ----------------------------------------------------------------------------

  private touchStart(gear: Gear, event: TouchEvent): void {
    // One gear at a time, and none that turns: pulling it out would leave the gears behind it
    // turning without a drive.
    if (!this.phase.isOpen || this.held || gear.dir) return;
    this.levelBase.playClickAudio();
    this.held = gear;
    this.finger = event.id;
    // Off its peg at once, so that onWall leaves it out while it is carried.
    gear.pos = undefined;
    // It may be caught while still gliding home or to a peg, and that tween would pull against the
    // finger.
    gear.node.stopTweens();
    gear.node.zIndex = 100;
  }
  private touchMove(event: TouchEvent): void {
    if (event.id === this.finger && this.held)
      this.held.node.setPosition(this.held.node.x + event.dx, this.held.node.y + event.dy);
  }
  /** The finger that took a gear always settles it, whatever the others do. */
  private touchEnd(event: TouchEvent): void {
    const gear = this.held;
    if (event.id !== this.finger || !gear) return;
    this.held = undefined;
    this.finger = undefined;
    gear.node.zIndex = 0;
    // The first peg in the round's order that lies closer to the gear's middle than its own radius
    // and isn't blocked.
    const peg = this.pegs.find((one) => this.levelBase.mag(one, gear.node) < gear.radius && this.isCanPlace(gear, one));
    if (!peg) {
      this.sendHome(gear);
      return;
    }
    // What stands still there, or in the way, makes room.
    for (const other of this.gears)
      if (other.isLoose && other.pos && !other.dir && this.isTooNear(gear, other, peg)) this.sendHome(other);
    // Counts as on the wall from now on, though still gliding. Whether it is driven is judged
    // after the glide, because touches measures where the nodes are at that moment.
    gear.pos = peg;
    this.levelBase.playXiuAudio();
    gear.node
      .tween()
      .to(SNAP, { x: peg.x, y: peg.y })
      .call(() => this.judgeDrive(gear))
      .start();
  }

  private sendHome(gear: Gear): void {
    gear.pos = undefined;
    gear.node.tween().to(0.3, { x: gear.home[0], y: gear.home[1] }, { ease: 'quadOut' }).start();
  }

  /** Not where a gear that belongs to the wall, or turns, is in its way. */
  private isCanPlace(gear: Gear, peg: Node): boolean {
    // Loose gears that stand still don't block the peg; touchEnd sends them home instead.
    return this.onWall(gear).every((other) => (other.isLoose && !other.dir) || !this.isTooNear(gear, other, peg));
  }
  private isTooNear(gear: Gear, other: Gear, peg: Node): boolean {
    // Measured from the peg, not from the gear, which hasn't arrived there yet.
    return gear !== other && this.levelBase.mag(other.node, peg) < other.radius + gear.radius - this.errorRange;
  }
  private onWall(but: Gear): Gear[] {
    return this.gears.filter((gear) => gear !== but && (!gear.isLoose || gear.pos));
  }
  private touches(a: Gear, b: Gear): boolean {
    return this.levelBase.mag(a.node, b.node) <= a.radius + b.radius;
  }

  /** A neighbour that turns takes the gear along, the other way round. */
  private judgeDrive(gear: Gear): void {
    // A gear that turns already is left alone, so each starts once and the spreading comes to an
    // end. With several turning neighbours, the first in the list sets the direction.
    const by = gear.dir ? undefined : this.onWall(gear).find((other) => other.dir && this.touches(gear, other));
    if (!by) return;
    this.whirlGear(gear, by.dir === GearDirection.Clockwise ? GearDirection.Anticlockwise : GearDirection.Clockwise);
  }

  private whirlGear(gear: Gear, dir: Direction): void {
    // Set before the neighbours are asked, since judgeDrive must find this gear turning. A
    // clockwise driving gear thus turns the next one anticlockwise, and the one after that
    // clockwise again.
    gear.dir = dir;
    if (gear.rope) this.wind(gear.rope, dir);
    for (const other of this.onWall(gear)) if (!other.dir && this.touches(gear, other)) this.judgeDrive(other);
  }

  private wind({ thorn, up }: NonNullable<Gear['rope']>, dir: Direction): void {
    if (dir !== up) {
      this.drop(thorn);
      return;
    }
    // Counted when the lift begins, not when it ends; the figure's delay of 0.9 seconds in go
    // covers the lift of the last thorn.
    this.lifted++;
    this.playSound('lift');
    thorn
      .tween()
      .to(0.9, { y: this.options.hang + this.options.lift }, { ease: 'quadInOut' })
      .start();
    if (this.lifted === this.now?.driven.length) this.go();
  }

  /** The way is free: the figure walks to the next door. */
  private go(): void {
    const { role } = this.dict;
    const release = this.phase.hold();
    const [from, [x, y]] = this.options.walk;
    role
      ?.tween()
      .delay(0.9)
      .to(Math.abs(x - from[0]) / 380, { x, y })
      .call(() => {
        // The hold is given back before the round is reported won, so it doesn't reach into what
        // follows.
        release();
        this.roundWon();
      })
      .start();
  }

  /** The rope runs the wrong way and lets go: the spiky thing is free, and falls. */
  private drop(thorn: Node): void {
    const { role, bubble, guo } = this.dict;
    // This hold isn't given back here: the round is lost, and no other gear may be taken while the
    // thorn falls.
    this.phase.hold();
    for (const gear of this.gears) if (gear.rope?.thorn === thorn) gear.rope = undefined;
    const place = role && LevelUtil.convertPosition(role, thorn);
    thorn
      .tween()
      .to(0.45, { y: (place?.y ?? thorn.y) + 60, angle: 24 }, { ease: 'quadIn' })
      .call(() => {
        if (bubble) bubble.active = false;
        this.playSound('burst');
        // Where the scene has a `guo`, it is struck instead of the figure; the level fails only
        // from the callback handed to die.
        const victim = guo ?? role;
        if (victim) this.levelBase.die(victim, () => this.levelBase.fail(undefined, 0.8, true));
      })
      .start();
  }

  // --- hints ----------------------------------------------------------------------------------

  /** The next gear and its peg. */
  get nextGear(): readonly [gear: Node, peg: Node] | undefined {
    const { now } = this;
    // The first peg that wants a gear and has none turning on it. Traps (-1) are passed over, and
    // a gear that merely sits there doesn't count as done.
    const at = now?.pegs.findIndex(
      ({ gear }, i) => gear >= 0 && !this.gears.some(({ pos, dir }) => pos === this.pegs[i] && dir),
    );
    const peg = at === undefined || at < 0 ? undefined : this.pegs[at];
    // With pegs wanting 1, -1 and 0, and the first one turning, the third is next and gets loose
    // gear 0. An index of -1 finds nothing, so no hint is given.
    const gear = peg && this.gears.filter(({ isLoose }) => isLoose)[now?.pegs[at ?? 0]?.gear ?? -1];
    return peg && gear ? [gear.node, peg] : undefined;
  }

  override func_getTips(): string | undefined {
    beat(this.nextGear);
    return super.func_getTips();
  }
}

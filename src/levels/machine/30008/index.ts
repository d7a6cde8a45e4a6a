import { GearDirection, type GearOptions, RotateRopeSaveGear } from '../../../common/machine/index.ts';
import { distance } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const { Clockwise, Anticlockwise } = GearDirection;

/** Three stretches of the corridor. In the last two a way that looks as good turns a rope the wrong way round. */
const OPTIONS: GearOptions = {
  rounds: [
    {
      driving: { at: [-220, 250], size: 60, dir: Clockwise },
      driven: [{ at: [12, 250], size: 60, up: Clockwise, thorn: 'cactus' }],
      pegs: [
        { at: [-104, 250], gear: 1 },
        // Here the small one turns merrily, and for nobody.
        { at: [-270, 341], gear: -1 },
      ],
      loose: [44, 60, 78],
    },
    {
      driving: { at: [-234, 280], size: 60, dir: Clockwise },
      driven: [
        { at: [-83, 183], size: 44, up: Clockwise, thorn: 'ball' },
        { at: [150, 280], size: 60, up: Anticlockwise, thorn: 'rose' },
      ],
      pegs: [
        { at: [-118, 280], gear: 0 },
        { at: [16, 280], gear: 2 },
        // By way of the first cactus it goes round the wrong way.
        { at: [36, 204], gear: -1 },
      ],
      loose: [60, 44, 78],
    },
    {
      driving: { at: [-250, 300], size: 60, dir: Clockwise },
      driven: [
        { at: [-81, 102], size: 60, up: Anticlockwise, thorn: 'cactus' },
        { at: [52, 309], size: 44, up: Anticlockwise, thorn: 'ball' },
      ],
      // The same two gears reach both ropes in two ways; the large one first turns one of them backwards.
      pegs: [
        { at: [-135, 307], gear: 2 },
        { at: [-30, 224], gear: 0 },
        { at: [-138, 224], gear: -1 },
        { at: [-48, 327], gear: -1 },
      ],
      loose: [78, 44, 60],
    },
  ],
  floor: [
    [-170, -384],
    [0, -384],
    [170, -384],
  ],
  hang: -96,
  lift: 120,
  walk: [
    [-290, -266],
    [60, -266],
  ],
};

/** The jury at the door says of each gear why nothing happens. */
export default class Level30008 extends RotateRopeSaveGear {
  override options = OPTIONS;

  private fear = 0;
  /** Rounds in which a cactus has already been seen to come down. */
  private readonly warned = new Set<number>();

  /** The bubble sees what hangs there. */
  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    this.fear += dt;
    const { bubble, role, thornRoot } = this.dict;
    if (!bubble?.active || !role) return;
    bubble.angle = Math.sin(this.fear * 44) * 4;
    // On the last stretch he hears what he has won, as soon as the last cactus goes up.
    const thorns = thornRoot?.children ?? [];
    const isFree = thorns.length > 0 && thorns.every(({ y }) => y > OPTIONS.hang + 8);
    if (isFree && !this.isBetween && this.round === OPTIONS.rounds.length - 1) this.sayOnce('prize');
    // What comes off its rope leaps at it, wherever it hung.
    for (const thorn of thorns) if (thorn.angle > 0) thorn.x += (role.x + 70 - thorn.x) * Math.min(dt * 9, 1);
  }

  protected override deal(): void {
    super.deal();
    for (const gear of this.dict.gearRoot?.children ?? [])
      if (gear.name.startsWith('loose')) {
        gear.on('start', () => {
          gear.data.isHeld = true;
        });
        gear.on('end', () => {
          gear.data.isHeld = false;
          this.judge(gear);
          const { angle } = gear;
          // Halfway to its peg, unless it turns there already.
          this.node.after(0.1, () => {
            if (gear.isValid && !gear.data.isHeld && gear.angle === angle) this.warn(gear);
          });
        });
      }
  }

  /** The first time a rope would run backwards the cactus only twitches, and the gear is thrown back. */
  private warn(gear: Node): void {
    const pegs = this.dict.containerRoot?.children.filter(({ name }) => name.startsWith('peg')) ?? [];
    const peg = pegs.find((one) => distance(one.position, gear.position) < 37);
    if (!peg || !this.phase.isOpen || this.warned.has(this.round)) return;
    const thorn = this.dict.thornRoot?.children[this.backwards(gear, peg)];
    const home = OPTIONS.floor[Number(gear.name.slice(-1))];
    if (!thorn || !home) return;
    this.warned.add(this.round);
    const free = this.phase.hold();
    gear.stopTweens();
    // It is off the wall at once, and takes nobody along; one sees it fly.
    const [picture] = gear.children;
    picture?.setPosition(gear.x - home[0], gear.y - home[1]);
    gear.setPosition(...home);
    picture?.tween().to(0.5, { x: 0, y: 0 }, { ease: 'quadOut' }).start();
    this.node.after(0.6, free);
    const { y } = thorn;
    thorn
      .tween()
      .delay(0.1)
      .to(0.3, { y: y - 54 }, { ease: 'quadIn' })
      .to(0.3, { y }, { ease: 'backOut' })
      .start();
    this.playEffect('boing');
    this.say('turn');
  }

  /** Which rope would run the wrong way with this gear on this peg; -1 for none. */
  private backwards(gear: Node, peg: Node): number {
    const { driving, driven = [], pegs = [] } = OPTIONS.rounds[this.round] ?? {};
    const isOn = ({ x, y }: Node) => pegs.some(({ at }) => distance({ x, y }, { x: at[0], y: at[1] }) < 2);
    const wheels = (this.dict.gearRoot?.children ?? [])
      .filter((one) => one === gear || !one.name.startsWith('loose') || isOn(one))
      .map((one) => ({ name: one.name, at: one === gear ? peg.position : one.position, radius: one.width / 2 }));
    const turns = new Map(
      wheels.filter(({ name }) => name === 'driving').map((one) => [one, driving?.dir ?? Clockwise]),
    );
    for (const [one, dir] of turns)
      for (const other of wheels)
        if (!turns.has(other) && distance(one.at, other.at) <= one.radius + other.radius)
          turns.set(other, dir === Clockwise ? Anticlockwise : Clockwise);
    return driven.findIndex(({ up }, i) => [...turns].some(([{ name }, dir]) => name === `driven${i}` && dir !== up));
  }

  private judge(gear: Node): void {
    const pegs = this.dict.containerRoot?.children.filter(({ name }) => name.startsWith('peg')) ?? [];
    const peg = pegs.find((one) => distance(one.position, gear.position) < 44);
    if (!peg || !this.phase.isOpen) return;
    this.node.after(0.36, () => {
      const { angle } = gear;
      if (!gear.isValid || !this.phase.isOpen) return;
      if (distance(peg.position, gear.position) > 2) this.say('big');
      else
        this.node.after(0.1, () => {
          if (!gear.isValid || !this.phase.isOpen) return;
          if (gear.angle === angle) this.say('small');
          else if (this.round === 0) this.say('idle');
        });
    });
  }
}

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
        { at: [-73, 84], size: 44, up: Anticlockwise, thorn: 'cactus' },
        { at: [18, 300], size: 60, up: Anticlockwise, thorn: 'ball' },
      ],
      pegs: [
        { at: [-190, 220], gear: 1 },
        { at: [-73, 202], gear: 0 },
        { at: [-116, 300], gear: -1 },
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

  /** The bubble sees what hangs there. */
  override onLevelUpdate(dt: number): void {
    super.onLevelUpdate(dt);
    this.fear += dt;
    const { bubble, role, thornRoot } = this.dict;
    if (!bubble?.active || !role) return;
    bubble.angle = Math.sin(this.fear * 44) * 4;
    // What comes off its rope leaps at it, wherever it hung.
    for (const thorn of thornRoot?.children ?? [])
      if (thorn.angle > 0) thorn.x += (role.x + 70 - thorn.x) * Math.min(dt * 9, 1);
  }

  protected override deal(): void {
    super.deal();
    for (const gear of this.dict.gearRoot?.children ?? [])
      if (gear.name.startsWith('loose')) gear.on('end', () => this.judge(gear));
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

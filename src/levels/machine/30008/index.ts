import { GearDirection, type GearOptions } from '../../../common/machine/index.ts';

const { Clockwise, Anticlockwise } = GearDirection;

/** Three stretches of the corridor. In the last one the short way turns a rope the wrong way round. */
export default {
  rounds: [
    {
      driving: { at: [-220, 250], size: 60, dir: Clockwise },
      driven: [{ at: [12, 250], size: 60, up: Clockwise, thorn: 'cactus' }],
      pegs: [{ at: [-104, 250], gear: 1 }],
      loose: [44, 60, 78],
    },
    {
      driving: { at: [-254, 280], size: 60, dir: Clockwise },
      driven: [
        { at: [-138, 180], size: 44, up: Clockwise, thorn: 'ball' },
        { at: [130, 280], size: 60, up: Anticlockwise, thorn: 'rose' },
      ],
      pegs: [
        { at: [-138, 280], gear: 0 },
        { at: [-4, 280], gear: 2 },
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
    [-306, -266],
    [104, -266],
  ],
} satisfies GearOptions;

import type { RotateRopeOptions } from '../../../common/machine/physics/RotateRopeSave.ts';

/**
 * One, two, three hedgehogs. Whoever hangs lower goes first. The dog has taken the wheel of the second round; that of the last
 * one is behind the balloons, and he has to duck.
 */
export default {
  rounds: [
    { thorns: [{ at: [-10, 150], handle: [150, 150] }], wheels: ['right'] },
    {
      thorns: [
        { at: [-34, 110], handle: [120, 190] },
        { at: [14, 262], handle: [220, 250] },
      ],
      wheels: ['empty'],
    },
    {
      thorns: [
        { at: [-34, 100], handle: [120, 150] },
        { at: [12, 210], handle: [190, 220] },
        { at: [60, 318], handle: [260, 290] },
      ],
      wheels: ['hook', 'left'],
      behind: 'left',
    },
  ],
  gutter: [
    [-230, -150],
    [-66, 24],
    [190, -250],
    [250, -292],
    [470, -300],
  ],
  colours: ['#FF5C6A', '#FFCB3D', '#3DB4F2'],
  beam: 420,
  walk: [
    [-296, -330],
    [210, -330],
  ],
} satisfies RotateRopeOptions;

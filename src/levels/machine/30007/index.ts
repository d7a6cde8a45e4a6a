import type { RotateRopeOptions } from '../../../common/machine/physics/RotateRopeSave.ts';

/**
 * One, two, three hedgehogs. The dog has taken the wheel of the second round, and whoever hangs lower goes first; that of the
 * last one is behind the balloons, and there the upper ones sleep with an arm round the rope of the next.
 */
export default {
  rounds: [
    { thorns: [{ at: [-10, 150], handle: [150, 150] }], wheels: ['right', 'hand', 'mouth'] },
    {
      thorns: [
        { at: [-34, 110], handle: [120, 190] },
        { at: [14, 262], handle: [220, 250] },
      ],
      wheels: ['empty'],
    },
    {
      thorns: [
        { at: [-34, 232], handle: [206, 304] },
        { at: [56, 122], handle: [262, 222] },
        { at: [146, 12], handle: [314, 140] },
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

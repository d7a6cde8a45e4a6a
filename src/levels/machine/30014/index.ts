import type { ImaginationOptions } from '../../../common/machine/index.ts';

/** Pane by pane: three little people, a hen with her chicks, three that fly or swim, and the family. */
export default {
  pieces: [
    ['a1', 'a2', 'a3'],
    ['b1', 'b2', 'b3'],
    ['c1', 'c2', 'c3'],
    ['d1', 'd2', 'd3'],
  ],
} satisfies ImaginationOptions;

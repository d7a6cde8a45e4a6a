import { effect, type StripOptions, unveil } from '../../../common/drag/index.ts';

/** Of two who play the same, the lower one has been told to keep still. */
export const TUNED = ['11', '14', '17', '35', '38', '39', '46', '48', '51', '51b', '52', '53', '55', '58'];

/** What reaches the right hands is heard; a fan, a teapot, a stand and a baton are not. */
export default {
  waits: true,
  // Everybody holds his breath.
  closing: [unveil('ding'), effect('star')],
  touchMoveOffset: 113,
  deductTime: 0,
  sounds: TUNED,
} satisfies StripOptions;

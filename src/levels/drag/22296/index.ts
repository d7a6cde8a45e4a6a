import { cutTo, pause, type StripOptions, sound } from '../../../common/drag/index.ts';

/** Of two who play the same, the lower one has been told to keep still. */
const TUNED = ['11', '14', '17', '35', '38', '39', '46', '48', '51', '51b', '52', '53', '55', '58'];

/** What reaches the right hands is heard; a fan, a teapot, a stand and a baton are not. */
export default {
  // She has been ready for a year, and would play at once.
  needs: {
    58: [...TUNED.filter((id) => id !== '58'), '60', '61', '62', '63'],
    // Beside the bucket two drumsticks have nothing to beat; beside the fan lie loose sheets.
    52: ['11'],
    61: ['60'],
    // Whatever has a spout is blown, and whatever is a board is clapped.
    62: ['38', '38b'],
    53: ['48'],
    // Whoever has nothing but a cymbal takes every lid for the other one.
    39: ['35'],
    '39b': ['35'],
  },
  waits: true,
  // Everybody holds his breath.
  closing: [cutTo('breath'), pause(0.6), sound('58')],
  touchMoveOffset: 113,
  deductTime: 0,
  sounds: TUNED,
  keeps: true,
} satisfies StripOptions;

import { cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** Four pillows, fifteen people: whoever has none sleeps where what they carry is of use. The host has been waiting upstairs with the other key all evening. */
export default {
  again: true,
  dis: 74,
  // Table, pillow and chairs are steps to somewhere higher; only he who sleeps standing has to be there first.
  needs: { 9: [6], 11: [7], 8: [10], 14: [13], 5: [10] },
  closing: [effect('knock'), cutTo('twoFloors')],
} satisfies PileOptions;

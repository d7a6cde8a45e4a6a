import { cutTo, effect, type PileOptions } from '../../../common/drag/index.ts';

/** What they carry fits their pillow's place. The host has been waiting upstairs with the other key all evening. */
export default {
  again: true,
  dis: 70,
  closing: [effect('knock'), cutTo('twoFloors')],
} satisfies PileOptions;

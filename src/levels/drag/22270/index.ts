import { effect, hide, type PileOptions, show } from '../../../common/drag/index.ts';

/** Everybody's pyjamas match a pillow. The host has been waiting upstairs with the other key all evening. */
export default {
  again: true,
  dis: 70,
  closing: [effect('knock'), hide('host'), show(['lit', 'host2', 'card'], 0.2), show('awake')],
} satisfies PileOptions;

import { bump, effect, hide, type StripOptions, show } from '../../../common/drag/index.ts';

/** The news climbs from door to door; below, somebody has one bun. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [hide('nuo'), show(['caught', 'landlady', 'bill', 'cheers']), effect('applause'), bump('caught')],
} satisfies StripOptions;

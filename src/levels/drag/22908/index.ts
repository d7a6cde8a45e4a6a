import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** The news climbs from door to door; below, somebody has one bun. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  closing: [effect('applause'), cutTo('universe')],
} satisfies StripOptions;

import { cutTo, effect, type StripOptions } from '../../../common/drag/index.ts';

/** What the rain has left does not tell who is loved; the lamp behind the sheet does, shadow by shadow. */
export default {
  touchMoveOffset: 0,
  closing: [cutTo('proposal'), effect('cloth')],
  deductTime: 0,
  /** Nobody names a suspect before there are a bone and a witness. */
  needs: { 1: [8, 9] },
} satisfies StripOptions;

import { type DressOptions, effect, pause, show } from '../../../common/drag/index.ts';

/** Nineteen pieces and a lamp; her own hair and the apron go when their time has come. */
export default {
  wears: { figure: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19] },
  hides: { 5: '39', 11: '34' },
  lamp: '35',
  closing: [pause(0.4), effect('applause'), show('roses', 0.4)],
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
} satisfies DressOptions;

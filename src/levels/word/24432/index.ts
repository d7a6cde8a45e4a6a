import { loop, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** Each lap the policeman raises his sign for one of them. */
export default {
  right: [strike('nan', 'sign', 'brake')],
  wrong: [strike('nv', 'sign', 'brake')],
  won: [loop('guan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;

import { effect, land, loop, type ReplyDuelOptions, show, strike } from '../../../common/word/index.ts';

/** Each good answer is an envelope more for the sister, and her arms come down. Behind the door is another door. */
export default {
  looks: { panguan: '00112234', nan: '01021302' },
  right: ({ rights }) => [land(`packet${rights}`, 'coin'), strike('girl', 'candy', 'pop')],
  wrong: [strike('nan', 'candy', 'pop')],
  won: [effect('door'), show('men2'), loop('panguan', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;

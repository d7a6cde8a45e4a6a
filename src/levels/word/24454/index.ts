import { effect, land, loop, type ReplyDuelOptions, show, strike, wear } from '../../../common/word/index.ts';

/** How far the sister has come, by good answers. */
const GIVES_WAY = [0, 0, 1, 1, 2, 2, 3, 3, 4];

/** Each good answer is an envelope more for the sister, and her arms come down; each other one puts more furniture before the door. Behind it is another door. */
export default {
  looks: { panguan: '', nan: '01021302' },
  right: ({ rights }) => [
    land(`packet${rights}`, 'coin'),
    wear('panguan', 'whole', GIVES_WAY[rights]),
    strike('girl', 'candy', 'pop'),
  ],
  wrong: ({ wrongs }) => [strike('nan', 'candy', 'pop'), land(`block${wrongs}`, 'bonk')],
  won: [effect('door'), show('men2'), loop('panguan', 'cheer')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;

import { bump, effect, loop, type ReplyDuelOptions, show, strike, swap, wear } from '../../../common/word/index.ts';

/** Each question finds one more proof, and none of them goes away. The page lets the ruler come down on the loser's desk. */
const found = (step: number) => {
  if (step === 7) return [wear('boy', 'whole', 1), bump('boy')];
  if (step === 9) return [wear('oldMan', 'whole', 2), bump('oldMan')];
  return [show(`proof${step}`, 0.2), bump(`proof${step}`)];
};

export default {
  talkSpeed: 10 / 1.5,
  looks: { oldMan: '', boy: '', girl: '012012012' },
  before: found,
  right: [strike('oldMan', 'ruler', 'slap', 'desk1')],
  wrong: [strike('girl', 'ruler', 'slap', 'desk2')],
  won: [wear('girl', 'whole', 3), wear('oldMan', 'whole', 3), swap('proof3', 'chicks'), effect('snore')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;

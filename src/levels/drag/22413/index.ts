import { change, cutTo, effect, hide, type StripOptions } from '../../../common/drag/index.ts';

import { TAKEN } from './seats.ts';

/** Down and up again, whoever it is. */
const bow = change('bg/42', (niece) => {
  niece.tween().by(0.18, { y: -22, angle: -9 }, { ease: 'quadOut' }).delay(0.25).by(0.2, { y: 22, angle: 9 }).start();
});

/** From the top of the family down: nobody sits while somebody above him stands. */
const ROWS = [[1, 2, 5, 10], [3, 6], [7, 8, 4, 9], [12], [11, 13]];

/** 许可 is the only one who knows where she belongs. */
export default {
  initShowNodeList: ['42'],
  // The oldest have sat down on top, as everybody would.
  sits: { 1: [11], 2: [12], 5: [13], 10: [9], 3: [8] },
  needs: Object.fromEntries(ROWS.flatMap((row, i) => row.map((id) => [id, ROWS[i - 1] ?? []]))),
  waits: true,
  closing: [cutTo('greeting'), effect('cloth')],
  touchMoveOffset: 0,
  AllTime: 240,
  deductTime: 10,
  runs: Object.fromEntries(
    Array.from({ length: 13 }, (_, i) => [i + 1, TAKEN.includes(i + 1) ? [bow, hide(`beside${i + 1}`)] : [bow]]),
  ),
} satisfies StripOptions;

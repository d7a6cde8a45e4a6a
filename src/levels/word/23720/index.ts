import { bump, effect, loop, moveTo, play, type ReplyDuelOptions, show, spot } from '../../../common/word/index.ts';

/** Whatever he offers ends on the heap under the telephone. */
const refused = (step: number) => {
  const [x, y] = spot(372 + ((step * 4) % 11) * 25, 704 - (step % 3) * 16);
  return moveTo(`ware${step}`, { x, y, scale: 0.62, angle: step * 30 }, 0.25, 'quadIn');
};

/** Whoever loses a round hears the other one's end of the line. */
export default {
  looks: { boy: '00112231344', girl: '01002210101' },
  before: (step) => [show(`ware${step}`, 0.2)],
  right: ({ step }) => [refused(step), effect('phone'), bump('shouji'), play('boy', 'hit'), loop('boy', 'idle')],
  wrong: ({ step }) => [refused(step), effect('phone'), bump('shouji'), play('girl', 'hit'), loop('girl', 'idle')],
  won: [show('kettle'), effect('bubbles'), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;

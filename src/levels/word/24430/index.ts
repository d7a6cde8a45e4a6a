import {
  cutTo,
  effect,
  hearts,
  land,
  moveTo,
  pause,
  type ReplyDuelOptions,
  type Step,
  show,
  spot,
  strike,
  together,
} from '../../../common/word/index.ts';

const [x, y] = spot(500, 432);

/** Whatever a question was about gets its pot; the last one is his. */
const blames = (step: number): Step[] => (step < 9 ? [land(`hat${step}`), pause(0.6)] : []);

/** Neither of the two may be to blame, so something else is, and wears a pot from then on. The last one is his. */
export default {
  opening: [pause(1)],
  score: hearts(3, true),
  looks: { nv: '010213234', ma: '100121324', nan: '001210203' },
  before: (step) => [...(step < 9 ? [show(`guilt${step}`, 0.2)] : []), ...(step === 2 ? [show('other2', 0.2)] : [])],
  acts: { 9: { on: 'cook', line: 'e9', insists: true } },
  right: ({ step }) => [effect('right'), ...blames(step)],
  // The second reply offends husband and wife, the third one his mother. Whose fault it was shows all the same.
  wrong: ({ step, reply }) => [
    reply === 'b' ? together(strike('nan', 'orange'), strike('nv')) : strike('ma', 'orange'),
    ...blames(step),
  ],
  won: [moveTo('cook', { x, y }, 0.25, 'quadIn'), effect('bonk'), pause(0.4), cutTo('onward')],
} satisfies ReplyDuelOptions;

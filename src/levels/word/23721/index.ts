import {
  bump,
  cutTo,
  effect,
  hide,
  land,
  loop,
  MIRRORED,
  moveBy,
  type ReplyDuelOptions,
  show,
  strike,
  together,
} from '../../../common/word/index.ts';

/** Mum's note says where everything is, round by round; in the end it says where she is herself, and that is where we are. */
export default {
  score: MIRRORED,
  looks: { nv: '012340124', nan: '001020301' },
  before: (step) => [...(step > 1 ? [hide(`list${step - 1}`)] : []), show(`list${step}`, 0.2)],
  acts: { 9: { on: 'shore', line: 'sea', insists: true, runs: [bump('quilt')] } },
  // The door opens by a finger, and more of the sea comes into view.
  right: ({ step }) => [
    land(`dish${step}`),
    together(
      moveBy('doorLeft', { x: -7 }, 0.3),
      moveBy('doorRight', { x: 7 }, 0.3),
      moveBy('toes', { y: 7 }, 0.3),
      moveBy('quilt', { y: 7 }, 0.3),
    ),
    strike('nv'),
  ],
  wrong: ({ step }) => [land(`burnt${step}`), strike('nan', 'pan')],
  won: [effect('door'), cutTo('sea')],
  lost: [loop('nan', 'sulk')],
} satisfies ReplyDuelOptions;

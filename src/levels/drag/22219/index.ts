import { change, cutTo, type StripOptions } from '../../../common/drag/index.ts';

/** He has sent the invitations, and dines with each of them: every bowl shows. */
const dines = [
  change('bg/18', (cat) => void cat.tween().by(0.4, { scaleX: 0.08, scaleY: 0.02 }, { ease: 'backOut' }).start()),
];

/** The cat sits there already. */
export default {
  initShowNodeList: ['18'],
  // Three have sat down already: the name could be theirs, too.
  sits: { 2: [4], 5: [8], 9: [10] },
  waits: true,
  touchMoveOffset: 0,
  runs: Object.fromEntries([1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((id) => [id, dines])),
  closing: [cutTo('meeting')],
} satisfies StripOptions;

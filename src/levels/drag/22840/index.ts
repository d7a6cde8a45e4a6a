import { bump, effect, moveTo, type StripOptions, show } from '../../../common/drag/index.ts';

/** Everybody moves the same chariot somewhere else. */
const advise = (id: number) => [
  moveTo('chariot', { x: ((id * 47) % 118) - 59, y: ((id * 29) % 84) - 66 }, 0.35, 'backOut'),
];

/** 程爷爷 sits at the board; who stands on somebody else's shadow loses time arguing. In the end somebody looks at the other stool. */
export default {
  refusals: ['no1', 'no2'],
  initShowNodeList: ['5'],
  waits: true,
  touchMoveOffset: 150,
  AllTime: 180,
  deductTime: 10,
  closing: [moveTo('board', { y: 20 }, 0.5), effect('page'), show('letter', 0.2), bump('letter')],
  runs: Object.fromEntries([1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14].map((id) => [id, advise(id)])),
} satisfies StripOptions;

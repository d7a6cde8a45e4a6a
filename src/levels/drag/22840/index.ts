import { bump, cutTo, effect, hide, moveTo, pause, type StripOptions, show } from '../../../common/drag/index.ts';
import { STANDS } from './stands.ts';

/** Everybody moves the same chariot somewhere else. */
const advise = (id: number) => [moveTo('chariot', { x: 24 + ((id * 47) % 70) - 35 }, 0.35, 'backOut')];

/** 程爷爷 sits at the board. In the end the paper falls, and behind it nobody has been thinking for an hour. */
export default {
  initShowNodeList: ['5'],
  waits: true,
  touchMoveOffset: 0,
  AllTime: 180,
  deductTime: 10,
  closing: [
    moveTo('paper', { y: -230 }, 0.3),
    effect('page'),
    hide('paper'),
    hide('thinks'),
    show('letter'),
    bump('letter'),
    pause(0.4),
    cutTo('dusk'),
  ],
  runs: Object.fromEntries(STANDS.map(([id]) => [id, advise(id)])),
} satisfies StripOptions;

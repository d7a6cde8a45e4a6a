/*
 * Turns drops, taps and pulls on named nodes into finds, and uncovers further ones. The can
 * dropped on the chief scores 7 and bares 5, moving the board bares 9, and removing the blind
 * bares 10 and 1. The marks board and sun are set by done and read back by unless, so the remark
 * about the leaf ends once the blind has gone. Through needs, 8 waits for 7, and 9 waits for both
 * 7 and sun.
 */
import {
  bump,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  lastFinds,
  look,
  moveBy,
  moveTo,
  pause,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** What is said of the last one. */
const LAST: Readonly<Record<string, string>> = { 1: 'lastSeat', 9: 'lastRuler', 10: 'lastSun' };
/**
 * Builds one entry for each id from '1' to '10', for lastFinds to spread into does. Only 1, 9 and
 * 10 have a line in LAST, so says is undefined for the others. Find 7 shows the can instead of a
 * thing7: '7' gives shows 'can', while '9' gives says 'lastRuler' and shows 'thing9'. The
 * comparison works on text because the ids were made with String.
 */
const last = Object.fromEntries(
  Array.from({ length: 10 }, (_, i) => String(i + 1)).map((id) => [
    id,
    { says: LAST[id], shows: id === '7' ? 'can' : `thing${id}` },
  ]),
);

/** A boss who wants nothing that bosses want: wind makes it nod, the sun turns its head, and water makes it lose face. */
export default {
  rules: [
    // A report is accepted when it is wet.
    {
      on: 'can',
      do: 'drop',
      onto: 'chief',
      hit: hit.within(130),
      uses: true,
      find: '7',
      bares: 5,
      runs: [effect('splash'), hide('can'), bump('chief'), moveBy('eyeNode', { y: -120, x: 60, angle: -30 }, 0.4)],
    },
    { on: 'can', again: true, unless: ['7'], runs: [remark('can')] },
    ...(['tap', 'drop'] as const).flatMap((way): FindRule[] => [
      { on: 'eyeNode', do: way, again: true, unless: ['7'], runs: [remark('shades')] },
      { on: 'eyeNode', do: way, again: true, runs: [remark('fallen')] },
    ]),
    // The ruler's end peeps out above the board.
    ...['13_touchShowNodelong', 'peek'].flatMap((on) =>
      (['tap', 'pull'] as const).map(
        (way): FindRule => ({
          on,
          do: way,
          uses: ['13_touchShowNodelong', 'peek'],
          unless: ['board'],
          done: 'board',
          bares: 9,
          runs: [hide('peek'), moveBy('13_touchShowNodelong', { x: -190 }, 0.3), look('thing9')],
        }),
      ),
    ),
    ...(['tap', 'pull'] as const).flatMap((way): FindRule[] => [
      {
        on: '14_touchShowNodelong',
        do: way,
        again: true,
        unless: ['sun'],
        runs: [shake('14_touchShowNodelong'), remark('leaf')],
      },
      {
        on: '15_touchShowNodelong',
        do: way,
        uses: ['15_touchShowNodelong', '14_touchShowNodelong'],
        unless: ['sun'],
        done: 'sun',
        bares: [10, 1],
        runs: [
          effect('cloth'),
          hide('15_touchShowNodelong'),
          show(['beam', 'turned']),
          moveBy('14_touchShowNodelong', { x: 62, y: 12, angle: 110 }, 0.5),
          remark('guest'),
        ],
      },
    ]),
    { on: 'request', again: true, unless: ['6'], runs: [remark('request')] },
    { on: 'request', do: 'drop', onto: 'chief', again: true, unless: ['6'], runs: [remark('request')] },
  ],
  needs: { 8: ['7'], 9: ['7', 'sun'] },
  does: {
    6: [bump('chief'), pause(0.3), bump('chief'), swap('request', 'thing4')],
    '7+10': [moveTo('chief', { scale: 1.14 }, 0.6)],
    ...lastFinds(last),
  },
  // The end of the quarter: the board is turned round.
  closing: [
    effect('tada'),
    hide([
      'eyeNode',
      '13_touchShowNodelong',
      '14_touchShowNodelong',
      'chair',
      'thing1',
      'thing9',
      'thing10',
      'beam',
      'boss',
      'thing2',
      'thing6',
    ]),
    show(['quarter', 'growth']),
  ],
} satisfies FindOptions;

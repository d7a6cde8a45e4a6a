/*
 * Plays the level by name, once to the win and once to a loss, with waits that leave time for what
 * each move sets off.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

/**
 * Half a second first, then 2.5 after each tap: three names take 8 seconds.
 */
const clues = (...names: string[]): Move[] => [wait(0.5), ...names.flatMap((name) => [tap(name), wait(2.5)])];
/** A tap only says how to ask. */
const tried = (thing: string, toes: string): Move[] => [drag(thing, toes), wait(2.5)];
/**
 * Both runs share this way through scene 1 and up to the answers of scene 2, where 闺蜜 goes on and
 * 母亲 loses.
 */
const toFriend: Move[] = [
  ...clues('cushion', 'tea'),
  ...tried('tea', 'toesSpread'),
  ...tried('book', 'toesSpread'),
  ...clues('tap'),
  ...tried('duck', 'tap'),
  wait(6),
  ...clues('calls', 'soup', 'slippers'),
  ...tried('slippers', 'toesCrossed'),
];

export default {
  win: [
    ...toFriend,
    wait(0.6),
    tap('闺蜜'),
    wait(6.5),
    ...tried('phone', 'toesHidden'),
    ...clues('shaver'),
    ...tried('shaver', 'toesHidden'),
    ...clues('fluff'),
    wait(0.6),
    tap('手机'),
    wait(6.5),
    ...clues('pulse'),
    ...tried('receipt', 'pulse'),
    ...clues('clock', 'draft'),
    wait(0.6),
    tap('触电'),
  ],
  lose: [[...toFriend, wait(0.6), tap('母亲')]],
} satisfies Solution;

/*
 * Plays level 21533 through as timed moves, once to the win and once to a loss by the wrong first
 * answer; both begin with the same `first`.
 */
import { drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

/**
 * Two names give five moves and 5.5 seconds: 0.5, then 2.5 after each tap.
 */
const clues = (...names: string[]): Move[] => [wait(0.5), ...names.flatMap((name) => [tap(name), wait(2.5)])];
/**
 * Shared by both endings, so a change to scene 1 is mended here once.
 */
const first: Move[] = [
  ...clues('zip', 'ticket'),
  drag('prints', 'master'),
  wait(2.5),
  drag('lunch', 'snore'),
  wait(3.1),
];

/**
 * Tapped names are the answer texts and thing names of the scene.
 */
export default {
  win: [
    ...first,
    tap('轨道'),
    wait(6.5),
    ...clues('heldPhoto'),
    drag('master2', 'curled'),
    ...clues('photo', 'pay', 'soles'),
    wait(0.6),
    tap('钱包'),
    wait(6.5),
    swipe('tab', 0, -80),
    wait(0.6),
    ...clues('ringing', 'balloon', 'candles'),
    wait(0.6),
    tap('手机'),
  ],
  lose: [[...first, tap('树林')]],
} satisfies Solution;

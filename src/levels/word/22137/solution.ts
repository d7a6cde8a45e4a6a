/*
 * Plays three full rounds and then picks: once rightly, twice wrongly.
 */
import { type Move, type Solution, tap, wait } from '../../../common/contract.ts';

/**
 * The wait just outlasts HEARD, 2.4 seconds.
 */
const round: Move[] = ['left', 'mid', 'right'].flatMap((name) => [tap(name, { at: [0, 150] }), wait(2.5)]);
/**
 * The long wait covers the three opening lines, during which ask() ignores taps.
 */
const asked: Move[] = [
  tap('btnStep'),
  wait(10),
  ...round,
  tap('btnStep'),
  wait(0.5),
  ...round,
  tap('btnStep'),
  wait(0.5),
  ...round,
];

/**
 * The middle button, at x 0, wins.
 */
export default {
  win: [...asked, tap('btnLayer', { at: [0, -376] })],
  lose: [
    [...asked, tap('btnLayer', { at: [240, -376] })],
    [...asked, tap('btnLayer', { at: [-240, -376] })],
  ],
} satisfies Solution;

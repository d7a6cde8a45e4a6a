import { loop, MIRRORED, moveBy, moveTo, pause, type ReplyDuelOptions, strike } from '../../../common/word/index.ts';

/** A clap lands on whomever the mosquito has just chosen. */
export default {
  opening: [pause(1)],
  // It buzzes from one ear to the other.
  before: Object.fromEntries(
    Array.from({ length: 8 }, (_, i) => [
      i + 2,
      [moveBy('wenzi', { x: i % 2 ? -190 : i ? 190 : 95, y: i % 2 ? 50 : -50, angle: i % 2 ? 24 : -24 }, 0.5)],
    ]),
  ),
  score: MIRRORED,
  right: [strike('boy', 'hand', 'slap')],
  wrong: [strike('girl', 'hand', 'slap')],
  won: [moveTo('wenzi', { y: 330, x: 60 }, 0.6), loop('boy', 'cheer')],
  lost: [loop('girl', 'sulk')],
} satisfies ReplyDuelOptions;

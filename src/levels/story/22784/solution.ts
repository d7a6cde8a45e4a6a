/*
 * Plays the level once to a win and once to a loss. Whom to accuse is read from the running level,
 * so those moves are wrapped in depends and worked out when their turn comes.
 */
import { depends, drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';
import { DancersLevel } from './DancersLevel.ts';

/** Whoever has to be found now; nobody in the last round. */
const accuse = depends((level) => {
  // Read anew at each use, as the win list plays accuse four times.
  const suspect = level.get(DancersLevel)?.suspect;
  return suspect ? [...inTurn(tap(suspect.key), tap('voteBtn')), wait(1)] : [];
});

/**
 * The loss accuses the second of the suspects after both songs.
 */
export default {
  win: [
    wait(4),
    tap('voteBtn'),
    ...inTurn('d1', 'voteBtn'),
    tap('swanSong'),
    wait(1.5),
    tap('duckSong'),
    wait(1.5),
    accuse,
    ...inTurn(tap('swanSong'), tap('duckSong')),
    wait(1),
    accuse,
    ...inTurn(tap('switch'), tap('swanSong'), tap('duckSong')),
    wait(1),
    accuse,
    ...inTurn(drag('bottle', 'd2'), drag('bottle', 'd5')),
    accuse,
    // Nobody is to blame, whoever is accused.
    ...inTurn('d3', 'voteBtn'),
    wait(1),
    ...inTurn(drag('moveLabel', 'voteBtn'), tap('voteBtn')),
  ],
  lose: [
    [
      wait(4),
      tap('swanSong'),
      tap('duckSong'),
      depends((level) => [tap(level.get(DancersLevel)?.suspects[1]?.key ?? ''), tap('voteBtn')]),
    ],
  ],
} satisfies Solution;

/*
 * Plays a level of three rooms: each room is a function that takes the name of its answer button,
 * so one path serves both winning and losing. The rooms are joined in order, and a losing run goes
 * right up to its last answer.
 */
import { drag, inTurn, type Move, type Solution, tap } from '../../../common/level/moves.ts';

/** What the teacher must not see is put away, then she is answered. */
const living = (answer: string): Move[] =>
  inTurn('touch_1', drag('pencil', 'touch_1'), 'touch_3', 'touch_2', 'touch_4', drag('textbook', 'touch_4'), answer);
const kitchen = (answer: string): Move[] =>
  inTurn('touch_5', drag('egg', 'touch_5'), 'touch_6', drag('sauce', 'touch_6'), 'touch_7', 'touch_8', answer);
/**
 * Here btn0 is the answer that wins, the other way round from the two rooms before.
 */
const bedroom = (answer: string): Move[] =>
  inTurn(
    tap('touch_9'),
    drag('kettle', 'drinks'),
    'touch_9',
    'touch_10',
    'touch_11',
    'touch_12',
    drag('touch_12', 'touch_9'),
    answer,
  );

export default {
  win: [...living('btn1'), ...kitchen('btn1'), ...bedroom('btn0')],
  lose: [
    living('btn0'),
    [...living('btn1'), ...kitchen('btn0')],
    [...living('btn1'), ...kitchen('btn1'), ...bedroom('btn1')],
  ],
} satisfies Solution;

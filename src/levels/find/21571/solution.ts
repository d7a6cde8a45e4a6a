import { inTurn, type Move, type Solution } from '../../../common/level/moves.ts';

/** Four things are put out of the teacher's sight, then she is answered. */
const room = (first: number, answer: string): Move[] =>
  inTurn(...[0, 1, 2, 3].map((i) => `touch_${first + i}`), answer);
const [living, kitchen] = [room(1, 'btn1'), room(5, 'btn1')];

export default {
  win: [...living, ...kitchen, ...room(9, 'btn0')],
  lose: [room(1, 'btn0'), [...living, ...room(5, 'btn0')], [...living, ...kitchen, ...room(9, 'btn1')]],
} satisfies Solution;

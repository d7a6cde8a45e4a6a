/*
 * Turns the question list into a winning and a losing run: for each question it waits for the
 * answers, taps a right or a wrong one, and pauses.
 */
import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { offered } from '../../../common/word/duelSolution.ts';
import { LIST } from './texts.ts';

/** Answers with the right one, or with one that is not. */
const answers = (right: boolean): Move[] =>
  LIST.flatMap(({ answerList }) => {
    const index = answerList.findIndex((answer) => (answer.type !== 0) === right);
    // Worked out when the move is played, from the level as it then stands; without a button it
    // yields no moves.
    const reply = depends((level) => {
      const button = level.find('node_groups')?.children[index];
      return button ? [tap('node_groups', { at: [button.x, button.y] })] : [];
    });
    return [offered('node_groups'), reply, wait(0.6)];
  });

export default { win: answers(true), lose: [answers(false)] } satisfies Solution;

import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { LIST } from './texts.ts';

/** Answers with the right one, or with one that is not. */
const answers = (right: boolean): Move[] =>
  LIST.flatMap(({ answerList }, i) => {
    const index = answerList.findIndex((answer) => (answer.type !== 0) === right);
    const reply = depends((level) => {
      const button = level.find('node_groups')?.children[index];
      return button ? [tap('node_groups', { at: [button.x, button.y] })] : [];
    });
    return [wait(4), reply, wait(i < LIST.length - 1 ? 6.5 : 5.4)];
  });

export default { win: answers(true), lose: [answers(false)] } satisfies Solution;

import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { offered } from '../../../common/word/duelSolution.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { BOWS, RIGHT } from './texts.ts';

/** Gives a right answer wherever it was dealt, but never one that is `missed`; the humble one, where none is right. */
const answer = (missed: readonly string[]): Move =>
  depends((level) => {
    const groups = level.find('node_groups');
    const textOf = (button = groups) => button?.getBelow(Label)?.text ?? '';
    const buttons = groups?.children.filter((one) => textOf(one) && !missed.includes(textOf(one))) ?? [];
    const button = buttons.find((one) => [...RIGHT, ...BOWS].includes(textOf(one))) ?? buttons[0];
    return groups?.activeInTree && button ? [tap('node_groups', { at: [button.x, button.y] })] : [];
  });

/** Twelve questions, and the choice of sides where there is one. */
export const quiz = (...missed: readonly string[]): Move[] =>
  Array.from({ length: 13 }, () => [offered('node_groups'), answer(missed), wait(1.6), wait(1.8)]).flat();

export default { win: quiz(), lose: [quiz(...RIGHT.slice(0, 4))] } satisfies Solution;

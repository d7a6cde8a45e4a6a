import { depends, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Buttons keep their order and change places: the first is always right. */
const reply = (index: number): Move =>
  depends((level: Node) => {
    const button = level.find('chooseLayer')?.children[index];
    return button ? [tap('chooseLayer', { at: [button.x, button.y] })] : [];
  });
const rounds = (index: number): Move[] => Array.from({ length: 10 }, () => [wait(5), reply(index), wait(6)]).flat();

export default { win: rounds(0), lose: [rounds(1)] } satisfies Solution;

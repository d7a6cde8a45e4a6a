/*
 * Plays the level through once to a win and twice to a loss. Each step is a seek followed by a
 * short rest, and longer waits stand where the level needs time before the next thing can be
 * touched.
 */
import { drag, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

/**
 * What is sought is the target, not the thing dragged.
 */
const carry = (name: string, to: string) => [...inTurn(seek(to, [drag(name, to)])), wait(0.3)];
const tapped = (name: string) => [...inTurn(seek(name)), wait(0.3)];

/**
 * cold is inactive at first, so 102 has to reach ice before cold can go to the girl.
 */
export default {
  win: [
    wait(3),
    ...carry('104_touchShowNode', 'girl'),
    wait(2),
    ...tapped('5_touchShowNode'),
    ...carry('102_touchShowNode', 'bin'),
    wait(2),
    ...carry('102_touchShowNode', 'ice'),
    wait(0.8),
    ...carry('cold', 'girl'),
    ...carry('106_touchShowNode', 'bin'),
    wait(2),
    ...carry('stand', 'bin'),
    wait(2),
    ...carry('104_touchShowNode', '105_touchShowNode'),
    ...carry('gift', 'girl'),
    ...carry('103_touchShowNode', 'node_wc'),
    ...tapped('1_touchShowNode'),
    tap('btn_buy'),
    wait(4),
    ...carry('101_touchShowNode', 'bin'),
    wait(2),
    ...carry('stand', 'bin'),
    ...carry('101_touchShowNode', 'man'),
    ...tapped('7_touchShowNode'),
    ...carry('107_touchShowNode', 'man'),
  ],
  lose: [
    [wait(3), ...carry('102_touchShowNode', 'girl')],
    [wait(3), ...carry('103_touchShowNode', 'girl')],
  ],
} satisfies Solution;

import { type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const open = (id: number, name: string): Move[] => [
  tap(`${id}_touchShowNode`),
  wait(0.4),
  tap(`${name}Page`),
  wait(1.2),
];

export default {
  win: [
    ...['lid', 'paper'].flatMap((cover) => [tap(cover), wait(0.3)]),
    ...[7, 8, 10, 11, 6, 9].map((id) => tap(`${id}_touchShowNode`)),
    ...open(3, 'recipe'),
    ...open(4, 'offer'),
    ...open(5, 'delivery'),
    swipe('smoveNode', 120, 0, 0.3),
    wait(1),
    tap('1_touchShowNode'),
  ],
} satisfies Solution;

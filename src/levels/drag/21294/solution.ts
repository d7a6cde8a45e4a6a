/*
 * Scripts a win and a loss as move lists, with board turning ids into pulls towards one door.
 */
import { type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { pullPiece } from '../../../common/drag/stripSolution.ts';

const board = (door: string, ...ids: number[]): Move[] => ids.map((id) => pullPiece(`B${id}`, 'doors', door));

/**
 * B37 is pulled to door1 as a seventh, then again to door2 among its six.
 */
export default {
  win: [
    tap('door1'),
    ...board('door1', 28, 29, 30, 31, 32, 33),
    pullPiece('B37', 'doors', 'door1'),
    wait(0.5),
    tap('door2'),
    ...board('door2', 34, 35, 36, 37, 38, 39),
  ],
  lose: [[...board('door1', 28), wait(63)]],
} satisfies Solution;

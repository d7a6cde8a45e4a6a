import { depends, drag, type Move, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const rest = wait(0.6);
/** A finger that goes around the tail, clockwise. */
const turn = (name: string): Move =>
  depends((level) => {
    const thing = level.find(name);
    const game = level.find('game');
    if (!thing || !game) return [];
    const { x, y } = game.toLocal(thing.toWorld());
    const around = [0, -10, -20, -30, -40].map((angle): readonly [number, number] => {
      const way = (angle * Math.PI) / 180;
      return [x + 34 * Math.cos(way), y + 34 * Math.sin(way)];
    });
    return [{ do: 'path', on: 'game', through: around, seconds: 0.5 }];
  });

export default {
  win: [
    wait(3),
    drag('riband', 'fox_face_box'),
    rest,
    ...[2, 1, 3].flatMap((n) => [drag(`fox_tail_unfinish${n}`, 'fox_tail_finish'), rest]),
    swipe('fox_face', 60, 0),
    rest,
    tap('fox_body_box', { times: 2 }),
    rest,
    tap('snake_forehead'),
    rest,
    turn('snake_tail'),
    rest,
    swipe('snake_cover', 0, 60),
    rest,
    drag('rabbit', 'lotus'),
    wait(3),
  ],
  lose: [[wait(3), drag('powderCase', 'fox_face')]],
} satisfies Solution;

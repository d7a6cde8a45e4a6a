import { drag, type Solution, swipe, tap, twist, wait } from '../../../common/level/moves.ts';

const rest = wait(0.6);

export default {
  win: [
    wait(3),
    drag('riband', 'snake_forehead'),
    wait(1.5),
    drag('riband', 'fox_face_box'),
    rest,
    ...[2, 1, 3].flatMap((n) => [drag(`fox_tail_unfinish${n}`, 'fox_tail_finish'), rest]),
    swipe('fox_face', 60, 0),
    rest,
    tap('fox_body_box', { times: 2 }),
    rest,
    tap('snake_forehead'),
    rest,
    twist('snake_tail', -40),
    rest,
    tap('cat'),
    wait(2.6),
    swipe('snake_cover', 0, 60),
    rest,
    drag('rabbit', 'lotus'),
    wait(3),
  ],
  lose: [[wait(3), drag('powderCase', 'fox_face')]],
} satisfies Solution;

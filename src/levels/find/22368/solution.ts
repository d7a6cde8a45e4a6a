import { type Solution, swipe, tap } from '../../../common/contract.ts';

const found = (id: number) => tap(`${id}_touchShowNode`);
const press = (id: number) => tap(`${id}_touchShowNodelong`, { hold: 0.8 });
const pan = (x: number) => swipe('imgParentNode', x, 0, 0.3);

export default {
  win: [
    found(2),
    found(3),
    found(4),
    found(7),
    swipe('xiziMove', 0, 60),
    found(1),
    swipe('eyeNode', 0, -80),
    found(5),
    press(13),
    found(9),
    press(15),
    found(10),
    pan(175),
    found(6),
    pan(-350),
    found(8),
  ],
} satisfies Solution;

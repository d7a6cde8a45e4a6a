import { drag, type Solution, swipe, tap, wait } from '../../../common/contract.ts';

const find = (...names: string[]) => names.flatMap((name) => [tap(name), wait(0.4)]);

export default {
  win: [
    ...find('窗', '窗外的货船', '树上的鞋子', '盆栽', '吊灯', '锅里', '锅里'),
    swipe('床垫下', -180, 0, 0.4),
    ...find('床垫下物品', '手机里的未到货', 'phoneShoes'),
    drag('剪刀', '抱枕破损'),
    wait(1.5),
    ...find('pillowShoes'),
    drag('锤子', 'brick'),
    wait(1.5),
    ...find('鞋子墙', '柜子', 'manshoe', '鞋1', '鞋2', '鞋3'),
  ],
} satisfies Solution;

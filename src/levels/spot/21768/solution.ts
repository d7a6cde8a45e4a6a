import { drag, type Solution, tap, wait } from '../../../common/contract.ts';

/** A find is on its way for a moment, and nothing else is touched meanwhile. */
const find = (...names: string[]) => names.flatMap((name) => [tap(name), wait(1.2)]);

export default {
  win: [
    tap('窗'),
    ...find('窗外的货船', '树上的鞋子', '盆栽', '吊灯', '锅里', '锅里'),
    drag('床垫下', '床垫下', { grip: [90, 0], at: [-70, 0], seconds: 0.4 }),
    ...find('床垫下物品', '手机里的未到货', '手机放大'),
    drag('剪刀', 'plain'),
    wait(1.2),
    drag('剪刀', '抱枕'),
    wait(2),
    ...find('抱枕'),
    drag('锤子', 'hammerPos'),
    wait(2),
    ...find('鞋子墙', '柜子', '柜子鞋子'),
    wait(2.5),
    ...find('鞋1', '鞋2', '鞋3'),
  ],
} satisfies Solution;

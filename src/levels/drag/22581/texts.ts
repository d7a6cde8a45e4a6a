/*
 * Builds the hints, the answer and his remarks from one table, so that they stay in step for each
 * outfit. The cell number of an entry picks the piece that carries the hint, the row and column
 * named in it, and the key of the remark. The order of the table is also the order of the hints
 * and the answer.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { NUMBERS, PLACES, ROWS } from './clothes.ts';

/** What each outfit is called after, its first cell, where one sees it by, and what he says to it. */
const DAYS: readonly (readonly [cell: number, day: string, says: string])[] = [
  [6, '租来的西装', '一整套，限六点前还'],
  [8, '雨衣', '一穿上它，天就放晴'],
  [19, '滑雪鞋', '这套还没见过雪，先别吓着它'],
  [23, '拖鞋', '海边那套，一走路就说实话'],
  [10, '浴衣', '这两件只见过浴缸'],
  [20, '球鞋', '穿上这身就得跑，我不急'],
  [14, '牛仔裤', '这套得配匹马，马没租到'],
  [3, '书包', '一背上就想写作业'],
  [9, '斗篷', '上回跳舞，让电梯门夹走一半'],
  [11, '领带', '四条都这么长，脖子不够用'],
  [12, '皮带', '吃一个，往外松一格'],
  [15, '雨伞', '收着像蘑菇，采回来就没下过雨'],
  [2, '眼镜', '戴上谁也认不出我，我也认不出谁'],
  [16, '袜子', '七只，没一对，各过各的'],
  [1, '帽子', '头顶的事，帽子知道就行'],
];
const cellOf = (cell: number) => {
  // Cells count from 1 and the table from 0. A cell without an entry would be described as row 0,
  // column 0.
  const { row = 0, column = 0 } = PLACES[cell - 1] ?? {};
  return `${ROWS[row]?.name}左起第${COUNT[column]}格`;
};
/**
 * Indexed by column: 0 reads 一 and 4 reads 五. A sixth column would print "undefined".
 */
const COUNT = '一二三四五';

/**
 * Entries written after the spread would replace a remark with the same key; none of them is a
 * bare cell number, so the remarks from the table survive.
 */
export default {
  title: '五十一件没得穿',
  task: '六点要见人，贾豪没得穿！照片拍在哪儿，就在哪儿穿',
  tips: DAYS.map(([cell, name]) => ({ id: String(NUMBERS[cell - 1]?.[0]), tips: `${name}放回${cellOf(cell)}` })),
  answer: `每格的照片是穿它的地方，放对一件，整套跟来：${DAYS.map(([, name]) => name).join('、')}；西装带衬衫，拖鞋带短裤，球鞋带汗衫`,
  lines: {
    ...Object.fromEntries(DAYS.map(([cell, , says]) => [cell, ['贾豪', says] as const])),
    no1: ['贾豪', '格子上画着呢，衣服看不懂，你懂'],
    no2: ['贾豪', '别硬塞，它们处不来'],
    no3: ['贾豪', '看图，谁在那种地方穿这个'],
    '57@8': ['贾豪', '下雨是下雨，可这格要能穿的'],
    '44@15': ['贾豪', '雨衣又撑不开，哪像蘑菇'],
    '35@18': ['贾豪', '泡澡不用看路，眼镜归眼睛'],
    '34@17': ['贾豪', '抽屉里的太阳，只晒腿'],
    '34@23': ['贾豪', '海边那格在鞋架上，脚去'],
    '66@23': ['贾豪', '海边那格在鞋架上，脚去'],
    '66@10': ['贾豪', '泡温泉是挂着的那件，这条只见过浴缸'],
    '39@19': ['贾豪', '雪山那格在鞋架上，围巾不走路'],
    '40@19': ['贾豪', '雪山那格在鞋架上，围巾不走路'],
    '67@5': ['贾豪', '雪人没有脚，穿不了'],
    jiaHao: ['贾豪', '浴袍不算衣服，这是皮肤'],
    note: ['贾豪', '六点见。穿好点，是多好？'],
    won: ['贾豪', '饺子到了？总算没穿错'],
  },
} satisfies LevelTexts;

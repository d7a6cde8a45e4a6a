/*
 * Plays the case from the first card to the verdict, once to the win and twice to a loss. Small
 * helpers expand into one flat list of moves with waits between them. Each run begins with
 * toVerdict, so the runs differ only in the four picks.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const place = (who: string, onto: string): Move[] => [wait(0.6), drag(`${who}Card`, `${onto}/shadow`), wait(0.5)];
const find = (...names: string[]): Move[] => names.flatMap((name) => [tap(name), wait(3.4)]);
const open = (name: string, big: string): Move[] => [tap(name), wait(0.4), ...find(big)];
/**
 * An id's position is its slot: 18, 15, 22, 31 go to answer_0 up to answer_3, in the order of the
 * verdict's answers.
 */
const answer = (...ids: string[]): Move[] => ids.flatMap((id, i) => [drag(`pick_${id}`, `answer_${i}`), wait(0.4)]);
const toVerdict: Move[] = [
  ...place('lady', '女士'),
  ...find('钱包'),
  drag('服务员衣服', 'poser'),
  wait(3.4),
  drag('hanging', '脖子勒痕'),
  wait(3.4),
  drag('hanging', '运动鞋印'),
  wait(3.4),
  ...open('手机对话', '手机放大'),
  wait(5),
  ...place('waiter', '服务员'),
  ...find('没穿工衣', '口袋有钱', '毛巾污渍'),
  drag('毛巾污渍', 'hisFace'),
  wait(3.4),
  ...find('手腕抓痕'),
  drag('sheep', '手腕抓痕'),
  wait(3.4),
  drag('sheep', '运动鞋'),
  wait(3.4),
  wait(5),
  ...place('jiaHao', '男友'),
  ...find('脸上掌印'),
  drag('皮带污渍', '脸上掌印'),
  wait(3.4),
  ...find('药瓶子', '皮带污渍'),
  ...open('诊断书', '诊断书放大'),
  wait(0.6),
  ...open('烂合照', '烂合照放大'),
  wait(6),
];

export default {
  win: [...toVerdict, ...answer('18', '15', '22', '31'), tap('sumbit')],
  lose: [
    [...toVerdict, ...answer('18', '15', '22', '32'), tap('sumbit')],
    [...toVerdict, ...answer('18', '16', '21', '31'), tap('sumbit')],
  ],
} satisfies Solution;

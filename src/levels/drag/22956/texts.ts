/*
 * Derives the tips, the answer and the names from one ordered list of people, so that their
 * wording cannot drift apart. The position in that list, counted from 1, is the id which the
 * spoken lines use too. Inserting or moving somebody therefore shifts the ids of all who follow.
 */
import type { LevelTexts } from '../../../common/contract.ts';
import { inRows, rowByRow } from '../../../common/drag/inRows.ts';

/** As they lie, from the left: nine, eight around the largest hollow, and seven at the water. */
const PEOPLE = [
  ...['戴草帽的', '抱吉他的', '郝尚良', '一家三口', '大字形的', '倒立的', '看书的', '埋到脖子的'],
  ...['抱西瓜的', '打电话的', '套泳圈的', '练瑜伽的', '织毛衣的', '捉迷藏的', '跑步的', '抱伞的'],
  ...['单脚站的', '带狗的', '拍照的', '扛冲浪板的', '睡歪的', '潜水的', '举手的', '吃冰棍的'],
];

/**
 * The sum has to stay 24, the length of PEOPLE. The source lines above hold eight each, but the
 * first row takes nine and so ends with 抱西瓜的.
 */
const ROWS = [9, 8, 7];

export default {
  title: '沙滩上全是人印',
  task: '大家买完冰棍找不着坑了，领24位躺回沙印里',
  tips: inRows(PEOPLE, ROWS, '躺回'),
  answer: rowByRow(PEOPLE, ROWS),
  names: Object.fromEntries(PEOPLE.map((name, i) => [i + 1, name])),
  lines: {
    1: ['戴草帽的:man', '草帽先躺下了，我随它'],
    2: ['抱吉他的:youngMan', '弦里进了沙子，今天当沙锤弹'],
    3: ['郝尚良', '大家随便躺，我先定了这个'],
    4: ['一家三口:man', '三个人一个坑，省防晒霜'],
    5: ['大字形的:youngMan', '伸个懒腰，三家让路'],
    6: ['倒立的:man', '这坑得头朝下，才合脚'],
    7: ['看书的:woman', '上回看到……沙子那一页'],
    8: ['埋到脖子的:grandpa', '谁帮我挠一下鼻子'],
    9: ['抱西瓜的:woman', '瓜的坑，比我的还圆'],
    10: ['打电话的:man', '喂？我在开会……海在发言'],
    11: ['套泳圈的:girl', '在沙子上套着，踏实'],
    12: ['练瑜伽的:woman', '吸气……谁在烤鱿鱼'],
    13: ['织毛衣的:grandma', '织到三伏天，终于用不上了'],
    14: ['捉迷藏的:boy', '你一看我，就不算藏了'],
    15: ['跑步的:woman', '跑到这儿腿软，天意'],
    16: ['抱伞的:woman', '伞躺阴凉里，我晒着'],
    17: ['单脚站的:youngMan', '沙子烫，换只脚再说'],
    18: ['带狗的:grandpa', '坑是狗刨的，我沾光'],
    19: ['拍照的:grandma', '都别动，海动就行'],
    20: ['扛冲浪板的:youngMan', '冲浪它会，我会扛'],
    21: ['睡歪的:girl', '我没歪，是海斜了'],
    22: ['潜水的:woman', '装备齐了，就差下水'],
    23: ['举手的:girl', '举一下午了，没人叫我'],
    24: ['吃冰棍的:boy', '它比我先躺平了'],
    largest: ['郝尚良', '牌子是我插的，坑……有点大'],
    rock: ['郝尚良', '这石头是热的，还冲我眨眼'],
    crab: ['螃蟹:man', '我横着躺，谁的坑都不合适'],
    castle: ['小男孩:boy', '城堡卖完了，只剩车位'],
    won: ['郝尚良', '最大的坑是她的，我们才是后来的'],
  },
} satisfies LevelTexts;

/*
 * Holds the wording of the level. Each entry in lines pairs a speaker with what is said, and egg,
 * sausage and date are also node names in the scene.
 */
import type { LevelTexts } from '../../../common/contract.ts';

export default {
  title: '奶奶说就一碗',
  task: '鲍奶奶说就一碗，挖穿这座饭山，让6个丸子滚进碗',
  tips: [
    { id: '1', tips: '手指从丸子底下往下划，一直挖到碗上面' },
    { id: '2', tips: '荷包蛋挖不动，挖到蛋上，再从它右边往下' },
    { id: '3', tips: '贴着香肠往左下挖，绕开红枣，对准左边的碗' },
  ],
  answer: '手指一划就是隧道：先从山顶直着挖到碗上；再顺着荷包蛋往右下挖；最后沿香肠往左下挖。卡住了点勺子，饭会填回来',
  lines: {
    round1: ['程诺', '第一个下山了，氧气够，米饭也够'],
    round2: ['许可', '鸡蛋埋这么深，奶奶怕它跑'],
    egg: ['荷包蛋:woman', '我替你挡着，吃完再走'],
    sausage: ['香肠:man', '踩着我滑，不收门票'],
    date: ['红枣:girl', '挖不动的，我有核'],
    won: ['鲍奶奶', '那是碗盖'],
  },
} satisfies LevelTexts;

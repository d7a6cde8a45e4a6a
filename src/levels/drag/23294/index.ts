import type { HeartOptions } from '../../../common/drag/index.ts';

/** Who came before whom: notes on a wall, and three mistakes until all begin again. */
export default {
  touchMoveOffset: 0,
  AllTime: 0,
  deductTime: 0,
  loveTotalNum: 3,
  notes: [
    ['拿热水瓶的天没亮就来了，坐1号', 1],
    ['织毛衣的座是热水瓶占的，挨着它', 2],
    ['抱娃的让了拄拐的：拐杖3号，娃4号', 3, 4],
    ['看报的挨着娃，一睡着就没动过', 5],
    ['穿拖鞋的去停了车，回来坐看报的旁边', 6],
    ['两顶帽子坐7号，有一顶是替8号光头排的', 7, 8],
    ['吃包子的坐9号，9号离食堂最近', 9],
    ['提鸟笼的闻着包子味，坐过去了', 10],
    ['打电话的11号，戴耳机的躲到13号', 11, 13],
    ['抱西瓜的夹在电话和耳机中间', 12],
    ['捂着脸的坐最后，医生他都认识', 14],
    ['热水瓶的正下方，就是光头', 1, 8],
  ],
} satisfies HeartOptions;

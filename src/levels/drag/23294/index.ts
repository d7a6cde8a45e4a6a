import { aside, cutTo, effect, type HeartOptions, moveTo, shake } from '../../../common/drag/index.ts';

/** Who came before whom: notes on a wall, each about a neighbour, and three mistakes until all begin again.
 * What they all want to ask, with their knees together, hangs on the wall under a coat. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  loveTotalNum: 3,
  notes: [
    ['拿热水瓶的天没亮就来了，头一个进', 1],
    ['织毛衣的挨着热水瓶，图它暖和', 2],
    ['拄拐的左边在织毛衣，右边抱着娃', 3, 4],
    ['看报的挨着娃，睡得比娃还香', 5],
    ['穿拖鞋的停完车回来，挨着看报的', 6],
    ['戴两顶帽子的，坐第一排末尾', 7],
    ['光头紧跟着两顶帽子，有一顶是他的', 8],
    ['吃包子的挨着光头，分了他半口', 9],
    ['提鸟笼的左边吃包子，右边打电话', 10, 11],
    ['抱西瓜的夹在电话和耳机中间', 12, 13],
    ['捂着脸的最后进，医生他都认识', 14],
    ['热水瓶的正下方，就是光头', 1, 8],
  ],
  rules: [
    {
      on: 'coat',
      done: 'seen',
      needs: Array.from({ length: 14 }, (_, i) => String(i + 1)),
      runs: [effect('cloth'), moveTo('coat', { y: -40, angle: 50, opacity: 0 }, 0.3, 'quadIn')],
    },
  ],
  closing: [cutTo('end'), aside(shake('knot'))],
} satisfies HeartOptions;

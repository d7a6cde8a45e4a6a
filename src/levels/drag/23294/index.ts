import { aside, cutTo, effect, type HeartOptions, moveTo, shake } from '../../../common/drag/index.ts';

/** Who came before whom: notes on a wall, most of which need a second one, and three mistakes until all begin again.
 * What they all want to ask, with their knees together, hangs on the wall under a coat. */
export default {
  touchMoveOffset: 0,
  deductTime: 0,
  // Three could not stand any longer, knees together.
  sits: { 1: [9], 5: [12], 7: [8] },
  loveTotalNum: 3,
  notes: [
    ['拿热水瓶的天没亮就来了，头一个进', 1],
    ['光头的帽子比他早进一位，戴在别人头上', 7, 8],
    ['热水瓶的正下方，就是光头', 1, 8],
    ['娃的左边拄拐，右边看报，都嫌他吵', 3, 4, 5],
    ['抱娃的坐在第一排正中间', 4],
    ['织毛衣的够得着热水瓶，够不着报纸', 2],
    ['穿拖鞋的夹在报纸和帽子中间', 6],
    ['看报的一低头，正下方是西瓜', 5, 12],
    ['鸟左边吃包子，右边打电话，它都插嘴', 9, 10, 11],
    ['吃包子的挨着光头，分了他半口', 9],
    ['戴耳机的跟打电话的，隔着个西瓜', 13],
    ['捂着脸的最后进，医生他都认识', 14],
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

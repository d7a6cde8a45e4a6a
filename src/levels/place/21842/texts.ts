/*
 * Holds the words for the six calls, in the order of the scene's pages. Each part pairs an id from
 * the scene's `wears` with its label, and the innocent things find their lines by name: `calendar`
 * on pages 0, 2 and 4, `teapot` on 1, 3 and 5.
 */
import { pageTexts } from '../../../common/place/pageTexts.ts';

/**
 * The 21 in the task is the sum of the parts, 3 + 4 + 4 + 4 + 3 + 3, so it has to change with
 * them.
 */
export default pageTexts({
  title: '春天到哪儿了',
  task: '妈问春天到没到，给六个地方的儿女穿对21样',
  pages: [
    {
      whose: '雪原的大哥',
      parts: [
        [11, '棉帽'],
        [12, '雪铲'],
        [13, '冻梨'],
      ],
      greets: ['大哥:man', '妈，你声音冻住了，大点声'],
      lines: [['大哥:man', '妈，雪化了一指头，算到了']],
    },
    {
      whose: '沙地的二姐',
      parts: [
        [20, '皮袄'],
        [18, '纱巾'],
        [19, '风镜'],
        [21, '骆驼铃'],
      ],
      lines: [['二姐:woman', '刚刮过去，您关窗接一下']],
    },
    {
      whose: '雨巷的三哥',
      parts: [
        [26, '油纸伞'],
        [27, '雨靴'],
        [28, '春笋'],
        [29, '春饼'],
      ],
      lines: [['三哥:youngMan', '到了，就是还没晾干']],
    },
    {
      whose: '高原的四姐',
      parts: [
        [35, '宽檐帽'],
        [34, '墨镜'],
        [36, '唇膏'],
        [37, '厚披肩'],
      ],
      lines: [['四姐:woman', '花还没开，脸先开了']],
    },
    {
      whose: '海岛的老五',
      parts: [
        [41, '花衬衫'],
        [42, '草帽'],
        [43, '椰子'],
      ],
      act: '再把拖鞋向下滑掉',
      lines: [['老五:youngMan', '冬天没来过，春天不知道接谁的班']],
    },
    {
      whose: '村口的小妹',
      parts: [
        [47, '行李箱'],
        [48, '车票'],
        [49, '迎春花'],
      ],
      lines: [['小妹:girl', '妈，开门，春天到了']],
    },
  ],
  lines: {
    ...Object.fromEntries([0, 2, 4].map((i) => [`calendar${i}`, ['日历:man', '立春了，信不信由你']])),
    ...Object.fromEntries([1, 3, 5].map((i) => [`teapot${i}`, ['茶壶:woman', '我没哭，我是开了']])),
  },
  won: ['老妈妈:grandma', '春天又瘦了，快进来吃饭'],
  lost: ['老妈妈:grandma', '不急，春天走得慢'],
});

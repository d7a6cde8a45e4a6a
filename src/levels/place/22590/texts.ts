import { pageTexts } from '../../../common/place/pageTexts.ts';

export default pageTexts({
  title: '只吃蛋黄的人',
  task: '饭馆只剩六张桌，把口味正好互补的人拼到一桌',
  each: '请过来',
  pages: [
    {
      whose: '鸡蛋桌',
      parts: [
        [3, '吃蛋黄的'],
        [4, '吃蛋白的'],
      ],
      lines: [
        ['吃蛋黄的:man', '三十年了，蛋白总算有去处'],
        ['吃蛋白的:woman', '我还以为蛋黄是装饰'],
      ],
    },
    {
      whose: '饺子桌',
      parts: [
        [1, '吃皮的'],
        [2, '吃馅的'],
      ],
      lines: [
        ['吃皮的:grandpa', '你轻点咬，别伤着皮'],
        ['吃馅的:boy', '里头归我，外头归你'],
      ],
    },
    {
      whose: '汤面桌',
      parts: [
        [6, '吃面的'],
        [7, '要卤蛋的'],
        [5, '喝汤的'],
      ],
      lines: [
        ['喝汤的:woman', '汤归我'],
        ['要卤蛋的:youngMan', '我就坐这儿，等那个蛋'],
      ],
    },
    {
      whose: '没点菜的桌',
      parts: [
        [8, '随便甲'],
        [9, '随便乙'],
      ],
      act: { paper1: '把菜单拖给他们' },
      lines: [
        ['随便甲:girl', '随便'],
        ['随便乙:youngMan', '我也随便，那就随便'],
      ],
    },
    {
      whose: '一锅饭桌',
      parts: [
        [11, '喝米汤的'],
        [10, '吃锅巴的'],
      ],
      lines: [
        ['吃锅巴的:man', '硬的给我，我牙闲着'],
        ['喝米汤的:grandma', '稀的给我，我牙退休了'],
      ],
    },
    {
      whose: '剩一个的桌',
      parts: [
        [12, '你吃吧'],
        [13, '还是你吃'],
      ],
      act: { girlHandNode: '左手向右滑', boyHandNode: '右手向左滑' },
      lines: [
        ['你吃吧:woman', '凉了，你吃'],
        ['还是你吃:man', '……一人一半'],
      ],
    },
  ],
  lines: { noon: ['老板娘:woman', '第二天中午，怎么又回来拼桌了'] },
  won: ['吃蛋黄的:man', '没人吃蛋白，我吃不下蛋黄'],
  lost: ['老板娘:woman', '先坐下，菜自己会找人'],
});

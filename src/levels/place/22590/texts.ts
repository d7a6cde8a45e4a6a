import { pageTexts } from '../../../common/place/pageTexts.ts';

export default pageTexts({
  title: '只吃蛋黄的人',
  task: '饭馆只剩六张桌，别人剩的正好归他，请谁坐哪桌',
  each: '请过来',
  pages: [
    {
      whose: '鸡蛋桌',
      parts: [
        [3, '爱中间的'],
        [4, '爱外圈的'],
      ],
      lines: [
        ['吃蛋黄的:man', '三十年了，蛋白总算有去处'],
        ['吃蛋白的:woman', '我还以为蛋黄是装饰'],
        ['吃蛋黄的:man', '再来一个，这回你剥'],
      ],
    },
    {
      whose: '饺子桌',
      parts: [
        [1, '爱外皮的'],
        [2, '爱里头的'],
      ],
      lines: [
        ['吃皮的:grandpa', '你轻点咬，别伤着皮'],
        ['吃馅的:boy', '里头归我，外头归你'],
      ],
    },
    {
      whose: '汤面桌',
      parts: [
        [6, '爱长条的'],
        [7, '爱圆的'],
        [5, '爱喝的'],
      ],
      lines: [
        ['喝汤的:woman', '汤归我'],
        ['要卤蛋的:youngMan', '我就坐这儿，等那个蛋'],
        ['吃面的:man', '没人说话，面归我了'],
      ],
    },
    {
      whose: '没点菜的桌',
      parts: [
        [8, '都行的'],
        [9, '我也行的'],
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
        [11, '爱稀的'],
        [10, '爱咬响的'],
      ],
      lines: [
        ['吃锅巴的:man', '硬的给我，我牙闲着'],
        ['喝米汤的:grandma', '稀的给我，我牙退休了'],
      ],
    },
    {
      whose: '剩一个的桌',
      parts: [
        [12, '太客气的'],
        [13, '更客气的'],
      ],
      act: { girlHandNode: '左边那人的手向右滑', boyHandNode: '右边那人的手向左滑' },
      lines: [
        ['你吃吧:woman', '凉了，你吃'],
        ['还是你吃:man', '一人一半'],
      ],
    },
  ],
  lines: {
    dog: ['饭馆的狗:boy', '我跟谁都互补'],
    jar: ['醋坛子:grandma', '陪饺子三十年，没人问我爱吃啥'],
    cat: ['饭馆的猫:cat', '我只吃掉下来的'],
    // What lies over it has to be eaten first.
    soon2: ['老板娘:woman', '皮还包着呢，里头的他够不着'],
    soon10: ['老板娘:woman', '锅巴在锅底，先来个把稀的喝了'],
    soon5: ['老板娘:woman', '面和蛋还泡着，她先喝，面就坨了'],
    // Each has a second table that would do, but for one thing.
    'not7@page0': ['老板娘:woman', '蛋是圆的，可没卤过，他嫌淡'],
    'not2@page0': ['老板娘:woman', '蛋里头没肉，孩子要有肉的里头'],
    'not1@page0': ['老板娘:woman', '蛋壳也算外皮？您牙真好'],
    'not3@page1': ['老板娘:woman', '饺子中间是肉，他要黄的'],
    'not4@page1': ['老板娘:woman', '饺子外圈是面，她要白嫩弹牙的'],
    'not12@page1': ['老板娘:woman', '一大盘他俩不让，就剩一个才让'],
    'not13@page1': ['老板娘:woman', '一大盘他俩不让，就剩一个才让'],
    'not11@page2': ['老板娘:woman', '面汤是咸的，奶奶要煮出米油的'],
    'not3@page2': ['老板娘:woman', '卤蛋有人盯着呢，他抢不过'],
    'not5@page4': ['老板娘:woman', '米汤也是汤，可她要漂油花的'],
    'not6@page4': ['老板娘:woman', '米太短，他吸不起来'],
    'not1@page4': ['老板娘:woman', '锅巴当皮？大爷，您要软的'],
    'not10@page1': ['老板娘:woman', '饺子皮咬着不响，他吃着没劲'],
    'not8@page5': ['老板娘:woman', '最后一个给随便？能随便到打烊'],
    'not9@page5': ['老板娘:woman', '最后一个给随便？能随便到打烊'],
    'not12@page3': ['老板娘:woman', '他俩点菜得让到明天，先找个剩的'],
    'not13@page3': ['老板娘:woman', '他俩点菜得让到明天，先找个剩的'],
    'not8@page0': ['老板娘:woman', '都行？这桌挑得很，一个只要黄，一个只要白'],
    'not12@page0': ['老板娘:woman', '客气人吃蛋，能剥到晚上'],
    'not8@page2': ['老板娘:woman', '人家各有各的份，都行的得有人替他点'],
    not: ['老板娘:woman', '看他盘里剩啥，这桌没人收'],
  },
  won: ['吃蛋黄的:man', '那蛋白谁吃？'],
  lost: ['老板娘:woman', '先坐下，菜自己会找人'],
});

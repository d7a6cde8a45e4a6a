import { pageTexts } from '../../../common/place/pageTexts.ts';

export default pageTexts({
  title: '只吃蛋黄的人',
  task: '饭馆只剩六桌，请谁坐哪桌，看他平时爱干啥',
  each: '请过来',
  pages: [
    {
      whose: '鸡蛋桌',
      parts: [
        [3, '射箭的'],
        [4, '套圈的'],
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
        [1, '攒纸箱的'],
        [2, '拆快递的'],
      ],
      lines: [
        ['吃皮的:grandpa', '你轻点咬，别伤着皮'],
        ['吃馅的:boy', '里头归我，外头归你'],
      ],
    },
    {
      whose: '汤面桌',
      parts: [
        [6, '织毛衣的'],
        [7, '弹珠王'],
        [5, '游泳的'],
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
        [8, '抛硬币的'],
        [9, '掷骰子的'],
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
        [11, '摘假牙的'],
        [10, '砸核桃的'],
      ],
      lines: [
        ['吃锅巴的:man', '硬的给我，我牙闲着'],
        ['喝米汤的:grandma', '稀的给我，我牙退休了'],
      ],
    },
    {
      whose: '剩一个的桌',
      parts: [
        [12, '让座的'],
        [13, '扶门的'],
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
    'not7@page0': ['老板娘:woman', '蛋站着呢，他要汤里滚的'],
    'not2@page0': ['老板娘:woman', '蛋都切开了，他拆啥？要封着口的'],
    'not1@page0': ['老板娘:woman', '蛋壳当纸箱？一叠就碎，您要软的'],
    'not3@page1': ['老板娘:woman', '饺子哪有靶心，他得要圈里有圈的'],
    'not4@page1': ['老板娘:woman', '饺子没眼儿，圈套不上'],
    'not12@page1': ['老板娘:woman', '一大盘他俩不让，就剩一个才让'],
    'not13@page1': ['老板娘:woman', '一大盘他俩不让，就剩一个才让'],
    'not11@page2': ['老板娘:woman', '面得嚼，奶奶的牙还在杯里泡着'],
    'not3@page2': ['老板娘:woman', '卤蛋在汤里晃，他瞄不准'],
    'not5@page4': ['老板娘:woman', '米汤太稠，她划不动'],
    'not6@page4': ['老板娘:woman', '米粒太短，织不成袖子'],
    'not1@page4': ['老板娘:woman', '锅巴叠不起来，大爷要能包东西的'],
    'not10@page1': ['老板娘:woman', '饺子一砸不响，他听着没劲'],
    'not8@page5': ['老板娘:woman', '就剩一个，硬币还没落地就凉了'],
    'not9@page5': ['老板娘:woman', '就剩一个，掷啥骰子'],
    'not12@page3': ['老板娘:woman', '他俩点菜得让到明天，先找个剩的'],
    'not13@page3': ['老板娘:woman', '他俩点菜得让到明天，先找个剩的'],
    'not8@page0': ['老板娘:woman', '抛硬币？这蛋两面都有人认了'],
    'not12@page0': ['老板娘:woman', '客气人吃蛋，能剥到晚上'],
    'not8@page2': ['老板娘:woman', '别抛进汤里，找张还没点菜的'],
    not: ['老板娘:woman', '他平时爱干啥？这桌没他那一口'],
  },
  won: ['吃蛋黄的:man', '那蛋白谁吃？'],
  lost: ['老板娘:woman', '先坐下，菜自己会找人'],
});

/*
 * Holds the words of the level: the title, the task, and for every page its clues and the talk at
 * its end. Below the pages come the remarks of bystanders and the refusals, looked up by keys
 * built from a guest's id and a page. Ids and node names are those of index.ts and scene.ts, so
 * they have to change together.
 */
import { pageTexts } from '../../../common/place/pageTexts.ts';

/**
 * A speaker is written as name and voice, parted by a colon. `soon2`, `soon5` and `soon10` match
 * the three guests with an order in `needs`, and the keys under `act` match the nodes that the
 * rules in index.ts listen to. `not7@page0` is for guest 7 at the first table, since pages count
 * from 0 although the signs start at one; `not` names no pair and is the general answer. The
 * `parts` stand in an order that can be played: 6 and 7 before 5, 1 before 2, 11 before 10.
 */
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
    soon2: ['饺子:woman', '我外套还没脱呢，里头先别看'],
    soon10: ['那锅饭:man', '硬的我压箱底了，上头还稀里哗啦呢'],
    soon5: ['汤面:woman', '我这池子里还泡着面和蛋，没她的泳道'],
    // Each has a second table that would do, but for one thing. The dish itself objects.
    'not7@page0': ['煮鸡蛋:woman', '我是站着的，弹一下他得满街追'],
    'not2@page0': ['煮鸡蛋:woman', '我都敞开了，他还有什么可拆的'],
    'not1@page0': ['煮鸡蛋:woman', '我的壳叠一个碎一个，大爷得心疼死'],
    'not5@page0': ['煮鸡蛋:woman', '我一滴水没有，她穿着泳镜来看谁'],
    'not10@page0': ['煮鸡蛋:woman', '抡锤子来的？我自己会剥'],
    'not11@page0': ['煮鸡蛋:woman', '奶奶噎着算谁的'],
    'not3@page1': ['饺子:woman', '瞄我哪儿？我从头到脚一个色'],
    'not4@page1': ['饺子:woman', '套我？我连脖子都没有'],
    'not12@page1': ['饺子:woman', '这么一大盘，她让到哪只算完'],
    'not13@page1': ['饺子:woman', '他给每只饺子扶一回门，天就黑了'],
    'not10@page1': ['饺子:woman', '一锤下去没声，他得以为自己聋了'],
    'not6@page1': ['饺子:woman', '我这花边是捏的，她拆不出线头'],
    'not11@page2': ['汤面:woman', '奶奶的牙还在杯里游泳呢'],
    'not3@page2': ['汤面:woman', '我的蛋会漂，他一箭射穿碗底'],
    'not4@page2': ['汤面:woman', '他套走的是碗，汤归地板'],
    'not8@page2': ['汤面:woman', '往我这儿扔硬币？我又不是许愿池'],
    'not5@page4': ['那锅饭:man', '她一个猛子扎下来，磕锅巴上了'],
    'not6@page4': ['那锅饭:man', '我的米最长一厘米，够织个蚂蚁围脖'],
    'not1@page4': ['那锅饭:man', '拿我叠纸箱？一叠一嘴渣'],
    'not8@page5': ['最后一只:girl', '为我抛硬币？还没落地我就凉了'],
    'not9@page5': ['最后一只:girl', '就我一个，掷出六来分谁'],
    'not12@page3': ['菜单:man', '客气人点菜，我得等到长毛'],
    'not13@page3': ['菜单:man', '他俩连我都要让来让去，翻不开'],
    'not8@page0': ['煮鸡蛋:woman', '抛我？我落地可没有正反面'],
    'not12@page0': ['煮鸡蛋:woman', '她跟我客气，客气到我孵出来'],
    not: ['饭馆里:woman', '他平时爱干啥？我这儿没他玩的'],
  },
  won: ['吃蛋黄的:man', '那蛋白谁吃？'],
  lost: ['老板娘:woman', '先坐下，菜自己会找人'],
});

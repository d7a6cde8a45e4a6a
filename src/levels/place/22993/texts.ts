/*
 * Supplies the words of the level: title, task, names of the things, greetings, verdicts, and the
 * examiner's replies to things put in the wrong place. All of it goes through pageTexts in one
 * call, grouped by page in the order of scene.ts. Numbers are the join: a part's number has to be
 * one that scene.ts wears or places on that same page. A spoken line pairs a speaker with the
 * words, and the name before a colon, as in 考官, is the one pictures.ts gives the figure.
 */
import { pageTexts } from '../../../common/place/pageTexts.ts';

/**
 * Pages count from 0 in the keys under lines: not85@page5 is thing 85 on the sixth page, that of
 * 楼上鬼, while its home is page 1. not83 is bound to no page, and plain not names neither thing nor
 * page. The parts add up to 3+3+2+2+2+2+3+3, the 20 that the task announces, so adding a thing
 * means changing that text too; the spare is not counted. pumpkin and teeth are named after the
 * innocent things in scene.ts.
 */
export default pageTexts({
  title: '真正吓人的东西',
  task: '白床单吓不着人了，20样真吓人的，放错地方就可爱',
  pages: [
    {
      whose: '厕所鬼',
      parts: [
        [81, '空纸卷'],
        [82, '坏门锁'],
        [84, '凉水龙头'],
      ],
      greets: ['厕所鬼:ghost', '我一出来，人家说好可爱'],
      lines: [['考官:grandpa', '纸……纸呢？过！']],
    },
    {
      whose: '床下鬼',
      parts: [
        [85, '积木'],
        [86, '蚊子'],
        [87, '周一闹钟'],
      ],
      greets: ['床下鬼:man', '我伸手抓脚，他让我挠背'],
      lines: [['考官:grandpa', '光脚踩积木？别说了，过！']],
    },
    {
      whose: '教室鬼',
      parts: [
        [88, '点名册'],
        [89, '突击小测'],
      ],
      greets: ['教室鬼:boy', '我坐最后一排，没人回头'],
      lines: [['考官:grandpa', '小测？我都这样了还要考？']],
    },
    {
      whose: '白帕',
      parts: [
        [90, '一格电'],
        [91, '在吗'],
      ],
      greets: ['白帕', '我先把自己吓着了'],
      lines: [['考官:grandpa', '“在吗”……后面呢？后面呢！']],
    },
    {
      whose: '镜中鬼',
      parts: [
        [92, '自拍镜头'],
        [93, '牙上菜叶'],
      ],
      greets: ['镜中鬼:woman', '他们照镜子，只看自己'],
      lines: [['考官:grandpa', '这个角度，我生前就怕']],
    },
    {
      whose: '楼上鬼',
      parts: [
        [94, '弹珠'],
        [95, '电钻'],
      ],
      greets: ['楼上鬼:youngMan', '我脚步轻，楼下睡得可香'],
      lines: [['考官:grandpa', '弹珠！又是弹珠！楼上没人啊']],
    },
    {
      whose: '下雨鬼',
      parts: [
        [96, '湿袜子'],
        [97, '漏水的鞋'],
        [98, '破伞'],
      ],
      greets: ['下雨鬼:girl', '我站在雨里，有人给我打伞'],
      lines: [['考官:grandpa', '湿袜子……我脚趾头都懂']],
    },
    {
      whose: '加班鬼',
      parts: [
        [99, '没存的稿'],
        [100, '五点开会'],
        [101, '死机电脑'],
      ],
      greets: ['加班鬼:man', '我半夜坐工位，没人觉得怪'],
      lines: [['考官:grandpa', '没保存？谁送我回家']],
    },
  ],
  spare: { 83: '白床单' },
  lines: {
    pumpkin: ['南瓜灯:man', '我一年就上一天班'],
    teeth: ['考官:grandpa', '牙保养得真好，过不了'],
    // A thing frightens only where it happens; everywhere else the examiner knows a way out.
    'not85@page5': ['考官:grandpa', '楼上有积木，说明穿着鞋玩。可爱'],
    'not94@page1': ['考官:grandpa', '弹珠在床底，捡了就是。怕的是在头顶'],
    'not95@page7': ['考官:grandpa', '公司一钻墙，全体早退。好可爱'],
    'not95@page1': ['考官:grandpa', '床底有人钻，能商量。隔层楼才没法商量'],
    'not87@page7': ['考官:grandpa', '都加到半夜了，还怕周一？他天天周一'],
    'not87@page2': ['考官:grandpa', '人都到教室了，闹钟晚了一步'],
    'not86@page0': ['考官:grandpa', '蹲着打蚊子，还能解闷。躺下才要命'],
    'not84@page6': ['考官:grandpa', '都淋透了，还怕凉水洗手？'],
    'not96@page1': ['考官:grandpa', '湿袜子进被窝，脱了。站在街上脱一个？'],
    'not97@page2': ['考官:grandpa', '教室又不漏雨，鞋漏就漏吧'],
    'not98@page5': ['考官:grandpa', '屋里打破伞？楼上是人，不是云'],
    'not90@page7': ['考官:grandpa', '公司插座管够，一格电算什么'],
    'not91@page7': ['考官:grandpa', '上班问在吗，当然在。半夜问才睡不着'],
    'not91@page2': ['考官:grandpa', '教室里问在吗，喊一声到就行'],
    'not92@page3': ['考官:grandpa', '柜子里黑，自拍是一张黑。挺显瘦'],
    'not93@page2': ['考官:grandpa', '考试谁看牙？自己照见才想钻地'],
    'not99@page2': ['考官:grandpa', '作业没了？小孩高兴还来不及'],
    'not101@page2': ['考官:grandpa', '教室电脑死机，全班鼓掌'],
    'not100@page2': ['考官:grandpa', '五点？五点早放学了，多可爱'],
    'not88@page7': ['考官:grandpa', '点名？不用点，一个都走不了'],
    'not89@page7': ['考官:grandpa', '小测？他盼着有道会做的题'],
    'not82@page3': ['考官:grandpa', '柜子门锁坏了，正好躲进去'],
    'not81@page6': ['考官:grandpa', '雨里缺纸？缺的是伞。好可爱'],
    not: ['考官:grandpa', '这个放这儿？好可爱'],
    not83: ['考官:grandpa', '白床单？谁家晾的，好可爱'],
  },
  won: ['白帕', '我们也怕黑'],
  lost: ['考官:grandpa', '天亮了，下回再吓'],
});

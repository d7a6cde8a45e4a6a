import { pageTexts } from '../../../common/place/pageTexts.ts';

/** Four flat things, by the page of whom they belong to: what the scanner shows on the one that is wanted there. */
const FLAT = { 37: 0, 52: 5, 55: 6, 58: 7 };
/**
 * Keyed by page, not by thing: each line describes the flat thing that belongs there, whichever
 * wrong one was tried. Every page named in FLAT needs an entry here, or its answers become empty
 * text.
 */
const PRINTED: Readonly<Record<number, string>> = {
  0: '他那张上头有架飞机，看清楚',
  5: '他那张画着杯子，谁碰谁赔',
  6: '他那张有五条线，还长着豆芽',
  7: '他那张戴着皇冠，从来不排队',
};
/**
 * Pairs each of the four pages with the three flat things that belong elsewhere, twelve answers in
 * all. For page 5 the filter drops 52, leaving not37@page5, not55@page5 and not58@page5, all with
 * PRINTED[5].
 */
const flat = Object.fromEntries(
  Object.values(FLAT).flatMap((page) =>
    Object.entries(FLAT)
      .filter(([, own]) => own !== page)
      .map(([id]) => [`not${id}@page${page}`, ['安检员:woman', PRINTED[page] ?? '']] as const),
  ),
);

export default pageTexts({
  title: '八仙过安检',
  task: '神仙们拿错了筐，安检机不照正脸，把25样还给八位',
  pages: [
    {
      whose: '铁拐李',
      parts: [
        [35, '铁拐'],
        [36, '葫芦'],
        [37, '登机牌'],
      ],
      lines: [['安检员:woman', '拐杖会飞？那也得托运']],
    },
    {
      whose: '汉钟离',
      parts: [
        [38, '芭蕉扇'],
        [39, '颈枕'],
        [40, '凉鞋'],
      ],
      lines: [['安检员:woman', '别扇，上回扇走一架']],
    },
    {
      whose: '张果老',
      parts: [
        [41, '纸毛驴'],
        [42, '渔鼓'],
        [43, '倒着的图'],
      ],
      lines: [['安检员:woman', '毛驴折好放腿上，别让它叫']],
    },
    {
      whose: '蓝采和',
      parts: [
        [44, '花篮'],
        [45, '靴子'],
        [46, '单只袜'],
      ],
      lines: [['安检员:woman', '另一只靴子呢？哦，没有另一只']],
    },
    {
      whose: '何仙姑',
      parts: [
        [47, '荷花'],
        [48, '遮阳帽'],
        [49, '小面霜'],
      ],
      lines: [['安检员:woman', '荷花能带，莲藕得托运']],
    },
    {
      whose: '吕洞宾',
      parts: [
        [50, '宝剑'],
        [51, '剑鞘'],
        [52, '易碎贴'],
      ],
      lines: [['安检员:woman', '剑不易碎，我易碎']],
    },
    {
      whose: '韩湘子',
      parts: [
        [53, '箫'],
        [54, '耳机'],
        [55, '乐谱'],
      ],
      lines: [['安检员:woman', '箫请勿试吹，上一位还在转圈']],
    },
    {
      whose: '曹国舅',
      parts: [
        [57, '官帽'],
        [56, '玉板'],
        [58, '贵宾卡'],
        [59, '大箱子'],
      ],
      lines: [['安检员:woman', '贵宾通道一千年前改道了']],
    },
  ],
  lines: {
    water: ['安检员:woman', '神仙也得喝完再进'],
    bank: ['安检员:woman', '法力超标，留下'],
    // From the side a fan is a stick, a drum a ring, and a donkey a sheet of paper.
    'not50@page0': ['安检员:woman', '拄着剑走路？地先喊疼'],
    'not38@page0': ['安检员:woman', '这根带把手，扇子没长把手'],
    'not53@page1': ['安检员:woman', '那根转个身，是好大一片'],
    'not35@page1': ['安检员:woman', '别看它细，转过来能挡住我'],
    'not56@page1': ['安检员:woman', '再大一点，能扇飞我帽子的'],
    'not54@page1': ['安检员:woman', '那个弯的是软的，枕着没声'],
    'not45@page1': ['安检员:woman', '他要一双，还得露脚趾'],
    'not39@page2': ['安检员:woman', '那个圈很深，从头上看是圈，躺下是筒'],
    'not37@page2': ['安检员:woman', '那张纸长着两只耳朵，你见过？'],
    'not55@page2': ['安检员:woman', '纸会叫，我刚才听见了'],
    'not48@page3': ['安检员:woman', '那圈上有提手，谁把帽子拎着戴'],
    'not47@page3': ['安检员:woman', '不是一枝，是一筐'],
    'not40@page3': ['安检员:woman', '他只有一只脚怕冷'],
    'not44@page4': ['安检员:woman', '一枝就够，多了像摆摊的'],
    'not57@page4': ['安检员:woman', '她不上朝，她怕晒'],
    'not42@page5': ['安检员:woman', '尖的那头正冲着我，我有点慌'],
    'not53@page5': ['安检员:woman', '不是吹的，是冲着我来的'],
    'not39@page6': ['安检员:woman', '这个弯的得会响'],
    'not50@page6': ['安检员:woman', '那圆圈是个洞，剑有洞就漏气'],
    'not43@page6': ['安检员:woman', '那张纸，得会唱的人才看得懂'],
    'not48@page7': ['安检员:woman', '帽子两边得伸出去，好占座'],
    ...flat,
    not: ['安检员:woman', '不太像。机器不照正脸，转一转再比'],
  },
  won: ['机长:man', '超车的，是没赶上的旅客'],
  lost: ['安检员:woman', '八位，您的航班刚成仙'],
});

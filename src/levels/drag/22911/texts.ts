/*
 * Makes all the wording of the level from one table of offices and their gods. The table carries
 * no office numbers: a row's position plus one is the number, used to look up both the complaint
 * and the room. Its rows must therefore keep the order of PLACES in index.ts, and the piece
 * numbers must agree with it, or the hints would send people to the wrong door.
 */
import type { SpeakerName } from '../../../common/contract.ts';
import { stripTexts } from '../../../common/drag/stripTexts.ts';
import level from './index.ts';
import { COMPLAINTS, OFFICES as ROOMS } from './offices.ts';

/** Offices by their numbers, and who works there. */
const OFFICES: readonly (readonly [
  office: string,
  ...gods: (readonly [id: number, name: string, voice: SpeakerName, says: string])[],
])[] = [
  [
    '失物处',
    [21, '钥匙仙', 'man', '三千把都试了，就差那一把'],
    [34, '雨伞仙', 'woman', '落在车上的伞，都归我养'],
    [27, '手套仙', 'youngMan', '来的全是左手'],
  ],
  ['早起处', [25, '闹钟仙', 'man', '那五分钟，是我批的'], [18, '公鸡仙', 'man', '三点起的，现在困了']],
  [
    '天气处',
    [11, '打雷仙', 'man', '关门轻点，不然算我打的'],
    [31, '彩虹仙', 'girl', '他们先下，我才能上'],
    [7, '飘雪仙', 'girl', '谁开的暖气'],
  ],
  ['排队处', [19, '车票仙', 'man', '站票也得坐着办'], [5, '叫号仙', 'youngMan', '下一位。哦，下一位是我']],
  [
    '厨房处',
    [3, '盐罐仙', 'man', '少许是多少，我至今不知道'],
    [33, '锅铲仙', 'woman', '翻面归我，糊了归锅'],
    [36, '末块仙', 'girl', '最后一块谁都不好意思，我好意思'],
  ],
  [
    '找零处',
    [29, '硬币仙', 'man', '掉沙发缝里的，都来我这儿养老'],
    [22, '小票仙', 'youngMan', '放三天就没字了，神仙也没办法'],
  ],
  [
    '睡觉处',
    [35, '呼噜仙', 'man', '呼……我在上班'],
    [20, '月亮仙', 'woman', '晚上见，我先眯一会儿'],
    [16, '枕头仙', 'girl', '凉的那面，我负责翻'],
  ],
  ['红线处', [14, '线团仙', 'grandpa', '牵了两千年，把自己牵上了'], [26, '情书仙', 'boy', '写得最好那封，没敢寄']],
  [
    '上学处',
    [23, '书包仙', 'boy', '书没几本，石头七块'],
    [32, '铅笔仙', 'youngMan', '越努力越短'],
    [9, '橡皮仙', 'girl', '我没错，错都归我'],
  ],
  ['胡子处', [10, '剃刀仙', 'man', '寿星约了三百年，还没舍得'], [2, '梳子仙', 'grandpa', '龙王那把胡子，得梳一夏天']],
  ['晾衣处', [17, '衬衫仙', 'girl', '云？那是我晾的'], [30, '袜子仙', 'man', '只收单只的，成对的请回']],
  ['宠物处', [28, '骨头仙', 'man', '埋哪儿了？狗也来问我'], [1, '鱼干仙', 'woman', '喵星那边，天天来催']],
  ['牙齿处', [6, '牙刷仙', 'youngMan', '刷满三分钟的，全天庭就我'], [8, '糖果仙', 'boy', '他坐我旁边，我压力大']],
  ['认路处', [15, '地图仙', 'man', '图上有我，可我在哪儿'], [24, '罗盘仙', 'man', '南找着了，工位还没']],
  ['修补处', [37, '锤子仙', 'man', '天漏过一回，是我敲的'], [13, '胶布仙', 'woman', '贴上就是新的，别撕']],
  ['周一处', [12, '日历仙', 'woman', '撕掉周一，底下还是周一'], [4, '咖啡仙', 'man', '先别跟我说话，等我喝完']],
];

/** The tower has one room, and so has the ground floor. */
const whereIs = (id: number) => {
  // Numbers do not tell the side: office 5 lies left of office 4 on the third storey, so both are
  // looked up.
  const { storey, side } = ROOMS.find((room) => room.id === id) ?? {};
  // Has to come before the test of the side, which is empty for the tower as well; otherwise the
  // tower would be described as the ground floor.
  if (storey === 1) return '在塔顶锁着的红门前';
  return side ? `从塔顶往下数第${storey}层，${side}边那间` : '在最底下一层';
};

/**
 * The answer lists names without their 仙, with 、 inside an office and ； between offices. Each hint
 * joins complaint, name and way: row 1 of the table, counted from 0, is office 2 and gives the
 * second storey, left side.
 */
export default stripTexts({
  title: '神仙找不到工位',
  task: '天庭装修完了，带37位小神仙找回16间办公室',
  answer: OFFICES.map(([, ...gods]) => gods.map(([, name]) => name.replace('仙', '')).join('、')).join('；'),
  pieces: OFFICES.flatMap(([, ...gods], i) =>
    gods.map(
      ([id, name, voice, says]) =>
        [id, name, voice, says, `有人抱怨“${COMPLAINTS[i + 1]}”，归${name}管，${whereIs(i + 1)}`] as const,
    ),
  ),
  sits: level.sits,
  excuses: {
    30: '另一只丢了，我在这儿等它',
    35: '呼……我五点就来了……没走',
    34: '下雨才想起我，那我就坐这儿',
    15: '我问路的，排了两天队',
    7: '就这屋暖和，别赶我',
    4: '我一来，他们全醒了',
    9: '红线断了？嗯……是我擦的',
    10: '猫说不剪，我说就修个边',
    37: '大夫没来，我先敲两下',
  },
  lines: {
    '34@3': ['前台仙女:woman', '雨停了才丢伞，丢了归哪儿'],
    '30@1': ['前台仙女:woman', '袜子没丢，在绳上没干呢'],
    '20@2': ['前台仙女:woman', '月亮起得早？她还没睡'],
    '35@2': ['前台仙女:woman', '他五点在，是没醒'],
    '26@9': ['前台仙女:woman', '情书写得再长，不算作业'],
    '28@13': ['前台仙女:woman', '咬骨头的那位，四条腿'],
    '37@13': ['前台仙女:woman', '牙先留着，屋顶漏了'],
    '19@6': ['前台仙女:woman', '车票不找零，先排队'],
    no1: ['前台仙女:woman', '那间不归您，飘过了'],
    no2: ['前台仙女:woman', '工位有人，正打坐呢'],
    fairy: ['前台仙女:woman', '我在前台，前台在云上'],
    painter: ['装修师傅:man', '我是凡人，我找电梯'],
    paint: ['前台仙女:woman', '漆未干，已经坐了三位'],
  },
  won: ['前台仙女:woman', '都别找了，钥匙在他头上'],
});

import { duelTexts } from '../../../common/word/duelTexts.ts';

/** Either would do for her alone; the night, the snow and two hundred behind her decide. Only the shoes have to slip: that is the dance, and whatever is picked after them has to stand a fall, which no question says again. */
export default duelTexts({
  title: '秧歌队缺个打头的',
  task: '她穿什么，后头二百人就穿什么。6样行头替全队选',
  asker: '鲍奶奶',
  answerer: '许可',
  rounds: [
    ['再下一会儿，全街都白头了', '毛线帽|扭起来像个灯笼', '伞帽|自带屋顶|二百个屋顶，后头看谁扭'],
    ['最后一个，得看得见你', '花棉袄|我就是那个福字', '荧光马甲|三里外都认得我|认得，二百双光胳膊，抖成一片'],
    ['待会儿准有人坐地上', '棉裤|自带坐垫', '小马扎|走哪坐哪|二百人全坐下了，谁扭'],
    ['走得太稳，那不叫扭', '亮片鞋|……它自己会扭', '大头靴|一步一个坑|稳是稳，后头二百棵树'],
    ['灯笼照得见街，照不见脚', '手电筒|摔一跤，还亮着', '蜡烛|照脚，还浪漫|二百双滑鞋，一跤全灭了'],
    ['步子要是乱了，拿什么挡一挡', '红扇子|打开，别看我脚', '大铜锣|又圆又大，全挡住|鞋一滑，二百人坐锣上，咣'],
  ],
  where: [
    '两顶都挡雪，可二百人都戴上，后头还看得见她吗',
    '两件都显眼，可全队正抱着胳膊发抖',
    '坐上哪样，二百人还肯起来扭',
    '别挑稳的，哪双会打滑',
    '她脚上是滑鞋，哪样摔不灭',
    '都挡得住，哪样不怕一屁股坐上去',
  ],
  answer:
    '她穿什么，二百人跟着穿：不挡后头，毛线帽；显眼又暖和，花棉袄；摔了还得起来扭，棉裤；要打滑，亮片鞋；鞋滑会摔，手电筒摔不灭；坐上去不响，红扇子',
  won: ['鲍奶奶', '明年还这么滑'],
  lost: ['鲍奶奶', '回来回来，先喝碗汤再挑'],
  lines: { snowman: ['鲍奶奶', '它跟了三年，就学会了站着'] },
});

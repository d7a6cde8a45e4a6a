import type { LevelTexts } from '../../../common/contract.ts';
import { answering } from '../../../common/level/answering.ts';

/**
 * The answer tells the same chain as the tips: coat off before the clouds, rain before the cactus,
 * flight before the shoes. Change one step and the tips, the answer and both kinds of line have to
 * follow.
 */
export default {
  title: '别回头是老板',
  task: '郝总追着度假的车跑，用7招帮他追上',
  tips: [
    { id: '1', tips: '汽车的后盖没锁，在后盖上向上滑，让它兜风' },
    { id: '2', tips: '点一下车里的姑娘，把她包里的橙汁拖给郝总' },
    { id: '3', tips: '郝总的西装兜着风，什么都使不上。把它拖到地上' },
    { id: '4', tips: '西装脱了就不怕雨。天上有两朵云，把一朵拖到另一朵上' },
    { id: '5', tips: '下了雨车就慢了，把路边的仙人掌拖到汽车的轮胎上' },
    { id: '6', tips: '西装不挡着了，翅膀就装得上。把天上的飞机拖给郝总' },
    { id: '7', tips: '跑着没法换鞋，飞起来两脚就空了。把鞋店的金靴子拖给郝总' },
  ],
  answer:
    '后盖向上滑；点车里的姑娘，橙汁拖给郝总；先把他的西装拖到地上，再拼乌云，车慢了用仙人掌扎轮胎；飞机拖给郝总，他飞起来再给金靴子',
  lines: {
    0: ['会计:girl', '快开！后面有个人穿西装跑步'],
    1: ['男友:youngMan', '后盖开了，泳圈在跟他招手'],
    2: ['郝尚良', '谢谢，这瓶算加班费'],
    3: ['郝尚良', '西装先下班，我再跑会儿'],
    4: ['会计:girl', '下雨了！他不护头，护着个红本！'],
    5: ['男友:youngMan', '爆胎了？这不在行程里'],
    6: ['郝尚良', '翅膀先用着，票回头再报'],
    7: ['郝尚良', '金的就是快，心疼鞋底'],
    '4?': ['郝尚良', '先别下！这西装沾了水有二十斤'],
    '5?': ['男友:youngMan', '轮子转得快，扎不着！除非路滑我慢点开'],
    '6?': ['郝尚良', '后背没地方，西装在那儿飘着呢'],
    '7?': ['郝尚良', '两只脚都在跑，哪只有空换鞋'],
    ...answering('cactus_front', 'nan_top_box', ['郝尚良', '别扎我，我又没想停']),
    ...answering('gold_shoes', 'window_click luntai_top_box', ['会计:girl', '别给我们，我们有四个轮子']),
    ...answering('feiji_top_box', 'window_click luntai_top_box', ['男友:youngMan', '谢谢！那我们直接飞过去了']),
    ...answering('jizhi_box', 'luntai_top_box', ['男友:youngMan', '车不喝甜的，跑步的才渴']),
    ...answering('cloud1 cloud2', 'nan_top_box', ['郝尚良', '一朵不够下雨，只够挡路']),
    red: ['郝尚良', '手里的红本？丢了就白跑了'],
    limit: ['会计:girl', '他超速了！用腿！'],
    won: ['郝尚良', '假批了，护照带了，我顺路'],
    lost: ['郝尚良', '没追上……那我替她浇花'],
  },
} satisfies LevelTexts;

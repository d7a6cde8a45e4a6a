/*
 * Holds all the wording of the level: the task, a tip for each step, the full answer and what is
 * said along the way. Tips are tied to nodes of the scene by id, lines to the key with which they
 * are called.
 */
import type { LevelTexts } from '../../../common/contract.ts';

/**
 * The tips follow the order of the winning run. Sugar has none of its own; the tip for salt tells
 * the two apart, and the 'sugar' line is said when it is tried.
 */
export default {
  title: '随便是道什么菜',
  task: '许可说随便，但随便后头还有半句，照着炒给她吃',
  tips: [
    { id: 'gasDoor_switch', tips: '灶台底下有扇小柜门，点开它' },
    { id: 'switch', tips: '柜里的黄阀门横着呢，点它拧开' },
    { id: 'button', tips: '灶上的圆钮点一下，打火' },
    { id: 'oil', tips: '别粘锅？先放油，把油瓶拖进锅' },
    { id: 'egg', tips: '没孵出来的就是鸡蛋，拖进锅' },
    { id: 'fridge_on', tips: '要昨天的，碗里那份是刚煮的。点开冰箱' },
    { id: 'rice_fridge', tips: '把冰箱里那碗饭拖进锅' },
    { id: 'onion_diced', tips: '切的时候谁惹你哭？白丁是洋葱，拖进锅' },
    { id: 'carrot_diced', tips: '兔子馋什么？橙丁是胡萝卜，拖进锅' },
    { id: 'ham_diced', tips: '不吃素就来点肉，粉丁是火腿，拖进锅' },
    { id: 'shallot', tips: '绿的别站着：葱先拖到冰箱顶的案板上' },
    { id: 'knife', tips: '把刀拖到葱上，切了它' },
    { id: 'shallot_diced', tips: '葱花拖进锅' },
    { id: 'pepper', tips: '打喷嚏靠胡椒，黑盖那瓶拖到锅上撒' },
    { id: 'salt', tips: '蓝盖的有两瓶，爬蚂蚁的是糖，另一瓶是盐，拖到锅上撒' },
    { id: 'slice', tips: '齐了，把锅铲拖进锅里炒' },
  ],
  answer:
    '点开柜门、拧阀门、打火；油、鸡蛋下锅，开冰箱、拿隔夜饭下锅；洋葱、胡萝卜、火腿下锅；葱上案板、用刀切好、葱花下锅；撒胡椒、撒盐，最后放锅铲',
  lines: {
    101: ['许可', '米在敲我的牙，它想出去'],
    102: ['许可', '这道菜叫现场，别动，等人来拍'],
    103: ['许可', '这饭太嫩了，没熬过夜'],
    104: ['许可', '人到齐了，怎么没人说话'],
    105: ['许可', '葱还站着呢，你请人家坐啊'],
    106: ['许可', '随便做得真好。明天我想吃都行'],
    sugar: ['许可', '那瓶是甜的，蚂蚁都排队了，你没看见'],
    lost: ['许可', '没事，随便吃点别的'],
  },
} satisfies LevelTexts;

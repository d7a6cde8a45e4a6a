import type { LevelTexts } from '../../../common/contract.ts';
import { spell } from '../../../common/machine/spelling.ts';

/** What glows on the inside of the wardrobe door. */
const PARTS = {
  请: '讠青',
  别: '另刂',
  把: '扌巴',
  灯: '火丁',
  熄: '火息',
  柜: '木巨',
  深: '氵罙',
  猫: '犭苗',
  难: '又隹',
  陪: '阝咅',
  雷: '雨田',
  响: '口向',
  怕: '忄白',
  您: '你心',
  跑: '足包',
  晚: '日免',
  安: '宀女',
};

export const SPELLING = spell('请别把灯熄，柜深猫难陪。雷响怕您跑，晚安别熄灯。', PARTS);

export default {
  title: '柜门上的咒语',
  task: '衣柜门上的咒语碎了，点偏旁，把24个字拼回去',
  tips: [],
  answer:
    '门上写的是“请别把灯熄，柜深猫难陪。雷响怕您跑，晚安别熄灯。”照着它找偏旁，两块凑成一个字就飞回门上，标点一块就行',
  lines: {
    1: ['程诺', '念完一句了，腿先出去一条'],
    2: ['许可', '你接着念，我在楼下替你怕'],
    3: ['白帕', '下一句是我最满意的'],
    won: ['白帕', '写了三百年，就差押韵'],
    lost: ['程诺', '装不下了，我也快装不下去了'],
  },
} satisfies LevelTexts;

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
  想: '相心',
  陪: '阝咅',
  雷: '雨田',
  响: '口向',
  您: '你心',
  抱: '扌包',
  晚: '日免',
  安: '宀女',
  赔: '贝咅',
  跑: '足包',
  饭: '饣反',
  埋: '土里',
  劈: '辟刀',
};

/** What one expects of a ghost, and what she wrote. */
const FEARS = { 赔: '陪', 跑: '抱', 饭: '安', 埋: '想', 劈: '响' };

export const SPELLING = spell('请别把灯熄，柜深想您陪。雷响请您抱，晚安别熄灯。', PARTS, FEARS);

export default {
  title: '柜门上的咒语',
  task: '柜门上的咒语碎了，有5个字越想越怕，点偏旁拼回24个字',
  tips: [],
  answer:
    '门上写的是“请别把灯熄，柜深想您陪。雷响请您抱，晚安别熄灯。”找两块偏旁凑成一个字，五个空是“想、陪、响、抱、安”，标点一块就行',
  lines: {
    1: ['程诺', '念完一句了，腿先出去一条'],
    2: ['许可', '你接着念，我在楼下替你怕'],
    3: ['白帕', '下一句是我最满意的'],
    赔: ['白帕', '赔什么？柜子是我自己坐旧的'],
    跑: ['白帕', '又跑？上回打雷，我抱的是大衣'],
    饭: ['程诺', '晚饭？我瘦，我就一层皮'],
    埋: ['白帕', '埋您？柜底是木头，我挖不动'],
    劈: ['白帕', '劈谁？它劈完，我也得搬家'],
    won: ['白帕', '写了三百年，就差押韵'],
    lost: ['程诺', '装不下了，我也快装不下去了'],
  },
} satisfies LevelTexts;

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
  快: '忄夬',
};

/** What one expects of a ghost, and what she wrote. */
export const FEARS = { 快: '别', 赔: '陪', 跑: '抱', 饭: '安', 埋: '想', 劈: '响' };

/** The words that she acts out, as the poem has them. */
export const MIMED = ['别', '想', '陪', '响', '抱', '安'];

export const SPELLING = spell('请别把灯熄，柜深想您陪。雷响请您抱，晚安别熄灯。', PARTS, FEARS);

export default {
  title: '柜门上的咒语',
  task: '点偏旁拼回咒语，连标点24个，问号看白帕比划着猜',
  tips: [],
  answer:
    '门上写的是“请别把灯熄，柜深想您陪。雷响请您抱，晚安别熄灯。”找两块偏旁凑成一个字，问号白帕都比划了，是“别、想、陪、响、抱、安”，标点一块就行',
  lines: {
    1: ['程诺', '念完一句了，腿先出去一条'],
    2: ['许可', '我就跑在这一句前头，白搬了三趟家'],
    3: ['白帕', '下一句是我最满意的'],
    快: ['白帕', '快熄？黑成这样，我叫得比你早'],
    赔: ['白帕', '赔什么？我牵着件外套呢，缺的是人'],
    跑: ['白帕', '又跑？我张着胳膊，是要追你的样子吗'],
    饭: ['白帕', '晚饭？我抱的是枕头，不是你'],
    埋: ['白帕', '埋您？谁挖坑的时候托着腮'],
    劈: ['白帕', '劈谁？我捂的是耳朵，不是脑门'],
    won: ['白帕', '写了三百年，就差押韵'],
    lost: ['程诺', '装不下了，我也快装不下去了'],
  },
} satisfies LevelTexts;

import type { LevelTexts } from '../../../common/contract.ts';

/**
 * What 严丽 says, what goes on in her head, and what she adds when she is found out. Most thoughts fit several sentences:
 * what her shadow holds up meanwhile tells them apart. The eighth answer is a picture.
 */
export const PAIRS: readonly (readonly [says: string, thinks: string, adds: string])[] = [
  ['你自己定吧', '撕了，重来', '你定好了，我再撕'],
  ['我没生气', '接着猜', '猜着了，我也说没有'],
  ['我快到了', '另一只呢', '找着了，这不就快到了吗'],
  ['外面不冷吧', '伸过来', '穿两件，一件给我看'],
  ['我一点不累', '再响一点', '拍三下就行，我不赶时间'],
  ['没事，挂了', '怎么还不响', '响两声就行，我拿着呢'],
  ['随便做了点', '还能摞一个', '灶上还有四锅，热着呢'],
  ['晚上吃什么', '', '饺子啊，早上就包好了'],
  ['碗放着吧', '就缺一双手', '放着，放你手里'],
  ['再坐会儿', '还能塞一个', '就两袋，一袋十斤'],
  ['你看人家', '里头这位呢', '人家他妈也这么说他'],
];

export const KEYS = PAIRS.map((_, i) => String(101 + i));
const byKey = <T>(pick: (pair: (typeof PAIRS)[number]) => T) =>
  Object.fromEntries(PAIRS.map((pair, i) => [KEYS[i], pick(pair)]));

export default {
  title: '严丽话翻译',
  task: '她嘴上一套，墙上一套，点一句看影子，连对11句',
  tips: [{ id: '101', tips: '先点左边一句，别看她的脸，看墙上的影子在忙什么' }],
  answer:
    '你自己定：撕了；没生气：接着猜；快到了：另一只；不冷吧：伸过来；不累：再响；挂了：还不响；随便做了点：摞一个；吃什么：饺子；碗放着：缺双手；再坐会儿：塞一个；看人家：里头',
  buttons: byKey(([, thinks]) => thinks),
  lines: {
    ...byKey(([, , adds]) => ['严丽', adds] as const),
    // What fits, too, as long as one only listens to her.
    '7+10': ['严丽', '锅里早塞不下了，这个往袋里塞'],
    '1+2': ['严丽', '你定，我不猜，我光说不行'],
    '2+1': ['严丽', '我又没生气，我撕什么'],
    '9+10': ['严丽', '碗里塞什么塞，吃完了，该洗了'],
    '3+4': ['严丽', '脚伸过来也没用，鞋就找着一只'],
    '3+5': ['严丽', '喇叭再响也没用，我光着一只脚'],
    '4+3': ['严丽', '袖子两只都在，就差你的胳膊'],
    '8+7': ['严丽', '那是中午的，晚上这顿带褶'],
    '5+6': ['严丽', '响是响了，你看我捂着耳朵听，太轻'],
    '10+7': ['严丽', '摞着你怎么拎，得往袋里塞'],
    '9+7': ['严丽', '碗早摞好了，摞着等谁洗呢'],
    '7+9': ['严丽', '我一只手托四锅，不缺'],
    '8+9': ['严丽', '手在这儿，擀面杖也在，你说吃什么'],
    '11+9': ['严丽', '手有一双，你照照，净拿手机了'],
    '8+10': ['严丽', '馅再塞就破了'],
    '6+2': ['严丽', '电话都挂了，你跟谁猜'],
    '6+5': ['严丽', '它一声都没响，我盯着呢'],
    not: ['严丽', '看我脸干什么，我脸上又没写'],
    won: ['严丽', '翻得挺准，就是别当着我翻'],
    lost: ['严丽', '没翻完？没事。我说没事，就是有事'],
  },
} satisfies LevelTexts;

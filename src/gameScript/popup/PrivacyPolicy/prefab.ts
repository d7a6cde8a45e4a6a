/** The popup that asks for consent, with what the player agrees to. */
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import { label, mask, node, type Prefab, with_ } from '../../../engine/scene/prefab.ts';
import { button, face, popup } from '../../../framework/base/look.ts';
import { PrivacyPolicy } from './PrivacyPolicy.ts';

const WIDTH = 540;
const HEADING = '#E2682A';

/** Headings with the paragraph below each; the first paragraph has none. */
const SECTIONS: readonly (readonly [heading: string, text: string, lines: number])[] = [
  ['', '欢迎！开始之前，请先读完《隐私政策》和《用户协议》。', 2],
  ['我们存什么', '你的关卡进度、体力、钥匙和设置，只存在这台设备上。', 2],
  ['我们不做什么', '不读通讯录，不看相册，不要定位。', 1],
  ['广告', '观看视频时，广告平台会按它自己的规则收集必要的信息。', 2],
  ['统计', '我们用一个随机编号统计关卡的难易，它认不出你是谁。', 2],
  ['你可以做什么', '清除游戏数据，就删掉了我们存下的一切。', 1],
];

const LINE = 40;

/** The paragraphs from top to bottom of a sheet that is as high as they need. */
function sheet(): Prefab {
  const lines: Prefab[] = [];
  let y = 0;
  for (const [heading, text, count] of SECTIONS) {
    if (heading) {
      lines.push(
        label(heading, heading, { at: [-WIDTH / 2, y - LINE / 2], anchor: [0, 0.5], fontSize: 31, colour: HEADING }),
      );
      y -= LINE + 6;
    }
    const height = count * LINE;
    lines.push(
      label(`${heading}text`, text, {
        at: [0, y - height / 2],
        size: [WIDTH, height],
        fontSize: 29,
        align: 'left',
        verticalAlign: 'top',
        lineHeight: LINE,
      }),
    );
    y -= height + 20;
  }
  return node('content', { size: [WIDTH, -y], anchor: [0.5, 1] }, ...lines);
}

export default popup(
  'PrivacyPolicy',
  with_(PrivacyPolicy),
  {
    at: [0, -10],
    size: [660, 800],
    frame: 'blue',
    title: '隐私保护',
    ribbon: { at: [0, 382], width: 440, colour: 'blue' },
  },
  face('sheet', 'paper', [580, 520], { at: [0, 54] }),
  node('scroll', { at: [0, 54], size: [580, 490] }, [with_(ScrollView)], mask('window', { size: [580, 490] }, sheet())),
  label('hint', '点“同意”，就可以开始玩了', { at: [0, -256], size: [580, 50], fontSize: 33, colour: '#1F7FC4' }),
  button('noBtn', '不同意', { at: [-160, -404], size: [270, 108], colour: 'grey', fontSize: 44 }),
  button('yesBtn', '同意', { at: [160, -404], size: [300, 112], colour: 'green', fontSize: 52 }),
);

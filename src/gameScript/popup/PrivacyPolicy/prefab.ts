/** The popup that asks for consent, with what the player agrees to. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup } from '../../../framework/base/look.ts';
import { type Section, textSheet } from '../../../framework/base/textSheet.ts';
import { PrivacyPolicy } from './PrivacyPolicy.ts';

/**
 * Holds the words of the policy and lays out the popup around them. The sections go into one text
 * sheet, in the order of this list, and the first has no heading because it is the greeting.
 */
const POLICY: readonly Section[] = [
  { text: '欢迎！开始之前，请先读完《隐私政策》和《用户协议》。' },
  { heading: '我们存什么', text: '你的关卡进度、体力、钥匙和设置，只存在这台设备上。' },
  { heading: '我们不做什么', text: '不读通讯录，不看相册，不要定位。' },
  { heading: '广告', text: '观看视频时，广告平台会按它自己的规则收集必要的信息。' },
  { heading: '统计', text: '我们用一个随机编号统计关卡的难易，它认不出你是谁。' },
  { heading: '你可以做什么', text: '清除游戏数据，就删掉了我们存下的一切。' },
];

/**
 * `PrivacyPolicy` finds `hint`, `noBtn` and `yesBtn` by name. Opened only to be read, it hides the
 * first two and moves `yesBtn` from x 160 to the middle.
 */
export default popup(
  'PrivacyPolicy',
  has(PrivacyPolicy),
  {
    at: [0, -10],
    size: [660, 800],
    frame: 'blue',
    title: '隐私保护',
    ribbon: { at: [0, 382], width: 440, colour: 'blue' },
    behind: [sprite('shield', { at: [0, 490], picture: 'shield' })],
  },
  textSheet([0, 54], [580, 520], POLICY),
  label('hint', '点“同意”，就可以开始玩了', { at: [0, -256], size: [580, 50], fontSize: 33, colour: '#1F7FC4' }),
  button('noBtn', '不同意', { at: [-160, -404], size: [270, 108], colour: 'grey', fontSize: 44 }),
  button('yesBtn', '同意', { at: [160, -404], size: [300, 112], colour: 'green', fontSize: 52 }),
);

/** The age notice. */
import { has, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup } from '../../../framework/base/look.ts';
import { type Section, textSheet } from '../../../framework/base/textSheet.ts';
import { AgeTip } from './AgeTip.ts';

/**
 * Lays out the age notice as a framed sheet of text with a picture above and one button below.
 * NOTICE holds the text in sections, of which the first goes without a heading. AgeTip finds its
 * parts by the names 'age' and 'defineBtn', so these have to match on both sides.
 */
const NOTICE: readonly Section[] = [
  { text: '本游戏是一款休闲解谜游戏，适用于年满16周岁及以上的用户。' },
  { heading: '玩什么', text: '找线索、摆物品、选回答。画面为卡通风格，部分关卡有轻度惊吓，进入前会提示。' },
  { heading: '未成年人', text: '请在监护人陪同下使用。每次玩一会儿，就看看远处，歇一歇眼睛。' },
  { heading: '观看视频', text: '提示、答案和解锁可以用观看视频换取，看不看由你，不看也能玩到最后一关。' },
  { heading: '不花钱', text: '游戏里没有充值，也没有抽奖。' },
];

export default popup(
  'AgeTip',
  has(AgeTip),
  {
    at: [0, -10],
    size: [660, 820],
    frame: 'orange',
    title: '适龄提示',
    ribbon: { at: [0, 392], width: 440, colour: 'red' },
  },
  sprite('age', { at: [0, 262], picture: 'age16-wide' }),
  textSheet([0, -74], [580, 500], NOTICE),
  button('defineBtn', '确 定', { at: [0, -424], size: [360, 112], colour: 'green', fontSize: 52 }),
);

/** The popup with the gift for coming from the sidebar. */
import { has, label, node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, whiteLabel } from '../../../framework/base/look.ts';
import { LimitWelfare } from './LimitWelfare.ts';

/**
 * Picture and text of each step, in the order the player follows them. LimitWelfare.initView shows
 * done1 to done3, so a fourth step would need a change there too.
 */
const STEPS = [
  ['step-home', '回到首页'],
  ['step-sidebar', '打开侧边栏'],
  ['step-play', '点开本游戏'],
] as const;

/**
 * The middle step stands at x 0 and its neighbours at -196 and 196; with plates 180 wide that
 * leaves a gap of 16. Names and printed numbers count from 1. The done sprite starts hidden until
 * initView finds that the player came from the sidebar.
 */
const step = ([picture, text]: (typeof STEPS)[number], i: number): Prefab =>
  node(
    `step${i + 1}`,
    { at: [(i - 1) * 196, 46] },
    plate('plate', [180, 206], 0xddf0fb),
    sprite('sign', { at: [0, 24], picture, scale: 0.9 }),
    label('text', text, { at: [0, -66], size: [168, 40], fontSize: 28 }),
    sprite(
      'number',
      { at: [-60, 76], picture: 'number' },
      label('count', String(i + 1), { fontSize: 26, weight: 900 }),
    ),
    sprite(`done${i + 1}`, { at: [54, -10], picture: 'done', scale: 0.8, active: false }),
  );

/**
 * The yes button has no text of its own: its child btnText carries it, so that initView can swap
 * the words by name. The lock sprite is likewise looked up by name and changes its picture.
 */
export default popup(
  'LimitWelfare',
  has(LimitWelfare),
  {
    at: [0, -10],
    size: [660, 500],
    frame: 'blue',
    title: '侧边栏奖励',
    ribbon: { at: [0, 233], width: 460, colour: 'blue' },
    guest: 'guest-sidebar',
  },
  ...STEPS.map(step),
  sprite('lock', { at: [-158, -110], picture: 'lock', scale: 0.7 }),
  label('reward', '全部解锁进度 +1', { at: [34, -114], size: [420, 50], fontSize: 40, colour: '#E2682A' }),
  button('noBtn', '放弃', { at: [-160, -256], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button(
    'yesBtn',
    '',
    { at: [160, -256], size: [300, 112], colour: 'green', fontSize: 46 },
    whiteLabel('btnText', '领取', 'green', { at: [0, 4], size: [276, 90], fontSize: 46 }),
  ),
);

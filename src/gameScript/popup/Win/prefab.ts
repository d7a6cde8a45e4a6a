/** The popup after a won level. */
import { Layout } from '../../../engine/parts/Layout.ts';
import { Particles } from '../../../engine/parts/Particles.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, mask, node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { button, face, popup, videoButton, whiteLabel } from '../../../framework/base/look.ts';
import { Breathe } from '../../../framework/component/Breathe.ts';
import { Entrance } from '../../../framework/component/Entrance.ts';
import { barButton } from '../../item/barButtons.ts';
import { coinCounter } from '../../item/limitedCoins.ts';
import { Win } from './Win.ts';

/**
 * Builds the win popup out of groups that are declared first and joined in the default export.
 * `Win` fills and switches the parts by name once the popup loads, so several start empty or
 * without a picture. The delays of the entrances are staggered, so that the pieces arrive one
 * after another.
 */
const pop = (delay: number) => [has(Entrance, { way: 'pop', delay })];
const on = (picture: string): Prefab => sprite('sign', { at: [0, 4], picture });

/**
 * `screenshot` has no entrance of its own because `showPhoto` drops it in from 500 above. `shot`
 * gets its size and picture there too, and the window crops it: a picture of 600 by 1200 is scaled
 * by 300 / 600 to 300 by 600.
 */
const photos = [
  node(
    'photo',
    { at: [-150, 148], angle: 7 },
    pop(0.1),
    sprite('img', { size: [270, 176] }),
    face('photoFrame', 'photo', [286, 196]),
  ),
  sprite('popper', { at: [-226, -10], picture: 'popper' }, pop(0.3)),
  sprite('trophy', { at: [-176, -150], picture: 'trophy' }, pop(0.35)),
  node(
    'screenshot',
    { at: [70, 24], angle: -4 },
    mask('window', { at: [0, 22], size: [300, 250] }, sprite('shot')),
    face('screenshotFrame', 'photo-text', [322, 300]),
    label('photoText', '', { at: [0, -126], size: [290, 40], fontSize: 30 }),
  ),
];

const stars = [
  sprite('starLeft', { at: [-158, 420], picture: 'star', angle: 14 }, pop(0.15)),
  sprite('starRight', { at: [158, 420], picture: 'star', angle: -14 }, pop(0.25)),
  sprite('starMiddle', { at: [0, 460], picture: 'star-large' }, pop(0.35)),
];

/** Ways that lead elsewhere; hidden ones close up. */
const ways = node(
  'ways',
  { at: [0, -540], size: [750, 152] },
  [has(Layout, { spacing: 40 })],
  barButton('homeBtn', { colour: 'blue', caption: '首页', delay: 0.15 }, on('sign-home-win')),
  barButton('restartBtn', { colour: 'purple', caption: '重玩', delay: 0.19 }, on('sign-restart-win')),
  barButton(
    'shareBtn',
    { colour: 'pink', caption: '分享录屏', captionName: 'shareText', delay: 0.23 },
    on('sign-share'),
  ),
  barButton('moreModeBtn', { colour: 'teal', caption: '更多模式', delay: 0.27 }, on('sign-modes')),
);

/**
 * `gou` lies on `box` and is switched alone, so taking the tick away leaves the empty box to tap
 * again.
 */
const freeKey = [
  node(
    'gouRoot',
    { at: [-196, -428], size: [88, 88] },
    sprite('box', { picture: 'check-box' }),
    sprite('gou', { picture: 'check-box-ticked' }),
  ),
  label('tip', '观看视频免费获取钥匙', { at: [24, -428], size: [440, 60], fontSize: 31, colour: '#FFFFFF' }),
];

/**
 * Stays hidden until `payCoin` pays for a stage for the first time; then it rises by 40 and fades
 * out.
 */
const reward = whiteLabel('limitedCoinReward', '+1', 'orange', {
  at: [28, -52],
  fontSize: 38,
  colour: '#FFC93C',
  active: false,
});

/**
 * `leftAd` and `rightAd` are empty holders that `Win` hands to the platform. They stand at 375 to
 * either side, half of the 750 that the row of ways is wide.
 */
export default popup(
  'Win',
  has(Win),
  {
    at: [0, 20],
    size: [640, 700],
    frame: 'orange',
    title: '恭喜通关',
    ribbon: { at: [0, 338], width: 580, colour: 'red', fontSize: 60 },
    behind: stars,
  },
  ...photos,
  videoButton(
    'videoBtn',
    '获取',
    { at: [-158, -330], size: [290, 112], colour: 'yellow', fontSize: 46 },
    sprite('prize', { at: [112, 50], picture: 'key-prize', scale: 0.8 }),
    whiteLabel('amount', 'X1', 'yellow', { at: [136, 20], fontSize: 30 }),
  ),
  node(
    'nextRoot',
    { at: [158, -330] },
    [has(Breathe)],
    button('nextBtn', '下一关', { size: [290, 112], colour: 'green', fontSize: 54 }),
  ),
  ...freeKey,
  ways,
  coinCounter(false, 'limitedCoin', reward),
  node('leftAd', { at: [-375, 20] }, [has(Widget, { edge: 'L' })]),
  node('rightAd', { at: [375, 20] }, [has(Widget, { edge: 'R' })]),
  node('confetti', { at: [0, 700], size: [750, 20] }, [has(Particles, { playOnLoad: true, count: 70, spread: 1.4 })]),
);

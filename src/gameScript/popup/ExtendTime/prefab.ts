/** The popup that lengthens the unlock of all levels. */
import { has, label, node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, videoButton } from '../../../framework/base/look.ts';
import { ExtendTime } from './ExtendTime.ts';

/** What is offered, above its button. */
const offer = (x: number, tint: number, picture: string, text: string): Prefab =>
  node(
    'offer',
    { at: [x, -54] },
    plate('plate', [286, 304], tint),
    sprite('gift', { at: [0, 92], picture }),
    label('text', text, { at: [0, -2], size: [262, 76], fontSize: 27 }),
  );

/**
 * The two offers and their buttons pair up by x: the gift at -156 stands over '8Btn', the clapper
 * at 156 over '24Btn'. Their texts only repeat the hours, which ExtendTime passes to extend as 8
 * and 24, so a change there has to be made in the offer and on the button as well. 'time' starts
 * empty because ExtendTime writes it on load.
 */
export default popup(
  'ExtendTime',
  has(ExtendTime),
  {
    at: [0, 0],
    size: [680, 500],
    frame: 'orange',
    title: '当前已获取全部解锁',
    ribbon: { at: [0, 248], width: 620, colour: 'red', fontSize: 46 },
    guest: 'guest-extend',
  },
  sprite('pill', { at: [0, 150], size: [400, 60], tint: 0x5b4a72, picture: 'pill' }),
  sprite('stopwatch', { at: [-176, 152], picture: 'stopwatch' }),
  label('time', '', { at: [16, 150], size: [330, 50], fontSize: 31, colour: '#FFFFFF' }),
  offer(-156, 0xd8f2cf, 'gift-small', '领取奖励可以\n延长8小时'),
  offer(156, 0xffe1ae, 'clapper-small', '观看视频可以\n延长24小时'),
  button('8Btn', '+8h', { at: [-156, -148], size: [250, 96], colour: 'green', fontSize: 46 }),
  videoButton('24Btn', '+24h', { at: [156, -148], size: [250, 96], colour: 'orange', fontSize: 46 }),
  sprite('noBtn', { at: [308, 246], picture: 'close' }),
);

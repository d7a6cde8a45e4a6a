/** The popup that sells a way past the level. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup } from '../../../framework/base/look.ts';
import { Skip } from './Skip.ts';

/**
 * Lays out the question whether to pass the level for keys. The 2 in the text and the '-2' beside
 * the key are fixed words that repeat `PRICE` in `Skip`, so a new price has to be written in all
 * three places.
 */
export default popup(
  'Skip',
  has(Skip),
  {
    at: [0, -50],
    size: [620, 440],
    frame: 'purple',
    title: '跳过关卡',
    ribbon: { at: [0, 163], width: 420, colour: 'purple' },
    guest: 'guest-skip',
  },
  label('text', '跳过此关需要2个钥匙,是否跳过？', { at: [0, 38], size: [430, 100], fontSize: 35 }),
  plate('plate', [230, 96], 0xede3ff, { at: [0, -88] }),
  sprite('key', { at: [-56, -86], picture: 'key-prize', scale: 0.86 }),
  label('price', '-2', {
    at: [48, -88],
    fontSize: 58,
    weight: 900,
    colour: '#E0445A',
    outline: { colour: '#FFFFFF', width: 8 },
  }),
  button('giveUpBtn', '放弃', { at: [-155, -230], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button('defineBtn', '确定', { at: [155, -230], size: [270, 108], colour: 'green', fontSize: 46 }),
);

/** The warning before a level with a fright in it. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, popup } from '../../../framework/base/look.ts';
import { Sway } from '../../../framework/component/Sway.ts';
import { TerrorTip } from './TerrorTip.ts';

/**
 * Lays out the warning, with bats, a swaying ghost and a spider behind the panel and a candle on
 * either side. Neither button merely closes it: `yesBtn` goes into the level that was warned of,
 * `noBtn` passes it and goes on to the stage after. `TerrorTip` binds them by these names, so
 * exchanging the names would exchange what the captions promise.
 */
export default popup(
  'TerrorTip',
  has(TerrorTip),
  {
    at: [0, -50],
    size: [620, 440],
    frame: 'terror',
    title: '温馨提示',
    ribbon: { at: [0, 163], width: 460, colour: 'terror' },
    behind: [
      sprite('batLeft', { at: [-180, 330], picture: 'bat', angle: 8 }),
      sprite('batRight', { at: [186, 370], picture: 'bat', angle: -8, scale: 0.8 }),
      sprite('ghost', { at: [0, 300], picture: 'ghost' }, [has(Sway)]),
      sprite('spider', { at: [-214, 204], picture: 'spider' }),
    ],
  },
  label('text', '此关卡有恐怖内容', { at: [0, 48], size: [530, 60], fontSize: 46, colour: '#5B2FB8' }),
  label('question', '胆小慎入，是否进入？', { at: [0, -20], size: [530, 50], fontSize: 37 }),
  sprite('candleLeft', { at: [-232, -130], picture: 'candle' }),
  sprite('candleRight', { at: [232, -130], picture: 'candle' }),
  button('noBtn', '跳过', { at: [-155, -230], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button('yesBtn', '确认', { at: [155, -230], size: [270, 108], colour: 'red', fontSize: 46 }),
);

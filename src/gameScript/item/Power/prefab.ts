/** A lightning as it flies, and the counter of stamina that it flies to. */
import { label, node, ref, sprite } from '../../../engine/scene/prefab.ts';
import { counterBox } from '../Key/counterBox.ts';
import { Power } from './Power.ts';

const prize = sprite('Power', { picture: 'lightning-prize' });

const timeLeft = node(
  'labelTime',
  { at: [14, -37], size: [88, 28], active: false },
  sprite('timePill', { size: [88, 28], picture: 'pill', tint: 0x5b4a72 }),
  label('nextPoint', '00:00', { size: [80, 26], fontSize: 20, colour: '#FFFFFF', weight: 900 }),
);

/** The counter of the top bar; hidden while levels cost nothing. */
export const powerCounter = counterBox(
  'Power',
  { type: Power, picture: 'lightning', prize, parts: { labelTime: ref('labelTime'), infinite: ref('infinite') } },
  label('infinite', '∞', { at: [9, 0], fontSize: 40, weight: 900, active: false }),
  timeLeft,
);

export default prize;

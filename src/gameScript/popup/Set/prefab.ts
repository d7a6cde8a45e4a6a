/** The settings. */
import { has, label, node, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { plate, popup, whiteLabel } from '../../../framework/base/look.ts';
import { AudioSwitch } from '../../../framework/component/AudioSwitch.ts';
import { Settings } from './Settings.ts';

/**
 * Builds the settings popup from two equal rows, one for music and one for effects. The type names
 * the row and its button, picks the sign and tells `AudioSwitch` what it switches: 'effect' gives
 * `effectRow`, `effectBtn` and the picture 'sounds'. The switch holds both of its faces and a
 * handle as children of the button.
 */
const row = (type: 'music' | 'effect', text: string, y: number): Prefab =>
  node(
    `${type}Row`,
    { at: [0, y] },
    plate('plate', [540, 130], 0xddf0fb),
    sprite('sign', { at: [-208, 0], picture: type === 'music' ? 'music' : 'sounds' }),
    label('text', text, { at: [-60, 0], size: [190, 60], fontSize: 42 }),
    node(
      `${type}Btn`,
      { at: [176, 0], size: [148, 88] },
      [has(AudioSwitch, { type })],
      sprite('on', { picture: 'switch-on' }, whiteLabel('onText', '开', 'green', { at: [-30, 2], fontSize: 32 })),
      sprite('off', { picture: 'switch-off' }, whiteLabel('offText', '关', 'grey', { at: [30, 2], fontSize: 32 })),
      sprite('switchHandle', { picture: 'switch-handle' }),
    ),
  );

/**
 * The rows are 130 high and 152 apart, from 14 to -138, which leaves 22 between them. `Settings`
 * binds `noBtn` as the way to close.
 */
export default popup(
  'Set',
  has(Settings),
  {
    at: [0, -50],
    size: [620, 440],
    frame: 'blue',
    title: '游戏设置',
    ribbon: { at: [0, 163], width: 440, colour: 'blue' },
    guest: 'guest-settings',
    behind: [
      sprite('note', { at: [-180, 300], picture: 'note' }),
      sprite('notes', { at: [180, 310], picture: 'notes' }),
    ],
  },
  row('music', '游戏音乐', 14),
  row('effect', '游戏音效', -138),
  sprite('noBtn', { at: [300, 160], picture: 'close' }),
);

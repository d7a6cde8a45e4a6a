/** The popup that calls friends for help. */
import { has, label, sprite } from '../../../engine/scene/prefab.ts';
import { button, plate, popup, whiteLabel } from '../../../framework/base/look.ts';
import { CryHelp } from './CryHelp.ts';

/**
 * Lays out the call for help, with three friends on a plate and two buttons whose names CryHelp
 * binds. The index of a friend gives both picture and place: (i - 1) * 108 yields -108, 0 and 108,
 * which keeps the row centred on the plate. The share button has no text of its own, since a sign
 * and a label are laid on it side by side.
 */
export default popup(
  'CryHelp',
  has(CryHelp),
  {
    at: [0, -40],
    size: [620, 440],
    frame: 'purple',
    title: '求助好友',
    ribbon: { at: [0, 173], width: 440, colour: 'purple' },
    guest: 'guest-help',
    behind: [
      sprite('sosLeft', { at: [-190, 330], picture: 'sos', angle: 12 }),
      sprite('sosRight', { at: [190, 330], picture: 'sos', angle: -12 }),
    ],
  },
  label('text', '这一关难住你了？\n叫个聪明的朋友来看看！', { at: [0, 62], size: [540, 110], fontSize: 37 }),
  plate('plate', [360, 124], 0xede3ff, { at: [0, -88] }),
  ...[0, 1, 2].map((i) => sprite(`friend${i}`, { at: [(i - 1) * 108, -88], picture: `friend-${i}` })),
  button('giveUpBtn', '放弃', { at: [-155, -258], size: [270, 108], colour: 'grey', fontSize: 46 }),
  button(
    'shareBtn',
    '',
    { at: [155, -258], size: [290, 112], colour: 'green', fontSize: 50 },
    sprite('sign', { at: [-70, 4], picture: 'sign-help' }),
    whiteLabel('help', '求助', 'green', { at: [32, 4], fontSize: 50 }),
  ),
);

/** The developer popup. */
import { has, type Prefab, sprite } from '../../../engine/scene/prefab.ts';
import { button, type Colour, popup, whiteLabel } from '../../../framework/base/look.ts';
import { Cheats } from './Cheats.ts';

/**
 * Lays out the developer popup from a table, in which each entry becomes a wide button with a sign
 * to the left of its text. The first column is the node name to which Cheats binds a handler, so a
 * new entry needs a binding there too.
 */
const ROWS: readonly (readonly [name: string, text: string, colour: Colour, sign: string])[] = [
  ['noAdBtn', '去广告', 'orange', 'sign-no-ads'],
  ['unlockBtn', '解锁所有关卡', 'green', 'sign-unlock-all'],
  ['gmBtn', '海外GM', 'purple', 'sign-debug'],
  ['clearBtn', '清除数据', 'red', 'sign-clear'],
];

/**
 * Rows go down in steps of 112: 134, 22, -90, -202. The sign moves left as the text grows, by half
 * the font size per character plus 36: three characters put it at -102, six at -168.
 */
const row = ([name, text, colour, sign]: (typeof ROWS)[number], i: number): Prefab =>
  button(
    name,
    '',
    { at: [0, 134 - 112 * i], size: [500, 94], colour, fontSize: 44 },
    sprite('sign', { at: [-(text.length * 22 + 36), 4], picture: sign }),
    whiteLabel('what', text, colour, { at: [30, 4], fontSize: 44 }),
  );

export default popup(
  'Cheats',
  has(Cheats),
  {
    at: [0, -20],
    size: [620, 560],
    frame: 'orange',
    title: '金手指',
    ribbon: { at: [0, 252], width: 400, colour: 'red' },
    guest: 'guest-debug',
    behind: [sprite('wand', { at: [-190, 360], picture: 'wand' })],
  },
  ...ROWS.map(row),
  sprite('close', { at: [300, 250], picture: 'close' }),
);

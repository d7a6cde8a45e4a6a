/** The level list of a theme, under its banner. */
import { Button } from '../../../engine/parts/Button.ts';
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, mask, node, shape, sprite } from '../../../engine/scene/prefab.ts';
import { drop, rise } from '../../../framework/base/entrances.ts';
import { and, backdrop, button, face, INK, whiteLabel } from '../../../framework/base/look.ts';
import { RecycleScroll } from '../../../framework/component/RecycleScroll.ts';
import topBar from '../../item/TopBar/prefab.ts';
import { LevelSelect } from './LevelSelect.ts';
import { LevelSelectItem } from './LevelSelectItem.ts';

/**
 * With the spacing of 24 a row takes up 148, so six whole rows fit into the window of 938.
 * LevelSelect reckons with that 6 when it scrolls, so a change of height belongs in both places.
 */
const ROW = [680, 124] as const;
/**
 * A mark 112 wide centred here ends at 332, which leaves 8 to the row's edge at 340.
 */
const END = 276;
/** What stands at the row's end looks like a button, but the whole row is one. */
const mark = (name: string, colour: 'green' | 'orange', sign: string) =>
  node(
    name,
    { at: [END, 0], active: false },
    face('base', `button-${colour}`, [112, 88]),
    face('plate', `button-${colour}-face`, [112, 88]),
    sprite('sign', { at: [0, 4], picture: sign }),
  );

/**
 * `win`, `pass`, `videoIcon` and `lock` share one place and must be named like the row states,
 * because LevelSelectItem finds them by those names. Two of them start active, which does not
 * matter once setData() has set all four. The title is 340 wide around 34, so it begins at -136,
 * in line with the level's number above it. The shade is 2 smaller than the picture on each side,
 * so it stays within the frame.
 */
const row = node(
  'LevelSelectItem',
  { size: ROW },
  [has(Button, { press: 'none' }), has(LevelSelectItem)],
  face('plate', 'row', ROW),
  sprite('icon', { at: [-242, 3], size: [172, 102] }),
  shape('shade', { at: [-242, 3] }, (pen) => pen.rect(-84, -49, 168, 98, 16).fill(INK, 0.5)),
  face('iconFrame', 'picture-frame', [172, 102], { at: [-242, 3] }),
  label('level', '', { at: [-136, 30], anchor: [0, 0.5], fontSize: 26, weight: 900, colour: '#E2682A' }),
  label('title', '', { at: [34, -14], size: [340, 62], fontSize: 34, align: 'left' }),
  sprite('win', { at: [END, 0], picture: 'done' }),
  mark('pass', 'green', 'sign-play'),
  mark('videoIcon', 'orange', 'sign-film'),
  sprite('lock', { at: [END, 0], picture: 'lock', scale: 0.86 }),
  sprite('new', { at: [326, 52], picture: 'badge-new', scale: 0.8, active: false }),
);

/**
 * Shared by the paper and the scroll window, so that both stretch by the same rule and the list
 * keeps to its paper.
 */
const down = [has(Widget, { fill: 'down' })];

/**
 * The `content` node starts with no height and is anchored at its top, so it grows downwards as
 * rows come in. The one row inside it is the pattern from which RecycleScroll makes the list. On
 * the banner, the dark strip reaches from -100 to -34 and so lies along the lower edge; the name
 * is anchored at its left end and the progress at its right, so longer texts grow towards the
 * middle.
 */
export default node(
  'LevelSelect',
  { size: [750, 1334] },
  [has(LevelSelect)],
  backdrop(),
  and(
    button(
      'moreModeBtn',
      '',
      { at: [240, 615], size: [246, 88], colour: 'teal', fontSize: 34, active: false },
      sprite('sign', { at: [-82, 4], picture: 'sign-themes', scale: 0.8 }),
      whiteLabel('more', '更多模式', 'teal', { at: [26, 4], size: [160, 60], fontSize: 34 }),
    ),
    drop(0.08, 'TR'),
  ),
  node(
    'banner',
    { at: [0, 446] },
    drop(0.1),
    sprite('icon', { size: [702, 200] }),
    shape('strip', { at: [0, -67] }, (pen) => pen.rect(-351, -33, 702, 66).fill(INK, 0.66)),
    face('bannerFrame', 'picture-frame', [702, 200]),
    whiteLabel('name', '', 'purple', { at: [-320, -70], anchor: [0, 0.5], fontSize: 44 }),
    whiteLabel('level', '', 'yellow', { at: [320, -70], anchor: [1, 0.5], fontSize: 44, colour: '#FFC93C' }),
  ),
  node(
    'list',
    { at: [0, -160], size: [726, 966] },
    rise(0.05),
    face('paper', 'paper', [726, 966], {}, down),
    mask(
      'scroll',
      { size: [726, 938] },
      [has(ScrollView), has(RecycleScroll, { spacing: 24 }), ...down],
      node('content', { size: [726, 0], anchor: [0.5, 1] }, row),
    ),
  ),
  topBar,
);

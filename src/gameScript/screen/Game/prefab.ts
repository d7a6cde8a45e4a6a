/** The game screen: everything around a level. */
import { editBox } from '../../../engine/parts/prefabs.ts';
import { has, label, mask, node, type Prefab, ref, shape, sprite } from '../../../engine/scene/prefab.ts';
import { cornerButton, drop } from '../../../framework/base/entrances.ts';
import { backdrop, button, face, INK, plate, whiteLabel } from '../../../framework/base/look.ts';
import { counters } from '../../item/TopBar/prefab.ts';
import { bottomBar } from './barPrefab.ts';
import { Column } from './Column.ts';
import { Countdown } from './Countdown.ts';
import { DeveloperStrip } from './DeveloperStrip.ts';
import { Game } from './Game.ts';
import { TaskStrip } from './TaskStrip.ts';

/**
 * Starts inactive, so a level without a time limit needs no step to hide it. Countdown receives
 * this node, its pill and its text by path from the screen's root; renaming a child here means
 * changing those paths too.
 */
const clock = node(
  'time2',
  { at: [156, 615], size: [200, 54], active: false },
  drop(0.08, 'TR'),
  sprite('pill', { size: [200, 54], picture: 'pill', tint: 0x5b4a72 }),
  sprite('stopwatch', { at: [-88, 2], picture: 'stopwatch' }),
  label('time', '', { at: [18, 0], scale: 0.7, fontSize: 38, weight: 900, colour: '#FFFFFF' }),
);

/**
 * The refs bind the two labels to TaskStrip's `number` and `task`; a text written before they are
 * bound is dropped. The number's box ends at -251 and the title's begins at -217, so the two
 * cannot run into each other while their texts keep to their boxes.
 */
const taskStrip = node(
  'taskStrip',
  { at: [0, 508], size: [726, 84] },
  [has(TaskStrip, { number: ref('number'), task: ref('title') }), ...drop(0.1)],
  face('strip', 'task-strip', [726, 84]),
  whiteLabel('number', '', 'orange', { at: [-302, 2], size: [102, 40], fontSize: 30 }),
  label('title', '', { at: [62, 0], size: [558, 70], fontSize: 36 }),
);

/** Lines at the column's edges; what lies beside them is the pattern behind everything. */
const edges = shape('edges', { active: false }, (pen) => {
  // Each line is 9 wide and centred on its x, so the right one covers 495.5 to 504.5. The height
  // of 4000 matches the column's mask.
  for (const x of [-500, 500]) pen.rect(x - 4.5, -2000, 9, 4000).fill(INK);
});

/**
 * The name goes to the edit box itself, which is how the two fields stay apart: both have children
 * called `back` and `typed`.
 */
const idField = (name: string, x: number, placeholder: string): Prefab =>
  editBox(
    name,
    { at: [x, -36], size: [150, 76], kind: 'number', placeholder },
    face('back', 'field', [150, 76]),
    label('typed', '', { size: [120, 56], fontSize: 26 }),
  );

/**
 * Hidden until it is switched on. `clickAmountNode` has no picture; it lies over the `levelID`
 * label and is 76 high where the label is 40, which makes the small text easier to hit.
 */
const developerStrip = node(
  'cheats',
  { at: [0, 340], size: [740, 190], active: false },
  [has(DeveloperStrip)],
  plate('cheatsPlate', [740, 190], 0x3d2436, { opacity: 153 }),
  label('levelID', '', { at: [-250, 50], size: [220, 40], fontSize: 22, colour: '#FFFFFF' }),
  label('bms', '', { at: [0, 50], size: [240, 40], fontSize: 22, colour: '#FFFFFF' }),
  label('flag', '', { at: [250, 50], size: [220, 40], fontSize: 22, colour: '#FFFFFF' }),
  // a tap on the stage's number asks for one thing more of what its level counts
  node('clickAmountNode', { at: [-250, 50], size: [220, 76] }),
  idField('developID', -285, '开发id'),
  button('developBtn', '确定', { at: [-156, -36], size: [88, 80], colour: 'green', fontSize: 30 }),
  idField('orderID', -25, '顺序id'),
  button('orderBtn', '确定', { at: [104, -36], size: [88, 80], colour: 'green', fontSize: 30 }),
  button('hideUIBtn', '隐藏UI', { at: [218, -36], size: [122, 80], colour: 'purple', fontSize: 28 }),
  button('screenshotBtn', '截图', { at: [324, -36], size: [84, 80], colour: 'orange', fontSize: 28 }),
);

/**
 * The refs are paths from this root, so `time2/pill` depends on the clock being its direct child.
 * The level, the task strip and the bar sit inside the masked column and are cut at its sides; at
 * 4000 high the mask does not cut a 1334 screen at top or bottom. The corner buttons, counters,
 * clock and developer strip stand outside the column and are not cut by it.
 */
export default node(
  'Game',
  { size: [750, 1334] },
  [has(Game), has(Countdown, { clock: ref('time2'), pill: ref('time2/pill'), time: ref('time2/time') })],
  backdrop(),
  mask(
    'column',
    { size: [750, 4000] },
    [has(Column, { edges: ref('edges') })],
    node('level', { size: [750, 1334] }),
    taskStrip,
    bottomBar,
  ),
  cornerButton('backBtn', -319, 'blue', 'sign-home', 0),
  counters(-270),
  clock,
  cornerButton('restartBtn', 319, 'orange', 'sign-restart', 0.12),
  edges,
  developerStrip,
);

/** The game screen: everything around a level. */
import { Layout } from '../../../engine/parts/Layout.ts';
import { editBox } from '../../../engine/parts/prefabs.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, mask, node, type Part, type Prefab, ref, shape, sprite } from '../../../engine/scene/prefab.ts';
import { and, backdrop, button, face, INK, plate, whiteLabel } from '../../../framework/base/look.ts';
import { Entrance } from '../../../framework/component/Entrance.ts';
import { keyCounter } from '../../item/Key/prefab.ts';
import { powerCounter } from '../../item/Power/prefab.ts';
import { bottomBar } from './barPrefab.ts';
import { Column } from './Column.ts';
import { Countdown } from './Countdown.ts';
import { DeveloperStrip } from './DeveloperStrip.ts';
import { Game } from './Game.ts';
import { TaskStrip } from './TaskStrip.ts';

/** A node that keeps to a corner and comes from above. */
const inCorner = (edge: 'TL' | 'TR', delay: number): Part[] => [has(Widget, { edge }), has(Entrance, { delay })];

const corner = (name: string, x: number, colour: 'blue' | 'orange', sign: string) =>
  button(
    name,
    '',
    { at: [x, 615], size: [88, 88], colour, fontSize: 0 },
    sprite('sign', { at: [0, 4], picture: sign }),
  );

const topLeftBar = node(
  'topLeftBar',
  { at: [-115, 615], size: [310, 88] },
  [has(Layout, { spacing: 9, align: 'start' }), ...inCorner('TL', 0.04)],
  powerCounter,
  keyCounter,
);

const clock = node(
  'time2',
  { at: [156, 615], size: [200, 54], active: false },
  inCorner('TR', 0.08),
  sprite('pill', { size: [200, 54], picture: 'pill', tint: 0x5b4a72 }),
  sprite('stopwatch', { at: [-88, 2], picture: 'stopwatch' }),
  label('time', '', { at: [18, 0], scale: 0.7, fontSize: 38, weight: 900, colour: '#FFFFFF' }),
);

const taskStrip = node(
  'taskStrip',
  { at: [0, 508], size: [726, 84] },
  [has(TaskStrip, { number: ref('number'), task: ref('title') }), has(Entrance, { delay: 0.1 })],
  face('strip', 'task-strip', [726, 84]),
  whiteLabel('number', '', 'orange', { at: [-302, 2], size: [102, 40], fontSize: 30 }),
  label('title', '', { at: [62, 0], size: [558, 70], fontSize: 36 }),
);

/** Lines at the column's edges; what lies beside them is the pattern behind everything. */
const edges = shape('edges', { active: false }, (pen) => {
  for (const x of [-500, 500]) pen.rect(x - 4.5, -2000, 9, 4000).fill(INK);
});

const idField = (name: string, x: number, placeholder: string): Prefab =>
  editBox(
    name,
    { at: [x, -36], size: [150, 76], kind: 'number', placeholder },
    face('back', 'field', [150, 76]),
    label('typed', '', { size: [120, 56], fontSize: 26 }),
  );

const developerStrip = node(
  'cheats',
  { at: [0, 340], size: [740, 190], active: false },
  [has(DeveloperStrip)],
  plate('cheatsPlate', [740, 190], 0x3d2436, { opacity: 153 }),
  label('levelID', '', { at: [-250, 50], size: [220, 40], fontSize: 22, colour: '#FFFFFF' }),
  label('bms', '', { at: [0, 50], size: [240, 40], fontSize: 22, colour: '#FFFFFF' }),
  label('flag', '', { at: [250, 50], size: [220, 40], fontSize: 22, colour: '#FFFFFF' }),
  idField('developID', -285, '开发id'),
  button('developBtn', '确定', { at: [-156, -36], size: [88, 80], colour: 'green', fontSize: 30 }),
  idField('orderID', -25, '顺序id'),
  button('orderBtn', '确定', { at: [104, -36], size: [88, 80], colour: 'green', fontSize: 30 }),
  button('hideUIBtn', '隐藏UI', { at: [276, -36], size: [150, 80], colour: 'purple', fontSize: 30 }),
);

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
  and(corner('backBtn', -319, 'blue', 'sign-home'), inCorner('TL', 0)),
  topLeftBar,
  clock,
  and(corner('restartBtn', 319, 'orange', 'sign-restart'), inCorner('TR', 0.12)),
  edges,
  developerStrip,
);

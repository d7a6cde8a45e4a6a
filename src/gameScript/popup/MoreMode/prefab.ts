/** The panel with further themes. */
import { ScrollView } from '../../../engine/parts/ScrollView.ts';
import { Widget } from '../../../engine/parts/Widget.ts';
import { has, label, mask, node, sprite } from '../../../engine/scene/prefab.ts';
import { dimmer, face, titleRibbon } from '../../../framework/base/look.ts';
import { RecycleScroll } from '../../../framework/component/RecycleScroll.ts';
import card from '../../item/MoreModeItem/prefab.ts';
import { MoreMode } from './MoreMode.ts';

/** Places count from the panel's upper edge. */
export default node(
  'MoreMode',
  { size: [750, 1334] },
  [has(MoreMode)],
  dimmer(),
  node(
    'root',
    { at: [0, -667], size: [750, 1000], anchor: [0.5, 1], blocks: true },
    // Its lower corners lie below the screen.
    face('panel', 'panel-teal', [750, 1080], { at: [0, -540] }, [has(Widget, { fill: 'column' })]),
    node(
      'scroll',
      { at: [0, -536], size: [714, 912] },
      [has(ScrollView), has(RecycleScroll, { spacing: 16 })],
      mask('window', { size: [714, 912] }, node('content', { size: [714, 0], anchor: [0.5, 1] }, card)),
    ),
    label('empty', '新主题正在路上', { at: [0, -420], fontSize: 38, active: false }),
    titleRibbon('更多模式', { at: [0, -7], width: 480, colour: 'red' }),
    sprite('close', { at: [316, -27], picture: 'close' }),
  ),
);

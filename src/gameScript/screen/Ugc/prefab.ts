/** The building site where players will make levels. */
import { has, label, node, shape, sprite } from '../../../engine/scene/prefab.ts';
import { drop } from '../../../framework/base/entrances.ts';
import { and, backdrop, INK, titleRibbon } from '../../../framework/base/look.ts';
import topBar from '../../item/TopBar/prefab.ts';
import { Ugc } from './Ugc.ts';

/**
 * Lays out a notice that players' levels are still to come. `site` is not placed in the tree here:
 * Ugc receives it as `levelPrefab` and adds it under the empty `level` on loading.
 */
const site = node(
  'site',
  {},
  sprite('picture', { picture: 'building-site' }),
  label('notYet', '玩家关卡施工中', { at: [0, 282], size: [530, 80], fontSize: 62 }),
  label('soon', '你来出题的那一天，不远了！', { at: [0, 206], size: [530, 50], fontSize: 38, colour: '#E0445A' }),
  shape('edges', {}, (pen) => {
    // Both bars stand outside the 750 wide layout, which ends at 375 on either side.
    for (const x of [-500, 500]) pen.rect(x - 4.5, -2000, 9, 4000).fill(INK);
  }),
);

export default node(
  'Ugc',
  { size: [750, 1334] },
  [has(Ugc, { levelPrefab: site })],
  backdrop(),
  node('level'),
  and(titleRibbon('玩家关卡', { at: [0, 508], width: 480, colour: 'orange' }), drop(0.1)),
  topBar,
);

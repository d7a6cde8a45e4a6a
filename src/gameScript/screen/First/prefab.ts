/** The first scene: a plain splash until the program is complete. */
import { has, label, node, shape } from '../../../engine/scene/prefab.ts';
import { First } from './First.ts';

export default node(
  'First',
  { size: [750, 1334] },
  [has(First)],
  shape('splash', {}, (pen) => pen.rect(-1500, -1500, 3000, 3000).fill('#41B6F2')),
  label('Loading', 'Loading...', { at: [0, -496], fontSize: 36, colour: '#FFFFFF', weight: 900 }),
);

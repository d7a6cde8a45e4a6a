import { change, cutTo, effect, say, type TokenOptions } from '../../../common/drag/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Where the enemy stands after five things, and after ten. */
const PEAKS = [
  { x: 332, y: 188, scale: 0.8 },
  { x: -306, y: 82, scale: 1.1 },
];
const changed = new WeakMap<Node, number>();
/** With every fifth thing he is a peak nearer. */
const comes = change('far', (foe) => {
  const count = (changed.get(foe) ?? 0) + 1;
  changed.set(foe, count);
  const peak = count % 5 === 0 && PEAKS[count / 5 - 1];
  if (peak) foe.tween().to(0.5, peak, { ease: 'quadOut' }).start();
});
const SOUNDS = {
  1: 'camera',
  2: 'swoosh',
  3: 'page',
  4: 'horse',
  5: 'bonk',
  6: 'till',
  7: 'coin',
  8: 'zap',
  9: 'jasmine',
  10: 'snap',
  11: 'click',
  12: 'spray',
  13: 'phone',
  14: 'saw',
  15: 'cloth',
} as const;

export default {
  closing: [effect('snap'), cutTo('feast'), say('foe')],
  runs: Object.fromEntries(Object.entries(SOUNDS).map(([id, sound]) => [id, [effect(sound), comes]])),
} satisfies TokenOptions;

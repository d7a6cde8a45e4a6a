import { actor, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Three rows of benches on either side. */
const bench = (side: -1 | 1, i: number): XY => [side * (62 + (i % 5) * 66), 164 - Math.floor(i / 5) * 124];
const [shade = [], sun = []] = Object.values(level.groups);

export default pileScene({
  id: -23064,
  level,
  texts,
  rows: 3,
  scenery: [
    sprite('porpoise=porpoise', { at: [0, 260], active: false }),
    actor('captain', [150, 240], { scale: 0.36 }),
  ],
  areas: { 1: { at: [-190, 60], size: [370, 560] }, 2: { at: [190, 60], size: [370, 560] } },
  pieces: Object.fromEntries([
    ...shade.map((id, i) => [id, { at: bench(-1, i), z: i }] as const),
    ...sun.map((id, i) => [id, { at: bench(1, i), z: i }] as const),
  ]),
});

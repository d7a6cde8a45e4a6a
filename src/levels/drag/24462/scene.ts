import { actor, label, mask, node, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level, { LENGTH, SEGMENTS, segment } from './index.ts';
import texts from './texts.ts';

const mat = (i: number): XY => [((i % 6) - 2.5) * 121, 406 - Math.floor(i / 6) * 100];
/** Somebody behind the belt, seen from the waist up, and how he looks in the end. */
const behindBelt = (now: string, then: string, x: number) => [
  actor(now, [x, -314], { scale: 0.88 }),
  actor(then, [x, -314], { scale: 0.88, active: false }),
];
const names = Object.values(texts.names);

export default pileScene({
  id: -24462,
  level,
  texts,
  deals: 'open',
  scenery: [
    ...behindBelt('grandma', 'glad', -284),
    ...behindBelt('left', 'leftGlad', -96),
    ...behindBelt('right', 'rightGlad', 92),
    ...behindBelt('manager', 'managerGlad', 284),
    sprite('counter=counter', { at: [0, -279] }),
    node(
      'ConveyorBelt',
      {},
      ...Array.from({ length: SEGMENTS }, (_, i) => {
        const [x, y] = segment(i);
        return mask(
          `belt${i + 1}`,
          { at: [x, y], size: [LENGTH, 120] },
          node('run', {}, sprite('slats=slats', { at: [-x, 0] })),
        );
      }),
    ),
    ...names.map((_, i) => sprite(`mat=mat${i + 1}`, { at: mat(i) })),
    node(
      'ShiwuContent',
      {},
      ...names.map((name, i) =>
        label(`shiwu_${i + 1}`, name, { at: [mat(i)[0], mat(i)[1] - 33], size: [104, 26], fontSize: 22, weight: 900 }),
      ),
    ),
    sprite('dumplings=dumplings', { at: [0, -240], active: false }),
  ],
  pieces: Object.fromEntries(
    names.map((_, i) => [i + 1, { at: [mat(i)[0], mat(i)[1] + 14], from: [0, -206], scale: 0.86 }]),
  ),
});

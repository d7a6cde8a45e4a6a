import { actor, label, node, pileScene, sprite, type XY } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const mat = (i: number): XY => [((i % 6) - 2.5) * 121, 394 - Math.floor(i / 6) * 117];
const names = Object.values(texts.names);

export default pileScene({
  id: -24462,
  level,
  texts,
  deals: 'open',
  scenery: [
    node(
      'ConveyorBelt',
      {},
      node('slatsFar', {}, sprite('slats=far', { at: [0, -206] })),
      node('slatsNear', {}, sprite('slats=near', { at: [0, -352] })),
    ),
    ...names.map((_, i) => sprite(`mat=mat${i + 1}`, { at: mat(i) })),
    node(
      'ShiwuContent',
      {},
      ...names.map((name, i) =>
        label(`shiwu_${i + 1}`, name, { at: [mat(i)[0], mat(i)[1] - 38], size: [104, 28], fontSize: 22, weight: 900 }),
      ),
    ),
    actor('grandma', [-300, -152], { scale: 0.33 }),
    actor('glad', [-300, -152], { scale: 0.33, active: false }),
    actor('manager', [300, -152], { scale: 0.33 }),
    sprite('dumplings=dumplings', { at: [0, -240], active: false }),
  ],
  pieces: Object.fromEntries(
    names.map((_, i) => [i + 1, { at: [mat(i)[0], mat(i)[1] + 16], from: [0, -206], scale: 0.92 }]),
  ),
});

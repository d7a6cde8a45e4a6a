import {
  actor,
  backdrop,
  cutTo,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default levelScene(
  {
    id: -22758,
    level,
    texts,
    props: { configs: ['11_1', '11_0', '11_1', '11_0'], closing: [cutTo('peace')] },
    above: [
      lastScene(
        'peace',
        sprite('sleepers=sleepers', { at: screenSpot(500, 1240), ownOrigin: true }),
        actor('payer', screenSpot(222, 1320), { scale: 0.88 }),
        actor('host', screenSpot(772, 1320), { scale: 0.88 }),
      ),
    ],
  },
  backdrop(),
  node('creatLayer', { at: [0, -4] }),
  actor('landlady', [-282, -462], { scale: 0.66 }),
  actor('zhongLi', [282, -462], { scale: 0.66 }),
  sprite('bar', { picture: 'common/tray', at: [0, -372], size: [330, 142] }),
  node(
    'groups',
    { at: [0, -372] },
    ...[-76, 76].map((x) =>
      node(
        'node_group',
        { at: [x, 0] },
        sprite('hole', { picture: 'common/slot-empty', size: [110, 106] }),
        node('pos'),
      ),
    ),
  ),
  node('topLayer'),
  node('touchLayer', { size: [750, 760], at: [0, 74] }),
  node(
    'pres',
    { active: false },
    node(
      'pre_item',
      { active: false, size: [112, 162] },
      sprite('chair=chair', { at: [0, -14] }),
      sprite('img', { size: [88, 88], at: [0, 8] }),
    ),
    node('pre_eff', { active: false }, actor('sk', [0, 0])),
  ),
  node('icons', { active: false }, ...Array.from({ length: 44 }, (_, i) => sprite(`${i + 2}=${i + 2}`))),
);

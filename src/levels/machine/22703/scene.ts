import { actor, backdrop, label, levelScene, node, scroll, sprite } from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { PASSAGE, RADICALS, ROWS } from './texts.ts';

export default levelScene(
  {
    id: -22703,
    level,
    texts,
    props: { text: PASSAGE, configuration: JSON.stringify(ROWS) },
    above: [
      sprite(
        'TipsEffect',
        { at: [0, 508], size: [726, 84], picture: 'common/bubble', active: false, z: 901 },
        label('text', '', { size: [680, 70], fontSize: 36 }),
      ),
    ],
  },
  backdrop(),
  node(
    'Panel',
    { at: [0, 346], size: [696, 184], z: 5 },
    sprite('Background', { picture: 'common/relationship.bg', size: [696, 184] }),
    scroll('ScrollView', {
      size: [660, 136],
      content: 'List',
      scroll: { way: 'vertical' },
      layout: { way: 'grid', columns: 12, rowSpacing: 12 },
    }),
  ),
  node('Group'),
  sprite('shelf', { picture: 'common/tray', at: [0, -228], size: [382, 112] }),
  ...[-120, 0, 120].map((x) => sprite('place', { picture: 'common/slot-empty', at: [x, -228], size: [100, 96] })),
  node('Staging', { at: [0, -228] }),
  sprite('box', { picture: 'common/tray', at: [0, -372], size: [700, 122] }),
  node('Collection', { at: [0, -372] }),
  actor('effect', [0, -372], { active: false }),
  node(
    'pres',
    { active: false },
    sprite(
      'pre_tile',
      { picture: 'common/tile', size: [84, 85], active: false },
      sprite('Picture', { size: [62, 62] }),
    ),
    label('pre_character', '', { size: [55, 56], fontSize: 46, weight: 900, colour: '#DCCBA6', active: false }),
  ),
  node('atlas', { active: false }, ...RADICALS.map((_, i) => sprite(`c${i + 1}=c${i + 1}`))),
);

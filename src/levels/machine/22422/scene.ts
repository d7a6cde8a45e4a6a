import {
  actor,
  backdrop,
  cutTo,
  label,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { DATA } from './texts.ts';

/** Four rows, none of them quite straight: whoever packed this was late too. */
const places = DATA.configs.map((_, i) => {
  const row = Math.floor(i / 7);
  const inRow = row === 3 ? 6 : 7;
  const x = ((i % 7) - (inRow - 1) / 2) * 99 + ((i * 37) % 15) - 7;
  return node(`slot${i}`, { at: [x, 322 - row * 124 + ((i * 53) % 31) - 15] });
});

export default levelScene(
  {
    id: -22422,
    level,
    texts,
    props: { closing: [cutTo('river')] },
    above: [
      lastScene(
        'river',
        actor('angler', screenSpot(640, 930), { scale: 0.62 }),
        sprite('hooked=hooked', { at: screenSpot(0, 0), ownOrigin: true }),
        sprite('scooter=parked', { at: screenSpot(690, 1262), scale: 1.15 }),
        actor('salutes', screenSpot(330, 1330), { scale: 1.12 }),
      ),
    ],
  },
  backdrop(),
  sprite('mat', { picture: 'common/relationship.bg', at: [0, 140], size: [736, 560] }),
  sprite('clockPlate', { picture: 'common/pill', at: [0, 424], size: [240, 50], tint: 0x5b4a72 }),
  label('lbTime', '', { at: [0, 424], size: [220, 40], fontSize: 28, weight: 900, colour: '#FFFFFF' }),
  actor('rider', [-262, -462], { scale: 0.72 }),
  sprite('scooter=scooter', { at: [262, -392] }),
  sprite('basket', { picture: 'common/tray', at: [10, -300], size: [380, 142] }),
  node(
    'groups',
    { at: [10, -300], size: [380, 150] },
    ...[-114, 0, 114].map((x) =>
      node(
        'node_group',
        { at: [x, 0] },
        sprite('hole', { picture: 'common/slot-empty', size: [104, 104] }),
        node('pos'),
      ),
    ),
  ),
  node('creatLayer', {}, ...places),
  node('topLayer'),
  node('touchLayer', { size: [750, 920], at: [0, -10] }),
  node(
    'pres',
    { active: false },
    node('pre_item', { active: false, size: [100, 100] }, sprite('img', { size: [92, 92] })),
    node('pre_eff', { active: false }, actor('sk', [0, 0])),
  ),
  node('icons', { active: false }, ...DATA.configs.map(({ iconName }) => sprite(`${iconName}=${iconName}`))),
);

/*
 * Builds the delivery level by handing its settings, and then its nodes, to levelScene. A position
 * on the rack is computed for each entry of DATA.configs, and these slots become the children of
 * creatLayer. The labels for the clock and the notes start without text. What lies under pres and
 * icons is inactive, yet the icon sprites let a thing's picture be looked up by its icon name.
 */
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
  standing,
} from '../../../common/machine/index.ts';
import level from './index.ts';
import texts, { DATA } from './texts.ts';

/** Everything stands on a board of the rack: three of seven, one of six. */
const places = DATA.configs.map((_, i) => {
  // Slots 0 to 20 fill three rows, so 21 to 26 fall into row 3.
  const row = Math.floor(i / 7);
  const inRow = row === 3 ? 6 : 7;
  // Taking off half of the last column's index centres a row on x = 0: seven slots run from -297
  // to 297, six from -247.5 to 247.5. Slot 26 lands at (247.5, -4).
  return node(`slot${i}`, { at: [((i % 7) - (inRow - 1) / 2) * 99, 350 - row * 118] });
});

/**
 * The name river has to be the same in closing and in lastScene.
 */
export default levelScene(
  {
    id: -22422,
    level,
    texts,
    props: { closing: [cutTo('river')] },
    above: [
      lastScene(
        'river',
        standing('pier', screenSpot(770, 862)),
        actor('angler', screenSpot(770, 862), { scale: 0.82 }),
        standing('parked', screenSpot(670, 1330)),
        actor('caught', screenSpot(372, 1004)),
        standing('line', screenSpot(0, 0)),
      ),
    ],
  },
  backdrop(),
  sprite('clockPlate', { picture: 'common/pill', at: [-250, -112], size: [230, 46], tint: 0x5b4a72 }),
  label('lbTime', '', { at: [-250, -112], size: [210, 38], fontSize: 26, weight: 900, colour: '#FFFFFF' }),
  // Who comes next is seen as well, and may want the same thing.
  sprite(
    'nextSlip',
    { picture: 'common/card', at: [206, 424], size: [276, 50], tint: 0xd9d2ea },
    label('nextNote', '', { size: [262, 40], fontSize: 23, weight: 900, colour: '#5B4A72' }),
  ),
  sprite(
    'slip',
    { picture: 'common/card', at: [-142, 428], size: [410, 64] },
    label('note', '', { size: [386, 48], fontSize: 33, weight: 900, colour: '#4A3B32' }),
  ),
  actor('rider', [10, -452], { scale: 0.96 }),
  standing('scooter', [10, -466]),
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

import { actor, lastScene, screenSpot, sentences, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const { board, ...page } = sentences(
  texts.names,
  [
    '肉要[1]，水加到[2]。',
    '葱抓[3]，盐放到我[4]。',
    '糖要[5]，火开到[6]。',
    '煮多久？[7]。煮到隔壁[8]，',
    '锅盖会[9]，先[10]。',
    '咸了，就说是[11]放的。',
    '最后一步：[12]。',
  ],
  { top: 62, pitch: 62, left: -322 },
);
/** Who stands in the lane: place and size. */
const LANE = [
  [-96, 150, 0.46],
  [-6, 192, 0.3],
  [74, 172, 0.38],
  [160, 150, 0.46],
] as const;

export default stripScene({
  id: -23593,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[6, 8]],
  board: [
    sprite('wall=wall'),
    ...LANE.map((_, i) => sprite(`smell${i}=smell${i}`, { at: [-250, 200], ownOrigin: true, active: false })),
    ...LANE.flatMap(([x, y, scale], i) => [
      sprite(`back${i}=away${i}`, { at: [x, y], scale, ownOrigin: true }),
      sprite(`nose${i}=turned${i}`, { at: [x, y], scale, ownOrigin: true, active: false }),
    ]),
    sprite('inside=inside'),
    actor('tastes', [256, -44], { scale: 1, active: false }),
    actor('dances', [250, -84], { scale: 0.94 }),
    sprite('nods=nods', { at: [353, 226], ownOrigin: true, active: false }),
    sprite('page=page'),
    ...board,
  ],
  innocent: [
    sprite('pot=pot', { at: [-256, 212], scale: 1.1 }),
    standing('bath', [-256, 166], { scale: 0.86 }),
    standing('meat', [-112, 122], { scale: 0.92 }),
    actor('comes', [-46, 122], { scale: 0.5 }),
  ],
  above: [
    lastScene(
      'kitchen',
      standing('runs1', screenSpot(480, 800), { scale: 0.4 }),
      standing('runs2', screenSpot(650, 850), { scale: 0.54 }),
      standing('runs3', screenSpot(772, 930), { scale: 0.66 }),
      standing('runs0', screenSpot(496, 950), { scale: 0.7 }),
      standing('sill', screenSpot(500, 960)),
      actor('cat', screenSpot(620, 976), { scale: 0.8 }),
      actor('salts', screenSpot(768, 1350), { scale: 1.2 }),
      standing('bigPot', screenSpot(566, 1160)),
      standing('grains', screenSpot(514, 1018)),
      actor('calls', screenSpot(262, 1356), { scale: 1.34 }),
      standing('shout', screenSpot(372, 916)),
    ),
  ],
});

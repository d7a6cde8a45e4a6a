/*
 * Sets up a strip of sentences with numbered gaps and, beside it, the pictures that act them out.
 * The sentences call returns its own sprites together with page options: the options are spread
 * into stripScene, while the sprites join the painted board at the end of its list. LANE feeds two
 * rows of sprites by the same index, so a smell and a nose belong together by number.
 */
import { actor, lastScene, screenSpot, sentences, sprite, standing, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Twelve gaps run through seven sentences. `board` is taken out of the rest because stripScene
 * gets a board list of its own below, which would otherwise replace these sprites.
 */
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
/** Who comes out into the lane, as soon as the soup has reached them: place and size. */
const LANE = [
  [-96, 150, 0.46],
  [-6, 192, 0.3],
  [74, 172, 0.38],
  [160, 150, 0.46],
] as const;

/**
 * All four smells wait inactive at one spot close to the pot, and each nose waits at its LANE
 * entry. A fifth entry in LANE would also need pictures called smell4 and turned4.
 */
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
    ...LANE.map(([x, y, scale], i) =>
      sprite(`nose${i}=turned${i}`, { at: [x, y], scale, ownOrigin: true, active: false }),
    ),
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
    standing('meat', [-98, 122], { scale: 1.24 }),
    actor('comes', [42, 122], { scale: 0.6 }),
  ],
  above: [
    lastScene(
      'kitchen',
      actor('calls', screenSpot(262, 1360), { scale: 1.3 }),
      standing('bigPot', screenSpot(390, 1190)),
      standing('grains', screenSpot(390, 1100)),
      standing('sack', screenSpot(506, 900)),
      actor('salts', screenSpot(706, 1390), { scale: 1.5 }),
    ),
  ],
});

/*
 * Places the tied couples as loose parts that the level can cut, then adds the figures, the finds
 * and the closing screen. COUPLES gives sprites and finds the same centre, so moving a couple
 * there moves both. Its keys are whole numbers, which JavaScript lists in ascending order, so the
 * order in which they are written has no effect here.
 */
import { actor, findScene, lastScene, screenSpot, spot, sprite, thing } from '../../../common/find/index.ts';
import { COUPLES } from './couples.ts';
import level from './index.ts';
import texts from './texts.ts';

const own = { ownOrigin: true } as const;
/**
 * Picked by id modulo 3: 12 gives 0 and is wound, 10 gives 1 and gets the bow, 2 gives 2 and is
 * knotted.
 */
const THREADS = ['wound', 'thread', 'knotted'] as const;
/** Whom one sees first. */
const large = (id: string) => ({ 1: 1.3, 2: 1.6, 4: 1.4, 6: 1.1, 7: 1.15 })[id] ?? 1;
/**
 * Couple 12 starts switched off; cutting it shows a12 and b12.
 */
const isHidden = (id: string) => id === '12';

/**
 * Makes two halves and a thread, named a, b and thread plus the id, which are the names the
 * level's cuts act on. Distances grow with the scale: couple 2 at 1.6 has its halves 51.2 to each
 * side and its thread at 1.344.
 */
const couple = (id: string) => {
  const [x, y] = COUPLES[id] ?? [0, 0];
  const scale = large(id);
  const active = !isHidden(id);
  return [
    // The slipper ends up in the dog's mouth.
    sprite(`${id}a=a${id}`, { at: [x - 32 * scale, y], scale, active, z: id === '9' ? 1 : 0 }),
    sprite(`${id}b=b${id}`, { at: [x + 32 * scale, y], scale, active }),
    sprite(`${THREADS[Number(id) % 3]}=thread${id}`, { at: [x, y - 34], scale: 0.84 * scale, active }),
  ];
};

/**
 * The raised leg stands at (316, 1172) with its loop at (158, -140), which comes to (474, 1032),
 * and the taut thread starts at (474, 1030). Move one and the other has to follow.
 */
export default findScene({
  id: -20939,
  level,
  texts,
  scenery: [
    sprite('tree=tree', { at: spot(0, 0), ...own }),
    actor('auntie', spot(768, 696), { scale: 0.8 }),
    sprite('tan=tan', { at: spot(778, 744), ...own }),
    ...Object.keys(COUPLES)
      .filter((id) => id !== '1')
      .flatMap(couple),
    sprite('denglong=denglong', { at: spot(548, 490), ...own }),
    sprite('stool=stool', { at: spot(384, 606), ...own, scale: 1.3 }),
    actor('yueLao', spot(384, 594), { scale: 1.3, by: 'lap' }),
    // The cat sits before his stool.
    ...couple('1'),
  ],
  innocent: [
    thing('candle', spot(918, 552)),
    thing('youtiao', spot(840, 556)),
    sprite('ankle=ankle', { at: spot(486, 692), ...own, z: 3 }),
  ],
  finds: Object.fromEntries(
    Object.entries(COUPLES).map(
      ([id, place]) => [id, { at: place, size: [128, 96], painted: !isHidden(id), hidden: isHidden(id) }] as const,
    ),
  ),
  things: { yarn: { picture: 'yarn', at: spot(378, 582) } },
  above: [
    lastScene(
      'moat',
      actor('reels', screenSpot(700, 1240), { scale: 1.15 }),
      sprite('tan=counter', { at: screenSpot(700, 1290), ...own, scale: 1.1 }),
      thing('soup', screenSpot(730, 1066), { scale: 1.5 }),
      sprite('stool=tipped', { at: screenSpot(300, 1190), ...own, scale: 1.1, angle: 24 }),
      sprite('shoe=shoe', { at: screenSpot(408, 1240), ...own, angle: 24 }),
      sprite('leg=leg', { at: screenSpot(316, 1172), ...own }),
      actor('awake', screenSpot(300, 1180), { scale: 1.1, by: 'lap', angle: 24 }),
      sprite('taut=taut', { at: screenSpot(474, 1030), ...own }),
    ),
  ],
});

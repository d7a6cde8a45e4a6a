/*
 * Lays out a stage where six wrong things stand in a room under a lens and four more wait on a
 * page that opens as a close-up. One table of places feeds both the pictures and the spots that
 * count as found, except where a picture sets its own place. The lens repeats the harmless things
 * at the same coordinates in their seen pictures, so a shift in one list has to be made in the
 * other.
 */
import {
  actor,
  closeUp,
  findScene,
  label,
  lastScene,
  node,
  type Prefab,
  screenSpot,
  shape,
  spot,
  sprite,
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Where finds 1 to 6 are caught. The pictures of 2 and 4 stand elsewhere: fake4 is drawn at 390,
 * 290 but found at 440, 200, so moving an entry here leaves those two pictures behind.
 */
const PLACES = {
  1: spot(235, 400),
  2: spot(752, 520),
  3: spot(610, 660),
  4: spot(440, 200),
  5: spot(694, 178),
  6: spot(590, 400),
} satisfies Record<number, XY>;
/**
 * Shared by finds 7 to 10. It is the tripod's own spot, so the two have to move together.
 */
const onPage = { at: spot(240, 660), size: [90, 90] as XY, painted: true };
/**
 * The ring starts hidden and reaches 8 beyond the touch area on each side: a size of 120 by 100
 * gives radii of 68 and 58.
 */
const spotOnPage = (id: number, at: XY, size: XY): Prefab[] => [
  node(`${id}_touchShowNodemap2`, { at, size }),
  shape(`seen${id}`, { at, active: false }, (pen) =>
    pen.ellipse(0, 0, size[0] / 2 + 8, size[1] / 2 + 8).stroke('#FF5C6A', 9),
  ),
];

/**
 * In finds, the entries for 1 and 2 must follow the spread, because the later key wins and brings
 * their size.
 */
export default findScene({
  id: -22823,
  level,
  texts,
  scenery: [
    ...([1, 3, 4, 5, 6] as const).map((id) =>
      sprite(`fake${id}=fake${id}`, { at: id === 4 ? spot(390, 290) : PLACES[id] }),
    ),
    // Larger than who is in it.
    sprite('fake2=fake2', { at: spot(730, 470) }),
    actor('hero', spot(410, 690), { scale: 0.72 }),
    actor('mother', spot(235, 518), { scale: 0.56, active: false }),
    actor('father', spot(762, 628), { scale: 0.56, active: false }),
  ],
  finds: {
    ...Object.fromEntries(Object.entries(PLACES).map(([id, at]) => [id, { at, tiny: true }])),
    // Once they are found out they breathe and talk.
    1: { at: PLACES[1], size: [150, 230], tiny: true, painted: true },
    2: { at: PLACES[2], size: [150, 230], tiny: true, painted: true },
    7: onPage,
    8: onPage,
    9: onPage,
    10: onPage,
  },
  innocent: [
    sprite('mosquito=mosquito', { at: spot(330, 330) }),
    sprite('cactus=cactus', { at: spot(314, 560) }),
    sprite('bird=bird', { at: spot(572, 232) }),
    sprite('stone=stone', { at: spot(530, 586) }),
  ],
  things: { remote: { picture: 'remote', at: spot(640, 588), active: false } },
  taps: [sprite('tripod=changeMap2', { at: spot(240, 660) })],
  lens: {
    at: spot(262, 214),
    zoom: 1.25,
    bg: 'room',
    // What is real is seen through it as well.
    shows: [
      sprite('mosquito=mosquitoSeen', { at: spot(330, 330) }),
      sprite('cactus=cactusSeen', { at: spot(314, 560) }),
      sprite('bird=birdSeen', { at: spot(572, 232) }),
      sprite('stone=stoneSeen', { at: spot(530, 586) }),
      sprite('heroAtHome=heroSeen', { at: spot(410, 690), ownOrigin: true, scale: 0.72 }),
    ],
  },
  above: [
    lastScene(
      'dinner',
      actor('washed', screenSpot(224, 1290), { scale: 0.86 }),
      actor('bear', screenSpot(480, 1310), { scale: 1.44 }),
      actor('cook', screenSpot(776, 1306), { scale: 1.12 }),
      sprite('wash=wash', { at: screenSpot(480, 1150), ownOrigin: true, scale: 1.3 }),
    ),
    closeUp(
      'live',
      sprite(
        'page=page',
        {},
        ...spotOnPage(7, [-196, -190], [120, 100]),
        ...spotOnPage(8, [-90, -330], [260, 64]),
        ...spotOnPage(9, [130, -230], [170, 120]),
        ...spotOnPage(10, [180, 60], [110, 260]),
      ),
      sprite(
        'changeMap1',
        { picture: 'common/answer', at: [0, -520], size: [260, 92] },
        label('lbl', '回荒野', { at: [0, 4], size: [220, 60], fontSize: 36 }),
      ),
    ),
  ],
});

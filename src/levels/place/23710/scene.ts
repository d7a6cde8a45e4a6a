/*
 * Lays out the six pages and the closing screen as data for pagedScene. The page helper gives each
 * page the father, his bubble, the stool and the bear; a call adds its own scenery and front
 * pieces to these, and its other settings pass through unchanged. The node names given here, such
 * as bear3, lap or flowerNode, are the ones the level's rules act on, so both must change
 * together.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The bear sits on its chair and looks on, with one eye. */
const page = (
  title: string,
  year: number,
  wears: readonly number[],
  { scenery = [], front = [], ...more }: Omit<PageParts, 'title' | 'wears'> = {},
): PageParts => ({
  title,
  wears,
  at: [462, 640],
  scenery: [
    ...(year > 1 ? [standing(`calendar${year}`, spot(420, 236))] : []),
    actor(`dad${year}`, spot(706, 640), { scale: year === 6 ? 0.68 : 0.94 }),
    ...scenery,
  ],
  front: [
    ...front,
    bubbleOf(year === 6 ? '爸爸:grandpa' : '爸爸:man', spot(664, 190), { name: `dadSays${year}` }),
    standing('stool', spot(256, 706), { z: 5 }),
    standing(year === 6 ? 'oneEyed=bear' : `oneEyed=bear${year}`, spot(256, 600), { z: 6, scale: 1.25 }),
  ],
  ...more,
});

/**
 * Years count from 1, but the rules count pages from 0: bear3 speaks in page2/dialog. The wears
 * and places of a page together make up its row in PARTS, such as 47 with 48 and 49. On the last
 * page seated starts inactive, until 57 and 59 are both done.
 */
export default pagedScene({
  id: -23710,
  level,
  texts,
  pages: [
    page('五岁，睡前', 1, [44, 60], {
      scale: 1.24,
      places: { 50: [836, 452, 2], 51: [590, 254, 2] },
      innocent: [
        standing('calendar1', spot(420, 236)),
        standing('sewingBox', spot(836, 590)),
        thing('eye', spot(220, 423), [90, 90], { z: 7 }),
      ],
    }),
    page('七岁，上学', 2, [43, 45, 46], { scale: 1.16 }),
    page('十五岁，关门', 3, [47], {
      places: { 48: [588, 280, 1], 49: [588, 600, 3] },
      // The whole door, and the floor before it.
      scenery: [
        node('area_48', { at: spot(588, 320), size: [190, 340] }),
        node('area_49', { at: spot(588, 560), size: [230, 200] }),
      ],
    }),
    page('十八岁，送站', 4, [53, 54], { places: { 52: [590, 580, 2] } }),
    page('二十八岁，出嫁', 5, [56, 58, 61], {
      // Its twin hangs on the door.
      scenery: [node('area_61', { at: spot(530, 400), size: [330, 500] })],
      front: [sprite('flower=flowerNode', { at: spot(730, 452), z: 4 })],
    }),
    page('七十岁，当奶奶', 6, [55, 57], {
      places: { 59: [462, 544, 0] },
      front: [
        node('lap', { at: spot(462, 500), size: [190, 260], z: 3 }),
        actor('seated', spot(462, 640), { z: 2, active: false }),
        sprite('button=button', { at: spot(764, 506), z: 4 }),
      ],
    }),
  ],
  above: [
    lastScene(
      'sewn',
      actor('wife', screenSpot(326, 1440)),
      actor('whole', screenSpot(500, 1400)),
      actor('tailor', screenSpot(692, 1262)),
    ),
  ],
});

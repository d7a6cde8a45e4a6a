/*
 * Lays out a table where the guests of GUESTS own the things REASONS lists for them, with bowls,
 * chairs, two cars and a last scene around it. A guest's index settles figure, seat and whether
 * they start hidden, so the order of GUESTS matters. The stacked bowls, the cars and the figures
 * made from LEFT start inactive.
 */
import {
  actor,
  bubbleOf,
  lastScene,
  node,
  type Owner,
  on,
  placeScene,
  screenSpot,
  spot,
  sprite,
  standing,
} from '../../../common/place/index.ts';
import { AWAY, BOWLS, GUESTS, KERB, LEFT, REASONS, SEATS } from './guests.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A car with its driver in the front window; who rides with him sits behind the picture, too. */
const car = (name: string, picture: string) =>
  node(
    name,
    { at: [-AWAY, KERB], z: 6, active: false },
    actor(`driver=${name}Driver`, [44, 40], { scale: 0.62 }),
    sprite(`${picture}=${name}View`, { ownOrigin: true }),
  );

export default placeScene({
  id: -21998,
  level,
  texts,
  owners: Object.fromEntries(
    GUESTS.map((who, i): [string, Owner] => {
      // Seats repeat after three guests: index 3 gets the same place as index 0, which is why
      // guests from index 3 on start hidden.
      const x = SEATS[i % 3] ?? 0;
      // The heights for the three seats come out as 676, 692 and 662, since the third is raised by
      // 46 after its step of 32. The range in side reaches 88 to both sides of the seat.
      return [
        who,
        {
          figure: `g${i + 1}`,
          at: [x, 676 + (i % 3) * 16 - (i % 3 === 2 ? 46 : 0), 1],
          scale: 0.78,
          wears: REASONS[who] ?? [],
          side: [x - 88, x + 88],
          hidden: i > 2,
        },
      ];
    }),
  ),
  scenery: [
    ...LEFT.map((_, i) => standing(`left${i}`, spot(660, 286), { active: false })),
    actor('bao', spot(226, 684), { scale: 0.78 }),
  ],
  innocent: [
    sprite('pills=pills', { at: on('table', 0.63), z: 4 }),
    sprite('parcel=parcel', { at: on('table', 0.97), z: 4 }),
  ],
  front: [
    ...SEATS.map((x, i) => node(`chair${i + 1}`, { at: spot(x, 460), size: [140, 270], z: 2 })),
    sprite('table=table', { at: spot(566, 640), z: 3 }),
    ...SEATS.flatMap((x, i) =>
      BOWLS.map((nth) =>
        sprite(`more=more${i + 1}${nth}`, {
          at: spot(x - 54, 604 - nth * 27),
          z: 5,
          active: false,
          angle: nth % 2 ? 3 : -4,
        }),
      ),
    ),
    sprite('bowl=move', { at: on('table', 0.5), z: 4 }),
    bubbleOf('鲍奶奶', spot(340, 250), { tail: -100 }),
    car('taxi', 'cab'),
    car('luxuryCar', 'limousine'),
  ],
  above: [
    lastScene(
      'kept',
      actor('eater', screenSpot(571, 1174), { scale: 0.84 }),
      sprite('feast=feast', { at: screenSpot(512, 1226), ownOrigin: true }),
      actor('ladles', screenSpot(366, 1262)),
    ),
  ],
});

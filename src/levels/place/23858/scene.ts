import {
  actor,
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

/** They lie on his shoulder, behind his face. */
const POLES = 35;
const CABLE = 55;
/** What is fitted to a vehicle is drawn in the vehicle's own space, so all of it stands at one place. */
const page = (
  title: string,
  car: string,
  x: number,
  who: readonly [number, number],
  wears: readonly number[],
  fitted: readonly number[],
): PageParts => ({
  title,
  wears,
  places: Object.fromEntries(
    fitted.map((id) => [id, { at: [x, 664, id === POLES ? 0.5 : 2] as const, as: `on${id}` }]),
  ),
  at: who,
  scale: 0.86,
  scenery: [
    actor(car, spot(x, 664)),
    ...fitted.map((id) => node(`area_${id}`, { at: spot(x, 520), size: [360, 330] })),
    // He plugs it in himself, wherever on the car it is held out.
    ...wears.map((id) =>
      id === CABLE
        ? node(`area_${id}`, { at: spot((who[0] + x) / 2, 510), size: [x - who[0] + 380, 350] })
        : node(`area_${id}`, { at: spot(who[0], 510), size: [190, 350] }),
    ),
  ],
});
/** What the father had, and why it no longer does. */
const heirloom = (i: number, x: number, y: number) => ({ innocent: [thing(`heir${i}`, spot(x, y), { z: 3 })] });

export default pagedScene({
  id: -23858,
  level,
  texts,
  pages: [
    {
      ...page('太爷爷的爸爸', 'jiaozi', 592, [322, 676], [38], [35, 36, 37]),
      innocent: [thing('snail', spot(444, 668)), thing('straw', spot(232, 690), { z: 3 })],
    },
    {
      ...page('太爷爷', 'lache', 456, [716, 676], [41, 43], [39, 40, 42]),
      innocent: [thing('heir1', spot(290, 640), { z: 3 }), thing('sprouts', spot(596, 640), { z: 3 })],
    },
    { ...page('爷爷', 'danche', 580, [316, 676], [47], [44, 45, 46]), ...heirloom(2, 640, 428) },
    { ...page('爸爸', 'motuo', 590, [316, 676], [48, 50], [49, 51]), ...heirloom(3, 410, 640) },
    { ...page('马尚', 'qiche', 592, [290, 676], [55], [52, 53, 54, 56]), ...heirloom(4, 746, 532) },
  ],
  above: [
    lastScene(
      'summit',
      standing('parked', screenSpot(176, 1262), { scale: 0.6 }),
      actor('arrives', screenSpot(336, 1322), { scale: 1.05 }),
      actor('waits', screenSpot(664, 1316), { scale: 1.12 }),
      sprite('snail=late', { at: screenSpot(812, 1296), scale: 1.2 }),
    ),
  ],
});

/*
 * Builds five fishing pages and one closing view in a single pagedScene call. Each page spreads
 * its seat from seats.ts through sits, so moving a figure there moves it here as well. Basins,
 * ripples and catches are sprites placed with spot, while the closing view uses screenSpot. The
 * finished scene goes through withCards before it is exported.
 */
import {
  actor,
  lastScene,
  type PageParts,
  pagedScene,
  type Stand,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level from './index.ts';
import { DRAIN, inDrain, SEATS } from './seats.ts';
import texts from './texts.ts';

/**
 * Takes only the place and scale; the rod fields of a seat stay behind. sits('gu') gives at [690,
 * 664] and scale 1.12. SEATS is as const, so its readonly pair needs the cast to Stand.
 */
const sits = (who: keyof typeof SEATS): Pick<PageParts, 'at' | 'scale'> => {
  const { at, scale } = SEATS[who];
  return { at: at as Stand, scale };
};
/** Before whoever is in it. */
const before = (name: string, x: number, y: number) =>
  sprite(`${name}=${name}`, { at: spot(x, y), z: 2, ownOrigin: true });

/** What a water gives in the end. */
const gain = (page: number, x: number, y: number, z = 3) =>
  sprite(`catch${page}=catch${page}`, { at: spot(x, y), z, active: false });
/**
 * The number passed to gain is the page's index from 0, and those catches start inactive. In the
 * closing view inDrain(0, 322 + 100) gives x = 500 + 422 * 0 = 500 and y = 870 + 422 = 1292,
 * straight below the drain's centre.
 */
const scene = pagedScene({
  id: -22205,
  level,
  texts,
  mark: [276, 290],
  pages: [
    {
      title: '水坑：一指深',
      ...sits('gu'),
      wears: [6, 7],
      places: { 5: { at: [694, 668, 0], was: 'bricks' }, 20: [800, 690, 3], 2: [210, 600, 0] },
      innocent: [sprite('closed=closed', { at: spot(226, 296) }), sprite('frog=frog', { at: spot(300, 640), z: 3 })],
      front: [sprite('ripple=ripple', { at: spot(300, 670), ownOrigin: true, z: 3, inner: true }), gain(0, 380, 560)],
    },
    {
      title: '喷泉：鱼在对岸',
      ...sits('han'),
      wears: [3, 23, 75],
      places: { 9: [300, 606, 3], 12: [770, 600, 3] },
      innocent: [sprite('pigeon=pigeon', { at: spot(440, 318) })],
      front: [before('basin', 490, 540), gain(1, 606, 436)],
    },
    {
      title: '井口：得熬到半夜',
      ...sits('wei'),
      wears: [19, 14, 15],
      places: { 8: [470, 440, 0], 13: [300, 530, 3] },
      innocent: [thing('moon', spot(790, 116), [100, 100])],
      front: [before('shaft', 470, 500), gain(2, 590, 230)],
    },
    {
      title: '浴缸：塞子丢了',
      ...sits('qiu'),
      wears: [1, 10],
      places: { 4: [290, 470, 3], 77: { at: [290, 604, 4], as: 'plugged' }, 16: [690, 470, 3] },
      innocent: [thing('tap', spot(740, 420), [90, 110])],
      front: [
        before('tub', 470, 706),
        sprite('leak=leak', { at: spot(290, 604), z: 3, ownOrigin: true }),
        gain(3, 400, 432, 1),
      ],
    },
    {
      title: '冰柜：洞就一点大',
      ...sits('meng'),
      wears: [11, 17, 21],
      places: { 18: [250, 512, 3], 22: [370, 440, 3] },
      innocent: [sprite('price=price', { at: spot(730, 690) })],
      front: [actor('ice', spot(668, 512), { active: false, z: 4, scale: 0.82 })],
    },
  ],
  above: [
    lastScene(
      'yard',
      standing('round', screenSpot(0, 0)),
      actor('gu', screenSpot(...inDrain(0, DRAIN + 100)), { scale: 1.1 }),
      standing('rim', screenSpot(0, 0)),
      sprite('boot=boot', { at: screenSpot(500, 790) }),
    ),
  ],
});

export default withCards(scene);

import {
  actor,
  lastScene,
  node,
  type PageParts,
  pagedScene,
  screenSpot,
  spot,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Where the things hang that she will take for gowns; the sixth is her own. */
const WARES = [spot(828, 96), spot(226, 180), spot(236, 694), spot(384, 176), spot(412, 616)];

/** What is on a sill, a table, a lamp or a sofa until she finds that it suits her. */
const used = (id: number, x: number, y: number) => ({ scenery: [standing(`used${id}`, spot(x, y))] });

/** One shop for all: in the mirror what she sees, round it what is left. */
const page = (
  i: number,
  title: string,
  wears: readonly number[],
  more: Omit<PageParts, 'title' | 'wears'> = {},
): PageParts => {
  const ware = WARES[i];
  return {
    title,
    wears,
    at: [430, 692],
    scale: 1.1,
    ...more,
    scenery: [
      ...(ware ? [standing(`ware${i}`, ware)] : []),
      // Without her glasses she likes herself in anything.
      standing(`dream=dream${i}`, spot(640, 420)),
      standing(`vision${i}`, spot(640, 420), { active: false }),
      ...(more.scenery ?? []),
      actor(`dian${i}`, spot(806, 702), { scale: 0.74 }),
    ],
  };
};

const scene = pagedScene({
  id: -23711,
  level,
  texts,
  lists: [
    [47, 52, 58, 64, 68, 84],
    [48, 49, 50, 51, 53, 54, 55, 56, 57, 59, 60, 61, 62, 63, 65, 66, 67, 69, 70, 71, 72, 73, 74, 75, 76],
  ],
  pages: [
    page(0, '热，要透气的', [47, 48, 49, 50, 51], { innocent: [thing('tag', spot(226, 330))] }),
    page(1, '晒，要挡光的', [52, 53, 54, 55, 56, 57], used(57, 226, 398)),
    page(2, '饿了，要不怕汤的', [58, 59, 60, 61, 62, 63], used(61, 236, 572)),
    page(3, '天黑了，要亮的', [64, 65, 66, 67], {
      ...used(65, 424, 240),
      innocent: [thing('sofa', spot(300, 560), [120, 110])],
    }),
    page(4, '站累了，要能坐的', [68, 69, 70, 71, 72], used(69, 300, 556)),
    page(5, '该上班了，要真的', [84, 74, 75, 76], {
      places: { 73: [280, 570, 4] },
      scenery: [standing('sharp', spot(640, 420), { active: false })],
      front: [node('43', { at: spot(430, 334), size: [140, 90] })],
    }),
  ],
  above: [
    lastScene(
      'bare',
      standing('sees', screenSpot(392, 1320), { scale: 1.4 }),
      actor('advises', screenSpot(776, 1334), { scale: 1 }),
    ),
  ],
});

export default withCards(scene);

/*
 * Builds six pages, from nursery school to the audience, and a last scene above them. A page lists
 * the numbers she can wear there, where she stands and how large. The order of pages is part of
 * the contract with index.ts, which counts nodes from 0 and endings from 1: page1/person is the
 * second page here, and its ending is number 2.
 */
import {
  actor,
  lastScene,
  node,
  pagedScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
  withCards,
} from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Next to the tree, which is next to the light. */
const BESIDE = [452, 680] as const;
/** She is no lead, but the one we look at. */
const LARGE = 1.16;

/**
 * On the second page 64 isn't among the wears, because it comes from dragging the broom to hands.
 * The broom starts inactive at z 5, under the curtain at z 6.
 */
const scene = pagedScene({
  id: -22077,
  level,
  texts,
  pages: [
    {
      title: '幼儿园\n演一朵小花',
      wears: [60, 63, 65],
      at: [450, 688],
      scale: 1.55,
      innocent: [thing('tree', spot(634, 540), [130, 220]), thing('crown', spot(764, 500), [100, 60])],
    },
    {
      title: '初中\n演扫落叶的',
      wears: [61, 62, 66],
      at: [496, 680],
      scale: LARGE,
      front: [
        node('hands', { at: spot(466, 520), size: [240, 300] }),
        sprite('broom=broom', { at: spot(290, 280), z: 5, active: false }),
        sprite('cloth=leftClothNode', { at: spot(236, 330), z: 6 }),
      ],
    },
    { title: '高中\n演一座山', wears: [67, 68, 69, 70], at: BESIDE, scale: LARGE },
    { title: '大学\n演月亮', wears: [71, 72, 73], at: BESIDE, scale: LARGE },
    { title: '上班\n报幕', wears: [77, 74, 75, 76, 78], at: BESIDE, scale: LARGE },
    {
      title: '当妈\n坐台下',
      wears: [79, 80, 81, 82],
      at: [622, 690],
      scenery: [actor('nver', spot(428, 694))],
    },
  ],
  above: [
    lastScene(
      'lead',
      standing('mountain', screenSpot(510, 1070)),
      standing('king', screenSpot(800, 1110), { scale: 0.8 }),
      standing('rows', screenSpot(0, 0)),
      actor('mother', screenSpot(340, 1500), { scale: 1.2 }),
    ),
  ],
});

export default withCards(scene);

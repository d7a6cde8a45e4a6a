/*
 * Assembles one story out of three visits and three further scenes. The visits come from a single
 * builder that takes a number, the picture of the jewel and its place on the hand; the number also
 * goes into the ids, which the moves in solution.ts must match. Only the first visit starts with
 * legs, hand and jewel active. The third has the print as a target of its own and carries neither
 * crack nor face.
 */
import {
  actor,
  areaOn,
  choice,
  highlight,
  ride,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** It hit the partition once. */
const PRINT = spot(768, 346);
/**
 * Spread into each of the three visits, so ids and places stay the same; solution.ts taps
 * touch_button1 for 给 and touch_button2 for 不给.
 */
const buttons = [
  choice('touch_button1', spot(540, 424), '给', [150, 92]),
  choice('touch_button2', spot(716, 424), '不给', [170, 92]),
];
/** On his forehead stands who has been here before. */
const guo = (i: number) =>
  actor(
    `guo=guo${i}`,
    spot(272, 716),
    { scale: 1.28 },
    areaOn(
      'brow',
      'hair',
      thing('lump', [6, -34]),
      sprite(`seal${i}=seal`, { at: [6, i === 3 ? -22 : -30], active: false, inner: true }),
      sprite('stars=stars', { at: [0, 40], active: false }),
    ),
  );
/** Somebody next door: legs, hand, and what hangs on it. */
const visitor = (i: number, jewel: string, at: XY) => [
  ride('bgvisitor1'),
  ...(i === 3 ? [thing('print3', PRINT, 'print')] : []),
  guo(i),
  sprite(`legs${i}=role${i}`, { at: spot(738, 656), ownOrigin: true, active: i === 1 }),
  // What she throws can be taken off.
  i === 3
    ? thing('touch_3_1', spot(790, 650), 'worn', { active: false }, highlight(150, 100))
    : thing(`touch_${i}_1`, spot(738, 650), [220, 90], { active: false }, highlight(250, 130)),
  thing(
    `touch_${i}_2`,
    spot(522, 610),
    [150, 110],
    { active: i === 1 },
    sprite(`hand${i}=hand${i}1`, { at: [-82, 30], ownOrigin: true }),
    highlight(150),
    thing(`touch_${i}_3`, at, jewel, { active: i === 1 }, highlight(100)),
  ),
  sprite(`knock=knockEffect${i}`, { at: spot(640, 350), active: false, z: 8 }),
  ...(i < 3
    ? [
        sprite(`crack=crack${i}`, { at: spot(710, 356), scale: 0.8, active: false, z: 6 }),
        sprite(`face${i}=hole${i}`, { at: spot(710, 356), scale: 0.84, active: false, z: 6 }),
      ]
    : []),
  sprite('strip=strip', { at: spot(410, 612), active: false, z: 7 }),
  ...buttons,
];

/**
 * Visits two and three name the first as their back, just as the builder gives all three the same
 * bgvisitor1. The prints of the first two visits are listed under innocent, while print3 is placed
 * by the builder because touch_3_1 has to be dragged onto it.
 */
export default storyScene({
  id: -21832,
  level,
  texts,
  backs: { visitor2: 'visitor1', visitor3: 'visitor1' },
  innocent: { visitor1: [thing('print1', PRINT, 'print')], visitor2: [thing('print2', PRINT, 'print')] },
  scenes: {
    visitor1: visitor(1, '9', [62, 8]),
    visitor2: visitor(2, '15', [-34, 16]),
    visitor3: visitor(3, '21', [-62, 18]),
    served: [
      ride('bgserved'),
      actor('robbed', spot(298, 744), { scale: 1.29 }, areaOn('brow', 'hair', sprite('seal3=seal', { at: [-8, -10] }))),
      actor('takes', spot(692, 740), { scale: 1.04 }),
      standing('menu', spot(-60, -89), { scale: 1.12 }),
    ],
    leak: [ride('bgleak')],
    noodles: [],
  },
});

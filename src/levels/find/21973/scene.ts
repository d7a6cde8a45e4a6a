/*
 * Places the figures, finds and props of one level and hands them to findScene, together with the
 * rules from index.ts and the texts. Most places are spots in the scene, but what belongs to the
 * rocket is nested in it and placed from the rocket's own origin. Finds 1 and 9 start hidden; the
 * winning run swipes 101 and 109 before it seeks them.
 */
import {
  actor,
  bubbleOf,
  findScene,
  lastScene,
  screenSpot,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Takes a bare pair, not a spot, because it is a child of the rocket: 'in1' stands 50 to one side
 * of the rocket's origin. It starts inactive.
 */
const aboard = (name: string, x: number, y: number) => standing(name, [x, y], { active: false });

/**
 * In a name such as '4=lampOn' the picture comes first and the node's own name second. The door in
 * front lies at nearly the same place as the inside, so find 9 at 850, 500 is behind it.
 */
export default findScene({
  id: -21973,
  level,
  texts,
  innocent: [
    thing('oxygen', spot(756, 556)),
    thing('cake', spot(634, 694), { scale: 0.8 }),
    thing('clock', spot(338, 672)),
  ],
  scenery: [
    thing('inside', spot(850, 480), { scale: 0.8 }),
    standing(
      'rocket',
      spot(500, 366),
      {},
      aboard('in1', -50, 22),
      aboard('in2', 50, 22),
      aboard('in3', -50, -72),
      aboard('in4', 50, -72),
      aboard('in5', 0, 118),
      standing('ropes', [0, -126], { active: false }),
      sprite('4=lampOn', { at: [176, -160], scale: 0.75, active: false }),
      standing('bikeOn', [-166, -120], { scale: 0.8, active: false }),
      sprite('11=roosterOn', { at: [0, 282], scale: 0.8, active: false }),
    ),
    actor('man', spot(690, 626), { scale: 0.56 }),
    actor('granny', spot(232, 652), { scale: 0.56 }),
    actor('grandpa', spot(338, 592), { scale: 0.56 }),
    actor('rider', spot(846, 700), { scale: 0.62 }),
    actor('girl', spot(530, 800), { scale: 0.86 }),
    actor('conductor', spot(412, 726), { scale: 0.66 }),
  ],
  finds: {
    1: { at: spot(510, 604), hidden: true },
    2: { at: spot(232, 376), size: [112, 96] },
    3: { at: spot(340, 494), size: [66, 84] },
    4: { at: spot(110, 470) },
    5: { at: spot(690, 516), size: [76, 76] },
    6: spot(210, 676),
    7: { at: spot(286, 556), size: [80, 76] },
    8: { at: spot(530, 532), size: [70, 110] },
    9: { at: spot(850, 500), hidden: true },
    10: { at: spot(752, 672), size: [190, 126] },
    11: spot(796, 328),
    12: spot(776, 430),
  },
  things: { 101: { picture: 'lever', at: spot(622, 622) }, 109: { picture: 'grip', at: spot(850, 540) } },
  front: [
    thing('door', spot(850, 484), { scale: 0.8 }),
    thing('sign', spot(850, 381), { scale: 0.8 }),
    bubbleOf('检票员:woman', spot(302, 144), { name: 'nodeTalk', tail: 92, size: [272, 124] }),
  ],
  above: [
    lastScene(
      'moonless',
      actor('waiting', screenSpot(268, 1336), { scale: 0.74 }),
      actor('driver', screenSpot(474, 1206), { scale: 0.6, by: 'lap' }),
    ),
  ],
});

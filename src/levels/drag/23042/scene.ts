/*
 * Lays out a letter with twelve numbered gaps and builds the strip scene around it. sentences()
 * turns the lines into a board and the positions of the gaps, and these positions also place the
 * bites. The closing picture `call` has its own cast.
 */
import {
  actor,
  lastScene,
  node,
  screenSpot,
  sentences,
  sprite,
  standing,
  stripScene,
  thing,
} from '../../../common/drag/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Each [n] is the gap for word n. `board` is taken out on its own because the wall has to come
 * before it in the scene's list.
 */
const { board, ...page } = sentences(
  texts.names,
  [
    '郝总：',
    '　今天经理压着我的[1]，',
    '还占了整条[2]。他昨晚',
    '[3]到三点，白天忙着[4]。',
    '我一[5]，他就[6]。',
    '预计[7]他去[8]，我才',
    '能走到[9]。要是有[10]',
    '和[11]，他就肯[12]。',
  ],
  { top: 116, pitch: 62, left: -228 },
);

/** The gaps of the tin and the fish. */
const FOOD = ['10', '11'] as const;

/**
 * Words 10 and 11 are twins and may change places. Each of their gaps also gets a hidden bite and
 * a node `word10` or `word11`, the names that the rules in index.ts use. The three cats share one
 * spot and scale so that a swap does not make them jump.
 */
export default stripScene({
  id: -23042,
  level,
  texts,
  ...page,
  plates: false,
  twins: [[10, 11]],
  innocent: [
    actor('manager', [0, 138], { scale: 2.08 }),
    actor('pleased', [0, 138], { scale: 2.08, active: false }),
    thing('clock', [318, 262]),
    thing('mobile', [-322, 40], { angle: 14 }),
  ],
  front: [
    actor('asleep', [0, 138], { scale: 2.08, active: false }),
    ...FOOD.flatMap((id) => [
      sprite(`bite=bite${id}`, { at: page.spots[id], scale: 1.14, active: false }),
      node(`word${id}`, { at: page.spots[id], size: page.sizes[id] }),
    ]),
    thing('seal', [180, -306], { angle: 14, scale: 2.4, active: false }),
  ],
  board: [sprite('wall=wall'), ...board],
  above: [
    lastScene(
      'call',
      actor('boss', screenSpot(520, 1230), { scale: 1.5 }),
      standing('desk', screenSpot(500, 1080)),
      actor('superior', screenSpot(440, 1076), { scale: 1.85 }),
      thing('late', screenSpot(400, 1296)),
      actor('duty', screenSpot(410, 1270), { scale: 1.6 }),
    ),
  ],
});

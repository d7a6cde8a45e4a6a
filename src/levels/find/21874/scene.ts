/*
 * Turns one description of a find level into its playable scene. The level's rules and texts come
 * in from the sibling modules, while this description fixes where scenery, innocent things, the
 * ten finds and the extra things stand. Names tie the two together, so a rule or a solution step
 * reaches a thing by the name or number given here.
 */
import { actor, closeUp, findScene, painted, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Several entries share a spot on purpose and must move together: find 3 is hidden exactly where
 * node_wall stands at 222,200, and outflow and dryHose both sit at 668,460. Entries that are not
 * active are placed all the same, so showing them later needs no position.
 */
export default findScene({
  id: -21874,
  level,
  texts,
  scenery: [
    actor('anjing', spot(508, 372), { scale: 0.8 }),
    standing('tank', spot(490, 490)),
    standing('inflow', spot(376, 282)),
    standing('floating', spot(404, 340), { active: false }),
    actor('standing', spot(496, 448), { scale: 1.05, active: false }),
    standing('pool', spot(490, 576)),
    sprite('plug=stopper', { at: spot(614, 458), scale: 1.35, active: false }),
    standing('cupboard', spot(490, 490)),
    standing('inlet', spot(376, 264)),
    standing('rim', spot(490, 298)),
    sprite('bagClosed=img_close', { at: spot(222, 582) }),
    sprite('bagOpen=img_open', { at: spot(222, 580), active: false }),
    actor('dog', spot(318, 648)),
    standing('outflow', spot(668, 460)),
    thing('bucket', spot(706, 604)),
    actor('dad', spot(776, 646), { scale: 0.78 }),
    standing('dryHose', spot(668, 460), { active: false }),
    thing('answer', spot(590, 728), { active: false }),
  ],
  innocent: [standing('chain', spot(560, 306)), thing('apples', spot(430, 264)), thing('chinese', spot(566, 250))],
  finds: {
    1: painted(spot(776, 482), [70, 80]),
    2: spot(916, 610),
    3: { at: spot(222, 200), hidden: true },
    4: spot(490, 572),
    5: spot(388, 580),
    6: { at: spot(222, 530), hidden: true },
    7: spot(632, 252),
    8: spot(594, 582),
    9: painted(spot(470, 420), [180, 100]),
    10: painted(spot(318, 600), [90, 100]),
  },
  things: {
    node_wall: { picture: 'wall', at: spot(222, 200) },
    img_lingdai: { picture: '1', at: spot(776, 482) },
    '101_touchShowNode': { at: spot(222, 600), size: [110, 110] },
  },
  above: [
    closeUp(
      'node_show',
      sprite('tvBig=img_tv', { active: false }),
      sprite('phoneBig=img_phone', { active: false }),
      sprite('saveBig=img_save', { active: false }),
    ),
  ],
});

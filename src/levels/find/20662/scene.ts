/*
 * Sets out the bus level as data for `findScene`: who sits and stands where, which things are
 * harmless, where the finds are and what the closing scene shows. The names given here are the
 * ones the rules in `index.ts` refer to, so renaming an entry means changing both. Some positions
 * are taken from a person through `on`, not from fixed coordinates.
 */
import { actor, findScene, lastScene, on, screenSpot, spot, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds 2, 5, 11 and 13 start hidden right at the container that gives them up, such as 5 at (236,
 * 200) and `laptopBag` at (236, 204); move both together. Seated figures are placed by the lap.
 * The name `seaside` must match the `cutTo` in the rules.
 */
export default findScene({
  id: -20662,
  level,
  texts,
  scenery: [
    standing('seat', spot(762, 504)),
    standing('strap=strap1', spot(566, 202)),
    standing('strap=strap2', spot(430, 202)),
    actor('driver', spot(762, 486), { scale: 0.82, by: 'lap' }),
    standing('wheel', spot(846, 440)),
    actor('zhongLi', spot(226, 532), { scale: 0.82, by: 'lap' }),
    actor('clerk', spot(364, 532), { scale: 0.82, by: 'lap' }),
    actor('boss', spot(510, 616), { scale: 0.98 }),
  ],
  innocent: [
    thing('tower', spot(188, 284), [196, 156]),
    thing('alarm', spot(312, 586)),
    thing('basket', spot(688, 206)),
    actor('aunt', spot(646, 616), { scale: 0.86 }),
  ],
  finds: {
    2: { at: spot(420, 564), hidden: true },
    3: { at: spot(606, 236), touch: spot(622, 152), size: [108, 142] },
    4: spot(96, 552),
    5: { at: spot(236, 200), hidden: true },
    6: on('boss', 'belly'),
    7: spot(390, 196),
    8: spot(516, 190),
    9: { at: on('zhongLi', 'belly'), touch: spot(224, 502), size: [142, 134] },
    10: { at: on('boss', 'eyes'), size: [150, 150], hidden: true, painted: true },
    11: { at: spot(706, 556), hidden: true },
    12: spot(896, 398),
    13: { at: on('clerk', 'chest'), hidden: true },
  },
  things: {
    ball: { picture: 'ball', at: spot(586, 588) },
    printer: { picture: 'printer', at: spot(706, 580) },
    badge: { picture: 'badge', at: on('clerk', 'chest') },
    laptopBag: { picture: 'laptopBag', at: spot(236, 204) },
    baobao: { picture: 'bag', at: spot(420, 560) },
  },
  above: [
    lastScene(
      'seaside',
      standing('kite=flies', screenSpot(690, 520)),
      actor('floats', screenSpot(370, 700), { scale: 0.8, by: 'lap' }),
      actor('rider', screenSpot(540, 700), { scale: 0.8, by: 'lap' }),
      standing('skirt=worn', screenSpot(540, 682), { scale: 0.72 }),
      actor('pats', screenSpot(780, 1210), { scale: 1 }),
      standing('gull=guest', screenSpot(780, 800)),
      standing('surf', screenSpot(500, 1160)),
    ),
  ],
});

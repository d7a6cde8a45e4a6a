/*
 * Lays out one search scene and exports what findScene makes of the level's rules, the texts and a
 * position for everything seen. Background pieces, harmless objects, finds and movable things go
 * in separate lists, with front and last for further pieces. The names tie it to the solution,
 * which drags 15 onto dust, and both key and 16 onto drawer.
 */
import { actor, bubbleOf, findScene, spot, sprite, standing, thing } from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Fixes the height at 240, so that whatever hangs here shares one line and only x is chosen.
 */
const onRail = (picture: string, x: number) => standing(picture, spot(x, 240));

/**
 * The shut and the open drawer share the point 625, 652, so one can take the other's place without
 * a jump; the open one starts inactive. Dust and find 8 share 60, 530 in the same way, and find 8
 * starts hidden.
 */
export default findScene({
  id: -19414,
  level,
  texts,
  mark: [-262, 320],
  scenery: [
    standing('drawer', spot(625, 652)),
    standing('drawerOpen', spot(625, 652), { active: false }),
    sprite('nail=nail', { at: spot(816, 408), ownOrigin: true }),
  ],
  innocent: [
    onRail('coat1', 474),
    onRail('coat2', 556),
    onRail('hanger', 650),
    standing('hatBox', spot(484, 190)),
    actor('ghost', spot(622, 606), { scale: 0.86 }),
  ],
  finds: {
    1: spot(888, 300),
    2: { at: spot(742, 678), hidden: true },
    3: { at: spot(776, 580), angle: 180 },
    4: { at: spot(553, 434), angle: 14 },
    5: { at: spot(600, 162), angle: 180 },
    6: spot(496, 588),
    7: { at: spot(462, 440), hidden: true },
    8: { at: spot(60, 530), hidden: true },
    9: spot(712, 150),
    10: { at: spot(625, 620), hidden: true },
    12: { at: spot(770, 300), painted: true, looks: [sprite('12=thing12', {})] },
    13: spot(796, 112),
  },
  things: {
    15: { picture: 'duster', at: spot(60, 350) },
    16: { picture: '2', at: spot(664, 326) },
    chain: { picture: 'chain', at: spot(494, 372), size: [70, 66] },
    key: { picture: 'key', at: spot(790, 486) },
  },
  front: [
    sprite('dust=film', { at: spot(888, 300), size: [100, 80], opacity: 210 }),
    thing('dust', spot(60, 530)),
    standing('dark', spot(0, 0)),
    standing('beam', spot(426, 552), { opacity: 80, angle: 8 }),
    standing('trunk', spot(276, 730)),
    actor('landlady', spot(276, 716), { scale: 0.9 }),
    bubbleOf('方冬梅', spot(276, 300), { name: 'nodeTalk', tail: -20, size: [230, 120] }),
  ],
  last: [
    thing('light', spot(420, 500)),
    standing('trunk', spot(276, 774), { scale: 1.12 }),
    actor('owner', spot(262, 758), { scale: 1.04 }),
    thing('deed', spot(444, 546), { scale: 1.08 }),
    thing('thumb', spot(374, 572), { scale: 1.08 }),
    actor('debtor', spot(660, 612), { scale: 1.04 }),
    standing('hem', spot(660, 618), { scale: 1.09 }),
    thing('holes', spot(660, 358), { scale: 1.09 }),
  ],
});

/*
 * Places everything in one find-the-object level as a single data object for `findScene`, with no
 * logic of its own. The backdrop comes first, then harmless things, the twelve numbered finds,
 * tappable extras, pictures that start inactive, and a closing scene on top. Positions are in
 * scene units with y growing downwards, and `z` sorts overlaps across the lists. What happens on a
 * touch comes from the `level` handed in beside it.
 */
import {
  actor,
  findScene,
  lastScene,
  node,
  screenSpot,
  shape,
  spot,
  sprite,
  standing,
  thing,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Outside is behind the pane; then come those who have got in, the keeper, his table and what stands on it. */
const own = { ownOrigin: true } as const;

/**
 * Some pictures share a spot so that one can take another's place without a jump: `tin` and
 * `tinOpen` both stand at (262, 672), `threw` lies on find 3 and `eats` on find 8. Find 9 is
 * hidden at (262, 644) with z 6, above the tins' 5. Move any of these together with its partner.
 */
export default findScene({
  id: -20482,
  level,
  texts,
  scenery: [
    sprite('body=body', { at: spot(300, 300), ...own }),
    sprite('bear=bearBody', { at: spot(668, 524), z: 0.6 }),
    sprite('pane=pane', { at: spot(0, 0), ...own, z: 1 }),
    sprite('back=back', { at: spot(562, 128), ...own, z: 3.5, scale: 0.9 }),
    actor('keeper', spot(440, 806), { scale: 1.12, z: 2 }),
    sprite('table=table', { at: spot(0, 0), ...own, z: 4 }),
    sprite('bowl=bowl', { at: spot(590, 630), ...own, z: 5 }),
    sprite('tin=tin', { at: spot(262, 672), ...own, z: 5 }),
    sprite('tinOpen=tinOpen', { at: spot(262, 672), ...own, z: 5, active: false }),
  ],
  innocent: [
    thing('sloth', spot(950, 140), { z: 0.5 }),
    thing('mum', spot(920, 492), { z: 0.5 }),
    node('bear', { at: spot(662, 500), size: [120, 90] }),
    thing('snail', spot(976, 412), { z: 0.5 }),
    sprite('calf=calf', { at: spot(778, 590), ...own, z: 3 }),
  ],
  finds: {
    1: { at: spot(750, 326), touch: spot(752, 316), size: [150, 210] },
    2: spot(690, 134),
    3: spot(412, 128),
    4: { at: spot(562, 158), touch: spot(562, 250), size: [110, 230], z: 3 },
    5: { at: spot(92, 652), z: 6 },
    6: { at: spot(480, 360), hidden: true },
    7: spot(64, 120),
    8: { at: spot(300, 296), touch: spot(276, 270), size: [200, 180], z: 3 },
    9: { at: spot(262, 644), hidden: true, z: 6 },
    10: { at: spot(662, 470), painted: true, size: [120, 210], mark: { at: spot(900, 486), size: [130, 130] } },
    11: spot(906, 300),
    12: { at: spot(56, 490), touch: spot(64, 512), size: [150, 170] },
  },
  taps: [node('trunk', { at: spot(420, 410), size: [170, 80], z: 3 })],
  things: { chick: { picture: 'chick', at: spot(656, 372), z: 0.7 } },
  front: [
    sprite('chick=home', { at: spot(872, 500), active: false, z: 0.6, scale: 0.8 }),
    sprite('threw=threw', { at: spot(412, 128), active: false }),
    sprite('fallen=banana', { at: spot(596, 594), active: false, z: 7 }),
    sprite('peel=peel', { at: spot(470, 676), active: false, z: 7 }),
    sprite('eats=eats', { at: spot(300, 296), active: false, z: 3 }),
    shape('flash', { active: false, z: 40 }, (pen) => pen.rect(-500, -390, 1000, 780).fill('#FFFBE0', 0.8)),
  ],
  above: [
    lastScene('crowd', actor('fed', screenSpot(500, 1390), { scale: 1.46 }), standing('feast', screenSpot(0, 0))),
  ],
});

/*
 * Lays out the hut: which picture stands where, what covers what, and what is absent at first.
 * Each thing has a name, which solution.ts plays with, and a place; a further string picks a
 * drawing from pictures.ts under another name. Hiding places come in pairs on nearly the same
 * spot, the find first and its cover after it, so that the cover lies on top.
 */
import { actor, hiddenScene, spot, sprite, standing, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Finds with `active: false` wait until their cover gives way. The bathtub and the bottles under
 * the mattress are there from the start and are hidden merely by what is listed after them, so
 * that order has to stay. The ants measure from their first ant, hence `ownOrigin`. The cards on
 * the phone are its children: they are placed from its centre, with y pointing up, and appear
 * along with it.
 */
export default hiddenScene({
  id: -21844,
  level,
  texts,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('reunited', spot(420, 880), { scale: 1.7 }),
    actor('finder', spot(700, 640), { scale: 0.86 }),
    standing('knee', spot(0, 0)),
  ],
  innocent: [
    thing('log2', spot(250, 208)),
    thing('map', spot(316, 536), [190, 160]),
    thing('apple', spot(796, 586)),
    thing('water', spot(850, 580)),
  ],
  things: [
    thing('ceilingLight_coke', spot(330, 124), '49', { active: false }),
    thing('ceilingLight', spot(330, 116), 'sprinkler'),
    thing('phone', spot(748, 270), 'phone'),
    thing('可乐墙', spot(250, 290), '2', { active: false }),
    thing('hammerPos_wall', spot(250, 290), 'log'),
    thing('bathtub', spot(900, 450), '1'),
    thing('doorLock', spot(900, 350), 'bathDoor'),
    thing('bedCoke', spot(200, 520), '7'),
    thing('mattess', spot(200, 482), 'mattress'),
    actor('doctor', spot(706, 690), { scale: 0.9 }),
    standing('table', spot(744, 726)),
    thing('floorCokeBtn', spot(320, 684), '8', { active: false }),
    thing('hammerPos_floor', spot(320, 684), 'boards'),
    actor('man', spot(460, 740), { scale: 1.16 }),
    thing('muscle', spot(500, 530), '4', { active: false }),
    thing('shirt', spot(512, 528), 'bumps', { scale: 1.24 }),
    thing('treeKL', spot(646, 242), '6', { active: false }),
    thing('hammerPos_tree', spot(646, 242), 'fern'),
    thing('watermelonCoke', spot(650, 580), '5', { active: false }),
    thing('watermelon', spot(650, 576), 'melon'),
    ...(
      [
        [178, 328],
        [206, 672],
        [572, 318],
        [612, 566],
        [60, 616],
        [716, 630],
      ] as const
    ).map(([x, y], i) => sprite(`ants=ants${i}`, { at: spot(x, y), ownOrigin: true })),
    sprite('ants2=leg', { at: spot(446, 676), ownOrigin: true }),
    // Up the doctor's coat, too.
    sprite('ants2=pocket', { at: spot(746, 566), ownOrigin: true, scale: 0.7 }),
    thing('sweets', spot(742, 520), { active: false }),
    tool('knife', spot(742, 604), 'knife'),
    tool('hammer', spot(206, 400), 'hammer'),
    sprite(
      'screen=phone_big',
      { at: spot(500, 390), active: false, z: 9 },
      thing('phone_coke_btn1', [0, 88], '3'),
      thing('phone_coke_btn2', [0, -24], '30'),
      thing('phone_coke_btn3', [0, -136], '300'),
    ),
  ],
});

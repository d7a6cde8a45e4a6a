/*
 * Places the people and things of every room and hands them to storyScene together with the story
 * and its texts. The story finds them by name: its rules drop, hide, show and swap the ids given
 * here, and a name such as `asks=asks2` joins a picture to the id the story uses. What starts with
 * `active: false` waits until the story shows it or swaps it in. The rooms are keyed like the
 * story's scenes, so the two lists have to agree.
 */
import {
  actor,
  choice,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** He is somewhere else in each room, and never looks innocent. */
const boy = (how: string, x = 450, scale = 0.95) => actor(how, spot(x, 704), { scale });
/**
 * Spread into sprites whose drawings are laid out around a zero point of their own, such as the
 * radiator, whose ribs end at y 0.
 */
const top = { ownOrigin: true } as const;

/**
 * Partners in a swap stand together: `black` repeats the spot and scale of touch_6, and `fogged`
 * those of `drinks`, so nothing jumps when one replaces the other. At the dinner guest4 is 30
 * higher than guest3 and guest5 46 higher than guest0. The things under the table have x from 310
 * to 660, within the opening of the cloth, which runs from about 238 to 762. The two buttons are
 * 108 apart and 92 high, which leaves 16 between them; their ids must match the keys in the
 * story's `choices`, and the winning answer hides `buttonLayout` by name.
 */
export default storyScene({
  id: -21571,
  mark: [268, 380],
  level,
  texts,
  innocent: {
    scene2: [
      sprite('peers=peers', { at: spot(286, 286), ...top, scale: 0.86 }),
      thing('textbook', spot(252, 446)),
      thing('pencil', spot(300, 532), { angle: 42 }),
    ],
    scene3: [thing('sauce', spot(320, 600), { scale: 0.9, z: 2 }), thing('egg', spot(752, 582), { z: 2 })],
  },
  scenes: {
    scene1: [
      actor('far', spot(540, 520), { scale: 0.86 }),
      sprite('sill=sill', { at: spot(500, 548), ...top }),
      thing('lookingOut', spot(290, 470)),
      sprite('radiator=radiator', { at: spot(672, 772), ...top }),
      actor('scared', spot(400, 900), { scale: 1.15 }),
    ],
    scene2: [
      thing('touch_1', spot(600, 150), '1'),
      thing('touch_2', spot(388, 440), '2'),
      thing('touch_4', spot(236, 666), '4'),
      actor('shy', spot(530, 520), { scale: 1.14, by: 'lap' }),
      thing('touch_3', spot(706, 430), '3'),
      sprite('flies=flies', { at: spot(470, 176), active: false }),
      actor('asks=asks2', spot(270, 740), { scale: 1.2, active: false }),
    ],
    scene3: [
      thing('touch_7', spot(590, 190), '7'),
      actor('sweats', spot(322, 736), { scale: 1.25 }),
      actor('bribes', spot(782, 820), { scale: 1.1 }),
      sprite('stove=stove', { at: spot(500, 610), ...top }),
      thing('scale', spot(216, 540)),
      thing('touch_6', spot(540, 478), '6', { scale: 0.84 }),
      sprite('black=black', { at: spot(540, 478), scale: 0.84, active: false }),
      thing('touch_5', spot(216, 500), '5'),
      thing('touch_8', spot(704, 420), '8'),
      actor('asks=asks3', spot(270, 760), { scale: 1.2, active: false }),
    ],
    scene4: [
      thing('touch_11', spot(330, 110), '11'),
      thing('touch_12', spot(556, 200), '12'),
      thing('touch_9', spot(390, 580), '9'),
      thing('touch_10', spot(226, 398), '10'),
      actor('brave', spot(596, 590), { scale: 1.1, by: 'lap' }),
      actor('drinks', spot(768, 760), { scale: 1.2 }),
      actor('fogged', spot(768, 760), { scale: 1.2, active: false }),
      thing('kettle', spot(440, 216)),
    ],
    exam: [
      actor('marks', spot(270, 650), { scale: 0.84 }),
      actor('pupil', spot(560, 640), { scale: 1.25 }),
      standing('bench', spot(560, 716)),
      boy('beaten', 770, 0.74),
    ],
    night: [
      boy('writes', 560, 0.9),
      standing('unwritten', spot(590, 730)),
      actor('feeds', spot(290, 710), { scale: 0.88 }),
    ],
    scene5: [actor('cross', spot(360, 690), { scale: 0.85 }), boy('carries', 620, 0.9)],
  },
  above: [
    lastScene(
      'result',
      actor('guest2', screenSpot(636, 1010), { scale: 0.72, active: false }),
      actor('guest3', screenSpot(464, 1020), { scale: 1.2, active: false }),
      actor('guest4', screenSpot(464, 990), { scale: 1.2, active: false }),
      actor('guest0', screenSpot(240, 1140), { scale: 1.15, active: false }),
      actor('guest5', screenSpot(240, 1094), { scale: 1.15, active: false }),
      actor('guest1', screenSpot(770, 1150), { scale: 1.1, active: false }),
      actor('guest6', screenSpot(770, 1150), { scale: 1.1, active: false }),
      sprite('table=table', { at: screenSpot(500, 1030), ...top }),
      sprite('mat=mat', { at: screenSpot(744, 1024), ...top, scale: 0.72 }),
      thing('ball', screenSpot(310, 1296)),
      thing('bag', screenSpot(660, 1270)),
      actor('hides', screenSpot(480, 1326), { scale: 0.78 }),
      thing('console', screenSpot(590, 1310)),
    ),
  ],
  more: [
    node('buttonLayout', { z: 40 }, choice('btn0', [0, -316], '', [520, 92]), choice('btn1', [0, -424], '', [520, 92])),
  ],
});

/*
 * Places the things, figures and choices of level 22165 for the story to act on. The scene names
 * and the names after an equals sign, such as `nan1`, `nan2` and `hailang`, are the ones the
 * story's steps use, so the two must agree. `buried` and `moat` stay empty because their backdrops
 * already hold the whole picture.
 */
import {
  actor,
  areaOn,
  choice,
  clue,
  clueOn,
  highlight,
  label,
  node,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Nesting decides what moves together. `slope` holds the man, so moving it carries him along.
 * `tide` starts 150 low and holds the wave, so the story can switch the wave and still raise the
 * whole at the end. The cuff and find 10 share one point on his left hand and follow the arm; the
 * find stays inactive until the cuff is pushed aside.
 */
export default storyScene({
  id: -22165,
  level,
  texts,
  innocent: {
    scene1: [
      sprite('ball=ball', { at: spot(728, 372), ownOrigin: true }),
      sprite('gull=gull', { at: spot(752, 644), ownOrigin: true, z: 2 }),
    ],
    scene2: [sprite('crab=crab', { at: spot(800, 640) })],
  },
  scenes: {
    scene1: [
      thing('touch_1_1', spot(262, 390), 'sign', {}, highlight(190)),
      thing('touch_1_5', spot(416, 370), 'board', {}, highlight(170, 300)),
      clue('touch_1_4', 400, 584, 'slide', 190),
      clue('touch_1_3', 684, 560, [110, 120], 120),
      clue('touch_1_2', 548, 572, 'grain', 170),
      node('slope', {}, actor('hero=nan1', spot(440, 560), { scale: 0.9 })),
      sprite('ant=ant', { at: spot(232, 602) }),
      thing('shell', spot(356, 590), { active: false }),
      thing('pebble', spot(420, 672), { z: 3 }),
      // The bars of a film, and its first words.
      node(
        'film',
        { z: 9 },
        sprite('above', { picture: 'common/ink', at: spot(500, 60), size: [1000, 120] }),
        sprite('below', { picture: 'common/ink', at: spot(500, 730), size: [1000, 150] }),
        label('credits', '', { at: spot(500, 682), size: [640, 50], fontSize: 36, weight: 900, colour: '#FFF6E3' }),
      ),
      choice('touch_1_6', spot(330, 130), '不理会', [200, 92]),
      choice('touch_1_7', spot(620, 130), '接听求救', [230, 92]),
    ],
    scene2: [
      standing('spade', spot(760, 520)),
      clue('touch_2_3', 196, 330, 'prints', 190),
      clue('touch_2_4', 620, 620, 'dug', 200),
      clue('touch_2_2', 440, 560, 'button', 240),
      actor(
        'hero2=nan2',
        spot(440, 556),
        { scale: 0.9 },
        clueOn('touch_2_1', 'rightHand', 130),
        areaOn(
          'wrist',
          'leftHand',
          thing('touch_2_5', [0, 0], '10', { active: false }, highlight(90)),
          thing('move_2_5', [0, 0], 'cuff'),
        ),
      ),
      node('tide', { at: [0, -150] }, sprite('wave=hailang', { at: spot(500, 700), active: false })),
      choice('touch_2_6', spot(350, 140), '尝试爬下', [230, 92]),
      choice('touch_2_7', spot(650, 140), '跳下', [190, 92]),
    ],
    buried: [],
    moat: [],
    boy: [actor('boy', spot(300, 850), { scale: 2 }), actor('bird', spot(776, 806))],
  },
});

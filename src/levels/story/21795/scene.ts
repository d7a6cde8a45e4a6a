/*
 * Lays out what can be touched, carried or shown in each scene, on top of the backgrounds from
 * pictures.ts. Positions given through spot() use the same numbers as those drawings, so the two
 * have to be changed together. A tool is two nested nodes: solution.ts drags the outer lift node
 * to the bucket, but taps the inner touch node. Tools 3 and 4 hang on the helper's hands through
 * held, while 1 and 2 are placed freely. The his helper sets the print 30 in from an answer's
 * right edge: a width of 190 gives x 65, and 210 gives 75.
 */
import {
  actor,
  areaOn,
  choice,
  clueOn,
  counter,
  highlight,
  label,
  node,
  type Prefab,
  spot,
  sprite,
  standing,
  storyScene,
  talkBubble,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** A tool can be picked, or carried to the bucket. */
const tool = (i: number, at: XY) =>
  node(`lift${i}`, { at, size: [90, 130] }, thing(`touch_2_${i}`, [0, 0], `tool${i}`));
/** It is in somebody's fist, held up as high as it goes. */
const held = (i: number, hand: string, height: number) => areaOn(`grip${i}`, hand, tool(i, [0, height]));

/** He has thought of both answers, and left his hand there. */
const his = (answer: Prefab): Prefab => ({
  ...answer,
  children: [
    ...answer.children,
    sprite('print=print', { at: [(answer.options.size?.[0] ?? 0) / 2 - 30, -10], scale: 0.8, inner: true }),
  ],
});

/**
 * Entries with active: false start switched off, as tied does on the same spot as the cupboard,
 * and the four spine actors by the bucket. Order within a list matters: trap comes after the two
 * trapped people so that its string crosses their shins, and it sits at (0, 0) because its points
 * are already scene coordinates. In trousers the droplet's sibling picture 12 starts inactive and
 * solution.ts swipes the pocket before tapping it. The carried and alone lists are empty because
 * their backgrounds already contain the people.
 */
export default storyScene({
  id: -21795,
  level,
  texts,
  innocent: {
    scene3: [node('gap', { at: spot(216, 240), size: [130, 240] }), thing('handbag', spot(560, 600))],
    scene1: [
      thing('exit', spot(290, 204)),
      thing('sixth', spot(282, 274), 'sixth', { scale: 0.82 }),
      thing('alarm', spot(646, 148), [70, 70], { z: 2 }),
    ],
  },
  scenes: {
    scene1: [
      thing('touch_1_1', spot(452, 236), '1', {}, highlight(130)),
      thing('touch_1_2', spot(740, 350), 'cupboard', {}, highlight(200, 390)),
      standing('tied', spot(740, 350), { active: false }),
      thing('touch_1_4', spot(356, 344), '4', {}, highlight(110)),
      thing('touch_1_3', spot(520, 442), '3', { scale: 1.32 }, highlight(190)),
      actor('trapped', spot(262, 706), { scale: 0.78 }),
      actor('trapped2', spot(742, 716), { scale: 0.78 }),
      standing('trap', spot(0, 0)),
    ],
    scene2: [
      standing('shelf', spot(620, 300)),
      thing('bucket', spot(590, 210)),
      actor('helper', spot(660, 900), {}, held(3, 'leftHand', 66), held(4, 'rightHand', 60)),
      // His fists lie over what he holds.
      tool(2, spot(246, 580)),
      tool(1, spot(436, 480)),
      actor('role1', spot(340, 890)),
      ...[1, 2, 3, 4].map((n) => actor(`spine${n}`, spot(560, 300), { active: false })),
    ],
    scene3: [
      thing('touch3', spot(540, 390), [190, 190]),
      actor(
        'thinker',
        spot(730, 706),
        { scale: 1.02 },
        node(
          'trousers',
          { at: [34, 150] },
          thing('touch_3_2', [0, 0], '12', { active: false }, highlight(110)),
          thing('move_3_2', [0, 0], 'pocket'),
        ),
      ),
      thing('touch_3_4', spot(590, 640), '14', {}, highlight(110)),
      actor(
        'hurt',
        spot(340, 700),
        { scale: 1.5 },
        sprite('lap=lap', { ownOrigin: true }),
        clueOn('touch_3_1', 'rightFoot', 130),
        areaOn('bandaged', 'leftKnee'),
        clueOn('touch_3_3', 'face', 140),
      ),
      actor('leaps', spot(340, 690), { scale: 1.12, active: false }),
      thing('rex', spot(800, 640)),
      thing('touch_3_5', spot(210, 670), 'book'),
      thing('touch_3_5_big', spot(600, 250), 'page', { active: false, z: 9, scale: 1.3 }, highlight(340, 200)),
      his(choice('touch1', spot(390, 200), '背', [190, 92])),
      his(choice('touch2', spot(620, 200), '不背', [210, 92])),
      talkBubble('talk', spot(420, 190), -60, [380, 100]),
    ],
    carried: [],
    alone: [],
    supper: [
      actor(
        'waits',
        spot(504, 690),
        { scale: 1.5 },
        areaOn('lips', 'mouth', sprite('slurped=slurped', { ownOrigin: true })),
      ),
      standing('bowl', spot(504, 772)),
      actor('kneads', spot(262, 766), { scale: 0.8 }),
      actor('pulls', spot(742, 766), { scale: 0.8 }),
    ],
  },
  more: [
    node(
      'time',
      { at: [-290, 410], size: [130, 60] },
      sprite('plate', { picture: 'common/pill', size: [130, 60], tint: 0xe0445a }),
      label('text', '180', { size: [110, 50], fontSize: 38, weight: 900, colour: '#FFFFFF' }),
    ),
    counter('count'),
    actor('baozha', [0, 105], { active: false, z: 20, scale: 2.4 }),
  ],
});

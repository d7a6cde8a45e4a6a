/*
 * Places everything the story in index.ts acts on, scene by scene. A name such as `tree=leans`
 * gives the picture first and then the node's own name, which is the one the story uses; so one
 * picture can serve as several nodes. Nodes with `active: false` wait until a step shows them or
 * swaps them in. The names in `results` and `answers` repeat the choices of the story and have to
 * be spelled the same in both.
 */
import {
  actor,
  answers,
  bubbleOf,
  label,
  node,
  type Prefab,
  result,
  results,
  spot,
  sprite,
  standing,
  storyScene,
  talkBubble,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Puts the clues of a scene under one `itemLayer`, inside its `clickView`.
 */
const clues = (...things: Prefab[]): Prefab => node('itemLayer', {}, ...things);

/**
 * One value used in scenes 1, 4 and 5 and again in the truth, so he keeps his place when the
 * picture changes. Moving him here moves him in all of these.
 */
const man = actor('man', spot(250, 690), { scale: 0.82 });
/**
 * The leaves are drawn in coordinates of the whole picture, so the sprite sits at 0, 0 and keeps
 * the drawing's own origin; centring it would shift them off the edges.
 */
const frame = (name: string): Prefab => sprite(name, { at: spot(0, 0), ownOrigin: true });
/**
 * Only for the truth in scene 5. Scene 1 places the same figure a little further left and higher,
 * with an entry of its own.
 */
const boss = actor('weeping', spot(790, 704), { scale: 0.82 });
/**
 * Fixes height and size, and leaves only the place from left to right to the caller.
 */
const doctor = (x: number) => actor('mei', spot(x, 702), { scale: 0.82 });

/**
 * Bubble place up and to the right of `man`, who stands at 250, 690.
 */
const LEFT = spot(386, 216);

/**
 * The entries under `innocent` have no rule and no clue in index.ts. In scene 4, `again` and
 * `lying` are the standing and the fallen tree: one starts hidden, and the story swaps them.
 */
export default storyScene({
  id: -21476,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [
      thing('plaque', spot(650, 108)),
      thing('computer', spot(770, 308)),
      node('ivy1', { at: spot(270, 110), size: [210, 90] }),
    ],
    3: [node('ivy3', { at: spot(196, 230), size: [110, 230] })],
  },
  scenes: {
    1: [
      thing('tape', spot(500, 440)),
      thing('bow', spot(446, 582), [80, 80]),
      man,
      actor('weeping', spot(764, 690), { scale: 0.82 }),
      node(
        'clickView',
        {},
        clues(
          thing('soil', spot(650, 664), '1'),
          thing('leaf', spot(396, 560), '2'),
          thing('can', spot(560, 346), '3'),
          thing('badge', spot(540, 636), '4'),
        ),
      ),
      frame('frame1=leaves1'),
      bubbleOf('段安', spot(316, 290), { size: [300, 104] }),
    ],
    2: [
      actor('she', spot(350, 730)),
      actor('he', spot(660, 730)),
      frame('frame2=leaves2'),
      talkBubble('alibi1', spot(350, 236), 0, [290, 92]),
      talkBubble('alibi2', spot(664, 236), 0, [290, 92]),
      node('clickView', {}, answers('女员工', '男员工')),
      results(result('女员工', 'night'), result('男员工', 'snore')),
    ],
    3: [
      node(
        'clickView',
        {},
        frame('frame3=leaves3'),
        actor('bao', spot(500, 630)),
        thing('btnBao', spot(500, 600), [220, 260]),
        clues(thing('money', spot(320, 574), '11'), thing('medicine', spot(690, 564), '12')),
        label('labChooseWord', '给树喝的是哪一样？点它', {
          at: spot(500, 240),
          size: [620, 60],
          fontSize: 40,
          weight: 900,
          colour: '#FFFFFF',
          outline: { colour: '#3D2436', width: 9 },
          active: false,
        }),
        answers('钱', '药'),
      ),
      results(
        result('钱', 'snore'),
        result(
          '药',
          'doctor',
          doctor(430),
          talkBubble('talk1', spot(500, 170), -60, [600, 180]),
          talkBubble('talk2', spot(480, 200), -40, [420, 100]),
        ),
      ),
    ],
    4: [
      man,
      node(
        'clickView',
        {},
        node('below', { at: spot(560, 620), size: [700, 240] }),
        thing('gap', spot(730, 345), [250, 290]),
        standing('more2=push', spot(96, 0), { active: false }),
        standing('tree=again', spot(690, 436), { active: false }),
        standing('fallen=lying', spot(700, 700)),
        clues(thing('ivy', spot(426, 336), [500, 220]), thing('trail', spot(720, 450), '13', { active: false })),
        sprite(
          'itemWord',
          { picture: 'common/bubble', at: spot(590, 190), size: [460, 100], active: false, z: 5 },
          label('text', '', { size: [412, 74], fontSize: 32 }),
        ),
      ),
    ],
    5: [
      man,
      actor('raging', spot(724, 716), { scale: 0.92 }),
      frame('frame5=leaves5'),
      node('ivy5', { at: spot(330, 110), size: [330, 110] }),
      node('clickView', {}, answers('被排挤', '缺钱')),
      results(
        result(
          '被排挤',
          'truth',
          standing('more1=inch1', spot(0, 0), { active: false }),
          standing('more2=inch2', spot(0, 0), { active: false }),
          man,
          boss,
          standing('tree=leans', spot(600, 436)),
          talkBubble('talk1', LEFT, -60, [420, 110]),
        ),
        result('缺钱', 'snore'),
      ),
    ],
    6: [
      standing('desk=front', spot(650, 372)),
      actor('chief', spot(650, 372)),
      standing('healed', spot(272, 500), { scale: 0.66 }),
      actor('tenant', spot(440, 748), { scale: 1.06 }),
      standing('oldPot', spot(440, 754), { scale: 1.6 }),
      actor('notes', spot(780, 740), { scale: 0.82 }),
      sprite('blackBg', { picture: 'common/ink', size: [1000, 780], z: 9 }),
    ],
  },
});

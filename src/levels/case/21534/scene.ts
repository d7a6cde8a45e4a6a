/*
 * Lays out a story of four scenes as data: who and what stands where, what waits inactive, and
 * which picture an answer leads to. Scene 1 offers no answers and keeps a second view ready
 * instead; scenes 2 to 4 each pair two answers with two results. The names given here are the
 * handles that solution.ts taps and drags, so a thing renamed here has to be renamed there too.
 */
import {
  actor,
  answers,
  node,
  type Prefab,
  result,
  results,
  spot,
  sprite,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * What can be tapped or dragged in a scene shares this one parent, the answers too. The second
 * view of scene 1 and the results stand beside it, not in it.
 */
const click = (...things: Prefab[]): Prefab => node('clickView', {}, ...things);
/**
 * Tub and quilt both go to 0, 0, so they fit together only while their drawings keep to the same
 * origin.
 */
const over = (picture: string): Prefab => standing(picture, spot(0, 0));
/** Seen over her toes, which always tell how she is; what lies behind her stands between tub and quilt. */
const inTub = (who: string, toes: string, ...behind: Prefab[]): Prefab[] => [
  over('tub'),
  ...behind,
  actor(who, spot(500, 690), { scale: 0.9 }),
  over('quilt'),
  standing(toes, spot(500, 800)),
];
/**
 * The three answers the winning run passes over, 母亲, 刮毛刀 and 溺水, share this ending and add nothing
 * to its picture.
 */
const carried = (answer: string): Prefab => result(answer, 'carried');

/**
 * An answer and its result are joined by the same words, so both have to change together. The left
 * half of picture=name says what is drawn, the right half what it is called: restingToes looks
 * like toesSpread without taking its name. Spare toes wait at 500, 800, where the others are, so a
 * swap does not make them jump. The strikes on the sign step down by 42, to 52, 10, -32 and -74.
 * Innocent does not mean useless: the duck has to go to the tap in scene 1.
 */
export default storyScene({
  id: -21534,
  tall: true,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [thing('duck', spot(390, 262)), thing('plug', spot(376, 540), { z: 1 })],
    3: [thing('cup', spot(226, 190))],
    4: [thing('duck', spot(390, 262))],
  },
  scenes: {
    1: [
      click(
        actor('startled', spot(300, 566), { scale: 0.88 }),
        ...inTub(
          'zhongLi',
          'toesSpread',
          node('inside', { at: spot(392, 440), size: [100, 110] }),
          thing('cushion', spot(604, 432), '1'),
        ),
        standing('toesCurled', spot(500, 800), { active: false }),
        thing('book', spot(274, 532), '2'),
        thing('tea', spot(730, 520), '3'),
        thing('tap', spot(246, 670), 'dryTap'),
        thing('lodger', spot(208, 668), { active: false, z: 2 }),
        thing(
          'sign',
          spot(736, 276),
          'sign',
          {},
          ...['water', 'hot', 'reads', 'alone'].map((lie, i) =>
            sprite(`strike=${lie}`, { at: [0, 52 - i * 42], active: false, inner: true }),
          ),
        ),
      ),
      node(
        'showView',
        { active: false },
        ...inTub('dizzy', 'toesSpread=restingToes'),
        actor('mei', spot(330, 740), { scale: 0.9 }),
      ),
    ],
    2: [
      click(
        actor('duanAn', spot(262, 560), { scale: 0.84 }),
        ...inTub('dizzy', 'toesCrossed'),
        thing('calls', spot(720, 216), '6'),
        thing('soup', spot(736, 508), '7'),
        thing('slippers', spot(272, 540), '8'),
        answers('闺蜜', '母亲'),
      ),
      results(result('闺蜜', 'hall', actor('xuKe', spot(500, 716), { scale: 0.9 })), carried('母亲')),
    ],
    3: [
      click(
        thing('phone', spot(350, 330), '13'),
        thing('shaver', spot(660, 300), '14'),
        thing('fluff', spot(560, 510), '15'),
        standing('toesHidden', spot(500, 800)),
        standing('toesCurled', spot(500, 800), { active: false }),
        standing('toesTickled', spot(500, 800), { active: false }),
        answers('手机', '刮毛刀'),
      ),
      results(result('手机', 'screen'), carried('刮毛刀')),
    ],
    4: [
      click(
        ...inTub('dizzy', 'toesCrossed'),
        standing('toesCurled', spot(500, 800), { active: false }),
        thing('pulse', spot(276, 510), '18'),
        thing('thermos', spot(396, 500), '7'),
        thing('receipt', spot(600, 506), { scale: 0.84 }),
        thing('clock', spot(610, 170), '19'),
        thing('draft', spot(738, 496), '20'),
        answers('触电', '溺水'),
      ),
      results(
        result(
          '触电',
          'current',
          // Two who have only held hands.
          thing('flyingCap', spot(760, 112), { angle: 14 }),
          thing('frizz', spot(418, 322), { scale: 1.24 }),
          thing('crest', spot(664, 322), { scale: 1.12 }),
          actor('struck', spot(346, 700), { scale: 1.16 }),
          standing('tubSide', spot(350, 520)),
          actor('rider', spot(752, 712), { scale: 1.08 }),
          thing('spark', spot(562, 436), { scale: 0.95 }),
        ),
        carried('溺水'),
      ),
    ],
  },
});

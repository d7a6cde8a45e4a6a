/*
 * Tells the case as data: six scenes joined by `to`, each listing what runs on entering, how
 * things respond, which clues are to be gathered and what follows. Scenes 1 and 4 move on once
 * their clues are in; 2, 3 and 5 end in a choice whose wrong answer loses. The names used here
 * must match nodes in scene.ts, and the keys of `holds` are ids of clues and spoken lines. In
 * scene 4 the drop on `gap` and the second tap on `lying` share the flag `back`, so `replayed`
 * runs by one of them and shows `trail`, the clue still needed.
 */
import {
  chime,
  effect,
  hide,
  hit,
  mistaken,
  moveBy,
  moveTo,
  offer,
  pause,
  play,
  remark,
  reveal,
  type Step,
  type StoryOptions,
  say,
  sequence,
  shake,
  show,
  swap,
  together,
  write,
} from '../../../common/story/index.ts';

/** The ivy gains an inch, and the tree loses one. */
const inch = (ivy: string): Step =>
  together(show(ivy, 0.3), effect('creak'), moveBy('leans', { x: 90, angle: -10 }, 0.5));
/**
 * Last part of the truth in scene 5, run after two calls of `inch` on the same node. The turns add
 * up: -10, -10 and -62 make -82, the very angle at which pictures.ts draws `fallen`, so a change
 * to one of them has to be matched in the others. Sideways the tree goes 90 + 90 - 130 = 50.
 */
const falls = sequence(
  moveBy('leans', { x: -130, y: -236, angle: -62 }, 0.5, 'quadIn'),
  effect('bonk'),
  shake('leans'),
);

/** Put back, it is pushed out once more. */
const replayed = sequence(
  effect('bonk'),
  swap('lying', 'again'),
  pause(0.5),
  together(show('push', 0.4), effect('creak'), moveBy('again', { x: 50, angle: -14 }, 0.6)),
  swap('again', 'lying'),
  moveTo('lying', { x: 200, y: -310 }, 0.45, 'quadIn'),
  effect('bonk'),
  show('trail'),
  remark('back'),
);

/**
 * Both speech bubbles of scene 2. Their texts are written before the bubbles are shown, so they
 * don't appear empty, and either answer hides them as its first step, before the picture of that
 * answer is revealed. A bubble added to the scene belongs in this list too.
 */
const ALIBIS = ['alibi1', 'alibi2'];

/** An investigation in steps: clues into the row, a question, and what the answer looks like. */
export default {
  listens: true,
  cuts: true,
  rest: 1.7,
  holds: {
    ...{ 1: 2, 2: 2, 3: 2, 4: 2, 10: 2, 11: 2, 12: 2, 13: 2 },
    ...{ 5: 4, 6: 4, 7: 5, 8: 2, 9: 2, 15: 3, 18: 2, 19: 2.4 },
  },
  scenes: {
    1: {
      enter: [remark('0')],
      rules: [
        { on: 'weeping', again: true, runs: [remark('15')] },
        { on: 'bow', again: true, runs: [remark('bow')] },
      ],
      clues: { soil: '1', leaf: '2', can: { id: '3', onto: 'leaf' }, badge: { id: '4', onto: 'bow' } },
      leave: [chime],
      to: '2',
    },
    2: {
      // What they say is one thing, their faces are another.
      enter: [write('alibi1', '我九点就睡了'), write('alibi2', '我一夜没合眼'), show(ALIBIS, 0.3), remark('ask1')],
      rules: ['she', 'he'].map((on) => ({ on, again: true, runs: [remark(on)] })),
      choices: {
        'chooseLayer/女员工': { tip: 'q1', runs: [hide(ALIBIS), chime, reveal('女员工'), say('5'), pause(1)], to: '3' },
        'chooseLayer/男员工': { tip: 'q1', runs: [hide(ALIBIS), reveal('男员工'), say('6'), pause(1)], to: 'lost' },
      },
    },
    // The bag offers both answers; so does the row, as soon as something lies in it.
    3: {
      enter: [remark('ask2')],
      task: 'ask2',
      rules: (['tap', 'pull'] as const).map((how) => ({
        on: 'btnBao',
        do: how,
        uses: true,
        runs: [hide('btnBao'), remark('bag'), play('bao', 'animation1'), offer],
      })),
      clues: {
        money: { id: '11', chooses: 'chooseLayer/钱' },
        medicine: { id: '12', chooses: 'chooseLayer/药' },
      },
      leave: [chime, show('labChooseWord')],
      offers: true,
      choices: {
        'chooseLayer/钱': mistaken('q2', '钱', '9'),
        'chooseLayer/药': {
          tip: 'q2',
          runs: [reveal('药'), chime, say('7', 'talk1'), say('8', 'talk2'), pause(1)],
          to: '4',
        },
      },
    },
    // Whoever puts the tree back where it stood sees what happens to it.
    4: {
      enter: [remark('replay')],
      task: 'replay',
      rules: [
        {
          on: 'lying',
          do: 'drop',
          onto: 'gap',
          hit: hit.finger,
          done: 'back',
          unless: ['back'],
          runs: [replayed],
        },
        { on: 'lying', nth: 2, done: 'back', unless: ['back'], runs: [replayed] },
        { on: 'lying', do: 'drop', onto: 'ivy', hit: hit.finger, again: true, runs: [remark('full')] },
        { on: 'lying', do: 'drop', onto: 'below', hit: hit.finger, again: true, runs: [remark('sill')] },
        { on: 'lying', again: true, runs: [remark('lying')] },
      ],
      clues: { ivy: { id: '10', bubble: 'itemWord' }, trail: { id: '13', bubble: 'itemWord' } },
      leave: [chime],
      to: '5',
    },
    5: {
      enter: [remark('ask3'), pause(0.3)],
      rules: [{ on: 'ivy5', again: true, runs: [remark('ivy5')] }],
      choices: {
        'chooseLayer/被排挤': {
          tip: 'q3',
          runs: [
            reveal('被排挤'),
            chime,
            hide('answerLayoutNode'),
            together(say('19', 'talk1'), sequence(inch('inch1'), inch('inch2'), falls)),
          ],
          to: '6',
        },
        'chooseLayer/缺钱': mistaken('q3', '缺钱', 'poor'),
      },
    },
    6: { enter: [together(say('18'), hide('blackBg', 0.6))], to: 'won' },
  },
} satisfies StoryOptions;

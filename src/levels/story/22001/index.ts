/*
 * Holds the story as a table of scenes with their steps, rules, clues and choices, and the scene
 * that follows. The way through is group, kitchen, small, noise, hole, up, guard, again, last,
 * dawn and then 'won'. A wrong choice, or running out of time in last, leads to one of the four
 * scenes made by wakesUp, and these go to 'lost'. Scenes, things and messages are tied to scene.ts
 * and pictures.ts by plain strings, so a new name has to be entered there as well.
 */
import {
  aside,
  change,
  effect,
  hide,
  leadTo,
  moveBy,
  moveTo,
  pause,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  show,
  silence,
  sound,
  write,
} from '../../../common/story/index.ts';
import { chat, post, putAway, send } from '../../../common/story/Phone.ts';

/** What stands over the scene, as over a chapter. */
const title = (text: string): Step => write('lblTitle', text);
/**
 * Shared by noise, guard and last. The ways out of these scenes write an empty title, either in
 * the choice itself or on entering the next scene. A new way out has to do so too, or the question
 * stays above whatever follows.
 */
const QUESTION = title('要怎么做，才能平安度过今晚');

/** Somebody walks from door to door with his eyes closed, knocks, bows, and goes on to yours. */
const calls = (x: number): readonly Step[] => [
  moveTo('walker', { x }, 0.8, 'linear'),
  effect('knock'),
  moveTo('walker', { angle: -14 }, 0.25),
  moveTo('walker', { angle: 0 }, 0.2),
];

/** Every wrong turn ends in a queue, each in its own. */
const wakesUp = (line: string): StoryScene => ({ enter: [title(''), pause(0.5), say(line), pause(0.6)], to: 'lost' });

/**
 * Used for the shrinking bar and again as the limit in `late` of the last scene. With two separate
 * numbers the bar could run out before or after the story moves on to guests.
 */
const SECONDS = 10;
/**
 * The tween takes the bar from its present width to a thousandth of it, so 500 units become 0.5.
 * It does not run until start() is called, and void drops what start() returns, so the callback
 * gives nothing back.
 */
const runsOut = change('time', (bar) => void bar.tween().to(SECONDS, { scaleX: 0.001 }).start());

/** What the neighbours write leads from one room to the next. */
export default {
  circles: true,
  scenes: {
    group: {
      enter: [title('凌晨一点，四楼'), sound('outside', true), ...calls(-250), ...calls(0), pause(0.3)],
      leave: [title(''), chat('yezhu'), post('g1', 'g2'), silence('outside'), post('g3', 'g4', 'g5', 'g6'), putAway],
      to: 'kitchen',
    },
    kitchen: {
      cut: true,
      counted: true,
      enter: [say('hunt')],
      rules: [{ on: 'lid', uses: true, runs: [show('lidBig')] }],
      clues: { lidBig: { id: '1', hides: 2 }, spoon: '2', vinegar: '3' },
      to: 'small',
    },
    small: {
      cut: true,
      leave: [
        chat('not404'),
        post('s1', 's2', 's3', 's4', 's5', 's6', 's7'),
        effect('creak'),
        pause(1),
        effect('door'),
        pause(1),
        post('s8'),
        putAway,
      ],
      to: 'noise',
    },
    noise: {
      enter: [effect('creak'), pause(0.8), effect('knock'), say('noise'), QUESTION],
      choices: {
        look: { tip: '4', to: 'hole' },
        ignore: { runs: [title(''), effect('knock'), say('ignored'), effect('steps')], to: 'roof' },
      },
    },
    hole: {
      counted: true,
      enter: [title(''), say('hole')],
      // All that is to be seen is a bowl, until somebody has looked into it.
      rules: [
        {
          on: 'bowl',
          find: 'bowl',
          runs: [aside(pause(1.3), moveTo('bowl', { x: -84, y: -84, scale: 0.2 }, 0.5), hide('bowl', 0.1))],
        },
      ],
      clues: { bowl: '7', eyes: '5', feet: '6' },
      to: 'up',
    },
    up: {
      leave: [chat('504'), post('u1'), say('u2'), send('u3'), post('u4'), hide('504_part/sendLayer')],
      choices: {
        btn_confirm: { tip: '8', runs: [post('stay'), hide('p2', 0.2)], to: 'guard' },
        btn_cancel: { runs: [post('climb'), hide('p2', 0.2)], to: 'stairs' },
      },
    },
    guard: {
      counted: true,
      enter: [effect('knock'), say('guard')],
      // Awake or asleep? His hat knows.
      rules: [
        { on: 'hatLow', do: 'up', way: 30, uses: true, runs: [effect('bonk'), hide('hatLow'), show('hat')] },
        { on: 'hatLow', uses: true, runs: [remark('low'), effect('bonk'), hide('hatLow'), show('hat')] },
      ],
      clues: { badge: '9', torch: { id: '10', onto: 'nose' }, hat: '11', nose: '12' },
      leave: [say('asks'), hide('count'), QUESTION],
      choices: { have: { to: 'roof' }, none: { tip: '13', runs: [title(''), say('none')], to: 'again' } },
    },
    again: {
      leave: [
        chat('504'),
        post('v1'),
        send('v2'),
        post('v3', 'v4'),
        send('v5'),
        post('v6'),
        chat('303', false),
        post('w1'),
        send('w2'),
        post('w3', 'w4'),
        hide('p2', 0.2),
      ],
      to: 'last',
    },
    last: {
      enter: [effect('knock'), say('last'), QUESTION, runsOut],
      rules: [
        {
          on: 'cupboard',
          do: 'slide',
          way: 80,
          rests: false,
          done: 'free',
          uses: true,
          runs: [effect('creak'), moveBy('cupboard', { x: 90 }, 0.2)],
        },
        { on: 'pin', needs: ['free'], done: '14', uses: true, runs: [effect('magic'), leadTo('dawn')] },
      ],
      choices: { home: { to: 'guests' }, out: { to: 'apron' } },
      late: { seconds: SECONDS, to: 'guests' },
    },
    dawn: { enter: [title(''), say('dough')], to: 'won' },
    ...Object.fromEntries(['roof', 'stairs', 'guests', 'apron'].map((line) => [line, wakesUp(line)])),
  },
} satisfies StoryOptions;

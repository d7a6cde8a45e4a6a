import {
  change,
  effect,
  fate,
  hide,
  leadTo,
  moveBy,
  offer,
  pause,
  type Rule,
  type Step,
  type StoryOptions,
  say,
  show,
  sound,
} from '../../../common/story/index.ts';

/** Messages come in one by one, each with the time to read it. */
const post = (...lines: string[]): Step[] =>
  lines.flatMap((line) => [effect('message'), show(`${line}_msg`, 0.2), sound(line), pause(2.4)]);
/** What the player has typed waits for the button. */
const typed = (line: string, ...then: Step[]): Rule => ({
  on: 'send',
  uses: true,
  runs: [hide('draft'), ...post(line), ...then],
});
const SECONDS = 10;
const runsOut = change('time', (bar) => void bar.tween().to(SECONDS, { scaleX: 0.001 }).start());

export default {
  scenes: {
    group: { enter: [pause(0.6), ...post('g1', 'g2', 'g3', 'g4')], to: 'kitchen' },
    kitchen: { enter: [say('hunt')], clues: { lid: '1', spoon: '2', vinegar: '3' }, to: 'small' },
    small: { enter: [...post('s1', 's2', 's3'), show('draft')], rules: [typed('s4', leadTo('noise'))] },
    noise: {
      enter: [effect('creak'), pause(0.8), effect('knock'), say('noise')],
      choices: { look: { tip: '4', to: 'hole' }, ignore: { to: 'roof' } },
    },
    hole: { enter: [say('hole')], clues: { eyes: '5', feet: '6', bowl: '7' }, to: 'up' },
    up: {
      enter: [...post('u1'), show('draft')],
      rules: [typed('u2', ...post('u3'), offer)],
      offers: true,
      choices: { stay: { tip: '8', to: 'guard' }, climb: { to: 'roof' } },
    },
    guard: {
      enter: [say('guard')],
      clues: { badge: '9', torch: '10', hat: '11', nose: '12' },
      leave: [say('asks')],
      choices: { have: { to: 'roof' }, none: { tip: '13', runs: [say('none')], to: 'last' } },
    },
    last: {
      enter: [effect('phone'), say('last'), runsOut],
      rules: [
        {
          on: 'cupboard',
          do: 'slide',
          way: 80,
          done: 'free',
          uses: true,
          runs: [effect('creak'), moveBy('cupboard', { x: 90 }, 0.2)],
        },
        { on: 'pin', needs: ['free'], done: '14', uses: true, runs: [effect('magic'), leadTo('dawn')] },
      ],
      choices: { home: { to: 'roof' }, out: { to: 'roof' } },
      late: { seconds: SECONDS, to: 'roof' },
    },
    dawn: { enter: [say('dough'), pause(0.3), say('dawn')], to: 'won' },
    roof: fate('roof'),
  },
} satisfies StoryOptions;

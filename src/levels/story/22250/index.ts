import {
  effect,
  fate,
  hide,
  hit,
  type Outcome,
  offer,
  pause,
  type Rule,
  type StoryOptions,
  type StoryScene,
  say,
  show,
} from '../../../common/story/index.ts';

/** Everything may be asked about again. Who has seen what was hidden may decide; its sense shows at the end. */
const visitor = (i: number, items: string[], to: Outcome['to'], isGuilty: boolean): StoryScene => ({
  cut: i > 1,
  enter: [
    ...(i === 1 ? [say('gate')] : []),
    show(`man${i}`, 0.5),
    say(`hi${i}`),
    show([`bag${i}`, 'securityBar'], 0.3),
  ],
  rules: [
    { on: `bag${i}`, uses: true, done: `b${i}`, runs: [effect('zip'), hide(`bag${i}`), show(items)] },
    ...items.map((on): Rule => ({ on, again: true, runs: [say(on)] })),
    { on: 'securityBar', do: 'drop', onto: `coat${i}`, hit: hit.finger, runs: [effect('danger'), show(`hidden${i}`)] },
    { on: `hidden${i}`, again: true, done: `s${i}`, runs: [offer, say(`hidden${i}`)] },
  ],
  offers: true,
  choices: {
    touch_button1: { tip: isGuilty ? `d${i}` : undefined, runs: [say('cell')], to },
    touch_button2: { tip: isGuilty ? undefined : `d${i}`, runs: [say('bye')], to },
  },
});

/** Two have to stay for dinner, one may go home. */
const verdict = (past: ReadonlySet<string>) => {
  if (past.has('v1/touch_button2') || past.has('v3/touch_button2')) return 'rival';
  return past.has('v2/touch_button1') ? 'held' : 'fed';
};

export default {
  covered: true,
  scenes: {
    v1: visitor(1, ['book', 'paper', 'cam', 'cream', 'pass'], 'v2', true),
    v2: visitor(2, ['jar', 'knife', 'licence'], 'v3', false),
    v3: visitor(3, ['notes', 'razor', 'gun', 'card'], verdict, true),
    rival: fate('rival'),
    held: fate('held'),
    fed: { enter: [pause(0.5), say('fed')], to: 'news' },
    news: { enter: [pause(0.5), say('news')], to: 'won' },
  },
} satisfies StoryOptions;

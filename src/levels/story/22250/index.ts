import type { Hit } from '../../../common/hands/hit.ts';
import {
  bump,
  effect,
  fate,
  hide,
  type Outcome,
  offer,
  type Rule,
  remark,
  type Step,
  type StoryOptions,
  type StoryScene,
  say,
  show,
  since,
} from '../../../common/story/index.ts';
import { boxContains } from '../../../engine/core/geometry.ts';
import { ENTRIES, type Hidden, RING, VISITORS, type Visitor } from './visitors.ts';

/** Whatever is opened is closed beside it, or with its button. */
const closes = (name: string, ...then: Step[]): Rule[] =>
  [name, `touch_close_${name}`].map((on) => ({ on, again: true, runs: [hide(name), ...then] }));
const asked = (on: string): Rule => ({ on, again: true, runs: [bump(on), say(on)] });
const read = (paper: string): Rule[] => [...(ENTRIES[paper] ?? []).map(asked), ...closes(paper)];
/** What is taken out of the bag is seen from near, until its excuse has been heard. */
const seen = (on: string): Rule[] => [
  { on, again: true, runs: [show(`near_${on}`), say(on), hide(`near_${on}`)] },
  { on: `near_${on}`, again: true, runs: [hide(`near_${on}`)] },
];

/** The scanner's ring lies over it. */
const inRing: Hit = (bar, place) => boxContains(place.worldBox(), bar.toWorld(0, RING));

/** The scanner tells where, a swipe brings it out, and who has seen it may decide. */
const found = (i: number, { cover, item, opens }: Hidden): Rule[] => [
  {
    on: 'securityBar',
    do: 'over',
    onto: `near_${item}`,
    hit: inRing,
    unless: [item],
    steady: true,
    rests: true,
    again: true,
    runs: [effect('danger'), show([cover, 'securityBar/light']), bump(cover)],
    away: [hide('securityBar/light')],
  },
  ...(['pull', 'tap'] as const).map(
    (how): Rule => ({
      on: cover,
      do: how,
      uses: true,
      unless: [item],
      done: item,
      runs: [effect('cloth'), hide(cover, 0.2), show(item), bump(item)],
    }),
  ),
  {
    on: item,
    again: true,
    done: `s${i}`,
    runs: [...(opens ? [show(opens)] : []), remark(`ask${i}`), offer, say(item)],
  },
  ...(opens ? read(opens) : []),
];

/** Each rub brings out some more; what is left waits for the rain. */
const rubs = (on: string, how: Pick<Rule & { do: 'drop' }, 'do' | 'onto'> | { do: 'pull' }): Rule[] => [
  { on, ...how, again: true, seen: ['rubbed2'], runs: [effect('sweep'), remark('rest')] },
  {
    on,
    ...how,
    again: true,
    done: 'rub2',
    seen: ['rubbed'],
    runs: [effect('sweep'), show('rubbed2'), remark('rubbed2')],
  },
  { on, ...how, again: true, done: 'rub', runs: [effect('sweep'), show('rubbed'), remark('rubbed')] },
];

/** Everything may be asked about again; the scanner comes when the bag is shut. */
const visitor = (i: number, { pack, paper: [small, big], hidden }: Visitor, to: Outcome['to']): StoryScene => ({
  cut: i > 1,
  enter: [
    ...(i === 1 ? [say('gate'), hide('queue1', 0.3)] : []),
    ...[1, 2].flatMap((past) => [since(`v${past}/rub`, show('rubbed')), since(`v${past}/rub2`, show('rubbed2'))]),
    show(`man${i}`, 0.5),
    say(`hi${i}`),
    show([`touch_smallPack${i}`, small], 0.3),
  ],
  rules: [
    { on: `touch_smallPack${i}`, again: true, done: `b${i}`, runs: [effect('zip'), show(`bigPack${i}`)] },
    // It goes by the smell, as nobody else here can.
    { on: 'cat', again: true, runs: [remark('cat')] },
    // Whoever rubs may read the secret before all others.
    { on: 'lantern', again: true, runs: [remark('lantern')] },
    ...rubs('lantern', { do: 'drop', onto: 'crust' }),
    // A finger rubs as well as a lantern.
    ...['strip', 'crust'].flatMap((on): Rule[] => [
      ...rubs(on, { do: 'pull' }),
      { on, again: true, runs: [remark('strip')] },
    ]),
    { on: `man${i}`, again: true, runs: [remark(`mouth${i}`)] },
    ...pack.flatMap(seen),
    // A finger that misses a thing in the bag does not shut it.
    { on: `lining${i}`, again: true, runs: [remark(`bag${i}`)] },
    ...closes(`bigPack${i}`, show('securityBar')),
    { on: small, again: true, runs: [effect('page'), show(big)] },
    ...read(big),
    ...hidden.flatMap((one) => found(i, one)),
  ],
  offers: true,
  choices: {
    // Nobody can say what was copied who has not read it.
    touch_button1: { tip: i === 2 ? undefined : `d${i}`, ...(i === 3 && { during: 'rubbed' }), to: `cell${i}` },
    touch_button2: { tip: i === 2 ? `d${i}` : undefined, runs: [say(`bye${i}`), hide(`man${i}`, 0.5)], to },
  },
});

/** Two have to stay for dinner, one may go home. */
const verdict = (past: ReadonlySet<string>) => {
  if (past.has('v1/touch_button2') || past.has('v3/touch_button2')) return 'rival';
  return past.has('v2/touch_button1') ? 'held' : 'news';
};
const NEXT = ['v2', 'v3', verdict];

export default {
  covered: true,
  scenes: {
    ...Object.fromEntries(
      VISITORS.flatMap((one, i) => [
        [`v${i + 1}`, visitor(i + 1, one, NEXT[i])],
        [`cell${i + 1}`, { enter: [effect('door'), say(`cell${i + 1}`)], to: NEXT[i] }],
      ]),
    ),
    rival: fate('rival'),
    held: fate('held'),
    /** Rain washes the board above them, and they read about it. */
    news: { cut: true, enter: [hide('crust', 0.6)], to: 'won' },
  },
} satisfies StoryOptions;

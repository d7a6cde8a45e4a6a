import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  LENS,
  lastFinds,
  looksAt,
  moveBy,
  remark,
  type Step,
  show,
} from '../../../common/find/index.ts';

/** Done by a pull to any side, and by a tap. */
const either = (way: number, row: Omit<FindRule, 'do' | 'way' | 'onto' | 'hit'>): FindRule[] => [
  { ...row, do: 'pull', way },
  { ...row, do: 'tap' },
];
/** Has to be taken from what it lies on. */
const lifts = (on: string): FindRule[] =>
  either(10, { on, needs: ['8'], uses: true, done: on, runs: [effect('cloth'), hide(on, 0.2)] });

/** The first tap is told what is lacking; whoever insists has understood. */
const insists = (on: string, find: string, line: string, needs: readonly string[], ...runs: Step[]): FindRule[] => [
  { on, needs, unless: [find], done: `${line}-heard`, runs: [remark(line)] },
  { on, needs: [`${line}-heard`], unless: [find], find, runs },
];

/** Whoever is asked says where to go on. */
const answers = (...things: string[]): FindRule[] => things.map((on) => ({ on, again: true, runs: [remark(on)] }));

/** What lies under the glass can be tapped through it. */
const tapsThrough = (id: string, needs: readonly string[], runs: readonly Step[] = []): FindRule => ({
  on: LENS,
  onto: `${id}_touchShowNode`,
  hit: hit.anchor,
  needs,
  unless: [id],
  uses: false,
  find: id,
  runs,
});

/** In plain sight; but a visitor touches nothing before she has rung. */
const PLAIN = ['1', '2', '3', '7'];

/** Her glass tells what somebody or something is hiding. */
const seesIn = (onto: string, line: string, unless: readonly string[] = []): FindRule => ({
  on: LENS,
  do: 'drop',
  onto,
  hit: hit.anchor,
  rests: true,
  steady: true,
  again: true,
  unless,
  runs: [remark(line)],
});

const rings = [effect('doorbell'), show('bowls', 0.2), aside(effect('steps'), hide('role1', 0.4))];
const starts = [hide(['battery', 'hollow']), effect('clock'), show('tuesday'), bump('thing10')];
const carries = [effect('cloth'), hide(['bag', 'hidesBag'])];

/** What rings in a home without a bell? And one what? Nobody asks until the end: a bowl of dumplings. */
export default {
  price: { caption: '赔偿金', from: 1, unit: '碗' },
  // Whoever lives in the glass of water has manners.
  noises: { 6: [effect('knock'), bump('6_touchShowNode2')] },
  // The landlady stands there until somebody rings; then she gets her bowl.
  opening: [remark('rent')],
  does: {
    3: [show('battery'), hide('charged'), effect('bonk')],
    12: [hide('glint')],
    ...lastFinds({
      1: { shows: 'thing1' },
      2: { shows: 'thing2' },
      3: { shows: 'thing3' },
      4: { says: 'last4', shows: 'socks' },
      5: { says: 'last5', shows: 'bag' },
      6: { says: 'last6', shows: '6_touchShowNode' },
      7: { shows: 'mop' },
      8: { shows: 'thing8' },
      9: { says: 'last9', shows: 'homework' },
      10: { says: 'last10', shows: 'thing10' },
      11: { says: 'last11', shows: 'contract' },
      12: { says: 'last12', shows: 'brooms' },
    }),
  },
  closing: [cutTo('dinner'), effect('pop')],
  rules: [
    { on: '8_touchShowNode', find: '8', runs: rings },
    { on: 'chair', needs: ['8'], unless: ['1'], find: '1' },
    { on: 'slippers', needs: ['8'], unless: ['7'], find: '7' },
    ...PLAIN.map((id) => ({ on: `${id}_touchShowNode`, needs: ['8'], unless: [id], find: id })),
    // A mother who insists does not wait for the bell.
    ...PLAIN.map((id) => ({ on: `${id}_touchShowNode`, nth: 2, unless: [id], find: id })),
    ...either(20, {
      on: 'socks',
      needs: ['8'],
      find: '4',
      runs: [effect('cloth'), moveBy('socks', { x: 120 }, 0.3)],
    }),
    // Hard enough to stand on: nobody has been able to eat it.
    ...['homework', 'table'].map(
      (onto): FindRule => ({
        on: 'biscuit',
        do: 'drop',
        // It lies at the lower edge, and so does the homework.
        steady: true,
        onto,
        uses: true,
        done: 'propped',
        runs: [hide(['biscuit', 'bitten']), show('wedge'), effect('bonk'), remark('propped')],
      }),
    ),
    // It has stopped on a Monday, and what it lacks was in the lamp.
    {
      on: 'battery',
      do: 'drop',
      onto: '10_touchShowNode',
      find: '10',
      uses: true,
      runs: starts,
    },
    ...insists('10_touchShowNode', '10', 'hungry', ['3'], ...starts),
    { on: '10_touchShowNode', again: true, unless: ['10'], runs: [remark('10?')] },
    ...lifts('quilt'),
    ...lifts('lid'),
    {
      on: 'bag',
      do: 'drop',
      onto: 'chengGuo',
      needs: ['quilt'],
      find: '5',
      runs: carries,
    },
    ...insists('bag', '5', 'bag', ['quilt'], ...carries),
    ...either(20, {
      on: 'homework',
      needs: ['8', 'propped'],
      find: '9',
      runs: [moveBy('homework', { x: 60 }, 0.2), effect('creak'), bump('table')],
    }),
    // Behind them something glitters, and he would rather not have it looked at.
    ...either(20, {
      on: 'brooms',
      needs: ['8'],
      uses: true,
      done: 'swept',
      runs: [moveBy('brooms', { x: -10, y: -110, angle: 84 }, 0.3), effect('fall'), show('glint'), remark('wall')],
    }),
    ...insists('11_touchShowNode', '11', 'small11', []),
    { on: '6_touchShowNode', again: true, unless: ['lid'], runs: [remark('dots')] },
    ...insists('6_touchShowNode', '6', 'small6', ['lid']),
    ...insists('12_touchShowNode', '12', 'small12', ['swept']),
    ...looksAt([11]),
    ...looksAt([6]).map((row) => ({ ...row, needs: ['lid'] })),
    ...looksAt([12]).map((row) => ({ ...row, needs: ['swept'] })),
    ...['10', '3'].map((id) => seesIn(`${id}_touchShowNode`, `sees${id}`, [id])),
    ...['chengGuo', 'quilt', 'biscuit', 'role2'].map((name) => seesIn(name, `sees-${name}`)),
    ...['2', '4', '7'].map((id) => seesIn(`${id}_touchShowNode`, `sees${id}`)),
    seesIn('8_touchShowNode', 'sees8', ['8']),
    seesIn('homework', 'sees9', ['9']),
    seesIn('brooms', 'sees-brooms', ['swept']),
    tapsThrough('8', [], rings),
    ...PLAIN.map((id) => tapsThrough(id, ['8'])),
    tapsThrough('6', ['lid']),
    tapsThrough('11', []),
    tapsThrough('12', ['swept']),
    ...answers(LENS, 'biscuit', 'battery', 'tabletop', 'halfDoor', 'role1', 'role2'),
  ],
} satisfies FindOptions;

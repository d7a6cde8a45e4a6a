import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  LENS,
  looksAt,
  moveBy,
  remark,
  say,
  show,
} from '../../../common/find/index.ts';

/** Has to be lifted from what it lies on. */
const lifts = (on: string): FindRule => ({
  on,
  do: 'up',
  way: 10,
  needs: ['8'],
  uses: true,
  done: on,
  runs: [effect('cloth'), hide(on, 0.2)],
});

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

/** What rings in a home without a bell? And one what? Nobody asks until the end: a bowl of dumplings. */
export default {
  price: { caption: '赔偿金', from: 1, unit: '碗' },
  // Whoever lives in the glass of water has manners.
  noises: { 6: [effect('knock'), bump('6_touchShowNode2')] },
  // The landlady has to be gone before anybody touches anything.
  opening: [say('rent'), effect('steps'), hide('role1', 0.4), bump('role2'), remark('boarder')],
  // A visitor looks as much as she likes, and touches nothing before she has rung.
  needs: Object.fromEntries([1, 2, 3, 7].map((id) => [id, ['8']])),
  does: { 3: [show('battery'), hide('charged'), effect('bonk')] },
  closing: [cutTo('dinner'), effect('pop')],
  rules: [
    { on: '8_touchShowNode', find: '8', runs: [effect('doorbell'), show('bowls', 0.2)] },
    { on: 'socks', do: 'right', needs: ['8'], find: '4', runs: [effect('cloth'), moveBy('socks', { x: 120 }, 0.3)] },
    // Hard enough to stand on: nobody has been able to eat it.
    {
      on: 'biscuit',
      do: 'drop',
      onto: 'homework',
      needs: ['8'],
      uses: true,
      done: 'propped',
      runs: [hide(['biscuit', 'bitten']), show('wedge'), effect('bonk')],
    },
    // It has stopped on a Monday, and what it lacks was in the lamp.
    {
      on: 'battery',
      do: 'drop',
      onto: '10_touchShowNode',
      find: '10',
      uses: true,
      runs: [hide(['battery', 'hollow']), effect('clock'), show('tuesday'), bump('thing10')],
    },
    { on: '10_touchShowNode', again: true, unless: ['10'], runs: [remark('10?')] },
    lifts('quilt'),
    lifts('lid'),
    {
      on: 'bag',
      do: 'drop',
      onto: 'chengGuo',
      needs: ['quilt'],
      find: '5',
      runs: [effect('cloth'), hide(['bag', 'hidesBag'])],
    },
    {
      on: 'homework',
      do: 'right',
      needs: ['8', 'propped'],
      find: '9',
      runs: [moveBy('homework', { x: 60 }, 0.2), effect('creak'), bump('table')],
    },
    {
      on: 'brooms',
      do: 'down',
      needs: ['8'],
      uses: true,
      done: 'swept',
      runs: [moveBy('brooms', { x: -30, y: -110, angle: 84 }, 0.3), effect('fall')],
    },
    ...looksAt([11]),
    ...looksAt([6]).map((row) => ({ ...row, needs: ['lid'] })),
    ...looksAt([12]).map((row) => ({ ...row, needs: ['swept'] })),
    ...['10', '3'].map((id) => seesIn(`${id}_touchShowNode`, `sees${id}`, [id])),
    ...['chengGuo', 'quilt', 'biscuit', 'role2'].map((name) => seesIn(name, `sees-${name}`)),
    ...['2', '4', '7'].map((id) => seesIn(`${id}_touchShowNode`, `sees${id}`)),
  ],
} satisfies FindOptions;

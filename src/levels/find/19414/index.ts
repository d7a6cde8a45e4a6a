import {
  effect,
  type FindOptions,
  type FindRule,
  glance,
  hide,
  hit,
  moveBy,
  moveTo,
  remark,
  type Step,
  shake,
  show,
  wear,
} from '../../../common/find/index.ts';

/**
 * Ten old things pay three hundred years of rent; a sheet and a cobweb only annoy the landlady. The drawer is older than
 * the key beside it: the pin in her hair opens it.
 */
const step = (id: string, done: string, ...runs: Step[]): FindRule => ({
  on: `${id}_touchShowNode`,
  unless: [done],
  done,
  runs: [...runs, remark(done)],
});
const SHEET = '12_touchShowNode';
const WIPED = [effect('cloth'), hide('film'), remark('wiped')];

export default {
  needs: { 1: ['wiped'], 3: ['turned'], 4: ['fallen'], 5: ['upright'] },
  critic: 'landlady',
  takes: [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
  price: {
    caption: '还欠 ',
    from: 10000,
    prices: { 1: 600, 2: 700, 3: 800, 4: 1200, 5: 900, 6: 300, 7: 1000, 8: 1500, 9: 500, 10: 2500 },
    spare: 1,
  },
  rules: [
    // Nothing has been touched for three hundred years: wiped, turned over, taken off first.
    step('1', 'wiped', effect('cloth'), hide('film')),
    { on: '1_touchShowNode', do: 'pull', way: 30, unless: ['wiped'], done: 'wiped', runs: WIPED },
    // Whatever dusts will do.
    ...['15', SHEET].map((on) => ({
      on,
      do: 'drop' as const,
      onto: 'film',
      unless: ['wiped'],
      done: 'wiped',
      runs: WIPED,
    })),
    { on: SHEET, do: 'drop', onto: 'dust', bares: 8, runs: [effect('spray'), hide('dust')] },
    ...(['tap', 'pull'] as const).map((how) => ({ on: 'dust', do: how, again: true, runs: [remark('dust')] })),
    step('3', 'turned', effect('cloth'), moveTo('thing3', { angle: 0 }, 0.2)),
    step(
      '4',
      'fallen',
      effect('boing'),
      moveBy('thing4', { x: 50, y: -140 }, 0.25, 'quadIn'),
      moveBy('4_touchShowNode', { x: 50, y: -140 }, 0.01),
      moveBy('node_tab/4', { x: 50, y: -140 }, 0.01),
    ),
    step('5', 'upright', effect('boing'), moveTo('thing5', { angle: 0 }, 0.2)),
    // Only a bit of its chain looks out of the pocket.
    { on: 'chain', do: 'pull', way: 30, uses: true, bares: 7, runs: [effect('cloth'), hide('chain')] },
    { on: 'chain', again: true, runs: [remark('chain')] },
    {
      on: '15',
      do: 'drop',
      onto: 'dust',
      hit: hit.within(110),
      bares: 8,
      uses: true,
      runs: [effect('spray'), hide(['dust', '15'])],
    },
    {
      on: '16',
      do: 'drop',
      onto: 'drawer',
      hit: hit.within(110),
      bares: [10, 2],
      uses: true,
      runs: [effect('creak'), hide(['drawer', '16']), show('drawerOpen')],
    },
    { on: '16', again: true, runs: [remark('16')] },
    { on: 'key', do: 'drop', onto: 'drawer', again: true, runs: [effect('locked'), shake('drawer'), remark('lock')] },
    { on: 'key', again: true, runs: [remark('key')] },
  ],
  // She reads the name on the deed.
  does: { 10: [wear('landlady', 'whole', 3)] },
  opening: [glance],
  // Tenant and landlady change places.
  closing: [effect('tada'), hide(['ghost', 'landlady', 'beam', 'dark', 'key', 'thing12'])],
} satisfies FindOptions;

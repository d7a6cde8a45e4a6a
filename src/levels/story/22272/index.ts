import { bump, cutTo, effect, type FindOptions, hide, on, putOn, remark, show } from '../../../common/find/index.ts';

const aside = {
  on: '13_moveShowNode',
  way: 100,
  uses: true,
  bares: [10, 11],
  runs: [effect('cloth'), hide('13_moveShowNode', 0.2)],
} as const;

/** Whoever taps a thing again does not believe that it is plain, and has found it. The curtain goes to either side, the toilet door to the right when nothing holds it; what is labelled may well be plain, and the dearest is an egg with salt. */
export default {
  rules: [
    { on: 'salt', again: true, runs: [remark('visitor')] },
    { on: 'salt', do: 'drop', onto: '8_touchShowNode', find: '8', uses: true, runs: [hide('salt'), effect('twinkle')] },
    { on: '8_touchShowNode', nth: 2, find: '8' },
    { on: '8_touchShowNode', again: true, runs: [remark('8?')] },
    // Whoever takes plain things for treasure sees what they are good for.
    { on: 'crown', uses: true, runs: [remark('crown'), effect('boing'), putOn('crown', on('landlady', 'hair'))] },
    { on: 'ingot', uses: true, runs: [remark('ingot'), effect('eat'), hide('ingot', 0.3)] },
    // Plain water, until one fills a jug with it.
    { on: 'flask', again: true, runs: [remark('flask')] },
    { on: 'flask', do: 'drop', onto: '7_touchShowNode', find: '7', uses: true, runs: [effect('pour')] },
    { on: '7_touchShowNode', nth: 2, unless: ['7'], find: '7', runs: [effect('pour')] },
    { on: '7_touchShowNode', again: true, unless: ['7'], runs: [remark('7?')] },
    // What has been flown in wants to be delivered.
    { on: '3_touchShowNode', do: 'drop', onto: 'tenant', find: '3', uses: true },
    { on: '3_touchShowNode', nth: 2, unless: ['3'], find: '3' },
    { on: '3_touchShowNode', again: true, unless: ['3'], runs: [remark('3?')] },
    // A clothes rack, he says; but it notices when somebody takes the cup.
    {
      on: 'tea',
      do: 'drop',
      onto: 'tenant',
      find: '2',
      uses: true,
      runs: [hide('tea'), effect('boing'), bump('thing2')],
    },
    { on: '2_touchShowNode', nth: 2, unless: ['2'], find: '2', runs: [effect('boing'), bump('thing2')] },
    ...['2_touchShowNode', 'tea'].map((on) => ({ on, again: true, unless: ['2'], runs: [remark('2?')] })),
    // Glass tells a stone from a stone.
    {
      on: '12_touchShowNode',
      do: 'drop',
      onto: '5_moveShowNode',
      find: '12',
      uses: true,
      runs: [effect('glass'), show('scratch')],
    },
    { on: '12_touchShowNode', nth: 2, unless: ['12'], find: '12' },
    { on: '12_touchShowNode', again: true, unless: ['12'], runs: [remark('12?')] },
    { on: 'crack', uses: true, bares: 4, runs: [hide('crack')] },
    { on: '13_moveShowNode', again: true, runs: [remark('curtain')] },
    { ...aside, do: 'left' },
    { ...aside, do: 'right' },
    {
      on: '5_moveShowNode',
      do: 'right',
      needs: ['12'],
      done: 'bath',
      uses: true,
      bares: [5, 6],
      runs: [effect('creak'), hide(['5_moveShowNode', 'scratch'], 0.2)],
    },
  ],
  // It has held the door.
  takes: [12],
  closing: [cutTo('bought')],
} satisfies FindOptions;

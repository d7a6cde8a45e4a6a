import { bump, cutTo, effect, type FindOptions, hide, moveBy, remark, show } from '../../../common/find/index.ts';

/** Whoever wants to see a flat goes in by its door. His own lamp stands in the cupboard, which a swipe opens; it is rubbed, and comes last. */
export default {
  rules: [
    { on: 'stone', done: 'stone', uses: true, runs: [effect('drop'), moveBy('stone', { x: 56, y: -72 }, 0.25)] },
    {
      on: 'coin',
      do: 'drop',
      onto: '8_touchShowNode',
      uses: true,
      find: '8',
      runs: [hide('coin'), effect('coin'), bump('thing8')],
    },
    { on: 'coin', again: true, runs: [remark('coin')] },
    { on: '8_touchShowNode', again: true, unless: ['8'], runs: [remark('pig')] },
    {
      on: '7_touchShowNode',
      do: 'pull',
      way: 100,
      sums: true,
      needs: ['1', '2', '3', '4', '5', '6', '8', '9', '10', '11', '12'],
      find: '7',
      runs: [effect('magic')],
    },
    { on: '7_touchShowNode', again: true, runs: [remark('lamp')] },
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      uses: true,
      done: 'open',
      runs: [hide('smoveNode'), show(['guizi2', 'thing7'])],
    },
    {
      on: 'smoveNode',
      do: 'left',
      way: 60,
      uses: true,
      done: 'open',
      runs: [hide('smoveNode'), show(['guizi2', 'thing7'])],
    },
  ],
  needs: { 4: ['stone'] },
  closing: [cutTo('home'), effect('knock')],
} satisfies FindOptions;

import { effect, hide, moveBy, type PagedOptions, pause, wear } from '../../../common/place/index.ts';

/** For sixty years he means to do it tomorrow. */
export default {
  needs: { 60: ['44'] },
  rules: [
    { on: 'flowerNode', do: 'up', way: 50, done: '13', runs: [moveBy('flowerNode', { x: -26, y: 40 }, 0.3)] },
    {
      on: 'bear',
      do: 'drop',
      onto: 'lap',
      needs: ['55'],
      uses: true,
      done: '6',
      runs: [hide('bear'), wear('page5/person', 'bear', 1)],
    },
  ],
  closing: [effect('clock'), pause(0.4)],
} satisfies PagedOptions;

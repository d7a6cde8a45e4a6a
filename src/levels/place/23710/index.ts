import { cutTo, effect, hide, moveBy, type PagedOptions, pause } from '../../../common/place/index.ts';

/** For sixty years he means to do it tomorrow; then he does it, and there is light on the other side. */
export default {
  exact: true,
  needs: { 60: ['44'] },
  rules: [
    { on: 'flowerNode', do: 'up', way: 50, done: '13', runs: [moveBy('flowerNode', { x: -26, y: 40 }, 0.3)] },
    {
      on: 'bear',
      do: 'drop',
      onto: 'lap',
      needs: ['55', '57', '59'],
      uses: true,
      done: '6',
      runs: [hide('bear', 0.2)],
    },
  ],
  closing: [cutTo('sewn'), pause(0.3), effect('magic'), hide('night', 0.4)],
} satisfies PagedOptions;

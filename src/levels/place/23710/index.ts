import { effect, hide, moveBy, type PagedOptions, pause, show, wear } from '../../../common/place/index.ts';

/** For sixty years he means to do it tomorrow; then he does it. */
export default {
  exact: true,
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
  closing: [
    effect('clock'),
    pause(0.4),
    hide('dad6', 0.2),
    show('dad7', 0.2),
    pause(0.5),
    effect('magic'),
    wear('page5/person', 'mended', 1),
  ],
} satisfies PagedOptions;

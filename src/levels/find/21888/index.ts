import { cutTo, effect, type FindOptions, hide, hit, moveBy, nearer, swap } from '../../../common/find/index.ts';

/** The record high jumper stands there without her balloon; nobody gets higher than with it. */
export default {
  rules: [
    {
      on: '101',
      do: 'drop',
      onto: 'node_girl',
      hit: hit.within(100),
      done: 'balloon',
      uses: true,
      bares: 1,
      runs: [
        hide('101'),
        swap('node_girl', 'flying'),
        effect('swoosh'),
        moveBy('flying', { y: 216 }, 0.5),
        hide('flying'),
      ],
    },
    { on: '102', do: 'slide', along: 'up', way: 50, bares: 2, runs: [hide('img_close')] },
    { on: 'img_2', uses: true, bares: 4, runs: [hide('img_2')] },
  ],
  needs: { 1: ['balloon'] },
  // With each trick less, the one who runs is nearer.
  does: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [nearer('honest', 1.14, 0.4)]])),
  closing: [effect('cheer'), cutTo('finish')],
} satisfies FindOptions;

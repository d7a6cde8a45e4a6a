import {
  aside,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  remark,
  swap,
} from '../../../common/find/index.ts';
import { BALL } from './places.ts';

/** Dog and cat sit on what speaks against him: each leaves for what it cannot resist. Then only the sofa hides somebody. */
export default {
  rules: [
    { on: 'bone', do: 'drop', onto: 'dog', find: '5', uses: true, runs: [hide('bone'), swap('dog', 'guard')] },
    {
      on: 'carton',
      do: 'drop',
      onto: 'cat',
      done: 'boxed',
      uses: true,
      runs: [hide('carton'), effect('pop'), swap('cat', 'boxed')],
    },
    // It lies on its better side.
    { on: 'pad', uses: true, bares: 7, runs: [effect('cloth'), hide('pad')] },
    { on: 'corner', again: true, runs: [remark('corner')] },
    {
      on: 'ball',
      needs: ['5'],
      done: 'ball',
      bares: 1,
      uses: true,
      runs: [
        // The way it came: through four holes, and out of the vase falls what was pushed into it.
        aside(
          ...BALL.holes.flatMap((to) => [moveTo('ball', to, 0.16), effect('knock')]),
          moveTo('ball', BALL.floor, 0.4),
        ),
        pause(0.7),
        hide('corner'),
        effect('boing'),
        pause(0.5),
        swap(['guard', 'ball'], ['plays']),
      ],
    },
    {
      on: '101_touchShowNode',
      do: 'left',
      way: 60,
      uses: true,
      needs: ['ball'],
      done: 'sofa',
      bares: 12,
      runs: [
        // What lies on it goes along.
        ...['thing1', 'thing7', 'pad', 'sign', 'carton'].map((name) => aside(moveBy(name, { x: -190 }, 0.3))),
        moveBy('101_touchShowNode', { x: -200 }, 0.3),
      ],
    },
  ],
  needs: { 4: ['5'], 8: ['boxed'] },
  closing: [cutTo('shot')],
} satisfies FindOptions;

import {
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveBy,
  moveTo,
  pause,
  swap,
  together,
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
    {
      on: 'ball',
      needs: ['5'],
      done: 'ball',
      uses: true,
      runs: [
        moveTo('ball', BALL.hole, 0.25),
        effect('boing'),
        moveTo('ball', BALL.floor, 0.4),
        pause(0.1),
        swap(['guard', 'ball'], ['plays']),
      ],
    },
    {
      on: '101_touchShowNode',
      do: 'slide',
      along: 'left',
      way: 90,
      needs: ['ball'],
      done: 'sofa',
      bares: 12,
      runs: [
        together(
          ...['101_touchShowNode', 'thing1', 'thing7', 'carton'].map((name, i) =>
            moveBy(name, { x: i ? -190 : -110 }, 0.3),
          ),
        ),
      ],
    },
  ],
  needs: { 4: ['5'], 8: ['boxed'] },
  closing: [cutTo('shot')],
} satisfies FindOptions;

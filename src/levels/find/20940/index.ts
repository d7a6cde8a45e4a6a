import { aside, cutTo, effect, type FindOptions, hide, look, moveBy, pause } from '../../../common/find/index.ts';

/** Two of the queue have to be uncovered. Then the line with the pictures gives way. */
export default {
  rules: [
    {
      on: 'bujing',
      do: 'right',
      way: 60,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), hide('bujing')],
    },
    { on: 'xiangzi', uses: true, bares: 12, runs: [effect('creak'), hide('xiangzi')] },
  ],
  closing: [
    look('aunt'),
    effect('camera'),
    aside(moveBy('sky', { y: -98 }, 0.4)),
    moveBy('frames', { y: -98 }, 0.4),
    effect('boom'),
    pause(0.4),
    cutTo('shop'),
  ],
} satisfies FindOptions;

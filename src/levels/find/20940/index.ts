import {
  aside,
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  look,
  moveBy,
  pause,
  remark,
} from '../../../common/find/index.ts';

/** Who has the same legs by right, and knows who has not. */
export const WITNESSES = ['diver', 'clown', 'dinosaur'] as const;

/** Proper is whoever is below what he is above. Then the line with the pictures gives way. */
export default {
  // They claim to be colleagues, until somebody asks the real one.
  needs: { 1: ['diver'], 8: ['clown'], 7: ['dinosaur'] },
  rules: [
    ...WITNESSES.map((who) => ({ on: who, done: who, again: true, runs: [remark(who)] })),
    // Four feet are nothing to be ashamed of, until the wrong one is ticklish.
    { on: 'feet', again: true, unless: ['11'], runs: [effect('laugh'), bump('nuo'), remark('feet')] },
    { on: '11_touchShowNode', again: true, unless: ['11'], runs: [remark('four')] },
    ...['left', 'right'].map((on) => ({
      on,
      find: '11',
      runs: [effect('laugh'), bump('thing11')],
    })),
    {
      on: 'bujing',
      do: 'right',
      way: 60,
      uses: true,
      bares: 10,
      runs: [effect('cloth'), hide('bujing')],
    },
    // Nobody looks at whoever looks at all the others.
    ...(['tap', 'pull'] as const).map((way) => ({
      on: 'xiangzi',
      do: way,
      uses: true,
      bares: 12,
      unless: ['moved'],
      done: 'moved',
      runs: [effect('creak'), moveBy('xiangzi', { x: 226 }, 0.4)],
    })),
  ],
  closing: [
    look('nuo'),
    effect('camera'),
    aside(moveBy('sky', { y: -98 }, 0.4)),
    moveBy('frames', { y: -98 }, 0.4),
    effect('boom'),
    pause(0.4),
    cutTo('shop'),
  ],
} satisfies FindOptions;

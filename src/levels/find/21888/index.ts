import {
  cutTo,
  effect,
  type FindOptions,
  type FindRule,
  hide,
  hit,
  moveBy,
  nearer,
  remark,
  shake,
  swap,
} from '../../../common/find/index.ts';

/** Tricks show when one puts them to the test: a ruler is held against somebody, a cloud moved away from its shadow. */
export default {
  rules: [
    { on: 'node_girl', again: true, runs: [remark('low')] },
    // One has to hold him to see his soles.
    { on: '3_touchShowNode', do: 'hold', seconds: 0.4, find: '3' },
    { on: '3_touchShowNode', again: true, unless: ['3'], runs: [remark('fast')] },
    // A rope tells who is at its other end when one pulls it.
    { on: 'rope', do: 'pull', way: 40, uses: true, find: '8', runs: [effect('creak'), shake('tree8')] },
    { on: 'rope', again: true, runs: [remark('rope')] },
    { on: 'badge', do: 'pull', way: 40, uses: true, done: 'badge', runs: [effect('rip'), hide('badge')] },
    { on: 'badge', again: true, runs: [remark('number')] },
    // Whatever it is held against, ten metres they are not.
    { on: 'ruler', again: true, runs: [remark('ruler')] },
    ...['node_girl', 'thing1', 'thing9', 'thing6', 'thing10', 'tree8'].map(
      (onto): FindRule => ({ on: 'ruler', do: 'drop', onto, find: '7', uses: true }),
    ),
    {
      on: 'cloud',
      do: 'pull',
      way: 40,
      uses: true,
      done: 'clear',
      runs: [effect('wind'), moveBy('cloud', { x: -330 }, 0.8), remark('shadow')],
    },
    { on: 'cloud', again: true, runs: [remark('cloud')] },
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
        moveBy('flying', { y: 216, scale: -0.38 }, 0.5),
        hide('flying'),
      ],
    },
    { on: '102', do: 'slide', along: 'up', way: 50, bares: 2, runs: [hide('img_close')] },
    { on: 'img_2', needs: ['clear'], done: 'shade', uses: true, bares: 4, runs: [hide('img_2')] },
  ],
  needs: { 1: ['balloon'], 5: ['1'], 10: ['badge'] },
  // With each trick less, the one who runs is nearer.
  does: Object.fromEntries(Array.from({ length: 10 }, (_, i) => [i + 1, [nearer('honest', 1.14, 0.4)]])),
  closing: [effect('cheer'), cutTo('finish')],
} satisfies FindOptions;

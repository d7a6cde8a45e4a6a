import {
  bump,
  effect,
  type FindOptions,
  hide,
  looksInto,
  moveBy,
  moveTo,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** The only real sea is behind the gull, and the clerk holds on to that until the tide comes in. */
export default {
  takes: [16],
  needs: { 6: ['10'], 14: ['5'], 15: ['tide'], 16: ['tide'] },
  rules: [
    // The sheet lies still until somebody makes a wave of it.
    { on: 'flat', do: 'up', way: 40, uses: true, bares: 5, runs: [effect('waves'), hide('flat')] },
    { on: 'flat', again: true, runs: [remark('flat')] },
    // One has to change the station to hear the sea.
    { on: '10_touchShowNode', nth: 1, runs: [effect('click'), shake('thing10'), remark('shoes')] },
    { on: '10_touchShowNode', nth: 2, find: '10', runs: [effect('waves')] },
    // A beach has a tide; whoever has sold one wants to see it.
    { on: 'bucket', again: true, runs: [shake('bucket'), remark('bucket')] },
    {
      on: 'bucket',
      do: 'drop',
      onto: '13_touchShowNode',
      uses: true,
      done: 'tide',
      runs: [
        moveTo('bucket', { x: 176, y: -220, angle: 100 }, 0.25),
        effect('splash'),
        show('tide', 0.2),
        hide('bucket', 0.2),
        swap('clerk', 'watches'),
        bump('watches'),
        remark('tide'),
      ],
    },
    // Before there is a hole in the blind, the telescope looks at paper.
    { on: '12_touchShowNode', again: true, unless: ['16'], runs: [shake('thing12'), remark('paper')] },
    {
      on: 'smoveNode',
      do: 'right',
      way: 60,
      follows: true,
      uses: true,
      bares: 8,
      runs: [effect('swoosh'), hide('smoveNode')],
    },
    ...looksInto(13, 'sandView', 'sandNear'),
    ...looksInto(12, 'node_show', 'xian'),
  ],
  // The printed sea has snapped up.
  closing: [
    effect('swoosh'),
    hide([
      'hole',
      'tide',
      'watches',
      'spring',
      'heManyi',
      'bed',
      'stool',
      'thing5',
      'thing7',
      'thing10',
      'thing12',
      'thing13',
      'thing14',
    ]),
    moveBy('blind', { y: 130, scaleY: -0.96 }, 0.25),
    hide('blind'),
    show('strait'),
  ],
} satisfies FindOptions;

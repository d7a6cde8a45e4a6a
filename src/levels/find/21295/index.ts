import {
  bump,
  cutTo,
  effect,
  type FindOptions,
  hide,
  moveBy,
  remark,
  shake,
  show,
  swap,
} from '../../../common/find/index.ts';

/** Whatever is whole he lets go; only what lacks something stays. The cupboard's door slides open either way; who lives in it is found with a tap. By Sunday all is sold, and nothing has left. */
export default {
  rules: [
    { on: 'grandpa', again: true, runs: [remark('grandpa')] },
    // He parts with nothing that lacks something; so it has to.
    { on: 'leg', again: true, runs: [shake('leg'), remark('2?')] },
    {
      on: 'leg',
      do: 'pull',
      way: 30,
      uses: true,
      done: 'lame',
      runs: [
        effect('crack'),
        moveBy('leg', { x: 120, y: 104 }, 0.25),
        show('books'),
        swap('yes2', 'no2'),
        remark('lame'),
      ],
    },
    // So is a clock that is never late.
    { on: 'exact', again: true, runs: [bump('exact'), remark('1?')] },
    { on: 'snail', again: true, runs: [bump('snail'), remark('snail')] },
    {
      on: 'snail',
      do: 'drop',
      onto: 'exact',
      uses: true,
      bares: 1,
      runs: [effect('clock'), hide(['snail', 'exact']), swap('yes3', 'no4')],
    },
    { on: 'bird', again: true, runs: [bump('bird'), remark('4?')] },
    {
      on: 'bird',
      do: 'drop',
      uses: true,
      done: 'flown',
      runs: [
        effect('swoosh'),
        remark('flown'),
        swap('yes1', 'no1'),
        moveBy('bird', { x: 260, y: 240 }, 0.5),
        hide('bird'),
      ],
    },
    ...(['left', 'right'] as const).map((way) => ({
      on: 'guizi1',
      do: way,
      way: 60,
      uses: true,
      done: 'open',
      runs: [effect('creak'), swap('guizi1', 'guizi2'), show('thing7'), bump('thing7')],
    })),
  ],
  needs: { 2: ['lame'], 4: ['flown'], 7: ['open'] },
  closing: [effect('doorbell'), cutTo('visits')],
} satisfies FindOptions;

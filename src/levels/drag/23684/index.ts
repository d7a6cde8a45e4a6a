import { cutTo, effect, hide, remark, say, type TokenOptions, wear } from '../../../common/drag/index.ts';

/** Whatever he learns, he shows at once. */
const learns = (thing: number, sound: string) => [effect(sound), wear('ye', 'whole', thing)];

export default {
  /** Each bill is for one course, and each course needs something to practise on. */
  wants: {
    1: 'hua',
    2: 'dan',
    3: 'mo',
    4: 'diao',
    5: 'wu',
    6: 'yu',
    7: 'qi',
    8: 'jing',
    9: 'quan',
    10: 'xiu',
    11: 'gu',
  },
  /** Grandmother minds what belongs to her household, as long as she can see it. */
  needs: { 2: ['tea'], 3: ['tea'], 5: ['tea'], 8: ['tea'], 10: ['iron'], 11: ['tea'] },
  rules: [
    {
      on: 'thermos',
      do: 'drop',
      onto: 'grandma',
      done: 'tea',
      runs: [effect('pour'), wear('grandma', 'whole', 1), say('tea')],
    },
    // A hot flask is an iron, too.
    {
      on: 'thermos',
      do: 'drop',
      onto: 'part_10',
      done: 'iron',
      runs: [hide('creases'), effect('swoosh'), say('iron')],
    },
    { on: 'thermos', again: true, runs: [remark('thermos')] },
  ],
  closing: [cutTo('pane'), effect('cloth')],
  runs: {
    1: learns(1, 'write'),
    2: learns(2, 'eat'),
    3: learns(3, 'magic'),
    4: learns(4, 'duck'),
    5: learns(5, 'jasmine'),
    6: learns(6, 'bird'),
    7: learns(7, 'tick'),
    8: learns(8, 'cut'),
    9: learns(9, 'slap'),
    10: learns(10, 'cloth'),
    11: learns(11, 'drumroll'),
  },
} satisfies TokenOptions;

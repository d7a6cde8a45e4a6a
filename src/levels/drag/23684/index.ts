import { cutTo, effect, type TokenOptions, wear } from '../../../common/drag/index.ts';

/** Whatever he learns, he shows at once. */
const learns = (thing: number, sound: string) => [effect(sound), wear('ye', 'whole', thing)];

export default {
  /** Nobody breaks bricks before lunch, or sings without a drum. */
  needs: { 9: [2], 10: [11] },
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

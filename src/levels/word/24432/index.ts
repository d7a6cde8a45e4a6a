import {
  aside,
  bump,
  effect,
  loop,
  moveTo,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
} from '../../../common/word/index.ts';

const [ahead, height] = spot(476, 488);

/** With each question one more lap: something else comes into sight, and the policeman settles in. He raises his sign for one of them. */
export default {
  looks: { guan: '01123344', nv: '01020313' },
  before: (step) => [
    effect(step > 1 ? 'engine' : 'brake'),
    bump('car'),
    ...(step > 1 ? [aside(moveTo(`mark${step - 1}`, { x: -640, y: height }, 0.6, 'quadIn'))] : []),
    show(`mark${step}`),
    moveTo(`mark${step}`, { x: ahead, y: height }, 0.6, 'quadOut'),
  ],
  right: [strike('nan', 'sign', 'brake')],
  wrong: [strike('nv', 'sign', 'brake')],
  won: [loop('guan', 'cheer')],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;

import {
  effect,
  hide,
  loop,
  moveTo,
  type ReplyDuelOptions,
  show,
  spot,
  strike,
  wear,
} from '../../../common/word/index.ts';
import { LYING } from './places.ts';

const [x, y] = spot(LYING.x, LYING.y);

/** The towel goes to whoever has lost the round. */
export default {
  before: { 7: [show('calls', 0.2), hide('weights'), effect('message')], 8: [hide('calls')] },
  right: ({ rights }) => [show(`tidy${rights}`), strike('nan', 'towel', 'slap')],
  wrong: [strike('nv', 'towel', 'slap')],
  won: [
    hide(['nv', 'flatNv', 'armsNv', 'handbag', 'board']),
    moveTo('nan', { x, y, scale: LYING.scale }, 0),
    wear('nan', 'whole', 9),
    show(['nvAfter', 'flatNan', 'armsNan', 'boardNow']),
  ],
  lost: [loop('nv', 'sulk')],
} satisfies ReplyDuelOptions;

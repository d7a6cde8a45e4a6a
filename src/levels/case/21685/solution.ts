/*
 * Spells out one winning and one losing run as ordered moves over the same four clue lists. The
 * win answers touch_no three times, then touches isGourd and isHand before touch_yes; the loss
 * answers yes, no, yes, no.
 */
import { drag, type Solution } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const first = ['touch_white', 'touch_black', 'touch_blood', drag('touch_scratch', 'touch_blood')];
const second = ['touch_red', 'touch_bruising', drag('wipe', 'touch_scar'), 'touch_face'];
/**
 * The drag names wipe3, the right half of the scene's 'wipe=wipe3'.
 */
const third = ['touch_race', drag('wipe3', 'touch_smile'), 'touch_bear', 'touch_clothes'];
const old = [drag('wipe4', 'touch_eye'), 'touch_bruise', 'touch_hand', 'touch_yellow', 'touch_gourd'];

export default {
  win: inTurn(
    ...first,
    'touch_no',
    ...second,
    'touch_no',
    ...third,
    'touch_no',
    ...old,
    'isGourd',
    'isHand',
    'touch_yes',
  ),
  lose: [inTurn(...first, 'touch_yes', ...second, 'touch_no', ...third, 'touch_yes', ...old, 'touch_no')],
} satisfies Solution;

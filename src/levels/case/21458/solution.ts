/*
 * Builds the move lists that win and lose the level by concatenation: each longer route spreads a
 * shorter one, so an edit to `car` or `found` changes the win and both losses at once.
 */
import { drag, type Solution } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

const car = ['touch_getinto', 'touch_boytattoo', 'touch_girlsmile', 'touch_scar', 'touch_girltattoo'];
const found = [
  'touch_knife',
  drag('torch', 'touch_knife'),
  drag('torch', 'touch_rope'),
  drag('torch', 'touch_blood'),
  'touch_phone',
  'touch_app',
];
const first = [
  'touch_eye',
  drag('blank6', 'rider'),
  'touch_scar2',
  drag('blank6', 'touch_tattoo2'),
  'touch_knife2',
  'touch_borken',
];
const second = [
  'touch_eye',
  'upstairs',
  'pyjamas',
  drag('blank8', 'touch_blood2'),
  drag('touch_rope2', 'quiet8'),
  drag('touch_rope2', 'zhong8'),
  'touch_scar3',
  drag('zhong8', 'touch_tattoo3'),
  drag('zhong8', 'touch_rope2'),
];
const toFirst = [...car, ...found, ...first];
const toSecond = [...toFirst, 'touch_closedoor', ...second];

/**
 * The routes part only at the doors: opening the first one or the second one loses.
 */
export default {
  win: inTurn(...toSecond, 'touch_closedoor2'),
  lose: [inTurn(...toFirst, 'touch_opendoor'), inTurn(...toSecond, 'touch_opendoor2')],
} satisfies Solution;

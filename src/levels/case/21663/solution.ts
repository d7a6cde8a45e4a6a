/*
 * Spells out one winning run and three losing ones from shared stretches; skipping touch_near is
 * what turns the third from scene 6 to scene 7.
 */
import { drag, type Solution } from '../../../common/contract.ts';
import { inTurn } from '../../../common/level/moves.ts';

/**
 * The bell must precede touch_card, which its rule shows, and that precedes touch_card_big.
 */
const sailor = ['touch_leave', 'touch_medicine', 'touch_ribbon', 'touch_sack', 'bell', 'touch_card', 'touch_card_big'];
const butler = ['touch_door', drag('ruler', 'touch_hair'), 'touch_borken', 'touch_wine', 'sum', 'touch_paint'];
const cabin = ['touch_window', drag('touch_pillow', 'hider2'), drag('touch_brokencup', 'hider1'), 'touch_footprint'];

export default {
  win: inTurn(...sailor, 'touch_near', ...butler, 'touch_no', ...cabin, 'touch_door2'),
  lose: [
    inTurn('touch_back'),
    inTurn(...sailor, 'touch_near', ...butler, 'touch_yes'),
    inTurn(...sailor, 'touch_goroom', ...butler, 'touch_no', ...cabin),
  ],
} satisfies Solution;

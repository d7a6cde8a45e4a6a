import { type Solution, tap, wait } from '../../../common/contract.ts';
import { seekInTurn } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => [...seekInTurn(...names), wait(6)];
const choose = (i: number) => [
  wait(16),
  ...clues('touch_fiveFinger', 'touch_blood', 'touch_birthmark'),
  ...clues('touch_whiteSkin', 'touch_wristWound', 'touch_thinHand', 'touch_fingernail'),
  ...clues('touch_chestWound', 'touch_sixFinger', 'touch_bandage', 'touch_minkCoat'),
  wait(4),
  tap(`touch_button${i}`),
  wait(2),
];

export default { win: choose(1), lose: [choose(2), choose(3)] } satisfies Solution;

import { type Solution, wait } from '../../../common/contract.ts';
import { inTurn, seekInTurn } from '../../../common/level/moves.ts';

const clues = (...names: string[]) => [...seekInTurn(...names), wait(6)];
const choose = (i: number) => [
  wait(16),
  ...clues('touch_fiveFinger', 'touch_blood', 'touch_birthmark'),
  ...clues('touch_whiteSkin', 'touch_wristWound', 'touch_thinHand', 'touch_fingernail'),
  ...clues('touch_chestWound', 'touch_sixFinger', 'touch_bandage', 'touch_minkCoat'),
  ...inTurn(`touch_button${i}`),
  wait(2),
];

export default { win: choose(1), lose: [choose(2), choose(3)] } satisfies Solution;

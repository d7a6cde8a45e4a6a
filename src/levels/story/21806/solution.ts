/*
 * Plays the level as a script of moves: three people are searched in turn, then one of three
 * buttons is pressed, the first to win, the second or third to lose.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';
import { inTurn, seek } from '../../../common/level/moves.ts';

const tried = (thing: string, onto: string) => seek(onto, [drag(thing, onto)]);
/**
 * It is dropped on itself, only shifted by [0, -y]: with y = 60 the drag ends at [0, -60] of the
 * same thing.
 */
const pulled = (thing: string, y: number) => seek(thing, [drag(thing, thing, { at: [0, -y] })]);
/** A curtain closes, the next one opens. */
const person = (...moves: readonly (Move | string)[]) => [
  ...inTurn(...moves.map((move) => (typeof move === 'string' ? seek(move) : move))),
  wait(6),
];
const choose = (i: number) => [
  wait(16),
  ...person('touch_fiveFinger', pulled('touch_blood', 60), tried('wipe1', 'touch_birthmark')),
  ...person(tried('wipe', 'touch_whiteSkin'), 'touch_wristWound', 'touch_thinHand', 'touch_fingernail'),
  ...person(tried('mine3', 'touch_sixFinger'), 'touch_chestWound', 'touch_bandage', 'touch_minkCoat'),
  wait(3),
  tap(`touch_button${i}`),
  wait(2),
];

export default { win: choose(1), lose: [choose(2), choose(3)] } satisfies Solution;

/*
 * Scripts one winning run and five losing ones from shared pieces, each run lighting the gas first
 * except the shortest.
 */
import { drag, type Move, type Solution, tap, wait } from '../../../common/contract.ts';

const gas: Move[] = [tap('gasDoor_switch'), tap('switch'), tap('button')];
/**
 * Pauses after each drag, before the next thing follows.
 */
const into = (...things: string[]): Move[] => things.flatMap((thing) => [drag(thing, 'pot_box'), wait(1)]);
const fry = drag('slice', 'slicePos');
const rest = into('onion_diced', 'carrot_diced', 'ham_diced');
const scallion = [drag('shallot', 'cuttingBoard'), drag('knife', 'cuttingBoard'), wait(1)];

/**
 * The winning run tries the sugar too: it is refused and goes back, and the salt still counts.
 */
export default {
  win: [
    ...gas,
    ...into('oil', 'egg'),
    tap('fridge_on'),
    ...into('rice_fridge'),
    ...rest,
    ...scallion,
    ...into('shallot_diced', 'pepper', 'sugar', 'salt'),
    fry,
    wait(2),
  ],
  lose: [
    [fry],
    [...gas, fry],
    [...gas, ...into('oil', 'egg', 'rice_btn'), fry],
    [...gas, ...into('oil', 'egg'), tap('fridge_on'), ...into('rice_fridge'), fry],
    [
      ...gas,
      ...into('oil', 'egg'),
      tap('fridge_on'),
      ...into('rice_fridge', 'shallot', 'pepper', 'salt'),
      ...rest,
      fry,
    ],
  ],
} satisfies Solution;

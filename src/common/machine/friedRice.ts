/** What makes good fried rice, and what is wrong with the rest. */

const STEPS = [
  ...(['open_gas', 'oil', 'egg', 'pepper', 'salt', 'carrot', 'onion', 'ham'] as const),
  ...(['shallot', 'shallot_cut', 'rice', 'fridge_rice'] as const),
];
export type RiceStep = (typeof STEPS)[number];
type Done = ReadonlySet<RiceStep>;

const RECIPE: readonly RiceStep[] = STEPS.filter((step) => step !== 'rice' && step !== 'shallot');

export const isGoodRice = (done: Done): boolean => RECIPE.every((step) => done.has(step));

const isAnyRice = (done: Done): boolean => done.has('rice') || done.has('fridge_rice');

/** What flies up from the pot while it is fried. */
export const flying = (done: Done): Record<string, boolean> => ({
  ...{ you: done.has('oil'), fan1: isAnyRice(done), fan2: isAnyRice(done) && done.has('egg') },
  ...{
    fan3: isAnyRice(done) && (done.has('shallot') || done.has('carrot')),
    jidan: done.has('egg'),
    huluobo: done.has('carrot'),
  },
  ...{ huotui: done.has('ham'), yangcong: done.has('onion'), cong: done.has('shallot_cut'), sui: done.has('pepper') },
});

/** How the dish looks. */
export function dishOf(done: Done): 'rice_good' | 'rice_yellow' | 'rice_white' | 'rice_bad' {
  if (isGoodRice(done)) return 'rice_good';
  if (!done.has('rice')) return 'rice_bad';
  return done.has('egg') ? 'rice_yellow' : 'rice_white';
}

/** The first thing that is wrong, by the name of its line; 106 is praise. */
export function verdictOn(done: Done): string {
  const has = (...steps: RiceStep[]) => steps.every((step) => done.has(step));
  if (!has('open_gas')) return '101';
  if (!has('oil', 'egg') || !isAnyRice(done)) return '102';
  if (!has('fridge_rice')) return '103';
  if (!has('pepper', 'salt', 'ham', 'onion', 'carrot', 'shallot')) return '104';
  return has('shallot_cut') ? '106' : '105';
}

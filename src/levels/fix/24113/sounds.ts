import { sounds } from '../../../../kit/recipes.ts';

/** What keeps people awake goes on until somebody sees to it. */
export default sounds('f24113', {
  series: 'phone@0.9',
  creaking: 'creak@0.8',
  draught: 'wind',
  ticking: 'clock',
  quarrel: 'hmm@1.4,gasp@1.3,hmm@0.8,hmm@1.2',
});

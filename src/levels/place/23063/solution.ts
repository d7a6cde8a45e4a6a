/*
 * Plays the winning moves with a few detours slipped in behind the first one.
 */
import { pull, swipe, wait } from '../../../common/level/moves.ts';
import { placeSolution } from '../../../common/place/placeSolution.ts';
import { options } from './index.ts';
import texts from './texts.ts';

const [cap, ...rest] = placeSolution(options, { 99: [swipe('cap', 0, 130)] }, texts).win;
/** Whatever is tried on him works. */
const ideas = ['11', '47', '5'].flatMap((id) => [pull(id, 'face'), wait(2.4)]);

/**
 * With an empty win list there is no cap, and the wait comes first.
 */
export default { win: [...(cap ? [cap] : []), wait(2), ...ideas, ...rest] };

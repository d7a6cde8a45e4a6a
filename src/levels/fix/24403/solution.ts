/*
 * Plays one winning run that also tries some moves before their needs are met.
 */
import { drag, inTurn, type Solution, swipe, tap, wait } from '../../../common/level/moves.ts';

/**
 * The first drag of grandpa fails for want of fix 9; once the sun is given, the same drag counts.
 * The cabbage likewise has to wait for gooseLeg.
 */
export default {
  win: inTurn(
    // Nothing drives it yet.
    drag('fanHeater', 'lap'),
    ...['quilt', 'scarf', 'run', 'fanHeater'].map((on) => drag(on, 'lap')),
    drag('grandpa', 'lap', { grip: [0, 110] }),
    tap('handBag'),
    drag('blush', 'lap'),
    drag('hug', 'lap'),
    swipe('cloud', -50, 0),
    drag('sun', 'lap'),
    drag('grandpa', 'lap', { grip: [0, 110] }),
    drag('cabbage', 'hole'),
    drag('gooseLeg', 'lap'),
    drag('cabbage', 'grill'),
    drag('leaf', 'hole'),
    drag('tbs', 'lap'),
    wait(0.5),
  ),
} satisfies Solution;

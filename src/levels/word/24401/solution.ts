/*
 * Scripts one winning and one losing run as lists of moves, the longer stretches built from the
 * shorter ones, so a changed wait carries through.
 */
import { drag, inTurn, type Solution, tap, wait } from '../../../common/level/moves.ts';

/**
 * The tap only marks a card; selectBtn confirms it, and the wait lets what follows play out.
 */
const pick = (card: string) => [tap(card), tap('selectBtn'), wait(9)];
/** Those with a tail are his, and for her; one is nobody's but the cat's. */
const share = inTurn(drag('s1', 'nvwanArea'), drag('s2', 'nvwanArea'), drag('s5', 'nanwanArea'), drag('s6', 'catArea'));
const toPhone = [wait(4), ...pick('103'), ...pick('201')];
const toBowls = [...toPhone, drag('phone', 'phoneTargetArea'), wait(7)];

/**
 * The losing run tries both other garments before 103, then drags xia to her area instead of his.
 */
export default {
  win: [...toBowls, drag('xia', 'nanwanArea'), wait(3), drag('peeled', 'nvwanArea'), wait(7), ...share],
  lose: [
    [
      wait(4),
      ...pick('101'),
      tap('selectBtn'),
      ...pick('102'),
      ...pick('103'),
      ...pick('201'),
      drag('phone', 'phoneTargetArea'),
      wait(7),
      drag('xia', 'nvwanArea'),
    ],
  ],
} satisfies Solution;

import { drag, type Solution, tap, wait } from '../../../common/contract.ts';

const pick = (card: string) => [tap(card), tap('selectBtn'), wait(9)];
const toPhone = [wait(4), ...pick('103'), ...pick('201')];
const toBowls = [...toPhone, drag('phone', 'phoneTargetArea'), wait(7)];

export default {
  win: [
    ...toBowls,
    drag('xia', 'nanwanArea'),
    wait(3),
    drag('peeled', 'nvwanArea'),
    wait(7),
    drag('s1', 'nvwanArea', { at: [-70, -10] }),
    drag('s2', 'nvwanArea', { at: [40, -10] }),
  ],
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

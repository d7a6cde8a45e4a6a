import { depends, drag, type Solution, tap, wait } from '../../../common/contract.ts';

const pick = (card: string) => [tap(card), tap('selectBtn'), wait(9)];
/** One shrimp out of the fuller bowl into the other. */
const share = depends((level) => {
  const all = ['s1', 's2', 's3', 's4', 's5', 's6'];
  const his = all.filter((name) => (level.find(name)?.x ?? 0) < 0);
  const hers = all.filter((name) => !his.includes(name));
  const [from, to] = his.length > 3 ? [his, 'nvwanArea'] : [hers, 'nanwanArea'];
  return from[0] ? [drag(from[0], to)] : [];
});
const toPhone = [wait(4), ...pick('103'), ...pick('201')];
const toBowls = [...toPhone, drag('phone', 'phoneTargetArea'), wait(7)];

export default {
  win: [...toBowls, drag('xia', 'nanwanArea'), wait(3), drag('peeled', 'nvwanArea'), wait(7), share, wait(0.3), share],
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

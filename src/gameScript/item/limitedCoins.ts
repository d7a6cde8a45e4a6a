/** The coins that single levels cost: how many there are, and their counter in the upper corner. */
import { Widget } from '../../engine/parts/Widget.ts';
import { has, label, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { face } from '../../framework/base/look.ts';
import { UserData } from '../../framework/constant/UserConst.ts';
import { User } from '../../framework/services.ts';

export const LimitedCoins = {
  get count(): number {
    return User.get(UserData.LimitedCoin) ?? 0;
  },
  set count(coins: number) {
    User.set(UserData.LimitedCoin, coins);
  },
};

/** `count` names the label; cards in the same popup have a price called `limitedCoin`. */
export const coinCounter = (isShown: boolean, count = 'limitedCoin', ...more: Prefab[]): Prefab =>
  node(
    'limitedCoinPanel',
    { at: [262, 600], size: [178, 66], active: isShown },
    [has(Widget, { edge: 'TR' })],
    face('rim', 'counter', [150, 58]),
    sprite('coin', { at: [-62, 0], picture: 'coin' }),
    label(count, '', { at: [20, 0], size: [90, 40], fontSize: 28, weight: 900 }),
    ...more,
  );

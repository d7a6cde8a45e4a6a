/** The bar at the top of a screen: a way back, stamina and keys. */
import { Layout } from '../../../engine/parts/Layout.ts';
import { has, node, type Prefab } from '../../../engine/scene/prefab.ts';
import { cornerButton, drop } from '../../../framework/base/entrances.ts';
import { keyCounter } from '../Key/prefab.ts';
import { powerCounter } from '../Power/prefab.ts';
import { TopBar } from './TopBar.ts';

/** Stamina and keys, from their left end on; a hidden one leaves no gap. */
export const counters = (left: number, delay = 0.04): Prefab =>
  node(
    'topLeftBar',
    { at: [left + 155, 615], size: [310, 88] },
    [has(Layout, { spacing: 9, align: 'start' }), ...drop(delay, 'TL')],
    powerCounter,
    keyCounter,
  );

export default node('TopBar', {}, [has(TopBar)], cornerButton('backBtn', -319, 'blue', 'sign-back', 0), counters(-270));

/** A key as it flies, and the counter that it flies to. */
import { sprite } from '../../../engine/scene/prefab.ts';
import { counterBox } from './counterBox.ts';
import { Key } from './Key.ts';

const prize = sprite('Key', { picture: 'key-prize' });

/** The counter of the top bar. */
export const keyCounter = counterBox('Key', { type: Key, picture: 'key', prize });

export default prize;

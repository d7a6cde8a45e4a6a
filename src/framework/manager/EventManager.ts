/** The shell's own signals, by the numbers of `EventConst`. */
import { Channel } from '../../engine/core/Channel.ts';
import type { SignalArgs } from '../constant/EventConst.ts';

export class EventManager extends Channel<SignalArgs> {}

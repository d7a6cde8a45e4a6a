/** Adapter of the OPPO channel of the Android app. Nothing of this channel is connected yet. */
import { Android } from './Android.ts';

export class AndroidOPPO extends Android {}

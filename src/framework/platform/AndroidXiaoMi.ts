/** Adapter of the Xiaomi channel of the Android app. Nothing of this channel is connected yet. */
import { Android } from './Android.ts';

export class AndroidXiaoMi extends Android {}

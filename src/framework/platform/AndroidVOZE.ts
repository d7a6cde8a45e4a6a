/** Adapter of the vivo channel of the Android app, which speaks like the app itself. */
import { Android } from './Android.ts';

export class AndroidVOZE extends Android {}

/** Adapter of the Android app. Nothing of this host is connected yet: every call keeps the base's harmless answer. */
import { BasePlatform } from './BasePlatform.ts';

export class Android extends BasePlatform {}

/** Adapter of the Kuaishou mini game. Nothing is known of what it offers: every call keeps the base's harmless answer. */
import { BasePlatform } from './BasePlatform.ts';

export class KS extends BasePlatform {}

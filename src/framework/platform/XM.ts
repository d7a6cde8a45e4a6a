/** Adapter of the Xiaomi quick game. Nothing is known of what it offers: every call keeps the base's harmless answer. */
import { BasePlatform } from './BasePlatform.ts';

export class XM extends BasePlatform {}

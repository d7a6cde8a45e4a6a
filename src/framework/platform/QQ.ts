/** Adapter of the QQ mini game. Nothing is known of what it offers: every call keeps the base's harmless answer. */
import { BasePlatform } from './BasePlatform.ts';

export class QQ extends BasePlatform {}

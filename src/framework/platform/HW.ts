/** Adapter of the Huawei quick game. Nothing of this host is connected yet: every call keeps the base's harmless answer. */
import { BasePlatform } from './BasePlatform.ts';

export class HW extends BasePlatform {}

import { hide, RadicalLevel, show } from '../../../common/machine/index.ts';

/** He finds his glasses, and takes a proper look at the pig. */
export default class Level22706 extends RadicalLevel {
  protected override readonly closing = [hide('pig'), show('finale', 0.3)];
}

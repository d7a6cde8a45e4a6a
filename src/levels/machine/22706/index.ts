import { cutTo, RadicalLevel, swap } from '../../../common/machine/index.ts';

/** Each family that is heard out shows its own pig through the fog; at last he finds his glasses, and takes a proper look. */
export default class Level22706 extends RadicalLevel {
  protected override readonly comesTrue = {
    8: [swap('fog1', 'seen1')],
    13: [swap('fog2', 'seen2')],
    16: [swap('fog3', 'seen3')],
    20: [swap('fog4', 'seen4')],
  };
  protected override readonly closing = [cutTo('found')];
}

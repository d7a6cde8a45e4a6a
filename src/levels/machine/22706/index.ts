import { bump, cutTo, RadicalLevel, shake, swap } from '../../../common/machine/index.ts';

/** Each family that is heard out shows its own pig through the fog; at last he finds his glasses, and takes a proper look. What the fog swallows is seen on the wall. */
export default class Level22706 extends RadicalLevel {
  protected override readonly comesTrue = {
    8: [swap('fog1', 'seen1')],
    13: [swap('fog2', 'seen2')],
    16: [swap('fog3', 'seen3')],
    20: [swap('fog4', 'seen4')],
  };
  protected override readonly mistakes = {
    鸡: [shake('fog3')],
    饱: [bump('pole')],
    站: [shake('fog2')],
    锣: [shake('fog4')],
    睛: [shake('fog1')],
  };
  protected override readonly closing = [cutTo('found')];
}

import {
  bump,
  call,
  change,
  cutTo,
  effect,
  hide,
  PagedPlaceListLevel,
  type Rule,
  remark,
  show,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** All that the islander is given; then his slippers are too much. */
const HIS = ['41', '42', '43'];
const HERS = ['47', '48', '49'];
const WET = ['26', '27', '28', '29'];
/** The first thing that is true: the picture behind the caller falls off. */
const shownUp = (name: string) => [
  change(name, (node) => {
    if (node.active)
      node
        .tween()
        .to(0.5, { y: node.y - 500, angle: 24, opacity: 0 })
        .start();
  }),
  effect('swipe'),
];
const WISH = [remark('barefoot', 'page4/dialog'), bump('shoes')];
/** Whatever touches them, they fly out of the telephone, onto her table. */
const slipsOff = (how: Pick<Rule & { do: 'pull' }, 'do' | 'way'> | { do: 'tap' }): Rule => ({
  on: 'shoes',
  ...how,
  done: 'bare',
  runs: [hide('shoes', 0.2), effect('slap'), show(['flung', 'flungLater'])],
});

/** Six children, six kinds of weather. The islander has to slip off his slippers; the sixth stands behind her. */
export default class Level21842 extends PagedPlaceListLevel {
  override options = {
    does: {
      ...Object.fromEntries(WET.map((id) => [id, shownUp('feigned2')])),
      ...Object.fromEntries(HIS.map((id) => [id, shownUp('feigned4')])),
      ...Object.fromEntries(HERS.map((id) => [id, shownUp('feigned5')])),
      [HIS.join('+')]: [call(() => void this.asks())],
    },
    closing: [effect('door'), cutTo('spring')],
    rules: [slipsOff({ do: 'tap' }), slipsOff({ do: 'pull', way: 24 })],
  };

  /** Who still wears slippers in the sun says so, and again when he is tapped. */
  override startle(person: Node): boolean {
    return (this.find('page4')?.find('person') === person && this.asks()) || super.startle(person);
  }

  private asks(): boolean {
    const page = this.find('page4');
    if (!this.find('shoes')?.active || HIS.some((id) => !page?.find(`img_${id}`)?.active)) return false;
    this.run(WISH);
    return true;
  }
}

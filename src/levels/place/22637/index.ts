import { effect, hide, hit, PlaceListLevel, pause, shake, show } from '../../../common/place/index.ts';
import type { Point } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { options } from './options.ts';

/** The roof before the walls, the concrete before its boards, paint and sign before there is anything to paint. */
const ON_HER = ['tried42', 'tried31', 'tried49', 'tried44'];
/** Nobody reaches her with these once she is boarded up. */
const UP_CLOSE = ['tried49', 'tried44'];
/** Seconds in which one sees what comes of it. */
const SEEN = 1.7;

/** What tempts most may be tried too early: it stands there for a moment, and she goes on singing. */
export default class Level22637 extends PlaceListLevel {
  override options = options;

  protected override drop(piece: Node, finger: Point): boolean {
    const isRight = super.drop(piece, finger);
    const tried = this.find(`tried${piece.data.targetId}`);
    const [star, site] = [this.find('star'), this.find('site')];
    if (isRight || !tried || tried.active || !site || !hit.anchor(piece, site, finger)) return isRight;
    if (UP_CLOSE.includes(tried.key) && !this.find('loud')?.active) return isRight;
    if (star && ON_HER.includes(tried.key)) tried.setPosition(star.x, star.y);
    this.run([show(tried.key), effect('fall'), pause(SEEN), shake(tried.key), hide(tried.key, 0.2)]);
    return isRight;
  }
}

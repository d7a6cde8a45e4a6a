import { cutTo, effect, hop, PileLevel, type PileOptions, show } from '../../../common/drag/index.ts';
import type { Gesture } from '../../../common/hands/Hands.ts';
import { distance } from '../../../engine/core/geometry.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { COLOURS } from './colours.ts';

export const groups = { 1: [11, 12], 3: [31, 32], 4: [41, 42], 7: [71, 72], 8: [81, 82], 9: [91, 92] };

/** How near to a peg a sock is hung up. */
const NEAR = 96;
const coupleOf = ({ key }: Node): string => key.charAt(0);

/**
 * Each sock bears half a picture. The first of a couple hangs wherever there is room, the second beside it.
 * The wash has mixed up the colours: who goes by them finds strangers.
 */
export default class Level22421 extends PileLevel {
  override options: PileOptions = {
    groups,
    runs: Object.fromEntries(Object.keys(groups).map((name) => [`place${name}`, [show(`heart${name}`, 0.2)]])),
    closing: [effect('yawn'), cutTo('odd')],
  };

  /** They come out between the pegs: only who is carried there is hung up. */
  protected override letGo(sock: Node, gesture: Gesture): boolean {
    return gesture.kind === 'tap' || super.letGo(sock, gesture);
  }

  protected override findPlace(sock: Node): Node | undefined {
    const own = this.placeOf(sock.key);
    const there = this.pegNear(sock);
    if (!own || !there) return undefined;
    if (coupleOf(own) === coupleOf(there)) return own;
    if (this.hanging(coupleOf(own)) || this.hanging(coupleOf(there))) return undefined;
    this.exchange(coupleOf(own), coupleOf(there));
    return own;
  }

  /** Who hangs there says what is missing; beside an empty peg the other half calls. */
  protected override refuse(sock: Node): boolean {
    const there = this.pegNear(sock);
    if (!there) return false;
    const stranger = this.hanging(coupleOf(there));
    const caller = stranger ?? this.hanging(coupleOf(sock));
    if (caller) hop(caller);
    const isAlike = stranger && COLOURS[stranger.key] === COLOURS[sock.key];
    this.say(isAlike ? 'alike' : stranger ? `not${coupleOf(stranger)}` : 'apart');
    this.sendBack(sock);
    return true;
  }

  private pegNear(sock: Node): Node | undefined {
    const far = (place: Node) => distance(place.toWorld(), sock.toWorld());
    const [nearest] = [...this.places].sort((a, b) => far(a) - far(b));
    return nearest && far(nearest) < NEAR ? nearest : undefined;
  }

  /** The first of a couple that has been hung up. */
  private hanging(couple: string): Node | undefined {
    return this.places.find((place) => coupleOf(place) === couple && place.data.piece);
  }

  /** Two couples of whom nobody hangs yet change their pegs. */
  private exchange(one: string, other: string): void {
    for (const name of ['root0/%1', 'root0/%2', 'heart%']) {
      const [a, b] = [one, other].map((couple) => this.find(name.replace('%', couple)));
      if (!a || !b) continue;
      const { x, y } = a.position;
      a.setPosition(b.x, b.y);
      b.setPosition(x, y);
    }
  }
}

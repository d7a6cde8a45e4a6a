/** Whoever hangs in a wrong frame can be taken down, too. */
import { FreeDragLevel, pieceOf } from '../../../common/drag/FreeDragLevel.ts';
import { isSitter, sitterName } from '../../../common/drag/Sitters.ts';
import { Hands } from '../../../common/hands/Hands.ts';
import { hit } from '../../../common/hands/hit.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** How near to their frame a photo is hung up. */
const NEAR = 90;

/**
 * A level whose wrongly seated photos can be dragged off. Each is bound to the seat it occupies; a
 * drop far enough away frees that seat, and one near its own frame also fills that frame.
 */
export class Wall extends FreeDragLevel {
  override onLevelReady(): void {
    const { innocent } = this;
    // The base class gets ready without the sitters in this list; the full list is put back
    // straight afterwards.
    this.innocent = innocent.filter((name) => !isSitter(name));
    super.onLevelReady();
    this.innocent = innocent;
    const seats = new Map<Node, { seat: Node; piece: string }>();
    const hands = new Hands({
      phase: this.phase,
      onGesture: (photo, { kind }) => {
        const taken = seats.get(photo);
        if (!taken) return false;
        const { seat, piece } = taken;
        // A mere touch, or a drop within 90 of the seat it came from, counts as staying: the photo
        // speaks and keeps its place.
        if (kind !== 'drop' || hit.within(NEAR)(photo, seat, photo.toWorld())) {
          this.say(photo.key);
          return false;
        }
        hands.release(photo);
        this.takeDown(photo, seat, piece);
        return true;
      },
    });
    for (const [place, pieces] of Object.entries(this.options.sits ?? {}))
      for (const piece of pieces.map(String)) {
        const [photo, seat] = [this.find(sitterName(piece)), this.dict.bg?.child(place)];
        if (!photo || !seat) continue;
        seats.set(photo, { seat, piece });
        hands.bind(photo, { drag: true });
      }
  }

  /** Into the own frame, or among the others in the strip. */
  private takeDown(photo: Node, seat: Node, piece: string): void {
    // The seat is given up first, wherever the photo was dropped.
    this.sitters.rise(seat);
    const own = this.dict.bg?.child(piece);
    const card = this.dict.move?.child(`cell${piece}`);
    if (!own || !card || !hit.within(NEAR)(photo, own, photo.toWorld())) {
      this.playClickSound();
      const why = this.firstLine(`${piece}@${this.placeUnder(photo)}`);
      if (why) this.say(why);
      return;
    }
    // Card and photo both vanish before the frame is filled, so the piece is not seen twice.
    card.active = false;
    photo.stopTweens();
    photo.active = false;
    this.fill(own, piece, pieceOf(card)?.get(Sprite)?.picture);
  }
}

/** Every grown-up has a room of the castle to himself: whoever is let go anywhere in it has been brought to him. */
import { FreeDragLevel } from '../../../common/drag/index.ts';
import { isFree } from '../../../common/hands/Tray.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { ROOM } from './places.ts';

const isInRoom = (piece: Node, spot: Node): boolean => {
  const { x, y } = spot.toLocal(piece.toWorld());
  return x >= ROOM.left && x < ROOM.right && y >= ROOM.bottom && y < ROOM.top;
};

export class CastleLevel extends FreeDragLevel {
  protected override spotFor(piece: Node): Node | undefined {
    const own = this.spots.find((spot) => isFree(spot) && spot.key === piece.key);
    return own && isInRoom(piece, own) ? own : super.spotFor(piece);
  }

  protected override placeUnder(piece: Node): string | undefined {
    return this.spots.find((spot) => isInRoom(piece, spot))?.key ?? super.placeUnder(piece);
  }
}

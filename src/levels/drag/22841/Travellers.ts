/** Passengers who may sit in each other's places, and are drawn there as themselves. */
import { FollowLevel } from '../../../common/drag/index.ts';
import { Sprite } from '../../../engine/parts/Sprite.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const photoOf = (spot: Node) => spot.child('photo')?.get(Sprite);

export class Travellers extends FollowLevel {
  /** Everybody's own look, before somebody else has taken their place. */
  private readonly looks = new Map<string, Sprite['picture']>();

  override onLevelReady(): void {
    for (const spot of this.spots) this.looks.set(spot.key, photoOf(spot)?.picture);
    super.onLevelReady();
  }

  protected override fill(spot: Node, own: string, picture: Sprite['picture']): void {
    super.fill(spot, own, picture);
    const photo = photoOf(spot);
    const look = this.looks.get(own);
    if (photo && look) photo.picture = look;
  }
}

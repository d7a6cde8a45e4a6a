/** Shows a picture: as it is, stretched in nine parts, or filled by a share. */
import type { Borders } from '../art.ts';
import { Hold, type Picture } from '../assets/Assets.ts';
import type { Snapshot } from '../host.ts';
import { Drawable } from './Drawable.ts';

/** Shows only a share of the picture, from 0 to 1. */
export interface Fill {
  way: 'right' | 'left' | 'up' | 'down' | 'radial';
  share: number;
}

export class Sprite extends Drawable {
  /** The node's place is that of the drawing's own origin, not of the picture's middle. */
  ownOrigin = false;
  readonly #hold = new Hold();
  #shown: Snapshot | undefined;
  private _source = '';
  private _picture: Picture | Snapshot | undefined;
  private _fill: Fill | undefined;
  private _borders: Borders | undefined;

  /** 'folder/name', or only a name for the shell's own pictures. Loads when the node joins the game. */
  get source(): string {
    return this._source;
  }
  set source(value: string) {
    if (value === this._source) return;
    this._source = value;
    if (this.life.loaded) this.loadSource();
    else this._picture = undefined;
  }

  /** What is shown; nothing clears it. Given from outside it counts for more than a source still loading. */
  get picture(): Picture | Snapshot | undefined {
    return this._picture;
  }
  set picture(value: Picture | Snapshot | undefined) {
    this._source = '';
    this.put(value);
  }

  get fill(): Fill | undefined {
    return this._fill;
  }
  set fill(value: Fill | undefined) {
    this._fill = value;
    this.changed();
  }
  /** The share shown, for moves. */
  get fillShare(): number {
    return this._fill?.share ?? 1;
  }
  set fillShare(share: number) {
    this.fill = { way: this._fill?.way ?? 'right', share };
  }

  /** Borders in design units for a nine-sliced picture; the picture's own when not set. */
  get borders(): Borders | undefined {
    return this._borders ?? (this._picture && 'entry' in this._picture ? this._picture.entry.borders : undefined);
  }
  set borders(value: Borders | undefined) {
    this._borders = value;
    this.changed();
  }

  override attached(): void {
    super.attached();
    this.takeSize();
  }

  override onLoad(): void {
    // A copy may know its picture before its pixels are there.
    if (this._source) this.loadSource();
    else this.holdPicture();
  }

  override end(): void {
    super.end();
    this.#hold.take(undefined, '');
    this.keep(undefined);
  }

  /** Takes over what another sprite shows. */
  show(other: Sprite): void {
    if (other._picture || !other._source) this.picture = other._picture;
    else this.source = other._source;
  }

  /** What is shown stays in memory. */
  private holdPicture(): void {
    const stage = this.node?.stage;
    if (!stage) return;
    const picture = this._picture;
    const isBaked = picture !== undefined && 'entry' in picture;
    this.#hold.take(stage.assets, isBaked ? picture.folder : '');
    this.keep(isBaked ? undefined : picture);
  }

  private keep(snapshot: Snapshot | undefined): void {
    if (snapshot === this.#shown) return;
    snapshot?.shownBy(1);
    this.#shown?.shownBy(-1);
    this.#shown = snapshot;
  }

  private loadSource(): void {
    const source = this._source;
    const assets = this.node.stage?.assets;
    if (!source || !assets) {
      this.put(undefined);
      return;
    }
    const { folder, name } = addressOf(source);
    const known = assets.peek(folder, name);
    if (known) this.put(known);
    const isWanted = () => this.isValid && this._source === source;
    void assets.picture(folder, name, this.node.path, isWanted).then((picture) => {
      if (isWanted()) this.put(picture, !picture);
    });
  }

  private put(picture: Picture | Snapshot | undefined, missing = false): void {
    this._picture = picture;
    this.missing = missing;
    this.holdPicture();
    this.takeSize();
    this.changed();
  }

  /** A node without a size of its own gets that of its first picture. */
  private takeSize(): void {
    const picture = this._picture;
    if (!picture || !this.node || this.node.width || this.node.height) return;
    const { width, height } = 'entry' in picture ? picture.entry : picture;
    this.node.setSize(width, height);
    if (!this.ownOrigin || !('entry' in picture)) return;
    this.node.anchorX = picture.entry.origin?.x ?? 0.5;
    this.node.anchorY = picture.entry.origin?.y ?? 0.5;
  }
}

/** Folder and name of 'folder/name'; a bare name is one of the shell's. */
export function addressOf(source: string): { folder: string; name: string } {
  const cut = source.lastIndexOf('/');
  return { folder: cut < 0 ? 'shell' : source.slice(0, cut), name: source.slice(cut + 1) };
}

/** Outline of the share that shows, as x and y in turn, each from 0 to 1 with y up. A radial fill runs clockwise from the top. */
export function shareOf({ way, share }: Fill): number[] {
  const part = Math.min(Math.max(share, 0), 1);
  if (way === 'right') return [0, 0, part, 0, part, 1, 0, 1];
  if (way === 'left') return [1 - part, 0, 1, 0, 1, 1, 1 - part, 1];
  if (way === 'up') return [0, 0, 1, 0, 1, part, 0, part];
  if (way === 'down') return [0, 1 - part, 1, 1 - part, 1, 1, 0, 1];
  const corners = [0.5, 0.5];
  const steps = Math.max(Math.ceil(part * 32), 1);
  for (let step = 0; step <= steps; step++) {
    const angle = (step / steps) * part * 2 * Math.PI;
    corners.push(0.5 + Math.sin(angle), 0.5 + Math.cos(angle));
  }
  return corners;
}

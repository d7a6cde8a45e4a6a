/** Shows a picture: as it is, stretched in nine parts, or filled by a share. */
import type { Borders } from '../art.ts';
import type { Picture } from '../assets/Assets.ts';
import type { Snapshot } from '../host.ts';
import { Drawable } from './Drawable.ts';

/** Shows only a share of the picture, from 0 to 1. */
export interface Fill {
  way: 'right' | 'left' | 'up' | 'down' | 'radial';
  share: number;
}

export class Sprite extends Drawable {
  private _source = '';
  private _picture: Picture | Snapshot | undefined;
  private _fill: Fill | undefined;
  private _borders: Borders | undefined;
  private sized = false;

  /** 'folder/name', or only a name for the shell's own pictures. Loads when the node joins the game. */
  get source(): string {
    return this._source;
  }
  set source(value: string) {
    if (value === this._source) return;
    this._source = value;
    if (this.life.loaded) this.loadSource();
  }

  /** What is shown; nothing clears it. */
  get picture(): Picture | Snapshot | undefined {
    return this._picture;
  }
  set picture(value: Picture | Snapshot | undefined) {
    this._picture = value;
    this.takeSize();
    this.changed();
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
    this.sized = this.node.width > 0 || this.node.height > 0;
    this.takeSize();
  }

  override onLoad(): void {
    if (this._source && !this._picture) this.loadSource();
  }

  /** Takes over what another sprite shows. */
  show(other: Sprite): void {
    this._source = other._source;
    this.picture = other._picture;
  }

  private loadSource(): void {
    const source = this._source;
    const assets = this.node.stage?.assets;
    if (!assets) return;
    if (!source) {
      this.picture = undefined;
      return;
    }
    const cut = source.lastIndexOf('/');
    const folder = cut < 0 ? 'shell' : source.slice(0, cut);
    const name = source.slice(cut + 1);
    const known = assets.peek(folder, name);
    if (known) this.picture = known;
    void assets.picture(folder, name, this.node.path).then((picture) => {
      if (this.isValid && this._source === source && (picture || !known)) this.picture = picture;
    });
  }

  /** A node without a size of its own gets that of its first picture. */
  private takeSize(): void {
    const picture = this._picture;
    if (this.sized || !picture || !this.node) return;
    const { width, height } = 'entry' in picture ? picture.entry : picture;
    this.node.setSize(width, height);
    this.sized = true;
  }
}

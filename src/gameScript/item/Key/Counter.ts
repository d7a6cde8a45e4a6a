/** A counter of the top bar: shows what the player has, and tells of what comes and goes. */
import type { Point } from '../../../engine/core/geometry.ts';
import type { TouchEvent } from '../../../engine/input/touch.ts';
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { Component } from '../../../engine/scene/Component.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import type { Prefab } from '../../../engine/scene/prefab.ts';
import { Audio, Event, game, Popup } from '../../../framework/services.ts';
import { LimitRepeat } from '../../../framework/utils/Utils.ts';
import { ABOVE_POPUPS, fly, sparkle } from './flight.ts';

const INK = '#3D2436';
const GREEN = '#2E9A3C';
const RED = '#E0445A';
/** Seconds that a change is told in place of the count. */
const TOLD = 0.5;
/** Size of the picture in the counter, beside that of the one that flies. */
const SMALL = 62 / 92;

export abstract class Counter extends Component {
  /** Everything that is drawn; it stands above an open popup while something arrives. */
  face: Node | undefined;
  picture: Node | undefined;
  amount: Node | undefined;
  /** Shows behind the face while it stands above a popup. */
  glow: Node | undefined;
  /** Lies over the whole counter: a tap sells more. */
  addBtn: Node | undefined;
  /** What flies in. */
  prize: Prefab | undefined;

  /** Most that fly for one gain. */
  protected abstract readonly most: number;
  /** The count told last. */
  private told = 0;
  private touched: Point = { x: 0, y: 0 };
  private stopTelling = () => {};

  /** What the player has now. */
  protected abstract count(): number;

  /** Opens the place where more can be had. */
  protected abstract clickSelf(): void;

  override onLoad(): void {
    const button = this.addBtn?.get(Button);
    if (!button) return;
    button.onClick = LimitRepeat(0.5, () => {
      Audio.playEffect('click');
      this.clickSelf();
    });
  }

  override onEnable(): void {
    game.stage.root.on('start', this.notePlace, { capture: true });
    this.paint();
  }

  override onDisable(): void {
    game.stage.root.off('start', this.notePlace);
    Event.offTarget(this);
    if (this.face?.parent !== this.node) this.face?.destroy();
  }

  /** Shows the count as it is. */
  protected paint(): void {
    this.stopTelling();
    this.told = this.count();
    this.write(String(this.told), INK);
  }

  /** Shows a count that has changed by itself. */
  protected follow(): void {
    if (this.count() !== this.told) this.paint();
  }

  /** Something was gained: it flies here from the button that was pressed. */
  protected gained(): void {
    const { prize } = this;
    const more = this.count() - this.told;
    if (more <= 0 || !prize) {
      this.paint();
      return;
    }
    this.told += more;
    const flying = Math.min(more, this.most);
    this.standAbovePopups();
    for (let i = 0; i < flying; i++) {
      const arrived = () => this.arrive(i === 0 ? more : 0, i === flying - 1);
      const [from, to] = [this.touched, this.place];
      fly(prize, { from, to, seconds: 0.5, delay: 0.08 * i, scale: [1, SMALL], arrived });
    }
  }

  /** Something was spent. */
  protected spent(): void {
    const less = this.told - this.count();
    if (less <= 0) {
      this.paint();
      return;
    }
    this.told -= less;
    this.tell(`−${less}`, RED);
  }

  /** Something is seen on its way to the button that it pays for. */
  protected payButton(): void {
    const { prize, touched: to } = this;
    if (!prize) return;
    fly(prize, { from: this.place, to, seconds: 0.35, scale: [SMALL, 1], arrived: () => sparkle(to) });
  }

  private arrive(more: number, isLast: boolean): void {
    const { picture } = this;
    if (!this.isValid || !picture) return;
    if (more) {
      Audio.playEffect('key');
      this.tell(`+${more}`, GREEN);
    }
    picture.stopTweens();
    picture.scale = 1.25;
    picture.tween().to(0.15, { scale: 1 }).start();
    if (isLast) this.node.after(TOLD, () => this.standInBar());
  }

  private tell(text: string, colour: string): void {
    this.stopTelling();
    this.write(text, colour);
    this.stopTelling = this.node.after(TOLD, () => this.paint());
  }

  private write(text: string, colour: string): void {
    const label = this.amount?.get(Label);
    if (!label) return;
    label.text = text;
    label.colour = colour;
  }

  private get place(): Point {
    return this.picture?.toWorld() ?? this.node.toWorld();
  }

  private standAbovePopups(): void {
    const { face, glow } = this;
    if (!face || !Popup.names.length || face.parent !== this.node) return;
    face.setParent(game.stage.root, { keepPlace: true });
    face.zIndex = ABOVE_POPUPS;
    if (glow) glow.active = true;
  }

  private standInBar(): void {
    const { face, glow } = this;
    if (!face?.isValid || face.parent === this.node) return;
    face.setParent(this.node);
    face.setPosition(0, 0);
    face.zIndex = 0;
    if (glow) glow.active = false;
  }

  /** Whatever is paid or granted began with the last touch. */
  private readonly notePlace = (event: TouchEvent): void => {
    this.touched = event.location;
  };
}

import { cutTo, effect, hit, moveBy, PileLevel, type PileOptions, show } from '../../../common/drag/index.ts';
import type { Gesture } from '../../../common/hands/Hands.ts';
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Two halves are one steamer when they are let go nearer than this to each other. */
const NEAR = 110;
/** Smallest side of what a finger can hit. */
const FINGER = 68;
/** Where the bag is open. */
const BAG = { x: -60, y: -335 };
/** How high something soft is when it has been pressed flat. */
const FLAT = 0.5;
/** How far each thing presses the bumper toward the road. */
const SINKS = 2.4;
/** How far a thing jumps back from a shut box. */
const ASIDE = 130;

/** What needs no care comes out of the bag by itself as soon as one of its kind has its place. */
const HANDY = [
  [16, 18, 19, 25, 27, 35],
  [20, 21, 33],
  ['y1', 'y2', 'y3', 'y4'],
  ['s1', 's2'],
].map((kind) => kind.map(String));

/** Mother's notes say who may lie where. Soft things are tapped flat, the steamer is put together, eggs and small things go into what is opened first. */
export default class Level22517 extends PileLevel {
  override options: PileOptions = {
    again: true,
    groups: {
      lid: [31],
      driver: [30, 'c23'],
      guest: [34],
      bed: ['c15', 'c26', 32],
      food: [16, 18, 19, 25, 27, 35, 'h2'],
      wet: [20, 21, 33],
      eggs: ['y1', 'y2', 'y3', 'y4'],
      small: ['s1', 's2'],
    },
    // 程诺 hangs it out; his mother does not read signs.
    runs: { s1: [show('24', 0.2)], s2: [show('24', 0.2)], 25: [show('24', 0.2)] },
    closing: [effect('creak'), cutTo('road')],
  };

  private isUnready = false;

  override onLevelReady(): void {
    super.onLevelReady();
    for (const name of ['9', '12']) {
      const box = this.dict[name];
      const button = box?.get(Button);
      if (button) button.onClick = () => this.open(box);
    }
  }

  /** With each thing the tail sinks a little. */
  protected override fill(place: Node): void {
    super.fill(place);
    this.run([moveBy('bumper', { y: -SINKS }, 0.2)]);
    const kind = HANDY.find((names) => names.includes(place.key)) ?? [];
    const next = this.places.find(({ key, data }) => !data.piece && kind.includes(key));
    const piece = next && this.pieces.find(({ key, data }) => !data.place && key.split(',').includes(next.key));
    if (!next || !piece) return;
    if (!piece.active) piece.setPosition(BAG.x, BAG.y);
    piece.active = true;
    this.lay(piece, next);
    const left = this.dict.left?.get(Label);
    if (left) left.text = this.pieces.filter(({ active, data }) => !active && !data.place).length || '空';
  }

  private open(box: Node | undefined): void {
    const lid = box?.child('lid');
    if (!lid?.active || this.phase.isOver) return;
    lid.active = false;
    this.playEffect('creak');
  }

  private isShut(name: string): boolean {
    return this.dict[name]?.child('lid')?.active === true;
  }

  protected override letGo(piece: Node, gesture: Gesture): boolean {
    if (gesture.kind === 'tap' && isSoft(piece) && !piece.data.isFlat) {
      piece.data.isFlat = true;
      piece.leastTouch = FINGER / FLAT;
      piece.tween().to(0.15, { scaleY: FLAT }, { ease: 'backOut' }).start();
      this.playEffect('slap');
      return true;
    }
    if (this.join(piece)) return true;
    return super.letGo(piece, gesture);
  }

  protected override take(piece: Node): void {
    super.take(piece);
    if (piece.data.isFlat) piece.scaleY = FLAT;
  }

  /** The lid finds its steamer, whichever of them is brought to the other. */
  private join(piece: Node): boolean {
    const [lid, pot] = ['h1', 'h2'].map((name) => this.pieces.find((one) => one.key === name));
    if (!lid?.active || !pot?.active || pot.data.isWhole || (piece !== lid && piece !== pot)) return false;
    if (!hit.within(NEAR)(lid, pot, lid.toWorld())) return false;
    pot.data.isWhole = true;
    lid.data.place = pot;
    this.hands.release(lid);
    lid.setParent(pot, { keepPlace: true });
    lid.tween().to(0.1, { x: 0, y: 34 }).start();
    this.playEffect('snap');
    return true;
  }

  /** What is wrong with a thing in its right place has been said. */
  protected override refuse(piece: Node): boolean {
    return !this.isUnready && super.refuse(piece);
  }

  protected override findPlace(piece: Node): Node | undefined {
    this.isUnready = false;
    const { key, data } = piece;
    const place = super.findPlace(piece);
    if (!place) return undefined;
    const fault =
      (isSoft(piece) && !data.isFlat && 'soft') ||
      (key === 'h2' && !data.isWhole && 'half') ||
      (key.startsWith('y') && this.isShut('9') && 'shut') ||
      (key.startsWith('s') && this.isShut('12') && 'shut');
    this.isUnready = Boolean(fault);
    if (fault) this.say(fault);
    // Nothing may lie on what has to be opened.
    if (fault === 'shut') piece.y += ASIDE;
    return fault ? undefined : place;
  }
}

const isSoft = ({ key }: Node): boolean => key.startsWith('c');

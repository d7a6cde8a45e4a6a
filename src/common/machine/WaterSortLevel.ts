/** Bottles with mixed layers are poured until each holds one kind; a sponge takes back one pour after the other. */
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode, type XY } from '../../engine/scene/prefab.ts';
import { Bottle } from './Bottle.ts';
import { type Layers, layersThatFlow, type Pour, poured, solvePouring, usefulPours } from './pouring.ts';
import { RoundsLevel } from './RoundsLevel.ts';

export interface Delivery {
  /** Name of the bottle's template. */
  bottle: string;
  /** Contents and places. */
  layers: readonly Layers[];
  at: readonly XY[];
  /** Colours of their own, for bottles that take them. */
  colours?: readonly string[];
  /** The last bottle, an empty one, is missing: somebody stands on it until he is touched. */
  spare?: Spare;
}

export interface Spare {
  /** Who stands on it, what it looks like there, and what is higher up meanwhile, by how much. */
  by: string;
  stool: string;
  lifts: readonly string[];
  up: number;
}

export interface WaterSortOptions {
  deliveries: readonly Delivery[];
  /** The line that is said when no pour changes anything any more. */
  stuck?: string;
}

/** Seconds of a bottle's way to the other one, and of a tenth of a layer's flow. */
const WAY = 0.25;
const FLOW = 0.5;
/** How far the lip hangs over the other bottle. */
const OVER = 46;

export class WaterSortLevel extends RoundsLevel {
  options: WaterSortOptions = { deliveries: [] };
  private bottles: Bottle[] = [];
  private lifted: Bottle | undefined;
  /** Pours that lead to the end from here, once somebody has asked for them. */
  private way: Pour[] | undefined;
  /** Contents before each pour. */
  private history: Layers[][] = [];

  get rounds(): number {
    return this.options.deliveries.length;
  }

  /** What all bottles hold. */
  get contents(): Layers[] {
    return this.bottles.map(({ bottleTypeList }) => bottleTypeList);
  }

  /** The pour that leads on, if any does. A way once found is kept to. */
  get nextPour(): Pour | undefined {
    this.way ??= solvePouring(this.contents);
    return this.way?.[0];
  }

  override onLevelReady(): void {
    super.onLevelReady();
    this.dict.sponge?.on('end', () => this.takeBack());
    for (const { spare } of this.options.deliveries)
      for (const name of spare ? [spare.by, spare.stool] : []) this.dict[name]?.on('end', () => this.stepDown());
  }

  /** Whoever still stands on a bottle. */
  get spare(): Spare | undefined {
    const { spare, layers = [] } = this.options.deliveries[this.round] ?? {};
    return this.bottles.length < layers.length ? spare : undefined;
  }
  private lift({ stool, lifts, up }: Spare, way: 1 | -1): void {
    const node = this.dict[stool];
    if (node) node.active = way > 0;
    for (const name of lifts)
      this.dict[name]
        ?.tween()
        .by(0.25, { y: way * up }, { ease: 'quadOut' })
        .start();
  }
  protected stepDown(): void {
    const { spare } = this;
    if (!this.phase.isOpen || !spare) return;
    this.lift(spare, -1);
    this.playSound('put');
    this.say(spare.stool);
    this.bottles.push(...this.stand(this.bottles.length));
    this.way = undefined;
  }

  protected deal(): void {
    const { layers = [], spare } = this.options.deliveries[this.round] ?? {};
    for (const { node } of this.bottles) node.destroy();
    this.history = [];
    this.way = undefined;
    this.lifted = undefined;
    this.bottles = layers.slice(0, spare ? -1 : undefined).flatMap((_, i) => this.stand(i));
    if (spare) this.lift(spare, 1);
  }

  /** Puts a bottle of this delivery onto its shelf. */
  private stand(i: number): Bottle[] {
    const delivery = this.options.deliveries[this.round];
    const template = delivery && this.dict[delivery.bottle];
    if (!template) return [];
    const node = cloneNode(template);
    node.name = `b${i}`;
    node.setPosition(...(delivery.at[i] ?? [0, 0]));
    this.dict.bottles?.addChild(node);
    node.active = true;
    const bottle = node.components.find((one) => one instanceof Bottle);
    if (!bottle) return [];
    (bottle.setData as (...all: unknown[]) => void)(i, delivery.layers[i], delivery.colours);
    this.sign(bottle);
    node.on('end', () => this.touch(bottle));
    node.scale = 0.6;
    node.tween().to(0.3, { scale: template.scale }, { ease: 'backOut' }).start();
    return [bottle];
  }

  /** Each layer bears the picture '2-5' of the node 'kinds', where the level has one: kind 5 of the second delivery. */
  private sign(bottle: Bottle, isSeen = true): void {
    const pictures = this.find('kinds');
    bottle.node.child('signs')?.children.forEach((node, i) => {
      const picture = pictures?.child(`${this.round + 1}-${bottle.bottleTypeList[i]}`)?.get(Sprite);
      node.active = isSeen && picture !== undefined;
      if (picture) node.get(Sprite)?.show(picture);
      node.setPosition(0, (bottle.hightArr[i] ?? 0) - (bottle.hightArr.at(-1) ?? 0) / 2);
    });
  }

  private touch(bottle: Bottle): void {
    if (!this.phase.isOpen || bottle.isBusy || bottle.isFinish) return;
    const from = this.lifted;
    this.lifted = undefined;
    if (!from) {
      if (!bottle.curTopColorType) return;
      this.playSound('take');
      bottle.takeBottle();
      this.lifted = bottle;
    } else if (from !== bottle && layersThatFlow(from.bottleTypeList, bottle.bottleTypeList)) this.pour(from, bottle);
    else {
      this.playSound('put');
      from.putDownBottle();
      this.refuse(from, bottle);
    }
  }

  /** Two kinds that do not go together have a line: '2-1+3' in the second delivery. */
  private refuse(...bottles: readonly Bottle[]): void {
    const kinds = bottles.map(({ curTopColorType }) => curTopColorType?.[1] ?? 0).sort((a, b) => a - b);
    const line = `${this.round + 1}-${kinds.join('+')}`;
    if (this.refusals.includes(line)) this.say(line);
  }
  get refusals(): string[] {
    return this.linesLike(/\+/);
  }

  private pour(from: Bottle, to: Bottle): void {
    this.history.push(this.contents);
    const [next] = this.way ?? [];
    const isOnWay = next?.[0] === from.bottleIndex && next[1] === to.bottleIndex;
    this.way = isOnWay ? this.way?.slice(1) : undefined;
    const flowing = layersThatFlow(from.bottleTypeList, to.bottleTypeList);
    const [, after] = poured(from.bottleTypeList, to.bottleTypeList);
    const release = this.phase.hold();
    for (const one of [from, to]) this.sign(one, false);
    // Of every pour a drop is left over.
    const drop = this.find('rest')?.children.find(({ active }) => !active);
    if (drop) drop.active = true;
    const { node } = from;
    const side = node.x <= to.node.x ? -1 : 1;
    const angle = side * (58 + 5 * from.getEmptyPosNum());
    const lip = lipOf(from, angle);
    const top = to.node.y + to.bottleHeight * to.node.scaleY;
    node.zIndex = 10;
    const tilt = () => {
      from.bottleAngle = node.angle;
    };
    node
      .tween()
      .to(WAY, { x: to.node.x - lip.x, y: top + OVER - lip.y, angle }, { ease: 'quadOut', onStep: tilt })
      .call(() => {
        this.playSound('pour');
        from.showStream((OVER + to.bottleHeight * to.node.scaleY - to.waterHeight * 0.7) / node.scaleY);
        from.reduceWater(from.getPourOutWaterArr().slice(0, flowing));
        to.addWater(after);
      })
      .delay(FLOW * flowing + 0.12)
      .call(() => from.showStream(0))
      .to(WAY, { ...from.startPos, angle: 0 }, { ease: 'quadInOut', onStep: tilt })
      .call(() => {
        node.zIndex = 0;
        release();
        for (const one of [from, to]) this.sign(one);
        this.settle(to);
      })
      .start();
  }

  private settle(bottle: Bottle): void {
    const type = bottle.getFinishColorType();
    if (type) this.cork(bottle, type);
    if (this.bottles.every((one) => one.isFinish || !one.curTopColorType)) this.roundWon();
    else if (!usefulPours(this.contents).length) this.wave();
  }

  /** A bottle of one kind is corked; its weather is seen in the window, and whoever has ordered it calls. */
  private cork({ node }: Bottle, type: number): void {
    const cork = node.child('cork');
    if (cork) {
      cork.active = true;
      cork.scale = 0.2;
      cork.tween().to(0.25, { scale: 1 }, { ease: 'backOut' }).start();
    }
    this.playSound('cork');
    const order = `${this.round + 1}-${type}`;
    this.say(order);
    const weather = this.find('views')?.child(order);
    if (!weather) return;
    weather.active = true;
    weather.opacity = 0;
    weather.siblingIndex = 99;
    weather.tween().to(0.3, { opacity: 255 }).delay(2).to(0.4, { opacity: 0 }).start();
  }

  /** The sponge takes back the last pour. */
  private takeBack(): void {
    if (!this.phase.isOpen) return;
    const before = this.history.pop();
    if (this.lifted) this.lifted.putDownBottle();
    this.lifted = undefined;
    this.way = undefined;
    this.playSound(before ? 'sponge' : 'put');
    before?.forEach((layers, i) => {
      const bottle = this.bottles[i];
      const place = bottle?.startPos;
      bottle?.setData(i, layers);
      if (bottle && place) bottle.startPos = place;
      if (bottle) this.sign(bottle);
      const cork = bottle?.node.child('cork');
      if (cork) cork.active = bottle?.getFinishColorType() !== 0;
    });
  }

  private wave(): void {
    const { sponge } = this.dict;
    const { spare } = this;
    if (spare) this.say(spare.by);
    else if (this.options.stuck) this.say(this.options.stuck);
    if (sponge) shake(sponge);
  }

  /** Lifts the two bottles of the next good pour a little, or waves the sponge. */
  override func_getTips(): string | undefined {
    const pour = this.phase.isOpen ? this.nextPour : undefined;
    const { spare } = this;
    if (spare) {
      const holder = this.dict[spare.by];
      if (holder) shake(holder);
      return super.func_getTips();
    }
    if (!pour) {
      if (this.dict.sponge) shake(this.dict.sponge);
      return this.tipHelper?.getData('sponge')?.tips;
    }
    pour.forEach((at, turn) => {
      const picture = this.bottles[at]?.node.child('glass');
      picture
        ?.tween()
        .delay(turn * 0.5)
        .by(0.15, { y: 26 })
        .by(0.2, { y: -26 })
        .start();
    });
    return super.func_getTips();
  }
}

/** Where the lip of a tilted bottle lies, from its node. */
function lipOf({ bottleWidth, bottleHeight, node }: Bottle, angle: number): { x: number; y: number } {
  const turn = (angle * Math.PI) / 180;
  const [x, y] = [(angle < 0 ? bottleWidth / 2 : -bottleWidth / 2) * node.scaleX, bottleHeight * node.scaleY];
  return { x: x * Math.cos(turn) - y * Math.sin(turn), y: x * Math.sin(turn) + y * Math.cos(turn) };
}

function shake(node: Node): void {
  const turn = (angle: number) => node.tween().to(0.12, { angle }).to(0.12, { angle: -angle });
  node.tween().repeat(turn(14), 3).to(0.1, { angle: 0 }).start();
}

/** Couples sit on rings that turn: the front of each ring can be tapped, and both halves of a couple in the bar are gone. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import { Bursts } from './Bursts.ts';

const SLIDE = 0.2;
/** Way of a finger that turns the rings instead of tapping. */
const DRAG = 10;
/** The back of a ring is seen above its front. */
const BACK = 40;
/** Opacity in front, at both ends, and behind. */
const LIGHT = { front: 255, end: 150, back: 100 };
/** Two on one chair: how far from its middle, how large, and how long after the couple before. */
const PAIR = { apart: 26, scale: 0.6, after: 0.03 };

/** Seconds until a riddle is told again to whoever still looks. */
const AGAIN = 12;

interface Tile {
  node: Node;
  img: Node;
  picture: number;
  /** Its picture is taken. */
  isEnd: boolean;
  /** Place in the ring when nothing turns; the front ones come first. */
  place: number;
}

interface Ring {
  tiles: Tile[];
  /** How many places are in front. */
  mid: number;
  places: readonly Point[];
}

/** Places of a ring: the front from left to right, then the back from right to left, half a tile out of step. */
function ringPlaces(count: number, front: number, width: number): Point[] {
  const back = count - front;
  const isOdd = front % 2 === 1;
  return Array.from({ length: count }, (_, s) => {
    if (s < front) {
      const first = isOdd ? -width * Math.floor(front / 2) : -width / 2 - (front / 2 - 1) * width;
      return { x: first + s * width, y: 0 };
    }
    const first = isOdd ? width / 2 + (Math.floor(back / 2) - 1) * width : Math.floor(back / 2) * width;
    return { x: first - (s - front) * width, y: BACK };
  });
}

export class RingPairsLevel extends SceneLevel {
  /** What happens when everything has left. */
  closing: readonly Step[] = [];
  protected override readonly tools = ['bar', 'groups'];
  /** A row each, from the top: how many tiles, and whether the larger half is in front. */
  configs: readonly string[] = [];

  protected rings: Ring[] = [];
  protected bar: Tile[] = [];
  private bursts!: Bursts;
  private _curTouchId: number | undefined;
  private _isMove = false;
  private spoken = '';
  /** The couple that the host's riddle means, and how often he began one. */
  private asked = 0;
  private riddles = 0;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.bursts = new Bursts(this.dict.pre_eff, this.dict.topLayer);
  }

  override onLevelReady(): void {
    this._initCreats();
    LevelUtil.touchEvent(this.dict.touchLayer, {
      sFunc: ({ id }) => {
        if (this._curTouchId === undefined && !this.phase.isOver) this._curTouchId = id;
      },
      mFunc: (event) => this.turn(event),
      eFunc: (event) => this.release(event),
    });
    this.useWordTips();
    this.begin();
    this.ask();
  }

  /** Picture numbers, shuffled; 2k and 2k + 1 are a couple. */
  private getRandomColor(): number[] {
    const numbers = (this.dict.icons?.children ?? []).map(({ key }) => Number(key));
    return LevelUtil.fisherYatesShuffle(numbers, game.host.random);
  }

  private _initCreats(): void {
    const { pre_item: template, creatLayer: layer, icons } = this.dict;
    if (!template || !layer) return;
    const pictures = this.getRandomColor();
    const { width, height } = template;
    this.rings = this.configs.map((config, row) => {
      const [count = 0, isLarge] = config.split('_').map(Number);
      const mid = isLarge ? Math.ceil(count / 2) : Math.floor(count / 2);
      const y = (height * this.configs.length) / 2 - row * height;
      const places = ringPlaces(count, mid, width).map((p) => ({ x: p.x, y: p.y + y }));
      const tiles = places.map((_, place) => {
        const node = layer.addChild(cloneNode(template));
        const img = node.child('img') ?? node;
        const picture = pictures.pop() ?? 0;
        const icon = icons?.child(String(picture))?.get(Sprite);
        if (icon) img.get(Sprite)?.show(icon);
        node.active = true;
        node.data.colorId = Math.floor(picture / 2);
        return { node, img, picture, place, isEnd: false };
      });
      return { tiles, mid, places };
    });
    this.moveObj(0);
  }

  // --- turning --------------------------------------------------------------------------------

  private get halfTile(): number {
    return (this.dict.pre_item?.width ?? 2) / 2;
  }

  private turn(event: TouchEvent): void {
    if (event.id !== this._curTouchId || !this.phase.isOpen) return;
    const way = event.x - event.startX;
    if (Math.hypot(way, event.y - event.startY) > DRAG) this._isMove = true;
    if (this._isMove) this.moveObj(way);
  }

  private release(event: TouchEvent): void {
    if (event.id !== this._curTouchId) return;
    this._curTouchId = undefined;
    if (this._isMove) this.settle(event.x - event.startX);
    else {
      this.playSound('click');
      this.checkIsCanTouch(event.location);
    }
    this._isMove = false;
  }

  /** The rings come to rest on whole places. */
  private settle(way: number): void {
    const steps = Math.round(way / this.halfTile);
    for (const { tiles } of this.rings) for (const tile of tiles) tile.place = around(tile.place + steps, tiles.length);
    this.moveObj(0);
  }

  /** Every tile's place for an offset of the finger: half a tile's way brings each one place further. */
  private moveObj(way: number): void {
    const half = this.halfTile;
    const steps = Math.sign(way) * Math.ceil(Math.abs(way) / half);
    const share = steps ? Math.abs(way) / half - Math.abs(steps) + 1 : 0;
    for (const { tiles, places, mid } of this.rings) {
      for (const { node, place } of tiles) {
        const to = around(place + steps, places.length);
        const from = around(place + steps - Math.sign(steps), places.length);
        const [a, b] = [places[from], places[to]];
        if (a && b) node.setPosition(a.x + (b.x - a.x) * share, a.y + (b.y - a.y) * share);
        const isEnd = steps !== 0 && (to === mid || to === places.length - 1);
        node.zIndex = isEnd ? 0 : to < mid ? 1 : -1;
        node.opacity = isEnd ? LIGHT.end : to < mid ? LIGHT.front : LIGHT.back;
      }
    }
  }

  // --- the bar --------------------------------------------------------------------------------

  private checkIsCanTouch(point: Point): void {
    if (!this.phase.isOpen) return;
    const tile = this.rings
      .flatMap(({ tiles, mid }) => tiles.filter(({ place, isEnd }) => place < mid && !isEnd))
      .find(({ node }) => boxContains(node.worldBox(), point));
    if (tile) this.pushData(tile);
  }

  protected pushData(tile: Tile): void {
    const { groups, topLayer } = this.dict;
    tile.isEnd = true;
    this.bar.push(tile);
    if (topLayer) tile.img.setParent(topLayer, { keepPlace: true });
    const place = groups?.children[this.bar.length - 1]?.child('pos');
    if (place) this.slide(tile.img, place, () => this.checkIsCanDel());
  }

  private checkIsCanDel(): void {
    const [one, two] = this.bar;
    if (one && !two) this.recall(Number(one.node.data.colorId));
    if (!one || !two) return;
    this.bar = [];
    if (one.node.data.colorId !== two.node.data.colorId) {
      void this.playRemoteSound('audio/common/goback');
      for (const tile of [one, two]) this.sendHome(tile);
      this.ask(this.answer(one, two));
      return;
    }
    this.playSound('hecheng');
    this.playAuido(Number(one.node.data.colorId));
    // Where every couple has a lamp, theirs goes out.
    const lamp = this.find(`lamp${one.node.data.colorId}`);
    if (lamp) lamp.active = false;
    for (const { img } of [one, two]) {
      this.bursts.show(img.toWorld());
      img.destroy();
    }
    this.checkIsWin();
    this.ask(this.secondsOf(String(one.node.data.colorId)));
  }

  /** What is between a couple, 'feud7', asked before either is picked; it comes again until both are found. */
  private ask(after = 0): void {
    const turn = ++this.riddles;
    this.node.after(after, () => {
      if (turn !== this.riddles || this.bar.length || this.phase.isOver) return;
      const waiting = this.waiting();
      if (!waiting.has(this.asked)) this.asked = [...waiting].sort(([, a], [, b]) => b - a)[0]?.[0] ?? 0;
      if (this.say(`feud${this.asked}`)) this.ask(AGAIN);
    });
  }

  /** Couples that still sit apart, and how many of each are in front. */
  private waiting(): Map<number, number> {
    const couples = new Map<number, number>();
    for (const { tiles, mid } of this.rings)
      for (const { node, place, isEnd } of tiles) {
        const couple = Number(node.data.colorId);
        if (!isEnd) couples.set(couple, (couples.get(couple) ?? 0) + Number(place < mid));
      }
    return couples;
  }

  /** Whoever was not asked for says what is between him and the other. */
  private recall(couple: number): void {
    if (couple !== this.asked) this.say(`feud${couple}`);
  }

  /** Pictures of different couples that get on well have a line: '11+30'. */
  get refusals(): string[] {
    return this.linesLike(/\+/);
  }

  /** A wrong pair has an answer: friends say so, any others are strangers, each once. Gives the seconds it takes. */
  private answer(...tiles: readonly Tile[]): number {
    const friends = tiles
      .map(({ picture }) => picture)
      .sort((a, b) => a - b)
      .join('+');
    const line = this.refusals.includes(friends) ? friends : 'strangers';
    this.sayOnce(line);
    return this.secondsOf(line);
  }

  private sendHome(tile: Tile): void {
    this.slide(tile.img, tile.node, () => {
      tile.node.addChild(tile.img);
      tile.img.setPosition(0, 0);
      tile.isEnd = false;
    });
  }

  /** Nothing can be touched or turned while a picture is on its way. */
  private slide(img: Node, to: Node, done: () => void): void {
    const release = this.phase.hold();
    const place = img.parent?.toLocal(to.toWorld()) ?? { x: 0, y: 0 };
    img
      .tween()
      .to(SLIDE, { x: place.x, y: place.y }, { ease: 'quadOut' })
      .call(() => {
        release();
        done();
      })
      .start();
  }

  private playAuido(couple: number): void {
    this.tipHelper?.delete(couple);
    if (!this.texts?.lines?.[couple]) return;
    if (this.spoken) this.stopLevelSound(this.spoken);
    this.spoken = String(couple);
    this.say(this.spoken);
  }

  private checkIsWin(): void {
    if (!this.rings.every(({ tiles }) => tiles.every(({ isEnd }) => isEnd))) return;
    this.seatCouples();
    this.conclude('won', { closing: this.closing });
  }

  /** At the end all come back, each couple on one chair in front. */
  private seatCouples(): void {
    const seats = this.rings.flatMap(({ tiles, mid }) => tiles.filter(({ place }) => place < mid));
    const picture = this.dict.pre_item?.child('img');
    for (const icon of this.dict.icons?.children ?? []) {
      const couple = Math.floor(Number(icon.key) / 2);
      const shown = icon.get(Sprite);
      const seat = seats[couple - 1]?.node;
      if (!picture || !shown || !seat) continue;
      const guest = seat.addChild(cloneNode(picture));
      guest.get(Sprite)?.show(shown);
      guest.setPosition(Number(icon.key) % 2 ? PAIR.apart : -PAIR.apart, picture.y);
      guest.scale = 0;
      guest
        .tween()
        .delay(couple * PAIR.after)
        .to(SLIDE, { scale: PAIR.scale }, { ease: 'backOut' })
        .start();
    }
  }
}

const around = (place: number, count: number): number => ((place % count) + count) % count;

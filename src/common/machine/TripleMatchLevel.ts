/** Things lie about in groups of three. Three of a group in the bar are gone; three that do not belong together go back. */
import { boxContains } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Sprite } from '../../engine/parts/Sprite.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelUtil } from '../level/LevelUtil.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import type { Step } from '../telling/Cue.ts';
import { Bursts } from './Bursts.ts';

/**
 * Each row of configs is one thing: iconName picks a child of the node 'icons', type says which
 * group it belongs to. A type needs a multiple of three rows, since things leave only by threes
 * and the level is won when none is left.
 */
export interface TripleData {
  configs: readonly { iconName: number; type: number }[];
  /** By group. */
  audios: Readonly<Record<string, { audioName: number; audioTime: number; msg: string }>>;
}

/** Half the side of the square around a thing that takes a touch. */
const REACH = 55;
/**
 * Seconds of the slide into the bar or back home.
 */
const SLIDE = 0.2;

/**
 * While dragged, in the bar or on its way back the node hangs in topLayer; home remembers the
 * place it was dealt to.
 */
interface Thing {
  node: Node;
  home: Node;
  /** In the bar, or gone. */
  away: boolean;
}

/**
 * A touch runs through take, move and drop; drop hands the thing to pushData or sendHome. The
 * third thing in the bar makes checkIsCanDel clear the group or send all three back, and only a
 * cleared group leads to checkIsWin.
 */
export class TripleMatchLevel extends SceneLevel {
  /** What happens when everything has left. */
  closing: readonly Step[] = [];
  protected override readonly tools = ['basket', 'groups', 'clockPlate', 'lbTime'];
  options!: TripleData;
  /** Seconds until the level is lost. */
  totalTime = 150;
  /** Everything dealt, in that order, and what lies in the bar now. */
  protected creats: Thing[] = [];
  protected groups: Thing[] = [];
  /** The one finger followed, and what it has taken. */
  private _curTouchId: number | undefined;
  private _curTouchNode: Thing | undefined;
  private bursts!: Bursts;
  private clock!: LevelClock;
  /** The time begins with the first group that leaves: until then one has a look. */
  private isTimeStart = false;
  /**
   * Name of the group line spoken last, kept so that the next one can cut it off.
   */
  private spoken = '';

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.bursts = new Bursts(this.dict.pre_eff, this.dict.topLayer);
    this.showTime(this.totalTime);
  }

  override onLevelReady(): void {
    const { configs } = this.options;
    const dealt = LevelUtil.fisherYatesShuffle([...configs], game.host.random);
    const template = this.dict.pre_item;
    this.creats = (this.dict.creatLayer?.children ?? []).flatMap((home, i) => {
      const row = dealt[i];
      // Homes beyond the number of rows stay empty, and rows beyond the number of homes are not
      // dealt.
      if (!row || !template) return [];
      const node = cloneNode(template);
      const icon = this.dict.icons?.child(String(row.iconName))?.get(Sprite);
      if (icon) node.child('img')?.get(Sprite)?.show(icon);
      home.addChild(node);
      node.setPosition(0, 0);
      node.active = true;
      node.data.colorId = row.type;
      node.data.icon = row.iconName;
      home.zIndex = home.y;
      return [{ node, home, away: false }];
    });
    LevelUtil.touchEvent(this.dict.touchLayer, {
      sFunc: (event) => this.take(event),
      mFunc: (event) => this.move(event),
      eFunc: (event) => this.drop(event),
    });
    this.useWordTips();
    this.clock = new LevelClock(this, this.totalTime, {
      stands: () => !this.isTimeStart,
      onTick: (left) => this.showTime(left),
      onEnd: () => {
        this.conclude('lost', { wordsAfter: 0 });
      },
    });
    this.clock.start();
    this.begin();
  }

  private showTime(left: number): void {
    // Counts down with the clock, so after the start this is the time left and no longer the
    // limit.
    this.totalTime = left;
    const label = this.dict.lbTime?.get(Label);
    if (label) label.text = `倒计时：${left}`;
  }

  private take(event: TouchEvent): void {
    if (this._curTouchId !== undefined || this.phase.isOver) return;
    // The finger is claimed even when the phase is not open: it then takes nothing until it is
    // lifted and put down again, and other fingers are ignored meanwhile.
    this._curTouchId = event.id;
    if (!this.phase.isOpen) return;
    this.playSound('touch');
    // Where squares overlap, the thing dealt first wins. An offset of 54 on both axes hits, 55 on
    // either misses.
    const thing = this.creats.find(({ node, away }) => {
      const at = node.toWorld();
      return !away && Math.abs(at.x - event.x) < REACH && Math.abs(at.y - event.y) < REACH;
    });
    if (!thing) return;
    this._curTouchNode = thing;
    this.lift(thing.node);
    // Has to follow the lift, because the position counts in the new parent's coordinates. The
    // thing jumps to the finger, and move then only adds the deltas.
    const at = thing.node.parent?.toLocal(event.location);
    if (at) thing.node.setPosition(at.x, at.y);
    thing.node.scale = 1.15;
  }

  private move(event: TouchEvent): void {
    if (this._curTouchId !== event.id || !this._curTouchNode) return;
    const { node } = this._curTouchNode;
    node.setPosition(node.x + event.dx, node.y + event.dy);
  }

  private drop(event: TouchEvent): void {
    if (this._curTouchId !== event.id) return;
    const thing = this._curTouchNode;
    this._curTouchId = undefined;
    this._curTouchNode = undefined;
    if (!thing) return;
    thing.node.scale = 1;
    const bar = this.dict.groups;
    // The finger decides, not the middle of the thing.
    const inBar = bar && boxContains(bar.worldBox(), event.location);
    if (inBar && !this.phase.isOver) this.pushData(thing);
    else this.sendHome([thing]);
  }

  private pushData(thing: Thing): void {
    // Set before the slide, so that a thing in flight cannot be taken again. Its slot is its index
    // in the bar: the third to arrive goes to children[2].
    thing.away = true;
    this.groups.push(thing);
    const place = this.dict.groups?.children[this.groups.length - 1]?.child('pos');
    const release = this.phase.hold();
    const to = place && thing.node.parent?.toLocal(place.toWorld());
    thing.node
      .tween()
      .to(SLIDE, { x: to?.x ?? 0, y: to?.y ?? 0 }, { ease: 'quadOut' })
      .call(() => {
        release();
        this.checkIsCanDel();
      })
      .start();
  }

  private checkIsCanDel(): void {
    const [first] = this.groups;
    // Two things that do not match stay where they are; only the third brings the verdict.
    if (this.groups.length < 3 || !first) return;
    if (this.groups.some((thing) => groupOf(thing) !== groupOf(first))) {
      void this.playRemoteSound('audio/common/goback');
      // Must come before the splice below, which empties the bar and would leave nothing to
      // report.
      this.mixed(
        this.groups.map(groupOf),
        this.groups.map(({ node }) => Number(node.data.icon)),
      );
      this.sendHome(this.groups.splice(0));
      return;
    }
    this.isTimeStart = true;
    // The bar is free at once, though the three nodes stay visible for another 1.5 seconds.
    const group = this.groups.splice(0);
    const release = this.phase.hold();
    // With the bar just emptied, everything being away means that this was the last group.
    if (this.creats.every((thing) => thing.away)) this.foresee();
    this.tipHelper?.delete(groupOf(first));
    this.speakGroup(groupOf(first));
    this.cleared(groupOf(first));
    this.node.after(1.5, () => {
      for (const { node } of group) {
        this.bursts.show(node.toWorld());
        node.destroy();
      }
      this.playSound('hecheng');
      release();
      this.checkIsWin();
    });
  }

  /** Three of these groups, with these icons, do not belong together, and go back. */
  protected mixed(_groups: readonly number[], _icons: readonly number[]): void {}

  /** This group is complete. */
  protected cleared(_group: number): void {}

  private checkIsWin(): void {
    // The level may have ended during the 1.5 seconds before this call, for instance because the
    // time ran out. Things that are gone stay in creats with away set, which is what this test
    // counts.
    if (this.ending.isOver || !this.creats.every((thing) => thing.away)) return;
    this.clock.stop();
    this.conclude('won', { closing: this.closing });
  }

  private speakGroup(group: number): void {
    const { audios } = this.options;
    const name = String(audios[group]?.audioName ?? '');
    if (this.spoken) this.stopLevelSound(this.spoken);
    this.spoken = name;
    this.say(name);
  }

  /**
   * Each thing holds the phase until it has landed. It changes parent only at the end of the
   * slide, so the target is first worked out in the coordinates of its present parent, and becomes
   * 0, 0 once it hangs in its home.
   */
  private sendHome(things: readonly Thing[]): void {
    for (const { node, home } of things) {
      const release = this.phase.hold();
      const to = node.parent?.toLocal(home.toWorld());
      node
        .tween()
        .to(SLIDE, { x: to?.x ?? 0, y: to?.y ?? 0 }, { ease: 'quadOut' })
        .call(() => {
          home.addChild(node);
          node.setPosition(0, 0);
          release();
        })
        .start();
    }
    // Counts as lying about again at once, before the slide is over.
    for (const thing of things) thing.away = false;
  }

  private lift(node: Node): void {
    const { topLayer } = this.dict;
    if (topLayer) node.setParent(topLayer, { keepPlace: true });
  }
}

/**
 * Reads back what the deal stored: a row with type 4 gives 4, whatever its icon.
 */
const groupOf = ({ node }: Thing): number => Number(node.data.colorId);

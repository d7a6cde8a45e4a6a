/** Things lie about in groups of three. Three of a group in the bar are gone; three that do not belong together go back. */
import { boxContains } from '../engine/core/geometry.ts';
import type { TouchEvent } from '../engine/input/touch.ts';
import { Label } from '../engine/parts/Label.ts';
import { Sprite } from '../engine/parts/Sprite.ts';
import type { Node } from '../engine/scene/Node.ts';
import { cloneNode } from '../engine/scene/prefab.ts';
import { game } from '../framework/services.ts';
import { playOnce } from './Actor.ts';
import { LevelClock } from './LevelClock.ts';
import { LevelUtil } from './LevelUtil.ts';
import { SceneLevel } from './SceneLevel.ts';

export interface TripleData {
  /**
   * Order does not matter here, because onLevelReady shuffles a copy. `type` becomes the group,
   * and `iconName` picks the child of `icons` whose picture is shown.
   */
  configs: readonly { iconName: number; type: number }[];
  /** By group. */
  audios: Readonly<Record<string, { audioName: number; audioTime: number; msg: string }>>;
}

/** Half the side of the square around a thing that takes a touch. */
const REACH = 55;
const SLIDE = 0.2;

interface Thing {
  node: Node;
  group: number;
  home: Node;
  /** In the bar, or gone. */
  away: boolean;
}

/**
 * A touch runs through take, move and drop. From there a thing either slides home or goes through
 * push into the bar, where judge decides once three are in. Every thing stays in `things` to the
 * end, and `away` tells which are still in play.
 */
export class TripleMatchLevel extends SceneLevel {
  /** Seconds until the level is lost. */
  totalTime = 150;
  protected things: Thing[] = [];
  /**
   * Things in the order they were dropped. The index is also the slot, and judge empties the list
   * before it clears or returns them.
   */
  protected bar: Thing[] = [];
  /**
   * Only one finger carries a thing at a time; move and drop ignore the events of other fingers.
   */
  private held: { thing: Thing; finger: number } | undefined;
  private clock!: LevelClock;
  private spoken = '';

  override onLevelReady(): void {
    const { configs } = this.levelData as TripleData;
    // The spread copies the list, so the shuffle leaves the level data in its order. Home number i
    // gets row i, and homes beyond the last row stay empty.
    const dealt = LevelUtil.fisherYatesShuffle([...configs], game.host.random);
    const template = this.dict.pre_item;
    this.things = (this.dict.creatLayer?.children ?? []).flatMap((home, i) => {
      const row = dealt[i];
      if (!row || !template) return [];
      const node = cloneNode(template);
      const icon = this.dict.icons?.child(String(row.iconName))?.get(Sprite);
      if (icon) node.child('img')?.get(Sprite)?.show(icon);
      home.addChild(node);
      node.setPosition(0, 0);
      node.active = true;
      // Lower homes get the higher index: y = -100 gives 100, y = 200 gives -200.
      home.zIndex = -home.y;
      return [{ node, group: row.type, home, away: false }];
    });
    const layer = this.dict.touchLayer;
    layer?.on('start', (event) => this.take(event));
    layer?.on('move', (event) => this.move(event));
    layer?.on('end', (event) => this.drop(event));
    layer?.on('cancel', (event) => this.drop(event));
    this.useWordTips();
    this.clock = new LevelClock(this, this.totalTime, {
      onTick: (left) => this.showTime(left),
      onEnd: () => {
        this.say('lost');
        this.ending.lose({ before: 1 });
      },
    });
    this.clock.start();
    this.begin();
  }

  private showTime(left: number): void {
    const label = this.dict.lbTime?.get(Label);
    if (label) label.text = `倒计时：${left}`;
  }

  private take(event: TouchEvent): void {
    if (this.held || !this.phase.isOpen) return;
    // With a thing at (200, 300), a touch at (250, 340) is off by 50 and 40 and takes it; one at
    // (255, 300) is off by 55 and misses. Where squares overlap, the earlier thing in the list
    // wins, whichever is drawn on top.
    const thing = this.things.find(({ node, away }) => {
      const at = node.toWorld();
      return !away && Math.abs(at.x - event.x) < REACH && Math.abs(at.y - event.y) < REACH;
    });
    if (!thing) return;
    this.playSound('touch');
    this.held = { thing, finger: event.id };
    // Lifting comes first because it may change the parent, and the finger's place below must be
    // in the new parent's space.
    this.lift(thing.node);
    const at = thing.node.parent?.toLocal(event.location);
    if (at) thing.node.setPosition(at.x, at.y);
    thing.node.scale = 1.15;
  }

  private move(event: TouchEvent): void {
    if (this.held?.finger !== event.id) return;
    const { node } = this.held.thing;
    node.setPosition(node.x + event.dx, node.y + event.dy);
  }

  private drop(event: TouchEvent): void {
    if (this.held?.finger !== event.id) return;
    const { thing } = this.held;
    this.held = undefined;
    thing.node.scale = 1;
    const bar = this.dict.groups;
    // The finger decides, not the picture of the thing.
    const inBar = bar && boxContains(bar.worldBox(), event.location);
    if (inBar && !this.phase.isOver && this.bar.length < 3) this.push(thing);
    else this.sendHome([thing]);
  }

  private push(thing: Thing): void {
    // Set before the slide, so take passes over the thing from now on. Only judge can send it
    // back.
    thing.away = true;
    this.bar.push(thing);
    // The thing is already in the list, so the first one, at length 1, goes to slot 0.
    const place = this.dict.groups?.children[this.bar.length - 1]?.child('pos');
    const release = this.phase.hold();
    const to = place && thing.node.parent?.toLocal(place.toWorld());
    thing.node
      .tween()
      .to(SLIDE, { x: to?.x ?? 0, y: to?.y ?? 0 }, { ease: 'quadOut' })
      .call(() => {
        release();
        this.judge();
      })
      .start();
  }

  private judge(): void {
    const [first] = this.bar;
    if (this.bar.length < 3 || !first) return;
    // Groups 2, 2, 5 all go home; 2, 2, 2 are cleared.
    if (this.bar.some((thing) => thing.group !== first.group)) {
      void this.playRemoteSound('audio/common/goback');
      // splice(0) hands over the three things and leaves the bar empty in one step.
      this.sendHome(this.bar.splice(0));
      return;
    }
    const cleared = this.bar.splice(0);
    const release = this.phase.hold();
    this.tipHelper?.delete(first.group);
    this.speakGroup(first.group);
    this.node.after(1.5, () => {
      for (const { node } of cleared) {
        // The burst reads the node's place, so it must come before destroy.
        this.burst(node);
        node.destroy();
      }
      this.playSound('hecheng');
      release();
      if (this.things.every((thing) => thing.away)) this.finish();
    });
  }

  private finish(): void {
    // Stopped first, so that the countdown cannot lose the level while the winning words run.
    this.clock.stop();
    this.winWithWords();
  }

  private speakGroup(group: number): void {
    const { audios } = this.levelData as TripleData;
    const name = String(audios[group]?.audioName ?? '');
    // Cuts off the line of the group matched before, so that it does not run into the new one.
    if (this.spoken) this.stopLevelSound(this.spoken);
    this.spoken = name;
    this.say(name);
  }

  private burst(at: Node): void {
    const template = this.dict.pre_eff;
    const layer = this.dict.topLayer;
    if (!template || !layer) return;
    const effect = cloneNode(template);
    layer.addChild(effect);
    // The effect hangs in the top layer, not on the thing, and so outlives it; the place therefore
    // goes through world space.
    const place = layer.toLocal(at.toWorld());
    effect.setPosition(place.x, place.y);
    effect.active = true;
    playOnce(effect, 'animation', () => effect.destroy());
  }

  /**
   * Serves both a single missed drop and a wrong three. Each node slides within its present parent
   * and joins its home only on arrival, where (0, 0) is its resting place.
   */
  private sendHome(things: readonly Thing[]): void {
    for (const { node, home } of things) {
      // One hold for each thing, released by its own slide: three things returning mean three
      // holds.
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
    for (const thing of things) thing.away = false;
  }

  private lift(node: Node): void {
    const { topLayer } = this.dict;
    if (topLayer) node.setParent(topLayer, { keepPlace: true });
  }
}

/** People pose for a photo, and something about each of them is wrong. Every repair pleases; enough of them take the picture. */
import { Label } from '../engine/parts/Label.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import type { Node } from '../engine/scene/Node.ts';
import type { Step } from './Cue.ts';
import { type Gesture, Hands } from './Hands.ts';
import { LevelConstant } from './LevelConstant.ts';
import { type Rule, Rules } from './Rules.ts';
import { SceneLevel } from './SceneLevel.ts';

/** A repair: a rule that also speaks and pleases. */
export interface Fix extends Rule {
  /** Name of its line and of its tip. */
  id?: string;
  /** Bubble of the person concerned. */
  who?: string;
  points?: number;
  /** Ruins the photo: the level is lost once the line has been said. */
  ruins?: boolean;
  /** The line waits until the steps have run. */
  late?: boolean;
}

export interface FixSceneOptions {
  fixes: readonly Fix[];
  /** Points that take the picture. */
  total: number;
  opening?: readonly Step[];
  /** Shown when the photo is ruined. */
  anger?: readonly string[];
}

/** Full width of the bar. */
const BAR = 400;

export abstract class FixSceneLevel extends SceneLevel {
  abstract readonly options: FixSceneOptions;
  curScore = 0;
  totalScore = 0;
  private rules!: Rules;
  private hands!: Hands;

  override onLevelLoad(): void {
    super.onLevelLoad();
    const close = this.ending.onDecided;
    this.ending.onDecided = () => {
      close();
      if (this.ending.decided === 'lost') for (const name of this.options.anger ?? []) this.reveal(name);
    };
  }

  override onLevelReady(): void {
    const { fixes, total, opening } = this.options;
    this.totalScore = total;
    this.rules = new Rules(fixes, (name) => this.find(name));
    this.hands = new Hands({
      phase: this.phase,
      onGesture: (thing, gesture) => this.onGesture(thing, gesture),
      onTurn: (thing, finger) => this.point(thing, finger),
    });
    for (const name of this.rules.things) this.arm(name);
    this.useWordTips();
    this.updateProgress();
    this.begin(opening);
  }

  private arm(name: string): void {
    const thing = this.find(name);
    if (thing) this.hands.bind(thing, this.rules.gripOf(name));
    else this.report(`no thing '${name}'`);
  }

  private onGesture(thing: Node, gesture: Gesture): boolean {
    const fix = this.rules.take(thing, gesture) as Fix | undefined;
    if (!fix) return false;
    // What was slid out of its place can be carried from now on.
    const isCarried =
      gesture.kind === 'slid' && this.options.fixes.some((row) => row.on === fix.on && row.do === 'drop');
    if (isCarried) this.node.after(0, () => this.hands.bind(thing, { drag: true }));
    else if (fix.uses ?? (fix.id !== undefined && fix.do !== 'drop')) this.hands.release(thing);
    if (fix.id !== undefined) this.tipHelper?.delete(fix.id);
    const speak = () => fix.id !== undefined && this.say(fix.id, fix.who);
    if (fix.ruins) {
      this.run(fix.runs ?? []);
      this.ending.lose({ before: speak() || 1 });
      return fix.stays ?? false;
    }
    const done = () => {
      if (fix.late) speak();
      this.score(fix.points ?? 0);
    };
    if (!fix.late) speak();
    this.run(fix.runs ?? [], done);
    return fix.stays ?? false;
  }

  private score(points: number): void {
    if (!points) return;
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    this.curScore += points;
    this.updateProgress();
    if (this.curScore < this.totalScore || this.ending.isOver) return;
    this.node.after(1, () => this.takePhoto());
    this.winWithWords(2);
  }

  private updateProgress(): void {
    const { progressMask, labProgress } = this.dict;
    const width = Math.min((this.curScore / this.totalScore) * BAR, BAR);
    progressMask?.tween().to(0.3, { width }, { ease: 'quadOut' }).start();
    const label = labProgress?.get(Label);
    if (label) label.text = `${this.curScore}/${this.totalScore}`;
  }

  /** The frame of the camera goes, a flash comes. */
  private takePhoto(): void {
    const { shoot, flash } = this.dict;
    if (shoot) shoot.active = false;
    this.playSound('photo');
    if (!flash) return;
    flash.active = true;
    flash.opacity = 255;
    flash
      .tween()
      .to(0.4, { opacity: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  /** A guide line from what is turned to the finger. */
  private point(thing: Node, finger: { x: number; y: number }): void {
    const { line } = this.dict;
    if (!line?.parent) return;
    const from = line.parent.toLocal(thing.toWorld());
    const to = line.parent.toLocal(finger);
    line.active = true;
    line.setPosition(from.x, from.y);
    line.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  private reveal(name: string): void {
    const node = this.find(name);
    if (node) node.active = true;
  }
}

export function fixScene(options: FixSceneOptions): ComponentClass<FixSceneLevel> {
  return class extends FixSceneLevel {
    override readonly options = options;
  };
}

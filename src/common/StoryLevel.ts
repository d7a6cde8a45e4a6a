/** Stories told scene by scene: find the clues of each, choose, and live with it. One scene is open at a time; what it began ends with it. */
import { Label } from '../engine/parts/Label.ts';
import type { ComponentClass } from '../engine/scene/Component.ts';
import { Node } from '../engine/scene/Node.ts';
import type { Step } from './Cue.ts';
import { doubleFingerScaleCtl } from './doubleFingerScaleCtl.ts';
import { type Gesture, Hands } from './Hands.ts';
import { LevelClock } from './LevelClock.ts';
import { LevelConstant } from './LevelConstant.ts';
import { type Rule, Rules } from './Rules.ts';
import { ringAround } from './ring.ts';
import { SceneLevel } from './SceneLevel.ts';
import { Slots } from './Slots.ts';

/** What a clue tells: a line by its name, under which icon, clue name and tip are found too. */
export interface Clue {
  /** Line, icon, name and tip. */
  id: string;
  /** Tip, where it has another id. */
  tip?: string;
  /** The clue's thing disappears after so many seconds. */
  hides?: number;
}

/** What a choice leads to. */
export interface Outcome {
  tip?: string;
  runs?: readonly Step[];
  /** The next scene, or the end. */
  to?: string;
  ends?: 'won' | 'lost';
  /** Line that stands on the dark cover before the end, and its seconds. */
  card?: string;
  hold?: number;
}

export interface StoryScene {
  /** Plays before the player may act. */
  enter?: readonly Step[];
  /** By the name of the thing that is touched. */
  clues?: Readonly<Record<string, Clue | string>>;
  /** Openers, swipes and whatever else the scene answers to. */
  rules?: readonly Rule[];
  /** The label 'count' tells how many are found: "找出可疑点：2/5". */
  counted?: boolean;
  /** Plays when all clues are found. */
  leave?: readonly Step[];
  /** One of these is picked, once. They appear when the clues are found. */
  choices?: Readonly<Record<string, Outcome>>;
  /** Follows by itself when there is nothing to choose. */
  next?: string;
  ends?: 'won' | 'lost';
}

export interface StoryOptions {
  scenes: Readonly<Record<string, StoryScene>>;
  /** The level's own clock: its label counts down, its last seconds are heard. */
  clock?: { seconds: number; label: string; beep: string; over: readonly Step[] };
  /** Taps are refused while a clue's line stands. */
  listens?: boolean;
}

const FADE = 0.5;
const TO_NEXT = 1;

export abstract class StoryLevel extends SceneLevel {
  abstract readonly options: StoryOptions;
  /** Name of the open scene. */
  curScene = '';
  private slots!: Slots;
  private hands: Hands | undefined;
  private rules: Rules | undefined;
  /** Holds everything that the open scene has under way. */
  private script: Node | undefined;
  private found = 0;
  private settled = false;
  private clock: LevelClock | undefined;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.slots = new Slots(this.dict.answerLayoutNode?.children ?? [], this.dict.iconSpriteNodes);
    for (const name of Object.keys(this.options.scenes)) this.setActive(name, false);
  }

  override onLevelReady(): void {
    if (this.texts?.tips.length) this.useWordTips();
    this.begin();
    this.open(Object.keys(this.options.scenes)[0] ?? '');
  }

  /** Names may repeat from scene to scene: the open one is asked first. */
  override find(name: string): Node | undefined {
    const scene = this.dict[this.curScene];
    const [first = '', ...rest] = name.split('/');
    const own = scene?.find(first);
    return own ? (rest.length ? own.child(rest.join('/')) : own) : super.find(name);
  }

  /** Changes the scene under the dark cover. */
  protected pass(name: string): void {
    const release = this.phase.hold();
    this.cover(() => {
      release();
      this.open(name);
    });
  }

  protected open(name: string): void {
    const scene = this.options.scenes[name];
    if (!scene || this.phase.isOver) return;
    this.leaveScene();
    this.curScene = name;
    this.setActive(name, true);
    this.script = new Node('script');
    this.dict[name]?.addChild(this.script);
    this.found = 0;
    this.settled = false;
    const clues = Object.keys(scene.clues ?? {});
    this.slots.reset(clues.length);
    this.count();
    for (const choice of Object.keys(scene.choices ?? {})) {
      const node = this.find(choice);
      if (node) node.active = false;
    }
    const release = this.phase.hold();
    this.play_(scene.enter ?? [], () => {
      release();
      this.rules = new Rules([...(scene.rules ?? []), ...clues.map((on): Rule => ({ on, find: on }))], (thing) =>
        this.find(thing),
      );
      this.hands = new Hands({
        phase: this.phase,
        zoom: this.dict.imgParentNode?.get(doubleFingerScaleCtl),
        onGesture: (thing, gesture) => this.onGesture(thing, gesture),
      });
      for (const thing of this.rules.things) this.arm(thing);
      this.startClock();
      if (!clues.length) this.finish();
    });
  }

  private arm(name: string): void {
    const thing = this.find(name);
    if (thing && this.rules) this.hands?.bind(thing, this.rules.gripOf(name));
    else this.report(`no thing '${name}' in ${this.curScene}`);
  }

  private leaveScene(): void {
    this.script?.destroy();
    this.script = undefined;
    for (const thing of this.rules?.things ?? []) {
      const node = this.find(thing);
      if (node) this.hands?.release(node);
    }
    this.setActive(this.curScene, false);
  }

  // --- clues ----------------------------------------------------------------------------------

  private onGesture(thing: Node, gesture: Gesture): boolean {
    const row = this.rules?.take(thing, gesture);
    if (!row) return false;
    if (row.uses ?? row.find !== undefined) this.hands?.release(thing);
    this.play_(row.runs ?? []);
    if (row.find) this.collect(thing, row.find);
    return row.stays ?? false;
  }

  private collect(thing: Node, name: string): void {
    const entry = this.scene?.clues?.[name];
    if (!entry) return;
    const clue = typeof entry === 'string' ? { id: entry } : entry;
    this.found++;
    this.count();
    this.tipHelper?.delete(clue.tip ?? clue.id);
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    ringAround(thing);
    this.slots.fill(this.slots.reserve(), clue.id, this.texts?.names?.[clue.id]);
    if (clue.hides !== undefined)
      this.script?.after(clue.hides, () => {
        thing.active = false;
      });
    const release = this.options.listens ? this.phase.hold() : () => {};
    const done = () => {
      release();
      if (this.found >= Object.keys(this.scene?.clues ?? {}).length) this.finish();
    };
    // A line that another one cuts off still lets the story go on.
    if (!this.say(clue.id, undefined, { done, always: true })) done();
  }

  private count(): void {
    const { counted, clues } = this.scene ?? {};
    const label = this.dict.count?.getBelow(Label);
    if (label) label.text = counted ? `找出可疑点：${this.found}/${Object.keys(clues ?? {}).length}` : '';
  }

  /** All clues are found: choose, or go on. */
  private finish(): void {
    if (this.settled || !this.scene) return;
    this.settled = true;
    const { leave = [], choices, next, ends } = this.scene;
    this.play_(leave, () => {
      if (choices) this.offer(choices);
      else if (ends) this.close({ ends });
      else if (next) this.script?.after(TO_NEXT, () => this.pass(next));
    });
  }

  // --- choices --------------------------------------------------------------------------------

  private offer(choices: Readonly<Record<string, Outcome>>): void {
    for (const [name, outcome] of Object.entries(choices)) {
      const node = this.find(name);
      if (!node) {
        this.report(`no choice '${name}' in ${this.curScene}`);
        continue;
      }
      const text = this.texts?.buttons?.[`${this.curScene}/${name}`];
      const label = node.getBelow(Label);
      if (text && label) label.text = text;
      const size = node.scaleX || 1;
      node.active = true;
      node.scale = size * 0.6;
      node.tween().to(0.25, { scale: size }, { ease: 'backOut' }).start();
      node.off();
      node.on('end', () => this.choose(outcome));
    }
  }

  /** The first choice counts; the others leave with it. */
  private choose(outcome: Outcome): void {
    const { choices } = this.scene ?? {};
    if (!this.phase.isOpen || !choices) return;
    this.playClickSound();
    for (const name of Object.keys(choices)) {
      const node = this.find(name);
      if (!node) continue;
      node.off();
      node.active = false;
    }
    if (outcome.tip) this.tipHelper?.delete(outcome.tip);
    const release = this.phase.hold();
    if (outcome.ends) this.clock?.stop();
    this.play_(outcome.runs ?? [], () => {
      release();
      this.close(outcome);
    });
  }

  private close({ to, ends, card, hold }: Outcome): void {
    if (to) {
      this.pass(to);
      return;
    }
    if (!ends || this.phase.isOver) return;
    this.clock?.stop();
    const seconds = card ? this.showCard(card, hold) : 0;
    if (ends === 'won') this.ending.win({ before: seconds });
    else this.ending.lose({ before: seconds });
  }

  // --- cover, clock, timelines ----------------------------------------------------------------

  /** Dark in, the change, dark out. */
  protected cover(change: () => void, hold = 0.2): void {
    const dark = this.dict.transition;
    if (!dark) {
      change();
      return;
    }
    this.writeOn(dark, '');
    dark.active = true;
    dark.opacity = 0;
    dark
      .tween()
      .to(FADE, { opacity: 255 })
      .call(change)
      .delay(hold)
      .to(FADE, { opacity: 0 })
      .call((node) => {
        node.active = false;
      })
      .start();
  }

  /** A line on the dark cover; returns the seconds until it has been read. */
  protected showCard(line: string, hold?: number): number {
    const dark = this.dict.transition;
    const words = this.texts?.lines?.[line];
    if (!dark || !words) return 0;
    this.writeOn(dark, words[1]);
    dark.active = true;
    dark.opacity = 0;
    dark.tween().to(FADE, { opacity: 255 }).start();
    this.playSound(line);
    return FADE + (hold ?? Math.max(this.speech.secondsOf(words[1], { voice: line }), 2));
  }

  private writeOn(dark: Node, text: string): void {
    const label = dark.getBelow(Label);
    if (label) label.text = text;
  }

  private startClock(): void {
    const { clock } = this.options;
    if (!clock || this.clock) return;
    this.clock = new LevelClock(this, clock.seconds, {
      onTick: (left) => {
        const label = this.dict[clock.label]?.getBelow(Label);
        if (label) label.text = String(left);
        if (left <= 6) this.playSound(clock.beep);
      },
      onEnd: () => {
        this.script?.destroy();
        this.ending.lose({ before: 3.5 });
        this.run(clock.over);
      },
    });
    this.clock.start();
  }

  /** Plays steps that end with the scene. */
  private play_(steps: readonly Step[], done?: () => void): void {
    this.run(steps, done, this.script ?? this.node);
  }

  private get scene(): StoryScene | undefined {
    return this.options.scenes[this.curScene];
  }

  private setActive(name: string, active: boolean): void {
    const node = this.dict[name];
    if (node) node.active = active;
  }
}

export function story(options: StoryOptions): ComponentClass<StoryLevel> {
  return class extends StoryLevel {
    override readonly options = options;
  };
}

/** Stories told scene by scene: find the clues of each, choose, and live with it. One scene is open at a time. */
import { boxContains, type Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { dropRefusals, letExplain } from '../hands/innocent.ts';
import { Slots } from '../hands/Slots.ts';
import type { LevelClock } from '../level/LevelClock.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { asksPlayer, call, naming, pause, type Step, sequence } from '../telling/Cue.ts';
import type { SpeechOptions } from '../telling/Speech.ts';
import { OpenScene } from './OpenScene.ts';
import { startStoryClock } from './StoryClock.ts';
import { StoryCover } from './StoryCover.ts';
import type { Verdict } from './StoryVerdict.ts';
import { type Outcome, type StoryOptions, type StoryScene, tipsOf } from './storyData.ts';

/** Offers the choices of the open scene. */
export const offer: Step = call((level) => level instanceof StoryLevel && level.offer());

/** Steps that are only taken when this was done before: 'deck/leave'. */
export const since = (done: string, ...steps: readonly Step[]): Step => {
  const all = sequence(...steps);
  return naming(all.mentions ?? [], (level, scope, next) => {
    if (level instanceof StoryLevel && level.past.has(done)) all(level, scope, next);
    else next();
  });
};

/** Leaves the open scene for another one, or for the end: 'won', 'lost'. Nothing else can be done during the steps before. */
export const leadTo = (to: string, ...before: readonly Step[]): Step => {
  const all = sequence(...before);
  return naming(all.mentions ?? [], (level, scope, next) => {
    if (!(level instanceof StoryLevel)) return;
    level.settle({ to });
    level.speech.release();
    const release = level.phase.hold();
    all(level, scope, () => {
      release();
      level.goOn({ to });
      next();
    });
  });
};

/** Room between a button and the window's edge. */
const BESIDE = 12;

export class StoryLevel extends SceneLevel {
  options!: StoryOptions;
  /** Name of the open scene. */
  curScene = '';
  /** Choices, rules and people by scene and name, and scenes in which nothing is left to find: who comes back may choose at once. */
  readonly past = new Set<string>();
  /** Names of what looks as if it mattered. */
  innocent: readonly string[] = [];
  /** Whatever a thing was wrongly let go on says why not: the line 'egg@witch', or that of what looks as if it mattered. */
  excuse: (at: Point, dropped?: string) => void = () => {};
  private scene: OpenScene | undefined;
  private slots!: Slots;
  private cover!: StoryCover;
  private clock: LevelClock | undefined;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.slots = new Slots(this.dict.answerLayoutNode?.children ?? [], this.dict.iconSpriteNodes);
    this.cover = new StoryCover(this.dict.transition);
    if (this.options.covered) this.cover.close(this.wordsOf(this.first));
    for (const name of Object.keys(this.options.scenes)) {
      const node = this.sceneNode(name);
      if (node) node.active = false;
    }
  }

  override onLevelReady(): void {
    this.excuse = letExplain(this, this.innocent, () => this.scene?.hands);
    if (this.texts?.tips.length) this.useWordTips();
    this.begin();
    const release = this.phase.hold();
    const open = () => {
      release();
      this.open(this.first);
      if (this.options.covered) this.cover.open();
    };
    const { card } = this.options.scenes[this.first] ?? {};
    if (card) this.node.after(this.secondsOf(card), open);
    else open();
  }

  get refusals(): string[] {
    return dropRefusals(this);
  }

  private get first(): string {
    return Object.keys(this.options.scenes)[0] ?? '';
  }

  /** What stands on the cover before a scene opens. */
  private wordsOf(scene: string): string | undefined {
    return this.texts?.lines?.[this.options.scenes[scene]?.card ?? '']?.[1];
  }

  /** Names may repeat from scene to scene: the open one is asked first. */
  override find(name: string): Node | undefined {
    const scene = this.sceneNode(this.curScene);
    const [first = '', ...rest] = name.split('/');
    const own = scene?.find(first);
    return own ? (rest.length ? own.child(rest.join('/')) : own) : super.find(name);
  }

  override say(line: string, bubble?: string, options: SpeechOptions = {}): number {
    return super.say(line, bubble, { hold: this.options.holds?.[line], ...options });
  }

  /** Scenes may bear the names of other things: only the children of their holder are meant. */
  sceneNode(name: string): Node | undefined {
    return (this.dict.scenes ?? this.dict.scene)?.child(name);
  }

  /** The row gets a place for an extra clue. */
  makeRoom(): void {
    this.slots.add();
  }

  /** Moves the picture until these are in its window. */
  bringIn(nodes: readonly Node[]): void {
    const zoom = this.dict.imgParentNode?.get(doubleFingerScaleCtl);
    const { map } = zoom ?? {};
    // What lies on another page is leafed to.
    zoom?.reveal(
      nodes.filter((node) => map && boxContains(map.box, map.toLocal(node.toWorld()))),
      BESIDE,
    );
  }

  /** Shows what can be chosen. */
  offer(): void {
    this.scene?.offer();
  }

  /** Changes the scene, under the dark cover unless the level cuts. */
  protected pass(name: string): void {
    if (this.options.cuts || this.options.scenes[name]?.cut) {
      this.open(name);
      return;
    }
    const release = this.phase.hold();
    const { card } = this.options.scenes[name] ?? {};
    if (card) this.playSound(card);
    this.cover.pass(
      () => {
        release();
        this.open(name);
      },
      this.wordsOf(name),
      card ? this.secondsOf(card) : 0,
    );
  }

  protected open(name: string): void {
    const data = this.options.scenes[name];
    if (!data || this.phase.isOver) return;
    this.scene?.leave();
    this.speech.pass();
    const isFirst = !this.scene;
    this.curScene = name;
    this.scene = new OpenScene(this, data, name, this.slots);
    this.frame(this.scene.isTold, isFirst, data.cut ? 0.3 : 0);
    this.tipHelper?.prefer(tipsOf(data));
    if (this.options.circles && this.tipHelper) this.circle(data);
    this.scene.begin(() => {
      const { clock } = this.options;
      if (clock) this.clock ??= startStoryClock(this, clock, () => this.scene?.stop());
    });
  }

  /** A scene begins in the middle of its picture, which is as large as the scene lets it be. */
  private frame(isTold: boolean, isFirst: boolean, seconds: number): void {
    const { view } = this;
    if (view.isOpen && !isTold) view.shut(seconds);
    else if (!view.isOpen && !isFirst)
      this.dict.imgParentNode?.get(doubleFingerScaleCtl)?.recentre(isTold ? 0 : seconds);
    if (isTold) view.open(seconds, { whole: true });
  }

  /** Lays green circles over what the tips of a scene speak of, or over what brings it to light. */
  private circle({ people = {}, clues = {}, choices = {}, rules = [] }: StoryScene): void {
    const things = new Map<string, string>();
    for (const [who, one] of Object.entries(people))
      things.set((typeof one === 'string' ? undefined : one.tip) ?? who, `${who}Card`);
    for (const { on, done } of rules) if (done) things.set(done, on);
    for (const [name, { tip }] of Object.entries(choices)) if (tip) things.set(tip, name);
    for (const [name, clue] of Object.entries(clues))
      things.set(typeof clue === 'string' ? clue : (clue.tip ?? clue.id), name);
    this.useCircleTips((id) => {
      const name = things.get(id) ?? '';
      return this.find(rules.find(({ runs = [] }) => runs.some((step) => names(step, name)))?.on ?? name);
    }, this.sceneNode(this.curScene));
  }

  /** The same over the answers of a verdict, when its board opens. */
  circleAnswers({ options, tips }: Verdict): void {
    if (!this.options.circles) return;
    const idOf = (tip: string) => options.find((id) => (tips?.[id] ?? `v${id}`) === tip);
    this.useCircleTips((tip) => this.find(`pick_${idOf(tip)}`), undefined);
  }

  /** An outcome that ends the level stops its clock at once, whatever is still to be seen. */
  settle({ to }: Outcome): void {
    const end = this.endAfter(to);
    if (end) this.ending.expect(end);
  }

  /** The end that scenes lead to by themselves: in none of them can anything be done. */
  private endAfter(way: Outcome['to']): 'won' | 'lost' | undefined {
    let to = this.next(way);
    for (const passed = new Set(); to && !isEnd(to) && !passed.has(to); ) {
      passed.add(to);
      const { people, clues, rules, choices, verdict, enter = [], to: onward } = this.options.scenes[to] ?? {};
      if (people || clues || rules || choices || verdict || enter.some(asksPlayer)) return undefined;
      to = this.next(onward);
    }
    return isEnd(to) ? to : undefined;
  }

  private next(to: Outcome['to']): string | undefined {
    return typeof to === 'function' ? to(this.past) : to;
  }

  /** To the next scene, after the rest that `wait` keeps, or to the end. */
  goOn({ to: way, card, hold }: Outcome, wait = (_seconds: number, next: () => void) => next()): void {
    const to = this.next(way);
    this.settle({ to: way });
    if (to && !isEnd(to)) wait(this.options.rest ?? 1, () => this.pass(to));
    if (!isEnd(to) || this.phase.isOver) return;
    this.clock?.stop();
    const seconds = card ? this.showCard(card, hold) : 0;
    if (to === 'lost') this.ending.lose({ before: seconds });
    // What stands on the cover is the last word.
    else this.conclude('won', card ? { closing: [pause(seconds)], words: '' } : {});
  }

  /** A line on the dark cover; returns the seconds until it has been read. */
  protected showCard(line: string, hold?: number): number {
    const words = this.texts?.lines?.[line];
    if (!words) return 0;
    this.playSound(line);
    return this.cover.show(words[1]) + (hold ?? Math.max(this.speech.secondsOf(words[1], { voice: line }), 2));
  }
}

const names = ({ mentions = [] }: Step, node: string): boolean =>
  mentions.some(({ kind, name }) => kind === 'node' && name === node);
const isEnd = (to: string | undefined): to is 'won' | 'lost' => to === 'won' || to === 'lost';

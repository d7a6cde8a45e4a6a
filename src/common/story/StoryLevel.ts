/** Stories told scene by scene: find the clues of each, choose, and live with it. One scene is open at a time; what it began ends with it. */
import { Label } from '../../engine/parts/Label.ts';
import { Node } from '../../engine/scene/Node.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { Slots } from '../hands/Slots.ts';
import type { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { markFound, press } from '../telling/accents.ts';
import { Choices } from '../telling/Choices.ts';
import { call, type Step } from '../telling/Cue.ts';
import type { SpeechOptions } from '../telling/Speech.ts';
import { startStoryClock } from './StoryClock.ts';
import { StoryCover } from './StoryCover.ts';
import type { Clue, Outcome, StoryOptions, StoryScene } from './storyData.ts';

/** Offers the choices of the open scene. */
export const offer: Step = call((level) => level instanceof StoryLevel && level.offer());

const { AUDIO_URL } = LevelConstant;

export class StoryLevel extends SceneLevel {
  options!: StoryOptions;
  /** Name of the open scene. */
  curScene = '';
  private slots!: Slots;
  private reach: Reach | undefined;
  /** Holds everything that the open scene has under way. */
  private script: Node | undefined;
  private found = 0;
  private settled = false;
  private choices: Choices | undefined;
  private cover!: StoryCover;
  /** Opens the input that a clue's line has closed. */
  private listened = () => {};
  private clock: LevelClock | undefined;

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.slots = new Slots(this.dict.answerLayoutNode?.children ?? [], this.dict.iconSpriteNodes);
    this.cover = new StoryCover(this.dict.transition);
    if (this.options.covered) this.cover.close();
    for (const name of Object.keys(this.options.scenes)) this.setActive(name, false);
  }

  override onLevelReady(): void {
    if (this.texts?.tips.length) this.useWordTips();
    this.begin();
    this.open(Object.keys(this.options.scenes)[0] ?? '');
    if (this.options.covered) this.cover.open();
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

  /** Changes the scene, under the dark cover unless the level cuts. */
  protected pass(name: string): void {
    if (this.options.cuts) {
      this.open(name);
      return;
    }
    const release = this.phase.hold();
    this.cover.pass(() => {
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
    this.sceneNode(name)?.addChild(this.script);
    this.found = 0;
    this.settled = false;
    const clues = Object.keys(scene.clues ?? {});
    this.slots.reset(clues.length);
    this.count();
    this.choices = new Choices(this.choicesOf(scene), (choice, picked) => this.choose(choice, picked));
    const release = this.phase.hold();
    this.play_(scene.enter ?? [], () => {
      release();
      this.reach = new Reach(this, {
        rows: [...(scene.rules ?? []), ...clues.map((on): Rule => ({ on, find: on }))],
        spends: ({ find }) => find !== undefined && !this.options.listens,
        onRow: (thing, { runs = [], find }) => {
          if (!find) this.playClickSound();
          this.play_(runs);
          if (find) this.collect(thing, find);
        },
        onMiss: (thing) => this.readAgain(thing),
      });
      this.reach.open();
      const { clock } = this.options;
      if (clock) this.clock ??= startStoryClock(this, clock, () => this.script?.destroy());
      if (!clues.length) this.finish();
    });
  }

  private leaveScene(): void {
    this.listened();
    this.script?.destroy();
    this.script = undefined;
    this.reach?.close();
    for (const slot of this.slots.nodes) slot.off();
    this.setActive(this.curScene, false);
  }

  // --- clues ----------------------------------------------------------------------------------

  private clueOf(name: string): Clue | undefined {
    const entry = this.scene?.clues?.[name];
    return typeof entry === 'string' ? { id: entry } : entry;
  }

  private collect(thing: Node, name: string): void {
    const clue = this.clueOf(name);
    if (!clue) return;
    const nth = ++this.found;
    this.count();
    this.tipHelper?.delete(clue.tip ?? clue.id);
    void this.playRemoteSound(this.options.listens ? AUDIO_URL.CLICK : AUDIO_URL.SUC);
    markFound(thing);
    const slot = this.slots.reserve();
    this.slots.fill(slot, clue.id, this.texts?.names?.[clue.id]);
    const { hides, chooses } = clue;
    if (chooses) slot?.on('end', () => this.choices?.pick(chooses, slot));
    if (hides !== undefined)
      this.script?.after(hides, () => {
        thing.active = false;
      });
    this.read(clue, () => {
      // Only the last clue's line moves the story on, also when another line cuts it off.
      if (nth === Object.keys(this.scene?.clues ?? {}).length) this.finish();
    });
  }

  private read(clue: Clue, then: () => void = () => {}): void {
    if (this.options.listens) this.listened = this.phase.hold();
    const done = () => {
      this.listened();
      then();
    };
    if (!this.say(clue.id, clue.bubble, { done, always: true })) done();
  }

  /** What was found tells its line once more. */
  private readAgain(thing: Node): void {
    const clue = this.clueOf(thing.key);
    if (clue && this.options.listens && this.reach?.rules.done.has(thing.key)) this.read(clue);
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
    const { leave = [], choices, to } = this.scene;
    this.play_(leave, () => {
      if (choices) {
        if (!this.scene?.offers) this.offer();
      } else if (isEnd(to)) this.close({ to });
      else if (to) this.script?.after(this.options.rest ?? 1, () => this.pass(to));
    });
  }

  // --- choices --------------------------------------------------------------------------------

  /** Shows what can be chosen. */
  offer(): void {
    this.choices?.offer();
  }

  /** The nodes of a scene's choices, with their words on them. */
  private choicesOf({ choices = {} }: StoryScene): Record<string, Node> {
    const nodes: Record<string, Node> = {};
    for (const name of Object.keys(choices)) {
      const node = this.find(name);
      if (!node) {
        this.report(`no choice '${name}' in ${this.curScene}`);
        continue;
      }
      const text = this.texts?.buttons?.[`${this.curScene}/${name}`];
      const label = node.getBelow(Label);
      if (text && label) label.text = text;
      nodes[name] = node;
    }
    return nodes;
  }

  private choose(name: string, picked: Node): boolean {
    const outcome = this.scene?.choices?.[name];
    if (!this.phase.isOpen || !outcome) return false;
    if (outcome.tip) this.tipHelper?.delete(outcome.tip);
    if (isEnd(outcome.to)) this.clock?.stop();
    const release = this.phase.hold();
    const go = () => {
      this.choices?.leave();
      this.play_(outcome.runs ?? [], () => {
        release();
        this.close(outcome);
      });
    };
    if (this.options.listens) this.script?.after(press(picked), go);
    else {
      this.playClickSound();
      go();
    }
    return true;
  }

  private close({ to, card, hold }: Outcome): void {
    if (to && !isEnd(to)) this.pass(to);
    if (!isEnd(to) || this.phase.isOver) return;
    this.clock?.stop();
    const seconds = card ? this.showCard(card, hold) : 0;
    if (to === 'won') this.ending.win({ before: seconds });
    else this.ending.lose({ before: seconds });
  }

  // --- cover, clock, timelines ----------------------------------------------------------------

  /** A line on the dark cover; returns the seconds until it has been read. */
  protected showCard(line: string, hold?: number): number {
    const words = this.texts?.lines?.[line];
    if (!words) return 0;
    this.playSound(line);
    return this.cover.show(words[1]) + (hold ?? Math.max(this.speech.secondsOf(words[1], { voice: line }), 2));
  }

  /** Plays steps that end with the scene. */
  private play_(steps: readonly Step[], done?: () => void): void {
    this.run(steps, done, this.script ?? this.node);
  }

  private get scene(): StoryScene | undefined {
    return this.options.scenes[this.curScene];
  }

  /** Scenes may bear the names of other things: only the children of their holder are meant. */
  private sceneNode(name: string): Node | undefined {
    return (this.dict.scenes ?? this.dict.scene)?.child(name);
  }

  private setActive(name: string, active: boolean): void {
    const node = this.sceneNode(name);
    if (node) node.active = active;
  }
}

const isEnd = (to: string | undefined): to is 'won' | 'lost' => to === 'won' || to === 'lost';

/** The common ground of all templates: who may act, spoken lines, figures, timelines, tips, one ending. */
import type { Point } from '../../engine/core/geometry.ts';
import { isWithin } from '../../engine/input/hit.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { doubleFingerScaleCtl } from '../hands/doubleFingerScaleCtl.ts';
import { ZcTipHelper } from '../hands/ZcTipHelper.ts';
import { Bubble } from '../telling/Bubble.ts';
import { asksPlayer, type Performer, runCue, type Step } from '../telling/Cue.ts';
import { Ensemble } from '../telling/Ensemble.ts';
import { InWindow } from '../telling/InWindow.ts';
import { Manners } from '../telling/Manners.ts';
import { Speech, type SpeechOptions } from '../telling/Speech.ts';
import { BrainLevelBase } from './BrainLevelBase.ts';
import { Farewell, type LastWords } from './Farewell.ts';
import { freePlace } from './freePlace.ts';
import { Haste } from './Haste.ts';
import { LevelUtil } from './LevelUtil.ts';
import { GameState, Phase } from './Phase.ts';
import { PictureView } from './PictureView.ts';
import { nameOf } from './people.ts';

/** Seconds in which everything around the picture leaves. */
const LEAVES = 0.25;

export class SceneLevel extends BrainLevelBase implements Performer {
  readonly phase = new Phase();
  speech!: Speech;
  protected people!: Ensemble;
  protected manners!: Manners;
  tipHelper: ZcTipHelper | undefined;
  /** What the green circles lie over, by their tips. */
  private readonly circled = new Map<string, Node>();
  /** Bubbles that belong to somebody. */
  protected readonly bubbles: Bubble[] = [];
  /** Lines that are not said again. */
  private readonly saidOnce = new Set<string>();
  /** What else serves the play alone, by name: it leaves before the last words. */
  protected readonly tools: readonly string[] = [];
  /** How far below the task line words stand until the player has begun. */
  protected readonly wordsBelow: number = 108;
  view!: PictureView;
  private isBare = false;
  private haste!: Haste;
  private parting!: Farewell;

  get notInPicture(): readonly Node[] {
    const circles = this.tipHelper?.greens.map(({ node }) => node) ?? [];
    return [this.dgNode, this.cwNode, ...this.speech.bubbles, ...circles].filter((node) => node !== undefined);
  }

  get state(): number {
    return this.phase.state;
  }

  override onLevelLoad(): void {
    this.ending.onDecided = () => this.phase.close();
    this.people = new Ensemble(this.node);
    this.node.walk((node) => {
      const bubble = node.get(Bubble);
      if (!bubble) return;
      this.bubbles.push(bubble);
      const place = node.get(InWindow);
      if (place) place.speaker = () => this.people.named(bubble.speaker);
    });
    this.manners = new Manners(this, this.dict.game ?? this.node);
    this.speech = new Speech(this.sounds, this.node, this.dict.msg, () => this.ending.expected !== undefined);
    this.view = new PictureView(this.dict.game ?? this.node, () => this.people.named(this.lastSpeaker));
    this.haste = new Haste(this, () => this.waits);
    this.parting = new Farewell(this, () => this.haste.arrive());
    // The task can be read until the player has begun.
    this.speech.below = () => (this.phase.wasUsed || this.ending.expected ? 0 : this.wordsBelow);
    this.node.on('start', () => this.phase.use(), { capture: true });
    this.speech.onLine = () => this.haste.arrive();
    this.ending.freePlace = (mark) => freePlace(mark, this.node, this.view.isOpen);
    this.ending.onStep = () => this.haste.arrive();
  }

  override onLevelDisable(): void {
    this.stopLevelAllSound();
  }

  /** What the next tip speaks of, where that can be seen. */
  get tipTarget(): Node | undefined {
    const next = this.tipHelper?.next;
    return typeof next === 'string' ? this.find(next) : next;
  }

  /** Nothing can be done before something has been said or shown. */
  protected get waits(): boolean {
    if (this.ending.expected) return !this.phase.isOpen;
    return !this.phase.isOpen && (!this.phase.hasOpened || this.speech.left > 0);
  }

  get pictureMiddle(): number | undefined {
    return this.view.focus;
  }

  /** Who has the last word. */
  private get lastSpeaker(): string {
    return nameOf(this.texts?.lines?.won?.[0] ?? '');
  }

  /** Nothing is left but the picture, and that takes the whole window. */
  bare(): void {
    if (this.isBare) return;
    this.isBare = true;
    this.tipHelper?.hide();
    const scene = this.dict.game?.children.filter(({ key }) => this.tools.includes(key)) ?? [];
    const tools = [...scene, ...this.tools.flatMap((name) => this.dict[name] ?? [])];
    for (const node of [...this.view.around, ...tools]) {
      if (!node.active) continue;
      node
        .tween()
        .to(LEAVES, { opacity: 0 })
        .call(() => {
          node.active = false;
        })
        .start();
    }
    this.view.open();
  }

  /** The next tip; what it speaks of is brought into the window. */
  func_getTips(): string | undefined {
    const { tipTarget } = this;
    if (tipTarget) this.dict.imgParentNode?.get(doubleFingerScaleCtl)?.reveal(tipTarget);
    return this.tipHelper?.show(1);
  }
  func_getAnswer(): string | undefined {
    return this.tipHelper?.show(Number.MAX_SAFE_INTEGER);
  }

  /** Offers the level's tips as texts. */
  protected useWordTips(): ZcTipHelper {
    const helper = this.node.add(ZcTipHelper);
    helper.initWordTip(this.texts?.tips ?? []);
    this.tipHelper = helper;
    return helper;
  }

  /** Offers them with green circles, laid over what each one speaks of. */
  protected useCircleTips(targetOf: (id: string) => Node | undefined, layer: Node | undefined): ZcTipHelper {
    const helper = this.tipHelper ?? this.node.add(ZcTipHelper);
    this.circled.clear();
    const targets = (this.texts?.tips ?? []).flatMap(({ id, tips }) => {
      const target = targetOf(id);
      if (!target) return [];
      this.circled.set(id, target);
      target.data[helper.tipKey] = tips;
      return [target];
    });
    helper.initGreenCircle(targets, layer);
    this.tipHelper = helper;
    return helper;
  }

  /** The tip of a thing is not needed any more. */
  withdraw(tip: string): void {
    this.tipHelper?.delete(this.circled.get(tip) ?? tip);
  }

  /** Plays an opening and then lets the player act. */
  protected begin(opening: readonly Step[] = []): void {
    for (const { node } of this.bubbles) node.get(InWindow)?.update();
    this.run(opening, () => {
      this.phase.state = GameState.waitTouch;
    });
  }

  /** Somebody who has nothing else to do starts; tells whether that was possible. */
  startle(person: Node): boolean {
    return this.people.startle(person);
  }

  /** What has to be brought to such a thing; who taps the thing sees that nod, too. */
  meansFor(_thing: Node): readonly Node[] {
    return [];
  }

  /** Where a line speaks of what comes first, that does not tremble. */
  protected get isRiddle(): boolean {
    return false;
  }

  /** A right gesture has come too early: what comes first trembles, and the line '8?' says more about the step 8. */
  urge(first: Node | undefined, steps: readonly string[]): void {
    const name = steps.find((step) => this.texts?.lines?.[`${step}?`]);
    if (first && !(name && this.isRiddle)) this.manners.urge(first);
    this.playEffect('locked');
    if (name) this.say(`${name}?`);
  }

  /** It was pushed the wrong way, and shows the right one; or it was met while somebody looked round. */
  showWay(thing: Node): void {
    this.manners.showWay(thing);
  }

  /** It lies beside the picture: who slides off a button has thought better of it. */
  isButton(thing: Node): boolean {
    const window = this.dict.imgParentNode;
    return window ? !isWithin(thing, window) : this.tools.includes(thing.key);
  }

  /** Somebody has pulled at whatever is there. */
  answerTug(at: Point): void {
    this.manners.answer(at, true);
  }

  /** Runs a timeline that ends with the level, or with the scene it belongs to. */
  run(steps: readonly Step[], done?: () => void, scope: Node = this.node): void {
    runCue(this, scope, steps, done);
  }

  /** The shell's countdown has run out. */
  showFailMsg(): void {
    this.say('lost');
  }

  /** Ends the level once. A win waits for what is being said, for the closing steps and the last words. */
  conclude(how: 'won' | 'lost', last: LastWords = {}): void {
    if (how === 'won') this.parting.win(last);
    else this.parting.lose(last);
  }

  /** Everything is done: the win is certain, unless the steps before it ask for another tap. */
  protected foresee(closing: readonly Step[] = []): void {
    if (!closing.some(asksPlayer)) this.ending.expect('won');
  }

  // --- what timelines ask for -----------------------------------------------------------------

  /** By name, or by a path that begins with a name: 'table/open'. */
  find(name: string): Node | undefined {
    const [first = '', ...rest] = name.split('/');
    const node = this.dict[first];
    return rest.length ? node?.child(rest.join('/')) : node;
  }
  playSound(name: string, loop = false): void {
    void this.playLevelSound(name, loop);
  }
  stopSound(name: string): void {
    this.stopLevelSound(name);
  }
  playEffect(name: string): void {
    void this.playRemoteSound(`audio/common/${name}`);
  }
  /** Speaks one of the level's lines; returns the seconds it stands, 0 when there is no such line. */
  say(line: string, bubble?: string, options: SpeechOptions = {}): number {
    const words = this.texts?.lines?.[line];
    if (!words) return 0;
    const [speaker, text] = words;
    const seconds = this.speech.say(text, {
      voice: line,
      bubble: this.bubbleFor(line, bubble),
      ...options,
    });
    this.people.talk(nameOf(speaker), seconds);
    return seconds;
  }
  /** The same, but only the first time. */
  sayOnce(line: string): void {
    if (this.saidOnce.has(line)) return;
    this.saidOnce.add(line);
    this.say(line);
  }
  /** The first of these lines that there is: what is special comes before what is general. */
  firstLine(...lines: readonly (string | false | undefined)[]): string | undefined {
    return lines.find((line) => line && this.texts?.lines?.[line]) || undefined;
  }
  /** Lines whose names look like this. */
  linesLike(shape: RegExp): string[] {
    return Object.keys(this.texts?.lines ?? {}).filter((line) => shape.test(line));
  }
  /** Where a line is shown: in the bubble named, or in its speaker's own; otherwise in the strip. */
  protected bubbleFor(line: string, name?: string): Node | undefined {
    if (name) return this.find(name);
    const speaker = nameOf(this.texts?.lines?.[line]?.[0] ?? '');
    return this.bubbles.find((one) => one.speaker === speaker && one.node.parent?.activeInTree)?.node;
  }
  /** Seconds that a line stands; 0 when there is no such line. */
  secondsOf(line: string): number {
    const words = this.texts?.lines?.[line];
    return words ? this.speech.secondsOf(words[1], { voice: line }) : 0;
  }
  play(figure: string, move: string, loop: boolean, done: () => void): void {
    LevelUtil.playSpineCallBack(this.find(figure), move, loop, done);
  }
  report(text: string): void {
    this.node.stage?.report(new Error(text), this.node.path);
  }
}

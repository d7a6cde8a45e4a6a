/** People pose for a photo, and something about each of them is wrong. Every repair pleases; enough of them take the picture. */
import type { Point } from '../../engine/core/geometry.ts';
import type { TouchEvent } from '../../engine/input/touch.ts';
import { Label } from '../../engine/parts/Label.ts';
import { Spot } from '../../engine/parts/Spot.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { checkInnocent, checkRefusals, dropRefusals, refusalAt } from '../hands/innocent.ts';
import { Reach } from '../hands/Reach.ts';
import type { Rule } from '../hands/Rules.ts';
import { LevelClock } from '../level/LevelClock.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import { SceneLevel } from '../level/SceneLevel.ts';
import { call, hide, mend, pause, remark, type Step, sequence, swap, together } from '../telling/Cue.ts';
import type { SpeechOptions } from '../telling/Speech.ts';
import { Daub } from './Daub.ts';
import { PhotoFrame } from './PhotoFrame.ts';

/** A rule that also speaks and pleases. */
export type Fix = Rule & Repair;

export interface Repair {
  /** Name of its line and of its tip; line '3b' answers line '3'. */
  id?: string;
  /**
   * One of several gestures, in any order, that make up the repair of this id: the last of them speaks and pleases. Rows
   * with the same name under `done` are one gesture.
   */
  partOf?: string;
  /** Bubble that shows the line, where it is not the speaker's own. */
  who?: string;
  /** 10 when left out; nothing for a gesture that ruins, or only prepares a repair. */
  points?: number;
  /** Ruins the photo: the level is lost once the line has been said. */
  ruins?: boolean;
  /** Hands the work in: won if all points are there, lost otherwise. */
  judges?: boolean;
  /** Tip, line and points wait until the steps have run. */
  late?: boolean;
  /** The thing sits in something: it has to be pulled to the left by so much before it can be carried. */
  sits?: number;
  /** Rubbed off: the thing has a `Daub`. */
  wipe?: boolean;
  /** Lies over the thing, and is out of the way while somebody carries it. */
  under?: string;
}

export interface FixSceneOptions {
  fixes: readonly Fix[];
  /** Points that take the picture. */
  total: number;
  /** The bar counts down from here: what all of it weighs, how fast it goes. */
  from?: number;
  /** Stands after the number, in place of the total: '%', '公斤'. */
  unit?: string;
  /** Height of the photo's middle on the screen, where people do not stand on the ground. */
  photo?: number;
  /** Things can be touched while somebody speaks, and please at once; but not while one of them goes home. */
  hasty?: boolean;
  /** What has to come first is for the player to find out: it does not tremble, only the line '8?' speaks of it. */
  riddle?: boolean;
  /** Tips come with green circles over what has to be taken. */
  circles?: boolean;
  opening?: readonly Step[];
  /** What happens after the photo, before the last words. */
  closing?: readonly Step[];
  /** Shown when the photo is ruined. */
  anger?: readonly string[];
  /** Lines of a judge, the first that fits is said: 'lost6' when the repair 6 is missing. */
  judged?: readonly string[];
}

/** Seconds of a long press. */
const PRESS = 0.5;
/** Parts of people are small: a stroke over them is longer than this. */
const STROKE = 20;
const STROKES: readonly unknown[] = ['up', 'down', 'left', 'right', 'pull'];
/** Least seconds that a line stands. */
const LINE = 2;
/** Seconds of flash and joy. */
const PHOTO = 0.7;

export class FixSceneLevel extends SceneLevel {
  options!: FixSceneOptions;
  /** Names of what looks as if it mattered. */
  innocent: readonly string[] = [];
  curScore = 0;
  /** What the bar shows: where it counts down, the last points before they come, as it leaves with them. */
  protected seenScore = 0;
  totalScore = 120;
  /** Seconds of the level's own countdown; the shell sets them out of reach. */
  resultTime = 120;
  /** Of a thing on its way home, in design units a second. */
  speed = 800;
  protected override readonly tools = [
    ...['bar', 'progressMask', 'satisfied', 'labProgress', 'line', 'touch1', 'scrollView', 'scrollViewTray'],
  ];
  protected override readonly wordsBelow = 170;
  protected readonly frame = new PhotoFrame(this);
  protected reach!: Reach<Fix>;
  private clock: LevelClock | undefined;
  /** Gestures that are still missing, by the id of their repair. */
  private readonly missing = new Map<string, number>();
  /** Things that have been pulled out of where they sat. */
  private readonly out = new Set<Node>();

  get refusals(): string[] {
    return dropRefusals(this);
  }

  /** People stand below the middle of the screen. */
  override get pictureMiddle(): number {
    return this.options.photo ?? -90;
  }

  /** The photo shows people and nothing else. */
  override get notInPicture(): readonly Node[] {
    const frame = ['bar', 'progressMask', 'satisfied', 'labProgress', 'shoot', 'line', 'flash'];
    return [...super.notInPicture, ...frame.flatMap((name) => this.dict[name] ?? [])];
  }

  /** The picture lies behind the task line, too. */
  override bare(): void {
    super.bare();
    this.speech.endTask();
  }

  override onLevelReady(): void {
    const { fixes, total, opening, hasty, circles } = this.options;
    this.totalScore = total;
    checkInnocent(this, this.innocent);
    checkRefusals(this);
    this.reach = new Reach(this, {
      rows: [
        ...fixes
          .filter(({ wipe }) => !wipe)
          .map((fix) => this.timed(STROKES.includes(fix.do) ? ({ way: STROKE, ...fix } as Fix) : fix)),
        ...this.innocent.map((on): Fix => ({ on, again: true, runs: [remark(on)] })),
      ],
      grip: { speed: this.speed, alone: hasty },
      spends: ({ id, partOf }) => (id ?? partOf) !== undefined,
      // What still sits in something stays as far out as it is.
      isStuck: (thing) => !this.out.has(thing) && this.fixesOf(thing).some((fix) => fix.sits),
      onTake: (thing) => this.take(thing),
      onTurn: (thing, finger) => this.frame.point(thing, finger),
      onRow: (_, fix) => this.mend(fix),
      onMiss: (thing, gesture) => {
        const line = gesture.kind === 'drop' && refusalAt(this, this.innocent, gesture.at, thing.key);
        if (line) this.say(line);
      },
      onSettled: (thing, stays) => {
        this.uncover(thing, false);
        if (!stays) this.out.delete(thing);
      },
    });
    this.reach.open();
    for (const fix of fixes) {
      const { on, sits, wipe, do: how } = fix;
      const thing = this.find(on);
      const daub = wipe && thing?.get(Daub);
      if (daub) {
        daub.mayDraw = () => this.phase.isOpen;
        daub.onDaubCallBack = () => this.mend(fix);
      }
      if (sits) thing?.on('move', (event) => this.pull(thing, sits, event));
      if (how === 'turn') for (const kind of ['end', 'cancel'] as const) thing?.on(kind, () => this.frame.hideLine());
    }
    if (circles) this.useCircleTips((id) => this.find(fixes.find((fix) => fix.id === id)?.on ?? ''), undefined);
    else this.useWordTips();
    this.updateProgress();
    this.initCountDown();
    this.begin(opening);
  }

  protected override get isRiddle(): boolean {
    return this.options.riddle === true;
  }

  /** Short lines stay in their bubbles for a while, too. */
  override say(line: string, bubble?: string, options: SpeechOptions = {}): number {
    const isShort = !this.ending.expected && this.bubbleFor(line, bubble);
    const hold = isShort ? Math.max(LINE, this.secondsOf(line) - 0.3) : undefined;
    return super.say(line, bubble, { hold, ...options });
  }

  // --- touches ----------------------------------------------------------------------------------

  private fixesOf(thing: Node): readonly Fix[] {
    return this.options.fixes.filter((fix) => fix.on === thing.key);
  }

  /** A repair as it counts here: a press may be short; when it has its time may depend on more than its own row. */
  protected timed(fix: Fix): Fix {
    return fix.do === 'hold' ? { seconds: PRESS, ...fix } : fix;
  }

  /** What sits in something gives way to the left only, faster and faster, until it is out. */
  private pull(thing: Node, way: number, event: TouchEvent): void {
    const home = thing.data.home as Point | undefined;
    if (!home || this.reach.hands.holding !== thing || this.out.has(thing)) return;
    const x = thing.x - event.dx + Math.min(event.x - event.startX, 0);
    thing.setPosition(Math.max(x, home.x - way), home.y);
    if (x < home.x - way) this.out.add(thing);
  }

  protected take(thing: Node): void {
    this.uncover(thing, true);
  }

  private uncover(thing: Node, isHeld: boolean): void {
    const name = this.fixesOf(thing).find((fix) => fix.under)?.under;
    const cover = name && this.find(name);
    if (cover) cover.active = !isHeld && thing.active;
  }

  // --- repairs ----------------------------------------------------------------------------------

  private mend(fix: Fix): void {
    const { who, late, ruins, judges, runs = this.usualSteps(fix) } = fix;
    const id = this.idOf(fix);
    const isNew = id !== undefined && !this.reach.rules.done.has(id);
    const points = fix.points ?? (isNew && !ruins ? 10 : 0);
    if (judges) {
      if (id !== undefined) this.withdraw(id);
      if (this.isComplete) this.foresee(this.options.closing);
      else this.ending.expect('lost');
      this.phase.hold();
      this.run(runs, () =>
        this.isComplete ? this.finish() : this.conclude('lost', { before: 0, words: this.verdict }),
      );
      return;
    }
    if (ruins) {
      this.run(runs);
      this.ruin(this.speak(id, who));
      this.score(points);
      return;
    }
    if (id !== undefined) {
      this.reach.rules.done.add(id);
      void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      const place = this.find((fix.do === 'drop' && fix.onto) || fix.on);
      if (place) this.frame.twinkle(place);
    }
    const { hasty, closing } = this.options;
    if (this.completes(points)) {
      this.foresee(closing);
      if (this.options.from !== undefined) this.updateProgress(points);
    }
    const talk = this.talk(id, who);
    const steps = late ? [...runs, talk] : hasty ? [talk, ...runs] : [together(sequence(...runs), talk)];
    const free = hasty ? () => {} : this.phase.hold();
    this.run(steps, () => {
      free();
      this.score(points);
    });
  }

  private get verdict(): string {
    const isMissing = (line: string) => !this.reach.rules.done.has(line.replace('lost', ''));
    return this.options.judged?.find(isMissing) ?? 'lost';
  }

  /** The id of a repair that is complete with this gesture. */
  private idOf({ id, partOf }: Fix): string | undefined {
    if (!partOf) return id;
    const all = () =>
      new Set(this.options.fixes.filter((fix) => fix.partOf === partOf).map((fix) => fix.done ?? fix)).size;
    const missing = (this.missing.get(partOf) ?? all()) - 1;
    this.missing.set(partOf, missing);
    return missing ? undefined : partOf;
  }

  /** Somebody's part becomes right, 'cup' gives way to 'cup2', anything else goes; what is carried somewhere is used there. */
  private usualSteps(fix: Fix): Step[] {
    const { on } = fix;
    const place = fix.do === 'drop' ? fix.onto : on;
    const steps = place === on ? [] : [hide(on)];
    if (!place) return steps;
    if (this.find(place)?.get(Spot)) return [...steps, mend(place)];
    if (this.dict[`${place}2`]) return [...steps, swap(place, `${place}2`)];
    return place === on ? [hide(on, 0.2)] : steps;
  }

  /** The line of a repair and its answer; one waits for them, unless people are hasty. */
  private talk(id: string | undefined, who: string | undefined): Step {
    return (_performer, scope, next) => {
      const seconds = this.speak(id, who);
      if (this.options.hasty || !seconds) next();
      else scope.after(seconds, () => scope.after(this.say(`${id}b`), next));
    };
  }

  private speak(id: string | undefined, who: string | undefined): number {
    if (id === undefined) return 0;
    this.withdraw(id);
    return this.say(id, who);
  }

  /** Lost from now on; everybody is cross once the line has been said. */
  protected ruin(seconds: number, before = seconds): void {
    this.ending.lose({ before });
    this.node.after(seconds, () => {
      for (const name of this.options.anger ?? []) {
        const anger = this.find(name);
        if (anger) anger.active = true;
      }
    });
  }

  /** Points come; all of them take the picture, unless somebody judges it first. */
  protected score(points: number): void {
    if (!points) return;
    this.curScore += points;
    this.updateProgress();
    if (this.completes(0)) this.finish();
  }

  /** Whether so many points more take the picture. */
  private completes(points: number): boolean {
    return this.curScore + points >= this.totalScore && !this.options.fixes.some(({ judges }) => judges);
  }

  private get isComplete(): boolean {
    return this.curScore >= this.totalScore;
  }

  private finish(): void {
    if (this.ending.isOver) return;
    this.clock?.stop();
    if (this.dict.lblTime) this.dict.lblTime.opacity = 0;
    const photo = call(() => {
      this.frame.shoot();
      this.people.cheer();
    });
    // Where no photo is taken, some may be asleep.
    const taken = this.dict.shoot ? [photo, pause(PHOTO)] : [];
    this.conclude('won', { closing: [...taken, ...(this.options.closing ?? [])] });
  }

  /** Shows the points, and those that are on their way. */
  protected updateProgress(coming = 0): void {
    const { from, unit = '' } = this.options;
    this.seenScore = this.curScore + coming;
    const points = Math.min(this.seenScore, this.totalScore);
    const share = points / this.totalScore;
    if (from === undefined) this.frame.fill(share, unit ? `${points}${unit}` : `${points}/${this.totalScore}`);
    else this.frame.count(1 - share, from - this.seenScore, unit);
  }

  // --- the level's own countdown ----------------------------------------------------------------

  /** Runs behind a label that the shell has put out of sight. */
  private initCountDown(): void {
    const { resultTime } = this;
    const label = this.dict.lblTime?.get(Label);
    this.clock = new LevelClock(this, resultTime, {
      stands: () => !this.phase.isOpen,
      onTick: (left) => {
        this.resultTime = left;
        if (label && left < resultTime) label.text = `时间:${left}`;
      },
      onEnd: () => {
        if (label) label.node.opacity = 0;
        const seconds = this.say('lost', undefined, { hold: LINE });
        this.ruin(seconds, seconds + 2);
      },
    });
    if (resultTime > 0) this.clock.start();
  }
}

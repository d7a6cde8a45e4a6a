/** Ends a level once: the first ending decided stands, input closes, and nothing but the level's death stops its delay. */
import type { Point } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { game } from '../../framework/services.ts';
import { LevelEvent } from '../contract.ts';
import type { BrainLevelBase } from './BrainLevelBase.ts';
import { LevelConstant } from './LevelConstant.ts';
import { LevelUtil } from './LevelUtil.ts';

export interface EndingOptions {
  /** Node over which the mark appears; the mark's own place when left out. */
  at?: Node | undefined;
  /** Seconds before anything is reported or shown; the ending is decided all the same. */
  before?: number;
  /** What is still to be seen and heard before that. */
  first?: (next: () => void) => void;
  /** Seconds between the mark and the shell's reaction. */
  delay?: number | undefined;
  /** No mark and no sound. */
  quiet?: boolean;
}

export class LevelEnding {
  decided: 'won' | 'lost' | undefined;
  /** How it will end, while something is still to be seen before that. */
  expected: 'won' | 'lost' | undefined;
  /** Called when the ending is decided: closes input. */
  onDecided: () => void = () => {};
  /** The emptiest place for a mark, where it has none of its own. */
  freePlace: (mark: Node) => Point | undefined = () => undefined;
  /** Called when the mark comes, and when the shell takes over. */
  onStep: () => void = () => {};
  /** The marks' own places. */
  private readonly homes = new Map<Node, Point>();

  constructor(private readonly level: BrainLevelBase) {}

  get isOver(): boolean {
    return this.decided !== undefined;
  }

  /** Nothing that the player does changes the ending any more: no clock runs on, and no tap on restart takes a win away. */
  expect(how: 'won' | 'lost'): void {
    if (this.expected === how) return;
    this.expected = how;
    game.channel.emit(LevelEvent.decided, how);
  }

  win({
    at,
    before = 0,
    first = (next) => this.later(before, next),
    delay = 1,
    quiet = false,
  }: EndingOptions = {}): void {
    if (!this.decide('won')) return;
    first(() => {
      this.onStep();
      game.channel.emit(LevelEvent.won);
      if (!quiet) this.show(this.level.dgNode, at, LevelConstant.AUDIO_URL.RIGHT);
      this.later(delay, () => this.tell(LevelEvent.winShown));
    });
  }

  lose({ at, before = 0, delay = 1, quiet = false }: EndingOptions = {}): void {
    if (!this.decide('lost')) return;
    this.later(before, () => {
      if (!quiet) this.show(this.level.cwNode, at, LevelConstant.AUDIO_URL.ERROR);
      this.later(delay, () => this.tell(LevelEvent.lost));
    });
  }

  /** Pops a mark up over a node, or at its own place; it leaves by itself when seconds are given. */
  mark(mark: Node | undefined, at?: Node, seconds?: number): void {
    if (!mark) return;
    if (!this.homes.has(mark)) this.homes.set(mark, mark.position);
    const free = () => (this.level.marksMove ? this.freePlace(mark) : undefined);
    const place = at ? LevelUtil.convertPosition(at, mark) : (free() ?? this.homes.get(mark) ?? mark.position);
    mark.setPosition(place.x, place.y);
    mark.stopTweens();
    mark.active = true;
    mark.opacity = 255;
    mark.siblingIndex = 999;
    mark.scale = 0.4;
    const move = mark.tween().to(0.25, { scale: 1 }, { ease: 'backOut' });
    if (seconds !== undefined) {
      move
        .delay(Math.max(seconds - 0.25, 0))
        .to(0.1, { opacity: 0 })
        .call((node) => {
          node.active = false;
        });
    }
    move.start();
  }

  private tell(end: typeof LevelEvent.winShown | typeof LevelEvent.lost): void {
    this.onStep();
    game.channel.emit(end);
  }

  private show(mark: Node | undefined, at: Node | undefined, sound: string): void {
    this.mark(mark, at);
    void this.level.playRemoteSound(sound);
  }

  private decide(how: 'won' | 'lost'): boolean {
    if (this.decided) return false;
    this.decided = how;
    this.level.isEnd = true;
    this.onDecided();
    this.expect(how);
    return true;
  }

  private later(seconds: number, run: () => void): void {
    if (seconds <= 0) run();
    else this.level.node.after(seconds, run);
  }
}

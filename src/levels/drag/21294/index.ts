/*
 * Seats twelve animals on a plane by dragging each to the open door of its group before the time
 * runs out. `Tray` handles the dragging: the first take starts the clock, and each drop goes to
 * `board`, which either refuses it with a line or returns a landing that ends in `sit`. The doors'
 * `leaf` nodes hold the open or shut state, set by `toggle` and read by `board`. The seats'
 * `active` flags record who is aboard, and `sit` reads them to tell when the level is won.
 */
import { answerTaps } from '../../../common/drag/answerTaps.ts';
import { cutTo, effect, hit, moveBy } from '../../../common/drag/index.ts';
import { type Landing, Tray } from '../../../common/hands/Tray.ts';
import { LevelClock, showSecondsLeft } from '../../../common/level/LevelClock.ts';
import { LevelConstant } from '../../../common/level/LevelConstant.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { popUp } from '../../../common/telling/accents.ts';
import { boxContains } from '../../../engine/core/geometry.ts';
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** An animal is placed when it is let go nearer than this to the open door of its half. */
const NEAR = 110;
const SECONDS = 60;

const NOWHERE = { x: 0, y: 0, width: 0, height: 0 };
/** They fly south each year, as they talk; the parrot only repeats it, and the snail has been on the way since last year. */
const OFTEN = ['B28', 'B29', 'B30', 'B31', 'B32', 'B33'];

/** Twelve travellers: one door for those who fly each year, one for those who have only heard of it. */
export default class Level21294 extends SceneLevel {
  private clock: LevelClock | undefined;

  override onLevelReady(): void {
    const { bg, scrollViewUI, mm, door1, door2 } = this.dict;
    // Every child of `bg` counts as a seat. Anything else put there would be hidden here and would
    // hold back the win, which needs all of them active.
    for (const seat of bg?.children ?? []) seat.active = false;
    for (const door of [door1, door2]) {
      const button = door?.get(Button);
      if (button) button.onClick = () => this.toggle(door);
    }
    new Tray({
      lists: scrollViewUI ? [scrollViewUI] : [],
      layer: mm ?? this.node,
      phase: this.phase,
      pieceOf: (cell) => cell.child('piece')?.children[0],
      lift: 20,
      loose: true,
      waits: true,
      onTake: () => this.startTime(),
      onDrop: (animal) => this.board(animal),
    });
    answerTaps(this, ['hen', 'pilot', 'tower']);
    this.useWordTips();
    this.begin();
  }

  /** Answers that no play may come to. */
  get refusals(): string[] {
    // These keys have the form that `board` builds, animal, `@`, door, such as `B28@door2`.
    return Object.keys(this.texts?.lines ?? {}).filter((line) => line.includes('@'));
  }

  private startTime(): void {
    // Runs at every take, but only the first one creates the clock.
    if (this.clock) return;
    const label = this.dict.time?.get(Label);
    this.clock = new LevelClock(this, SECONDS, {
      onTick: (left) => showSecondsLeft(label, left),
      onEnd: () => this.conclude('lost'),
    });
    this.clock.start();
  }

  private toggle(door: Node | undefined): void {
    this.playClickSound();
    const leaf = door?.child('leaf');
    // An active leaf means a shut door. Once the level is over the click still sounds, but the
    // door stays as it is.
    if (!leaf || this.phase.isOver) return;
    leaf.active = !leaf.active;
    this.playEffect('door');
  }

  private board(animal: Node): false | Landing {
    this.playClickSound();
    const seat = this.dict.bg?.child(animal.key);
    const { door1, door2 } = this.dict;
    const isAt = (door: Node | undefined) => Boolean(door && hit.within(NEAR)(animal, door, animal.toWorld()));
    const own = OFTEN.includes(animal.key) ? door1 : door2;
    // `door1` is tried first, so an animal within reach of both doors is judged by `door1` even if
    // it belongs to the other.
    const door = [door1, door2].find(isAt);
    if (seat && own && door === own && door.child('leaf')?.active === false) {
      void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
      // The seat is filled on arrival, not at the drop, so the win is also decided only then.
      return { on: own, arrived: () => this.sit(seat) };
    }
    const wrong = `${animal.key}@${door?.key}`;
    // A wrong door gets the animal's own line if the texts have one, otherwise the general line
    // for that door. The right door gets here only if it is shut or the seat is missing. A drop on
    // the plane's body away from both doors is answered too; anywhere else it is refused silently.
    if (door !== own && door) this.say(this.texts?.lines?.[wrong] ? wrong : door === door1 ? 'first' : 'often');
    else if (door) this.say('shut');
    else if (boxContains(this.dict.body?.worldBox() ?? NOWHERE, animal.toWorld())) this.say('window');
    return false;
  }

  private sit(seat: Node): void {
    seat.active = true;
    popUp(seat);
    this.tipHelper?.delete(seat.key);
    this.say(seat.key);
    // A missing `bg` also returns here, so the level cannot be won without it.
    if (!this.dict.bg?.children.every((one) => one.active)) return;
    const closing = [effect('horn'), cutTo('flight'), moveBy('flier', { y: 24, angle: 3 }, 0.8)];
    this.conclude('won', { closing });
  }
}

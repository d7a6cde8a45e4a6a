import { effect, hit, moveBy, show } from '../../../common/drag/index.ts';
import { type Landing, Tray } from '../../../common/hands/Tray.ts';
import { LevelClock, showSecondsLeft } from '../../../common/level/LevelClock.ts';
import { LevelConstant } from '../../../common/level/LevelConstant.ts';
import { SceneLevel } from '../../../common/level/SceneLevel.ts';
import { popUp } from '../../../common/telling/accents.ts';
import { Button } from '../../../engine/parts/Button.ts';
import { Label } from '../../../engine/parts/Label.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** An animal is placed when it is let go nearer than this to the open door of its half. */
const NEAR = 110;
const SECONDS = 60;

/** Twelve travellers with red and blue tickets, and a door for each colour. */
export default class Level21294 extends SceneLevel {
  private clock: LevelClock | undefined;

  override onLevelReady(): void {
    const { bg, scrollViewUI, mm, door1, door2 } = this.dict;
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
    this.useWordTips();
    this.begin();
  }

  private startTime(): void {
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
    if (!leaf || this.phase.isOver) return;
    leaf.active = !leaf.active;
    this.playEffect('door');
  }

  private board(animal: Node): false | Landing {
    this.playClickSound();
    const seat = this.dict.bg?.child(animal.key);
    const door = (seat?.x ?? 0) < 0 ? this.dict.door1 : this.dict.door2;
    const isOpen = door?.child('leaf')?.active === false;
    if (!seat || !door || !isOpen || !hit.within(NEAR)(animal, door, animal.toWorld())) return false;
    void this.playRemoteSound(LevelConstant.AUDIO_URL.SUC);
    return { on: door, arrived: () => this.sit(seat) };
  }

  private sit(seat: Node): void {
    seat.active = true;
    popUp(seat);
    this.tipHelper?.delete(seat.key);
    this.say(seat.key);
    if (!this.dict.bg?.children.every((one) => one.active)) return;
    const closing = [effect('horn'), show('geese', 0.2), moveBy('plane', { y: 60, angle: 5 }, 1.4)];
    this.conclude('won', { closing });
  }
}

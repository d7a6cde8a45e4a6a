/** What stands around the picture: the bar and its words, the camera's frame and flash, the line from a turned thing to the finger, the stars of a repair. */
import { Label } from '../../engine/parts/Label.ts';
import { Particles } from '../../engine/parts/Particles.ts';
import { Node } from '../../engine/scene/Node.ts';
import { tween } from '../../engine/scene/Tween.ts';
import { LevelConstant } from '../level/LevelConstant.ts';
import type { SceneLevel } from '../level/SceneLevel.ts';

/** Full width of the bar. */
const BAR = 400;
/** Seconds in which its number runs to a new value. */
const COUNT = 1;
/** Stars of a repair. */
const STARS = { count: 12, size: 24, speed: 360, seconds: 0.5, spread: 0.06, colours: ['#FFC93C', '#FFFFFF'] };

export class PhotoFrame {
  /** The number on the bar, where it counts. */
  private shown: { value: number } | undefined;

  constructor(private readonly level: SceneLevel) {}

  /** Fills the bar up to a share and writes on it. */
  fill(share: number, text: string, seconds = 0.3): void {
    const { progressMask, labProgress } = this.level.dict;
    progressMask?.stopTweens();
    progressMask
      ?.tween()
      .to(seconds, { width: Math.max(share * BAR, 0) }, { ease: 'quadOut' })
      .start();
    const label = labProgress?.get(Label);
    if (label) label.text = text;
  }

  /** Fills the bar, and the number on it runs to its new value in whole steps. */
  count(share: number, value: number, unit: string): void {
    this.shown ??= { value };
    const { shown } = this;
    const written = () => `${Math.round(shown.value)}${unit}`;
    this.fill(share, written(), COUNT);
    const label = this.level.dict.labProgress?.get(Label);
    if (!label) return;
    label.node.stopTweens();
    const onStep = () => {
      label.text = written();
    };
    tween(shown, label.node).to(COUNT, { value }, { onStep }).start();
  }

  /** Stars fly from what has just been put right. */
  twinkle(thing: Node): void {
    const { game } = this.level.dict;
    if (!game) return;
    const { x, y, width, height } = thing.worldBox();
    const at = game.toLocal({ x: x + width / 2, y: y + height / 2 });
    const stars = new Node('stars');
    stars.setPosition(at.x, at.y);
    stars.zIndex = 12;
    stars.add(Particles, { ...STARS, way: 'burst', shape: 'star', playOnLoad: true });
    game.addChild(stars);
    stars.after(STARS.seconds + 0.2, () => stars.destroy());
  }

  /** The frame of the camera goes, a flash comes. */
  shoot(): void {
    const { level } = this;
    const { shoot, flash } = level.dict;
    if (!shoot) return;
    shoot.active = false;
    void level.playRemoteSound(LevelConstant.AUDIO_URL.SHUTTER_SOUND);
    level.node.after(0.5, () => void level.playRemoteSound(LevelConstant.AUDIO_URL.HANDCLAP));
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
  point(thing: Node, finger: { x: number; y: number }): void {
    const { line } = this.level.dict;
    if (!line?.parent) return;
    const from = line.parent.toLocal(thing.toWorld());
    const to = line.parent.toLocal(finger);
    line.active = true;
    line.setPosition(from.x, from.y);
    line.angle = (Math.atan2(to.y - from.y, to.x - from.x) * 180) / Math.PI;
  }

  hideLine(): void {
    const { line } = this.level.dict;
    if (line) line.active = false;
  }
}

/** Rounds in which one line is drawn: ink, time and tips are the same in all of them, what the line is for is not. */
import { boxContains, type Point } from '../../../engine/core/geometry.ts';
import { Graphics } from '../../../engine/parts/Graphics.ts';
import { Label } from '../../../engine/parts/Label.ts';
import { World } from '../../../engine/physics/World.ts';
import type { Node } from '../../../engine/scene/Node.ts';
import { has, label, node, type Prefab, type XY } from '../../../engine/scene/prefab.ts';
import { RoundsLevel } from '../RoundsLevel.ts';
import { DrawPhysicsLineBody } from './DrawPhysicsLineBody.ts';
import { DrawPhysicsLineCowGame } from './DrawPhysicsLineGame2.ts';

const BAR = { width: 210, height: 22 };
const INK = '#3D2436';

export abstract class LineLevel extends RoundsLevel {
  lineGame!: DrawPhysicsLineCowGame;
  line!: DrawPhysicsLineBody;
  protected world!: World;
  protected gravity = -640;
  protected override readonly tools = ['inkBar', 'seconds'];
  /** Colour of the line, where ink would not be seen. */
  penColour = INK;
  /** Colour of a thinner line inside, and how wide both are together. */
  penShine = '';
  penWidth = 14;

  /** A line that solves the round; the player's solution and the tip are the same. */
  abstract get way(): readonly XY[];

  /** The round's own nodes. */
  protected get scene(): Node | undefined {
    return this.dict[`round${this.round + 1}`];
  }

  override onLevelLoad(): void {
    super.onLevelLoad();
    this.line = this.node.add(DrawPhysicsLineBody);
    this.lineGame = this.node.add(DrawPhysicsLineCowGame);
  }

  override onLevelReady(): void {
    const { field, draw, seconds } = this.dict;
    const { line, lineGame } = this;
    if (!field || !draw) return;
    this.world = new World(field, { gravity: this.gravity });
    line.colour = this.penColour;
    line.shine = this.penShine;
    line.lineWidth = this.penWidth;
    line.init(this.world, field, draw);
    line.onInk = (left) => this.showInk(left);
    line.onTooShort = (at) => this.say(this.touched(at) ?? 'short');
    line.onDrawStartCallBack2 = () => this.onDrawStartCallBack2();
    line.onDrawEndCallBack = () => lineGame.onFirstDrawEndCallBack?.();
    lineGame.lblTime = seconds?.getBelow(Label);
    lineGame.onFirstDrawEndCallBack = () => this.onFirstDrawEndCallBack();
    lineGame.onTimeEndCallBack = () => this.onTimeEndCallBack();
    this.showInk(1);
    super.onLevelReady();
  }

  override onLevelDestory(): void {
    this.world?.drop();
  }

  /** Who of those who have nothing to do with it was dabbed at. */
  private touched(at: Point): string | undefined {
    return this.innocent.find((name) => {
      const thing = this.dict[name];
      return thing?.activeInTree && boxContains(thing.worldBox(), at);
    });
  }

  protected onDrawStartCallBack2(): void {}
  protected abstract onFirstDrawEndCallBack(): void;
  protected abstract onTimeEndCallBack(): void;

  private showInk(left: number): void {
    const pen = this.dict.ink?.get(Graphics)?.clear();
    if (!pen) return;
    const { width, height } = BAR;
    pen.rect(0, -height / 2, width, height, height / 2).fill('#FFFFFF');
    if (left > 0.04)
      pen.rect(0, -height / 2, width * left, height, height / 2).fill(left > 0.2 ? this.line.colour : '#E8455E');
    pen.rect(0, -height / 2, width, height, height / 2).stroke(INK, 5);
  }

  protected hideTips(): void {
    for (let i = 1; i <= this.rounds; i++) {
      const tip = this.dict[`tip${i}`];
      if (tip) tip.active = false;
    }
  }

  /** The tip is drawn as well, and stays until the round is over. */
  override func_getTips(): string | undefined {
    const tip = this.dict[`tip${this.round + 1}`];
    if (tip) tip.active = true;
    return super.func_getTips();
  }
}

/** Where one draws, how much ink is left, and the seconds, at the upper corners of the picture. */
export const desk = (pen: Prefab, y = 414): Prefab[] => [
  node('draw', { size: [1000, 930], z: 70 }),
  node(
    'inkBar',
    { at: [-346, y], z: 80 },
    node('ink', { at: [30, 0] }, [has(Graphics)]),
    node('tool', { at: [2, 0], scale: 0.84 }, pen),
  ),
  node(
    'seconds',
    { at: [330, y - 4], z: 80 },
    [
      has(Graphics, {
        commands: new Graphics().ellipse(0, 0, 34).fill('#FFFFFF').ellipse(0, 0, 34).stroke(INK, 5).commands,
      }),
    ],
    label('left', '', { size: [56, 50], fontSize: 32 }),
  ),
];

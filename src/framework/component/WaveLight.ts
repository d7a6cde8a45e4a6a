/** A light that runs over a picture and back, for ever. */
import { Graphics } from '../../engine/parts/Graphics.ts';
import { Mask } from '../../engine/parts/Mask.ts';
import { Component } from '../../engine/scene/Component.ts';
import { Node } from '../../engine/scene/Node.ts';

/** Where the light turns back, as shares of the picture's width: both lie outside it. */
const ENDS = [-0.5, 1.5] as const;
/** Width of the light, and how far it leans, as shares of the picture's height. */
const BEAM = { width: 0.25, lean: 0.3 };

export class WaveLight extends Component {
  /** Widths of the picture in a second. */
  speed = 1;
  /** Where the light is; 0 and 1 are the picture's edges. */
  u_time = 0;
  private way = 1;
  private light: Node | undefined;

  override start(): void {
    const { width, height, box } = this.node;
    const window = new Node('waveLight');
    window.setSize(width, height);
    window.setPosition(box.x + width / 2, box.y + height / 2);
    window.add(Mask);
    const [half, lean, top] = [(BEAM.width * height) / 2, BEAM.lean * height, height / 2];
    const light = new Node('light');
    const beam = [
      { x: -half - lean, y: -top },
      { x: half - lean, y: -top },
      { x: half + lean, y: top },
      { x: lean - half, y: top },
    ];
    light.add(Graphics).polygon(beam).fill('#FFFFFF', 0.45);
    window.addChild(light);
    this.node.addChild(window);
    this.light = light;
  }

  override update(dt: number): void {
    if (this.light) this.light.x = (this.u_time - 0.5) * this.node.width;
    this.u_time += dt * this.speed * this.way;
    const [first, last] = ENDS;
    if (this.u_time > last) this.way = -1;
    else if (this.u_time < first) this.way = 1;
  }
}

/** Gives the canvas the size of what can be seen: the design size, and more in the direction in which the window is longer. */
import { Widget } from '../../engine/parts/Widget.ts';

export class SceneFit extends Widget {
  override fill = 'screen' as const;
}

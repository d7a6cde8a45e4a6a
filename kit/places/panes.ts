/** Panes of trains and buses under way: holes in the picture, with only the weather and its glints on the glass. */
import { at, clipTo, type Drawing, INK, line, roundRect, stack } from '../draw/index.ts';
import { glint } from './furniture/parts.ts';
import { falling, fogBanks } from './weather.ts';

/** Measured as all of a plan, with the radius of its corners. */
export type Pane = readonly [x: number, y: number, width: number, height: number, radius: number];

export const panesPath = (panes: readonly Pane[]): string => panes.map((pane) => roundRect(...pane)).join('');

export const glassOf = (panes: readonly Pane[]): Drawing =>
  stack(
    panes.map(([x, y, width, height, radius]) => {
      const shape = roundRect(x, y, width, height, radius);
      return stack(
        clipTo(
          stack(
            at(stack(fogBanks(width, height, 0.8), falling(width, height, 0.65)), x, y),
            glint(x, y, width, height),
          ),
          shape,
        ),
        line(shape, INK, 5),
      );
    }),
  );

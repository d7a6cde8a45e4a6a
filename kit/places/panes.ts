/** Panes of trains and buses under way: holes in the picture, with only the weather and its glints on the glass. */
import { at, clipTo, type Drawing, INK, line, roundRect, stack } from '../draw/index.ts';
import { glint } from './furniture/parts.ts';
import { setting } from './setting.ts';
import { falling, fogBanks, paperCut } from './weather.ts';

/** Measured as all of a plan, with the radius of its corners. */
export type Pane = readonly [x: number, y: number, width: number, height: number, radius: number];

export const panesPath = (panes: readonly Pane[]): string => panes.map((pane) => roundRect(...pane)).join('');

export const glassOf = (panes: readonly Pane[]): Drawing =>
  stack(
    panes.map(([x, y, width, height, radius]) => {
      const shape = roundRect(x, y, width, height, radius);
      const cut = Math.min(width * 0.36, height * 0.42, 76);
      return stack(
        clipTo(
          stack(
            at(stack(fogBanks(width, height, 0.8), falling(width, height, 0.65)), x, y),
            glint(x, y, width, height),
          ),
          shape,
        ),
        setting().festive &&
          [0.25, 0.75].map((part) => at(paperCut(cut, part < 0.5 ? '春' : '福'), x + width * part, y + height * 0.71)),
        line(shape, INK, 5),
      );
    }),
  );

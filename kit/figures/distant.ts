/** Figures further away, and those of whom something hides the legs. */
import { at, clipTo, type Drawing, path, small } from '../draw/index.ts';
import type { Rig } from '../recipes.ts';

const each = (parts: Record<string, Drawing>, change: (part: Drawing, name: string) => Drawing) =>
  Object.fromEntries(Object.entries(parts).map(([name, part]) => [name, change(part, name)]));

/** A living figure whose ink stays as thick as everybody's when it stands there at a small scale: `distant(guest('三楼', {}), 0.5)` for `actor('x', at, { scale: 0.5 })`. */
export const distant = (rig: Rig, scale = 0.5): Rig => ({
  ...rig,
  parts: each(rig.parts, (part) => at(small(part, scale), 0, 0, { scale: 1 / scale })),
});

/** Somebody alive behind a parapet, a counter, a sill: nothing of them is drawn lower than `above` their feet. */
export const halfHidden = (rig: Rig, above = 110): Rig => ({
  ...rig,
  parts: each(rig.parts, (part, name) =>
    /^(head|hair)/.test(name) ? part : clipTo(part, path`M-700,-1200H700V${-above}H-700z`),
  ),
});

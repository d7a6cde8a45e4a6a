/** Small portraits of many people side by side: head and shoulders with the thing that tells them apart, all of one size. */
import { at, type Drawing, fill, fit, framed, line, small, stack } from '../draw/index.ts';
import { bodyOf, bust, type PersonOptions } from '../people/index.ts';

export const PORTRAIT = { width: 126, height: 142 };
const { width: W, height: H } = PORTRAIT;
/** All heads are of one size; only very wide hats and hair make them a little smaller. What still stands out is cut. */
const HEAD = { most: 0.64, least: 0.55 };
/** How far somebody in a tall hat sinks into the frame, and how far others move aside for a pompom or a raised hand. */
const [LOWEST, ASIDE] = [26, 9];

export interface PortraitOptions {
  /** Largest side of the thing, and the place of its middle; the lower right corner when left out. */
  side?: number;
  x?: number;
  y?: number;
  /** How much of the body is seen below the shoulders. */
  below?: number;
}

/** `portrait({ as: 'cook' }, prop('steaming-bowl', 80))`: the shoulders end at the lower edge. */
export function portrait(
  look: PersonOptions,
  thing?: Drawing,
  { side = 58, x = 33, y = 41, below = 46 }: PortraitOptions = {},
): Drawing {
  const body = bust({ shadow: false, ...look }, below);
  const { head } = bodyOf(look);
  const scale = Math.max(HEAD.least, Math.min(HEAD.most, ((W - 2) * head) / body.width)) / head;
  const sinks = Math.min(Math.max(0, body.height * scale - H + 3), LOWEST);
  const middle = Math.max(-ASIDE, Math.min(ASIDE, -(body.x + body.width / 2) * scale));
  return onCard(
    stack(
      at(small(body, scale), thing ? middle * 0.5 - 4 : middle, H / 2 + sinks),
      thing && at(fit(thing, side, side), x, y),
    ),
  );
}

/** Anything else in the size of a portrait, standing on its lower edge. */
export function standIn(thing: Drawing, width: number = W - 6, height: number = H - 6): Drawing {
  const drawn = fit(thing, width, height);
  return onCard(at(drawn, 0, H / 2 - 3 - drawn.y - drawn.height));
}

const onCard = (drawing: Drawing): Drawing => framed(drawing, -W / 2, -H / 2, W, H);

/** Nobody yet: a pale outline of head and shoulders. */
export const nobody = (colour = '#FFFFFF', ink = '#3D2436'): Drawing => {
  const shape = 'M-54,70Q-52,24 -16,18V10A34,38 0 1,1 16,10V18Q52,24 54,70z';
  return onCard(stack(fill(shape, colour, { opacity: 0.62 }), line(shape, ink, 4, { dash: '11 9', opacity: 0.65 })));
};

/** Small people and the prints they leave, for cards that show something huge. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  HAIR,
  INK,
  light,
  line,
  path,
  rod,
  shade,
  silhouette,
  stack,
  words,
} from '../draw/index.ts';

export interface MiniOptions {
  hair?: string;
  skin?: string;
  /** A cap in this colour. */
  hat?: string;
  /** Seen from behind. */
  back?: boolean;
}

/** Somebody 38 high whose lines hold: `mini(C.red, { hat: C.blue })`. Origin between the feet. */
export function mini(coat: string, { hair = HAIR.black, skin = '#FBCBA6', hat, back }: MiniOptions = {}): Drawing {
  const ink = 3;
  return stack(
    line('M-4,-7V-2M4,-7V-2', INK, 8),
    cel('M-9,-5Q-10,-20 0,-20Q10,-20 9,-5z', coat, { line: ink, shift: [-2, -1] }),
    cel(ellipse(0, -27, 9.5), back ? hair : skin, { line: ink, shift: [-1.5, -1.5] }),
    !back && fill('M-9.5,-27A9.5,9.5 0 0 1 9.5,-27Q0,-33 -9.5,-27z', hair),
    !back && fill(ellipse(-3.4, -24.5, 1.5) + ellipse(3.4, -24.5, 1.5), INK),
    hat && cel('M-10,-29A10,10 0 0 1 10,-29z', hat, { line: ink, shift: [-1, -1] }),
  );
}

/** The hollow that somebody or something left in sand, snow or a cushion. */
export function hollow(who: Drawing, soil: string, scale = 0.4): Drawing {
  const shape = (colour: string) => silhouette(who, colour);
  return stack(
    at(shape(light(soil, 0.6)), 3, 4, { scale }),
    at(shape(shade(soil, 0.34)), 0, 0, { scale }),
    at(shape(shade(soil, 0.16)), 2.5, 3, { scale: scale * 0.985 }),
  );
}

/** Lines that tell speed, noise or a jump, fanned out from the origin: `burst(6, 40)`. */
export function burst(count = 6, radius = 40, colour = '#FFFFFF', from = 0, to = 360): Drawing {
  const step = (to - from) / (to - from === 360 ? count : count - 1);
  const rays = Array.from({ length: count }, (_, i) => {
    const a = ((from + i * step) * Math.PI) / 180;
    return path`M${Math.cos(a) * radius},${Math.sin(a) * radius}L${Math.cos(a) * radius * 1.4},${Math.sin(a) * radius * 1.4}`;
  }).join('');
  return rod(rays, colour, 5, { line: 3.5 });
}

/** A knock that is seen as well as heard. */
export const thud = (size = 66): Drawing =>
  stack(burst(9, size, '#FFCB3D'), words('咚', size * 1.1, { colour: '#FFFFFF', ink: INK, line: 6 }));

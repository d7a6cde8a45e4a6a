/** What stands behind everything: sky, drifting signs, rays, a green hill, and the game's name. */
import { C, INK } from '../draw/colour.ts';
import { at, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop } from '../draw/icon.ts';
import { fill, gradient, line, polygon } from '../draw/shape.ts';
import { lettered } from '../ui/sign.ts';

/** The colour that runs from top to bottom of the screen; stretches to any size. */
export function sky(): Drawing {
  return fill('M0,0h16v512h-16z', gradient(['#4CCBD6', '#6E8BEA']));
}

/** One tile of the drifting signs, as it shows; tiles join on all sides. */
const TILE = { width: 480, height: 512 };

const SIGNS = [
  // A question mark, a bulb, a star.
  'M-15,-16C-14,-34 16,-32 14,-16C13,-4 -2,-2 -2,12M-2,27v1',
  'M-9,18V8C-24,-4 -20,-27 0,-27C20,-27 24,-4 9,8V18zM-7,27h14',
  'M0,-25l7,16 17,2 -12,12 3,17 -15,-8 -15,8 3,-17 -12,-12 17,-2z',
];

/** Stripes and signs in thin white, for the sky of the shell. */
export function signTile(): Drawing {
  const { width, height } = TILE;
  const stripes = Array.from({ length: 6 }, (_, i) => {
    const x = (i - 2) * 120;
    return fill(polygon([x, 0], [x + 60, 0], [x + 300, height], [x + 240, height]), '#FFFFFF', { opacity: 0.07 });
  });
  const signs = Array.from({ length: 12 }, (_, i) => {
    const [column, row] = [i % 3, Math.floor(i / 3)];
    const sign = line(SIGNS[(column + row * 2) % 3] ?? '', '#FFFFFF', 8, { opacity: 0.2 });
    return at(sign, 50 + column * 160 + (row % 2) * 80 - (row % 2 && column === 2 ? 20 : 0), 66 + row * 128, {
      turn: ((i * 37) % 50) - 25,
    });
  });
  return framed(stack(stripes, signs), 0, 0, width, height);
}

/** One ray of light; its origin is the tip, from which it widens upward. */
export function ray(): Drawing {
  return fill(polygon([0, 0], [-70, -450], [70, -450]), gradient([['#FFFFFF', 0.45], '#FFFFFF']));
}

/** The green hill that players stand on; stretches sideways. Everything below is plain `HILL`. */
export const HILL = '#7BD665';
export function hill(width: number): Drawing {
  const top = (y: number) => `M0,${y + 80}Q${width / 2},${y} ${width},${y + 80}V140H0z`;
  return framed(stack(fill(top(4), INK), fill(top(12), C.green), fill(top(32), HILL)), 0, 40, width, 100);
}

const RAYS = 'M-124,-92l-40,-22M-132,-34l-46,2M124,-92l40,-22M132,-34l46,2M-84,-140l-24,-34M84,-140l24,-34';

/** The game's name with a shining bulb behind it, 640 × 330. */
export function logo(name: string): Drawing {
  const characters = [...name];
  const letter = (character: string, i: number, colour: string, line: number, drop = 0) => {
    const x = (i - (characters.length - 1) / 2) * 149;
    const turn = [-6, 3, -3, 6][i % 4];
    return at(lettered(character, 152, colour, line, colour), x, 64 + drop + (i % 2 ? 9 : -5), { turn });
  };
  const ink = characters.flatMap((character, i) => [letter(character, i, INK, 18, 7), letter(character, i, INK, 18)]);
  const faces = characters.flatMap((character, i) => {
    const outer = i === 0 || i === characters.length - 1;
    return [
      letter(character, i, '#B93A22', 10, 5),
      letter(character, i, '#E2582E', 10),
      letter(character, i, outer ? C.yellow : '#FFFFFF', 0),
    ];
  });
  const bulb = at(prop('light-bulb', 208, { rim: 9, line: 6 }), 0, -46);
  const picture = stack(line(RAYS, '#FFFFFF', 16), line(RAYS, C.yellow, 8), bulb, ink, faces);
  return framed(picture, -320, -165, 640, 330);
}

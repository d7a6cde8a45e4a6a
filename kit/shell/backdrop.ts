/** What stands behind everything: sky, drifting signs, rays, a green hill, and the game's name. */
import { C, INK, light, mix } from '../draw/colour.ts';
import { at, framed, stack } from '../draw/compose.ts';
import type { Drawing } from '../draw/drawing.ts';
import { prop } from '../draw/icon.ts';
import { words } from '../draw/lettering.ts';
import { fill, gradient, line, polygon } from '../draw/shape.ts';

/** The colour that runs from top to bottom of the screen; stretches to any size. */
export function sky(): Drawing {
  return fill('M0,0h16v512h-16z', gradient(['#4CCBD6', '#6E8BEA']));
}

/** One tile of the drifting signs; tiles join on all sides. */
export const TILE = { width: 480, height: 512 };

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

const RAYS = 'M-150,-190l-44,-26M-158,-120l-52,4M150,-190l44,-26M158,-120l52,4M-104,-254l-26,-40M104,-254l26,-40';

/** The game's name under a shining bulb; the origin is the middle of the bulb's foot. */
export function logo(name: string): Drawing {
  const characters = [...name];
  const letters = (look: (i: number) => Drawing) =>
    characters.map((_, i) => {
      const x = (i - (characters.length - 1) / 2) * 152;
      return at(look(i), x, 44 + (i % 2 ? 10 : -6), { turn: [-6, 3, -3, 6][i % 4] });
    });
  const colour = (i: number) => (i === 0 || i === characters.length - 1 ? C.yellow : '#FFFFFF');
  const size = 166;
  return stack(
    line(RAYS, '#FFFFFF', 17),
    line(RAYS, C.yellow, 9),
    at(prop('light-bulb', 210, { rim: 10, line: 6 }), 0, -150),
    letters((i) => at(words(characters[i] ?? '', size, { colour: INK, ink: INK, line: 19 }), 0, 8)),
    letters((i) => words(characters[i] ?? '', size, { colour: INK, ink: INK, line: 18 })),
    letters((i) => at(words(characters[i] ?? '', size, { colour: '#B93A22', ink: '#B93A22', line: 10 }), 0, 5)),
    letters((i) => words(characters[i] ?? '', size, { colour: '#E2582E', ink: '#E2582E', line: 10 })),
    letters((i) => words(characters[i] ?? '', size, { colour: mix(colour(i), '#F2952B', 0.45) })),
    letters((i) => at(words(characters[i] ?? '', size, { colour: light(colour(i), 0.1) }), 0, -4)),
  );
}

/** Things and signs by name: icons from the installed packages, brought to the game's outline, size and colours. */
import { grow, type Matrix, transformBox, union } from './box.ts';
import { INK } from './colour.ts';
import { at, onFeet, stack } from './compose.ts';
import type { Drawing } from './drawing.ts';
import { measure } from './icons/measure.ts';
import { readIcon } from './icons/store.ts';
import { template } from './icons/template.ts';
import { groundShadow, idOf, n, OUTLINE } from './shape.ts';

export interface PropOptions {
  /** Moves the thing away from its origin, for stacking. */
  x?: number;
  y?: number;
  /** Degrees, clockwise. */
  turn?: number;
  flip?: boolean;
  /** White line outside the ink, in units: for things in the player's hand, rewards, locks. `true` is 6.5. */
  rim?: number | true;
  /** A flat shadow on the ground below. */
  shadow?: boolean;
  /** Main colour; the second one only for 'ph:' things. */
  tint?: string;
  second?: string;
  /** Visible outline width; thinner inside frames and signs. */
  line?: number;
  ink?: string;
}

/** Visible outline of the tintable line icons: their own line already does most of it. */
const LINE_ICON_OUTLINE = 1.5;
const RIM = 6.5;

/**
 * A thing by its icon name: 'red-apple', 'ph:vault' (tinted), 'fluent:teapot'.
 * `size` is its longer side without the outline; the origin is its middle.
 */
export function prop(name: string, size: number, options: PropOptions = {}): Drawing {
  const { x = 0, y = 0, turn = 0, flip, tint, second, ink = INK } = options;
  const { id, body, silhouette, box, reach } = template(name, tint, second);
  const width = options.line ?? (name.startsWith('ph:') ? LINE_ICON_OUTLINE : OUTLINE);
  const rim = options.rim === true ? RIM : (options.rim ?? 0);
  const scale = size / Math.max(box.width, box.height);
  const [cx, cy] = [box.x + box.width / 2, box.y + box.height / 2];
  const factor = Math.round(scale * 10000) / 10000;
  const steps = [
    (x || y) && `translate(${n(x)} ${n(y)})`,
    turn && `rotate(${n(turn)})`,
    `scale(${flip ? `-${factor} ${factor}` : factor}) translate(${n(-cx)} ${n(-cy)})`,
  ];

  const outlineId = silhouette === body ? id : `${id}o`;
  const outline = (colour: string, visible: number) =>
    `<use href="#${outlineId}" fill="${colour}" stroke="${colour}" stroke-width="${n((visible * 2) / scale)}" stroke-linejoin="round"/>`;
  const svg = [
    `<g transform="${steps.filter(Boolean).join(' ')}"><defs><g id="${id}">${body}</g>`,
    silhouette === body ? '' : `<g id="${outlineId}">${silhouette}</g>`,
    '</defs>',
    rim ? outline('#FFFFFF', width + rim) : '',
    width ? outline(ink, width) : '',
    `<use href="#${id}"/></g>`,
  ].join('');

  const angle = (turn * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle) * scale, Math.sin(angle) * scale];
  const [a, b] = flip ? [-cos, -sin] : [cos, sin];
  const matrix: Matrix = [a, b, -sin, cos, x - a * cx + sin * cy, y - b * cx - cos * cy];
  // A turned thing is measured again: the box of its turned box would be far too large.
  const solid = turn ? measure(silhouette, matrix) : transformBox(box, matrix);
  const all = turn ? measure(body, matrix) : transformBox(reach, matrix);
  const thing = { svg, ...union([grow(solid, width + rim), all]) };
  if (!options.shadow) return thing;
  return stack(at(groundShadow(solid.width * 0.84), solid.x + solid.width / 2, solid.y + solid.height), thing);
}

/** A thing that stands: origin in the middle of its lower edge, with a shadow on the ground. */
export function standing(name: string, size: number, options: PropOptions = {}): Drawing {
  const thing = onFeet(prop(name, size, { ...options, x: 0, y: 0, shadow: false }));
  return at(stack(groundShadow(thing.width * 0.84), thing), options.x ?? 0, options.y ?? 0);
}

export interface SignOptions {
  colour?: string;
  /** Colour of the rim; the button's own dark tone looks best. */
  ink?: string;
  /** Visible rim width; 0 for none. */
  line?: number;
  turn?: number;
  flip?: boolean;
}

/** A one-colour sign for buttons and badges: 'house-fill', 'x-bold'. `size` is the icon's square, not the painted part. */
export function sign(name: string, size: number, options: SignOptions = {}): Drawing {
  const { colour = '#FFFFFF', ink = INK, line = 5, turn = 0, flip } = options;
  const icon = readIcon('ph', name);
  const id = idOf(`sign ${name}`);
  const scale = size / icon.width;
  const middle = -icon.width / 2;
  const shape = icon.body.replace(/ fill="currentColor"/g, '');
  const stroke = `stroke="${ink}" stroke-width="${n((line * 2) / scale)}" stroke-linejoin="round"`;
  const rim = line ? `<use href="#${id}" fill="${ink}" ${stroke}/>` : '';
  const svg = `<g transform="scale(${Math.round(scale * 10000) / 10000}) translate(${middle} ${middle})"><defs><g id="${id}">${shape}</g></defs>${rim}<use href="#${id}" fill="${colour}"/></g>`;
  const box = transformBox(measure(icon.body), [scale, 0, 0, scale, middle * scale, middle * scale]);
  return at({ svg, ...grow(box, line) }, 0, 0, { turn, flip });
}

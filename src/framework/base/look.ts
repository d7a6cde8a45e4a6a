/** The shell's building blocks for prefabs: stretched faces, buttons, popups with their frame, ribbon and rays. */
import { Button } from '../../engine/parts/Button.ts';
import { Layout } from '../../engine/parts/Layout.ts';
import { Widget } from '../../engine/parts/Widget.ts';
import {
  has,
  type LabelOptions,
  label,
  type NodeOptions,
  node,
  type Part,
  type Prefab,
  place,
  shape,
  sprite,
  type XY,
} from '../../engine/scene/prefab.ts';
import { Entrance } from '../component/Entrance.ts';
import { Spin } from '../component/Spin.ts';
import { Tiles } from '../component/Tiles.ts';

/** Pictures that stretch are this much larger than their painted face on each side: room for rim and shadow. */
export const BLEED = 12;
export const INK = '#3D2436';

/** Dark tone of each button colour, around the white letters on it. */
const LETTER_INK = {
  orange: '#94472A',
  green: '#396339',
  blue: '#2F5285',
  red: '#8C2C47',
  purple: '#573887',
  yellow: '#9B5E2D',
  pink: '#933B63',
  teal: '#2B5A68',
  grey: '#675571',
  ruby: '#6E2450',
} as const;
export type Colour = keyof typeof LETTER_INK;

type Size = readonly [width: number, height: number];
type More = (Prefab | readonly Part[] | false | undefined)[];

/** A picture that stretches, by the size of its painted face. */
export function face(
  name: string,
  picture: string,
  [width, height]: Size,
  options: NodeOptions = {},
  parts: readonly Part[] = [],
): Prefab {
  return sprite(name, { ...options, size: [width + 2 * BLEED, height + 2 * BLEED], picture }, parts);
}

/** White letters with an outline in the dark tone of what they stand on. */
export function whiteLabel(
  name: string,
  text: string,
  colour: Colour,
  options: LabelOptions & { fontSize: number },
  ...more: More
): Prefab {
  const outline = { colour: LETTER_INK[colour], width: options.fontSize * 0.2 };
  return label(name, text, { weight: 900, colour: '#FFFFFF', outline, ...options }, ...more);
}

export interface ButtonOptions extends NodeOptions {
  size: Size;
  colour: Colour;
  fontSize: number;
}

/** A button whose face sinks onto its lip. What follows the options lies on the face. */
export function button(name: string, text: string, options: ButtonOptions, ...signs: More): Prefab {
  const { colour, fontSize, ...own } = options;
  const [width, height] = own.size;
  return node(
    name,
    own,
    [has(Button, { press: 'sink' })],
    face('base', `button-${colour}`, own.size),
    node(
      'face',
      {},
      face('plate', `button-${colour}-face`, own.size),
      text !== '' && whiteLabel('caption', text, colour, { at: [0, 4], size: [width - 24, height - 16], fontSize }),
      ...signs,
    ),
  );
}

export interface VideoButtonOptions extends ButtonOptions {
  /** Names of sign and caption, where the game changes them. */
  sign?: string;
  caption?: string;
}

const FILMS: { [colour in Colour]?: string } = { yellow: 'sign-film-yellow', purple: 'sign-film-purple' };

/** A button with a film before its words: it costs a video. Without the film the words stand in the middle. */
export function videoButton(name: string, text: string, options: VideoButtonOptions, ...signs: More): Prefab {
  const { sign = 'film', caption = 'caption', ...own } = options;
  const { colour, fontSize, size } = own;
  const words = node(
    'words',
    { at: [0, 4], size: [size[0] - 24, size[1] - 16] },
    [has(Layout, { spacing: 8 })],
    sprite(sign, { picture: FILMS[colour] ?? 'sign-film', scale: Math.min(fontSize / 50, 1) }),
    whiteLabel(caption, text, colour, { fontSize }),
  );
  return button(name, '', own, words, ...signs);
}

interface Ribbon {
  at: XY;
  width: number;
  colour: 'red' | 'blue' | 'purple' | 'orange' | 'terror';
  fontSize?: number;
}

/** The title of a popup or a list. */
export const titleRibbon = (title: string, { at, width, colour, fontSize = 52 }: Ribbon): Prefab =>
  node(
    'ribbon',
    { at },
    face('band', `ribbon-${colour}`, [width, 100]),
    whiteLabel('ribbonText', title, colour === 'terror' ? 'purple' : colour, {
      at: [0, 6],
      size: [width - 130, 70],
      fontSize,
    }),
  );

export interface PopupOptions {
  /** Middle and size of the panel. */
  at: XY;
  size: Size;
  /** Colour of the frame. */
  frame: 'orange' | 'blue' | 'purple' | 'teal' | 'terror';
  title: string;
  /** Middle and width of the ribbon. */
  ribbon: Ribbon;
  /** Picture of whoever looks over the panel's upper edge. */
  guest?: string;
  /** Lies on the panel, under the ribbon. */
  roof?: Prefab;
  /** Further things behind the panel. */
  behind?: readonly Prefab[];
}

/** A popup as they all are: `mask`, turning rays, and `content` with panel and ribbon. All places are those on the screen. */
export function popup(name: string, component: Part, options: PopupOptions, ...children: Prefab[]): Prefab {
  const { at, size, frame, title, ribbon, guest, behind = [], roof } = options;
  const [x, y] = at;
  const inPanel = (child: Prefab): Prefab => {
    const [childX, childY] = child.options.at ?? [0, 0];
    return place(child, child.name, { at: [childX - x, childY - y] });
  };
  return node(
    name,
    { size: [750, 1334] },
    [component],
    dimmer(rays([x, y])),
    node(
      'content',
      { at: [x, y], size },
      ...behind.map(inPanel),
      guest !== undefined && lookOver(guest, size[1] / 2),
      face('panel', `panel-${frame}`, size),
      roof && inPanel(roof),
      inPanel(titleRibbon(title, ribbon)),
      ...children.map(inPanel),
    ),
  );
}

/** Darkens the screen behind a popup, and keeps touches from it. */
export const dimmer = (...more: Prefab[]): Prefab =>
  node(
    'mask',
    { size: [750, 1334], blocks: true },
    [has(Widget, { fill: 'screen' })],
    shape('dark', {}, (pen) => pen.rect(-2000, -2000, 4000, 4000).fill('#2A1440', 0.72)),
    ...more,
  );

/** Comes up behind the panel; the pictures end a little below its upper edge. */
const lookOver = (picture: string, edge: number): Prefab =>
  sprite('guest', { at: [0, edge - 20], anchor: [0.5, 0], picture }, [
    has(Entrance, { way: 'rise', reach: 90, delay: 0.1 }),
  ]);

/** The prefab with further components. */
export const and = (prefab: Prefab, parts: readonly Part[]): Prefab => ({
  ...prefab,
  parts: [...prefab.parts, ...parts],
});

/** A coloured plate under something that is won or paid. */
export const plate = (name: string, size: Size, tint: number, options: NodeOptions = {}): Prefab =>
  sprite(name, { ...options, size, tint, picture: 'plate' });

/** The sky with its signs that stands behind all screens of the shell, as large as any window. */
export function backdrop(): Prefab {
  const sky = sprite('sky', { size: [750, 1334], picture: 'sky' }, [has(Widget, { fill: 'screen' })]);
  const tile = sprite('tile', { size: [480, 512], picture: 'sky-signs' });
  return node('backdrop', {}, sky, node('signs', { size: [750, 1334] }, [has(Tiles)], tile));
}

/** Pale rays that turn slowly behind a panel. */
function rays(at: XY): Prefab {
  const all = Array.from({ length: 12 }, (_, i) =>
    sprite(`ray${i}`, { picture: 'ray', anchor: [0.5, 0], angle: i * 30, scale: 2 }),
  );
  return node('rays', { at, opacity: 36 }, [has(Spin)], ...all);
}

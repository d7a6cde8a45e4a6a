/** What the art kit writes and the engine reads: picture lists, figures with their moves, sound lists. */

import type { Tops } from './tops.ts';

/** Border widths of a nine-sliced picture, in design units. */
export interface Borders {
  left: number;
  top: number;
  right: number;
  bottom: number;
}

/** One baked picture: where it lies on its page, and how large it is in the game. */
export interface PictureEntry {
  /** Index into `PictureList.pages`. */
  page: number;
  /** Place and size on the page, in pixels of the page. */
  x: number;
  y: number;
  w: number;
  h: number;
  /** Size in design units. */
  width: number;
  height: number;
  /** Where the drawing's own origin lies in the picture, as shares from the lower left corner; (0.5, 0.5) when left out. */
  origin?: { x: number; y: number };
  /** Present on pictures that stretch in nine parts. */
  borders?: Borders;
  /** Where things stand on what it shows, from its upper left corner, y down. */
  tops?: Tops;
  /** Which of its cells are painted, on things that others are dropped on: row by row from above, three hexadecimal digits a row. */
  painted?: string;
  /** How much there is to see in each cell of a ground, from '0' to 'f', row by row from above. */
  busy?: string;
}

/** Rows and columns of such cells. */
export const PAINTED_CELLS = 12;
/** About so wide and high are the cells of `busy`. */
export const BUSY_CELL = 62.5;
/** Whatever takes up more than this is what everything stands before. */
export const GROUND = 300_000;

/** The list file `pictures.json` of one picture folder. */
export interface PictureList {
  folder: string;
  /** File names beside the list. */
  pages: string[];
  /** For pages with words on them, the file that has these in traditional characters. */
  traditional?: Record<number, string>;
  pictures: Record<string, PictureEntry>;
  figures: Record<string, FigureData>;
}

/** How a value moves from one key to the next; also the names that tweens take. */
export type EaseName =
  | 'linear'
  | 'quadIn'
  | 'quadOut'
  | 'quadInOut'
  | 'cubicIn'
  | 'cubicOut'
  | 'sineIn'
  | 'sineOut'
  | 'sineInOut'
  | 'expoOut'
  | 'backIn'
  | 'backOut'
  | 'bounceOut'
  | 'elasticOut'
  | 'step';

/** A joint of a figure. Lengths in design units, y up, angles in degrees counter-clockwise. */
export interface BoneData {
  name: string;
  parent?: string;
  x: number;
  y: number;
  angle?: number;
}

/** A picture that hangs on a bone. Slots are drawn in list order, first at the back. */
export interface SlotData {
  name: string;
  bone: string;
  /** Key in the figure's folder; none = nothing shown until a move shows something. */
  picture?: string;
  /** Place of the picture's origin relative to the bone. */
  x?: number;
  y?: number;
  angle?: number;
  /** 0 to 1; 1 when left out. */
  alpha?: number;
  /** Shows only while these parts of the figure have these looks: { head: 1 }. */
  when?: Readonly<Record<string, number>>;
}

/** A key of a bone: what is left out keeps the value of the rest pose. Values are added to it, scales multiply it. */
export interface BoneKey {
  t: number;
  x?: number;
  y?: number;
  angle?: number;
  scaleX?: number;
  scaleY?: number;
  /** Way to the next key; 'sineInOut' when left out. */
  ease?: EaseName;
}

/** A key of a slot: the picture changes at once, alpha runs to the next key. */
export interface SlotKey {
  t: number;
  picture?: string;
  alpha?: number;
}

/** One named move of a figure. */
export interface MoveData {
  seconds: number;
  bones?: Record<string, BoneKey[]>;
  slots?: Record<string, SlotKey[]>;
}

/** A cut-out figure with its moves, under the animation names that its level uses. */
export interface FigureData {
  /** Size of the resting figure in design units; its origin is the middle of its feet. */
  width: number;
  height: number;
  /** Where the middle of its feet is, when its node holds it elsewhere. */
  origin?: readonly [x: number, y: number];
  bones: BoneData[];
  slots: SlotData[];
  moves: Record<string, MoveData>;
  /** Played when no move was named. */
  first: string;
  /** Whose lines it speaks. */
  who?: string;
  /** How many looks each part has that can change; a figure begins with the first of each. */
  looks?: Record<string, number>;
  /** Where its parts are, y up: the middle, and for whole parts width and height. */
  places?: Record<string, readonly [x: number, y: number, width?: number, height?: number]>;
}

/** How a sound is mixed: effects vary in speed, 'win' ducks the music, 'bed' and 'music' never end. */
export type SoundClass = 'ui' | 'fx' | 'win' | 'bed' | 'music';

/** One file of a sound. */
export interface SoundPart {
  /** File name relative to the asset root. */
  file: string;
  /** Playing speed; 1 when left out. */
  rate?: number;
  /** Seconds after the start of the sound; 0 when left out. */
  at?: number;
  /** Share of its loudness, for what lies under another sound; 1 when left out. */
  volume?: number;
  /** Where this file repeats, if not where the sound does. */
  loop?: { start: number; end: number };
}

/** One named sound: its files and its length. */
export interface SoundEntry {
  class: SoundClass;
  parts: SoundPart[];
  seconds: number;
  /** Seconds in the file between which an endless sound repeats. */
  loop?: { start: number; end: number };
}

/** The list file `sounds.json` of one sound folder: sound name to sound. */
export type SoundList = Record<string, SoundEntry>;

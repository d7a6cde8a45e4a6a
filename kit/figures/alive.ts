/** People who keep one pose and live in it: they breathe, blink, talk and start with surprise. Parts of them may change their look. */
import type { BoneKey, FigureData, MoveData, SlotData } from '../../src/engine/art.ts';
import { type Drawing, pivot, stack } from '../draw/index.ts';
import {
  anchors,
  bodyOf,
  DEPTH,
  type Expression,
  expressionOf,
  headOf,
  headPieces,
  type PersonOptions,
  type PoseName,
  poseOf,
  stanceOf,
} from '../people/index.ts';
import type { Rig } from '../recipes.ts';
import { countsOf, inBody, type Layer, type Looks, layersOf, placesOf, type Worn } from './looks.ts';
import { breathe } from './moves.ts';

type Face = Partial<Expression>;

const OPEN = new Set(['open', 'half', 'wide']);
/** Mouths that speak with a smile. */
const MERRY = new Set(['smile', 'grin', 'laugh', 'smirk']);

/** The faces of one person: their own, and what each move makes of it. */
export function facesOf(options: PersonOptions): Record<string, Face> {
  const { eyes, mouth } = expressionOf(options);
  return {
    own: {},
    blink: OPEN.has(eyes) ? { eyes: 'down' } : {},
    speak: { mouth: mouth === 'wail' ? 'o' : MERRY.has(mouth) ? 'grin' : 'o' },
    gasp: eyes === 'down' ? {} : { eyes: 'wide', mouth: 'o', lift: 12 },
  };
}

/** Seconds of one breath; people of different hair are never in step. */
const breathOf = ({ hair = 'short' }: PersonOptions): number => 2.1 + (hair.length % 4) * 0.13;

/** How low a standing person sinks with a breath. */
const LOW = 0.984;

type FaceKeys = readonly (readonly [t: number, face: string])[];

export function movesOf(breath: number, heads: readonly string[]): Record<string, MoveData> {
  const blink = breath * 1.7;
  const shows = (...faces: FaceKeys): MoveData['slots'] =>
    Object.fromEntries(heads.map((head) => [head, faces.map(([t, face]) => ({ t, picture: `${head}-${face}` }))]));
  return {
    idle: {
      seconds: breath * 2,
      bones: { whole: breathe(breath, LOW, 2) },
      slots: shows([0, 'own'], [blink, 'blink'], [blink + 0.12, 'own']),
    },
    talk: {
      seconds: 1.1,
      bones: {
        whole: breathe(1.1, LOW),
        head: [{ t: 0 }, { t: 0.25, angle: 3 }, { t: 0.55, angle: -2 }, { t: 0.85, angle: 2 }, { t: 1.1 }],
      },
      slots: shows([0, 'speak'], [0.16, 'own'], [0.3, 'speak'], [0.5, 'own'], [0.64, 'speak'], [0.9, 'own']),
    },
    gasp: {
      seconds: 0.75,
      bones: {
        whole: [
          { t: 0, scaleY: 0.95, scaleX: 1.03, ease: 'quadOut' },
          { t: 0.16, y: 15, scaleY: 1.03, ease: 'quadIn' },
          { t: 0.32, scaleY: 0.96, scaleX: 1.02 },
          { t: 0.45 },
          { t: 0.75 },
        ],
      },
      slots: shows([0, 'gasp'], [0.7, 'own']),
    },
  };
}

/** Who can go somewhere. */
function walks({ pose }: PersonOptions): boolean {
  const { sits, kneels, low, lies } = poseOf(pose);
  return !(sits || kneels || low || lies || (pose && BUSY.has(pose)));
}
const BUSY = new Set<PoseName>(['hang', 'climb', 'ride', 'slump', 'trip']);

/** Small hops from foot to foot. */
const WADDLE: readonly BoneKey[] = [
  { t: 0, angle: 5 },
  { t: 0.12, y: 10, ease: 'quadIn' },
  { t: 0.24, angle: -5 },
  { t: 0.36, y: 10, ease: 'quadIn' },
  { t: 0.48, angle: 5 },
];

/** To the right and to the left. Who is seen from the front turns only the head, and shows it with its hair in one piece. */
function walking(
  { side }: PersonOptions,
  heads: ReadonlyMap<string, string>,
  hair: readonly string[],
): Record<string, MoveData> {
  const turned = (keys: readonly BoneKey[]) => keys.map((key) => ({ ...key, scaleX: -1 }));
  const aside = Object.fromEntries([
    ...[...heads].map(([head, picture]) => [head, [{ t: 0, picture }]]),
    ...(heads.size ? hair.map((name) => [name, [{ t: 0, picture: '' }]]) : []),
  ]);
  const way = (isBack: boolean): MoveData => ({
    seconds: 0.48,
    bones: {
      whole: isBack && side ? turned(WADDLE) : [...WADDLE],
      ...(isBack && !side && { head: turned([{ t: 0 }]) }),
    },
    slots: aside,
  });
  return { walk: way(side === 'left'), walkLeft: way(side !== 'left') };
}

/** Two that never show together. */
const isApart = (a: Layer, b: Layer): boolean =>
  Object.entries(a.when).some(([part, look]) => part in b.when && b.when[part] !== look);

/** Neighbours that move and show together are one picture; between them may lie what never shows with them. */
function merged(layers: readonly Layer[]): Layer[] {
  const all: Layer[] = [];
  for (const layer of layers) {
    const before = all.findLastIndex((one) => !isApart(one, layer));
    const one = all[before];
    const isOne =
      one && !one.face && !layer.face && one.on === layer.on && JSON.stringify(one.when) === JSON.stringify(layer.when);
    if (isOne) all[before] = { ...one, drawing: stack(one.drawing, layer.drawing) };
    else all.push(layer);
  }
  return all;
}

/**
 * `alive({ mood: 'smug', pose: 'hips' })`: a figure with the moves 'idle', 'talk' and 'gasp'; who stands can 'walk', and 'walkLeft'. Parts and things named in `looks`
 * and `things` can change. `faces` are drawn for each head.
 */
export function alive(
  options: PersonOptions,
  looks: Looks = {},
  things: Readonly<Record<string, Worn>> = {},
  faces = facesOf,
): Rig {
  const body = bodyOf(options);
  const stance = stanceOf(options);
  const neck: [number, number] = [0, body.shoulderY - 4];
  const layers = layersOf(options, looks, things);
  const parts: Record<string, Drawing> = {};
  const slots: SlotData[] = [];
  const heads: string[] = [];
  const hair: string[] = [];
  /** Heads from the side by their slots; moods share one. */
  const asides = new Map<string, string>();
  const profiles = new Map<string, string>();
  const bones = { ground: 'ground', whole: 'whole', head: 'head' };
  for (const { on, when, drawing, face, depth } of merged(layers)) {
    const kind = face ? 'head' : on === 'ground' ? 'shadow' : on === 'head' ? 'hair' : depth > 80 ? 'reach' : 'trunk';
    const same = slots.filter(({ name }) => name.startsWith(kind)).length;
    const name = same ? `${kind}${same + 1}` : kind;
    const shown = (part: Drawing) => (on === 'head' ? pivot(part, ...neck) : part);
    if (face) {
      heads.push(name);
      if (walks(options) && !face.turns && !face.side && !face.back) {
        const { skin, hair, hairColour, wears, as, inside, bears } = face;
        const alike = JSON.stringify([skin, hair, hairColour, wears, as, inside, bears, bodyOf(face), stanceOf(face)]);
        const picture = profiles.get(alike) ?? `${name}-aside`;
        profiles.set(alike, picture);
        asides.set(name, picture);
        const all = headPieces({ ...face, turns: 'right' }).map(({ drawing }) => drawing);
        parts[picture] ??= shown(inBody(stack(all), face, options));
      }
      for (const [key, change] of Object.entries(faces(face)))
        parts[`${name}-${key}`] = shown(inBody(headOf({ ...face, face: { ...face.face, ...change } }), face, options));
    } else parts[name] = shown(drawing);
    if (depth === DEPTH.hair) hair.push(name);
    const isAlways = Object.keys(when).length === 0;
    slots.push({ name, bone: bones[on], picture: face ? `${name}-own` : name, ...(!isAlways && { when }) });
  }
  const counts = countsOf(looks, things);
  const wide = Math.round((body.hip + 60) * 2);
  const long = Math.round(-body.headY + 90 * body.head);
  const figure: FigureData = {
    width: stance.turn === -90 ? long : wide,
    height: stance.turn === -90 ? Math.round(wide * 0.7) : long,
    bones: [
      { name: 'ground', x: 0, y: 0 },
      { name: 'whole', x: stance.x, y: -stance.y, angle: -stance.turn },
      { name: 'head', parent: 'whole', x: neck[0], y: -neck[1] },
    ],
    slots,
    moves: { ...movesOf(breathOf(options), heads), ...(walks(options) && walking(options, asides, hair)) },
    first: 'idle',
    places: { ...anchors(options), ...placesOf(layers, ['head', ...Object.keys(counts)]) },
  };
  return { parts, figure: Object.keys(counts).length ? { ...figure, looks: counts } : figure };
}

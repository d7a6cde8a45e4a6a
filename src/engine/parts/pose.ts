/** Where the parts of a figure stand at one moment of a move. Pure: the same everywhere, frame rate or not. */
import type { BoneData, BoneKey, FigureData, MoveData, SlotData, SlotKey } from '../art.ts';
import { EASES } from '../core/ease.ts';
import { identity, type Matrix, multiply } from '../core/geometry.ts';

/** A slot in the figure's space, y up, origin between its feet. */
export interface PlacedSlot {
  slot: string;
  /** Key of the picture in the figure's folder; nothing while the slot is empty. */
  key: string | undefined;
  x: number;
  y: number;
  angle: number;
  scaleX: number;
  scaleY: number;
  /** 0 to 1. */
  alpha: number;
}

const RAD = Math.PI / 180;

/** The number of the look that each part shows; 0 where nothing is said. */
export type Looks = Readonly<Record<string, number>>;

/** The figure at `t` seconds of a move, slots from the back to the front; without a move it rests. */
export function poseOf(figure: FigureData, move: string | undefined, t: number, looks: Looks = {}): PlacedSlot[] {
  const data = move === undefined ? undefined : figure.moves[move];
  const bones = bonesOf(figure, data, t);
  return figure.slots.map((slot) => {
    const placed = placeSlot(slot, bones.get(slot.bone) ?? identity(), data?.slots?.[slot.name], t);
    if (!isWorn(slot, looks)) placed.key = undefined;
    return placed;
  });
}

type Place = NonNullable<FigureData['places']>[string];

/** A figure whose node stands at one of its places, and no longer between its feet. */
export function heldBy(figure: FigureData, [left, up]: Place): FigureData {
  const { bones, places = {} } = figure;
  return {
    ...figure,
    origin: [-left, -up],
    bones: bones.map((bone) => (bone.parent === undefined ? { ...bone, x: bone.x - left, y: bone.y - up } : bone)),
    places: Object.fromEntries(
      Object.entries(places).map(([name, [x, y, ...size]]) => [name, [x - left, y - up, ...size] as const]),
    ),
  };
}

const isWorn = ({ when = {} }: SlotData, looks: Looks): boolean =>
  Object.entries(when).every(([part, look]) => (looks[part] ?? 0) === look);

function bonesOf(figure: FigureData, move: MoveData | undefined, t: number): Map<string, Matrix> {
  const placed = new Map<string, Matrix>();
  const byName = new Map(figure.bones.map((bone) => [bone.name, bone]));
  const place = (bone: BoneData): Matrix => {
    const known = placed.get(bone.name);
    if (known) return known;
    placed.set(bone.name, identity());
    const parent = bone.parent === undefined ? undefined : byName.get(bone.parent);
    const own = turned(bone, move?.bones?.[bone.name], t);
    const matrix = parent ? multiply(place(parent), own) : own;
    placed.set(bone.name, matrix);
    return matrix;
  };
  for (const bone of figure.bones) place(bone);
  return placed;
}

/** A bone's rest place with what the move adds to it. */
function turned(bone: BoneData, keys: readonly BoneKey[] | undefined, t: number): Matrix {
  let [x, y, angle, scaleX, scaleY] = [bone.x, bone.y, bone.angle ?? 0, 1, 1];
  const between = keys && keysAround(keys, t);
  if (between) {
    const [from, to] = between;
    const done = share(from, to, t, EASES[from.ease ?? 'sineInOut']);
    const mix = (a = 0, b = 0) => a + (b - a) * done;
    x += mix(from.x, to.x);
    y += mix(from.y, to.y);
    angle += mix(from.angle, to.angle);
    scaleX = mix(from.scaleX ?? 1, to.scaleX ?? 1);
    scaleY = mix(from.scaleY ?? 1, to.scaleY ?? 1);
  }
  const cos = Math.cos(angle * RAD);
  const sin = Math.sin(angle * RAD);
  return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y };
}

function placeSlot(slot: SlotData, bone: Matrix, keys: readonly SlotKey[] | undefined, t: number): PlacedSlot {
  const { x = 0, y = 0, angle = 0 } = slot;
  const cos = Math.cos(angle * RAD);
  const sin = Math.sin(angle * RAD);
  const m = multiply(bone, { a: cos, b: sin, c: -sin, d: cos, tx: x, ty: y });
  const scaleX = Math.hypot(m.a, m.b);
  let key = slot.picture;
  for (const k of keys ?? []) if (k.t <= t && k.picture !== undefined) key = k.picture;
  return {
    slot: slot.name,
    key: key || undefined,
    x: m.tx,
    y: m.ty,
    angle: Math.atan2(m.b, m.a) / RAD,
    scaleX,
    scaleY: scaleX ? (m.a * m.d - m.b * m.c) / scaleX : 0,
    alpha: alphaAt(keys, t) ?? slot.alpha ?? 1,
  };
}

function alphaAt(keys: readonly SlotKey[] | undefined, t: number): number | undefined {
  const between = keysAround(keys?.filter((key) => key.alpha !== undefined) ?? [], t);
  if (!between) return undefined;
  const [{ alpha: from = 1 }, { alpha: to = 1 }] = between;
  return from + (to - from) * share(between[0], between[1], t);
}

/** The keys before and after a moment; the first and the last hold beyond their ends. */
function keysAround<K extends { t: number }>(keys: readonly K[], t: number): [K, K] | undefined {
  let before = keys[0];
  if (!before) return undefined;
  for (const key of keys) {
    if (key.t > t) return [before, key.t > before.t ? key : before];
    before = key;
  }
  return [before, before];
}

function share(from: { t: number }, to: { t: number }, t: number, ease = EASES.linear): number {
  return to.t > from.t ? ease(Math.min(Math.max((t - from.t) / (to.t - from.t), 0), 1)) : 0;
}

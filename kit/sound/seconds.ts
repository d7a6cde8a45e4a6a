/** How long sounds last, told from their recipes: the baked files are made to fit. */
import type { Layer, LayeredSound } from './recipe.ts';

/** Length of a sound, or the time after which an endless one repeats. */
export function soundSeconds([kind, ...layers]: LayeredSound): number {
  return loopSeconds(kind) ?? Math.round(Math.max(...layers.map(layerEnd)) * 1000) / 1000;
}

/** Length of an endless background; nothing for other classes. */
export const loopSeconds = (kind: LayeredSound[0]): number | undefined =>
  kind.startsWith('bed:') ? Number(kind.slice(4)) : undefined;

/** Moment in the sound at which a layer is over. */
export function layerEnd(layer: Layer): number {
  const { at = 0 } = layer;
  if (layer.kind !== 'notes') return at + layer.t;
  return at + Math.max(...layer.notes.map((note) => note.at + note.len)) + layer.tail;
}

/** Time over which the end of a sound is faded: instruments are damped softly, so is what would break off; strokes have ended by themselves. */
export function fadeSeconds([, ...layers]: LayeredSound): number {
  const last = layers.reduce((a, b) => (layerEnd(b) > layerEnd(a) ? b : a), layers[0] as Layer);
  if (last.kind === 'notes') return Math.max(0.015, last.tail * 0.6);
  const isStroke = last.kind === 'recording' || (last.kind !== 'vox' && (last.k ?? 2) >= 1);
  return isStroke ? 0.015 : 0.08;
}

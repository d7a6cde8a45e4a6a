/** Names of the form 'asset=key': which picture or figure a node shows. */
import type { Borders } from '../../engine/art.ts';

export interface AssetSpec {
  folder: string;
  /** Name in that folder. */
  name: string;
  borders?: Borders;
  /** Move that a figure starts with. */
  move?: string;
}

/** Reads the part before "="; nothing for a name without one. */
export function assetOf(nodeName: string, ownFolder: string): AssetSpec | undefined {
  const at = nodeName.indexOf('=');
  if (at < 0) return undefined;
  const [asset = '', ...more] = nodeName.slice(0, at).split(',');
  const spec: AssetSpec = { ...locate(asset, ownFolder) };
  const numbers = more.map(Number);
  if (numbers.length === 4 && numbers.every((n) => Number.isFinite(n))) {
    const [left = 0, top = 0, right = 0, bottom = 0] = numbers;
    spec.borders = { left, top, right, bottom };
  } else if (more[0]) spec.move = more[0];
  return spec;
}

/** 'c.dg' is common, 'f18825.001' and '3013.41' lie in another level's folder, everything else in the own one. */
function locate(asset: string, ownFolder: string): { folder: string; name: string } {
  const dot = asset.indexOf('.');
  const head = asset.slice(0, dot);
  const name = asset.slice(dot + 1);
  if (dot > 0 && head === 'c') return { folder: 'common', name };
  if (dot > 0 && /^f?\d+$/.test(head)) return { folder: head.startsWith('f') ? head : `f${head}`, name };
  return { folder: ownFolder, name: asset };
}

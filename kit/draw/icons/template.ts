/** Icons ready to be drawn in any size: coloured, with a silhouette for the outline and a measured box. */
import { type Box, EMPTY, intersection, isEmpty, union } from '../box.ts';
import { C } from '../colour.ts';
import { idOf } from '../shape.ts';
import { tinted } from './duotone.ts';
import { measure } from './measure.ts';
import { OWN_ICONS, type OwnIcon } from './own.ts';
import { recoloured } from './recoloured.ts';
import { hasIcon, type Icon, type IconSet, readIcon } from './store.ts';

export interface Template {
  id: string;
  body: string;
  /** What the outline runs around: the body without steam and glow. */
  silhouette: string;
  /** Around the silhouette. */
  box: Box;
  /** Around all that is painted. */
  reach: Box;
}

const SETS: Record<string, IconSet> = { noto: 'noto', ph: 'ph', fluent: 'fluent-emoji-flat' };
const templates = new Map<string, Template>();

/** Leaves out what would get stray lines in the outline: steam, glow and anything else that is half transparent. */
function solid(body: string): string {
  const fading = [...body.matchAll(/<(radial|linear)Gradient id="([^"]+)".*?<\/\1Gradient>/gs)]
    .filter(([text]) => /stop-opacity="0"/.test(text))
    .map(([, , id]) => id);
  let rest = body
    .replace(/<(path|circle|ellipse|g)\b[^>]*\bopacity="[^"]*"[^>]*\/>/g, '')
    .replace(/ stroke-width="0"/g, '');
  for (const id of fading) {
    rest = rest.replace(new RegExp(`<(path|circle|ellipse|use)\\b[^>]*url\\(#${id}\\)[^>]*/>`, 'g'), '');
  }
  return rest;
}

/** Glass things: the outline runs around the glass, not only around what is in it. */
const SEE_THROUGH = new Set(['alembic', 'jar', 'petri-dish']);

/** Ids made unique to the icon, so that many icons can stand in one picture. */
function ownIds(svg: string, prefix: string): string {
  return svg
    .replace(/ id="([^"]+)"/g, ` id="${prefix}$1"`)
    .replace(/url\(#([^)]+)\)/g, `url(#${prefix}$1)`)
    .replace(/(?:xlink:)?href="#([^"]+)"/g, `href="#${prefix}$1"`);
}

/** Drops shapes that lie outside the icon's frame: some drawings carry leftovers there. */
function inFrame({ body, ...frame }: Icon): string {
  const { x, y, width, height } = measure(body);
  const slack = frame.width * 0.1;
  const tidy = x > -slack && y > -slack && x + width < frame.width + slack && y + height < frame.height + slack;
  if (tidy) return body;
  return body.replace(/<(path|circle|ellipse)\b[^>]*\/>/g, (tag) =>
    isEmpty(intersection(measure(tag), frame)) ? '' : tag,
  );
}

/** People and hands of the packages are yellow; here they have skin. */
const SKINNED = '-light-skin-tone';

function bodyOf(set: IconSet, icon: string): string {
  if (set === 'noto' && Object.hasOwn(OWN_ICONS, icon)) return OWN_ICONS[icon as OwnIcon]().svg;
  return inFrame(readIcon(set, set === 'noto' && hasIcon(set, icon + SKINNED) ? icon + SKINNED : icon));
}

/** The icon by its name in recipes: 'red-apple', 'ph:vault', 'fluent:teapot'. */
export function template(name: string, tint?: string, second?: string): Template {
  const key = `${name} ${tint} ${second}`;
  const known = templates.get(key);
  if (known) return known;
  const [source = '', icon = ''] = name.includes(':') ? name.split(':') : ['noto', name];
  const set = SETS[source];
  if (!set || !icon) throw new Error(`unknown icon source in "${name}": use a plain name, ph: or fluent:`);
  const line = set === 'ph';
  const id = idOf(line ? `${name} ${tint ?? C.orange} ${second}` : tint ? key : name);
  const body = bodyOf(set, line && !/-(duotone|fill|bold)$/.test(icon) ? `${icon}-duotone` : icon);
  const own = ownIds(line || !tint ? body : recoloured(body, tint), id);
  const parts = line
    ? tinted(body, tint ?? C.orange, second)
    : { body: own, silhouette: SEE_THROUGH.has(icon) ? own.replace(/ opacity="[^"]*"/g, '') : solid(own) };
  const box = measure(parts.silhouette);
  if (box === EMPTY) throw new Error(`icon "${name}" paints nothing solid`);
  const made = { id, ...parts, box, reach: union([box, measure(parts.body)]) };
  templates.set(key, made);
  return made;
}

/** Follows the tips as they are offered while a level is won: what each speaks of can be seen, and can be done by then. */
import type { Move, TipText } from '../../common/contract.ts';
import { doubleFingerScaleCtl } from '../../common/hands/doubleFingerScaleCtl.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import { boxContains } from '../../engine/core/geometry.ts';
import type { Node } from '../../engine/scene/Node.ts';
import type { PlayedLevel } from '../play.ts';

/** Asks for every tip that a player may be offered on the way to the win. */
export async function followTips({ g, levels, component }: PlayedLevel, win: readonly Move[]): Promise<string[]> {
  const level = component as SceneLevel;
  const faults: string[] = [];
  const seen = new Set<Node | string>();
  const zoom = level.dict.imgParentNode?.get(doubleFingerScaleCtl);
  for (const move of win) {
    const next = level.tipHelper?.next;
    const target = level.tipTarget;
    if (next !== undefined && target && zoom?.map && !seen.has(next) && isBelow(target, zoom.map)) {
      const before = zoom.map.position;
      level.func_getTips();
      await g.run(0.5);
      const { x, y, width, height } = target.worldBox();
      if (!boxContains(zoom.node.worldBox(), { x: x + width / 2, y: y + height / 2 }))
        faults.push(`the tip for '${target.key}' speaks of something outside the picture's window`);
      level.tipHelper?.hide();
      zoom.map.setPosition(before.x, before.y);
    }
    if (next !== undefined) seen.add(next);
    try {
      await g.move(move, () => levels.level);
    } catch {
      return faults;
    }
  }
  return faults;
}

function isBelow(node: Node, top: Node): boolean {
  for (let at: Node | undefined = node; at; at = at.parent) if (at === top) return true;
  return false;
}

/** A step of a level: what it is known by, and what has to be done before. */
interface Step {
  names: readonly string[];
  needs: readonly string[];
}

/** Tips that are offered while another one, further down, has to be followed first. */
export function tooEarly(options: unknown, tips: readonly TipText[]): string[] {
  const steps = stepsIn(options);
  const order = tips.filter((tip) => tip.tips).map(({ id }) => String(id));
  const firstOf = (needs: readonly string[], known = new Set<string>()): string[] =>
    needs.flatMap((need) => {
      if (known.has(need)) return [];
      known.add(need);
      const makers = steps.filter(({ names }) => names.includes(need));
      if (!makers.length) return [need];
      // One of several ways is enough.
      if (makers.length > 1) return [];
      return makers.flatMap(({ names, needs: more }) => [...names, ...firstOf(more, known)]);
    });
  return order.flatMap((id, place) => {
    const own = steps.filter(({ names }) => names.includes(id));
    const before = own.length === 1 ? firstOf(own[0]?.needs ?? []) : [];
    return before
      .filter((other) => order.indexOf(other) > place)
      .map((other) => `the tip for '${id}' is offered before that for '${other}', which has to be done first`);
  });
}

/** Rules, and tables of what things need by their ids. */
function stepsIn(data: unknown, key = ''): Step[] {
  if (Array.isArray(data)) return data.flatMap((one) => stepsIn(one));
  if (typeof data !== 'object' || data === null) return [];
  const { needs, find, id, done, bares } = data as Record<string, unknown>;
  const names = [
    find,
    id,
    done,
    ...[bares ?? []].flat().map(String),
    ...(find || id || done || bares ? [] : [key]),
  ].filter((name) => typeof name === 'string' && name);
  const own = Array.isArray(needs) ? [{ names: names as string[], needs: needs as string[] }] : [];
  const plain = !own.length && (find || id || done) ? [{ names: names as string[], needs: [] }] : [];
  // FindOptions.needs: by the id of the thing.
  const byId =
    typeof needs === 'object' && needs !== null && !Array.isArray(needs)
      ? Object.entries(needs).map(([name, list]) => ({ names: [name], needs: list as string[] }))
      : [];
  return [...own, ...plain, ...byId, ...Object.entries(data).flatMap(([name, one]) => stepsIn(one, name))];
}

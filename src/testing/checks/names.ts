/** Looks up every name that a level's data uses: nodes, lines, sounds, moves of figures. */
import { ZcTipType } from '../../common/hands/ZcTipHelper.ts';
import type { SceneLevel } from '../../common/level/SceneLevel.ts';
import type { Mention } from '../../common/telling/Cue.ts';
import { mentionsIn } from '../../common/telling/mentions.ts';
import { ReplyDuelLevel } from '../../common/word/ReplyDuelLevel.ts';
import { TurnLevel } from '../../common/word/TurnLevel.ts';
import type { Sound } from '../../engine/host.ts';
import { Skeleton } from '../../engine/parts/Skeleton.ts';
import type { Node } from '../../engine/scene/Node.ts';

/** What a level tells its template: its options, and who speaks where it has a class of its own. */
const DATA = ['options', 'asker', 'answerer'] as const;

export const mentionsOf = (level: SceneLevel): Mention[] => [
  ...DATA.flatMap((field) => mentionsIn((level as Partial<Record<(typeof DATA)[number], unknown>>)[field])),
  ...(level instanceof ReplyDuelLevel ? mentionsIn(reactionsOf(level)) : []),
];

/** The steps that a duel makes as it goes, for every way in which it may stand. */
function reactionsOf({ options, totalNum }: ReplyDuelLevel): unknown[] {
  const { before, right, wrong, score } = options;
  const most = score?.kind === 'hearts' ? score.hearts : totalNum;
  return Array.from({ length: totalNum }, (_, i) => i + 1).flatMap((step) => [
    typeof before === 'function' && before(step),
    ...Array.from({ length: Math.min(step, most) + 1 }, (_, wrongs) => {
      const now = { step, wrongs, rights: step - wrongs };
      return [
        now.rights && typeof right === 'function' && right({ ...now, reply: 'a' }),
        ...['b', 'c'].map((reply) => wrongs && typeof wrong === 'function' && wrong({ ...now, reply })),
      ];
    }),
  ]);
}

/** Names that nothing bears. */
export async function unknownNames(level: SceneLevel, sound: Sound): Promise<string[]> {
  const [own, common] = await Promise.all([sound.load(level.ownFolder), sound.load('common')]);
  const lines = level.texts?.lines ?? {};
  const isKnown = (mention: Mention): boolean => {
    const { kind, name } = mention;
    if (kind === 'line') return name in lines;
    if (kind === 'sound') return name in lines || name in own;
    if (kind === 'effect') return name in common;
    const nodes = nodesNamed(level.node, kind === 'move' ? mention.figure : name);
    if (kind === 'node') return nodes.length > 0;
    // A missing figure is told as a missing node.
    return !nodes.length || nodes.some((node) => name in (node.getBelow(Skeleton)?.figure?.moves ?? {}));
  };
  const faults = mentionsOf(level)
    .filter((mention) => !isKnown(mention))
    .map((mention) =>
      mention.kind === 'move'
        ? `${mention.figure} has no move '${mention.name}'`
        : `there is no ${mention.kind} '${mention.name}'`,
    );
  return [...new Set(faults)];
}

/** What the level's `index.ts` tells its template. */
export const optionsOf = (level: SceneLevel): unknown => (level as { options?: unknown }).options;

/** Lines that nothing says: neither play nor data know them. Replies hang on their buttons. */
export function unsaidLines(level: SceneLevel, heard: ReadonlySet<string>): string[] {
  const { lines = {}, buttons = {} } = level.texts ?? {};
  if (level instanceof TurnLevel) return [];
  // Answers to what is wrong, which no play may come to.
  const { refusals = [] } = level as { refusals?: readonly string[] };
  const known = new Set(['lost', ...Object.keys(buttons), ...refusals, ...namesOf(level)]);
  // A class of the level's own says lines that no play may come to.
  for (const [, name = ''] of String(level.constructor).matchAll(/['"`](\w+)['"`]/g)) known.add(name);
  const bare = (name: string) => name.replace(/^(not|soon|late|won(?=\d))/, '');
  return Object.entries(lines).flatMap(([name, [, text]]) =>
    heard.has(text) || [name, bare(name), bare(name).replace(/[a-z?]$/, '')].some((one) => known.has(one))
      ? []
      : [`nobody says the line '${name}'`],
  );
}

/** Tips of a won level that nothing bears the ids of; none was ever withdrawn. Numbered rounds may leave the last one. */
export function idleTips(level: SceneLevel): string[] {
  const known = namesOf(level);
  const ids = (level.texts?.tips ?? []).map(({ id }) => String(id));
  const rounds = ids.every((id, i) => id === String(i + 1)) ? ids.at(-1) : undefined;
  // Circles without a target are not even drawn.
  const left = level.tipHelper?.type === ZcTipType.green ? ids : (level.tipHelper?.idList ?? []);
  // The tip for an answer of a verdict has a 'v' before the answer's own id.
  const isKnown = (id: string) =>
    id.split('+').every((one) => known.has(one) || known.has(one.replace(/^v(?=\d)/, '')));
  return left.filter((id) => !isKnown(id) && id !== rounds).map((id) => `the tip for '${id}' speaks of nothing`);
}

/** All that data and nodes of a level are called. */
function namesOf(level: SceneLevel): Set<string> {
  const names = new Set(wordsIn(optionsOf(level)));
  level.node.walk(({ key }) => void names.add(key.replace(/_.*/, '')).add(key));
  return names;
}

/** Every text and every key in plain data. */
const wordsIn = (data: unknown): string[] =>
  typeof data === 'string'
    ? [data]
    : typeof data === 'function'
      ? mentionsIn(data).map(({ name }) => name)
      : typeof data === 'object' && data !== null
        ? [...Object.keys(data), ...Object.values(data).flatMap(wordsIn)]
        : [];

/** Notes which names somebody looks up; answers those that several nodes of one scene bear. */
export function watchNames(root: Node): () => string[] {
  const read = new Set<string>();
  const level = root.components[0] as SceneLevel;
  level.dict = new Proxy(level.dict, {
    get(dict, name) {
      if (typeof name === 'string') read.add(name);
      return Reflect.get(dict, name) as unknown;
    },
  });
  const bearers = new Map<string, Node[]>();
  for (const node of root.named()) bearers.set(node.key, [...(bearers.get(node.key) ?? []), node]);
  return () => {
    for (const { kind, name } of mentionsOf(level)) if (kind === 'node') read.add(name.split('/')[0] ?? '');
    return [...read].flatMap((name) => {
      const scenes = (bearers.get(name) ?? []).map(sceneOf);
      const twice = scenes.find((scene, i) => scenes.indexOf(scene) !== i);
      return twice ? [`several nodes are called '${name}', and somebody looks for one`] : [];
    });
  };
}

/** Scenes and pages may have nodes of the same names: the open one is meant. */
function sceneOf(node: Node): Node | undefined {
  let at: Node | undefined = node;
  while (at?.parent && !HOLDERS.includes(at.parent.key)) at = at.parent;
  return at;
}
const HOLDERS = ['scene', 'scenes', 'pvContent'];

/** Every node that a name or path may mean. */
export function nodesNamed(root: Node, path: string): Node[] {
  const [first = '', ...rest] = path.split('/');
  const bearers = root.named().filter(({ key }) => key === first);
  return bearers.flatMap((node) => (rest.length ? (node.child(rest.join('/')) ?? []) : node));
}

/** The rules of pouring: which pours are allowed, and which of them lead to bottles of one kind each. */

/** Layers of a bottle, the top one first; 0 is empty, and liquid rests on the bottom. */
export type Layers = readonly number[];

/** From one bottle into another, by their places. */
export type Pour = readonly [from: number, to: number];

/** The layers of one colour that lie on top. */
export function topRun(bottle: Layers): { index: number; colour: number }[] {
  const first = bottle.findIndex((colour) => colour > 0);
  const colour = bottle[first] ?? 0;
  if (!colour) return [];
  const end = bottle.findIndex((one, i) => i > first && one !== colour);
  return bottle.slice(first, end < 0 ? undefined : end).map((_, i) => ({ index: first + i, colour }));
}

const emptyIn = (bottle: Layers): number => bottle.filter((colour) => !colour).length;

const isPure = (bottle: Layers): boolean => bottle.every((colour) => colour > 0 && colour === bottle[0]);

/** How many layers flow; 0 when the pour is refused. */
export function layersThatFlow(from: Layers, to: Layers): number {
  const run = topRun(from);
  const [top] = topRun(to);
  if (!run.length || (top && top.colour !== run[0]?.colour)) return 0;
  return Math.min(run.length, emptyIn(to));
}

/** Both bottles after a pour. */
export function poured(from: Layers, to: Layers): [from: number[], to: number[]] {
  const flowing = layersThatFlow(from, to);
  const run = topRun(from).slice(0, flowing);
  const [less, more] = [[...from], [...to]];
  const room = emptyIn(to);
  for (const [i, { index, colour }] of run.entries()) {
    less[index] = 0;
    more[room - 1 - i] = colour;
  }
  return [less, more];
}

/** Pours that change anything: a bottle of one colour is not carried into an empty one. */
export function usefulPours(bottles: readonly Layers[]): Pour[] {
  return bottles.flatMap((from, i) =>
    bottles.flatMap((to, j): Pour[] => {
      if (i === j || isPure(from) || !layersThatFlow(from, to)) return [];
      const isMoveOnly = emptyIn(to) === to.length && topRun(from).length + emptyIn(from) === from.length;
      return isMoveOnly ? [] : [[i, j]];
    }),
  );
}

const isDone = (bottles: readonly Layers[]): boolean =>
  bottles.every((bottle) => isPure(bottle) || bottle.every((colour) => !colour));

/** Pours that finish all bottles; nothing when there are none. */
export function solvePouring(bottles: readonly Layers[], seen = new Set<string>()): Pour[] | undefined {
  if (isDone(bottles)) return [];
  const key = bottles.map(String).sort().join('|');
  if (seen.has(key)) return undefined;
  seen.add(key);
  // Onto its own colour, and all of it, is what a careful hand tries first.
  const worth = ([i, j]: Pour): number => {
    const [from = [], to = []] = [bottles[i], bottles[j]];
    return (topRun(to).length ? 2 : 0) + (layersThatFlow(from, to) === topRun(from).length ? 1 : 0);
  };
  for (const [i, j] of usefulPours(bottles).sort((a, b) => worth(b) - worth(a))) {
    const [from, to] = poured(bottles[i] ?? [], bottles[j] ?? []);
    const next = bottles.map((bottle, at) => (at === i ? from : at === j ? to : bottle));
    const rest = solvePouring(next, seen);
    if (rest) return [[i, j], ...rest];
  }
  return undefined;
}

/** Packs rectangles onto pages, tightly and always in the same way. */

export interface Size {
  width: number;
  height: number;
}

export interface Packed<T extends Size> {
  width: number;
  height: number;
  places: { item: T; x: number; y: number }[];
}

/** The upper rim of what is filled so far: from `x` on the page is full down to `y`. */
interface Step {
  x: number;
  y: number;
  width: number;
}

/** The lowest place on the rim that is wide enough; the leftmost of equal ones. */
function findPlace(rim: Step[], size: Size, page: Size): { index: number; y: number } | undefined {
  let best: { index: number; y: number } | undefined;
  for (let index = 0; index < rim.length; index++) {
    const start = rim[index] as Step;
    if (start.x + size.width > page.width) break;
    let y = 0;
    for (const step of rim.slice(index)) {
      if (step.x >= start.x + size.width) break;
      y = Math.max(y, step.y);
    }
    if (y + size.height <= page.height && (!best || y < best.y)) best = { index, y };
  }
  return best;
}

function raise(rim: Step[], index: number, { width, height }: Size, y: number): Step[] {
  const x = rim[index]?.x ?? 0;
  const covered = rim.flatMap((step) => {
    const left = Math.max(step.x, x + width);
    const right = step.x + step.width;
    if (step.x < x) return [step];
    return right > left ? [{ ...step, x: left, width: right - left }] : [];
  });
  const raised = [...covered, { x, y: y + height, width }].sort((a, b) => a.x - b.x);
  return raised.reduce<Step[]>((steps, step) => {
    const last = steps.at(-1);
    if (last && last.y === step.y) last.width += step.width;
    else steps.push({ ...step });
    return steps;
  }, []);
}

/** Fills one page; returns what did not fit. */
function fillPage<T extends Size>(items: readonly T[], limit: Size): { page: Packed<T>; rest: T[] } {
  let rim: Step[] = [{ x: 0, y: 0, width: limit.width }];
  const page: Packed<T> = { width: 0, height: 0, places: [] };
  const rest: T[] = [];
  for (const item of items) {
    const place = findPlace(rim, item, limit);
    if (!place) {
      rest.push(item);
      continue;
    }
    const x = rim[place.index]?.x ?? 0;
    rim = raise(rim, place.index, item, place.y);
    page.places.push({ item, x, y: place.y });
    page.width = Math.max(page.width, x + item.width);
    page.height = Math.max(page.height, place.y + item.height);
  }
  return { page, rest };
}

/** Packs everything onto as few pages of at most `most` by `most` as it takes, each as small as it can be. */
export function pack<T extends Size>(items: readonly T[], most: number): Packed<T>[] {
  let left = [...items].sort((a, b) => b.height - a.height || b.width - a.width);
  const tooLarge = left.find((item) => Math.max(item.width, item.height) > most);
  if (tooLarge) throw new Error(`${tooLarge.width} × ${tooLarge.height} does not fit on a page of ${most}`);
  const pages: Packed<T>[] = [];
  while (left.length) {
    const widest = Math.max(...left.map((item) => item.width));
    const widths = Array.from({ length: 24 }, (_, i) => widest + Math.ceil(((most - widest) * i) / 23));
    const tries = widths.map((width) => fillPage(left, { width, height: most }));
    const area = ({ page }: { page: Packed<T> }) => page.width * page.height;
    const best = tries.reduce((a, b) => ((b.rest.length - a.rest.length || area(b) - area(a)) < 0 ? b : a));
    pages.push(best.page);
    left = best.rest;
  }
  return pages;
}

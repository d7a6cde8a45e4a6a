/** The passage of a radical level: its characters, still pale or landed, in a list that may scroll. */
import type { Point } from '../../engine/core/geometry.ts';
import { Label } from '../../engine/parts/Label.ts';
import { ScrollView } from '../../engine/parts/ScrollView.ts';
import type { Node } from '../../engine/scene/Node.ts';
import { cloneNode } from '../../engine/scene/prefab.ts';
import { game } from '../../framework/services.ts';

/** Milliseconds of a frame that a long passage may take while it is written. */
const SLICE = 10;
/** Characters in a line. */
export const COLUMNS = 12;
const WRONG = '#FF5A4F';
/** No line begins with one of these. */
const STOPS = '，。？！：；、';

interface PassageNodes {
  /** Holds the list; what flies there flies in it. */
  panel: Node;
  list: Node;
  scroll: Node | undefined;
  /** A character, pale. */
  template: Node;
  /** Shown where the player has to find out which character it is. */
  gap: Node | undefined;
}

export class Passage {
  constructor(
    private readonly nodes: PassageNodes,
    private readonly colour: string,
    private readonly gaps: ReadonlySet<string> = new Set(),
    /** How large a character sets off. */
    private readonly flying = 5,
  ) {}

  /** Writes the characters; a long passage takes several frames. */
  framingLoad(characters: readonly string[], done: () => void, at = 0): void {
    const { list, template } = this.nodes;
    const begin = game.host.now();
    let next = at;
    while (next < characters.length && game.host.now() - begin <= SLICE) {
      const w = characters[next] ?? '';
      const isLast = list.children.length % COLUMNS === COLUMNS - 1;
      const breaks = isLast && !STOPS.includes(w) && STOPS.includes(characters[next + 1] ?? w);
      const label = write(cloneNode(template), breaks ? ' ' : w);
      if (breaks) Object.assign(label.data, { over: true, finish: true });
      else next++;
      list.addChild(label);
      label.active = true;
      if (label.name === w && this.gaps.has(w)) this.empty(label);
    }
    if (next < characters.length) list.after(0, () => this.framingLoad(characters, done, next));
    else done();
  }

  /** Characters on which nothing has been spent yet, in order. */
  get missing(): string[] {
    return this.nodes.list.children.filter(({ data }) => !data.over).map(({ name }) => name);
  }

  get isComplete(): boolean {
    return this.nodes.list.children.every(({ data }) => data.over && data.finish);
  }

  /** Clauses, each up to its punctuation, that are whole again: by their number in the text, from 1. */
  get clauses(): number[] {
    const places = this.nodes.list.children;
    const ends = places.flatMap(({ name }, i) => ('，。？！：'.includes(name) ? [i] : []));
    return ends.flatMap((end, i) =>
      places.slice((ends[i - 1] ?? -1) + 1, end).every(({ data }) => data.finish) ? [i + 1] : [],
    );
  }

  /** Takes the first free place of a character. */
  claim(w: string): Node | undefined {
    const place = this.nodes.list.children.find(({ name, data }) => name === w && !data.over);
    if (place) place.data.over = true;
    return place;
  }

  /** A wrong character falls off its place, which can be taken again. */
  drop(place: Node): void {
    this.empty(place);
    place.data.over = false;
  }

  private empty(place: Node): void {
    const label = place.get(Label);
    if (label) label.text = '';
    if (!this.nodes.gap) return;
    const gap = cloneNode(this.nodes.gap);
    gap.name = 'gap';
    gap.active = true;
    gap.setPosition(0, 0);
    place.addChild(gap);
  }

  /** A character flies from a point of the screen to its place; `w` is another one than belongs there. */
  land(place: Node, from: Point, done: () => void, w = place.name): void {
    const { panel, scroll, template } = this.nodes;
    scroll?.get(ScrollView)?.reveal(place);
    const flying = write(cloneNode(template), w);
    panel.addChild(flying);
    this.ink(flying);
    const glyph = flying.get(Label);
    if (glyph) glyph.style = { outline: { colour: '#FFFFFF', width: 5 } };
    flying.active = true;
    flying.zIndex = 50;
    flying.scale = this.flying;
    const start = panel.toLocal(from);
    flying.setPosition(start.x, start.y);
    const end = panel.toLocal(place.toWorld());
    flying
      .tween()
      .to(0.8, { x: end.x, y: end.y, scale: 1 })
      .call(() => {
        flying.destroy();
        place.child('gap')?.destroy();
        const label = place.get(Label);
        if (label) label.text = w;
        place.data.finish = w === place.name;
        this.ink(place, w === place.name ? this.colour : WRONG);
        done();
      })
      .start();
  }

  private ink(node: Node, colour = this.colour): void {
    const label = node.get(Label);
    if (label) label.colour = colour;
  }
}

function write(node: Node, w: string): Node {
  node.name = w;
  const label = node.get(Label);
  if (label) label.text = w;
  return node;
}

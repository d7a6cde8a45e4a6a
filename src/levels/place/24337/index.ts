import {
  change,
  cutTo,
  effect,
  hide,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  type Rule,
  say,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

/** Of every two who have the word again one takes a load off the boy's head. */
const unloads = change('tower', (tower) => {
  const loads = tower.children.filter((load) => load.active && load.name.startsWith('load'));
  const top = loads.pop();
  if (top) top.active = false;
  // Nobody needs a table on his head for nothing.
  if (!loads.length)
    for (const part of [tower, ...['legs', 'errands'].map((name) => tower.parent?.child(name))])
      if (part) part.active = false;
});

/** Seconds in which the last line has been read. */
const READ = 2.4;
const ELEVEN = Array.from({ length: 11 }, (_, i) => i + 1);

const TAKEN = { on: 'padding', needs: ELEVEN.map(String), uses: true } as const;

/** Twelve banners have lost the same word, and each was made of its shop. The last one keeps the boy warm. */
export const options: PlaceListOptions = {
  items: {
    ...Object.fromEntries(
      ELEVEN.map((id): [number, Placed] => [id, { onto: `shop${id}`, runs: id % 2 ? [unloads] : [] }]),
    ),
    12: { onto: 'shop12', needs: ['padding'], later: 'padding' },
  },
  // Taken off with a finger, it comes into the tray.
  rules: [{ ...TAKEN, done: 'padding', runs: [hide('padding'), effect('pop')] }],
  closing: [say('sorry'), cutTo('lane')],
};

export default class Level24337 extends PlaceListLevel {
  static readonly items = options.items;
  override options = { ...options, rules: [...(options.rules ?? []), this.carriedHome()] };

  /** The tray is empty, and one sign still has a hole. */
  protected override settle(id: string, item: Placed, place: Node): void {
    super.settle(id, item, place);
    if (!ELEVEN.every((one) => this.isDone(String(one)))) return;
    this.node.after(READ, () => {
      if (!this.isDone('padding')) this.say('missing');
    });
  }

  /** Straight from his chest to the bed it has its place. */
  private carriedHome(): Rule {
    const arrive = (_performer: unknown, _scope: unknown, next: () => void) => {
      const home = this.find('imgNode')?.child('12');
      this.reach.rules.done.add('padding');
      if (home) this.settle('12', { ...options.items[12] }, home);
      next();
    };
    return { ...TAKEN, do: 'drop', onto: 'shop12', runs: [hide('padding'), arrive] };
  }
}

import {
  cutTo,
  effect,
  hide,
  type Placed,
  PlaceListLevel,
  type PlaceListOptions,
  pause,
  type Step,
  show,
  wear,
} from '../../../common/place/index.ts';
import type { Node } from '../../../engine/scene/Node.ts';

const of = (who: string, grows: string, ...ids: number[]) =>
  Object.fromEntries(ids.map((id): [number, Placed] => [id, { who, needs: [grows] }]));
/** Somebody grows up in a minute. */
const grow = (i: number): Placed => ({
  onto: `touch_${i}`,
  first: [effect('magic'), show(`eff${i}`), pause(0.7), hide(`eff${i}`)],
  runs: [show([`node_${i}`, ...(i < 3 ? [`sky${i}`] : [])])],
});

/** The umbrella is returned twenty years too early: sun, moon and milk have to help. */
export const options: PlaceListOptions = {
  items: {
    37: grow(1),
    ...of('node_1', '37', 38, 40, 41, 42),
    36: { ...grow(2), runs: [show(['node_2', 'sky2', 'mud'])] },
    ...of('node_2', '36', 30, 33, 34, 35),
    29: { ...grow(3), runs: [show(['node_3', 'leak'])] },
    ...of('node_3', '29', 24, 25, 26, 27, 28),
    26: { who: 'node_3', needs: ['29'], runs: [wear('xian', 'milk', 0)] },
    // What somebody lacks is seen on them until it comes.
    28: { who: 'node_3', needs: ['29'], runs: [hide('leak', 0.3)] },
    31: { who: 'node_2', needs: ['36'], runs: [hide('mud', 0.3)] },
    32: { who: 'node_2', needs: ['36'], runs: [wear('bai', 'sprout', 0)] },
    39: { who: 'node_1', needs: ['37'], runs: [wear('qing', 'wet', 0)] },
  },
  before: [['36', '37', '29', '24']],
  opening: [
    wear('xian', 'milk', 1),
    wear('bai', 'sprout', 1),
    wear('qing', 'wet', 1),
    wear('qing', 'full', 0),
    wear('qing', 'swallowed', 0),
  ],
  closing: [effect('rain'), show('rain', 0.4), cutTo('parting')],
};

const [EGGS, CAMERA, BOWL] = ['34', '40', '41'];

/** Whoever has grown up takes their things in any order; the younger one eats as soon as there are eggs and a bowl, and the camera with them. */
export default class Level21843 extends PlaceListLevel {
  static readonly items = options.items;
  override options = options;

  protected override settle(id: string, item: Placed, target: Node): void {
    const has = (one: string) => one === id || this.isDone(one);
    const line = id !== BOWL || (has(EGGS) && has(CAMERA)) ? id : has(EGGS) ? 'fed' : 'empty';
    super.settle(id, { ...item, line, runs: [...(item.runs ?? []), ...this.meal(id, has)] }, target);
  }

  private meal(id: string, has: (one: string) => boolean): readonly Step[] {
    if (![EGGS, CAMERA, BOWL].includes(id)) return [];
    if (has(EGGS) && has(BOWL))
      return [hide(['growl', 'eggs'], 0.2), show('shells', 0.2), wear('qing', has(CAMERA) ? 'swallowed' : 'full', 1)];
    // Why the photo is blurred is heard, not said.
    return id === EGGS ? [effect('magic'), show('eggs', 0.2)] : id === CAMERA ? [show('growl', 0.2)] : [];
  }

  /** Said when the bowl comes before the eggs, or before the camera. */
  override get refusals(): string[] {
    return [...super.refusals, 'empty', 'fed'];
  }
}

import {
  cutTo,
  effect,
  hit,
  itemsOf,
  moveTo,
  type Placed,
  type PlaceListOptions,
  type Step,
  together,
} from '../../../common/place/index.ts';

const GROUPS = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 41];
/** With everybody who is served he staggers a step nearer to his bed; the dog that walks him comes along. */
const staggers: Step = (performer, scope, next) => {
  const park = performer.find('imgNode');
  const way = GROUPS.filter((id) => park?.child(`${id}`)?.active).length / GROUPS.length;
  // The lady on the path lets him pass last, and he hides nobody who still waits.
  const isThrough = way === 1;
  const scale = isThrough ? 0.36 : 0.74 - way * 0.36;
  const [x, y] = isThrough ? [0, 20] : [6 + Math.sin(way * 20) * 10, -346 + way * 262];
  together(
    moveTo('xia', { x, y, scale }, 0.6),
    moveTo('dog', { x: x + 136 * scale, y: y + 92 * scale, scale: scale * 1.13 }, 0.7),
  )(performer, scope, next);
};

/** Eleven groups wait for a young man with two free hands; then he may go home, and they come along. */
export default {
  items: Object.fromEntries(
    Object.entries(itemsOf({}, ...GROUPS)).map(([id, item]): [string, Placed] => [id, { ...item, runs: [staggers] }]),
  ),
  hit: hit.anchor,
  // Who drags him to his bed hears why not.
  rules: [{ on: 'xia', do: 'drop', onto: 'window', again: true }],
  closing: [effect('steps'), together(moveTo('xia', { y: 60, scale: 0.3 }, 0.9)), cutTo('morning')],
} satisfies PlaceListOptions;

import { change, cutTo, effect, hide, type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** Of every two who have the word again one takes a load off the boy's head. */
const unloads = change('tower', (tower) => {
  const loads = tower.children.filter((load) => load.active && load.name.startsWith('load'));
  const top = loads.pop();
  if (top) top.active = false;
  // Nobody needs a table on his head for nothing.
  if (!loads.length) for (const part of [tower, tower.parent?.child('legs')]) if (part) part.active = false;
});

const ELEVEN = Array.from({ length: 11 }, (_, i) => i + 1);

/** Twelve banners have lost the same word, and each was made of its shop. The last one keeps the boy warm. */
export default {
  items: {
    ...Object.fromEntries(
      ELEVEN.map((id): [number, Placed] => [id, { onto: `shop${id}`, runs: id % 2 ? [unloads] : [] }]),
    ),
    12: { onto: 'shop12', needs: ['padding'], later: 'padding' },
  },
  // Taken off with a finger, or straight to where it belongs.
  rules: [{ do: 'tap' as const }, { do: 'drop' as const, onto: 'shop12' }].map((how) => ({
    on: 'padding',
    ...how,
    needs: ELEVEN.map(String),
    uses: true,
    done: 'padding',
    runs: [hide('padding'), effect('pop')],
  })),
  closing: [say('sorry'), cutTo('lane')],
} satisfies PlaceListOptions;

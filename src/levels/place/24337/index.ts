import { change, cutTo, type Placed, type PlaceListOptions, say } from '../../../common/place/index.ts';

/** Of every two who have the word again one takes a load off the boy's head. */
const unloads = change('tower', (tower) => {
  const top = tower.children.findLast((load) => load.active && load.name !== 'tray');
  if (top) top.active = false;
});

/** Twelve banners have lost the same word, and each was made of its shop. */
export default {
  items: Object.fromEntries(
    Array.from({ length: 12 }, (_, i): [number, Placed] => [
      i + 1,
      { onto: `shop${i + 1}`, runs: i % 2 ? [unloads] : [] },
    ]),
  ),
  closing: [say('sorry'), cutTo('lane')],
} satisfies PlaceListOptions;

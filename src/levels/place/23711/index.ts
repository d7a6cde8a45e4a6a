import {
  ActsLevel,
  cutTo,
  effect,
  hide,
  moveTo,
  type PagedOptions,
  PagedPlaceListLevel,
  say,
  show,
  swap,
  wear,
} from '../../../common/place/index.ts';

const after = (dress: string, ...ids: number[]) => Object.fromEntries(ids.map((id) => [id, [dress]]));

/** Whoever sees what it is takes it down and puts it on her, straight from the shop. */
const fromShop = (taken: string, page: number, id: number): NonNullable<PagedOptions['rules']>[number] => ({
  on: taken,
  do: 'drop',
  onto: `page${page}/role`,
  runs: [
    (performer, _scope, next) => {
      if (performer instanceof PagedPlaceListLevel) performer.receive(String(id));
      next();
    },
  ],
});

/** First the gown, then the jewels; at the end she puts on her glasses. */
const options: PagedOptions = {
  needs: {
    ...after('47', 48, 49, 50, 51),
    ...after('52', 53, 54, 55, 56, 57),
    ...after('58', 59, 60, 61, 62, 63),
    ...after('64', 65, 66, 67),
    ...after('68', 69, 70, 71, 72),
    ...after('84', 73, 74, 75, 76),
  },
  // What she puts on is missing from the shop, and the mirror tells her what she would like to hear.
  does: {
    ...Object.fromEntries(
      ['47', '52', '58', '64', '68'].map((gown, i) => [gown, [hide(`ware${i}`, 0.2), show(`vision${i}`, 0.3)]]),
    ),
    84: [show('vision5', 0.3)],
    66: [effect('twinkle')],
    73: [say('blind')],
    // Some jewels are still in use.
    ...Object.fromEntries([57, 61, 65, 69].map((id) => [id, [hide(`used${id}`, 0.2)]])),
  },
  closing: [cutTo('bare')],
  rules: [
    ...[47, 52, 58, 64, 68].map((id, i) => fromShop(`ware${i}`, i, id)),
    { ...fromShop('used57', 1, 57), needs: ['52'] },
    { ...fromShop('used61', 2, 61), needs: ['58'] },
    { ...fromShop('used65', 3, 65), needs: ['64'] },
    { ...fromShop('used69', 4, 69), needs: ['68'] },
    {
      on: 'img_73',
      do: 'drop',
      onto: '43',
      needs: ['73'],
      uses: true,
      done: 'seen',
      runs: [
        moveTo('img_73', { scale: 0 }, 0.1),
        effect('tada'),
        wear('page5/person', 'seen', 1),
        swap('vision5', 'sharp'),
      ],
    },
  ],
};

export default class Level23711 extends ActsLevel {
  override options = options;
}

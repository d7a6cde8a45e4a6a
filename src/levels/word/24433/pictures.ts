/** Lantern night in a small northern town: the drums have begun, the first dancer has not. */

import {
  cel,
  crowd,
  ellipse,
  head,
  LOOKS,
  person,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  small,
  stack,
} from '../../../../kit/index.ts';
import { dressed, wardrobe as w } from '../24434/pictures.ts';

export default pictures('f24433', {
  bg: scene(place('village', { time: 'night', weather: 'snow', festive: true })),
  granny: rival(
    'grandma',
    { look: 1 },
    { whole: ['point happy', 'hips smug', 'bow laugh', 'point wink', 'cheer happy', 'wave laugh'] },
  ),
  nvSk: dressed({ look: -1 }, ['scared', 'shock', 'smug', 'happy'], [w.glitter, w.boots], [w.fan, w.stool]),
  ...Object.fromEntries(
    crowd(7, 3, { outfit: 'tang', mood: 'laugh', shadow: false }).map((look, i) => [
      `dancer${i + 1}`,
      small(
        person({
          ...look,
          colour: i % 2 ? '#35A86A' : '#E0342A',
          pose: i % 2 ? 'up' : 'cheer',
          holds: [prop('folding-hand-fan', 84), prop('folding-hand-fan', 84, { flip: true })],
        }),
        0.46,
      ),
    ]),
  ),
  nanSk: rival('chengNuo', { mood: 'laugh', pose: 'hold', holds: [prop('drum', 90), undefined] }),
  smoke: stack(
    [
      [-50, 10],
      [50, 10],
      [0, -40],
      [0, 40],
    ].map(([x = 0, y = 0]) => cel(ellipse(x, y, 56, 48), '#FFF0D0')),
  ),
  '1a': w.woolHat,
  '1b': w.veilHat,
  '2a': w.padded,
  '2b': w.bare,
  '3a': w.trousers,
  '3b': w.tulle,
  '4a': w.glitter,
  '4b': w.boots,
  '5a': w.torch,
  '5b': w.purse,
  '6a': w.fan,
  '6b': w.stool,
  banner: poster(
    '#D9352A',
    'rays',
    [w.padded, 151, 118, { scale: 1.2 }],
    [head({ ...LOOKS.xuKe, mood: 'scared' }), 151, 56, { scale: 0.62 }],
    [w.fan, 246, 100, { scale: 1.1 }],
    [prop('drum', 80), 54, 116],
  ),
});

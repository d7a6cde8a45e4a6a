/** Lantern night in a small northern town: the drums have begun, the first dancer has not. */

import {
  cel,
  ellipse,
  head,
  LOOKS,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';
import { dressed, wardrobe as w } from '../24434/pictures.ts';

export default pictures('f24433', {
  bg: scene(place('village', { time: 'night', weather: 'snow', festive: true })),
  granny: rival('grandma', { mood: 'happy', pose: 'point', look: 1 }),
  nvSk: dressed({ mood: 'scared', look: -1 }, [w.glitter, w.boots], [w.fan, w.stool]),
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

/** A first date on a rainy Saturday, between two potted palms with opinions. */

import {
  at,
  cel,
  ellipse,
  head,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  roundRect,
  scene,
  stack,
} from '../../../../kit/index.ts';

const HE: PersonOptions = {
  hair: 'fringe',
  hairColour: 'brown',
  outfit: 'shirt',
  colour: '#8FC9A8',
  wears: ['glasses'],
};
const SHE: PersonOptions = { sex: 'f', hair: 'wavy', hairColour: 'chestnut', outfit: 'dress', colour: '#FFB54A' };
const palm = stack(
  [-64, -34, 0, 34, 64].map((turn) =>
    at(cel('M0,0C-34,-60 -22,-150 0,-190C22,-150 34,-60 0,0z', turn % 68 ? '#4FA85A' : '#6CC06A'), 0, 20, { turn }),
  ),
  cel(path`M-70,10H70L54,130H-54z`, '#C9654A', { inside: line('M-66,36H66', '#E88A6A', 9) }),
);

export default pictures('f23857', {
  bg: scene(place('restaurant.window', { weather: 'rain', things: 'none', wall: '#D9C4B0' })),
  left: rival('zhongLi', { pose: 'phone', look: 1 }, { head: ['doubt', 'wink', 'dizzy'] }),
  right: rival('jiaHao', { pose: 'phone', look: -1 }, { head: ['smug', 'laugh', 'scared'] }),
  nan: rival('常乐', { ...HE, pose: 'hold', look: 1 }, { head: ['shy', 'shock', 'happy', 'love'] }),
  nv: rival('甘静', { ...SHE, pose: 'hold', look: -1 }, { head: ['shy', 'wink', 'laugh', 'happy'] }),
  palm,
  table: stack(
    cel(ellipse(0, 20, 200, 44), '#FFF6E3'),
    prop('hot-beverage', 70, { x: -70, y: -20 }),
    prop('hot-beverage', 70, { x: 70, y: -20, flip: true }),
  ),
  sugar: cel(roundRect(-24, -24, 48, 48, 6), '#FFFFFF'),
  head1: head(HE),
  head2: head(SHE),
  banner: poster(
    '#E8B08A',
    'stripes',
    [palm, 62, 76, { scale: 0.86 }],
    [palm, 240, 76, { scale: 0.86 }],
    [prop('speech-balloon', 66), 116, 44],
    [prop('speech-balloon', 66, { flip: true }), 188, 44],
    [prop('hot-beverage', 70), 151, 132],
  ),
});

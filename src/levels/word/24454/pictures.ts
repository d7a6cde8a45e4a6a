/** The fourth floor on a wedding morning: one door, one key, one eye in the spyhole. */

import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  head,
  onFeet,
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
  words,
} from '../../../../kit/index.ts';

const GROOM: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763', wears: ['flower'] };
const MAID: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'dress', colour: '#FF9AB0' };
const SISTER: PersonOptions = { sex: 'f', hair: 'wavy', outfit: 'dress', colour: '#D9453A', weight: 0.6 };
const door = (colour: string, more: Drawing) =>
  stack(
    cel(roundRect(-92, -170, 184, 350, 6), '#FFF0D0'),
    cel(roundRect(-78, -156, 156, 336, 4), colour),
    cel(ellipse(58, 30, 9), C.yellow),
    more,
  );
const joy = stack(cel(path`M0,-52L52,0L0,52L-52,0z`, '#E0342A'), at(words('囍', 50, { colour: '#FFD75E' }), 0, 1));

/** What is pushed before the door after a wrong answer. */
const BLOCKS = ['chair', 'luggage', 'potted-plant', 'umbrella', 'basket', 'teddy-bear', 'chair', 'broom'];

export default pictures('f24454', {
  bg: scene(place('stairs.landing', { festive: true, without: ['door2'] })),
  girl: rival(
    '伴娘',
    { ...MAID, look: 1 },
    { whole: ['crossed smug', 'think doubt', 'wave happy', 'point shock', 'hips smug'] },
  ),
  panguan: rival('大姐', SISTER, {
    whole: [
      { pose: 'bar', mood: 'smug', holds: [undefined, prop('old-key', 74)] },
      { pose: 'bar', mood: 'doubt', holds: [undefined, prop('old-key', 74)] },
      { pose: 'hips', mood: 'wink' },
      { pose: 'hold', mood: 'happy', holds: [prop('red-envelope', 76), undefined] },
      'cheeks love',
    ],
  }),
  nan: rival(
    '郎俊',
    { ...GROOM, pose: 'kneel', armsDo: ['give', 'hold'], look: -1, holds: [prop('bouquet', 110), undefined] },
    { head: ['shy', 'scared', 'happy', 'love'] },
  ),
  packet: prop('red-envelope', 62),
  ...Object.fromEntries(BLOCKS.map((thing, i) => [`block${i + 1}`, onFeet(prop(thing, 92))])),
  men: door('#B84A3A', at(joy, 0, -40)),
  men2: door(
    '#6B8FC9',
    stack(
      cel(ellipse(0, -84, 30), '#FFF6E3'),
      cel(ellipse(0, -84, 15), '#3D2436'),
      fill(ellipse(-5, -90, 6), '#FFFFFF'),
    ),
  ),
  candy: prop('candy', 90),
  head1: head(MAID),
  head2: head(GROOM),
  banner: poster(
    '#E8455E',
    'dots',
    [door('#B84A3A', at(joy, 0, -40)), 90, 150, { scale: 0.8 }],
    [head({ ...GROOM, mood: 'shy' }), 214, 96],
    [prop('bouquet', 90), 262, 144],
  ),
});

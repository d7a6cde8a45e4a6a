/** A small car on the first day of the holidays: three people, one metre, no movement. */

import {
  cel,
  head,
  LOOKS,
  line,
  type Mood,
  onFeet,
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

/** From the first kilometre to the last. */
const THAW: readonly Mood[] = ['doubt', 'angry', 'smug', 'happy', 'laugh'];
/** Who stands behind them. */
const JAM = [
  'oncoming-taxi',
  'oncoming-automobile',
  'oncoming-bus',
  'oncoming-automobile',
  'oncoming-taxi',
  'oncoming-police-car',
  'oncoming-automobile',
  'oncoming-bus',
  'oncoming-taxi',
];
/** What is passed from the back to the front, and back again. */
const SNACKS = ['candy', 'tangerine', 'cookie', 'banana', 'lollipop', 'peanuts', 'tangerine', 'cookie', 'candy'];

export default pictures('f24430', {
  bg: scene(place('car', { things: 'furniture' })),
  ma: rival('yanLi', { pose: 'crossed', look: -1, shadow: false }, { head: THAW }),
  nv: rival('xuKe', { pose: 'crossed', look: -1, shadow: false }, { head: THAW }),
  nan: rival('chengNuo', { pose: 'hold', shadow: false }, { head: ['scared', 'dizzy', 'shock', 'happy'] }),
  ...Object.fromEntries(JAM.map((car, i) => [`jam${i + 1}`, onFeet(prop(car, 76))])),
  ...Object.fromEntries(SNACKS.map((snack, i) => [`snack${i + 1}`, prop(snack, 56)])),
  dash: stack(
    cel(path`M-520,-50Q0,-104 520,-50V120H-520z`, '#5A5F86', { inside: line('M-520,-20Q0,-74 520,-20', '#7A80A8', 8) }),
    line('M170,40A96,96 0 0 1 362,40', '#3D2436', 34),
    line('M170,40A96,96 0 0 1 362,40', '#8F95BA', 20),
    cel(roundRect(-90, -52, 150, 78, 12), '#2F3358', { inside: line('M-60,-14h30l14,-14h30l12,22h20', '#FF7A59', 9) }),
  ),
  orange: prop('tangerine', 80),
  banner: poster(
    '#F2A65A',
    'stripes',
    [head({ ...LOOKS.xuKe, mood: 'doubt', look: -1 }), 62, 98, { scale: 0.92, turn: -8 }],
    [head({ ...LOOKS.chengNuo, mood: 'scared' }), 151, 108, { scale: 0.92 }],
    [head({ ...LOOKS.yanLi, mood: 'doubt', look: 1 }), 240, 98, { scale: 0.92, turn: 8 }],
  ),
});

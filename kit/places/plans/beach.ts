/** The beach. */
import { at, C, ellipse, fill, gradient, light, line, path, shade } from '../../draw/index.ts';
import * as F from '../furniture/index.ts';
import { WIDTH } from '../surfaces.ts';
import { hung, onFloor, onTop, type Plan } from './plan.ts';
import { sky } from './shared.ts';

/** Rows of small waves over the sea. */
function waves(): string {
  // Each pair is the left end of a wave 64 long. The curve rises first, and `t` mirrors it into a
  // trough: from 120, -92 the crest runs to x 152 and the trough to 184. All heights lie between
  // -96 and -30, inside the band of sea that starts at -130.
  return [
    [120, -92],
    [330, -70],
    [560, -96],
    [760, -66],
    [900, -88],
    [230, -40],
    [470, -34],
    [680, -30],
  ]
    .map(([x = 0, y = 0]) => path`M${x},${y}q16,-12 32,0t32,0`)
    .join('');
}

/** The beach: sea, palms, sunshades, a castle of sand. */
const beach: Plan = {
  outdoors: 'air',
  wall: '#37B7D8',
  floor: '#FFE0A3',
  accent: C.red,
  // The layers depend on their order. The white surf has the same curve as the sand but 12 higher,
  // so once the sand is painted over it only a strip of 12 remains; the darker wet edge then
  // follows the same curve 26 deep. The sand runs to frame.down and so fills every size. The
  // plan's wall colour is the sea here and its floor the sand, so the options `wall` and `floor`
  // change those.
  draw: ({ frame, wall: sea, floor: sand, accent }) => ({
    back: [
      sky(frame),
      fill(path`M0,-130h${WIDTH}v180h${-WIDTH}z`, gradient([sea, light(sea, 0.4)])),
      fill(path`M0,-130h${WIDTH}v5h${-WIDTH}z`, shade(sea, 0.12)),
      line(waves(), '#D6F6FF', 6),
      fill(path`M0,8Q160,-22 330,4T660,2T1000,-4V60H0z`, '#FFFFFF', { opacity: 0.85 }),
      fill(path`M0,20Q160,-10 330,16T660,14T1000,8V${frame.down}H0z`, sand),
      fill(path`M0,20Q160,-10 330,16T660,14T1000,8v26Q830,44 660,40T330,42T0,46z`, shade(sand, 0.12)),
      fill(
        [
          [120, 130],
          [330, 90],
          [560, 150],
          [780, 96],
          [900, 210],
          [240, 236],
          [640, 240],
        ]
          .map(([x = 0, y = 0]) => ellipse(x, y, 36, 8))
          .join(''),
        shade(sand, 0.1),
      ),
    ],
    furniture: {
      palmLeft: onFloor('palm-tree', 330, 84, 96),
      palmRight: onFloor('palm-tree', 270, 930, 70, { flip: true }),
      sunshade: onFloor('umbrella-on-ground', 190, 764, 150),
      towel: at(F.rug({ width: 220, height: 62, colour: accent, shape: 'square' }), 300, 150),
      boat: hung('sailboat', 110, 640, -160),
    },
    things: {
      sun: hung('sun', 104, 500, -400),
      shark: hung('shark', 72, 410, -50),
      whale: hung('spouting-whale', 84, 278, -122),
      island: hung('desert-island', 84, 500, -142),
      gull: hung('dove', 54, 300, -310),
      parrot: onTop('parrot', 60, 876, -190),
      buoy: onFloor('ring-buoy', 78, 180, 90),
      crab: onFloor('crab', 66, 430, 118),
      shell: onFloor('spiral-shell', 50, 126, 190),
      coconut: onFloor('coconut', 56, 196, 226),
      drink: onFloor('tropical-drink', 60, 386, 160),
      sunglasses: onFloor('sunglasses', 56, 290, 156),
      ball: onFloor('volleyball', 62, 600, 120),
      sandal: onFloor('thong-sandal', 56, 234, 178),
      castle: onFloor('castle', 100, 560, 232),
      bucket: onFloor('bucket', 60, 650, 236),
      penguin: onFloor('penguin', 84, 900, 160),
      turtle: onFloor('turtle', 76, 784, 232),
      snowman: onFloor('snowman', 92, 60, 236),
      mask: onFloor('diving-mask', 56, 412, 232),
      message: onFloor('scroll', 50, 946, 238, { turn: 20 }),
      icecream: onFloor('soft-ice-cream', 56, 330, 234, { turn: 160 }),
    },
  }),
};

export default { beach };

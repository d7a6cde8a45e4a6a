import { acting, at, C, cast, effect, line, prop, put } from '../../../../kit/index.ts';
import { place, scene } from '../../../../kit/places/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** Three things an order, in the order of the texts. */
const THINGS = [
  'shrimp',
  'crab',
  'octopus',
  'watermelon',
  'grapes',
  'cherries',
  'doughnut',
  'custard',
  'soft-ice-cream',
  'hot-beverage',
  'bubble-tea',
  'beverage-box',
  'pill',
  'thermometer',
  'adhesive-bandage',
  'tulip',
  'sunflower',
  'rose',
  'soccer-ball',
  'basketball',
  'tennis',
  'hammer',
  'wrench',
  'screwdriver',
  'running-shoe',
  'high-heeled-shoe',
  'mans-shoe',
];

export default pictures('f22422', {
  bg: scene(place('street', { size: 'full', things: 'furniture' })),
  rider: acting('rider', {}, { animation: 'idle', win: 'win' }),
  scooter: prop('motor-scooter', 190),
  sk: effect('sparks'),
  ...Object.fromEntries(THINGS.map((name, i) => [i + 2, prop(name, 88)])),
  next: at(
    scene(
      place('waterside.river', { time: 'evening', without: ['willow'] }),
      put(cast('zhongLi', { mood: 'happy', pose: 'wave' }), 640, 360, { scale: 0.5 }),
      put(prop('steaming-bowl', 120), 240, 640),
    ),
    0,
    0,
    { scale: 0.69 },
  ),
  banner: card.plain(
    card.ground('stripes', C.blue),
    [prop('motor-scooter', 176), 176, 112],
    [prop('octopus', 78), 222, 60],
    [prop('crab', 60), 224, 14],
    [prop('shrimp', 64, { flip: true }), 36, 128],
    [line('M0,0h36M-10,20h32', '#FFFFFF', 7), 4, 74],
  ),
});

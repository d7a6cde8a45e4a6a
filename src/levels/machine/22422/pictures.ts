import { acting, C, effect, INK, line, live, prop, stack } from '../../../../kit/index.ts';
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
  river: scene(place('waterside.river', { size: 'full', time: 'evening', without: ['willow'] })),
  angler: live('zhongLi', {
    mood: 'happy',
    look: -1,
    armsDo: ['wave', { to: [-60, 210] }],
    holds: [undefined, line('M10,30L-150,-190', '#7A4632', 9)],
  }),
  hooked: stack(
    line('M560,690Q430,600 404,760', INK, 4),
    line('M404,760q0,22 -14,16', INK, 5),
    line('M360,800Q404,750 446,800', INK, 5),
    prop('steaming-bowl', 130, { x: 404, y: 850 }),
  ),
  salutes: live('rider', { mood: 'happy', look: 1, pose: 'salute' }),
  banner: card.plain(
    card.ground('stripes', C.blue),
    [prop('motor-scooter', 176), 176, 112],
    [prop('octopus', 78), 222, 60],
    [prop('crab', 60), 224, 14],
    [prop('shrimp', 64, { flip: true }), 36, 128],
    [line('M0,0h36M-10,20h32', '#FFFFFF', 7), 4, 74],
  ),
});

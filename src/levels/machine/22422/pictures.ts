/** The lane at noon: nine orders, one scooter. */
import { acting, cast } from '../../../../kit/cast/index.ts';
import { prop } from '../../../../kit/draw/index.ts';
import { effect } from '../../../../kit/figures/index.ts';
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
  banner: card(scene(place('street', { things: 'furniture' })), [
    cast('rider', { mood: 'scared', pose: 'run' }),
    prop('motor-scooter', 190),
  ]),
});

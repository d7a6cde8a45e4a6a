import {
  at,
  C,
  cast,
  cel,
  type Drawing,
  line,
  live,
  onFeet,
  prop,
  rigOf,
  roundRect,
  stack,
} from '../../../../kit/index.ts';
import {
  airConditioner,
  armchair,
  cabinet,
  clock,
  floorLamp,
  oldTelevision,
  place,
  potted,
  put,
  rug,
  scene,
  shelf,
  stool,
  table,
  television,
  washingMachine,
} from '../../../../kit/places/index.ts';
import { bandaged, photo, washboard } from '../../../../kit/props/index.ts';
import { pictures } from '../../../../kit/recipes.ts';
import { card } from '../../../../kit/ui/card.ts';

/** The middle of its lower edge becomes a thing's origin. */
const standing = (thing: Drawing): Drawing => at(thing, -thing.x - thing.width / 2, -thing.y - thing.height);
const icon = (name: string, size: number) => standing(prop(name, size));
const couple = (happy: boolean) =>
  stack(
    at(cast('grandpa', { mood: 'shy', outfit: 'suit', shadow: false }), -34, 150, { scale: 0.62 }),
    happy
      ? at(cast('grandma', { mood: 'happy', outfit: 'gown', shadow: false }), 34, 150, { scale: 0.62 })
      : at(prop('robot', 120), 40, 10),
  );
const money = stack(
  cel(roundRect(-42, -24, 84, 48, 7), '#FF8FA3', { line: 4, shade: '#E0647E' }),
  line('M-30,-12h14M16,12h14', '#FFFFFF', 4),
  cel(roundRect(-13, -13, 26, 26, 13), C.yellow, { line: 3 }),
);

/** The room's middle is 967 below the upper edge; nodes count from the middle of the screen, 875 below it. */
const wall = (thing: Drawing, x: number, y: number) => put(standing(thing), 500 + x, 875 - y);

export default pictures('f23210', {
  bg: scene(
    place('classroom', { size: 'full', things: 'none', wall: '#E9E2C8', pattern: 'stripe', floor: '#C79A6B' }),
    wall(clock(), -136, 262),
    wall(rug({ width: 560, height: 150, colour: '#D98C6A' }), 10, -330),
    wall(shelf([], { width: 150 }), 262, 140),
    wall(cabinet({ width: 210, height: 96, colour: '#B5713C' }), 262, -140),
    wall(table({ width: 250, height: 110 }), -256, -156),
  ),
  grandpa: live('grandpa', { mood: 'doubt', pose: 'think', look: 1 }),
  cat: rigOf(onFeet(prop('cat', 104)), { animation: 'breathe' }),
  money,
  1: icon('folding-hand-fan', 116),
  '1new': standing(airConditioner()),
  2: standing(bandaged(oldTelevision({ width: 140 }))),
  '2new': standing(television({ width: 190, showing: prop('sunflower', 60) })),
  3: icon('candle', 92),
  '3new': at(standing(floorLamp()), 0, 0, { scale: 0.8 }),
  4: standing(bandaged(stool({ width: 104 }))),
  '4new': standing(armchair({ width: 180 })),
  5: standing(washboard(124)),
  '5new': standing(washingMachine({ width: 140 })),
  6: icon('seedling', 70),
  '6new': standing(potted(onFeet(prop('hibiscus', 80)), { width: 64 })),
  7: standing(
    stack(
      line('M0,90V-66Q0,-92 20,-92Q38,-92 38,-72', '#3D2436', 18),
      line('M0,90V-66Q0,-92 20,-92Q38,-92 38,-72', '#B5713C', 10),
    ),
  ),
  '7new': icon('motor-scooter', 170),
  8: icon('telephone', 84),
  '8new': icon('mobile-phone', 84),
  9: icon('cooked-rice', 66),
  '9new': icon('pot-of-food', 100),
  10: icon('radio', 76),
  '10new': icon('studio-microphone', 88),
  11: standing(photo(couple(true), { width: 150, height: 160, colour: '#FFD9E2' })),
  '11new': standing(photo(couple(false), { width: 150, height: 160, colour: '#CFE6FF' })),
  banner: card.whole(
    '#8FA86A',
    oldTelevision({ width: 196, colour: '#C9703F' }),
    { x: 146, y: 176 },
    [prop('adhesive-bandage', 92), 190, 44],
    [prop('adhesive-bandage', 70), 76, 140, { turn: 80 }],
    [prop('hot-beverage', 46), 250, 146],
  ),
});

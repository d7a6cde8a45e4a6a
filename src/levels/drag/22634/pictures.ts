/** Roofs before sunrise, a rooster in a scarf, and the black shapes of all who stand in for him. */
import {
  at,
  box,
  C,
  card,
  cel,
  centred,
  ellipse,
  fill,
  gong,
  line,
  onFeet,
  pictures,
  place,
  prop,
  rigOf,
  roundRect,
  scene,
  silhouette,
  stack,
  suona,
  withPlaces,
  words,
} from '../../../../kit/index.ts';

const cooker = stack(
  cel(roundRect(-46, -24, 92, 62, 14), '#B9BFD2', { inside: fill('M-50,14H50V24H-50z', '#8F96B3') }),
  cel('M-50,-22Q0,-50 50,-22z', '#D5D9E8'),
  cel(roundRect(-84, -16, 42, 15, 6), '#4A4468'),
  cel(roundRect(-7, -58, 14, 20, 4), '#E0453A', { line: 4 }),
);
const things = {
  1: prop('cow', 128),
  2: prop('donkey', 118),
  3: prop('duck', 100),
  4: prop('frog', 92),
  5: prop('pig', 116),
  6: prop('goat', 114),
  7: prop('alarm-clock', 100),
  8: centred(gong(104)),
  9: centred(cooker),
  10: prop('tractor', 110),
  11: prop('radio', 104),
  12: centred(suona(118)),
  13: prop('bellhop-bell', 96),
};
const rooster = stack(
  prop('rooster', 158),
  cel('M-62,-8Q-34,16 -4,2L0,24Q-34,38 -64,14z', C.red, { inside: line('M-44,-6v30M-22,0v30', '#FFFFFF', 7) }),
  cel('M-16,14L8,12L14,62L-8,64z', C.red, { inside: line('M-20,36H20M-20,52H20', '#FFFFFF', 7) }),
);

const CRIES = ['哞', '啊呃', '嘎', '呱', '哼', '咩', '铃铃', '咣', '嗤', '突突', '沙沙', '嘀嗒', '叮咚'];

export default pictures('f22634', {
  bg: scene(place('rooftop.tiles', { size: 'full', time: 'dawn', without: ['aerial', 'ladder'] })),
  ...withPlaces(things, (thing) => silhouette(thing, '#2E2A58')),
  rooster: rigOf(onFeet(rooster), { animation: 'breathe' }),
  sun: stack(fill(ellipse(0, 0, 110), '#FFE9A0', { opacity: 0.5 }), prop('sun-with-face', 150)),
  ...Object.fromEntries(
    CRIES.map((cry, i) => [
      `cry${i + 1}`,
      at(words(cry, 38, { colour: i % 2 ? '#FFE08A' : '#FFFFFF', line: 6 }), 0, 0, { turn: (i % 3) * 9 - 9 }),
    ]),
  ),
  zzz: stack(
    words('呼', 46, { colour: '#FFFFFF', line: 5 }),
    at(words('呼', 30, { colour: '#FFFFFF', line: 5 }), -30, 34),
  ),
  pile: box({ width: 170, colour: '#C9803F' }),
  pileOpen: box({ width: 170, colour: '#C9803F', open: true }),
  banner: card.plain(
    card.ground('plain', '#FFB98A'),
    [fill(ellipse(0, 0, 74), '#FFE07A'), 151, 96],
    [fill('M0,0H302V60H0z', '#4A4490'), 0, 134],
    [silhouette(onFeet(prop('cow', 104)), '#2E2A58'), 62, 138],
    [silhouette(onFeet(prop('tractor', 84)), '#2E2A58'), 248, 138],
    [onFeet(rooster), 152, 142, { scale: 0.72 }],
  ),
});

/** Low stools at the mouth of the lane on an autumn evening, and a basin of beans. */
import {
  cel,
  creature,
  ellipse,
  fill,
  fit,
  fridge,
  head,
  LOOKS,
  type Mood,
  type PersonOptions,
  type PoseName,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const beans = stack(
  cel('M-110,-10H110Q100,50 0,52Q-100,50 -110,-10z', '#7FB8CF'),
  cel(ellipse(0, -10, 110, 26), '#CFEBD6'),
  fill(
    Array.from({ length: 18 }, (_, i) => ellipse(((i * 41) % 170) - 85, -14 + ((i * 7) % 16), 12, 6)).join(''),
    '#5AAE55',
  ),
);

/** On a low stool, with such arms. */
const seated = (arms: PoseName, mood: Mood): PersonOptions => ({ pose: 'sit', armsDo: [arms, arms], mood });

export default pictures('f22137', {
  bg: scene(place('village', { time: 'evening' })),
  left: rival(
    'yanLi',
    { look: 1 },
    { whole: [seated('shrug', 'doubt'), seated('hips', 'angry'), seated('cover', 'shock')] },
  ),
  mid: rival('landlady', {}, { whole: [seated('cheeks', 'love'), seated('shrug', 'smug'), seated('cover', 'shy')] }),
  right: rival(
    '大姐',
    { sex: 'f', hair: 'bun', hairColour: 'brown', outfit: 'apron', colour: '#E8A05A', look: -1 },
    { whole: [seated('shrug', 'sad'), seated('point', 'shock'), seated('hold', 'happy')] },
  ),
  beans,
  cat: creature('经理', prop('cat', 130)),
  1: prop('alarm-clock', 62),
  2: prop('bowl-with-spoon', 62),
  3: prop('running-shoe', 62),
  4: prop('bed', 64),
  5: prop('laptop', 62),
  6: prop('package', 62),
  7: prop('wrapped-gift', 62),
  8: fit(fridge(), 58, 62),
  9: prop('snowflake', 58),
  banner: poster(
    '#F2A65A',
    'rays',
    [head({ ...LOOKS.landlady, mood: 'smug' }), 96, 96],
    [prop('cat', 120), 214, 96],
    [beans, 151, 166, { scale: 0.7 }],
  ),
});

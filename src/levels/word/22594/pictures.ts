/** A night market of old things: all lamps are lit but the one that matters. */
import {
  at,
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  priceTag,
  prop,
  put,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const SELLER: PersonOptions = {
  hair: 'receding',
  outfit: 'vest',
  colour: '#C98A4E',
  weight: 0.5,
  wears: ['moustache'],
};
const scarfed: PersonOptions = { wears: ['moustache', ['scarf', '#5CC94C']] };
const lamp = (colour: string, lit = true) =>
  stack(
    lit && fill(ellipse(0, 0, 96, 80), '#FFE9A0', { opacity: 0.4 }),
    cel(ellipse(0, 74, 38, 12), '#8A5A36'),
    line('M0,70V0', '#3D2436', 14),
    line('M0,70V0', '#D9A55A', 7),
    cel('M-34,-50H34L54,8H-54z', colour, { inside: lit ? fill('M-46,-8H46L54,8H-54z', '#FFF2B0') : undefined }),
  );
const PRICES = ['300', '260', '220', '180', '140', '110', '90', '70', '50', '30', '18', '9', '5', '3.3'];
const colours = ['#E8605A', '#4FB4A8', '#FFB54A', '#9B78F0', '#FF86AE'];

export default pictures('f22594', {
  bg: scene(
    place('street', { time: 'night' }),
    put(
      stack(
        [90, 210, 360, 640, 790, 910].map((x, i) =>
          at(lamp(colours[i % 5] ?? '#E8605A'), x, 560 + (i % 2) * 34, { scale: 0.9 }),
        ),
      ),
      0,
      0,
      { lit: true },
    ),
  ),
  boy: rival(
    '摊主',
    { ...SELLER, look: 1 },
    {
      whole: [
        'shrug smug',
        { pose: 'give', mood: 'calm', holds: [undefined, prop('light-bulb', 60)] },
        'wave smug',
        'point happy',
        'crossed doubt',
        'cheeks sad',
        'give happy',
        { ...scarfed, pose: 'hold', mood: 'shy' },
        { ...scarfed, pose: 'crossed', mood: 'angry' },
        { ...scarfed, pose: 'up', mood: 'shock' },
        { ...scarfed, pose: 'give', mood: 'calm', holds: [undefined, prop('shopping-bags', 70)] },
        { ...scarfed, pose: 'hold', mood: 'shy' },
        { ...scarfed, pose: 'cheeks', mood: 'love' },
      ],
    },
  ),
  girl: rival(
    'landlady',
    { look: -1 },
    {
      whole: [
        { pose: 'give', mood: 'happy', holds: [prop('steaming-bowl', 84), undefined] },
        'hips doubt',
        'wave happy',
        'cover sad',
        { pose: 'give', mood: 'happy', holds: [prop('steaming-bowl', 84), undefined] },
        'think doubt',
        { pose: 'give', mood: 'smug', holds: [prop('scarf', 76), undefined] },
        { pose: 'give', mood: 'happy', holds: [prop('egg', 72), undefined] },
        'hips doubt',
        { pose: 'give', mood: 'calm', holds: [prop('pear', 78), undefined] },
        { pose: 'hug', mood: 'happy', hugs: at(lamp('#C9B27A', false), 0, 0, { scale: 0.8 }) },
        { pose: 'hug', mood: 'calm', hugs: at(lamp('#C9B27A', false), 0, 0, { scale: 0.8 }) },
        { pose: 'hug', mood: 'wink', hugs: at(lamp('#C9B27A', false), 0, 0, { scale: 0.8 }) },
      ],
    },
  ),
  stall: stack(
    cel(path`M-170,10H170V100H-170z`, '#7A5AA8', { inside: line('M-170,34H170', '#A88AD0', 7) }),
    at(lamp('#C9B27A', false), 0, -74, { scale: 0.98 }),
  ),
  abacus: prop('abacus', 110),
  head1: head(SELLER),
  head2: head(LOOKS.landlady),
  ...Object.fromEntries(PRICES.map((price, i) => [`p${i}`, priceTag(price, { width: 128, turn: -6 + (i % 3) * 5 })])),
  banner: poster(
    '#3A3566',
    'night',
    [lamp('#C9B27A', false), 120, 84, { scale: 1.15 }],
    [priceTag('300', { width: 120 }), 220, 64],
    [prop('abacus', 90), 234, 132],
  ),
});

/** A night market of old things: all lamps are lit but the one that matters. */
import {
  at,
  cel,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  note,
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
  words,
} from '../../../../kit/index.ts';

const SELLER: PersonOptions = {
  hair: 'receding',
  outfit: 'vest',
  colour: '#C98A4E',
  weight: 0.5,
  wears: ['moustache'],
};
/** What he has sold today, down to the ground. */
const receipts = cel('M-18,-6H18L22,34L14,74L22,116L16,160L-20,160L-14,116L-22,74L-14,34z', '#FFFDF5', {
  inside: line('M-10,14H10M-8,30H12M-12,52H6M-12,70H8M-10,94H12M-8,112H10M-12,134H8', '#B7A9BE', 4),
});
const ledger = note(['进价', '两块'], { width: 112, height: 108 });
/** Between shade and post, for years. */
const web = line(
  'M0,-66L52,-66M0,-66L44,-40M0,-66L26,-18M0,-66L0,-6M18,-66Q20,-58 15,-57Q14,-50 9,-50Q6,-44 0,-46M36,-66Q38,-50 30,-48Q28,-36 17,-34Q12,-26 0,-28',
  '#FFFFFF',
  4,
);
/** The cents are gone, and so is the point. */
const rubbed = stack(
  note([''], { width: 132, height: 84 }),
  at(words('3', 44), -36, 0),
  fill(ellipse(-8, 14, 15, 11), '#C9BFD0'),
  at(words('00', 44), 28, 0),
);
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
        { pose: 'give', mood: 'sad', holds: [undefined, at(ledger, 0, 62)] },
        'give happy',
        { pose: 'give', mood: 'shy', holds: [undefined, at(receipts, 0, 10)] },
        'crossed angry',
        { pose: 'up', mood: 'shock', holds: [undefined, prop('thong-sandal', 76)] },
        { pose: 'give', mood: 'calm', holds: [undefined, prop('shopping-bags', 70)] },
        { pose: 'give', mood: 'smug', holds: [undefined, at(rubbed, 0, 50)] },
        'cheeks love',
      ],
    },
  ),
  girl: rival(
    'landlady',
    { look: -1 },
    {
      whole: [
        'point smug',
        'hips doubt',
        'point doubt',
        'shrug smug',
        'give calm',
        'point wink',
        'point happy',
        'scold doubt',
        'wave calm',
        'hips smug',
        'hips wink',
        'scold doubt',
        { pose: 'give', mood: 'happy', holds: [prop('steaming-bowl', 84), undefined] },
      ],
    },
    {
      keys: ['chest', at(stack(prop('key', 46, { turn: 30 }), prop('old-key', 46, { x: 14, y: 6 })), -22, 84)],
      bag: ['chest', at(prop('handbag', 92), 66, 112)],
    },
  ),
  stall: stack(
    cel(path`M-170,10H170V100H-170z`, '#7A5AA8', { inside: line('M-170,24H170', '#A88AD0', 6) }),
    at(words('朋友半价', 36, { colour: '#FFE9A0' }), 0, 54),
    at(lamp('#C9B27A', false), 0, -74, { scale: 0.98 }),
    web,
  ),
  magnet: prop('magnet', 66, { turn: 180 }),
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

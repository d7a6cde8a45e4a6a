/** A barbecue stall on a late autumn night: one debtor, one watch, one guitar. */
import {
  cel,
  fill,
  head,
  LOOKS,
  note,
  type PersonOptions,
  path,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const SINGER: PersonOptions = {
  hair: 'long',
  hairColour: 'brown',
  outfit: 'vest',
  colour: '#6B4A7A',
  wears: ['goatee', 'hat'],
};
const GIRL: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'coat', colour: '#E8605A' };

export default pictures('f23251', {
  bg: scene(place('street', { time: 'night' })),
  boy: rival(
    'jiaHao',
    { look: 1 },
    {
      whole: [
        'bar happy',
        { pose: 'wave', mood: 'smug', holds: [undefined, prop('watch', 76)] },
        'hips happy',
        { pose: 'give', mood: 'wink', holds: [undefined, prop('receipt', 76)] },
        'shrug sad',
        'cover shock',
      ],
    },
  ),
  man: rival(
    '卖唱的大哥',
    { ...SINGER, pose: 'hold', holds: [prop('guitar', 150), undefined] },
    {
      whole: [
        { mood: 'calm' },
        { mood: 'wink', tilt: 8 },
        { mood: 'laugh', tilt: -8 },
        { mood: 'love' },
        { mood: 'smug', tilt: 8 },
        { mood: 'happy', tilt: -8 },
      ],
    },
  ),
  girl: rival(
    '辛怡',
    { ...GIRL, look: -1 },
    {
      whole: ['cover shy', 'think doubt', 'cheeks shy', 'crossed doubt', 'ears scared', 'up happy'],
    },
  ),
  grill: stack(
    cel(path`M-230,-24H230V40H-230z`, '#5A5F86'),
    fill('M-214,-18H214V-4H-214z', '#FF8A3C'),
    [-170, -90, -10, 70, 150].map((x) => prop('meat-skewer', 70, { x, y: -44, turn: 76 })),
  ),
  coin: prop('coin', 80),
  head1: head(LOOKS.jiaHao),
  head2: head(GIRL),
  banner: poster(
    '#7A3F5A',
    'rays',
    [prop('guitar', 176), 226, 84],
    [head({ ...LOOKS.jiaHao, mood: 'shock' }), 92, 104],
    [note(['欠五十'], { width: 104, height: 56, turn: -8 }), 196, 150],
  ),
});

/** A wedding dinner in autumn; the host is neutral, as far as milk tea allows. */
import {
  cel,
  ellipse,
  head,
  line,
  note,
  type PersonOptions,
  pictures,
  place,
  poster,
  prop,
  rival,
  scene,
  stack,
} from '../../../../kit/index.ts';

const HE: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763' };
const SHE: PersonOptions = {
  sex: 'f',
  hair: 'wavy',
  hairColour: 'brown',
  outfit: 'gown',
  colour: '#FFFFFF',
  wears: ['veil'],
};

export default pictures('f22583', {
  bg: scene(place('wedding', {})),
  man: rival(
    '新郎',
    { ...HE, look: 1 },
    {
      whole: [
        'hold happy',
        { pose: 'cover', mood: 'love', holds: [undefined, prop('candy', 46)] },
        'point laugh',
        'salute happy',
        'give love',
        'cheer laugh',
      ],
    },
  ),
  zhongLi: rival(
    'zhongLi',
    { holds: [prop('bubble-tea', 84), prop('microphone', 60)] },
    {
      whole: ['shrug smug', 'shrug doubt', 'hold happy', 'up smug', 'shrug wink', 'give doubt'],
    },
  ),
  girl: rival(
    '新娘',
    { ...SHE, look: -1 },
    {
      whole: ['think doubt', 'shrug scared', 'cover shy', 'crossed smug', 'hips angry', 'cheeks love'],
    },
  ),
  candy: prop('candy', 90),
  table: stack(
    cel('M-540,-30H540V150H-540z', '#D9404E', { inside: line('M-540,0H540', '#FFD43B', 8) }),
    cel(ellipse(0, -34, 120, 30), '#FFFFFF'),
    prop('fish', 130, { y: -62, turn: -8 }),
    prop('candy', 54, { x: -190, y: -40 }),
    prop('candy', 48, { x: -226, y: -26, turn: 40 }),
    prop('chestnut', 44, { x: 186, y: -34 }),
    prop('peanuts', 56, { x: 226, y: -34 }),
    prop('teacup-without-handle', 62, { x: -330, y: -44 }),
    prop('teacup-without-handle', 62, { x: 330, y: -44 }),
  ),
  banner: poster(
    '#F58FB4',
    'rays',
    [note(['愿意吗', '再问你'], { width: 112, height: 104, turn: -7 }), 66, 92],
    [head({ ...SHE, mood: 'doubt' }), 228, 102],
  ),
});

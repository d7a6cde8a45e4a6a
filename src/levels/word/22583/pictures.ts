/** A wedding dinner in autumn; the host is neutral, as far as milk tea allows. */
import { head, type PersonOptions, pictures, place, poster, prop, rival, scene } from '../../../../kit/index.ts';

const HE: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763', wears: ['flower'] };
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
  man: rival('新郎', { ...HE, mood: 'happy', pose: 'hold', look: 1 }),
  zhongLi: rival('zhongLi', { mood: 'smug', pose: 'hold', holds: [prop('bubble-tea', 84), prop('microphone', 60)] }),
  girl: rival('新娘', { ...SHE, mood: 'doubt', pose: 'hips', look: -1 }),
  candy: prop('candy', 90),
  banner: poster(
    '#F58FB4',
    'dots',
    [head({ ...HE, mood: 'happy' }), 56, 100, { scale: 0.9 }],
    [prop('bubble-tea', 110), 151, 96],
    [head({ ...SHE, mood: 'doubt' }), 246, 100, { scale: 0.9 }],
  ),
});

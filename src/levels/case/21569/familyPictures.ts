/** Who went to the dig, and of what those are who came back. */
import { at, cel, line, type PersonOptions, path, stack } from '../../../../kit/index.ts';

export const CLAY = '#E2D0B8';
export const crack = (length: number) =>
  line(path`M0,${-length}L12,${-length * 0.5}L-10,${-length * 0.1}L14,${length * 0.3}L-4,${length}`, '#6B5440', 7);
/** Some of the paint of two thousand years has stayed, some hasn't. */
export const flaked = stack(at(crack(40), 38, -24), cel('M-58,20L-40,14L-34,34L-52,42z', '#A88F74', { line: 3.5 }));
export const clay: PersonOptions = { skin: CLAY, hairColour: '#B8A48E', bears: { face: flaked } };
export const MUM: PersonOptions = {
  sex: 'f',
  hair: 'bob',
  outfit: 'checked',
  colour: '#5FAE8A',
  wears: [['scarf', '#FFCB3D']],
};
export const DAD: PersonOptions = {
  hair: 'receding',
  outfit: 'shirt',
  colour: '#6FA8C9',
  legs: '#8A6A4C',
  wears: ['moustache', ['sunhat', '#E8C48A']],
};
export const FRIEND: PersonOptions = { hair: 'fringe', outfit: 'hoodie', colour: '#6FB9F2', wears: ['glasses'] };
export const DAUGHTER: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'hoodie', colour: '#FF8FA8' };

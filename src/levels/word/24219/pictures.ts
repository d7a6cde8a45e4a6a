/** A small market at night: slippers singly on the left, socks in pairs on the right. */
import {
  at,
  C,
  cel,
  crowd,
  type Drawing,
  head,
  LOOKS,
  line,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  poster,
  priceTag,
  rival,
  scene,
  slipper,
  small,
  stack,
} from '../../../../kit/index.ts';

const SHE: PersonOptions = { sex: 'f', hair: 'twin', hairColour: 'red', outfit: 'hoodie', colour: '#5FB8C9' };
const sock = (colour: string) =>
  cel('M-14,-34H16V8Q18,22 36,26Q46,34 38,42H4Q-16,40 -14,14z', colour, { inside: line('M-14,-20H16', '#FFF6E3', 7) });
const stall = (colour: string, goods: Drawing[]) =>
  stack(
    cel(path`M-150,-20H150V90H-150z`, colour, { inside: line('M-150,6H150', '#FFF6E3', 8) }),
    goods.map((thing, i) => at(thing, -100 + i * 66, -44)),
  );

export default pictures('f24219', {
  bg: scene(place('village', { time: 'night', festive: true })),
  duan: rival('duanAn', { mood: 'shock', pose: 'point' }),
  boy: rival(
    'thief',
    { look: 1 },
    { whole: ['up smug', { pose: 'give', mood: 'happy', holds: [undefined, slipper(70, C.yellow)] }, 'cheer laugh'] },
  ),
  girl: rival('双双', { ...SHE, look: -1 }, { whole: ['hips smug', 'wave happy', 'hips doubt', 'crossed angry'] }),
  ...Object.fromEntries(
    crowd(8, 5, { shoes: 'bare', pose: 'hold', shadow: false }).map((look, i) => [
      `guest${i + 1}`,
      small(person({ ...look, holds: [slipper(70, [C.pink, C.blue, C.green, C.orange][i % 4]), undefined] }), 0.42),
    ]),
  ),
  stall1: stall('#7A5AA8', [slipper(66, C.pink), slipper(66, C.blue), slipper(66, C.green), slipper(66, C.orange)]),
  stall2: stall('#E8704A', [sock(C.red), sock(C.red), sock(C.teal), sock(C.teal)]),
  sock: sock(C.red),
  slipper: slipper(90, C.blue),
  head1: head(LOOKS.thief),
  head2: head(SHE),
  banner: poster(
    '#5B4A92',
    'night',
    [slipper(140, C.pink), 88, 66, { turn: -12 }],
    [slipper(140, C.blue), 214, 118, { turn: 10 }],
    [priceTag('一只', { width: 116, turn: -6 }), 74, 142],
  ),
});

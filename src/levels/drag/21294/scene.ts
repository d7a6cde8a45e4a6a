import { actor, cardList, label, levelScene, node, sprite, type XY } from '../../../common/drag/index.ts';
import { seeded, shuffle } from '../../../engine/core/random.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level from './index.ts';
import texts from './texts.ts';

const seat = (i: number): XY => [(i < 6 ? -1 : 1) * (42 + (i % 3) * 78), i % 6 < 3 ? 62 : -34];
const animals = Object.keys(texts.names);

const cell = (id: string) =>
  node(
    `cell${id}`,
    { size: [142, 176] },
    sprite('paper', { picture: 'common/card', size: [146, 180] }),
    node('piece', { at: [0, 20] }, sprite(`${id}=${id}`)),
    label('text', texts.names[id as keyof typeof texts.names], { at: [0, -66], size: [132, 34], fontSize: 26 }),
  );
const door = (name: string, x: number) =>
  button(name, { at: [x, 10], size: [90, 170], press: 'none' }, sprite(`${name}in=inside`), sprite(`${name}=leaf`));

export default levelScene(
  { id: -21294, level, texts },
  sprite('bg=back', { size: [1000, 1750] }),
  node(
    'plane',
    { at: [0, 130] },
    sprite('geese=geese', { at: [0, 196], active: false }),
    sprite('body=body'),
    node('bg', {}, ...animals.map((id, i) => sprite(`${id}=${id}`, { at: seat(i), scale: 0.62 }))),
    node('doors', {}, door('door1', -298), door('door2', 298)),
  ),
  actor('pilot', [-300, -226], { scale: 0.46 }),
  label('time', '', {
    at: [256, -186],
    fontSize: 36,
    weight: 900,
    colour: '#FFFFFF',
    outline: { colour: '#3D2436', width: 8 },
  }),
  ...cardList(
    'scrollViewUI',
    { at: [0, -358], height: 208, content: 'move' },
    ...shuffle([...animals], seeded(3)).map(cell),
  ),
  node('mm', { z: 50 }),
);

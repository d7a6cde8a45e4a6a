/*
 * Builds a plane with twelve seats and two doors above a strip of cards to drag. The keys of
 * texts.names drive both: in their own order they fill the seats, and shuffled they become the
 * cards. Seat sprites and card pieces therefore share their pictures but not their sequence.
 */
import {
  actor,
  cardList,
  label,
  lastScene,
  levelScene,
  node,
  screenSpot,
  sprite,
  standing,
  type XY,
} from '../../../common/drag/index.ts';
import { seeded, shuffle } from '../../../engine/core/random.ts';
import { button } from '../../../engine/parts/prefabs.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Six columns 63 apart, in two rows: i = 7 is column 1 of the lower row, so [-73, -14].
 */
const seat = (i: number): XY => [-136 + (i % 6) * 63, i < 6 ? 96 : -14];
const animals = Object.keys(texts.names);

/**
 * The piece inside carries the bare id, such as B28, by which the solution pulls it; its seat
 * sprite is named in28.
 */
const cell = (id: string) =>
  node(
    `cell${id}`,
    { size: [142, 176] },
    sprite('paper', { picture: 'common/card', size: [146, 180] }),
    node('piece', { at: [0, 20] }, sprite(`${id}=${id}`)),
    label('text', texts.names[id as keyof typeof texts.names], { at: [0, -66], size: [132, 34], fontSize: 26 }),
  );
/**
 * The inside is listed before the leaf, so the leaf covers it.
 */
const door = (name: string, x: number) =>
  button(name, { at: [x, 30], size: [84, 180], press: 'none' }, sprite(`${name}in=inside`), sprite(`${name}=leaf`));

export default levelScene(
  {
    id: -21294,
    level,
    texts,
    above: [lastScene('flight', standing('plane=flier', screenSpot(500, 820), { angle: 4, scale: 0.93 }))],
  },
  sprite('bg=back', { size: [1000, 1750] }),
  standing('tower', [-288, 376], { scale: 0.8 }),
  node(
    'plane',
    { at: [0, 100], scale: 0.95 },
    sprite('body=body', { ownOrigin: true }),
    node('bg', {}, ...animals.map((id, i) => sprite(`${id.replace('B', 'in')}=${id}`, { at: seat(i) }))),
    node('doors', {}, door('door1', -212), door('door2', 250)),
  ),
  standing('queue', [-14, -240]),
  actor('pilot', [-290, -240], { scale: 0.62 }),
  actor('hen', [250, -240], { scale: 0.54 }),
  label('time', '', {
    at: [20, -138],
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

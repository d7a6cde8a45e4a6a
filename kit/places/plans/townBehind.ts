/** Sky, town and trees behind the places of a town. */
import { at, C, type Drawing, fill } from '../../draw/index.ts';
import { skyline, tree } from '../outdoors.ts';
import { type Frame, WIDTH } from '../surfaces.ts';
import { skyNow } from '../time.ts';
import { sky } from './nature.ts';

export const TOWN = { wall: '#F2D3A8', floor: '#D3CADB', accent: C.blue, outdoors: 'ground' } as const;

/** Sky, town and trees, as behind most places in a town. */
export function townBehind(frame: Frame, foot = -20): Drawing[] {
  return [
    sky(frame),
    fill('M0,0h1000v60H0z', skyNow().low),
    at(skyline(WIDTH, skyNow().town, 5, 1.5), 0, foot),
    ...[60, 330, 690, 950].map((x, i) =>
      at(tree({ size: 0.8 + (i % 2) * 0.2, colour: i % 2 ? '#58B85C' : '#6CC95A' }), x, foot + 24),
    ),
  ];
}

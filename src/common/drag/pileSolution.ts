/** The moves that lay out a pile. */
import type { Node } from '../../engine/scene/Node.ts';
import type { XY } from '../../engine/scene/prefab.ts';
import { depends, drag, type Move, tap, wait } from '../contract.ts';
import { hit } from '../hands/hit.ts';
import { REACH } from '../hands/pull.ts';
import { isLoose } from './Dispenser.ts';
import { PileLevel } from './PileLevel.ts';

/** Brings so many pieces out of the pile and to their places, one after the other; what lies on top comes first. */
export const layPieces = (count: number): Move[] => Array.from({ length: count }, () => layPiece());

/** Where a piece can lie that has to wait, and must not lie on the pile. */
const ASIDE: readonly XY[] = [
  [-300, 330],
  [300, 330],
  [-300, 0],
  [300, 0],
  [0, -196],
];

const layPiece = (dealt = 0): Move =>
  depends((level) => {
    const [pieces, places] = [level.find('bg'), level.find('root0')?.children ?? []];
    const pile = level.get(PileLevel);
    const placeOf = ({ key: names }: Node) =>
      places.find((place) => !place.data.piece && names.split(',').includes(place.key));
    // What has to wait for another piece stays where it is.
    const loose = pieces?.inDrawingOrder.findLast((piece) => {
      const place = placeOf(piece);
      return piece.active && !piece.data.place && !(place && pile?.lackedBy(place).length);
    });
    if (!loose && dealt > places.length) throw new Error('the pile deals nothing that has a place now');
    // It may lie over what is wanted next.
    const wanted = loose ?? level.find('btn');
    const later = loose
      ? (pieces?.inDrawingOrder.slice(pieces.inDrawingOrder.indexOf(loose) + 1) ?? [])
      : pieces?.children;
    const over = wanted && later?.find((piece) => isLoose(piece) && hit.boxes(piece, wanted, piece));
    if (over && dealt < ASIDE.length) {
      const aside: XY[] = [[over.x, over.y], ...ASIDE.slice(dealt, dealt + 1)];
      return [{ do: 'path', on: 'bg', through: aside }, wait(0.4), layPiece(dealt + 1)];
    }
    if (!loose) return [tap('btn'), wait(0.7), layPiece(dealt + 1)];
    const place = placeOf(loose);
    if (!place) throw new Error(`'${loose.key}' has no place left`);
    const { x } = place.toWorld();
    if (Math.abs(x) > REACH && level.find('east')) return [tap(x < 0 ? 'west' : 'east'), wait(0.4), layPiece(dealt)];
    // Of equal pieces the uppermost is meant, which has no name of its own.
    const there = pieces?.toLocal(place.toWorld()) ?? place.position;
    const through: XY[] = [
      [loose.x, loose.y],
      [there.x, there.y],
    ];
    const isOne = pieces?.children.filter(({ key }) => key === loose.key).length === 1;
    const brought: Move = isOne ? drag(`bg/${loose.key}`, `root0/${place.key}`) : { do: 'path', on: 'bg', through };
    return [brought, wait(pile?.leads(place) ? 1.6 : 0.4)];
  });

/*
 * Sets up the street as a strip scene, with a closing scene above it. The stands come from
 * street.ts, which pictures.ts reads too, so the drawn lights and the places move together. Ids
 * tie each spot to its pictures, and the spots are sorted from the highest y down, so people
 * further back come first.
 */
import { actor, lastScene, screenSpot, sprite, stripScene } from '../../../common/drag/index.ts';
import level from './index.ts';
import { FEET, HEARSAY, MIDDLE, UPSTAIRS, WINDOW } from './street.ts';
import texts from './texts.ts';

/**
 * A place is 2 * 42 = 84 high, as the feet lie MIDDLE below its middle.
 */
export default stripScene({
  id: -23181,
  level,
  texts,
  mark: [-190, 14],
  size: [112, 2 * MIDDLE],
  sizes: Object.fromEntries([3, 14, ...FEET.map(([id]) => id)].map((id) => [id, [126, 142] as const])),
  plates: false,
  clues: [0, 0],
  cluesGo: true,
  board: [sprite('wall=wall'), sprite('sign=sign', { at: [216, -196], ownOrigin: true })],
  innocent: [
    sprite('statue=statue', { at: [26, -112], ownOrigin: true }),
    actor('walker', [-128, -150], { scale: 0.4 }),
    sprite('pipe=pipe', { at: [0, 0], ownOrigin: true }),
  ],
  front: [
    sprite('dog=dog', { at: [-52, -150], ownOrigin: true }),
    ...Object.values(HEARSAY).map(([next]) => {
      // Looked up by id, since positions in FEET and ids differ.
      const [x, y] = FEET.find(([one]) => one === next)?.[1] ?? [0, 0];
      // Holding x at 308 keeps the bubble off the right edge; of those spoken of, only 7, at 326,
      // is moved.
      return sprite(`said${next}=said${next}`, { at: [Math.min(x, 308), y + 44], active: false });
    }),
  ],
  spots: [
    [14, { at: UPSTAIRS, as: 'on14' }],
    [3, { at: WINDOW, as: 'on3' }],
    ...[...FEET]
      .sort(([, [, a]], [, [, b]]) => b - a)
      .map(([id, at]) => [id, { at, as: `on${id}`, acts: true, scale: 0.38 }] as const),
  ],
  above: [
    lastScene(
      'home',
      actor('uncle', screenSpot(262, 934), { scale: 1.05 }),
      sprite('head=elephant', { at: screenSpot(530, 690), ownOrigin: true }),
      sprite('upper=upper', { at: screenSpot(500, 764), ownOrigin: true }),
      actor('boy', screenSpot(440, 1362), { scale: 1.25 }),
      sprite('lower=lower', { at: screenSpot(500, 1196), ownOrigin: true }),
      sprite('trunk=trunk', { at: screenSpot(530, 690), ownOrigin: true }),
      sprite('crowd=crowd', { at: screenSpot(500, 1450), ownOrigin: true }),
    ),
  ],
});

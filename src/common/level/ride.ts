/** Trains and buses under way: the land behind the clear windows of a picture that `underWay` drew. */
import { has, mask, type NodeOptions, node, type Prefab, sprite } from '../../engine/scene/prefab.ts';
import { Glide } from '../../framework/component/Glide.ts';
import { change, type Step } from '../telling/Cue.ts';

/** The way after which the land repeats itself, as it is drawn. */
const ROUND = 1050;

/** What glides by behind the picture `bg`; stands in the scene beside it. With `speed: 0` it waits for `drive`. */
export const ride = (bg = 'bg', { speed = 60 } = {}): Prefab =>
  mask(
    `${bg}View`,
    { size: [1000, 1750], z: -1 },
    sprite(`${bg}Sky=${bg}Sky`, { ownOrigin: true }),
    node(
      `${bg}Way`,
      {},
      [has(Glide, { speed, round: ROUND })],
      ...[0, 1].map((i) => sprite(`${bg}Land=${bg}Land${i}`, { at: [i * ROUND, 0], ownOrigin: true })),
    ),
  );

/**
 * Land that runs by under and behind somebody who stays in the picture: `passing('road', { at, speed: 200 })` repeats the picture
 * 'road', which `endless(1000, …)` draws without a seam. `drive(0, 'road')` stops it.
 */
export const passing = (
  name: string,
  { speed = 160, width = 1000, ...place }: NodeOptions & { speed?: number; width?: number } = {},
): Prefab =>
  node(
    `${name}Land`,
    place,
    node(
      `${name}Way`,
      {},
      [has(Glide, { speed, round: width })],
      ...[0, 1].map((i) => sprite(`${name}=${name}${i}`, { at: [i * width, 0] })),
    ),
  );

/** The train or bus of this picture starts, or goes at another speed; 0 brakes. */
export const drive = (speed: number, bg = 'bg'): Step =>
  change(`${bg}Way`, (way) => {
    const glide = way.get(Glide);
    if (glide) glide.speed = speed;
  });

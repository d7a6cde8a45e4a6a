import { spot } from '../../../common/find/index.ts';

const place = ([x, y]: readonly [number, number]) => ({ x, y });

/** The tree has it; it knows the way in. */
export const BALL = {
  tree: spot(789, 122),
  holes: [spot(723, 196), spot(612, 270), spot(552, 362), spot(470, 459)].map(place),
  floor: place(spot(596, 640)),
} as const;

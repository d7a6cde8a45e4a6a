import { spot } from '../../../common/find/index.ts';

const place = ([x, y]: readonly [number, number]) => ({ x, y });

/** The tree has it; it knows the way in. */
export const BALL = { tree: spot(789, 122), hole: place(spot(723, 196)), floor: place(spot(596, 640)) } as const;

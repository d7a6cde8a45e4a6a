/** Walls that one sees through: what stands behind the picture shows in their windows. */
import { type Drawing, fill, rod, stack } from '../draw/index.ts';

const SCREEN = 'M0,0H1000V1750H0z';

/** A whole screen with framed holes, for living people behind it: `ownScreen(pierced('M150,552H566V1046H150z', C.green))` is the side of a train. */
export const pierced = (holes: string, colour: string, rim = '#DDE2F0'): Drawing =>
  stack(
    { ...fill(SCREEN, colour), svg: `<path d="${SCREEN}${holes}" fill="${colour}" fill-rule="evenodd"/>` },
    rod(holes, rim, 20, { line: 5 }),
  );

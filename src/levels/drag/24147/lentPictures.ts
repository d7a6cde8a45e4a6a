/** What grandma has lent: all of it is cut from one red cloth with small flowers. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  INK,
  line,
  path,
  prop,
  roundRect,
  stack,
  WOOD,
} from '../../../../kit/index.ts';

/**
 * It is exported because her vest and gloves in pictures.ts must match the cloth made here.
 */
export const RED = '#D8455A';
/**
 * Five circles round the point are joined into one path, so a single fill can paint every flower
 * at once.
 */
const petals = (x: number, y: number) =>
  [
    [0, -6],
    [6, -1],
    [4, 6],
    [-4, 6],
    [-6, -1],
  ]
    .map(([dx = 0, dy = 0]) => ellipse(x + dx, y + dy, 4))
    .join('');
/**
 * Nine columns and ten rows, with odd rows shifted by 15: index 0 lands at -120,-120 and index 9
 * at -105,-96. The print ends near x 135 and y 96, so larger cloth would stay plain beyond that.
 */
const places = Array.from({ length: 90 }, (_, i): [number, number] => [
  ((i % 9) - 4) * 30 + (Math.floor(i / 9) % 2) * 15,
  (Math.floor(i / 9) - 5) * 24,
]);
/** Printed on all of it. */
export const flowers = stack(
  fill(places.map(([x, y]) => petals(x, y)).join(''), '#FFC3D2'),
  fill(places.map(([x, y]) => ellipse(x, y, 2.5)).join(''), '#FFE08A'),
);

/** Something sewn from it. */
export const sewn = (outline: string, more?: Drawing): Drawing => cel(outline, RED, { inside: stack(flowers, more) });

/**
 * The hem lies on y 0 and the collar at minus the height. The sleeves come first so that the body
 * hides their tops.
 */
export const coat = (width: number, height: number): Drawing => {
  const half = width / 2;
  return stack(
    [-1, 1].map((side) =>
      at(sewn(path`M-15,0H15L13,${height * 0.62}H-13z`), side * (half - 2), -height + 12, { turn: -side * 28 }),
    ),
    sewn(
      path`M${-half},${-height}H${half}L${half + 8},0H${-half - 8}z`,
      stack(
        line(path`M0,${-height}V0`, '#9E2B40', 4),
        fill([0.3, 0.6, 0.88].map((y) => ellipse(9, -height * y, 5)).join(''), '#FFE08A'),
      ),
    ),
    cel(roundRect(-half * 0.6, -height - 8, half * 1.2, 16, 8), '#FFF0F0', { line: 3.5 }),
  );
};
/** No sleeves, no buttons: it goes over the head. */
export const vest = (width: number, height: number): Drawing => {
  // All points are shares of the size. For 70 by 60 the half is 35, the armholes start at y -30
  // and the shoulders lie at -60.
  const half = width / 2;
  return sewn(
    path`M${-half},0V${-height * 0.5}Q${-half * 0.5},${-height * 0.6} ${-half * 0.66},${-height}H${-half * 0.3}Q0,${-height * 0.42} ${half * 0.3},${-height}H${half * 0.66}Q${half * 0.5},${-height * 0.6} ${half},${-height * 0.5}V0z`,
  );
};
/**
 * Only the band grows with the width; the hanging end keeps its size and merely shifts by a tenth
 * of it. The band is last, to cover where the end begins.
 */
export const scarf = (width: number): Drawing =>
  stack(
    sewn(path`M${width * 0.1},-4h36l6,112h-40z`),
    line(path`M${width * 0.1 + 4},112v14m12,-14v14m12,-14v14`, INK, 5),
    sewn(roundRect(-width / 2, -24, width, 42, 18)),
  );
/**
 * The origin lies just above the brim, which spans y 2 to 26, so placing the hat means placing its
 * brim.
 */
export const hat = stack(
  sewn('M-52,12C-58,-56 58,-56 52,12z'),
  cel(roundRect(-58, 2, 116, 24, 11), '#FFF0F0'),
  cel(ellipse(0, -46, 16), '#FFF0F0'),
);
/**
 * The cuff is at the top and the thumb to the right before the turn is applied.
 */
export const mitten = (x: number, y: number, turn: number): Drawing =>
  at(
    stack(
      sewn('M-20,-26H18V2C44,-14 50,10 18,18Q14,38 0,38T-20,14z'),
      cel(roundRect(-24, -36, 46, 16, 7), '#FFF0F0', { line: 3.5 }),
    ),
    x,
    y,
    { turn },
  );
/** As she wears them, from her neck down. */
export const shawl = stack(
  sewn('M-34,-6Q0,10 34,-6L92,34L104,86L70,76L44,104L20,82L0,116L-20,82L-44,104L-70,76L-104,86L-92,34z'),
);
/**
 * The origin is at her neck, and the band is drawn over the top of the loose end.
 */
export const neckScarf = stack(
  sewn('M14,6H46L54,96H20z'),
  line('M24,96v14M36,96v14M48,96v14', INK, 5),
  sewn(roundRect(-54, -18, 108, 42, 20)),
);
/**
 * It is centred on the lap, its upper edge arching to about y -33.
 */
export const blanket = sewn('M-92,-22Q0,-44 92,-22L100,52Q0,68 -100,52z');
/** On a leg of wood, from its foot up. */
export const sock = (size = 1): Drawing =>
  at(
    stack(
      sewn('M-20,-92H20V-30Q54,-32 56,-8Q56,0 46,0H-14Q-22,0 -22,-12z'),
      cel(roundRect(-25, -100, 50, 18, 8), '#FFF0F0', { line: 3.5 }),
    ),
    0,
    0,
    { scale: size },
  );

/** A stool from quite near, on four legs, of which some are dressed. */
export const bareStool = (socks: boolean): Drawing =>
  stack(
    [-44, 44].map((x) => cel(path`M${x - 8},-130h16l4,108h-16z`, WOOD.dark)),
    [-76, 76].map((x) =>
      stack(
        cel(path`M${x * 0.86 - 10},-140h20L${x + 10},0h-20z`, '#F0B04A'),
        socks && at(sock(0.86), x, 2, { flip: x < 0 }),
      ),
    ),
    cel(roundRect(-92, -164, 184, 32, 14), '#F0B04A', { inside: line('M-70,-154H40', '#FFD68A', 6) }),
  );

/**
 * The skirt's hem is at y 0, so she can be stood on a board.
 */
export const doll = stack(
  cel('M-30,0L-16,-46H16L30,0z', '#FFD36A', {
    inside: fill(ellipse(-8, -18, 5) + ellipse(10, -10, 5) + ellipse(2, -34, 5), '#FFFFFF'),
  }),
  prop('girl', 56, { y: -66, line: 3.5 }),
);

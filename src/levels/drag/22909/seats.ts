import type { XY } from '../../../common/drag/index.ts';

/** Middle of the round table, which is seen from the side of whoever reads the menu. */
export const MIDDLE: XY = [0, -100];

/** Fourteen places at equal distances on an oval around the table's middle, clockwise from the top; `shift` is a part of one place. */
export const around = (rx: number, ry: number, shift = 0): XY[] => {
  const dots = Array.from({ length: 721 }, (_, i): XY => {
    const way = (i * Math.PI) / 360;
    return [MIDDLE[0] + Math.sin(way) * rx, MIDDLE[1] + Math.cos(way) * ry];
  });
  let gone = 0;
  const far = dots.map(([x, y], i) => {
    const [px, py] = dots[i - 1] ?? [x, y];
    gone += Math.hypot(x - px, y - py);
    return gone;
  });
  return Array.from(
    { length: 14 },
    (_, i) => dots[far.findIndex((way) => way >= (gone * ((i + shift + 14) % 14)) / 14)] ?? MIDDLE,
  );
};

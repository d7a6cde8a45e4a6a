/** The way over a humpback bridge as high as that, from its near end (0) to the far one (1). */
export const onBridge = (along: number, y: number, height: number): [x: number, y: number] => {
  const [near, top, far] = [(1 - along) ** 2, 2 * along * (1 - along), along ** 2];
  return [near * 200 + top * 560 + far * 1040, y + height * (0.3 * (near + far) - 0.5 * top)];
};

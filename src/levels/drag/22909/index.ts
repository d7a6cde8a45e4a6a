import { moveTo, type StripOptions, unveil } from '../../../common/drag/index.ts';

/** Whoever is served pulls the bill over. */
const pull = (i: number) => {
  const way = Math.PI / 2 - (i * 2 * Math.PI) / 14;
  return [moveTo('bill', { x: Math.cos(way) * 136, y: 6 + Math.sin(way) * 132, angle: 40 - i * 31 }, 0.35, 'backOut')];
};

/** The teapot does not turn. In the end the bill comes back, longer. */
export default {
  initShowNodeList: ['51'],
  touchMoveOffset: 0,
  deductTime: 0,
  isRandomList: true,
  runs: Object.fromEntries(Array.from({ length: 14 }, (_, i) => [i + 1, pull(i)])),
  closing: [moveTo('bill', { x: 520, y: 420, angle: 300 }, 0.7, 'quadIn'), unveil('settled')],
} satisfies StripOptions;

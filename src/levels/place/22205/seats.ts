/** Where each of the five sits and fishes, as the pictures count. */
const thread = '#6B6488';

export const SEATS = {
  gu: { at: [690, 664], scale: 1.12, tip: [380, 380], end: [380, 640], colour: '#8FBF5A', thread },
  han: { at: [620, 668], scale: 1.1, tip: [262, 330], end: [262, 560], colour: '#E8455E', thread },
  wei: { at: [630, 592], scale: 1.04, tip: [420, 380], end: [430, 720], colour: '#B5713F', bare: true },
  qiu: { at: [560, 660], scale: 1.08, tip: [300, 330], end: [290, 480], colour: '#3FA7D6', bare: true, thread },
  meng: { at: [640, 512], scale: 0.98, tip: [370, 330], end: [370, 512], colour: '#F2A93B', thread },
} as const;

/** Where all the waters run together: in the end we look up out of the drain. */
export const [DRAIN_X, DRAIN_Y, DRAIN] = [500, 870, 322] as const;
export const inDrain = (angle: number, far: number): readonly [x: number, y: number] => [
  DRAIN_X + far * Math.sin((angle * Math.PI) / 180),
  DRAIN_Y + far * Math.cos((angle * Math.PI) / 180),
];
/** From which side each leans over its edge, in degrees from below. */
export const DRAIN_SIDES = { han: -116, meng: -58, gu: 0, qiu: 58, wei: 116 } as const;

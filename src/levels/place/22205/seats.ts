/** Where each of the five sits and fishes, as the pictures count. */
const thread = '#6B6488';

export const SEATS = {
  gu: { at: [690, 664], scale: 1.12, tip: [380, 380], end: [380, 640], colour: '#8FBF5A', thread },
  han: { at: [620, 668], scale: 1.1, tip: [262, 330], end: [262, 560], colour: '#E8455E', thread },
  wei: { at: [630, 592], scale: 1.04, tip: [420, 380], end: [430, 720], colour: '#B5713F', bare: true },
  qiu: { at: [560, 660], scale: 1.08, tip: [300, 330], end: [290, 480], colour: '#3FA7D6', bare: true, thread },
  meng: { at: [640, 512], scale: 0.98, tip: [370, 330], end: [370, 512], colour: '#F2A93B', thread },
} as const;

/** And down in the drain, where all lines end in one boot. */
export const DOWN = {
  gu: {
    at: [500, 1062],
    scale: 0.96,
    hand: 'rightHand',
    tip: [700, 800],
    end: [630, 690],
    colour: '#8FBF5A',
    bare: true,
  },
  han: { at: [500, 1360], scale: 1.16, tip: [372, 760], end: [540, 640], colour: '#E8455E', bare: true },
  wei: {
    at: [250, 740],
    scale: 0.9,
    hand: 'rightHand',
    tip: [450, 520],
    end: [560, 610],
    colour: '#B5713F',
    bare: true,
  },
  qiu: {
    at: [290, 1350],
    scale: 0.96,
    hand: 'rightHand',
    tip: [432, 740],
    end: [550, 660],
    colour: '#3FA7D6',
    bare: true,
  },
  meng: { at: [740, 1150], scale: 0.92, tip: [640, 860], end: [615, 690], colour: '#F2A93B', bare: true },
} as const;

/** Where each of the five sits and fishes, as the pictures count. */
const thread = '#6B6488';

export const SEATS = {
  gu: { at: [690, 664], scale: 1.12, tip: [380, 380], end: [380, 640], colour: '#8FBF5A', thread },
  han: { at: [620, 668], scale: 1.1, tip: [262, 330], end: [262, 560], colour: '#E8455E', thread },
  wei: { at: [630, 592], scale: 1.04, tip: [420, 380], end: [430, 720], colour: '#B5713F', bare: true },
  qiu: { at: [560, 660], scale: 1.08, tip: [300, 330], end: [290, 480], colour: '#3FA7D6', bare: true, thread },
  meng: { at: [640, 512], scale: 0.98, tip: [370, 330], end: [370, 512], colour: '#F2A93B', thread },
} as const;

/** And in the end round one puddle, where all lines hold one boot. */
export const LAST = {
  gu: {
    at: [500, 1262],
    scale: 0.94,
    hand: 'rightHand',
    tip: [612, 900],
    end: [548, 826],
    colour: '#8FBF5A',
    bare: true,
    thread,
  },
  han: {
    at: [218, 1086],
    scale: 0.94,
    hand: 'rightHand',
    tip: [336, 590],
    end: [424, 690],
    colour: '#E8455E',
    bare: true,
    thread,
  },
  wei: { at: [772, 1336], scale: 0.94, tip: [650, 950], end: [600, 790], colour: '#B5713F', bare: true, thread },
  qiu: {
    at: [304, 1306],
    scale: 0.92,
    hand: 'rightHand',
    tip: [384, 850],
    end: [440, 800],
    colour: '#3FA7D6',
    bare: true,
    thread,
  },
  meng: { at: [770, 1040], scale: 0.9, tip: [664, 600], end: [514, 706], colour: '#F2A93B', bare: true, thread },
} as const;

/** Who has fallen asleep under his own picture: from far away a range of mountains, from near by the painter. */
import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  gradient,
  INK,
  line,
  ownScreen,
  path,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

export const PAPER = '#F5EBD3';
const BRUSH = '#35313D';
const SKIN = '#F7CFA4';

/** Forehead, nose, moustache and chin of somebody on his back, the crown at the right; the origin is below his ear. */
const FACE =
  'M140,-25C140,-105 96,-152 44,-150Q22,-148 12,-144Q-2,-166 -10,-190Q-20,-222 -46,-212Q-72,-200 -66,-138Q-78,-150 -90,-139Q-101,-129 -94,-117Q-114,-113 -126,-95Q-142,-55 -100,-25';

/** The same face as ink and mist: pines for brows, a crack for the eye that is closed. */
export const range = (size: number, ink = 0.5): Drawing => {
  const wash = gradient([
    ['#5E6474', ink],
    ['#7D8594', ink * 0.6],
    ['#A9B0B8', 0],
  ]);
  return at(
    stack(
      fill(path`M-430,90Q-400,-70 -300,-84Q-220,-80 -170,0L-100,90z`, wash),
      fill(`${FACE}L-150,90H190z`, wash),
      line('M-26,-196q8,30 2,54M-46,-186q2,26 -6,46M60,-132q20,40 8,84M-300,-66q-20,40 -12,76', '#5E6474', 4, {
        opacity: ink * 0.6,
      }),
      line('M12,-94q24,20 52,2', BRUSH, 8, { opacity: ink + 0.3 }),
      // What grows at the mountain's foot is white.
      fill(
        'M-66,-134Q-96,-150 -112,-112Q-190,-118 -240,-40Q-262,10 -300,20Q-210,74 -130,44Q-70,20 -84,-30Q-92,-80 -60,-96z',
        '#FFFFFF',
        { opacity: 0.85 },
      ),
      line('M-112,-100Q-180,-96 -214,-10M-100,-70Q-150,-40 -180,30M-92,-40Q-110,0 -130,30', '#7D8594', 4, {
        opacity: ink,
      }),
      [0, 1, 2].map((i) =>
        at(words('呼', 30 - i * 6, { colour: BRUSH }), -84 - i * 34, -238 - i * 26, { turn: -8 * i }),
      ),
      [0, 1, 2, 3].map((i) =>
        stack(
          line(path`M${34 + i * 13},${-146 + i * 5}v-26`, BRUSH, 3, { opacity: ink + 0.2 }),
          fill(ellipse(34 + i * 13, -168 + i * 5, 11, 6), '#4D5B57', { opacity: ink + 0.2 }),
        ),
      ),
    ),
    0,
    0,
    { scale: size },
  );
};

/** In the flesh; with `isAwake` he opens one eye, and his mouth for the noodles. */
export const painter = (isAwake = false): Drawing =>
  stack(
    cel(ellipse(178, 10, 40), '#FFFFFF', { shade: '#D9D3EC' }),
    cel(`${FACE}C-60,80 80,110 120,50Q140,20 140,-25z`, SKIN),
    cel('M140,-25C140,-105 110,-140 80,-146C96,-90 60,-60 84,-20C96,20 60,60 70,76C150,80 150,10 140,-25z', '#FFFFFF', {
      shade: '#D9D3EC',
    }),
    cel(ellipse(46, 6, 24, 28), SKIN, { inside: line('M38,-2q14,-6 14,12', '#D9965A', 5) }),
    fill(ellipse(-34, -62, 26, 17), '#F59A8A', { opacity: 0.6 }),
    isAwake
      ? stack(cel(ellipse(20, -96, 19), '#FFFFFF'), fill(ellipse(10, -102, 9), INK))
      : line('M0,-96q18,17 40,3', INK, 8),
    cel('M26,-142Q44,-176 84,-160Q70,-132 34,-128z', '#FFFFFF', { line: 5 }),
    // The moustache and the beard, which flows over the edge of the paper.
    cel('M-66,-134Q-96,-150 -112,-112Q-124,-60 -84,-30Q-92,-80 -60,-96z', '#FFFFFF', { shade: '#D9D3EC' }),
    cel(
      isAwake
        ? 'M-118,-96Q-180,-110 -232,-66Q-270,-40 -322,-84Q-318,30 -200,48Q-90,50 -84,-30Q-120,-40 -118,-96z'
        : 'M-118,-96Q-190,-110 -240,-40Q-262,10 -300,20Q-210,74 -130,44Q-70,20 -84,-30Q-120,-40 -118,-96z',
      '#FFFFFF',
      {
        shade: '#D9D3EC',
        inside: line('M-130,-60Q-190,-50 -214,6M-108,-24Q-150,-10 -170,26', '#D9D3EC', 6),
      },
    ),
    isAwake && cel('M-122,-112Q-140,-150 -106,-146Q-82,-140 -90,-106Q-104,-92 -122,-112z', '#8A2A3C', { line: 5 }),
    // It was ink.
    isAwake &&
      stack(
        line('M-128,-94Q-140,-70 -132,-40', BRUSH, 8),
        fill([ellipse(-131, -38, 8, 12), ellipse(-128, 6, 6, 9)].join(''), BRUSH),
      ),
  );

/** The painting was his blanket; the strokes that the player gave it are its best part. */
export const bedroom = ownScreen(
  gradient(['#3A3568', '#5A4480', '#8A5A78']),
  cel(roundRect(500, 440, 230, 230, 8), '#25305C', {
    inside: stack(fill(ellipse(660, 500, 30), '#FFF0B8'), fill('M500,640q70,-44 130,-14t110,0v60h-240z', '#FFFFFF')),
  }),
  line('M615,440v230M500,555h230', '#C98A4E', 10),
  cel(roundRect(484, 666, 262, 22, 6), '#C98A4E'),
  prop('red-paper-lantern', 130, { x: 236, y: 500 }),
  fill(
    ellipse(236, 540, 330),
    gradient(
      [
        ['#FFE2A8', 0.45],
        ['#FFE2A8', 0],
      ],
      { way: 'out' },
    ),
  ),
  fill('M0,1300H1000V1750H0z', '#6A4458'),
  cel(roundRect(60, 1206, 900, 110, 14), '#A8673A', { inside: line('M90,1262H930', '#8A5236', 7) }),
  cel(roundRect(540, 1100, 380, 116, 50), '#7FB3D9', { inside: line('M600,1180q120,20 260,0', '#5F93C0', 6) }),
);
/** Feet, knees and belly: a landscape, as long as he keeps still. */
export const blanket: Drawing = stack(
  cel(
    'M60,1216V960Q100,880 144,900Q186,930 214,850Q240,790 276,840Q300,920 360,934H470Q560,930 590,1040Q606,1110 590,1216z',
    PAPER,
    {
      shade: '#DDCBA0',
      inside: stack(
        fill('M60,1216V1100Q160,1040 240,1100T420,1070T610,1130V1216z', '#77757F', { opacity: 0.35 }),
        line('M60,1100Q160,1040 240,1100T420,1070T610,1130', BRUSH, 7, { opacity: 0.7 }),
        // A scroll has an edge of silk.
        line('M470,950Q540,950 566,1046Q580,1120 562,1226', '#7FA3A8', 30),
        line('M452,966Q520,962 544,1050Q558,1120 540,1226', BRUSH, 4),
        line('M226,850q14,40 2,90M254,836q4,40 20,70M120,920q14,30 4,60', BRUSH, 5, { opacity: 0.4 }),
        // Their way out of the picture.
        [0, 1, 2, 3, 4, 5, 6].map((i) =>
          fill(ellipse(250 + i * 24, 1060 - i * 15 + (i % 2) * 16, 9, 6), BRUSH, { opacity: 0.45 + i * 0.08 }),
        ),
      ),
    },
  ),
  rod('M588,1036Q614,1120 592,1222', '#A8673A', 14),
);

/** A studio above a restaurant on the last evening of the year: the window is painted, the family is hired, the soup is real. */
import {
  at,
  bag,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  hand,
  handcuffs,
  INK,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rod,
  roundRect,
  softbox,
  stack,
  stool,
  vapour,
  words,
} from '../../../../kit/index.ts';

/** What each of them is tonight, on a sticker. */
const tag = (who: string) => plaque(who, 31, { width: 46, height: 42, colour: '#FFE14D', turn: -5 });

/**
 * These looks are spread into both the studio and the dinner, so a change shows in both. Keys
 * given at the place of use replace whole keys here. DAD and GIRL carry no pose, which leaves them
 * standing at dinner, while MUM and SON bring their seat with them.
 */
const DAD: PersonOptions = { hair: 'topknot', outfit: 'tang', colour: '#2F6FA8', mood: 'happy', shadow: false };
const MUM: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'qipao',
  colour: '#D8303F',
  mood: 'smug',
  boots: '#3D2A50',
  side: 'right',
  pose: 'sit',
  shadow: false,
};
const GIRL: PersonOptions = {
  sex: 'f',
  hair: 'twin',
  outfit: 'dress',
  colour: '#FFC93D',
  mood: 'laugh',
  shadow: false,
};
const SON: PersonOptions = {
  age: 'teen',
  hair: 'fringe',
  outfit: 'suit',
  colour: '#5B62B8',
  mood: 'happy',
  side: 'left',
  pose: 'sit',
  shadow: false,
};
const COOK: PersonOptions = { outfit: 'chef', wears: ['chef', 'moustache'], mood: 'happy', weight: 0.7, shadow: false };

/**
 * Shared by the studio and the dinner, which differ only in their two colours, so the floor lies
 * the same after the cut. The floor is painted over the wall from 1030 down. Its faint seams lean
 * away from the middle, 180 to 90 on the left and 820 to 910 on the right, which gives the boards
 * depth.
 */
const wall = (colour: string, floor: string) =>
  stack(
    fill('M0,0H1000V1750H0z', colour),
    fill('M0,1030H1000V1750H0z', floor),
    line('M0,1030H1000', INK, 6),
    line('M0,1110H1000M0,1210H1000M180,1030L90,1350M400,1030L370,1350M600,1030L630,1350M820,1030L910,1350', INK, 4, {
      opacity: 0.16,
    }),
  );

/** Painted by somebody who was paid by the metre. */
const canvas = stack(
  cel('M-270,-250H270V262Q180,276 90,264T-90,264T-270,262z', '#FFE9C4', {
    inside: stack(
      [-230, -150, -70, 10, 90, 170, 250].map((x) => fill(path`M${x - 12},-250h24v540h-24z`, '#FFDDA8')),
      cel(roundRect(-176, -210, 352, 300, 8), '#4457A8'),
      (
        [
          [-90, -130, '#FF7A8A'],
          [88, -140, '#FFE14D'],
          [-88, 16, '#8FE0B0'],
        ] as const
      ).map(([x, y, colour]) => line(path`M${x},${y}m-40,0h80m-40,-40v80m-28,-68l56,56m0,-56l-56,56`, colour, 8)),
      line('M0,-210V90M-176,-60H176', '#FFF6E6', 14),
      line('M-176,-210H176V90H-176z', '#FFF6E6', 14),
    ),
  }),
  cel(roundRect(-284, -266, 568, 28, 14), '#C9CEDF'),
);

/** One of its ropes has given way: behind it the sky does for nothing what it was painted to do. */
const slipped = stack(
  line('M-250,-6V-190M250,-6V-190', INK, 7),
  cel('M-270,0H270L262,58L-262,216z', '#FFE9C4', {
    inside: stack(
      [-230, -150, -70, 10, 90, 170, 250].map((x) => fill(path`M${x - 12},0h24v240h-24z`, '#FFDDA8')),
      fill('M-176,44H176V300H-176z', '#4457A8'),
      line('M-90,118m-34,0h68m-34,-34v68m-24,-58l48,48m0,-48l-48,48', '#FF7A8A', 8),
      line('M0,44V300M-176,300V44H176V300', '#FFF6E6', 14),
    ),
  }),
  rod('M-276,222L276,56', '#FFE9C4', 34, { line: 6 }),
  cel(ellipse(-276, 222, 15, 20), '#FFDDA8', { line: 4 }),
  cel(roundRect(-284, -16, 568, 28, 14), '#C9CEDF'),
);

/**
 * One burst of fireworks around (x, y). The size is the length of the longest rays, but the white
 * dots lie beyond them, so the whole reaches 1.14 times as far.
 */
const spark = (x: number, y: number, size: number, colour: string) =>
  stack(
    Array.from({ length: 14 }, (_, i) => {
      // Fourteen steps of a seventh of pi make one full turn. Index 0 points right, and as y grows
      // downwards the rays follow clockwise. An opposite ray is seven steps on, so a long one
      // always faces a short one.
      const a = (i * Math.PI) / 7;
      const [dx, dy] = [Math.cos(a), Math.sin(a)];
      // Even rays are long and odd ones short: a size of 84 gives 84 and about 60.
      const far = size * (i % 2 ? 0.72 : 1);
      // A ray begins at a quarter of the size, which keeps the centre open. For 84 that is 21,
      // from where a long ray runs to 84 with its dot at about 96, and a short one to about 60
      // with its dot at about 69.
      return stack(
        line(path`M${x + dx * size * 0.25},${y + dy * size * 0.25}L${x + dx * far},${y + dy * far}`, colour, 7),
        fill(ellipse(x + dx * far * 1.14, y + dy * far * 1.14, 6), '#FFFFFF'),
      );
    }),
  );
/**
 * The fireworks come before the skyline, so the roofs cover their lower sparks, and the lit
 * windows come last, on the houses. The roofline is drawn in relative steps: its widths add up to
 * 700, from 150 to 850, and its heights bring it to 780, from where v160 reaches the sill at 940.
 * Change one step and another has to make up for it.
 */
const realWindow = cel('M150,440H850V940H150z', '#1D2358', {
  inside: stack(
    fill('M150,760H850V940H150z', '#2F2F78'),
    spark(300, 730, 84, '#FF7A8A'),
    spark(690, 590, 124, '#FFD84A'),
    fill('M150,940V820h70v-50h70v70h60v-90h80v70h70v-40h90v60h60v-90h70v70h50v-40h80v160z', '#12153C'),
    fill('M236,800h14v16h-14zM380,780h14v16h-14zM410,780h14v16h-14zM560,812h14v16h-14zM676,790h14v16h-14z', '#FFD84A'),
  ),
});
/**
 * Traces the same rectangle as realWindow and has to be painted after it, to cover its edge. The
 * middle bar stops 6 short at both ends, and the sill sticks out by 30 on either side.
 */
const frame = stack(
  rod('M150,440H850V940H150z', '#FFF0D6', 22, { line: 6 }),
  rod('M500,446V934', '#FFF0D6', 13, { line: 5.5 }),
  cel(roundRect(120, 930, 760, 30, 8), '#FFF0D6'),
);

/**
 * Kept apart from the band so that falseNose can paint it last, over the spot where the band
 * begins.
 */
const nose = cel('M-16,-16Q10,-26 34,0Q62,30 48,62Q34,40 8,30Q-20,22 -16,-16z', '#F0926A', {
  line: 4,
  inside: fill(ellipse(24, 14, 6), '#8A4A2E'),
});
/** Its rubber band goes round her head. */
const falseNose = stack(
  line('M-10,20Q-70,22 -140,4', '#3D2436', 11),
  line('M-10,20Q-70,22 -140,4', '#F4F1FA', 5),
  nose,
);
/**
 * In each row of curls the t steps mirror the bend before them, so the first q decides the whole
 * row: up, down, up.
 */
const wool = stack(
  cel('M-50,-16Q-46,-34 -18,-22Q0,-30 18,-22Q46,-34 50,-16Q58,40 0,62Q-58,40 -50,-16z', '#AEB4C8'),
  line('M-34,-8q12,-12 22,0t22,0t20,0M-30,14q12,-12 24,0t24,0M-16,34q10,-10 18,0t14,0', '#5A6078', 5),
);
/**
 * The handles come first, so the body hides their inner ends. The soup's radius of 86 matches the
 * half width of the rim, and both lie at y -24. The food is set a little higher to float on it,
 * and the steam goes over everything.
 */
const pot = stack(
  rod('M-84,-6h-22v24h22M84,-6h22v24h-22', '#C9CEDF', 8, { line: 5 }),
  cel('M-86,-24H86L74,42Q0,58 -74,42z', '#E7EAF4', { shade: '#AEB6CC' }),
  cel(ellipse(0, -24, 86, 22), '#E0562F'),
  prop('shrimp', 56, { x: -40, y: -38 }),
  prop('dumpling', 50, { x: 8, y: -36 }),
  prop('egg', 44, { x: 48, y: -34 }),
  at(vapour(70, 3), 0, -62),
);
/**
 * Unlike in the pot, the steam is painted first here, so the bowl hides where it starts.
 */
const gruel = stack(
  at(vapour(40, 2), 0, -22),
  cel('M-48,-10H48Q40,36 0,36Q-40,36 -48,-10z', '#D9D4C6'),
  cel(ellipse(0, -10, 48, 13), '#FFFFFF'),
);
/**
 * The top is painted after the cloth and lies around the origin, from -54 to 46. That is where
 * feast sets the pot: its lowest point, 50, becomes 75 at a scale of 1.5 and 19 after the lift of
 * 56, well inside the top.
 */
const table = stack(
  cel('M-236,0Q-236,-56 0,-56Q236,-56 236,0L246,146Q0,176 -246,146z', '#D8404C', {
    inside: line('M-250,92Q-200,126 -150,98T-50,98T50,98T150,98T250,98', '#FFD66B', 8),
  }),
  cel(ellipse(0, -4, 236, 50), '#F0606A'),
);
const belt = stack(
  cel(roundRect(-44, -15, 88, 30, 5), '#3D2A50'),
  cel(ellipse(0, 0, 23, 21), C.yellow, { line: 4 }),
  at(words('侠', 24, { colour: '#8A2A1E' }), 0, 1),
);
/**
 * The filling is raised by 18 and painted first, so the bowl's front hides its lower part. Without
 * one, the empty list adds nothing to the stack, and that is how the son gets his bowl at dinner.
 */
const bowl = (what?: Drawing) =>
  stack(
    what ? at(what, 0, -18) : [],
    cel('M-30,-12H30Q26,22 0,22Q-26,22 -30,-12z', '#FFFFFF', { line: 4, inside: line('M-30,0H30', '#4F8FD0', 5) }),
  );
/** Burnt in the film before, or scoured with what swordsmen have on their chins. */
const pan = (clean: boolean) =>
  stack(
    rod('M50,-4L104,-22', clean ? '#C9CEDF' : '#6A5A62', 9, { line: 5 }),
    cel('M-62,-18H62Q58,40 0,42Q-58,40 -62,-18z', clean ? '#DDE3F0' : '#54464E'),
    cel(ellipse(0, -18, 62, 17), clean ? '#F4F7FD' : '#2E2430'),
    clean
      ? prop('sparkles', 54, { x: 20, y: -34 })
      : stack(
          fill(ellipse(-20, -18, 17, 6) + ellipse(16, -14, 20, 5), '#8A4A2A'),
          fill(ellipse(-30, 10, 10, 7) + ellipse(14, 20, 14, 7) + ellipse(38, 2, 7, 9), '#2E2430'),
          at(vapour(34, 2), -4, -34),
        ),
  );
/** From hip to table: she is still at home among robbers. */
const leg = stack(
  rod('M42,-112L112,-54', '#FBCBA6', 35, { line: 5.5 }),
  rod('M0,-4L36,-104', '#D8303F', 52, { line: 5 }),
  cel('M92,-82L130,-62L128,-46Q150,-44 168,-38Q188,-32 188,-12H90L86,-48z', '#3D2A50', {
    inside: stack(line('M84,-82L136,-54', '#8A6AB0', 12), line('M86,-14H190', '#C9854A', 9)),
  }),
);

/**
 * Studio and dinner are separate pictures under separate keys, and the closing cuts from one to
 * the other. In repaired, a single look such as the father's head 'right' is how he starts, before
 * the base person shows. His left arm starts with an empty look, the base one, and gets the cup in
 * the second. Overlays name a place, a first look and a later one: apron, cuffs and lips end in
 * false and vanish, while the tags repeat the same drawing so that the stickers stay on.
 */
export default pictures('f22801', {
  bg: stack(ownScreen(wall('#A88AD0', '#8E6FB5'))),
  canvas,
  lamp: softbox(),
  dad: repaired(
    '临时爸爸',
    { ...DAD, bears: { chest: tag('爸') } },
    { head: ['right'], leftArm: [{}, { pose: 'wave', holds: prop('cup-with-straw', 66, { y: -14 }) }] },
  ),
  mum: repaired(
    '临时妈妈',
    MUM,
    {},
    { nose: ['face', at(falseNose, 46, 4, { scale: 0.72 }), false], tag: ['chest', tag('妈'), tag('妈')] },
  ),
  girl: repaired(
    '临时女儿',
    { ...GIRL, bears: { chest: tag('女') }, pose: 'hold' },
    {},
    {
      apron: [
        'belly',
        stack(
          cel('M-34,-34H34L46,60H-46z', '#FFFFFF', { shade: '#DAD4EC' }),
          line('M-34,-30L-44,-40M34,-30L44,-40', '#FFFFFF', 7),
        ),
        false,
      ],
      cuffs: ['belly', handcuffs(104), false],
      lips: ['mouth', prop('kiss-mark', 40, { x: 36, y: -14 }), false],
    },
  ),
  son: repaired(
    '临时儿子',
    SON,
    { head: ['cry'], rightArm: [{ to: [-66, 196], holds: prop('red-heart', 60, { y: -20 }) }] },
    { belt: ['belly', belt, false], tag: ['chest', tag('儿'), tag('儿')] },
  ),
  cook: guest('厨师', { ...COOK, armsDo: [{ to: [-84, 186] }, { to: [84, 186] }] }),
  stool: stool({ width: 96, colour: '#FFB84D' }),
  leg,
  table,
  wool,
  cup: prop('cup-with-straw', 78),
  gruel,
  pot,
  tissue: stack(
    cel('M-20,-6L-30,-44L0,-30L26,-46L20,-6z', '#FFFFFF'),
    cel(roundRect(-42, -10, 84, 42, 6), '#7FC7E8', { inside: cel(ellipse(0, -4, 24, 6), '#4A8FB4', { line: 2 }) }),
  ),
  bag: bag({ width: 110, colour: '#6B4FA8' }),
  /** Her own for tonight: on a band like the other, with her sticker. */
  prop: stack(
    line('M-28,0Q-66,-70 0,-74Q66,-70 28,0', '#3D2436', 11),
    line('M-28,0Q-66,-70 0,-74Q66,-70 28,0', '#F4F1FA', 5),
    cel('M-9,-48Q-9,-22 -28,-8Q-38,14 -16,15Q0,24 16,15Q38,14 28,-8Q9,-22 9,-48Q0,-58 -9,-48z', '#FBCBA6', {
      inside: fill(`${ellipse(-12, 7, 6, 4.5)}${ellipse(12, 7, 6, 4.5)}`, '#A8604A'),
    }),
    at(tag('妈'), 0, 44, { scale: 0.86 }),
  ),
  pan: pan(false),
  shiny: pan(true),

  // The lamps are out, and nobody goes home.
  dinner: ownScreen(wall('#5A4C8E', '#4B3D78'), realWindow, frame, at(slipped, 440, 440)),
  dadEats: guest('爸', {
    ...DAD,
    bears: { chest: tag('爸') },
    mood: 'laugh',
    look: 1,
    armsDo: ['wave', undefined],
    holds: [prop('cup-with-straw', 66, { y: -14 }), undefined],
  }),
  /** The handcuffs have found what they are for. */
  girlEats: guest('女', {
    ...GIRL,
    bears: { chest: tag('女') },
    mood: 'love',
    armsDo: ['hips', { to: [150, 244] }],
    holds: [undefined, prop('poultry-leg', 190, { turn: 214, x: 0, y: -52 })],
  }),
  hers: stack(
    rod('M-62,40Q-40,104 4,70', '#8A90AC', 11),
    line('M-62,40Q-40,104 4,70', '#E8EDF7', 7, { dash: '12 12' }),
    at(rod(ellipse(0, 0, 13, 36), '#C9D3E2', 11), -58, 16, { turn: -8 }),
    at(rod(ellipse(0, 0, 30, 13), '#C9D3E2', 11), 0, 50),
  ),
  mumEats: repaired(
    '临时妈妈',
    {
      ...MUM,
      mood: 'happy',
      armsDo: [undefined, { to: [150, 212], goes: 'over' }],
      holds: [
        undefined,
        at(
          stack(rod('M-20,2L226,17M-20,-8L226,7', '#E0A05A', 4, { line: 3 }), prop('dumpling', 56, { x: 232, y: 10 })),
          0,
          0,
          { turn: -24 },
        ),
      ],
    },
    {},
    { tag: ['chest', tag('妈'), tag('妈')] },
  ),
  sonEats: repaired(
    '儿',
    { ...SON, face: { eyes: 'shut', mouth: 'o' }, armsDo: [undefined, 'give'], holds: [undefined, bowl()] },
    {},
    { tag: ['chest', tag('儿'), tag('儿')] },
  ),
  feast: stack(table, at(pot, 0, -56, { scale: 1.5 })),
  banner: poster(
    '#C8303F',
    'rays',
    [
      person({ ...GIRL, mood: 'happy', face: { mouth: 'o' }, armsDo: [{ to: [-60, 176] }, { to: [60, 176] }] }),
      151,
      300,
      { scale: 0.84 },
    ],
    [prop('poultry-leg', 96, { turn: 170 }), 178, 110],
    [hand('fist', { size: 0.5 }), 112, 128],
    [hand('fist', { size: 0.5 }), 190, 128, { flip: true }],
    [handcuffs(140), 151, 152],
  ),
});

/** A magistrate's court in spring; half the audience has feathers. */

import {
  at,
  cel,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  head,
  headwear,
  hushing,
  line,
  onFeet,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rigOf,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Spread into the figure at court, the hushed guest of the last screen and the small head, so that
 * he is the same person in each.
 */
const SCHOLAR: PersonOptions = { hair: 'topknot', outfit: 'robe', colour: '#6FA8DC' };
const MAID: PersonOptions = { sex: 'f', hair: 'twin', outfit: 'robe', colour: '#FFB54A' };
/**
 * A spread replaces the list in `wears` as a whole. That is how `broody` loses the hat: it passes
 * only the moustache, while the hat itself is on the chick in `heir`.
 */
const JUDGE: PersonOptions = {
  hair: 'short',
  outfit: 'official',
  colour: '#D9453A',
  wears: ['officialHat', 'moustache'],
};
/** Paper panes; open, it rains in as far as the egg. */
const casement = (isOpen: boolean) => {
  // Takes the left edge and the width, and the bars follow from these: a leaf at -62 with width 22
  // ends at -40 and has its upright at -51. The same drawing thus serves for a closed pane and for
  // one seen nearly edge-on.
  const leaf = (x: number, width: number) =>
    cel(path`M${x},-76h${width}V76h${-width}z`, '#FFF3D6', {
      line: 5,
      inside: line(path`M${x + width / 2},-76V76M${x},-26h${width}M${x},26h${width}`, '#B8763A', 5),
    });
  // Closed, two leaves of 44 fill the opening from -44 to 44. Open, they shrink to 22 and move out
  // over the frame, so that the rain shows between them. The frame is the same in both states,
  // because the scene puts the open window over the closed one in the background, both at 728,250.
  return stack(
    cel(roundRect(-54, -86, 108, 172, 4), '#9A5A36'),
    isOpen
      ? stack(
          cel('M-44,-76H44V76H-44z', '#6F8FC0', {
            line: 4,
            inside: line(
              'M-30,-70l-12,34M-4,-60l-12,34M24,-74l-12,34M-20,-12l-12,34M14,-20l-12,34M36,10l-12,34M2,34l-12,34',
              '#DCEBFA',
              5,
            ),
          }),
          leaf(-62, 22),
          leaf(40, 22),
        )
      : stack(leaf(-44, 44), leaf(0, 44)),
  );
};
/**
 * The top comes second and reaches 2 units over the front, from -46 to -14 against a front that
 * begins at -16. It also stands out by 20 on each side. `bench` is this same desk at 1.25.
 */
const desk = stack(
  cel(path`M-184,-16H184V106H-184z`, '#C8503F', { inside: line('M-158,8H158V82H-158z', '#FFD75E', 5) }),
  cel(roundRect(-204, -46, 408, 32, 8), '#9A3B32'),
);
/** Plaque, screen with the sun over the sea, and pillars; the floor begins at `foot`. */
const hall = (width: number, top: number, foot: number, high: number, half = 230) =>
  stack(
    fill(path`M0,0H${width}V${foot}H0z`, '#F3DDB3'),
    cel(path`M${width / 2 - half},${top + 120}h${half * 2}V${foot}h${-half * 2}z`, '#7FC4D6', {
      inside: stack(
        fill(ellipse(width / 2 + 120, top + 200, 44), '#F2604A'),
        [0, 1, 2].map((i) =>
          line(path`M${width / 2 - 230},${foot - 120 + i * 44}q38,-36 77,0t77,0t77,0t77,0t77,0t77,0`, '#FFFFFF', 7),
        ),
      ),
    }),
    cel(roundRect(width / 2 - 150, top, 300, 84, 8), '#3D3057', {
      inside: line(roundRect(width / 2 - 140, top + 10, 280, 64, 5), '#FFD75E', 4),
    }),
    at(words('鹅有理', 50, { colour: '#FFD75E' }), width / 2, top + 42),
    fill(path`M0,${foot}H${width}V${high}H0z`, '#B9A3B8'),
    line(path`M0,${foot}H${width}`, '#7C6680', 8),
    fill(path`M${width / 2 - 120},${foot}h240L${width / 2 + 330},${high}H${width / 2 - 330}z`, '#E8776A'),
    [0.19, 0.81].map((k) => cel(roundRect(width * k - 26, -20, 52, foot + 30, 4), '#C8453A')),
  );
/** Bailiffs, as every court has them; the stave is under the wing. */
const bailiff = (size: number, flip = false) =>
  at(
    stack(
      rod(path`M${size * 0.2},${-size * 1.6}V-4`, '#4A4763', 9),
      line(path`M${size * 0.2},${-size * 1.57}V${-size * 0.9}`, '#E0453A', 9),
      onFeet(prop('goose', size)),
    ),
    0,
    0,
    { flip },
  );
/** What had to be decided this year, and is warm at last. */
const FILES = [-40, -18, 20, 42];
/**
 * Turns and places are paired by index, so a fifth file would need a fifth place, or it would land
 * at 0. The brown oval comes after the files and hides their lower ends. The straw is a drawing of
 * its own so that something can sit between the two: the banner and the last screen both put the
 * nest first and the straw last.
 */
const nest = stack(
  FILES.map((turn, i) =>
    at(
      cel(roundRect(-34, -70, 68, 130, 5), i % 2 ? '#FFF6E3' : '#F7DFA6', {
        inside: stack(fill('M-34,-34H34V-14H-34z', '#D9453A'), line('M-14,-58V-44M4,-58V-44M18,-58V-44', '#A8907A', 4)),
      }),
      [-170, -118, 118, 170][i] ?? 0,
      -150,
      { turn },
    ),
  ),
  cel(ellipse(0, -128, 186, 44), '#A8742E'),
);
/** Straw round and round; the chick sits in it. */
const straw = stack(
  rod(
    'M-180,-120L-232,-152M-176,-84L-236,-92M180,-120L228,-156M176,-84L238,-96M-150,-36L-206,-24M150,-36L204,-20',
    '#E0B04E',
    8,
    { line: 3.5 },
  ),
  cel('M-196,-130Q-100,-76 0,-76T196,-130C216,-40 130,6 70,6H-70C-130,6 -216,-40 -196,-130z', '#E0B04E', {
    inside: line(
      'M-196,-96Q-90,-40 40,-50M-60,-66Q80,-44 200,-104M-190,-64Q-100,-14 0,-20M-20,-30Q90,-20 190,-70M-150,-24Q-60,6 60,-4M-196,-120L-150,-84M150,-110L196,-84M70,-18L140,-10',
      '#A8742E',
      6,
    ),
  }),
);
/** It has won, and does not know. */
const sleeper = stack(
  cel('M0,-92C54,-92 74,-52 74,-6C74,40 40,60 0,60C-40,60 -74,40 -74,-6C-74,-52 -54,-92 0,-92z', '#FFD23F'),
  fill(ellipse(-44, -4, 12, 8) + ellipse(44, -4, 12, 8), '#FF9E7A'),
  line('M-46,-26Q-32,-12 -18,-26M18,-26Q32,-12 46,-26', '#3D2436', 7),
  cel('M-14,-14H14L0,8z', '#F2913D', { line: 4 }),
  cel('M-84,8L-56,28L-30,6L0,30L30,6L56,28L84,8C84,60 50,84 0,84C-50,84 -84,60 -84,8z', '#FFF8E8'),
);
/**
 * Runs from -46 to 46 and from -56 to 56 about its middle. The cracks, the face and the legs are
 * placed by these numbers and have to follow if the shell changes.
 */
const SHELL = 'M0,-56C34,-56 46,-8 46,14C46,42 24,56 0,56C-24,56 -46,42 -46,14C-46,-8 -34,-56 0,-56z';
/**
 * The order counts, as `eggWith` takes the first so many: 1 gives only the crack at the upper
 * left, 3 gives all. Each begins with its own M, so they can be joined without anything between
 * them.
 */
const CRACKS = ['M-20,-34l14,16l-10,14l16,12', 'M30,-20l-16,14l12,14l-14,14', 'M-36,20l18,8l-6,14'];
/**
 * Handed to `eggWith` as an extra, it is laid over shell and cracks, as if it looked out through a
 * hole.
 */
const look = stack(
  cel(ellipse(0, -8, 29, 23), '#FFD23F', { line: 4 }),
  fill(ellipse(-11, -13, 4.5) + ellipse(11, -13, 4.5), '#3D2436'),
  cel('M-7,-6H7L0,5z', '#F2913D', { line: 3 }),
);
/** The more cracks, the more of it looks out. */
const eggWith = (cracks: number, ...more: Drawing[]) =>
  stack(cel(SHELL, '#FFF8E8'), line(CRACKS.slice(0, cracks).join(''), '#8A6A5A', 5), more);
/**
 * Kept as a plain drawing because the banner needs it without the swaying that the scene gets.
 */
const egg = eggWith(1);
/**
 * They start at 50, inside a shell that ends at 56, and `egg4` stacks them before the egg, so the
 * shell hides where they begin.
 */
const legs = line('M-16,50V78L-28,82M16,50V78L28,82', '#F2913D', 8);
const swaying = (drawing: Drawing) => rigOf(onFeet(drawing), { idle: 'sway' });

/**
 * The lists in `whole` are addressed by position. The digits in `looks` use the judge's first
 * four, and the fifth, with the hatching egg in his arms, is put on only when the duel is lost.
 * `draught` is drawn in scene coordinates, from the window towards the egg, so it is placed at
 * 0,0; its wide grey stroke lies under a narrower white one as an outline. In `bows` the side, -1
 * or 1, mirrors place, direction and turn together, which makes the geese bow in pairs.
 */
export default pictures('f24378', {
  bg: ownScene(hall(1000, 96, 560, 780, 170), at(casement(false), 728, 250)),
  guan: rival('县太爷', JUDGE, {
    whole: [
      'hold love',
      'cheeks shock',
      'cheeks love',
      'hug love',
      { pose: 'hug', mood: 'smug', hugs: eggWith(3, look) },
    ],
  }),
  nan: rival('文举', { ...SCHOLAR, look: 1 }, { whole: ['point smug', 'hips doubt', 'shrug happy', 'point angry'] }),
  nv: rival(
    '阿圆',
    { ...MAID, look: -1 },
    { whole: [{ mood: 'angry', armsDo: [{ to: [-106, 216] }, 'hips'] }, 'give smug', 'hold happy'] },
  ),
  desk,
  // What it lacks, or has too much of.
  wind: casement(true),
  draught: stack(
    line(
      'M690,322Q640,350 650,392T612,450M700,352Q662,376 668,408T640,462M668,318Q616,340 622,380T590,430',
      '#7C8FB8',
      11,
    ),
    line(
      'M690,322Q640,350 650,392T612,450M700,352Q662,376 668,408T640,462M668,318Q616,340 622,380T590,430',
      '#FFFFFF',
      6,
    ),
  ),
  snores: prop('zzz', 72),
  fly: prop('fly', 30),
  egg: swaying(egg),
  egg2: swaying(eggWith(3)),
  egg3: swaying(eggWith(3, look)),
  egg4: rigOf(onFeet(stack(legs, eggWith(3, look))), { idle: 'bounce' }),
  court: ownScreen(hall(1000, 470, 1090, 1750)),
  bows: stack(
    [-1, 1].map((side) => [
      at(onFeet(prop('goose', 92)), side * 46, -16, { flip: side < 0, turn: side * -24 }),
      at(onFeet(prop('goose', 104)), side * 122, 0, { flip: side < 0, turn: side * -24 }),
    ]),
  ),
  bench: at(desk, 0, 0, { scale: 1.25 }),
  nest,
  straw,
  /** He sits in it himself. */
  broody: halfHidden(guest('县太爷', hushing({ ...JUDGE, wears: ['moustache'], mood: 'shy' })), 142),
  heir: stack(sleeper, at(headwear('officialHat'), 0, 232, { scale: 0.86 })),
  // Whoever came for the egg is quiet now.
  hush1: guest('文举', hushing({ ...SCHOLAR, mood: 'shy' })),
  hush2: guest('阿圆', hushing({ ...MAID, mood: 'shy' })),
  feather: stack(
    cel('M2,-18Q-22,-34 -16,-82Q16,-66 8,-18z', '#FFFFFF', {
      line: 4,
      inside: line('M4,-20Q-2,-50 -13,-76', '#A9A3BD', 3),
    }),
    cel('M-33,-20H33L24,4H-24z', '#4A4763', { line: 4 }),
  ),
  goose: onFeet(prop('goose', 78)),
  geese: stack(at(bailiff(118, true), -96, 0), at(bailiff(118), 96, 0)),
  block: cel(roundRect(-40, -22, 80, 44, 8), '#7A4632', { inside: line('M-24,0h48', '#FFD75E', 5) }),
  head1: head(SCHOLAR),
  head2: head(MAID),
  banner: poster(
    '#F2B04A',
    'rays',
    [head({ ...JUDGE, mood: 'love' }), 151, 84, { scale: 1.1 }],
    [nest, 151, 206, { scale: 0.5 }],
    [egg, 151, 138, { scale: 0.7 }],
    [straw, 151, 206, { scale: 0.5 }],
  ),
});

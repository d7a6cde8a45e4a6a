/** The night before the last of the year: red paper, a window full of snow, and one shape too many. */
import {
  at,
  cel,
  centred,
  cutOut,
  type Drawing,
  dyed,
  ellipse,
  fill,
  framed,
  graded,
  gradient,
  INK,
  LOOKS,
  line,
  live,
  ownScreen,
  type PersonOptions,
  paperCut,
  path,
  person,
  pictures,
  poster,
  prop,
  rimmed,
  rod,
  roundRect,
  silhouette,
  small,
  specks,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * Colours the folded papers, the scraps on the table and the figures on the glass. The loose
 * pieces do not use it: cut dyes them in lighter reds of its own, so a change here leaves them as
 * they are.
 */
const RED = '#E8363C';
/** Cut out of red paper: one colour, in its lights and darks. */
const cut = (thing: Drawing) => rimmed(graded(dyed(thing, '#FF6A5E'), '#FFFFFF', '#FF5248', 0.42), 3, '#FFF1DC');
/**
 * Age and shadow stand before the spread, so a look that names either of them wins. Centring comes
 * last, after the shrinking, because the pieces are later framed from -52 to 52 and from -56 to 56
 * around the origin.
 */
const child = (look: PersonOptions) => centred(small(person({ age: 'child', shadow: false, ...look }), 0.31));
/**
 * The seeds are built in three pairs and folded into one drawing for the inside of the fruit. For
 * x = 16 the pair sits at (16, -6) and (21, 12), well within the radius of 38. The reduce has no
 * starting value, so an empty list of seeds would throw.
 */
const pomegranate = stack(
  cel('M-12,-34l-4,-14l10,6l6,-10l6,10l10,-6l-4,14z', '#E0584A'),
  cel(ellipse(0, 4, 38, 38), '#E0584A', {
    inside: [-16, 0, 16]
      .map((x) => fill([ellipse(x, -6, 6), ellipse(x + 5, 12, 6)].join(''), '#FFC9C0'))
      .reduce((a, b) => stack(a, b)),
  }),
);
/** One of a chain: a head, a coat, and hands that reach the neighbours. */
const doll = (x: number, size: number, isCapped = false) =>
  at(
    stack(
      line('M-17,-22H17', '#C8564A', 7),
      cel('M-9,-34H9L13,8H-13z', '#E0685A', { line: 2.5 }),
      line('M-6,8v12M6,8v12', '#C8564A', 6),
      cel(ellipse(0, -46, 13), '#F08A7C', { line: 2.5 }),
      isCapped
        ? cel('M-14,-48Q-14,-64 0,-64Q13,-64 14,-52H26V-46H-14z', '#B8463A', { line: 2.5 })
        : fill('M-13,-48Q-12,-60 0,-60Q12,-60 13,-48Q0,-56 -13,-48z', '#B8463A'),
    ),
    x,
    20,
    { scale: size },
  );
/**
 * Neighbours must overlap at the hands, or the chain falls apart. A hand reaches 17 times the
 * doll's size: the first ends at -34 + 17 = -17, while the second begins at -11 - 12.9 = -23.9.
 * This drawing is not passed through centred; the scale of 0.9 and the shift of 4 fit it into the
 * piece frame instead, with the capped head at about -47 and the lowest feet at about 44.
 */
const family = at(stack(doll(-34, 1), doll(-11, 0.76), doll(12, 1.2, true), doll(36, 0.94)), 0, 4, { scale: 0.9 });
/** Round and low, as one sits on eggs: a small comb, and no plumes to show off with. */
const hen = stack(
  line('M-6,30v14h-10M-6,44h8M14,30v14H4M14,44h8', '#C8564A', 5),
  cel('M34,-6Q44,-34 58,-30Q66,-12 52,12z', '#D9604F', { line: 2.5 }),
  cel(
    'M-34,-44Q-16,-50 -10,-30Q-4,-10 16,-10Q36,-10 54,-18Q58,34 10,36Q-34,36 -38,2Q-40,-20 -46,-30Q-44,-42 -34,-44z',
    '#F0786A',
    {
      line: 2.5,
    },
  ),
  cel('M-4,4Q20,-8 40,4Q34,26 12,24Q-4,20 -4,4z', '#D9604F', { line: 2.5 }),
  cel('M-38,-42q-2,-10 6,-8q4,-8 9,0q8,0 4,10z', '#C8463A', { line: 2.5 }),
  cel('M-45,-34L-58,-26L-43,-22z', '#FFC9A0', { line: 2.5 }),
  fill(ellipse(-42, -15, 4, 7), '#C8463A'),
  fill(ellipse(-33, -32, 3.5), '#7A1F22'),
);
/**
 * Each key does three jobs: it names the loose paper, it names the outline once '_in' is added,
 * and it looks up a wish below. Only a1 to a3 end up with their own silhouette as outline; the b
 * and c papers and d1 and d2 have a wish, and d3_in is replaced further down.
 */
const THINGS: Record<string, Drawing> = {
  a1: child({ pose: 'wave' }),
  a2: child({ pose: 'cheer', sex: 'f', hair: 'twin', outfit: 'dress' }),
  a3: child({ pose: 'hips', hair: 'topknot' }),
  b1: centred(at(hen, 0, 0, { scale: 0.8 })),
  b2: centred(prop('front-facing-baby-chick', 62)),
  b3: centred(prop('hatching-chick', 66)),
  c1: centred(prop('tropical-fish', 88)),
  c2: centred(prop('butterfly', 88)),
  c3: centred(pomegranate),
  d1: centred(prop('cat', 84)),
  d2: centred(prop('dragon', 88)),
  d3: family,
};
/** What was stuck on the glass last year: each of them waits for somebody. */
const pale = (thing: Drawing) =>
  rimmed(graded(dyed(centred(thing), '#C4D0F8'), '#FFFFFF', '#8FA4E6', 0.3), 3, '#3F4F9C');
/**
 * The key is the paper that belongs there, not the thing drawn: b1 is the hen, so her entry shows
 * the nest. A paper without an entry falls back to its own silhouette. There is no centring here
 * because pale does it.
 */
const WISHES: Record<string, Drawing> = {
  b1: pale(prop('nest-with-eggs', 96)),
  b2: pale(prop('worm', 80)),
  b3: pale(prop('hammer', 82)),
  c1: pale(prop('water-wave', 88)),
  c2: pale(prop('sunflower', 96)),
  c3: pale(prop('fork-and-knife-with-plate', 96)),
  d1: pale(prop('mouse', 88)),
  d2: pale(prop('cloud-with-lightning', 96)),
};
/** Who stands outside, so near by now that one could touch him but for the glass. */
const WAITING = small(
  person({
    ...LOOKS.rider,
    mood: 'shy',
    armsDo: ['up', undefined],
    wears: [
      ['cap', '#9B78F0'],
      ['scarf', '#FFCB3D'],
    ],
    shadow: false,
  }),
  0.5,
);
/** Somebody as a paper cut, `eyes` high: one red, and the night looks through the holes. */
const onGlass = (look: PersonOptions, eyes = 270) => {
  // The holes are drawn with eye level at y = 0: two eyes, an arc above them, a mouth, and four
  // round holes about (0, 106). The quarter turns put those at (17, 106), (0, 123), (-17, 106) and
  // (0, 89). Their centres are about 24 apart and their radius is 10, so some 4 units of paper
  // remain between neighbours; a larger radius would soon run them together.
  const holes = [
    'M-52,8Q-30,-30 -8,8Q-30,-8 -52,8z',
    'M8,8Q30,-30 52,8Q30,-8 8,8z',
    'M-26,20Q0,28 26,20Q18,52 0,52Q-18,52 -26,20z',
    'M-62,-30Q0,-62 62,-30Q0,-44 -62,-30z',
    ...[0, 0.5, 1, 1.5]
      .map((half) => half * Math.PI)
      .map((turn) => ellipse(17 * Math.cos(turn), 106 + 17 * Math.sin(turn), 10)),
  ].join('');
  // Shadow and pose stand after the spread and so overrule whatever the look brings; a shadow
  // would otherwise become part of the red shape. Arms given in the look are still passed on.
  const body = silhouette(person({ ...look, shadow: false, pose: 'bar' }), RED);
  // The body is moved down by its eye height to meet the holes, cut, and moved back up by the same
  // amount. With 270, eyes at y = -270 come to 0 for the cutting and return to -270. A wrong
  // height therefore shifts the holes on the face, but not the figure. The rim is added last, to
  // the shape as it was cut.
  return rimmed(at(cutOut(at(body, 0, eyes), holes), 0, -eyes), 2.6, '#FFF1DC');
};
/** Folded paper, with the crease that gives it away. */
const folded = (shape: Drawing, crease: string) =>
  framed(
    stack(
      // Several sheets lie over one another.
      at(silhouette(shape, INK), 4, 6, { scale: 1.09 }),
      at(silhouette(shape, INK), 0, 0, { scale: 1.09 }),
      at(silhouette(shape, '#A81F2C'), 4, 6),
      at(silhouette(shape, '#FFC4B4'), 2, 3),
      silhouette(shape, RED),
      line(crease, '#FFB9AC', 4, { dash: '9 6' }),
    ),
    -52,
    -52,
    104,
    104,
  );
/**
 * The colour hardly matters here, because folded turns the shape into silhouettes with colours of
 * their own. What counts is the outline.
 */
const flat = (d: string) => fill(d, RED);
/**
 * The position gives the name: the first entry becomes fold1 and the last fold8. The scene lays
 * out fold1 and fold2 alone, then fold3 to fold5 and fold6 to fold8 as threes, so an entry put in
 * the middle would give every later paper another table or place. The second argument is the
 * dashed crease, in the same coordinates as the shape.
 */
const FOLDS = [
  folded(flat('M-44,-14h58v-14h16v14h14v28h-14v14h-16v-14h-58z'), 'M-36,8h46'),
  folded(flat('M-42,-28h84v56h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-9v32h-9v-32h-3v32z'), 'M-34,-18h68'),
  folded(centred(prop('mans-shoe', 86, { line: 0 })), 'M-28,4h44'),
  folded(centred(prop('ear', 84, { line: 0 })), 'M-4,-26v46'),
  folded(centred(prop('tooth', 80, { line: 0 })), 'M-18,-20v40'),
  folded(centred(prop('crescent-moon', 84, { line: 0 })), 'M24,-18q2,30 -26,38'),
  folded(words('？', 96, { colour: RED }), 'M10,-22v14'),
  folded(flat('M-42,36v-24h22v-22h22v-22h40v68z'), 'M-32,28h64'),
];
/**
 * Takes the centre of a pane, hence half of 304 and half of 196 are subtracted. The pane at x =
 * -162 ends at -10 and the one at 162 begins at 10, which leaves just the 20 units that the brown
 * middle bar covers.
 */
const pane = (x: number, y: number) => fill(roundRect(x - 152, y - 98, 304, 196, 8), gradient(['#2F3B7C', '#5B70B8']));
/**
 * One field of 620 by 400, moved back by half its size so that it lies around the window's centre.
 * It runs across all four panes, and the bars drawn later hide the flakes between them.
 */
const flakes = at(specks(60, 620, 400, { size: 4 }), -310, -200);
/**
 * These lines are stroked twice, all in ink at 30 and then all in brown at 20, which leaves 5
 * units of ink on either side. Doing both strokes bar by bar would draw ink across the brown where
 * bars meet.
 */
const frame = ['M-324,-212H324', 'M-324,212H324', 'M-324,-212V212', 'M324,-212V212', 'M0,-212V212', 'M-324,0H324'];

/**
 * The keys are the picture names the scene asks for, so the two have to change together. Order
 * matters near the end: the loop over the papers also makes a d3_in from the family's silhouette,
 * and the entry after it replaces that with the waiting person in a larger frame, 144 by 192.
 * Moved above the loop, it would be lost. The decoys pan, tree and home share the frame of the
 * ordinary outlines, so their size does not give them away.
 */
export default pictures('f30014', {
  bg: framed(
    stack(
      fill('M-500,-875h1000v1750h-1000z', gradient(['#E9A86A', '#F7D9A0'])),
      Array.from({ length: 14 }, (_, i) => line(path`M${-455 + i * 70},-875V875`, '#DDA068', 4)),
      [-112, 134].map((x) => at(paperCut(76), x, 112)),
    ),
    -500,
    -875,
    1000,
    1750,
  ),
  window: stack(
    pane(-162, -106),
    pane(162, -106),
    pane(-162, 106),
    pane(162, 106),
    flakes,
    cel('M-324,172q60,-26 120,-6t110,-8t100,6t140,-10t178,4v54h-648z', '#FFFFFF', { line: 0 }),
    frame.map((d) => line(d, INK, 30)),
    frame.map((d) => line(d, '#A8673A', 20)),
    cel(roundRect(-350, 206, 700, 24, 8), '#C98A4E'),
  ),
  // The family's table: scissors, scraps, and one bowl more than there are people.
  board: stack(
    cel(roundRect(-420, -96, 840, 300, 26), '#D98F52', {
      inside: line('M-420,-30H420M-420,44H420M-420,118H420', '#C67C42', 5),
    }),
    // A mat to cut on, so that the red paper is what one sees first.
    cel(roundRect(-212, -80, 424, 176, 14), '#3E9C7A', {
      inside: line(
        'M-212,-36H212M-212,8H212M-212,52H212M-140,-80V96M-70,-80V96M0,-80V96M70,-80V96M140,-80V96',
        '#58B391',
        3,
      ),
    }),
    [
      [-258, 70],
      [-180, -56],
      [190, 76],
      [250, -66],
      [-166, 72],
      [-322, 96],
    ].map(([x = 0, y = 0], i) => at(fill('M0,0l16,6l-6,14l-14,-6z', RED), x, y, { turn: i * 50 })),
    prop('scissors', 104, { x: -284, y: -6, turn: 30 }),
    prop('tangerine', 66, { x: 262, y: 4 }),
    prop('tangerine', 66, { x: 306, y: 30 }),
  ),
  bowl: stack(
    at(vapour(56, 2), 1, -44),
    cel(ellipse(0, -22, 46, 13), '#FFF1C8'),
    cel('M-46,-22H46Q40,22 18,26H-18Q-40,22 -46,-22z', '#FFFFFF', { inside: line('M-44,-6H44', '#5F8FE0', 6) }),
  ),
  grandma: live('grandma', {
    mood: 'smug',
    look: 1,
    armsDo: [{ to: [-50, 236] }, { to: [64, 236] }],
    holds: [prop('scissors', 66, { turn: -60 }), at(fill('M-30,-34H30V30H4L-6,8L-16,30H-30z', RED), 4, -18)],
  }),
  guo: live('chengGuo', { mood: 'doubt', pose: 'cheeks', look: -1 }),
  mum: live('yanLi', { mood: 'happy', look: -1, armsDo: [undefined, 'think'] }),
  /** Far out in the night, with a cap. */
  walker: person({
    ...LOOKS.rider,
    pose: 'wave',
    look: 1,
    wears: [
      ['cap', '#9B78F0'],
      ['scarf', '#FFCB3D'],
    ],
    shadow: false,
  }),
  late: live('rider', {
    mood: 'happy',
    look: -1,
    pose: 'bar',
    wears: [
      ['cap', '#9B78F0'],
      ['scarf', '#FFCB3D'],
    ],
    shadow: false,
  }),
  arrived: ownScreen(
    gradient(['#2E3A78', '#5F74B8', '#A9BFE8']),
    cel('M-40,1080Q240,1020 520,1060T1040,1040V1760H-40z', '#F4F8FF'),
    at(specks(60, 1000, 760, { size: 4 }), 0, 380),
  ),
  // The chain on the glass has a gap, and he stands in it.
  pane: ownScreen(
    [
      at(onGlass(LOOKS.chengGuo, 196), 236, 970, { scale: 0.56 }),
      at(onGlass({ ...LOOKS.yanLi, outfit: 'dress', armsDo: [{ to: [-94, 152] }, undefined] }), 348, 970, {
        scale: 0.56,
      }),
      at(onGlass({ ...LOOKS.grandma, outfit: 'dress' }, 284), 762, 970, { scale: 0.56 }),
    ],
    rod(roundRect(130, 470, 740, 590, 10), '#A8673A', 38),
    cel(roundRect(70, 1050, 860, 40, 8), '#C98A4E'),
    fill('M0,1090H1000V1760H0z', '#F0C088'),
  ),
  back1: live('yanLi', {
    side: 'right',
    mood: 'laugh',
    tilt: -18,
    armsDo: [{ to: [90, 318] }, { to: [118, 284] }],
  }),
  back2: live('chengGuo', { back: true, pose: 'up' }),
  back3: live('grandma', {
    side: 'left',
    mood: 'happy',
    tilt: -18,
    armsDo: [{ to: [-90, 318] }, { to: [-118, 284] }],
  }),
  ...Object.fromEntries(
    Object.entries(THINGS).flatMap(([name, thing]) => [
      [name, framed(cut(thing), -52, -56, 104, 112)],
      [`${name}_in`, framed(WISHES[name] ?? silhouette(thing, '#9DB0EA'), -52, -56, 104, 112)],
    ]),
  ),
  d3_in: framed(at(WAITING, 0, 96), -72, -96, 144, 192),
  pan: framed(pale(prop('cooking', 96)), -52, -56, 104, 112),
  tree: framed(pale(prop('deciduous-tree', 96)), -52, -56, 104, 112),
  home: framed(pale(prop('house', 84)), -52, -56, 104, 112),
  ...Object.fromEntries(FOLDS.map((paper, i) => [`fold${i + 1}`, paper])),
  banner: poster(
    '#3F4F9C',
    'plain',
    [onGlass({ ...LOOKS.yanLi, outfit: 'dress' }), 58, 178, { scale: 0.4 }],
    [silhouette(person({ ...LOOKS.rider, pose: 'bar', shadow: false }), '#9DB0EA'), 150, 178, { scale: 0.42 }],
    [onGlass({ ...LOOKS.grandma, outfit: 'dress' }, 284), 242, 178, { scale: 0.4 }],
    [words('？', 40, { colour: '#3F4F9C' }), 150, 50],
  ),
});

/** Among the dummies of a tailor's back room: the nearest one has a bun, glasses and eyes. */
import {
  arm,
  at,
  bottle,
  C,
  card,
  cast,
  cel,
  chair,
  clipTo,
  door,
  dummy,
  ellipse,
  fill,
  fridge,
  guest,
  head,
  LOOKS,
  line,
  live,
  onFeet,
  type PersonOptions,
  photo,
  picture,
  pictures,
  place,
  priceTag,
  prop,
  put,
  repaired,
  roundRect,
  rug,
  scene,
  stack,
  stove,
  table,
  window,
  words,
} from '../../../../kit/index.ts';

/**
 * One glass used twice: in his hand, raised by 30 over the drips, and as picture 5, where a pale
 * ellipse with an outline is laid on it.
 */
const wine = prop('wine-glass', 84);
const BRIDE = {
  age: 'adult',
  hairColour: 'black',
  outfit: 'dress',
  colour: '#3E9B5B',
  mood: 'shy',
  wears: [],
} satisfies PersonOptions;
/**
 * She stands here, small, in the portrait and in both states of the photo. The wedding picture
 * needs her sitting, so it casts her again from the same `BRIDE` with only the pose added.
 */
const young = cast('grandma', BRIDE);
/** They on the day of their first photo: what he sews, and what she alters. */
const SUIT = { outfit: 'suit', colour: '#8A5A3C', legs: '#7A4632' } as const;
/**
 * `SUIT` dresses him here and in `suited`, and gives its colour to the cloth that hangs from the
 * bag. The coat on its hook repeats the brown as a literal, so a new colour has to be set there as
 * well.
 */
const groom = cast('grandpa', { age: 'adult', hair: 'curly', hairColour: 'black', wears: [], ...SUIT, mood: 'shy' });
const portrait = stack(at(groom, 20, 60, { scale: 0.25 }), at(young, -20, 60, { scale: 0.25 }));
/** The same two, the same chair, fifty years ago. */
const wedding = stack(at(groom, 34, 0), at(cast('grandma', { ...BRIDE, pose: 'sit' }), -44, 6));
/** Wine does not come off: it drips from a red hand. */
const WINE_RED = '#E0404F';
/**
 * A run of wine from 8 to 33 and a loose drop from 34 to 51, both below the origin, which is where
 * the hand holds them. One hand has them alone; in the other they are stacked before the glass, so
 * the glass covers them.
 */
const drips = stack(
  cel('M-11,8H9V28Q9,33 5,33Q1,33 1,28V22H-11z', WINE_RED, { line: 3 }),
  cel('M-7,34Q2,46 -7,51Q-16,46 -7,34z', WINE_RED, { line: 3 }),
);
/**
 * The legs are drawn twice, 20 wide in dark and 11 wide in brown, which leaves an outline of 4.5
 * on either side; the seat then covers their tops. A chess piece is two ellipses 8 apart, the
 * lower one being its rim. The rows mix text and numbers, so their items are typed as either, and
 * `String` and `Number` settle which is meant.
 */
const stool = stack(
  line('M-60,0V120M60,0V120', '#3D2436', 20),
  line('M-60,0V120M60,0V120', '#A8713C', 11),
  cel('M-104,-36H104L124,16H-124z', '#F2CE8A', {
    inside: line('M-96,-22H96M-106,-4H106M-60,-36L-70,16M-20,-36L-24,16M20,-36L24,16M60,-36L70,16', '#A8713C', 4),
  }),
  [
    ['帅', -34, '#D8303F'],
    ['将', 34, '#2A2440'],
  ].map(([sign = '', x, colour]) =>
    at(
      stack(
        cel(ellipse(0, 8, 30, 27), '#C98A4E'),
        cel(ellipse(0, 0, 30, 27), '#FFE9BF'),
        words(String(sign), 32, { colour: String(colour) }),
      ),
      Number(x),
      -24,
    ),
  ),
);
/**
 * The plain dummy, the half dummy she hugs and the sack that hides her head share this colour, so
 * she can pass for one of the row. Changing it in one place only would give her away.
 */
const canvas = '#F6EAD6';
const bodice = clipTo(dummy({ colour: '#3E9B5B' }), 'M-90,-300H90V-120H-90z');
/** Half a dummy and its label, for whoever does not want to be seen. */
const disguise = stack(
  at(clipTo(dummy({ colour: canvas, height: 300 }), 'M-90,-262H90V-28H-90z'), 0, 200),
  at(priceTag('非卖品', { width: 92 }), 0, 26),
);
/**
 * The base ends at 20 + 18 = 38 below the origin. The room puts the machine at y 436, so it stands
 * at 474, and that is the table's top: 566 - 92. If the table gets another height, the machine has
 * to move with it.
 */
const machine = stack(
  cel(roundRect(-78, 20, 156, 18, 5), '#C98A4E'),
  cel('M-58,20V-6Q-58,-46 -22,-46H50Q66,-46 66,-30V20H40V-14H-20V20z', '#3E4F86', {
    inside: fill(ellipse(8, -32, 12, 5), '#FFD95E'),
  }),
  cel(ellipse(70, -22, 12), C.yellow, { line: 3.5 }),
  line('M-40,20V4', '#C9D3E2', 5),
  prop('thread', 34, { x: 26, y: -64, line: 3.5 }),
);
/**
 * The pocket is not drawn here, because it is a picture of its own that slides up and bares find
 * 4. Coat, pocket and find are placed one by one in the scene, so moving the coat means moving all
 * three.
 */
const coat = stack(
  line('M-26,-104Q0,-130 26,-104M0,-118v-16', '#8A5236', 7),
  cel('M-24,-104Q0,-88 24,-104L62,-80L74,30L50,36L46,-20V104H-46V-20L-50,36L-74,30L-62,-80z', '#8A5A3C', {
    inside: stack(
      line('M0,-92V104', '#5C3A26', 4),
      fill(ellipse(8, -40, 5) + ellipse(8, 0, 5) + ellipse(8, 40, 5), '#FFD95E'),
    ),
  }),
);
/**
 * The photo with a white hole where her head was. `whole` is the same photo with the same size and
 * offset but no hole, and it is shown at the same spot, so only the head seems to come back. The
 * dashes match those around `face`, the piece cut out.
 */
const cut = stack(
  photo(at(young, 0, 52, { scale: 0.24 }), { width: 74, height: 88 }),
  fill(ellipse(0, -20, 17, 15), '#FFFFFF'),
  line(ellipse(0, -20, 17, 15), '#3D2436', 3, { dash: '6 5' }),
);
/** What he cut out, and where he keeps it. */
const face = stack(
  cel(ellipse(0, 0, 34, 31), '#FFFDF4', { line: 4 }),
  at(head({ ...LOOKS.grandma, ...BRIDE }), 0, 2, { scale: 0.27 }),
  line(ellipse(0, 0, 40, 37), '#FFFFFF', 3, { dash: '6 5' }),
);
/**
 * The green of the soup returns as a literal in `smears` and in `greened`. That ties the pot to
 * his chin and to the cloth after it has been dropped in, so all three have to change together.
 */
const soup = stack(
  prop('pot-of-food', 92),
  cel(ellipse(0, -14, 38, 13), '#7CC04B', { line: 4 }),
  fill(ellipse(-12, -18, 5) + ellipse(14, -12, 6), '#C7EE9A'),
);
/** Hung up to dry. */
const rag = (colour: string) =>
  cel('M-30,-34Q0,-26 30,-34L34,30Q20,38 10,28Q-4,40 -16,30Q-28,40 -34,28z', colour, {
    inside: line('M-12,-22L-14,18M12,-22L14,16', '#C9C3D6', 4),
  });
/**
 * The first hand is left `undefined` so that the cookie goes to the second. `peek` shows the head
 * of the same boy at the door; the rule that slides the door away hides it too, so he is not seen
 * twice.
 */
const lurker = at(cast('chengNuo', { mood: 'scared', pose: 'eat', holds: [undefined, prop('cookie', 34)] }), 0, 0, {
  scale: 0.74,
});
/** Spinach on his chin, wine on his cheeks. */
const smears = stack(
  // It has run down his chin.
  fill(
    'M-34,6Q-30,16 0,16Q30,16 34,6Q36,22 24,27V38Q24,44 19,44Q14,44 14,38V30H4V48Q4,54 -1,54Q-6,54 -6,48V30H-15V35Q-15,40 -20,40Q-25,40 -25,34V26Q-36,20 -34,6z',
    '#7CC04B',
  ),
  fill(ellipse(-44, -12, 11, 8) + ellipse(43, -16, 9, 7), '#D8303F', { opacity: 0.85 }),
);
/**
 * The background paints the doorway dark and the fridge open, and the pictures `door` and `shut`
 * lie over them until they are moved away. That is why their sizes follow the room: the fridge is
 * 112 by 214 with its foot at 530, so its middle is 423, and `shut`, 116 by 214, is placed at 424.
 * `half` is the green dummy of `dress` cut off at -120, so the dress seems to grow downwards when
 * the second follows the first. The number keys are the finds, and some of them repeat what a
 * figure in the room already holds or wears.
 */
export default pictures('f22075', {
  bg: scene(
    place('stage.backstage', { things: 'none', without: ['mirror'], wall: '#F3D9B8', time: 'evening' }),
    put(window({ width: 170, height: 170, time: 'evening' }), 748, 206),
    put(fill(roundRect(-64, -288, 128, 290, 6), '#4A3550'), 160, 512),
    put(fridge({ width: 112, height: 214, open: true }), 884, 530),
    put(table({ width: 300, height: 92 }), 560, 566),
    put(machine, 500, 436),
    put(stove({}), 972, 640),
    put(rug({ width: 430, height: 84, colour: '#D96B5A' }), 660, 700),
  ),
  grandma: live('grandma', {
    mood: 'doubt',
    look: 1,
    pose: 'hug',
    hugs: disguise,
  }),
  /** Who it is that tells on her. */
  shout: stack(
    cel('M-84,-34Q-84,-48 -70,-48H70Q84,-48 84,-34V14Q84,28 70,28H10L-16,56L-20,28H-70Q-84,28 -84,14z', '#FFFFFF'),
    at(words('爷爷！', 44, { colour: C.red }), 4, -10),
  ),
  /** Told on, she has no head, either; her bun does for the knob. */
  sack: stack(
    cel('M-84,-196C-104,-330 -60,-374 0,-374C60,-374 104,-330 84,-196Q0,-172 -84,-196z', canvas, {
      inside: line('M0,-374V-180M-48,-362Q-66,-280 -50,-186M48,-362Q66,-280 50,-186', '#DCC8A6', 5),
    }),
    [-32, 32].map((x) =>
      stack(cel(ellipse(x, -286, 21, 17), '#FFFFFF', { line: 5 }), fill(ellipse(x + 8, -286, 8, 9), '#3D2436')),
    ),
  ),
  dummy: dummy({ colour: canvas }),
  half: bodice,
  dress: dummy({ colour: '#3E9B5B' }),
  /** What hangs out of it is his. */
  bag: stack(
    onFeet(prop('handbag', 130)),
    at(cel('M-14,-10Q-34,30 -26,84H4Q6,40 18,0z', SUIT.colour, { inside: line('M-30,70H10', '#5C3A26', 4) }), 34, -80),
  ),
  fit: scene(
    place('stage.backstage', { things: 'none', without: ['mirror'], wall: '#F3D9B8', time: 'evening', size: 'full' }),
    put(picture(at(wedding, 0, 118, { scale: 0.54 }), { width: 250, height: 300 }), 500, 556),
  ),
  bride: live('grandma', {
    mood: 'smug',
    outfit: 'dress',
    colour: '#3E9B5B',
    wears: ['glasses'],
    pose: 'sit',
    look: 1,
    armsDo: [undefined, { to: [92, 196] }],
  }),
  /** She takes her label off, and hangs it where it belongs. */
  suited: live('grandpa', {
    mood: 'love',
    look: -1,
    ...SUIT,
    armsDo: ['hips', 'up'],
    gloves: WINE_RED,
    bears: { face: at(smears, 0, 42) },
  }),
  label: stack(
    line('M-100,0Q-110,-60 -70,-150M-100,0Q-20,-60 60,-150', '#3D2436', 6),
    at(priceTag('非卖品', { width: 92 }), 0, 0, { scale: 2.2 }),
  ),
  stool,
  seat: chair({ width: 136, colour: '#8A5236' }),
  grandpa: repaired(
    'grandpa',
    {
      armsDo: [{ to: [-84, 206] }, { to: [150, 166] }],
      // He has it by its stem.
      holds: [stack(drips, at(wine, 0, -30)), drips],
      look: 1,
      gloves: WINE_RED,
      mood: 'happy',
    },
    {},
    {
      chin: ['mouth', smears],
    },
  ),
  girl: guest('学徒', {
    sex: 'f',
    hair: 'tail',
    hairColour: 'chestnut',
    mood: 'happy',
    look: 1,
    armsDo: [{ to: [-12, 196] }, 'eat'],
    holds: [undefined, prop('moon-cake', 40)],
    outfit: 'dress',
    colour: '#FFF3DC',
  }),
  /** Somebody keeps an eye on the dummies. */
  peek: at(head({ ...LOOKS.chengNuo, mood: 'doubt', look: 1 }), 0, 0, { scale: 0.62 }),
  cloth: rag('#FFFFFF'),
  greened: rag('#7CC04B'),
  door: door({ width: 128, height: 288, colour: '#9FB58F' }),
  chest: prop('package', 84),
  shut: cel(roundRect(-58, -108, 116, 214, 12), '#BFE3F2', {
    inside: stack(line('M-58,-30H58', '#3D2436', 4), line('M38,-76v30M38,-10v52', '#8FA9C4', 8)),
  }),
  coat,
  pocket: cel(roundRect(-26, -24, 52, 46, 6), '#A8714C', {
    line: 4,
    inside: line('M-20,-14h40', '#5C3A26', 3.5, { dash: '5 4' }),
  }),
  1: picture(portrait, { width: 104, height: 120 }),
  2: cut,
  3: bottle('红', { height: 96, colour: '#A8324A' }),
  4: face,
  whole: photo(at(young, 0, 52, { scale: 0.24 }), { width: 74, height: 88 }),
  5: stack(wine, fill(ellipse(0, -22, 13, 7), '#E5E9F5'), line(ellipse(0, -22, 13, 7), '#3D2436', 3)),
  6: soup,
  7: prop('moon-cake', 44),
  8: lurker,
  9: stack(arm('open', { sleeve: '#F0EDF5', skin: '#D8303F', size: 0.6, length: 50 })),
  10: at(stack(head({ ...LOOKS.grandpa, mood: 'happy' }), at(smears, 0, 34)), 0, 0, { scale: 0.5 }),
  banner: card.through(
    '#7C5A8C',
    'window',
    ['#FFE2B0', [cast('grandpa', { pose: 'up', mood: 'shock', gloves: '#E0303F' }), 180, 318, { scale: 0.86 }]],
    '#C98A4E',
    [stack(head({ ...LOOKS.grandma, mood: 'doubt', look: 1 })), 74, 146, { scale: 0.8 }],
  ),
});

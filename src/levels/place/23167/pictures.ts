/** Two backs on a jetty at dawn: in this family the hand-me-downs go upwards. */
import {
  at,
  C,
  card,
  carton,
  cel,
  clipTo,
  cloud,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  head,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  person,
  phone,
  pictures,
  priceTag,
  prop,
  put,
  rod,
  roundRect,
  stack,
  thermos,
  words,
} from '../../../../kit/index.ts';

/**
 * They reach from 70 to 22 above the origin and have no lower edge of their own to show, so draw
 * them before the thing that wears them. They are the sign of what is his: hat, back seat,
 * umbrella and the carton carry the same pair.
 */
const ears = (colour: string) =>
  stack([-14, 14].map((x) => cel(ellipse(x, -46, 9, 24), colour, { inside: fill(ellipse(x, -44, 4, 15), '#FFE3EC') })));
/**
 * The bag begins at -32 and so hides the lowest 10 units of the ears, which is why they come
 * first. Both eyes are one fill: ellipse gives path text, and two of them can simply be joined.
 */
const satchelIn = (colour: string, pocket: string) =>
  stack(
    ears(colour),
    cel(roundRect(-34, -32, 68, 70, 18), colour),
    cel(roundRect(-22, 6, 44, 24, 8), pocket, { line: 3 }),
    fill(ellipse(-11, -10, 4) + ellipse(11, -10, 4), '#3D2436'),
    line('M-5,-1q5,5 10,0', '#3D2436', 3),
  );
/**
 * One drawing for his chest, the last picture and the banner, each with its own scale, so a change
 * here shows in all three.
 */
const satchel = satchelIn('#FF9CBC', '#FFC3D6');

/**
 * Place and size are fixed and do not follow the thing it hangs on. That suits the item pictures;
 * the giant bag is far larger and has a tag of its own at 1.25.
 */
const tag_ = at(priceTag('新'), 26, -22, { scale: 0.4, turn: 16 });
/**
 * The tag goes on top, and only on the picture of the item: what is worn, such as the bag on her
 * chest, uses the bare drawing.
 */
const fresh = (thing: Drawing) => stack(thing, tag_);
/** Even the bow was hers. */
const DAD: PersonOptions = { strong: true, hair: 'short', wears: ['beard', 'bow'], outfit: 'vest' };
/** The beard seen from the side, as far as the jaw goes. */
const jaw = at(
  stack(
    fill('M-34,-2Q-8,4 4,24Q22,16 40,22Q54,14 74,22V70H-50V-2z', '#43304A'),
    line('M-34,-2Q-8,4 4,24Q22,16 40,22Q54,14 74,22', '#3D2436', 4),
    line('M34,37Q46,41 56,33', '#FFFFFF', 5),
  ),
  -40,
  -9.4,
  { scale: 1.18 },
);
/**
 * For the views from behind, where the jaw stands in for the beard. Both of them give their own
 * wears, and a spread replaces the whole list instead of adding to it: the beard drops out, and
 * the bow has to be named again. The photo and the banner show his face and take DAD as he is.
 */
const BESIDE: PersonOptions = { ...DAD, bears: { face: jaw } };
/**
 * Spread first wherever she appears, so that what follows can change her: the last picture puts
 * the orange coat over this blue tee.
 */
const KID: PersonOptions = { sex: 'f', age: 'child', hair: 'tail', outfit: 'tee', colour: '#7CC7E8' };
/** What goes against the rule: his is new, and hers has been bitten, mended, and stays hers. */
const hisFlask = (size: number) => thermos(size, { colour: C.green });
/**
 * The plasters follow the size, so the mend sits on the same part of the flask everywhere. At 72
 * they lie 10 below the centre at scale 0.86, at 104 nearly 15 below at 1.24. The photo and item
 * 53 both come from here, and the player has to recognise one by the other.
 */
const herFlask = (size: number) =>
  stack(
    thermos(size, { colour: C.blue }),
    at(
      stack(
        at(cel(roundRect(-20, -7, 40, 14, 7), '#F6CFA0', { line: 3 }), 0, 0, { turn: -24 }),
        at(cel(roundRect(-20, -7, 40, 14, 7), '#F6CFA0', { line: 3 }), 0, 0, { turn: 34 }),
      ),
      0,
      size * 0.14,
      { scale: size / 84 },
    ),
  );
/**
 * What is inside is cut to 328 by 576, which is 2 units less on every side than the screen, so its
 * outline stays visible. The figures in the photos depend on this cut, as they are placed low and
 * scaled up.
 */
const phoneWith = (inside: Drawing, crack = false) =>
  stack(
    cel(roundRect(-190, -330, 380, 660, 44), '#3D2F55'),
    cel(roundRect(-166, -290, 332, 580, 20), '#BFE8F5'),
    clipTo(inside, roundRect(-164, -288, 328, 576, 18)),
    crack && line('M-164,120L-60,40L-20,90L70,-40', '#FFFFFF', 7),
  );
/**
 * Both watches share this shape and differ by colour, red for hers and yellow for his. The crack
 * and the plaster are added in wornWatch, so his stays whole. The colours in the photos have to
 * match items 34 and 48.
 */
const watch = (colour: string) =>
  stack(
    cel(roundRect(-9, -30, 18, 60, 6), colour),
    cel(ellipse(0, 0, 17), '#FFFFFF'),
    line('M0,0V-9M0,0h7', '#3D2436', 3.5),
  );

/** On the post: his, of course. */
const hat = stack(
  at(ears('#FF9CBC'), 0, 0, { scale: 1.5 }),
  cel('M-30,6Q-30,-36 0,-36T30,6z', '#FF9CBC', {
    inside: fill(ellipse(-10, -10, 4) + ellipse(10, -10, 4), '#3D2436'),
  }),
);
/** Where he sits when she rides. */
const backSeat = stack(at(ears('#FF9CBC'), 0, 6, { scale: 1 }), cel(roundRect(-26, -16, 52, 20, 9), '#FF9CBC'));
/** Half of it looks out of a patch pocket. */
const pocketed = (size: number, colour: string) =>
  stack(
    at(phone([], { height: size }), 0, -size * 0.28),
    cel(roundRect(-size * 0.38, -size * 0.12, size * 0.76, size * 0.62, 9), colour, {
      line: 4,
      inside: line(path`M${-size * 0.4},${size * 0.04}H${size * 0.4}`, '#FFFFFF', 3, { dash: '6 5' }),
    }),
  );
/** Of the umbrellas, too, the old one stays hers: his has to go with his hat. */
const patched = (size: number) =>
  stack(
    prop('closed-umbrella', size, { tint: C.red }),
    at(cel(roundRect(-13, -5, 26, 10, 5), '#F6CFA0', { line: 3 }), -size * 0.02, -size * 0.02, {
      turn: 40,
      scale: size / 80,
    }),
    at(cel(roundRect(-13, -5, 26, 10, 5), '#F6CFA0', { line: 3 }), -size * 0.02, -size * 0.02, {
      turn: -40,
      scale: size / 80,
    }),
  );

/** Hers has fallen off a jetty or two, and it is his that is new. */
const wornWatch = stack(
  watch(C.red),
  line('M-15,-7L-5,-3L-8,5L1,13M-5,-3L5,-14', '#3D2436', 3),
  at(cel(roundRect(-13, -5, 26, 10, 5), '#F6CFA0', { line: 3 }), 0, 24, { turn: -18 }),
);
/** Her new one, without any ears as yet. */
const newBag = stack(
  line('M-16,-40Q0,-64 16,-40', '#3D2436', 14),
  line('M-16,-40Q0,-64 16,-40', '#B8342E', 6),
  cel(roundRect(-40, -42, 80, 86, 20), '#F2604F'),
  cel(roundRect(-27, 10, 54, 26, 8), '#FFA08C', { line: 3 }),
);
/**
 * Ears and body of the giant bag share it so that they pass for one piece.
 */
const BLUE = '#3F7FF0';
/**
 * The drawings further up spell this colour out, and they have to: they are built while the module
 * loads, and reading a const before its declaration throws.
 */
const INK = '#3D2436';
/** He chose this one, and the size is his: whatever she has worn out comes to him. */
const giant = stack(
  [-128, 128].map((x) =>
    at(cel(ellipse(0, -60, 32, 84), BLUE, { inside: fill(ellipse(0, -54, 14, 56), '#BFD6FF') }), x, -120, {
      turn: x < 0 ? -44 : 44,
    }),
  ),
  cel(roundRect(-152, -160, 304, 324, 74), BLUE, { inside: line('M-116,-92Q-112,-122 -84,-126', '#9CC0FF', 12) }),
  fill(ellipse(-48, -54, 15, 17) + ellipse(48, -54, 15, 17), INK),
  fill(ellipse(-82, -22, 18, 11) + ellipse(82, -22, 18, 11), '#FF9CBC'),
  line('M-20,-26Q0,-4 20,-26', INK, 8),
  cel(roundRect(-94, 22, 188, 108, 30), '#8FB6FF', { inside: line('M-94,58H94', INK, 5) }),
  at(priceTag('新'), 118, 20, { scale: 1.25, turn: 14 }),
);
/** The lake a minute after the sun. */
const dawn = (shore: number, foot: number) =>
  stack(
    fill(path`M0,0H1000V${shore}H0z`, '#FFD0B0'),
    fill(ellipse(500, shore - 20, 210), '#FFE9B8', { opacity: 0.7 }),
    cel(ellipse(500, shore - 10, 96), '#FFC94A', { shift: [0, 0] }),
    cel(
      path`M-20,${shore + 10}V${shore - 110}Q140,${shore - 220} 330,${shore - 70}Q430,${shore - 12} 510,${shore - 12}Q590,${shore - 12} 690,${shore - 80}Q860,${shore - 250} 1020,${shore - 150}V${shore + 10}z`,
      '#8FA6C9',
    ),
    fill(path`M0,${shore}H1000V${foot}H0z`, '#7FC0DC'),
    fill(
      [0, 1, 2, 3, 4].map((i) => ellipse(500 + (i % 2) * 16, shore + 14 + i * 30, 96 - i * 12, 7)).join(''),
      '#FFE6B8',
    ),
    line(
      path`M90,${shore + 60}q24,-12 48,0M800,${shore + 50}q24,-12 48,0M250,${shore + 110}q24,-12 48,0M690,${shore + 130}q24,-12 48,0`,
      '#FFFFFF',
      6,
    ),
  );
/**
 * Everything is measured from the shore line, here 300. The sun has its centre at 290 and a radius
 * of 96, and the water, painted later, covers all of it below 300. The reflections shrink from 96
 * to 48 and end at 441, just before the jetty begins at 470.
 */
const LAKE = dawn(300, 800);
/**
 * The same lake, moved down by 500 for the tall screen: the water again is 500 deep and ends at
 * 1300. The planks there start at 1250 and cover that edge; with a smaller foot, a strip without
 * water would open above them.
 */
const LAKE_TALL = dawn(800, 1300);

/**
 * The numbers are the item ids of index.ts, and under dressUp they say where a thing goes once he
 * or she has it. The clues rest on shared drawings: the first photo holds her mended flask and
 * cracked watch, items 53 and 48, the second his green flask and yellow watch, 45 and 34.
 * Redrawing one of these inline would break the match. For the umbrellas the ears decide: 49 has
 * them and is his, 43 is patched and hers. Where dressUp returns an id that is listed again below,
 * the later entry wins.
 */
export default pictures('f23167', {
  bg: ownScene(
    LAKE,
    // The jetty from its near end, and the carton that all of it came in.
    cel('M250,470H750L1010,800H-10z', '#C9905A', {
      inside: line('M236,496H764M208,536H792M172,584H828M126,642H874M70,712H930', '#A8703F', 7),
    }),
    [214, 786].map((x) => put(cel(roundRect(-17, -150, 34, 170, 8), '#9A6440'), x, 560)),
    // All of it was hers once: his chair, his hat on the post, his landing net.
    put(hat, 214, 420),
    put(
      stack(
        at(ears('#FF9CBC'), -44, -66, { turn: -16, scale: 1.2 }),
        at(ears('#FF9CBC'), 50, -66, { turn: 14, scale: 1.2 }),
        carton({ width: 168, height: 84, colour: '#F0D2A0' }),
        at(words('旧的', 34, { colour: '#8A4A2E' }), -14, -42),
      ),
      500,
      700,
    ),
  ),
  ...dressUp(
    'dad',
    '老爸',
    {
      ...BESIDE,
      wears: ['bow', ['swimRing', '#FF8FB4']],
      back: true,
      turns: 'right',
      mood: 'shy',
      beams: 'smug',
      armsDo: [undefined, { to: [112, 124] }],
    },
    {
      34: ['leftHand', at(watch(C.yellow), -16, -22, { scale: 0.86, turn: 12 })],
      36: ['lap', at(pocketed(62, '#8FA8D8'), -6, 44)],
      37: { outfit: 'school' },
      40: ['chest', at(satchel, 0, 16, { scale: 1.1 })],
    },
  ),
  ...dressUp(
    'girl',
    '闺女',
    { ...KID, back: true, turns: 'left', mood: 'happy', beams: 'laugh', armsDo: [{ to: [-104, 136] }, undefined] },
    {
      41: ['chest', at(newBag, 0, 18)],
      48: ['rightHand', at(wornWatch, -2, -18, { scale: 0.8 })],
      50: ['lap', at(pocketed(50, '#6F7FD0'), 0, 30)],
      51: { outfit: 'coat', colour: '#FF9B2E' },
    },
  ),
  float: stack(
    line(ellipse(0, 16, 44, 11), '#FFFFFF', 5),
    rod('M0,-34V0', '#FFFFFF', 7),
    cel(ellipse(0, 0, 13, 17), '#F2503F', { inside: fill('M-16,2h32v20h-32z', '#FFFFFF') }),
    line('M-34,16q17,-8 34,0t34,0', '#FFFFFF', 5),
  ),
  fish: stack(
    line(ellipse(0, 28, 70, 18), '#FFFFFF', 5),
    prop('fish', 88, { turn: -24, y: -20 }),
    fill(ellipse(0, 26, 52, 15), '#7FC0DC'),
    line('M-52,22q14,-16 26,0M26,22q14,-16 26,0M-22,18l-8,-18M24,16l10,-16', '#FFFFFF', 6),
  ),

  /** The big one has the small bag, and the small one the big. */
  blue: ownScreen(
    LAKE_TALL,
    at(cloud('#FFE9DA'), 250, 560, { scale: 1.5 }),
    at(cloud('#FFF3E6'), 760, 500, { scale: 1.2 }),
    cel('M-20,1250H1020V1760H-20z', '#C9905A', { inside: line('M0,1290H1000M0,1340H1000', '#A8703F', 8) }),
  ),
  waits: guest('老爸', {
    ...BESIDE,
    wears: ['bow'],
    outfit: 'school',
    back: true,
    turns: 'right',
    mood: 'shy',
    armsDo: ['hips', { to: [122, 138] }],
  }),
  carries: guest('闺女', {
    ...KID,
    outfit: 'coat',
    colour: '#FF9B2E',
    back: true,
    turns: 'left',
    mood: 'laugh',
  }),
  his: at(satchel, 0, 8, { scale: 1.15 }),
  hers: at(giant, 6, 78, { scale: 0.78 }),
  41: fresh(newBag),
  43: patched(80),
  leaning: at(patched(130), 0, 0, { turn: 44 }),
  shelter: stack(
    prop('umbrella', 190, { tint: '#FF5D8F', y: -98 }),
    at(ears('#FF9CBC'), 0, -166, { scale: 1.2 }),
    at(priceTag('新'), 64, -84, { scale: 0.6, turn: 12 }),
    hat,
  ),
  50: fresh(prop('mobile-phone', 72)),
  36: stack(prop('mobile-phone', 72), line('M-16,12L-2,-4L4,6L16,-14', '#FFFFFF', 4)),
  34: fresh(watch(C.yellow)),
  48: wornWatch,
  49: fresh(stack(prop('umbrella', 78, { tint: C.pink }), at(ears('#FF9CBC'), 0, -18, { scale: 0.7 }))),
  35: stack(prop('bicycle', 96, { tint: C.pink }), prop('bell', 26, { x: -34, y: -40 })),
  /** Ears mean his, but they are on the back seat: somebody else has to pedal. */
  44: stack(prop('bicycle', 150, { tint: C.blue }), at(backSeat, 50, -26)),
  45: fresh(hisFlask(72)),
  53: herFlask(72),
  38: note(['a o e'], { width: 62, height: 58, turn: -6 }),
  42: fresh(prop('notebook', 58)),
  photo1: phoneWith(
    stack(
      at(
        person({
          ...KID,
          age: 'child',
          mood: 'laugh',
          shadow: false,
          armsDo: ['give', 'up'],
          holds: [herFlask(104), at(wornWatch, 0, -20, { scale: 1.7 })],
        }),
        0,
        262,
        { scale: 1.16 },
      ),
    ),
  ),
  photo2: phoneWith(
    stack(
      at(
        person({
          ...DAD,
          outfit: 'school',
          mood: 'smug',
          shadow: false,
          armsDo: ['give', 'up'],
          holds: [hisFlask(104), at(watch(C.yellow), 0, -20, { scale: 1.7 })],
        }),
        0,
        262,
        { scale: 1.02 },
      ),
    ),
  ),
  banner: card.whole('#7FC8D8', head({ ...DAD, mood: 'smug' }), { scale: 1.2, x: 106, y: 104 }, [
    satchel,
    232,
    100,
    { scale: 1.35 },
  ]),
});

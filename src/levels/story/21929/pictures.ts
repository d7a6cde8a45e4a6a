/** The staff room of a haunted house, ten minutes before a wedding; everybody sees the groom's face, and we the rest. */
import {
  at,
  audience,
  bottle,
  bunting,
  C,
  cast,
  cel,
  clothes,
  crowd,
  cubicleCurtain,
  type Drawing,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  INK,
  LOOKS,
  light,
  line,
  lockers,
  note,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  shade,
  sittingSkeleton,
  stack,
  throng,
  words,
} from '../../../../kit/index.ts';

/**
 * The outline is drawn round its own middle, from 12 above the origin to 12 below it, so x and y
 * name the centre and size swells the heart in place. At size 0.8 the one at y -20 runs from -29.6
 * to -10.4.
 */
const heart = (x: number, y: number, size = 1) =>
  at(fill('M0,12L-13,-1Q-15,-12 -6,-12Q-1,-12 0,-6Q1,-12 6,-12Q15,-12 13,-1z', '#E0303F'), x, y, { scale: size });
/** Where cloth has given way, and what it was there to hide. */
const rip = cel(
  'M2,-66L14,-42L8,-32L28,-10L18,0L30,20L12,36L8,60L-8,42L-4,32L-26,16L-16,2L-28,-16L-8,-34z',
  '#FFD0DE',
  {
    line: 5,
    inside: stack(heart(-8, -20, 0.8), heart(12, -2, 0.8), heart(-10, 12, 0.8), heart(6, 30, 0.8), heart(3, -44, 0.6)),
  },
);
/**
 * The base look that his other drawings spread from, so a change here reaches the mirror, the
 * poster, the guests and dressed. Keys written after the spread win, as when crab turns shy into
 * scared. The runner in bggrip is written out on its own and does not follow.
 */
const groom: PersonOptions = { as: 'groom', mood: 'shy' };
/**
 * Spread once, through fromBehind, which empties wears; her veil is a drawing of its own that the
 * scene puts on her.
 */
const bride: PersonOptions = { as: 'bride' };
/**
 * Robe and legs carry the same yellow so that they read as one long garment; change both together.
 */
const priest: PersonOptions = { hair: 'none', outfit: 'robe', colour: '#F2C14E', legs: '#F2C14E', mood: 'smug' };
/**
 * This pale skin tone is written out again in dressed, in feet and in picture 23. All of them have
 * to change together, or her loose toes no longer match her.
 */
const lady: PersonOptions = { sex: 'f', hair: 'long', skin: '#E3E6FA', outfit: 'gown', mood: 'calm', shoes: 'bare' };
/**
 * LILAC is also the ground of the loose picture wall, which stands in front of bgfree and uses the
 * same shade for its stripes. Giving bgfree another wall tone would make that piece stand out from
 * the room round it.
 */
const [LILAC, FLOOR, GREEN] = ['#B9A6D9', '#8473B8', '#9FB3A6'];

/** Somebody from behind, hands where they are needed. */
const fromBehind = (look: PersonOptions) => ({ ...look, back: true, wears: [] });
/** What tells the back of a jacket: a collar, a seam and a slit. Origin between the feet. */
const jacketBack = stack(
  line('M0,-240V-136', '#6A6590', 4),
  cel('M-30,-264Q0,-250 30,-264L34,-244Q0,-228 -34,-244z', '#FFFFFF', { line: 4 }),
);
/**
 * The picture measures 1000 by 780. Nine stripes, 124 apart, fall at x 0 to 992 and stop at 610,
 * where the floor begins. The floor reaches 20 past each side and the bottom, which keeps its
 * outline out of sight there. Whatever is passed in more comes last and therefore lies over wall
 * and floor.
 */
const room = (wall: string, floor: string, ...more: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, gradient([shade(wall, 0.12), wall])),
    Array.from({ length: 9 }, (_, i) => line(path`M${i * 124},0V610`, shade(wall, 0.1), 5)),
    cel('M-20,610H1020V800H-20z', floor, { line: 5 }),
    ...more,
  );
/** What hangs around until it is put on. */
const rail = stack(
  [-236, 236].map((x) => rod(path`M${x},0V470`, '#C9D3E6', 7)),
  rod('M-240,0H240', '#C9D3E6', 7),
  (['ghost', 'devil', 'witch', 'ghost'] as const).map((as, i) =>
    at(clothes({ as }, 'hanger'), i * 124 - 186, 0, { scale: 0.86 }),
  ),
);
/**
 * The origin is the middle of the upper edge, so the y given to at is the height of the seat. In
 * bgwoman, at 644 and scale 0.76, it reaches down to 644 + 144.4 = 788.4, just past the lower edge
 * of the picture.
 */
const chest = cel('M-190,0H190V190H-190z', '#8A5A6E', {
  inside: stack(fill('M-190,0H190V34H-190z', light('#8A5A6E', 0.2)), line('M-190,34H190M-120,0V190M120,0V190', INK, 5)),
});
/** Out of a chewing gum; a corner has come off. */
const sticker = stack(
  cel('M-25,-25H25V8L8,25H-25z', '#FFFFFF', { line: 3.5 }),
  prop('dragon-face', 36),
  cel('M8,25L10,6L25,8z', '#D9DDF0', { line: 3.5 }),
);
/**
 * The runs end at different depths, at about 58, 36 and 36, each closed by a curve so that it
 * looks like a drop. The bottle follows the puddle in the stack and so lies on it. Exported as 22,
 * this is what touch_blood looks like in the scene.
 */
const ketchup = stack(
  cel(
    'M-84,-8Q-60,-22 0,-18Q74,-22 88,-4Q90,10 74,10V58Q64,76 54,58V14H16V36Q6,52 -4,36V14H-60Q-86,12 -84,-8z',
    '#D8303F',
    { line: 4 },
  ),
  at(bottle('酱', { height: 78, colour: '#E0453A' }), -40, -22, { turn: 76 }),
);
/**
 * Place and colour are paired by index: the second morsel, at x 4, takes the second colour. With
 * three of each the fallback to C.red is not reached; a fourth place without a fourth colour would
 * come out red.
 */
const lunch = stack(
  cel('M-54,-34H54L44,0H-44z', '#FFFFFF', { line: 4 }),
  fill(ellipse(0, -34, 50, 12), '#FFF6E3'),
  [-24, 4, 28].map((x, i) => fill(ellipse(x, -38, 13, 9), ['#E8A13A', '#6FB24A', '#B9653A'][i] ?? C.red)),
);

/** Bright enough to be known again: from the pot to the wall, and from the wall into her hair. */
const PAINT = '#FF8A3D';
/** A window, as far as paint goes; it still runs. */
const mural = stack(
  fill(roundRect(-52, -64, 104, 130, 6), '#CDEBF7'),
  fill(ellipse(24, -34, 13), '#FFD94A'),
  line(roundRect(-52, -64, 104, 130, 6), PAINT, 8),
  line('M0,-64V66M-52,0H52', PAINT, 6),
  line('M-38,66V92M-10,66V80M22,66V104M44,66V82', PAINT, 7),
);
/**
 * The brush comes first, because its handle starts at the rim and the pot and the paint must cover
 * that end. The ellipse at y -40 then closes the straight upper edge of the pot, and the drips
 * start just beneath it.
 */
const pot = stack(
  rod('M10,-40L34,-92', '#C98F6A', 9, { line: 4 }),
  cel('M-36,-40H36L30,36H-30z', '#DDE5F2'),
  cel(ellipse(0, -40, 36, 11), PAINT),
  line('M-20,-36V-8M-4,-32V10M16,-34V-14', PAINT, 9),
);
/** A ghost on a door, which bids everybody in. */
const painted = stack(
  fill(
    'M-70,150V-40Q-70,-130 0,-130Q70,-130 70,-40L120,-70Q140,-64 128,-46L70,10V150L36,120L0,150L-36,120z',
    '#D9CCF2',
  ),
  fill(ellipse(-24, -50, 12, 18) + ellipse(24, -50, 12, 18), '#5A4690'),
  line('M-30,0Q0,30 30,0', '#5A4690', 8),
);
/**
 * The gaps make the pairs: -84 and -48 are 36 apart, and so are 0 and 36, each pair in one colour,
 * which leaves the blue tip at 84 single. INK stands in for a missing colour and is not reached
 * with five of each.
 */
const shoeTips = stack(
  [-84, -48, 0, 36, 84].map((x, i) =>
    cel(ellipse(x, 0, 20, 15), ['#F2C14E', '#F2C14E', '#E0453A', '#E0453A', '#4F9FE0'][i] ?? INK, { line: 4 }),
  ),
);
/**
 * Side is -1 or 1 and sets both the shift and the tilt of the words: stall(-1) puts them at x -16,
 * turned by -8. Multiplying these two numbers leans them the other way without mirroring the
 * characters. The shoes go in before the curtain so that it can hang over them. Placed at x 286
 * and 726, the two stalls leave 190 between their curtains, enough for the loose wall of 160 that
 * the scene sets there.
 */
const stall = (side: number) =>
  stack(
    fill('M-124,-500H124V8H-124z', '#3D2436'),
    at(shoeTips, 0, -4),
    cubicleCurtain({ width: 250, height: 510 }),
    at(words('啪啪啪', 36, { colour: '#FFD9A0' }), side * 16, -286, { turn: side * 8 }),
  );
/**
 * The dark shape fills the whole opening and the door leaf ends 60 above the ground, so a strip of
 * dark stays visible below it. In bgcubicle that strip runs from y 600 to 660; the scene centres
 * touch_noBody on it at 630, and moving the door means moving that clue.
 */
const annexDoor = stack(
  cel('M-150,-430H150V0H-150z', '#2F2A45'),
  cel('M-150,-430H150V-60H-150z', '#6F8F86', { inside: line(roundRect(-124, -404, 248, 318, 8), '#557068', 7) }),
);
/**
 * The ages fall from five at the top to three at the bottom, as marks of height on a door post do.
 * The words are set at x 44 to keep clear of the strokes, which end at -24.
 */
const scratches = stack(
  line('M-60,-70L-34,-64M-60,-66L-28,-60M-60,-22L-30,-16M-60,24L-24,30M-58,60L-30,66', '#3D2F3A', 7),
  at(words('小鬼5岁', 32, { colour: '#3D2F3A' }), 44, -62),
  at(words('小鬼4岁', 32, { colour: '#3D2F3A' }), 44, -16),
  at(words('小鬼3岁', 32, { colour: '#3D2F3A' }), 44, 32),
);
/**
 * This has to cover the dark pane painted in bgcubicle exactly. That one spans 390 to 690 and 90
 * to 218, which is 300 by 128 round (540, 154); the frame here is 300 by 128 too, and the scene
 * places it at that very point. The middle bar comes last, over bunting and notes.
 */
const opened = stack(
  cel('M-150,-64H150V64H-150z', '#FFF6E3'),
  fill('M-136,-52H136V52H-136z', gradient(['#FF9E8C', '#FFE3AE'])),
  at(bunting(270, 14, [C.pink, C.yellow, C.blue]), 0, -44),
  at(prop('musical-notes', 56), 40, 20),
  line('M0,-52V52', '#FFF6E3', 10),
);
/**
 * The beam widens from 160 at the top to 720 at y 700, but the floor covers it from 640 on. The
 * pale ellipse laid on the floor takes up the light again, and those passed in who stand on top of
 * it.
 */
const lit = (...who: Drawing[]) =>
  ownScene(
    fill(path`M0,0H1000V780H0z`, '#43275A'),
    fill('M420,-20H580L860,700H140z', '#FFF0A0', { opacity: 0.45 }),
    cel('M-20,640H1020V800H-20z', '#B9734A', { line: 5 }),
    fill(ellipse(500, 690, 330, 44), '#FFF0A0', { opacity: 0.5 }),
    ...who,
  );
/**
 * The legs part at y 50, and the tear, at scale 0.7 round y 40, reaches from about -6 to 82, so it
 * runs from the waistband across the fork. It is the same rip as on his back, which lets the two
 * be matched.
 */
const trousers = stack(
  cel('M-62,-20H62L78,190H20L0,50L-20,190H-78z', '#3D3558', { inside: line('M-62,0H62', INK, 6) }),
  at(rip, 0, 40, { scale: 0.7 }),
);
/**
 * Loose strands for picture 40. They run from x -60 to 50, wider than the tuft below them, and so
 * stick out on both sides.
 */
const curl = stack(line('M-60,30Q-40,-10 -10,10Q20,30 50,-20', '#3D2436', 5));
/**
 * The later skin and mood replace what groom sets. Since the object has no type annotation, as
 * const is needed to keep 'shock' a literal; otherwise it would widen to string.
 */
const dressed = { ...groom, skin: '#E3E6FA', mood: 'shock' } as const;
/**
 * Priest and lady are spliced in between the runs of crowd, so they stand among the other guests
 * and share their scale. The carpet comes last and widens from 200 at y 440 to 600 at y 800, where
 * the scene sets husband and bride on it at x 410 and 580.
 */
const lawn = ownScene(
  fill(path`M0,0H1000V780H0z`, gradient(['#FFA98A', '#FFD9A0', '#FFF3CC'], { end: 0.5 })),
  cel('M-20,330Q500,270 1020,330V800H-20z', '#8FCB6A', { line: 5 }),
  at(
    throng(
      [
        ...crowd(1, 4, { mood: 'love', pose: 'cheer' }),
        { ...priest, mood: 'laugh', pose: 'cheer' },
        ...crowd(3, 5, { mood: 'love', pose: 'cheer' }),
        { ...lady, mood: 'happy', pose: 'cheer' },
        ...crowd(4, 9, { mood: 'happy', pose: 'cheer' }),
      ],
      { width: 640, rows: 2, scale: 0.62 },
    ),
    500,
    470,
  ),
  at(bunting(1000, 50, [C.pink, C.yellow, C.blue]), 500, 70),
  cel('M400,440H600L800,800H200z', '#E8555A', { line: 5 }),
);

/**
 * The keys are the names by which the scene asks for a drawing, so renaming one here means
 * renaming it there. A key that starts with bg and ends in the name of a scene is its background:
 * bgfree belongs to free. Numbers serve as names too, since 21 as a key equals the string '21'.
 * Some drawings are used twice: sticker is both dragon and, larger, 28. Mural and pot are painted
 * into bgwoman, and the scene lays plain touch areas over them.
 */
export default pictures('f21929', {
  tissue: prop('roll-of-paper', 84),
  bgway: ownScene(
    fill(path`M0,0H1000V780H0z`, '#8E78C4'),
    at(bunting(1000, 50, [C.purple, C.orange, INK]), 500, 96),
    cel('M-20,680H1020V800H-20z', '#7FB85C', { line: 5 }),
    cel('M640,690V210H900V690z', '#5A4690', { inside: line(roundRect(662, 232, 216, 436, 8), '#46357A', 7) }),
    at(painted, 766, 470),
    at(note(['闲人免进'], { width: 150, height: 60 }), 730, 282),
    // What is behind him is in front of the mirror.
    cel(roundRect(226, 170, 330, 520, 150), '#F2C14E'),
    cel(roundRect(250, 194, 282, 472, 130), '#CDEBF7', {
      line: 5,
      inside: stack(
        at(
          stack(
            person(fromBehind({ ...groom, armsDo: ['stand', 'wave'], shadow: false })),
            jacketBack,
            at(rip, 0, -140, { scale: 0.84 }),
          ),
          386,
          690,
          { scale: 1.04 },
        ),
        line('M280,330L360,220M290,390L400,240', '#FFFFFF', 12, { opacity: 0.6 }),
      ),
    }),
  ),
  bgman: room(LILAC, FLOOR, at(rail, 500, 130), at(chest, 620, 540)),
  bgwoman: room(
    LILAC,
    FLOOR,
    at(lockers({ width: 760, height: 400, columns: 6, colour: '#7FA8C9' }), 560, 800),
    // Somebody has just painted here.
    at(mural, 410, 184, { scale: 1.25 }),
    at(pot, 432, 370, { scale: 0.84 }),
    // She is at work, and stands where the visitors see her.
    at(chest, 584, 644, { scale: 0.76 }),
    at(fill(ellipse(0, 0, 96, 9), INK, { opacity: 0.3 }), 584, 658),
  ),
  bgfree: room(LILAC, FLOOR, at(stall(-1), 286, 620), at(stall(1), 726, 620)),
  bgcubicle: room(
    GREEN,
    '#7F9488',
    at(annexDoor, 540, 660),
    cel('M390,90H690V218H390z', '#FFF6E3', { inside: fill('M404,102H676V206H404z', '#4A5A78') }),
  ),
  bgstage: lit(
    at(person({ ...dressed, armsDo: [{ to: [-20, 150] }, { to: [20, 150] }] }), 500, 690, { scale: 1.25 }),
    at(person({ ...priest, mood: 'laugh', armsDo: ['hips', { to: [130, 290] }] }), 330, 700, { scale: 1.1 }),
    at(person({ ...lady, mood: 'happy', armsDo: [{ to: [-130, 290] }, 'wave'] }), 680, 700, { scale: 1.1 }),
    at(audience({ count: 7 }), 500, 790),
  ),
  bgpowder: room(
    LILAC,
    FLOOR,
    at(
      stack(
        cel('M-110,-520H110L170,-380L120,40H-120L-170,-380z', '#6B4028', {
          inside: cel('M-88,-490H88L138,-372L96,16H-96L-138,-372z', '#C2405A', { line: 5 }),
        }),
        person({ ...dressed, armsDo: ['crossed', 'crossed'] }),
      ),
      400,
      690,
      { scale: 1.1 },
    ),
    at(
      person({
        ...lady,
        mood: 'happy',
        armsDo: [{ to: [-140, 300] }, undefined],
        holds: [prop('fluent:paintbrush', 80)],
      }),
      680,
      740,
      { scale: 1.15 },
    ),
  ),
  bggrip: room(
    GREEN,
    '#7F9488',
    at(cel('M-150,-430H150V0H-150z', '#2F2A45'), 620, 660),
    at(sittingSkeleton(), 640, 680, { scale: 1.25 }),
    at(trousers, 640, 500, { turn: -8 }),
    at(
      stack(
        person({ outfit: 'vest', legs: '#FFD0DE', wears: ['bowTie'], mood: 'shock', pose: 'run' }),
        heart(-24, -112),
        heart(4, -124),
        heart(26, -104),
      ),
      360,
      730,
      { scale: 1.2 },
    ),
  ),
  bgout: lawn,
  crab: guest('新郎', { ...groom, mood: 'scared', armsDo: ['stand', 'wave'], look: 1 }),
  witness: person({ ...LOOKS.chengGuo, mood: 'laugh', side: 'right', pose: 'point' }),
  groom: guest('新郎', fromBehind({ ...groom, armsDo: [{ to: [-52, 170] }, { to: [52, 170] }] })),
  husband: guest('新郎', fromBehind({ ...groom, armsDo: ['stand', { to: [70, 190] }] })),
  bride: guest('新娘', fromBehind({ ...bride, armsDo: [{ to: [-70, 200] }, 'stand'] })),
  boy: cast('chengGuo', { mood: 'laugh', side: 'left', pose: 'point' }),
  rip,
  jacketBack,
  priest: guest('道长', { ...priest, pose: 'sit', armsDo: [{ to: [-50, 170] }, 'wave'], look: -1 }),
  host: guest('道长', { ...priest, armsDo: [{ to: [-110, 240] }, undefined], look: 1 }),
  lady: guest('赤脚女士', { ...lady, pose: 'sit', look: -1 }),
  hostess: guest('赤脚女士', { ...lady, armsDo: [undefined, { to: [110, 240] }], look: -1 }),
  lunch,
  bone: prop('bone', 100, { turn: 24 }),
  pumpkin: prop('jack-o-lantern', 120),
  bones: sittingSkeleton({ folded: true }),
  // Of the wall she leant against.
  paint: cel(
    'M-26,-40Q0,-56 22,-42Q32,-20 26,4V22Q20,34 13,22V8Q6,2 2,12V40Q-5,52 -12,40V8Q-18,4 -22,12Q-32,10 -28,-8Q-34,-26 -26,-40z',
    PAINT,
    { line: 4 },
  ),
  cap: stack(
    line('M-66,0Q0,-20 60,-4', '#C98F6A', 5),
    cel('M44,-10Q62,-6 72,4Q88,-14 84,-34Q66,-30 44,-10z', '#FBCBA6', { line: 4 }),
  ),
  // A corner of paper sticks out.
  robe: stack(
    cel('M-16,-66H20V-20H-16z', '#FFF1B8', { line: 4, inside: line('M-6,-56H10M2,-62V-40', '#D8303F', 5) }),
    cel('M-30,-46L0,-30L30,-46L42,44Q0,58 -42,44z', '#EFA23C', {
      line: 4,
      inside: line('M0,-30V54', '#C9782A', 5),
    }),
  ),
  sleeve: cel('M-6,-86Q14,-96 27,-80L29,24Q2,38 -27,26z', '#F4F2FF', {
    line: 4,
    inside: line('M-40,14Q2,30 40,12', '#F2A9BE', 6),
  }),
  dragon: sticker,
  feet: stack(
    [-30, 30].map((x) => cel(roundRect(x - 14, 0, 28, 90, 12), '#E3E6FA', { line: 4 })),
    cel('M-50,70Q-30,58 -12,72L-8,96Q-30,106 -52,96z', '#8FD0F2', {
      line: 4,
      inside: line('M-50,84H-10', '#FFFFFF', 4),
    }),
    cel(ellipse(32, 90, 28, 15), '#E3E6FA', { line: 4 }),
    [14, 25, 36, 47].map((x) => cel(ellipse(x, 101, 5), '#E3E6FA', { line: 2.5 })),
  ),
  veil: stack(
    cel('M-60,-30Q0,-84 60,-30L84,126Q0,146 -84,126z', '#FFFFFF', {
      inside: line('M-30,-40L-42,130M0,-50V136M30,-40L42,130', '#D9DDF0', 6),
    }),
    cel('M-62,-26Q0,-76 62,-26L56,-12Q0,-56 -56,-12z', '#FF9FB8', { line: 4 }),
  ),
  wall: stack(
    cel('M-80,-230H80V230H-80z', LILAC, {
      inside: stack(line('M-80,-230V230M0,-230V230', shade(LILAC, 0.1), 5), at(mural, 0, -86)),
    }),
    // Here somebody leant, with all her hair.
    fill('M-34,50Q-40,-2 -22,-18Q0,-32 22,-18Q40,-2 34,50Q22,34 14,52Q0,34 -12,52Q-22,36 -34,50z', '#43304A', {
      opacity: 0.5,
    }),
    [-54, 54].map((x) => stack(cel(ellipse(x, 246, 20), INK), fill(ellipse(x, 246, 7), '#C9D3E6'))),
  ),
  glass: opened,
  21: scratches,
  22: ketchup,
  23: stack(
    cel(ellipse(0, 6, 26, 13), '#E3E6FA', { line: 4 }),
    [-18, -8, 2].map((x) => cel(ellipse(x, 16, 5), '#E3E6FA', { line: 2.5 })),
  ),
  24: stack(cel(roundRect(-100, -14, 200, 30, 4), '#2F2A45', { line: 4 }), prop('sparkles', 24, { line: 2.5 })),
  25: stack(
    cel(roundRect(-26, -46, 52, 92, 3), '#FFE08A', { line: 4 }),
    at(words('午休', 22, { colour: '#D8303F' }), 0, -16),
    at(words('勿扰', 22, { colour: '#D8303F' }), 0, 14),
  ),
  26: stack(cel(ellipse(0, 4, 28, 13), '#8FD0F2', { line: 4 }), line('M-22,8H20', '#FFFFFF', 4)),
  27: prop('locked', 60),
  28: at(sticker, 0, 0, { scale: 1.3 }),
  29: line('M-12,-26q10,10 0,20q-8,10 4,22M8,-24q8,12 0,22', '#D8303F', 6),
  30: at(head({ hair: 'none' }), 0, 0, { scale: 0.52 }),
  31: cel('M-70,-16H70L58,30L44,2L30,36L12,4L-4,34L-20,4L-38,32L-50,2L-64,26z', '#F4F2FF', { line: 4 }),
  40: stack(cel('M-30,-40Q0,-60 30,-40Q40,10 24,56Q0,40 -24,56Q-40,10 -30,-40z', '#43304A'), curl),
  banner: poster(
    '#8E7AC9',
    'rays',
    [
      cel(roundRect(-62, -170, 124, 260, 60), '#F2C14E', {
        inside: stack(
          fill(roundRect(-50, -158, 100, 250, 50), '#CDEBF7'),
          at(stack(person(fromBehind({ ...groom, armsDo: ['stand', 'stand'], shadow: false })), jacketBack), 0, 26, {
            scale: 0.4,
          }),
          at(rip, 0, -32, { scale: 0.44 }),
        ),
      }),
      88,
      178,
    ],
    [at(person({ ...groom, mood: 'scared', armsDo: ['stand', 'wave'], look: -1 }), 0, 0, { scale: 0.58 }), 208, 246],
  ),
});

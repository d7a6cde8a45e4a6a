/** A camper van on the third day of rain: two who do not speak, and two who live on it. */
import {
  at,
  basin,
  bust,
  C,
  card,
  cel,
  centred,
  changing,
  clipTo,
  creature,
  ellipse,
  fill,
  gradient,
  guest,
  head,
  headOf,
  INK,
  line,
  living,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  prop,
  quilt,
  rod,
  roundRect,
  stack,
  standing,
  torn,
  words,
} from '../../../../kit/index.ts';

/** The colours of the two halves, and of what belongs there. */
const [DAD, MUM] = ['#4F8FD8', '#EE6F92'];
/**
 * The cord is drawn twice along the same path, ink at 11 and then pink at 6, so 2.5 of dark shows
 * on either side as an outline. Change a path in both lines or the outline slips off. Tied is the
 * state before the message arrives, the loose bow the one after. In the bow the white middle comes
 * last because it covers the point where the loops and the two ends meet.
 */
const phones = (tied: boolean) =>
  tied
    ? stack(
        line('M-40,10C-70,-50 60,-60 20,0S-50,40 -6,-10S60,30 48,-34', INK, 11),
        line('M-40,10C-70,-50 60,-60 20,0S-50,40 -6,-10S60,30 48,-34', MUM, 6),
        cel(ellipse(-42, 16, 10), MUM),
        cel(ellipse(50, -38, 10), MUM),
      )
    : stack(
        cel('M0,0C-50,-56 -86,-10 -50,14Q-20,24 0,0z', MUM),
        cel('M0,0C50,-56 86,-10 50,14Q20,24 0,0z', MUM),
        line('M-4,6L-30,50M4,6L30,50', INK, 11),
        line('M-4,6L-30,50M4,6L30,50', MUM, 5),
        cel(ellipse(0, 0, 12), '#FFFFFF'),
      );
/** From the side, its back at the left. */
const chair = stack(
  rod('M-34,0V-190M34,0V-84', '#C98A4E', 11),
  cel(roundRect(-42, -96, 86, 18, 6), '#E8A86A'),
  cel(roundRect(-44, -196, 20, 62, 7), '#E8A86A'),
);
/**
 * The chair has its back at the left, so flipping the left one turns both backs to the middle: the
 * posts then stand at -48 + 34 = -14 and 48 - 34 = 14. When they are not cross the flips swap, the
 * backs go to the outside and the seats face each other, with the hearts between them.
 */
const chairs = (cross: boolean) =>
  stack(
    at(chair, -48, 0, { flip: cross }),
    at(chair, 48, 0, { flip: !cross }),
    !cross && prop('two-hearts', 50, { y: -150, line: 3 }),
  );
/**
 * Three heads shrunk to 0.26 and built once for the picture side of the frame. The index decides
 * who is who: 1 is the woman, 2 is the child, who hangs 12 lower than the other two.
 */
const family = at(
  stack(
    [-36, 0, 34].map((x, i) =>
      at(
        centred(headOf({ sex: i === 1 ? 'f' : 'm', age: i === 2 ? 'child' : 'adult', mood: 'happy' })),
        x,
        i === 2 ? 12 : 0,
        { scale: 0.26 },
      ),
    ),
  ),
  0,
  0,
);
/**
 * Both sides begin with the same 132 by 96 outline, so the frame does not jump when one replaces
 * the other. Here false is the first state, the back with its crossed lines, whereas the
 * neighbouring helpers take true for the first state. The light field is inset by 12 all round,
 * which leaves the border.
 */
const frame = (shown: boolean) =>
  shown
    ? stack(
        cel(roundRect(-66, -48, 132, 96, 6), '#E8B04A'),
        fill(roundRect(-54, -36, 108, 72, 3), '#CFF3FF'),
        family,
        prop('red-heart', 34, { x: -56, y: -40, line: 3 }),
        prop('star', 32, { x: 56, y: 38, line: 3 }),
        prop('rainbow', 36, { x: 54, y: -40, line: 3 }),
      )
    : stack(
        cel(roundRect(-66, -48, 132, 96, 6), '#8A5A3C'),
        line('M-40,-26L40,26M40,-26L-40,26', '#6A4230', 6),
        cel(ellipse(0, -30, 6), C.yellow, { line: 3 }),
      );
/**
 * The side is -1 for the blue brush and 1 for the pink one, and it sets both the place and the
 * turn. Cross gives turns of -24 and 24, peace gives 6 and -6, so each leans the opposite way. The
 * bristles sit to the right of the handle; only the pink brush is flipped in peace, which makes
 * the two heads face each other.
 */
const brushes = (cross: boolean) =>
  stack(
    cel(roundRect(-28, -46, 56, 46, 8), '#8FD8F5'),
    [-1, 1].map((side) =>
      at(
        stack(
          cel(roundRect(-5, -70, 10, 70, 4), side < 0 ? C.blue : C.pink, { line: 3 }),
          cross
            ? line('M6,-66l18,-12M6,-58l20,-2M6,-50l18,8', '#FFFFFF', 4)
            : cel(roundRect(5, -68, 12, 22, 3), '#FFFFFF', { line: 2.5 }),
        ),
        side * 12,
        -20,
        { turn: side * (cross ? 24 : -6), flip: !cross && side > 0 },
      ),
    ),
    !cross && prop('red-heart', 26, { y: -104, line: 2 }),
  );
/**
 * Apart, two bowls of 84 lie upside down side by side. Together, four of 92 are piled from the
 * bottom up, each 18 higher, so the last stands at -54 and overlaps those drawn before it. The
 * chopsticks at -88 belong on top and must move if the pile grows.
 */
const bowls = (cross: boolean) =>
  cross
    ? stack(at(basin(84), -46, 0, { turn: 180 }), at(basin(84), 46, 0, { turn: 180 }))
    : stack(
        [0, 1, 2, 3].map((i) => at(basin(92), 0, -i * 18)),
        prop('chopsticks', 60, { y: -88, line: 3 }),
      );
/**
 * Everything scales from the length of the stick, and the origin is the foot of the handle, so a
 * turn swings the canopy and not the hand. At 100 the canopy runs from -56 to 56 and its curve
 * peaks at -135, halfway to its control point at -170. At 150 it is 168 wide, which makes the
 * shared one visibly larger than either of the two.
 */
const brolly = (colour: string, size: number) =>
  stack(
    line(path`M0,0V${-size}`, INK, 9),
    cel(
      path`M${-size * 0.56},${-size}Q0,${-size * 1.7} ${size * 0.56},${-size}Q${size * 0.28},${-size * 1.14} 0,${-size}Q${-size * 0.28},${-size * 1.14} ${-size * 0.56},${-size}z`,
      colour,
    ),
  );
/**
 * As a game, the tiles step by 76 along the top and by 80 along the bottom, so the bottoms touch
 * while the tops leave gaps of 4. The first spans -150 to -78 above and -152 to -72 below, and the
 * row widens towards its lower edge. The index stays within 0 to 3, so the red fallback only
 * satisfies the type. As a barrier, the stripes run out to 30 on either side, past the edges at
 * 17, so that the slant reaches both borders.
 */
const tape = (game: boolean) =>
  game
    ? stack(
        [0, 1, 2, 3].map((i) =>
          cel(
            polygon([-150 + i * 76, -18], [-78 + i * 76, -18], [-72 + i * 80, 18], [-152 + i * 80, 18]),
            [C.pink, C.yellow, C.teal, C.blue][i] ?? C.red,
          ),
        ),
        [1, 2, 3, 4].map((n, i) => at(words(String(n), 28), -112 + i * 77, 0)),
      )
    : stack(
        cel(roundRect(-17, -116, 34, 232, 4), '#FFD23F', {
          line: 4,
          inside: line(
            Array.from({ length: 6 }, (_, i) => path`M-30,${i * 42 - 88}L30,${i * 42 - 122}`).join(''),
            '#3D2436',
            12,
          ),
        }),
      );
/**
 * The screen is painted twice in one colour: a plain field, and over it a smaller shape that
 * carries the face. Both choices of colour have to stay equal, or the inner shape shows as a
 * patch. The face gets no limbs, and the stand starts at 30, exactly where the case ends.
 */
const nav = (cross: boolean) =>
  stack(
    cel(roundRect(-46, -40, 92, 70, 12), '#3A3550'),
    fill(roundRect(-37, -31, 74, 52, 6), cross ? '#FF9A8A' : '#A8F0C8'),
    at(
      living(cel(roundRect(-30, -24, 60, 40, 6), cross ? '#FF9A8A' : '#A8F0C8', { line: 1 }), {
        limbs: false,
        mood: cross ? 'angry' : 'laugh',
        size: 0.9,
      }),
      0,
      0,
    ),
    line('M0,30V50', INK, 12),
    !cross && prop('musical-notes', 46, { x: 54, y: -50, line: 3 }),
  );
/**
 * The look shared by the pictures of him: both states on the wall, the last scene and the banner.
 * It is spread first there, so the side, mood and pose written after it win.
 */
const dad: PersonOptions = { hair: 'crew', outfit: 'checked' };
/**
 * The same arrangement for her. A change of hair or clothes here reaches her chair, the wall, the
 * banner and the last scene together.
 */
const mum: PersonOptions = { sex: 'f', hair: 'tail', outfit: 'shirt', colour: '#FFB04A' };
/** Whoever gets up from the chair steps back to the wall. */
const rises = (who: string, look: PersonOptions) => creature(who, at(person(look), 0, 0, { scale: 0.7 }));
/**
 * Used for both states of 12 and for the running daughter at the end, so she stays recognisable
 * between them.
 */
const sis: PersonOptions = { sex: 'f', age: 'teen', hair: 'bob', outfit: 'hoodie', colour: '#9B78F0' };
/**
 * Used for both states of 13, for the son at the end and for the bust on the banner.
 */
const bro: PersonOptions = { age: 'child', hair: 'fringe', outfit: 'kid' };

/**
 * The radii go 99, 88, 77, 66, 55, 44, in steps of 11, while each band is 12 wide, so neighbours
 * overlap by 1 and no background shines through. The ink arcs at 104 and 40 are drawn first and
 * stay visible only as thin rims. The origin is the centre of the circles on the base line, which
 * lets the last scene sink it below the window and show the upper part.
 */
const arch = stack(
  line('M-104,0A104,104 0 0 1 104,0M-40,0A40,40 0 0 1 40,0', INK, 9),
  [C.red, C.orange, C.yellow, C.green, C.blue, C.purple].map((colour, i) =>
    line(path`M${i * 11 - 99},0A${99 - i * 11},${99 - i * 11} 0 0 1 ${99 - i * 11},0`, colour, 12),
  ),
);

/** Cut open from the side. His half is blue, hers is pink, and the weather comes from outside. */
const van = (isSunny: boolean) =>
  ownScreen(
    fill('M0,0H1000V1750H0z', gradient(isSunny ? ['#7CCBF5', '#CFF0FF'] : ['#5A6684', '#8C99B4'])),
    Array.from({ length: isSunny ? 0 : 70 }, (_, i) =>
      line(path`M${(i * 397) % 1000},${380 + ((i * i * 61 + i * 29) % 800)}l-10,34`, '#C9D9EE', 5, { opacity: 0.7 }),
    ),
    fill('M0,1190H1000V1750H0z', isSunny ? '#8CCB6E' : '#5F8068'),
    [250, 770].map((x) => stack(cel(ellipse(x, 1216, 64), '#3A3550'), cel(ellipse(x, 1216, 28), '#C9D3E2'))),
    cel(roundRect(116, 520, 768, 680, 60), '#FFF6E3'),
    fill('M140,602Q140,546 196,546H500V1000H140z', isSunny ? '#BFE0F5' : '#9DB9D6'),
    fill('M500,546H804Q860,546 860,602V1000H500z', isSunny ? '#FFD3DC' : '#DDAFBE'),
    fill('M140,1000H500V1176H140z', isSunny ? '#9CC4E0' : '#7F9DBE'),
    fill('M500,1000H860V1176H500z', isSunny ? '#F5B3C0' : '#C48F9F'),
    line('M140,1000H860', INK, 5),
    cel(roundRect(372, 566, 256, 170, 26), '#FFFFFF'),
    fill(roundRect(386, 580, 228, 142, 16), isSunny ? '#A9E3FF' : '#71809E'),
    cel(roundRect(146, 725, 214, 16, 5), '#C98A4E', { line: 4 }),
    // The driver's place is at the right.
    cel('M724,560H812Q852,560 852,606V704H700z', isSunny ? '#A9E3FF' : '#71809E', { line: 6 }),
    line('M730,698L800,600', INK, 6),
    cel('M690,722H862V790Q760,800 690,760z', '#4A4763'),
    cel(roundRect(100, 1172, 800, 40, 12), '#E8703F'),
  );

/**
 * The second colour is painted over the half right of x = 0, and the tip of the tail lies at 0, so
 * the split runs straight down through it. Without a third argument the right half takes the left
 * colour and the bubble is plain. With both, his blue is on the left and her pink on the right, as
 * in the van.
 */
const message = (text: string, left: string, right = left) =>
  stack(
    cel('M-78,-38H78Q92,-38 92,-24V20Q92,34 78,34H14L0,50L-14,34H-78Q-92,34 -92,20V-24Q-92,-38 -78,-38z', left, {
      inside: fill('M0,-60H120V60H0z', right),
    }),
    at(words(text, 44, { colour: '#FFFFFF' }), 0, -2),
  );

/**
 * The keys are the names by which the rest of the level finds its drawings. The numbers 1 to 15
 * are the things with their runs, each a pair of the picture before and the picture after the
 * message. The three bubbles carry the names used as wants and as tokens, and sunny is the one
 * shown when 14 is done. Renaming a key here means renaming it in the rules and the scene as well.
 */
export default pictures('f23921', {
  /** It stands on wheels, after all. */
  tyres: stack(
    [-226, 226].map((x) =>
      stack(
        fill(path`M${x - 74},0a74,74 0 0 1 148,0z`, INK),
        cel(ellipse(x, 6, 60), '#4A4560', { line: 4 }),
        cel(ellipse(x, 6, 28), '#DDE3EE', { line: 4 }),
      ),
    ),
  ),
  bg: van(false),
  sunny: van(true),
  dog: creature('狗', standing('dog', 130)),
  wheel: stack(
    line(ellipse(0, -44, 38), INK, 20),
    line(ellipse(0, -44, 38), '#5A5F72', 11),
    line('M-36,-44H36M0,-44V-8', INK, 9),
  ),
  booth: stack(
    cel(roundRect(-56, -62, 112, 62, 6), '#D99A57', { inside: line('M-56,-48H56', '#B5763F', 4) }),
    at(words('带话5块', 26), 0, -22),
  ),
  /** Both pushed over the line by those who have lived on it. */
  peace: ownScreen(
    fill('M0,0H500V1750H0z', '#BFE0F5'),
    fill('M500,0H1000V1750H500z', '#FFD3DC'),
    cel(roundRect(210, 440, 580, 290, 34), '#FFFFFF'),
    clipTo(
      stack(
        fill(roundRect(230, 460, 540, 250, 22), '#A9E3FF'),
        cel(ellipse(690, 520, 36), '#FFE27A', { line: 0 }),
        at(arch, 500, 740, { scale: 2.4 }),
        fill('M200,690Q500,640 800,690V760H200z', '#8CCB6E'),
      ),
      roundRect(230, 460, 540, 250, 22),
    ),
    [146, 640].map((x) => cel(roundRect(x - 40, 760, 290, 18, 5), '#C98A4E', { line: 5 })),
    at(brushes(false), 220, 760, { scale: 1.3 }),
    prop('cactus', 110, { x: 780, y: 704 }),
    prop('hibiscus', 52, { x: 780, y: 650 }),
    fill('M0,1150H500V1750H0z', '#9CC4E0'),
    fill('M500,1150H1000V1750H500z', '#F5B3C0'),
    line('M0,1150H1000', INK, 7),
    cel('M474,1150H526L566,1760H434z', '#FFD23F', {
      inside: line('M440,1200L560,1150M440,1270L560,1220M440,1340L560,1290', INK, 18),
    }),
  ),
  his: guest('爸爸', { ...dad, side: 'right', mood: 'shy', shadow: false }),
  hers: guest('妈妈', { ...mum, side: 'left', mood: 'happy', shadow: false }),
  son: guest('弟弟', {
    ...bro,
    mood: 'laugh',
    side: 'right',
    armsDo: [{ to: [110, 190] }, { to: [120, 160] }],
    legsDo: ['run', 'run'],
    shadow: false,
  }),
  daughter: guest('姐姐', {
    ...sis,
    mood: 'laugh',
    side: 'left',
    armsDo: [{ to: [-110, 200] }, { to: [-120, 180] }],
    legsDo: ['run', 'run'],
    shadow: false,
  }),
  shut: stack(
    cel(roundRect(-110, -80, 220, 80, 6), '#D99A57', { inside: line('M-110,-56H110', '#B5763F', 5) }),
    at(words('今日停业', 42), 0, -28),
  ),
  dadSays: message('爸说', DAD),
  mumSays: message('妈说', MUM),
  bothSay: message('一起说', DAD, MUM),
  banner: card.halves(
    ['#8FB0D9', [head({ ...dad, mood: 'angry', look: -1 }), 60, 104, { scale: 0.8 }]],
    ['#F0B08A', [head({ ...mum, mood: 'angry', look: 1 }), 246, 104, { scale: 0.8 }]],
    8,
    [at(bust({ ...bro, mood: 'smug' }, 60), 0, 0, { scale: 0.56 }), 152, 184],
  ),
  ...changing({
    1: [chairs(true), chairs(false)],
    2: [phones(true), phones(false)],
    3: [frame(false), frame(true)],
    4: [
      prop('cactus', 84),
      stack(
        prop('cactus', 84),
        prop('hibiscus', 40, { y: -44, line: 3 }),
        prop('blossom', 30, { x: 34, y: -16, line: 3 }),
        prop('blossom', 26, { x: -32, y: -4, line: 3 }),
      ),
    ],
    5: [
      torn(quilt(130, { colour: DAD })),
      stack(
        quilt(140, { colour: DAD }),
        line('M0,-44V36', '#FFFFFF', 6, { dash: '8 7' }),
        prop('red-heart', 34, { x: 0, y: -4, line: 3 }),
      ),
    ],
    6: [brushes(true), brushes(false)],
    7: [bowls(true), bowls(false)],
    8: [
      stack(at(brolly(C.blue, 100), -34, 0, { turn: -14 }), at(brolly(C.red, 100), 36, 0, { turn: 14 })),
      brolly('#FF86AE', 150),
    ],
    9: [tape(false), tape(true)],
    10: [
      guest('爸爸', { ...dad, side: 'left', pose: 'sit', armsDo: ['crossed', 'crossed'], mood: 'angry' }),
      rises('爸爸', {
        ...dad,
        side: 'right',
        pose: 'hold',
        mood: 'shy',
        holds: [undefined, prop('pot-of-food', 96)],
      }),
    ],
    11: [
      guest('妈妈', { ...mum, side: 'right', pose: 'sit', armsDo: ['crossed', 'crossed'], mood: 'angry' }),
      rises('妈妈', { ...mum, side: 'left', pose: 'cover', mood: 'laugh' }),
    ],
    12: [
      guest('姐姐', { ...sis, pose: 'ears', mood: 'doubt', wears: ['headphones'] }),
      guest('姐姐', { ...sis, pose: 'hold', mood: 'happy', holds: [undefined, prop('guitar', 130)] }),
    ],
    13: [
      guest('弟弟', {
        ...bro,
        pose: 'wave',
        mood: 'sad',
        holds: [undefined, prop('white-flag', 110)],
      }),
      guest('弟弟', { ...bro, pose: 'hold', mood: 'smug', holds: [undefined, prop('money-pouch', 100)] }),
    ],
    14: [prop('cloud-with-lightning-and-rain', 120), arch],
    15: [nav(true), nav(false)],
  }),
});

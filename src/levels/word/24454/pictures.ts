/** The fourth floor on a wedding morning: everybody watches the door, and on the stairs behind them the bride has breakfast. */

import {
  at,
  C,
  cel,
  type Drawing,
  ellipse,
  fill,
  flatDoor,
  gradient,
  guest,
  head,
  LOOKS,
  lantern,
  line,
  note,
  ownScene,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  plaque,
  poster,
  prop,
  repaired,
  rival,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Shared by the flat door on the landing and the outermost door of the last screen, so the two
 * keep matching.
 */
const RED = '#C8402F';
/**
 * Drawn around its own middle, 62 to each corner, so at() can place it by its centre: on the
 * landing door, between two door frames and twice on the banner.
 */
const joy = stack(cel(path`M0,-62L62,0L0,62L-62,0z`, '#E0342A'), at(words('囍', 60, { colour: '#FFD75E' }), 0, 1));
/** Stairs that come down to us between two walls. */
const stairs = (x: number, top: number, foot: number, wide: number) =>
  stack(
    cel(path`M${x - wide / 2},${top}h${wide}V${foot}h${-wide}z`, '#6E6390', { shift: [0, 0] }),
    Array.from({ length: 6 }, (_, i) => {
      // The steps share the height evenly and widen towards the foot, which makes the perspective.
      // On the landing, from 236 to 600 with a width of 200, step 0 starts at 236 with a half
      // width of 76, and step 5 at about 539 with 100, the full width between the walls.
      const [y, half] = [top + ((foot - top) * i) / 6, (wide / 2) * (0.76 + i * 0.048)];
      // The pale strip, 14 high, is painted after the step's body and from the same y, so it lies
      // on top and reads as the tread.
      return stack(
        cel(path`M${x - half},${y}h${half * 2}v${(foot - top) / 6}h${-half * 2}z`, '#B7AECF', {
          shift: [0, 0],
          line: 4,
        }),
        fill(path`M${x - half},${y}h${half * 2}v14h${-half * 2}z`, '#DDD6EA'),
      );
    }),
  );
/**
 * The stairs span x 654 to 854 and begin at y 236, exactly where the lintel's wall ends; the
 * lintel is drawn in these same coordinates, from 640 to 868, and scene.ts puts it at (0, 0). Move
 * the stairs and the lintel has to follow, as does the bride's spot at (774, 236).
 */
const landing = ownScene(
  '#FCEBD2',
  fill('M0,410H1000V600H0z', '#8FC2A6'),
  line('M0,410H1000', '#6FA388', 8),
  cel('M-20,596H1020V800H-20z', '#C9BAD3', {
    inside: line('M0,668H1000M180,596L90,780M400,596L360,780M620,596L650,780M840,596L930,780', '#AF9DBF', 5),
  }),
  line('M0,152Q125,196 250,152T500,152Q570,196 646,148', '#E0342A', 7),
  at(flatDoor({ width: 250, height: 400, colour: RED }), 440, 600),
  at(joy, 440, 300, { scale: 1.1 }),
  at(lantern({ size: 56, label: '囍' }), 588, 196),
  stairs(754, 236, 600, 200),
);
/** The wall over the stairs: only feet look out below it. */
const lintel = stack(
  fill('M640,-40H868V236H640z', '#FCEBD2'),
  cel('M636,222H872V244H636z', '#8A5A6E', { line: 4 }),
  // The garland's nail.
  cel(ellipse(648, 148, 9), C.yellow, { line: 4 }),
  at(plaque('5楼', 30, { colour: C.teal }), 754, 196),
);

/**
 * The outline pinches in at y -34, 0 and 34, which makes it look twisted; it goes into the bride's
 * first hand in BREAKFAST.
 */
const dough = cel(
  'M-11,-66Q0,-78 11,-66Q20,-50 11,-34Q20,-16 11,0Q20,18 9,34Q0,42 -9,34Q-20,18 -11,0Q-20,-16 -11,-34Q-20,-50 -11,-66z',
  '#E8A94A',
  { line: 4, inside: line('M0,-64V28', '#C07F2A', 4) },
);
const egg = cel('M-24,6Q-24,-42 0,-46T24,6Q20,30 0,30T-24,6z', '#FFF1DC');
/**
 * Used for the suitor in the duel, for the groom on the last screen and for the second head
 * picture, so one change dresses him anew in all three.
 */
const GROOM: PersonOptions = { hair: 'short', outfit: 'suit', colour: '#4A4763', wears: ['flower'] };
const MAID: PersonOptions = { sex: 'f', hair: 'bob', outfit: 'dress', colour: '#FF9AB0' };
/**
 * Without a shadow, because she sits on steps and not on the floor; BREAKFAST adds the pose.
 */
const BRIDE: PersonOptions = { as: 'bride', outfit: 'dress', colour: '#FFFFFF', shoes: '#FF86AE', shadow: false };
/**
 * The bride on the landing and the one on the last screen are both built from this, so the figure
 * half hidden at first can be recognised later. The entries of holds go with those of armsDo by
 * position: the first arm holds the dough, the second goes to the mouth empty.
 */
const BREAKFAST: PersonOptions = {
  ...BRIDE,
  pose: 'sit',
  mood: 'wink',
  armsDo: ['hold', { to: 'mouth' }],
  holds: [dough, undefined],
};
/** Wedding sweets in both cheeks, and one that does not fit in any more. */
const stuffed = stack(
  cel(ellipse(-44, 0, 29, 25) + ellipse(44, 0, 29, 25), '#FFC9A6', { line: 5 }),
  fill(ellipse(-46, 4, 15, 10) + ellipse(46, 4, 15, 10), '#FF9AA0'),
  cel('M-15,2L-34,-12V18zM15,2L34,-12V18z', '#FFD75E', { line: 4 }),
  cel(ellipse(0, 2, 18, 16), '#E8503F', { line: 5, inside: fill(ellipse(-5, -4, 5, 3), '#FFB0A0') }),
);
/**
 * Mirrored about x 0, with the inner ends 52 from the middle, so the mouth between them stays
 * free.
 */
const whiskers = line('M-52,-10L-122,-26M-52,2H-126M-52,14L-120,32M52,-10L122,-26M52,2H126M52,14L120,32', '#3D2436', 7);
/** A hen's, of red wedding paper: it tells whose egg that is. */
const comb = cel(
  'M-44,26C-74,8 -72,-30 -50,-30C-36,-30 -30,-14 -26,-4C-32,-34 -22,-62 0,-62C22,-62 32,-34 26,-4C30,-14 36,-30 50,-30C72,-30 74,8 44,26Q0,10 -44,26z',
  '#F2402F',
  { inside: fill(ellipse(-50, -12, 6, 9) + ellipse(-6, -40, 6, 11) + ellipse(46, -12, 6, 9), '#FF9A88') },
);
/**
 * Three pictures share her: the figure in the duel, the guest on the last screen and the shocked
 * head on the banner. Poses and moods are added at each use.
 */
const SISTER: PersonOptions = {
  sex: 'f',
  hair: 'bun',
  outfit: 'dress',
  colour: '#8E5BC9',
  weight: 0.6,
};
/**
 * The spread comes last, so doubt is just the default mood: the pointing pose keeps it, while the
 * one on the phone replaces it with angry.
 */
const shows = (more: PersonOptions): PersonOptions => ({ mood: 'doubt', ...more });

/** A door ajar to the wall, and what is in it. */
const frame = (wide: number, high: number, colour: string, inside: string) =>
  stack(
    cel(roundRect(-wide / 2 - 20, -high - 20, wide + 40, high + 20, 8), '#FFF3DC'),
    cel(path`M${-wide / 2},${-high}h${wide}V0h${-wide}z`, inside, { shift: [0, 12] }),
    cel(path`M${-wide / 2},${-high}L${-wide / 2 + wide * 0.15},${-high + 24}V${-8}L${-wide / 2},0z`, colour),
    cel(ellipse(-wide / 2 + wide * 0.11, -high / 2, 8), C.yellow, { line: 4 }),
  );
/**
 * Three door frames stand one inside the other on the same foot line, 1184, painted from the
 * largest to the smallest so that each covers part of the one before. The sizes must leave room:
 * the outer opening runs from x 185 to 615, and the second frame with its 20 of border from 249 to
 * 599. The joy sign fits between the outer opening's top at 504 and the second frame's top at 684,
 * reaching from about 554 to 654.
 */
const doors: Drawing = ownScreen(
  gradient(['#FFF3DC', '#F6DFC4']),
  fill('M0,900H1000V1180H0z', '#8FC2A6'),
  line('M0,900H1000', '#6FA388', 8),
  cel('M-20,1180H1020V1800H-20z', '#C9BAD3', {
    inside: line('M0,1290H1000M200,1180L100,1400M800,1180L900,1400M430,1180L410,1400', '#AF9DBF', 6),
  }),
  stairs(790, 480, 1180, 230),
  at(frame(430, 680, RED, '#F2B8A0'), 400, 1184),
  at(frame(310, 480, '#4F86C6', '#BFD8F2'), 424, 1184),
  at(frame(206, 290, '#F2B92E', '#FFF1C4'), 442, 1184),
  at(joy, 424, 604, { scale: 0.8 }),
);

/**
 * The names used by scene.ts and index.ts are keys here, so a rename has to be made there too. The
 * eight entries of panguan's whole list match the digits of looks, '01234567', so their order is
 * the order of the questions. Her wearables go by index as well: comb begins with its drawing and
 * has false at 1, whiskers the other way round. Setting both to 1 before step 2 therefore swaps
 * the comb for the whiskers, and whiskers at 0 before step 3 takes them off again.
 */
export default pictures('f24454', {
  bg: landing,
  lintel,
  doors,
  seat: stack(rod('M-34,0L-26,-96M34,0L26,-96', '#B8763A', 10), cel(roundRect(-50, -108, 100, 20, 8), '#E8A94A')),
  bride: guest('新娘', BREAKFAST),
  girl: rival(
    '伴娘',
    { ...MAID, pose: 'sit', look: 1, shows: note(['考题'], { width: 112, height: 96 }) },
    { head: ['smug', 'doubt', 'happy', 'shock'] },
  ),
  panguan: rival(
    '大姐',
    SISTER,
    {
      whole: [
        shows({ armsDo: ['hips', 'wave'], holds: [undefined, at(egg, 0, -16)] }),
        shows({ armsDo: ['hold', 'wave'], mood: 'happy' }),
        shows({ pose: 'ears', mood: 'scared' }),
        shows({ pose: 'phone', mood: 'angry', holds: [undefined, prop('telephone-receiver', 84)] }),
        shows({ pose: 'point' }),
        // Arms and legs apart: the character 大, as large as the bed.
        shows({
          pose: 'bar',
          face: { eyes: 'down', mouth: 'smile' },
          legsDo: [{ to: [-84, 4] }, { to: [84, 4] }],
        }),
        // Just as the bride on the stairs sits there, but with nothing in her hands.
        shows({ armsDo: ['hold', { to: 'mouth' }], mood: 'calm', look: 1 }),
        shows({ armsDo: ['hips', 'up'], look: 1, mood: 'wink' }),
      ],
    },
    {
      sweets: ['mouth', at(stuffed, 0, 12, { scale: 0.84 })],
      whiskers: ['mouth', false, at(whiskers, 0, 12)],
      comb: ['hair', at(comb, 0, 6), false],
    },
  ),
  nan: rival(
    '郎俊',
    { ...GROOM, pose: 'propose', side: 'left', holds: [undefined, prop('bouquet', 110)] },
    { head: ['shy', 'scared', 'happy', 'love'] },
  ),
  granny: guest('外婆', {
    ...LOOKS.grandma,
    pose: 'floor',
    mood: 'happy',
    armsDo: [undefined, 'give'],
    holds: [undefined, at(note(['正式', '考题'], { width: 116, height: 130 }), 26, -62)],
  }),
  sister: repaired(
    '大姐',
    { ...SISTER, mood: 'wink', armsDo: ['hips', 'hold'], holds: [undefined, prop('red-envelope', 80)] },
    {},
    { sweets: ['mouth', at(stuffed, 0, 12, { scale: 0.84 })] },
  ),
  groom: guest('郎俊', { ...GROOM, mood: 'shock', pose: 'propose', side: 'left', armsDo: [undefined, 'cheeks'] }),
  bouquet: prop('bouquet', 110),
  awake: guest('醒着的', BREAKFAST),
  /** Nobody plays the flute or brushes her teeth with that sound. */
  crunch: at(words('咔嚓', 42, { colour: '#E8503F', ink: '#FFFFFF', line: 8 }), 0, 0, { turn: -10 }),
  shoe: prop('high-heeled-shoe', 70),
  candy: prop('candy', 90),
  head1: head(MAID),
  head2: head(GROOM),
  banner: poster(
    '#E8455E',
    'dots',
    [joy, 60, 70, { scale: 0.9 }],
    [joy, 244, 70, { scale: 0.9 }],
    [head({ ...SISTER, mood: 'shock' }), 151, 112, { scale: 1.06 }],
    [stuffed, 151, 152, { scale: 1.06 }],
  ),
});

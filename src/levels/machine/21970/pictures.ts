/** A bricked-up morning: forty years of sheet metal before a window that everybody has forgotten, and what the lane behind it is missing. */
import {
  at,
  bust,
  calendar,
  cel,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  guest,
  halfHidden,
  INK,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  pictures,
  poster,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * Centred on the origin, so `at` places it by its middle, and whatever goes inside is drawn from
 * that middle too: 310 by 104 reaches from -155 to 155 and from -52 to 52.
 */
const sheet = (w: number, h: number, colour: string, inside: Drawing, radius = 10) =>
  cel(roundRect(-w / 2, -h / 2, w, h, radius), colour, { inside });
/**
 * The radii given here, 92 for the basin and 66 for the lid, are the same as those of the boards
 * in `index.ts`. Change both together, or the picture no longer fits the board.
 */
const round = (r: number, colour: string, inside: Drawing) => cel(ellipse(0, 0, r), colour, { inside });
/**
 * Four patches, scattered without chance, so a sheet looks the same each time. For 280 by 80 the
 * second lands at 0.618 × 280 - 140 = 33 and 0.577 × 80 - 40 = 6. The first sits right on the left
 * edge and reaches 10 beyond it, so give a smaller size than that of the sheet.
 */
const rust = (w: number, h: number) =>
  stack(
    [0, 1, 2, 3].map((i) =>
      fill(ellipse(((i * 0.618) % 1) * w - w / 2, ((i * 0.377 + 0.2) % 1) * h - h / 2, 10, 6), '#B5633F', {
        opacity: 0.55,
      }),
    ),
  );
/** One letter of the shop sign across the lane. */
const letter = (text: string, w = 150, h = 190) =>
  sheet(
    w,
    h,
    '#D8433C',
    stack(
      line(roundRect(-w / 2 + 11, -h / 2 + 11, w - 22, h - 22, 8), '#F7C64A', 6),
      at(words(text, w * 0.68, { colour: '#FFF3C0' }), 0, 0),
    ),
    14,
  );

/** Two nails in opposite corners. */
const nailed = (thing: Drawing, x: number, y: number) =>
  stack(
    thing,
    [-1, 1].map((side) => cel(ellipse(x * side, y * side, 10), '#DCE2F2', { line: 4 })),
  );

/**
 * Shared by the landing and the view `inside`, so that it is the same wall in both. `BRICK` does
 * this for the house across the lane.
 */
const WALL = '#F1DDB4';
const BRICK = '#EFA98A';
/**
 * All joints become one path, drawn as a single line. Rows are 44 high and columns 120 wide, and
 * both counts are rounded up, so the last ones may run past the edge: a height of 460 gives 11
 * rows, ending at 484. In `bg` the clip cuts off what is too much.
 */
const bricks = (left: number, top: number, right: number, bottom: number) =>
  line(
    Array.from({ length: Math.ceil((bottom - top) / 44) }, (_, row) => {
      const y = top + row * 44;
      // Only one column in three gets a joint, moving on by one with each row, and odd rows are
      // shifted by half a brick. In row 1, counted from a left edge of 0, columns 1 and 4 are
      // drawn, starting at 180 and 540.
      const joints = Array.from({ length: Math.ceil((right - left) / 120) }, (_unused, i) =>
        row % 3 === i % 3 ? path`M${left + i * 120 + (row % 2) * 60},${y}v44h60` : '',
      );
      return joints.join('');
    }).join(''),
    '#DB8F72',
    5,
  );

/**
 * Used behind the window, for `neighbour` and on the banner, so it is one and the same person
 * everywhere; the latter two add a mood of their own.
 */
const NEIGHBOUR: PersonOptions = {
  age: 'old',
  hair: 'curly',
  hairColour: 'white',
  wears: ['hat', ['scarf', '#FF5C6A']],
  outfit: 'winter',
  shadow: false,
};

/** The sign across the lane as it is seen from here: its first letter is a hole, and somebody lives in it. */
const SHOP = ['卖', '假', '货'];
/**
 * The origin is the middle of the hole, and the three letters follow at one, two and three
 * pitches. Without its 不 the promise to sell no fakes says that fakes are sold; that letter is on
 * `trayPicture`. A plate has to be narrower than the pitch: 110 in 120 leaves a gap of 10, 144 in
 * 158 one of 14.
 */
const shopSign = (pitch: number, hole: Drawing, plate: (text: string) => Drawing) =>
  stack(hole, ...SHOP.map((text, i) => at(plate(text), (i + 1) * pitch, 0)));

/** The window as it always was: a nail wherever two bars meet. */
const [LEFT, TOP, RIGHT, BOTTOM] = [206, 446, 794, 1016] as const;
/**
 * The bars follow the grid of holes in `index.ts`, 120 by 116. Column 0, row 0 is at -240, 376
 * there and at 260, 499 here: 500 is added to x, and y is taken from 875, since it grows upwards
 * there. Move one without the other and the nails leave the crossings.
 */
const BARS = [
  ...[260, 380, 500, 620, 740].map((x) => path`M${x},${TOP}V${BOTTOM}`),
  ...[499, 615, 731, 847, 963].map((y) => path`M${LEFT},${y}H${RIGHT}`),
].join('');
/**
 * One outline for the sky, the clip, the pale veil and the frame. The frame is drawn after the
 * clipped view and covers its cut edge.
 */
const opening = roundRect(LEFT, TOP, RIGHT - LEFT, BOTTOM - TOP, 6);

/** The landing below the window: old green paint, and the hole that is none of his business. */
const landing = (floor: number) =>
  stack(
    fill(path`M0,0h1000v${floor}h-1000z`, WALL),
    fill(path`M0,1110h1000v${floor - 1110}h-1000z`, '#8CC3A0'),
    line('M0,1110H1000', '#6FA587', 8),
    fill(path`M0,${floor}h1000v600h-1000z`, '#C9A98C'),
    line(path`M0,${floor}H1000`, INK, 6),
    line(path`M300,${floor + 4}L250,1400M500,${floor + 4}V1400M700,${floor + 4}L750,1400`, '#B39274', 5),
  );

/**
 * The entries ending in `Picture` are the sheets for the boards in `index.ts`, and their sizes
 * come from the holes. The washer hangs on columns 1 to 3, 240 apart, so its 310 leave 35 beyond
 * the outer nails; the tray spans two rows, 232, and its 304 leave 36 at either end. A board given
 * other holes needs a new size here.
 */
export default pictures('f21970', {
  bg: ownScreen(
    landing(1262),
    line('M146,600l18,40l-16,34l20,44M850,640l-16,36l18,30', '#D3B98A', 6),
    clipTo(
      stack(
        fill(opening, '#BFE3F5'),
        fill(path`M${LEFT},560H${RIGHT}V${BOTTOM}H${LEFT}z`, BRICK),
        at(bricks(0, 0, 600, 460), LEFT, 560),
        fill(path`M${LEFT},540H${RIGHT}V566H${LEFT}z`, '#8C6A7A'),
        at(
          shopSign(
            120,
            stack(fill(roundRect(-54, -52, 108, 104, 8), '#3B2F52'), at(bust(NEIGHBOUR, 30), 0, 52, { scale: 0.52 })),
            (text) => letter(text, 110, 106),
          ),
          320,
          673,
        ),
        fill(roundRect(270, 780, 220, 240, 8), '#8FC4D8'),
        fill(roundRect(560, 770, 130, 260, 8), '#7A5A86'),
        fill(opening, '#FFF6E3', { opacity: 0.7 }),
      ),
      opening,
    ),
    rod(BARS, '#F0DDBB', 9, { line: 3.5 }),
    rod(opening, '#E8BE86', 28, { line: 6 }),
    cel(roundRect(LEFT - 46, BOTTOM + 8, RIGHT - LEFT + 92, 34, 8), '#E8BE86'),
  ),
  mouseHole: stack(cel('M-40,0V-34Q-40,-72 0,-72Q40,-72 40,-34V0z', '#4A3550'), prop('mouse', 58, { x: 4, y: -26 })),
  calendar: calendar('1', '1986', 96),
  // The same window without its bars, and what the lane misses.
  opposite: ownScreen(
    fill('M0,0h1000v1100h-1000z', BRICK),
    bricks(60, 440, 960, 1100),
    cel('M60,400H940V446H60z', '#8C6A7A'),
    at(
      shopSign(
        158,
        stack(
          cel(roundRect(-75, -97, 150, 194, 14), '#3B2F52'),
          line('M-60,-80h1M60,-80h1M-60,80h1M60,80h1', '#8C7AA0', 12),
        ),
        (text) => letter(text, 144, 186),
      ),
      263,
      576,
    ),
    cel(roundRect(170, 716, 420, 400, 10), '#A8DCEB'),
    line('M170,850H590', INK, 8),
    line(
      'M180,726L290,836M180,780Q222,790 234,726M180,820Q262,822 274,726M180,726L214,846M180,726L300,770',
      '#FFFFFF',
      4,
    ),
    at(words('清仓第40年', 42, { colour: '#D8433C' }), 430, 786),
    cel(roundRect(650, 716, 200, 400, 10), '#7A5A86'),
  ),
  neighbour: halfHidden(
    guest('老邻居', { ...NEIGHBOUR, mood: 'angry', look: 1, armsDo: [undefined, { to: [118, 214], points: true }] }),
    176,
  ),
  police: live('duanAn', {
    as: 'policeman',
    mood: 'doubt',
    look: -1,
    shows: note(['假？'], { width: 120, height: 100 }),
  }),
  inside: stack(
    rod(path`M150,380V1090M850,380V1090`, '#E8BE86', 50, { line: 6 }),
    fill('M0,300H125V1400H0zM875,300H1000V1400H875z', WALL),
    fill('M0,1090h1000v200h-1000z', '#8CC3A0'),
    fill('M0,1270h1000v500h-1000z', '#C9A98C'),
    line('M0,1270H1000', INK, 6),
    cel(roundRect(60, 1064, 880, 40, 8), '#E8BE86'),
  ),
  innocent: live('grandpa', {
    mood: 'scared',
    look: -1,
    wears: ['moustache', 'helmet'],
    shows: at(letter('不', 142, 150), 0, -62),
  }),
  daughter: live('yanLi', { mood: 'shock', look: -1, armsDo: [{ to: [-150, 190] }, 'cheeks'] }),
  basinPicture: round(
    92,
    '#FFFFFF',
    stack(
      line(ellipse(0, 0, 84), '#3F6FC8', 11),
      line(ellipse(0, 0, 58), '#D9E2F0', 5),
      prop('hibiscus', 56, { y: 34 }),
    ),
  ),
  washerPicture: sheet(
    310,
    104,
    '#E3E9F2',
    stack(
      line('M-140,-30H-40M-140,-14H-40M-140,2H-40', '#A9B4C8', 6),
      rust(280, 80),
      at(words('勿靠墙', 22, { colour: '#8A94AC' }), 62, 0),
    ),
  ),
  trayPicture: sheet(
    92,
    304,
    '#C9A07A',
    // The letter itself is a square, as its neighbours are.
    stack(line('M-20,-150V150M20,-150V150', '#A87F5A', 4), letter('不', 90, 116)),
  ),
  lidPicture: round(66, '#B9C3D6', stack(line(ellipse(0, 0, 48), '#8FA0BC', 6), rust(80, 80))),
  barrelPicture: sheet(
    440,
    66,
    '#3F8FC8',
    stack(
      line('M-200,-18H200M-200,18H200', '#2F6FA0', 5),
      at(words('汽油', 30, { colour: '#FFFFFF' }), 0, 0),
      rust(400, 50),
    ),
  ),
  fenderPicture: sheet(66, 300, '#4FA36B', stack(line('M0,-130V130', '#8FD0A0', 8), rust(50, 260)), 33),
  numberPicture: sheet(
    156,
    78,
    '#2F6FC0',
    stack(at(words('9', 44, { colour: '#FFFFFF' }), -50, 0), at(words('号', 38, { colour: '#FFFFFF' }), 50, 0)),
    12,
  ),
  biscuitsPicture: sheet(
    196,
    96,
    '#F2C14E',
    stack(prop('cookie', 54, { x: 0, y: 8 }), line(roundRect(-88, -38, 176, 76, 10), '#D9983A', 5)),
    16,
  ),
  lunchPicture: sheet(
    92,
    196,
    '#C9D2E0',
    stack(line(roundRect(-34, -84, 68, 168, 18), '#9FAFC6', 6), rust(60, 160)),
    26,
  ),
  tin: stack(
    cel(roundRect(-70, -26, 140, 62, 8), '#E0584A', { inside: at(words('饼干', 30, { colour: '#FFF3C0' }), 0, 6) }),
    cel(roundRect(-76, -38, 152, 20, 8), '#F2C14E'),
  ),
  tinOpen: stack(
    cel(roundRect(-70, -26, 140, 62, 8), '#E0584A'),
    at(cel(roundRect(-76, -10, 152, 20, 8), '#F2C14E'), 60, -40, { turn: 50 }),
    prop('old-key', 64, { y: -44 }),
  ),
  grandpa: live('grandpa', { mood: 'sad', look: 1, wears: ['moustache', 'helmet'], pose: 'up' }),
  yanLi: live('yanLi', { mood: 'doubt', pose: 'hips', look: -1 }),
  banner: poster(
    '#F1DDB4',
    'plain',
    [cel(roundRect(-74, -96, 148, 200, 14), '#3B2F52'), 156, 96],
    [at(bust({ ...NEIGHBOUR, mood: 'angry' }, 40), 0, 0, { scale: 0.94 }), 156, 196],
    [at(letter('不'), 0, 0, { scale: 0.8 }), 42, 72, { turn: -9 }],
    [nailed(sheet(150, 84, '#3F8FC8', rust(120, 70)), 58, 26), 262, 38, { turn: 8 }],
    [nailed(sheet(140, 90, '#F2C14E', prop('cookie', 54)), 52, 28), 268, 146, { turn: -6 }],
    [nailed(sheet(170, 56, '#C9D2E0', rust(140, 40)), 66, 10), 62, 176, { turn: 6 }],
  ),
});

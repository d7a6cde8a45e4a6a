/** The ghosts' office at three in the morning, before a window that mirrors it. Only one of them is in the mirror. */
import {
  at,
  C,
  cel,
  copier,
  ellipse,
  fill,
  guest,
  halfHidden,
  headOf,
  INK,
  light,
  line,
  live,
  note,
  overEdge,
  ownScene,
  type PersonOptions,
  path,
  person,
  pictures,
  polygon,
  poster,
  potted,
  prop,
  rod,
  roundRect,
  shade,
  skyline,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

/**
 * The common base of the ghosts. It is spread first, so a field given later wins, as the skin of
 * `unmasked` does.
 */
const PALE: PersonOptions = { skin: '#DDE3FA', hairColour: 'white', shadow: false };
/**
 * Wherever he is shown as a living man, in the mirror and as `unmasked`, only the skin is
 * overridden; glasses, suit and bald head stay, so one can recognise him.
 */
const CHIEF: PersonOptions = { ...PALE, age: 'old', hair: 'bald', outfit: 'suit', weight: 0.6, wears: ['glasses'] };
/**
 * Doesn't build on PALE. The new colleague, his reflection, the head of find 3 and the banner
 * share it, so the mirror image matches its owner.
 */
const ALIVE: PersonOptions = { hair: 'crew', outfit: 'tee', colour: '#FFCB3D', skin: 'tan', shadow: false };
/**
 * Tops, legs and drawer fronts are lighter steps of this one colour, from 0.12 to 0.35, so
 * changing it recolours all the furniture.
 */
const DESK = '#7A6BC0';

/** Desks and chairs, and nobody there but one. */
const mirrored = stack(
  [90, 300, 860].map((x) =>
    stack(
      line(path`M${x - 76},300H${x + 76}M${x - 60},300v70M${x + 60},300v70`, '#7C78C8', 9),
      line(roundRect(x - 34, 236, 68, 50, 6), '#7C78C8', 7),
      line(path`M${x - 26},322h52v46h-52z`, '#5F5BA8', 7),
    ),
  ),
  line('M120,92H330M640,92H850', '#B9B4F2', 12),
  at(person({ ...ALIVE, back: true }), 566, 452, { scale: 0.66 }),
  at(person({ ...CHIEF, back: true, skin: 'light' }), 790, 452, { scale: 0.6 }),
  line('M470,352H664M722,352H860', '#7C78C8', 10),
  fill('M716,357H866V400H716z', '#2A2658'),
  fill('M462,357H672V400H462z', '#2A2658'),
);
/**
 * What tells night from dawn; window, floor line and joints are the same in both.
 */
interface Light {
  /**
   * Fills the window only, from y = 40 to 410.
   */
  sky: string;
  /**
   * Fills the whole canvas first and stays visible above the window and between its sill and the
   * floor.
   */
  wall: string;
  /**
   * The joints are shaded from this.
   */
  floor: string;
  /**
   * Painted over the sky and before frame and floor. It is untyped, hence the cast in `office`.
   */
  outside: unknown;
}
/**
 * Paints from back to front. Nothing here clips `outside`; it is merely covered by what comes
 * later, the two rails at 40 and 410 and the floor from 560 down.
 */
const office = ({ sky, wall, floor, outside }: Light) =>
  stack(
    fill('M0,0H1000V780H0z', wall),
    fill('M0,40H1000V410H0z', sky),
    outside as never,
    rod('M0,40H1000M0,410H1000', '#8E86C8', 16, { line: 5 }),
    fill('M0,560H1000V780H0z', floor),
    line('M0,560H1000', INK, 6),
    line('M0,660H1000M340,560L240,780M660,560L760,780', shade(floor, 0.14), 6),
  );
/**
 * The reflection belongs to the backdrop, so it goes when the closing shows `dawn`. Two slanted
 * streaks at 0.06 lie over it and make it look like glass.
 */
const night = office({
  sky: '#211E4A',
  wall: '#5A51A0',
  floor: '#4A4388',
  outside: stack(
    mirrored,
    fill('M420,54L560,54L400,398H250zM600,54L640,54L484,398H440z', '#FFFFFF', { opacity: 0.06 }),
  ),
});
/**
 * No mirror image here. Two bands cover the sky down to 230, and below them `sky` itself shows.
 * The skyline comes last, in front of the sun.
 */
const dawn = office({
  sky: '#FFC38A',
  wall: '#E9B6C8',
  floor: '#C98FB0',
  outside: stack(
    fill('M0,54H1000V150H0z', '#F79AA8'),
    fill('M0,150H1000V230H0z', '#FBAE98'),
    fill(ellipse(500, 330, 210), '#FFE08A', { opacity: 0.5 }),
    fill(ellipse(500, 330, 130), '#FFF0A8'),
    at(skyline(1000, '#B9739A', 7, 1.1), 0, 400),
  ),
});

/**
 * The stand is drawn first and its top 6 units disappear behind the panel, which ends at -14. Its
 * foot is at about y = 0.
 */
const screen = stack(
  cel(roundRect(-20, -20, 40, 22, 4), '#8E86C8'),
  cel(roundRect(-84, -116, 168, 102, 10), '#C9C4EE', { inside: fill(ellipse(0, -64, 12), '#8E86C8') }),
);
/**
 * Puts a ghost behind the screen. The banner calls it with the same looks as `ghostA` and
 * `ghostB`, so a change to one of those has to be made twice.
 */
const peeping = (look: PersonOptions) => overEdge(screen, [{ ...PALE, ...look }], { up: 0.56 });
/**
 * `width` is that of the top; the legs stand 24 in from either end, at ±196 for 440. They start at
 * y = 10, inside the top, which is drawn later and hides their ends.
 */
const table = (width: number) =>
  stack(
    rod(path`M${-width / 2 + 24},10V168M${width / 2 - 24},10V168`, light(DESK, 0.2), 11, { line: 5.5 }),
    cel(roundRect(-width / 2, -4, width, 24, 8), light(DESK, 0.35)),
  );
/**
 * Only the lower front is drawn, from y = 84. The space above is left for `drawer`, 64 high, which
 * has to be able to move.
 */
const drawers = stack(
  cel(roundRect(-62, 0, 124, 150, 8), DESK),
  cel(roundRect(-50, 84, 100, 54, 6), light(DESK, 0.12), { line: 4 }),
  cel(roundRect(-14, 106, 28, 10, 4), '#FFD15C', { line: 3 }),
);
/**
 * A picture of its own, drawn around its middle, because the player slides it down by 50 to bare
 * find 10, and the closing hides it while the table stays.
 */
const drawer = stack(
  cel(roundRect(-52, -32, 104, 64, 6), light(DESK, 0.2)),
  cel(roundRect(-16, -6, 32, 12, 4), '#FFD15C', { line: 3.5 }),
);
/** It has never had to carry anybody before. */
const dent = stack(
  rod('M0,20V74M-46,82H46', '#AEB9D6', 9),
  cel('M-92,-20Q-84,-30 -70,-22Q0,44 70,-22Q84,-30 92,-20V6Q60,34 0,36Q-60,34 -92,6z', '#F0667F'),
);
/**
 * Each sheet lies 12 higher than the last. The sideways shift repeats -8, 0, 8, -4, 4, which looks
 * careless but comes out the same every time. One sheet in four is cream, starting with the third.
 * The label sits at about half the height: -40 for 6 sheets, -106 for 17.
 */
const work = (sheets: number, name: string) =>
  stack(
    Array.from({ length: sheets }, (_, i) =>
      at(
        cel(roundRect(-50, -13, 100, 15, 3), i % 4 === 2 ? '#FFE9BC' : '#FFFFFF', { line: 3.5 }),
        ((i * 7) % 5) * 4 - 8,
        -i * 12,
      ),
    ),
    at(
      stack(cel(polygon([-34, -18], [34, -18], [34, 18], [-34, 18]), C.yellow, { line: 4 }), at(words(name, 24), 0, 0)),
      0,
      -sheets * 6 - 4,
      {
        turn: -6,
      },
    ),
  );
/** A head in a nightcap; the origin is its middle. */
const sleeper = (look: PersonOptions, scale: number) =>
  at(headOf({ ...PALE, ...look, wears: ['nightcap'], mood: 'sleep' }), 0, 237 * scale, { scale });
/**
 * Stands on y = 0 with its spout to the right. Both `kettle` and `inKettle` flip it, and they must
 * agree, since the closing hides the one and shows the other.
 */
const kettle = stack(
  rod('M-26,-78Q0,-126 30,-78', '#5B5470', 8),
  cel('M38,-52L84,-86L92,-74L52,-20z', '#8FDCC8'),
  cel('M-48,0Q-62,-74 -22,-86H26Q62,-74 50,0z', '#8FDCC8'),
);
/** Hangs from his neck over the edge of the desk. */
const badge = stack(
  rod('M-30,-100L0,-24L30,-100', C.red, 7, { line: 3 }),
  cel(roundRect(-54, -26, 108, 64, 9), '#FFFFFF', { line: 5 }),
  at(words('白班', 44, { colour: C.red }), 0, 6),
);
/**
 * The same drawing is find 12 and sits on the new colleague's face, so the two can't differ.
 */
const plaster = at(
  stack(cel(roundRect(-24, -10, 48, 20, 9), '#F2B98A', { line: 3.5 }), fill(ellipse(0, 0, 7), '#E0453A')),
  0,
  0,
  { turn: -24 },
);
/** Where his watch was when the sun shone. */
const tan = stack(line('M-17,0H17', '#FFDDBB', 5), fill(ellipse(0, 0, 8), '#FFDDBB'));

/**
 * Numbered keys are the finds; the names are used by the rules and the closing. `chief` and
 * `unmasked` are both cut off at 150, so he keeps his height behind the desk when one is swapped
 * for the other. `dent` is also find 5. In `inKettle` the sleeper comes before the kettle, which
 * hides everything below his head.
 */
export default pictures('f20294', {
  bg: ownScene(night),
  dawn: ownScene(dawn),
  ghostA: peeping({ hair: 'spiky', outfit: 'shirt', mood: 'scared', look: 1 }),
  ghostB: peeping({ sex: 'f', hair: 'bun', outfit: 'shirt', mood: 'shock', look: -1 }),
  hanging: at(person({ ...PALE, hair: 'short', outfit: 'suit', mood: 'shock', armsDo: ['hips', 'hips'] }), 0, 0, {
    turn: 180,
  }),
  ghost: halfHidden(live('ghost', { mood: 'scared', look: 1, pose: 'cover' }), 150),
  chief: halfHidden(guest('鬼主管', { ...CHIEF, mood: 'happy', look: -1, pose: 'hold' }), 150),
  cabinet: stack(
    cel(roundRect(-90, -150, 180, 152, 8), DESK),
    cel(roundRect(-76, -136, 152, 58, 5), light(DESK, 0.14)),
    cel(roundRect(-76, -68, 152, 58, 5), light(DESK, 0.14)),
    fill(roundRect(-14, -112, 28, 9, 4) + roundRect(-14, -44, 28, 9, 4), '#FFD15C'),
  ),
  copier: at(copier(), 0, 0, { scale: 1.25 }),
  kettle: at(kettle, 0, 0, { flip: true }),
  dent,
  table: stack(at(drawers, 132, 16), table(440)),
  drawer,
  living: guest('新同事', {
    ...ALIVE,
    pose: 'sit',
    mood: 'happy',
    armsDo: [{ to: [-128, 250] }, { to: [64, 150] }],
    bears: { face: at(plaster, 50, 0), rightArm: tan },
  }),
  pale: guest('新同事', {
    ...ALIVE,
    pose: 'sit',
    mood: 'shock',
    armsDo: ['hips', { to: [38, 226] }],
  }),
  badge,
  gauge: prop('thermometer', 92),
  // Under the powder he is as warm as anybody.
  unmasked: halfHidden(
    guest('鬼主管', { ...CHIEF, skin: 'light', mood: 'scared', look: -1, armsDo: ['cheeks', 'cheeks'] }),
    150,
  ),
  hangs: live('ghost', { mood: 'happy', look: 1, armsDo: ['hips', { to: [110, 246] }] }),
  workLeft: work(6, '今天交'),
  workRight: work(17, '加急'),
  inKettle: stack(at(sleeper({ hair: 'spiky' }, 0.5), 0, -74), at(kettle, 0, 0, { flip: true })),
  cactus: potted(prop('cactus', 96, { y: -36 }), { width: 66 }),
  coldLunch: stack(prop('lunch-box', 84), prop('snowflake', 34, { x: 30, y: 16 })),
  lid: cel('M-50,12Q-46,-24 0,-26Q46,-24 50,12z', C.red, { inside: line('M-30,-4H30', '#FFB3C8', 6) }),
  clock: stack(cel(ellipse(0, 0, 44), '#FFFFFF'), line('M0,0V-30M0,0H22', INK, 7), fill(ellipse(0, 0, 6), C.red)),
  banner: poster(
    '#2A2658',
    'night',
    [person({ ...ALIVE, mood: 'happy' }), 150, 348, { scale: 0.8 }],
    [peeping({ hair: 'spiky', outfit: 'shirt', mood: 'scared', look: 1 }), 50, 190, { scale: 0.72 }],
    [peeping({ sex: 'f', hair: 'bun', outfit: 'shirt', mood: 'shock', look: -1 }), 252, 190, { scale: 0.72 }],
  ),
  1: stack(fill(ellipse(0, 0, 184, 40), '#8E84DA'), fill(ellipse(0, 2, 146, 24), '#1B1440')),
  2: stack(
    fill([ellipse(-26, 0, 44, 32), ellipse(28, -8, 46, 36), ellipse(2, 24, 40, 24)].join(''), '#FFFFFF', {
      opacity: 0.6,
    }),
    line('M-18,-8v14M16,-12v14M-20,18q18,16 38,0', '#4A4388', 6),
  ),
  3: at(headOf({ ...ALIVE, turns: 'away' }), 0, 90, { scale: 0.5 }),
  4: stack(prop('lunch-box', 92), at(vapour(46, 2, 34), -1, -52)),
  5: dent,
  6: stack([0, 1, 2].map((i) => prop('footprints', 36, { x: i * 34 - 34, y: (i % 2) * 14, turn: 80, line: 3 }))),
  7: stack(
    cel('M-26,16C-40,-4 -20,-30 2,-24C28,-32 42,-6 28,14C12,30 -12,30 -26,16z', '#FFFFFF', { shade: '#D9D3EC' }),
    prop('dashing-away', 32, { x: 38, y: -20, line: 3 }),
  ),
  8: stack(prop('thermometer', 78), at(note(['36度5'], { width: 84, height: 44 }), 14, 36)),
  9: stack(cel(roundRect(-17, -30, 34, 60, 9), '#E3A578'), tan),
  10: stack(prop('alarm-clock', 84), at(note(['该睡了'], { width: 92, height: 46, turn: -4 }), 0, 40)),
  11: stack(prop('thermometer', 78), at(words('36.6', 30, { colour: C.red }), 16, 34)),
  12: plaster,
});

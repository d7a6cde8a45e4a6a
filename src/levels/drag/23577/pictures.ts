/** The living room on the evening of the rent: the landlady has sat down in front of everything that hums. */
import {
  airConditioner,
  at,
  basin,
  bust,
  C,
  card,
  cel,
  changing,
  cutOut,
  type Drawing,
  doorBell,
  ellipse,
  fill,
  fit,
  flatDoor,
  floorLamp,
  head,
  INK,
  LOOKS,
  lightCone,
  line,
  live,
  note,
  ownScreen,
  type PersonOptions,
  path,
  person,
  photo,
  pictures,
  polygon,
  prop,
  put,
  rod,
  rollingPin,
  roundRect,
  shine,
  silhouette,
  stack,
  steaming,
  stool,
  thermos,
  words,
} from '../../../../kit/index.ts';

/** What is pledged for the rent says so: it is enough that one of them does. */
const pledge = stack(note([], { width: 62, height: 64, colour: '#FFE066', turn: 6 }), words('抵', 42));

/** A television that we see from its edge: the screen looks left, at whoever sits there. */
const EDGE = polygon([-94, 0], [52, -30], [52, -250], [-94, -300]);
/**
 * The pane keeps 16 from the left edge of the case and 14 from the right. Like the case it is
 * taller on the left, 248 against 184, which makes that the near side and turns the screen to the
 * left. Its corners are written out by hand, so a change to EDGE needs one here as well.
 */
const GLASS = 'M-78,-24L38,-48V-232L-78,-272z';
/**
 * Drawn from back to front. The aerials start about 3 below the slanting top edge, and the case is
 * painted after them, so they seem to come out from behind it. The foot also precedes the case,
 * which hides its upper part. The heart sits at the middle of the pane, and the two white strokes
 * follow it so that the shine lies over the picture and not under it.
 */
const television = stack(
  rod('M-44,-280L-88,-352M10,-262L52,-334', '#8A84A6', 6),
  cel(ellipse(-88, -354, 9) + ellipse(52, -336, 9), C.red, { line: 4 }),
  cel(polygon([-62, 8], [50, -14], [74, 4], [-40, 30]), '#4A4466'),
  cel(EDGE, '#3A3550', { inside: fill(GLASS, '#8FE0F2') }),
  // The three hundredth part of it.
  prop('couple-with-heart', 104, { x: -20, y: -146 }),
  line('M-66,-252L-40,-244M-66,-232L-50,-227', '#FFFFFF', 7),
);
/** All that is left of it: a frame, and whoever sits behind is on. */
const OPEN = 'M-112,-66L92,-84V-290L-112,-308z';
/**
 * OPEN is used twice: cutOut takes it out of the cardboard, so that whoever is drawn behind shows
 * through, and the line then gives the hole an inked edge. The strut and the aerials come first
 * and vanish behind the board. The knobs stand at x 107, halfway between the hole's edge at 92 and
 * the board's at 122; a wider hole would run into them.
 */
const paperFrame = stack(
  rod('M78,-56L96,-6', '#A8703F', 14),
  rod('M-40,-330L-84,-398M10,-326L60,-394', '#8A84A6', 6),
  cel(ellipse(-84, -400, 9) + ellipse(60, -396, 9), C.red, { line: 4 }),
  cutOut(cel(polygon([-142, -30], [122, -54], [122, -320], [-142, -344]), '#D9A066'), OPEN),
  line(OPEN, INK, 5),
  cel(ellipse(107, -110, 7) + ellipse(107, -136, 7), C.yellow, { line: 3 }),
  prop('adhesive-bandage', 52, { x: 100, y: -304, line: 2.5 }),
);

/**
 * The box stands on y 0, 80 wide and 130 high. The small cone ends at y -77 and the large one
 * begins at -69, so 8 remain between them; enlarge either by much and they touch. The notes hang
 * past the upper right corner, so the picture is wider than the box.
 */
const speaker = stack(
  cel(roundRect(-40, -130, 80, 130, 10), '#5A4A72'),
  cel(ellipse(0, -96, 19), '#8E7BAE', { line: 3 }),
  cel(ellipse(0, -42, 27), '#8E7BAE', { line: 3 }),
  prop('musical-notes', 42, { x: 48, y: -138 }),
);
/**
 * Two flat ellipses seen at a slant make the body and its lid. The body reaches from y -45 to 5, a
 * little below the floor line, so that its round front seems to rest on the floor. The curved
 * stroke follows that front edge and has to be drawn after the body.
 */
const robotVac = stack(
  cel(ellipse(0, -20, 68, 25), '#F4F5FB'),
  cel(ellipse(0, -28, 22, 8), '#5FD0E8', { line: 3 }),
  line('M-52,-6q52,18 104,0', '#8E9BBE', 5),
);
/**
 * It stands on y 0 and is 96 high. The light ring is centred at y -82, near the top, and is only a
 * line, so the white body shows through it. Pair 10 draws it at 1.5, which makes it 90 by 144.
 */
const smart = stack(
  cel(roundRect(-30, -96, 60, 96, 22), '#FFFFFF'),
  line(ellipse(0, -82, 21, 7), '#5FD0E8', 6),
  line('M-16,-44h32M-16,-32h32M-16,-20h32', '#C9D3E2', 4),
);
/**
 * The beam is drawn first because it starts at -40, -34, inside the case: the case then covers its
 * start and the light seems to come out of the housing. The lens lies at the same height of -34,
 * so beam and lens have to be moved together. The feet reach down from y -6 to 0, where the whole
 * stands.
 */
const projector = stack(
  at(lightCone(130, { width: 110 }), -40, -34, { turn: 180 }),
  cel(roundRect(-50, -60, 100, 54, 10), '#E8EAF6'),
  cel(ellipse(-24, -34, 18), '#5A5470'),
  cel(ellipse(-24, -34, 8), '#8FE0F2', { line: 2 }),
  line('M-30,-6v6M30,-6v6', INK, 9),
);
/** From the side, as she sits in it. */
const massageChair = stack(
  cel('M-112,-40Q-150,-250 -96,-264Q-54,-270 -46,-220L-30,-90z', '#8A5244'),
  cel(roundRect(-104, -110, 196, 92, 22), '#A8685A'),
  line('M-70,-18v16M60,-18v16', INK, 16),
  [-1, 1].map((side) => line(path`M${-124 + side * 12},-236q-14,16 0,32t0,32`, '#FFFFFF', 6)),
);

/** An alarm clock's face, and the ring that says that somebody listens. */
const dial = stack(cel(ellipse(0, 0, 34), '#FFFFFF', { line: 5 }), line('M0,-20V0L14,8', INK, 6));
/**
 * Centred on 0, 0 like the dial, so either can be worn on the chest without a shift. It is an open
 * ring and lets the clothes show through, in a blue close to that of the ring on the smart speaker
 * it stands in for.
 */
const listening = line(ellipse(0, 0, 24, 12), '#5FE0F2', 8);

/**
 * The wall reaches down to y 980 and the floor begins at 967, so they overlap and no gap can open;
 * the white skirting, 16 thick, covers the seam. The door comes after it and so interrupts it. The
 * brackets are placed by hand at the lower edge of their shelves: 700 and 22 give 722 for the long
 * one, 742 and 18 give 760 for the short one. Move a shelf and its brackets must be moved too. The
 * slanting floor lines spread towards the viewer, from 260 to 90 on the left and from 740 to 910
 * on the right.
 */
const room = ownScreen(
  fill(path`M0,0H1000V980H0z`, '#F7D9A6'),
  Array.from({ length: 9 }, (_, i) => fill(path`M${i * 112 + 20},0h54v980h-54z`, '#F3CC90')),
  fill(path`M0,967H1000V1750H0z`, '#C9795A'),
  line('M0,967H1000', '#FFF6E6', 16),
  line('M0,1070H1000M0,1200H1000M260,967L90,1400M740,967L910,1400M500,967V1400', '#B96A4C', 5),
  put(flatDoor({ width: 128, height: 236 }), 470, 968),
  // What stood on it is soon sitting on it.
  cel(roundRect(420, 700, 480, 22, 5), '#B07840'),
  // A bracket for whoever is to blow from there.
  cel(roundRect(196, 742, 136, 18, 5), '#B07840'),
  [224, 304].map((x) => cel(path`M${x - 12},760h24l-12,26z`, '#8A5A3C')),
  [460, 640, 850].map((x) => cel(path`M${x - 12},722h24l-12,30z`, '#8A5A3C')),
);

/** Warm air behind glass, and no water. */
const dryer = stack(
  cel(roundRect(-75, -150, 150, 150, 12), '#F4F5FB', { inside: line('M-75,-118H75', '#C9D3E2', 5) }),
  cel(ellipse(48, -134, 8), C.orange, { line: 3 }),
  line('M-58,-134H-10', '#8E9BBE', 7),
  cel(ellipse(0, -58, 50), '#C9D3E2'),
  cel(ellipse(0, -58, 39), '#FFC08A', { line: 4 }),
  prop('t-shirt', 46, { x: -4, y: -50, turn: 34, line: 3 }),
  line('M-20,-90q8,-8 0,-16M0,-92q8,-8 0,-16M20,-90q8,-8 0,-16', '#FF7A4A', 5),
);
/** He kneads it every evening. */
const DOUGH = stack(
  cel('M-30,12C-40,-22 -14,-26 2,-20C26,-30 42,-6 30,12Q0,24 -30,12z', '#FFF0CC', { line: 3.5 }),
  line('M-12,-6q6,8 14,2M8,-8q6,8 12,0', '#DDB77A', 4),
  at(rollingPin(64), 0, -30, { turn: 70 }),
);

/** Who is to play an appliance, and what they are good at. */
const OWES: Readonly<Record<string, readonly [face: Drawing, gift: Drawing]>> = {
  ye: [head(LOOKS.grandpa), prop('newspaper', 60)],
  bai: [head(LOOKS.ghost), prop('scarf', 60)],
  mum: [head({ ...LOOKS.yanLi, mood: 'angry' }), prop('bell', 60)],
  nai: [head(LOOKS.grandma), prop('microphone', 60)],
  guo: [head(LOOKS.chengGuo), prop('flashlight', 60)],
  cat: [prop('cat-face', 60), prop('paw-prints', 60)],
  nuo: [head(LOOKS.chengNuo), DOUGH],
  ma: [head(LOOKS.rider), prop('package', 60)],
  ke: [head(LOOKS.xuKe), prop('rabbit-face', 60)],
  he: [head(LOOKS.heManyi), prop('ear', 60)],
  shi: [head(LOOKS.thief), prop('running-shoe', 60)],
};
/** Squeezed in under the table, with what he can do best. */
const hiding = (face: Drawing, gift: Drawing) => stack(at(fit(face, 68, 64), -14, 0), at(fit(gift, 50, 48), 34, 6));
/** The whole family is under it; the cloth has been lifted for us alone. */
const hideout = stack(
  fill(path`M-372,-2H372V140H-372z`, '#A589BC'),
  Array.from({ length: 9 }, (_, i) => line(path`M${i * 84 - 336},16V132`, '#9879B0', 5)),
  cel(path`M-380,-8H380V16${Array.from({ length: 19 }, () => 'q-20,16 -40,0').join('')}z`, '#F4F5FB', {
    inside: line('M-380,6H380', C.red, 6),
  }),
  [-1, 1].map((side) => cel(path`M${side * 380},0V140H${side * 356}Q${side * 344},70 ${side * 362},12z`, '#F4F5FB')),
);

/** The evening news: a jacket as far as the screen goes. */
const READER: PersonOptions = {
  ...LOOKS.grandpa,
  pose: 'sit',
  mood: 'talk',
  outfit: 'suit',
  legs: '#F7A9B8',
  shoes: 'bare',
  shadow: false,
  shows: note(['新闻'], { width: 96, height: 84 }),
};
/**
 * One shape for three uses: the hole in onAir, the ink line around it, and the pale blue pane in
 * the news background. That pane is laid at 610, 850, so the hole lies exactly over it only if
 * onAir is put at the same spot and not scaled.
 */
const SCREEN = roundRect(-168, -150, 336, 336, 22);
/**
 * The cardboard leaves 44 on every side of the hole: from -212 to -168 on the left, from 186 to
 * 230 at the bottom. The knobs at y 208 are in the middle of that lower strip. Legs and aerials
 * start behind the cardboard and are therefore drawn before it. The hole is truly open, so a
 * reader drawn underneath is seen in it, while whatever sticks out past it is covered by the
 * frame.
 */
const onAir = stack(
  rod('M-60,-190L-130,-290M60,-190L130,-290', '#8A84A6', 9),
  cel(ellipse(-132, -294, 15) + ellipse(132, -294, 15), C.red),
  rod('M-176,190L-196,440M176,190L196,440', '#A8703F', 18),
  cutOut(cel(roundRect(-212, -194, 424, 424, 30), '#D9A066'), SCREEN),
  line(SCREEN, INK, 7),
  cel(ellipse(130, 208, 10) + ellipse(160, 208, 10), C.yellow, { line: 4 }),
  prop('adhesive-bandage', 96, { x: 190, y: -170, line: 4 }),
);

/**
 * The keys are the names under which pictures are asked for. Each entry of OWES becomes a picture
 * under its own key, and the level's wants use the same keys, so a new want needs an entry there.
 * In changing, each number holds the appliance first and whoever takes its place second. The
 * shells get their turn from their index, 0, 47, 94 degrees and so on, and alternate in colour, so
 * they look strewn yet never change. In the family photo the five busts stand 27 apart, from -54
 * to 54, every second one 16 lower.
 */
export default pictures('f23577', {
  bg: room,
  ...Object.fromEntries(Object.entries(OWES).map(([who, [face, gift]]) => [who, hiding(face, gift)])),
  hideout,
  fang: live('landlady', {
    side: 'right',
    pose: 'sit',
    mood: 'doubt',
    shadow: false,
    armsDo: ['stand', { to: [96, 190] }],
    holds: [undefined, at(note(['房租'], { width: 84, height: 96 }), 10, -30)],
  }),
  basin: basin(150),
  shells: stack(
    [
      [-104, -4],
      [-84, -22],
      [-62, -6],
      [6, 2],
      [40, 0],
      [84, -6],
      [-26, -2],
      [66, -30],
    ].map(([x = 0, y = 0], i) =>
      at(cel('M0,-13Q10,4 0,11Q-10,4 0,-13z', i % 2 ? '#4A4458' : '#FFF6E3', { line: 3 }), x, y, { turn: i * 47 }),
    ),
  ),
  tie: stack(cel('M-10,0H10L6,14L14,62L0,80L-14,62L-6,14z', C.red, { line: 4 })),
  news: ownScreen(
    fill('M0,0H1000V1750H0z', '#4A3F78'),
    at(shine(520, '#FFE9A8', 0.8), 610, 840),
    at(fill(SCREEN, '#A8E4F5'), 610, 850),
    fill('M0,1190H1000V1750H0z', '#6A4A6E'),
    fill(ellipse(560, 1300, 420, 90), '#FFD98A', { opacity: 0.25 }),
  ),
  reads: live('grandpa', READER),
  onAir,
  bath: steaming(basin(230)),
  watches: live('landlady', {
    side: 'right',
    pose: 'sit',
    mood: 'love',
    leans: 10,
    shadow: false,
    armsDo: ['stand', 'cheeks'],
  }),
  stool: stool({ width: 110, colour: '#7A4632' }),
  seat: stool({ width: 130, colour: '#7A4632' }),
  frame: paperFrame,
  family: photo(
    stack(
      [LOOKS.grandpa, LOOKS.grandma, LOOKS.yanLi, LOOKS.chengNuo, LOOKS.chengGuo].map((who, i) =>
        at(bust({ ...who, mood: 'happy' }, 40), i * 27 - 54, i % 2 ? 46 : 30, { scale: 0.36 }),
      ),
    ),
    { width: 190, height: 140 },
  ),
  thermos: thermos(120),
  banner: card.plain(
    card.ground('rays', '#35A7B8'),
    [
      person({
        ...LOOKS.grandpa,
        pose: 'sit',
        mood: 'smug',
        outfit: 'suit',
        legs: '#F7A9B8',
        shoes: 'bare',
        shadow: false,
      }),
      98,
      204,
      { scale: 0.58 },
    ],
    [basin(150), 98, 172, { scale: 0.62 }],
    [
      stack(
        cutOut(cel(roundRect(-90, -66, 180, 132, 12), '#D9A066'), roundRect(-72, -50, 144, 100, 8)),
        line(roundRect(-72, -50, 144, 100, 8), INK, 4.5),
        line('M-20,-66L-44,-96M20,-66L44,-96', INK, 6),
        prop('adhesive-bandage', 40, { x: 78, y: -52, line: 2.5 }),
      ),
      98,
      68,
      { scale: 0.86 },
    ],
    [
      person({ ...LOOKS.landlady, side: 'left', mood: 'love', armsDo: ['stand', 'cheeks'], shadow: false }),
      240,
      306,
      { scale: 0.72 },
    ],
  ),
  ...changing({
    1: [
      stack(at(television, 0, 0, { scale: 1.16 }), at(pledge, 66, -150)),
      live('grandpa', {
        side: 'left',
        pose: 'sit',
        mood: 'talk',
        outfit: 'suit',
        legs: '#F7A9B8',
        shoes: 'bare',
        shadow: false,
        armsDo: ['stand', { to: [-84, 186] }],
        holds: [undefined, at(note(['新闻'], { width: 84, height: 90 }), 6, -34, { flip: true })],
      }),
    ],
    2: [
      at(airConditioner(), 0, 0, { scale: 1.4 }),
      live('ghost', {
        mood: 'shy',
        pose: 'hold',
        face: { mouth: 'o' },
        wears: [['scarf', '#8FE0F2']],
      }),
    ],
    3: [
      prop('alarm-clock', 168, { y: -82 }),
      live('yanLi', {
        pose: 'sit',
        armsDo: ['hips', 'up'],
        mood: 'angry',
        bears: { chest: dial },
        holds: [undefined, prop('bell', 96)],
      }),
    ],
    4: [
      at(speaker, 0, 0, { scale: 1.3 }),
      live('grandma', {
        pose: 'sit',
        armsDo: ['up', undefined],
        mood: 'laugh',
        holds: [prop('musical-notes', 110), undefined],
        wears: ['glasses', ['shawl', '#E8455E']],
      }),
    ],
    5: [
      floorLamp(),
      live('chengGuo', {
        armsDo: ['stand', 'give'],
        mood: 'happy',
        look: 1,
        holds: [
          undefined,
          stack(at(lightCone(190, { width: 150 }), 20, 0, { turn: 20 }), prop('flashlight', 80, { turn: 60 })),
        ],
      }),
    ],
    6: [
      robotVac,
      stack(
        prop('cat', 130, { y: -66 }),
        // He sits on a floor cloth, and has got as far as this.
        cel('M-70,-12Q-40,-26 0,-18T72,-16Q84,-2 66,6Q30,14 0,8T-64,8Q-84,0 -70,-12z', '#8FC9F0', {
          inside: line('M-60,-2H60M-44,-14V8M-10,-14V8M24,-14V8', '#FFFFFF', 4),
        }),
      ),
    ],
    7: [
      massageChair,
      live('chengNuo', { side: 'right', mood: 'dizzy', armsDo: [{ to: [100, 214] }, { to: [112, 228] }] }),
    ],
    8: [at(doorBell(), 0, 0, { scale: 1.4 }), live('rider', { pose: 'cover', mood: 'talk' })],
    9: [
      at(projector, 0, 0, { scale: 1.35 }),
      live('xuKe', {
        pose: 'sit',
        armsDo: [undefined, 'up'],
        mood: 'happy',
        holds: [
          undefined,
          // On the wall above her hand.
          at(stack(fill(ellipse(0, 0, 74), '#FFF9DC'), silhouette(prop('rabbit-face', 92), '#5A4672')), 0, -116),
        ],
      }),
    ],
    10: [
      at(smart, 0, 0, { scale: 1.5 }),
      live('heManyi', { pose: 'sit', armsDo: ['hips', 'hips'], mood: 'smug', bears: { chest: listening } }),
    ],
    11: [
      at(dryer, 0, 0, { scale: 1.3 }),
      live('thief', {
        pose: 'run',
        armsDo: ['up', 'hips'],
        mood: 'happy',
        holds: [prop('t-shirt', 130), undefined],
      }),
    ],
  }),
});

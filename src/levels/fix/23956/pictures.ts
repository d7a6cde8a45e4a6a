/** An old hall in winter from the dog's height: faces above the table, feet below it, and a dog who wants to be married too. */
import {
  at,
  C,
  cel,
  creature,
  ellipse,
  fill,
  guest,
  light,
  line,
  ownScreen,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  polygon,
  poster,
  prop,
  put,
  repaired,
  roundRect,
  scene,
  shade,
  stack,
  vapour,
  words,
} from '../../../../kit/index.ts';

const BLUE = '#4A5B8E';
/**
 * Shared by the seated figure, the look under the table and the banner, so that he stays the same
 * man. Mood is left out because each picture sets its own.
 */
const GPA: PersonOptions = {
  age: 'old',
  hair: 'crew',
  hairColour: 'white',
  outfit: 'tang',
  colour: BLUE,
  wears: ['glasses'],
};
/**
 * The base for her three pictures. Her curlers are not part of it: they are laid on as a separate
 * piece that a repair takes away.
 */
const GMA: PersonOptions = {
  sex: 'f',
  age: 'old',
  hair: 'curly',
  hairColour: 'grey',
  outfit: 'tang',
  colour: '#D8404F',
};
const GIRL: PersonOptions = { sex: 'f', age: 'teen', hair: 'tail', outfit: 'winter', colour: '#FFCB3D' };

/**
 * The rail covers the upper 8 of the cloth, and the folds stop just short of the curved hem. In
 * the background it is scaled by 0.8, which makes the rail 432 wide, from 284 to 716.
 */
const cloth = stack(
  cel('M-250,-220H250V170Q125,190 0,172Q-125,190 -250,170z', '#D8303F', {
    inside: line('M-170,-220V176M-60,-220V174M60,-220V174M170,-220V176', '#B0202F', 7),
  }),
  cel(roundRect(-270, -238, 540, 26, 8), '#8A5A3C'),
  at(words('囍', 110, { colour: '#FFD66B' }), 0, -140),
);
/**
 * `side` only decides where the upright goes: 1 puts it at x 34 for the left shutter, -1 at -34
 * for the right one, so it lies on the edge where the two meet. A shutter is 92 wide, and index.ts
 * pushes it 80 outwards.
 */
const shutter = (side: number) =>
  cel(roundRect(-46, -62, 92, 124, 6), '#B9784A', {
    inside: line(path`M-34,-40H34M-34,0H34M-34,40H34M${side * 34},-50V50`, '#8A5A3C', 5),
  });
/**
 * It is 8 larger than a shutter on every side. The `t` segments mirror the curve before them, so
 * each white line swells up and then dips.
 */
const gap = stack(
  cel(roundRect(-54, -70, 108, 140, 6), '#BFE4F5'),
  line('M-36,-34q18,-14 34,0t34,0M-40,4q18,-14 34,0t34,0M-30,40q18,-14 30,0t26,0', '#FFFFFF', 6),
);
/**
 * Drawn once and used three times: loose, on his hair and, at 0.76, on the teapot. Any change of
 * shape shows in all of them.
 */
const cosy = stack(
  cel('M-58,16Q-66,-70 0,-76Q66,-70 58,16Q0,30 -58,16z', '#E8555F', {
    inside: line('M-56,-14Q0,0 56,-14M-52,-40Q0,-26 52,-40', '#FFD66B', 7),
  }),
  cel(ellipse(0, -82, 16), '#FFD66B'),
  cel('M52,-34L84,-52L78,-22L58,-10z', '#E8555F'),
);
/**
 * The handle is one curve drawn twice, 16 wide in dark and 7 wide in white, which leaves an
 * outline of 4.5 on both sides. It comes before the body so that the body covers its ends.
 */
const pot = stack(
  line('M34,-10Q66,-20 58,10Q52,26 34,22', '#3D2436', 16),
  line('M34,-10Q66,-20 58,10Q52,26 34,22', '#FFFFFF', 7),
  cel('M-30,4L-66,-20L-58,-30L-26,-16z', '#FFFFFF'),
  cel('M-38,30Q-50,-30 0,-32Q50,-30 38,30z', '#FFFFFF', { inside: line('M-50,4H50', C.red, 7) }),
  cel(ellipse(0, -36, 8), C.red, { line: 4 }),
);
/**
 * Both lenses are one path in a single fill, centred 27 to either side, with 6 left free between
 * them.
 */
const fog = fill(ellipse(-27, 0, 24, 20) + ellipse(27, 0, 24, 20), '#FFFFFF', { opacity: 0.9 });
/**
 * The offset x does three jobs: it places a curler, lowers it by a third of its distance from the
 * middle and turns it by as many degrees. The outermost at 44 sits about 14.7 lower and leans by
 * 44, so the row follows the head.
 */
const curlers = stack(
  [-44, -15, 15, 44].map((x, i) =>
    at(
      stack(
        cel(roundRect(-13, -17, 26, 34, 9), i % 2 ? C.pink : C.teal, { line: 3.5 }),
        line('M-9,-6h18M-9,4h18', '#FFFFFF', 3),
      ),
      x,
      Math.abs(x) / 3,
      { turn: x },
    ),
  ),
);
/**
 * Before the repair: the buttons stray to -16, 14 and -8 beside a slanting seam. The heights are
 * the same as in `even`, so the repair only straightens them.
 */
const odd = stack(
  line('M-10,-38L12,44', '#6B3A2E', 6),
  [-26, -2, 22].map((y, i) => cel(ellipse([-16, 14, -8][i] ?? 0, y, 8), C.yellow, { line: 3 })),
);
const even = stack([-26, -2, 22].map((y) => cel(ellipse(0, y, 8), C.yellow, { line: 3 })));
/**
 * Table, legs and the tipped view all derive their shades from this one colour.
 */
const WOODEN = '#A8673A';
/**
 * The top edge lies at 0, so a leg hangs down from where it is placed and only its length varies.
 * The table gives its left leg 176 and its right one 194, both from y 8, which leaves the left
 * foot 18 off the floor.
 */
const leg = (height: number) => cel(path`M-22,0H22L16,${height}H-16z`, shade(WOODEN, 0.18), { line: 5 });
/** As wide as the room; its left leg has always been too short. */
const table = stack(
  at(leg(176), -286, 8),
  at(leg(194), 292, 8),
  cel(roundRect(-352, -20, 704, 36, 8), WOODEN, { shade: shade(WOODEN, 0.25) }),
  line('M-330,-4H-60M-20,-4H180M220,-4H330', light(WOODEN, 0.2), 4),
);
/**
 * Between 24 and 28 thick, since its upper edge slants, and without lettering, unlike `booklet`.
 */
const wad = stack(
  cel(polygon([-40, -12], [38, -16], [42, 12], [-44, 12]), '#D8202F'),
  line('M-36,0L38,-4', '#A81828', 4),
);
/**
 * Painted from back to front: the dark inside ends at 8 and the front panel begins at 4, so no gap
 * shows. The knob at 30 is the middle of the panel.
 */
const drawer = stack(
  cel(polygon([-86, -30], [86, -30], [72, 8], [-72, 8]), '#5A3426'),
  cel(roundRect(-86, 4, 172, 52, 6), '#C98A5A'),
  cel(ellipse(0, 30, 11), '#FFD468', { line: 4 }),
);
/** Dressed for the occasion. */
const bride = stack(
  prop('dog', 150),
  at(prop('rose', 52), -18, -70, { turn: -20 }),
  cel('M-34,34Q0,52 34,30L28,50Q0,66 -30,52z', C.red, { line: 4 }),
);
/**
 * Where the chopsticks stand in the stack matters. Stuck, they are drawn first, so that the rice
 * covers their lower ends; otherwise they come last and lie beside the bowl. The branch that does
 * not apply yields `false`, which adds nothing to the drawing.
 */
const rice = (stuck: boolean) =>
  stack(
    stuck && prop('chopsticks', 74, { y: -40, turn: -44 }),
    cel('M-38,-8Q-38,-34 0,-36Q38,-34 38,-8z', '#FFFDF4'),
    cel('M-44,-8H44Q38,28 0,28Q-38,28 -44,-8z', '#7FB6D9'),
    !stuck && prop('chopsticks', 74, { x: 60, y: 20, turn: 44 }),
  );

/** The hall from the floor: the red cloth behind, the boards in front. */
const below = ownScreen(
  '#F0D9C4',
  cel('M170,0H830V1110H170z', '#D8303F', {
    inside: line('M280,0V1110M400,0V1110M520,0V1110M640,0V1110M740,0V1110', '#B0202F', 7),
  }),
  at(words('囍', 150, { colour: '#FFD66B' }), 330, 560),
  fill('M0,1110H1000V1750H0z', '#B5786E'),
  line('M0,1110H1000M0,1226H1000M260,1110L120,1345M740,1110L880,1345M500,1110V1345', '#9C6259', 6),
);
/** With its short leg off the ground it tips, and everything slides to whoever pulls. */
const tipped = stack(
  at(
    stack(
      cel('M-20,0H36L30,256H-14z', shade(WOODEN, 0.18)),
      cel('M440,0H496L486,390H446z', shade(WOODEN, 0.18)),
      cel(roundRect(-70, -26, 640, 50, 10), WOODEN, { shade: shade(WOODEN, 0.25) }),
      line('M-46,-6H240M290,-6H540', light(WOODEN, 0.2), 5),
      at(stack(at(vapour(70, 3, 26), 1, -48), pot), 150, -66, { scale: 1.5, turn: -6 }),
    ),
    0,
    0,
    { turn: -13 },
  ),
);
/** What everybody has been looking for, half pulled out. */
const booklet = stack(
  cel('M-110,-104L226,-112L270,60L-160,72z', '#FFF6E3'),
  cel('M-110,-120L226,-128L270,44L-160,56z', '#E0202F', {
    inside: line('M-96,-106L216,-113L252,30L-140,42z', '#FFE08A', 5),
  }),
  fill(ellipse(-4, -76, 48, 14), '#8A1020'),
  at(words('结婚证', 90, { colour: '#FFE08A' }), 66, -6, { turn: -2 }),
);

/**
 * In `repaired`, a list of poses runs from the state at the start to the mended one: his right
 * hand goes from [66, 178] to [98, 196]. An extra piece names its spot, then what shows before and
 * after. `false` as the last entry means that it vanishes, as fog, cosy, shoes and curlers do,
 * while the buttons change from `odd` to `even`. `tea` and `capped` are built on the same pot, and
 * only `tea` has steam. The legs in `tipped` are its own, 256 and 390 long, so a change to `leg`
 * does not reach them.
 */
export default pictures('f23956', {
  bg: scene(
    place('countryHall.door', { size: 'full', weather: 'snow', things: 'none' }),
    put(cloth, 500, 800, { scale: 0.8 }),
  ),
  gap,
  shutterL: shutter(1),
  shutterR: shutter(-1),
  gpa: repaired(
    '爷爷',
    { ...GPA, mood: 'happy', pose: 'sit', look: -1 },
    { rightArm: [{ to: [66, 178] }, { to: [98, 196] }] },
    {
      fog: ['eyes', fog, false],
      cosy: ['hair', at(cosy, 0, 22), false],
      buttons: ['chest', odd, even],
      shoes: [
        'feet',
        stack(
          cel('M-52,-6Q-60,-26 -34,-26H-14Q-8,-14 -12,8H-46z', '#7A4A6E'),
          cel('M52,-6Q60,-26 34,-26H14Q8,-14 12,8H46z', '#7A4A6E'),
          cel(roundRect(-56, 4, 44, 14, 7), '#C9A27A'),
          cel(roundRect(12, 4, 44, 14, 7), '#C9A27A'),
        ),
        false,
      ],
    },
  ),
  gma: repaired(
    '奶奶',
    { ...GMA, mood: 'smug', pose: 'sit', look: 1 },
    { leftArm: [{}, { to: [-106, 196] }] },
    { curlers: ['hair', at(curlers, 0, 4), false] },
  ),
  girl: repaired('孙女', { ...GIRL, mood: 'laugh' }, { leftArm: [{}, 'give'] }),
  dog: creature('黄狗', bride),
  dogface: prop('dog', 130),
  kennel: stack(
    cel('M-84,56V-20L0,-84L84,-20V56z', '#C98A4E'),
    cel('M-96,-14L0,-92L96,-14L82,2L0,-66L-82,2z', '#D8404F'),
    cel('M-36,56V20Q-36,-16 0,-16Q36,-16 36,20V56z', '#4A2A30'),
  ),
  rice: rice(true),
  rice2: rice(false),
  tea: stack(at(vapour(80, 3, 26), 1, -48), pot),
  /** What it was knitted for. */
  capped: stack(pot, at(cosy, 0, 14, { scale: 0.76 })),
  cosy,
  broom: prop('broom', 190),
  corner: stack(
    cel(roundRect(-44, -40, 88, 80, 8), '#B08A5C', {
      inside: line('M-44,-10H44M-44,16H44M-14,-40V40M14,-40V40', '#8A6238', 5),
    }),
  ),
  table,
  wad,
  drawer,
  below,
  tipped,
  booklet,
  gpaLooks: guest('爷爷', {
    ...GPA,
    mood: 'shock',
    shadow: false,
    side: 'right',
    pose: 'propose',
    wears: ['glasses'],
    armsDo: [{ to: [168, 74] }, { to: [162, 56] }],
  }),
  riceHat: stack(
    cel('M-52,26Q-40,44 -26,34Q-12,52 4,36Q20,50 34,34Q46,42 54,26z', '#FFFDF4'),
    cel('M-58,28H58Q50,-30 22,-34V-44H-22V-34Q-50,-30 -58,28z', '#7FB6D9'),
  ),
  gmaLooks: guest('奶奶', {
    ...GMA,
    mood: 'angry',
    shadow: false,
    look: -1,
    armsDo: [{ to: [-104, 204] }, { to: [96, 242] }],
  }),
  banner: poster(
    '#D8303F',
    'plain',
    [words('囍', 74, { colour: '#FFD66B' }), 151, 44],
    [person({ ...GPA, mood: 'doubt', look: 1, shadow: false }), 62, 316, { scale: 0.7 }],
    [person({ ...GMA, mood: 'doubt', look: -1, shadow: false }), 240, 316, { scale: 0.7 }],
    [bride, 151, 132, { scale: 0.86 }],
  ),
});

/** The night desk of a hospital, hungry for an hour and ten calls. */
import {
  at,
  cel,
  clipTo,
  creature,
  type Drawing,
  ellipse,
  faceOf,
  fill,
  gradient,
  head,
  LOOKS,
  line,
  onFeet,
  ownScene,
  ownScreen,
  path,
  person,
  pictures,
  place,
  poster,
  prop,
  put,
  rival,
  rod,
  roundRect,
  scene,
  specks,
  stack,
  standing,
  words,
} from '../../../../kit/index.ts';

/** Where he is, beside each answer. */
const WHERE: readonly Drawing[] = [
  prop('ewe', 58),
  prop('locomotive', 54),
  prop('duck', 54),
  prop('barber-pole', 52),
  prop('cloud-with-lightning', 56),
  prop('red-paper-lantern', 54),
  prop('elevator', 52),
  faceOf('duanAn', 'sleep'),
  prop('school', 52),
  prop('door', 52),
];

/** What comes out of her telephone, for whoever plays without sound. */
const HEARD: readonly Drawing[] = [
  stack([-30, 0, 30].map((x, i) => cel(ellipse(x, i % 2 ? -14 : 12, 26), '#FFFFFF', { line: 4 }))),
  prop('dashing-away', 92),
  prop('droplet', 84),
  rod('M-30,30Q-44,-30 4,-30Q38,-22 22,8Q0,26 -4,0', '#A0623A', 11),
  prop('high-voltage', 88),
  prop('confetti-ball', 92),
  prop('bell', 84),
  prop('zzz', 88),
  prop('raised-hand', 88),
  prop('oncoming-fist', 92),
];
/**
 * A star of twelve spikes for a loud noise. Twenty-four points go round in steps of 15 degrees,
 * the odd ones at full reach and the even ones at 0.82 of it, on an ellipse of 100 by 74. The
 * first point is 82,0 and the second 97,19, so the path begins M82,0L97,19. Rounding keeps the
 * string short.
 */
const BURST = `M${Array.from({ length: 24 }, (_, i) => {
  const [far, angle] = [i % 2 ? 1 : 0.82, (i * Math.PI) / 12];
  return `${Math.round(Math.cos(angle) * 100 * far)},${Math.round(Math.sin(angle) * 74 * far)}`;
}).join('L')}z`;
/**
 * Frames one of the HEARD drawings. The two small bubbles lie to the lower right, because the
 * scene puts the noise to the upper left of the doctor and they have to lead back to her
 * telephone. They come before the burst, so it covers them where they touch. The drawing inside
 * should stay around 90 wide, or it runs over the spikes.
 */
const noise = (heard: Drawing) =>
  stack(
    cel(ellipse(112, 52, 11), '#FFF6D0', { line: 4 }),
    cel(ellipse(136, 66, 7), '#FFF6D0', { line: 4 }),
    cel(BURST, '#FFF6D0'),
    at(heard, 0, 0, { scale: 0.94 }),
  );

/** Lights are on where she waits, at the only open window. */
const hospital = stack(
  cel('M676,-90H1020V640H676z', '#C4D6DE'),
  fill('M676,596H1020V640H676z', '#93AEBB'),
  cel(roundRect(716, -50, 270, 96, 8), '#FFFFFF'),
  fill('M758,-38H782V-14H806V10H782V34H758V10H734V-14H758z', '#2FA8A0'),
  at(words('急诊', 54, { colour: '#E8455E' }), 892, 0),
  cel(roundRect(704, 90, 292, 330, 8), '#FFFFFF'),
  fill('M722,108H978V410H722z', '#FFE39A'),
);
/**
 * The front half of the wall. The scene draws the hospital, then the doctor, then this, so she is
 * cut off at the ledge and seems to sit behind the window. It repeats the wall and base colours of
 * the hospital, and its ledge, at y 400 to 428, covers the lower edge of the lit pane at 410. If
 * the window moves or the wall changes colour, both drawings have to change, or the join will
 * show.
 */
const sill = stack(
  cel('M660,640V414H1020V640z', '#C4D6DE'),
  fill('M680,596H1020V640H680z', '#93AEBB'),
  cel(roundRect(690, 400, 330, 28, 6), '#FFFFFF'),
  cel(roundRect(760, 470, 150, 172, 8), '#8A5B4A'),
  cel(ellipse(886, 560, 8), '#F2C14E', { line: 4 }),
);
/**
 * Used for the top of the gradient and for `sky`, the strip above the gallery. Both need the same
 * colour, or a seam would show at y 0; the strip also reaches 2 units down into the gallery to
 * close any gap.
 */
const NIGHT = '#1D1F55';
/**
 * The road he rides along, drawn from back to front: stars and moon, two rows of hills, then the
 * ground from y 560 with its edge and dashes. The stars fill only the first 660 units because the
 * hospital wall begins at x 676 and would hide the others.
 */
const moonlit = ownScene(
  gradient([NIGHT, '#4C4688']),
  put(specks(36, 660, 300, { colour: '#FFFFFF' }), 0, 0),
  cel(ellipse(96, 84, 42), '#FFF3C0', { line: 5 }),
  fill('M0,430Q160,330 340,410T700,390V640H0z', '#39386F'),
  fill('M0,500Q220,430 460,492T1000,470V640H0z', '#454A7E'),
  fill('M0,560H1000V800H0z', '#5A5690'),
  line('M0,560H1000', '#8F89C9', 8),
  line('M20,632H1000', '#B9B4E4', 8, { dash: '60 44' }),
);

/** The storm that he let go first has come along as far as the door. */
const thunder = stack(
  fill('M440,540H780V1160H440z', gradient(['#1F2560', '#3F4A8E'])),
  line(
    Array.from({ length: 26 }, (_, i) => path`M${440 + ((i * 83) % 350)},${690 + ((i * 131) % 430)}l-12,40`).join(''),
    '#9CC8F5',
    5,
  ),
  cel('M716,640L676,752H712L690,858L764,724H724L752,640z', '#FFE45C'),
  cel('M400,500H830V660Q800,706 748,678Q700,730 640,684Q590,728 530,682Q470,716 430,660z', '#6E74A8'),
);
/** The red flower of a wedding guest, on its ribbon. */
const guestFlower = stack(
  line('M-70,-62L70,66', '#3D2436', 27),
  line('M-70,-62L70,66', '#E8303F', 19),
  cel('M-10,12L-26,62L-8,52L2,64L8,14z', '#E8303F', { line: 4 }),
  cel(
    Array.from({ length: 7 }, (_, i) => ellipse(Math.cos(i * 0.9) * 22, Math.sin(i * 0.9) * 22, 14)).join(''),
    '#FF5C6A',
    { line: 4 },
  ),
  cel(ellipse(0, 0, 13), '#FFD75C', { line: 3 }),
);

/**
 * The numbered keys are built from lists that start at 0, so WHERE[0] becomes 1b and HEARD[0]
 * becomes noise1. Entry by entry, both lists have to keep the order of the calls in the texts and
 * sounds. The order of the doctor's heads matters too: the level picks count % 4 for the first
 * nine finds and 4 for the tenth, so the fourth find brings back `calm`, and `happy` is kept for
 * the end. In `visit` the storm is clipped to the doorway, x 446 to 774, and the open door is
 * drawn after it. `lead` is in coordinates of the whole screen.
 */
export default pictures('f23358', {
  bg: scene(place('clinic.surgery', { size: 'full', time: 'night', things: 'none' })),
  gallery: moonlit,
  sky: fill('M0,-90H1000V2H0z', NIGHT),
  sill,
  hospital,
  doctor: rival(
    'doctor',
    { look: -1, armsDo: ['phone', { to: [84, 176] }], holds: [prop('mobile-phone', 64), prop('chopsticks', 110)] },
    { head: ['calm', 'doubt', 'sad', 'sick', 'happy'] },
  ),
  promise: stack(
    cel('M-92,-34Q-92,-58 -68,-58H72Q96,-58 96,-34V6Q96,30 72,30H-44L-98,52L-76,26Q-92,22 -92,6z', '#FFFFFF'),
    at(words('马上到！', 38), 6, -12),
  ),
  // What she sees wherever she looks.
  craves: stack(
    cel(ellipse(60, 34, 9), '#FFFFFF', { line: 4 }),
    cel(ellipse(40, 22, 13), '#FFFFFF', { line: 4 }),
    cel(ellipse(-22, -14, 62, 50), '#FFFFFF'),
    prop('steaming-bowl', 72, { x: -22, y: -16 }),
  ),
  // One hand steers, the other one promises.
  rider: creature(
    '马尚',
    stack(
      fill('M78,-62L330,-120Q366,-50 330,14L78,-44z', '#FFE9A8', { opacity: 0.35 }),
      onFeet(prop('motor-scooter', 190, { flip: true })),
      at(
        person({
          ...LOOKS.rider,
          mood: 'talk',
          side: 'right',
          pose: 'sit',
          shadow: false,
          armsDo: [{ to: [96, 190] }, 'phone'],
          holds: [undefined, prop('mobile-phone', 54)],
        }),
        -30,
        -12,
        { scale: 0.54 },
      ),
      at(
        stack(cel(roundRect(-40, -62, 80, 62, 8), '#9B78F0'), at(words('面', 36, { colour: '#FFFFFF' }), 0, -30)),
        -86,
        -74,
      ),
    ),
  ),
  ...Object.fromEntries(WHERE.map((where, i) => [`${i + 1}b`, where])),
  ...Object.fromEntries(
    HEARD.flatMap((heard, i) => [
      [`call${i + 1}`, prop('telephone-receiver', 46)],
      [`noise${i + 1}`, noise(heard)],
    ]),
  ),
  /** The duty room, and in its door whoever said ten times that he was there. */
  visit: ownScreen(
    fill('M0,0H1000V1750H0z', gradient(['#7C83C0', '#B9BCE0'])),
    Array.from({ length: 8 }, (_, i) => line(path`M0,${440 + i * 90}H1000`, '#8F96CE', 4)),
    fill('M0,1150H1000V1750H0z', '#6E74A8'),
    line('M0,1150H1000', '#3D2436', 7),
    cel(roundRect(420, 520, 380, 636, 10), '#8A5B4A'),
    clipTo(thunder, 'M446,546H774V1150H446z'),
    cel('M774,546L860,510V1190L774,1150z', '#A8705A'),
    cel(ellipse(838, 880, 12), '#F2C14E', { line: 4 }),
    cel(roundRect(150, 560, 200, 150, 8), '#FFFFFF'),
    at(words('急诊', 64, { colour: '#E8455E' }), 250, 638),
    fill('M446,1150H774L900,1344H380z', '#FFE9A8', { opacity: 0.3 }),
  ),
  /** Everything he said was true: wedding, sheep, lake and thunder. */
  comes: creature(
    '马尚',
    stack(
      person({
        ...LOOKS.rider,
        mood: 'laugh',
        look: -1,
        shadow: false,
        armsDo: [{ to: [-96, 120] }, { to: [104, 210] }],
        holds: [undefined, prop('takeaway', 110, { y: 40 })],
        bears: { chest: guestFlower },
      }),
    ),
  ),
  duck: prop('duck', 110),
  lead: stack(rod('M526,1030Q520,1130 430,1186', '#C98A4E', 6), cel(ellipse(428, 1190, 13), '#F2C14E', { line: 4 })),
  examines: creature(
    '梅诗',
    stack(
      person({
        ...LOOKS.doctor,
        mood: 'doubt',
        look: 1,
        shadow: false,
        leans: 12,
        armsDo: ['hips', { to: [110, 170] }],
        holds: [undefined, prop('stethoscope', 100, { x: 6, y: 34 })],
      }),
    ),
  ),
  patient: creature('羊', standing('ewe', 250)),
  banner: poster(
    '#6FA86A',
    'stripes',
    [head({ ...LOOKS.rider, mood: 'scared' }), 151, 96],
    [prop('ewe', 92), 50, 120],
    [prop('ewe', 92, { flip: true }), 254, 120],
    [prop('mobile-phone', 60), 200, 70],
  ),
});

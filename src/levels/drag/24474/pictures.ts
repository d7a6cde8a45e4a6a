/** An hour before dawn, seen from the foot of the bed: a quilt like a mountain range, and behind it one open eye. */
import {
  at,
  banknote,
  bus,
  C,
  card,
  cel,
  centred,
  changing,
  clipTo,
  clothes,
  crock,
  ellipse,
  fill,
  grip,
  guest,
  head,
  headOf,
  INK,
  LOOKS,
  line,
  onFeet,
  ownScreen,
  type PersonOptions,
  paperBoat,
  paperCut,
  path,
  person,
  pictures,
  pillow,
  potLid,
  prop,
  rod,
  roundRect,
  stack,
  words,
} from '../../../../kit/index.ts';

/**
 * One drawing serves as the token, on the banner and in the three hiding places, so the note that
 * is dragged looks like the one that is hidden afterwards. In `changing` the order within each
 * `stack` does the hiding: the note comes before the gloves and peeps out behind them, lies
 * between the box and its lid, and goes under the patch on the scarf. Put last in its stack, it
 * would lie on top of everything.
 */
const theNote = banknote('100', { width: 84 });
/**
 * A boat in the colour and print of a banknote, as opposed to the plain ones of `boat` and of the
 * finder's hand. The `fleet` takes three: two of 190 at 210 to the left and right, tilted by 5
 * degrees in opposite directions, and one of 210 in the middle. That one is drawn last and 44
 * lower, so it lies in front where the three overlap.
 */
const folded = (size: number) => paperBoat(size, { colour: '#F0808E', print: '100' });
/**
 * The base for her sleeping, for her sitting up in the last picture and for the head on the
 * banner. It is spread first each time, so that what follows can override it. Mood and face are
 * left out on purpose here: asleep she has the winking eyes that give her away, and the same face
 * is on the banner, while `up` is shocked and must not inherit it.
 */
const mum: PersonOptions = { sex: 'f', hair: 'bun', outfit: 'pyjamas' };
/**
 * Her coat has the same '#F0A23E' as the one on the hanger in `coat`, which ties the two together;
 * change both or neither. In `morning` only the strip from -500 to -216 of her is kept, so that
 * she ends at the edge of the bus window. Scaled by 0.62 and placed at 788, it runs from 478 to
 * 654, and the window of the room, which begins at 490, cuts off the uppermost 12.
 */
const daughter: PersonOptions = {
  sex: 'f',
  hair: 'tail',
  outfit: 'coat',
  colour: '#F0A23E',
  mood: 'laugh',
  shadow: false,
};
/**
 * Shared by the man who creeps about at night and the `finder` of the last picture, who must be
 * recognised by hair and coat. The shoe in his hand and the socks belong to the first one only and
 * are therefore not in here. The `finder` sets arms, mood and face himself; his boat is in the
 * second slot of `holds`, to go with the second arm.
 */
const dad: PersonOptions = { age: 'old', hair: 'crew', outfit: 'coat', colour: '#5F7F9A' };

/** What is seen of the village, 260 × 220 from its upper left corner. */
const pane = (isDay: boolean, width = 230, height = 210) =>
  clipTo(
    stack(
      fill(path`M0,0H${width}V${height}H0z`, isDay ? '#FFD9B0' : '#2B3575'),
      isDay
        ? fill(ellipse(width * 0.2, height * 0.56, 44), '#FFF0B8')
        : [
            prop('full-moon', 62, { x: width * 0.66, y: 56, line: 3 }),
            fill(
              [ellipse(40, 40, 3), ellipse(76, 84, 3), ellipse(210, 100, 3), ellipse(110, 30, 3)].join(''),
              '#FFF3B0',
            ),
          ],
      fill(
        path`M0,${height * 0.66}Q${width * 0.25},${height * 0.5} ${width * 0.5},${height * 0.64}T${width},${height * 0.6}V${height}H0z`,
        isDay ? '#EAF1FF' : '#8E9CDC',
      ),
    ),
    path`M0,0H${width}V${height}H0z`,
  );
/**
 * Each triple is x, y and size, in the coordinates of whatever the flowers are laid on. On the
 * `range`, the `quilt` and the `sea` these are places on the whole screen, such as 426, 968; on
 * the banner they are small numbers from the corner of its own blanket. Flowers do not move along
 * when the outline below them is changed, so their places have to be adapted by hand.
 */
const flowers = (places: [number, number, number][]) =>
  stack(places.map(([x, y, size]) => prop('hibiscus', size, { x, y, line: 3 })));

/** The quilt from the foot of the bed: two peaks are her knees. */
const RANGE =
  'M296,1196C300,1080 316,1000 372,930C404,888 444,884 476,924C506,962 530,978 566,978C602,978 628,960 656,922C690,878 734,884 768,934C824,1010 850,1090 856,1196z';

/** The sheet, turned over its upper edge. */
const HEM = line(RANGE.slice(0, -1), '#FFF6E3', 52);

/**
 * `range`, `quilt` and `flap` are drawn in screen coordinates and must be placed at the same
 * origin. The right peak of `quilt` and `flap` repeats the last curves of `RANGE`, from 656,922 to
 * 856,1196, so the level can hide one and show the other without the outline moving; a change to
 * `RANGE` has to be repeated in both. Within `quilt` a piece of the range, 600 to 660 wide, is
 * laid over the arm again, so that the arm seems to come out from under the blanket.
 */
export default pictures('f24474', {
  bg: ownScreen(
    fill('M0,0H1000V1750H0z', '#7D86C4'),
    Array.from({ length: 13 }, (_, i) => fill(path`M${i * 80 + 10},0h34V1010h-34z`, '#737CBA')),
    fill('M0,1010H1000V1750H0z', '#6A5A8C'),
    line('M0,1100H1000M0,1210H1000', '#5C4D7C', 5),
    cel('M-10,996H1010V1014H-10z', '#59507F'),
    at(pane(false), 160, 548),
    line('M160,548h230v210h-230zM275,548v210M160,640h230', INK, 17),
    line('M160,548h230v210h-230zM275,548v210M160,640h230', '#8A6A6A', 9),
    at(paperCut(52), 218, 702),
    cel(roundRect(140, 756, 272, 22, 5), '#9A7474'),
    // Where the photo has always hung the wall is as it was.
    fill(roundRect(500, 582, 132, 100, 4), '#97A0DC'),
    // The head of the bed.
    cel('M322,1010V770Q322,742 350,738Q566,684 782,738Q810,742 810,770V1010z', '#A8673A', {
      inside: line('M352,790Q566,726 780,790', '#8A5230', 8),
    }),
    at(pillow(330, '#F4F1FF'), 566, 884),
  ),
  token: theNote,
  banner: card.plain(
    card.ground('night', '#5F6FB8'),
    [pillow(230), 158, 96],
    [head({ ...mum, face: { eyes: 'wink', mouth: 'o' } }), 158, 92, { scale: 0.94 }],
    [cel('M-30,214C-10,120 40,94 84,126Q150,178 214,124Q270,90 330,214z', '#E8455E'), 0, 0],
    [
      flowers([
        [70, 168, 52],
        [158, 186, 46],
        [244, 166, 52],
      ]),
      0,
      0,
    ],
    [at(theNote, 0, 0, { turn: -24 }), 262, 120],
  ),
  dad: guest('爸爸', {
    ...dad,
    pose: 'hold',
    mood: 'scared',
    look: 1,
    shoes: 'socks',
    armsDo: [{ to: [-44, 250] }, { to: [86, 214] }],
    holds: [prop('running-shoe', 76), undefined],
  }),
  mum: guest('妈妈', { ...mum, mood: 'sleep', look: -1, face: { eyes: 'wink', mouth: 'o' } }),
  range: stack(
    cel(RANGE, '#E8455E', {
      inside: stack(
        HEM,
        line('M420,960Q396,1060 404,1200M566,990Q560,1080 566,1200M716,960Q744,1060 740,1200', '#C22F48', 7),
        flowers([
          [426, 968, 66],
          [350, 1090, 62],
          [486, 1084, 70],
          [640, 1060, 70],
          [566, 1160, 60],
        ]),
      ),
    }),
  ),
  quilt: stack(
    cel('M656,922C690,878 734,884 768,934C824,1010 850,1090 856,1196H716Q730,1040 656,922z', '#E8455E', {
      inside: stack(
        HEM,
        line('M716,960Q764,1060 750,1200', '#C22F48', 7),
        flowers([
          [736, 950, 62],
          [796, 1094, 62],
        ]),
      ),
    }),
    // Her arm comes out beside her chin and lies on it, as that of no sleeper does.
    rod('M624,984Q626,872 706,872T792,950', '#A9E3CE', 34),
    clipTo(cel(RANGE, '#E8455E', { inside: HEM }), 'M600,920H660V1010H600z'),
    at(grip(), 800, 968, { turn: 56, scale: 0.9 }),
  ),
  flap: stack(
    cel('M656,922C690,878 734,884 768,934C824,1010 850,1090 856,1196H716Q730,1040 656,922z', '#CFE3FF', {
      inside: line('M700,930Q780,1040 790,1200', '#A9C4EC', 6),
    }),
    cel('M656,922Q726,1030 716,1196H600Q590,1040 656,922z', '#FFE3B0', {
      inside: line('M664,960Q700,1060 690,1200', '#F0C57E', 6),
    }),
    line('M690,1010Q720,990 744,984', INK, 37),
    line('M690,1010Q720,990 744,984', '#A9E3CE', 28),
    cel(ellipse(758, 980, 19, 17), '#FBCBA6'),
  ),
  dog: prop('dog', 104),
  coat: stack(
    cel(roundRect(-52, -16, 104, 20, 6), '#8A5230'),
    at(clothes({ outfit: 'coat', colour: '#F0A23E' }, 'hanger', 'top'), 0, 0, { scale: 0.86 }),
    [-26, 26].map((x) => cel(roundRect(x - 15, 118, 30, 26, 4), '#FFC56A', { line: 3 })),
  ),
  boat: paperBoat(96),
  frame: stack(
    cel(roundRect(-74, -56, 148, 112, 6), '#A8673A'),
    fill(roundRect(-60, -42, 120, 84, 3), '#FFE9C4'),
    [-34, 0, 34].map((x, i) =>
      at(
        centred(
          headOf({
            sex: i ? 'f' : 'm',
            age: i === 1 ? 'child' : 'adult',
            hair: i === 1 ? 'twin' : i ? 'bun' : 'crew',
            mood: 'happy',
          }),
        ),
        x,
        2,
        { scale: 0.3 },
      ),
    ),
  ),
  theCrock: crock(126),
  lid: potLid(112),
  /** Her suitcase stands open at the foot of the bed; what is in it looks over the edge. */
  lining: cel(roundRect(-268, -150, 536, 150, 26), '#2F6FB0', {
    inside: fill(roundRect(-250, -134, 500, 130, 18), '#BFE0FA'),
  }),
  luggage: stack(
    cel(roundRect(-276, -74, 552, 100, 22), '#3F96E0', { inside: line('M-276,-46H276', '#2F78C0', 6) }),
    [-170, 170].map((x) => cel(roundRect(x - 20, -84, 40, 34, 6), C.yellow)),
    line('M-50,-26Q0,8 50,-26', INK, 17),
    line('M-50,-26Q0,8 50,-26', '#2A4F80', 8),
  ),
  ticket: stack(
    cel(roundRect(-30, -70, 60, 84, 5), '#5CC9A0'),
    cel(roundRect(-22, -88, 44, 40, 3), '#FFF6E3', { line: 3 }),
    at(words('车票', 22, { colour: '#FFFFFF' }), 0, -26),
  ),
  ...changing({
    1: [
      at(onFeet(prop('gloves', 110)), 0, 0),
      stack(at(theNote, 24, -96, { turn: 74, scale: 0.8 }), onFeet(prop('gloves', 110))),
    ],
    2: [
      stack(
        cel(roundRect(-68, -62, 136, 62, 10), '#F4B83E'),
        [-40, 0, 40].map((x) => prop('dumpling', 50, { x, y: -68, line: 3 })),
      ),
      stack(
        cel(roundRect(-68, -50, 136, 50, 10), '#F4B83E'),
        at(theNote, 0, -62, { turn: -4 }),
        cel(roundRect(-68, -112, 136, 36, 8), '#FFD36A'),
        [-40, 0, 40].map((x) => prop('dumpling', 50, { x, y: -118, line: 3 })),
      ),
    ],
    3: [
      onFeet(prop('scarf', 118)),
      stack(
        onFeet(prop('scarf', 118)),
        at(theNote, 14, -66, { scale: 0.62 }),
        cel(roundRect(-16, -62, 60, 44, 5), '#FFE08A', {
          inside: line(roundRect(-10, -57, 48, 34, 3), '#E8455E', 3, { dash: '6 5' }),
        }),
      ),
    ],
  }),

  /** The bus has gone; under the pillow lies a fleet. */
  morning: ownScreen(
    fill('M0,0H1000V1750H0z', '#F6D3B4'),
    Array.from({ length: 13 }, (_, i) => fill(path`M${i * 80 + 10},0h34V1200h-34z`, '#F2C8A4')),
    at(pane(true, 460, 250), 190, 490),
    clipTo(
      stack(
        at(bus({ colour: C.green, sign: '省城', riders: [undefined, undefined, undefined, LOOKS.rider] }), 330, 800, {
          scale: 0.84,
        }),
        // She leans out as far as she can.
        at(clipTo(person({ ...daughter, armsDo: [undefined, 'wave'] }), path`M-200,-500H200V-216H-200z`), 300, 788, {
          scale: 0.62,
        }),
      ),
      path`M190,490h460v250h-460z`,
    ),
    line('M190,490h460v250h-460z', INK, 19),
    line('M190,490h460v250h-460z', '#A8673A', 11),
    cel(roundRect(164, 736, 512, 24, 5), '#B97F50'),
  ),
  sea: stack(
    cel('M60,1050Q500,1004 940,1050V1760H60z', '#A9D6F8', {
      inside: stack(
        [1110, 1180, 1250, 1320, 1390].map((y, k) =>
          line(
            Array.from({ length: 9 }, (_, i) => path`M${70 + i * 110 + (k % 2) * 50},${y}q18,-16 36,0t36,0`).join(''),
            '#FFFFFF',
            7,
          ),
        ),
      ),
    }),
    cel('M0,1290C120,1240 200,1330 330,1290S560,1250 690,1296S880,1330 1000,1270V1760H0z', '#E8455E', {
      inside: flowers([
        [190, 1336, 80],
        [400, 1350, 74],
        [610, 1340, 80],
        [820, 1356, 76],
      ]),
    }),
  ),
  fleet: stack(at(folded(190), -210, 6, { turn: -5 }), at(folded(190), 210, 0, { turn: 5 }), at(folded(210), 0, 44)),
  finder: guest('爸爸', {
    ...dad,
    mood: 'cry',
    face: { mouth: 'smile', eyes: 'arc' },
    look: 1,
    armsDo: [{ to: [52, 226] }, { to: [116, 226] }],
    holds: [undefined, at(paperBoat(132), -4, -30)],
  }),
  up: guest('妈妈', {
    ...mum,
    mood: 'shock',
    look: -1,
    tilt: -10,
    armsDo: ['up', 'up'],
  }),
  lifted: pillow(230),
});

/** The bicycle shed in early summer: everything in this bike had already retired. */
import {
  at,
  C,
  type CastName,
  card,
  cel,
  centred,
  creature,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  guest,
  inBed,
  LOOKS,
  line,
  live,
  note,
  type PersonOptions,
  path,
  person,
  pictures,
  place,
  prop,
  roundRect,
  scene,
  stack,
  traced,
  words,
} from '../../../../kit/index.ts';

const tube = (way: string, colour: string, width = 13) =>
  stack(line(way, '#3D2436', width + 8), line(way, colour, width));
const wheel_ = (x: number, r: number, colour: string) =>
  stack(
    line(ellipse(x, -r, r - 7), '#3D2436', 21),
    line(ellipse(x, -r, r - 7), colour, 12),
    line(
      path`M${x - r + 10},${-r}h${2 * r - 20}M${x},${-2 * r + 10}v${2 * r - 20}M${x - r * 0.6},${-r * 1.6}l${r * 1.2},${r * 1.2}M${x + r * 0.6},${-r * 1.6}l${-r * 1.2},${r * 1.2}`,
      '#8F89A3',
      3.5,
    ),
    cel(ellipse(x, -r, 9), '#C9C3D6', { line: 3.5 }),
  );
const frame = stack(
  tube('M-110,-58L-40,-130H70L100,-58M-40,-130L10,-52H-110M70,-130L10,-52M70,-130L60,-190L30,-200', '#5CB8A8'),
  cel(roundRect(-96, -160, 96, 22, 11), '#B5713F'),
  line('M-80,-138V-122M-20,-138V-130', '#3D2436', 8),
);
const motor = stack(cel(ellipse(-110, -58, 30), '#F7F5FF'), cel(ellipse(-110, -58, 17), '#8FD0E8', { line: 3.5 }));
const battery_ = stack(
  [0, 1, 2].map((i) =>
    cel(roundRect(-34 + i * 22, -112, 19, 46, 4), C.green, {
      line: 3.5,
      inside: fill(roundRect(-34 + i * 22, -112, 19, 12, 2), C.yellow),
    }),
  ),
);
const chain = line('M-110,-74L10,-64M-110,-42L10,-40', '#57537A', 7, { dash: '7 5' });
const torch_ = prop('flashlight', 66, { x: 96, y: -166, turn: 30 });
const compact = stack(
  tube('M44,-196L28,-232', '#C9C3D6', 5),
  cel(ellipse(24, -246, 20), C.pink),
  cel(ellipse(24, -246, 13), '#BFE8F8', { line: 3 }),
);
const spoon_ = stack(tube('M72,-196L96,-232', '#C9C3D6', 5), prop('spoon', 54, { x: 104, y: -246 }));
const clockBell = prop('alarm-clock', 44, { x: 62, y: -214 });
const plate = stack(
  cel(roundRect(-186, -122, 66, 34, 4), C.blue),
  at(words('柿·009', 18, { colour: '#FFFFFF' }), -153, -105),
);
const radio_ = prop('radio', 52, { x: -140, y: -172 });
const switch_ = stack(cel(ellipse(-2, -106, 15), C.red), line('M-2,-118v12', '#FFFFFF', 5));
const potHat = stack(
  cel('M-66,-14C-70,-74 -36,-96 0,-96C36,-96 70,-74 66,-14z', '#8F89A3'),
  cel(roundRect(-76, -24, 152, 16, 7), '#57537A'),
  line('M66,-50h34', '#3D2436', 17),
  line('M66,-50h34', '#8A5A3C', 9),
);
const PARTS: Readonly<Record<number, Drawing>> = {
  48: frame,
  44: wheel_(110, 58, '#F2A7C0'),
  45: wheel_(-110, 58, '#43365C'),
  37: motor,
  46: battery_,
  43: chain,
  42: radio_,
  41: torch_,
  39: compact,
  40: spoon_,
  47: clockBell,
  36: plate,
  38: switch_,
};
const bike = stack([45, 44, 48, 37, 46, 43, 41, 39, 40, 47, 36, 42, 38].map((id) => PARTS[id] ?? stack()));
const rides = (name: CastName, more: PersonOptions) =>
  person({ ...LOOKS[name], pose: 'sit', shadow: false, mood: 'laugh', ...more });

const POLICE: PersonOptions = { sex: 'f', hair: 'tail', as: 'policeman' };
/** What her speed gun says. */
const speed = stack(
  cel(roundRect(-44, -30, 88, 60, 8), '#3D2436'),
  at(words('3公里', 26, { colour: '#9BE08A' }), 0, 2),
);

export default pictures('f22638', {
  bg: scene(place('lane.shed', { things: 'furniture', without: ['bicycle1', 'bicycle2', 'bicycle3', 'bicycle4'] })),
  ...dressUp('grandpa', 'grandpa', { mood: 'happy', look: 1, beams: 'smug' }, { 50: ['hair', at(potHat, 0, 66)] }),
  50: potHat,
  grandma: live('grandma', { mood: 'doubt', look: -1, holds: [prop('basket', 66, { y: 26 }), undefined] }),
  cat: creature('经理', prop('cat', 84)),
  ride: scene(place('oldStreet', { size: 'full', things: 'furniture' })),
  stopped: scene(place('lane.wall', { size: 'full', things: 'none' })),
  broken: scene(place('lane.shed', { size: 'full', things: 'none', time: 'evening' })),
  bike,
  behind: live('grandma', { side: 'right', pose: 'sit', mood: 'laugh', holds: [undefined, prop('basket', 66)] }),
  rider: live('grandpa', { side: 'right', pose: 'sit', mood: 'laugh', wears: [] }),
  runs: guest('交警', { ...POLICE, side: 'right', pose: 'run', mood: 'shy', holds: [undefined, speed] }),
  snail: prop('snail', 84),
  pushes: live('grandpa', { mood: 'shy', look: 1 }),
  sleeps: creature('程爷爷', inBed({ ...LOOKS.grandpa, mood: 'sleep' })),
  police: guest('交警', {
    ...POLICE,
    mood: 'doubt',
    look: -1,
    pose: 'hips',
    holds: [undefined, note([], { width: 46, height: 56 })],
  }),
  call: prop('telephone', 70),
  ...Object.fromEntries(
    Object.entries(PARTS).flatMap(([id, part]) => [
      [`part${id}`, part],
      [`chalk${id}`, traced(part, '#FFFFFF')],
      [id, centred(part)],
    ]),
  ),
  banner: card.whole(
    '#8FCFB8',
    stack(at(rides('grandpa', {}), 4, -84, { scale: 0.62 }), at(potHat, 4, -306, { scale: 0.62 }), bike),
    { scale: 0.62, y: 182 },
  ),
});

/** The house from the yard, on an autumn evening: nine dark windows, and a clean spot in the dust of each sill. */
import {
  aquarium,
  at,
  C,
  type CastName,
  card,
  cast,
  cel,
  centred,
  clipTo,
  type Drawing,
  ellipse,
  fill,
  head,
  LOOKS,
  line,
  path,
  pictures,
  place,
  prop,
  put,
  roundRect,
  scene,
  silhouette,
  stack,
  steaming,
  tallMirror,
  words,
} from '../../../../kit/index.ts';

const THINGS: Readonly<Record<number, Drawing>> = {
  1: prop('pot-of-food', 66),
  2: stack(cel(roundRect(-20, -26, 40, 52, 8), '#F7F5FF'), cel(ellipse(0, 0, 11), C.red, { line: 3.5 })),
  3: stack(
    aquarium(58, [at(stack(fill(ellipse(0, 0, 7, 5), '#3D2436'), line('M6,0q8,-5 14,1', '#3D2436', 3)), -4, 2)]),
  ),
  4: prop('alarm-clock', 58),
  5: tallMirror({}),
  8: stack(cel(roundRect(-22, -28, 44, 56, 5), C.green), at(words('租', 26, { colour: '#FFFFFF' }), 0, 0)),
  9: prop('takeaway', 58),
};
const sized = (thing: Drawing) => {
  const middle = centred(thing);
  return at(middle, 0, 0, { scale: Math.min(1, 74 / middle.height) });
};
const WHO: Readonly<Record<number, CastName>> = {
  1: 'grandma',
  2: 'grandpa',
  3: 'chengGuo',
  4: 'xuKe',
  5: 'heManyi',
  6: 'ghost',
  7: 'thief',
  8: 'landlady',
  9: 'rider',
};
const WALLS = ['#F7D9B0', '#CFE6C8', '#BFE0F5', '#F7C9D6', '#F2B8C0', '#D3CDEE', '#E8E0D0', '#CDEBB5', '#F7E3A0'];
const frame = (inside: Drawing, sill: Drawing | undefined, lit: boolean) =>
  stack(
    cel(roundRect(-88, -88, 176, 164, 8), '#FFF6E3'),
    clipTo(inside, roundRect(-76, -76, 152, 142, 4)),
    line(roundRect(-76, -76, 152, 142, 4), '#3D2436', 5),
    !lit && line('M0,-76V66M-76,-10H76', '#3D2436', 13),
    !lit && line('M0,-76V66M-76,-10H76', '#FFF6E3', 6),
    cel(roundRect(-98, 66, 196, 20, 5), '#B9A89A'),
    sill && at(silhouette(sill, '#EADFCF'), 52, 46, { scale: 0.8 }),
  );
const cupboard = (ajar: boolean) =>
  stack(
    cel(roundRect(-66, -64, 84, 140, 5), '#7C8FC9', { inside: line('M-24,-70V80', '#5E70AC', 6) }),
    ajar && fill('M-28,-62h8v136h-8z', '#251B5C'),
  );

export default pictures('f21292', {
  bg: scene(
    place('lane.wall', { time: 'evening', things: 'none' }),
    put(fill('M0,0H1000V780H0z', '#B8705A'), 0, 0),
    put(stack(Array.from({ length: 20 }, (_, i) => line(path`M${i % 2 ? 0 : 40},${i * 40}H1000`, '#9C5A48', 4))), 0, 6),
  ),
  ...Object.fromEntries(
    Object.entries(WHO).flatMap(([key, who]) => {
      const i = Number(key);
      const thing = THINGS[i] && sized(THINGS[i]);
      const night = stack(
        fill('M-90,-90H90V90H-90z', '#3F3F78'),
        i === 6 && cupboard(true),
        i === 7 && line('M20,-40l20,20M40,-40l-20,20', '#57579A', 5),
      );
      const room = stack(
        fill('M-90,-90H90V90H-90z', WALLS[i - 1] ?? '#FFF0C8'),
        i === 6 && cupboard(false),
        at(cast(who, { shadow: false, mood: i === 7 ? 'shy' : 'happy' }), -26, who === 'chengGuo' ? 168 : 236, {
          scale: 0.72,
        }),
      );
      return [
        [i, at(head({ ...LOOKS[who], mood: 'doubt' }), 0, 0)],
        [`dark${i}`, frame(night, thing, false)],
        [`lit${i}`, frame(room, thing, true)],
        ...(thing ? [[i + 10, thing] as const] : []),
      ];
    }),
  ),
  tea: steaming(prop('teacup-without-handle', 46)),
  banner: card.plain(
    '#F2A35C',
    [head({ ...LOOKS.grandma, mood: 'smug', look: 1 }), 92, 112, { scale: 0.9 }],
    [prop('pot-of-food', 140), 218, 112],
    [prop('police-car-light', 54), 262, 36, { turn: 12 }],
  ),
});

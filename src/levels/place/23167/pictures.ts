/** A fishing pier at dawn: in this family the hand-me-downs go upwards. */
import {
  at,
  C,
  card,
  cel,
  clipTo,
  type Drawing,
  dressUp,
  ellipse,
  fill,
  head,
  line,
  note,
  type PersonOptions,
  person,
  phone,
  pictures,
  place,
  priceTag,
  prop,
  roundRect,
  scene,
  stack,
  thermos,
} from '../../../../kit/index.ts';

const ears = (colour: string) =>
  stack([-14, 14].map((x) => cel(ellipse(x, -46, 9, 24), colour, { inside: fill(ellipse(x, -44, 4, 15), '#FFE3EC') })));
const satchelIn = (colour: string, pocket: string) =>
  stack(
    ears(colour),
    cel(roundRect(-34, -32, 68, 70, 18), colour),
    cel(roundRect(-22, 6, 44, 24, 8), pocket, { line: 3 }),
    fill(ellipse(-11, -10, 4) + ellipse(11, -10, 4), '#3D2436'),
    line('M-5,-1q5,5 10,0', '#3D2436', 3),
  );
const satchel = satchelIn('#FF9CBC', '#FFC3D6');
const tag_ = at(priceTag('新'), 26, -22, { scale: 0.4, turn: 16 });
const fresh = (thing: Drawing) => stack(thing, tag_);
const DAD: PersonOptions = { strong: true, hair: 'short', wears: ['beard'], outfit: 'vest' };
const KID: PersonOptions = { sex: 'f', age: 'child', hair: 'tail', outfit: 'tee', colour: '#7CC7E8' };
const phoneWith = (inside: Drawing, crack = false) =>
  stack(
    cel(roundRect(-190, -330, 380, 660, 44), '#3D2F55'),
    cel(roundRect(-166, -290, 332, 580, 20), '#BFE8F5'),
    clipTo(inside, roundRect(-164, -288, 328, 576, 18)),
    crack && line('M-164,120L-60,40L-20,90L70,-40', '#FFFFFF', 7),
  );
const watch = (colour: string) =>
  stack(
    cel(roundRect(-9, -30, 18, 60, 6), colour),
    cel(ellipse(0, 0, 17), '#FFFFFF'),
    line('M0,0V-9M0,0h7', '#3D2436', 3.5),
  );

export default pictures('f23167', {
  bg: scene(place('waterside.lake', { time: 'dawn' })),
  wish: stack(
    cel(ellipse(-92, 108, 9), '#FFFFFF', { line: 4 }),
    cel(ellipse(-66, 84, 15), '#FFFFFF', { line: 4 }),
    cel('M-70,56C-116,54 -116,-4 -78,-12C-84,-64 -20,-84 4,-54C44,-86 100,-46 82,-8C120,4 112,58 66,56z', '#FFFFFF'),
    at(satchelIn('#5FB4F0', '#BFE3FF'), 0, 6, { scale: 1.05 }),
  ),
  ...dressUp(
    'dad',
    '老爸',
    { ...DAD, mood: 'shy', beams: 'smug', look: 1 },
    {
      34: ['leftHand', at(watch(C.yellow), 4, -24)],
      36: ['belly', at(phone([], { height: 60 }), -26, 20)],
      37: { outfit: 'school' },
      40: ['rightHand', at(satchel, 0, 34)],
      49: ['leftHand', at(stack(prop('umbrella', 120, { x: 0, y: -60 }), at(ears('#FF9CBC'), 0, -88)), -24, -16)],
    },
  ),
  ...dressUp(
    'girl',
    '闺女',
    { ...KID, mood: 'happy', beams: 'love', look: -1 },
    {
      41: ['backpack', C.blue],
      43: ['rightHand', at(prop('umbrella', 104), 26, -56)],
      48: ['rightHand', at(watch(C.red), -2, -18, { scale: 0.8 })],
      50: ['belly', at(phone([], { height: 50 }), 18, 8)],
      51: { outfit: 'coat', colour: '#FF9B2E' },
    },
  ),
  41: fresh(prop('backpack', 76)),
  43: fresh(prop('closed-umbrella', 80)),
  50: fresh(prop('mobile-phone', 72)),
  36: stack(prop('mobile-phone', 72), line('M-16,12L-2,-4L4,6L16,-14', '#FFFFFF', 4)),
  48: fresh(watch(C.red)),
  49: stack(prop('umbrella', 78), at(ears('#FF9CBC'), 0, -18, { scale: 0.7 })),
  35: stack(prop('bicycle', 96, { tint: C.pink }), prop('bell', 26, { x: 30, y: -34 })),
  44: prop('bicycle', 150),
  45: stack(thermos(70, { colour: C.green, kind: 'cup' }), prop('sauropod', 30, { y: 8 })),
  53: fresh(thermos(72, { colour: C.blue })),
  38: stack(note(['a o e'], { width: 62, height: 58, turn: -6 })),
  42: fresh(prop('notebook', 58)),
  photo1: phoneWith(
    stack(
      at(head({ ...KID, age: 'child', mood: 'laugh' }), 0, 40, { scale: 2.4 }),
      cel('M-14,118h26v26h-26z', '#5A2A3C', { line: 3 }),
    ),
  ),
  photo2: phoneWith(
    stack(
      at(person({ ...DAD, outfit: 'school', mood: 'smug', pose: 'hips' }), 0, 250, { scale: 1.15 }),
      at(satchel, 96, 60, { scale: 1.5 }),
    ),
  ),
  banner: card.whole('#7FC8D8', head({ ...DAD, mood: 'smug' }), { scale: 1.2, x: 106, y: 104 }, [
    at(satchel, 0, 0),
    232,
    100,
    { scale: 1.35 },
  ]),
});

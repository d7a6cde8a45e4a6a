import { actor, choice, highlight, label, spot, sprite, storyScene, thing } from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const rider = (look: string, x = 778) => actor(`${look}=rider`, spot(x, 730), { scale: 0.8 });
const third = () => [
  thing('s1', spot(180, 210), 'clock', {}, highlight(110)),
  actor('uncle', spot(560, 640), { scale: 0.86 }),
  thing('s2', spot(270, 660), 'papers', {}, highlight(150)),
  thing('s3', spot(180, 400), 'girl', {}, highlight(110, 130)),
  thing('s4', spot(800, 300), 'key', { z: 1 }, highlight(80, 110)),
  thing('s5', spot(690, 250), 'eye', {}, highlight(90)),
  rider('puzzled', 800),
];

export default storyScene({
  id: -21465,
  level,
  texts,
  scenes: {
    scene0: [
      actor('lady', spot(440, 640), { scale: 0.86 }),
      thing('p1', spot(462, 404), 'cream', {}, highlight(90, 70)),
      thing('p2', spot(190, 600), 'stand', {}, highlight(120, 170)),
      thing('p3', spot(800, 330), 'hidden', {}, highlight(150, 120)),
      rider('rider'),
    ],
    scene1: [
      thing('q2', spot(420, 530), 'chairs', {}, highlight(260, 120)),
      thing('q3', spot(420, 136), 'garland', {}, highlight(460, 80)),
      thing('q4', spot(420, 390), 'candles', {}, highlight(220, 100)),
      thing('q1', spot(650, 420), [90, 260], {}, highlight(110, 280)),
      thing('q5', spot(210, 330), 'quiet', {}, highlight(120, 120)),
      rider('afraid'),
    ],
    scene2: third(),
    scene3: third(),
    party: [
      ...(
        [
          [200, 560],
          [800, 560],
          [320, 300],
          [690, 300],
        ] as const
      ).map(([x, y], i) => sprite(`candles=l${i + 1}`, { at: spot(x, y), active: false })),
      actor('ghost', spot(400, 690), { scale: 0.9, active: false }),
      actor('host', spot(640, 710), { scale: 0.86 }),
    ],
  },
  more: [choice('btnIn', [-176, -184], '进'), choice('btnBack', [176, -184], '不进')],
  above: [
    sprite(
      'later',
      { picture: 'common/ink', size: [1400, 2400], active: false, z: 500 },
      label('lbLoadTimeNode', '28 分 钟 后', { size: [600, 90], fontSize: 56, weight: 900, colour: '#FFF6E3' }),
    ),
  ],
});

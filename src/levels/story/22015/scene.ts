import {
  actor,
  lastScene,
  levelScene,
  node,
  pictureWindow,
  screenSpot,
  spot,
  sprite,
  talkBubble,
  thing,
  type XY,
} from '../../../common/story/index.ts';
import { GuestsLevel } from './GuestsLevel.ts';
import level from './index.ts';
import texts from './texts.ts';

const GUESTS: readonly XY[] = [
  spot(232, 626),
  spot(306, 280),
  spot(338, 634),
  spot(604, 404),
  spot(470, 452),
  spot(716, 470),
  spot(806, 594),
  spot(652, 250),
];

export default levelScene(
  {
    id: -22015,
    type: GuestsLevel,
    level,
    texts,
    above: [lastScene('tip', actor('thanks', screenSpot(600, 1070)))],
  },
  ...pictureWindow(
    node(
      'imgNode',
      { size: [1000, 780] },
      sprite('bg=bg', { size: [1000, 780] }),
      sprite(
        'shut=1_touchShowNode',
        { at: spot(794, 548), ownOrigin: true },
        sprite('open=open', { ownOrigin: true, active: false }),
      ),
      node('way', { at: spot(794, 480) }),
      sprite('pc=2_touchShowNode', { at: spot(200, 392) }, sprite('pcOpen=open', { active: false })),
      node(
        '3_touchShowNode',
        { at: spot(350, 510), size: [92, 96] },
        sprite('out=open', { at: [0, 18], active: false }),
      ),
      node('frame', { at: spot(424, 230), size: [130, 124] }),
      thing('110_touchShowNode', spot(424, 230), 'granny', { active: false, z: 4 }),
      thing('106_touchShowNode', spot(536, 306), 'print', { z: 4 }),
      thing('108_touchShowNode', spot(210, 290), 'sweet', { z: 4 }),
      thing('107_touchShowNode', spot(350, 420), 'light', { z: 4 }),
      thing('104_touchShowNode', spot(286, 404), 'soda', { z: 4 }),
      thing('101_touchShowNode', spot(550, 136), 'disco', { z: 4 }),
      sprite('counter=counter2', { at: spot(590, 672), ownOrigin: true }),
      actor('landlord', spot(590, 672)),
      node('tipsy'),
      node('targets', {}, ...GUESTS.map((at, i) => node(`guest${i + 1}`, { at }, sprite(`g${i + 1}=own`)))),
      node('busy'),
      thing('102_touchShowNode', spot(474, 662), 'sole', { z: 4 }),
      thing('103_touchShowNode', spot(200, 380), 'pistol', { active: false, z: 4 }),
      thing('105_touchShowNode', spot(350, 500), 'pills', { active: false, z: 4 }),
      thing('109_touchShowNode', spot(690, 570), 'air', { active: false, z: 4 }),
      sprite('ball=ball', { at: spot(794, 480), active: false, z: 8 }),
      node('talker', { z: 20 }, talkBubble('reply', [0, 150], 50, [430, 100])),
      sprite('blast=blast', { at: spot(700, 440), active: false, z: 8 }),
      node('looks', {}, ...Array.from({ length: 10 }, (_, i) => sprite(`as${i + 1}=as${i + 1}`, { active: false }))),
    ),
  ),
  node(
    'keys',
    { at: [0, -352] },
    ...GUESTS.map((_, i) =>
      node(`key${i + 1}`, { at: [(i - 3.5) * 84, 0] }, sprite('hook=hook'), sprite('key=key', { active: false })),
    ),
  ),
);

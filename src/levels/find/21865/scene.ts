import {
  actor,
  closeUp,
  findScene,
  lastScene,
  node,
  screenSpot,
  spot,
  sprite,
  type XY,
} from '../../../common/find/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** The middle of the bed, which stands askew by so many degrees. */
const [BED, TURN] = [{ x: 500, y: 340 }, -6];
const inBed = (x: number, y: number): XY => {
  const angle = (-TURN * Math.PI) / 180;
  return spot(BED.x + x * Math.cos(angle) - y * Math.sin(angle), BED.y + x * Math.sin(angle) + y * Math.cos(angle));
};
const onBed = (name: string) => sprite(`${name}=${name}`, { at: spot(BED.x, BED.y), ownOrigin: true });

export default findScene({
  id: -21865,
  level,
  texts,
  scenery: [
    onBed('bed'),
    actor('xuKe', inBed(-70, 180), { scale: 0.96, angle: TURN }),
    actor('chengNuo', inBed(70, 180), { scale: 0.96, angle: TURN }),
    sprite('11=arm', { at: spot(244, 430) }),
    sprite('6=scarf', { at: spot(202, 600) }),
    onBed('quilt'),
    sprite('glow=glow', { at: inBed(-140, 60), active: false }),
    sprite('glow2=glow2', { at: inBed(140, 70), active: false }),
    actor('cat', inBed(0, 240), { scale: 0.72 }),
    actor('peeps', inBed(0, 240), { scale: 0.72, active: false }),
    sprite('beam=beam', { at: spot(806, 150), active: false }),
    sprite('phone=phone0', { at: spot(214, 300) }),
  ],
  innocent: [sprite('mask=mask', { at: spot(512, 112) })],
  finds: {
    1: { at: inBed(-140, 60), size: [110, 130], painted: true },
    2: { at: spot(716, 254), size: [110, 110], hidden: true, painted: true },
    3: { at: spot(330, 664), hidden: true },
    4: spot(782, 490),
    5: spot(776, 310),
    6: { at: spot(206, 620), size: [100, 150], painted: true },
    7: spot(900, 620),
    8: { at: spot(806, 150), touch: spot(806, 150) },
    9: { at: inBed(0, 196), size: [130, 90], painted: true },
    10: spot(80, 400),
    11: { at: spot(226, 436), size: [120, 110], painted: true },
    12: { at: spot(214, 300), size: [80, 110], painted: true },
  },
  taps: [node('touchPhoneShowNode', { at: spot(214, 300), size: [90, 110] })],
  things: {
    noodles: { picture: '2', at: spot(640, 654) },
    alarm: { picture: 'alarm', at: spot(248, 134) },
    milk: { picture: 'milk', at: spot(204, 150) },
    smoveNode: { picture: 'towel', at: spot(806, 146) },
    19: { picture: 'cover', at: spot(330, 664) },
  },
  above: [
    closeUp('phoneView', sprite('bigPhone=bigPhone'), node('chat', { at: [0, 20], size: [380, 420] })),
    // Twenty centimetres apart, and the message goes round by satellite.
    lastScene(
      'awake',
      actor('awake1', screenSpot(398, 1420), { scale: 1.72 }),
      actor('awake2', screenSpot(602, 1420), { scale: 1.72 }),
      sprite('pulled=pulled', { at: screenSpot(0, 0), ownOrigin: true }),
      actor('witness', screenSpot(500, 1310), { scale: 1.3 }),
      sprite('night=night', { at: screenSpot(500, 655), angle: 4 }),
    ),
  ],
});

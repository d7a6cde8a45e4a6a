/*
 * Places the people, objects and clues of a five-scene level and passes them to storyScene. The
 * ids tie it to the level's rules: clue and stand ids have to match the names used there, and what
 * starts with active: false, such as wishBehind or snow, waits until a rule or the end of a scene
 * shows it. Order within a list counts too, because later entries cover earlier ones: the drum and
 * the glass case come after the people who stand behind them.
 */
import {
  actor,
  broughtAlong,
  closeUp,
  clue,
  spot,
  sprite,
  standIn,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Ids come from the position in the call, not from the person: in the third scene her3 becomes
 * people1 and pal3 people2, as the level expects when it says onto. Swapping two entries would
 * therefore swap the right answers. The same ids return in each scene, and a missing scale becomes
 * 0.84.
 */
const stand = (...people: (readonly [who: string, x: number, y: number, scale?: number])[]) =>
  people.map(([who, x, y, scale = 0.84], i) =>
    standIn(`people${i + 1}`, who, spot(x, y), { scale, size: [150, 390], anchor: [0.5, 0] }),
  );

/**
 * Several clues are bare areas laid over a sprite at the same spot, such as touch_1_1 on the box
 * at 730, 668 and touch_1_2 on the soles at 576, 344; move both together. The drips and the drum
 * sit at 0,0 with their own origin because they are drawn in picture coordinates. The close-up
 * stands outside the scenes, and using touch_5_2 brings it up.
 */
export default storyScene({
  id: -21999,
  level,
  texts,
  holder: 'scene',
  innocent: {
    1: [sprite('mat=mat', { at: spot(330, 668) }), sprite('extinguisher=extinguisher', { at: spot(790, 470) })],
  },
  scenes: {
    1: [
      sprite('drips=drips', { at: spot(0, 0), ownOrigin: true }),
      sprite('soles=soles', { at: spot(576, 344) }),
      sprite('victim=victim', { at: spot(560, 620), ownOrigin: true }),
      sprite('tag1=tag1', { at: spot(404, 650) }),
      sprite('tag2=tag2', { at: spot(752, 590) }),
      sprite('box=box', { at: spot(730, 668) }),
      ...stand(['him1', 684, 288, 0.5], ['her1', 240, 700, 0.8], ['pal1', 456, 420, 0.56]),
      broughtAlong(clue('touch_1_1', 730, 668, [180, 60], 190), clue('touch_1_2', 576, 344, [170, 110], 180)),
    ],
    2: [
      ...stand(['him2', 280, 740, 0.94], ['her2', 500, 700, 0.9], ['pal2', 716, 740, 0.94]),
      // Whose hair has a price?
      sprite('wigTag=wigTag', { at: spot(786, 496) }),
      sprite('glassCase=case', { at: spot(500, 640), ownOrigin: true }),
      sprite('wish=wish', { at: spot(500, 664), ownOrigin: true }),
      sprite('wishBehind=wishBehind', { at: spot(500, 664), ownOrigin: true, active: false }),
      sprite('fourForks=forks', { at: spot(770, 650) }),
      thing('bill', spot(600, 690)),
      broughtAlong(
        clue('touch_2_1', 366, 396, [90, 90], 120),
        clue('touch_2_2', 500, 600, [330, 130], 330),
        clue('touch_2_3', 770, 650, [150, 96], 150),
        clue('touch_2_4', 280, 590, [80, 70], 90),
      ),
    ],
    3: [
      ...stand(['her3', 400, 770, 1.3], ['pal3', 600, 770, 1.3]),
      sprite('drum=drum', { at: spot(0, 0), ownOrigin: true }),
      broughtAlong(
        clue('touch_3_1', 300, 500, [80, 80], 110),
        clue('touch_3_2', 500, 540, [90, 70], 120),
        clue('touch_3_3', 736, 440, [100, 100], 130),
        clue('touch_3_4', 620, 370, [110, 100], 150),
        clue('touch_3_5', 500, 690, 'skirt', 230),
      ),
    ],
    4: [
      ...stand(['him4', 720, 600, 0.8], ['her4', 500, 640, 0.84], ['pal4', 236, 640, 0.84]),
      sprite('board=board', { at: spot(440, 720), ownOrigin: true }),
      sprite('candle=candle', { at: spot(640, 462) }),
      sprite('thief=cat', { at: spot(362, 566), ownOrigin: true }),
      broughtAlong(
        clue('touch_4_1', 640, 462, [60, 160], 130),
        clue('touch_4_2', 510, 552, 'bare', 200),
        clue('touch_4_3', 830, 360, [80, 290], 290),
        clue('touch_4_4', 362, 510, [110, 120], 130),
      ),
    ],
    5: [
      sprite('dents=dents', { at: spot(700, 690) }),
      ...stand(['her5', 300, 660, 0.96], ['him5', 700, 660, 0.96]),
      sprite('snow=snow', { at: spot(500, 230), active: false }),
      sprite('flat=flat', { at: spot(500, 730), ownOrigin: true, active: false }),
      actor('cat', spot(506, 668), { scale: 1.35, active: false }),
      actor('bride', spot(292, 690), { scale: 0.98, active: false }),
      actor('groom', spot(706, 690), { scale: 0.98, active: false }),
      sprite('cherries=cherries', { at: spot(500, 730), ownOrigin: true, active: false }),
      broughtAlong(
        clue('touch_5_1', 700, 690, [160, 50], 180),
        thing('touch_5_2', spot(490, 640), 'heap'),
        clue('touch_5_3', 790, 640, 'ringBox', 110),
      ),
    ],
  },
  above: [closeUp('touch_5_2_big', sprite('big=big'))],
});

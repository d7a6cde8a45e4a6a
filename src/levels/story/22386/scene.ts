/*
 * Puts the people, things, clues and buttons of each scene in their places and hands them to
 * storyScene, together with the level's rules and texts. Scene names lead to the backdrops in
 * pictures.ts, and the coordinates are matched by hand to what is painted there. Where a name has
 * the form picture=name, the second half is what the rest of the code uses, as in on('killer1',
 * 'face'). The moves in solution.ts use the same names, so a renamed thing must be renamed there
 * too.
 */
import {
  actor,
  choice,
  clue,
  clueOn,
  highlight,
  on,
  spot,
  standing,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/**
 * Shared by door1 and look1, so the man does not jump when the scene changes under him. The clown
 * painted into bgtuba uses the same numbers.
 */
const MAN = { at: spot(560, 880), scale: 1.35 };
/**
 * The middle of the mirror, which spans x 236 to 764. The birthmark, footprint, ear and watch of
 * look2 have fixed coordinates and do not move along if this is changed; the belt does, being tied
 * to his belly.
 */
const REFLECTED = { at: spot(500, 806), scale: 1.16 };
/**
 * A thing with a highlight of 90. The parameter types are taken from thing itself, and more
 * defaults to an empty object so that the highlight stays in fifth place.
 */
const mark = (name: string, at: Parameters<typeof thing>[1], picture: string, more: Parameters<typeof thing>[3] = {}) =>
  thing(name, at, picture, more, highlight(90));
/**
 * Belongs to the scenes painted with the door ajar. Its z of 2 is below the 4 and 5 of the things
 * that lie about in look1.
 */
const chained = standing('chain', spot(318, 640), { z: 2 });
/**
 * The foreground for the four mirror scenes, placed across the lower edge of the glass.
 */
const hall = [
  standing('shelf', spot(500, 676), { z: 2 }),
  thing('electricFan', spot(240, 596), { z: 3 }),
  standing('coil', spot(748, 664), { z: 3 }),
];

/**
 * Two buttons at equal distance from the middle, the first on the left. The pair in deed is
 * written out there, as it sits lower and is a little narrower.
 */
const pairOf = (one: string, text: string, other: string, otherText: string) => [
  choice(one, spot(330, 170), text, [200, 92]),
  choice(other, spot(670, 170), otherText, [200, 92]),
];

/**
 * Things with active: false wait in place for their turn. Several share a spot with what they
 * follow or lie beneath: bareheaded stands exactly where killer1 does, seeded where lostShoe does,
 * and touch_watch is under smoveNode until that is pushed away.
 */
export default storyScene({
  id: -22386,
  level,
  texts,
  backs: { look1: 'door1', look2: 'door2' },
  mark: [-250, 300],
  innocent: {
    bed: [thing('electricFan', spot(256, 556)), standing('coil', spot(726, 624))],
    deed: [thing('victim', spot(690, 560), { scale: 1.3 })],
  },
  scenes: {
    bed: [thing('touch_window', spot(500, 316), 'glass', { active: false })],
    deed: [
      actor('clown=killer1', spot(400, 650)),
      actor('bareheaded', spot(400, 650), { active: false }),
      thing('touch_mask', on('killer1', 'face'), [100, 90], {}, highlight(110)),
      thing('touch_hair', on('killer1', 'hair'), [130, 70], {}, highlight(110)),
      thing('touch_knife', spot(556, 330), [70, 120], {}, highlight(110)),
      thing('wig', spot(470, 246), { active: false, scale: 0.84 }),
      thing('fan', spot(232, 606), 'electricFan'),
      mark('touch_watch', spot(494, 362), 'ring', { active: false }),
      thing('smoveNode', spot(494, 362), 'xiuzi'),
      mark('touch_bloodstain', on('killer1', 'chest'), '4'),
      mark('touch_belt', on('killer1', 'belly'), 'belt'),
      mark('touch_shoe', spot(352, 636), '11'),
      thing('otherShoe', spot(448, 636)),
      choice('touch_runaway', spot(330, 670), '逃离', [190, 92]),
      choice('touch_save', spot(670, 670), '救人', [190, 92]),
    ],
    rind: [],
    run: [],
    door1: [
      actor('man1=police', MAN.at, { scale: MAN.scale }),
      chained,
      ...pairOf('touch_coordinate', '配合', 'touch_close', '关门'),
    ],
    tuba: [chained],
    look1: [
      thing('touch_hammer', spot(662, 574), '8', { angle: -90, scale: 1.3 }, highlight(110)),
      actor(
        'man1=police',
        MAN.at,
        { scale: MAN.scale },
        clueOn('touch_hairline', 'hair'),
        clueOn('touch_styptic', 'face', 80),
        clueOn('touch_bloodstain2', 'chest', 80),
        clueOn('touch_necklace', 'neck', 90),
      ),
      chained,
      thing('nose', spot(306, 580), { z: 4 }),
      thing('odd', spot(240, 292), { z: 4, angle: -6 }),
      thing('snap', spot(252, 446), { z: 4, angle: 6 }),
      thing('worn', on('police', 'face'), { active: false }),
      thing('treat', spot(440, 640), { active: false, z: 5 }),
      thing('arrested', spot(420, 640), { active: false, z: 5 }),
      ...pairOf('touch_remember', '记得', 'touch_notremember', '不记得'),
    ],
    door2: [
      actor('man2=police', REFLECTED.at, { scale: REFLECTED.scale }),
      ...hall,
      ...pairOf('touch_coordinate2', '配合', 'touch_close2', '关门'),
    ],
    slice: hall,
    look2: [
      actor('man2=police', REFLECTED.at, { scale: REFLECTED.scale }),
      clue('touch_birthmark', 568, 428, [70, 70], 80),
      clue('touch_footprint', 500, 496, [62, 60], 80),
      mark('touch_ear', spot(424, 476), '12', { angle: -45, scale: 1.3 }),
      mark('touch_watch2', spot(434, 598), 'ring'),
      mark('touch_belt2', on('police', 'belly'), 'belt'),
      ...hall,
      thing('bitten', spot(620, 640), { z: 4 }),
      thing('snap2', spot(330, 634), 'dontFeed', { z: 4, angle: 6 }),
      thing('odd2', spot(730, 576), 'doFeed', { z: 4, angle: -6 }),
      thing('lostShoe', spot(490, 650), { active: false, z: 5 }),
      thing('seeded', spot(490, 650), { active: false, z: 5 }),
      ...pairOf('touch_remember2', '记得', 'touch_notremember2', '不记得'),
    ],
    last: [
      actor('man2=police', REFLECTED.at, { scale: REFLECTED.scale }),
      ...hall,
      choice('touch_closedoor', spot(500, 170), '关门', [200, 92]),
    ],
    feast: [actor('feeds', spot(500, 850), { scale: 1.3 }), standing('half', spot(300, 690))],
  },
});

/*
 * Lays out the hall twice over: by light, with covers in front of whoever hides, and in the dark,
 * with a pair of eyes or more at each hiding place. The names are what the rules in index.ts act
 * on, and the picture names come from pictures.ts. Finds are listed before their covers, so that
 * the covers lie on top. The table `EYES` feeds the layer `dark`, which starts out inactive and is
 * shown when the lamp goes out.
 */
import { actor, hiddenScene, node, spot, sprite, standing, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

/** Who looks out of where when it is dark. */
const EYES: readonly (readonly [of: string, x: number, y: number, picture?: string])[] = [
  ['ceiling_icon', 312, 100, 'four'],
  ['wall', 270, 220, 'nine'],
  ['pipeline', 664, 176],
  ['freezerBox', 268, 560, 'two'],
  ['tv', 466, 346, 'two'],
  ['screen', 672, 330],
  ['sofa', 204, 460],
  ['toilet', 872, 380],
  ['aquarium', 900, 590],
  ['ground', 716, 680, 'three'],
];

/**
 * `dark` sits at the centre, (500, 390), and its children count from there with y pointing up: the
 * eyes of the sofa at (204, 460) land at (-296, -70). Their names have to be `eyes_` plus the name
 * of the find, since the rules hide them by that path. Both lamps and the tools come after `dark`
 * and so stay bright and within reach above it. `floorScreen_icon` is active from the start,
 * hidden by the screen alone, and its rule waits until that is aside.
 */
export default hiddenScene({
  id: -22074,
  tall: true,
  level,
  texts,
  fixed: true,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('rich', spot(500, 790), { scale: 1.4 }),
    standing('envelopes', spot(500, 790), { scale: 1.4 }),
    actor('late', spot(776, 770), { scale: 1.05, angle: 8 }),
    actor('nuo=host', spot(216, 770), { scale: 0.9 }),
  ],
  innocent: [thing('fu', spot(424, 204), { scale: 0.8 }), thing('plug', spot(394, 662)), thing('robe', spot(812, 216))],
  things: [
    thing('ceiling_icon', spot(280, 84), '5', { active: false }),
    thing('ceiling_icon_cover', spot(280, 66), 'tile'),
    thing('wall', spot(280, 232), '1', { active: false }),
    thing('hammerPos_wall', spot(262, 236), 'crack'),
    thing('pipeline', spot(664, 176), '8', { active: false }),
    thing('pipeline_cover', spot(664, 176), 'ventShut'),
    thing('tv', spot(466, 346), 'off', {}, sprite('10=icon', { active: false })),
    thing('floorScreen_icon', spot(672, 390), '4'),
    thing('floorScreen', spot(672, 380), 'screen'),
    standing('armchair=chair', spot(186, 570)),
    thing('sofa', spot(186, 470), '7', { active: false }),
    thing('cut', spot(186, 470), 'patch'),
    thing('toilet', spot(872, 326), '3', { active: false }),
    thing('toiletBox', spot(872, 388), 'cistern'),
    thing('aquarium', spot(900, 620), '2', { active: false }),
    thing('aquariumBox', spot(900, 640), 'straw'),
    thing('freezerBox', spot(268, 606), '6', { active: false }),
    thing('freezerOpenBox', spot(268, 636), 'shutFreezer'),
    thing('ground', spot(716, 680), '9', { active: false }),
    thing('hammerPos_ground', spot(716, 680), 'listens'),
    actor('nuo', spot(452, 760), { scale: 0.95 }),
    actor('ke', spot(588, 760), { scale: 0.95 }),
    node(
      'dark',
      { at: spot(500, 390), active: false },
      sprite('night=night', { size: [1000, 780] }),
      ...EYES.map(([of, x, y, picture = 'pair']) => sprite(`${picture}=eyes_${of}`, { at: [x - 500, 390 - y] })),
    ),
    thing('lamp', spot(548, 134), { scale: 0.8 }),
    thing('lampOut', spot(548, 134), { scale: 0.8, active: false }),
    tool('scissor', spot(370, 560), 'scissors'),
    tool('hammer', spot(700, 600), 'hammer'),
  ],
});

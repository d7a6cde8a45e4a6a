import { actor, hiddenScene, spot, sprite, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default hiddenScene({
  id: -22074,
  level,
  texts,
  fixed: true,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('nuo=host', spot(380, 744), { scale: 0.78 }),
    actor('rich', spot(560, 744), { scale: 0.84 }),
    sprite('envelopes=envelopes', { at: spot(560, 744), ownOrigin: true, scale: 0.84 }),
  ],
  things: [
    thing('ceiling_icon', spot(280, 84), '5', { active: false }),
    thing('ceiling_icon_cover', spot(280, 66), 'tile'),
    thing('wall', spot(420, 200), '1', { active: false }),
    thing('hammerPos_wall', spot(420, 190), 'crack'),
    thing('pipeline', spot(656, 120), '8', { active: false }),
    thing('pipeline_cover', spot(656, 120), 'ventShut'),
    thing('tv', spot(420, 346), 'off', {}, sprite('10=icon', { active: false })),
    thing('floorScreen_icon', spot(672, 390), '4'),
    thing('floorScreen', spot(672, 380), 'screen'),
    thing('sofa', spot(186, 470), '7', { active: false }),
    thing('cut', spot(186, 470), 'patch'),
    thing('toilet', spot(872, 326), '3', { active: false }),
    thing('toiletBox', spot(872, 388), 'cistern'),
    thing('aquarium', spot(900, 620), '2', { active: false }),
    thing('aquariumBox', spot(900, 640), 'straw'),
    actor('nuo', spot(464, 716), { scale: 0.84 }),
    actor('ke', spot(590, 716), { scale: 0.84 }),
    thing('freezerBox', spot(220, 630), '6', { active: false }),
    thing('freezerOpenBox', spot(220, 660), 'shutFreezer'),
    thing('ground', spot(716, 680), '9', { active: false }),
    thing('hammerPos_ground', spot(716, 680), 'crack'),
    tool('scissor', spot(370, 560), 'scissors'),
    tool('hammer', spot(700, 600), 'hammer'),
  ],
});

import { actor, hiddenScene, spot, sprite, thing, tool } from '../../../common/spot/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default hiddenScene({
  id: -21844,
  level,
  texts,
  finale: [
    sprite('end=end', { size: [1000, 780] }),
    actor('reunited', spot(440, 716), { scale: 1.05 }),
    actor('doctor=witness', spot(680, 716), { scale: 0.92 }),
  ],
  things: [
    thing('ceilingLight_coke', spot(300, 124), '49', { active: false }),
    thing('ceilingLight', spot(300, 116), 'sprinkler'),
    thing('phone', spot(470, 286), 'phone'),
    thing('可乐墙', spot(716, 326), '2', { active: false }),
    thing('hammerPos_wall', spot(716, 326), 'log'),
    thing('bathtub', spot(880, 450), '1'),
    thing('doorLock', spot(880, 350), 'bathDoor'),
    thing('bedCoke', spot(200, 500), '7'),
    thing('mattess', spot(200, 462), 'mattress'),
    actor('doctor', spot(770, 716), { scale: 0.8 }),
    actor('man', spot(500, 716), { scale: 0.84 }),
    thing('muscle', spot(500, 574), '4', { active: false }),
    thing('shirt', spot(500, 574), [100, 100]),
    thing('treeKL', spot(176, 640), '6', { active: false }),
    thing('hammerPos_tree', spot(176, 640), 'fern'),
    thing('floorCokeBtn', spot(620, 650), '8', { active: false }),
    thing('hammerPos_floor', spot(620, 660), 'boards'),
    thing('watermelonCoke', spot(330, 556), '5', { active: false }),
    thing('watermelon', spot(330, 556), 'melon'),
    tool('knife', spot(420, 640), 'knife'),
    tool('hammer', spot(270, 690), 'hammer'),
    sprite(
      'screen=phone_big',
      { at: spot(500, 390), active: false, z: 9 },
      thing('phone_coke_btn1', [0, 88], '3'),
      thing('phone_coke_btn2', [0, -24], '30'),
      thing('phone_coke_btn3', [0, -136], '300'),
    ),
  ],
});

import {
  actor,
  answers,
  bubbleOf,
  node,
  type Prefab,
  result,
  results,
  spot,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const click = (...things: Prefab[]): Prefab => node('clickView', {}, ...things);
const master = (x: number) => actor('master', spot(x, 706), { scale: 0.8 });

export default storyScene({
  id: -21533,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      click(
        actor('duanAn', spot(230, 590), { scale: 0.8 }),
        actor('master', spot(790, 590), { scale: 0.8 }),
        actor('bear', spot(500, 676), { scale: 1.04 }),
        thing('zip', spot(545, 640), '1'),
        thing('prints', spot(800, 650), '2'),
        thing('ticket', spot(600, 530), '3'),
        thing('lunch', spot(400, 510), '4'),
        answers('轨道', '树林'),
      ),
      results(result('轨道', 'train'), result('树林', 'zoo')),
    ],
    2: [
      click(
        actor('duanAn', spot(760, 716), { scale: 0.84 }),
        thing('photo', spot(330, 640), '11'),
        thing('pay', spot(470, 660), '12'),
        thing('soles', spot(520, 486), [90, 110]),
        answers('钱包', '手机'),
      ),
      results(result('钱包', 'wallet'), result('手机', 'zoo')),
    ],
    3: [
      click(
        thing('ringing', spot(360, 440), '21'),
        thing('balloon', spot(690, 250), '22'),
        thing('candles', spot(660, 560), '23'),
        answers('手机', '铁轨'),
      ),
      results(
        result(
          '手机2',
          'home',
          master(720),
          actor('duanAn', spot(170, 712), { scale: 0.8 }),
          actor('true_end', spot(440, 640), { scale: 0.8, active: false }),
          bubbleOf('女儿:girl', spot(500, 170), { size: [380, 92] }),
        ),
        result('铁轨', 'zoo'),
      ),
    ],
  },
});

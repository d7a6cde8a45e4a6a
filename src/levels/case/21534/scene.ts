import {
  actor,
  answers,
  node,
  type Prefab,
  result,
  results,
  spot,
  sprite,
  storyScene,
  thing,
} from '../../../common/story/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const click = (...things: Prefab[]): Prefab => node('clickView', {}, ...things);
/** She lies in it as on a sofa. */
const inTub = (who: string): Prefab[] => [
  actor(who, spot(500, 690), { scale: 0.96 }),
  sprite('tub=tub', { at: spot(500, 640) }),
];
const carried = (answer: string): Prefab => result(answer, 'carried');

export default storyScene({
  id: -21534,
  level,
  texts,
  holder: 'scene',
  scenes: {
    1: [
      click(
        ...inTub('zhongLi'),
        thing('cushion', spot(636, 470), '1'),
        thing('book', spot(330, 520), '2'),
        thing('tea', spot(240, 656), '3'),
        thing('tap', spot(780, 440), '4'),
      ),
      node('showView', { active: false }, ...inTub('dizzy'), actor('mei', spot(220, 720), { scale: 0.84 })),
    ],
    2: [
      click(
        actor('duanAn', spot(500, 716), { scale: 0.84 }),
        thing('calls', spot(700, 410), '6'),
        thing('soup', spot(790, 560), '7'),
        thing('slippers', spot(300, 640), '8'),
        answers('闺蜜', '母亲'),
      ),
      results(result('闺蜜', 'hall', actor('xuKe', spot(500, 716), { scale: 0.9 })), carried('母亲')),
    ],
    3: [
      click(
        thing('phone', spot(350, 330), '13'),
        thing('shaver', spot(660, 300), '14'),
        thing('fluff', spot(560, 510), '15'),
        answers('手机', '刮毛刀'),
      ),
      results(result('手机', 'screen'), carried('刮毛刀')),
    ],
    4: [
      click(
        ...inTub('dizzy'),
        thing('pulse', spot(250, 440), '18'),
        thing('clock', spot(560, 160), '19'),
        thing('draft', spot(740, 430), '20'),
        answers('触电', '溺水'),
      ),
      results(
        result(
          '触电',
          'door',
          actor('woken', spot(330, 716), { scale: 0.84 }),
          actor('rider', spot(660, 716), { scale: 0.84 }),
        ),
        carried('溺水'),
      ),
    ],
  },
});

import { actor, pagedScene, spot, thing } from '../../../common/place/index.ts';
import level from './index.ts';
import texts from './texts.ts';

export default pagedScene({
  id: -22281,
  level,
  texts,
  pages: [
    { title: '来电\n亲家母', wears: [28, 33, 34] },
    { title: '来电\n推销的', wears: [29, 35] },
    { title: '去电\n跟组长请假', wears: [30, 36, 37] },
    { title: '来电\n大儿子借钱', wears: [31, 38] },
    { title: '来电\n婆婆', wears: [41, 42] },
    {
      title: '来电\n班主任',
      wears: [27, 43],
      scenery: [actor('guo', spot(700, 676), { scale: 0.9 })],
      front: [thing('hahaNode', spot(500, 374), [120, 110], { z: 4 })],
    },
  ],
  spare: [32, 39, 40],
});

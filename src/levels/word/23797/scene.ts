import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const steps = Array.from({ length: 8 }, (_, i) => i + 1);

export default duelScene({
  id: -23797,
  level,
  texts,
  people: {
    girl: { at: spot(270, 706) },
    ...Object.fromEntries(steps.map((step) => [`role${step}`, { at: spot(716, 706), active: false }])),
  },
  front: [
    sprite('counter=counter', { at: spot(494, 716), ownOrigin: true }),
    ...steps.map((step) => sprite(`r${step}=rigion${step}`, { at: spot(494, 664), scale: 0.86, active: false })),
    ...steps.map((step) =>
      sprite(`g${step}=goods${step}`, {
        at: spot(412 + ((step - 1) % 4) * 54, step > 4 ? 540 : 582),
        z: step > 4 ? 0 : 1,
        active: false,
      }),
    ),
    sprite('bolt=bolt', { active: false }),
  ],
});

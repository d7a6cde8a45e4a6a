import { duelScene, spot, sprite } from '../../../common/word/index.ts';
import level from './index.ts';
import texts from './texts.ts';

const steps = Array.from({ length: 8 }, (_, i) => i + 1);

export default duelScene({
  id: -23797,
  level,
  texts,
  things: steps.map((step) => sprite(`r${step}=rigion${step}`, { at: spot(500, 216), active: false })),
  people: {
    girl: { at: spot(270, 706) },
    ...Object.fromEntries(steps.map((step) => [`role${step}`, { at: spot(716, 706), active: false }])),
  },
  front: [sprite('bolt=bolt', { active: false })],
});

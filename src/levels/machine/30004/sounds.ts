import { sounds } from '../../../../kit/recipes.ts';

export default sounds('f30004', {
  swarm: 'bee',
  reached: 'sting',
  gone: 'horn',
  crack: 'crack',
  ram: 'knock',
  bgm: 'mood:lively',
});

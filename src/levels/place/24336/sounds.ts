import { sounds } from '../../../../kit/index.ts';

/** What they hear in their headphones. */
export default sounds('f24336', {
  clip2: 'tune:serenade',
  clip4: 'tune:parade',
  clip6: 'tune:chase',
  clip8: 'tune:feast',
  clip10: 'tune:tinker',
  clip12: 'tune:lastBus',
  clip14: 'tune:winter',
  clip16: 'tune:office',
  clip18: 'tune:market',
  clip20: 'tune:moonlight',
  clip22: 'tune:tea',
  clip23: 'tune:noir',
  bgm: 'none',
});

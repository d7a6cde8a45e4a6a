/** The sounds of menus and popups. They are loaded together after the first touch, so only what the shell plays stands here. */
import { sounds } from '../recipes.ts';

const common = [
  ...['click', 'back', 'tab', 'toggle', 'page', 'popup', 'close', 'locked', 'tick', 'last5', 'count'],
  ...['suc', 'right', 'error', 'win', 'lose', 'hint', 'star', 'coin', 'reward', 'key', 'unlock'],
];

export default sounds('shell', {
  ...Object.fromEntries(common.map((name) => [name, name])),
  bgmMain: 'tune:menu',
});

/** What the stage list shows beside the stages: that depends on the edition, the operator, and on who plays. */
import { EPlatform, PrivacyPolicyType } from '../../../framework/constant/editionOptions.ts';
import { BMS, Platform, User } from '../../../framework/services.ts';
import { hasLimited } from '../../stages.ts';

/** Developers search the list; on the web, and once they have asked for it, they also enter any stage by its id. */
export type Tools = 'none' | 'search' | 'all';

const SEARCH = ['testVersion', 'noAd', 'jumpBtn', 'searchBtn', 'jumpEditBox', 'searchEditBox'];
const JUMP = ['developEditBox', 'developBtn'];

export function toolsAtStart(): Tools {
  if (Platform.is(EPlatform.WEB)) return 'all';
  return User.getTempData('cheats') ? 'search' : 'none';
}

/** Names of nodes, and whether they are there. The host's buttons and the tools share their places. */
export function editionParts(tools: Tools): [name: string, isShown: boolean][] {
  const { version, hasMoreGame, hasCustomerService, privacyPolicyType } = Platform.getConfig();
  const isPlain = tools === 'none';
  return [
    ...SEARCH.map((name): [string, boolean] => [name, !isPlain]),
    ...JUMP.map((name): [string, boolean] => [name, tools === 'all']),
    ['limitedLevelBtn', isPlain && hasLimited()],
    ['privacyBtn', isPlain && privacyPolicyType !== PrivacyPolicyType.NO],
    ['moreGameBtn', isPlain && Boolean(hasMoreGame)],
    ['gameBoxBtn', isPlain && version.includes('voze')],
    ['customerService', isPlain && Boolean(hasCustomerService)],
    ['cheats', BMS.checkKey('GM')],
    ['modeBtn', BMS.checkKey('Sidebar')],
  ];
}

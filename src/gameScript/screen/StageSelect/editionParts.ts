/** What the stage list shows beside the stages: that depends on the edition, the operator, and on who plays. */
import type { Node } from '../../../engine/scene/Node.ts';
import { EPlatform, PrivacyPolicyType } from '../../../framework/constant/editionOptions.ts';
import { UserData } from '../../../framework/constant/UserConst.ts';
import { BMS, LanguageManager, Platform, User } from '../../../framework/services.ts';
import { douyinApp } from '../../douyin.ts';
import { hasLimited } from '../../stages.ts';
import { placeNumber } from './pageBar.ts';

/** Developers search the list; on the web, and once they have asked for it, they also enter any stage by its id. */
export type Tools = 'none' | 'search' | 'all';

const SEARCH = ['testVersion', 'noAd', 'jumpBtn', 'searchBtn', 'jumpEditBox', 'searchEditBox'];
const JUMP = ['developEditBox', 'developBtn'];
/** The reward for coming from the host's sidebar was taken. */
const SIDEBAR_TAKEN = 2;

export function toolsAtStart(): Tools {
  if (Platform.is(EPlatform.WEB)) return 'all';
  return User.getTempData('cheats') ? 'search' : 'none';
}

export function showParts(nodes: Readonly<Record<string, Node | undefined>>, tools: Tools): void {
  for (const [name, isShown] of editionParts(tools)) {
    const node = nodes[name];
    if (node) node.active = isShown;
  }
  placeNumber(nodes);
}

/** Names of nodes, and whether they are there. The host's buttons and the tools share their places. */
function editionParts(tools: Tools): [name: string, isShown: boolean][] {
  const { flag, version, hasMoreGame, hasCustomerService, privacyPolicyType } = Platform.getConfig();
  const isPlain = tools === 'none';
  const isTraditional = LanguageManager.instance.lan === 'tc';
  return [
    ...SEARCH.map((name): [string, boolean] => [name, !isPlain]),
    ...JUMP.map((name): [string, boolean] => [name, tools === 'all']),
    ['pageGroup_tw', isTraditional],
    ['previousPageBtn', !isTraditional],
    ['nextPageBtn', !isTraditional],
    ['limitedLevelBtn', isPlain && hasLimited()],
    ['hostButtons', isPlain],
    ['welfareBtn', flag.includes('tt') && !User.get(UserData.IsReceive)],
    ['limitWelfareBtn', douyinApp() === 'Douyin' && User.get(UserData.EnterSidebar) !== SIDEBAR_TAKEN],
    ['privacyBtn', privacyPolicyType !== PrivacyPolicyType.NO],
    ['moreGameBtn', Boolean(hasMoreGame)],
    ['gameBoxBtn', version.includes('voze')],
    ['customerService', isPlain && Boolean(hasCustomerService)],
    ['cheats', BMS.checkKey('GM')],
    ['modeBtn', BMS.checkKey('Sidebar')],
  ];
}

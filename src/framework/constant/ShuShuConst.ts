/** Names of the analytics events that carry properties. */
export const ShuShuConst = {
  Level_Page: 'Level_Page',
  Level_Win: 'Level_Win',
  Level_Lose: 'Level_Lose',
  Level_Return: 'Level_Return',
  user_Login: 'user_Login',
  reward_btn: 'reward_btn',
  reward_btn_click: 'reward_btn_click',
  ChooseFirstModel: 'ChooseFirstModel',
  btn: 'btn',
  page: 'page',
  LimitedLevelPage: 'LimitedLevelPage',
  Level_Unlock: 'Level_Unlock',
  Level_Time: 'Level_Time',
} as const;

/** Names that levels share: where their assets lie, the common sounds, the events between shell and level. */

/** Common sounds, below the depository root. */
const AUDIO_URL = {
  SUC: 'audio/common/suc',
  RIGHT: 'audio/common/right',
  CLICK: 'audio/common/click',
  LIGHTNINGSTROKE: 'audio/common/bolt',
  ERROR: 'audio/common/error',
  HANDCLAP: 'audio/common/applause',
  SHUTTER_SOUND: 'audio/common/camera',
  DANGER: 'audio/common/danger',
  BOOM: 'audio/common/boom',
} as const;

const LEVEL_EVENT = {
  GAME_HIDEBG: 'game_hidebg',
  GAME_SHOWBG: 'game_showbg',
  GAME_CHANGEBG: 'game_changebg',
  REWARDVIDEO: 'rewardVideo',
  QORV_OPEN_INPUTBOX: 'qorv_open_inputbox',
  QORV_PAUSE_GAME: 'qorv_pause_game',
  QORV_RESUME_GAME: 'qorv_resume_game',
  GAME_SHOWTIPBTN: 'game_showTipBtn',
  GAME_HIDETIPBTN: 'game_hideTipBtn',
  GAME_RESHOWTIPBTNVIDEOICON: 'game_reShowTipBtnVideoIcon',
} as const;

export const LevelConstant = {
  /** Root of the asset depository; addresses with and without it mean the same file. */
  domain: 'wb_webview/brain_level_asset_depository/',
  AUDIO_URL,
  LEVEL_EVENT,
} as const;

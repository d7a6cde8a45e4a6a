/** What the player's entry sends and notes: the device, the launch, the second day. */
import { ShuShuConst } from '../../framework/constant/ShuShuConst.ts';
import { UserData } from '../../framework/constant/UserConst.ts';
import { game, Platform, User } from '../../framework/services.ts';

/** A launch as analytics counts it. */
export interface Launch {
  IsNew: boolean;
  OpenNum: number;
  PlayDays: number;
}

/** Counts this launch. Once in a run. */
export function countLaunch(): Launch {
  const before = User.get(UserData.OpenNum);
  const OpenNum = (before ?? 0) + 1;
  User.set(UserData.OpenNum, OpenNum);
  return before === null
    ? { IsNew: true, OpenNum, PlayDays: 1 }
    : { IsNew: false, OpenNum, PlayDays: User.get(UserData.PlayDays) ?? 1 };
}

/** Tells analytics who is here. */
export function reportEntry(launch: Launch): void {
  const id = User.get('uuid') ?? newDeviceId();
  User.set('uuid', id);
  Platform.taInit(id);
  game.channel.emit('gamelog_Thinking', ShuShuConst.user_Login, { ...launch });
  if (User.get(UserData.PlayDays) !== 2 || User.get(UserData.IsReceive) || User.get(UserData.isReport)) return;
  game.channel.emit('gamelog_Thinking', 'NextDay_Reward', { state: 'complete' });
  User.set(UserData.isReport, 1);
}

/** 32 hexadecimal digits. */
function newDeviceId(): string {
  const eight = () =>
    Math.floor(game.host.random() * 0x1_0000_0000)
      .toString(16)
      .padStart(8, '0');
  return eight() + eight() + eight() + eight();
}
